namespace Ostrelle.Game;

/// <summary>Reminders, links and other help of the device.</summary>
public static partial class Support
{
    public static void setAlarm(int slot, int seconds, string text) { }
    public static void cancelAlarm(int slot) { }
}
