using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The pictures of events, news and packages as files, for the server that names them in its replies.</summary>
public static class PaintedPictures
{
    /// <summary>Any thread may ask; the game looks the picture up between two of its steps. None when there is no such picture.</summary>
    public static async Task<byte[]?> Find(string name)
    {
        var found = new TaskCompletionSource<SpriteArt?>(TaskCreationOptions.RunContinuationsAsynchronously);
        Platform.Later(() =>
        {
            try
            {
                found.SetResult(Sprites.Has("picture/" + name) ? Sprites.Get("picture/" + name) : null);
            }
            catch (Exception exception)
            {
                found.SetException(exception);
            }
        });
        return await found.Task is { } art ? Paint(art) : null;
    }

    static byte[] Paint(SpriteArt art)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)art.Width, (int)art.Height));
        art.Paint(surface.Canvas, art.Width, art.Height);
        using var picture = surface.Snapshot();
        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }
}
