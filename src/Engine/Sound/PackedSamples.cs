using System.Buffers.Binary;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// Samples of 16 bits in half their room, and the same again when they are read. A wave goes on nearly as it came, so only how
/// far it bends away is kept, in as many bits as the strongest bend of a short piece needs.
/// </summary>
public sealed class PackedSamples
{
    /// <summary>Frames that are packed together. Whoever reads a piece gets one frame more, the first of the next.</summary>
    public const int PieceLength = 256;

    /// <summary>A piece of one channel.</summary>
    readonly record struct Piece(int FirstBit, short First, byte Width);

    readonly Piece[] pieces;
    readonly byte[] bits;

    /// <summary>From samples between -1 and 1, interleaved.</summary>
    public PackedSamples(ReadOnlySpan<float> samples, int channels)
    {
        (Channels, Length) = (channels, samples.Length / channels);
        pieces = new Piece[(Length + PieceLength - 1) / PieceLength * channels];
        var end = 0L;
        for (var i = 0; i < pieces.Length; i++)
        {
            var width = WidthOf(samples, i);
            pieces[i] = new((int)end, Sample(samples, i, 0), width);
            end += width * PieceLength;
        }
        bits = new byte[checked((int)end) / 8 + sizeof(ulong)];
        for (var i = 0; i < pieces.Length; i++)
            Write(samples, i);
    }

    public int Channels { get; }

    /// <summary>In frames.</summary>
    public int Length { get; }

    /// <summary>Unpacks a piece with all its channels, interleaved. After the last frame comes the first, as in a loop.</summary>
    public void Read(int number, Span<short> frames)
    {
        for (var channel = 0; channel < Channels; channel++)
        {
            var (bit, first, width) = pieces[number * Channels + channel];
            int last = first, before = first;
            frames[channel] = first;
            for (var i = 1; i <= PieceLength; i++, bit += width)
            {
                var bend = (long)(BinaryPrimitives.ReadUInt64LittleEndian(bits.AsSpan(bit >> 3)) >> (bit & 7) << (64 - width)) >> (64 - width);
                (last, before) = (2 * last - before + (int)bend, last);
                frames[i * Channels + channel] = (short)last;
            }
        }
    }

    /// <summary>All samples, interleaved.</summary>
    public short[] ReadAll()
    {
        var all = new short[Length * Channels];
        var piece = new short[(PieceLength + 1) * Channels];
        for (var start = 0; start < all.Length; start += PieceLength * Channels)
        {
            Read(start / Channels / PieceLength, piece);
            piece.AsSpan(0, Math.Min(PieceLength * Channels, all.Length - start)).CopyTo(all.AsSpan(start));
        }
        return all;
    }

    byte WidthOf(ReadOnlySpan<float> samples, int piece)
    {
        int last = Sample(samples, piece, 0), before = last, all = 0;
        for (var i = 1; i <= PieceLength; i++)
        {
            var sample = Sample(samples, piece, i);
            var bend = sample - 2 * last + before;
            all |= bend ^ bend >> 31;
            (last, before) = (sample, last);
        }
        return (byte)(33 - BitOperations.LeadingZeroCount((uint)all));
    }

    void Write(ReadOnlySpan<float> samples, int piece)
    {
        var (bit, first, width) = pieces[piece];
        int last = first, before = first;
        for (var i = 1; i <= PieceLength; i++, bit += width)
        {
            var sample = Sample(samples, piece, i);
            var bend = (ulong)(sample - 2 * last + before) & (1ul << width) - 1;
            var place = bits.AsSpan(bit >> 3);
            BinaryPrimitives.WriteUInt64LittleEndian(place, BinaryPrimitives.ReadUInt64LittleEndian(place) | bend << (bit & 7));
            (last, before) = (sample, last);
        }
    }

    short Sample(ReadOnlySpan<float> samples, int piece, int frame)
    {
        var at = (piece / Channels * PieceLength + frame) % Length * Channels + piece % Channels;
        return (short)(Math.Clamp(samples[at], -1, 1) * short.MaxValue);
    }
}
