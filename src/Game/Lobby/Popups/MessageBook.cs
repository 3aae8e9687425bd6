/*
 * Maps message numbers to their picture, alignment and the actions behind their answers. Find
 * looks a number up, and Fill, where there is one, rewrites the text with current values. Answers
 * either open a screen directly or leave a mark in the fields of Popups, such as m_iPopupState or
 * pause_end. The marks bLack_Bucks and bLack_Coins link two messages: the one about missing money
 * sets them, and the one after a purchase reads them.
 */
using Ostrelle.Engine;
using static Ostrelle.Engine.TextAlign;

namespace Ostrelle.Game;

/// <summary>
/// Every message that isn't a plain one. The words stand in the data; a message from 10000 up has those of the lower number.
/// What a message can't know is handed over by who shows it: names, amounts, and the money that was paid.
/// </summary>
static class MessageBook
{
    // whoever shows one of these calls it by its name
    public const int OwnWords = 0, Failed = 32, ConnectionLost = 31, DiskFull = 140, ServerClosed = 85, ServerGone = 23, ExitQuestion = 81;
    /// <summary>
    /// The first three have a Yes that leads to a recharge screen; the one for shells and the one
    /// for friend points have no action.
    /// </summary>
    public const int BucksShort = 4, CoinsShort = 27, EnergyShort = 71, ShellsShort = 10133, FriendPointsShort = 61;
    /// <summary>
    /// PowerBought and LureBroughtBack act through Paid, so their effect waits for the money to
    /// fly, while the other three act on Yes.
    /// </summary>
    public const int Bought = 40, GearBought = 10106, PowerBought = 90, LureBroughtBack = 10100, LureIsGone = 75;
    /// <summary>
    /// Only NewCardQuestion and SlotQuestion have their Yes in the table; for the other three, the
    /// table holds no action.
    /// </summary>
    public const int SpendQuestion = 10134, NewCardQuestion = 10122, PowerQuestion = 89, SlotQuestion = 10129, TankQuestion = 138;
    public const int PurchaseFailed = 41, PurchaseCancelled = 54, TooFewLures = 10128, PackageCame = 10137, DrawsExplained = 10123, NotOpen = 30;
    public const int BrokenRod = 9, BrokenLine = 28, NoLure = 38, NothingToRepair = 29, Repaired = 12, Upgraded = 36;
    public const int Claimed = 88, MembershipCame = 10120, GiftSent = 60, FriendAsked = 83, BucksEarned = 82;
    public const int AccountLinked = 10126, SwitchQuestion = 10127, ContestClosed = 97, AllSlotsTaken = 10130;

    /// <summary>
    /// Serves numbers that have no entry: a bell, lines from the left, and no actions.
    /// </summary>
    static readonly Message Plain = new();

