/*
 * Adds a special present's name, id and count to an AttendItem cell, whose object it shares, and
 * leaves the stamp to that cell. SpecialDaily reads the three values when the cell is pressed.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A day of the special presents, with the present's name.</summary>
public sealed class SpecialDailyItem : Component
{
    AttendItem day = null!;

    public string Name { get; private set; } = "";
    public int RewardID { get; private set; }
    public int Count { get; private set; }

    public static SpecialDailyItem Build(SceneObject window, int number, (float, float) at, (float Width, float Height) size, int reward, int count, string name)
    {
        var cell = AttendItem.Build(window, number, at, size, 76);
        cell.Reward.SetIcon(reward, count);
        var item = cell.Object.Add<SpecialDailyItem>();
        (item.day, item.RewardID, item.Count, item.Name) = (cell, reward, count, name);
        // Measured from the lower edge: in a cell 180 high the name stands at -72.
        cell.Object.Label("rewardName", name, (0, -size.Height / 2 + 18), TextStyles.Soft with { Size = 15 }, size.Width - 14);
        return item;
    }

    /// <summary>Today's stamp comes down.</summary>
    public void EnableChecker(Action landed)
    {
        // Set before the tween starts, so that the landing cannot pass unheard.
        day.Landing.Finished = landed;
        day.CheckItem(true, true);
    }

    public void SetAlreadyChecker(bool isStamped) => day.CheckItem(isStamped, false);
}
