/*
 * Builds the title, the login and the terms window, and hands their parts to the components that
 * run them. Title.Open switches the opening on, and the last call of its clip, FinishTitleAni,
 * sends the first question to the server. The bar is later driven by LoadMainScene, while the
 * notices stay hidden until Title has something to tell.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

static class TitleScene
{
    const float BarWidth = 528;

    [Scene("Title_New")]
    static void Build()
    {
        var root = MainScene.Layer(null, "Title", MainScene.ScreenLayer);
        root.Tag = "TitleTag";
        // Title's parts are null until this method sets them; its Start already uses the bar and
        // the version label, and Open the background, the opening and the music.
        var title = root.Add<Title>();
        title.TitleAni = root.Group("TitleAni");
        title.sprBg = root.Sprite("Background", "backdrop/title", default, Screen.Width, Screen.Height);
        title.audio_bgm = root.Group("Music").AddMusic("BGM_Title");
        title.goOpening = BuildOpening(root);
        BuildBar(root, title);
        BuildPopups(root, title);
        title.labVersion = root.Label("Version", "", (-306, -464), TextStyles.CaptionOver with { Size = 12 }, align: TextAlign.Left);
    }

    /// <summary>The wordmark drops in like a float; then the game asks for its server.</summary>
    static SceneObject BuildOpening(SceneObject root)
    {
        var opening = root.Group("Opening", (0, 250));
        var wordmark = opening.Sprite("Wordmark", "wordmark/letters").Object;
        wordmark.LocalScale = new(0.88f, 0.88f, 1);
        // The float's place is given from the top left corner of the wordmark with y downwards,
        // and turned here into one from its centre with y upwards: in a wordmark 400 wide, x 300
        // becomes 100.
        var sway = wordmark.Icon("Float", "float", (WordmarkArt.FloatX - WordmarkArt.Width / 2, WordmarkArt.Height / 2 - WordmarkArt.FloatY), WordmarkArt.FloatSize)
            .Object.Add<TweenRotation>();
        (sway.From, sway.To, sway.Duration) = (new(0, 0, WordmarkArt.FloatLean - 4), new(0, 0, WordmarkArt.FloatLean + 4), 1.2f);
        (sway.Loop, sway.Ease) = (TweenLoop.PingPong, Eases.QuadInOut);
        // Drop is done after 0.6 seconds; the rest of the clip holds the wordmark still before the
        // call at 0.9.
        var player = opening.Add<ClipPlayer>().With(new("Opening", 0.9f, Drop, (0.9f, static _ => Title.Instance?.FinishTitleAni())));
        player.UsesRealTime = true;
        // Title.Open wakes it once the background has had its time, up to 1.5 seconds.
        opening.SetActive(false);
        return opening;
    }

    static void Drop(SceneObject opening, float time)
    {
        // BackOut runs a little past 1 before it settles, so the wordmark falls from 410 to
        // slightly below 250 and comes back, and its scale overshoots 1 likewise.
        var way = Eases.BackOut(Math.Clamp(time / 0.6f, 0, 1));
        opening.LocalPosition = new(0, 250 + 160 * (1 - way), 0);
        opening.LocalScale = new(0.7f + 0.3f * way, 0.7f + 0.3f * way, 1);
    }

    static void BuildBar(SceneObject root, Title title)
    {
        var bar = title.progressBar = root.Group("ProgressBar", (0, -381));
        bar.Sprite("Well", "bar", default, BarWidth, 26);
        // Shorter than the well by 4 at each end. ShowProgress takes this width as the whole way
        // of the float.
        title.sprProgress = bar.Sprite("Liquid", "liquid/sea", default, BarWidth - 8, 20);
        title.sprProgress.FillAmount = 0;
        title.sprProgressLight = bar.Icon("Float", "float", (0, 6), 56).Object;
        // it also speaks while there is nothing to measure
        title.labProgress = root.Label("Text", "", (-BarWidth / 2 + 6, -327), TextStyles.BodyOver, 400, align: TextAlign.Left);
        // 54 above the bar at -381 is -327, the height of the text on the left.
        title.labPercent = bar.Label("Percent", "", (BarWidth / 2 - 6, 54), TextStyles.BodyOver with { Top = Palette.Sun }, align: TextAlign.Right);
    }

    static void BuildPopups(SceneObject root, Title title)
    {
        // OK goes on here if news were told and quits otherwise; the other notice can only quit.
        title.PopupPanel = Notice(root, "Popup", title.OnClickPopup, "2_ok_btn", out var message);
        title.PopupMsg = message;
        title.SeverDownPopup = Notice(root, "ServerDown", title.OnClickClose, "Close_btn", out var serverMessage);
        title.labSeverDownTxt = serverMessage;
    }

    static SceneObject Notice(SceneObject root, string name, Action<SceneObject> pressed, string button, out Label message)
    {
        var window = Ui.Window(name, 540, 400, "Ostrelle");
        window.SetParent(root);
        message = window.Label("Message", "", (0, 18), TextStyles.Body, 470, 196);
        window.Button(button, "OK", (0, -140), ButtonSkins.Green, 200).Pressed = pressed;
        window.SetActive(false);
        return window;
    }

    /// <summary>The login has no picture of its own: the title stays in sight until the lobby stands.</summary>
    [Scene("TitleScene")]
    static void BuildLogin()
    {
        // One layer above the title, so that the error text shows over it.
        var root = MainScene.Layer(null, "Login", MainScene.ScreenLayer + 1);
        root.Tag = "CheckFBID";
        var login = root.Add<FaceBookID_Login_UI>();
        login.m_audio = root.Add<AudioSource>();
        login.nickErrorMsg = root.Label("NickError", "", (0, -300), TextStyles.BodyOver, 560);
    }

    [Scene("logo")]
    static void BuildEmpty()
    {
    }

    [Template("TermNPolicy")]
    static SceneObject BuildTerms()
    {
        var window = Ui.Window("TermNPolicy", 580, 820, "Ostrelle");
        var terms = window.Add<TermPolicy>();
        terms.term = Text(window, "Term", 170);
        terms.policy = Text(window, "Policy", -190);
        window.Switch("TermToggle", (215, 5)).Changed = terms.OnToggleTerm;
        window.Switch("PolicyToggle", (215, -355)).Changed = terms.OnTogglePolicy;
        terms.AgreeTerm = window.Label("AgreeTerm", "", (-256, 5), TextStyles.Body, 400, align: TextAlign.Left);
        terms.AgreePolicy = window.Label("AgreePolicy", "", (-256, -355), TextStyles.Body, 400, align: TextAlign.Left);
        // Reaches over the whole screen, so that no toggle changes during the last wait, once
        // TermPolicy has turned it on.
        var cover = window.Area("Block", default, Screen.Width, Screen.Height);
        cover.TakesInput = true;
        terms.goBlock = cover.Object;
        terms.goBlock.SetActive(false);
        return window;
    }

    static Label Text(SceneObject window, string name, float y)
    {
        window.Sprite(name + "Well", "inset", (0, y), 520, 280);
        return window.Label(name, "", (0, y), TextStyles.Body with { Size = 15 }, 490, 264);
    }
}
