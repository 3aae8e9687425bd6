/*
 * Shows one rod or line for sale in the gear shop and buys it for shells. Build makes the card and
 * ends with ShowInfo, which fills in everything that changes with a purchase. A tap sends the
 * order; on success Take writes the server's figures into the player, the offer and the inventory,
 * and ShowInfo then draws them with a moving bar. The card keeps no copy of the gear's state but
 * looks it up through Gear each time.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>An offer of the gear shop: each one bought is a spare copy, the first one the piece itself.</summary>
public sealed class ShopItemGears : Component
{
    const float BarTime = 0.4f, BarDelay = 0.1f;

    int place, limit;
    GearItem offer = null!;
    Label labCount = null!, labBuyCount = null!;
    ProgressBar countBar = null!;
    Button buy = null!;

    static Player Player => Player.Instance;

    /// <summary>
    /// Rods and lines share one range of IDs, split at FirstLine: below it are rods, from it on
    /// lines.
    /// </summary>
    bool IsRod => offer.eIndex < GearRules.FirstLine;
    /// <summary>
    /// The inventory has to know the ID, even for a piece not yet owned, because the card reads
    /// name, level and count from it.
    /// </summary>
    GearData Gear => IsRod ? Player.inventory.GetRodDataFromID(offer.eIndex)! : Player.inventory.GetLineDataFromID(offer.eIndex)!;

    public static void Build(SceneObject parent, int place, GearItem offer, int limit, (float, float) at)
    {
        var card = parent.Sprite($"Gear_{offer.eIndex}", "card", at, 588, 184).Object;
        var item = card.Add<ShopItemGears>();
        (item.place, item.offer, item.limit) = (place, offer, limit);
        item.BuildGear(card);
        card.Label("labAmountTxt", Texts.GetSpareCopies(), (-88, -58), TextStyles.Soft with { Size = 16 }, 110, align: TextAlign.Left);
        item.countBar = card.Bar("countBar", (62, -58), 64, 11, "leaf", "bar/sand");
        item.labCount = card.Label("labCount", "", (102, -58), TextStyles.Value with { Size = 16 }, 50, align: TextAlign.Left);
        item.buy = card.Button("220_btn_gear", "", (216, -22), ButtonSkins.Violet, 136, 58, "icon/gotcha");
        item.buy.Pressed = item.OnClickBuy;
        item.labBuyCount = card.Label("labBuyCount", "", (216, -68), TextStyles.Soft with { Size = 16 }, 130);
        // Has to come last, since it writes to the bar, labels and button made above. The bar is
        // set at once, without motion.
        item.ShowInfo(false);
    }

    void BuildGear(SceneObject card)
    {
        var (name, stars) = Gear is RodData rod ? (rod.RodName_lang, rod.RodGrade) : (((LineData)Gear).LineName_lang, ((LineData)Gear).LineGrade);
        card.Sprite("Water", IsRod ? "showcase/sea" : "showcase/grape", (-192, 0), 180, 164);
        GearCard.ShowGear(card, offer.eIndex, Gear.abPrefabPath, (-192, 0), 170, 154);
        card.Label("labName", name, (-88, 62), TextStyles.Head with { Size = 24 }, 208, align: TextAlign.Left);
        card.Stars("sprStar", (200, 62), 26).Show(stars);
        var stat = StatLine.Build(card, "Stat", IsRod ? "icon/flame" : "icon/shield", IsRod ? static texts => texts.GetPower() : static texts => texts.GetTension(), (20, 4), 220);
        // The offer is shown beside the equipped piece, which counts as 0 when there is none, and
        // with its own value at maxLevel - 1.
        if (Gear is RodData chosen)
            stat.Show(chosen.power, Player.GetEquippedRodData()?.power ?? 0, chosen.getPowerByLevel(chosen.maxLevel - 1));
        else if (Gear is LineData line)
            stat.Show((int)line.tension, (int)(Player.GetEquippedLineData()?.tension ?? 0), line.getTensionByLevel(line.maxLevel - 1));
    }

    void ShowInfo(bool isBarAni)
    {
        var need = GearData.GetNextCount(Gear.upgradeLevel);
        // The cast keeps the fraction: 3 copies of 10 fill 0.3, where whole numbers would give 0.
        // A piece not owned has an empty bar.
        var fill = Gear.IsOwned ? (float)Gear.curCount / need : 0;
        labCount.Text = Gear.IsOwned ? $"{Gear.curCount} / {need}" : "0";
        if (isBarAni)
            Tweens.Value(countBar.Object, countBar.Value, fill, value => countBar.Value = value, new(BarTime, BarDelay));
        else
            countBar.Value = fill;
        var isComplete = Gear.IsOwned && Gear.IsFullyUpgraded;
        var isSoldOut = offer.buy_count >= limit;
        // Either reason locks the button and hides its icon. If both hold, the caption names the
        // full upgrade and not the sold out offer.
        buy.IsDisabled = isComplete || isSoldOut;
        buy.Caption().Icon.Name = buy.IsDisabled ? "" : "icon/gotcha";
        buy.Caption().Text = isComplete ? Texts.GetStore_Equip(18) : isSoldOut ? Texts.GetSoldOut() : $"{offer.price}";
        // Shows which copy the next purchase would be. With a limit of 3, none bought reads 1 / 3,
        // two bought 3 / 3, and three bought still 3 / 3.
        labBuyCount.Text = $"{Math.Min(offer.buy_count + 1, limit)} / {limit}";
    }

    /// <summary>
    /// Too few shells are noticed here without asking the server, which can still answer TooPoor.
    /// The server counts places from 1, so place 0 is sent as 1.
    /// </summary>
    void OnClickBuy(SceneObject button)
    {
        if (Player.GotchaPoint < offer.price)
            Popups.ShowGeneralPopup(PopupType.OK, MessageBook.ShellsShort);
        else
            Server.Send(new(5024, new Json_5024 { bType = place + 1 }) { Locks = true, Apply = OnReceiveBuyResult });
    }

    void OnReceiveBuyResult(Reply reply)
    {
        switch (reply.Code)
        {
            case 1:
                Take(reply.Read<Result_5024>().data);
                // Take has already changed the data, but the card is redrawn only when the popup
                // returns. The card may be gone by then, hence the check with Alive.
                Popups.ShowPopupWithReturn(PopupType.OK, MessageBook.Bought, _ => this.Alive()?.ShowInfo(true));
                break;
            case Json_5024.TooPoor:
                Popups.ShowGeneralPopup(PopupType.OK, MessageBook.ShellsShort);
                break;
            case Json_5024.SoldOut:
                Popups.ShowGeneralPopup(PopupType.OK, Texts.GetStore_Equip(39).Replace("#", $"{limit}"));
                break;
            case Json_5024.Changed:
                // The offers on screen no longer hold, so the gear shop is loaded again once the
                // player has answered the popup.
                Popups.ShowPopupWithReturn(PopupType.OK, Texts.GetStore_Equip(40), static _ => RechargePurchase.Instance!.RefreshGearShop(RechargePurchase.GearTab));
                break;
            default:
                Popups.ShowFailed();
                break;
        }
    }

    /// <summary>
    /// The server's totals replace the local ones instead of being added up. The offer is changed
    /// in place, so ShowInfo finds the new count and price in it.
    /// </summary>
    void Take(Result_5024.Result_5024_Inner bought)
    {
        Player.GotchaPoint = bought.myCoin;
        (offer.buy_count, offer.price) = (bought.myBuyCount, bought.equipPrice);
        if (IsRod)
            Player.inventory.AddRodByID(offer.eIndex, bought.equipIndex, 1);
        else
            Player.inventory.AddLineByID(offer.eIndex, bought.equipIndex, 1);
    }
}
