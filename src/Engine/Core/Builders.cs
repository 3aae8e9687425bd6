namespace Ostrelle.Engine;

/// <summary>While a scene or template is being built, what it consists of sleeps.</summary>
static class Builders
{
    static int depth;

    public static bool IsBuilding => depth > 0;

    public static Scope Build() => new(depth++);

    /// <summary>Wakes a finished tree, unless it is only a part of a larger one that is still being built.</summary>
    public static void Finish(SceneObject root)
    {
        if (!IsBuilding)
            root.Wake();
    }

    public readonly struct Scope(int before) : IDisposable
    {
        public void Dispose() => depth = before;
    }
}
