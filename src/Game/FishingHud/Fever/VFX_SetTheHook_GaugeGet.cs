using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Carries points from a mark to the fever gauge.</summary>
public sealed partial class VFX_SetTheHook_GaugeGet : Component
{
    public void ShowGetPointEffect(int getPoint, SceneObject startTrans)
    {
        VeskUI_Control.instance.facebook_json.BattleLogGetFeverPoint(getPoint);
        Player.Instance.SetTheHookBarValue = MathF.Min(Player.Instance.SetTheHookBarValue + getPoint * 0.01f, 1);
    }
}
