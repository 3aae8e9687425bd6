/*
 * Carries out what the player does: finishing, selling and locking fish, taking gifts and buying
 * places. Each action sends a request through Act, changes the local data only once the reply is
 * there, and then has the screen refreshed. New money totals from sales and gifts are first set as
 * pending, while the money flies or a reward popup shows.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// What the player does with the fish. One thing at a time: a reply belongs to the fish that it was asked for.
public sealed partial class AquariumUI
{
    const int Bucks = 1;
    const float FlightTime = 1;

    /// <summary>
    /// The fish that the popup asks about, kept here because the popup's answer is only a yes or
    /// no.
    /// </summary>
    AquaSlotData? toFinish;

    /// <summary>Grown at once, for bucks.</summary>
    public void ClickQuickDone(AquaSlotData fish)
    {
        if (!CanPay(fish.QuickDonePrice))
            return;
        toFinish = fish;
        // Nothing to pay means nothing to ask, so the answer is taken as yes.
        if (fish.QuickDonePrice == 0)
            AfterReallyPopup(true);
        else
            Popups.OpenReallyPopup(Bucks, fish.QuickDonePrice, Texts.GetAqua(3), AfterReallyPopup);
    }

    public void AfterReallyPopup(bool bYes)
    {
        // The fish may have grown up by itself while the popup was open. Then no request is sent
        // and no bucks are spent.
        if (bYes && toFinish is { } fish && !fish.IsGrown)
            Act<Result_9003>(9003, new Json_9003 { position = fish.position }, reply =>
            {
                Player.Instance.bucks = reply.data.bucks;
                // With its end moved back to its start, the fish counts as grown at once. Growth
                // tests IsGrown before it divides, so the empty span does no harm.
                fish.end_time = fish.start_time;
            });
        toFinish = null;
    }

    public void ClickReward(AquaSlotData fish) => Act<Result_9004>(9004, new Json_9003 { position = fish.position }, reply =>
    {
        // A value above 0 makes both HasGift and WillHaveGift false, so the refresh that follows
        // hides the gift button.
        fish.b_reward = reply.data.b_reward;
        ShowReward(fish.b1_type == PrizeIds.Bucks, fish.b1_value, reply.data.SC, reply.data.bucks);
    });

    /// <summary>Sells it. Its money flies from the button to the counter.</summary>
    public void ClickDone(AquaSlotData fish, SceneObject button)
    {
        // Read at the click and not in the reply, by which time the row may have scrolled or show
        // another fish.
        var from = button.Position with { Z = 0 };
        Act<Result_9005>(9005, new Json_9003 { position = fish.position }, reply =>
        {
            own.aqua_list.Remove(fish);
            // The detail has to close before Act refreshes, or it would draw the fish that was
            // just sold. Here the money shows in a popup instead of flying.
            if (mAquaDetail.Object.ActiveSelf)
            {
                BackFromDetail();
                ShowReward(fish.IsRare, fish.Price, reply.data.SC, reply.data.bucks);
                return;
            }
            LetMoneyFly(from, !fish.IsRare, fish.IsRare, reply.data.SC, reply.data.bucks);
        });
    }

    void LetMoneyFly(Vector3 from, bool hasCoins, bool hasBucks, int coins, int bucks)
    {
        // The totals wait as pending while the money flies, and are changed over after FlightTime.
        Player.Instance.SetPendingMoney(coins, bucks);
        if (hasCoins)
            Hub.VFX_GetReward_Coin.ShowEffect(from);
        if (hasBucks)
            Hub.VFX_GetReward_Bucks.ShowEffect(from);
        After(FlightTime, Popups.ChangeTempPlayerCoinsBucks);
    }

    /// <param name="opened">Called when the player has the new place.</param>
    public void ClickOpenSlot(Action? opened = null)
    {
        // CanPay tells the player itself when bucks are short, so there is nothing more to do
        // here.
        if (CanPay(GetOpenPrice(NextSlot)))
            Act<Result_9006>(9006, new Json_9003 { position = NextSlot }, reply =>
            {
                Player.Instance.bucks = reply.data.bucks;
                // Raised before the callback, so that it already finds the new place. The screen
                // is refreshed only after it.
                own.aquaMax++;
                opened?.Invoke();
            });
    }

    /// <summary>A locked fish isn't sold by mistake.</summary>
    public void ClickLockSlot(AquaSlotData fish) =>
        Act<Result_9007>(9007, new Json_9007 { position = fish.position, f_lock = 1 - fish.f_lock }, reply => fish.f_lock = reply.data.f_lock);

    public void OnClickAllSell(SceneObject button) => Popups.OpenSellAquaPopup(CheckAllSellPrice(), CheckAllSellPriceGem());

    /// <param name="from">Where the money flies from.</param>
    public void SellAllFish(Vector3 from) => Act<Result_9015>(9015, new GameJsonDataHeader(), reply =>
    {
        // This has to come before the fish are removed: both sums are taken from own.aqua_list and
        // would no longer count the fish just sold.
        LetMoneyFly(from, CheckAllSellPrice() > 0, CheckAllSellPriceGem() > 0, reply.data.SC, reply.data.bucks);
        // The reply lists the fish that are left, and whatever has no matching position in it
        // goes.
        own.aqua_list.RemoveAll(fish => !reply.data.aqua_list.Exists(left => left.position == fish.position));
    });

    /// <summary>Coins for the common ones, bucks for the rare ones.</summary>
    int CheckAllSellPrice() => SellPrice(isRare: false);
    int CheckAllSellPriceGem() => SellPrice(isRare: true);
    /// <summary>
    /// Growing and locked fish don't count. With common fish at 100 and 250 and a locked one at
    /// 400, the coins come to 350.
    /// </summary>
    int SellPrice(bool isRare) => own.aqua_list.Where(fish => fish.CanBeSold && fish.IsRare == isRare).Sum(static fish => fish.Price);

    /// <summary>
    /// The first callback applies the reply and the second handles failure. Both refresh, so the
    /// screen shows the local data either way.
    /// </summary>
    void Act<T>(int packet, ShortHeader request, Action<T> apply) where T : Result_JsonBase => Server.Ask(this, packet, request, reply =>
    {
        apply(reply.Read<T>());
        Refresh();
    }, reply =>
    {
        if (reply is not null)
            Popups.ShowFailed();
        Refresh();
    });

    static bool CanPay(int bucks)
    {
        // Having just the price is enough: 10 bucks pay for 10, and a price of 0 passes with none.
        if (Player.Instance.bucks < bucks)
            Popups.ShowGeneralPopup(PopupType.YesNo, MessageBook.BucksShort);
        return Player.Instance.bucks >= bucks;
    }

    /// <summary>The new totals show when the popup closes.</summary>
    static void ShowReward(bool isBucks, int value, int coins, int bucks)
    {
        Player.Instance.SetPendingMoney(coins, bucks);
        Popups.ShowRewardPopup(isBucks ? PrizeIds.Bucks : PrizeIds.Coins, value);
    }
}
