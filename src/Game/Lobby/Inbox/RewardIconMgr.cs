using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The icon of any reward by its id, and below it how many there are.</summary>
public sealed class RewardIconMgr : Component
{
    public Sprite Icon { get; set; } = null!;
    public Label labRewardCount { get; set; } = null!;

    /// <param name="size">Of icon and number together.</param>
    public static RewardIconMgr Build(SceneObject parent, string name, (float X, float Y) at, float size)
    {
        var reward = parent.Group(name, at).Add<RewardIconMgr>();
        reward.Icon = reward.Object.Icon("Icon", "icon_900", (0, size * 0.17f), size * 0.9f);
        var number = TextStyles.Value with { Size = MathF.Max(17, size * 0.24f) };
        reward.labRewardCount = reward.Object.Label("labRewardCount", "", (0, -size * 0.28f - 4 - number.Size * 0.36f), number, size * 1.35f);
        return reward;
    }

    /// <summary>Gear of one kind shares its icon.</summary>
    public static string NameOf(int id) => $"icon_{(id is >= 100 and <= 399 ? id / 100 * 100 : id)}";

    /// <summary>Memberships are counted in hours.</summary>
    public static string CountOf(int id, int count) =>
        GlobalData.Amount(count) + (id == PrizeIds.Membership ? Hub.m_SourceTextData.Get_TimeName(1) : "");

    public void SetIcon(int id, int count) => Show(NameOf(id), CountOf(id, count));
    public void Show(string icon, string count) => (Icon.Name, labRewardCount.Text) = (icon, count);
}
