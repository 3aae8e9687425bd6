/*
 * Writes 16-bit samples as a RIFF file: a head of 44 bytes, then the interleaved data.
 */
using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>Keeps samples as a file that every player of sounds knows.</summary>
public static class WaveFile
{
    public static void Write(string path, ReadOnlySpan<short> samples, int channels, int rate)
    {
        const int head = 44, bytesPerSample = 2;
        var data = MemoryMarshal.AsBytes(samples);
        using var writer = new BinaryWriter(File.Create(path));
        writer.Write("RIFF"u8);
        // The size leaves out the first 8 bytes, the tag and this number: 400 bytes of data give
        // 436.
        writer.Write(head - 8 + data.Length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        // Format 1 is plain PCM, uncompressed.
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(rate);
        writer.Write(rate * channels * bytesPerSample);
        writer.Write((short)(channels * bytesPerSample));
        writer.Write((short)(8 * bytesPerSample));
        writer.Write("data"u8);
        writer.Write(data.Length);
        writer.Write(data);
    }
}
