namespace Ostrelle.Protocol;

/// <summary>How many friends, gifts and portraits there are.</summary>
public static class PeopleRules
{
    public const int MostFriends = 50, GiftsADay = 50;

    /// <summary>Portraits to choose from, counted from 0.</summary>
    public const int Pictures = 12;
}
