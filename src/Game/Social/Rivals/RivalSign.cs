/*
 * Builds a plate with a duel icon, a picture and a name, which stays without a rival until Show
 * fills in the name and has the loader fetch the profile picture.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Who the duel is against.</summary>
public sealed class RivalSign : Component
{
    ProfileImageLoader picture = null!;
    Label nickName = null!;

    public static RivalSign Build(SceneObject parent, (float X, float Y) at)
    {
        var root = parent.Sprite("Rival", "notice/grape", at, 410, 68).Object;
        var sign = root.Add<RivalSign>();
        root.Icon("Duel", "icon/duel", (-168, 0), 48);
        sign.picture = root.Add<ProfileImageLoader>();
        // The loader draws into this icon, so it must be assigned before Show calls
        // SetProfileWithUrl; until then avatar/none is seen.
        sign.picture.Picture = root.Icon("Picture", "avatar/none", (-110, 0), 54);
        sign.nickName = root.Label("labRival", "", (-72, 0), TextStyles.Head with { Size = 24 }, 264, align: TextAlign.Left);
        return sign;
    }

    public void Show(BattleUserInfo rival)
    {
        nickName.Text = rival.nickName;
        picture.SetProfileWithUrl(rival.so_userid, rival.profileURL);
    }
}
