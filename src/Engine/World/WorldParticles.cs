/*
 * Turns the living particles of the object's ParticleSystem into flat quads and draws them in one
 * call. Created must run first, as it fetches the system that Draw and Touch read. Draw refills
 * the mesh each time, with Axes giving the directions of each quad's edges, while shader and
 * pictures are shared by all instances. Touch reports a box around the same particles, so a change
 * to how Draw sizes or stretches them must be matched there.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Ostrelle.Engine;

/// <summary>Shows the particles of the same object in the 3D world, always facing the viewer.</summary>
public sealed class WorldParticles : WorldThing
{
    /// <summary>
    /// One texture per art, held without keeping the art alive; the number is boxed because the
    /// table's values must be reference types.
    /// </summary>
    static readonly ConditionalWeakTable<SpriteArt, object> Pictures = [];
    static Shader? shader;

    ParticleSystem? system;
    QuadMesh? mesh;

    public override void Created() => (system, mesh) = (Object.Get<ParticleSystem>(), null);

    public override void OnDestroyed() => mesh?.Free();

    internal override void Draw(in WorldRound round)
    {
        if (!round.SeeThrough || system is not { Style: { } style, Count: > 0 })
            return;
        mesh ??= new(style.Most, joined: false);
        var corners = mesh.Corners;
        var at = 0;
        foreach (ref readonly var living in system.Living)
        {
            var particle = living.Shown();
            var share = particle.Age / particle.Life;
            var (size, tint) = (particle.Size * float.Lerp(1, style.Growth, share) / 2, style.ColorAt(share));
            var facing = round.Eye - particle.Position;
            var (side, up) = Axes(particle, style.Stretch, facing);
            // nearer and as much smaller it looks the same, but the water that it lies on doesn't cut it in half
            var nearer = style.Stretch > 0 ? 0 : MathF.Min(size * 4 / facing.Length(), 0.5f);
            // With a half size of 0.25 at 10 metres, nearer is 0.1: the quad moves 1 metre towards
            // the eye and shrinks to 0.225.
            var middle = particle.Position + facing * nearer;
            size *= 1 - nearer;
            for (var corner = 0; corner < 4; corner++)
            {
                var (u, v) = (corner % 2, corner / 2);
                corners[at++] = MeshBuffer.Packed.Of(new(middle + (side * (2 * u - 1) + up * (2 * v - 1)) * size, default, tint,
                    new(u, 1 - v)));
            }
        }
        shader ??= new("particles.vert", "particles.frag");
        shader.Use();
        shader.Set("place", ViewPoint.ToPicture);
        shader.Set("shine", new Vector4(style.Shines ? 0 : 1, 0, 0, 0));
        shader.Texture("picture", 0, PictureOf(Sprites.Get(style.Sprite)));
        mesh.Draw(system.Count);
    }

    internal override void Touch(TouchedParts parts)
    {
        if (system is not { Style: { } style, Count: > 0 })
            return;
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (ref readonly var living in system.Living)
        {
            // Uses the full size where Draw uses half, which leaves room for turned corners. Size
            // 0.2, growth 3, stretch 0.5 and speed 4 give 0.2 * 3 * 3 = 1.8.
            var reach = new Vector3(living.Size * MathF.Max(style.Growth, 1) * (1 + style.Stretch * living.Velocity.Length()));
            (low, high) = (Vector3.Min(low, living.Position - reach), Vector3.Max(high, living.Position + reach));
        }
        parts.Add(new Bounds(low, high));
    }

    /// <summary>Upright in the picture, turned by the particle's angle; or along its flight.</summary>
    static (Vector3 Side, Vector3 Up) Axes(in ParticleSystem.Particle particle, float stretch, Vector3 facing)
    {
        if (stretch > 0 && particle.Velocity.LengthSquared() > 0.01f)
        {
            var along = Vector3.Normalize(particle.Velocity);
            // Up is deliberately longer than 1, as it carries the stretch. Below a speed of 0.1
            // the flight gives no steady direction, so the upright case takes over.
            return (Vector3.Normalize(Vector3.Cross(along, facing)), along * (1 + stretch * particle.Velocity.Length()));
        }
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, facing));
        var up = Vector3.Normalize(Vector3.Cross(facing, right));
        var (sin, cos) = MathF.SinCos(particle.Angle);
        return (right * cos + up * sin, up * cos - right * sin);
    }

    static uint PictureOf(SpriteArt art) => (uint)Pictures.GetValue(art, static art => GlTexture.Paint((canvas, size) =>
    {
        // The longer side plus bleed at both ends fills the square: 40 by 20 with bleed 4 at size
        // 128 gives 128 / 48.
        var scale = size / (MathF.Max(art.Width, art.Height) + 2 * art.Bleed);
        canvas.Scale(scale);
        canvas.Translate(art.Bleed, art.Bleed);
        art.Paint(canvas, art.Width, art.Height);
    }, 128, repeat: false));
}
