/*
 * Answers a request for the championship with the ComingSoon notice and does not take the back
 * key.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The weekly championship.</summary>
public sealed partial class ChampionShipPopup : Component, IBackKey
{
    public static ChampionShipPopup? Instance => Living<ChampionShipPopup>.One;
    public static void OpenChampionShip() => ComingSoon.Show();
    public bool CheckBackKey() => false;
}
