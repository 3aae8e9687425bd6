/*
 * Paints enamel buttons in one colour and one of four states. Long, Tile and Round choose the
 * corner radius and whether there are waves, and Draw does the rest for all three. It builds up
 * from the back: shadow, outline, body, face, then shine and rim. The body shows below the face as
 * a lip, and pressing slides the face down over it.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>How a button looks at the moment.</summary>
enum PressState { Normal, Hover, Pressed, Disabled }

/// <summary>Enamel buttons in every colour: long ones, round ones, and tiles with waves.</summary>
static class ButtonArt
{
    /// <summary>
    /// Room around the box for the shadow and outline, which Draw paints beyond the button's edge;
    /// Pressable passes it on for all three shapes.
    /// </summary>
    public const float Bleed = 14;

    /// <summary>How thick the button is under its face.</summary>
    public static float Lip(float height) => Math.Clamp(height * 0.10f, 4, 8);

    /// <summary>
    /// Grows with the height up to about 57, then stays at 24.
    /// </summary>
    public static float Radius(float height) => MathF.Min(0.42f * height, 24);

    public static void Long(SKCanvas canvas, float width, float height, Color color, PressState state) =>
        Draw(canvas, width, height, Radius(height), color, state, false);

    public static void Tile(SKCanvas canvas, float width, float height, Color color, PressState state) =>
        Draw(canvas, width, height, Radius(height), color, state, true);

    public static void Round(SKCanvas canvas, float width, float height, Color color, PressState state)
    {
        var size = MathF.Min(width, height);
        // Centres the circle in a box that is not square. The shift stays on the canvas
        // afterwards, so the caller must save and restore around the call, as SheetPen.Put does.
        canvas.Translate((width - size) / 2, (height - size) / 2);
        Draw(canvas, size, size, size / 2, color, state, false);
    }

    static void Draw(SKCanvas canvas, float width, float height, float radius, Color color, PressState state, bool waves)
    {
        // Every disabled button is slate, whatever colour its name asks for.
        if (state == PressState.Disabled)
            color = Palette.Slate;
        var pressed = state == PressState.Pressed;
        var lip = Lip(height);
        // At height 64 the lip is 6.4, so a pressed face moves from 0..57.6 to 4.4..62. It keeps
        // its height, and 2 of the lip stay visible.
        var down = pressed ? lip - 2 : 0;
        var body = Shape.Box(0, 0, width, height, radius);
        var box = SKRect.Create(0, down, width, height - lip);
        if (pressed)
            box.Bottom = height - 2;
        // The face is lower than the body, so a full radius may not fit: a round button of 68 has
        // a radius of 34, but its face is 61.2 high and gets 30.6.
        var faceRadius = MathF.Min(radius, box.Height / 2);
        var face = Shape.Box(box, faceRadius);

        canvas.Shadow(body, pressed ? 2 : 5, pressed ? 2 : 4, state == PressState.Disabled ? 0.12f : 0.32f);
        canvas.Line(body, color.Darker(0.66f), 4);
        canvas.Fill(body, color.Darker(pressed ? 0.62f : 0.44f));
        canvas.Fill(face, pressed ? color.Darker(0.04f) : color.Lighter(state == PressState.Hover ? 0.50f : 0.34f),
            state == PressState.Hover ? color.Lighter(0.12f) : color);
        canvas.Inside(face, () =>
        {
            if (waves)
                canvas.Waves(new(0, height * 0.42f, width, height), 0.14f);
            // A large oval, mostly above the button, of which the face shows just the lower curve.
            // At height 64 its centre is at -22.4 and its radius 48, so the shine ends at 25.6, or
            // 40% of the height.
            if (!pressed)
                canvas.Fill(Shape.Oval(width / 2, box.Top + 0.40f * height - height * 0.75f, width * 0.75f, height * 0.75f), Color.White.WithAlpha(0.20f));
        });
        canvas.Rim(box, faceRadius, 2, pressed ? 0.22f : 0.75f, pressed ? 0.1f : 0);
        // Pressed and disabled buttons go without the glint, which makes them look duller.
        if (state is PressState.Normal or PressState.Hover)
            Glint(canvas, height, faceRadius);
    }

    static void Glint(SKCanvas canvas, float height, float radius)
    {
        var inset = Math.Clamp(height * 0.10f, 4.5f, 7);
        // The glint follows the corner from inside: at height 64 with radius 24 the inset is 6.4,
        // the radius 18.6 and the thickness 3.6, its upper limit.
        canvas.Glint(inset, inset, radius - inset + 1, Math.Clamp(height * 0.06f, 2, 3.6f));
    }
}
