/*
 * Writes a folder of everything to look at or listen to, with a subfolder for each kind. Sounds,
 * kit, texts and models come from their own writers; templates and scenes are loaded one after
 * another on the stage and shot. Contact sheets are made afterwards from the finished pictures.
 * With a second folder named, its pictures are at last put beside their matches from this one.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Game.Art;

namespace Ostrelle.Driver;

/// <summary>Everything that can be seen or heard, each by itself and on contact sheets.</summary>
static class Gallery
{
    /// <summary>
    /// Both names are paths without ".png": Target within the other folder, Own within the one
    /// written here. Own must follow the names that the writers give their files, so renaming an
    /// output means changing it here too. Two targets may share one match, as with "texts".
    /// </summary>
    static readonly (string Target, string Own)[] Matches =
    [
        ("ui-title", "scenes/Title_New"), ("ui-lobby", "scenes/SceneMapSelect_New"),
        ("ui-gear", "templates/Assets_AB_Prefab_prefabs_ShopItem_Shop_Inven_new"), ("ui-settings", "templates/Assets_AB_Prefab_Popup2_Setting_Phone_New"),
        ("ui-kit", "kit/names-1"), ("ui-icons", "kit/names-2"), ("ui-text", "texts"), ("ui-languages", "texts"),
        ("scene-lagoon", "places/101"), ("scene-lake", "places/103"), ("scene-harbour", "places/105"),
        ("scene-fjord", "places/108"), ("scene-blossom", "places/109"), ("scene-autumn", "places/111"),
        ("fish-lineup", "models/FS-1"), ("fish-silhouettes", "models/FS-1-unknown"), ("gear-rods", "models/ROD-1"), ("gear-lures", "models/LURE-1"),
    ];

    public static void Write(Stage stage, Words words)
    {
        var folder = words.Next("a folder");
        SoundSheet.Export(Path.Combine(folder, "sounds"));
        KitSheet.Write(Path.Combine(folder, "kit"), 1.5f);
        // The page lies directly in the folder, so the folder is created here if need be; one that
        // exists is left as it is.
        TextPage.Write(stage.Window, Path.Combine(Directory.CreateDirectory(folder).FullName, "texts.png"));
        ModelPictures.Sheets(Path.Combine(folder, "models"), null);
        Templates(stage, Path.Combine(folder, "templates"));
        AllScenes(stage, Path.Combine(folder, "scenes"));
        PlacePictures.Write(stage, Path.Combine(folder, "places"), WorldView.IsLight ? ["light"] : []);
        // Needs the pictures of all three folders on disk. Each sheet lands beside its folder,
        // such as scenes.png next to scenes.
        foreach (var part in (string[])["templates", "scenes", "places"])
            ContactSheet.Write(Path.Combine(folder, part), Path.Combine(folder, part + ".png"));
        if (words.HasMore)
            Compare(words.Rest(), folder);
    }

    /// <summary>Each picture of the other folder that has a match here, with the match at its right.</summary>
    static void Compare(string targets, string folder)
    {
        var pairs = Matches.Select(match => (Target: Path.Combine(targets, match.Target + ".png"), Own: Path.Combine(folder, match.Own + ".png")));
        // Pairs whose target is missing are left out. The rest are flattened to target, own,
        // target, own, the order in which the sheet gets them.
        ContactSheet.Write([.. pairs.Where(pair => File.Exists(pair.Target)).SelectMany(pair => new[] { pair.Target, pair.Own })], Path.Combine(folder, "targets.png"));
    }

    /// <summary>
    /// The optional look is called after each shot while the copy still stands, so a caller can
    /// examine the same template that was pictured.
    /// </summary>
    public static void Templates(Stage stage, string folder, Action? look = null)
    {
        foreach (var path in Packaged.TemplatePaths.Order())
        {
            // Loaded again for each template, so that none inherits what the one before did to the
            // scene. It also has to come first because the copy is hung under the popup root of
            // the current VeskUI_Control.
            Scenes.LoadAlone("MainScene");
            stage.Run(0.1f);
            var copy = Packaged.Copy(path, VeskUI_Control.instance.UI_Root_prefab_Popup);
            stage.Run(1);
            // Fish and gear without a screen around them are on the sheets of models.
            if (copy?.GetInChildren<Widget>(includeHidden: true) is not null)
            {
                stage.Shoot(Path.Combine(folder, path.Replace('/', '_') + ".png"));
                look?.Invoke();
            }
            // Removed at once, before the next turn replaces the scene around it.
            Objects.DestroyNow(copy);
        }
    }

    static void AllScenes(Stage stage, string folder)
    {
        foreach (var name in Scenes.Names.Order())
        {
            // Screens of a running game ask the main scene about the player.
            if (name.StartsWith("Scene", StringComparison.Ordinal) || name == "TitleScene")
            {
                // The main scene must be there before the screen is put on top of it; other names,
                // such as EngineDemo, replace everything and stand alone.
                Scenes.LoadAlone("MainScene");
                Scenes.LoadOnTop(name);
            }
            else
                Scenes.LoadAlone(name);
            // Loading gets up to 60 seconds, and the second after it lets the screen settle before
            // the shot.
            stage.RunUntil(() => Scenes.IsLoaded(name), 60);
            stage.Run(1);
            stage.Shoot(Path.Combine(folder, name + ".png"));
        }
    }
}
