namespace Ostrelle.Game;

/// <summary>The goals of the fish album, as the server last told them.</summary>
public sealed class AlbumQuest
{
    /// <summary>Of a species without a goal: nothing caught, nothing to earn.</summary>
    static readonly AlbumQuestData None = new(0, int.MaxValue, 0, 0, 0);

    Dictionary<int, AlbumQuestData> quests = [];

    public bool HasReward => quests.Values.Any(static quest => quest.IsReached);

    public void SetList(IEnumerable<AlbumQuestData> list) => quests = list.ToDictionary(static quest => quest.fId);

    public AlbumQuestData getQuestDataFromID(int fID) => quests.GetValueOrDefault(fID, None);
}

public sealed partial class Player
{
    public AlbumQuest albumQuest { get; } = new();
}
