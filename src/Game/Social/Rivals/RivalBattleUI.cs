using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What a duel adds to the fight screen.</summary>
public sealed partial class RivalBattleUI : Component, IBackKey
{
    public static RivalBattleUI? Instance => Living<RivalBattleUI>.One;
    public void StopBattlePopup() { }
    public bool CheckBackKey() => false;
}
