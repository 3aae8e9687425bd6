using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>
/// Where the processor draws, textures lie in the program's own memory, and the C library of Linux keeps what they leave
/// behind for later. This makes it hand everything large back at once.
/// </summary>
static unsafe class SpareMemory
{
    const int TrimFrom = -1, MapFrom = -3;
    const int Large = 256 << 10;

    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out var library) || !NativeLibrary.TryGetExport(library, "mallopt", out var address))
            return;
        var set = (delegate* unmanaged<int, int, int>)address;
        set(MapFrom, Large);
        set(TrimFrom, Large);
    }
}
