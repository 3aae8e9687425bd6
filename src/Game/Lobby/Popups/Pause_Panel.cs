using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window of a paused round: go on, or give the cast up. The stores are a press away.</summary>
public sealed partial class Pause_Panel : Component
{
    public Label Coins { get; set; } = null!;
    public Label Bucks { get; set; } = null!;

    public Button GiveUp { get; set; } = null!;

    /// <summary>Strength for this fight, for bucks. Offered once.</summary>
    public Button Power { get; set; } = null!;

    public void OnClickQuestInfo(SceneObject button)
    {
        switch (button.Name)
        {
            case "2_Back_btn_Paused": Popups.CheckBackKeyPause(); break;
            case "2_negative_btn_pauseToidle": EndCast(); break;
            case "Power_btn": Popups.OfferPowerUp(); break;
            case "166_Plus_btn_coin": Hub.ShowRechargeCoin(); break;
            case "166_Plus_btn_bucks": Hub.ShowRechargeBucks(); break;
        }
    }

    public override void OnEnabled()
    {
        var isFight = Popups.pause_show_state != 0;
        GiveUp.Caption().Text = Texts.GetBattle_Pause(isFight ? 20 : 19);
        Power.Caption().Text = Texts.GetBattle_Pause(21);
        Power.Object.SetActive(isFight && Player.Instance.TempPowerUpStr == 0);
        ShowMoney();
    }

    public void ShowMoney()
    {
        Coins.Text = GlobalData.Amount(Player.Instance.coins);
        Bucks.Text = GlobalData.Amount(Player.Instance.bucks);
    }

    /// <summary>Before the bite the lure just comes back. A fish takes it along, so that is asked first.</summary>
    static void EndCast()
    {
        if (Popups.pause_show_state != 0)
            Popups.ShowGeneralPopup(PopupType.YesNo, 69);
        else
            Server.FishingCancel();
    }
}
