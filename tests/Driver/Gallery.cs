using Ostrelle.Engine;
using Ostrelle.Game;

namespace Ostrelle.Driver;

/// <summary>A picture of every template and scene, alone, and all models on sheets.</summary>
static class Gallery
{
    public static void Write(Stage stage, string folder)
    {
        foreach (var path in Packaged.TemplatePaths.Order())
        {
            Scenes.LoadAlone("MainScene");
            stage.Run(0.1f);
            var copy = Packaged.Copy(path, VeskUI_Control.instance.UI_Root_prefab_Popup);
            stage.Run(1);
            stage.Shoot(Path.Combine(folder, "templates", path.Replace('/', '_') + ".png"));
            Objects.DestroyNow(copy);
        }
        foreach (var name in Scenes.Names.Order())
        {
            Scenes.LoadAlone(name);
            stage.Run(1);
            stage.Shoot(Path.Combine(folder, "scenes", name + ".png"));
        }
        ModelPictures.Sheets(Path.Combine(folder, "models"), null);
        TextPage.Write(stage.Window, Path.Combine(folder, "texts.png"));
    }
}
