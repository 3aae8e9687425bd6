using Ostrelle.Engine;

namespace Ostrelle.Game;

// What the fishing round tells screens and managers that others write. Whoever lands the real member takes its line out of here.

public sealed partial class EventManager
{
    public GoldFishEvent mGoldFishEvent { get; } = new();
    public BingoEvent mBingoEvent { get; } = new();
    public void ResetFishing() { }
}

public sealed partial class GoldFishEvent
{
    public bool IsEventTime() => false;
    public int GetRatio801() => 8;
    public int GetRatio802() => 2;
    public FishData? GetEventFishData(int fishID) => null;
    public void CatchGoldFish(int fishID) { }
}

public sealed partial class BingoEvent
{
    public bool MakeBingoEventFish(int grade) => false;
    public void CatchBingoEventFish() { }
}

public sealed partial class VeskUI_Control
{
    /// <summary>The tournament is over: back to the lobby.</summary>
    public void EndTournamentPopup() => popup_control.ShowGeneralPopup(PopupType.OK, m_UI_SystemFont.GetLocalString(14));
}
