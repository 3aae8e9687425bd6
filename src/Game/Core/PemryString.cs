/*
 * Walks a nickname by code points and copies those outside the listed Unicode ranges, whose two
 * ends both belong to them.
 */
using System.Text;

namespace Ostrelle.Game;

/// <summary>Takes emoji and pictographs out of a nickname.</summary>
public static class PemryString
{
    static readonly (int From, int To)[] Pictures =
    [
        (0x1F300, 0x1F5FF), (0x1F1E6, 0x1F1FF), (0x2700, 0x27BF), (0x1F900, 0x1F9FF), (0x1F600, 0x1F64F), (0x1F680, 0x1F6FF), (0x2600, 0x26FF),
    ];

    public static string RemoveEmojiString(string str)
    {
        var clean = new StringBuilder();
        for (var i = 0; i < str.Length; i++)
        {
            // A character above 0xFFFF takes two chars: 0x1F600 is D83D DE00 and has to be joined
            // to be compared. Half a pair alone lies in no range and is kept.
            var isPair = i + 1 < str.Length && char.IsSurrogatePair(str, i);
            if (isValidateCharacter(isPair ? char.ConvertToUtf32(str, i) : str[i]))
                clean.Append(str, i, isPair ? 2 : 1);
            // Steps over the second half, which would otherwise be judged and copied alone.
            if (isPair)
                i++;
        }
        return clean.ToString();
    }

    public static bool isValidateCharacter(int charNum) => !Array.Exists(Pictures, range => charNum >= range.From && charNum <= range.To);
}
