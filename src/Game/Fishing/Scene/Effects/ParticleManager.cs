using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The water effects of the round, each in a slot of its own.</summary>
public sealed class ParticleManager : Component
{
    public static ParticleManager? Instance => Living<ParticleManager>.One;

    /// <summary>The waiting lure, the bite, the lure's fall, the catch, and what fights under water.</summary>
    public ParticleControl basic = null!, bite = null!, lureFalll = null!, catchFish = null!, fishBattle = null!;

    /// <summary>Where a fish comes down again, and where it left the water.</summary>
    public ParticleControl_FishJump fishJumpParticle = null!, fishJumpStartParticle = null!;

    public void DestoryAllParticle()
    {
        foreach (var slot in (ReadOnlySpan<ParticleControl>)[basic, bite, lureFalll, catchFish, fishBattle])
            slot.DestroyParticle();
        fishJumpParticle.Hide();
    }
}
