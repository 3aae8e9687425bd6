namespace Ostrelle.Engine;

/// <summary>Something that can be destroyed while references to it remain.</summary>
public interface IMortal
{
    bool IsDestroyed { get; }
}

public static class Mortals
{
    /// <summary>The thing itself, or none when it has been destroyed: <c>lobby.Alive()?.Refresh()</c>.</summary>
    public static T? Alive<T>(this T? thing) where T : class, IMortal => thing is { IsDestroyed: false } ? thing : null;
}
