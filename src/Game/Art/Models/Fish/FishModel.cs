/*
 * Builds the two meshes of a fish from one shape and makes the material that paints them. Build
 * puts the torso and then the details into the body mesh and the fins into a second one, all on
 * the same outline. Curl comes last because it bends finished vertices, so everything before it
 * works on a straight fish.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Puts a fish together from its parameters: length 1 along x, the nose at 0.</summary>
public static class FishModel
{
    public static Material Skin(FishShape shape, int size)
    {
        var skin = new FishSkin(shape);
        // The painters are handed over as callbacks; a shape whose Glow is default gets no glow
        // skin.
        return new()
        {
            Skin = skin.Paint,
            GlowSkin = shape.Glow == default ? null : skin.PaintGlow,
            SkinSize = size,
            Gloss = shape.Gloss,
            Sheen = shape.Sheen,
        };
    }

    public static Model Build(FishShape shape, Material material)
    {
        var outline = new FishOutline(shape);
        var body = new MeshData();
        new FishTorso(shape, outline, body).Build(46, 28);
        var details = new FishDetails(shape, outline, body);
        details.Eyes();
        details.Barbels();
        details.Thorns();
        var fins = new MeshData();
        new FishFins(shape, outline, fins).Build(22);
        if (shape.Curl > 0)
        {
            Curl(body, shape.Curl);
            Curl(fins, shape.Curl);
        }
        return new(new ModelPart("body", body, material) { IsClosed = true }, new ModelPart("fins", fins, material));
    }

    static void Curl(MeshData mesh, float strength)
    {
        foreach (ref var vertex in CollectionsMarshal.AsSpan(mesh.Vertices))
        {
            var along = MathF.Max(vertex.Position.X, 0);
            var (sin, cos) = MathF.SinCos(along * 7.2f + 0.4f);
            // The axis is raised by strength * x * sin(7.2x + 0.4), and the angle is that of its
            // derivative. Each cross-section therefore turns with the slope instead of being
            // sheared.
            var turn = Matrix4x4.CreateRotationZ(MathF.Atan(strength * (sin + along * 7.2f * cos)));
            var middle = new Vector3(vertex.Position.X, 0, 0);
            vertex.Position = middle + Vector3.Transform(vertex.Position - middle, turn) + new Vector3(0, strength * along * sin, 0);
            vertex.Normal = Vector3.TransformNormal(vertex.Normal, turn);
        }
    }
}
