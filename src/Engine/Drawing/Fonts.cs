/*
 * Estimates a text's width from its length: 10 characters of size 20 give 110.
 */
namespace Ostrelle.Engine;

public static class Fonts
{
    public static int Version { get; private set; }
    public static float Measure(ReadOnlySpan<char> text, TextStyle style) => text.Length * style.Size * 0.55f;
}
