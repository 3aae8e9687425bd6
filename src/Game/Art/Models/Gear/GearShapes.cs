using System.Text.Json.Nodes;

namespace Ostrelle.Game.Art;

/// <summary>The looks of rods, lines and lures by model name, from Data/Art/GearModels.</summary>
static class GearShapes
{
    const string FileName = "GearModels";

    static readonly Lazy<JsonObject> File = new(() => ArtData.File(FileName));

    public static IEnumerable<string> Names(string section) => File.Value[section]!.AsObject().Select(entry => entry.Key);

    public static T Of<T>(string section, string name)
    {
        lock (File)
            return ArtData.Read<T>(File.Value[section]![name]!, FileName, name);
    }
}
