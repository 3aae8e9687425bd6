/*
 * Shows what was caught when it wasn't a fish, and hands it over when the player takes it. Build
 * makes the panel hidden, Show fills it from the Finds table and brings it into sight, and Collect
 * runs the caller's action, at once or after the chest has opened. The timeline reaches its pieces
 * by the names that Build gives them, so both must change together.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The result of a find, made anew for each one.</summary>
public sealed class ItemResult : Component
{
    /// <summary>
    /// Serves as the model's name in Finds and as the test in Collect, which is how a chest is told
    /// from other finds.
    /// </summary>
    const string Chest = "TreasureBox";

    // the lid's way in radians, and how long it is looked at
    const float LidOpen = 1.1f, OpeningTime = 0.9f;

    /// <summary>The chest gathers itself and springs open.</summary>
    static readonly Timeline Unlocking = new(
        Cue.Sound(0, "TresureBox"),
        Cue.Stretch("FishPoint", 0, 0.14f, Vector2.One, new(1.06f, 0.88f), Eases.QuadOut),
        Cue.Scale("FishPoint", 0.14f, 0.3f, null, 1.1f, Eases.BackOut),
        Cue.Scale("Flash", 0.14f, 0.6f, 0.3f, 1.5f, Eases.QuadOut),
        Cue.Fade("Flash", 0.14f, 0.08f, 0, 1),
        Cue.Fade("Flash", 0.3f, 0.5f, null, 0));

    // by the find's number: its model, and what it brings
    static readonly (string Model, string Prize, int Amount)[] Finds =
        [("Can", "icon/coin", FishRules.CanCoins), ("Pearl", "icon/bucks", FishRules.PearlBucks), (Chest, "", 0), ("Bottle", "", 0)];

    public Label CatchItem_Label { get; set; } = null!;
    public Label CatchItem_Info_Label { get; set; } = null!;
    public ModelView CatchItem_FishPoint { get; set; } = null!;
    public IconText Prize { get; set; } = null!;
    public Tween_Result Tween_Result_item { get; set; } = null!;
    public Button Take { get; set; } = null!;

    /// <summary>
    /// The button reports to the hub and not to Collect, which needs an action from its caller. The
    /// panel stays hidden until Show.
    /// </summary>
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
        result.CatchItem_FishPoint.SetSize(320, 320);
        (result.CatchItem_FishPoint.IsAlive, result.CatchItem_FishPoint.IsFine, result.CatchItem_FishPoint.KeepsSize) = (true, true, true);
        panel.Sprite("Flash", "glow/paper", (0, 150), 500, 500);

        panel.Sprite("PrizeFlash", "glow/sun", (0, -76), 60, 60);
        var prize = panel.Sprite("Prize", "pill", (0, -76), 190, 58).Object;
        result.Prize = prize.IconText("Value", "", default, TextStyles.OnDark with { Size = 32 }, "icon/coin", 52, 160);
        var text = panel.Sprite("Result_win_grp", "framed", (0, -205), 540, 150).Object;
        result.CatchItem_Info_Label = text.Label("3_CatchItemInfo_Value", "", default, TextStyles.Body with { Size = 20 }, 480, 120);
        var collect = panel.Button("2_CATCH_Item_btn", "", (0, -350), ButtonSkins.Coral, 260, 84).Says(static texts => texts.GetOK());
        collect.Pressed = Hub.OnClickBTN_BattleResult;
        result.Take = collect;
        result.Tween_Result_item = panel.Add<Tween_Result>();
        panel.SetActive(false);
        return panel;
    }

    /// <summary>A chest is opened first.</summary>
    public void Collect(Action taken)
    {
        if (CatchItem_FishPoint.Model != Chest)
        {
            taken();
            return;
        }
        // A second press while the lid moves ends here; otherwise the action would run twice.
        // Input isn't turned on again, which suits a panel made for a single find.
        if (!Take.TakesInput)
            return;
        Take.TakesInput = false;
        var chest = CatchItem_FishPoint;
        // Must come before the new tweens, which run on the same object and would be stopped as
        // well.
        Tweens.Stop(chest.Object);
        Tweens.Value(chest.Object, chest.Rotation.Y, 0, angle => chest.Rotation = new(0, angle, 0), new(0.2f));
        // Waits 0.14 seconds, until the chest has been pressed flat, then opens the lid by 1.1
        // radians, about 63 degrees, and is done at 0.49.
        Tweens.Value(chest.Object, 0, LidOpen, angle => chest.Pose.Turn("lid", Quaternion.CreateFromAxisAngle(Vector3.UnitX, angle)), new(0.35f, 0.14f, Eases.BackOut));
        Unlocking.Play(Object);
        // The flash has faded by 0.8 seconds, so the action follows at 0.9, after all movement.
        Tweens.Later(Object, OpeningTime, taken);
    }

    public void Show(int item)
    {
        // The item must be one of the four numbers from FirstItem on; any other throws for an
        // index out of range.
        var (model, prize, amount) = Finds[item - FishRules.FirstItem];
        CatchItem_Label.Text = Texts.getFishName(item);
        // The texts count from 1 and the table from 0, so the first find reads "1". A "#" in the
        // text gives way to the amount.
        CatchItem_Info_Label.Text = TextTable.Load("Data/Battle/")[$"{item - FishRules.FirstItem + 1}"].Replace("#", $"{amount}");
        (CatchItem_FishPoint.Model, CatchItem_FishPoint.Rotation) = (model, default);
        Prize.Icon.Name = prize;
        Prize.Text = $"+ {GlobalData.Amount(amount)}";
        Object.SetActive(true);
        CatchItem_FishPoint.Sway();
        // Depends on the amount alone, not on whether the find was seen before: chest and bottle
        // bring 0 and so give false.
        Tween_Result_item._isNew = amount > 0;
    }
}
