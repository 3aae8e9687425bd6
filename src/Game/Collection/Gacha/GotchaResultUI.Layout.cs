/*
 * Builds the view that opens boxes and computes its two animations. The lid clip runs Shake on the
 * box, sounds each knock, and at its end calls EnableCollider, which turns the prize group on.
 * Reveal then brings out the thing, its paper and the ribbon. Both work from the clip's time alone
 * and keep no state, so they can be cut short and begun again.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class GotchaResultUI
{
    /// <summary>
    /// Where the thing comes to rest; Reveal lifts it to here and the fountain springs from the
    /// same height.
    /// </summary>
    const float ThingY = 130;
    /// <summary>
    /// Moments on the opening clip, shared by its sounds, Shake and Shine. They must rise and be
    /// above 0: both methods look for the last one passed and read 0 as no knock yet.
    /// </summary>
    static readonly float[] Knocks = [0.25f, 0.75f, 1.25f];

    Sprite back = null!, box = null!, itemIcon = null!, flash = null!, shineGlow = null!;
    Widget shine = null!;
    ClipPlayer lid = null!;
    SceneObject prize = null!, thing = null!, spot = null!, goNewCong = null!, shineRays = null!, thingRays = null!, fountain = null!;
    Widget ribbon = null!, paper = null!, hint = null!;
    /// <summary>
    /// Only gear has a model; for other prizes this is null or already destroyed, and itemIcon is
    /// shown.
    /// </summary>
    SceneObject? model;
    Label equipName = null!, getLabel = null!, itemCountLabel = null!, labCount = null!;
    StarRow starSprites = null!;
    ProgressBar itemCountProgressBar = null!;
    AudioSource Sounds = null!;

    /// <summary>Sounds when the stars of a rod, a line or a lure stand.</summary>
    EffectPlayer starEffect = null!;

    internal static GotchaResultUI Build(SceneObject root)
    {
        var view = Ui.Ground("result", "burst").Object;
        view.SetParent(root);
        // Stays hidden until SetResult has a prize to show.
        view.SetActive(false);
        var result = view.Add<GotchaResultUI>();
        result.Sounds = view.Add<AudioSource>();
        result.back = view.Find("Ground")!.Get<Sprite>()!;
        (result.back.Pressed, result.back.TakesEnter) = (result.OnClick, true);
        result.BuildShine(view);
        result.box = view.Icon("Box", "icon/gift_coral", default, 290);
        // The handlers get only the box and find their view through its parents. The last event,
        // at OpeningTime, opens a box that nobody has tapped.
        result.lid = result.box.Object.Add<ClipPlayer>().With(new(Opening, OpeningTime, Shake,
            [.. Knocks.Select(static time => (time, (Action<SceneObject>)BoxBounceSound)), (OpeningTime, static box => box.GetInParents<GotchaResultUI>()!.EnableCollider())]));
        result.flash = view.Icon("Flash", "glow/sun", default, 900);
        result.BuildPrize(result.prize = view.Group("Prize"));
        result.fountain = view.PaperBurst("Fountain", (0, ThingY), 2);
        result.hint = view.Label("touchLabel", "", (0, -410), TextStyles.BodyOver with { Size = 22 }, 500).Says(static texts => texts.GetLogin(10));
        result.prize.Add<ClipPlayer>().With(new("Reveal", RevealTime, (_, time) => result.Reveal(time)));
        return result;
    }

    /// <summary>Behind the box, when something fine is in it.</summary>
    void BuildShine(SceneObject view)
    {
        // One parent for rays, glow and core, so that Shine can fade and scale them together.
        shine = view.Area("Shine", default, 0, 0);
        shineRays = shine.Object.Rays("Rays", default, 760);
        shineGlow = shine.Object.Icon("Glow", "glow/sun", default, 620);
        shine.Object.Icon("Core", "glow/sun", default, 440);
        shine.Alpha = 0;
    }

    void BuildPrize(SceneObject group)
    {
        thing = group.Group("Thing", (0, ThingY));
        thingRays = thing.Rays("Rays", default, 620);
        // Holds the gear's model. It sits in the same group as itemIcon, so Reveal moves either
        // kind of prize alike.
        spot = thing.Group("Spot");
        itemIcon = thing.Icon("itemIcon", "icon/coin", default, 190);
        ribbon = group.Area("Celebration", (0, 372), Screen.Width, 100);
        ribbon.Object.Sprite("Confetti", "confetti", (0, -122), Screen.Width, 380);
        ribbon.Object.Sprite("Ribbon", "ribbon/coral", default, 560, 100);
        ribbon.Object.Label("celebLabel", "", (0, 12), TextStyles.Banner with { Size = 38 }, 420).Says(static texts => texts.GetLogin(9));
        paper = group.Area("Words", default, 500, 290);
        BuildWords(paper.Object);
    }

    void BuildWords(SceneObject group)
    {
        group.Sprite("Paper", "card", (0, -190), 500, 290);
        goNewCong = group.Sprite("goNewCong", "chip/leaf", (-190, -54), 100, 38).Object;
        goNewCong.Label("Label", "", (0, 1), TextStyles.ButtonOn(Palette.Leaf) with { Size = 20 }, 88).Says(static texts => texts.GetStore_Equip(24));
        getLabel = group.Label("getLabel", "", (0, -88), TextStyles.Soft, 440);
        equipName = group.Label("equipName", "", (0, -126), TextStyles.Head with { Size = 32 }, 460);
        starSprites = group.Stars("starSprites", (0, -170), 36);
        // Tied to the stars being enabled, so prizes without stars are silent. The paper has
        // settled at 0.15 + 0.25 = 0.4, just before the sound at 0.45.
        starEffect = starSprites.Object.Add<EffectPlayer>();
        (starEffect.Source, starEffect.playClip, starEffect.delay, starEffect.playOnEnable) = (Sounds, "StarIn", PaperTime, true);
        itemCountLabel = group.Label("itemCountLabel", "", (0, -220), TextStyles.Value with { Size = 28 }, 200);
        // ShowGear and ShowThing hide this group as the parent of the bar, so the bar must remain
        // its direct child.
        var spares = group.Group("Spares", (0, -276));
        spares.Label("labCopies", "", (-206, 0), TextStyles.Soft, 140, align: TextAlign.Left).Says(static texts => texts.GetSpareCopies());
        itemCountProgressBar = spares.Bar("itemCountProgressBar", (36, 0), 192, 20, "leaf", "bar/sand");
        labCount = spares.Label("labCount", "", (182, 0), TextStyles.Value with { Size = 20 }, 80);
    }

    /// <summary>The thing comes out of the box, then the paper that names it, then the ribbon.</summary>
    void Reveal(float time)
    {
        box.Alpha = 1 - Part(0, 0.1f);
        var light = Part(0, 0.3f);
        // The finest prizes get a flash that lasts twice as long and grows to 2.2 times its size.
        flash.Alpha = 1 - Part(0, IsFinest ? 0.6f : 0.3f);
        flash.Object.LocalScale = new(Eases.QuadOut(light) * (IsFinest ? 2.2f : 1));
        thingRays.LocalScale = new(IsFinest ? 1.5f : 1);
        thing.LocalPosition = new(0, ThingY * Eases.CubicOut(light), 0);
        // BackOut runs a little past 1 before it settles, so the thing pops out larger and shrinks
        // back.
        thing.LocalScale = new(0.3f + 0.7f * Eases.BackOut(light));
        paper.Alpha = Part(0.15f, 0.2f);
        paper.Object.LocalPosition = new(0, -80 * (1 - Eases.CubicOut(Part(0.15f, 0.25f))), 0);
        ribbon.Alpha = Part(0.25f, 0.1f);
        ribbon.Object.LocalScale = new(0.7f + 0.3f * Eases.BackOut(Part(0.25f, 0.25f)));
        // The hint ends at 0.6 + 0.2 = 0.8, exactly RevealTime; anything later would need a longer
        // clip.
        hint.Alpha = Part(0.6f, 0.2f);

        // How much of a stretch has passed, held between 0 and 1: Part(0.15, 0.2) is 0 until 0.15,
        // 0.5 at 0.25, and 1 from 0.35 on.
        float Part(float start, float length) => Math.Clamp((time - start) / length, 0, 1);
    }

    /// <summary>Three knocks from inside, each harder than the last; it swells, ducks, and bursts upwards.</summary>
    static void Shake(SceneObject box, float time)
    {
        var last = Knocks.LastOrDefault(knock => knock <= time);
        // A knock starts at 0.5 plus its own time and dies away quickly: the three begin at 0.75,
        // 1.25 and 1.75. Before the first one the strength is 0 and the box rests.
        var strength = last == 0 ? 0 : (0.5f + last) * MathF.Exp(-6 * (time - last));
        var swelling = MathF.Max(time - 1.6f, 0);
        box.LocalAngles = new(0, 0, 9 * strength * MathF.Sin(40 * (time - last)));
        // The absolute sine makes the box hop up from its place and never sink below it.
        box.LocalPosition = new(0, 46 * strength * MathF.Abs(MathF.Sin(13 * (time - last))), 0);
        // The duck runs from 1.74 to 1.82 and the leap from 1.82 to 1.9. The box is thus squat at
        // 1.82, about 1.47 wide and 0.97 high, and stretched at the end, 1.15 by 1.6.
        var (duck, leap) = (Math.Clamp((time - OpeningTime + 0.16f) / 0.08f, 0, 1), Math.Clamp((time - OpeningTime + 0.08f) / 0.08f, 0, 1));
        box.LocalScale = new(1 + swelling + 0.25f * duck - 0.4f * leap, 1 + swelling - 0.25f * duck + 0.55f * leap, 1);
    }

    static void BoxBounceSound(SceneObject box)
    {
        var sounds = box.GetInParents<GotchaResultUI>()!.Sounds;
        // Read at each knock, so a volume changed in the settings counts at once.
        sounds.Volume = SettingData.Instance.soundVolume;
        sounds.PlayOnce(AudioClips.Get("BoxBounce"));
    }
}
