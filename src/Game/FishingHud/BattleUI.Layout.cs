using Ostrelle.Engine;

namespace Ostrelle.Game;

public sealed partial class BattleUI
{
    /// <summary>The fight screen with everything that the round shows and hides.</summary>
    public static BattleUI Build()
    {
        var root = MainScene.Layer(null, "BattleUI", MainScene.ScreenLayer - 2);
        var screen = root.Add<BattleUI>();
        screen.View_Grp = new("View_Grp", root);
        screen.BattleSceneCollder = new("BattleSceneCollder", root);
        (screen.Swpie_prf, screen.Swipe_Ani, screen.BlockPanel) = (Hidden("Swpie_prf"), Hidden("Swipe_Ani"), Hidden("BlockPanel"));
        (screen.Tween_TXT_FishOn, screen.Tween_TXT_LineSnapped, screen.goWarningBoss) = (Hidden("FishOn"), Hidden("LineSnapped"), Hidden("WarningBoss"));
        (screen.Tween_TXT_Bonus, screen.Tween_TXT_PermonBonus) = (Hidden("Bonus"), Hidden("PermonBonus"));
        (screen.Fever_indicator, screen.BlockCrazy_indicator) = (Hidden("Fever_indicator"), Hidden("BlockCrazy_indicator"));
        (screen.Touch_indicator, screen.Reel_Spin_Indicate) = (Hidden("Touch_indicator"), Hidden("Reel_Spin_Indicate"));
        screen.QuestInfoWindow = Hidden("QuestInfoWindow");
        screen.EquipmentWindow_grp = Hidden("EquipmentWindow").Add<EquipmentWindow>();
        screen.EnergyBarInfo = InfoEnergyBar.Build(root, (0, 440));
        screen.flickActionUI = new SceneObject("FlickAction", root).Add<FlickAction>();
        screen.flickActionUI.prf_ficksuccess = Hidden("FlickSuccess").Add<VFX_FlickSuccess>();
        screen.slider = Hidden("SetTheHook_Slider").Add<BattleSliderEvent>();
        screen.reelPanel = new SceneObject("Reel_Panel", root).Add<VFX_ReelFlickAction>();
        screen.reelControl = new SceneObject("Reel", screen.reelPanel.Object).Add<ReelControl>();
        screen.reelControl.reelSkin = screen.reelControl.Object.Add<ReelSkin>();
        BuildHook(root);
        return screen;

        SceneObject Hidden(string name)
        {
            var thing = new SceneObject(name, root);
            thing.SetActive(false);
            return thing;
        }
    }

    static void BuildHook(SceneObject root)
    {
        var hook = new SceneObject("SetTheHookMgr", root).Add<SetTheHookMgr>();
        hook.PointSprite = new("PointSprite", hook.Object);
        hook.PointFocusSprite = new("PointFocusSprite", hook.PointSprite);
        hook.Hook_Point_Alpha = hook.PointSprite.Add<TweenAlpha>();
        (hook.Hook_Point_Alpha.From, hook.Hook_Point_Alpha.To, hook.Hook_Point_Alpha.Enabled) = (1, 0, false);
        hook.Hook_Point_Alpha.Finished = hook.FinishAlpha;
        hook.GaugeGet = [new SceneObject("GaugeGet", hook.Object).Add<VFX_SetTheHook_GaugeGet>()];
    }
}
