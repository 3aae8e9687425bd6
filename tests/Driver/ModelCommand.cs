using System.Globalization;
using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>
/// model NAME FILE.png [yaw] [pitch] [silhouette]: a picture of one registered model. Under a virtual screen:
/// xvfb-run -a dotnet run --project tests/Driver -- model NAME shots/name.png 30 15
/// </summary>
static class ModelCommand
{
    public static void Run(string[] words)
    {
        var pose = new ModelPose(Models.Get(words[0])) { Silhouette = words.Contains("silhouette") };
        ModelShot.Save(pose, words[1], yaw: Degrees(words, 2), pitch: Degrees(words, 3));
    }

    static float Degrees(string[] words, int at) =>
        at < words.Length && float.TryParse(words[at], CultureInfo.InvariantCulture, out var value) ? value : 0;
}
