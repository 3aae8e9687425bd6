using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The three fish of the day.</summary>
public sealed partial class DailyAlbum : Component, IBackKey
{
    public static DailyAlbum? Instance => Living<DailyAlbum>.One;
    public bool IsActive => false;
    public static void CheckDailyAlbum(int fish, bool quietly) => ComingSoon.Show();
    public bool CheckBackKey() => false;
}
