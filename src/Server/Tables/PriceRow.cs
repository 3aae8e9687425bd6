namespace Ostrelle.Server;

/// <summary>One line of the price table: what is sold, its price and its place in the shop.</summary>
public sealed record PriceRow(int ShopIndex, int Price, int Order);
