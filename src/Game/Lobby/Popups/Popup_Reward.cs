/*
 * Fills the reward window and answers its button. Show sets every text and resets the button and
 * icon, because the same window is used again; the control's click handler then either hides it or
 * calls ShowCollected and hides it 1.5 seconds later.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Shows what the player has just received.</summary>
public sealed partial class Popup_Reward : Component
{
    public Label Title { get; set; } = null!;
    public Label ForYou { get; set; } = null!;
    public Label InMailbox { get; set; } = null!;
    public Label Value { get; set; } = null!;
    public Label Named { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public Button Collect { get; set; } = null!;

    /// <summary>A membership's value names it.</summary>
    public void Show(int prize, string value)
    {
        var isMembership = prize == PrizeIds.Membership;
        Icon.Name = RewardIconMgr.NameOf(prize);
        // For a membership the prize's name is a format that takes the value, so name and value
        // share this line and Named stays empty.
        Value.Text = isMembership ? string.Format(Texts.GetConsumName(prize), value) : value;
        Named.Text = isMembership ? "" : PrizeNames.Of(prize);
        Title.Text = Texts.GetPopup_Reward(0);
        ForYou.Text = Texts.GetPopup_Reward(1);
        InMailbox.Text = Texts.GetSpecialDaily(5);
        // Also true when there is no SpecialPackageMgr; the line is hidden just while a package
        // still has rewards to give.
        ForYou.Object.SetActive(SpecialPackageMgr.Instance is not { rewardAfterBuy: true });
        InMailbox.Object.SetActive(isMembership);
        Collect.Caption().Text = Texts.GetOK();
        // Undoes the last collecting: the click took the input away, and ShowCollected disabled
        // the button.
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
        // The done mark starts at 0.4 of its size and grows to full.
        Tweens.Value(Icon.Object, 0.4f, 1, size => Icon.Object.LocalScale = new(size), new(0.25f, Ease: Eases.BackOut));
    }
}
