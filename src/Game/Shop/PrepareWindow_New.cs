using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Checks and completes the gear before a duel.</summary>
public sealed partial class PrepareWindow_New : Component
{
    public void ShowPrepareWindow() { }
}
