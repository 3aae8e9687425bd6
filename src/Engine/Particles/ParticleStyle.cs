using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>What a shower of particles looks like and how it flies. Lengths are metres in the world and virtual units on a screen.</summary>
public sealed record ParticleStyle
{
    /// <summary>A sprite's name.</summary>
    public required string Sprite { get; init; }

    /// <summary>So many at once when it starts, and then so many a second.</summary>
    public int Burst { get; init; }
    public float Rate { get; init; }

    /// <summary>How long it goes on, and whether it then begins again.</summary>
    public float Duration { get; init; } = 1;
    public bool Loops { get; init; }
    public float StartDelay { get; init; }

    public (float Low, float High) Life { get; init; } = (0.5f, 1);
    public (float Low, float High) Size { get; init; } = (0.05f, 0.1f);
    public (float Low, float High) Speed { get; init; } = (1, 2);

    /// <summary>1 keeps its size, 0 shrinks to nothing, 2 grows to double.</summary>
    public float Growth { get; init; } = 1;

    public Vector3 Direction { get; init; } = Vector3.UnitY;

    /// <summary>0 flies straight, 1 to all sides.</summary>
    public float Spread { get; init; } = 0.3f;

    /// <summary>They start anywhere in a box of this size.</summary>
    public Vector3 Area { get; init; }
    public Vector3 Gravity { get; init; }

    /// <summary>Share of the speed lost in a second.</summary>
    public float Drag { get; init; }

    /// <summary>Turns a second, either way.</summary>
    public float Spin { get; init; }

    /// <summary>Stretched along the flight, as drops are. Only in the world.</summary>
    public float Stretch { get; init; }

    /// <summary>The colour over a particle's life; its alpha too.</summary>
    public Color From { get; init; } = Color.White;
    public Color To { get; init; } = Color.Clear;

    /// <summary>The share of its life that a particle takes to appear.</summary>
    public float FadeIn { get; init; }

    /// <summary>Light is added to what lies behind, for embers and fireflies. Only in the world.</summary>
    public bool Shines { get; init; }

    /// <summary>At most so many at a time.</summary>
    public int Most { get; init; } = 256;

    /// <summary>The colour at a share of a particle's life.</summary>
    public Color ColorAt(float share)
    {
        var color = Color.Mix(From, To, share);
        return share >= FadeIn ? color : color with { A = (byte)(color.A * share / FadeIn) };
    }
}
