using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One day of the attendance: its present, and the stamp.</summary>
public sealed class AttendItem : Component
{
    public SceneObject goCheck { get; set; } = null!;
    public TweenScale Landing { get; set; } = null!;
    public TweenAlpha Fading { get; set; } = null!;

    public void CheckItem(bool isStamped, bool isEffect)
    {
        Landing.Enabled = Fading.Enabled = isEffect;
        goCheck.SetActive(isStamped);
    }
}
