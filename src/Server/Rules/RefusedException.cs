using System.Diagnostics.CodeAnalysis;

namespace Ostrelle.Server;

/// <summary>A request that the rules don't allow. Nothing it changed is kept.</summary>
/// <param name="reason">For the log; the player sees the message that belongs to the code.</param>
public sealed class RefusedException(string reason, int code = 0) : Exception(reason)
{
    public int Code => code;
}

/// <summary>Says what a request needs, in one line each.</summary>
public static class Rule
{
    public static void Require([DoesNotReturnIf(false)] bool met, string otherwise, int code = 0)
    {
        if (!met)
            throw new RefusedException(otherwise, code);
    }

    public static T Find<T>([NotNull] T? thing, string otherwise, int code = 0) where T : class =>
        thing ?? throw new RefusedException(otherwise, code);
}
