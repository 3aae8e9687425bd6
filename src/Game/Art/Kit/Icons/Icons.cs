using System.Collections.Concurrent;
using Ostrelle.Engine;

namespace Ostrelle.Game.Art;

/// <summary>All icons by their short names. The tables lie in the files beside this one, by theme.</summary>
static partial class Icons
{
    public const string SmallFish = "M-15,0C-10,-10,3,-10,9,-2L16,-8Q14,0,16,8L9,2C3,10,-10,10,-15,0Z";

    static readonly Dictionary<string, Func<IconPart[]>> Known =
        new[] { Money, Places, Things, Tackle, Rewards, Signs }.SelectMany(table => table).ToDictionary();

    static readonly ConcurrentDictionary<string, IconPart[]> Made = [];

    public static IEnumerable<string> Names => Known.Keys;

    /// <summary>The icon's parts, or null when there is none of that name.</summary>
    public static IconPart[]? Find(string name)
    {
        if (!Made.TryGetValue(name, out var parts) && Known.TryGetValue(name, out var make))
            Made[name] = parts = make();
        return parts;
    }
}