    /// <summary>
    /// A number entered twice raises no error, because the later entry replaces the earlier one.
    /// Quit has to be given as the method itself: wrapped in a lambda it would no longer equal
    /// GameLoop.Quit, and Message.EndsGame would turn false. Values such as the worn rod are read
    /// inside lambdas, so they are those of the moment when the lambda runs, not of the moment when
    /// the table is built.
    /// </summary>
    static readonly Dictionary<int, Message> Messages = new()
    {
        [OwnWords] = new("bell", Center),

        // the game and its server
        [Failed] = new("warning", Center),
        [ConnectionLost] = new("warning", Center) { Fill = WhyNoAnswer, Yes = GameLoop.Quit },
        [ServerGone] = new("warning") { Yes = GameLoop.Quit },
        [ServerClosed] = new("anchor") { Yes = GameLoop.Quit, No = GameLoop.Quit },
        [ExitQuestion] = new("anchor", Center) { Yes = GameLoop.Quit },
        [24] = new("present_box"),
        [25] = new("present_box") { OK = static () => Texts.GetPlayerInfo(10), Yes = GlobalData.GoUpdate, No = GameLoop.Quit },
        [10121] = new("news", Center),
        [AccountLinked] = new("friends", Center), [126] = new("friends"), [SwitchQuestion] = new("friends", Center),

        // too little of something
        [BucksShort] = new("bucks", Center) { Yes = GoForBucks, IsHarmless = true },
        [CoinsShort] = new("coin", Center) { Yes = GoForCoins, IsHarmless = true },
        [EnergyShort] = new("energy", Center) { Yes = static () => Hub.ShowRechargeEnergy(), IsHarmless = true },
        [ShellsShort] = new("gotcha", Center), [FriendPointsShort] = new("friend", Center),

        // purchases
        [SpendQuestion] = new("tag", Center),
        [Bought] = new("gift", Center) { Yes = BackToGear },
        [GearBought] = new("gift", Center) { Yes = BackToGear },
        [PurchaseFailed] = new("warning", Center), [PurchaseCancelled] = new("shop", Center), [TooFewLures] = new("lure"),
        [PackageCame] = new("box", Center) { Yes = static () => PackageShopMgr.Instance?.ReFreshByBuy() },
        [NewCardQuestion] = new("card") { Yes = static () => DailyAlbum.Instance?.RenewBucks() },
        [DrawsExplained] = new("gotcha"), [NotOpen] = new("bell", Center),

        // gear
        [BrokenRod] = new("rod") { Fill = static text => Price(text, Player.Instance.GetEquippedRodData()), Yes = ShowWornGear, IsHarmless = true },
        [BrokenLine] = new("line") { Fill = static text => Price(text, Player.Instance.GetEquippedLineData()), Yes = ShowWornGear, IsHarmless = true },
        [NoLure] = new("lure", Center) { Yes = LookForLures },
        [NothingToRepair] = new("wrench", Center), [Repaired] = new("wrench", Center), [Upgraded] = new("up", Center),
        [LureIsGone] = new("lure") { Yes = static () => Popups.m_iPopupState = 3 },
        [LureBroughtBack] = new("lure") { Paid = static () => Popups.m_iPopupState = 6 },
        [10102] = new("rod", Center), [10103] = new("line", Center), [10104] = new("lure", Center), [10105] = new("reel", Center),

        // on the water
        [3] = new() { Paid = static () => Popups.pause_end = true },
        [7] = new() { Paid = static () => Hub.bResultEnd = true },
        [91] = new() { Paid = static () => Hub.bResultEnd = true },
        [18] = new() { Yes = static () => Popups.m_iPopupState = 2 },
        [77] = new() { Yes = static () => Popups.m_iPopupState = 5 },
        [78] = new("bell", Center) { Yes = static () => Popups.m_iPopupState = 6 },
        [20] = new("anchor"),
        [69] = new("hook") { Yes = static () => Popups.pause_end_destory_lure = true },
        [PowerQuestion] = new("rod_power"),
        [PowerBought] = new("rod_power") { Paid = static () => Popups.StartPowerUp() },
        [92] = new("fish") { Yes = GoSellFish },
        [95] = new("contest"), [96] = new("contest", Center), [ContestClosed] = new("contest", Center),
        [10131] = new("duel", Center), [10132] = new("duel", Center),
        [99] = new("energy", Center) { Fill = static _ => Hub.m_SourceTextData.GetAlarmMsg() },
        [10124] = new() { Fill = static text => text.Replace("#", GlobalData.Amount(Player.Instance.Rank + 1)) },

        // friends and mail
        [GiftSent] = new("gift", Center), [10125] = new("gift", Center), [65] = new("gift"), [66] = new("gift"), [80] = new("gift"), [10119] = new("gift"),
        [FriendAsked] = new("add_friend", Center), [67] = new("friends", Center), [68] = new("friends", Center), [94] = new("friends", Center),
        [70] = new("friends"), [76] = new("friends"), [79] = new("friends"), [10116] = new("friends"), [10117] = new("friends"), [10118] = new("friends"),
        [59] = new("friend"), [72] = new("energy", Center), [73] = new("bucks", Center), [74] = new("gotcha", Center), [BucksEarned] = new("bucks", Center),
        [Claimed] = new("mail", Center), [86] = new("mail", Center), [87] = new("mail", Center), [MembershipCame] = new("vip", Center),

        // the aquarium
        [SlotQuestion] = new("aquarium", Center) { Fill = static _ => AquariumUI.Instance?.GetOpenSlotPoupMsg() ?? "", Yes = MakeRoomForFish },
        [AllSlotsTaken] = new("aquarium") { Yes = MakeRoomForFish },
        [TankQuestion] = new("aquarium"),

        // short ones that nothing says at the moment
        [8] = new("bell", Center), [10] = new("bell", Center), [14] = new("bell", Center), [39] = new("bell", Center),
        [43] = new("bell", Center), [45] = new("bell", Center), [46] = new("bell", Center) { Yes = static () => ShopInvenMgr.Instance?.CloseAll() },
        [53] = new("bell", Center), [63] = new("bell", Center), [64] = new("bell", Center), [84] = new("bell", Center),
        [110] = new("bell", Center), [111] = new("bell", Center), [10136] = new("bell", Center),
    };

