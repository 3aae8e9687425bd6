using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What is sold for money, and at which price. Rows of the store name a product by its place here plus one.</summary>
public static class IAPManager
{
    const string Prefix = "com.quillory.zq_global_";

    public enum PID_KIND
    {
        PID_gem_200, PID_gem_400, PID_gem_1200, PID_gem_2000, PID_gem_4000, PID_member30, PID_member7,
        PID_specialpack, PID_megapack, PID_itempack1, PID_itempack2, PID_wowpack,
    }

    static readonly StoreProduct[] Products =
    [
        Product("200gem", 5500), Product("400gem", 11000), Product("1200gem", 33000), Product("2000gem", 55000), Product("4000gem", 110000),
        Product("member30", 22000), Product("member7", 5500),
        Product("specialpack", 33000), Product("megapack", 110000), Product("itempack1", 11000), Product("itempack2", 33000), Product("wowpack", 1100),
    ];

    public static void InitIAP()
    {
        if (Platform.Store is PracticeStore practice)
            practice.Window = PracticeWindow.Ask;
        InitializePurchasing();
        IapSample.Open();
    }

    /// <summary>The practice store has no prices of its own; a real one would put its own in their place.</summary>
    public static void InitializePurchasing() => Platform.Store.Open([.. Products.Select(InLanguage)], static _ => { });

    /// <summary>As the store writes it for this player; a usual one until the store is open.</summary>
    public static string GetPrice(PID_KIND pid) => (Platform.Store.Find(Products[(int)pid].Id) ?? Products[(int)pid]).PriceText;

    /// <summary>Exactly one of the two calls follows.</summary>
    public static void BuyItem(PID_KIND pid, Action<StorePurchase> bought, Action<string> failed) => Platform.Store.Buy(Products[(int)pid].Id, bought, failed);

    /// <summary>-1 for what isn't sold here.</summary>
    public static int PlaceOf(StoreProduct product) =>
        Math.Max(Array.FindIndex(Products, known => known.Id == product.Id), Array.IndexOf(IapSample.productIds, product.Id));

    static StoreProduct Product(string name, int price) => new(Prefix + name, $"₩{price}", price, "KRW");

    static StoreProduct InLanguage(StoreProduct product)
    {
        var (text, price, currency) = PriceList.InLanguage((int)product.Price);
        return product with { PriceText = text, Price = price, Currency = currency };
    }
}
