/*
 * Finds the text for an id by testing single ids and ranges of ids from the top down, the first
 * match winning.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What a prize or the content of a package is called, by its id.</summary>
static class PrizeNames
{
    const int Ticket = 35;

    /// <summary>
    /// The upper limits rise, so each range begins where the one before ends: a line is an id from
    /// FirstLine up to just below FirstLure. Everything that no arm above has taken counts as a
    /// ticket from NormalTicket on, and otherwise as a consumable.
    /// </summary>
    public static string Of(int id) => id switch
    {
        PrizeIds.AnyRod => Texts.GetRods(),
        PrizeIds.AnyLine => Texts.GetLines(),
        PrizeIds.AnyLure => Texts.GetLures(),
        < GearRules.FirstLine => Texts.GetRodName(id),
        < GearRules.FirstLure => Texts.GetLineName(id),
        < GearRules.EndOfLures => Texts.GetLureName(id),
        PrizeIds.Coins => Texts.GetCoins(),
        PrizeIds.Bucks => Texts.GetBucks(),
        PrizeIds.Energy => Texts.GetEnergy(),
        PrizeIds.FriendPoints => Texts.GetPlayerInfo(20),
        PrizeIds.GotchaPoints => Texts.GetLocalString(10),
        PrizeIds.Experience => Texts.GetResult(1),
        >= PrizeIds.NormalTicket => Texts.GetInBox(Ticket),
        _ => Texts.GetConsumName(id),
    };

    /// <summary>With the number of pieces.</summary>
    public static string Of(int id, int count) => $"{Of(id)} × {GlobalData.Amount(count)}";
}
