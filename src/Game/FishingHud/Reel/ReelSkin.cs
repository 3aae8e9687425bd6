using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>How the reel looks: one of five skins, with flames in power mode. Disc and crank turn; all light stands still.</summary>
public sealed class ReelSkin : Component
{
    // the reel takes its full size in the hand
    const float Size = 252, Released = 1, InHand = 1.2f, GripTime = 0.15f;
    static readonly Color Waiting = Color.Hex("D2E4EC");

    static readonly string[] Layers = ["rim", "disc", "plate", "crank"];

    Sprite[] layers = [], metal = [];
    SceneObject flames = null!, knob = null!;
    bool isHeld;

    public int skinType;

    /// <summary>Where the crank points, in degrees from the right, against the clock.</summary>
    public float Angle
    {
        get;
        set
        {
            field = value % 360;
            foreach (var turning in (ReadOnlySpan<Sprite>)[layers[1], layers[3]])
                turning.Object.LocalAngles = new(0, 0, field);
            var (sin, cos) = MathF.SinCos(field * MathF.PI / 180);
            knob.LocalPosition = new(cos * ReelArt.KnobReach * Size / 2, sin * ReelArt.KnobReach * Size / 2, 0);
        }
    }

    public static ReelSkin Build(SceneObject parent, (float X, float Y) at)
    {
        var look = parent.Area("ReelSkin", at, Size, Size);
        var skin = look.Object.Add<ReelSkin>();
        skin.flames = look.Object.Sprite("Reel_Flick", "reel/flames", default, Size * 1.18f, Size * 1.18f).Object;
        skin.flames.Add<csRotateEvent>().IsFlat = true;
        skin.layers = [.. Layers.Select(layer => look.Object.Sprite(layer, "", default, Size, Size))];
        var cap = look.Object.Icon("Cap", "reel/cap", default, Size * 0.17f);
        var knob = look.Object.Icon("Knob", "reel/knob", default, Size * 0.235f);
        (skin.metal, skin.knob) = ([.. skin.layers, cap, knob], knob.Object);
        skin.Angle = -30;
        return skin;
    }

    public override void Created()
    {
        skinType = SettingData.Instance.reelSkinType;
        SetNomalSkin();
    }

    /// <summary>After another reel was chosen, and when power mode is over.</summary>
    public void SetNomalSkin()
    {
        for (var i = 0; i < Layers.Length; i++)
            layers[i].Name = $"reel/{skinType}/{Layers[i]}";
        flames.SetActive(false);
    }

    public void SetChanceSkin() => flames.SetActive(true);

    /// <summary>Smaller and a little pale while nobody holds it.</summary>
    public void SetHeld(bool on)
    {
        foreach (var piece in metal)
            piece.Color = on ? Color.White : Waiting;
        if (on == isHeld)
            return;
        isHeld = on;
        Tweens.Stop(Object);
        Tweens.Scale(Object, new(on ? InHand : Released), new(GripTime, Ease: on ? Eases.BackOut : Eases.QuadOut));
    }
}
