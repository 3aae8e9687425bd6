using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>
/// Samples outside the runtime's heap, for as long as a sound is being made. A song takes a hundred megabytes meanwhile, and
/// here they are given back at once and without a halt. Whoever makes one disposes of it.
/// </summary>
public sealed unsafe class Track(int length) : IDisposable
{
    float* samples = (float*)NativeMemory.AllocZeroed((nuint)length, sizeof(float));

    public int Length => length;

    public Span<float> Samples => samples is null ? [] : new(samples, length);

    public void Dispose()
    {
        NativeMemory.Free(samples);
        samples = null;
    }
}
