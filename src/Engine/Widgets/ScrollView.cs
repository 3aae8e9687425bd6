using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A clipped panel whose content the player drags. The panel's object moves with the content while the clip stays where it is;
/// content that was pulled too far springs back.
/// </summary>
public class ScrollView : Panel
{
    const float Friction = 0.90f;
    const float BackStrength = 13;

    Vector2 speed;
    bool isHeld;
    Vector3? springTarget;
    float springStrength;
    bool hasBounds;
    (Vector2 Low, Vector2 High) bounds;

    public ScrollView()
    {
        Clips = true;
        TakesInput = true;
    }

    public bool MovesHorizontally { get; set; }
    public bool MovesVertically { get; set; } = true;
    public Action? Moved { get; set; }

    /// <summary>The extent of the content, in this panel's own units.</summary>
    public virtual (Vector2 Low, Vector2 High) Bounds
    {
        get
        {
            if (!hasBounds)
                bounds = MeasureContent();
            hasBounds = true;
            return bounds;
        }
    }

    /// <summary>The player can drag at the gaps between the items, too.</summary>
    public override bool Contains(Vector2 point)
    {
        var (left, bottom, right, top) = ClipOnScreen();
        return point.X >= left && point.X <= right && point.Y >= bottom && point.Y <= top;
    }

    public void InvalidateBounds() => hasBounds = false;

    /// <summary>Moves the content by so much.</summary>
    public virtual void MoveRelative(Vector2 way)
    {
        Object.LocalPosition += new Vector3(way, 0);
        ClipOffset -= way;
        Moved?.Invoke();
    }

    /// <summary>Shows the content at a share of its way: (0, 0) its left and upper end, (1, 1) the other.</summary>
    public virtual void SetDragAmount(float x, float y)
    {
        var (low, high) = Bounds;
        var center = ClipCenter + ClipOffset;
        var spare = high - low - ClipSize;
        var wanted = new Vector2(
            MovesHorizontally && spare.X > 0 ? low.X + ClipSize.X / 2 + spare.X * x : center.X,
            MovesVertically && spare.Y > 0 ? high.Y - ClipSize.Y / 2 - spare.Y * y : center.Y);
        MoveRelative(center - wanted);
    }

    /// <summary>To the beginning of the content.</summary>
    public void ResetPosition()
    {
        InvalidateBounds();
        StopMoving();
        var (low, high) = Bounds;
        var center = ClipCenter + ClipOffset;
        var wanted = new Vector2(MovesHorizontally ? low.X + ClipSize.X / 2 : center.X, MovesVertically ? high.Y - ClipSize.Y / 2 : center.Y);
        MoveRelative(center - wanted);
    }

    /// <summary>Back to where the clip stood before the content changed, as far as that reaches now.</summary>
    public void ReturnTo(Vector2 offset)
    {
        MoveRelative(ClipOffset - offset);
        MoveRelative(ConstrainOffset());
    }

    /// <summary>How far the content must move so that it fills the clip again; zero when it does.</summary>
    public Vector2 ConstrainOffset()
    {
        var (low, high) = Bounds;
        var center = ClipCenter + ClipOffset;
        return new(MovesHorizontally ? Back(low.X, high.X, center.X, ClipSize.X, atStart: low.X) : 0,
            MovesVertically ? Back(low.Y, high.Y, center.Y, ClipSize.Y, atStart: high.Y - ClipSize.Y) : 0);
    }

    /// <summary>Glides until the panel's object stands at that local position.</summary>
    public void SpringTo(Vector3 position, float strength = BackStrength)
    {
        speed = default;
        springTarget = position;
        springStrength = strength;
    }

    public void StopMoving()
    {
        speed = default;
        springTarget = null;
    }

    public override void Update()
    {
        if (isHeld)
            return;
        if (springTarget is { } target)
            Spring(target);
        else if (speed.LengthSquared() > 0.01f)
        {
            MoveRelative(speed);
            speed *= Friction;
            if (speed.LengthSquared() < 0.25f || ConstrainOffset().Length() > ClipSize.Length() / 6)
                ComeBack();
        }
    }

    internal void Grab()
    {
        isHeld = true;
        StopMoving();
        InvalidateBounds();
    }

    internal void Drag(Vector2 delta)
    {
        var way = new Vector2(MovesHorizontally ? delta.X : 0, MovesVertically ? delta.Y : 0);
        if (ConstrainOffset() is var beyond && Vector2.Dot(beyond, way) < 0)
            way *= 0.45f;
        MoveRelative(way);
        speed = Vector2.Lerp(speed, way, 0.6f);
    }

    internal void LetGo()
    {
        isHeld = false;
        OnReleased(speed);
    }

    /// <summary>The wheel was turned, by so many notches.</summary>
    protected internal virtual void Roll(float turns)
    {
        InvalidateBounds();
        speed += MovesVertically ? new Vector2(0, -turns * 14) : new Vector2(turns * 14, 0);
        springTarget = null;
        OnReleased(speed);
    }

    /// <summary>Nobody holds the content any more; it glides on with this speed a tick.</summary>
    protected virtual void OnReleased(Vector2 speed)
    {
        if (speed.LengthSquared() < 1)
            ComeBack();
    }

    void ComeBack()
    {
        speed = default;
        var offset = ConstrainOffset();
        if (offset.LengthSquared() > 0.01f)
            SpringTo(Object.LocalPosition + new Vector3(offset, 0));
    }

    void Spring(Vector3 target)
    {
        var rest = target - Object.LocalPosition;
        var isThere = rest.LengthSquared() < 0.25f;
        var step = isThere ? rest : rest * (1 - MathF.Exp(-springStrength * GameTime.RealDelta));
        if (isThere)
            springTarget = null;
        MoveRelative(new(step.X, step.Y));
    }

    static float Back(float low, float high, float center, float size, float atStart)
    {
        if (high - low <= size)
            return center - size / 2 - atStart;
        if (low > center - size / 2)
            return center - size / 2 - low;
        return high < center + size / 2 ? center + size / 2 - high : 0;
    }

    /// <summary>It lies in a smaller frame of its own, which may hide a part of it.</summary>
    bool IsCut(Widget widget) => widget.Object.GetInParents<Panel>() is { Clips: true } frame && frame != this;

    (Vector2, Vector2) MeasureContent()
    {
        if (!Matrix4x4.Invert(Object.World, out var back))
            return default;
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var child in Object.Children)
            foreach (var widget in child.AllInChildren<Widget>().Where(widget => !IsCut(widget)))
                for (var corner = 0; corner < 4; corner++)
                {
                    var point = Vector2.Transform(new((corner % 2 - 0.5f) * widget.Width, (corner / 2 - 0.5f) * widget.Height), widget.Place);
                    var local = Vector3.Transform(new(point, 0), back);
                    low = Vector2.Min(low, new(local.X, local.Y));
                    high = Vector2.Max(high, new(local.X, local.Y));
                }
        return low.X > high.X ? default : (low, high);
    }
}
