namespace Ostrelle.Game;

/// <summary>What the player has done in this run, for achievements.</summary>
public static class GameCenterData
{
    public static int fishingCount, fishAlbumCount, treasureBox, pearlCount, trashCanCount;
}
