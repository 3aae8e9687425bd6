namespace Ostrelle.Server;

/// <summary>The headings that a mail can have, by the number that picks them in the inbox.</summary>
public static class MailTitle
{
    public const int Welcome = 1;
    public const int Present = 2;
    public const int EventPrize = 3;
    public const int ContestPrize = 4;
    public const int LeaguePrize = 5;
    public const int TimeAttackPrize = 6;
    public const int ChampionPrize = 7;
    public const int ClubDelivery = 8;
    public const int Package = 9;
    /// <summary>"Day 1" follows.</summary>
    public const int BeforeFirstDay = 10;
    public const int GoldFishPrize = 51;
    public const int BingoPrize = 52;
    public const int WheelPrize = 53;
    public const int DicePrize = 54;
}
