/*
 * Answers OpenGotchaUI with a notice, reports itself inactive and returns false for the back key.
 * It also holds the game clock: a machine 2000 ms behind the server needs a TimeGap of 2000.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The draw.</summary>
public sealed partial class GotchaUI : Component, IBackKey
{
    public static GotchaUI? Instance => Living<GotchaUI>.One;
    public bool IsActive => false;
    public void AfterShowAd(bool finished) { }
    /// <summary>Server time minus this machine's, in milliseconds.</summary>
    public static long TimeGap { get; set; }
    /// <summary>The game clock.</summary>
    public static long UtcNowMilliseconds => (long)(Platform.Clock.UtcNow - DateTime.UnixEpoch).TotalMilliseconds + TimeGap;
    public static void OpenGotchaUI(int kind) => ComingSoon.Show();
    public bool CheckBackKey() => false;
}
