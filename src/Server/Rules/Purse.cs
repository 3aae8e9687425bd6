/*
 * Checks a balance and then takes the price from it, so a refusal, thrown by Rule.Require, leaves
 * the purse as it was.
 */
namespace Ostrelle.Server;

/// <summary>Takes payments. A price that the purse can't meet refuses the whole request.</summary>
public static class Purse
{
    public static void PayCoins(this Account account, long price, int code = 0)
    {
        // A negative price would add coins. The comparison uses the long, so a huge price is
        // refused before the cast could wrap it.
        Rule.Require(price >= 0 && account.Coins >= price, "too few coins", code);
        account.Coins -= (int)price;
    }

    public static void PayBucks(this Account account, long price, int code = 0)
    {
        Rule.Require(price >= 0 && account.Bucks >= price, "too few bucks", code);
        account.Bucks -= (int)price;
    }

    public static void PayGotchaPoints(this Account account, long price, int code = 0)
    {
        Rule.Require(price >= 0 && account.GotchaPoints >= price, "too few gotcha points", code);
        account.GotchaPoints -= (int)price;
    }
}
