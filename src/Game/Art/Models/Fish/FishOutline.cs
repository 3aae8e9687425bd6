using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The surface of a fish's body: what its skin, its fins and its eyes lie on.</summary>
public sealed class FishOutline(FishShape shape)
{
    /// <summary>Half heights at a place along the body, above and below the axis.</summary>
    public float Top(float t) => 2 * shape.Depth * (shape.Above * Profile(t) + Hump(t)) + Opening(t);
    public float Bottom(float t) => 2 * shape.Depth * (1 - shape.Above) * Profile(t) + Opening(t);

    public float Middle(float t) => shape.MouthHeight * MathF.Pow(Math.Max(0, 1 - t / 0.3f), 1.6f);

    /// <summary>A point of the skin. Across runs from 0 on the back over 0.5 on the flank to 1 on the belly; side is 1 towards the viewer, -1 away.</summary>
    public Vector3 Skin(float t, float across, float side = 1)
    {
        var (sin, cos) = MathF.SinCos(across * MathF.PI);
        var y = Middle(t) + cos * (cos > 0 ? Top(t) : Bottom(t));
        return new(t + JawShift(t, sin, cos), y, side * MathF.Pow(Math.Max(sin, 0), 0.85f) * HalfWidth(t));
    }

    public Vector3 SkinNormal(float t, float across, float side)
    {
        const float step = 0.01f;
        var along = Skin(t + step, across, side) - Skin(t - step, across, side);
        var down = Skin(t, across + step, side) - Skin(t, across - step, side);
        return Vector3.Normalize(Vector3.Cross(along, down) * -side);
    }

    float Profile(float t)
    {
        if (t < shape.Thickest)
            return MathF.Pow(1 - Square(1 - t / shape.Thickest), shape.Nose);
        var rest = Math.Min((t - shape.Thickest) / (1 - shape.Thickest), 1);
        return shape.Root + (1 - shape.Root) * MathF.Pow(0.5f + 0.5f * MathF.Cos(MathF.PI * rest), shape.Rear);
    }

    float HalfWidth(float t)
    {
        const float fullest = 0.3f;
        var root = 0.18f + 0.35f * shape.Root;
        var share = t < fullest
            ? MathF.Pow(1 - Square(1 - t / fullest), 0.55f)
            : root + (1 - root) * (0.5f + 0.5f * MathF.Cos(MathF.PI * Math.Min((t - fullest) / (1 - fullest), 1)));
        return shape.Width * share + 1.3f * Opening(t);
    }

    float Hump(float t) => shape.Hump * MathF.Exp(-Square((t - 0.17f) / 0.085f));

    float Opening(float t) => shape.Gape * Square(Math.Max(0, 1 - t / 0.14f));

    /// <summary>Pushes the corners of the mouth back, which makes real jaws, and the lower one forward.</summary>
    float JawShift(float t, float sin, float cos)
    {
        var near = Square(Math.Max(0, 1 - t / (2.3f * shape.Deep)));
        return near * (shape.Deep * sin * sin - shape.Jaw * Math.Max(0, -cos));
    }

    static float Square(float value) => value * value;
}
