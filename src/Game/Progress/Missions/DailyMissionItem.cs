/*
 * Draws one mission from the values that DailyMissionEvent passes in and decides nothing itself; a
 * full redraw takes Show, SetFace and ShowLock together, as each sets different parts of the row.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A row of the daily missions.</summary>
public sealed class DailyMissionItem : Component
{
    public Sprite Card { get; set; } = null!;
    public Button go_btn_receive_grp { get; set; } = null!;
    public SceneObject go_btn_complete_grp { get; set; } = null!;
    public Label Label_Mission { get; set; } = null!;
    public Label label_progress_value { get; set; } = null!;
    public Label labLock { get; set; } = null!;
    public ProgressBar Progress { get; set; } = null!;
    public IconText Label_Reward_value { get; set; } = null!;
    public Sprite sprStarIcon { get; set; } = null!;

    public void Show(DailyMissionData mission, string task, int count)
    {
        Label_Mission.Text = task;
        Label_Reward_value.Icon.Name = RewardIconMgr.NameOf(mission.Prize);
        Label_Reward_value.Text = GlobalData.Amount(mission.Reward);
        ShowProgress(count, mission.Goal);
    }

    /// <summary>
    /// Called alone as well, when only the number of claims changes. The goal must be above 0, and
    /// the cast keeps the fraction: 1 of 4 gives 0.25, where whole numbers would give 0.
    /// </summary>
    public void ShowProgress(int count, int goal)
    {
        label_progress_value.Text = $"{count}/{goal}";
        Progress.Value = count / (float)goal;
    }

    /// <param name="quest">The stage that it waits for; 0 when it can be done.</param>
    public void ShowLock(int quest)
    {
        labLock.Text = quest > 0 ? Texts.GetOpening(quest) : "";
        Progress.Object.SetActive(quest == 0);
        label_progress_value.Object.SetActive(quest == 0);
    }

    /// <summary>
    /// Three faces: an open mission has a disabled button, a ready one a marked card and a live
    /// button, and a claimed one the stamp in place of button and prize. The star changes as soon
    /// as the mission is ready, not at the claim.
    /// </summary>
    public void SetFace(bool isReady, bool isDone)
    {
        Card.Name = isReady ? "card/selected" : "card";
        sprStarIcon.Name = isReady || isDone ? "mission_ico_com" : "mission_ico_not";
        go_btn_receive_grp.Object.SetActive(!isDone);
        go_btn_receive_grp.IsDisabled = !isReady;
        go_btn_complete_grp.SetActive(isDone);
        Label_Reward_value.Object.SetActive(!isDone);
    }
}
