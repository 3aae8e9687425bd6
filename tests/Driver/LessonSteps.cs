using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>A newcomer who does what the guide says, and a player who knows it all.</summary>
static class LessonSteps
{
    const float Patience = 300, ReadingTime = 0.6f;

    /// <summary>What closes the windows that come in between.</summary>
    static readonly string[] Windows = ["3_positive_btn_ok", "2_positive_btn", "2_Close_NewFish_btn", "touchLabel"];

    /// <summary>Plays until no lesson is left to follow; with a folder, each thing that the guide shows is a picture there.</summary>
    public static void Follow(Stage stage, Words words)
    {
        var lesson = (int)words.Number("the number of a lesson");
        var folder = words.HasMore ? words.Rest() : null;
        var hand = new Angler();
        var end = stage.Seconds + Patience;
        var pictures = 0;
        while (TutorialMgr.Instance is { } lessons && (!lessons.isEndTutorial(lesson) || lessons.IsPlayingLesson(lesson)))
        {
            if (stage.Seconds > end)
                throw new StepFailed($"lesson {lesson} has no end; the round is at {Angler.State}");
            if (Windows.Any(name => PressIfShown(stage, name)))
                continue;
            if (lessons.IsWaiting)
            {
                hand.LetGo();
                // without pictures nobody reads a word
                if (folder is not null)
                {
                    stage.Run(ReadingTime);
                    stage.Shoot($"{folder}/lesson{lesson}-{++pictures:00}.png");
                }
                Obey(stage, lessons);
            }
            else if (Angler.State == eState.Idle && PressIfShown(stage, "15_Close_btn"))
                continue;
            else if (Angler.State == eState.Idle && BattleUI.Instance is { Swpie_prf.ActiveSelf: true })
                stage.Swipe(new(0, -150), new(0, 150), 0.2f);
            else
            {
                if (Angler.State == eState.Battle)
                    hand.Play();
                stage.Tick();
            }
        }
        hand.LetGo();
    }

    public static void Skip(Stage stage, Words words)
    {
        var lessons = TutorialMgr.Instance ?? throw new StepFailed("the game hasn't begun yet");
        for (var lesson = 0; lesson < TutorialMgr.Lessons; lesson++)
        {
            lessons.SetEndFlag(lesson, true);
            VeskUI_Control.instance.facebook_json.ReqHelpEnd(lesson);
        }
        lessons.CloseTutorial();
    }

    public static bool PressIfShown(Stage stage, string name)
    {
        if (UiTree.Shown.FirstOrDefault(widget => widget.Object.Name == name) is not { } button)
            return false;
        stage.Run(0.5f);
        stage.Press(new Vector2(button.Object.Position.X, button.Object.Position.Y));
        return true;
    }

    /// <summary>Presses where the guide points, or that it has been read.</summary>
    public static void Obey(Stage stage, TutorialMgr lessons)
    {
        if (!lessons.IsWaiting)
            return;
        var guide = lessons.goTutorialPanel;
        var shown = guide.OK.ActiveInHierarchy ? guide.OK : guide.Spotlight.Object;
        stage.Press(new Vector2(shown.Position.X, shown.Position.Y));
        stage.Run(0.1f);
    }
}
