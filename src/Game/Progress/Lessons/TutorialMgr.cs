using Ostrelle.Engine;
using Ostrelle.Protocol;
using static Ostrelle.Protocol.LessonRules;

namespace Ostrelle.Game;

/// <summary>
/// Leads the player through the game, one lesson at a time. A lesson watches the game and never holds it: what it waits for may
/// come late or not at all, and who goes elsewhere ends it. An unfinished one begins again at its next occasion.
/// </summary>
public sealed partial class TutorialMgr : Component, IBackKey
{
    public const int Lessons = LessonRules.Count;

    /// <summary>So many seconds a step looks for what it wants to point at, while the game is at rest.</summary>
    const float Patience = 5;
    const float HelpAfter = 20;

    readonly TUTO_DATA[] tutorials = LessonBook.Open();
    TUTO_Action? mCurrentTutorial, tapped;
    int m_iTutorialIndex, m_iStepIndex;
    GameMain.SceneNum place;
    float sought, tried;
    TextTable dicHelpTxt = null!;

    public TutorialPanel goTutorialPanel { get; set; } = null!;

    /// <summary>The guide waits for a press: on what is lit, or that it has been read.</summary>
    public bool IsWaiting => mCurrentTutorial is { IsOpen: false } && goTutorialPanel.IsCurrent;

    /// <summary>What the guide's hand asks to be pressed.</summary>
    public Widget? PointsAt => IsWaiting && mCurrentTutorial!.IsPress ? mCurrentTutorial.Target!() : null;

    public static TutorialMgr? Instance => Living<TutorialMgr>.One;
    public static bool IsPlayingTutorial => Instance is { mCurrentTutorial: not null };
    static int NextStage => RoadRules.StageOf(Hub.mainQuest_Mamanger.lastQuestID) + 1;

    public override void Created() => UiInput.AnyPressed += OnAnyPressed;
    public override void OnDestroyed() => UiInput.AnyPressed -= OnAnyPressed;

    public void ChangeLang() => dicHelpTxt = TextTable.Load("Data/Help/");

    public bool IsPlayingLesson(int lesson) => mCurrentTutorial is not null && m_iTutorialIndex == lesson;

    /// <summary>Who has cleared the first stage found the way there and landed a fish, whatever came after it.</summary>
    public bool isEndTutorial(int lesson) => tutorials[lesson].bIsEnd
        || lesson is FirstSteps or FirstFish && Hub.mainQuest_Mamanger.lastQuestID >= RoadRules.FirstQuest;

    public void SetEndFlag(int lesson, bool isEnd)
    {
        if (lesson < tutorials.Length)
            tutorials[lesson].bIsEnd = isEnd;
    }

    /// <summary>
    /// Does nothing while another lesson plays, in a duel, without anything to show it with, and when the player has had it; only
    /// the guide comes again and again.
    /// </summary>
    public void StartTutorial(int lesson)
    {
        var isDuel = Hub.IsInBattle && Hub.rival_Manager.m_bIsRivalBattle;
        if (!IsPlayingTutorial && !isDuel && (!isEndTutorial(lesson) || lesson == Guide) && tutorials[lesson].CanBegin())
            Play(lesson);
    }

    /// <summary>The lobby shows the way to the first stage, and to each of the next ones that have a lesson.</summary>
    public void CheckSelectMapTutorial()
    {
        if (!isEndTutorial(FirstSteps))
            StartTutorial(FirstSteps);
        else if (NextStage <= Grades && OfStages.Contains(NextStage) && !isEndTutorial(NextStage))
            StartTutorial(Guide);
    }

    /// <summary>Ends the lesson for now.</summary>
    public void CloseTutorial()
    {
        if (mCurrentTutorial is null)
            return;
        mCurrentTutorial = null;
        goTutorialPanel.Hide();
        quickItemInfoGrp.root.SetActive(false);
        LeaveRound();
    }

    /// <summary>Who knows all this already needs no lesson.</summary>
    public void Leave()
    {
        if (IsPlayingTutorial)
            End();
    }

