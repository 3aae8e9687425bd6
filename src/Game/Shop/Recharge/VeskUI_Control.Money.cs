/*
 * Takes purchases for money from the store's payment to the server's answer. Each way in ends in
 * the private Buy, which sets bPayCkech and starts the payment; a paid purchase becomes a record
 * that Report first saves and then sends. The record leaves the disk only when a reply comes, and
 * ReportUnreportedPurchase sends what is left over. The reply then goes to the store or to the
 * special packages, depending on the packet.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Purchases for money: the store is paid first, then the server hears of it and hands out.</summary>
public sealed partial class VeskUI_Control
{
    /// <summary>
    /// The number is also the first word of each saved line and decides how that line is read back,
    /// so changing one affects records already on disk.
    /// </summary>
    const int PaidForCash = 8001, PaidForPackage = 8004, PaidForCashElsewhere = 8006, PaidForPackageElsewhere = 8007;

    /// <summary>Packet and record of each, a line for one.</summary>
    internal static string[] Unreported
    {
        // An empty text gives an empty array and not one empty line. A record has to fit on one
        // line, because the line break separates them.
        get => Platform.EncryptedPreferences.GetText(UnreportedKey).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        set
        {
            Platform.EncryptedPreferences.SetText(UnreportedKey, string.Join('\n', value));
            Platform.EncryptedPreferences.Save();
        }
    }

    /// <summary>
    /// The key holds the player's index, so payments of two accounts on one device are kept apart.
    /// The index has to be known before Unreported is used.
    /// </summary>
    static string UnreportedKey => $"PAID_{GlobalData.Instance().userIndexID}";

    /// <summary>Bucks and memberships.</summary>
    public void BuyBucks(BucksShopData row) => Buy((IAPManager.PID_KIND)(row.productID - 1), purchase => SendBuyCompleteCashItem(row, purchase));

    public void BuyMembership(IAPManager.PID_KIND product)
    {
        // Without a membership row, as before the first list, nothing is bought.
        if (RechargePurchase.Instance!.GetMembershipData(product) is { } row)
            BuyBucks(row);
    }

    public void BuyPackageShop(int pIndex, int price, IAPManager.PID_KIND product) =>
        Buy(product, purchase => SendBuyCompleteSpecialPackage(pIndex, price, product, purchase));

    /// <summary>
    /// Here signdata carries the transaction ID and receiptdata the receipt; the records of the
    /// second store put the receipt in signdata.
    /// </summary>
    void SendBuyCompleteCashItem(BucksShopData row, StorePurchase purchase) => Report(PaidForCash, new Json_8001
    {
        productID = row.productID, tabID = row.tabID, charge = row.payAmount, chargeStr = row.productName, today = VeskFacebook_Json.nowDateToInt(),
        chargeCode = purchase.Product.Id, receiptdata = purchase.Receipt, signdata = purchase.TransactionId,
        price = purchase.Product.Price.ToString(), currency = purchase.Product.Currency,
    });

    void SendBuyCompleteSpecialPackage(int pIndex, int price, IAPManager.PID_KIND product, StorePurchase purchase) => Report(PaidForPackage, new Json_8004
    {
        pIndex = pIndex, charge = price, chargeStr = PackageNames[product],
        chargeCode = purchase.Product.Id, receiptdata = purchase.Receipt, signdata = purchase.TransactionId,
        price = purchase.Product.Price.ToString(), currency = purchase.Product.Currency,
    });

    /// <summary>
    /// Each product given to BuyPackageShop needs an entry, because a missing key throws, and the
    /// name is looked up only after the payment.
    /// </summary>
    static readonly Dictionary<IAPManager.PID_KIND, string> PackageNames = new()
    {
        [IAPManager.PID_KIND.PID_specialpack] = "special_package", [IAPManager.PID_KIND.PID_megapack] = "mega_package",
        [IAPManager.PID_KIND.PID_itempack1] = "itemp_package_11000", [IAPManager.PID_KIND.PID_itempack2] = "itemp_package_33000",
        [IAPManager.PID_KIND.PID_wowpack] = "itemp_package_1100",
    };

    /// <param name="bought">Writes the report for the server: <see cref="Json_8006"/> or <see cref="Json_8007"/>.</param>
    public void BuyInSecondStore(string product, Func<StorePurchase, GameJsonDataHeader> bought, Action<string> failed) => Buy(
        (done, lost) => Platform.Store.Buy(product, done, lost),
        purchase =>
        {
            var report = bought(purchase);
            Report(report is Json_8006 ? PaidForCashElsewhere : PaidForPackageElsewhere, report);
        },
        failed);

    /// <summary>What was paid and never answered. The server knows a payment that it has seen.</summary>
    public void ReportUnreportedPurchase()
    {
        // The flag is tested once, before the loop, so all saved records go out although the first
        // Report sets it. The loop runs over its own array, which replies do not change.
        if (!bPayCkech)
            foreach (var paid in Unreported)
                Report(paid);
    }

    void Buy(IAPManager.PID_KIND product, Action<StorePurchase> bought) => Buy((done, lost) => IAPManager.BuyItem(product, done, lost), bought);

    /// <summary>One at a time, from the first question to the server's answer.</summary>
    void Buy(Action<Action<StorePurchase>, Action<string>> till, Action<StorePurchase> bought, Action<string>? failed = null)
    {
        // A second purchase is dropped without a word: neither callback is called.
        if (bPayCkech)
            return;
        // After a payment the flag stays set until Report gets its answer; only a failed payment
        // clears it here, through PurchaseFail.
        bPayCkech = true;
        till(bought, reason =>
        {
            failed?.Invoke(reason);
            PurchaseFail(reason);
        });
    }

    void PurchaseFail(string errMsg)
    {
        bPayCkech = false;
        popup_control.ShowGeneralPopup(PopupType.OK, errMsg.Trim() == IStoreBilling.Cancelled ? MessageBook.PurchaseCancelled : MessageBook.PurchaseFailed);
    }

    /// <summary>Kept on disk until the server has answered.</summary>
    void Report(int packet, ShortHeader record)
    {
        var paid = $"{packet} {Json.Write(record)}";
        // Saved before it is sent, so a payment survives if the game ends before the reply.
        Unreported = [.. Unreported, paid];
        Report(paid);
    }

    void Report(string paid)
    {
        // Only the first space separates, since the JSON may hold more: "8001 {...}" gives packet
        // 8001 and the text from index 5.
        var space = paid.IndexOf(' ');
        var packet = int.Parse(paid.AsSpan(0, space));
        var text = paid[(space + 1)..];
        // The record is read back from the text, so a new report and a saved one take the same
        // path.
        ShortHeader record = packet switch
        {
            PaidForCash => Json.Read<Json_8001>(text),
            PaidForPackage => Json.Read<Json_8004>(text),
            PaidForCashElsewhere => Json.Read<Json_8006>(text),
            _ => Json.Read<Json_8007>(text),
        };
        bPayCkech = true;
        // Without a reply only the flag is cleared and the record stays saved for the next try.
        facebook_json.Send(new(packet, record)
        {
            OnNoReply = () => bPayCkech = false,
            Apply = reply =>
            {
                bPayCkech = false;
                // Any reply removes the record, a refusal too, and it does so before the result is
                // shown. Records are matched by their whole text.
                Unreported = [.. Unreported.Where(other => other != paid)];
                // The tab is taken from the saved text, so this also works for a payment from an
                // earlier run.
                if (packet is PaidForCash or PaidForCashElsewhere)
                    RechargePurchase.Instance!.PurchaseCashItemComplete(reply, JsonTree.Parse(text).Int("tabID"));
                else
                    SpecialPackageMgr.Instance!.PurchasePackageComplete(reply);
            },
        });
    }
}
