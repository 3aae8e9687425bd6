using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>One quality of a piece of gear beside that of the piece in use.</summary>
public sealed class StatLine : Component
{
    const float DifferenceWidth = 50;

    public Label Value = null!, Difference = null!;

    /// <summary>The bar in front reaches to the lower of the two values, the one behind it to the higher.</summary>
    public ProgressBar Both = null!, More = null!;

    /// <param name="most">What it reaches at its highest level; that fills the bar.</param>
    public void Show(int value, int equipped, int most, string? text = null)
    {
        var difference = value - equipped;
        Value.Text = text ?? $"{value}";
        Difference.Text = difference > 0 ? $"+{difference}" : $"{difference}";
        Difference.Style = difference < 0 ? TextStyles.Bad : TextStyles.Good;
        Difference.Object.SetActive(difference != 0);
        Value.Object.LocalPosition = Difference.Object.LocalPosition - new Vector3(difference == 0 ? 0 : DifferenceWidth, 0, 0);
        float full = Math.Max(Math.Max(most, equipped), 1);
        Both.Value = Math.Min(value, equipped) / full;
        More.Value = Math.Max(value, equipped) / full;
        More.Foreground!.Name = difference < 0 ? "liquid/coral" : "liquid/leaf";
    }

    public static StatLine Build(SceneObject parent, string name, string icon, Func<UI_SystemFont, string> text, (float X, float Y) at, float width)
    {
        var line = parent.Group(name, at).Add<StatLine>();
        var (left, right) = (36 - width / 2, width / 2);
        line.Object.Icon("Icon", icon, (left - 20, -4), 32);
        line.Object.Label("Name", "", (left, 8), TextStyles.Soft with { Size = 16 }, width * 0.42f, align: TextAlign.Left).Says(text);
        line.Value = line.Object.Label("Value", "", (right, 8), TextStyles.Value with { Size = 18 }, width * 0.35f, align: TextAlign.Right);
        line.Difference = line.Object.Label("Difference", "", (right, 8), TextStyles.Good, DifferenceWidth - 4, align: TextAlign.Right);
        line.More = line.Object.Bar("More", ((left + right) / 2, -12), right - left, 11, "leaf", "bar/sand");
        line.Both = line.Object.Bar("Both", ((left + right) / 2, -12), right - left, 11, "sky", "");
        return line;
    }
}
