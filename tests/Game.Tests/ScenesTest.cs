/*
 * Builds each packaged template and each scene on top of the main scene, runs it for a second and
 * fails if the log complained. The constructor resets the loop, sets a silent server and an empty
 * profile, registers the content and only then listens to the log. Dispose undoes this, since the
 * platform, log and loop are shared with other tests.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Every scene and every template can be built and lives a second without a complaint.</summary>
public sealed class ScenesTest : IDisposable
{
    readonly DirectoryInfo profile = Directory.CreateTempSubdirectory();
    readonly List<string> problems = [];

    public ScenesTest()
    {
        GameLoop.Reset();
        // nobody answers, and nobody complains about it
        Platform.Web = new CannedServer();
        Platform.UseProfile(profile.FullName);
        GameContent.Register();
        Log.Written += Listen;
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        Platform.Web = new WebRequests();
        GameLoop.Reset();
        profile.Delete(true);
    }

    /// <summary>
    /// Besides errors, two kinds of milder lines count as problems; they are known by their
    /// wording, so a changed log text would slip through here unnoticed.
    /// </summary>
    void Listen(string line)
    {
        if (line.StartsWith("error", StringComparison.Ordinal) || line.Contains(" is called '") || line.Contains("no text '"))
            problems.Add(line);
    }

    [Fact]
    public void Every_template_can_be_built()
    {
        foreach (var path in Packaged.TemplatePaths.Order())
        {
            // Starts afresh for each template, so that nothing the previous one left behind can
            // disturb it.
            Scenes.LoadAlone("MainScene");
            GameLoop.Step(2);
            Packaged.Copy(path, VeskUI_Control.instance.UI_Root_prefab_Popup);
            GameLoop.Step(GameTime.TicksPerSecond);
            // The list is never emptied: the first problem ends the test, so the path named is the
            // one that caused it.
            Assert.True(problems.Count == 0, $"{path}: {string.Join('\n', problems)}");
        }
    }

    [Fact]
    public void Every_scene_can_be_built()
    {
        // MainScene is left out because it already lies beneath each of the others.
        foreach (var name in Scenes.Names.Where(name => name != "MainScene").Order())
        {
            Scenes.LoadAlone("MainScene");
            Scenes.LoadOnTop(name);
            GameLoop.Step(GameTime.TicksPerSecond);
            Assert.True(problems.Count == 0, $"{name}: {string.Join('\n', problems)}");
        }
    }
}