    /// <summary>Rests while something is being shown; while the player tries something, it means what it always means.</summary>
    public bool CheckBackKey() => CloseQuickItemInfo() || goTutorialPanel.IsShown && mCurrentTutorial is { IsOpen: false };

    public override void Update()
    {
        if (mCurrentTutorial is not { } step)
            return;
        if (Hub.GetGameMain.CurrentScene != place || sought > Patience || IsFishLost() || step.IsTalk && Round is { gameState: eState.Cast })
            CloseTutorial();
        else if (IsRoundPaused(step))
            goTutorialPanel.Hide();
        else if (!step.IsOpen)
            Present(step);
        else if (step.Until!() || tried >= step.Lasts)
            GoOn();
        else
            LetTry(step);
    }

    /// <summary>The player has read it.</summary>
    public void OnClickTalk(SceneObject go)
    {
        if (mCurrentTutorial is { IsTalk: true } && goTutorialPanel.IsCurrent)
            GoOn();
    }

    /// <summary>A press belongs to the words over which it began.</summary>
    public void OnHoldTalk(SceneObject go, bool isDown)
    {
        if (!isDown)
            return;
        tapped = goTutorialPanel.IsCurrent ? mCurrentTutorial : null;
        if (tapped is { IsPress: true })
            goTutorialPanel.Beckon();
        if (tapped is { EndsWithPress: true })
            OnClickTalk(go);
    }

    public void OnTapTalk(SceneObject go)
    {
        if (mCurrentTutorial == tapped)
            OnClickTalk(go);
    }

    void LetTry(TUTO_Action step)
    {
        if (!Hub.IsEnableSceneTouchEvent())
            goTutorialPanel.Hide();
        else if (step.HasWords)
            goTutorialPanel.Present(step);
        var before = tried;
        tried += GameTime.Delta;
        if (before < HelpAfter && tried >= HelpAfter)
            step.Help?.Invoke();
    }

    void Present(TUTO_Action step)
    {
        if (goTutorialPanel.Present(step))
        {
            sought = 0;
            ShowOffTensionWarning();
            RestRound(true);
        }
        else if (Hub.IsEnableSceneTouchEvent() && !Hub.mainQuest_Mamanger.m_bSendEndQuest)
            sought += GameTime.Delta;
    }

    /// <summary>What is lit works at the first press, also while the guide still speaks of it. Comes before the pressed thing itself hears of it.</summary>
    void OnAnyPressed(Widget pressed)
    {
        if (mCurrentTutorial is { IsOpen: false, Target: { } target } && target() == pressed)
            GoOn();
    }

    void Play(int lesson)
    {
        m_iTutorialIndex = lesson;
        place = Hub.GetGameMain.CurrentScene;
        BeginRound();
        Take(0);
    }

    void GoOn()
    {
        var steps = tutorials[m_iTutorialIndex].step_data;
        var next = m_iStepIndex + 1;
        while (next < steps.Length && steps[next].IsDone?.Invoke() == true)
            next++;
        if (next < steps.Length)
            Take(next);
        else
            End();
    }

    void Take(int index)
    {
        m_iStepIndex = index;
        var step = mCurrentTutorial = tutorials[m_iTutorialIndex].step_data[index];
        sought = tried = 0;
        goTutorialPanel.Prepare(step.dialogue_num is { } text ? dicHelpTxt[text] : "");
        if (step.IsOpen)
        {
            goTutorialPanel.Hide();
            RestRound(false);
        }
        step.Begin?.Invoke();
        if (step.IsWayOn)
            Count();
    }

    void End()
    {
        Count();
        CloseTutorial();
    }

    /// <summary>The player has had it, at once. Should the server never hear of it, the lesson comes again at the next start of the game.</summary>
    void Count()
    {
        if (tutorials[m_iTutorialIndex].bIsEnd)
            return;
        tutorials[m_iTutorialIndex].bIsEnd = true;
        Server.ReqHelpEnd(m_iTutorialIndex);
    }
}
