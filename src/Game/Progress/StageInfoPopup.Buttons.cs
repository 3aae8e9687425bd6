/*
 * Handles what the player does in the popup: the buttons of the stage window, those of the result
 * and the feast, and the back key. Both click handlers choose by object name, so a renamed button
 * stops working without an error. Each way out goes through ClosePoupup, which resets the view,
 * and only then starts a stage, leaves the water or opens the next window.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class StageInfoPopup
{
    public void OnClickBTN(SceneObject go)
    {
        switch (go.Name)
        {
            case "15_Enter_btn" when mQuestData is { } quest:
                ClosePoupup();
                SoundManager.Instance?.PlaySnd(SoundManager.eSoundIndex.QuestMissionStart, false);
                Hub.GoStageMap(quest.questID, quest.mapNum);
                break;
            case "15_Done_btn" when mQuestData is { } quest:
                // Stops a second press from sending the claim twice. FailQuestDone and ShowButtons
                // let the button take input again.
                goBtnDone.TakesInput = false;
                Quests.SendQuestDone(quest.questID);
                break;
            case "15_Close_btn":
                ClosePoupup();
                break;
        }
    }

    public void OnClickResult(SceneObject go)
    {
        switch (go.Name)
        {
            case "21_NextStar_btn" when mQuestData is { } quest:
                GoOn(quest);
                break;
            // When there is no next quest the case doesn't match, and the press does nothing.
            case "15_NextStage_btn" when mQuestData is { } quest && Quests.GetNextQuestData(quest.questID) is { } next:
                GoOn(next);
                break;
            case "15_Close_btn":
                OnClickClose();
                break;
        }
    }

    /// <summary>A claim was refused, or got no answer.</summary>
    public void FailQuestDone()
    {
        if (mQuestView is QuestView.Info)
            ClosePoupup();
        goBtnDone.TakesInput = true;
    }

    public bool CheckBackKey()
    {
        // False leaves the key to others; true says that the popup has used it.
        if (mQuestView == QuestView.NONE)
            return false;
        OnClickClose();
        return true;
    }

    /// <summary>A stage is over when its result is closed: from the water that leads back to the lobby.</summary>
    public void OnClickClose()
    {
        // Must be read before ClosePoupup, which sets the view to NONE.
        var isStageOver = mQuestView == QuestView.Result && Hub.IsInBattle;
        ClosePoupup();
        if (!isStageOver)
            return;
        Quests.EndQuest();
        BattleUI.Instance?.BattleUI_BackBTN();
    }

    public void ClosePoupup()
    {
        // The result is dropped only when one was on show. A second call finds NONE and doesn't
        // reset again.
        if (mQuestView == QuestView.Result)
            Quests.ResetResult();
        mQuestView = QuestView.NONE;
        goQuestInfo.SetActive(false);
        questResult.Root.SetActive(false);
        roadFeast.Object.SetActive(false);
    }

    /// <summary>On with another star or stage: at once when it is on the same water, else by way of its map.</summary>
    void GoOn(QuestData quest)
    {
        // Closing comes first: it would otherwise wipe the view that ShowQuest sets below.
        ClosePoupup();
        Popups.bRankUpBlock = true;
        // SelectMap is asked for only while in battle, as the left side is tested first.
        if (Hub.IsInBattle && quest.mapNum == Hub.GetGameMain.SelectMap)
        {
            Quests.StartQuest(quest.questID);
            // ShowQuest counts stages from 0 and adds FirstQuestID back.
            ShowQuest(quest.questID - MainQuestMgr.FirstQuestID, true);
            BattleUI.Instance?.SetQuestInfo();
            return;
        }
        // Asks for the reminder after the change of map; ShowQuest clears the flag once it shows
        // one.
        Quests.m_bIsShowDescInMap = true;
        Hub.GoStageMap(quest.questID, quest.mapNum);
    }
}
