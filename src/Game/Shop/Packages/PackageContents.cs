using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

static class PackageContents
{
    /// <summary>All that is in a package, each thing with its icon, its name and how many there are, in two columns.</summary>
    /// <param name="at">The middle of the first row.</param>
    public static void Contents(this SceneObject parent, IReadOnlyList<(int Id, int Count)> things, (float X, float Y) at, float width, float pitch)
    {
        var column = width / 2;
        for (var i = 0; i < things.Count; i++)
        {
            var (x, y) = (at.X + (i % 2 - 1) * column, at.Y - i / 2 * pitch);
            parent.Icon($"Thing_{i}", RewardIconMgr.NameOf(things[i].Id), (x + pitch * 0.45f, y), pitch * 0.95f);
            parent.Label($"Name_{i}", PrizeNames.Of(things[i].Id, things[i].Count), (x + pitch, y), TextStyles.Body with { Size = pitch * 0.38f }, column - pitch - 6, pitch, TextAlign.Left);
        }
    }
}
