/*
 * Builds the window that shows a won star: the star row, the prize, three buttons and a notice of
 * new content. Build makes the parts once and leaves the window inactive; labels that depend on
 * the quest start blank and are filled by SetInfo in the other half of the class. The buttons all
 * report to the one handler that Build is given, which tells them apart by object name.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class QuestResult
{
    /// <summary>
    /// The buttons are built at x 0, and Place later moves them to -132, 0 or 132. Two of them,
    /// each 250 wide and 264 apart, leave a gap of 14.
    /// </summary>
    const float ButtonX = 132, ButtonY = -246;

    public static QuestResult Build(SceneObject parent, Action<SceneObject> pressed)
    {
        var window = Ui.Window("Result", 560, 640, color: "coral");
        window.SetParent(parent);
        window.SetActive(false);
        window.Title().Says(static texts => texts.GetRoadAdd(2));
        window.CloseButton("15_Close_btn", pressed);
        // The component and its sound hang on the parent, not on the window, so hiding Root
        // doesn't hide them. SetInfo plays the sound while the window is still inactive.
        var result = parent.Add<QuestResult>();
        result.Root = window;
        result.mAudio = parent.Add<AudioSource>();
        result.mAudio.Clip = AudioClips.Get("QuestClear");
        result.BuildStars(window);
        result.BuildPrize(window);
        result.BuildButtons(window, pressed);
        result.BuildNewContent(window);
        return result;
    }

    void BuildStars(SceneObject window)
    {
        window.Sprite("Glow", "glow/sun", (0, 132), 420, 250);
        labQuestNumber = window.Label("labQuestNumber", "", (0, 218), TextStyles.Head, 400);
        for (var i = 0; i < 3; i++)
            window.Icon($"Empty_{i}", "icon/star0", StarPlace(i), i == 1 ? 118 : 92);
        // Each won star lies exactly on its empty one, so ShowStars only has to switch the won
        // ones on or off.
        goStars = [.. Enumerable.Range(0, 3).Select(i => WonStar(window, i))];
        labGetTxt = window.Label("labGetTxt", "", (0, 52), TextStyles.Good with { Size = 27 }, 480);
    }

    /// <summary>
    /// The middle star stands higher: i = 0, 1, 2 gives (-112, 122), (0, 138), (112, 122).
    /// </summary>
    static (float, float) StarPlace(int i) => ((i - 1) * 112, i == 1 ? 138 : 122);

    /// <summary>They land one after the other.</summary>
    static SceneObject WonStar(SceneObject window, int i)
    {
        var star = window.Icon($"Star_{i}", "icon/star", StarPlace(i), i == 1 ? 118 : 92).Object;
        // The delays are 0.2, 0.38 and 0.56 seconds and a landing takes 0.35, so each star sets
        // off while the one before it still moves, and the last rests after 0.91.
        var landing = star.Add<TweenScale>();
        (landing.From, landing.Duration, landing.Delay) = (new(0.01f, 0.01f, 1), 0.35f, 0.2f + 0.18f * i);
        (landing.Ease, landing.ReplaysWhenShown) = (Eases.BackOut, true);
        return star;
    }

    void BuildPrize(SceneObject window)
    {
        window.Sprite("Well", "inset", (0, -62), 500, 150);
        window.Label("labGetRewardText", "", (0, -10), TextStyles.Soft).Says(static texts => texts.GetRoadAdd(13));
        labRewardCount = window.Group("Item").IconText("labRewardCount", "", (0, -74), TextStyles.Head with { Size = 36 }, "icon/coin", 76, 460);
        goRewardMap = window.Group("Map", (0, -76));
        sprRewardMap = goRewardMap.Sprite("sprRewardMap", "stage_102", (-130, 0), 190, 96);
        labRewardMapTxt = goRewardMap.Label("labRewardMapTxt", "", (108, 0), TextStyles.Head with { Size = 23 }, 250, 80);
    }

    void BuildButtons(SceneObject window, Action<SceneObject> pressed)
    {
        goNextStar = window.Button("21_NextStar_btn", "", (0, ButtonY), ButtonSkins.Yellow, 250, 70, "icon/star").Says(static texts => texts.GetRoadAdd(10));
        goNextStage = window.Button("15_NextStage_btn", "", (0, ButtonY), ButtonSkins.Green, 250, 70);
        // It has the same name as the corner button, so both reach the same case of the handler.
        goCloseBtn = window.Button("15_Close_btn", "", (0, ButtonY), ButtonSkins.Green, 250, 70).Says(static texts => texts.GetOK());
        goNextStar.Pressed = goNextStage.Pressed = goCloseBtn.Pressed = pressed;
    }

    void BuildNewContent(SceneObject window)
    {
        var notice = window.Sprite("NewContent", "notice/grape", (0, -172), 480, 50).Object;
        // The icon and both labels are children of the notice, so CheckNewContent shows or hides
        // them with one call.
        goNewContent = notice;
        notice.Icon("Icon", "icon/unlock", (-206, 0), 40);
        labNewContent = notice.Label("labNewContent", "", (-174, 0), TextStyles.Head with { Size = 20 }, 210, align: TextAlign.Left);
        notice.Label("labNewContentOpen", "", (222, 0), TextStyles.Good with { Size = 18 }, 170, align: TextAlign.Right).Says(static texts => texts.GetLocalString(28));
    }
}
