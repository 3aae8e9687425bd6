using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The splash where a fish leaves or enters the water.</summary>
public sealed partial class ParticleControl_FishJump : Component
{
    public void Show(float x, float y, float z) { }
    public void Hide() { }
}
