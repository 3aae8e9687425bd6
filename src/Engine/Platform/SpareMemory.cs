using System.Runtime.InteropServices;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>Gives memory back that the program has done with but would keep for later.</summary>
public static unsafe class SpareMemory
{
    const int TrimFrom = -1, MapFrom = -3;
    const int Large = 256 << 10;

    /// <summary>
    /// Where the processor draws, textures lie in the program's own memory, and the C library of Linux keeps what they leave
    /// behind. This makes it hand everything large back at once.
    /// </summary>
    internal static void GiveBack()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out var library) || !NativeLibrary.TryGetExport(library, "mallopt", out var address))
            return;
        var set = (delegate* unmanaged<int, int, int>)address;
        set(MapFrom, Large);
        set(TrimFrom, Large);
    }

    /// <summary>For the end of a loading screen, which can spare the moment: two scenes and the shapes of a place were in memory at once.</summary>
    public static void Collect()
    {
        if (Raylib.IsWindowReady())
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }
}
