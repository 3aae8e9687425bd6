/*
 * Builds what a duel adds to the fight screen: the strip with the opponent's run and the versus
 * screen in BuildMore, the retry button and the opponent's sign in BuildResult. Objects are only
 * created and placed here; ShowRoundInfo, ShowVSAni and ShowResult fill them and switch them on
 * and off.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class RivalBattleUI
{
    /// <summary>
    /// The log group sits at 226, beyond the short width, so ShowRoundInfo hides it whenever it
    /// picks ShortInfo.
    /// </summary>
    const float ShortInfo = 150, LongInfo = 304;

    Sprite otherInfo = null!, logIcon = null!;
    SceneObject VS_Grp = null!, otherLog = null!, otherBreak = null!;
    DuelSide my = null!, other = null!;
    ProfileImageLoader other_picture = null!;
    RivalSign rival = null!;
    Label labOtherNickName = null!, labBest = null!, labLogRound = null!, labLogTime = null!, labRetryTimeCount = null!;
    TweenScale logPulse = null!;
    Button goReTryButton = null!;

    /// <summary>Hangs under the round's caption, and goes with it. Between them the fight tells of a rage.</summary>
    protected override void BuildMore(SceneObject caption)
    {
        otherInfo = caption.Sprite("OtherInfo", "glass", (-112, -236), ShortInfo, 44);
        // With the pivot on the left edge the strip grows to the right, and its children keep
        // their distance from that edge.
        otherInfo.Pivot = new(0, 0.5f);
        var info = otherInfo.Object;
        other_picture = info.Add<ProfileImageLoader>();
        other_picture.Picture = info.Icon("other_picture", "avatar/none", (24, 0), 36);
        labOtherNickName = info.Label("labOtherNickName", "", (48, 0), TextStyles.OnDark with { Size = 16 }, 92, align: TextAlign.Left);
        labBest = info.Label("labBest", "", (48, -11), TextStyles.OnDark with { Size = 13 }, 92, align: TextAlign.Left);
        otherLog = info.Group("otherLog", (226, 0));
        logPulse = otherLog.Add<TweenScale>();
        (logPulse.From, logPulse.To, logPulse.Duration, logPulse.Loop) = (new(1, 1, 1), new(1.12f, 1.12f, 1), 0.4f, TweenLoop.PingPong);
        logIcon = otherLog.Icon("Fish", "icon/fish", (-60, 0), 30);
        labLogRound = otherLog.Label("labLogRound", "", (-40, 0), TextStyles.OnDark, 30, align: TextAlign.Left);
        otherLog.Icon("Clock", "icon/clock", (2, 0), 26);
        labLogTime = otherLog.Label("labLogTime", "", (20, 0), TextStyles.OnDark, 52, align: TextAlign.Left);
        otherBreak = otherLog.Icon("otherBreak", "icon/crown", (104, 0), 38).Object;

        // Hangs on the screen's own object, not on the caption, because it is shown before the
        // first round's caption comes.
        VS_Grp = Object.Group("VSGrp");
        VS_Grp.Veil();
        my = DuelSide.Build(VS_Grp, "My", (-70, 150), "panel_bare/sky");
        other = DuelSide.Build(VS_Grp, "Other", (70, -150), "panel_bare/coral");
        VS_Grp.Rays("Rays", default, 260);
        VS_Grp.Icon("Duel", "icon/duel", default, 130);
        VS_Grp.SetActive(false);
    }

    /// <summary>Handing in comes first; another try is there for who wants one.</summary>
    protected override SceneObject BuildResult()
    {
        // This is the overload with two arguments, not a call to itself.
        var window = BuildResult(516, 64);
        rival = RivalSign.Build(window, (0, 142));
        goReTryButton = window.Button("goReTryButton", "", (0, -200), ButtonSkins.Grey, 260, 54, "icon/bucks");
        goReTryButton.Caption().Label.Says(static texts => $"{texts.GetRival(24)} · {RunRules.RetryBucks}");
        goReTryButton.Pressed = OnClickRetry;
        // A child of the button, so the countdown disappears with it in a duel among friends.
        labRetryTimeCount = goReTryButton.Object.Label("labRetryTimeCount", "", (156, 0), TextStyles.Head with { Size = 24 });
        return window;
    }
}
