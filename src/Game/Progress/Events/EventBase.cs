using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A live event: the server says whether it is on and until when. Its buttons, in the lobby and on the water, are there just as long.</summary>
public abstract class EventBase(int packet)
{
    const int OverText = 9;

    /// <summary>So many stages belong to the water alone; a newcomer has enough to discover.</summary>
    const int FirstStages = 3;

    readonly List<SceneObject> buttons = [];

    /// <summary>The last answer knew the event.</summary>
    public bool bIsExistEvent { get; private set; }
    public long lStartTime { get; private set; }
    public long lEndtime { get; private set; }

    public bool IsEventTime() => bIsExistEvent && ServerClock.UtcNowMilliseconds is var now && lStartTime <= now && now <= lEndtime;
    public bool IsEndEvent() => !IsEventTime();

    public void AddButton(SceneObject button)
    {
        buttons.Add(button);
        button.SetActive(false);
    }

    public void ShowButtons()
    {
        foreach (var button in buttons)
            button.SetActive(IsEventTime() && Hub.mainQuest_Mamanger.lastQuestID >= MainQuestMgr.FirstQuestID + FirstStages - 1);
    }

    /// <param name="isOpenPopup">The player wants to see it, and hears when there is nothing to see.</param>
    public void CheckEvent(bool isOpenPopup)
    {
        if (isOpenPopup)
            Hub.BlockCollider(true);
        Server.Send(new(packet) { Apply = reply => Receive(reply, isOpenPopup), OnNoReply = () => Unblock(isOpenPopup) });
    }

    /// <summary>The server doesn't know it any more.</summary>
    public void End()
    {
        bIsExistEvent = false;
        ShowButtons();
    }

    public static void TellThatItIsOver() => Popups.ShowGeneralPopup(PopupType.OK, Texts.GetGoldBarEvent(OverText));

    /// <summary>Keeps what the server tells about the event; gives its time.</summary>
    protected abstract (long Start, long End) Accept(Reply reply);
    protected abstract void OpenPopup();

    void Receive(Reply reply, bool isOpenPopup)
    {
        Unblock(isOpenPopup);
        bIsExistEvent = reply.IsOk;
        if (reply.IsOk)
            (lStartTime, lEndtime) = Accept(reply);
        ShowButtons();
        if (!isOpenPopup)
            return;
        if (reply.IsOk)
            OpenPopup();
        else if (reply.Code == EventRules.Over)
            TellThatItIsOver();
        else
            Popups.ShowFailed();
    }

    static void Unblock(bool isOpenPopup)
    {
        if (isOpenPopup)
            Hub.BlockCollider(false);
    }
}
