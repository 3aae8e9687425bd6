using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class TutorialPanel
{
    const float BubbleWidth = 540, BubbleHeight = 132;

    public static TutorialPanel Build(SceneObject parent, TutorialMgr lessons)
    {
        var root = parent.Group("TutorialPanel");
        var panel = root.Add<TutorialPanel>();
        panel.Shades = [.. Enumerable.Range(0, 4).Select(side => root.Veil($"Shade_{side}"))];
        panel.Spotlight = root.Sprite("Spotlight", "focus");
        panel.Tap = root.Area("Talk", default, Screen.Width, Screen.Height);
        panel.Tap.Pressed = lessons.OnClickTalk;
        panel.BuildGuide(root, lessons);
        panel.Hand = root.Icon("Hand", "hand", default, 92).Object.Add<TweenScale>();
        (panel.Hand.From, panel.Hand.To, panel.Hand.Duration) = (new(1.12f, 1.12f, 1), new(0.94f, 0.94f, 1), 0.45f);
        (panel.Hand.Loop, panel.Hand.Ease) = (TweenLoop.PingPong, Eases.QuadInOut);
        root.RoundButton("Leave_Lesson_btn", "sign/close", (288, 446), "cancel", 44).Pressed = _ => lessons.Leave();
        root.SetActive(false);
        return panel;
    }

    void BuildGuide(SceneObject root, TutorialMgr lessons)
    {
        Guide = root.Group("Guide");
        Guide.OpensWithBounce();
        Guide.Sprite("Bubble", "bubble", (0, 44), BubbleWidth, BubbleHeight);
        Guide.Icon("Face", "avatar/4", (-BubbleWidth / 4, -84), 92);
        labTalk = Guide.Label("labTalk", "", (0, 46), TextStyles.Body with { Size = 21 }, BubbleWidth - 44, BubbleHeight - 20);
        Guide.Button("OK_btn", "", (176, -62), ButtonSkins.Green, 136, 56).Says(static texts => texts.GetSpecialDaily(6)).Pressed = lessons.OnClickTalk;
    }
}
