using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>Says why the program ends before it has a window to say it in.</summary>
public static partial class LastWord
{
    const uint ErrorSign = 0x10;

    public static void Say(string text)
    {
        Console.Error.WriteLine(text);
        // a Windows program that was started with a double click has nowhere to write to
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null)
            MessageBox(0, text, "Ostrelle", ErrorSign);
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
