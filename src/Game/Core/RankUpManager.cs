using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The player's level, from 0. A rise of several levels is celebrated one by one.</summary>
public sealed class RankUpManager : Component
{
    int mRanUpRank;

    public int Rank { get; set; }

    public void Reset() => Rank = 0;

    /// <summary>Before the lobby there is nobody to celebrate with: the level is just set.</summary>
    public void SetCurRank(int rank)
    {
        var canCelebrate = GameMain.Instance is { CurrentScene: >= GameMain.SceneNum.MapSelect } && VeskUI_Control.instance?.popup_control is not null;
        if (rank <= Rank || !canCelebrate)
        {
            Rank = rank;
            return;
        }
        mRanUpRank = rank;
        NextRankUp();
    }

    /// <summary>The next level of a rise; false when there is none.</summary>
    public bool NextRankUp()
    {
        if (Rank >= mRanUpRank)
            return false;
        Popups.CelebrateRank(Rank, Rank + 1);
        Rank++;
        return true;
    }
}
