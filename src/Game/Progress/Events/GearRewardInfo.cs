/*
 * Opens a small window with the card of one rod or line, built hidden and filled anew by
 * SetReward.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Shows a rod or a line that can be won.</summary>
public sealed class GearRewardInfo : Component
{
    SceneObject holder = null!;

    public static GearRewardInfo Build(SceneObject parent)
    {
        var window = Ui.PlainWindow("GearRewardInfo", 420, 470);
        window.SetParent(parent);
        var info = window.Add<GearRewardInfo>();
        info.holder = window.Group("Card");
        window.CloseButton("2_close_gear_btn", info.OnClickClose);
        window.SetActive(false);
        return info;
    }

    /// <summary>
    /// Looks the id up among the rods first, then the lines; an id known to neither leaves the
    /// window as it was.
    /// </summary>
    public void SetReward(int itemID)
    {
        var gear = Player.Instance.inventory;
        var card = gear.GetRodDataFromID(itemID) is { } rod ? GearCard.Of(rod)
            : gear.GetLineDataFromID(itemID) is { } line ? GearCard.Of(line)
            : null;
        if (card is null)
            return;
        // The holder is kept between showings, so the last card is removed before the next is
        // built.
        Objects.ClearChild(holder);
        card.Build(holder, 0);
        Object.SetActive(true);
    }

    public void OnClickClose(SceneObject button) => Close();

    /// <summary>False when it wasn't open.</summary>
    public bool Close() => Object.Close();
}
