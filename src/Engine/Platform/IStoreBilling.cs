namespace Ostrelle.Engine;

/// <summary>
/// Something sold for money: <c>PriceText</c> is what the player reads, <c>Price</c> and <c>Currency</c> what the server is told.
/// </summary>
public sealed record StoreProduct(string Id, string PriceText, decimal Price, string Currency);

public sealed record StorePurchase(StoreProduct Product, string TransactionId, string Receipt);

/// <summary>Sells products for money. Answers come on a later frame.</summary>
public interface IStoreBilling
{
    /// <summary>What the reason reads when the player said no.</summary>
    const string Cancelled = "UserCancelled";

    /// <summary>None until the store is open, or when it doesn't know the product.</summary>
    StoreProduct? Find(string id);

    void Open(IEnumerable<StoreProduct> products, Action<bool> opened);

    /// <summary>Exactly one of the two calls follows, also when the product can't be sold.</summary>
    void Buy(string id, Action<StorePurchase> bought, Action<string> failed);
}

/// <summary>A store without a till: the game's own window asks, and no money ever moves.</summary>
public sealed class PracticeStore : IStoreBilling
{
    readonly Dictionary<string, StoreProduct> products = [];

    /// <summary>Asks the player about the product and tells the answer.</summary>
    public Action<StoreProduct, Action<bool>>? Window { get; set; }

    public StoreProduct? Find(string id) => products.GetValueOrDefault(id);

    public void Open(IEnumerable<StoreProduct> products, Action<bool> opened) => Platform.Later(() =>
    {
        foreach (var product in products)
            this.products[product.Id] = product;
        opened(true);
    });

    public void Buy(string id, Action<StorePurchase> bought, Action<string> failed)
    {
        if (Find(id) is not { } product || Window == null)
        {
            Platform.Later(() => failed("ProductUnavailable"));
            return;
        }
        Window(product, agreed => Platform.Later(() =>
        {
            if (agreed)
                bought(new(product, Guid.NewGuid().ToString("N"), "practice"));
            else
                failed(IStoreBilling.Cancelled);
        }));
    }
}
