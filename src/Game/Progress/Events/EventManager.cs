using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The live events, all at once: their buttons, their checks, and the way into each.</summary>
public sealed partial class EventManager : Component, IBackKey
{
    public GoldFishEvent mGoldFishEvent { get; } = new();
    public BingoEvent mBingoEvent { get; } = new();
    public MarbleEvent mMarbleEvent { get; } = new();
    public RouletteEvent mRouletteEvent { get; } = new();

    public static EventManager? Instance => Living<EventManager>.One;

    EventBase[] Events => [mGoldFishEvent, mBingoEvent, mMarbleEvent, mRouletteEvent];

    /// <param name="add">Hangs a button with this name, icon and text at the next free place.</param>
    public void BuildButtons(Func<string, string, Func<UI_SystemFont, string>, SceneObject> add)
    {
        mGoldFishEvent.AddButton(add("164_EventGoldFish_btn", "gold_fish", static texts => texts.getFishName(FishRules.BigGoldFish)));
        mBingoEvent.AddButton(add("164_BingoEvent_btn", "bingo_ticket", static texts => texts.GetFishBingo()));
        mMarbleEvent.AddButton(add("164_MarbleEvent_btn", "dice", static texts => texts.GetRivalMarble(0)));
        mRouletteEvent.AddButton(add("164_RouletteEvent_btn", "star", static texts => texts.GetRivalRoulette(0)));
    }

    public void ClickGoldFishEvent() => mGoldFishEvent.CheckEvent(true);
    public void ClickBingoEvent() => mBingoEvent.CheckEvent(true);
    public void ClickMarbleEvent() => mMarbleEvent.CheckEvent(true);
    public void ClickRouletteEvent() => mRouletteEvent.CheckEvent(true);

    /// <summary>The server rolls, and keeps where the player then stands.</summary>
    public void SendRollDice(Action<Reply> rolled, Action noReply) => Play(3019, null, rolled, noReply);

    /// <summary>Draws the prize at which the wheel will come to rest.</summary>
    public void SendRollRoulette(Action<Reply> drawn, Action noReply) => Play(3021, null, drawn, noReply);

    /// <summary>The wheel rests, and the prize is the player's.</summary>
    public void SendRouletteResult(int point, Action<Reply> won, Action noReply) => Play(3022, new Json_3022 { point = point }, won, noReply);

    static void Play(int packet, ShortHeader? record, Action<Reply> answer, Action noReply) =>
        Server.Send(new(packet, record) { Locks = true, Waits = true, Apply = answer, OnNoReply = noReply });

    /// <summary>What the lobby asks when it opens. The status comes last, as it counts what the events have sent.</summary>
    public void CheckAllEvent()
    {
        foreach (var one in Events)
            one.CheckEvent(false);
        Server.CheckMessageCount();
    }

    /// <summary>The rod is ready again: what is over has no button any more, and the last fish's ticket is forgotten.</summary>
    public void ResetFishing()
    {
        CheckEventTime();
        mBingoEvent.ResetFishing();
    }

    void CheckEventTime()
    {
        foreach (var one in Events)
            one.ShowButtons();
    }

    public bool CheckBackKey() => Living<EventPopup>.One is { } popup && popup.CheckBackKey();
}
