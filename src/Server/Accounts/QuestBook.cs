namespace Ostrelle.Server;

/// <summary>How far a player has come on the road, on the star missions and on each map's own quests.</summary>
public sealed class QuestBook
{
    /// <summary>Progress by quest id; a stage never fished has no entry.</summary>
    public Dictionary<int, StageProgress> Stages { get; set; } = [];
    public int StarMissionsDone { get; set; }
    /// <summary>Finished map quests by map number.</summary>
    public Dictionary<int, int> MapQuestsDone { get; set; } = [];

    /// <summary>For reading; a stage never fished reads as new.</summary>
    public StageProgress Stage(int id) => Stages.GetValueOrDefault(id) ?? new StageProgress();

    public int Stars => Stages.Values.Sum(stage => stage.Stars);
}
