/*
 * Builds one stage of the road and fills the fields that SetStatus and SetFriendsProfile switch
 * later. All its looks are made at once, one above the other, and only shown or hidden afterwards.
 * The order within goBg and goStatus is a contract with SetStatus, which picks from them by index.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class RoadPoint
{
    /// <summary>
    /// For a number that stands alone on the disc; SetStatus takes the smaller style when a lock or
    /// chest shares the space.
    /// </summary>
    static readonly TextStyle Number = TextStyles.BodyOver with { Size = 26 };
    static readonly TextStyle SmallNumber = TextStyles.BodyOver with { Size = 19 };

    public static RoadPoint Build(SceneObject parent, int stage, (float X, float Y) at)
    {
        var area = parent.Area($"Stage_{stage + 1}", at, 86, 82);
        area.TakesInput = true;
        var (thing, point) = (area.Object, area.Object.Add<RoadPoint>());
        // Counted from 0, while the object's name and the label count from 1: index 0 is
        // "Stage_1".
        point.index = stage;
        area.Pressed = point.OnSelect;
        point.disc = thing.Sprite("Disc", "stone/101/grey", default, 74, 68);
        var next = thing.Sprite("Next", "glow/coral", default, 150, 120).Object;
        next.Sprite("Disc", "stage_disc/coral", default, 90, 80);
        point.goBg = [point.disc.Object, next];
        point.labStageNumber = thing.Label("labStageNumber", $"{stage + 1}", (0, 5), Number, 60);
        point.goLock = thing.Icon("Lock", "icon/lock", (0, 14), 32).Object;
        // The places are the numbers Mark returns: 0 to 2 for one to three stars, 3 for the closed
        // chest, 4 for the opened one.
        point.goStatus = [Stars(thing, 1), Stars(thing, 2), Stars(thing, 3), thing.Icon("Chest", "icon/chest", (0, 14), 52).Object, OpenedChest(thing)];
        point.goRedDot = thing.RedDot("RedDot", (32, 30)).Object;
        point.goProfileGrp = thing.Group("Profile", (62, 12));
        point.goMultiProfile = point.goProfileGrp.Icon("More", "avatar/none", (7, 0), 42).Object;
        point.myProfile = point.goProfileGrp.Add<ProfileImageLoader>();
        point.myProfile.Picture = point.goProfileGrp.Icon("Picture", "avatar/none", default, 46);
        return point;
    }

    static SceneObject OpenedChest(SceneObject point)
    {
        var chest = point.Icon("Opened", "icon/chest", (0, 14), 52).Object;
        chest.Icon("Done", "icon/done", (20, 12), 28);
        return chest;
    }

    static SceneObject Stars(SceneObject point, int count)
    {
        var row = point.Group($"Stars_{count}", (0, -29));
        // The row has three stars whatever the count, at x = -23, 0 and 23; a count of 2 fills the
        // first two and leaves the last empty.
        for (var i = 0; i < 3; i++)
            row.Icon($"Star_{i}", i < count ? "icon/star" : "icon/star0", ((i - 1) * 23, 0), 25);
        return row;
    }
}
