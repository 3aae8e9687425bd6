/*
 * Builds the reward and spend effects and the screen fade under one parent, and tells whether
 * money is still in flight. BuildEffects must run before IsRewardFlying, which reads fields that
 * are null until then. The local functions Reward and Spend assemble each effect from the same
 * five-sprite row and leave it hidden until it is first shown.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

// Money on its way to the counters, and out of the button that spends it.
public sealed partial class VeskUI_Control
{
    public VFX_GetReward VFX_GetReward_Bucks = null!, VFX_GetReward_Coin = null!, VFX_GetReward_Energy = null!, VFX_GetReward_Exp = null!;
    public VFX_Spend spend_Energy = null!;
    public VFX_ScreenFade ScreenFade = null!;

    /// <summary>On the water, the back key rests while money flies.</summary>
    bool IsRewardFlying() => spend_Energy.IsShown || VFX_GetReward_Bucks.IsShown || VFX_GetReward_Coin.IsShown
        || VFX_GetReward_Energy.IsShown || VFX_GetReward_Exp.IsShown;

    /// <summary>The effects lie over all popups and end at the counters of the upper bar.</summary>
    public void BuildEffects(SceneObject parent)
    {
        VFX_GetReward_Exp = Reward("VFX_GetReward_Exp", "icon/exp", (-205, 435), "PointGet");
        VFX_GetReward_Coin = Reward("VFX_GetReward_Coin", "icon/coin", (-101, 442), "GetCoins");
        // Looked up at each showing, as BattleUI may not exist yet. Coins alone get this second
        // goal; bucks and energy show nothing when neither the upper bar nor the aquarium is up.
        VFX_GetReward_Coin.WaterCounter = static () => BattleUI.Instance?.EquipmentWindow_grp.Label_My_Coin.Object;
        VFX_GetReward_Bucks = Reward("VFX_GetReward_Bucks", "icon/bucks", (55, 442), "GetGems");
        VFX_GetReward_Energy = Reward("VFX_GetReward_Energy", "icon/energy", (187, 442), "GetGems");
        spend_Energy = Spend("spend_Energy", "icon/energy", "SpendGems");
        // These two live on popup_control, which must exist by now, and IsRewardFlying does not
        // ask them.
        popup_control.spendBucks = Spend("spendBucks", "icon/bucks", "SpendGems");
        popup_control.spendCoins = Spend("spendCoins", "icon/coin", "SpendCoins");
        ScreenFade = VFX_ScreenFade.Build(parent);

        VFX_GetReward Reward(string name, string icon, (float, float) counter, string sound)
        {
            var effect = parent.Group(name).Add<VFX_GetReward>();
            effect.EndPos = effect.Object.Group("EndPos", counter);
            // The tween starts disabled; the effect moves it to the counter and restarts it
            // whenever a sprite arrives.
            effect.Flash = effect.Object.Sprite("Flash", "glow/sun", counter, 110, 110).Object.Add<TweenAlpha>();
            (effect.Flash.From, effect.Flash.To, effect.Flash.Duration, effect.Flash.Enabled) = (1, 0, 0.25f, false);
            effect.Sprites = Flyers(effect.Object, icon);
            effect.Source = effect.Object.Add<AudioSource>();
            effect.Sound = sound;
            // Hidden only once Flash and Sprites are set, because OnDisabled resets both.
            effect.Object.SetActive(false);
            return effect;
        }

        VFX_Spend Spend(string name, string icon, string sound)
        {
            var effect = parent.Group(name).Add<VFX_Spend>();
            effect.Sprites = Flyers(effect.Object, icon);
            effect.Source = effect.Object.Add<AudioSource>();
            effect.Sound = sound;
            effect.Object.SetActive(false);
            return effect;
        }

        // The index sets the order of flight: rewards start 0.1 seconds apart, spend fades 0.05
        // apart, and sprite 0 leads the spend trail.
        static Sprite[] Flyers(SceneObject parent, string icon) => [.. Enumerable.Range(0, 5).Select(i => parent.Icon($"Sprite_{i}", icon, default, 42))];
    }
}
