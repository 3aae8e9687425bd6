/*
 * Waits for a bite while the lure rests or is wound in. Each Update adds to fWaitTime and then
 * asks Wind, when the reel's state is 2, or Rest; false ends the frame there. With a bite, choice
 * must also find a fish before the round goes to Battle, otherwise the waiting goes on. Both ways
 * draw their chance from BiteFactor, so a longer wait helps either.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The lure waits in the water, or is wound in, until something bites.</summary>
public sealed class cSystemLure : GameSystem
{
    const float RippleDelay = 1, QuarterTurn = 0.25f, MetresPerTurn = 2, NoRestingBite = 20;
    const int RestingFrames = 6, WindingChance = 100, Certain = 1000;

    readonly FishChoice choice = new();
    float prevRollCnt, fWaitTime;
    int checkFrame;
    bool particleStart;

    static ReelControl Reel => Screen.reelControl;

    public override void Start()
    {
        Lure.DisableObject();
        Screen.ShowUIReel(true);
        particleStart = false;
        (checkFrame, fWaitTime) = (0, 0);
        // Begins at the reel's present angle, so that turns from an earlier round don't count as
        // winding.
        prevRollCnt = Reel.rotateAngle / 360;
        ShowDistance();
        Hub.SetTensionValue(0, false);
        Hub.ShowBattleLure();
        Spots?.Object.SetActive(false);
        Hub.SetBuffIcon(-1, true);
        View.LookAtLure();
        Screen.SetVipAuto();
        Lure.lureCon.InitLurePosition();
    }

    public override void Update()
    {
        fWaitTime += GameTime.Delta;
        ShowRipple();
        SagLine();
        Reel.IdleWindReel();
        if (!(Reel.reelState == 2 ? Wind(out var isBite) : Rest(out isBite)))
            return;
        if (isBite && choice.FishSelect())
        {
            Round.ChangeState(eState.Battle);
            Sounds?.PlaySnd(SoundManager.eSoundIndex.Bite, false);
        }
        ShowDistance();
        Lure.lureCon.SetLurePosition(0, 0);
    }

    public override void End(eState nextState)
    {
        if (nextState == eState.Battle && SettingData.Instance.vibration == 1)
            Platform.Vibrate();
        // Only the way back to the rod undoes Start's hiding of the lure.
        if (nextState == eState.Idle)
        {
            Lure.EnableObject();
            Line.ResetLinePoint();
        }
        Screen.ShowCastPanel(false);
        Effects.basic.DestroyParticle();
    }

    /// <summary>False while less than a quarter turn has come together.</summary>
    bool Wind(out bool isBite)
    {
        checkFrame = 0;
        isBite = false;
        var turns = Reel.rotateAngle / 360 - prevRollCnt;
        // prevRollCnt stays as it is here, so small turns add up: 0.1 and then 0.2 count as 0.3.
        if (turns is >= 0 and < QuarterTurn)
            return false;
        prevRollCnt = Reel.rotateAngle / 360;
        if (turns < 0)
            return false;
        // With a gear ratio of 1, 0.3 turns bring the lure 0.6 metres nearer.
        Fight.Distance = MathF.Max(Fight.Distance - turns * MetresPerTurn * Fight.GearRatio, 0);
        if (Fight.Distance <= 0)
            Round.ChangeState(eState.Idle);
        // Within the forced distance a bite is sure, even in the first lesson, which has no bites
        // by chance. Elsewhere, 2 seconds of waiting give 20 + 100 of 1000.
        isBite = Fight.Distance <= Fight.ForceCatchDistance || !IsLesson(LessonRules.FirstFish) && ExtRandom.Chance(BiteFactor() + WindingChance, Certain);
        return true;
    }

    /// <summary>False in all but every sixth frame, and near the shore.</summary>
    bool Rest(out bool isBite)
    {
        isBite = false;
        // Near the shore the first test ends the check, so checkFrame doesn't count there.
        if (Fight.Distance <= NoRestingBite || ++checkFrame < RestingFrames)
            return false;
        checkFrame = 0;
        isBite = ExtRandom.Chance(BiteFactor(), Certain);
        return true;
    }

    /// <summary>Per mille: nothing in the first second, a little more with each, and after four a bite.</summary>
    int BiteFactor() => fWaitTime switch
    {
        < 1 => 0,
        < 4 => (int)(10 * fWaitTime),
        _ => Certain,
    };

    static void ShowDistance()
    {
        Hub.SetLineFeet((int)Fight.Distance);
        Hub.SetLineFeetMeter((int)Fight.Distance);
    }

    /// <summary>After the splash of the lure, the shadow of a fish circles it.</summary>
    void ShowRipple()
    {
        if (particleStart || fWaitTime <= RippleDelay)
            return;
        particleStart = true;
        Effects.lureFalll.DestroyParticle();
        Effects.basic.Show();
    }

    static void SagLine()
    {
        var middle = (Lure.Object.Position + Rod.rodEdge.Position) / 2 - new Vector3(0, 0.2f, 0);
        // Covers a tenth of the remaining gap per frame, so the line trails softly behind the
        // lure.
        Line.linePoint.Position = Vector3.Lerp(Line.linePoint.Position, middle, 0.1f);
    }
}
