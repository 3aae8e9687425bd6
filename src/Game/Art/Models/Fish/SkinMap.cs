using System.Numerics;

namespace Ostrelle.Game.Art;

/// <summary>Which fin cell of the skin a fin is painted in.</summary>
public enum FinCell { Back, Belly, Tail, Paired }

/// <summary>Where the pieces of a fish lie on its skin: the flank above, then the fins, an eye in the last corner, and white for the rest.</summary>
public static class SkinMap
{
    public const float BodyShare = 0.5f, FinShare = 0.25f;
    public static readonly Vector2 Eye = new(0.875f, 0.875f);
    public const float EyeRadius = 0.115f;

    const float Inset = 0.02f;

    public static readonly Vector2 Blank = new(0.3f, 0.9f);

    public static Vector2 Body(float along, float across) => new(along, Math.Clamp(across, 0.004f, 1 - Inset) * BodyShare);

    public static Vector2 Fin(FinCell cell, float along, float out_) =>
        new(((int)cell + Inset + along * (1 - 2 * Inset)) * FinShare, BodyShare + (Inset + out_ * (1 - 2 * Inset)) * FinShare);

    /// <summary>The way back, for painting: shares along and out from a place inside a cell.</summary>
    public static float Unmargin(float share) => Math.Clamp((share - Inset) / (1 - 2 * Inset), 0, 1);
}
