namespace Ostrelle.Server;

/// <summary>The consumables that a player holds by number, and where each stands in <see cref="Account.Items"/>.</summary>
public static class ItemIds
{
    public const int First = 408;
    public const int ReelItem = 408;
    public const int Pheromone = 409;
    public const int LuckyItem = 410;
    public const int PowerItem = 417;
    public const int QuickHook = 418;
    public const int Count = 11;

    public static bool Exists(int id) => id is >= First and < First + Count;
}
