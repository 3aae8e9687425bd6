using System.Runtime.InteropServices;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>What the game can't do without. Its libraries would end the program without a word, or with a page of them.</summary>
public static unsafe class Needs
{
    /// <summary>On Linux these come from the system's packages. Each may be called by any of its names.</summary>
    static readonly string[][] Libraries = [["libfontconfig.so.1"], ["libX11.so.6"], ["libGL.so.1", "libGLX.so.0"]];

    /// <summary>Some screens begin anew when the last program leaves them, so the trial never ends.</summary>
    static readonly bool HasScreen = !OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out var library)
        || ((delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, "XOpenDisplay"))(null) != 0;

    /// <summary>One line that tells what is missing here; none when the game can start.</summary>
    public static string? Missing() =>
        !NativeLibrary.TryLoad("raylib", typeof(Raylib).Assembly, null, out _) ? WrongMachine()
        : OperatingSystem.IsLinux() && MissingLibraries() is { Length: > 0 } libraries ? $"Ostrelle needs {libraries}: your system's packages have them."
        : !HasScreen ? WithoutScreen()
        : !Fonts.AreThere ? "Ostrelle needs a font: install one for your language, such as Noto Sans."
        : null;

    static string WrongMachine() => RuntimeInformation.ProcessArchitecture is Architecture.X64
        ? "Ostrelle runs on Windows, macOS and Linux with glibc."
        : "On ARM processors Ostrelle runs on Macs only. Elsewhere it needs a 64-bit processor by Intel or AMD.";

    static string MissingLibraries() =>
        string.Join(", ", Libraries.Where(names => !Array.Exists(names, static name => NativeLibrary.TryLoad(name, out _))).Select(names => names[0]));

    static string WithoutScreen() => string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"))
        ? "Ostrelle needs a screen: start it from a desktop session."
        : "Ostrelle needs Xwayland on this desktop: install it and sign in again.";
}
