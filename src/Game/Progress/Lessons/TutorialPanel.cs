using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Lies over the screens during a lesson: darkens them around one thing, shows a hand there, or lets the guide speak.</summary>
public sealed partial class TutorialPanel : Component
{
    const float Margin = 8, OutOfTheWay = 290, AboveMiddle = 64, BelowGauges = 262, FadeTime = 0.2f;

    Vector2 last;
    Widget? shown;
    string words = "";
    float time;

    /// <summary>Above, below, left and right of the spotlight.</summary>
    public Veil[] Shades { get; set; } = [];
    public Sprite Spotlight { get; set; } = null!;

    /// <summary>Taps by itself, unless a demonstration leads it.</summary>
    public TweenScale Hand { get; set; } = null!;
    public SceneObject Guide { get; set; } = null!;
    public Sprite Bubble { get; set; } = null!;
    public Sprite Face { get; set; } = null!;
    public Label labTalk { get; set; } = null!;
    public SceneObject OK { get; set; } = null!;

    /// <summary>Small pictures that explain something which isn't on the screen just now.</summary>
    public SceneObject[] Contents { get; set; } = [];

    /// <summary>Takes the tap that leads on.</summary>
    public Widget Tap { get; set; } = null!;

    public bool IsShown => Object.ActiveSelf;

    /// <summary>It shows the step that it was last given, and not the one before any more.</summary>
    public bool IsCurrent { get; private set; }

    public void Prepare(string text)
    {
        IsCurrent = false;
        time = 0;
        words = text;
    }

    public void Hide()
    {
        IsCurrent = false;
        Object.SetActive(false);
    }

    /// <summary>Shows the step as soon as what it is about stands still and can be reached. False while it can't.</summary>
    internal bool Present(TUTO_Action step)
    {
        var target = step.Target?.Invoke();
        time += GameTime.Delta;
        if (step.Target is not null && (target is null || !IsSteady(target) || step.IsPress && UiTree.Hit(last, without: Tap.HomePanel) != target))
        {
            // the step before stays for a moment, so that nothing flickers between two; not without what it pointed at
            if (IsCurrent || time > FadeTime || HasLeft())
                Hide();
            return false;
        }
        if (!IsCurrent)
            Arrange(step, target);
        step.Demo?.Invoke(this, time);
        return true;
    }

    /// <summary>Something else was pressed than what is lit: the guide hops once more.</summary>
    public void Beckon()
    {
        var speaks = Guide.ActiveSelf;
        Guide.SetActive(false);
        Guide.SetActive(speaks);
    }

    public void ShowHand(Vector2 place, bool isDown)
    {
        Hand.Enabled = false;
        Hand.Object.SetActive(true);
        Hand.Object.LocalPosition = new(place, 0);
        Hand.Object.LocalScale = new(isDown ? 0.9f : 1.15f);
    }

    /// <summary>What was pressed has gone from under the spotlight.</summary>
    bool HasLeft() => shown is not null
        && (!shown.Object.ActiveInHierarchy || Vector3.Distance(new(Vector2.Transform(default, shown.Place), 0), Spotlight.Object.LocalPosition) > 1);

    bool IsSteady(Widget target)
    {
        var (place, before) = (Vector2.Transform(default, target.Place), last);
        last = place;
        return Vector2.Distance(place, before) < 0.5f && MathF.Abs(place.X) < Screen.Width / 2 && MathF.Abs(place.Y) < Screen.Height / 2;
    }

    void Arrange(TUTO_Action step, Widget? target)
    {
        shown = target;
        var (center, size) = target is null ? default : (last, Margin * 2 * Vector2.One + new Vector2(target.Width * target.Place.M11, target.Height * target.Place.M22));
        Spotlight.Object.SetActive(target is not null);
        Spotlight.Object.LocalPosition = new(center, 0);
        Spotlight.SetSize(size.X, size.Y);
        Shade(center, size);
        var isClear = step.IsClear || step.IsOpen || step.Demo is not null;
        Spotlight.Name = isClear ? "spotlight" : "focus";
        foreach (var shade in Shades)
            shade.Object.SetActive(!isClear);
        for (var i = 0; i < Contents.Length; i++)
            Contents[i].SetActive(i == step.Content);

        Hand.Enabled = step.IsPress;
        Hand.Object.SetActive(step.IsPress);
        // beside the words on it
        Hand.Object.LocalPosition = new(center + new Vector2(MathF.Min(size.X * 0.3f, 110) + 12, -size.Y / 2 - 10), 0);
        labTalk.Text = words;
        Guide.SetActive(false);
        Guide.SetActive(step.HasWords);
        OK.SetActive(step.IsTalk);
        var isFight = step.Content < 0 && Hub.IsRootShown(VeskUI_Control.RootGauges);
        if (isFight)
            ShapeCard();
        else
            ShapeBubble();
        Guide.LocalPosition = new(isFight ? SlimX : 0, GuideY(step, target, new(center, size), isFight), 0);
        // around a thing that can be pressed the shades take the tap
        Tap.TakesInput = step.IsTalk && (isClear || target is not { TakesInput: true });
        IsCurrent = true;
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
