using System.Text;
using System.Text.Encodings.Web;

namespace Ostrelle.Protocol;

/// <summary>Leaves printable ASCII as it is, so that only the quote, the backslash and the rest of Unicode become escapes.</summary>
sealed unsafe class AsciiEncoder : JavaScriptEncoder
{
    /// <summary>
    /// The longest case, a surrogate pair: two escapes of six characters.
    /// </summary>
    public override int MaxOutputCharactersPerInputCharacter => 12;

    public override bool WillEncode(int scalar) => scalar is < ' ' or > '~' or '"' or '\\';

    public override int FindFirstCharacterToEncode(char* text, int length)
    {
        for (var i = 0; i < length; i++)
            if (WillEncode(text[i]))
                return i;
        return -1;
    }

    public override bool TryEncodeUnicodeScalar(int scalar, char* buffer, int bufferLength, out int written)
    {
        var output = new Span<char>(buffer, bufferLength);
        var name = "\"\\\n\r\t\f\b".IndexOf((char)scalar);
        // The cast above drops the high bits, so U+10022 would pass for a quote without the range
        // check.
        if (scalar <= '\\' && name >= 0)
            return output.TryWrite($"\\{"\"\\nrtfb"[name]}", out written);

        Span<char> units = stackalloc char[2];
        if (new Rune(scalar).EncodeToUtf16(units) == 1)
            return output.TryWrite($"\\u{scalar:X4}", out written);
        return output.TryWrite($"\\u{(int)units[0]:X4}\\u{(int)units[1]:X4}", out written);
    }
}
