using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The clock of power mode. It is armed when the fever is released and runs once the banner has played.</summary>
public sealed class FlickActionManager : Component
{
    const int flickCoolTime = 300;

    public static FlickActionManager? Instance => Living<FlickActionManager>.One;

    /// <summary>Seconds without any bonus, and extra seconds from the lure and the reel.</summary>
    public float maxFlickTime = 1, exMaxFlickTime;

    /// <summary>Armed or running; armed, it waits until the banner has played.</summary>
    public bool bFlickAction, bFlickAction_Before;
    public bool bPowerMode { get; private set; }

    float length, timer;
    int curCoolTime;
    bool pause;

    /// <summary>Time left in percent.</summary>
    public float actionValue { get; private set; }

    static Player Player => Player.Instance;
    static bool IsFirstLesson => TutorialMgr.Instance?.IsPlayingLesson(LessonRules.FirstFish) == true;

    public void SetFlickActionNew()
    {
        bFlickAction = bFlickAction_Before = true;
        length = exMaxFlickTime + (int)(1.5f * maxFlickTime * (Player.UseOneLuckyItem ? 2 : 1));
        (timer, curCoolTime, actionValue) = (0, 0, 100);
        Hub.ShakeTensionOnce();
    }

    public void FlickActionStart()
    {
        timer = 0;
        bPowerMode = true;
    }

    public override void Update()
    {
        if (pause && !IsFirstLesson || bFlickAction_Before)
            return;
        if (curCoolTime > 0)
            curCoolTime--;
        else if (bFlickAction)
            Run();
    }

    public void FlickActionReset()
    {
        bFlickAction = bFlickAction_Before = bPowerMode = false;
        (length, timer, actionValue, curCoolTime) = (0, 0, 0, 0);
    }

    public void Pause()
    {
        pause = true;
        if (IsFirstLesson)
            return;
        BattleUI.Instance!.flickActionUI.HideFlickGuage();
        BattleUI.Instance.flickActionUI.Object.SetActive(false);
    }

    public void Resume()
    {
        pause = false;
        BattleUI.Instance!.flickActionUI.ShowFlickGuage();
        BattleUI.Instance.flickActionUI.Object.SetActive(true);
    }

    /// <summary>The first lesson holds the time still.</summary>
    void Run()
    {
        if (!IsFirstLesson)
            timer += GameTime.Delta;
        actionValue = MathF.Max(100 - timer * 100 / length, 0);
        if (timer >= length)
            RunOut();
    }

    void RunOut()
    {
        bFlickAction = bPowerMode = false;
        (length, timer, curCoolTime) = (0, 0, flickCoolTime);
        Player.UseOneLuckyItem = false;
        Hub.SetBuffIcon(1, true);
        Hub.Buff_Middle_grp[2].SetActive(false);
    }
}
