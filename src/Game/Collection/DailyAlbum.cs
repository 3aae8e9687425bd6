using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The three fish of the day.</summary>
public sealed partial class DailyAlbum : Component, IBackKey
{
    const int AskedByLogin = -2;

    public static DailyAlbum? Instance => Living<DailyAlbum>.One;

    /// <summary>The login waits for this; a return to the title asks anew.</summary>
    public static bool isCheckDailyAlbum { get; private set; }
    public bool IsActive => false;

    public override void Created() => isCheckDailyAlbum = false;

    public void CheckDailyAlbum(int fid, int grade)
    {
        isCheckDailyAlbum = true;
        if (fid != AskedByLogin)
            ComingSoon.Show();
    }

    public bool CheckBackKey() => false;
}
