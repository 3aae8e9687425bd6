using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Notices that an hour or a day has passed, on the water as in the lobby, and asks the server what that has changed. What days and weeks
/// bring, the server alone decides.
/// </summary>
public sealed class NewHours : Component
{
    /// <summary>The server's clock has surely come that far by then.</summary>
    static readonly TimeSpan Late = TimeSpan.FromSeconds(3);

    DateTime known;

    public override void Update()
    {
        if (!Hub.IsInLobby && !Hub.IsInBattle)
            return;
        var now = ServerClock.LocalNow - Late;
        var before = known;
        if (now.Date == before.Date && now.Hour == before.Hour)
            return;
        known = now;
        if (before == default)
            return;
        Server.Energy_Sync();
        if (now.Date == before.Date)
            Server.CheckMessageCount();
        else
            BeginDay();
    }

    static void BeginDay()
    {
        Server.CheckChangeInfo();
        Server.SetSyncMembership();
        Server.GetChampTopRankerList();
        DailyAlbum.Instance?.CheckDailyAlbum(DailyAlbum.AskedByGame, 0);
        Hub.selectMapControl_old.Alive()?.BeginDay();
        foreach (var window in Scenes.FindAllByType<Component>().OfType<IDayWindow>())
            window.BeginDay();
    }
}
