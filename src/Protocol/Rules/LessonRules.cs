namespace Ostrelle.Protocol;

/// <summary>Lessons that give something away, by their numbers from 0.</summary>
public static class LessonRules
{
    public const int Count = 21;

    public const int Aquarium = 2, Repair = 6;

    /// <summary>The free draw brings this rod, and improving it is free as well.</summary>
    public const int Draw = 4, Rod = 102;
}
