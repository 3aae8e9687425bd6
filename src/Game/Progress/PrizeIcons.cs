using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What stages and maps pay, by the number that the server gives to each kind.</summary>
static class PrizeIcons
{
    public const int NewMap = 7;

    /// <summary>Shows kind and amount, or hides the place when there is nothing to show.</summary>
    /// <param name="sign">Before the amount.</param>
    public static void Show(IconText place, int kind, int amount, string sign = "")
    {
        var prize = PrizeIds.OfQuest(kind);
        place.Object.Parent!.SetActive(prize > 0);
        if (prize > 0)
            (place.Icon.Name, place.Text) = (RewardIconMgr.NameOf(prize), sign + GlobalData.Amount(amount));
    }
}
