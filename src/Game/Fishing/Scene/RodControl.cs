using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The wish to cast, and the swing that follows.</summary>
public sealed class RodControl : Component
{
    const float SwingTime = 0.75f;

    float swing = SwingTime;

    /// <summary>The lure's holder.</summary>
    public SceneObject lurePos = null!;

    /// <summary>A cast has been asked for.</summary>
    public bool IsCast { get; set; }

    /// <summary>The reel stands still.</summary>
    public bool Pause { get; set; }

    /// <summary>Degrees that the swing adds to the rod: back over the shoulder, then forward and down.</summary>
    public float SwingAngle => Swing(0.02f, 0.26f) * 62 - Swing(0.20f, 0.75f) * 24;

    /// <summary>How much the swing loads the rod, from 0 to 1. It throws the lure when this is over.</summary>
    public float SwingLoad => Swing(0.10f, 0.34f);

    public void SetCast()
    {
        IsCast = false;
        if (lurePos.Children.Count > 0)
            lurePos.Child(0).LocalPosition = default;
        swing = 0;
        SoundManager.Instance?.PlaySnd(SoundManager.eSoundIndex.RodCast, false);
    }

    public void Reset() => swing = SwingTime;

    public override void Update() => swing = MathF.Min(swing + GameTime.Delta, SwingTime);

    float Swing(float from, float to) => MathF.Pow(MathF.Sin(MathF.PI * Math.Clamp((swing - from) / (to - from), 0, 1)), 2);
}
