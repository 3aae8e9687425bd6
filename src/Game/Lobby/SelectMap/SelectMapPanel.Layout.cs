/*
 * Builds the objects of the lobby panel in code and leaves them in the fields that the rest of the
 * class works with. Build makes the road, the cover, the sign, the menu and the map page in turn,
 * and hands the sign on to the page. Labels start empty: fixed captions get a text source through
 * Says, the others are filled by later calls. Tweens that wait for an event start disabled, and
 * parts that depend on the player's state are switched by the mode methods or by SelectMapItem.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class SelectMapPanel
{
    /// <summary>Over the menus around the lobby, which change places with the road's own.</summary>
    const int CoverLayer = MainScene.ScreenLayer + 9;

    /// <summary>
    /// The map page hangs on MapGoY: the go button lies at -378, the species bar at -286 and the
    /// pips at -235. Mode tiles are 143 wide and 153 apart, which leaves gaps of 10.
    /// </summary>
    const float MapGoY = -378, FirstNote = -14, SecondNote = -31;
    const float ModesY = -334, ModeWidth = 143, ModePitch = 153;

    static readonly ParticleStyle NewMap = new()
    {
        Sprite = "Particle/Spark", Burst = 26, Duration = 0.1f, Area = new(340, 40, 0), Speed = (40, 170), Spread = 1, Drag = 0.9f,
        Life = (0.5f, 1), Size = (12, 34), Growth = 0.3f, From = Color.Hex("FFF3A0"), Most = 26,
    };

    public static SelectMapPanel Build()
    {
        var root = new SceneObject("SelectMapPanel");
        var panel = root.Add<SelectMapPanel>();
        panel.BuildRoad(root);
        panel.BuildCover(root);
        // The sign is made before the map page, which stores it in its SelectMapItem and adds
        // gauge, pips and counts to it.
        var sign = panel.BuildMapSign(root);
        panel.BuildLobby(root);
        panel.BuildMapPage(root, sign);
        return panel;
    }

    /// <summary>Closes over the lobby while menu and road change places.</summary>
    void BuildCover(SceneObject root)
    {
        var cover = MainScene.Layer(root, "Cover", CoverLayer).Group("Fade").Add<Veil>();
        cover.SetSize(Screen.Width, Screen.Height);
        (cover.Color, cover.Alpha) = (Palette.Sea3, 0);
        // Disabled with the veil at alpha 0, so that the cover doesn't close merely because the
        // panel was built.
        bgTweenAlpha = cover.Object.Add<TweenAlpha>();
        (bgTweenAlpha.Duration, bgTweenAlpha.Enabled) = (0.25f, false);
    }

    /// <summary>The ribbon with the map's name is there in the menu and on the map pages.</summary>
    SelectMapSetting_New BuildMapSign(SceneObject root)
    {
        // Hangs on the root and not in the lobby or the map page, so hiding either of them leaves
        // it in sight.
        var sign = root.Group("MapSign", (0, 347)).Add<SelectMapSetting_New>();
        goMapSign = sign.Object;
        sign.Object.Sprite("Ribbon", "ribbon/sea", default, 390, 76);
        sign.labMapName = sign.Object.Label("labMapName", "", (0, 7), TextStyles.Title, 300);
        sign.Object.Sprite("Chip", "chip/deep", (0, -56), 112, 28);
        sign.labMapNumber = sign.Object.Label("labMapNumber", "", (0, -55), TextStyles.CaptionOver with { Size = 15 }, 96);
        MapChange_Particle = sign.Object.Shower("MapChange_Particle", default, NewMap);
        // Inactive until a map changes, or the sparks would fly as soon as the sign is built.
        MapChange_Particle.SetActive(false);
        sign.MapChange_TP = sign.Object.Add<TweenScale>();
        (sign.MapChange_TP.From, sign.MapChange_TP.Duration, sign.MapChange_TP.Ease) = (new(0.7f, 0.7f, 1), 0.3f, Eases.BackOut);
        sign.MapChange_TP.Enabled = false;
        return sign;
    }

    void BuildLobby(SceneObject root)
    {
        // One group holds the whole menu, so a single tween moves the card, the modes, their locks
        // and the hot time together.
        goLobby = root.Group("Lobby");
        lobbyTweenPosition = goLobby.Add<TweenPosition>();
        (lobbyTweenPosition.Duration, lobbyTweenPosition.Ease, lobbyTweenPosition.Enabled) = (0.3f, Eases.CubicInOut, false);
        BuildNextStage(goLobby);
        BuildModes(goLobby);
        var hot = goLobby.Sprite("HotTime", "chip/amber", (0, 250), 250, 30);
        labHotTimeRemain = hot.Object.IconText("labHotTimeRemain", "", (-30, 1), TextStyles.CaptionOver with { Size = 16 }, "icon/flame", 26, 150).Label;
        labHotTimeEnergy = hot.Object.IconText("labHotTimeEnergy", "", (84, 1), TextStyles.CaptionOver with { Size = 17 }, "icon/energy", 26, 50).Label;
        GoHotTime = hot.Object;
        // ShowTimes brings it up while the player's hot time has an end above 0.
        GoHotTime.SetActive(false);
    }

    /// <summary>What the road asks for next, and the way there.</summary>
    void BuildNextStage(SceneObject lobby)
    {
        var card = lobby.Sprite("NextStage", "glass", (0, -143), 472, 74).Object;
        nextStagePicture = card.Sprite("Picture", "stage_101", (-188, 0), 84, 56);
        labNextStage = card.Label("labNextStage", "", (-134, 22), TextStyles.OnDarkSoft, 270, align: TextAlign.Left);
        // Starts at -134 and is 290 wide, so it ends at 156. The count on the right ends at 218
        // and is 56 wide, so it begins at 162 and the two don't touch.
        labNextGoal = card.Label("labNextGoal", "", (-134, -10), TextStyles.OnDark with { Size = 20 }, 290, 40, TextAlign.Left);
        labNextGoal.LineHeight = 1.05f;
        labNextCount = card.Label("labNextCount", "", (218, 0), TextStyles.Bright, 56, align: TextAlign.Right);
        var road = lobby.Button("7_Btn_Road", "", (0, -229), ButtonSkins.Coral, 340, 82, "icon/road").Says(static texts => texts.GetStringByKey("LobbyBtn_0"));
        // The road button, the mode tiles and the back button of the map page share this handler.
        // It is given the pressed object, so check it before renaming one of them.
        road.Pressed = OnClickLobby;
        var invitation = road.Object.Add<TweenScale>();
        (invitation.To, invitation.Duration, invitation.Ease, invitation.Loop) = (new(1.03f, 1.03f, 1), 1.1f, Eases.QuadInOut, TweenLoop.PingPong);
    }

    /// <summary>
    /// Each mode is made in the same order: first the tile with its text, then its notes, then the
    /// lock, which copies from the finished tile. The group object at the end is what the mode
    /// methods switch and write to.
    /// </summary>
    void BuildModes(SceneObject lobby)
    {
        var free = Mode(lobby, "7_Btn_GoFishing", 0, "sky", "icon/rod").Says(static texts => texts.GetLocalString(23));
        // the only one with nothing to add below its name
        free.Object.Find("Icon")!.LocalPosition = new(0, 17, 0);
        // Mode has already run MakeRoom, so this has to come after it to replace the icon size of
        // 38.
        free.Object.Find("Icon")!.Get<Sprite>()!.SetSize(58, 58);
        free.Object.Find("Label")!.LocalPosition = new(0, -27, 0);
        var freeLock = Lock(lobby, free);
        freeFisningGrp = new() { goLock = freeLock.Lock, labLock = freeLock.Text };

        var contest = Mode(lobby, "7_Btn_Contest_Open", 1, "sun", "icon/contest").Says(static texts => texts.GetLocalString(31)).Object;
        // Three groups share one tile. SetContestMenu shows one of them at a time, which is why
        // their notes may lie at the same heights.
        var (yet, now, ready) = (contest.Group("Yet"), contest.Group("Now"), contest.Group("Ready"));
        var contestLock = Lock(lobby, contest.Get<Button>()!);
        // goContest_MenuOpen is the tile itself, which SetContestMenu hides while the contest is
        // locked. The lock stays in sight because it isn't a child of the tile.
        contestGrp = new()
        {
            goContest_MenuOpen = contest, goContestYet = yet, goContestTime = now, goContestReady = ready,
            labNext = Note(yet, "labNext", FirstNote), labRemainNextTime = Note(yet, "labRemainNextTime", SecondNote),
            labGoContestTxt = Note(now, "labGoContestTxt", FirstNote), labRemainTime = Note(now, "labRemainTime", SecondNote),
            labReady = Note(ready, "labReady", FirstNote), goLock = contestLock.Lock, labLock = contestLock.Text,
        };

        var rival = Mode(lobby, "7_Btn_Rival", 2, "grape", "icon/duel").Says(static texts => texts.GetRivalLeague()).Object;
        var (info, notYet, wait) = (rival.Group("Info"), rival.Group("NotYet"), rival.Group("Wait"));
        var rivalLock = Lock(lobby, rival.Get<Button>()!);
        // The remaining time hangs on the tile and not in one of the three groups, because it is
        // shown with whichever of them is on.
        rivalGrp = new()
        {
            goRivalInfo = info, goRivalNotYet = notYet, goRivalWait = wait, sprLeagueIcon = info.Icon("sprLeagueIcon", "ico_rival_g0", (50, 34), 34),
            labMyRank = Note(info, "labMyRank", FirstNote), labPossEnterTxt = Note(notYet, "labPossEnterTxt", FirstNote),
            labWaitResultTxt = Note(wait, "labWaitResultTxt", FirstNote), labRemainTime = Note(rival, "labRemainTime", SecondNote),
            goLock = rivalLock.Lock, labLock = rivalLock.Text,
        };

        var attack = Mode(lobby, "7_Btn_TimeAttack", 3, "leaf", "icon/clock").Says(static texts => texts.GetLocalString(26)).Object;
        var attackLock = Lock(lobby, attack.Get<Button>()!);
        // Both notes hang directly on the tile, as this mode has no states to change between; the
        // lock over it is all that is switched.
        timeAttackGrp = new()
        {
            labMyRanking = Note(attack, "labMyRanking", FirstNote), labRemainTime = Note(attack, "labRemainTime", SecondNote),
            goLock = attackLock.Lock, labLock = attackLock.Text,
        };
    }

    Button Mode(SceneObject lobby, string name, int place, string color, string icon)
    {
        // Taking 1.5 from the place centres four tiles: places 0 to 3 stand at -229.5, -76.5, 76.5
        // and 229.5.
        var tile = lobby.Tile(name, "", ((place - 1.5f) * ModePitch, ModesY), color, icon, ModeWidth);
        tile.Pressed = OnClickLobby;
        MakeRoom(tile.Object);
        return tile;
    }

    /// <summary>Icon and name move up, for two lines below them.</summary>
    static void MakeRoom(SceneObject tile)
    {
        // The icon now reaches from 14 to 52 and the name stands at 6, which leaves -14 and -31 to
        // the two notes. The parts are found by name and have to exist.
        tile.Find("Icon")!.LocalPosition = new(0, 33, 0);
        tile.Find("Icon")!.Get<Sprite>()!.SetSize(38, 38);
        tile.Find("Label")!.LocalPosition = new(0, 6, 0);
    }

    /// <summary>
    /// The width of 125 keeps 9 free on either side of the tile.
    /// </summary>
    static Label Note(SceneObject tile, string name, float y) =>
        tile.Label(name, "", (0, y), TextStyles.CaptionOver with { Size = 13 }, ModeWidth - 18);

    /// <summary>A tile of the same kind, grey and closed, over the real one.</summary>
    static (SceneObject Lock, Label Text) Lock(SceneObject lobby, Button mode)
    {
        // The place is read once, and the lock becomes a sibling of the tile. A tile that is moved
        // on its own later would leave its lock behind.
        var place = mode.Object.LocalPosition;
        // Has the tile's full size and takes input itself, so a press on a locked mode ends in
        // Rattle and not in the tile's own handler.
        var cover = lobby.Area($"Lock_{mode.Object.Name}", (place.X, place.Y), mode.Width, mode.Height);
        (cover.TakesInput, cover.Pressed) = (true, Rattle);
        var tile = cover.Object.Sprite("Tile", "tile/slate/disabled", default, mode.Width, mode.Height).Object;
        tile.Icon("Icon", mode.Object.Find("Icon")!.Get<Sprite>()!.Name, (0, 22), 48).Alpha = 0.5f;
        // Rattle finds this by the path Tile/Sign, so the two names have to stay in step with it.
        tile.Icon("Sign", "icon/lock", (54, 38), 34);
        // Takes over the text source of the tile, not its present text, so both say the same. The
        // tile must have had its Says before this, or there is no LocalText to find.
        tile.Label("Name", "", (0, -11), ButtonSkins.Tile("slate").Label, mode.Width - 16).Says(mode.Object.GetInChildren<LocalText>()!.Source);
        // Gives back the outer area, so that switching it off takes picture, padlock and input
        // away together.
        return (cover.Object, Note(tile, "labLock", -32));
    }

    /// <summary>The padlock answers that it is still closed.</summary>
    static void Rattle(SceneObject cover)
    {
        var sign = cover.Find("Tile/Sign")!;
        // Presses during a shake are ignored, so that shakes don't pile up on one another.
        if (!Tweens.Has(sign))
            Tweens.Shake(sign, new(5, 2), new(0.4f));
    }

    void BuildMapPage(SceneObject root, SelectMapSetting_New sign)
    {
        goMapInfo = root.Area("MapInfo", default, Screen.Width, Screen.Height).Object;
        mapInfoTween = goMapInfo.Add<TweenAlpha>();
        (mapInfoTween.From, mapInfoTween.Duration, mapInfoTween.Enabled) = (0, 0.2f, false);
        // Has to exist before BuildSpecies and BuildGo, which bind buttons to its methods and
        // store their parts in it.
        mapItem = goMapInfo.Add<SelectMapItem>();
        mapItem.mapSetting = sign;
        // below the columns of the side menus, however many events there are
        goMapInfo.RoundButton("10_arrow_L", "sign/left", (-274, -168), "sun", 60).Pressed = OnClickPrePage;
        goMapInfo.RoundButton("10_arrow_R", "sign/right", (274, -168), "sun", 60).Pressed = OnClickNextPage;
        // Sixteen pips around the middle: 7.5 is half of the last index, so they run from -127.5
        // to 127.5 in steps of 17.
        sign.pips = [.. Enumerable.Range(0, 16).Select(i => goMapInfo.Sprite($"Pip_{i}", "pip", ((i - 7.5f) * 17, MapGoY + 143), 12, 12))];
        BuildSpecies(sign);
        BuildGo();
        goMapInfo.RoundButton("5_btn_back", "sign/left", (-262, MapGoY), "coral", 60).Pressed = OnClickLobby;
    }

    void BuildSpecies(SelectMapSetting_New sign)
    {
        // The bar hangs on the map page although its labels are stored in the sign, so it goes
        // away with the page while the sign stays.
        var bar = goMapInfo.Sprite("Species", "glass", (0, MapGoY + 92), 472, 64).Object;
        bar.Icon("Fish", "icon/fish", (-200, 0), 46);
        bar.Label("Caption", "", (-168, 13), TextStyles.OnDarkSoft with { Size = 17 }, 190, align: TextAlign.Left).Says(static texts => texts.GetLobby(3));
        sign.labCatchFishCount = bar.Label("labCatchFishCount", "", (108, 13), TextStyles.OnDark, 90, align: TextAlign.Right);
        bar.Sprite("Well", "bar", (-30, -12), 280, 16);
        // Four narrower than the well behind it, which leaves an edge of 2 at both ends of a full
        // gauge.
        sign.sprCatchFishGauge = bar.Sprite("sprCatchFishGauge", "liquid/leaf", (-30, -12), 276, 13);
        sign.labCatchFishPercent = bar.Label("labCatchFishPercent", "", (-30, -11), TextStyles.CaptionOver with { Size = 12 });
        var guide = bar.Button("Guide", "", (176, 0), ButtonSkins.Sea, 100, 44).Says(static texts => texts.GetLobby(4));
        guide.Pressed = mapItem.OnclickMapFishInfo;
        sign.Dot_SpotAlbum = guide.Object.RedDot("Dot_SpotAlbum", (44, 18)).Object;
    }

    void BuildGo()
    {
        // SelectMapItem.OnClickGo compares this name to tell day from night.
        var go = goMapInfo.Button("7_Go_btn_day", "", (0, MapGoY), ButtonSkins.Coral, 340, 82, "icon/rod").Says(static texts => texts.GetGoFishing());
        go.Pressed = mapItem.OnClickGo;
        mapItem.goButtonDay = go;
        // The button's own object, so a closed map loses the button and the price chip on it at
        // once.
        mapItem.goOpenDay = go.Object;
        var chip = go.Object.Sprite("Energy", "chip/deep", (142, 42), 74, 30).Object;
        mapItem.labSpendEnergy = chip.IconText("labSpendEnergy", "", default, TextStyles.CaptionOver with { Size = 17 }, "icon/energy", 24).Label;
        // Same place and size as the button, since SetMapInfo shows exactly one of the two.
        mapItem.goLockDay = goMapInfo.Sprite("Lock", "button/slate/disabled", (0, MapGoY), 340, 82).Object;
        mapItem.labOpenLvDay = mapItem.goLockDay.IconText("labOpenLvDay", "", (0, 3), TextStyles.ButtonDisabled, "icon/lock", 42, 300).Label;
    }
}
