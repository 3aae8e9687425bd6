using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class RankUp_Panel
{
    [Template("Assets/AB_Prefab/Popup2/RankUp")]
    static SceneObject Build()
    {
        var texts = Hub.m_UI_SystemFont;
        var window = Ui.Window("RankUp", 520, 640, texts.GetRoadAdd(2));
        var panel = window.Add<RankUp_Panel>();
        window.Rays("Rays", (0, 150), 205);
        window.Icon("Trophy_higherRank", "icon/star", (0, 160), 150);
        panel.LevelNumber = window.Label("RankLV_higher_Label", "", (0, 152), TextStyles.BannerOn(Palette.Sun) with { Size = 46 }, 90);
        panel.Level = window.Label("labCurrentLV", "", (0, 62), TextStyles.Head, 440);

        window.Label("labGiftText", texts.GetRoadAdd(3), (0, 18), TextStyles.Caption with { Size = 16 }, 440);
        panel.Energy = window.Amount("goEnergy", "", (-118, -20), "icon/energy", 224, 44);
        panel.Bucks = window.Amount("goAddBucks", "", (118, -20), "icon/bucks", 224, 44);

        panel.Better = window.Group("Better");
        panel.Better.Label("labUpgradeText", texts.GetRoadAdd(6), (0, -72), TextStyles.Caption with { Size = 16 }, 440);
        panel.MostEnergy = panel.Better.Label("labAddEnergyValue", "", (0, -104), TextStyles.Good with { Size = 22 }, 440);
        panel.Strength = panel.Better.Label("labAddStrengthValue", "", (0, -138), TextStyles.Good with { Size = 22 }, 440);

        panel.Collect = window.Button("2_positive_btn", texts.GetPopup_Reward(3), (0, -238), ButtonSkins.Green, height: 76);
        panel.Collect.Pressed = Hub.popup_control.OnClickQuestRankUp;
        return window;
    }
}
