using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The wish to cast, and the swing that follows.</summary>
public sealed partial class RodControl : Component
{
    /// <summary>The lure's holder.</summary>
    public SceneObject lurePos = null!;
    public bool IsCast { get; set; }
    public bool Pause { get; set; }
    public void SetCast() => IsCast = false;
    public void Reset() { }
    public float GetRodAngleY() => 0;
}
