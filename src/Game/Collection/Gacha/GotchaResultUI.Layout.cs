using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class GotchaResultUI
{
    static readonly float[] Knocks = [0.25f, 0.75f, 1.25f];

    Sprite back = null!, box = null!, itemIcon = null!;
    ClipPlayer lid = null!;
    SceneObject prize = null!, spot = null!, goNewCong = null!;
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
        view.SetActive(false);
        var result = view.Add<GotchaResultUI>();
        result.Sounds = view.Add<AudioSource>();
        result.back = view.Find("Ground")!.Get<Sprite>()!;
        result.back.Pressed = result.OnClick;
        result.box = view.Icon("Box", "icon/gift_coral", default, 290);
        result.lid = result.box.Object.Add<ClipPlayer>().With(new(Opening, OpeningTime, Shake,
            [.. Knocks.Select(static time => (time, (Action<SceneObject>)BoxBounceSound)), (OpeningTime, static box => box.GetInParents<GotchaResultUI>()!.EnableCollider())]));
        result.BuildPrize(result.prize = view.Group("Prize"));
        view.Label("touchLabel", "", (0, -410), TextStyles.BodyOver with { Size = 22 }, 500).Says(static texts => texts.GetLogin(10));
        return result;
    }

    void BuildPrize(SceneObject group)
    {
        prize = group;
        group.OpensWithBounce();
        group.Rays("Rays", (0, 130), 620);
        group.Sprite("Confetti", "confetti", (0, 250), Screen.Width, 380);
        group.Sprite("Ribbon", "ribbon/coral", (0, 372), 560, 100);
        group.Label("celebLabel", "", (0, 384), TextStyles.Banner with { Size = 38 }, 420).Says(static texts => texts.GetLogin(9));
        spot = group.Group("Spot", (0, 130));
        itemIcon = group.Icon("itemIcon", "icon/coin", (0, 130), 190);
        group.Sprite("Paper", "card", (0, -190), 500, 290);
        goNewCong = group.Sprite("goNewCong", "chip/leaf", (-190, -54), 100, 38).Object;
        goNewCong.Label("Label", "", (0, 1), TextStyles.ButtonOn(Palette.Leaf) with { Size = 20 }, 88).Says(static texts => texts.GetStore_Equip(24));
        getLabel = group.Label("getLabel", "", (0, -88), TextStyles.Soft, 440);
        equipName = group.Label("equipName", "", (0, -126), TextStyles.Head with { Size = 32 }, 460);
        starSprites = group.Stars("starSprites", (0, -170), 36);
        starEffect = starSprites.Object.Add<EffectPlayer>();
        (starEffect.Source, starEffect.playClip, starEffect.delay, starEffect.playOnEnable) = (Sounds, "StarIn", Pop, true);
        itemCountLabel = group.Label("itemCountLabel", "", (0, -220), TextStyles.Value with { Size = 28 }, 200);
        var spares = group.Group("Spares", (0, -276));
        itemCountProgressBar = spares.Bar("itemCountProgressBar", (-36, 0), 300, 20, "leaf", "bar/sand");
        labCount = spares.Label("labCount", "", (166, 0), TextStyles.Value with { Size = 20 }, 80);
    }

    /// <summary>Three knocks from inside, each harder than the last, then it swells.</summary>
    static void Shake(SceneObject box, float time)
    {
        var last = Knocks.LastOrDefault(knock => knock <= time);
        var strength = last == 0 ? 0 : (0.5f + last) * MathF.Exp(-6 * (time - last));
        var swelling = MathF.Max(time - 1.6f, 0);
        box.LocalAngles = new(0, 0, 9 * strength * MathF.Sin(40 * (time - last)));
        box.LocalPosition = new(0, 46 * strength * MathF.Abs(MathF.Sin(13 * (time - last))), 0);
        box.LocalScale = new Vector3(1 + swelling) with { Z = 1 };
    }

    static void BoxBounceSound(SceneObject box)
    {
        var sounds = box.GetInParents<GotchaResultUI>()!.Sounds;
        sounds.Volume = SettingData.Instance.soundVolume;
        sounds.PlayOnce(AudioClips.Get("BoxBounce"));
    }
}
