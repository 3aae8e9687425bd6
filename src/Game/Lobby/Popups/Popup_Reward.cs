using System.Globalization;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Shows what the player has just received.</summary>
public sealed partial class Popup_Reward : Component
{
    const int Membership = 10, TwelfthKind = 12;

    /// <summary>By icon. Experience isn't a thing, and a membership's value names it.</summary>
    static readonly Dictionary<int, int> Ids = new()
    {
        [0] = PrizeIds.Coins, [1] = PrizeIds.Bucks, [3] = PrizeIds.ReelItem, [4] = PrizeIds.Pheromone, [5] = PrizeIds.LuckyItem,
        [6] = PrizeIds.Energy, [7] = PrizeIds.FriendPoints, [11] = PrizeIds.GotchaPoints,
    };

    public Label Title { get; set; } = null!;
    public Label ForYou { get; set; } = null!;
    public Label InMailbox { get; set; } = null!;
    public Label Value { get; set; } = null!;
    public Label Named { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public Button Collect { get; set; } = null!;

    public void Show(int icon, string value)
    {
        Icon.Name = $"reward_{icon}";
        Value.Text = icon == Membership ? string.Format(CultureInfo.InvariantCulture, Texts.GetConsumName(PrizeIds.Membership), value) : value;
        Named.Text = Ids.TryGetValue(icon, out var id) ? PrizeNames.Of(id) : "";
        Title.Text = Texts.GetPopup_Reward(0);
        ForYou.Text = Texts.GetPopup_Reward(1);
        InMailbox.Text = Texts.GetSpecialDaily(5);
        ForYou.Object.SetActive(SpecialPackageMgr.Instance is not { rewardAfterBuy: true });
        InMailbox.Object.SetActive(icon is Membership or TwelfthKind);
        Collect.Caption().Text = Texts.GetPopup_Reward(3);
        Collect.TakesInput = true;
        Collect.IsDisabled = false;
        Icon.Object.LocalScale = new(1);
        Object.SetActive(true);
    }

    /// <summary>The window stays until the reward has flown to its counter. Meanwhile it says that the press was heard.</summary>
    public void ShowCollected()
    {
        Collect.IsDisabled = true;
        Icon.Name = "icon/done";
        Tweens.Value(Icon.Object, 0.4f, 1, size => Icon.Object.LocalScale = new(size), new(0.25f, Ease: Eases.BackOut));
    }
}
