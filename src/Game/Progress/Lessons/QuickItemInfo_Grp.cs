/*
 * Builds one hidden window and refills it for either quick item whenever it is shown. TutorialMgr
 * starts the matching lesson and rests the round before it calls Show, and the buttons lead back
 * to it. The window doesn't keep which item it shows: UseQuickItem takes that from the lesson
 * being played, closes the window and only then starts the item.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Tells what a quick item of the fight does and costs, and offers to use it at once.</summary>
public sealed class QuickItemInfo_Grp : Component
{
    public SceneObject root { get; set; } = null!;
    public Label labName { get; set; } = null!;
    public Label labDesc { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public Button goUseBtn { get; set; } = null!;
    public Toggle NoMore { get; set; } = null!;

    public static QuickItemInfo_Grp Build(SceneObject parent, TutorialMgr lessons)
    {
        var window = Ui.Window("QuickItemInfo", 500, 500);
        window.SetParent(parent);
        window.Get<Panel>()!.Layer = MainScene.LessonLayer;
        // The component sits on the parent, not on the window, so hiding root switches off the
        // window alone.
        var info = parent.Add<QuickItemInfo_Grp>();
        info.root = window;
        info.labName = window.Title();
        window.Rays("Rays", (0, 92), 190);
        info.Icon = window.Icon("Icon", "icon/rod_power", (0, 92), 104);
        info.labDesc = window.Label("labDesc", "", (0, 0), TextStyles.Body with { Size = 20 }, 440, 60);
        window.Label("labUseText", "", (0, -58), TextStyles.Soft, 440).Says(static texts => texts.GetRoadAdd(36));
        info.goUseBtn = window.Button("Use_Btn", "", (0, -112), ButtonSkins.Green, 240, 68, "icon/bucks").ByHandOnly();
        info.goUseBtn.Pressed = _ => lessons.UseQuickItem();
        window.CloseButton("227_Close_btn", _ => lessons.CloseQuickItemInfo());
        info.NoMore = window.Switch("3_btn_Toggle", (-150, -194));
        window.Label("labDontAskText", "", (-92, -194), TextStyles.Soft, 290, align: TextAlign.Left).Says(static texts => texts.GetRoadAdd(35));
        window.SetActive(false);
        return info;
    }

    /// <summary>Who can't pay for it can only close.</summary>
    public void Show(bool isPower)
    {
        var player = Player.Instance;
        // The text number is the title and the next one the description: 7 and 8 for power, 9 and
        // 10 for the other.
        var (text, icon, stock, price) = isPower
            ? (7, "icon/rod_power", player.QuickItemCount417, player.QuickItemPrice417)
            : (9, "icon/hook_power", player.QuickItemCount418, player.QuickItemPrice418);
        labName.Text = Texts.GetReady_Prepare(text);
        labDesc.Text = Texts.GetReady_Prepare(text + 1);
        Icon.Name = icon;
        // Stock goes before money: with 2 in stock the button reads the free text and "(2)"
        // without an icon, with none it shows the price beside the bucks.
        goUseBtn.Caption().Icon.Name = stock > 0 ? "" : "icon/bucks";
        goUseBtn.Caption().Text = stock > 0 ? $"{Texts.GetStringByKey("FreeCost")} ({stock})" : GlobalData.Amount(price);
        goUseBtn.Object.SetActive(stock > 0 || player.bucks >= price);
        // CloseQuickItemInfo reads this switch to choose between End and CloseTutorial, so a
        // choice from the last time must not linger.
        NoMore.Value = false;
        root.SetActive(true);
    }
}
