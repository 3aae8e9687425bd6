/*
 * Turns an unmet condition or a null into a RefusedException with its code, so that callers go on
 * without a check of their own.
 */
using System.Diagnostics.CodeAnalysis;

namespace Ostrelle.Server;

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
