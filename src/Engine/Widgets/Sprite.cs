using System.Numerics;

namespace Ostrelle.Engine;

public enum FillDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom }

/// <summary>Shows a piece of interface art by name, painted for exactly this size.</summary>
public class Sprite : Widget
{
    string name = "";
    SpriteArt? art;

    public string Name
    {
        get => name;
        set
        {
            if (name == value)
                return;
            name = value;
            art = null;
            IsNew = true;
        }
    }

    /// <summary>How much of it shows, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;
    public FillDirection FillDirection { get; set; }

    /// <summary>So many units at the far end are never cut off: a half full bar keeps its round end.</summary>
    public float FillEnd { get; set; }

    /// <summary>This picture has not been drawn yet.</summary>
    internal bool IsNew { get; set; } = true;

    protected SpriteArt? Art => name.Length == 0 ? null : art is { IsOld: false } ? art : art = Sprites.Get(name);

    /// <summary>The painter of this art paints something else from now on. Where it is seen, the new picture melts over the old one.</summary>
    public static void Renew(string art, float seconds)
    {
        foreach (var panel in UiTree.Shown.Where(widget => widget is Sprite sprite && sprite.Name == art).Select(static widget => widget.HomePanel).Distinct())
            panel?.Dissolve(seconds);
        Sprites.Renew(art);
    }

    /// <summary>Takes the art's own size.</summary>
    public void UseNaturalSize()
    {
        if (Art is { } own)
            SetSize(own.Width, own.Height);
    }

    public override void Draw(IPainter2D painter)
    {
        if (Art is not { } own || FillAmount <= 0 || Width <= 0 || Height <= 0)
            return;
        var fill = Math.Clamp(Moment.Show(this, FillAmount), 0, 1);
        var place = DrawPlace;
        if (FillEnd > 0 && fill < 1 && FillDirection == FillDirection.LeftToRight)
        {
            var end = Math.Min(FillEnd / Width, fill);
            painter.Sprite(own, Matrix3x2.CreateTranslation((fill - 1) * Width, 0) * place, Width, Height, DrawColor, new(1 - end, 0, 1, 1));
            fill -= end;
        }
        painter.Sprite(own, place, Width, Height, DrawColor, ShownPart(fill));
    }

    Part ShownPart(float fill) => fill >= 1 ? Part.Whole : FillDirection switch
    {
        FillDirection.LeftToRight => new(0, 0, fill, 1),
        FillDirection.RightToLeft => new(1 - fill, 0, 1, 1),
        FillDirection.BottomToTop => new(0, 0, 1, fill),
        _ => new(0, 1 - fill, 1, 1),
    };
}
