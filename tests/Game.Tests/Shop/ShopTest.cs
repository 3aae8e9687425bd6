/*
 * Drives the gear screen, the shops, the mailbox and the popups against a running game server. The
 * constructor starts server and game, loads the gear screen and buys a pack, so each test begins
 * with PackRod in the inventory. Tests act through the same handlers as the buttons, then call
 * Settle, which steps the game until no request, purchase or popup is left. CompareWithServer
 * comes after that, since a purse may still differ from the server's while an answer is on its
 * way.
 */
using System.Globalization;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>Gear and shops with the game server behind them. Whatever is pressed, the purse shows what the server holds.</summary>
public sealed class ShopTest : NetTest
{
    const int Rods = 0, Lures = 2, GearPack = 1, PackRod = 102;

    /// <summary>
    /// The store's window says yes to each payment, so the pack goes through without a player. The
    /// gear screen is set before the purchase because Settle looks at it.
    /// </summary>
    public ShopTest()
    {
        StartServer();
        ((PracticeStore)Platform.Store).Window = static (_, answer) => answer(true);
        StartGame();
        ShopInvenMgr.Instance!.shopInven = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/prefabs/ShopItem/", "Shop_Inven_new").Get<ShopInven>();
        Hub.BuyPackageShop(GearPack, 33000, IAPManager.PID_KIND.PID_specialpack);
        Settle();
        SkipLessons();
    }

    static ShopInven Gear => ShopInvenMgr.Instance!.shopInven!;

    [Fact]
    public void Coins_bought_after_an_upgrade_are_there()
    {
        Choose(Rods, PackRod);
        Gear.OnclickEquip(null!);
        Settle();
        var rod = Player.GetEquippedRodData()!;
        // Noted before the upgrade, so that the last sum covers both the price of the upgrade and
        // the coins bought after it.
        var (power, coins) = (rod.power, Player.coins);
        Gear.OnClickArrow(Gear.Arrow_Right!);
        Gear.Upgrade((InvenWorkshop)Gear.goDisplay[Rods]);
        Gear.OnClickArrow(Gear.Arrow_Right!);
        Settle();
        Assert.Equal((PackRod, 1, 1), (rod.id, rod.upgradeLevel, rod.curCount));
        Assert.True(rod.power > power && Player.coins < coins);

        Hub.ShowRechargeCoin();
        Wait(() => RechargePurchase.Instance!.IsActive);
        RechargePurchase.Instance!.PurchaseItemByBucks(new() { productID = 1, tabID = 2, payAmount = 100 });
        Hub.popup_control.SetPopup_KeyPressEvent("2_positive_btn");
        Settle();
        // Had the purchase been added to an older total, the price of the upgrade would be missing
        // here.
        Assert.Equal(coins - rod.upgradeBasePrice + 5000, Player.coins);
        CompareWithServer();
    }

    [Fact]
    public void Gear_brings_the_price_that_was_shown()
    {
        Sell(Lures, 301);
        Sell(Rods, PackRod);
        Sell(Rods, PackRod);
        // The pack brings several of this rod, and with the third sale the rod itself is gone.
        Sell(Rods, PackRod);
        Assert.False(Player.inventory.IsExistRod(PackRod));
        // the rod in use stays
        Choose(Rods, 101);
        Assert.True(((InvenWorkshop)Gear.goDisplay[Rods]).SellBtn.IsDisabled);
        var coins = Player.coins;
        // The handler is called although the button is disabled, so the sale of a rod in use has
        // to be refused behind the button as well.
        Gear.OnClickSell(null!);
        Living<SellEquipment_Panel>.One!.Sell.Pressed!(Living<SellEquipment_Panel>.One!.Sell.Object);
        Settle();
        Assert.Equal((coins, true), (Player.coins, Player.inventory.IsExistRod(101)));
        CompareWithServer();
    }

    /// <summary>The draw and the store open over the gear screen.</summary>
    [Fact]
    public void Gear_from_the_draw_and_the_store_is_there_on_the_way_back()
    {
        const int rod = 103;
        // Choose also finds gear that the player does not own, so the panel can be open on a rod
        // that is still missing.
        Choose(Rods, rod);
        var panel = (InvenWorkshop)Gear.goDisplay[Rods];
        Assert.False(panel.goExistGrp.ActiveSelf);
        GotchaUI.OpenGotchaUI(withOffer: false);
        Wait(() => GotchaUI.Instance is not null);
        // Added straight to the inventory while the other screen covers the panel. No tick passes
        // between closing that screen and the check, so the closing itself has to refresh the
        // panel; the same holds for the store below.
        Player.inventory.AddRodByID(rod, 1000, 1);
        GotchaUI.Instance!.CheckBackKey();
        Assert.True(panel.goExistGrp.ActiveSelf);

        Hub.ShowRechargeGear();
        Wait(() => RechargePurchase.Instance!.IsActive);
        Player.inventory.AddRodByID(rod, 1000, 1);
        Hub.RechargeClose();
        Assert.Equal("1 / 1", panel.labCount.Text);
    }

