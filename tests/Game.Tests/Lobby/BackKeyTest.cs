/*
 * Opens windows over one another and then presses the back key until none of them is left. Before
 * each opening the test stores the panels that are open, and after each press the open panels must
 * be that very set again. Until runs the game loop in between, since windows need several frames
 * to come and go.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The back key closes what lies on top, whoever opened it and in whatever order, and nothing else.</summary>
public sealed class BackKeyTest : NetTest
{
    public BackKeyTest()
    {
        StartServer();
        StartGame();
        // the login would cover the screen until the lobby stands
        Objects.DestroyNow(Living<FaceBookID_Login_UI>.One?.Object);
        Hub.blockPanel.SetActive(false);
        ShopInvenMgr.Instance!.shopInven = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/prefabs/ShopItem/", "Shop_Inven_new").Get<ShopInven>();
    }

    public static TheoryData<string, Action[]> Stacks => new()
    {
        { "store over gear, club over store", [() => ShopInvenMgr.ShowMyInven(0), () => Hub.ShowRechargeBucks(), () => Hub.popup_control.OpenMembershipPopup()] },
        { "gear over store", [() => Hub.ShowRechargeCoin(), () => ShopInvenMgr.ShowMyInven(1)] },
        { "store over ranking and its rules", [ChampionShipPopup.OpenChampionShip, () => Hub.ShowRechargeEnergy()] },
        { "message over draw over friends", [Friend_Panel.OpenFriendPanel, () => GotchaUI.OpenGotchaUI(false), () => Hub.popup_control.ShowGeneralPopup(PopupType.YesNo, 81)] },
        { "missions over settings over aquarium", [AquariumUI.OpenAquarium, () => Hub.popup_control.ShowSetting(), () => Hub.mDailyMissionEvent.ShowDailyMission()] },
        { "an older shop over packs over presents", [() => SpecialDaily.Open(3), PackWindow.Open, () => ShopInvenMgr.ShowFishingShop(0), () => Hub.popup_control.CreateUpgrade()] },
        { "store over items over a new level", [() => Hub.popup_control.ShowQuestRankUP(), BuyItemWindow.ShowBuyItemWindow, () => Hub.ShowRechargeBucks()] },
    };

    /// <summary>
    /// The cases hold delegates, which cannot be serialized for discovery, so they are listed only
    /// when the test runs.
    /// </summary>
    [Theory, MemberData(nameof(Stacks), DisableDiscoveryEnumeration = true)]
    public void It_closes_what_lies_on_top(string _, Action[] open)
    {
        Stack<Panel[]> before = [];
        foreach (var opens in open)
        {
            before.Push([.. UiTree.OpenPanels]);
            opens();
            // A window counts as open when there are more panels than before and the block panel
            // is gone, so the next step does not meet it half open.
            Until(() => UiTree.OpenPanels.Count > before.Peek().Length && !Hub.blockPanel.ActiveSelf);
        }
        while (before.TryPop(out var beneath))
        {
            Assert.True(BackKey.Press());
            Until(() => UiTree.OpenPanels.Count <= beneath.Length);
            // Sets are compared, so the panels' order in the tree does not matter, but closing a
            // wrong one fails even if the count is right.
            Assert.Equal(beneath.ToHashSet(), UiTree.OpenPanels.ToHashSet());
        }
        Assert.False(BackKey.Press());
    }

    static void Until(Func<bool> isSo)
    {
        // Each try steps one frame and sleeps a millisecond, which gives the server's answers real
        // time to arrive. After 2000 tries the test fails and names the open panels.
        for (var patience = 0; !isSo(); patience++)
        {
            Assert.True(patience < 2000, $"open: {string.Join(", ", UiTree.OpenPanels.Select(panel => panel.Object))}");
            GameLoop.Step();
            Thread.Sleep(1);
        }
        // Two more seconds of frames bring out a panel that still opens or closes late.
        GameLoop.Step(2 * GameTime.TicksPerSecond);
    }
}
