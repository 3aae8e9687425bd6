/*
 * Finds the OpenGL functions by name in the system's library and keeps them as typed function
 * pointers, next to the constants they take. Static fields are filled from top to bottom: the
 * library is opened, then the driver's own lookup function is found, and then Load uses both for
 * every pointer below. The methods at the end wrap the pointers for callers outside unsafe code,
 * or bundle calls that belong together. OpenGL keeps its state per context, so what a call binds
 * or enables stays so for all later drawing until another call changes it.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Ostrelle.Engine;

/// <summary>
/// The OpenGL calls that everything is drawn with, widgets and world. The window library passes on too few of them. Usable
/// once a window is open.
/// </summary>
static unsafe class Gl
{
    public const uint ArrayBuffer = 0x8892, ElementBuffer = 0x8893, UniformBuffer = 0x8A11;
    /// <summary>
    /// Hints about how often a buffer's contents change; they may affect speed, not what is drawn.
    /// </summary>
    public const uint StaticDraw = 0x88E4, DynamicDraw = 0x88E8;
    public const uint Triangles = 4, TriangleStrip = 5;
    public const uint Byte = 0x1400, UnsignedByte = 0x1401, UnsignedShort = 0x1403, UnsignedInt = 0x1405, Float = 0x1406, HalfFloat = 0x140B;
    /// <summary>
    /// Texture units count up from Texture0, so unit 15 is 0x84C0 + 15 = 0x84CF. ActiveTexture
    /// takes this sum, while a sampler uniform takes the plain 15.
    /// </summary>
    public const uint Texture2D = 0x0DE1, Texture2DArray = 0x8C1A, Texture2DMultisample = 0x9100, Texture0 = 0x84C0, Rgba = 0x1908, Bgra = 0x80E1, Rgba8 = 0x8058, R16F = 0x822D;
    public const uint MagFilter = 0x2800, MinFilter = 0x2801, WrapS = 0x2802, WrapT = 0x2803, Anisotropy = 0x84FE;
    /// <summary>
    /// Signed, unlike their neighbours, because TexParameter takes its value as an int. Nearest is
    /// unsigned and fits the last argument of BlitFramebuffer.
    /// </summary>
    public const int Linear = 0x2601, LinearMipNearest = 0x2701, LinearMipLinear = 0x2703, Repeat = 0x2901, ClampToEdge = 0x812F;
    public const uint Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41;
    public const uint ColorAttachment = 0x8CE0, DepthAttachment = 0x8D00, DepthComponent24 = 0x81A6;
    /// <summary>
    /// ColorBit and DepthBit are flags and can be joined with | to clear or copy both at once.
    /// </summary>
    public const uint Nearest = 0x2600, ColorBit = 0x4000, DepthBit = 0x100;
    public const uint DepthTest = 0x0B71, Blend = 0x0BE2, CullFace = 0x0B44, ScissorTest = 0x0C11, ClipDistance = 0x3000;
    /// <summary>
    /// One with OneMinusSourceAlpha suits colours already multiplied by their alpha: 0.5 at alpha
    /// 0.5 over 0.2 gives 0.5 + 0.2 * 0.5 = 0.6.
    /// </summary>
    public const uint LessOrEqual = 0x0203, Always = 0x0207, One = 1, OneMinusSourceAlpha = 0x0303, Clockwise = 0x0900;
    public const uint VertexShader = 0x8B31, FragmentShader = 0x8B30, CompileStatus = 0x8B81, LinkStatus = 0x8B82;
    /// <summary>
    /// Most of these are questions for GetInteger or GetString. ViewportBox answers with four
    /// numbers, so the caller must offer room for four.
    /// </summary>
    public const uint Renderer = 0x1F01, Extensions = 0x1F03, ExtensionCount = 0x821D, FramebufferBinding = 0x8CA6, FlippedRows = 0x8BBB, ViewportBox = 0x0BA2;

    /// <summary>
    /// Must stay above Find, and both above the pointers, since initialisers run in the order they
    /// are written and Load reads both fields.
    /// </summary>
    static readonly nint Library = OpenLibrary();
    static readonly delegate* unmanaged<byte*, nint> Find = FindLoader();

    /// <summary>
    /// A function that cannot be found makes Load throw while the class is being set up. The caller
    /// then sees a TypeInitializationException and nothing in the class can be used, so add only
    /// functions that every supported driver has; optional ones are loaded where they are needed.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> Enable = (delegate* unmanaged<uint, void>)Load("glEnable");
    public static readonly delegate* unmanaged<uint, void> Disable = (delegate* unmanaged<uint, void>)Load("glDisable");
    public static readonly delegate* unmanaged<uint, void> FrontFace = (delegate* unmanaged<uint, void>)Load("glFrontFace");
    public static readonly delegate* unmanaged<uint, void> DepthFunc = (delegate* unmanaged<uint, void>)Load("glDepthFunc");
    /// <summary>
    /// OpenGL's booleans are one byte, so 0 and 1 are passed instead of a C# bool. It governs
    /// clearing the depth as well as drawing.
    /// </summary>
    public static readonly delegate* unmanaged<byte, void> DepthMask = (delegate* unmanaged<byte, void>)Load("glDepthMask");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, void> BlendFuncSeparate = (delegate* unmanaged<uint, uint, uint, uint, void>)Load("glBlendFuncSeparate");
    public static readonly delegate* unmanaged<int, int, int, int, void> Viewport = (delegate* unmanaged<int, int, int, int, void>)Load("glViewport");
    public static readonly delegate* unmanaged<int, int, int, int, void> Scissor = (delegate* unmanaged<int, int, int, int, void>)Load("glScissor");
    public static readonly delegate* unmanaged<float, float, float, float, void> ClearColor = (delegate* unmanaged<float, float, float, float, void>)Load("glClearColor");
    public static readonly delegate* unmanaged<uint, void> Clear = (delegate* unmanaged<uint, void>)Load("glClear");
    /// <summary>
    /// Waits until the card has done all earlier work, whereas Flush only sends that work off and
    /// returns.
    /// </summary>
    public static readonly delegate* unmanaged<void> Finish = (delegate* unmanaged<void>)Load("glFinish");
    public static readonly delegate* unmanaged<void> Flush = (delegate* unmanaged<void>)Load("glFlush");
    public static readonly delegate* unmanaged<uint, byte*> GetString = (delegate* unmanaged<uint, byte*>)Load("glGetString");
    public static readonly delegate* unmanaged<uint, int*, void> GetInteger = (delegate* unmanaged<uint, int*, void>)Load("glGetIntegerv");

    public static readonly delegate* unmanaged<int, uint*, void> GenVertexArrays = (delegate* unmanaged<int, uint*, void>)Load("glGenVertexArrays");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteVertexArrays = (delegate* unmanaged<int, uint*, void>)Load("glDeleteVertexArrays");
    public static readonly delegate* unmanaged<uint, void> BindVertexArray = (delegate* unmanaged<uint, void>)Load("glBindVertexArray");
    public static readonly delegate* unmanaged<int, uint*, void> GenBuffers = (delegate* unmanaged<int, uint*, void>)Load("glGenBuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteBuffers = (delegate* unmanaged<int, uint*, void>)Load("glDeleteBuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindBuffer = (delegate* unmanaged<uint, uint, void>)Load("glBindBuffer");
    public static readonly delegate* unmanaged<uint, uint, uint, void> BindBufferBase = (delegate* unmanaged<uint, uint, uint, void>)Load("glBindBufferBase");
    /// <summary>
    /// The size is in bytes, and the old contents are replaced entirely. Null data reserves the
    /// room without filling it.
    /// </summary>
    public static readonly delegate* unmanaged<uint, nint, void*, uint, void> BufferData = (delegate* unmanaged<uint, nint, void*, uint, void>)Load("glBufferData");
    /// <summary>
    /// The last argument is a byte offset into the buffer bound to ArrayBuffer at the time of the
    /// call. The bound vertex array remembers that buffer, so it must be bound first.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, byte, int, nint, void> VertexAttribPointer = (delegate* unmanaged<uint, int, uint, byte, int, nint, void>)Load("glVertexAttribPointer");
    public static readonly delegate* unmanaged<uint, void> EnableVertexAttribArray = (delegate* unmanaged<uint, void>)Load("glEnableVertexAttribArray");
    /// <summary>
    /// The last argument is a byte offset into the bound index buffer, not an index: starting at
    /// the sixth UnsignedShort after the first means 12.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, nint, void> DrawElements = (delegate* unmanaged<uint, int, uint, nint, void>)Load("glDrawElements");
    public static readonly delegate* unmanaged<uint, int, int, void> DrawArrays = (delegate* unmanaged<uint, int, int, void>)Load("glDrawArrays");

    public static readonly delegate* unmanaged<int, uint*, void> GenTextures = (delegate* unmanaged<int, uint*, void>)Load("glGenTextures");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteTextures = (delegate* unmanaged<int, uint*, void>)Load("glDeleteTextures");
    public static readonly delegate* unmanaged<uint, void> ActiveTexture = (delegate* unmanaged<uint, void>)Load("glActiveTexture");
    public static readonly delegate* unmanaged<uint, uint, void> BindTexture = (delegate* unmanaged<uint, uint, void>)Load("glBindTexture");
    /// <summary>
    /// The third argument, the format kept on the card, is signed here though the format constants
    /// are unsigned, hence the cast in GlTexture.Make.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage2D = (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)Load("glTexImage2D");
    public static readonly delegate* unmanaged<uint, int, uint, int, int, byte, void> TexImage2DMultisample = (delegate* unmanaged<uint, int, uint, int, int, byte, void>)Load("glTexImage2DMultisample");
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, int, uint, uint, void*, void> TexImage3D = (delegate* unmanaged<uint, int, int, int, int, int, int, uint, uint, void*, void>)Load("glTexImage3D");
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, int, int, uint, uint, void*, void> TexSubImage3D = (delegate* unmanaged<uint, int, int, int, int, int, int, int, uint, uint, void*, void>)Load("glTexSubImage3D");
    public static readonly delegate* unmanaged<uint, uint, int, void> TexParameter = (delegate* unmanaged<uint, uint, int, void>)Load("glTexParameteri");
    public static readonly delegate* unmanaged<uint, void> GenerateMipmap = (delegate* unmanaged<uint, void>)Load("glGenerateMipmap");

    public static readonly delegate* unmanaged<int, uint*, void> GenFramebuffers = (delegate* unmanaged<int, uint*, void>)Load("glGenFramebuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteFramebuffers = (delegate* unmanaged<int, uint*, void>)Load("glDeleteFramebuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindFramebuffer = (delegate* unmanaged<uint, uint, void>)Load("glBindFramebuffer");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D = (delegate* unmanaged<uint, uint, uint, uint, int, void>)Load("glFramebufferTexture2D");
    public static readonly delegate* unmanaged<int, uint*, void> GenRenderbuffers = (delegate* unmanaged<int, uint*, void>)Load("glGenRenderbuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Load("glDeleteRenderbuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindRenderbuffer = (delegate* unmanaged<uint, uint, void>)Load("glBindRenderbuffer");
    /// <summary>
    /// Loads the multisample variant, so the second argument is the number of samples; 0 gives
    /// ordinary storage.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorage = (delegate* unmanaged<uint, int, uint, int, int, void>)Load("glRenderbufferStorageMultisample");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, void> FramebufferRenderbuffer = (delegate* unmanaged<uint, uint, uint, uint, void>)Load("glFramebufferRenderbuffer");
    /// <summary>
    /// Takes two corners of the source and two of the destination, not a corner and a size. It
    /// copies from ReadFramebuffer to DrawFramebuffer.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Load("glBlitFramebuffer");
    public static readonly delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels = (delegate* unmanaged<int, int, int, int, uint, uint, void*, void>)Load("glReadPixels");

    public static readonly delegate* unmanaged<uint, uint> CreateShader = (delegate* unmanaged<uint, uint>)Load("glCreateShader");
    /// <summary>
    /// Takes an array of strings with their lengths; where the lengths are null, each string must
    /// end in a zero byte.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource = (delegate* unmanaged<uint, int, byte**, int*, void>)Load("glShaderSource");
    public static readonly delegate* unmanaged<uint, void> CompileShader = (delegate* unmanaged<uint, void>)Load("glCompileShader");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetShader = (delegate* unmanaged<uint, uint, int*, void>)Load("glGetShaderiv");
    public static readonly delegate* unmanaged<uint, int, int*, byte*, void> GetShaderInfoLog = (delegate* unmanaged<uint, int, int*, byte*, void>)Load("glGetShaderInfoLog");
    public static readonly delegate* unmanaged<uint, void> DeleteShader = (delegate* unmanaged<uint, void>)Load("glDeleteShader");
    public static readonly delegate* unmanaged<uint> CreateProgram = (delegate* unmanaged<uint>)Load("glCreateProgram");
    public static readonly delegate* unmanaged<uint, uint, void> AttachShader = (delegate* unmanaged<uint, uint, void>)Load("glAttachShader");
    public static readonly delegate* unmanaged<uint, void> LinkProgram = (delegate* unmanaged<uint, void>)Load("glLinkProgram");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetProgram = (delegate* unmanaged<uint, uint, int*, void>)Load("glGetProgramiv");
    public static readonly delegate* unmanaged<uint, int, int*, byte*, void> GetProgramInfoLog = (delegate* unmanaged<uint, int, int*, byte*, void>)Load("glGetProgramInfoLog");
    public static readonly delegate* unmanaged<uint, void> UseProgram = (delegate* unmanaged<uint, void>)Load("glUseProgram");
    /// <summary>
    /// Gives -1 for a name the linked program does not use. Setting a uniform at -1 is silently
    /// ignored, so a misspelt name raises no error.
    /// </summary>
    public static readonly delegate* unmanaged<uint, byte*, int> GetUniformLocation = (delegate* unmanaged<uint, byte*, int>)Load("glGetUniformLocation");
    public static readonly delegate* unmanaged<uint, byte*, uint> GetUniformBlockIndex = (delegate* unmanaged<uint, byte*, uint>)Load("glGetUniformBlockIndex");
    /// <summary>
    /// Ties a program's block to a numbered binding point; FrameValues puts its buffer at point 0.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, uint, void> UniformBlockBinding = (delegate* unmanaged<uint, uint, uint, void>)Load("glUniformBlockBinding");
    public static readonly delegate* unmanaged<int, int, void> Uniform1I = (delegate* unmanaged<int, int, void>)Load("glUniform1i");
    public static readonly delegate* unmanaged<int, int, float*, void> Uniform4 = (delegate* unmanaged<int, int, float*, void>)Load("glUniform4fv");
    /// <summary>
    /// The byte asks for transposing. Matrices from System.Numerics go in with 0: their rows are
    /// read as columns, which suits shaders that write matrix * vector.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4 = (delegate* unmanaged<int, int, byte, float*, void>)Load("glUniformMatrix4fv");

    /// <summary>The same as Enable and Disable, for code that is not unsafe.</summary>
    public static void On(uint ability) => Enable(ability);
    public static void Off(uint ability) => Disable(ability);
    public static void PassDepth(uint which) => DepthFunc(which);

    /// <summary>
    /// Counts in pixels from the target's lower left corner. The scissor test stays on afterwards
    /// and limits clearing too, until someone switches it off.
    /// </summary>
    public static void Clip(int left, int bottom, int width, int height)
    {
        Enable(ScissorTest);
        Scissor(left, bottom, width, height);
    }

    public static void ClearDepth()
    {
        // Clearing obeys the depth mask, so with writing off the old depths would remain. Writing
        // is left on afterwards.
        DepthMask(1);
        Clear(DepthBit);
    }

    /// <summary>One new name from any of the Gen calls.</summary>
    public static uint Make(delegate* unmanaged<int, uint*, void> generate)
    {
        // A local lies on the stack, where the garbage collector moves nothing, so its address can
        // be passed without fixed.
        uint id;
        generate(1, &id);
        return id;
    }

    /// <summary>
    /// Windows keep their highest row first, other targets their lowest. Where the processor draws, one that has it as the
    /// window does is brought there by mere copying.
    /// </summary>
    public static void OrderRowsAsWindow()
    {
        // The function is looked up only after the extension is confirmed: a driver without it
        // would make Load throw, and some lookups return an address even for names they do not
        // support. The setting applies to the framebuffer bound at that moment.
        if (Has("GL_MESA_framebuffer_flip_y"))
            ((delegate* unmanaged<uint, uint, int, void>)Load("glFramebufferParameteri"))(Framebuffer, FlippedRows, 1);
    }

    /// <summary>
    /// Asks for the names one by one, since core contexts no longer give them as a single string.
    /// Whole names are compared, so a longer name that merely starts the same does not count. With
    /// a count of zero the answer is false.
    /// </summary>
    static bool Has(string extension)
    {
        var find = (delegate* unmanaged<uint, uint, byte*>)Load("glGetStringi");
        int count;
        GetInteger(ExtensionCount, &count);
        for (var i = 0u; i < count; i++)
            if (Marshal.PtrToStringUTF8((nint)find(Extensions, i)) == extension)
                return true;
        return false;
    }

    /// <summary>
    /// The counterpart of Make: the parameter's own address serves as a list of one name. OpenGL
    /// ignores the name 0.
    /// </summary>
    public static void Free(delegate* unmanaged<int, uint*, void> delete, uint id) => delete(1, &id);

    /// <summary>
    /// Throws when the library is missing. The handle is kept in Library, as the function pointers
    /// are valid only while it stays loaded.
    /// </summary>
    static nint OpenLibrary() => NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1");

    /// <summary>
    /// Linux libraries export the first name and Windows the second. The macOS framework has
    /// neither, so the result is null and Load depends on plain exports alone.
    /// </summary>
    static delegate* unmanaged<byte*, nint> FindLoader()
    {
        foreach (var name in (string[])["glXGetProcAddressARB", "wglGetProcAddress"])
            if (NativeLibrary.TryGetExport(Library, name, out var address))
                return (delegate* unmanaged<byte*, nint>)address;
        return null;
    }

    static nint Load(string name)
    {
        // Exports come first because wglGetProcAddress finds only newer functions and extensions:
        // glClear is exported by opengl32.dll itself, while glGenBuffers has to come from the
        // driver.
        if (NativeLibrary.TryGetExport(Library, name, out var address))
            return address;
        // The lookup expects a C string, hence the added zero byte, and fixed holds the array
        // still during the call. A missing lookup function and an address of 0 both end in the
        // exception, which names the function.
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
            return Find != null && Find(text) is var found and not 0
                ? found
                : throw new PlatformNotSupportedException($"the graphics driver has no {name}");
    }
}
