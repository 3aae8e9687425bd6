namespace Ostrelle.Protocol;

/// <summary>How many friends, gifts and portraits there are, and what names may be.</summary>
public static class PeopleRules
{
    public const int MostFriends = 50, GiftsADay = 50;

    static readonly (int Prize, int Count)[] Gifts = [(PrizeIds.Energy, 5), (PrizeIds.Bucks, 1), (PrizeIds.GotchaPoints, 5)];

    /// <summary>What a friend's gift of that kind holds. They count from 1.</summary>
    public static (int Prize, int Count) Gift(int kind) => Gifts[kind - 1];

    /// <summary>Letters of a nickname.</summary>
    public const int ShortestName = 2, LongestName = 10;

    /// <summary>Letters of what a player signs in with.</summary>
    public const int ShortestLogin = 2, LongestLogin = 20, ShortestPassword = 6;

    /// <summary>Portraits to choose from, counted from 0.</summary>
    public const int Pictures = 12;

    /// <summary>Latin, Korean, or a digit.</summary>
    public static bool IsForNames(char letter) => char.IsAsciiLetterOrDigit(letter) || letter is >= '\uAC00' and <= '\uD7A3';
}
