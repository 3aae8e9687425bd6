using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A rectangle of the interface. By itself it draws nothing: it groups and fades what is below it, covers, or takes presses.
/// </summary>
public class Widget : Component
{
    long alphaFrame = -1;
    float finalAlpha;

    public float Width { get; set; }
    public float Height { get; set; }

    /// <summary>Which point of the rectangle lies on the object: (0, 0) lower left, (0.5, 0.5) the centre.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);
    public Color Color { get; set; } = Color.White;
    public float Alpha { get; set; } = 1;

    /// <summary>Among the widgets of one panel; equal ones are drawn in tree order.</summary>
    public int Depth
    {
        get;
        set
        {
            field = value;
            SceneTree.Changed();
        }
    }

    /// <summary>Presses land here and go no deeper. Can be switched apart from visibility: the guard against a second press.</summary>
    public bool TakesInput { get; set; }

    /// <summary>Opaque and as large as the screen: while it is there, nothing beneath it is drawn, neither widgets nor the world.</summary>
    public bool HidesAll { get; set; }

    /// <summary>It follows the finger itself; a scroll view around it stays where it is.</summary>
    public virtual bool KeepsDrags => false;

    /// <summary>Pressed and released on this widget; handlers tell widgets apart by the object's name.</summary>
    public Action<SceneObject>? Pressed { get; set; }

    /// <summary>What its window is there for: Enter presses it, too.</summary>
    public bool TakesEnter { get; set; }

    /// <summary>True when a finger comes down on it, false when that finger leaves the screen.</summary>
    public Action<SceneObject, bool>? Held { get; set; }

    /// <summary>What a press sounds like, where it does something.</summary>
    public AudioClip? PressSound { get; set; } = Sound.ClickClip;

    /// <summary>The panel that it is drawn and pressed with.</summary>
    public Panel? HomePanel { get; internal set; }
    internal Widget? AlphaParent { get; set; }
    internal int TreeOrder { get; set; }

    /// <summary>With everything above it; 0 means that it isn't drawn.</summary>
    public float FinalAlpha
    {
        get
        {
            if (alphaFrame != UiTree.DrawnFrame)
            {
                alphaFrame = UiTree.DrawnFrame;
                finalAlpha = Alpha * (AlphaParent?.FinalAlpha ?? 1);
            }
            return finalAlpha;
        }
    }

    /// <summary>From its own units, with the origin in the rectangle's centre, to the virtual screen.</summary>
    public Matrix3x2 Place => InUnits(Object.World);

    /// <summary>The place to draw at, which may lie a little before the true one.</summary>
    protected Matrix3x2 DrawPlace => InUnits(Moment.PlaceOf(Object));

    public virtual bool Contains(Vector2 point)
    {
        if (!Matrix3x2.Invert(Place, out var back))
            return false;
        var local = Vector2.Transform(point, back);
        return MathF.Abs(local.X) <= Width / 2 && MathF.Abs(local.Y) <= Height / 2;
    }

    internal bool IsOnPanel(Panel panel)
    {
        var home = HomePanel;
        while (home is not null && home != panel)
            home = home.HomePanel;
        return home is not null;
    }

    public void SetSize(float width, float height)
    {
        Width = width;
        Height = height;
    }

    public virtual void Draw(IPainter2D painter) { }

    /// <summary>The colour to draw with: tint and all the alphas.</summary>
    protected Color DrawColor => Color with { A = (byte)(Color.A * FinalAlpha + 0.5f) };

    Matrix3x2 InUnits(in Matrix4x4 world)
    {
        var x = (0.5f - Pivot.X) * Width;
        var y = (0.5f - Pivot.Y) * Height;
        return new(world.M11, world.M12, world.M21, world.M22,
            x * world.M11 + y * world.M21 + world.M41, x * world.M12 + y * world.M22 + world.M42);
    }

    protected internal virtual void OnHold(bool down) => Held?.Invoke(Object, down);

    protected internal virtual void OnPress()
    {
        if (Pressed is null)
            return;
        SoundPress();
        Pressed(Object);
    }

    public void SoundPress()
    {
        if (PressSound is { } sound)
            Sound.Clicks.PlayOnce(sound);
    }

    protected internal virtual void OnDrag(Vector2 position, Vector2 delta) { }
    protected internal virtual void OnHover(bool over) { }
}
