/*
 * Builds the gauges of a fight and keeps the parts that change later in fields. Build calls one
 * method for each part: portrait, tension bar, fish name and camera button go under Head, the rope
 * with its meter under Line, and the fever arc into the hook root. Entrance finds Head, Line,
 * Fever, Left and Right by name; the last two are made by BattleQuickItem. Burst leads back out of
 * the layout: its last cue tells the hub that the slide has been played, and the hub begins the
 * fever.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Class_TensionGauge_grp
{
    const float GaugeX = 40, GaugeY = 363, GaugeWidth = 512, GaugeHeight = 34;
    /// <summary>
    /// Entrance ends its slide at LineX, so the line's resting place is set here for both.
    /// </summary>
    const float LineX = 282, LineY = 80;

    /// <summary>How the gauges come to a fish that has just bitten: from the edges, one after the other.</summary>
    static readonly Timeline Entrance = new(
        Cue.MoveY("Head", 0, 0.28f, 110, 0, Eases.BackOut),
        Cue.MoveX("Line", 0.08f, 0.28f, LineX + 110, LineX, Eases.BackOut),
        Cue.Scale("Fever", 0.12f, 0.22f, 0.8f, 1, Eases.QuadOut),
        Cue.Fade("Fever", 0.12f, 0.22f, 0, 1),
        Cue.MoveX("Left", 0.2f, 0.28f, -110, 0, Eases.BackOut),
        Cue.MoveX("Right", 0.2f, 0.28f, 110, 0, Eases.BackOut));

    /// <summary>In the hub's roots 1 (hook) and 2 (gauges). The first goes into the second, as it belongs to the fight too.</summary>
    public static Class_TensionGauge_grp Build(VeskUI_Control hub, SceneObject hookRoot, SceneObject gaugeRoot)
    {
        var gauges = new Class_TensionGauge_grp();
        // Goes beside the gauge root and not into it, so hiding the gauges leaves the cast meter
        // alone. The gauge root must already have a parent.
        gauges.BuildCastMeter(gaugeRoot.Parent!);
        gauges.root = gaugeRoot;
        var head = gaugeRoot.Group("Head");
        gauges.BuildPortrait(head);
        gauges.BuildTension(head);
        gauges.BuildFish(head);
        gauges.BuildCamera(head);
        gauges.BuildLine(gaugeRoot);
        gauges.crazyIndicator = CrazyIndicate.Build(gaugeRoot, (-10, 262));
        gauges.QuickItemSlot = BattleQuickItem.Build(gaugeRoot, hub.OnClickBattleQuickSlot);
        // Hiding the gauge root now hides the fever gauge too, while ShowFever can still hide the
        // hook root alone for power mode.
        hookRoot.SetParent(gaugeRoot);
        gauges.BuildFever(hookRoot);
        return gauges;
    }

    void BuildTension(SceneObject root)
    {
        Tension_warning = root.Group("Tension_warning");
        Tension_warning.Add<LineCreaks>();
        Tension_warning.Sprite("Edge", "vignette/rose").Object.Pulses(0.25f, 0.8f, 0.35f);

        // Moving, jolting and shaking each get an object of their own, one inside the other, so
        // they add up instead of overwriting one another's position.
        goMoveGauge = root.Group("Gauge", (GaugeX, GaugeY)).Group("goMoveGauge");
        var jolted = goMoveGauge.Group("Jolt");
        // Once enabled, it drops the bar from 14 above back to its place and lets it swing out.
        Jolt = jolted.Add<TweenPosition>();
        (Jolt.From, Jolt.To, Jolt.Duration, Jolt.Enabled) = (new(0, 14, 0), default, 0.45f, false);
        Jolt.Ease = Eases.ElasticOut;
        Shake = jolted.Group("goShakeGauge").Add<VFX_Shake>();
        var bar = Shake.Object;
        bar.Sprite("Bed", "tension", default, GaugeWidth, GaugeHeight);
        Tension_gauge = bar.Sprite("Tension_gauge", "tension/lit", default, GaugeWidth, GaugeHeight);
        (Tension_gauge.FillAmount, Tension_gauge.FillEnd) = (0, GaugeHeight / 2);
        // A mark's place is a share of the bar, counted here from its middle: 0.75 gives (0.75 -
        // 0.5) * 512 = 128. The index is the grade, so GradeMarks and GradeArt.Names must keep the
        // same order, and each mark needs a name.
        FishGarde_grp = [.. GaugeArt.GradeMarks.Select((place, grade) => BuildGrade(bar, (place - 0.5f) * GaugeWidth, grade))];

        GoSetTheHookBar = bar.Group("GoSetTheHookBar");
        HookMark = GoSetTheHookBar.Area("PointSprite", (0, 3), 44, 44).Object;
        // Off until someone enables it, so the mark is built fully visible.
        var fade = HookMark.Add<TweenAlpha>();
        (fade.From, fade.To, fade.Enabled) = (1, 0, false);
        HookMark.Icon("Glow", "glow/sun", default, 92);
        HookMark.Icon("Flame", "icon/flame", default, 46);
        HookMarkFocus = HookMark.Icon("PointFocusSprite", "rays", default, 80).Object;
        // Starts at the bar's left end, x = -256, to agree with a fill of 0.
        tensionFloat = bar.Icon("Float", "float", (-GaugeWidth / 2, 2), 40).Object;

        var warning = Tension_warning.Label("Warning", "", (282, 394), TextStyles.Bright with { Size = 18 }, 170, align: TextAlign.Right);
        warning.Says(static texts => texts.GetBattle_Pause(13));
    }

    /// <summary>All are there, small; the fish's own grade lies over its mark.</summary>
    static SceneObject BuildGrade(SceneObject bar, float x, int grade)
    {
        var sprite = "grade_" + GradeArt.Names[grade];
        // The small mark is kept in no field; only the big one is returned, to be shown by its
        // grade.
        bar.Icon("Mark", sprite, (x, -37), 28).Alpha = 0.75f;
        var own = bar.Icon($"Grade_{grade}", sprite, (x, -37), 42).Object;
        own.OpensWithBounce();
        own.SetActive(false);
        return own;
    }

    void BuildPortrait(SceneObject root)
    {
        root.Sprite("Porthole", "porthole", (-264, 360), 88, 88);
        FishPrf = root.Group("FishPrf", (-264, 360)).Add<ModelView>();
        FishPrf.SetSize(84, 66);
    }

    void BuildFish(SceneObject root)
    {
        Lable_FishName = root.Label("Lable_FishName", "", (-208, 404), TextStyles.BodyOver with { Size = 17 }, 300, align: TextAlign.Left);
        var badges = root.Group("Badges", (-278, 440));
        // All seven lie on the same spot, hidden and without a picture. Each needs a sprite before
        // it is shown, and a place of its own if several are shown together.
        SprIndicateFish = [.. Enumerable.Range(0, 7).Select(i => badges.Icon($"Badge_{i}", "", default, 54))];
        foreach (var badge in SprIndicateFish)
        {
            badge.Object.OpensWithBounce();
            badge.Object.SetActive(false);
        }
    }

    /// <summary>A rope along the right edge, with the reel at its lower end.</summary>
    void BuildLine(SceneObject root)
    {
        var line = root.Group("Line", (LineX, LineY));
        line.Sprite("Rope", "rope", default, 18, RopeLength);
        rope = line.Sprite("Out", "rope/lit", default, 18, RopeLength);
        // The lit part grows from the lower end, where the reel is, up over the dark rope of the
        // same length.
        rope.FillDirection = FillDirection.BottomToTop;
        line.Icon("Reel", "icon/reel", (0, -166), 36);
        Lable_Limit_Ft = line.Sprite("Limit", "chip/coral", (-28, 203), 124, 28).Object.Label("Lable_Limit_Ft", "", (0, 1), TextStyles.ButtonOn(Palette.Coral) with { Size = 15 }, 108);

        // Holds the meter and the fish marker, so moving this one group along the rope takes both
        // with it.
        ropeFish = line.Group("Fish");
        TopMeter = ropeFish.Group("Meter_pos").Add<VFX_MeterFlickAction>();
        // The halves stand beside Meter and not inside it, because the burst fades Meter out while
        // they fly. Their names are the ones VFX_MeterFlickAction looks for.
        foreach (var half in (ReadOnlySpan<string>)["Box_L", "Box_R"])
            TopMeter.Object.Icon(half, "twinkle/sun", default, 40);
        // it grows to the left, away from the rope
        var meter = TopMeter.Object.Area("Meter", (-16, 0), 0, 0).Object;
        // Its middle is at -46, half of its width of 92, so its right edge lies on Meter's origin
        // and stays there while Meter grows to 1.25. The left edge moves from -92 to -115.
        var plate = meter.Sprite("Plate", "meter", (-46, 0), 92, 40);
        Lable_Ft = plate.Object.Label("Lable_Ft", "", (-4, 0), TextStyles.Value with { Size = 21 }, 72);
        // Once enabled, the colour goes back and forth without an end, so whoever turns it on has
        // to turn it off.
        Limit_TweenColor = plate.Object.Add<TweenColor>();
        (Limit_TweenColor.To, Limit_TweenColor.Duration, Limit_TweenColor.Loop, Limit_TweenColor.Enabled) = (Color.Hex("FF9A86"), 0.25f, TweenLoop.PingPong, false);
        ropeFish.Icon("Marker", "rope/fish", default, 44);
    }

    void BuildCastMeter(SceneObject screens)
    {
        Meter_grp = screens.Sprite("Meter_grp", "pill", (0, 440), 176, 46).Object;
        Meter_grp.Icon("Icon", "icon/line", (-62, 0), 44);
        Label_Meter_Ft = Meter_grp.Label("Label_Meter_Ft", "", (18, 0), TextStyles.OnDark with { Size = 27 }, 110);
        Meter_grp.SetActive(false);
    }

    void BuildCamera(SceneObject root)
    {
        var button = root.RoundButton("CameraView", "icon/camera", (226, 440), "sea", 54);
        // The screen is looked up at each press and not while building; without one, the press
        // does nothing.
        button.Pressed = static go => BattleUI.Instance?.OnClickCheckCameraView(go);
        CameraNumber = button.Object.Label("labCamNumber", "", (16, -14), TextStyles.CaptionOver);
    }

    /// <summary>An arc around the reel.</summary>
    void BuildFever(SceneObject root)
    {
        // Two objects for two uses: Entrance scales and fades the outer Fever, while the slider
        // switches the inner FeverGauge on and off.
        var fever = root.Area("Fever", (0, BattleUI.ReelY), 0, 0).Object.Group("FeverGauge");
        FeverGauge = fever.Add<FeverGauge>();
        fever.Arc("Bed", "fever");
        FeverGauge.Lit = fever.Arc("Lit", "fever/lit");
        fever.Label("Title", "", (0, 205), TextStyles.Bright with { Size = 16, Outline = Palette.Sea9 }).Says(static texts => texts.GetBattle_Pause(10));
        FeverGauge.thum = fever.Icon("thum", "glow/amber", default, 90).Object;
        FeverGauge.thum.Icon("Flame", "icon/flame", (0, 4), 48);

        FeverGaugeFullGrp = root.Group("FeverGaugeFullGrp", (0, BattleUI.ReelY)).Add<VFX_SetTheHook_GaugeFull>();
        FeverGaugeFullGrp.BuildLights();
        // Stands beside FeverGauge and not inside it, because ShowDrag hides the gauge at the
        // moment it shows this burst.
        FeverDrag = root.Presented("FeverDrag", (0, BattleUI.ReelY), Burst);
        FeverDrag.Light("Glow", 560);
        FeverDrag.Arc("Arc", "fever/lit");
        // Must come after Lit and thum are set, as SetValue uses both: it empties the arc and
        // hides the flame, which is only seen between 0 and 1.
        FeverGauge.SetValue(0);
    }

    /// <summary>
    /// Both fades end at 0.5 s (0.1 + 0.4 and 0.2 + 0.3), and the call comes with them. It runs
    /// through FinishFeverDrag to the slider's FinishDrag, which starts the fever and hides this
    /// object again. On this path the fever waits for that last cue, so a longer burst also delays
    /// power mode.
    /// </summary>
    static readonly Timeline Burst = new(
        Cue.Scale("Arc", 0, 0.5f, 1, 1.5f, Eases.QuadOut),
        Cue.Fade("Arc", 0.1f, 0.4f, 1, 0),
        Cue.Scale("Glow", 0, 0.5f, 0.3f, 1.1f, Eases.QuadOut),
        Cue.Fade("Glow", 0.2f, 0.3f, 1, 0),
        Cue.Call(0.5f, static _ => Hub.FinishFeverDrag()));
}
