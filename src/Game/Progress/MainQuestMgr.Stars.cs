/*
 * Asks the server with 6025 how the star missions stand, and claims their prize with 6026. Both
 * answers have the same shape and end in SetStarQuestInfo, which stores the state and redraws the
 * panel from it, so the panel's fields must be set before an answer comes. The manager also calls
 * CheckStarQuest after a stage's claim has been accepted, because the stars may have changed by
 * then.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Star missions: all stars of the road count, and their panel lies above the road.
public sealed partial class MainQuestMgr
{
    public SceneObject StarMissionComplete = null!;
    public ProgressBar StarMissionGauge = null!;
    public Label labStarCount = null!;
    public Label labInfoTxt = null!;
    public SceneObject goRewardGrp = null!;
    public Label labRewardCount = null!;
    public Widget goDoneBtn = null!;
    public IconText labDoneTxt = null!;

    public Result_6025? mStarQuestData { get; private set; }

    public void CheckStarQuest() => Server.SetJsonData(6025, false, OnCheckStarQuest);

    public void OnClickStarMission(SceneObject go)
    {
        if (go.Name == "5_Info_Btn")
            Popups.ShowGeneralPopup(PopupType.OK, Texts.GetLocalString(20));
        else if (go.Name == "5_Done_Btn" && mStarQuestData is { } state)
        {
            // Keeps a second press from sending the claim twice. Both ways out, an answer or none,
            // must switch the input on again, or the button would stay dead.
            goDoneBtn.TakesInput = false;
            Server.Send(new(6026, new Json_6026 { qID = state.data.questInfo.questID })
            {
                Locks = true, OnReturn = OnStarQuestDone, OnNoReply = () => goDoneBtn.TakesInput = true,
            });
        }
    }

    void OnCheckStarQuest(string wwwdata)
    {
        if (Json.Read<Result_6025>(wwwdata) is { ret: 1 } state)
            SetStarQuestInfo(state);
    }

    void OnStarQuestDone(string wwwdata)
    {
        goDoneBtn.TakesInput = true;
        var state = Json.Read<Result_6025>(wwwdata);
        if (state.ret != 1)
        {
            Popups.ShowFailed();
            return;
        }
        // Taken before SetStarQuestInfo puts the new state in place of the old one; afterwards the
        // popup would show the prize of the next goal.
        var paid = mStarQuestData?.data.questInfo.rewardCount ?? 0;
        Player.GotchaPoint = state.data.token;
        SetStarQuestInfo(state);
        Popups.ShowRewardPopup(PrizeIds.GotchaPoints, paid);
    }

    void SetStarQuestInfo(Result_6025 state)
    {
        mStarQuestData = state;
        var (stars, goal) = (state.data.starCount, state.data.questInfo.goalCount);
        var isAllDone = goal == 0;
        StarMissionComplete.SetActive(isAllDone);
        // A goal of 0 means that nothing is left to win, and it must not become a divisor. With 45
        // stars of 60 the bar stands at 0.75; more stars than the goal stop at 1.
        StarMissionGauge.Value = isAllDone ? 1 : Math.Min(stars / (float)goal, 1);
        labStarCount.Object.SetActive(!isAllDone);
        labStarCount.Text = $"{Math.Min(stars, goal)} / {goal}";
        goDoneBtn.Object.SetActive(!isAllDone && stars >= goal);
        goDoneBtn.TakesInput = true;
        goRewardGrp.SetActive(!isAllDone);
        labRewardCount.Text = GlobalData.Amount(state.data.questInfo.rewardCount);
        labInfoTxt.Text = Texts.GetLocalString(18);
        labDoneTxt.Text = Texts.GetLocalString(19);
    }
}
