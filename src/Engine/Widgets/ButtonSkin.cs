namespace Ostrelle.Engine;

/// <summary>
/// How a button looks. The sprite's other states carry "/hover", "/pressed" and "/disabled" behind its name;
/// pressed, the label sinks by <paramref name="PressDepth"/>.
/// </summary>
public sealed record ButtonSkin(string Sprite, TextStyle Label, float PressDepth = 4)
{
    public string Hover { get; } = Sprite + "/hover";
    public string Pressed { get; } = Sprite + "/pressed";
    public string Disabled { get; } = Sprite + "/disabled";
}
