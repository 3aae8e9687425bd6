/*
 * Turns a picture number, kept as text in the profile URL, into a sprite name on Picture, which
 * must be assigned before any of the methods is called.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Shows a player's picture: one of the twelve that can be chosen.</summary>
public sealed class ProfileImageLoader : Component
{
    public Sprite Picture { get; set; } = null!;

    public void SetProfileWithUrl(string playerID, string profileUrl) => Show(profileUrl, "");
    public void SetProfileByPlayer(string playerID) => Show(SocialMgr.Instance?.myProfilURL ?? "", "/own");
    public void SetDefault() => Picture.Name = "avatar/none";

    /// <summary>
    /// "3" with "/own" gives "avatar/3/own"; text that is no number, or one out of range, gives the
    /// default picture.
    /// </summary>
    void Show(string number, string look)
    {
        if (int.TryParse(number, out var picture) && picture is >= 0 and < PeopleRules.Pictures)
            Picture.Name = $"avatar/{picture}{look}";
        else
            SetDefault();
    }
}
