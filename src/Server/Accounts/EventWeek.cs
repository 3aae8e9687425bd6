namespace Ostrelle.Server;

/// <summary>What a player has done in the events of one week.</summary>
public sealed class EventWeek
{
    /// <summary>Dice and spins are earned anew each day.</summary>
    public int FishToday { get; set; }

    public int GoldFish { get; set; }
    /// <summary>The goal of the last prize taken.</summary>
    public int GoldFishClaimed { get; set; }

    public int Dice { get; set; }
    public int Square { get; set; }
    public int Laps { get; set; }

    public int Spins { get; set; }
    public int SpinsDone { get; set; }
    /// <summary>The sector that the wheel will stop at, from 1; 0 when it rests.</summary>
    public int Sector { get; set; }

    /// <summary>Bingo tickets by kind.</summary>
    public int[] Tickets { get; set; } = new int[7];
    public List<int> Squares { get; set; } = [];
    /// <summary>Landed fish that may still have carried a ticket.</summary>
    public int TicketFish { get; set; }
}
