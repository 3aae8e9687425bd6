namespace Ostrelle.Engine;

/// <summary>The virtual screen: always portrait, always this size, scaled to whatever window there is.</summary>
public static class Screen
{
    public const float Width = 640;
    public const float Height = 960;
}
