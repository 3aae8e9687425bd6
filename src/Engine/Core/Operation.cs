namespace Ostrelle.Engine;

/// <summary>Something that takes its time; routines can wait for it.</summary>
public class Operation
{
    public float Progress { get; protected set; }
    public bool IsDone { get; private set; }

    public void Finish()
    {
        Progress = 1;
        IsDone = true;
    }
}

/// <summary>An operation that brings something, or none when that is missing.</summary>
public sealed class Request<T> : Operation where T : class
{
    public T? Asset { get; private set; }

    public void Finish(T? asset)
    {
        Asset = asset;
        Finish();
    }
}
