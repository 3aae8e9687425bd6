namespace Ostrelle.Server;

/// <summary>A landed fish, or something else that hung on the hook.</summary>
public sealed class Catch
{
    public int Fish { get; set; }
    public int Map { get; set; }
    public int Grade { get; set; }
    /// <summary>In kilograms.</summary>
    public float Weight { get; set; }
}
