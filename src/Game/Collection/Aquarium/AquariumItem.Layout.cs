/*
 * Lays out one row of the aquarium list. Build makes all three forms of the row at once, one upon
 * the other: a fish, a free place and a place for sale. Show, in the class's other half, then
 * leaves one of them active. AquariumUI uses the finished row as the template of its scroll view,
 * and all clicks in it go to OnClickBtn.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class AquariumItem
{
    /// <summary>
    /// Also the cell height of the list. The card is 8 lower, 144, which leaves a gap between rows.
    /// </summary>
    public const float Height = 152;
    /// <summary>
    /// 8 less than the list's cell width of 576 in AquariumUI, so change the two together.
    /// </summary>
    const float Wide = 568;

    public SceneObject goFront { get; set; } = null!;
    public SceneObject goEmpty { get; set; } = null!;
    public SceneObject goNotOpen { get; set; } = null!;
    public Button AddSlot { get; set; } = null!;
    public ModelView FishPoint { get; set; } = null!;
    public Sprite infish_FishGrade { get; set; } = null!;
    public Label infish_labFishName { get; set; } = null!;
    public SceneObject infish_EnergyIcon { get; set; } = null!;
    public SceneObject infish_goComplete { get; set; } = null!;
    public ProgressBar infish_Gauge { get; set; } = null!;
    public Label infish_labTimer { get; set; } = null!;
    public IconText infish_labPrice { get; set; } = null!;
    public AquaButtons buttons { get; set; } = null!;

    public static SceneObject Build()
    {
        var row = new SceneObject("Aquarium_Item");
        var item = row.Add<AquariumItem>();
        row.Card("Card", default, Wide, Height - 8);
        item.BuildFish(item.goFront = row.Group("goFront"));
        item.goEmpty = row.Group("goEmpty");
        item.goEmpty.Sprite("Water", "showcase/sea", (-190, 1), 170, 126);
        item.goEmpty.Icon("Fish", "icon/fish", (-190, -2), 84).Alpha = 0.3f;
        item.goEmpty.Label("Words", "", (-92, 1), TextStyles.Soft with { Size = 22 }, 340, align: TextAlign.Left).Says(static texts => texts.GetAqua(2));
        item.goNotOpen = row.Group("goNotOpen");
        var words = item.goNotOpen.IconText("Words", "", (-90, 1), TextStyles.Soft with { Size = 22 }, "icon/lock", 54, 340);
        words.Icon.Alpha = 0.7f;
        words.Label.Says(static texts => texts.GetAqua(4));
        // The caption stays empty here, because the price depends on the place and is written by
        // SetItemNoOpen. The name is a case in OnClickBtn.
        item.AddSlot = item.goNotOpen.Button("11_AddSlotBtn", "", (180, 1), ButtonSkins.Green, 160, 62, "icon/bucks");
        item.AddSlot.Pressed = item.OnClickBtn;
        return row;
    }

    void BuildFish(SceneObject front)
    {
        front.Sprite("Water", "showcase/sea", (-190, 1), 170, 126);
        FishPoint = front.Group("FishPoint", (-190, -2)).Add<ModelView>();
        FishPoint.SetSize(150, 96);
        infish_FishGrade = front.Icon("infish_FishGrade", "grade_e", (-250, 42), 40);
        infish_EnergyIcon = front.Icon("infish_EnergyIcon", "icon/energy", (-128, 42), 34).Object;
        infish_labFishName = front.Label("infish_labFishName", "", (-92, 44), TextStyles.Body with { Size = 20 }, 196, align: TextAlign.Left);
        infish_Gauge = front.Bar("infish_Gauge", (6, 10), 196, 24, "sky", "bar/sand");
        infish_labTimer = front.Label("infish_labTimer", "", (6, 11), TextStyles.CaptionOver with { Size = 16 });
        // Lies over the right end of the gauge, which reaches x 104 (6 + 98). It shows only for a
        // grown fish, when the timer's text on the gauge is blank.
        infish_goComplete = front.Icon("infish_goComplete", "icon/done", (86, 10), 38).Object;
        front.Label("Caption", "", (-92, -34), TextStyles.Caption with { Size = 15 }, 76, align: TextAlign.Left).Says(static texts => texts.GetAqua(8));
        infish_labPrice = front.IconText("infish_labPrice", "", (42, -34), TextStyles.Value with { Size = 20 }, "icon/coin", 34, 118);
        // With the detail button the lower row has three round buttons, at x 142, 196 and 250. The
        // last one ends at 272, inside the card's edge at 284.
        buttons = AquaButtons.Build(front, (196, 0), OnClickBtn, withDetail: true);
    }
}
