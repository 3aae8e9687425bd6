namespace Ostrelle.Protocol;

/// <summary>Boxes of the lucky draw that are sold together.</summary>
public static class DrawRules
{
    /// <summary>Who pays for five special ones gets one more.</summary>
    public const int PaidOfSpecial = 5, SpecialBoxes = 6;

    public const int NormalBoxes = 10;
}
