using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Lies over the screens during a lesson: darkens them around one thing, shows a hand there, or lets the guide speak.</summary>
public sealed partial class TutorialPanel : Component
{
    const float Margin = 8, BubbleGap = 130;

    Vector2 last;

    /// <summary>Above, below, left and right of the spotlight.</summary>
    public Veil[] Shades { get; set; } = [];
    public Sprite Spotlight { get; set; } = null!;
    public SceneObject Hand { get; set; } = null!;
    public SceneObject Guide { get; set; } = null!;
    public Label labTalk { get; set; } = null!;

    /// <summary>Takes the tap that leads on.</summary>
    public Widget Tap { get; set; } = null!;

    public bool IsShown => Object.ActiveSelf;

    public void Hide() => Object.SetActive(false);
    public void Say(string text) => labTalk.Text = text;

    /// <summary>Shows itself as soon as the target stands still and nothing covers it. False while it doesn't.</summary>
    public bool PointAt(Func<Widget?>? find, bool isToPress)
    {
        var target = find?.Invoke();
        var isReady = find is null || target is not null && IsSteady(target) && (!isToPress || UiTree.Hit(last) == target);
        if (isReady)
            Show(target, isToPress);
        else
            Hide();
        return isReady;
    }

    bool IsSteady(Widget target)
    {
        var (place, before) = (Vector2.Transform(default, target.Place), last);
        last = place;
        return Vector2.Distance(place, before) < 0.5f && MathF.Abs(place.X) < Screen.Width / 2 && MathF.Abs(place.Y) < Screen.Height / 2;
    }

    void Show(Widget? target, bool isToPress)
    {
        if (IsShown)
            return;
        var (center, size) = (last, Vector2.Zero);
        if (target is not null)
            size = new(target.Width * target.Place.M11 + 2 * Margin, target.Height * target.Place.M22 + 2 * Margin);
        Spotlight.Object.SetActive(target is not null);
        Spotlight.Object.LocalPosition = new(center, 0);
        Spotlight.SetSize(size.X, size.Y);
        Shade(center, size);
        Hand.SetActive(isToPress);
        // beside the words on it
        Hand.LocalPosition = new(center + new Vector2(MathF.Min(size.X * 0.3f, 110) + 12, -size.Y / 2 - 10), 0);
        Guide.SetActive(!isToPress);
        Guide.LocalPosition = new(0, target is null ? 0 : center.Y > 0 ? center.Y - size.Y / 2 - BubbleGap : center.Y + size.Y / 2 + BubbleGap, 0);
        Tap.TakesInput = !isToPress;
        Object.SetActive(true);
    }

    void Shade(Vector2 center, Vector2 size)
    {
        const float reach = 1000;
        var (low, high) = (center - size / 2, center + size / 2);
        Place(0, -reach, high.Y, reach, reach);
        Place(1, -reach, -reach, reach, low.Y);
        Place(2, -reach, low.Y, low.X, high.Y);
        Place(3, high.X, low.Y, reach, high.Y);

        void Place(int shade, float left, float bottom, float right, float top)
        {
            Shades[shade].SetSize(right - left, top - bottom);
            Shades[shade].Object.LocalPosition = new((left + right) / 2, (bottom + top) / 2, 0);
        }
    }
}
