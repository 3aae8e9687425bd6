using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Coins and their like that fly to the counter at the top when a reward is taken.</summary>
public sealed class VFX_GetReward : Component
{
    public void ShowEffect(Vector3 pos) { }
}
