/*
 * Chooses the next bite and hands it to GameData and FishManager. FishSelect tries a running
 * RunOverlay first, then the goldfish event, then HookByChance, which rolls a grade and goes
 * through quest, lesson and rare cases before an open draw. Each path ends in SetFishData, which
 * works out the fight's values, followed by a Select call that copies them for the rest of the
 * round.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// Decides what bites. The lure says which grades come how often, a casting spot favours one of them; quests, contests and
/// duels have fish of their own, and now and then it is no fish at all.
/// </summary>
public sealed class FishChoice
{
    const int Grades = GameData.Grades, SpotBonus = 10;
    /// <summary>
    /// FindPercent covers all things together: 2 for a treasure box, 2 for a pearl and 3 for a can.
    /// </summary>
    const int TournamentPercent = 15, FindPercent = 7;
    public const int RarePercent = 5, ScentPercent = 50;
    /// <summary>
    /// Added to FishRules.FirstItem these give the id, so their order must match
    /// FishManager.ItemModels.
    /// </summary>
    const int Can = 0, Pearl = 1, TreasureBox = 2;

    static GameData Fight => GameData.Instance;
    static GlobalData Waters => GlobalData.Instance();
    static FishManager Hooked => FishManager.Instance!;

    /// <summary>The ordinary fish that the quest asks for, and how often it takes the bait.</summary>
    int questFish, questPercent;

    /// <summary>Percent rolls, 0 to 99.</summary>
    public Func<int> W { get; set; } = ExtRandom.Percent;

    /// <summary>Hooks something; false when this water has nothing to offer.</summary>
    public bool FishSelect()
    {
        // A run fixes both fish and grade, so nothing is rolled, not even for the goldfish.
        if (RunOverlay.Current is { Run: var run })
            return Hook(run.Fish, run.Grade);
        return HookGoldFish() || HookByChance();
    }

    /// <summary>How much of a hundred each grade has with this lure, after the casting spot's bonus.</summary>
    public static int[] Shares(IReadOnlyList<int> rising, int favoured)
    {
        // The lure's numbers are running totals, with grade g ending at index g + 3; totals of 0,
        // 50, 80 from index 2 on give shares of 50 and 30.
        var share = new int[Grades];
        for (var grade = 0; grade < Grades; grade++)
            share[grade] = rising[grade + 3] - rising[grade + 2];
        if (favoured < 0 || share[favoured] >= 100)
            return share;
        // The bonus is taken whole from the lowest other grade that can spare it. Shares of 50,
        // 30, 20 with grade 2 favoured become 40, 30, 30; at 95 the bonus is only 5.
        var bonus = Math.Min(SpotBonus, 100 - share[favoured]);
        share[favoured] += bonus;
        for (var grade = 0; grade < Grades; grade++)
            if (grade != favoured && share[grade] >= bonus)
            {
                share[grade] -= bonus;
                break;
            }
        return share;
    }

    bool HookGoldFish()
    {
        if (EventManager.Instance?.mGoldFishEvent is not { } gold || !gold.IsEventTime() || Hub.m_bIsTournament
            || TutorialMgr.Instance?.isEndTutorial(LessonRules.Badge) == false)
            return false;
        var roll = W();
        // One roll serves both: with ratios 3 and 2, rolls 0 to 2 give GoldFish, 3 and 4
        // BigGoldFish, and the rest leave the bite to HookByChance.
        var id = roll < gold.GetRatio801() ? FishRules.GoldFish : roll < gold.GetRatio801() + gold.GetRatio802() ? FishRules.BigGoldFish : 0;
        if (id == 0 || gold.GetEventFishData(id) is not { } fish)
            return false;
        Fight.SetFishData(fish);
        Hooked.SelectGoldFish(Fight.fishdata);
        return true;
    }

    bool HookByChance()
    {
        // Rolled here but used only in the switch at the end, once no special case has applied.
        var kind = W();
        var quest = Hub.m_bIsBattleQuest ? Hub.mainQuest_Mamanger.GetCurrentQuest() : null;
        var isRareQuest = quest is not null && GlobalData.IsRareFish(quest.f_id);
        (questFish, questPercent) = (quest?.f_id ?? 0, isRareQuest ? 0 : (int)(quest?.stat ?? 0));
        var rank = RollGrade();

        // Success only rules out things and rare fish; HookNormal rolls questPercent again for the
        // quest's own fish. For a rare quest it is 0, so this never passes.
        if (W() < questPercent)
            return HookNormal(rank);
        var isLesson = TutorialMgr.IsPlayingTutorial;
        // At 100 the later roll in HookNormal cannot miss, so a lesson with a quest gets its fish
        // unless the contest's comes first.
        if (isLesson)
            questPercent = quest is null ? 0 : 100;
        if (BattleUI.Instance!.checkNewFish is 2 or 3 or 4)
            return HookRare(rank, takesLast: true);
        // Index 8 is the total below the top grade; under 100, the lure leaves room for that
        // grade, and it is given outright.
        if (BattleUI.Instance.checkNewFish == 1 && Player.Instance.GetEquippedLureData()!.targetPercentNew[Grades + 1] < 100)
            return HookNormal(Grades - 1);
        if (isLesson)
            return HookNormal(rank);
        if (isRareQuest && W() < (int)quest!.stat)
            return HookRare(rank);
        return kind switch
        {
            < 2 => ItemSelect(TreasureBox),
            < 4 => ItemSelect(Pearl),
            < FindPercent => ItemSelect(Can),
            < FindPercent + RarePercent => HookRare(rank),
            // half of as many again follow the scent
            < FindPercent + 2 * RarePercent when Player.Instance.UseOnePeromon && W() < ScentPercent => HookRare(rank),
            _ => HookNormal(rank),
        };
    }

    int RollGrade()
    {
        var share = Shares(Player.Instance.GetEquippedLureData()!.targetPercentNew, BattleUI.Instance!.castBonusType);
        var left = W();
        // Shares of 40, 30, 30 and a roll of 55: 55 - 40 leaves 15, and 15 - 30 is negative, so
        // grade 1.
        for (var grade = 0; grade < Grades; grade++)
            if ((left -= share[grade]) < 0)
                return grade;
        return 0;
    }

    bool HookRare(int rank, bool takesLast = false)
    {
        if (Waters.GetMapFishListRare(Fight.mapIndex) is { Count: > 0 } fish)
            return Hook(takesLast ? fish[^1] : ExtRandom.Choice(fish), rank);
        // none here: the best that the lure can bring, instead
        var best = Array.IndexOf(Player.Instance.GetEquippedLureData()!.targetPercentNew, 100);
        // The first total to reach 100 marks the best grade: index 6 means grade 3. Without a 100,
        // IndexOf gives -1 and Max turns that into grade 0.
        return HookNormal(Math.Max(best - 3, 0));
    }

    bool HookNormal(int grade)
    {
        if (Waters.GetMapFishListNormal(Fight.mapIndex) is not { Count: > 0 } fish)
            return false;
        // The contest's fish is tried before the quest's, and only where this map has it.
        if (Hub.m_bIsTournament && W() < TournamentPercent && Hub.mTournamentDataMgr.CurrentTournament is { } contest && fish.Contains(contest.tFish))
            return Hook(contest.tFish, grade);
        if (W() < questPercent)
            return Hook(questFish, grade);
        return Hook(ExtRandom.Choice(fish), grade);
    }

    static bool Hook(int id, int grade)
    {
        if (Waters.GetFishDataOriginal(id) is not { } fish)
            return false;
        // SetFishData must come first, as SelectFish copies the weighted values it leaves in
        // Fight.fishdata.
        Fight.SetFishData(fish, grade);
        Hooked.SelectFish(Fight.fishdata);
        return true;
    }

    /// <summary>A thing pulls like the first fish of the map.</summary>
    static bool ItemSelect(int itemKind)
    {
        if (Waters.GetMapFishListNormal(Fight.mapIndex) is { Count: > 0 } fish)
        {
            var item = Waters.GetFishDataOriginal(fish[0])!;
            // Set before Prepared, because SetFishData applies the random weight only to ids below
            // FirstItem.
            item.id = FishRules.FirstItem + itemKind;
            Hooked.SelectItem(Prepared(item));
            return true;
        }
        if (Waters.GetCatchItemFromIndex(itemKind) is not { } thing || Waters.GetCatchItemDataFromIndex(Fight.mapIndex) is not { } stats)
            return false;
        (thing.str, thing.ccStr, thing.hp, thing.speed) = (stats.str, stats.ccStr, stats.hp, stats.speed);
        Hooked.SelectItem(Prepared(thing));
        // Both records hold copies of its values by now, so the object can go.
        Objects.Destroy(thing.Object);
        return true;
    }

    static FishData Prepared(FishData item)
    {
        Fight.SetFishData(item, 0);
        return Fight.fishdata;
    }
}
