using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window of a paused round: go on, or give the cast up. The stores are a press away.</summary>
public sealed partial class Pause_Panel : Component
{
    public Label Coins { get; set; } = null!;
    public Label Bucks { get; set; } = null!;

    static VeskUI_Control Hub => VeskUI_Control.instance;

    public void OnClickQuestInfo(SceneObject button)
    {
        switch (button.Name)
        {
            case "2_Back_btn_Paused": Hub.popup_control.CheckBackKeyPause(); break;
            case "2_negative_btn_pauseToidle": Hub.facebook_json.FishingCancel(); break;
            case "166_Plus_btn_coin": Hub.ShowRechargeCoin(); break;
            case "166_Plus_btn_bucks": Hub.ShowRechargeBucks(); break;
        }
    }

    public override void OnEnabled() => ShowMoney();

    public void ShowMoney()
    {
        Coins.Text = GlobalData.Amount(Player.Instance.coins);
        Bucks.Text = GlobalData.Amount(Player.Instance.bucks);
    }
}
