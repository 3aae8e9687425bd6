namespace Ostrelle.Engine;

/// <summary>Plain text lines on the error stream. Tests and the driver listen in.</summary>
public static class Log
{
    public static event Action<string>? Written;

    /// <summary>Debug lines are many; they are written only when somebody asks for them.</summary>
    public static bool Verbose { get; set; }

    public static void Debug(string text)
    {
        if (Verbose)
            Write("debug", text);
    }

    public static void Info(string text) => Write("info", text);
    public static void Warning(string text) => Write("warning", text);
    public static void Error(string text) => Write("error", text);
    public static void Error(Exception exception, string text) => Write("error", $"{text}: {exception}");

    static void Write(string kind, string text)
    {
        var line = $"{kind}: {text}";
        Console.Error.WriteLine(line);
        Written?.Invoke(line);
    }
}
