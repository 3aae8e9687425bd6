/*
 * Takes three pictures of each water, from the lobby, the card and the fishing place, and joins
 * them on one sheet. The lobby and card pictures come from the loop, and PlacePictures adds those
 * of the places before ContactSheet reads them all from the folder.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Game.Art;
using SkiaSharp;

namespace Ostrelle.Driver;

/// <summary>Each water as the lobby, the small cards and the fishing spot show it: they must look like the same place.</summary>
static class WaterSheet
{
    /// <summary>From the lobby on.</summary>
    public static void Write(Stage stage, Words words)
    {
        var folder = words.Next("a folder");
        Directory.CreateDirectory(folder);
        // Keeps only maps that are their own namesake, so a water that goes by another's number
        // isn't shown twice.
        int[] maps = [.. Places.Numbers.Where(static map => Places.Namesake(map) == map)];
        // Reading the property creates the window if there is none yet, before the postcards are
        // taken.
        _ = stage.Window;
        stage.TakePostcards(maps);
        foreach (var map in maps)
        {
            SelectMapPanel.Instance!.SetSelectMapPage(map, false);
            stage.Run(1);
            stage.Shoot(Path.Combine(folder, $"{map}-lobby.png"));
            SaveCard(Sprites.Get($"stage_{map}"), Path.Combine(folder, $"{map}-card.png"));
        }
        PlacePictures.Write(stage, folder, WorldView.IsLight ? ["light"] : []);
        string[] kinds = ["-lobby", "-card", ""];
        // Twelve columns hold four waters of three pictures; another number should stay a multiple
        // of three, or a water is split between rows.
        ContactSheet.Write([.. maps.SelectMany(map => kinds.Select(kind => Path.Combine(folder, $"{map}{kind}.png")))], Path.Combine(folder, "waters.png"), columns: 12);
    }

    static void SaveCard(SpriteArt art, string file)
    {
        // Two pixels for each unit of the art, which is still painted at its own size on the
        // scaled canvas.
        const float Density = 2;
        using var surface = SKSurface.Create(new SKImageInfo((int)(art.Width * Density), (int)(art.Height * Density)));
        surface.Canvas.Scale(Density);
        art.Paint(surface.Canvas, art.Width, art.Height);
        using var picture = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, picture.ToArray());
    }
}
