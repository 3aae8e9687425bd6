using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>A bare hook, hanging from its eye at the origin.</summary>
static class HookModel
{
    public static Model Build()
    {
        var steel = MeshTools.Plain(Color.Hex("AEBAC8"));
        var mesh = new MeshData()
            .Ring(new(0, 0.03f, 0), Vector3.UnitZ, 0.045f, 0.014f, steel)
            .Hook(new(0, -0.015f, 0), -Vector3.UnitY, Vector3.UnitX, 0.85f, 0.020f, steel);
        return new(mesh, new Material { Gloss = 1.2f });
    }
}
