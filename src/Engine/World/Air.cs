namespace Ostrelle.Engine;

/// <summary>What lies between the viewer and the far shore of a place, and the finish of its picture.</summary>
public sealed record Air
{
    /// <summary>Thickness a metre, and how many metres stay clear.</summary>
    public required (float Thickness, float Start) Fog { get; init; }

    /// <summary>Low sheets of mist over the water.</summary>
    public float Mist { get; init; }
    public Color MistColor { get; init; } = Color.White;

    /// <summary>How much bright parts shine beyond their edges.</summary>
    public float Glow { get; init; }

    /// <summary>1 leaves the colours as they are.</summary>
    public float Saturation { get; init; } = 1.12f;
}
