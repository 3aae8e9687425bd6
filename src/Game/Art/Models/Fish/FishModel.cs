using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>Puts a fish together from its parameters: length 1 along x, the nose at 0.</summary>
public static class FishModel
{
    public static Model Build(FishShape shape, int skinSize)
    {
        var skin = new FishSkin(shape);
        var material = new Material
        {
            Skin = skin.Paint,
            GlowSkin = shape.Glow == default ? null : skin.PaintGlow,
            SkinSize = skinSize,
            Gloss = shape.Gloss,
            Sheen = shape.Sheen,
        };
        var outline = new FishOutline(shape);
        var body = new MeshData();
        new FishBody(shape, outline, body).Build(56, 36);
        var details = new FishDetails(shape, outline, body);
        details.Eyes();
        details.Barbels();
        details.Thorns();
        var fins = new MeshData();
        new FishFins(shape, outline, fins).Build(28);
        return new(new ModelPart("body", body, material), new ModelPart("fins", fins, material));
    }
}
