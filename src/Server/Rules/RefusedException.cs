namespace Ostrelle.Server;

/// <summary>A request that the rules don't allow. Nothing it changed is kept.</summary>
/// <param name="reason">For the log; the player sees the message that belongs to the code.</param>
public sealed class RefusedException(string reason, int code = 0) : Exception(reason)
{
    public int Code => code;
}
