using System.Runtime.InteropServices;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>Gives memory back that the program has done with but would keep for later.</summary>
public static unsafe class SpareMemory
{
    const int TrimFrom = -1, MapFrom = -3, MostArenas = -8;
    const int Large = 256 << 10;

    const double SecondsOfCalm = 10;

    static readonly nint Library = OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) ? library : 0;
    static int screen;
    static double calmFrom;

    /// <summary>Set when a song was made: its notes are more than the rest of the game leaves behind.</summary>
    internal static volatile bool IsMuch;

    /// <summary>
    /// Where the processor draws, textures lie in the program's own memory, and the C library of Linux keeps what they leave
    /// behind. This makes it hand everything large back at once, and keep the small in few places.
    /// </summary>
    internal static void GiveBack()
    {
        if (!Has("mallopt", out var address))
            return;
        var set = (delegate* unmanaged<int, int, int>)address;
        set(MapFrom, Large);
        set(TrimFrom, Large);
        set(MostArenas, 2);
    }

    /// <summary>For the end of a loading screen, which can spare the moment: two scenes and the shapes of a place were in memory at once.</summary>
    public static void Collect()
    {
        if (!Raylib.IsWindowReady())
            return;
        IsMuch = false;
        AudioClips.ReleaseUnused(); // the songs of the scene before
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (Has("malloc_trim", out var address))
            ((delegate* unmanaged<nuint, int>)address)(0);
    }

    /// <summary>With each picture of mere widgets. Where nothing has come or gone for so long, nobody notices when one takes longer.</summary>
    internal static void CollectIfCalm()
    {
        if (screen != SceneTree.Version)
            (screen, calmFrom) = (SceneTree.Version, GameTime.RealNow);
        else if (IsMuch && GameTime.RealNow - calmFrom > SecondsOfCalm)
            Collect();
    }

    static bool Has(string function, out nint address)
    {
        address = 0;
        return Library != 0 && NativeLibrary.TryGetExport(Library, function, out address);
    }
}