    /// <summary>
    /// Leaves out OwnWords, and knows just the numbers in the table: DiskFull, for one, has no
    /// entry and isn't among them.
    /// </summary>
    public static IEnumerable<int> WithText => Messages.Keys.Where(static number => number != OwnWords);

    /// <summary>
    /// An unknown number is no error; it gets Plain.
    /// </summary>
    public static Message Find(int number) => Messages.GetValueOrDefault(number, Plain);

    /// <summary>The server answers when it has stored what is new.</summary>
    static string WhyNoAnswer(string text) => Platform.Data.IsFull ? Popups.mPopupManager.GetPopupMessage(DiskFull) : text;

    /// <summary>
    /// Puts the repair price where the text has a "#"; with nothing worn the price is 0.
    /// </summary>
    static string Price(string text, GearData? worn) => text.Replace("#", GlobalData.Amount(worn?.RepairCoins ?? 0));

    static void GoForBucks()
    {
        Hub.ShowRechargeBucks();
        // Remembers that the player came here for lack of bucks, which BackToGear checks after the
        // purchase.
        Popups.bLack_Bucks = true;
    }

    static void GoForCoins()
    {
        Hub.ShowRechargeCoin();
        // The same mark for coins; either of the two is enough for BackToGear.
        Popups.bLack_Coins = true;
    }

    /// <summary>Who came to the store for the gear's sake goes on there.</summary>
    static void BackToGear()
    {
        // The recharge screen closes only if a lack of money led there and the gear screen is
        // active too. Otherwise the player stays where the purchase was made.
        if ((Popups.bLack_Bucks || Popups.bLack_Coins) && RechargePurchase.Instance is { IsActive: true } && ShopInvenMgr.Instance is { IsActive: true })
            Hub.RechargeClose();
    }

    /// <summary>
    /// Opens the tab of what is worn out, 0 for the rod and 1 for the line. The rod goes first if
    /// both are at zero or below, and nothing opens if neither is, or if nothing is worn.
    /// </summary>
    static void ShowWornGear()
    {
        if (Player.Instance.GetEquippedRodData() is { curDuration: <= 0 })
            ShopInvenMgr.ShowMyInven(0);
        else if (Player.Instance.GetEquippedLineData() is { curDuration: <= 0 })
            ShopInvenMgr.ShowMyInven(1);
    }

    static void LookForLures()
    {
        // The state is set in either case, but the lure tab opens only while the game is idle.
        Popups.m_iPopupState = 4;
        if (StateManager.Instance is { gameState: eState.Idle })
            ShopInvenMgr.ShowMyInven(2);
    }

    static void GoSellFish()
    {
        // Outside a battle the answer just closes the message, with no mark set and no change of
        // scene.
        if (!Hub.IsInBattle)
            return;
        // Set before the change of scene, so that the step is already there when the map comes up.
        Popups.bGuideQuest_SellFish_Step = 2;
        Hub.GetGameMain.ChangeScene(GameMain.SceneNum.MapSelect);
    }

    /// <summary>
    /// Shared by the question about a slot and the message that all are taken; without a living
    /// panel it does nothing.
    /// </summary>
    static void MakeRoomForFish() => FishTankToAquaPanel.Instance?.OnClickPoup(true);
}
