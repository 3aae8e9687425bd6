using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A press area with a skin that shows its state. What lies on it (label, icon) sinks with it.</summary>
public sealed class Button : Sprite
{
    bool isHovered, isHeld;
    float sunk;

    public Button() => TakesInput = true;

    public ButtonSkin? Skin { get; set; }

    /// <summary>Shown as disabled and deaf. Apart from <see cref="Widget.TakesInput"/>, which only makes it deaf.</summary>
    public bool IsDisabled { get; set; }

    /// <summary>It costs something or ends the game: no key presses it.</summary>
    public bool NeedsPointer { get; set; }

    public override void Draw(IPainter2D painter)
    {
        if (Skin is { } skin)
            Name = IsDisabled ? skin.Disabled : isHeld ? skin.Pressed : isHovered ? skin.Hover : skin.Sprite;
        base.Draw(painter);
    }

    public override void OnDisabled()
    {
        isHovered = isHeld = false;
        SinkContent(0);
    }

    protected internal override void OnHold(bool down)
    {
        isHeld = down && !IsDisabled;
        SinkContent(isHeld ? Skin?.PressDepth ?? 0 : 0);
        base.OnHold(down);
    }

    protected internal override void OnPress()
    {
        if (!IsDisabled)
            base.OnPress();
    }

    protected internal override void OnHover(bool over) => isHovered = over;

    void SinkContent(float depth)
    {
        if (depth == sunk)
            return;
        foreach (var child in Object.Children)
            child.LocalPosition -= new Vector3(0, depth - sunk, 0);
        sunk = depth;
    }
}
