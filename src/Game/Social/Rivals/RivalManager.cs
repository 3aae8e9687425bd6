using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The rival league and duels.</summary>
public sealed partial class RivalManager : Component, IBackKey
{
    public bool m_bIsRivalBattle;
    public bool IsFriendBattle;

    /// <summary>Energy for a duel, and until when a friend's invitation holds; 0 for ever.</summary>
    public int battleUseEnergy;
    public long friendBattleEndTime;
    public bool OpenAfterLoading;
    public void OnClickRival() => ComingSoon.Show();
    public void StartRivalBattle() { }

    /// <summary>The prizes of the league are known; the lobby opens only then.</summary>
    public bool IsInitRival { get; private set; }

    public void RequestRewardData() => VeskUI_Control.instance.facebook_json.SetJsonData(7404, false,
        text => IsInitRival |= Json.Read<Result_JsonBase>(text).ret == 1);

    public void ShowRivalPopup() { }
    public bool CheckBackKey() => false;
}
