/*
 * Builds three short effects, each from a timeline, a shower of particles and the sprites that the
 * timeline moves. Effect makes the common part and leaves it hidden; the owner plays it by making
 * it active, and Presentation hides it again after the given time. Repair and upgrade go through
 * Work, which also blocks presses and calls the screen back at the end. Cues find their sprites by
 * name, so the names in the timelines and in the Build methods have to agree.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What is seen when gear is taken into use, mended or improved. They play when they are shown and hide themselves.</summary>
static class GearEffects
{
    /// <summary>
    /// Seconds. Start is the pause before the work itself begins, shared by particles and cues so
    /// that they stay together.
    /// </summary>
    const float EquipTime = 1, WorkTime = 2, Start = 0.3f;

    /// <summary>
    /// A single burst. Sparks and Rising copy from it, so it has to stay above them: static fields
    /// are set in the order they are written.
    /// </summary>
    static readonly ParticleStyle Stars = new()
    {
        Sprite = "Particle/Spark", Burst = 22, Duration = 0.1f, StartDelay = 0.16f, Area = new(200, 60, 0), Speed = (90, 260), Spread = 1, Drag = 0.8f,
        Life = (0.4f, 0.8f), Size = (26, 56), Growth = 0.3f, From = Color.Hex("FFF3A0"), To = Color.Hex("FFD23F").WithAlpha(0),
    };

    /// <summary>
    /// Burst is set to 0 because the copy would otherwise keep the 22 of Stars on top of the steady
    /// rate.
    /// </summary>
    static readonly ParticleStyle Sparks = Stars with
    {
        Burst = 0,
        Rate = 46,
        Duration = 1.2f,
        StartDelay = Start,
        Area = new(160, 60, 0),
        Gravity = new(0, -420, 0),
        Size = (20, 46),
    };

    /// <summary>
    /// Flies upwards from a wide, flat area, where Sparks fall under gravity.
    /// </summary>
    static readonly ParticleStyle Rising = Stars with
    {
        Burst = 0,
        Rate = 40,
        Duration = 1.1f,
        StartDelay = Start,
        Area = new(300, 20, 0),
        Direction = Vector3.UnitY,
        Spread = 0.15f,
        Speed = (160, 320),
    };

    /// <summary>
    /// The stamp begins to fade at 0.8 and takes 0.2, which ends just at EquipTime; a longer cue
    /// would be cut off when the effect hides.
    /// </summary>
    static readonly Timeline Equip = new(
        Cue.Fade("Flash", 0.03f, 0.03f, 0, 0.8f), Cue.Fade("Flash", 0.07f, 0.2f, null, 0),
        Cue.Fade("Ring", 0.07f, 0.27f, 0.9f, 0), Cue.Scale("Ring", 0.07f, 0.27f, 0.1f, 2.4f, Eases.QuadOut),
        Cue.Fade("Stamp", 0, 0.13f, 0, 1), Cue.Scale("Stamp", 0, 0.13f, 1.5f, 1, Eases.BackOut), Cue.Fade("Stamp", 0.8f, 0.2f, null, 0),
        Cue.Sound(0, "Equipment"));

    /// <summary>
    /// Three blows, starting at 0.3, 0.8 and 1.3 seconds. The wrench is lifted after the first two
    /// only, then fades and is gone at 1.95, just before WorkTime.
    /// </summary>
    static readonly Timeline Repair = new(
        Cue.Fade("Wrench", 0, 0.15f, 0, 1), Cue.Scale("Wrench", 0, 0.25f, 0.4f, 1, Eases.BackOut),
        Cue.MoveY("Wrench", Start, 0.22f, 40, -6, Eases.CubicIn), Cue.MoveY("Wrench", Start + 0.24f, 0.2f, null, 40, Eases.QuadOut),
        Cue.MoveY("Wrench", Start + 0.5f, 0.22f, null, -6, Eases.CubicIn), Cue.MoveY("Wrench", Start + 0.74f, 0.2f, null, 40, Eases.QuadOut),
        Cue.MoveY("Wrench", Start + 1, 0.2f, null, -6, Eases.CubicIn), Cue.Fade("Wrench", WorkTime - 0.3f, 0.25f, null, 0),
        Cue.Sound(0, "Repair"));

    /// <summary>
    /// The light sweeps up from 0.3 to 1.3 seconds; the arrow appears at 0.8, while the sweep is
    /// still on its way, and fades shortly before WorkTime.
    /// </summary>
    static readonly Timeline Upgrade = new(
        Cue.MoveY("Sweep", Start, 1, -150, 150, Eases.QuadInOut), Cue.Fade("Sweep", Start, 0.3f, 0, 0.9f), Cue.Fade("Sweep", Start + 0.7f, 0.3f, null, 0),
        Cue.Fade("Arrow", Start + 0.5f, 0.2f, 0, 1), Cue.MoveY("Arrow", Start + 0.5f, 0.8f, -40, 70, Eases.QuadOut), Cue.Fade("Arrow", WorkTime - 0.35f, 0.3f, null, 0),
        Cue.Sound(0, "Upgrade"));

    /// <summary>
    /// Has no cover and calls nobody back, so the player can go on pressing while it plays.
    /// </summary>
    public static SceneObject BuildEquip(SceneObject parent, (float, float) at)
    {
        var effect = Effect(parent, "Tween_Equip_grp", at, Equip, EquipTime, Stars);
        effect.Sprite("Flash", "showcase/paper", (0, 68), 328, 214);
        effect.Sprite("Ring", "glow/sun", (0, 68), 200, 200);
        var stamp = effect.Sprite("Stamp", "ribbon/leaf", (0, 68), 290, 64).Object;
        stamp.Label("Label", "", (0, 3), Art.TextStyles.BannerOn(Art.Palette.Leaf) with { Size = 28 }, 230).Says(static texts => texts.GetStore_Equip(5));
        return effect;
    }

    public static SceneObject BuildRepair(SceneObject parent, (float, float) at, ShopInven screen)
    {
        var effect = Work(parent, "VFX_repair", at, Repair, Sparks, screen.EndRepairEff);
        effect.Icon("Wrench", "icon/wrench", (40, 40), 110);
        return effect;
    }

    public static SceneObject BuildUpgrade(SceneObject parent, (float, float) at, ShopInven screen)
    {
        var effect = Work(parent, "VFX_upgrade", at, Upgrade, Rising, screen.EndUpgradeEff);
        effect.Sprite("Sweep", "glow/sun", default, 420, 120);
        effect.Icon("Arrow", "icon/up", default, 120);
        return effect;
    }

    /// <summary>While gear is worked on, nothing else can be pressed.</summary>
    static SceneObject Work(SceneObject parent, string name, (float X, float Y) at, Timeline steps, ParticleStyle shower, Action done)
    {
        var effect = Effect(parent, name, at, steps, WorkTime, shower);
        // Taking the effect's own offset away again centres the cover on the parent: at (100, 50)
        // it sits at (-100, -50). As a child of the effect it blocks presses only while that is
        // shown.
        effect.Area("Cover", (-at.X, -at.Y), Screen.Width, Screen.Height).TakesInput = true;
        effect.Get<Presentation>()!.Ended = done;
        return effect;
    }

    static SceneObject Effect(SceneObject parent, string name, (float, float) at, Timeline steps, float time, ParticleStyle shower)
    {
        var effect = parent.Group(name, at);
        var play = effect.Add<Presentation>();
        (play.Steps, play.HideAfter) = (steps, time);
        effect.Shower("Shower", (0, 40), shower);
        // Hidden until it is wanted, since being shown is what starts it.
        effect.SetActive(false);
        return effect;
    }
}
