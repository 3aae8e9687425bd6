namespace Ostrelle.Server;

/// <summary>The seven stamps for days on which the player came.</summary>
public sealed class Attendance
{
    public int Day { get; set; }
    public int Stamps { get; set; }
}
