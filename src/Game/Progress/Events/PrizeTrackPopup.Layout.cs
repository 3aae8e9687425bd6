using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class GoldFishEventPopup
{
    const int Tiers = 3;
    const float TrackWidth = 480, TrackY = -76;

    [Template("Assets/AB_Prefab/Popup2/GoldFishEvent")]
    static SceneObject Build()
    {
        var popup = Hull<GoldFishEventPopup>("GoldFishEvent", 760, static texts => texts.getFishName(802), "sun");
        var window = popup.eventWindow;
        popup.Texture_body = window.Group("Texture_body", (0, 174)).Add<Picture>();
        popup.Texture_body.SetSize(520, 260);
        popup.BuildTime(46);
        popup.labCountValue = window.IconText("labCountValue", "0", (0, -10), TextStyles.Head with { Size = 40 }, "icon/gold_fish", 64);
        popup.Gauge = window.Bar("Gauge", (0, TrackY), TrackWidth, 26, "sun", "bar/sand");
        (popup.GaugeDot, popup.GetIcon) = (new SceneObject[Tiers], new SceneObject[Tiers]);
        (popup.Goals, popup.Prizes) = (new Label[Tiers], new RewardIconMgr[2 * Tiers]);
        for (var tier = 0; tier < Tiers; tier++)
            popup.BuildTier(window, tier);
        popup.Receive = window.Button("2_receive_btn", "", (0, -322), ButtonSkins.Green, 260, 72).Says(static texts => texts.GetFriend_FriendshipPoint(7));
        popup.Receive.Pressed = popup.OnClickReceive;
        return popup.Object;
    }

    void BuildTier(SceneObject window, int tier)
    {
        const float pitch = TrackWidth / Tiers;
        var end = (tier + 1) * pitch - TrackWidth / 2;
        window.Sprite($"Dot_{tier}", "round/sea", (end, TrackY), 44, 44);
        GaugeDot[tier] = window.Sprite($"Reached_{tier}", "round/sun", (end, TrackY), 44, 44).Object;
        Goals[tier] = window.Label($"Goal_{tier}", "", (end, TrackY + 2), TextStyles.BodyOver with { Size = 17 }, 40);

        var card = window.Card($"Prize_{tier}", (end - pitch / 2 + 2, -194), pitch - 8, 150).Object;
        Prizes[2 * tier] = RewardIconMgr.Build(card, "First", (-34, 4), 62);
        Prizes[2 * tier + 1] = RewardIconMgr.Build(card, "Second", (36, 4), 62);
        GetIcon[tier] = card.Icon("Taken", "icon/stamp", (0, 4), 104).Object;
    }
}
