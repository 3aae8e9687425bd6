using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>A picture of every template and scene, alone.</summary>
static class Gallery
{
    public static void Write(Stage stage, string folder)
    {
        foreach (var path in Packaged.TemplatePaths.Order())
        {
            Scenes.Clear();
            var copy = Packaged.Copy(path);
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
        TextPage.Write(stage.Window, Path.Combine(folder, "texts.png"));
    }
}
