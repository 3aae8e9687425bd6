using System.Globalization;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Purchases for money: the store is paid first, then the server hears of it and hands out.</summary>
public sealed partial class VeskUI_Control
{
    const int UserCancelled = 54, PurchaseFailed = 41;
    const int PaidForCash = 8001, PaidForPackage = 8004, PaidForCashElsewhere = 8006, PaidForPackageElsewhere = 8007;

    string UnreportedKey => $"PAID_{GlobalData.Instance().userIndexID}";

    /// <summary>Bucks and memberships.</summary>
    public void BuyBucks(BucksShopData row) => Buy((IAPManager.PID_KIND)(row.productID - 1), purchase => Report(PaidForCash, new Json_8001
    {
        productID = row.productID, tabID = row.tabID, charge = row.payAmount, chargeStr = row.productName, today = VeskFacebook_Json.nowDateToInt(),
        chargeCode = purchase.Product.Id, receiptdata = purchase.Receipt, signdata = purchase.TransactionId,
        price = purchase.Product.Price.ToString(CultureInfo.InvariantCulture), currency = purchase.Product.Currency,
    }));

    public void BuyPackageShop(int pIndex, int price, IAPManager.PID_KIND product) => Buy(product, purchase => Report(PaidForPackage, new Json_8004
    {
        pIndex = pIndex, charge = price, chargeStr = PackageNames[product],
        chargeCode = purchase.Product.Id, receiptdata = purchase.Receipt, signdata = purchase.TransactionId,
        price = purchase.Product.Price.ToString(CultureInfo.InvariantCulture), currency = purchase.Product.Currency,
    }));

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

    /// <summary>What was paid before the game ended, and never answered. The server knows a payment that it has seen.</summary>
    public void ReportUnreportedPurchase()
    {
        if (Platform.EncryptedPreferences.GetText(UnreportedKey).Split(' ', 2) is not [var packet, var record])
            return;
        _ = int.TryParse(packet, CultureInfo.InvariantCulture, out var number);
        switch (number)
        {
            case PaidForCash: Report(PaidForCash, Json.Read<Json_8001>(record)); break;
            case PaidForPackage: Report(PaidForPackage, Json.Read<Json_8004>(record)); break;
            case PaidForCashElsewhere: Report(PaidForCashElsewhere, Json.Read<Json_8006>(record)); break;
            case PaidForPackageElsewhere: Report(PaidForPackageElsewhere, Json.Read<Json_8007>(record)); break;
        }
    }

    void Buy(IAPManager.PID_KIND product, Action<StorePurchase> bought) => Buy((done, lost) => IAPManager.BuyItem(product, done, lost), bought);

    /// <summary>One at a time, from the first question to the server's answer.</summary>
    void Buy(Action<Action<StorePurchase>, Action<string>> till, Action<StorePurchase> bought, Action<string>? failed = null)
    {
        if (bPayCkech)
            return;
        bPayCkech = true;
        till(bought, reason =>
        {
            bPayCkech = false;
            failed?.Invoke(reason);
            popup_control.ShowGeneralPopup(PopupType.OK, reason.Trim() == IStoreBilling.Cancelled ? UserCancelled : PurchaseFailed);
        });
    }

    void Report(int packet, ShortHeader record)
    {
        Platform.EncryptedPreferences.SetText(UnreportedKey, $"{packet} {Json.Write(record)}");
        Platform.EncryptedPreferences.Save();
        facebook_json.Send(new(packet, record)
        {
            Waits = true, OnNoReply = () => bPayCkech = false,
            Apply = reply =>
            {
                bPayCkech = false;
                Platform.EncryptedPreferences.SetText(UnreportedKey, "");
                if (packet is PaidForCash or PaidForCashElsewhere)
                    RechargePurchase.Instance!.PurchaseCashItemComplete(reply, (record as Json_8001)?.tabID ?? ((Json_8006)record).tabID);
                else
                    SpecialPackageMgr.Instance!.PurchasePackageComplete(reply);
            },
        });
    }
}
