/*
 * Draws each living particle of the ParticleSystem, which does the moving, as one sprite tinted by
 * its age and the widget's own colour.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Shows the particles of the same object among the widgets.</summary>
public sealed class ScreenParticles : Widget
{
    ParticleSystem? system;

    public override void Created() => system = Object.Get<ParticleSystem>();

    public override void Draw(IPainter2D painter)
    {
        if (system?.Style is not { } style)
            return;
        var art = Sprites.Get(style.Sprite);
        foreach (ref readonly var living in system.Living)
        {
            var particle = living.Shown();
            var share = particle.Age / particle.Life;
            var size = particle.Size * float.Lerp(1, style.Growth, share);
            // Size is the drawn width: 32 with a sprite 64 wide scales both axes by 0.5. Scale and
            // turn precede the move, or they would shift the position too.
            var place = Matrix3x2.CreateScale(size / art.Width) * Matrix3x2.CreateRotation(particle.Angle) * Matrix3x2.CreateTranslation(particle.Position.X, particle.Position.Y);
            painter.Sprite(art, place, art.Width, art.Height, style.ColorAt(share) * DrawColor, Part.Whole);
        }
    }
}
