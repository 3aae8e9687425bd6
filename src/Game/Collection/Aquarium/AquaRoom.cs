namespace Ostrelle.Game;

/// <summary>Room for another fish in the aquarium: there is some, the next place can be bought, or all are bought and taken.</summary>
public enum AquaRoom { Free, ForSale, None }
