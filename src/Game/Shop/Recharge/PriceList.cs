namespace Ostrelle.Game;

/// <summary>
/// What things cost in the money of the player's language. Prices are made in won, in steps of 1,100; every currency has a step
/// of its own, and some take a little off, so that five steps read $4.99.
/// </summary>
static class PriceList
{
    const int WonStep = 1100;
    static readonly Currency Euro = new("EUR", 1, 0.01m, "{0:N2} €");

    static readonly Dictionary<string, Currency> Currencies = new()
    {
        ["Kr"] = new("KRW", WonStep, 0, "₩{0:N0}"),
        ["En"] = new("USD", 1, 0.01m, "${0:N2}"),
        ["Cs"] = new("CNY", 6, 0, "¥{0:N0}"),
        ["Ct"] = new("TWD", 30, 0, "NT${0:N0}"),
        ["Ja"] = new("JPY", 160, 0, "¥{0:N0}"),
        ["De"] = Euro, ["Fr"] = Euro, ["Es"] = Euro,
        ["Pt"] = new("BRL", 6, 0.1m, "R$ {0:N2}"),
    };

    public static (string Text, decimal Price, string Currency) InLanguage(int won)
    {
        var money = Currencies[GlobalData.langStrPath[GlobalData.AppLanguage]];
        var price = won / WonStep * money.Step - money.Less;
        return (string.Format(GlobalData.Numbers, money.Pattern, price), price, money.Code);
    }

    sealed record Currency(string Code, decimal Step, decimal Less, string Pattern);
}
