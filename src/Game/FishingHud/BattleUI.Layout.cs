/*
 * Builds the object tree of the fight screen in code and fills the fields that the rest of
 * BattleUI switches on and off. Build adds the component first and then runs one method per group
 * of things, so the fields are complete only when it returns. The groups are spread over layers by
 * number: the base at ScreenLayer - 2, hints and fever at + 1, hook points at + 2, banners at + 3.
 * BuildHook takes its marks from Hub.TensionGague_grp, which must exist by then.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class BattleUI
{
    /// <summary>The middle of the reel; the fever's arc lies around it.</summary>
    public const float ReelY = -312;

    /// <summary>
    /// The fish-on and fever banners both add 42 to this, so they stand at -72 + 42 = -30.
    /// </summary>
    const float BannerY = -72;

    /// <summary>The fight screen with everything that the round shows and hides. Where the fish fights, in the middle, nothing stays.</summary>
    public static BattleUI Build()
    {
        var root = MainScene.Layer(null, "BattleUI", MainScene.ScreenLayer - 2);
        // Start uses reelControl and BGM_Battle.Clip, so both must be set below before it runs.
        var screen = root.Add<BattleUI>();
        screen.BuildWaiting(root);
        screen.BuildReel(root);
        screen.BuildBossWarning(root);
        var above = MainScene.Layer(root, "Signs", MainScene.ScreenLayer + 1);
        screen.BuildFever(above);
        screen.BuildHints(above);
        screen.BuildVipAuto(root);
        screen.BuildBanners(MainScene.Layer(root, "AniText_Panel", MainScene.ScreenLayer + 3));
        screen.BuildHook(MainScene.Layer(root, "Points", MainScene.ScreenLayer + 2));
        (screen.BGM_Battle, screen.BGM_Result) = (root.Group("BGM_2_Battle").AddMusic("BGM_2_Battle"), root.Group("BGM_2_Result").AddMusic("BGM_2_Result", loops: false));
        screen.ClosingPhrase = root.Group("Failed").AddMusic("Failed", loops: false);
        // Only the clip is set here; PlaySetTheHookExplosion sets the volume from the settings at
        // each play.
        screen.EFFECT_Explosion = root.Group("Explosion").Add<AudioSource>();
        screen.EFFECT_Explosion.Clip = AudioClips.Get("SetTheHookExplosion");
        return screen;
    }

    /// <summary>What is seen before a cast.</summary>
    void BuildWaiting(SceneObject root)
    {
        // Parent of the gear, energy, quest and contest boxes, so that switching this one object
        // hides or shows them together.
        View_Grp = root.Group("View_Grp");
        BattleSceneCollder = root.Group("BattleSceneCollder");
        EquipmentWindow_grp = EquipmentWindow.Build(View_Grp);
        EnergyBarInfo = InfoEnergyBar.Build(View_Grp, (194, 440));
        BuildQuestInfo(View_Grp);
        // Same place and size as the quest box, 370 by 50 at (-122, 441); ShowQuestInfoWindow
        // decides by the mode of the round which of them is shown.
        ContestInfo = ContestInfo.Build(View_Grp, (-122, 441));
        var block = root.Area("BlockPanel", default, Engine.Screen.Width, Engine.Screen.Height);
        // It covers the whole screen, so while it is active presses land here; it starts hidden so
        // that the screen can be used.
        block.TakesInput = true;
        BlockPanel = block.Object;
        BlockPanel.SetActive(false);

        Swpie_prf = root.Presented("Swpie_prf", (0, -150), TextBanners.SwipePrompt);
        Swpie_prf.Sprite("Arrow", "swipe", (-24, 20), 60, 110);
        Swpie_prf.Icon("Hand", "hand", (20, 0), 96);
        // Kept in a field because InviteToSwipe changes the words when a swipe was too short.
        SwipeWords = Swpie_prf.Hint("Text", SwipeText, -110);
    }

    void BuildQuestInfo(SceneObject view)
    {
        var box = view.Sprite("QuestInfoWindow", "glass", (-122, 441), 370, 50);
        QuestInfoWindow = box.Object;
        QuestInfoWindow.SetActive(false);
        QuestInfoWindow.Icon("Icon", "icon/road", (-158, 1), 42);
        labQuestInfo_Num = QuestInfoWindow.Label("Num", "", (-146, -14), TextStyles.CaptionOver);
        sprQuestInfo_Grade = QuestInfoWindow.Icon("Grade", "", (-114, 1), 32);
        labQuestInfo_FishName = QuestInfoWindow.Label("FishName", "", (-92, 1), TextStyles.OnDark, 156, 40, TextAlign.Left);
        labQuestInfo_FishName.LineHeight = 1.05f;
        goQuestInfo_RareIcon = QuestInfoWindow.Icon("Rare", "con_rare", (86, 1), 34).Object;
        labQuestInfo_Count = QuestInfoWindow.Label("Count", "", (174, 1), TextStyles.Bright with { Size = 20 }, 66, align: TextAlign.Right);
        // A child of the quest box, 58 below its middle, so it disappears with the box; WarnOfLure
        // sets its colour and words, and a press opens the inventory at LureTab.
        goLureWarning = QuestInfoWindow.Sprite("LureWarning", "notice/coral", (0, -58), 370, 52);
        (goLureWarning.TakesInput, goLureWarning.Pressed) = (true, static _ => ShopInvenMgr.ShowMyInven(LureTab));
        labLureWaring = goLureWarning.Object.Label("Text", "", default, TextStyles.Body with { Size = 15 }, 320, 44);
    }

    void BuildReel(SceneObject root)
    {
        var vignette = root.Sprite("FlickCamVignette", "vignette/grape").Object;
        // Fades in from 0 to 1 within 0.3 s, and again at each showing, because the object is
        // switched on and off rather than rebuilt.
        var fade = vignette.Add<TweenAlpha>();
        (fade.From, fade.To, fade.Duration, fade.ReplaysWhenShown) = (0, 1, 0.3f, true);
        vignette.SetActive(false);

        reelPanel = root.Group("Reel_Panel").Add<VFX_ReelFlickAction>();
        (reelPanel._FlickCamVignette_Sprite, reelPanel._Reel_Panel) = (vignette, reelPanel.Object.Add<VFX_Shake>());

        var settings = SettingData.Instance;
        var reel = reelPanel.Object.Group("Reel", (settings.reelPosX, settings.reelPosY));
        // The skin below divides by this scale to stay at ReelY wherever the player has put the
        // touch area. With reelPosY -200 and reelScale 0.8 its own height is (-312 + 200) / 0.8 =
        // -140, and -200 + 0.8 * -140 is -312 again. The scale must therefore not be 0. Sideways
        // the skin has no such correction and follows reelPosX.
        reel.LocalScale = new(settings.reelScale);
        reelControl = reel.Add<ReelControl>();
        reelControl.Click = reel.Add<AudioSource>();
        reelControl.Click.Clip = AudioClips.Get("ReelClick");
        reelControl.Purring = reel.Group("Purring").Add<AudioSource>();
        // below the place that takes the touches, so that the fish has more room
        reelControl.reelSkin = ReelSkin.Build(reel, (0, (ReelY - settings.reelPosY) / settings.reelScale));
        // behind it, and hidden with it
        var sparks = reelPanel._Flick_particle_grp = reelControl.reelSkin.Object.Rays("Flick_particle_grp", default, 360);
        sparks.SiblingIndex = 0;
        sparks.SetActive(false);
    }

    void BuildFever(SceneObject root)
    {
        flickActionUI = root.Group("FlickAction", (0, ReelY)).Add<FlickAction>();
        flickActionUI.prf_ficksuccess = VFX_FlickSuccess.Build(flickActionUI.Object);

        // This area takes the touches and passes holding and pressing on to the slider; the drag
        // picture, its flame and its words are children that only show.
        var button = root.Area("SetTheHook_Slider", (0, -134), 310, 68);
        slider = button.Object.Add<BattleSliderEvent>();
        (button.TakesInput, button.Held, button.Pressed) = (true, slider.OnPressSlider, slider.OnClickSlider);
        slider.go_setTheHook_drag = button.Object.Sprite("Drag", "button/amber", default, 310, 68).Object;
        slider.go_setTheHook_drag.Icon("Glow", "glow/sun", (-112, 3), 110).Object.Pulses(0.5f, 1, 0.3f);
        slider.go_setTheHook_drag.Icon("Flame", "icon/flame", (-112, 4), 58);
        slider.go_setTheHook_drag.Label("Text", "", (24, 3), TextStyles.HeadOver with { Size = 22 }, 196).Says(static texts => texts.GetBattle_Pause(15));
        button.Object.SetActive(false);
    }

    void BuildHints(SceneObject root)
    {
        Fever_indicator = Hidden("Fever_indicator");
        Fever_indicator.Swiping(-30, isUp: false);
        BlockCrazy_indicator = Hidden("BlockCrazy_indicator");
        BlockCrazy_indicator.Swiping(-30, isUp: true);
        Touch_indicator = Hidden("Touch_indicator");
        Touch_indicator.Hint("Text", 16, -60);
        Reel_Spin_Indicate = Hidden("Reel_Spin_Indicate");
        ReelIcon = Hidden("ReelIcon");
        // The group has no offset of its own, so glow and icon carry ReelY themselves to lie on
        // the middle of the reel.
        ReelIcon.Icon("Glow", "glow/leaf", (0, ReelY), 330).Object.Pulses(0.5f, 1, 0.2f);
        ReelIcon.Icon("Icon", "icon/line_guard", (0, ReelY), 120);

        // Switches the group off before anything is put into it, so a hint stays unseen until the
        // round shows it.
        SceneObject Hidden(string name)
        {
            var hint = root.Group(name);
            hint.SetActive(false);
            return hint;
        }
    }

    void BuildVipAuto(SceneObject root)
    {
        var group = root.Group("Vip_Auto", (-255, -420));
        // The order counts: SetVipAuto and ResetVipAuto switch index 0, the group, while
        // ShowVipAuto takes 1 as the button for off and 2 as the one for on.
        Vip_Auto = [group, Choice("102_Auto_Off", ButtonSkins.Grey), Choice("102_Auto_On", ButtonSkins.Green)];
        group.SetActive(false);

        // Both buttons lie on the same spot, and ShowVipAuto leaves one of them active. Their
        // names are part of the logic: OnClickVipAuto turns the automatic reel on when the pressed
        // one is called "102_Auto_Off", and off otherwise.
        SceneObject Choice(string name, ButtonSkin skin)
        {
            var button = group.Button(name, "", default, skin, 96, 56, "sign/refresh").Says(static texts => texts.GetBattle_Pause(17));
            button.Pressed = OnClickVipAuto;
            return button.Object;
        }
    }

    /// <summary>Drawn behind the distance, which tells just now how fast a boss runs.</summary>
    void BuildBossWarning(SceneObject root)
    {
        // SetMsgManager shows it together with the fish-on banner, but only for a boss, and
        // FinishBossWarning takes it down.
        goWarningBoss = root.Presented("WarningBoss", default, TextBanners.Boss);
        var warning = goWarningBoss.Area("Warning", default, 0, 0).Object;
        warning.Sprite("Edge", "vignette/rose");
        warning.Sprite("Band", "band/coral", (0, 212), 640, 84);
        warning.Icon("Icon", "con_boss", (-150, 214), 76);
        warning.Label("Text", "", (20, 214), TextStyles.BannerOn(Palette.Coral), 300).Says(static texts => texts.GetBattle_Pause(12));
    }

    /// <summary>
    /// Cues find their pieces by name and throw when one is missing, so a child that a timeline
    /// moves must keep its name here.
    /// </summary>
    void BuildBanners(SceneObject root)
    {
        Tween_TXT_Bonus = Bonus("Bonus", 210, "spotlight");
        // Makes Bonus_0 up to Bonus_(Grades - 1), all on the spot of the spotlight icon. Find
        // cannot miss, since the local Bonus has just made a child of that name.
        for (var grade = 0; grade < GameData.Grades; grade++)
            Tween_TXT_Bonus.Find("Bonus")!.Sprite($"Bonus_{grade}", $"cs_icon{grade}", (-70, 0));
        Tween_TXT_PermonBonus = Bonus("PermonBonus", 140, "icon/scent");

        Tween_TXT_FishOn = root.Presented("FishOn", (0, BannerY + 42), TextBanners.FishOn, 1.5f);
        // Counts down so that Cry_0 is added last and lies over its echoes; each has its own name,
        // so a timeline can move them apart from each other.
        foreach (var echo in (ReadOnlySpan<int>)[2, 1, 0])
        {
            var cry = Tween_TXT_FishOn.Area($"Cry_{echo}", default, 0, 0).Object;
            var text = cry.Label("Text", "", default, TextStyles.Bright with { Size = 70 }, 560).Says(static texts => texts.GetBattle_Pause(7));
            // The letters are made large and shrunk: size 70 shows as about 32 at a cry scale of
            // 1, and reaches its full 70 when the cry is scaled to 2.2.
            text.Object.LocalScale = new(1 / 2.2f);
        }

        Tween_TXT_LineSnapped = root.Presented("LineSnapped", (0, 40), TextBanners.LineSnapped, 1.5f);
        Tween_TXT_LineSnapped.Area("Sign", default, 0, 0).Object.Icon("Icon", "icon/line", (0, 70), 110);
        // Left empty, because SetMsgManager picks the words by how the fish was lost just before
        // it shows the banner.
        LossWords = Tween_TXT_LineSnapped.Area("Text", default, 0, 0).Object.Label("Label", "", default, TextStyles.BannerOn(Palette.Coral) with { Size = 46 }, 600);

        // Built on the banner layer, outside View_Grp, so the name stays visible while ShowSigns
        // hides that group.
        BuildArrival(root);
        Swipe_Ani = root.Presented("Swipe_Ani", (0, 30), TextBanners.Ready, 1);
        Words(Swipe_Ani, 18, 60);
        Swipe_v01 = Leading("Swipe_v01", (0, -150), TextBanners.SwipeShown);
        Swipe_v01.Light("Light", 420);
        Sucess_grp_new = Leading("Sucess_grp_new", (0, 405), TextBanners.Success);
        var success = Words(Sucess_grp_new, 9, 62);
        // The rays are added after the label, so they are moved to the front of the list to be
        // drawn behind it.
        success.Rays("Rays", default, 330).SiblingIndex = 0;
        // TweenAniEvent compares this object's name before it calls ShowFlickAction; under another
        // name the banner would hide but power mode would not begin.
        SetTheHook_grp_new = Leading("SetTheHook_grp_new", (0, BannerY + 42), TextBanners.Fever);
        SetTheHook_grp_new.Light("Burst", 620);
        Words(SetTheHook_grp_new, 10, 72);

        SceneObject Bonus(string name, float y, string icon)
        {
            var banner = root.Presented(name, (0, y), TextBanners.Bonus);
            var bonus = banner.Sprite("Bonus", "pill", default, 240, 62).Object;
            bonus.Icon("Icon", icon, (-70, 0), 60);
            bonus.Label("Bonus_Number", "", (30, 0), TextStyles.Bright with { Size = 34 });
            return banner;
        }

        // Gets no playing time, unlike FishOn; the TweenAniEvent added here hides the banner when
        // its ShowOff is called.
        SceneObject Leading(string name, (float X, float Y) at, Timeline steps)
        {
            var banner = root.Presented(name, at, steps);
            banner.Add<TweenAniEvent>();
            return banner;
        }

        // Returns the group and not the label, so that a caller can add things that move with the
        // words, as the success rays do.
        static SceneObject Words(SceneObject banner, int text, float size)
        {
            var group = banner.Area("Text", default, 0, 0).Object;
            group.Label("Label", "", default, TextStyles.BannerOn(Palette.Coral) with { Size = size }, 600).Says(texts => texts.GetBattle_Pause(text));
            return group;
        }
    }

    /// <summary>The rules of the marks on the tension gauge, and what carries their points.</summary>
    void BuildHook(SceneObject root)
    {
        var gauges = Hub.TensionGague_grp;
        var hook = root.Group("SetTheHookMgr").Add<SetTheHookMgr>();
        (hook.PointSprite, hook.PointFocusSprite) = (gauges.HookMark, gauges.HookMarkFocus);
        // The mark must already carry a TweenAlpha, or the next line throws.
        hook.Hook_Point_Alpha = gauges.HookMark.Get<TweenAlpha>()!;
        hook.Hook_Point_Alpha.Finished = hook.FinishAlpha;
        // Five effects, GaugeGet_0 to GaugeGet_4, are made in advance and kept in an array.
        hook.GaugeGet = [.. Enumerable.Range(0, 5).Select(i => VFX_SetTheHook_GaugeGet.Build(root, $"GaugeGet_{i}"))];
    }
}
