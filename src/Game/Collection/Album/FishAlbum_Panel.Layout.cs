/*
 * Builds the page of the fish album and wires its buttons; the other half of the class fills it.
 * Build creates the page from top to bottom and stores the parts that change in properties.
 * Nothing here knows a species: list, texts and fish stay without content until InitFishAlbum
 * runs, which needs these properties to be set.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class FishAlbum_Panel
{
    /// <summary>
    /// Wide holds two columns of rows (2 * 288 = 576). ListHeight shows a little more than six
    /// lines of 62.
    /// </summary>
    const float Wide = 580, ListHeight = 392;

    public UIDraggablePanel2 mScrollView { get; set; } = null!;
    public ModelView FishPoint { get; set; } = null!;
    public Fish_OrbitControl Turning { get; set; } = null!;
    public Sprite sprGrade { get; set; } = null!;
    public SceneObject goRareIcon { get; set; } = null!;
    public Label labFishName { get; set; } = null!;
    public Label labPageValue { get; set; } = null!;
    public Label labWeightValue { get; set; } = null!;
    public Label labHabitatValue { get; set; } = null!;

    // what the species pays
    public SceneObject goMission { get; set; } = null!;
    public Label labMission { get; set; } = null!;
    public ProgressBar Progress { get; set; } = null!;
    public IconText labRewardValue { get; set; } = null!;
    public Button btnReward { get; set; } = null!;

    // the player's place in the world; comes a moment later
    public SceneObject goRanking { get; set; } = null!;
    public SceneObject goMyRanking { get; set; } = null!;
    public Label labMyRanking { get; set; } = null!;

    /// <summary>
    /// The path is the folder and name that VeskUI_Control passes to AssetBundleMgr, so both places
    /// have to change together.
    /// </summary>
    [Template("Assets/AB_Prefab/NrUI/13_FishAlbum_Panel")]
    static SceneObject Build()
    {
        var page = Ui.Page("13_FishAlbum_Panel", static texts => texts.GetAlbum(), "2_back_btn_fishalbum", PressHub);
        var album = page.Add<FishAlbum_Panel>();
        album.BuildStage(page);
        album.BuildFacts(page.Card("Facts", (0, 56), Wide, 64).Object);
        album.BuildMission(page.Card("Mission", (0, -14), Wide, 66).Object);
        album.BuildList(page);
        return page;
    }

    /// <summary>
    /// Back, left and right all end here, and only the button object is passed on. What tells them
    /// apart must therefore come from that object, so keep the button names in step with whatever
    /// handles them.
    /// </summary>
    static void PressHub(SceneObject button) => Hub.OnClickBTN(button);

    void BuildStage(SceneObject page)
    {
        page.Sprite("Water", "showcase/sea", (0, 206), Wide, 224);
        FishPoint = page.Group("FishPoint", (0, 212)).Add<ModelView>();
        FishPoint.SetSize(420, 196);
        FishPoint.IsAlive = FishPoint.IsFine = true;
        // Needs FishPoint, so the view is made first; ShowFish later starts the turning anew for
        // each species.
        Turning = Fish_OrbitControl.Build(FishPoint);
        sprGrade = page.Icon("sprGrade", "grade_e", (-248, 276), 64);
        goRareIcon = page.Icon("goRareIcon", "con_rare", (-184, 278), 46).Object;
        var number = page.Sprite("Page", "chip/deep", (232, 292), 96, 28).Object;
        labPageValue = number.Label("labPageValue", "", (0, 1), TextStyles.OnDark with { Size = 16 }, 84);
        page.RoundButton("2_left_btn", "sign/left", (-258, 200), "sun", 50).Pressed = PressHub;
        page.RoundButton("2_right_btn", "sign/right", (258, 200), "sun", 50).Pressed = PressHub;
        BuildRanking(page);
        labFishName = page.Label("labFishName", "", (0, 362), TextStyles.HeadOver, 560);
    }

    /// <summary>
    /// The group is hidden as a whole while a ranking is awaited. The player's own place is a part
    /// of it with its own switch, because a ranking can come without him.
    /// </summary>
    void BuildRanking(SceneObject page)
    {
        goRanking = page.Group("goRanking", (0, 120));
        goMyRanking = goRanking.Sprite("goMyRanking", "chip/sea", (-196, 0), 168, 32).Object;
        labMyRanking = goMyRanking.Label("labMyRanking", "", (0, 1), TextStyles.OnDark with { Size = 17 }, 146);
        var button = goRanking.Button("Ranking_btn", "", (204, 2), ButtonSkins.Blue, 150, 44, "icon/trophy").Says(static texts => texts.GetRanking());
        button.Pressed = OnClickRanking;
    }

    void BuildFacts(SceneObject card)
    {
        labWeightValue = Fact("Best", -262, 150, "icon/scale", static texts => texts.GetBest());
        labHabitatValue = Fact("Habitat", -48, 280, "icon/globe", static texts => texts.GetFishTank(10));

        // Makes an icon with a caption and a value beside it, and returns only the value's label,
        // as the caption looks after its own text.
        Label Fact(string name, float x, float width, string icon, Func<UI_SystemFont, string> caption)
        {
            var fact = card.Group(name, (x, 1));
            fact.Icon("Icon", icon, default, 40);
            fact.Label("Caption", "", (30, 13), TextStyles.Caption, width, align: TextAlign.Left).Says(caption);
            return fact.Label("Value", "", (30, -10), TextStyles.Body with { Size = 20 }, width, align: TextAlign.Left);
        }
    }

    void BuildMission(SceneObject card)
    {
        // The card itself is kept, so that SetMissionInfo can hide everything on it at once for a
        // species without a goal.
        goMission = card;
        labMission = card.Label("labMission", "", (-268, 13), TextStyles.Body, 250, align: TextAlign.Left);
        Progress = card.Bar("Progress", (-144, -13), 248, 16, "leaf", "bar/sand");
        // The coin is only a start; SetMissionInfo sets the icon to the kind of reward.
        labRewardValue = card.IconText("labRewardValue", "", (62, 1), TextStyles.Value, "icon/coin", 38, 130);
        btnReward = card.Button("btnReward", "", (208, 1), ButtonSkins.Green, 140, 52).Says(static texts => texts.GetStringByKey("Receive_Txt"));
        btnReward.Pressed = OnClickReward;
    }

    void BuildList(SceneObject page)
    {
        // The width is exactly two cells, matching the LineCount of 2. Change one and the other
        // has to follow.
        mScrollView = page.Scroll<UIDraggablePanel2>("Scroll View", (0, -252), AlbumItem.Width * 2, ListHeight);
        (mScrollView.CellWidth, mScrollView.CellHeight, mScrollView.LineCount) = (AlbumItem.Width, AlbumItem.Height, 2);
        // The template has to be in place before InitFishAlbum calls Init on the list. It is
        // switched off because it is a pattern for rows and not a row of the list.
        mScrollView.Template = AlbumItem.Build();
        mScrollView.Template.SetParent(page);
        mScrollView.Template.SetActive(false);
    }
}
