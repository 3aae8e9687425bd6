namespace Ostrelle.Game;

/// <summary>Where the fishing round stands.</summary>
public enum eState
{
    None = -1, Idle, Cast, Lure, Battle, Catch, Failed, Result, Reward, Pause, HelpPause, RivalBattleResult, FinishRivalBattle, SystemMenu,
}
