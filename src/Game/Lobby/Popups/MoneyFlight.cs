namespace Ostrelle.Game;

/// <summary>What flies when the player has read a message: out of the button when it was paid, to its counter when it was got.</summary>
public enum MoneyFlight { None, CoinsPaid, BucksPaid, CoinsGot, BucksGot, EnergyGot }
