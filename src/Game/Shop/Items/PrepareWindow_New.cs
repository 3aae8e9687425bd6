/*
 * Shows the window before fishing, as a duel or as an ordinary map, with one half of it active at
 * a time. Build makes both halves and hands the window and its two go buttons to a
 * Class_Prepare_grp. ShowPrepareWindow picks the half from the rival manager's state and fills it.
 * While a friend's invitation is open, Update counts it down and locks the duel button at the end,
 * and BeginDay closes a league duel that no longer holds.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The last look before a duel: its rules, what it costs, and how long an invitation still holds. It also knows ordinary maps.</summary>
public sealed class PrepareWindow_New : Component, IDayWindow
{
    Sprite sprMapBg = null!;
    SceneObject goRivalBattle = null!;
    MapPrepare goNoRivalBattle = null!;
    Label labRuleValue = null!, labBattleInfoTxt = null!, labRemainFriendBattle = null!;
    RivalSign rival = null!;
    Button go = null!;

    static RivalManager Duel => Hub.rival_Manager;

    public static Class_Prepare_grp Build(SceneObject root, VeskUI_Control hub)
    {
        var window = Ui.Window("PrepareWindow", 560, 700, color: "grape");
        window.SetParent(root);
        var prepare = window.Add<PrepareWindow_New>();
        window.CloseButton("2_xBtn_Prepare", hub.OnClickBTN);
        prepare.sprMapBg = window.Sprite("sprMapBg", "stage_200", (0, 166), 500, 190);
        prepare.BuildDuel(window.Group("goRivalBattle"), hub);
        prepare.goNoRivalBattle = MapPrepare.Build(window, hub);
        // The group takes its buttons from both halves, so BuildDuel and MapPrepare.Build have to
        // run before it is filled.
        var group = root.Add<Class_Prepare_grp>();
        (group.m_PrepareWindow, group.go_btn_gofishing_rival, group.go_btn_gofishing) = (prepare, prepare.go, prepare.goNoRivalBattle.go_btn_gofishing);
        return group;
    }

    void BuildDuel(SceneObject duel, VeskUI_Control hub)
    {
        goRivalBattle = duel;
        rival = RivalSign.Build(duel, (0, 108));
        var rule = duel.Sprite("Rule", "notice/sun", (0, 20), 500, 70).Object;
        rule.IconText("labRuleName", "", (-104, 0), TextStyles.Body with { Size = 20 }, "icon/clock", 36, 270).Label.Says(static texts => texts.GetRival(32));
        labRuleValue = rule.IconText("labRuleValue", "", (156, 0), TextStyles.Value with { Size = 20 }, "icon/energy", 36, 150).Label;
        labBattleInfoTxt = duel.Label("labBattleInfoTxt", "", (0, -60), TextStyles.Body, 480, 70);
        duel.Label("labPrepareTip", "", (0, -124), TextStyles.Soft, 480, 50).Says(static texts => texts.GetRival(37));
        labRemainFriendBattle = duel.Label("labRemainFriendBattle", "", (0, -172), TextStyles.Good, 400);
        go = duel.Button("8_GoCoins_btn_rival", "", (0, -246), ButtonSkins.Coral, 320, 80, "icon/duel").Says(static texts => texts.GetRival(18));
        go.Pressed = hub.OnClickBTN;
    }

    public void ShowPrepareWindow()
    {
        var isDuel = Duel.m_bIsRivalBattle;
        // Both halves are set on every call, since the same window may have shown the other kind
        // last time.
        goRivalBattle.SetActive(isDuel);
        goNoRivalBattle.Object.SetActive(!isDuel);
        if (isDuel)
            ShowRivalBattle();
        else
            ShowMap();
        Server.Energy_Sync();
    }

    public void SetSpendEnergy()
    {
        Hub.selectMapControl.energyCode = Hub.EnergyCode;
        goNoRivalBattle.ShowEnergy(Hub.spendEnergy[Hub.EnergyCode]);
    }

    /// <summary>Nobody stands in the new league where they stood in the last one.</summary>
    public void BeginDay()
    {
        // A friend's duel doesn't depend on the league and stays open, and a trip already under
        // way isn't interrupted.
        if (Object.ActiveInHierarchy && Duel is { m_bIsRivalBattle: true, IsFriendBattle: false } && !Hub.bGoFishing)
            Hub.ShowOFF_Prepare();
    }

    /// <summary>An invitation that has run out can't be taken any more.</summary>
    public override void Update()
    {
        // An end time of zero or less means there is nothing to count. Once the button is locked
        // the countdown stops too, until ShowRivalBattle unlocks it.
        if (!Duel.IsFriendBattle || Duel.friendBattleEndTime <= 0 || go.IsDisabled)
            return;
        labRemainFriendBattle.Text = GlobalData.GetRemainTime(Duel.friendBattleEndTime, true);
        // The end time itself already counts as expired.
        go.IsDisabled = ServerClock.UtcNowMilliseconds >= Duel.friendBattleEndTime;
    }

    /// <summary>Duels are fished without items.</summary>
    void ShowRivalBattle()
    {
        // The switched-on items are put aside here, and ShowMap brings them back with
        // RestoreUseItem. Keep the two calls as a pair, or the player's choice is lost between a
        // duel and a map.
        Player.Instance.SaveUseItem();
        Object.Title().Text = Texts.GetRival(19);
        rival.Show(Duel.battleResultOtherInfo);
        sprMapBg.Name = "stage_200";
        labRuleValue.Text = Texts.GetRival(33).Replace("#", $"{Duel.battleUseEnergy}");
        labBattleInfoTxt.Text = Duel.IsFriendBattle ? Texts.GetLocalString(40) : Texts.GetRival(34);
        // Clears what an earlier invitation left behind; for a friend's duel with an end time,
        // Update writes the new countdown.
        labRemainFriendBattle.Text = "";
        // Has to be reset for each duel, because Update does nothing while the button is disabled.
        go.IsDisabled = false;
    }

    void ShowMap()
    {
        Player.Instance.RestoreUseItem();
        var stage = Hub.selectMapControl.currStage;
        Object.Title().Text = Texts.GetForTheTrip();
        sprMapBg.Name = $"stage_{stage}";
        goNoRivalBattle.Show(stage);
        SetSpendEnergy();
    }
}
