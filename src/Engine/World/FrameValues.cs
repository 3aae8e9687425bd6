/*
 * Keeps one uniform buffer for the picture's shared values and refills it whole on every Upload,
 * creating it on the first.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Ostrelle.Engine;

/// <summary>What all shaders of one picture share, laid out as frame.glsl reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
struct FrameValues
{
    public Matrix4x4 ViewProjection;
    /// <summary>
    /// After the 64-byte matrix, ten vectors of 16 bytes make 224 without gaps; a change of order
    /// shifts what shaders read.
    /// </summary>
    public Vector4 Eye, SkyLight, GroundLight, SunLight, LightFrom, SunAt, Fog, FogAtSun, Screen, Finish;

    static uint buffer;

    public readonly unsafe void Upload()
    {
        if (buffer == 0)
            buffer = Gl.Make(Gl.GenBuffers);
        Gl.BindBuffer(Gl.UniformBuffer, buffer);
        fixed (FrameValues* values = &this)
            Gl.BufferData(Gl.UniformBuffer, sizeof(FrameValues), values, Gl.DynamicDraw);
        Gl.BindBufferBase(Gl.UniformBuffer, 0, buffer);
    }
}
