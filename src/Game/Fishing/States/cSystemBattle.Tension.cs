/*
 * Keeps Fight.Tension between 0 and the player's limit and decides when the line snaps.
 * CheckTension picks one way per frame: SlackenByItem while a reel item works, Tighten while the
 * reel is held or wound, otherwise Slacken. Tighten passes to HoldAtMaximum above the limit, which
 * alone loses the fish here. The flags vipChance and reelChance last over several frames, and the
 * distance code reads them too.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Holding and winding tighten the line, letting go slackens it. Too tight for too long, it is lost.
public sealed partial class cSystemBattle
{
    const float FullTurnPart = 1f / 24, MarkTurns = 0.015f;
    const int SnapAfter = 100;
    const float WarnFrom = 0.7f, AutoReleaseFrom = 0.9f, AutoReleaseTo = 0.3f, AutoReleaseBonus = 1.1f;
    const float ChanceTime = 1;

    /// <summary>Since when the tension stands at its highest, in milliseconds of game time; 0 once the reel is held with less.</summary>
    long maxTension_stTime;

    /// <summary>An automatic reel has saved the line and slackens it for a second.</summary>
    bool reelChance;
    int reelChanceFrame, reelChanceCnt;

    /// <summary>The member's reel lets go by itself.</summary>
    bool vipChance;

    /// <summary>
    /// Counted from frames, not from a clock; multiplying before dividing keeps the fractions of a
    /// second.
    /// </summary>
    static long Milliseconds => GameTime.Frame * 1000 / GameTime.TicksPerSecond;

    void CheckTension(float turns, int reelState)
    {
        var full = Player.Tension;
        // Once triggered, the automatic release overrides the hand until the tension is down to
        // 0.3 of the limit.
        if (vipChance)
            reelState = 0;
        if (vipChance && Fight.Tension <= AutoReleaseTo * full)
        {
            vipChance = false;
            Reel.SetAutoRelease(false);
        }
        if (reelChance)
            SlackenByItem(full);
        else if (reelState is 1 or 2)
            Tighten(turns, reelState, full);
        else
            Slacken(full);
        WarnBeginners(full);

        var ratio = Fight.Tension / full;
        Hub.SetTensionValue(ratio, reelState == 2 && !reelChance && turns >= MarkTurns);
        Marks.checkTention(ratio);
        Rod.bRollingReel = reelState == 2;
    }

    void Tighten(float turns, int reelState, int full)
    {
        var pull = Fight.fishdata.str;
        // With a pull of 24, half a turn adds 12, while merely holding adds 24 / 48 = 0.5.
        var rise = reelState == 2 && pull * turns > 0 ? pull * turns : pull * FullTurnPart * 0.5f;
        if (reelState == 2 && guardEnable)
            rise *= 2;
        Fight.Tension += rise;
        // Tested before the limit, so with the automatic reel the line lets go at 0.9 and doesn't
        // reach HoldAtMaximum.
        if (Reel.bVipAuto && Fight.Tension >= AutoReleaseFrom * full)
        {
            vipChance = true;
            Reel.SetAutoRelease(true);
            Marks.VipBrokenHook();
        }
        else if (Fight.Tension <= full)
            maxTension_stTime = 0;
        else
            HoldAtMaximum(full);
    }

    void Slacken(int full)
    {
        // A share of the limit, not of the present tension, so a stronger line slackens in the
        // same number of frames.
        var part = ExtRandom.Range(Fight.reduceTensonStart, Fight.reduceTensonEnd);
        if (vipChance)
            part *= AutoReleaseBonus;
        Fight.Tension = MathF.Max(Fight.Tension - part * full, 0);
    }

    void HoldAtMaximum(int full)
    {
        Fight.Tension = full;
        // The freeze replaces the snap and starts no countdown; WarnBeginners lifts it once the
        // tension is below 0.7 of the limit.
        if (IsEarlyGame)
        {
            bFreezeBattle = true;
            return;
        }
        if (maxTension_stTime == 0)
            maxTension_stTime = Milliseconds;
        // The line survives the first 100 milliseconds at the limit; only after that is an item
        // used or the fish lost.
        if (Milliseconds - maxTension_stTime <= SnapAfter)
            return;
        if (Player.UseReelItem && reelChanceCnt > 0)
            OpenReelChance();
        else
            Lose(TooTight, TooTight);
    }

    void OpenReelChance()
    {
        reelChance = true;
        reelChanceFrame = 0;
        Player.RemoveItemFromID(PrizeIds.ReelItem, 1);
        Screen.ShowReelIcon(true);
        Sounds?.PlaySnd(SoundManager.eSoundIndex.ReelChance, false);
        // The last item switches the use off, so the next overload loses the fish.
        if (--reelChanceCnt <= 0)
            Player.UseReelItem = false;
        Server.BattleLogUseItem408();
    }

    void SlackenByItem(int full)
    {
        reelChanceFrame++;
        if (reelChanceFrame * GameTime.RealDelta >= ChanceTime)
        {
            reelChance = false;
            Screen.ShowReelIcon(false);
            return;
        }
        // Three strong steps, then gentle ones: from the limit, 0.4 of it is left after three
        // frames and nothing after about eight more.
        Fight.Tension = MathF.Max(Fight.Tension - (reelChanceFrame <= 3 ? 0.2f : 0.05f) * full, 0);
    }

    void WarnBeginners(int full)
    {
        if (!IsEarlyGame)
            return;
        if (Fight.Tension >= WarnFrom * full)
            Lessons?.ShowTensionWarning();
        else
        {
            Lessons?.ShowOffTensionWarning();
            bFreezeBattle = false;
        }
    }
}
