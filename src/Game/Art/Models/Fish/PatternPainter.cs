using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>A place on a flank as a painter sees it from the side: share of the length, and 0 on the back to 1 on the belly.</summary>
readonly record struct SkinPlace(float Along, float Across, float HalfHeight)
{
    /// <summary>In body lengths, so that round marks stay round.</summary>
    public Vector2 Flat => new(Along, (Across - 0.5f) * 2 * HalfHeight);
}

/// <summary>
/// Where the marks of a pattern are. Each kind is one function that is above 0 inside a mark and falls below outside,
/// roughly by 1 across the room that one mark has; softness and rims follow from it.
/// </summary>
static class PatternPainter
{
    const float Soft = 0.05f, RimWidth = 0.13f;

    static readonly Dictionary<PatternKind, Func<Pattern, SkinPlace, int, float>> Kinds = new()
    {
        [PatternKind.Bars] = Bars,
        [PatternKind.Stripes] = Stripes,
        [PatternKind.Spots] = Spots,
        [PatternKind.Blotches] = (pattern, at, seed) =>
            4 * (Noise.Fractal((at.Flat.X + 0.5f * at.Flat.Y) * pattern.Count * 1.5f, (at.Flat.Y - 0.5f * at.Flat.X) * pattern.Count * 1.5f, 4, seed) - 1 + pattern.Size),
        [PatternKind.Net] = (pattern, at, seed) =>
        {
            var (nearest, second) = Noise.Cells(at.Flat * pattern.Count, seed);
            return pattern.Size * 0.5f - (second - nearest);
        },
        [PatternKind.Waves] = Waves,
        [PatternKind.Eyespot] = (pattern, at, _) =>
            pattern.Size - 10 * Vector2.Distance(at.Flat, (at with { Along = pattern.From, Across = pattern.High }).Flat),
        [PatternKind.Field] = (_, _, _) => 1,
        [PatternKind.Cracks] = Cracks,
    };

    /// <summary>How much of the pattern's colour and of its rim lies on a place, each 0 to 1.</summary>
    public static (float Mark, float Rim) Cover(Pattern pattern, SkinPlace at, int seed)
    {
        var room = pattern.Kind == PatternKind.Eyespot ? 1 : Room(pattern, at);
        if (room <= 0)
            return default;
        var inside = Kinds[pattern.Kind](pattern, at, seed);
        var mark = Noise.Step(-Soft, Soft, inside) * room * pattern.Strength;
        var rim = pattern.Edge is null ? 0 : Noise.Step(-Soft, Soft, inside + RimWidth) * room * pattern.Strength;
        return (mark, rim);
    }

    /// <summary>1 inside the pattern's part of the body, fading out around it.</summary>
    static float Room(Pattern pattern, SkinPlace at)
    {
        var soft = pattern.Kind == PatternKind.Field ? 0.07f : 0.025f;
        var along = Edge(pattern.From, at.Along, soft) * (pattern.To >= 1 ? 1 : 1 - Edge(pattern.To, at.Along, soft));
        var across = Edge(pattern.High, at.Across, 0.05f) * (pattern.Low >= 1 ? 1 : 1 - Edge(pattern.Low, at.Across, 0.07f));
        return along * across;
    }

    static float Edge(float from, float value, float soft) => from <= 0 ? 1 : Noise.Step(from - soft, from + soft, value);

    static float Bars(Pattern pattern, SkinPlace at, int seed)
    {
        var wander = pattern.Wild * (Noise.Value(at.Across * 5, at.Along * 9, seed) - 0.5f);
        var phase = (at.Along - pattern.From + pattern.Slant * (at.Across - 0.3f)) / (pattern.To - pattern.From) * pattern.Count + 0.55f * wander;
        var taper = 1 - 0.75f * MathF.Pow(at.Across / Math.Max(pattern.Low, 0.01f), 2.2f);
        return pattern.Size * 0.5f * taper - MathF.Abs(phase - MathF.Floor(phase) - 0.5f);
    }

    static float Stripes(Pattern pattern, SkinPlace at, int seed)
    {
        var wander = pattern.Wild * (Noise.Value(at.Along * 7, at.Across * 4, seed) - 0.5f);
        var phase = (at.Across - pattern.High + pattern.Slant * (at.Along - 0.5f)) / (pattern.Low - pattern.High) * pattern.Count + 0.5f * wander;
        return pattern.Size * 0.5f - MathF.Abs(phase - MathF.Floor(phase) - 0.5f);
    }

    static float Spots(Pattern pattern, SkinPlace at, int seed)
    {
        var place = at.Flat * pattern.Count;
        var (column, row) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
        var best = -1f;
        for (var y = row - 1; y <= row + 1; y++)
            for (var x = column - 1; x <= column + 1; x++)
            {
                var shift = 0.5f - pattern.Wild * 0.42f;
                var middle = new Vector2(
                    x + shift + (1 - 2 * shift) * Noise.Hash(x, y, seed) + 0.5f * (y & 1),
                    y + shift + (1 - 2 * shift) * Noise.Hash(x, y, seed + 1));
                var radius = pattern.Size * 0.5f * (1 - pattern.Wild * 0.65f * Noise.Hash(x, y, seed + 2));
                best = Math.Max(best, radius - Vector2.Distance(place, middle));
            }
        return best;
    }

    static float Waves(Pattern pattern, SkinPlace at, int seed)
    {
        var wander = pattern.Wild * Noise.Value(at.Across * 6, at.Along * 6, seed);
        var phase = at.Along * pattern.Count + 0.42f * MathF.Sin(at.Across * 15 + wander * 3) + wander + pattern.Slant * at.Across * pattern.Count;
        return pattern.Size * 0.5f - MathF.Abs(phase - MathF.Floor(phase) - 0.5f);
    }

    static float Cracks(Pattern pattern, SkinPlace at, int seed)
    {
        var place = at.Flat * pattern.Count;
        var bent = place + new Vector2(Noise.Value(place.X * 2.3f, place.Y * 2.3f, seed), Noise.Value(place.Y * 2.3f, place.X * 2.3f, seed + 1)) * 0.55f;
        var (nearest, second) = Noise.Cells(bent, seed);
        var open = Noise.Value(place.X * 0.9f, place.Y * 0.9f, seed + 7) - 0.38f;
        return pattern.Size * 0.22f * Math.Clamp(open * 4, -1, 1) - (second - nearest);
    }
}
