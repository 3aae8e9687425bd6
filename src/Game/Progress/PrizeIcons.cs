namespace Ostrelle.Game;

/// <summary>What stages, maps and star missions pay, by the number that the server gives to each kind.</summary>
static class PrizeIcons
{
    public const int NewMap = 7;
    static readonly string[] Icons = ["icon/coin", "icon/bucks", "icon/gotcha", "icon/energy"];

    public static bool IsItem(int kind) => kind >= 0 && kind < Icons.Length;

    /// <summary>Shows kind and amount, or hides the place when there is nothing to show.</summary>
    public static void Show(IconText place, int kind, string amount)
    {
        place.Object.Parent!.SetActive(IsItem(kind));
        if (!IsItem(kind))
            return;
        place.Icon.Name = Icons[kind];
        place.Text = amount;
    }
}
