namespace Ostrelle.Game;

/// <summary>What the player has done in this profile, for the logbook. The last three wait for somebody who counts them.</summary>
public static class GameCenterData
{
    public static int fishingCount, fishAlbumCount, treasureBox, pearlCount, trashCanCount, lv10RodCount, lv10LineCount, rivalTopCount;

    /// <summary>One more, and it is kept.</summary>
    public static void Count(ref int counter)
    {
        counter++;
        FileIO.Instance()?.AchivementSave();
    }
}
