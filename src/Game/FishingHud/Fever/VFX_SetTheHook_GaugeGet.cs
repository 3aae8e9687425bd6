using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Carries points from where they were won to the fever gauge. They count when they arrive, each time exactly once.</summary>
public sealed partial class VFX_SetTheHook_GaugeGet : Component
{
    const float Departure = 0.2f, Arrival = 0.4f, End = 1;

    /// <summary>The fuller the gauge, the higher its points sound: half tones above the first.</summary>
    static readonly int[] Scale = [0, 2, 4, 7, 9, 12];

    static readonly Timeline Popping = new(
        Cue.Scale("Point", 0, 0.2f, 0.4f, 1, Eases.BackOut),
        Cue.Sound(0, "PointPop"),
        Cue.Fade("Origin", 0.6f, 0.3f, 1, 0));

    static readonly Timeline Landing = new(
        Cue.Fade("Goal", 0, 0.05f, 0, 1),
        Cue.Scale("Goal", 0, 0.25f, 0.5f, 1, Eases.BackOut),
        Cue.MoveY("GetPoint_Label", 0, 0.5f, 0, 26, Eases.QuadOut),
        Cue.Fade("Goal", 0.35f, 0.2f, 1, 0),
        Cue.Sound(0, "PointGet"));

    /// <summary>What flies, the sign where it comes from, and the one where it arrives.</summary>
    public SceneObject Point = null!, Origin = null!, Goal = null!;

    /// <summary>"+" and the points, at both ends.</summary>
    public Label[] Labels = [];

    public AudioSource Sounds = null!;

    Vector3 from;
    float time;
    int points;

    static Class_TensionGauge_grp Gauges => Hub.TensionGague_grp;

    public void ShowGetPointEffect(int getPoint, SceneObject startTrans)
    {
        Credit();
        Timeline.Stop(Object);
        Popping.Reset(Object);
        Landing.Reset(Object);
        (points, time, from) = (getPoint, 0, startTrans.Position);
        foreach (var label in Labels)
            label.Text = $"+{getPoint}";
        Point.Position = Origin.Position = from;
        Point.SetActive(true);
        Object.SetActive(true);
        Sounds.Pitch = MathF.Pow(2, Scale[(int)(Player.Instance.SetTheHookBarValue * (Scale.Length - 1))] / 12f);
        Popping.Play(Object);
        Server.BattleLogGetFeverPoint(getPoint);
    }

    public override void Update()
    {
        time += GameTime.Delta;
        if (time > Departure && points > 0)
        {
            var way = MathF.Min((time - Departure) / (Arrival - Departure), 1);
            Point.Position = Vector3.Lerp(from, Gauges.FeverGauge.thum.Position, way * way);
        }
        if (time >= Arrival)
            Credit();
        if (time >= End)
            Object.SetActive(false);
    }

    /// <summary>The fight is over: what still flies has arrived.</summary>
    public void Finish()
    {
        Credit();
        Object.SetActive(false);
    }

    void Credit()
    {
        if (points == 0)
            return;
        var won = points * 0.01f;
        points = 0;
        Point.SetActive(false);
        Goal.Position = Gauges.FeverGauge.thum.Position;
        Landing.Play(Object);
        var player = Player.Instance;
        if (player.SetTheHookBarValue >= 1)
            return;
        player.SetTheHookBarValue = MathF.Min(player.SetTheHookBarValue + won, 1);
        Gauges.FeverGauge.SetChangeValue(player.SetTheHookBarValue);
        if (player.SetTheHookBarValue >= 1)
            Gauges.FeverGaugeFullGrp.StartFlash();
    }
}
