using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Three reminders: energy full (0), a free draw (1), a tournament (2). They are handed to the desktop when the player looks
/// away, and taken back when they return.
/// </summary>
public sealed class NotificationMgr : SceneSingleton<NotificationMgr>
{
    const int ALRAM_COUNT = 3;
    readonly AlramData?[] alramData = new AlramData?[ALRAM_COUNT];

    public void SetAlram(int id, int time, string msg)
    {
        if (id is >= 0 and < ALRAM_COUNT)
            alramData[id] = new(msg, Platform.Clock.UtcNow.AddSeconds(time));
    }

    public void CancelAlram(int id)
    {
        if (id is >= 0 and < ALRAM_COUNT)
            alramData[id] = null;
    }

    public void CancelAllAlram() => Array.Clear(alramData);

    public override void OnAppFocus(bool focused)
    {
        Platform.Notifications.CancelAll();
        if (!focused)
            RegistNoti();
    }

    void RegistNoti()
    {
        foreach (var alarm in alramData)
            if (alarm is not null && alarm.fireTime > Platform.Clock.UtcNow)
                Platform.Notifications.Post("", alarm.msg, alarm.fireTime);
    }
}
