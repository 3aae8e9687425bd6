using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The water effects of the round, each in a slot of its own.</summary>
public sealed partial class ParticleManager : Component
{
    public static ParticleManager? Instance => Living<ParticleManager>.One;

    public ParticleControl basic = null!, lureFalll = null!, fishBite = null!, catchFish = null!, fishBattle = null!;
    public ParticleControl_FishJump fishJumpParticle = null!, fishJumpStartParticle = null!;

    public void DestoryAllParticle() { }
}
