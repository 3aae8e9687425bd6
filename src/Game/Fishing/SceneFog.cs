namespace Ostrelle.Game;

/// <summary>The haze over the water, switched off while scenes change.</summary>
public static class SceneFog
{
    public static bool IsOn { get; set; }
}
