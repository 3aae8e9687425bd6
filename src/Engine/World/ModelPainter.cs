/*
 * Draws the parts of a model in their stored order, or a single landscape part without a pose. A
 * posed model takes two calls, solid parts first and see-through ones second, and each call picks
 * the parts whose material matches its round. For each part drawn, the shader values and textures
 * are set just before its mesh is drawn, because the parts share one shader and would otherwise
 * show the previous part's look.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>Draws posed models with the world's one shader. The frame's shared values must be uploaded already.</summary>
sealed class ModelPainter(params string[] words)
{
    static uint white;

    readonly Shader shader = new("world.vert", "world.frag", words);
    readonly bool isMirrored = words.Contains("MIRROR");
    readonly Vector4[] spine = new Vector4[Spine.Count];

    /// <summary>Height or width of the picture, for choosing skins.</summary>
    public int Pixels { get; set; } = int.MaxValue;

    /// <summary>Everything solid in the first round, everything see-through in the second.</summary>
    public void Draw(ModelPose pose, in Matrix4x4 place, bool seeThrough)
    {
        var places = pose.Places();
        for (var i = 0; i < places.Length; i++)
        {
            var part = pose.Model.Parts[i];
            if (part.Material.SeeThrough == seeThrough && part.Mesh.Indices.Count > 0)
            {
                // The part goes into the model's space first and from there to its place; swapping
                // the factors would turn it about the wrong origin.
                var seen = places[i] * place;
                Set(part, pose, seen);
                // A negative determinant means the matrix mirrors, as with the stage's scale of
                // (1, 1, -1), whose determinant is -1. Mirroring reverses the winding of
                // triangles, so culling is limited to that case.
                var hidesBack = part.IsClosed && !isMirrored && seen.GetDeterminant() < 0;
                if (hidesBack)
                    Gl.On(Gl.CullFace);
                MeshBuffer.Of(part.Mesh).Draw();
                if (hidesBack)
                    Gl.Off(Gl.CullFace);
            }
        }
    }

    /// <summary>A part of a landscape.</summary>
    public void Draw(ModelPart part)
    {
        Set(part, null, Matrix4x4.Identity);
        MeshBuffer.Of(part.Mesh).Draw();
    }

    /// <summary>Some triangles of a part, for work that is spread over several steps.</summary>
    public void Draw(ModelPart part, int first, int count)
    {
        Set(part, null, Matrix4x4.Identity);
        MeshBuffer.Of(part.Mesh).Draw(first, count);
    }

    void Set(ModelPart part, ModelPose? pose, in Matrix4x4 place)
    {
        var material = part.Material;
        var skins = Skins.Of(material, Pixels);
        shader.Use();
        shader.Set("place", place);
        SetSpine(part.Bends ? pose?.Spine : null);
        shader.Set("tint", material.Tint.ToVector() * (pose?.Tint ?? Color.White).ToVector());
        shader.Set("surface", new Vector4(material.Gloss, material.Sheen, pose is { Silhouette: true } ? 1 : 0, skins.Glow != 0 ? 1 : 0));
        shader.Set("hero", new Vector4(pose is null ? 0 : 1, 0, 0, 0));
        shader.Texture("skin", 0, skins.Skin != 0 ? skins.Skin : White);
        shader.Texture("glowSkin", 1, skins.Glow != 0 ? skins.Glow : White);
    }

    void SetSpine(Spine? bent)
    {
        // A spine from -2 to 2 gives (-2, 0.25, 1, 0). Without one all four are zero, and the
        // points of an earlier part stay in the shader.
        shader.Set("spineRange", bent is null ? default : new Vector4(bent.Start, 1 / (bent.End - bent.Start), 1, 0));
        if (bent is null)
            return;
        for (var i = 0; i < spine.Length; i++)
            spine[i] = new(bent.Points[i], 0);
        Moment.Show(bent, spine.AsSpan());
        shader.Set("spineUp", new Vector4(bent.Up, 0));
        shader.Set("spine", spine);
    }

    /// <summary>
    /// Made on first use and then shared by all painters; 0 means not made yet.
    /// </summary>
    static uint White => white != 0 ? white : white = GlTexture.Single(Color.White);
}
