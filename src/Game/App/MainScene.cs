/*
 * Builds the object tree of the resident scene in code. Build adds the data, file, settings and
 * player objects, then BuildHub adds the hub with its managers as children and fills the hub's
 * fields with what the builders return. Those fields are how the builders find each other's work,
 * so the order of calls matters: managers first, then BuildRoots for the layers and screen roots,
 * then BuildMenus, which hangs things on both. Layer and Cover are the helpers that put a panel
 * with a layer number under a parent.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// The resident scene: the model, the managers and the hub. It comes on top of the title and stays until the game returns there.
/// Screens that live in the hub's roots are added by builders of their own.
/// </summary>
static class MainScene
{
    /// <summary>
    /// Screens lie low. All windows and pages share one layer, in which the last one opened lies on top; lessons, messages, flying
    /// rewards, covers and the loading picture lie above them.
    /// </summary>
    public const int ScreenLayer = 10, WindowLayer = 40, LessonLayer = 47, MessageLayer = 50, EffectLayer = 55, CoverLayer = 60, LoadingLayer = 80;

    [Scene("MainScene")]
    static void Build()
    {
        var data = new SceneObject("GlobalData").Add<GlobalData>();
        data.fishTemplet = new SceneObject("FishTemplet", data.Object).Add<FishData>();
        new SceneObject("FileIO").Add<FileIO>();
        new SceneObject("SettingData").Add<SettingData>();
        new SceneObject("GameMain").Add<GameMain>();
        var player = new SceneObject("Player").Add<Player>();
        player.rankMan = player.Object.Add<RankUpManager>();
        // The hub comes last, so the data and player objects exist while its many builders run.
        BuildHub();
    }

    static void BuildHub()
    {
        var hub = new SceneObject("VeskUI_Control").Add<VeskUI_Control>();
        hub.m_SourceTextData = hub.Object.Add<SourceTextData>();
        hub.m_UI_SystemFont = hub.Object.Add<UI_SystemFont>();
        hub.Object.Add<TournamentDataMgr>();
        hub.facebook_json = Manager<VeskFacebook_Json>();
        hub.popup_control = Manager<VeskUI_Popup_Control>();
        hub.rival_Manager = Manager<RivalManager>();
        hub.timeAttack_Manager = Manager<TimeAttackManager>();
        hub.firend_Manager = Manager<FriendEvent>();
        hub.mainQuest_Mamanger = Manager<MainQuestMgr>();
        hub.spotAlbumQuestt_Mgr = Manager<SpotAlbumQuestMgr>();
        hub.mDailyMissionEvent = DailyMissionEvent.Build(hub.Object);
        hub.tournamentMgr = Manager<TournamentMgr>();
        hub.MemberShipGrp = Manager<MemberShipMgr>();
        hub.selectMapControl = Manager<SelectMapControl_New>();
        Manager<ShopInvenMgr>();
        Manager<SpecialPackageMgr>();
        Manager<NoticeMgr>();
        hub.reddots = Manager<ReddotManager>();
        var events = Manager<EventManager>();
        Manager<NewHours>();
        TutorialMgr.Build(hub.Object);
        Manager<SoundManager>();
        hub.mReelData = BuildReels(hub.Object);
        // The managers above must exist by now, since BuildRoots calls hub.popup_control. The line
        // below must stay after it, because it takes a root out of Root_grp, which BuildRoots
        // fills.
        BuildRoots(hub);
        hub.tournamentMgr.Build(hub.Root_grp[VeskUI_Control.RootTournament]!);
        // Needs the roots as well as the managers: the menus store their red dots in hub.reddots
        // and hub.firend_Manager and give their buttons handlers from there.
        BuildMenus(hub, events);
        RechargePurchase.Build(hub.Object);
        PackageShopMgr.Build(hub.Object);
        Friend_Panel.Build(hub.Object);
        DailyAlbum.Build(hub.Object);
        AquariumUI.Build(hub.Object);
        BuildCovers(hub);

        // Makes a child of the hub, named after the type, with that component on it. Where the
        // result is dropped, the hub keeps no field for it here; NoticeMgr, for one, is reached
        // through its own Instance.
        T Manager<T>() where T : Component, new() => new SceneObject(typeof(T).Name, hub.Object).Add<T>();
    }

    /// <summary>The reel skins, whose place among the children is their number.</summary>
    static SceneObject BuildReels(SceneObject parent)
    {
        var holder = new SceneObject("mReelData", parent);
        // Children are added in the order of the table, so a row put in between shifts the number
        // of the reels after it, while a row at the end shifts none. The Id goes into the name
        // alone. Columns are read by position: 0 to 2 are whole numbers, 3 to 6 are fractions.
        foreach (var row in TableRow.ReadAll(null, "Data/ItemData/Reel", row => row))
        {
            var reel = new SceneObject($"Reel_{row.Id}", holder).Add<ReelData>();
            (reel.bucks, reel.powerPlus, reel.tensionPlus) = (row.Int(0), row.Int(1), row.Int(2));
            (reel.flickActionPlus, reel.flickTimePlus, reel.reelPerfPlus, reel.expGetPlus) = (row.Float(3), row.Float(4), row.Float(5), row.Float(6));
        }
        return holder;
    }

    static void BuildRoots(VeskUI_Control hub)
    {
        var screens = Layer(hub.Object, "Screens", ScreenLayer);
        // The length of Root_grp decides how many roots there are, and the hub's Root constants
        // are indexes into it. The roots share one panel, so they lie on one layer.
        for (var i = 0; i < hub.Root_grp.Length; i++)
            hub.Root_grp[i] = new SceneObject($"Root_{i}", screens);
        // The gauge is spread over two roots, so both must have been made by the loop above.
        hub.TensionGague_grp = Class_TensionGauge_grp.Build(hub, hub.Root_grp[VeskUI_Control.RootHook]!, hub.Root_grp[VeskUI_Control.RootGauges]!);
        hub.PlayerInfoPoint = new SceneObject("PlayerInfoPoint", hub.Root_grp[VeskUI_Control.RootPlayerInfo]);
        hub.UI_Root_Prefab = Layer(hub.Object, "UI_Root_Prefab", WindowLayer);
        hub.UI_Root_prefab_Popup = Layer(hub.Object, "UI_Root_prefab_Popup", WindowLayer);
        hub.UI_Root_prefab_RankUp = Layer(hub.Object, "UI_Root_prefab_RankUp", WindowLayer);
        var quests = Layer(hub.Object, "QuestPopups", WindowLayer);
        StageInfoPopup.Build(quests);
        QuestPopup.Build(quests);
        hub.popup_control.Build(hub, Layer(hub.Object, "Popups", MessageLayer));
        hub.BuildEffects(Layer(hub.Object, "Effects", EffectLayer));
        hub.BattleResult_grp = Class_BattleResult_grp.Build(hub, hub.Root_grp[VeskUI_Control.RootResult]!);
        // Both end points are parts of the result screen, so they can be set only after
        // BattleResult_grp is built.
        hub.VFX_GetReward_Exp.EndPos2 = hub.BattleResult_grp.Exp_Bar_Slider.Level.Object;
        hub.VFX_GetReward_Coin.EndPos2 = hub.BattleResult_grp.Coin_Counter;
    }

    static void BuildMenus(VeskUI_Control hub, EventManager events)
    {
        PlayerInfoUI.Build(hub.Root_grp[VeskUI_Control.RootUpperBar]!);
        // Layer 15: over the screens at 10, yet well under the windows at 40, so an open window
        // covers the menus.
        var menus = Layer(hub.Object, "Menus", ScreenLayer + 5);
        // The lobby goes first. It creates the arrays RedDot_DailyMission and RedDot_DailyAlbum
        // with its own dot at index 0, and BattleMenus appends to them and uses index 1. Turned
        // round, the lobby's assignment would throw the battle dots away.
        LobbyMenus.Build(hub, menus, events);
        BattleMenus.Build(hub, menus, events);
        // The badge hangs on Root_Side_Menu, which LobbyMenus has just made.
        hub.MemberShipGrp.BuildBadge(hub.Root_Side_Menu);
        hub.VFX_FadeOutLine = BuildSpeedLines(menus);
        hub.BuildBuffs(menus);
        hub.Prepare_grp = PrepareWindow_New.Build(hub.Root_grp[VeskUI_Control.RootPrepare]!, hub);
    }

    /// <summary>They rush past when the player leaves for the water.</summary>
    static SceneObject BuildSpeedLines(SceneObject menus)
    {
        var lines = menus.Sprite("VFX_FadeOutLine", "rays", default, Screen.Height * 1.2f, Screen.Height * 1.2f);
        lines.Alpha = 0.45f;
        var rush = lines.Object.Add<TweenScale>();
        (rush.To, rush.Duration, rush.ReplaysWhenShown) = (new(2.2f, 2.2f, 1), 0.8f, true);
        // Hidden until someone activates it. As the tween replays when shown, activating the
        // object is enough to start the rush: 0.8 seconds, up to 2.2 times the size.
        lines.Object.SetActive(false);
        return lines.Object;
    }

    static void BuildCovers(VeskUI_Control hub)
    {
        hub.blockPanel = Cover(hub.Object, "blockPanel", CoverLayer);
        // One below blockPanel, at 59, which still lies over the effects at 55.
        hub.blockPanel_NoReel = Cover(hub.Object, "blockPanel_NoReel", CoverLayer - 1);
    }

    public static SceneObject Layer(SceneObject? parent, string name, int layer)
    {
        // The number sits on the panel, but callers get its object, since that is what they hang
        // children on or switch on and off.
        var panel = new SceneObject(name, parent).Add<Panel>();
        panel.Layer = layer;
        return panel.Object;
    }

    /// <summary>Takes every press, and is not seen.</summary>
    static SceneObject Cover(SceneObject parent, string name, int layer)
    {
        var cover = new SceneObject("Cover", Layer(parent, name, layer)).Add<Widget>();
        cover.SetSize(Screen.Width, Screen.Height);
        cover.TakesInput = true;
        // The whole layer is switched off, not the widget in it, and the layer is also what the
        // caller gets. Show or hide the cover through that object; the widget inside stays active.
        cover.Object.Parent!.SetActive(false);
        return cover.Object.Parent;
    }
}
