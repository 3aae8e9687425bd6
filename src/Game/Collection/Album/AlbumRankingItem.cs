/*
 * Builds and fills one row of the ranking window. AlbumRankPopup creates its rows through Build
 * and calls SetInfo for those it shows, with the place counted from zero. Crown and number share
 * one spot, so SetInfo shows just one of them.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>An angler in the ranking of a species.</summary>
public sealed class AlbumRankingItem : Component
{
    public Sprite Card { get; set; } = null!;
    public Sprite sprCrown { get; set; } = null!;
    public Label labRank { get; set; } = null!;
    public Label labUserName { get; set; } = null!;
    public Label labRecord { get; set; } = null!;
    public ProfileImageLoader texProfile { get; set; } = null!;

    /// <summary>
    /// Returns the component, not the scene object as AlbumItem.Build does; the popup reaches the
    /// object through it to hide the row.
    /// </summary>
    public static AlbumRankingItem Build(SceneObject window, (float X, float Y) at)
    {
        var row = window.Group("AlbumRankingItem", at);
        var item = row.Add<AlbumRankingItem>();
        item.Card = row.Card("Card", default, 470, 76);
        item.labRank = row.Label("labRank", "", (-202, 1), TextStyles.Value, 44);
        item.sprCrown = row.Icon("sprCrown", "icon/crown", (-202, 1), 44);
        // The loader sits on the row itself and is given the icon it has to fill, which starts as
        // an empty avatar.
        item.texProfile = row.Add<ProfileImageLoader>();
        item.texProfile.Picture = row.Icon("texProfile", "avatar/none", (-146, 1), 54);
        item.labUserName = row.Label("labUserName", "", (-106, 1), TextStyles.Body with { Size = 20 }, 186, align: TextAlign.Left);
        item.labRecord = row.Label("labRecord", "", (218, 1), TextStyles.Value with { Size = 20 }, 130, align: TextAlign.Right);
        return item;
    }

    public void SetInfo(int index, bool isMine, AlbumRankingData record)
    {
        labRank.Text = $"{index + 1}";
        // Index 0 gets the crown in place of a number; index 5 reads "6".
        labRank.Object.SetActive(index > 0);
        sprCrown.Object.SetActive(index == 0);
        Card.Name = isMine ? "card/selected" : "card";
        labUserName.Text = record.firstname;
        labRecord.Text = $"{VeskUI_Control.GetWeightText(record.fishrecord)} {Hub.m_SourceTextData.GetLbs()}";
        texProfile.SetProfileWithUrl("", record.profileURL);
    }
}
