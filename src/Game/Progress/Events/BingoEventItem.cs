/*
 * Keeps one board square's quest, goals and claimed state, which BingoEventPopup refills through
 * ResetItem on a tab change or a granted claim, while it switches goFocus itself.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A square of the bingo board. The picture below it shows what it is.</summary>
public sealed class BingoEventItem : Component
{
    public SceneObject goFocus { get; set; } = null!;

    /// <summary>Can be claimed.</summary>
    public SceneObject goComplete { get; set; } = null!;
    public SceneObject goDone { get; set; } = null!;

    public BingoQuest Quest { get; private set; } = new();
    public BingoQuestProgress[] mGoalList { get; private set; } = [];
    public bool m_bIsDone { get; private set; }
    public bool m_bIsReadyDone => !m_bIsDone && mGoalList.All(static goal => goal.IsMet);

    /// <summary>
    /// The goals and the done state are set before the marks, because m_bIsReadyDone reads both of
    /// them.
    /// </summary>
    public void ResetItem(BingoQuest quest, BingoEvent bingo)
    {
        Quest = quest;
        mGoalList = BingoQuestProgress.Of(quest, bingo);
        m_bIsDone = bingo.IsDoneQuest(quest.QuestID);
        goDone.SetActive(m_bIsDone);
        goComplete.SetActive(m_bIsReadyDone);
    }
}
