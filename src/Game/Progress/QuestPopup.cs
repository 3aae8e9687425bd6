/*
 * Shows the contest's task with either its fish or its map. The round calls CheckViewQuest, which
 * opens the window on the first call after ResetShowQuest and does nothing but return on later
 * ones. The OK button and the back key both end in Close, which brings up the gear window and then
 * tells the energy won by entering. Build must have run before, or the round goes on without a
 * window.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Tells the goal of a contest, once each time the water is reached.</summary>
public sealed class QuestPopup : Component
{
    /// <summary>
    /// Static, so it outlives the popup: without ResetShowQuest the next contest would show no
    /// goal.
    /// </summary>
    static bool m_bIsShowQuest;

    public SceneObject root { get; set; } = null!;
    public Sprite sprIcon { get; set; } = null!;
    public Label labTournamentTitle { get; set; } = null!;
    public Label labTargetFishName { get; set; } = null!;
    public ModelView fishPoint { get; set; } = null!;
    public Sprite sprMap { get; set; } = null!;

    public static bool IsShown => Living<QuestPopup>.One is { root.ActiveSelf: true };

    public static void Build(SceneObject parent)
    {
        var popup = parent.Group("QuestPopup").Add<QuestPopup>();
        var window = popup.root = Ui.Window("Goal", 520, 450, color: "sun");
        window.SetParent(popup.Object);
        window.SetActive(false);
        popup.labTournamentTitle = window.Title();
        window.Sprite("Water", "showcase/sea", (0, 28), 470, 230);
        popup.sprMap = window.Sprite("sprMap", "stage_101", (0, 40), 300, 160);
        // Lies almost in the same place as sprMap; ShowTournament switches on just one of them.
        popup.fishPoint = window.Group("fishPoint", (0, 44)).Add<ModelView>();
        popup.fishPoint.SetSize(330, 160);
        popup.fishPoint.IsAlive = true;
        popup.labTargetFishName = window.Label("labTarget", "", (0, -64), TextStyles.BodyOver with { Size = 24 }, 420);
        popup.sprIcon = window.Icon("sprIcon", "contest_ico_contm", (-196, 106), 62);
        window.Button("OK", "", (0, -148), ButtonSkins.Green, 240, 72).Says(static texts => texts.GetOK()).Pressed = popup.OnClickOK;
    }

    public static void ResetShowQuest() => m_bIsShowQuest = false;

    /// <summary>Asked by the round before every cast.</summary>
    public static bool CheckViewQuest()
    {
        if (!m_bIsShowQuest && Hub.m_bIsTournament)
        {
            Living<QuestPopup>.One?.ShowTournament();
            // Counts as a step even when there is no popup to show, and at most once between two
            // resets.
            Hub.mDailyMissionEvent.CheckDailyMission(MissionRules.Contest);
        }
        // An assignment, not a comparison: it marks the goal as shown, outside contests too, and
        // returns true in every case. Whether a window is open has to be asked of IsShown.
        return m_bIsShowQuest = true;
    }

    public static bool CheckBackKey()
    {
        if (!IsShown)
            return false;
        // Takes the same way as the OK button, so the energy is told with either.
        Living<QuestPopup>.One!.Close();
        return true;
    }

    public void ShowTournament()
    {
        // Without a current contest the window stays shut.
        if (Hub.mTournamentDataMgr.CurrentTournament is not { } contest)
            return;
        var isFish = ContestRules.IsForOneFish(contest.tType);
        sprIcon.Name = ContestTexts.Icon(contest.tType);
        labTournamentTitle.Text = ContestTexts.Task(contest.tType);
        fishPoint.Object.SetActive(isFish);
        sprMap.Object.SetActive(!isFish);
        sprMap.Name = $"stage_{contest.tMap}";
        labTargetFishName.Text = isFish ? Texts.getFishName(contest.tFish) : Hub.m_SourceTextData.Get_MapNameOrg(contest.tMap);
        if (isFish)
            ShowFish(contest);
        root.SetActive(true);
    }

    void OnClickOK(SceneObject go) => Close();

    void ShowFish(TournamentData contest)
    {
        var fish = GlobalData.Instance().GetFishLoadPathFromID(contest.tFish);
        // A fish that isn't found clears the model, so that an earlier contest's fish doesn't
        // remain in view.
        fishPoint.Model = fish?.prefabPath ?? "";
        fishPoint.Rotation = fish?.fishAlbumRotation ?? default;
    }

    void Close()
    {
        root.SetActive(false);
        // Away from the water the window only closes, and the entry energy stays untold.
        if (!Hub.IsInBattle)
            return;
        if (!Hub.NoUIBattle && BattleUI.Instance is { } fight)
        {
            fight.EquipmentWindow_grp.Object.SetActive(true);
            fight.EquipmentWindow_grp.ChangeData();
        }
        GiveEntryEnergy();
    }

    /// <summary>Entering a contest gives energy; here it is told.</summary>
    static void GiveEntryEnergy()
    {
        if (!Hub.m_bIsTournament || Hub.m_iGetEnergyTournament <= 0)
            return;
        Popups.ShowRewardPopup(PrizeIds.Energy, Hub.m_iGetEnergyTournament);
        // Zero marks the energy as told: with 5 waiting, the first Close shows 5 and the next one
        // stops at the check above.
        Hub.m_iGetEnergyTournament = 0;
    }
}
