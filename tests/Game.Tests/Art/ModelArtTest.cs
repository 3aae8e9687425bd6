/*
 * Builds the models that the item tables name and checks their size and their vertices. The theory
 * takes the names straight from the packaged tables, so a new row is covered without a change
 * here. ModelArt.Register has to run before Models is asked for anything.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Every model that a table names can be built, and is sound enough to draw.</summary>
public class ModelArtTest
{
    [Theory]
    [InlineData("Fish", "FS_")]
    [InlineData("Rod", "ROD_")]
    [InlineData("Line", "LINE_")]
    [InlineData("Lure", "")]
    [InlineData("CatchItem", "")]
    public void Models_of_a_table(string table, string beginning)
    {
        ModelArt.Register();
        // Takes one name per row: the first text cell that is not empty and has the given
        // beginning. With an empty beginning that is simply the first filled text. A row without
        // such a cell makes First throw.
        var names = JsonNode.Parse(Packaged.Text($"Data/ItemData/{table}")!)!.AsObject()
            .Select(row => row.Value!.AsArray()
                .Where(cell => cell?.GetValueKind() == System.Text.Json.JsonValueKind.String)
                .Select(cell => cell!.GetValue<string>())
                .First(text => text.Length > 0 && text.StartsWith(beginning, StringComparison.Ordinal)))
            .ToHashSet();
        Assert.NotEmpty(names);
        Assert.All(names, name =>
        {
            Assert.True(Models.Has(name), $"{name} is missing");
            var model = Models.Get("prefabs/any/" + name);
            // The folder before the name must not matter: both spellings have to give the very
            // same object, not an equal copy.
            Assert.Same(Models.Get(name), model);
            var size = model.Bounds.Size;
            Assert.True(size is { X: > 0.1f and < 5, Y: > 0.02f and < 5 }, $"{name} measures {size}");
            foreach (var vertex in model.Parts.SelectMany(part => part.Mesh.Vertices))
                Assert.True(Sound(vertex.Position) && MathF.Abs(vertex.Normal.Length() - 1) < 0.01f, $"{name}: {vertex}");
        });
    }

    [Fact]
    public void A_fish_sees_on_both_sides()
    {
        const float eyeGlow = 0.25f;
        ModelArt.Register();
        // Eye vertices are found by their exact glow, then split by the side of the body they lie
        // on. Each side's normals must on average point away from the middle, so a mirrored eye
        // with unturned normals fails.
        var eyes = Models.Get("FS_001").Parts.SelectMany(part => part.Mesh.Vertices).Where(vertex => vertex.Glow == eyeGlow).ToLookup(vertex => vertex.Position.Z > 0);
        Assert.True(eyes[true].Average(vertex => vertex.Normal.Z) > 0.5f, "its eye on the one side looks inwards");
        Assert.True(eyes[false].Average(vertex => vertex.Normal.Z) < -0.5f, "its eye on the other side looks inwards");
    }

    static bool Sound(Vector3 place) => float.IsFinite(place.X + place.Y + place.Z);
}
