using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>One of the draws: its box, its price, and what can be in it.</summary>
/// <param name="Button">The name of its button.</param>
/// <param name="Color">Of its box and its light: "sea", "coral", "violet" or "gold".</param>
/// <param name="Boxes">How many there are for the price.</param>
sealed record GotchaDraw(GOTCHA_TYPE Type, string Button, string Color, string Currency, int Boxes, Func<string> Title, Func<Result_5016.Result_5016_Inner, int> Price)
{
    const string Bucks = "icon/bucks", Shells = "icon/gotcha", Hearts = "icon/friend";

    static Player Player => Player.Instance;

    public static readonly GotchaDraw[] All =
    [
        new(GOTCHA_TYPE.SPECIAL5, "SpecialGotchaBtn5", "violet", Bucks, DrawRules.SpecialBoxes, static () => Text("Special5Title"),
            static state => state.ad_bucks * DrawRules.PaidOfSpecial),
        new(GOTCHA_TYPE.SPECIAL, "SpecialGotchaBtn", "violet", Bucks, 1, static () => Text("SpecialTitle"), static state => state.ad_bucks),
        new(GOTCHA_TYPE.NORMAL, "NormalGotchaBtn", "coral", Bucks, 1, static () => Text("NormalTitle"), static state => state.no_bucks),
        new(GOTCHA_TYPE.PRESENTPOINT, "PPGotchaBtn", "sea", Hearts, 1, static () => Text("PresentPointTitle"),
            static _ => StorePrice(GOTCHA_TYPE.PRESENTPOINT)),
        new(GOTCHA_TYPE.SPECIALRING, "SpecialRingGotchaBtn", "gold", Shells, 1, static () => Texts.GetLocalString(11), static state => state.ad_token),
        new(GOTCHA_TYPE.NORMALRING, "NormalRingGotchaBtn", "gold", Shells, 1, static () => Texts.GetLocalString(12), static state => state.no_token),
        new(GOTCHA_TYPE.NORMAL10, "NormalGotchaBtn10", "coral", Bucks, DrawRules.NormalBoxes, static () => Text("NormalTitle"),
            static _ => StorePrice(GOTCHA_TYPE.NORMAL10)),
    ];

    public bool IsSpecial => Type is GOTCHA_TYPE.SPECIAL or GOTCHA_TYPE.SPECIAL5 or GOTCHA_TYPE.SPECIALRING;
    public bool CostsBucks => Currency == Bucks;
    public bool CostsShells => Currency == Shells;
    public bool HasFreeOne => Type is GOTCHA_TYPE.NORMAL or GOTCHA_TYPE.SPECIAL;

    /// <summary>Gear; friend points bring lures and supplies.</summary>
    public bool HasList => !IsForHearts;
    bool IsForHearts => Currency == Hearts;

    public long NextFree => Type == GOTCHA_TYPE.NORMAL ? ReddotManager.Instance!.normalGotchaTime : ReddotManager.Instance!.specialGotchaTime;

    /// <summary>What the player has to pay with.</summary>
    public int Purse => CostsBucks ? Player.bucks : CostsShells ? Player.GotchaPoint : Player.FriendPoint;

    public (int Lowest, int Highest) Grades(Result_5016.Result_5016_Inner state) => IsSpecial ? (state.a_type1, state.a_type2) : (state.n_type1, state.n_type2);

    public static string Stars((int Lowest, int Highest) grades) => grades.Lowest == grades.Highest ? $"★ {grades.Highest}" : $"★ {grades.Lowest} - {grades.Highest}";

    /// <summary>What can be in this player's boxes, the newest first.</summary>
    public static IEnumerable<T> Inside<T>(IReadOnlyCollection<T> all, bool isSpecial) where T : GearData => GearRoad.InBox(
        GearRoad.Open(all, static gear => (gear.index, gear.rank), Hub.mainQuest_Mamanger.lastQuestID, Player.Rank + 1), isSpecial);

    static int StorePrice(GOTCHA_TYPE draw) => Server.result_Json_4008!.GetStoreInfo_Sales_Price((int)draw)[1];
    static string Text(string key) => Hub.m_SourceTextData.GetGotchaTime(key);
}
