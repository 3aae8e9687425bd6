/*
 * Builds a program for the graphics card from two text files and hands it values by name. The
 * constructor does all compiling and linking: Attach joins version, defines and the text from Read
 * for each stage, and a failure throws with the driver's log. Set, Texture and Samples write to
 * whichever program is in use, so Use has to come first; they find their target through Place.
 */
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Ostrelle.Engine;

/// <summary>
/// A shader of assets/shaders, compiled on first use. A line #include "name" takes in another file; words given with the
/// name switch parts of the text on.
/// </summary>
sealed unsafe partial class Shader
{
    /// <summary>Numbers of the code that shaders reckon with, too.</summary>
    static readonly string[] Shared =
    [
        Number("WATER", Water.Level), Number("NEAR", ViewPoint.Near), $"SPINE {Spine.Count}",
        Number("GROUND_NEAR", WaterBottom.Near), Number("GROUND_LENGTH", WaterBottom.Length), Number("GROUND_WIDTH", WaterBottom.Width),
        Number("GROUND_DEEPEST", WaterBottom.Deepest),
    ];

    readonly uint program;
    readonly Dictionary<string, int> places = [];

    /// <summary>
    /// Each word becomes a #define in both stages, so "NAME 3" gives a value where "NAME" is a mere
    /// switch.
    /// </summary>
    public Shader(string vertex, string fragment, params string[] words)
    {
        program = Gl.CreateProgram();
        Attach(Gl.VertexShader, vertex, words);
        Attach(Gl.FragmentShader, fragment, words);
        Gl.LinkProgram(program);
        int linked;
        Gl.GetProgram(program, Gl.LinkStatus, &linked);
        if (linked == 0)
            throw new InvalidOperationException($"shader {fragment} does not link: {Text((size, log) => Gl.GetProgramInfoLog(program, size, null, (byte*)log))}");
        // A program without an active Frame block gets uint.MaxValue as the index and is left
        // alone; others read the block from binding point 0.
        fixed (byte* name = "Frame\0"u8)
            if (Gl.GetUniformBlockIndex(program, name) is var block && block != uint.MaxValue)
                Gl.UniformBlockBinding(program, block, 0);
    }

    public void Use() => Gl.UseProgram(program);

    public void Set(string name, Color value) => Set(name, value.ToVector());

    public void Set(string name, Vector4 value) => Gl.Uniform4(Place(name), 1, (float*)&value);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values)
            Gl.Uniform4(Place(name), values.Length, (float*)first);
    }

    public void Set(string name, in Matrix4x4 value)
    {
        // The 0 means not transposed: rows of the matrix arrive as GLSL columns, so matrix *
        // vector there equals vector * matrix here.
        fixed (Matrix4x4* first = &value)
            Gl.UniformMatrix4(Place(name), 1, 0, (float*)first);
    }

    /// <summary>Binds a texture to a unit and tells the sampler.</summary>
    public void Texture(string name, int unit, uint id)
    {
        GlTexture.Bind((uint)unit, id);
        Gl.Uniform1I(Place(name), unit);
    }

    /// <summary>The same for all that was drawn into a smoothed target.</summary>
    public void Samples(string name, int unit, uint id)
    {
        Gl.ActiveTexture(Gl.Texture0 + (uint)unit);
        Gl.BindTexture(Gl.Texture2DMultisample, id);
        Gl.Uniform1I(Place(name), unit);
    }

    /// <summary>
    /// Names the program lacks are remembered too, as -1, which OpenGL silently ignores when a
    /// value is set.
    /// </summary>
    int Place(string name)
    {
        if (places.TryGetValue(name, out var place))
            return place;
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
            return places[name] = Gl.GetUniformLocation(program, text);
    }

    void Attach(uint kind, string file, string[] words)
    {
        // The version has to come first, so shader files carry none, and the defines stand before
        // the text that tests them.
        var shader = Gl.CreateShader(kind);
        var text = "#version 330 core\n" + string.Concat(Shared.Concat(words).Select(word => $"#define {word}\n")) + Read(file);
        fixed (byte* source = Encoding.UTF8.GetBytes(text + '\0'))
        {
            var start = source;
            Gl.ShaderSource(shader, 1, &start, null);
        }
        Gl.CompileShader(shader);
        int compiled;
        Gl.GetShader(shader, Gl.CompileStatus, &compiled);
        if (compiled == 0)
            throw new InvalidOperationException($"shader {file} does not compile: {Text((size, log) => Gl.GetShaderInfoLog(shader, size, null, (byte*)log))}");
        Gl.AttachShader(program, shader);
        Gl.DeleteShader(shader);
    }

    /// <summary>
    /// Keeps at least one decimal, as GLSL takes 2 for a whole number but 2.0 for a float; past
    /// four decimals it is rounded.
    /// </summary>
    static string Number(string name, float value) => $"{name} {value:0.0###}";

    /// <summary>
    /// Included files are read the same way, so they can nest, but must not form a circle, which
    /// would never end.
    /// </summary>
    static string Read(string file)
    {
        using var stream = typeof(Shader).Assembly.GetManifestResourceStream("shaders/" + file)
            ?? throw new FileNotFoundException($"no shader is called {file}");
        using var reader = new StreamReader(stream);
        return Include().Replace(reader.ReadToEnd(), found => Read(found.Groups[1].Value));
    }

    static string Text(Action<int, nint> read)
    {
        var log = new byte[4096];
        fixed (byte* start = log)
            read(log.Length, (nint)start);
        return Encoding.UTF8.GetString(log).TrimEnd('\0');
    }

    /// <summary>
    /// In this mode $ matches only before a line feed or at the end, so \r? takes in the carriage
    /// return. An indented directive is not replaced.
    /// </summary>
    [GeneratedRegex("""^#include "(.+)"\r?$""", RegexOptions.Multiline)]
    private static partial Regex Include();
}
