/*
 * Builds each packaged window in a newly loaded main scene and gathers the sprites whose art is
 * missing, so that one failure names them all.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

public sealed class TemplateTest : NetTest
{
    [Fact]
    public void Every_window_can_be_built_and_knows_its_art()
    {
        var missing = new List<string>();
        foreach (var path in Packaged.TemplatePaths.Order().ToArray())
        {
            Scenes.LoadAlone("MainScene");
            GameLoop.Step(3);
            var window = Packaged.Copy(path, VeskUI_Control.instance.UI_Root_prefab_Popup)!;
            // Hidden sprites count too, as they may be shown later; those without a name need no
            // art.
            missing.AddRange(window.AllInChildren<Sprite>(includeHidden: true)
                .Where(sprite => sprite.Name.Length > 0 && !Sprites.Has(sprite.Name)).Select(sprite => $"{path}: {sprite.Name}"));
        }
        Assert.Empty(missing);
    }
}
