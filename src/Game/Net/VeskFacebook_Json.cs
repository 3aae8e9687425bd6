using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The client of the game server.</summary>
public sealed partial class VeskFacebook_Json : Component
{
    public bool NetworkLocked => false;
    public bool IsServerReachable => true;
    public void Energy_Sync() { }
    public void ReqTournamentRaking(int map, int type) { }
    public void ReqEnterTournament(int map) { }
    public void UseUserItemType(int item) { }
    public void BattleLogUseItem410() { }
}
