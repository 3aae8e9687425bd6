namespace Ostrelle.Server;

/// <summary>One line of the price table: bonus, price and place in the shop.</summary>
public sealed record PriceRow(int ShopIndex, int Price, int Order);
