/*
 * Builds one day's cell, with its date, present and stamp, and switches it between open, stamped,
 * and stamped with the stamp coming down. Build makes the parts, and CheckItem then sets the look.
 * Windows with different cell sizes share it, so positions follow from the size and icon given.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>One day of the attendance: its present, and the stamp.</summary>
public sealed class AttendItem : Component
{
    public SceneObject goCheck { get; set; } = null!;
    public RewardIconMgr Reward { get; set; } = null!;

    /// <summary>Pale once it has been taken.</summary>
    public Sprite Present => Reward.Icon;
    public TweenScale Landing { get; set; } = null!;
    public TweenAlpha Fading { get; set; } = null!;

    public static AttendItem Build(SceneObject window, int day, (float, float) at, (float Width, float Height) size, float iconSize)
    {
        var cell = window.Sprite($"Day_{day}", "card", at, size.Width, size.Height).Object;
        var item = cell.Add<AttendItem>();
        cell.Label("labDateCount", Texts.GetSpecialDaily(1).Replace("{0}", $"{day}"), (0, size.Height / 2 - 23), TextStyles.Body, size.Width - 16);
        item.Reward = RewardIconMgr.Build(cell, "rewardMgr", (0, size.Height / 2 - 91), iconSize);
        // Reward must be set before this, as Present reads its icon. The stamp grows with the
        // icon: at 76 it is about 50 large and 18 off the centre.
        var stamp = item.Reward.Object.Icon("goCheck", "icon/done", (0.24f * iconSize, item.Present.Object.LocalPosition.Y - 0.2f * iconSize), 0.66f * iconSize);
        item.goCheck = stamp.Object;
        item.Landing = stamp.Object.Add<TweenScale>();
        (item.Landing.From, item.Landing.Duration, item.Landing.Ease) = (new(3, 3, 1), 0.25f, Eases.QuadIn);
        item.Fading = stamp.Object.Add<TweenAlpha>();
        (item.Fading.From, item.Fading.Duration) = (0, 0.2f);
        return item;
    }

    public void CheckItem(bool isStamped, bool isEffect)
    {
        // Set before the stamp is shown, so that one without effect simply stands there.
        Landing.Enabled = Fading.Enabled = isEffect;
        goCheck.SetActive(isStamped);
        Present.Alpha = isStamped ? 0.4f : 1;
    }
}
