namespace Ostrelle.Engine;

/// <summary>Shows a picture that is no kit art: one that came from outside, or what a camera drew.</summary>
public sealed class Picture : Widget
{
    byte[]? file;
    Texture? own;

    public Texture? Texture { get; set; }

    /// <summary>A PNG or JPEG from outside. It becomes a texture when it is first drawn and ends with this widget. False when it is no such picture.</summary>
    public bool Take(byte[] pictureFile)
    {
        if (!PictureLoader.IsPicture(pictureFile))
            return false;
        file = pictureFile;
        return true;
    }

    public override void Draw(IPainter2D painter)
    {
        if (file is not null)
        {
            Texture = own = PictureLoader.Load(file);
            file = null;
        }
        if (Texture is not null)
            painter.Picture(Texture, DrawPlace, Width, Height, DrawColor);
    }

    public override void OnDestroyed()
    {
        if (own is not null)
            PictureLoader.Free(own);
    }
}
