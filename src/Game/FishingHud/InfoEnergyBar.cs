using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The energy, and what a cast here costs.</summary>
public sealed partial class InfoEnergyBar : Component
{
    public void Show(bool on) => Object.SetActive(on);
}
