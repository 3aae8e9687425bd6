/*
 * Builds the lesson panel and gives the guide its two shapes. Build creates the shades, spotlight,
 * tap area, guide and hand once and leaves them hidden; their presses go to TutorialMgr. For each
 * new step Arrange sets the words and then calls ShapeCard in a fight without a picture, or
 * ShapeBubble otherwise. Both set every size and position that the other changes, so they can
 * alternate freely. GuideY reads these measures, so shaping has to come before placing.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class TutorialPanel
{
    const float BubbleWidth = 540, BubbleHeight = 132, FaceSize = 92;

    /// <summary>In a fight the guide speaks beside the line's gauge, from a card that hides as little of the fish as it can.</summary>
    const float SlimWidth = 460, SlimHeight = 164, SlimX = -74, SlimFace = 70;

    public static TutorialPanel Build(SceneObject parent, TutorialMgr lessons)
    {
        var root = parent.Group("TutorialPanel");
        var panel = root.Add<TutorialPanel>();
        // Shade addresses these by index: 0 above, 1 below, 2 left and 3 right of the spotlight.
        panel.Shades = [.. Enumerable.Range(0, 4).Select(side => root.Veil($"Shade_{side}"))];
        panel.Spotlight = root.Sprite("Spotlight", "focus");
        panel.Tap = root.Area("Talk", default, Screen.Width, Screen.Height);
        // Tap area and shades share both handlers, so a tap counts wherever it lands around the
        // lit thing. OnHoldTalk notes the step at the start of the press, and OnTapTalk leads on
        // only if that step is still the current one.
        foreach (var around in (Widget[])[panel.Tap, .. panel.Shades])
            (around.Held, around.Pressed) = (lessons.OnHoldTalk, lessons.OnTapTalk);
        panel.BuildGuide(root, lessons);
        panel.Hand = root.Icon("Hand", "hand", default, 92).Object.Add<TweenScale>();
        (panel.Hand.From, panel.Hand.To, panel.Hand.Duration) = (new(1.12f, 1.12f, 1), new(0.94f, 0.94f, 1), 0.45f);
        (panel.Hand.Loop, panel.Hand.Ease) = (TweenLoop.PingPong, Eases.QuadInOut);
        root.RoundButton("Leave_Lesson_btn", "sign/close", (288, 446), "cancel", 44).ByHandOnly().Pressed = _ => lessons.Leave();
        root.SetActive(false);
        return panel;
    }

    /// <summary>In the order in which the lessons count them.</summary>
    void BuildContents()
    {
        // The index is what a step gives as its Content, so a new picture belongs at the end; -1
        // matches none of them.
        Contents = [Card(313), Card(96), Card(96), Card(96)];
        (string Icon, Func<UI_SystemFont, string> Text)[] badges =
        [
            ("con_q0", static texts => texts.GetRoadAdd(14)), ("con_contest", static texts => texts.GetRoadAdd(15)),
            ("con_rare", static texts => texts.GetRoadAdd(16)), ("con_daily", static texts => texts.GetRoadAdd(17)),
            ("con_new", static texts => texts.GetResult(7)), ("con_big", static texts => texts.GetResult(8)),
            ("icon/bingo_ticket", static texts => texts.GetFishBingo()),
        ];
        // Seven rows, 43 apart, run from 129 down to -129 and so lie evenly about the middle of
        // the card, which is 313 high.
        for (var i = 0; i < badges.Length; i++)
        {
            Contents[0].Icon($"Icon_{i}", badges[i].Icon, (-206, 129 - 43 * i), 42);
            Contents[0].Label($"Text_{i}", "", (-168, 129 - 43 * i), TextStyles.Body with { Size = 20 }, 390, align: TextAlign.Left).Says(badges[i].Text);
        }
        // Index 3 stands in the middle, and each grade is 4 larger than the one before: 42, 46, 50
        // and so on.
        for (var grade = 0; grade < GradeArt.Names.Length; grade++)
            Contents[1].Icon($"Grade_{grade}", "grade_" + GradeArt.Names[grade], ((grade - 3) * 68, 0), 42 + 4 * grade);
        Contents[2].Sprite("Bed", "tension", default, 440, 34);
        Contents[2].Sprite("Full", "tension/lit", default, 440, 34);
        Contents[2].Icon("Float", "float", (206, 2), 42);
        Contents[3].Sprite("Bed", "bar", default, 440, 26);
        Contents[3].Sprite("Out", "liquid/coral", default, 440, 26);
        Contents[3].Icon("Reel", "icon/reel", (-206, 0), 52);
        Contents[3].Icon("Fish", "icon/fish", (200, 0), 56);

        SceneObject Card(float height)
        {
            // The lower edge stays at 122 whatever the height, 12 above the bubble, whose top is
            // at 132 - 22 = 110. Guide must exist by now, as the card is its child.
            var card = Guide.Card("Content", (0, 122 + height / 2), BubbleWidth - 40, height).Object;
            card.SetActive(false);
            return card;
        }
    }

    /// <summary>
    /// The face hangs below the bubble and reaches down to -84 - 46 = -130, which makes GuideDepth
    /// 130.
    /// </summary>
    void ShapeBubble()
    {
        Shape("bubble", BubbleWidth, BubbleHeight);
        labTalk.SetSize(BubbleWidth - 44, BubbleHeight - 20);
        labTalk.Object.LocalPosition = new(0, 46, 0);
        Face.SetSize(FaceSize, FaceSize);
        Face.Object.LocalPosition = new(-BubbleWidth / 4, -84, 0);
        OK.LocalPosition = new(176, -62, 0);
    }

    /// <summary>With the face beside the words, and no higher than these.</summary>
    void ShapeCard()
    {
        const float margin = 16;
        // Leaves 460 - 70 - 48 = 342 for the words: a margin at either edge and one between face
        // and words.
        labTalk.SetSize(SlimWidth - SlimFace - 3 * margin, SlimHeight - 2 * margin);
        // Measured after the width is set. Words 30 high still get the 70 of the face, so the card
        // is 102 high; long ones stop at 132, which makes 164.
        var height = Math.Clamp(labTalk.Measure().Y, SlimFace, SlimHeight - 2 * margin) + 2 * margin;
        Shape("card", SlimWidth, height);
        // Shape has just moved the bubble, so its middle must be read after that call: 29 for a
        // height of 102, 60 for 164.
        var middle = Bubble.Object.LocalPosition.Y;
        labTalk.Object.LocalPosition = new((SlimFace + margin) / 2, middle + 2, 0);
        Face.SetSize(SlimFace, SlimFace);
        Face.Object.LocalPosition = new(margin + (SlimFace - SlimWidth) / 2, middle + 2, 0);
        OK.LocalPosition = new(130, -62, 0);
    }

    /// <summary>It grows upwards.</summary>
    void Shape(string art, float width, float height)
    {
        Bubble.Name = art;
        Bubble.SetSize(width, height);
        // The lower edge stays at -22 for any height: 132 puts the middle at 44 and the top at
        // 110.
        Bubble.Object.LocalPosition = new(0, height / 2 - 22, 0);
    }

    void BuildGuide(SceneObject root, TutorialMgr lessons)
    {
        Guide = root.Group("Guide");
        Guide.OpensWithBounce();
        Bubble = Guide.Sprite("Bubble", "bubble");
        Face = Guide.Icon("Face", "avatar/4", default, FaceSize);
        labTalk = Guide.Label("labTalk", "", default, TextStyles.Body with { Size = 21 }, BubbleWidth, BubbleHeight);
        var ok = Guide.Button("OK_btn", "", default, ButtonSkins.Green, 136, 56).Says(static texts => texts.GetOK());
        (ok.Pressed, OK) = (lessons.OnClickTalk, ok.Object);
        // Comes last because the cards are made under Guide.
        BuildContents();
    }
}
