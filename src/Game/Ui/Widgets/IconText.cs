/*
 * Lays out icon and label as one centred group. Arrange runs on enabling, from the Text setter,
 * and from LateUpdate once the label's string object, the icon's name or the font version differs
 * from the last layout.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>An icon and a text beside it that stay centred together, whatever the text becomes.</summary>
public sealed class IconText : Component
{
    const float Gap = 0.3f;

    string? arrangedText;
    string arrangedIcon = "";
    int arrangedFonts = -1;

    public Sprite Icon { get; set; } = null!;
    public Label Label { get; set; } = null!;

    /// <summary>The room for both; a longer text shrinks.</summary>
    public float Width { get; set; }

    public string Text
    {
        get => Label.Text;
        set
        {
            Label.Text = value;
            Arrange();
        }
    }

    public override void OnEnabled() => Arrange();

    public override void LateUpdate()
    {
        if (!ReferenceEquals(arrangedText, Label.Text) || arrangedIcon != Icon.Name || arrangedFonts != Fonts.Version)
            Arrange();
    }

    void Arrange()
    {
        arrangedText = Label.Text;
        arrangedIcon = Icon.Name;
        arrangedFonts = Fonts.Version;
        // The limit set by an earlier run is cleared before measuring.
        Label.Width = 0;
        var text = Label.Measure().X;
        var icon = Icon.Name.Length == 0 ? 0 : Icon.Width + (text > 0 ? Gap * Label.Style.Size : 0);
        if (Width > 0 && icon + text > Width)
            Label.Width = text = Width - icon;
        // Both are centres, counted from the group's middle: an icon of 20, a gap of 6 and a text
        // of 74 give -40 and 13.
        Icon.Object.LocalPosition = new Vector3((Icon.Width - icon - text) / 2, 0, 0);
        Label.Object.LocalPosition = new Vector3(icon / 2, 0, 0);
    }
}
