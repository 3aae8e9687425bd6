using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The last look before a duel: its rules, what it costs, and how long an invitation still holds.</summary>
public sealed class PrepareWindow_New : Component
{
    Label labRuleValue = null!, labBattleInfoTxt = null!, labRemainFriendBattle = null!;
    Button go = null!;

    static VeskUI_Control Hub => VeskUI_Control.instance;
    static RivalManager Duel => Hub.rival_Manager;

    public static Class_Prepare_grp Build(SceneObject root, VeskUI_Control hub)
    {
        var window = Ui.Window("PrepareWindow", 560, 700, color: "grape");
        window.SetParent(root);
        var prepare = window.Add<PrepareWindow_New>();
        window.Title().Says(static texts => texts.GetRival(19));
        window.CloseButton("2_xBtn_Prepare", hub.OnClickBTN);
        window.Sprite("sprMapBg", "stage_200", (0, 166), 500, 190);
        var rule = window.Sprite("Rule", "notice/sun", (0, 20), 500, 70).Object;
        rule.IconText("labRuleName", "", (-104, 0), TextStyles.Body with { Size = 20 }, "icon/clock", 36, 270).Label.Says(static texts => texts.GetRival(32));
        prepare.labRuleValue = rule.IconText("labRuleValue", "", (156, 0), TextStyles.Value with { Size = 20 }, "icon/energy", 36, 150).Label;
        prepare.labBattleInfoTxt = window.Label("labBattleInfoTxt", "", (0, -60), TextStyles.Body, 480, 70);
        window.Label("labPrepareTip", "", (0, -124), TextStyles.Soft, 480, 50).Says(static texts => texts.GetRival(37));
        prepare.labRemainFriendBattle = window.Label("labRemainFriendBattle", "", (0, -172), TextStyles.Good, 400);
        prepare.go = window.Button("8_GoCoins_btn_rival", "", (0, -246), ButtonSkins.Coral, 320, 80, "icon/duel").Says(static texts => texts.GetRival(18));
        prepare.go.Pressed = hub.OnClickBTN;
        var group = root.Add<Class_Prepare_grp>();
        (group.m_PrepareWindow, group.go_btn_gofishing_rival) = (prepare, prepare.go);
        return group;
    }

    /// <summary>Duels are fished without items.</summary>
    public void ShowPrepareWindow()
    {
        Player.Instance.SaveUseItem();
        var texts = Hub.m_UI_SystemFont;
        labRuleValue.Text = texts.GetRival(33).Replace("#", $"{Duel.battleUseEnergy}");
        labBattleInfoTxt.Text = Duel.IsFriendBattle ? texts.GetLocalString(40) : texts.GetRival(34);
        labRemainFriendBattle.Text = "";
        go.IsDisabled = false;
        Hub.facebook_json.Energy_Sync();
    }

    /// <summary>The duel is paid for as a whole; its casts are free.</summary>
    public void SetSpendEnergy() => Hub.selectMapControl.energyCode = 4;

    /// <summary>An invitation that has run out can't be taken any more.</summary>
    public override void Update()
    {
        if (!Duel.IsFriendBattle || Duel.friendBattleEndTime <= 0 || go.IsDisabled)
            return;
        labRemainFriendBattle.Text = GlobalData.GetRemainTime(Duel.friendBattleEndTime, true);
        go.IsDisabled = ServerClock.UtcNowMilliseconds >= Duel.friendBattleEndTime;
    }
}
