using System.Globalization;

namespace Ostrelle.Engine;

/// <summary>A colour of eight bits a channel, as the palettes write it.</summary>
public readonly record struct Color(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Color White = new(255, 255, 255);
    public static readonly Color Clear = new(255, 255, 255, 0);

    /// <summary>From "FF7658" or, with alpha, "FF7658C0".</summary>
    public static Color Hex(string text)
    {
        var value = uint.Parse(text, NumberStyles.HexNumber);
        return text.Length == 8
            ? new((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value)
            : new((byte)(value >> 16), (byte)(value >> 8), (byte)value);
    }

    public static Color Mix(Color a, Color b, float t) =>
        new(Mix(a.R, b.R, t), Mix(a.G, b.G, t), Mix(a.B, b.B, t), Mix(a.A, b.A, t));

    public Color WithAlpha(float alpha) => this with { A = (byte)(255 * Math.Clamp(alpha, 0, 1) + 0.5f) };

    /// <summary>Channel by channel, as a tint works.</summary>
    public static Color operator *(Color a, Color b) =>
        new((byte)(a.R * b.R / 255), (byte)(a.G * b.G / 255), (byte)(a.B * b.B / 255), (byte)(a.A * b.A / 255));

    static byte Mix(byte a, byte b, float t) => (byte)Math.Clamp(a + (b - a) * t + 0.5f, 0, 255);
}
