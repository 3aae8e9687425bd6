using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The marks on the tension gauge. Bringing the tension up across one pays points towards power mode; each is followed by a
/// higher one that pays more, until one is missed.
/// </summary>
public sealed class SetTheHookMgr : Component
{
    enum Step { Ended = -1, Waiting, Shown, Taken }

    const float FirstDelay = 2.5f, NextDelay = 0.5f, Reach = 0.02f;
    const int EasierBelow = 20, BlockedRage = 3;

    // by kind, the last for all above: place on the gauge, seconds to fade, points
    static readonly (float From, float To, float Fade, int Points)[] Marks = [(0.5f, 0.6f, 3, 1), (0.7f, 0.8f, 2, 1), (0.9f, 0.95f, 2, 3)];

    public static SetTheHookMgr? Instance => Living<SetTheHookMgr>.One;

    /// <summary>The mark, its highlight, and its fade, whose end calls <see cref="FinishAlpha"/>.</summary>
    public SceneObject PointSprite = null!, PointFocusSprite = null!;
    public TweenAlpha Hook_Point_Alpha = null!;

    /// <summary>Carry points to the fever gauge, in turn.</summary>
    public VFX_SetTheHook_GaugeGet[] GaugeGet = [];

    Step state;
    int m_iCurrentGetIndex, m_iCurrentKind;
    float m_fPointValue, m_fBeforeValue, _FTime;
    bool pause, isEnable;

    static Player Player => Player.Instance;
    static bool IsFeverAllowed => TutorialMgr.Instance?.IsPossFever() != false;
    static bool isPossMake => Player.SetTheHookBarValue < 1 && !BattleUI.Instance!.reelPanel._isFlickVignette && IsFeverAllowed;

    public override void Created() => brokenHook();

    public void ResetHook()
    {
        brokenHook();
        m_fBeforeValue = 0;
        pause = false;
        isEnable = IsFeverAllowed;
        Hub.TensionGague_grp.GoSetTheHookBar.SetActive(isEnable);
    }

    public override void Update()
    {
        if (pause || !isEnable || state is not (Step.Waiting or Step.Taken))
            return;
        _FTime += GameTime.Delta;
        if (state == Step.Waiting && _FTime >= FirstDelay)
            MakePoint(0);
        else if (state == Step.Taken && _FTime >= NextDelay)
            MakePoint(m_iCurrentKind + 1);
    }

    /// <summary>Called every frame of the fight with the tension's part of the full gauge.</summary>
    public void checkTention(float tentionValue)
    {
        var goal = m_fPointValue - Reach;
        if (state == Step.Shown && tentionValue >= goal && m_fBeforeValue < goal)
        {
            if (isPossMake)
                Pay(Marks[Math.Min(m_iCurrentKind, Marks.Length - 1)].Points + m_iCurrentKind, PointSprite);
            brokenHook();
            state = Step.Taken;
        }
        m_fBeforeValue = tentionValue;
    }

    /// <summary>The member's reel lets go: a new chain begins soon.</summary>
    public void VipBrokenHook()
    {
        brokenHook();
        _FTime = FirstDelay - NextDelay;
    }

    /// <summary>A rage was blocked.</summary>
    public void CreateBlockCrazyFever(SceneObject from) => Pay(BlockedRage, from);

    public void EndBattle()
    {
        brokenHook();
        state = Step.Ended;
        foreach (var flying in GaugeGet)
            flying.Finish();
    }

    public void Pause() => pause = true;
    public void Resume() => pause = false;

    /// <summary>The mark was missed.</summary>
    public void FinishAlpha() => brokenHook();

    void MakePoint(int kind)
    {
        _FTime = 0;
        if (!isPossMake)
            return;
        m_iCurrentKind = kind;
        var mark = Marks[Math.Min(kind, Marks.Length - 1)];
        m_fPointValue = ExtRandom.Range(mark.From, mark.To) - 0.005f * Math.Max(EasierBelow - Player.Rank, 0);
        var gauge = Hub.TensionGague_grp.Tension_gauge;
        PointSprite.Position = PointSprite.Position with { X = gauge.Object.Position.X + (m_fPointValue - 0.5f) * gauge.Width };
        PointSprite.SetActive(true);
        PointFocusSprite.SetActive(false);
        Hook_Point_Alpha.Duration = mark.Fade + (TutorialMgr.Instance?.IsPlayingLesson(LessonRules.FirstFish) == true ? 5 : 0);
        Hook_Point_Alpha.Restart();
        state = Step.Shown;
    }

    void Pay(int points, SceneObject from)
    {
        points += (int)(LureManager.Instance!.lureData?.flickActionPlus ?? 0) + (int)Hub.GetReelPlus(2);
        GaugeGet[m_iCurrentGetIndex].ShowGetPointEffect(points, from);
        m_iCurrentGetIndex = (m_iCurrentGetIndex + 1) % GaugeGet.Length;
    }

    void brokenHook()
    {
        Hook_Point_Alpha.Enabled = false;
        PointSprite.SetActive(false);
        _FTime = 0;
        state = Step.Waiting;
    }
}
