namespace Ostrelle.Game;

public sealed partial class VeskUI_Popup_Control
{
    /// <summary>Bucks were earned outside the game. The server has them already, so only its new totals are asked for.</summary>
    public void BaseBucksSync(int bucks) => VeskUI_Control.instance.facebook_json.Energy_Sync();
}
