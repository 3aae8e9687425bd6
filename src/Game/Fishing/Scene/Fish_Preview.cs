using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The hooked fish: it jumps when it bites and when it rages, and the camera comes nearer.</summary>
public sealed partial class Fish_Preview : Component
{
    public static Fish_Preview? Instance => Living<Fish_Preview>.One;

    public bool m_bIsPlayingLoadingZoom;

    public void ShowOnBattleFishOrItem() { }
    public void ShowOffBattleFishOrItem() { }
    public bool FishJump() => false;

    /// <summary>No jump and no camera move is under way: the fish may swim aside.</summary>
    public bool IsPossMoveFish() => true;
    public void StartLoadingZoom() { }

    /// <summary>The looping clip for the result screen that fits a model's own clip.</summary>
    public string? GetResultFishAni(string orgClipName) => null;
}
