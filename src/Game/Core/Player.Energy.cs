using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Energy recharges on the server. Here runs only the countdown to the next point; when it ends, the server is asked.
/// </summary>
public sealed partial class Player
{
    const float HotTimeEndDelay = 2;
    float checkEndHotTimeTimer;
    bool isCheckEndHoTime;

    /// <summary>When the next point is due, and the server's clock as it last told it.</summary>
    public long EnergyTime { get; set; }
    public long EnergyTimeServer { get; set; }
    public float EnergyDeltaTime { get; set; }

    /// <summary>The countdown runs.</summary>
    public bool CheckEnergy { get; set; }
    public string strEnegyTime = "";
    public int EnergyReccoverMinute { get; set; } = 3;
    public int EnergyReccoverSecond { get; set; }

    /// <summary>Casts are cheaper until then; 0 for no hot time.</summary>
    public long HotTimeEndTime { get; set; }
    public int HotTimeOrgEnergy { get; set; }
    public int HotTimeHotEnergy { get; set; }
    public int HotTimeRareRatio { get; set; }

    public override void Update()
    {
        if (CheckEnergy)
            CheckEnergySyncTime();
        if (HotTimeEndTime > 0)
        {
            if (HotTimeEndTime > ServerClock.UtcNowMilliseconds)
                return;
            HotTimeEndTime = 0;
            isCheckEndHoTime = true;
            checkEndHotTimeTimer = 0;
        }
        else if (isCheckEndHoTime && (checkEndHotTimeTimer += GameTime.Delta) >= HotTimeEndDelay)
        {
            isCheckEndHoTime = false;
            Server.Energy_Sync();
        }
    }

    public void CheckEnergySyncTime()
    {
        if (energy >= MaxEnergy)
            return;
        var left = TimeSpan.FromMilliseconds(EnergyTime - EnergyTimeServer);
        if ((EnergyDeltaTime += GameTime.Delta) >= 1)
        {
            EnergyDeltaTime -= 1;
            EnergyTimeServer += 1000;
        }
        var isDue = left < TimeSpan.FromSeconds(1);
        ShowCountdown(left < TimeSpan.Zero ? new(0, EnergyReccoverMinute, EnergyReccoverSecond) : left);
        if (isDue)
            AskForEnergy();
    }

    /// <summary>Reminds when the energy will be full, unless that is at night.</summary>
    public void SetEnergyAlarm()
    {
        if (energy >= MaxEnergy)
        {
            Support.cancelAlarm(0);
            return;
        }
        if (strEnegyTime.Split(':') is not [var minutes, var seconds])
            return;
        var rest = MaxEnergy - energy - 1;
        var total = (int.Parse(minutes) + rest * EnergyReccoverMinute) * 60 + int.Parse(seconds) + rest * EnergyReccoverSecond;
        if (ServerClock.LocalNow.AddSeconds(total).Hour is >= 8 and <= 21)
            Support.setAlarm(0, total, Hub.m_SourceTextData.GetAlarmMsg());
        else
            Support.cancelAlarm(0);
    }

    /// <summary>Once for each expiry, and only when the request can really leave; else the next frame tries again.</summary>
    static void AskForEnergy()
    {
        if (Hub.bCheck_Energy || Server.NetworkLocked)
            return;
        Hub.bCheck_Energy = true;
        Server.Energy_Sync();
    }

    TimeSpan shownCountdown = TimeSpan.MinValue;

    void ShowCountdown(TimeSpan left)
    {
        var shown = new TimeSpan(0, left.Minutes, left.Seconds);
        if (shown == shownCountdown)
            return;
        shownCountdown = shown;
        strEnegyTime = $"{shown.Minutes}:{shown.Seconds:D2}";
    }
}
