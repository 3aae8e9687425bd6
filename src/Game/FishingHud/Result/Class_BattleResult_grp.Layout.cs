/*
 * Builds the result screen piece by piece and fills the fields through which other code reaches
 * it. Build puts the component on the root, has BuildFishPanel lay out the page, then adds the
 * place for finds, the input block and the popup, and returns with the fish's part and the block
 * hidden. Places are measured from the middle of the parent, y upwards. Values start empty, as
 * they are written once a catch is known. The camera and the three buttons at the foot report to
 * the hub, while the selling button calls the balance.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Class_BattleResult_grp
{
    /// <summary>So wide that a row waits beside the picture, not in its edge.</summary>
    const float Wide = 544;

    public static Class_BattleResult_grp Build(VeskUI_Control hub, SceneObject root)
    {
        var result = root.Add<Class_BattleResult_grp>();
        result.BuildFishPanel(hub, root.Area("Fish_Panel", default, Screen.Width, Screen.Height).Object);
        result.ItemResult_Panel_Point = root.Group("ItemResult_Panel_Point");
        var block = root.Area("BlockCollider", default, Screen.Width, Screen.Height);
        block.TakesInput = true;
        result.BlockCollider = block.Object;
        result.GoNewFishPopup = NewFishPopup.Build(root);
        // Both are hidden only here, because Tween_Result_fish is null until the last step of
        // BuildFishPanel has set it.
        result.Tween_Result_fish.Object.SetActive(false);
        result.BlockCollider.SetActive(false);
        return result;
    }

    /// <summary>
    /// The order counts: BuildStage sets FishPoint, which the last line hands on, and the balance
    /// must exist before the selling button is tied to it.
    /// </summary>
    void BuildFishPanel(VeskUI_Control hub, SceneObject panel)
    {
        panel.Sprite("Burst", "burst", default, Screen.Width, Screen.Height);
        BuildStage(panel);
        // Its middle at -222 and half its height, 320, put the upper edge at y 98, where the
        // badges sit; the rows below begin at 54.
        panel.Sprite("Paper", "page/result", (0, -222), 612, 640);
        FishName_Label = Row("Name", 54, 40).Label("FishName_Label", "", default, TextStyles.Head with { Size = 30 }, 540);
        BuildMeasures(Row("Measures", -8, 66));
        BuildEarnings(Row("Earnings", -86, 66));
        // Shares the height of the earnings, whose cards stand at -186 and 0. This one stands at
        // 186, and three cards of 172 reach from -272 to 272, which is just Wide.
        GoWorldRank = BuildRankLine(Row("Rank", -86, 66));
        BuildRecords(hub, Row("Records", -205, 152));
        var foot = panel.Group("Anchor_Bottom", (0, -332));
        BuildButtons(hub, foot.Group("Btn_grp"));
        var balance = BuildBalance(foot.Group("Foot").Sprite("Balance", "pill", (0, -86), Wide, 46).Object);
        SideButtons = panel.Group("SideButtons", (0, 150));
        SideButtons.RoundButton("10_Share_Btn", "icon/camera", (276, 0), "sea", 54).Pressed = hub.OnClickBTN_BattleResult;
        var sell = SideButtons.RoundButton("AllSellBtn", "icon/aquarium", (-276, 0), "sun", 54);
        sell.Pressed = balance.OnBtn;
        sell.Object.RedDot("RedDot", (20, 20));
        // Button and balance know each other: a press goes to the balance, and the balance holds
        // the button's object.
        balance.AllSell = sell.Object;
        // The badges lie on one spot and differ only by the number in their names; how many there
        // are is decided in Tween_Result_Fish.
        for (var i = 0; i < Tween_Result_Fish.BadgeCount; i++)
            panel.Icon($"Badge_{i}", "con_new", (0, 98), 46);
        Tween_Result_fish = Tween_Result_Fish.Build(hub, panel, FishPoint);

        SceneObject Row(string name, float y, float height) => panel.Area(name, (0, y), Wide, height).Object;
    }

    /// <summary>Over the paper: the fish in its light, its grade at the right, its record at the left.</summary>
    void BuildStage(SceneObject panel)
    {
        panel.Sprite("Rays", "rays", (0, 232), 560, 560);
        FishPoint = panel.Area("Fish", (0, 230), 0, 0).Object.Group("FishPoint").Add<ModelView>();
        FishPoint.SetSize(540, 320);
        FishPoint.IsAlive = FishPoint.IsFine = FishPoint.KeepsSize = true;
        panel.Sprite("Confetti", "confetti", (0, 255), Screen.Width, 380);
        // The twinkles are children of this point, so their places count from the fish: the first
        // is at y 96 here and at 326 on the panel.
        var twinkles = panel.Area("Twinkles", (0, 230), 0, 0).Object;
        foreach (var (x, y, size) in ((float, float, float)[])[(-168, 96, 48), (176, 104, 42), (-206, -92, 38), (212, -84, 46)])
            twinkles.Icon("Twinkle", "twinkle", (x, y), size);
        Grade = panel.Icon("Grade", "grade_e", (240, 262), 100);

        // Glow, rays and mark share one centre, the mirror image of the grade's at 240; the prize
        // hangs 62 below it.
        panel.Sprite("Flash", "glow/paper", (-240, 262), 40, 40);
        panel.Sprite("MarkRays", "rays", (-240, 262), 190, 190);
        RecordIcon = panel.Icon("Mark", "con_new", (-240, 262), 86);
        var prize = panel.Sprite("Prize", "pill", (-240, 200), 96, 36).Object;
        RecordPrize = prize.IconText("RecordPrize", "", default, TextStyles.OnDark with { Size = 20 }, "icon/bucks", 32, 84);

        Ribbon = CatchRibbon.Build(panel);
    }

    void BuildMeasures(SceneObject row)
    {
        Weight_value = Measure(row, "Weight", (-139, 266), "icon/scale", static texts => texts.GetResult(5));
        BestWeight_value = Measure(row, "Best", (139, 266), "icon/trophy", static texts => texts.GetBest());
    }

    void BuildEarnings(SceneObject row)
    {
        Exp_Value = Measure(row, "Experience", (-186, 172), "icon/exp", static texts => texts.GetResult(1));
        Time_Value = Measure(row, "Time", (0, 172), "icon/clock", static texts => texts.GetResult(2));
        // Measure returns just the value's label, so the icon is looked up by its path. Whoever
        // renames the card or its "Icon" must change this too.
        Exp_sprite = row.Find("Experience/Icon")!;
    }

    static RankLine BuildRankLine(SceneObject row)
    {
        var line = row.Group("GoWorldRank").Add<RankLine>();
        line.World_Rank = Measure(line.Object, "World_Rank", (186, 172), "icon/globe", static _ => "");
        // The value's label hangs directly on its card, so the parent leads to the icon and title
        // made beside it.
        var card = line.World_Rank.Object.Parent!;
        line.Icon = card.Find("Icon")!.Get<Sprite>()!;
        line.Title = card.Find("Title")!.Get<Label>()!;
        // Both arrows take the same spot, so they would overlap if shown together.
        line.World_Rank_up = card.Icon("World_Rank_up", "icon/up", (70, 14), 24).Object;
        line.World_Rank_down = card.Icon("World_Rank_down", "icon/down", (70, 14), 24).Object;
        return line;
    }

    /// <summary>An icon, and a value below its name.</summary>
    static Label Measure(SceneObject row, string name, (float X, float Width) at, string icon, Func<UI_SystemFont, string> title)
    {
        var card = row.Card(name, (at.X, 0), at.Width, 66).Object;
        // Where the text begins. A card of 172 gives 62 - 86 = -24: the icon's middle is at -52,
        // its edge at -74, and the text ends at 74, which leaves 12 free on each side.
        var left = 62 - at.Width / 2;
        card.Icon("Icon", icon, (left - 28, 1), 44);
        card.Label("Title", "", (left, 14), TextStyles.Caption with { Size = 15 }, at.Width - 74, align: TextAlign.Left).Says(title);
        return card.Label("Value", "", (left, -10), TextStyles.Value with { Size = 24 }, at.Width - 74, align: TextAlign.Left);
    }

    void BuildButtons(VeskUI_Control hub, SceneObject group)
    {
        Button("2_RELEASE_btn", -186, ButtonSkins.Green, "icon/fish", static texts => texts.GetResult(4));
        Button("3_Aqua_btn", 0, ButtonSkins.Blue, "icon/aquarium", static texts => texts.GetAqua(1));
        // The caption beside the coin is kept for the price; the other two buttons show only an
        // icon there, and their labels are dropped.
        Btn_Price_Label = Button("2_CATCH_btn", 186, ButtonSkins.Coral, "icon/coin", static texts => texts.GetResult(3));

        Label Button(string name, float x, ButtonSkin skin, string icon, Func<UI_SystemFont, string> text)
        {
            var button = group.Button(name, "", (x, 0), skin, 174, 84, icon);
            // One handler serves all three, so check it before renaming a button.
            button.Pressed = hub.OnClickBTN_BattleResult;
            var sign = button.Caption();
            // Moved up to leave room for the button's name, which is a label of its own at -14.
            sign.Object.LocalPosition = new(0, 20, 0);
            sign.Icon.SetSize(40, 40);
            sign.Label.Style = button.Skin!.Label with { Size = 26 };
            button.Object.Label("Name", "", (0, -14), button.Skin.Label with { Size = 21 }, 150).Says(text);
            return sign.Label;
        }
    }

    ResultFPandPT BuildBalance(SceneObject pill)
    {
        pill.Sprite("Level", "chip/sun", (-238, 0), 46, 28);
        // A separate object for the bar, since ExpBar.Show stops the tweens on the object it
        // belongs to.
        Exp_Bar_Slider = pill.Group("Exp").Add<ExpBar>();
        Exp_Bar_Slider.Bar = pill.Bar("Exp_Bar_Slider", (-134, 0), 146, 14, "sun");
        Exp_Bar_Slider.Level = pill.Label("Exp_Lv", "", (-238, 1), TextStyles.ButtonOn(Palette.Sun) with { Size = 18 }, 36);
        var balance = pill.Add<ResultFPandPT>();
        (Coin_Counter, balance.Coins) = Money("icon/coin", 16);
        (_, balance.Bucks) = Money("icon/bucks", 160);
        return balance;

        (SceneObject, Label) Money(string icon, float x) => (pill.Icon("Icon", icon, (x, 0), 36).Object,
            pill.Label("Value", "", (x + 26, 0), TextStyles.OnDark with { Size = 20 }, 94, align: TextAlign.Left));
    }
}
