/*
 * Lays out the prize track and its claim button for popups that collect towards marks. BuildTrack
 * makes the count, the gauge and the arrays, then BuildTier fills one slot of each array per mark.
 * A popup has to call BuildTrack and BuildReceive while it is built, because Show writes to these
 * widgets.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public abstract partial class PrizeTrackPopup
{
    const int Tiers = 3;
    const float TrackWidth = 480;

    /// <param name="y">Of the track; the count stands above it, the prizes below.</param>
    protected void BuildTrack(string icon, float y, int prizesAtMark)
    {
        labCountValue = eventWindow.IconText("labCountValue", "0", (0, y + 66), TextStyles.Head with { Size = 40 }, icon, 64);
        Gauge = eventWindow.Bar("Gauge", (0, y), TrackWidth, 26, "sun", "bar/sand");
        (GaugeDot, GetIcon, Goals, Prizes) = (new SceneObject[Tiers], new SceneObject[Tiers], new Label[Tiers], new RewardIconMgr[Tiers][]);
        // The arrays must exist by now, since BuildTier stores its widgets in them by index.
        for (var tier = 0; tier < Tiers; tier++)
            BuildTier(tier, y, prizesAtMark);
    }

    protected void BuildReceive(float y)
    {
        Receive = eventWindow.Button("2_receive_btn", "", (0, y), ButtonSkins.Green, 260, 72).Says(static texts => texts.GetClaim());
        Receive.Pressed = OnClickReceive;
    }

    void BuildTier(int tier, float y, int prizes)
    {
        const float pitch = TrackWidth / Tiers;
        // The right end of the tier's stretch, measured from the middle of the track: -80, 80 and
        // 240 for stretches of 160.
        var end = (tier + 1) * pitch - TrackWidth / 2;
        eventWindow.Sprite($"Dot_{tier}", "round/sea", (end, y), 44, 44);
        // Covers the plain dot at the same place once the mark is reached.
        GaugeDot[tier] = eventWindow.Sprite($"Reached_{tier}", "round/sun", (end, y), 44, 44).Object;
        Goals[tier] = eventWindow.Label($"Goal_{tier}", "", (end, y + 2), TextStyles.BodyOver with { Size = 17 }, 40);

        var card = eventWindow.Card($"Prize_{tier}", (end - pitch / 2 + 2, y - 112), pitch - 8, 140).Object;
        // Centres the row on the card: two prizes stand at -35 and 35, a single larger one at 0.
        Prizes[tier] = [.. Enumerable.Range(0, prizes).Select(i => RewardIconMgr.Build(card, $"Prize_{i}", ((i - (prizes - 1) / 2f) * 70, 4), prizes == 1 ? 84 : 62))];
        GetIcon[tier] = card.Icon("Taken", "icon/stamp", (0, 4), 104).Object;
    }
}
