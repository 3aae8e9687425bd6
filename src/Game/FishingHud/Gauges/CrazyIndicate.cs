using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// A rage: after a warning there is a short time in which it can be blocked. What the fight waits for is decided by the end of
/// the sign for it, blocked or not.
/// </summary>
public sealed partial class CrazyIndicate : Component
{
    // seconds to block it, by the fish's grade
    static readonly float[] Windows = [1.2f, 1.2f, 1, 0.8f, 0.5f, 0.4f, 0.3f];

    public SceneObject goCrazy = null!, goCrazyGauge = null!, goCrazyBlock = null!;
    public Sprite sprGauge = null!;

    bool bTimer, m_bDoneCrazy, m_bDoneCancel;
    float fWaitTime, fWaitFullTime;

    static BattleUI Screen => BattleUI.Instance!;
    static TutorialMgr? Lessons => TutorialMgr.Instance;

    public void StartCrazy()
    {
        HideCrazy();
        m_bDoneCrazy = m_bDoneCancel = false;
        sprGauge.FillAmount = 1;
        goCrazyGauge.SetActive(true);
    }

    /// <summary>The gauge has come up: the time to block runs.</summary>
    public void FinishScaleGauge()
    {
        bTimer = true;
        fWaitTime = fWaitFullTime = Windows[Math.Clamp(GameData.Instance.fishdata.level, 0, Windows.Length - 1)];
        Screen.BlockCrazy_indicator.SetActive(true);
        if (Screen.reelControl.bVipAuto)
            CancelCrazy();
        else
            Lessons?.StartTutorial(LessonRules.Rage);
    }

    /// <summary>Blocks the rage, if there is still time.</summary>
    public void CancelCrazy()
    {
        if (Lessons?.isPossBlockCrazy() == false || !bTimer && !goCrazyGauge.ActiveSelf)
            return;
        bTimer = false;
        goCrazyGauge.SetActive(false);
        Screen.BlockCrazy_indicator.SetActive(false);
        goCrazyBlock.SetActive(true);
        SoundManager.Instance?.PlaySndOne(SoundManager.eSoundIndex.BlockCrazy, 1);
        SetTheHookMgr.Instance!.CreateBlockCrazyFever(goCrazyBlock);
    }

    public void FinishScaleCrazy() => m_bDoneCrazy = true;

    public void FinishCancelDone()
    {
        m_bDoneCancel = true;
        HideCrazy();
    }

    public void HideCrazy()
    {
        bTimer = false;
        foreach (var sign in (ReadOnlySpan<SceneObject>)[goCrazy, goCrazyGauge, goCrazyBlock])
            sign.SetActive(false);
    }

    /// <summary>0 not decided yet, 1 blocked, 2 not blocked.</summary>
    public int GetState() => m_bDoneCrazy ? 2 : m_bDoneCancel ? 1 : 0;

    /// <summary>A member's reel blocks by itself.</summary>
    public bool IsWaitBlockInput() => !Screen.reelControl.bVipAuto && (bTimer || goCrazyGauge.ActiveSelf);

    public override void Update()
    {
        if (!bTimer || Screen.IsPaused || Lessons?.IsPlayingLesson(LessonRules.Rage) == true)
            return;
        fWaitTime = MathF.Max(fWaitTime - GameTime.Delta, 0);
        sprGauge.FillAmount = fWaitTime / fWaitFullTime;
        if (fWaitTime > 0)
            return;
        bTimer = false;
        goCrazyGauge.SetActive(false);
        Screen.BlockCrazy_indicator.SetActive(false);
        goCrazy.SetActive(true);
    }
}
