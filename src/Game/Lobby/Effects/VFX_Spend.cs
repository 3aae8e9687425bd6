using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Coins and their like that jump out of a button when something is paid.</summary>
public sealed class VFX_Spend : Component
{
    public void ShowSpendEneryg(Vector3 pos) { }
}
