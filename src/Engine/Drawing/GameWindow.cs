using System.Diagnostics;
using System.Numerics;
using Raylib_cs;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>How the window is opened.</summary>
/// <param name="Hidden">No window on the screen: everything is drawn for pictures only.</param>
/// <param name="PictureScale">Size of a hidden window's pictures, 1 for 640 x 960.</param>
/// <param name="Smooth">Smooths the edges of 3D models. Costs too much where the processor draws.</param>
public sealed record WindowOptions(string Title = "Ostrelle", bool Hidden = false, float PictureScale = 1, bool Smooth = true);

/// <summary>
/// The program's window: brings events in, gives the beat of the ticks, and shows what <see cref="Painter"/> and the
/// 3D world have drawn. The picture always measures 640 x 960 virtual units, whatever the window's shape.
/// </summary>
public sealed unsafe class GameWindow : IDisposable
{
    const int MostTicksAPicture = 4;

    readonly WindowInput input;
    readonly PictureTarget? target;
    readonly Stopwatch clock = Stopwatch.StartNew();
    double nextTick;

    public GameWindow(WindowOptions options)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Without 'always run' a minimised window would stop the whole program.
        var flags = ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow;
        if (options.Hidden)
            flags |= ConfigFlags.HiddenWindow;
        if (options.Smooth)
            flags |= ConfigFlags.Msaa4xHint;
        Raylib.SetConfigFlags(flags);
        Raylib.InitWindow((int)Screen.Width, (int)Screen.Height, options.Title);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window could be opened: is there a screen, and does it know OpenGL 3.3?");
        Raylib.SetExitKey(KeyboardKey.Null);
        if (options.Hidden)
            target = new((int)((int)Screen.Width * options.PictureScale), (int)((int)Screen.Height * options.PictureScale));
        else
            FitMonitor();
        Measure();
        input = new(pixel => View.ToVirtual(pixel, Raylib.GetRenderHeight()));
        Painter = new();
    }

    public Painter2D Painter { get; }

    /// <summary>The part of the window that shows the game.</summary>
    public ScreenView View { get; private set; }

    /// <summary>
    /// Runs the game until it quits: forty ticks a second, each with its picture. After a slow picture a few ticks pass
    /// without one, so that the game keeps its pace.
    /// </summary>
    public void Run(Action draw)
    {
        while (!GameLoop.IsQuitting)
            for (var ticks = ShowAndWait(); ticks > 0 && !GameLoop.IsQuitting; ticks--)
            {
                GameLoop.Draw = ticks == 1 ? draw : null;
                GameLoop.Step();
            }
    }

    /// <summary>Shows the last drawn frame, then waits for the next tick. Gives the ticks that are due: more than one after a slow frame.</summary>
    int ShowAndWait()
    {
        if (target is null)
            Raylib.SwapScreenBuffer();
        Poll();
        while (clock.Elapsed.TotalSeconds < nextTick)
        {
            Thread.Sleep(1);
            Poll();
        }
        var late = (int)((clock.Elapsed.TotalSeconds - nextTick) / GameTime.RealDelta);
        var ticks = Math.Min(1 + late, MostTicksAPicture);
        nextTick += (1 + late) * GameTime.RealDelta;
        return ticks;
    }

    /// <summary>Starts a frame. The 3D world draws first, then <see cref="Painter"/> lays the widgets over it.</summary>
    public void BeginFrame()
    {
        Measure();
        Rlgl.DisableScissorTest();
        BindFrame();
        Rlgl.ClearColor(10, 34, 52, 255);
        Rlgl.ClearScreenBuffers();
        Painter.Begin(View);
    }

    public void EndFrame()
    {
        Painter.End();
        Rlgl.DrawRenderBatchActive();
    }

    /// <summary>Makes the window's picture the target again, after something was drawn into a texture.</summary>
    public void BindFrame()
    {
        if (target is null)
            Rlgl.DisableFramebuffer();
        else
            Rlgl.EnableFramebuffer(target.Framebuffer);
        Rlgl.Viewport(View.Left, View.Bottom, View.Width, View.Height);
    }

    /// <summary>The drawn frame as a PNG, without the bars. To be taken after <see cref="EndFrame"/> and before the next frame.</summary>
    public byte[] TakePicture()
    {
        BindFrame();
        var width = View.Left + View.Width;
        var height = View.Bottom + View.Height;
        var pixels = Rlgl.ReadScreenPixels(width, height);
        try
        {
            using var all = SKImage.FromPixels(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)pixels);
            using var picture = all.Subset(SKRectI.Create(View.Left, 0, View.Width, View.Height));
            using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
            return png.ToArray();
        }
        finally
        {
            Raylib.MemFree(pixels);
        }
    }

    /// <summary>The picture in the task bar and the title bar.</summary>
    public static void SetIcon(SpriteArt art)
    {
        const int Size = 128;
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size));
        var canvas = surface.Canvas;
        canvas.Scale(Size / (Math.Max(art.Width, art.Height) + 2 * art.Bleed));
        canvas.Translate(art.Bleed, art.Bleed);
        art.Paint(canvas, art.Width, art.Height);
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        surface.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
        Raylib.SetWindowIcon(new Image
        {
            Data = (void*)bitmap.GetPixels(), Width = Size, Height = Size, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
        });
    }

    public void Dispose()
    {
        Painter.Dispose();
        target?.Dispose();
        Raylib.CloseWindow();
    }

    void Poll()
    {
        Raylib.PollInputEvents();
        input.Collect();
    }

    void Measure() => View = target is null
        ? ScreenView.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight())
        : ScreenView.Fit(target.Width, target.Height);

    /// <summary>On a low screen the window starts smaller, so that its lower edge can be seen.</summary>
    static void FitMonitor()
    {
        Raylib.SetWindowMinSize((int)Screen.Width / 2, (int)Screen.Height / 2);
        var room = Raylib.GetMonitorHeight(Raylib.GetCurrentMonitor()) - 90;
        if (room is > 0 and < (int)Screen.Height)
            Raylib.SetWindowSize(room * 2 / 3, room);
    }
}
