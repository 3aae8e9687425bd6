using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

public static partial class UiKit
{
    static void RegisterScenes()
    {
        Add("wordmark", WordmarkArt.Width, WordmarkArt.Height, WordmarkArt.Paint, 30);
        Add("backdrop/title", 640, 960, BackdropArt.Title);
        foreach (var map in Enumerable.Range(101, 18).Append(200).Append(201))
        {
            Add($"backdrop/{map}", 640, 960, (c, w, h) => BackdropArt.Lobby(c, w, h, map));
            Add($"stage_{map}", 260, 150, (c, w, h) => BackdropArt.Card(c, w, h, map));
        }
        Sprites.RegisterFamily("road/", rest => int.TryParse(rest, out var piece) && piece >= 0
            ? new(RoadArt.Width, RoadArt.PieceHeight, (c, w, h) => RoadArt.Piece(c, w, h, piece))
            : null);
        Colored("stage_disc/", 74, 68, RoadArt.Disc, 12);
        Add("pin", 20, 16, RoadArt.Pin, 2);
    }
}
