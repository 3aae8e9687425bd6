using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One day of the attendance: its present, and the stamp.</summary>
public sealed class AttendItem : Component
{
    public SceneObject goCheck { get; set; } = null!;

    /// <summary>Pale below the stamp, which couldn't be read otherwise.</summary>
    public Sprite Present { get; set; } = null!;
    public TweenScale Landing { get; set; } = null!;
    public TweenAlpha Fading { get; set; } = null!;

    public void CheckItem(bool isStamped, bool isEffect)
    {
        Landing.Enabled = Fading.Enabled = isEffect;
        goCheck.SetActive(isStamped);
        Present.Alpha = isStamped ? 0.3f : 1;
    }
}
