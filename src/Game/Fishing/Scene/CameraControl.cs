using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Steers the map's camera after the lure.</summary>
public sealed partial class CameraControl : Component
{
    public bool Pause { get; set; }
}
