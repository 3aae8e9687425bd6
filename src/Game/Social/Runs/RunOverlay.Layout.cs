/*
 * Builds the parts that duels and time attacks lay over the fight screen: round and success
 * banners, a small caption with round and clock, and the result window. BuildAll creates one
 * overlay of each kind, and Build<T> runs the same steps for both, with BuildMore and BuildResult
 * as the places where a subclass can differ. The groups end up inactive and the fields filled, so
 * the rest of the class only has to write texts and switch groups on.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public abstract partial class RunOverlay
{
    /// <summary>
    /// Null until Build&lt;T&gt; has run, so nothing may use these in a constructor. The protected
    /// ones are open to the subclasses.
    /// </summary>
    protected SceneObject round_Grp = null!, inBattleRound_Grp = null!, succ_grp = null!, result_grp = null!;
    protected Label labTime = null!;
    protected Button goSendButton = null!;
    Label labRoundNum = null!, labRound = null!, labSuccRound = null!, labFishCount = null!, labTimeValue = null!;
    IconText fishInfo = null!;

    /// <summary>Both lie ready over the fight screen; the one whose run is on shows itself.</summary>
    public static void BuildAll()
    {
        var root = MainScene.Layer(null, "RunOverlays", MainScene.ScreenLayer + 7);
        Build<RivalBattleUI>(root);
        Build<TimeAttackBattleUI>(root);
    }

    static void Build<T>(SceneObject root) where T : RunOverlay, new()
    {
        var overlay = root.Group(typeof(T).Name).Add<T>();
        overlay.BuildRound(overlay.Object);
        overlay.BuildCaption(overlay.inBattleRound_Grp = overlay.Object.Group("InBattleRoundGrp", (-206, 440)));
        // Comes after BuildCaption, so an override finds labTime and the caption group ready to
        // extend or rearrange.
        overlay.BuildMore(overlay.inBattleRound_Grp);
        overlay.result_grp = overlay.BuildResult();
        // The window is created without a parent and has to be attached here, whichever
        // BuildResult made it.
        overlay.result_grp.SetParent(overlay.Object);
        // Hidden last, when all four groups exist; each is then shown separately when its moment
        // comes.
        foreach (var group in (SceneObject[])[overlay.round_Grp, overlay.succ_grp, overlay.inBattleRound_Grp, overlay.result_grp])
            group.SetActive(false);
    }

    void BuildRound(SceneObject root)
    {
        (round_Grp, labRoundNum) = Banner("RoundGrp", "ribbon/grape", "icon/fish", 160);
        // Hangs below the ribbon inside round_Grp, so the fish appears and disappears with the
        // round banner.
        var fish = round_Grp.Sprite("Fish", "glass", (0, -76), 380, 56).Object;
        fishInfo = fish.IconText("labFishName", "", default, TextStyles.OnDark with { Size = 24 }, "grade_e", 42, 350);
        (succ_grp, labSuccRound) = Banner("SuccGrp", "ribbon/leaf", "icon/done", 352);

        (SceneObject, Label) Banner(string name, string art, string icon, float y)
        {
            // Both banners have the same shape and differ in art, icon and height; the caller
            // keeps the group for switching and the label for its text.
            var banner = root.Group(name, (0, y));
            banner.OpensWithBounce();
            banner.Sprite("Ribbon", art, default, 460, 110);
            return (banner, banner.IconText("labRoundNum", "", (0, 14), TextStyles.Banner with { Size = 48 }, icon, 66).Label);
        }
    }

    /// <summary>In the corner that the fight leaves free.</summary>
    void BuildCaption(SceneObject caption)
    {
        caption.Sprite("Glass", "glass", default, 204, 48);
        labRound = caption.Label("labRound", "", (-62, 0), TextStyles.Bright with { Size = 22 }, 68);
        caption.Icon("Clock", "icon/clock", (-6, 0), 34);
        labTime = caption.Label("labTime", "", (14, 0), TextStyles.Bright with { Size = 22 }, 82, align: TextAlign.Left);
    }

    protected virtual void BuildMore(SceneObject caption) { }

    /// <summary>
    /// An override can call the version with sizes to get a taller window and use the added room
    /// for lines of its own.
    /// </summary>
    protected virtual SceneObject BuildResult() => BuildResult(400, 70);

    /// <summary>
    /// The layout hangs from firstLine: with 70 the fish row is at 70, the time row at -6 and the
    /// button at -112. A larger value moves all three up together, so height has to grow with it.
    /// </summary>
    protected SceneObject BuildResult(float height, float firstLine)
    {
        var window = Ui.Window("ResultGrp", 480, height, color: "grape");
        window.Title().Says(static texts => texts.GetRival(21));
        labFishCount = Line("labFishCount", "icon/fish", firstLine, static texts => texts.GetRival(22));
        labTimeValue = Line("labTimeValue", "icon/clock", firstLine - 76, static texts => texts.GetRival(23));
        goSendButton = window.Button("goSendButton", "", (0, firstLine - 182), ButtonSkins.Coral, 260, 76).Says(static texts => texts.GetRival(25));
        goSendButton.Pressed = OnClickSendResult;
        return window;

        Label Line(string name, string icon, float y, Func<UI_SystemFont, string> text)
        {
            var row = window.Card(name + "Row", (0, y), 410, 68).Object;
            row.Icon("Icon", icon, (-168, 0), 44);
            row.Label("Text", "", (-134, 0), TextStyles.Soft, 150, align: TextAlign.Left).Says(text);
            return row.Label(name, "", (184, 0), TextStyles.Value with { Size = 30 }, 160, align: TextAlign.Right);
        }
    }
}
