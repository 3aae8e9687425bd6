using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The gauges of the fight, where the hub finds them.</summary>
public sealed partial class Class_TensionGauge_grp
{
    const float RopeLength = 320;

    // ---- tension

    /// <summary>Its fill is the tension's part of the line's strength.</summary>
    public Sprite Tension_gauge = null!;

    /// <summary>Asks to let go.</summary>
    public SceneObject Tension_warning = null!;

    /// <summary>The gauge hangs in these: one sinks, one trembles, and once in a while it gets a jolt.</summary>
    public SceneObject goMoveGauge = null!;
    public VFX_Shake Shake = null!;
    public TweenPosition Jolt = null!;
    SceneObject tensionFloat = null!;

    // ---- who is on the hook

    public ModelView FishPrf = null!;
    public Label Lable_FishName = null!;

    /// <summary>The marks of the grades E to SS; only the fish's own is large.</summary>
    public SceneObject[] FishGarde_grp = [];

    /// <summary>What is special about it, each at its next free place.</summary>
    public Sprite[] SprIndicateFish = [];
    public CrazyIndicate crazyIndicator = null!;

    // ---- the line

    public Label Lable_Ft = null!, Lable_Limit_Ft = null!;

    /// <summary>Flashes the plate of the line's length.</summary>
    public TweenColor Limit_TweenColor = null!;
    public VFX_MeterFlickAction TopMeter = null!;
    Sprite rope = null!;
    SceneObject ropeFish = null!, root = null!;

    /// <summary>How far a cast flies and the lure lies.</summary>
    public SceneObject Meter_grp = null!;
    public Label Label_Meter_Ft = null!;

    // ---- fever

    /// <summary>Holds the marks on the tension gauge that pay points.</summary>
    public SceneObject GoSetTheHookBar = null!;
    public SceneObject HookMark = null!, HookMarkFocus = null!;
    public FeverGauge FeverGauge = null!;
    public VFX_SetTheHook_GaugeFull FeverGaugeFullGrp = null!;

    /// <summary>The burst between the slide and the fever.</summary>
    public SceneObject FeverDrag = null!;
    public BattleQuickItem QuickItemSlot = null!;

    /// <summary>1 the far view, 2 the near one.</summary>
    public Label CameraNumber = null!;

    /// <summary>They come in from the edges.</summary>
    public void Enter()
    {
        Entrance.Reset(root);
        Entrance.Play(root);
    }

    public void ShowTension(float part)
    {
        Tension_gauge.FillAmount = part;
        tensionFloat.LocalPosition = new((Math.Clamp(part, 0, 1) - 0.5f) * Tension_gauge.Width, 2, 0);
    }

    /// <summary>The fish comes down the rope towards the reel, and the number with it.</summary>
    public void ShowLine(float part, bool isFlashing)
    {
        rope.FillAmount = Math.Clamp(part, 0, 1);
        ropeFish.LocalPosition = new(0, (rope.FillAmount - 0.5f) * RopeLength, 0);
        if (isFlashing == Limit_TweenColor.Enabled)
            return;
        Limit_TweenColor.Enabled = isFlashing;
        if (!isFlashing)
            Limit_TweenColor.Object.Get<Sprite>()!.Color = Color.White;
    }

    /// <summary>Five in a row, side by side, whatever their numbers are.</summary>
    public void ShowBadges(bool[] raised, Func<int, string> sprite)
    {
        const int perRow = 5;
        const float pitchX = 68, pitchY = 70;
        var placed = 0;
        for (var i = 0; i < SprIndicateFish.Length; i++)
        {
            var badge = SprIndicateFish[i];
            badge.Object.SetActive(false);
            if (!raised[i])
                continue;
            badge.Name = sprite(i);
            badge.Object.LocalPosition = new(placed % perRow * pitchX, -(placed / perRow) * pitchY, 0);
            badge.Object.SetActive(true);
            placed++;
        }
    }
}
