using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// What widgets draw with. A place matrix maps a widget's own units (origin in its centre, y up) to the screen's
/// virtual units (640 x 960, origin in the centre, y up).
/// </summary>
public interface IPainter2D
{
    /// <summary>Draws a sprite painted for exactly this size. <paramref name="part"/> cuts it, as shares from the lower left: (0, 0, 1, 1) is all of it.</summary>
    void Sprite(SpriteArt art, in Matrix3x2 place, float width, float height, Color tint, in Part part);

    /// <summary>Draws one line; the middle of its capitals lies on the origin, its left end, middle or right end by <paramref name="align"/>.</summary>
    void Text(ReadOnlySpan<char> line, TextStyle style, in Matrix3x2 place, Color tint, TextAlign align);

    /// <summary>A picture that came from outside or from a camera.</summary>
    void Picture(Texture texture, in Matrix3x2 place, float width, float height, Color tint);

    /// <summary>A plain rectangle, for veils and fades.</summary>
    void Fill(in Matrix3x2 place, float width, float height, Color color);

    /// <summary>Everything until the matching <see cref="PopClip"/> is cut at this rectangle of the screen (virtual units, and inside the clips around it).</summary>
    void PushClip(float left, float bottom, float right, float top);
    void PopClip();
}
