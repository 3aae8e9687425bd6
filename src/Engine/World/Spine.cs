using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// The bent middle line of a model that lies along x when straight. The drawing code lays the model along this curve:
/// a swimming or jumping fish, a loaded rod.
/// </summary>
public sealed class Spine
{
    public const int Count = 11;

    /// <summary>The stretch of the straight model's x axis that the points divide evenly. Beyond it the ends go on straight.</summary>
    public float Start { get; set; }
    public float End { get; set; } = 1;

    /// <summary>In the model's own space, from Start to End.</summary>
    public Vector3[] Points { get; } = new Vector3[Count];

    /// <summary>What stays upright while the curve turns. Never along the curve.</summary>
    public Vector3 Up { get; set; } = Vector3.UnitY;

    /// <summary>A fish: the whole body bent sideways by an angle, and a wave that grows with the square of the distance from the nose.</summary>
    public void Swim(float bend, float wave, float phase)
    {
        var step = (End - Start) / (Count - 1);
        var at = new Vector3(Start, 0, 0);
        for (var i = 0; i < Count; i++)
        {
            var t = i / (Count - 1f);
            Points[i] = at + new Vector3(0, 0, wave * t * t * MathF.Sin(phase - t * 4.5f));
            var angle = bend * (t + 0.5f / (Count - 1) - 0.35f);
            at += new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * step;
        }
    }

    /// <summary>A rod: it leaves the butt along x and turns towards the pull, most near the tip. Load 0 is straight; at 1 the tip points along the pull.</summary>
    public void Bend(Vector3 pull, float load)
    {
        var step = (End - Start) / (Count - 1);
        var towards = Vector3.Normalize(pull);
        var at = new Vector3(Start, 0, 0);
        for (var i = 0; i < Count; i++)
        {
            Points[i] = at;
            var turn = load * MathF.Pow((i + 0.5f) / (Count - 1), 1.45f);
            at += Turn(Vector3.UnitX, towards, turn) * step;
        }
    }

    /// <summary>Where a point of the straight model's axis lies now: the place of a rod's tip or a fish's mouth.</summary>
    public Vector3 At(float x)
    {
        var t = (x - Start) / (End - Start) * (Count - 1);
        var i = Math.Clamp((int)MathF.Floor(t), 0, Count - 2);
        return Vector3.Lerp(Points[i], Points[i + 1], t - i);
    }

    /// <summary>The same for a point beside the axis.</summary>
    public Vector3 At(Vector3 place)
    {
        var step = (End - Start) / (Count - 1);
        var along = Vector3.Normalize(At(MathF.Min(place.X + step / 2, End)) - At(MathF.Max(place.X - step / 2, Start)));
        var side = Vector3.Normalize(Vector3.Cross(along, Up));
        return At(place.X) + Vector3.Cross(side, along) * place.Y + side * place.Z;
    }

    static Vector3 Turn(Vector3 from, Vector3 to, float share)
    {
        var axis = Vector3.Cross(from, to);
        if (axis.LengthSquared() < 1e-8f)
            return from;
        var angle = MathF.Atan2(axis.Length(), Vector3.Dot(from, to));
        return Vector3.Transform(from, Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), angle * share));
    }
}
