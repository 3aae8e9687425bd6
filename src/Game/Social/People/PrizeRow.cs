/*
 * Draws one line of a prize table, with medal, places and reward, and supplies the text and icon
 * for it. Build takes the places as finished text in who, which Places can make from a first and
 * last rank.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Places of a ranking, and what they win.</summary>
static class PrizeRow
{
    public const float Pitch = 68;
    /// <summary>
    /// Places(4, 4) names one rank, Places(4, 10) joins two with "~", and Places(11, -1) ends in
    /// "~".
    /// </summary>
    const int OpenEnd = -1;

    /// <param name="band">From 0; the better, the nicer the medal.</param>
    public static void Build(SceneObject rows, int band, float y, float width, string who, int rewardId, int count)
    {
        var row = rows.Group($"Prize_{band}", (0, y));
        row.Card("Card", default, width, Pitch - 8);
        // Bands from 4 on share the last medal.
        row.Icon("Medal", $"champs_tro{Math.Min(band, 4)}", (32 - width / 2, 0), 44);
        row.Label("Places", who, (68 - width / 2, 0), TextStyles.Body with { Size = 20 }, width - 220, align: TextAlign.Left);
        row.IconText("Prize", $"× {GlobalData.Amount(count)}", (width / 2 - 72, 0), TextStyles.Value, Icon(rewardId), 40, 130);
    }

    /// <summary>
    /// Any id other than Bucks gets the coin.
    /// </summary>
    public static string Icon(int rewardId) => rewardId == PrizeIds.Bucks ? "icon/bucks" : "icon/coin";

    /// <param name="last">-1 for all that follow.</param>
    public static string Places(int first, int last) => first == last ? PersonCard.RankText(first)
        : last == OpenEnd ? $"{PersonCard.RankText(first)} ~"
        : $"{PersonCard.RankText(first)} ~ {PersonCard.RankText(last)}";
}
