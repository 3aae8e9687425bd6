namespace Ostrelle.Game;

// The catch, what it earns, and the screen that shows it.
public sealed partial class VeskUI_Control
{
    /// <summary>What the player does with the catch: 1 sells, 2 lets go, 3 takes an item, 4 brings it to the aquarium; 0 undecided.</summary>
    public int m_iBattle_Result_index;

    /// <summary>The result is over: the round goes on.</summary>
    public bool bResultEnd;
    public bool m_bIdleZoomOut;

    public void CheckNextExp_Fish()
    {
        var (data, fish) = (GameData.Instance, GameData.Instance.fishdata);
        facebook_json.Game_Fish_Catch(0, 0, 0, fish.id, data.FishSize, 0, 0, 0, 0, fish.level, 0);
    }

    public int GetFishPrice(int fishID, float priceRatio, float fish_size) => (int)MathF.Round(priceRatio * fish_size);
    public void CreateItemResultPanel() { }
    public void ShowBattleResult() => bResultEnd = true;
    public void ShowBattleResult_End() => bResultEnd = false;
    public void ShowRivalBattleResult() => bResultEnd = true;

    /// <summary>Ends the result with the experience flying: 0 sold, 1 let go, 2 to the aquarium.</summary>
    public void ShowResultGetExp(int kind) => bResultEnd = true;
    public void EndCheckMainQuest() { }
    public void PrepareCatchResult() { }
    public void EndResultButtonMove() { }
    public void BattleResultTournament() { }
}
