/*
 * Sells through the platform's store and turns each payment into the record the server gets. Buy
 * notes the index and hands the product to Hub.BuyInSecondStore, which calls back with the
 * payment. The callback stores transaction and receipt, then returns Goods or Package, both of
 * which read these static fields. The index runs through productIds, productName and productPrice
 * alike, so the three arrays must keep the same length and order.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A second store that sells the same things as the first, with products and receipts of its own.</summary>
public static class IapSample
{
    public enum BuyState { Wait = 0, Succ = 3, Fail = 4, Canel = 6, Error = 101 }

    public const string AppID = "OA00752901";

    const string Won = "KRW";
    /// <summary>
    /// Indexes 0 to 4 are bucks, 5 and 6 memberships, and 7 to 10 packages.
    /// </summary>
    const int FirstPackage = 7, BucksRows = 1, MembershipRows = 10, FirstMembership = 5;

    /// <summary>In the order of <see cref="IAPManager.PID_KIND"/>.</summary>
    public static readonly string[] productIds =
    [
        "0910075201", "0910075202", "0910075203", "0910075204", "0910075205", "0910075206", "0910075207", "0910075208", "0910075209", "0910075210", "0910075211",
    ];

    static readonly string[] productName =
    [
        "200 벅스", "400 벅스", "1200 벅스", "2000 벅스", "4000 벅스", "멤버십 30일", "멤버십 7일", "스페셜 패키지", "메가 패키지", "실속 패키지", "실속 패키지",
    ];

    static readonly int[] productPrice = [5500, 11000, 33000, 55000, 110000, 22000, 5500, 33000, 110000, 11000, 33000];

    static int m_iBuyIndex;
    static BuyState buyState;
    static string Txid = "", Receipt = "", ErrorMsg = "";

    public static BuyState GetPurchaseState() => buyState;
    public static string getErrorMsg() => ErrorMsg;
    public static string getBuyTxid() => Txid;
    public static string getBuyReceipt() => Receipt;
    public static string getBuyItemName() => productName[m_iBuyIndex];
    public static string getBuyItemID() => productIds[m_iBuyIndex];

    /// <summary>As the store says it; the usual one until it does.</summary>
    public static int GetItemPrice(int index) => Platform.Store.Find(productIds[index]) is { } product ? (int)product.Price : productPrice[index];

    /// <summary>It takes won everywhere.</summary>
    public static string GetPrice(int index) => $"₩{GlobalData.Amount(GetItemPrice(index))}";

    /// <summary>
    /// The price text falls back on productPrice for a product that the store does not know yet.
    /// </summary>
    public static void Open() => Platform.Store.Open(
        productIds.Select((id, i) => new StoreProduct(id, GetPrice(i), productPrice[i], Won)), static _ => { });

    public static void Buy(int index)
    {
        (m_iBuyIndex, buyState) = (index, BuyState.Wait);
        Hub.BuyInSecondStore(getBuyItemID(), purchase =>
        {
            (buyState, Txid, Receipt) = (BuyState.Succ, purchase.TransactionId, purchase.Receipt);
            // Transaction and receipt are set above because both builders read them. The type
            // returned also matters, as BuyInSecondStore picks the packet number by it.
            return index < FirstPackage ? Goods(purchase.Product) : Package(purchase.Product);
        }, reason => (buyState, ErrorMsg) = (reason.Trim() == IStoreBilling.Cancelled ? BuyState.Canel : BuyState.Fail, reason));
    }

    /// <summary>
    /// Clears the texts only; the state and the index of the last purchase stay.
    /// </summary>
    public static void ReleaseData() => Txid = Receipt = ErrorMsg = "";

    /// <summary>
    /// Index 0 gives productID 1 in the bucks rows, and index 5 gives productID 6 in the membership
    /// rows.
    /// </summary>
    static Json_8006 Goods(StoreProduct product) => new()
    {
        productID = m_iBuyIndex + 1, tabID = m_iBuyIndex < FirstMembership ? BucksRows : MembershipRows, charge = GetItemPrice(m_iBuyIndex),
        chargeCode = getBuyItemID(), chargeStr = getBuyItemName(), txid = Txid, appid = AppID, signdata = Receipt, today = VeskFacebook_Json.nowDateToInt(),
        currency = product.Currency, price = product.Price.ToString(),
    };

    /// <summary>
    /// Packages are counted from 1 on their own: index 7 becomes pIndex 1 and index 10 becomes 4.
    /// </summary>
    static Json_8007 Package(StoreProduct product) => new()
    {
        pIndex = m_iBuyIndex - FirstPackage + 1, charge = GetItemPrice(m_iBuyIndex),
        chargeCode = getBuyItemID(), chargeStr = getBuyItemName(), txid = Txid, appid = AppID, signdata = Receipt,
        currency = product.Currency, price = product.Price.ToString(),
    };
}
