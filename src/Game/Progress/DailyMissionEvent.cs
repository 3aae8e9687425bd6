/*
 * Reports the daily missions as neither shown nor complete; state changes do nothing, and asking
 * for the missions only calls ComingSoon.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The daily missions.</summary>
public sealed partial class DailyMissionEvent : Component, IBackKey
{
    public bool isShow => false;
    public bool CheckExistDailyMissionComplete() => false;
    public void SetStateChangeReceiveEnd(int kind) { }
    public void SetStateChangeDailyMission(int kind) { }
    public void ShowDailyMission() => ComingSoon.Show();
    public bool CheckBackKey() => false;
}