    [Fact]
    public void The_first_delivery_of_a_membership_comes_into_an_open_mailbox()
    {
        Hub.ShowRechargeBucks();
        Wait(() => RechargePurchase.Instance!.IsActive);
        Hub.firend_Manager.ShowInBox_Panel(true);
        var mail = Living<InBox>.One!.MailList;
        // Letters that were there already must be loaded before they are counted, or they would
        // pass for the delivery.
        Wait(() => mail.ItemCount > 0);
        var before = mail.ItemCount;
        Hub.BuyMembership(IAPManager.PID_KIND.PID_member7);
        // The membership brings two letters, and the open list takes them in without being opened
        // again.
        Wait(() => mail.ItemCount == before + 2);
    }

    [Fact]
    public void Who_claims_a_letter_goes_on_with_the_next_one()
    {
        Hub.firend_Manager.ShowInBox_Panel(true);
        var inbox = Living<InBox>.One!;
        Wait(() => inbox.MailList.ItemCount > 0);
        // Twelve copies of one letter fill the box. The list without its first is what remains
        // after a claim, and showing it must not move the scroll.
        var letters = Enumerable.Repeat(Net.result_Json_4010!.mailList[0], 12).ToList();
        inbox.ShowMail(letters);
        inbox.MailList.MoveRelative(new(0, 200));
        var place = inbox.MailList.ClipOffset;
        inbox.ShowMail(letters[1..]);
        Assert.Equal(place, inbox.MailList.ClipOffset);
    }

    [Fact]
    public void The_till_says_how_many_bucks_are_sold()
    {
        Hub.ShowRechargeBucks();
        Wait(() => RechargePurchase.Instance!.IsActive);
        PracticeWindow.Ask(new("com.quillory.zq_global_1200gem", "", 0, ""), static _ => { });
        // The expected text is made by GlobalData.Count as well, so the test does not depend on
        // the language.
        Assert.Equal(GlobalData.Count(1200, "Bucks"), Living<PracticeWindow>.One!.Object.Find("Name")!.Get<Label>()!.Text);
    }

    /// <summary>All that was in the box is the player's, and only then it is paid for on the screen.</summary>
    [Fact]
    public void A_tackle_box_brings_its_gear()
    {
        ShopInvenMgr.ShowFishingShop(4);
        Wait(() => ShopInvenMgr.Instance!.IsActive);
        var shop = Living<FishingShop>.One!;
        // The purchase goes by the card in front, which has to be the one for packageList[0].
        shop.Cards.JumpTo(0);
        var box = ShopInvenMgr.Instance!.packageList[0];
        var bucks = Player.bucks;
        shop.OnClickBuy(null!);
        Settle();
        Assert.Equal((bucks - box.bucks, true, true), (Player.bucks, Player.inventory.IsExistRod(box.rodID), Player.inventory.IsExistLine(box.lineID)));
        Assert.Equal(box.lureCount, Player.inventory.GetRemainLureCount(box.lureID));
        CompareWithServer();

        ShopInvenMgr.Instance.CloseAll();
        GameLoop.Step(2);
        Assert.Null(Living<FishingShop>.One);
    }

    /// <summary>What no screen sells today: a water, a size of the older tank, a tackle box by its price.</summary>
    [Fact]
    public void Whatever_is_offered_is_paid_and_there()
    {
        const int water = 102;
        Assert.False(Hub.IsMapOpened(water));
        Buy(() => Hub.popup_control.ShowMapOpen(water), RoadRules.BucksToOpen(water));
        Assert.True(Hub.IsMapOpened(water));

        Hub.popup_control.CreateUpgrade();
        var tank = Living<Upgrade_Panel>.One!;
        // The price is an argument and so is read before the tank grows; afterwards the entry
        // might be that of another size.
        Buy(() => tank.Object.Find("3_upgrade_btn")!.Get<Button>()!.Pressed!(tank.Object), Player.instantFishTankUp[0]);
        Assert.Equal(1, tank.Tank.level);

        Buy(() => ShopInvenMgr.Instance!.BuyTackleBox(0), 35);
        var box = ShopInvenMgr.Instance!.packageList[0];
        Assert.Equal((true, box.lureCount), (Player.inventory.IsExistRod(box.rodID), Player.inventory.GetRemainLureCount(box.lureID)));

        static void Buy(Action offer, int price)
        {
            // Taken before the offer opens, so a price charged twice, or already on opening, would
            // show.
            var bucks = Player.bucks;
            offer();
            Wait(() => Hub.popup_control.IsGeneralPopupShown);
            Hub.popup_control.SetPopup_KeyPressEvent("2_positive_btn");
            Settle();
            Assert.Equal(bucks - price, Player.bucks);
            CompareWithServer();
        }
    }

