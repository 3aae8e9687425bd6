using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The result of a find, made anew for each one.</summary>
public sealed class ItemResult : Component
{

    // by the find's number: its model, and what it brings
    static readonly (string Model, string Prize, int Amount)[] Finds =
        [("Can", "icon/coin", FishRules.CanCoins), ("Pearl", "icon/bucks", FishRules.PearlBucks), ("TreasureBox", "", 0), ("Bottle", "", 0)];

    public Label CatchItem_Label { get; set; } = null!;
    public Label CatchItem_Info_Label { get; set; } = null!;
    public ModelView CatchItem_FishPoint { get; set; } = null!;
    public IconText Prize { get; set; } = null!;
    public Tween_Result Tween_Result_item { get; set; } = null!;

    static VeskUI_Control Hub => VeskUI_Control.instance;

    [Template("Assets/AB_Prefab/UI/itemResult_Panel")]
    static SceneObject Build()
    {
        var panel = new SceneObject("itemResult_Panel").Add<Widget>().Object;
        var result = panel.Add<ItemResult>();
        panel.Sprite("Burst", "burst", default, Screen.Width, Screen.Height);
        panel.Sprite("Rays", "rays", (0, 150), 640, 640);
        panel.Sprite("Ribbon", "ribbon/sea", (0, 392), 516, 100);
        result.CatchItem_Label = panel.Label("3_CatchItem_Label", "", (0, 404), TextStyles.BannerOn(Palette.Sea5) with { Size = 38 }, 370);
        result.CatchItem_FishPoint = panel.Group("FishPoint", (0, 150)).Add<ModelView>();
        result.CatchItem_FishPoint.SetSize(360, 360);
        (result.CatchItem_FishPoint.Spin, result.CatchItem_FishPoint.IsFine) = (30, true);
        panel.Sprite("Flash", "glow/paper", (0, 150), 500, 500);

        panel.Sprite("PrizeFlash", "glow/sun", (0, -76), 60, 60);
        var prize = panel.Sprite("Prize", "pill", (0, -76), 190, 58).Object;
        result.Prize = prize.IconText("Value", "", default, TextStyles.OnDark with { Size = 32 }, "icon/coin", 52, 160);
        var text = panel.Sprite("Result_win_grp", "framed", (0, -205), 540, 150).Object;
        result.CatchItem_Info_Label = text.Label("3_CatchItemInfo_Value", "", default, TextStyles.Body with { Size = 20 }, 480, 120);
        var collect = panel.Button("2_CATCH_Item_btn", "", (0, -350), ButtonSkins.Coral, 260, 84).Says(static texts => texts.GetPopup_Reward(3));
        collect.Pressed = Hub.OnClickBTN_BattleResult;
        result.Tween_Result_item = panel.Add<Tween_Result>();
        panel.SetActive(false);
        return panel;
    }

    public void Show(int item)
    {
        var (model, prize, amount) = Finds[item - FishRules.FirstItem];
        CatchItem_Label.Text = Hub.m_UI_SystemFont.getFishName(item);
        CatchItem_Info_Label.Text = TextTable.Load("Data/Battle/")[$"{item - FishRules.FirstItem + 1}"].Replace("#", $"{amount}");
        CatchItem_FishPoint.Model = model;
        Prize.Icon.Name = prize;
        Prize.Text = $"+ {amount}";
        Object.SetActive(true);
        Tween_Result_item._isNew = amount > 0;
    }
}
