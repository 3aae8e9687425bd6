using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The aquarium, where caught fish grow and sell for more. What the server last said of the player's own stays here for the whole
/// game: the button's red dot and the catch result ask it. Another player's is only looked at.
/// </summary>
public sealed partial class AquariumUI : Component, IBackKey
{
    const float WatchEvery = 20;

    AquaInfoData.Result_9001_Data own = new();
    AquaInfoData.Result_9001_Data? visited;

    public static AquariumUI? Instance => Living<AquariumUI>.One;

    public bool IsActive => goAquariumPanel.ActiveSelf;
    public bool IsVisit => visited is not null;

    /// <summary>The aquarium on the screen.</summary>
    public AquaInfoData.Result_9001_Data Shown => visited ?? own;

    /// <summary>Nothing can be done with it before the server has told of it.</summary>
    public bool IsKnown => own.aquaMax > 0;
    public bool CanSell => own.aqua_list.Exists(static fish => fish.CanBeSold);
    public int NextSlot => own.aquaMax + 1;

    public override void Created() => StartRoutine(Watch());

    public static void OpenAquarium() => Instance?.Ask(9001, new GameJsonDataHeader(), null);

    public static void OpenUserAquarium(string nickName, int userIndex) => Instance?.Ask(9009, new Json_9009 { otherUserIndex = userIndex }, nickName);

    /// <summary>Is there room for another fish, or could there be?</summary>
    public AquaRoom EmptySlotState() =>
        own.aqua_list.Count < own.aquaMax ? AquaRoom.Free : own.aquaMax < own.aquaLimit ? AquaRoom.ForSale : AquaRoom.None;

    public int GetOpenPrice(int position) => own.aqua_extension_price_list.Find(slot => slot.position == position)?.bucks ?? 0;

    public string GetOpenSlotPoupMsg() => Popups.mPopupManager.GetPopupMessage(129)
        .Replace("{0}", $"{own.aquaMax}").Replace("{1}", $"{NextSlot}").Replace("{2}", $"{GetOpenPrice(NextSlot)}");

    public void AddFish(AquaSlotData fish)
    {
        own.aqua_list.Add(fish);
        CheckAquaRedDot();
    }

    public void CheckAquaRedDot()
    {
        var isReady = own.aqua_list.Exists(static fish => fish.HasGift || fish.CanBeSold);
        Hub.aquaBtnRedDot.SetActive(isReady);
        Hub.aquaBtnRedDotBattle.SetActive(isReady);
    }

    /// <summary>The first look needs no screen.</summary>
    IEnumerator Watch()
    {
        yield return Wait.NextFrame;
        yield return Wait.Until(static () => Server.get4008Complete);
        Server.Send(new(9001) { OnReturn = text => Keep(Json.Read<AquaInfoData>(text)) });
        while (true)
        {
            CheckAquaRedDot();
            yield return Wait.Seconds(WatchEvery);
        }
    }

    bool Keep(AquaInfoData reply)
    {
        if (reply.ret == 1)
            own = reply.data;
        else
            Popups.ShowFailed();
        CheckAquaRedDot();
        return reply.ret == 1;
    }

    /// <param name="nickName">Whose it is; none for the player's own.</param>
    void Ask(int packet, ShortHeader request, string? nickName) => Server.Ask(this, packet, request, reply =>
    {
        var aquarium = Json.Read<AquaInfoData>(reply.Text);
        if (nickName is null)
            Keep(aquarium);
        ShowScreen(nickName, aquarium.data);
    });
}

public sealed partial class VeskUI_Control
{
    public SceneObject aquaBtnRedDot = null!, aquaBtnRedDotBattle = null!;
}
