/*
 * Registers the title lettering, backdrops, map cards and ribbons, road pieces and stepping
 * stones, and a family that blurs any other sprite. Map numbers are built into both names and
 * painters, so each map in the loops gets its set of pictures. "blurred/" wraps the painter of an
 * existing sprite, found by the rest of the name.
 */
using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

public static partial class UiKit
{
    /// <summary>
    /// The sigma of the Gaussian blur, the same across and down.
    /// </summary>
    const float BlurSize = 2.2f;

    static void RegisterScenes()
    {
        Add("wordmark/letters", WordmarkArt.Width, WordmarkArt.Height, WordmarkArt.PaintLetters, 30);
        Add("backdrop/title", 640, 960, BackdropArt.Title);
        Add("backdrop/tank", 640, 960, SeabedArt.Paint);
        for (var i = 0; i < 6; i++)
        {
            var kind = i;
            Add($"GatchaBox_{i}", 256, 256, (c, w, h) => SeabedArt.GiftPaper(c, w, h, kind));
        }
        // Position and size follow the sprite's box: at 220 by 150 the boat gets 96.8, 129 and
        // 136.4.
        Add("boat", 220, 150, (c, w, h) => Scenery.Boat(c, w * 0.44f, h * 0.86f, w * 0.62f), 4);
        // Covers maps 101 to 118, then 200 and 201. A new map needs to be in this sequence to get
        // a backdrop, ribbon and card.
        foreach (var map in Enumerable.Range(101, 18).Append(200).Append(201))
        {
            Add($"backdrop/{map}", 640, 960, (c, w, h) => BackdropArt.Lobby(c, w, h, map));
            Add($"map_name{map}", 390, 76, (c, w, h) => ChipArt.Ribbon(c, w, h, map % 2 == 0 ? Palette.Grape : Palette.Sea5), 18);
            Add($"stage_{map}", 260, 150, (c, w, h) => BackdropArt.Card(c, w, h, map));
        }
        // Has is asked first, so an unknown name gives null without a call to Get.
        Sprites.RegisterFamily("blurred/", static name => Sprites.Has(name) ? Blurred(Sprites.Get(name)) : null);
        // Piece -1 is allowed besides 0 and up, so "road/-1" is valid and "road/-2" is not.
        Sprites.RegisterFamily("road/", rest => int.TryParse(rest, out var piece) && piece >= -1
            ? new(RoadArt.Width, RoadArt.PieceHeight, (c, w, h) => RoadArt.Piece(c, w, h, piece)) { HasNeighbours = true }
            : null);
        Colored("stage_disc/", 74, 68, RoadArt.Disc, 12);
        foreach (var map in Enumerable.Range(101, RoadLand.Count))
        {
            Add($"stone/{map}", 74, 68, (c, w, h) => RoadArt.Disc(c, w, h, RoadLand.OfMap(map).Stone), 12);
            Add($"stone/{map}/grey", 74, 68, (c, w, h) => RoadArt.Disc(c, w, h, Color.Mix(Palette.Slate, RoadLand.OfMap(map).Meadow, 0.3f)), 12);
        }
        Add("pin", 20, 16, RoadArt.Pin, 2);
    }

    /// <summary>The same picture as a lens sees it that looks at something nearer.</summary>
    static SpriteArt Blurred(SpriteArt sharp) => sharp with
    {
        Paint = (canvas, width, height) =>
        {
            using var lens = SKImageFilter.CreateBlur(BlurSize, BlurSize, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { ImageFilter = lens };
            // The whole picture is painted into a layer, and Restore puts it back through the blur
            // in one go. A filter on single shapes would leave their edges showing.
            canvas.SaveLayer(SKRect.Create(width, height), paint);
            sharp.Paint(canvas, width, height);
            canvas.Restore();
        },
        MostPixels = 480,
    };
}
