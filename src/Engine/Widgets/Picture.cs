namespace Ostrelle.Engine;

/// <summary>Shows a picture that is no kit art: one that came from outside, or what a camera drew.</summary>
public sealed class Picture : Widget
{
    public Texture? Texture { get; set; }

    public override void Draw(IPainter2D painter)
    {
        if (Texture is not null)
            painter.Picture(Texture, Place, Width, Height, DrawColor);
    }
}
