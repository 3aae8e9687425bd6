using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The games service: pictures, achievements, sign-out.</summary>
public sealed partial class SocialMgr : Component
{
    public static SocialMgr? Instance { get; } = new();
    public void ShowAchivement() { }
    public void ShowLeaderboard() { }
    public void PostScore(int board, float score) { }
}
