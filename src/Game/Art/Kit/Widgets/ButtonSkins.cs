using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>
/// The buttons by what they do. One coral button a screen; green confirms or pays, grey-blue cancels, yellow offers,
/// violet is special, sea blue only leads on.
/// </summary>
public static class ButtonSkins
{
    const float UsualHeight = 64;

    public static readonly ButtonSkin Coral = Make("button/", "coral", UsualHeight);
    public static readonly ButtonSkin Green = Make("button/", "leaf", UsualHeight);
    public static readonly ButtonSkin Blue = Make("button/", "sky", UsualHeight);
    public static readonly ButtonSkin Yellow = Make("button/", "sun", UsualHeight);
    public static readonly ButtonSkin Violet = Make("button/", "grape", UsualHeight);
    public static readonly ButtonSkin Sea = Make("button/", "sea", UsualHeight);
    public static readonly ButtonSkin Grey = Make("button/", "cancel", UsualHeight);
    public static readonly ButtonSkin Pink = Make("button/", "rose", UsualHeight);

    /// <summary>A round button for one sign, in a colour that <see cref="Palette"/> knows by name.</summary>
    public static ButtonSkin Round(string color) => Make("round/", color, 68);

    /// <summary>A large tile with an icon above its label.</summary>
    public static ButtonSkin Tile(string color) => Make("tile/", color, 104) with { Label = Label(color, 19) };

    /// <summary>The same button at another height: its label and its way down grow with it.</summary>
    public static ButtonSkin At(this ButtonSkin skin, float height) =>
        skin with { Label = skin.Label with { Size = Math.Clamp(0.38f * height, 15, 33) }, PressDepth = ButtonArt.Lip(height) - 2 };

    static ButtonSkin Make(string shape, string color, float height) => new ButtonSkin(shape + color, Label(color, 24), 0).At(height);

    static TextStyle Label(string color, float size) =>
        TextStyles.ButtonOn(Palette.TryGet(color, out var found) ? found : Palette.Sea5) with { Size = size };
}
