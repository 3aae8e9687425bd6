/*
 * Keeps reminders in memory until their UTC time comes. Post and CancelAll only change the list;
 * Platform.Step runs Step once a frame, which takes out what is due by Platform.Clock and hands it
 * to the show delegate.
 */
using System.ComponentModel;
using System.Diagnostics;

namespace Ostrelle.Engine;

/// <summary>Reminders while the player looks at something else. They live as long as the program runs.</summary>
public sealed class Notifications(Action<string, string>? show = null)
{
    readonly record struct Reminder(string Title, string Text, DateTime Utc);

    readonly Action<string, string> show = show ?? ShowOnDesktop;
    readonly List<Reminder> reminders = [];

    public void Post(string title, string text, DateTime utc) => reminders.Add(new(title, text, utc));

    public void CancelAll() => reminders.Clear();

    internal void Step()
    {
        // Backwards, because RemoveAt(i) shifts only entries already visited. Of two due together,
        // the one posted later shows first.
        for (var i = reminders.Count - 1; i >= 0; i--)
        {
            var reminder = reminders[i];
            if (reminder.Utc > Platform.Clock.UtcNow)
                continue;
            // Removed before it is shown, so a show that throws can't repeat it every frame.
            reminders.RemoveAt(i);
            show(reminder.Title, reminder.Text);
        }
    }

    static void ShowOnDesktop(string title, string text)
    {
        Log.Info($"reminder: {text}");
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            // The "--" ends the options, so a title that begins with a dash stays text.
            using var process = Process.Start("notify-send", ["--app-name=Ostrelle", "--", title.Length > 0 ? title : "Ostrelle", text]);
        }
        catch (Win32Exception)
        {
            Log.Debug("this system has no program that shows reminders");
        }
    }
}
