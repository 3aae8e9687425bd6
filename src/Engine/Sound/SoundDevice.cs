/*
 * Opens one stereo stream of 32-bit samples through Raylib, whose callback pulls its frames from
 * Sound.Mix. Open quiets the Linux sound library before it starts the device, then hands Fill to
 * the stream; it returns false if no device became ready. From then on Fill is called from outside
 * the game loop.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>The machine's loudspeakers: one stream that asks for frames whenever it needs some.</summary>
static unsafe class SoundDevice
{
    static AudioStream stream;

    public static bool Open()
    {
        HushSearch();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        if (!Raylib.IsAudioDeviceReady())
            return false;
        stream = Raylib.LoadAudioStream(AudioClip.StandardRate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        return true;
    }

    public static void Close()
    {
        if (!Raylib.IsAudioDeviceReady())
            return;
        // The stream goes first, since it belongs to the device that is closed after it.
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>The sound library of Linux would write a line for every device that isn't there.</summary>
    static void HushSearch()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out var library)
            || !NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var address))
            return;
        var set = (delegate* unmanaged<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)address;
        set(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* format)
    {
    }

    /// <summary>
    /// A frame is two floats, left and right, so 512 frames make a span of 1024. The span covers
    /// the library's own buffer and mustn't outlive the call.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* frames, uint count) => Sound.Mix(new Span<float>(frames, (int)count * 2));
}
