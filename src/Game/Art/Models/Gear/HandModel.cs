/*
 * Models the hand as a distance field and the arm as plain tubes. Fingers, thumb and palm are
 * lists of bones; Distance blends them into one value that is negative inside the flesh, and Build
 * has a surface drawn where it crosses zero. Places are written as the player sees them and go
 * through Seen into the rod's space. Arm then adds cuff and sleeve to the same mesh.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The gloved right hand that holds the rod, in the rod's own space: drawn with the rod's place it grips the rod.</summary>
static class HandModel
{
    /// <summary>A bone with flesh around it, thicker or thinner towards its end.</summary>
    readonly record struct Bone(Vector3 From, Vector3 To, float FromRadius, float ToRadius)
    {
        public float Distance(Vector3 at)
        {
            var way = To - From;
            // The clamp holds the nearest place between the bone's ends, which rounds them off. A
            // bone needs two different ends, or this divides zero by zero.
            var share = Math.Clamp(Vector3.Dot(at - From, way) / way.LengthSquared(), 0, 1);
            return Vector3.Distance(at, From + way * share) - float.Lerp(FromRadius, ToRadius, share);
        }
    }

    static readonly Color Glove = Color.Hex("CC661C");
    static readonly Color GloveTip = Color.Hex("E2943A");
    static readonly Color Cuff = Color.Hex("1E6E86");
    static readonly Color Sleeve = Color.Hex("23406E");
    static readonly Color SleeveStripe = Color.Hex("F4F0E4");

    /// <summary>
    /// Must stay above Palm, which reads Wrist: static fields are set in the order they are
    /// written.
    /// </summary>
    static readonly Vector3 Wrist = Seen(0.140f, -0.030f, 0.060f), Elbow = Seen(0.50f, -0.62f, 0.40f);

    static readonly Bone[][] Fingers = [.. Enumerable.Range(0, 4).Select(Finger)];
    static readonly Bone[] Thumb =
    [
        new(Seen(0.080f, 0.100f, 0.030f), Seen(0.052f, 0.168f, 0.056f), 0.030f, 0.025f),
        new(Seen(0.052f, 0.168f, 0.056f), Seen(0.004f, 0.222f, 0.057f), 0.025f, 0.021f),
    ];
    static readonly Bone[] Palm =
    [
        new(Seen(0.056f, 0.185f, -0.022f), Seen(0.064f, 0.085f, -0.014f), 0.030f, 0.034f),
        new(Seen(0.070f, 0.150f, 0.004f), Seen(0.100f, 0.045f, 0.026f), 0.034f, 0.038f),
        new(Seen(0.085f, 0.080f, 0.012f), Wrist, 0.036f, 0.036f),
    ];

    public static Model Build()
    {
        var hand = new MeshData();
        var tips = Fingers.Select(finger => finger[^1].To).Append(Thumb[^1].To).ToArray();
        // The box has to hold the whole hand, or the surface is cut off. Seen negates "right", so
        // Z is set by hand to keep the first corner the lower one.
        hand.Surface(Distance, Seen(-0.10f, -0.08f, -0.10f) with { Z = -0.20f }, Seen(0, 0.27f, 0.12f) with { Z = 0.10f }, 0.0104f, vertex =>
        {
            var tip = tips.Min(tip => Vector3.Distance(tip, vertex.Position));
            // Within 0.022 of a fingertip the glove is fully light, and beyond 0.048 fully dark.
            return vertex with { Color = Color.Mix(GloveTip, Glove, Noise.Step(0.022f, 0.048f, tip)) };
        });
        Arm(hand);
        return new(new ModelPart("hand", hand, new() { Gloss = 0.2f }) { IsClosed = true });
    }

    /// <summary>A place as the player sees the upright rod: to the right of it, up along it, and towards the eye.</summary>
    static Vector3 Seen(float right, float up, float near) => new(up, near, -right);

    /// <summary>Fingers come from behind the grip and end on its left front.</summary>
    static Bone[] Finger(int number)
    {
        // Finger 0 is the highest, at 0.186, and finger 3 the lowest, at 0.075.
        var up = 0.186f - 0.037f * number;
        var radius = number == 3 ? 0.0175f : 0.0200f;
        return
        [
            new(Seen(0.046f, up, -0.036f), Seen(-0.022f, up + 0.002f, -0.052f), radius + 0.002f, radius),
            new(Seen(-0.022f, up + 0.002f, -0.052f), Seen(-0.055f, up, -0.004f), radius, radius),
            new(Seen(-0.055f, up, -0.004f), Seen(-0.038f, up - 0.004f, 0.036f), radius, radius * 0.94f),
        ];
    }

    static float Distance(Vector3 at)
    {
        // Fingers meet by a plain minimum, which keeps the creases between them; only then do they
        // melt slightly into palm and thumb.
        var fingers = float.MaxValue;
        foreach (var finger in Fingers)
            fingers = Math.Min(fingers, Joined(finger, at, 0));
        return Join(Join(Joined(Palm, at, 0.03f), Joined(Thumb, at, 0.012f), 0.022f), fingers, 0.010f);
    }

    static float Joined(Bone[] bones, Vector3 at, float soft)
    {
        var nearest = bones[0].Distance(at);
        for (var bone = 1; bone < bones.Length; bone++)
            nearest = Join(nearest, bones[bone].Distance(at), soft);
        return nearest;
    }

    /// <summary>The nearer of two, melting into each other where both are near.</summary>
    static float Join(float a, float b, float soft)
    {
        // Two equal distances of 0.01 with soft 0.03 give 0.01 - 0.03 / 4 = 0.0025, the strongest
        // blend. With soft 0, near is 0 as well, and the early return avoids dividing by it.
        var near = Math.Max(soft - MathF.Abs(a - b), 0);
        return near == 0 ? Math.Min(a, b) : Math.Min(a, b) - near * near / soft / 4;
    }

    static void Arm(MeshData mesh)
    {
        var way = Vector3.Normalize(Elbow - Wrist);
        mesh.Tube([Wrist - way * 0.020f, Wrist - way * 0.012f, Wrist + way * 0.035f, Wrist + way * 0.045f],
            v => v is 0 or 1 ? 0.040f : 0.049f, 16, MeshTools.Plain(Cuff));
        // The sleeve starts inside the cuff, which reaches 0.045 past the wrist, so no gap shows.
        var path = Enumerable.Range(0, 41).Select(step => Vector3.Lerp(Wrist + way * 0.03f, Elbow, step / 40f)).ToArray();
        mesh.Tube(path, v => 0.043f + 0.05f * v + 0.003f * MathF.Sin(v * 60), 12, vertex => vertex with
        {
            Color = vertex.Uv.Y * 7 % 1 is > 0.55f and < 0.85f ? SleeveStripe : Sleeve,
        });
    }
}
