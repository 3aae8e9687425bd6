using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The quests of one map, done one after the other: catch so many of its species.</summary>
public sealed class MapQuestRow
{
    public int mapNum;
    public List<SpotQuestData> quests = [];
}
