namespace Ostrelle.Game;

/// <summary>Three reminders, posted while the window is out of sight.</summary>
public static class NotificationMgr
{
    public static void SetAlram(int id, int seconds, string text) { }
    public static void CancelAlram(int id) { }
}
