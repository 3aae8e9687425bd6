using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the guide shows on the gauges of a fight that rests. When it goes on, it shows its own values again.</summary>
static class LessonDemo
{
    const float Rise = 0.4f, Fall = 1.1f, Mark = 0.6f;

    static readonly Vector2 Reel = new(30, BattleUI.ReelY - 40);

    static Class_TensionGauge_grp Gauges => Hub.TensionGague_grp;

    /// <summary>The tension goes up while the reel is held.</summary>
    public static void Hold(TutorialPanel panel, float time) => Wind(panel, time, 1.4f, 0.7f);

    /// <summary>And down as soon as it is let go.</summary>
    public static void LetGo(TutorialPanel panel, float time) => Wind(panel, time, 2, 1.6f);

    /// <summary>Each mark that is passed brings fever.</summary>
    public static void PassMarks(TutorialPanel panel, float time)
    {
        const int marks = 3;
        const float held = 2, pause = 1;
        var tension = Wind(panel, time, held, pause);
        var passed = (int)(time / (held + pause)) % (marks + 1) + (time % (held + pause) > Mark / Rise ? 1 : 0);
        Gauges.GoSetTheHookBar.SetActive(true);
        Gauges.HookMark.LocalPosition = Gauges.HookMark.LocalPosition with { X = (Mark - 0.5f) * Gauges.Tension_gauge.Width };
        Gauges.HookMark.Get<Widget>()!.Alpha = 1;
        Gauges.HookMark.SetActive(tension < Mark && time % (held + pause) < held);
        Gauges.FeverGauge.SetValue(Math.Min(passed / (float)marks, 1));
    }

    static float Wind(TutorialPanel panel, float time, float held, float pause)
    {
        time %= held + pause;
        var tension = time < held ? Rise * time : MathF.Max(Rise * held - Fall * (time - held), 0);
        panel.ShowHand(Reel, isDown: time < held);
        Gauges.ShowTension(tension);
        return tension;
    }
}
