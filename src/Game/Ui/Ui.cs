using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>
/// How screens are laid out. Each call hangs one piece under an object and gives it back; places are from the parent's centre,
/// y up. Windows and what they consist of lie in the files beside this one.
/// </summary>
public static partial class Ui
{
    const float ButtonHeight = 64;

    /// <summary>An object that only holds others.</summary>
    public static SceneObject Group(this SceneObject parent, string name, (float X, float Y) at = default) =>
        new(name, parent) { LocalPosition = new(at.X, at.Y, 0) };

    /// <summary>A group that can be faded as a whole, and that takes presses once <see cref="Widget.TakesInput"/> is set.</summary>
    public static Widget Area(this SceneObject parent, string name, (float X, float Y) at, float width, float height) =>
        parent.Piece<Widget>(name, at, width, height);

    /// <summary>With a width, long texts shrink; with a height too, they are broken into lines.</summary>
    public static Label Label(this SceneObject parent, string name, string text, (float X, float Y) at, TextStyle style,
        float width = 0, float height = 0, TextAlign align = TextAlign.Center)
    {
        var label = parent.Piece<Label>(name, at, width, height);
        (label.Text, label.Style, label.Align, label.Wraps) = (text, style, align, height > 0);
        // an aligned text begins (or ends) at its place
        label.Pivot = new(align switch { TextAlign.Left => 0, TextAlign.Right => 1, _ => 0.5f }, 0.5f);
        return label;
    }

    /// <summary>Without a size, the art's own.</summary>
    public static Sprite Sprite(this SceneObject parent, string name, string art, (float X, float Y) at = default, float width = 0, float height = 0)
    {
        var sprite = parent.Piece<Sprite>(name, at, width, height);
        sprite.Name = art;
        if (width == 0)
            sprite.UseNaturalSize();
        return sprite;
    }

    public static Sprite Icon(this SceneObject parent, string name, string art, (float X, float Y) at, float size) =>
        parent.Sprite(name, art, at, size, size);

    /// <summary>Its label (and icon) can be reached by <see cref="Caption"/>.</summary>
    public static Button Button(this SceneObject parent, string name, string text, (float X, float Y) at, ButtonSkin skin,
        float width = 228, float height = ButtonHeight, string icon = "")
    {
        var button = parent.Piece<Button>(name, at, width, height);
        button.Skin = skin.At(height);
        button.Name = skin.Sprite;
        // a button's lip belongs to its body, so its face lies a little higher
        var caption = button.Object.IconText("Caption", text, (0, height * 0.04f), button.Skin.Label, icon, button.Skin.Label.Size * 1.62f, width - height * 0.4f);
        return button.Holds(caption.Label, caption.Icon);
    }

    /// <summary>A round button with a sign ("sign/left") or an icon. Those in coral lead back, stop or refuse, and sound like it.</summary>
    public static Button RoundButton(this SceneObject parent, string name, string sign, (float X, float Y) at, string color = "sea", float size = 52)
    {
        var button = parent.Piece<Button>(name, at, size, size);
        if (color == "coral")
            button.PressSound = AudioClips.Get("Back");
        button.Skin = ButtonSkins.Round(color).At(size);
        button.Name = button.Skin.Sprite;
        button.Object.Icon("Sign", sign, (0, size * 0.05f), size * 0.56f);
        return button;
    }

    /// <summary>A large tile: the icon stands above the text.</summary>
    public static Button Tile(this SceneObject parent, string name, string text, (float X, float Y) at, string color, string icon,
        float width = 143, float height = 104)
    {
        var button = parent.Piece<Button>(name, at, width, height);
        button.Skin = ButtonSkins.Tile(color);
        button.Name = button.Skin.Sprite;
        var picture = button.Object.Icon("Icon", icon, (0, height * 0.16f), height * 0.52f);
        return button.Holds(button.Object.Label("Label", text, (0, -height * 0.22f), button.Skin.Label, width - 16), picture);
    }

    /// <summary>What stands on a button.</summary>
    public static IconText Caption(this Button button) => button.Object.GetInChildren<IconText>(includeHidden: true)!;

    /// <summary>An icon and a text, centred together; both stay so when the text changes.</summary>
    public static IconText IconText(this SceneObject parent, string name, string text, (float X, float Y) at, TextStyle style,
        string icon, float iconSize, float width = 0)
    {
        var pair = parent.Group(name, at).Add<IconText>();
        pair.Icon = pair.Object.Icon("Icon", icon, default, iconSize);
        pair.Label = pair.Object.Label("Label", text, default, style);
        pair.Width = width;
        return pair;
    }

    /// <summary>"icon/coin", "icon/bucks" and so on in a well, with an amount.</summary>
    public static IconText Amount(this SceneObject parent, string name, string text, (float X, float Y) at, string icon, float width = 130, float height = 40)
    {
        var well = parent.Sprite(name, "inset", at, width, height);
        return well.Object.IconText("Amount", text, default, TextStyles.Value with { Size = height * 0.52f }, icon, height * 0.78f, width - 20);
    }

    /// <summary>How much the player has of something, in a dark pill that begins with its icon.</summary>
    public static Label Purse(this SceneObject parent, string name, string icon, (float X, float Y) at, float width = 130)
    {
        var pill = parent.Sprite(name, "pill", at, width, 36);
        pill.Object.Icon("Icon", icon, (20 - width / 2, 0), 42);
        return pill.Object.Label("Label", "0", (4, 0), TextStyles.OnDark, width - 84);
    }

    /// <summary>Something new waits here.</summary>
    public static Sprite RedDot(this SceneObject parent, string name, (float X, float Y) at) => parent.Sprite(name, "dot", at, 18, 18);

    static Button Holds(this Button button, Label label, Sprite icon)
    {
        var caption = button.Object.Add<PaleCaption>();
        (caption.Button, caption.Label, caption.Icon) = (button, label, icon);
        return button;
    }

    static T Piece<T>(this SceneObject parent, string name, (float X, float Y) at, float width, float height) where T : Widget, new()
    {
        var piece = parent.Group(name, at).Add<T>();
        piece.SetSize(width, height);
        return piece;
    }
}
