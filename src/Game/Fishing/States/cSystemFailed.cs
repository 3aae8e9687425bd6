using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The fish is lost. After a moment the rod is ready again; a duel or time attack is over.</summary>
public sealed class cSystemFailed : GameSystem
{
    const float Length = 1.5f;

    // why it was lost, and the lesson about it
    static readonly (int Why, int Lesson)[] LossLessons = [(1, LessonRules.TooFar), (2, LessonRules.TooTight)];

    float timer;
    bool isDone;

    public override void Start()
    {
        (timer, isDone) = (0, false);
        Sounds?.StopSnd();
        if (Hub.IsNormalBattle)
            Screen.PlaySoundLost();
        else
            Screen.StopBGMBattle();
        Hub.Root_Battle_Pause_Btn.SetActive(false);
        Screen.SetMsgManager(3, true);
        Popups.LostLure = Player.GetEquippedLureData();
        Server.Game_Lure_Destory(Player.GetEquippedLureData()?.longIndex ?? 0, isFail: true);
        Player.TempPowerUpStr = 0;
        Hub.ShowOffSetTheHookSlider();
    }

    public override void Update()
    {
        if (isDone || (timer += GameTime.Delta) <= Length)
            return;
        isDone = true;
        if (RunOverlay.Current is { } run)
            run.ShowResult();
        else if (!StartLesson())
            Round.ChangeState(eState.Idle);
    }

    public override void End(eState nextState) => Popups.LostLure = null;

    /// <summary>True when a lesson takes the round from here.</summary>
    static bool StartLesson()
    {
        foreach (var (why, lesson) in LossLessons)
            if (why == Popups.m_iPopupState_Battle && Lessons?.isEndTutorial(lesson) == false)
            {
                Lessons.StartTutorial(lesson);
                return IsLesson(lesson);
            }
        return false;
    }
}
