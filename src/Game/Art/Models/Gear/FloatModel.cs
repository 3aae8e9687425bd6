/*
 * Turns a profile of 25 points into the float's body, colours it by height around the water line
 * at 0, and adds the antenna, its bright tip and a small ring below, all in one mesh with one
 * material.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>The float on the water: red above, white below, with a thin antenna. The water line is at 0.</summary>
static class FloatModel
{
    public static Model Build()
    {
        var mesh = new MeshData();
        var profile = new Vector2[25];
        for (var at = 0; at < profile.Length; at++)
        {
            var share = at / 24f;
            // The body is widest near share 0.42, just under the water line. Max is needed because
            // the sine of pi can round to just below 0, and a fractional power of a negative
            // number is NaN.
            profile[at] = new(0.075f * MathF.Pow(Math.Max(0, MathF.Sin(MathF.PI * MathF.Pow(share, 0.8f))), 0.75f), -0.085f + 0.18f * share);
        }
        mesh.Lathe(profile, 24, vertex => vertex with
        {
            Color = vertex.Position.Y switch { < -0.005f => Color.Hex("FFFDF4"), < 0.012f => Color.Hex("2A2E44"), _ => Color.Hex("F23A2A") },
        });
        mesh.Tube(new Vector3(0, 0.085f, 0), new Vector3(0, 0.20f, 0), 0.010f, 10, MeshTools.Plain(Color.Hex("F23A2A")));
        mesh.Ball(new(0, 0.205f, 0), new(0.017f, 0.022f, 0.017f), 12, 8, MeshTools.Plain(Color.Hex("FFE23A"), 0.35f));
        mesh.Ring(new(0, -0.093f, 0), Vector3.UnitZ, 0.011f, 0.003f, MeshTools.Plain(Color.Hex("B4C0CC")), 10);
        return new(mesh, new Material { Gloss = 1 });
    }
}
