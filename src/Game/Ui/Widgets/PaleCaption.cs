/*
 * Restyles label and icon only when the button's disabled state differs from the one last applied.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>What stands on a button pales with it when it is disabled.</summary>
sealed class PaleCaption : Component
{
    const float PaleIcon = 0.6f;

    bool isPale;

    public Button Button { get; set; } = null!;
    public Label Label { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;

    public override void OnEnabled() => LateUpdate();

    public override void LateUpdate()
    {
        // Without a skin isPale keeps its value, so the change is still pending and is applied in
        // a later frame.
        if (Button.IsDisabled == isPale || Button.Skin is not { } skin)
            return;
        isPale = Button.IsDisabled;
        Label.Style = (isPale ? TextStyles.ButtonDisabled : skin.Label) with { Size = Label.Style.Size };
        Icon.Alpha = isPale ? PaleIcon : 1;
    }
}
