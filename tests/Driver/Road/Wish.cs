using Ostrelle.Game;
using Ostrelle.Protocol;

namespace Ostrelle.Driver;

/// <summary>The fish that a star asked for, and what came instead of it.</summary>
sealed class Wish(QuestData quest)
{
    const int FinestGrade = 6;

    /// <summary>Copied, for the stage's record goes on to its next star.</summary>
    readonly (int Fish, int Grade, int Goal) wanted = (quest.f_id, quest.f_grade, quest.goalCount);

    int others, small, lost, lure;

    public int Stage { get; } = RoadRules.StageOf(quest.questID);
    public int Stars { get; } = quest.endCount;
    public int Casts { get; private set; }

    public void Cast()
    {
        Casts++;
        lure = Player.Instance.GetEquippedLureData()!.id;
    }

    public void EndFight(FishData fish, bool isLanded)
    {
        if (fish.id != wanted.Fish)
            others++;
        else if (fish.level < wanted.Grade)
            small++;
        else if (!isLanded)
            lost++;
    }

    /// <summary>An ordinary fish, but only the finest of its kind will do.</summary>
    public bool IsGiant(FishData fish) => wanted.Grade == FinestGrade && fish.level == FinestGrade && fish.id == wanted.Fish;

    public override string ToString() =>
        $"stage {Stage}, star {Stars + 1}: {Casts} casts for {wanted.Goal} of fish {wanted.Fish} from grade {wanted.Grade} with lure {lure}; {others} were others, {small} too small, {lost} lost";
}
