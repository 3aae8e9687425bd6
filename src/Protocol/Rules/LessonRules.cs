namespace Ostrelle.Protocol;

/// <summary>The lessons, by their numbers from 0.</summary>
public static class LessonRules
{
    public const int Count = 21;

    public const int FirstSteps = 0, FirstFish = 1, Aquarium = 2, GrownFish = 3, Draw = 4, Badge = 5, Repair = 6, Rage = 7, RareFish = 8, Grades = 9,
        Guide = 10, Guard = 11, NewLures = 12, Spots = 13, GearShop = 14, FreeFishing = 15, League = 16, TooTight = 17, TooFar = 18,
        PowerItem = 19, FeverItem = 20;

    /// <summary>Those that begin on the water, with the stage of their number.</summary>
    public static readonly int[] OfStages = [FirstFish, Aquarium, GrownFish, Draw, Badge, Repair, RareFish, Grades, NewLures, Spots];

    /// <summary>The free draw brings this rod, and improving it is free as well.</summary>
    public const int Rod = 102;
}
