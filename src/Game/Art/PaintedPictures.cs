using Ostrelle.Engine;
using SkiaSharp;

namespace Ostrelle.Game.Art;

/// <summary>The pictures of events, news and packages as files, for the server that names them in its replies.</summary>
public static class PaintedPictures
{
    /// <summary>Any thread may ask; the game paints between two of its steps. None when there is no such picture.</summary>
    public static Task<byte[]?> Find(string name)
    {
        var picture = new TaskCompletionSource<byte[]?>(TaskCreationOptions.RunContinuationsAsynchronously);
        Platform.Later(() =>
        {
            try
            {
                picture.SetResult(Sprites.Has("picture/" + name) ? Paint(Sprites.Get("picture/" + name)) : null);
            }
            catch (Exception exception)
            {
                picture.SetException(exception);
            }
        });
        return picture.Task;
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
