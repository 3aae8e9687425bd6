using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A stage of the road: catch so many of a fish, once for each star.</summary>
public sealed class StageRow
{
    public int questID, mapNum, qType, f_id, f_grade;
    /// <summary>Percent of the bites that are the wanted fish.</summary>
    public float stat;
    /// <summary>Goal and reward of each star.</summary>
    public List<StarQuestData> stars = [];
}