    /// <summary>What was earned outside the game comes with the server's total, what is bought costs it.</summary>
    [Fact]
    public void The_older_way_to_settle_bucks_ends_with_the_servers_total()
    {
        Hub.SetMessageGame("5000");
        Settle();
        CompareWithServer();
        var (bucks, level) = (Player.bucks, Player.inventory.GetRodDataFromID(PackRod)!.upgradeLevel);
        Hub.popup_control.SetBucksSync_TempValue(BucksRequest.Upgrade, 0, 0, PackRod, 1, 0, 0);
        // This call has no arguments: what is to be paid for must have been set down by the call
        // before.
        Hub.popup_control.SetBucksSync();
        Wait(() => Player.inventory.GetRodDataFromID(PackRod)!.upgradeLevel == level + 1);
        Settle();
        Assert.True(Player.bucks < bucks);
        CompareWithServer();
    }

    [Theory]
    [InlineData("En", "$4.99", "2,000")]
    [InlineData("Kr", "₩5,500", "2,000")]
    [InlineData("De", "4,99 €", "2.000")]
    [InlineData("Pt", "R$ 29,90", "2.000")]
    public void A_chosen_language_brings_its_money_and_its_numbers(string language, string price, string amount)
    {
        var before = GlobalData.AppLanguage;
        // The game wants the place of the language in langStrPath, not its name.
        Hub.ChangeLanuage(Array.IndexOf(GlobalData.langStrPath, language));
        GameLoop.Step(2);
        Assert.Equal((price, amount), (IAPManager.GetPrice(IAPManager.PID_KIND.PID_gem_200), GlobalData.Amount(2000)));
        // The language is static and would carry over into the tests that follow.
        GlobalData.AppLanguage = before;
    }

    static void Sell(int tab, int id)
    {
        Choose(tab, id);
        Gear.OnClickArrow(Gear.Arrow_Right!);
        Gear.OnClickSell(null!);
        var question = Living<SellEquipment_Panel>.One!;
        // Read with the game's own number format, because the thousands may be parted by a comma
        // or a dot. The price on the label has to be exactly what the sale brings.
        var coins = Player.coins + int.Parse(question.labSellPrice.Text, NumberStyles.AllowThousands, GlobalData.Numbers);
        GameLoop.Step(20);
        question.Sell.Pressed!(question.Sell.Object);
        Wait(() => question.goSellDone.ActiveSelf);
        Assert.Equal(coins, Player.coins);
        // The same button as for the sale, pressed again only after goSellDone has shown.
        question.Sell.Pressed!(question.Sell.Object);
        GameLoop.Step(2);
    }

    static void Choose(int tab, int id)
    {
        // Closed first, so that the screen opens anew on the wanted tab. The index is looked up
        // after that, among the cards of this tab.
        Gear.CloseShopInven();
        ShopInvenMgr.ShowMyInven(tab);
        Wait(() => ShopInvenMgr.Instance!.IsActive);
        Gear.Cards.JumpTo(Gear.goDisplay[tab].Cards.ToList().FindIndex(card => card.Id == id));
    }

    /// <summary>Looks at everything that opens until nothing does any more.</summary>
    static void Settle()
    {
        var patience = 5000;
        // Sixty quiet ticks in a row end the loop. After a reset the loop's own increment makes it
        // 1, so 59 more are needed. The limit of 5000 turns an endless chain of popups into a
        // failure that names the open panels.
        for (var quiet = 0; quiet < 60; quiet++)
        {
            Assert.True(patience-- > 0, $"never ends: {string.Join(", ", UiTree.OpenPanels.Select(panel => panel.Object))}");
            GameLoop.Step();
            // Ticks are simulated but the server answers in real time, so it needs a moment.
            Thread.Sleep(1);
            // The order matters: the last two press a popup's button or close a window and tell
            // whether they did. They are not reached while a request, a purchase or work on the
            // gear is under way.
            if (Hub.facebook_json.NetworkLocked || Hub.bPayCkech || Gear?.IsWorking == true || Hub.popup_control.SetPopupKeyEvent()
                || Living<GetItemUI>.One?.CheckBackKey() == true)
                quiet = 0;
        }
    }

    static void CompareWithServer()
    {
        var login = LogIn();
        // In the login answer SC holds the coins and coin holds the bucks.
        Assert.Equal((login.data.SC, login.data.coin), (Player.coins, Player.bucks));
    }
}
