/*
 * Ties a price and a place in order to a shop index.
 */
namespace Ostrelle.Server;

public sealed record PriceRow(int ShopIndex, int Price, int Order);
