/*
 * Drives the fish's rages as a small state machine in guardState. CheckGuard advances it each
 * frame of the struggle: Waiting counts guardTimer up to crazyCheckTime, Raging waits for the
 * indicator's result, and Guarding counts the same timer down. ResetCrazy begins every cycle, at
 * the start of the fight too. The outcome reaches the distance and tension code through
 * guardEnable.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Now and then the fish rages. Not blocked in time, it gets strength back and is on guard for a while.
public sealed partial class cSystemBattle
{
    enum Rage { Waiting, Raging, Guarding, Never }

    const float Recovered = 0.2f;

    Rage guardState;
    float guardTimer, crazyCheckTime;
    int crazyComboCount;
    bool crazyJump;

    /// <summary>Winding tightens twice as much, and the fish takes twice the line.</summary>
    bool guardEnable;

    /// <summary>A new wait, and how many rages will follow it.</summary>
    void ResetCrazy()
    {
        guardEnable = crazyJump = false;
        guardTimer = 0;
        guardState = Rage.Waiting;
        Hub.SetTensionBarGuard(0);
        var fish = Fight.fishdata.id;
        if (fish >= FishRules.FirstItem)
        {
            guardState = Rage.Never;
            return;
        }
        // Stays 0 when there are no rows, and CheckGuard takes 0 as no rage at all.
        crazyCheckTime = 0;
        if (Hub.crazyRatioList is { Count: > 0 } rows)
        {
            // The last row whose fGrade doesn't exceed the fish's id, or the first row if none
            // fits.
            var row = rows.FindLast(row => row.fGrade <= fish) ?? rows[0];
            crazyCheckTime = ExtRandom.Range(0f, 1f) * row.crazyRandomTime + row.crazyTime;
            var two = row.crazy2Ratio + (GlobalData.IsRareFish(fish) ? Hub.rareCrazy2Ratio : 0);
            var roll = ExtRandom.Range(0, 100);
            // One roll decides: with two at 20 and crazy3Ratio at 10, a roll below 20 gives 2
            // rages, 20 to 29 gives 3, the rest 1.
            crazyComboCount = roll < two ? 2 : roll < two + row.crazy3Ratio ? 3 : 1;
        }
    }

    void CheckGuard()
    {
        // The glowing edge calls off a rage or guard under way; a wait merely stands still.
        if (Screen.reelPanel._isFlickVignette)
        {
            if (guardState != Rage.Waiting)
                ResetCrazy();
            return;
        }
        if (Lessons?.IsPossCrazy() == false || crazyCheckTime == 0 || bFreezeBattle)
            return;
        // The conditions also move the timer, but only the one belonging to the current state is
        // evaluated.
        switch (guardState)
        {
            case Rage.Waiting when (guardTimer += GameTime.Delta) >= crazyCheckTime:
                StartRage();
                if (!crazyJump)
                    Fish_Preview.Instance!.FishJump();
                crazyJump = true;
                break;
            case Rage.Raging when Hub.TensionGague_grp.crazyIndicator.GetState() is > 0 and var result:
                EndRage(isBlocked: result == 1);
                break;
            case Rage.Guarding when (guardTimer -= GameTime.Delta) <= 0:
                ResetCrazy();
                break;
        }
    }

    void StartRage()
    {
        guardState = Rage.Raging;
        guardTimer = 0;
        Hub.SetTensionBarGuard(1);
        Sounds?.PlayFishRageSound();
    }

    void EndRage(bool isBlocked)
    {
        Server.BattleLogCrazeyResult(isBlocked);
        // A miss drops the remaining rages of the combo and goes straight to the guard; only
        // blocked ones lead to the next.
        if (!isBlocked)
            StartGuard();
        else if (--crazyComboCount > 0)
            StartRage();
        else
            ResetCrazy();
    }

    void StartGuard()
    {
        var (fish, bitten) = (Fight.fishdata, Hooked.fishData!);
        // With 100 at the bite and 30 left, the fish returns to 50, and never above 100. The
        // automatic reel spares the player this.
        if (!Reel.bVipAuto)
            fish.hp = MathF.Min(fish.hp + Recovered * bitten.hp, bitten.hp);
        guardTimer = ExtRandom.Range(2f, 3.5f);
        Sounds?.PlaySnd(SoundManager.eSoundIndex.FishGuard, false);
        guardEnable = true;
        guardState = Rage.Guarding;
        Hub.SetTensionBarGuard(2);
        Lessons?.StartTutorial(LessonRules.Guard);
    }
}
