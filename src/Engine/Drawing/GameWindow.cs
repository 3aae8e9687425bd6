using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Ostrelle.Engine;

/// <summary>How the window is opened.</summary>
/// <param name="Hidden">No window on the screen: everything is drawn for pictures only.</param>
/// <param name="PictureScale">Size of a hidden window's pictures, 1 for 640 x 960.</param>
public sealed record WindowOptions(string Title = "Ostrelle", bool Hidden = false, float PictureScale = 1);

/// <summary>
/// The program's window: brings events in, gives the beat of the ticks, and shows what <see cref="Painter"/> and the
/// 3D world have drawn. The picture always measures 640 x 960 virtual units, whatever the window's shape.
/// </summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>The part of the time between two pictures that is spent here and not in the driver, which hears no presses meanwhile.</summary>
    const double OwnPart = 0.7;

    /// <summary>Unwatched, the game shows every tenth tick. For so many seconds after the player did something, everything moves.</summary>
    const int RestingTicks = 10;
    const double RestAfter = 2;
    const int RestingSleep = 5;

    /// <summary>Where the processor draws and hardly anything moves, as in the lobby, every other tick is enough for a player who only looks.</summary>
    const int CalmTicks = 2;

    /// <summary>The window library's errors for no OpenGL at all, for too old a one and for no fitting kind of picture.</summary>
    static readonly int[] NoDriver = [0x10006, 0x10007, 0x10009];

    const int Width = (int)Screen.Width, Height = (int)Screen.Height;

    readonly WindowInput input;
    readonly RenderTarget? target;
    readonly WindowPlace? place;
    readonly ChangedParts changed = new();

    /// <summary>Where the processor draws, the last frame of mere widgets, with the bars beside it. A window forgets its own.</summary>
    RenderTarget? kept;
    bool isKept;
    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly Pace pace = new();
    bool followsMonitor, isResting, isCalm;
    int ticksUnseen;
    double shownAt, placeAskedAt, monitorAskedAt = double.MinValue, betweenPictures;

    public GameWindow(WindowOptions options)
    {
        if (Needs.Missing() is { } missing)
            throw new InvalidOperationException(missing);
        SpareMemory.GiveBack();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Without 'always run' a minimised window would stop the whole program.
        // Hidden until it has its place, so that nobody sees it jump there.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow);
        Raylib.SetTraceLogCallback(&EndWithoutDriver);
        Raylib.InitWindow(Width, Height, options.Title);
        Raylib.SetTraceLogCallback(null);
        Raylib.SetExitKey(KeyboardKey.Null);
        if (options.Hidden)
            target = MakeTarget(options.PictureScale);
        else
            place = Show();
        Measure();
        input = new(point => View.ToVirtual(point * PixelsPerPoint, Raylib.GetRenderHeight()));
        Painter = new(View);
        Platform.TakePicture = TakePicture;
    }

    /// <summary>Without OpenGL 3.3 the window library says why and then breaks down, and the program with it.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void EndWithoutDriver(int level, sbyte* text, sbyte* arguments)
    {
        var message = Logging.GetLogMessage((nint)text, (nint)arguments);
        Console.Error.WriteLine(message);
        if (!NoDriver.Any(error => message.Contains($"Error: {error} ")))
            return;
        LastWord.Say("Ostrelle needs a graphics driver with OpenGL 3.3.");
        Environment.Exit(1);
    }

    public Painter2D Painter { get; }

    /// <summary>The part of the window that shows the game.</summary>
    public ScreenView View { get; private set; }

    /// <summary>A Mac counts windows and the mouse in points, of which each may be several pixels. Elsewhere they are the same.</summary>
    internal static float PixelsPerPoint => Raylib.GetRenderHeight() / (float)Math.Max(Raylib.GetScreenHeight(), 1);

    double Now => clock.Elapsed.TotalSeconds;

    /// <summary>
    /// Runs the game until it quits: forty ticks a second. With a graphics card there is a picture whenever the monitor wants
    /// one, else one for each tick. After a slow picture a few ticks pass without one, so that the game keeps its pace.
    /// </summary>
    public void Run(Action draw)
    {
        for (pace.Restart(Now); !GameLoop.IsQuitting;)
        {
            LookWhereItStands();
            ChooseBeat();
            var ticks = WaitForTicks();
            var isSeen = IsPictureDue(ticks);
            if (ticks == 0 && isSeen)
                draw();
            for (; ticks > 0 && !GameLoop.IsQuitting; ticks--)
            {
                GameLoop.Draw = ticks == 1 && isSeen ? draw : null;
                GameLoop.Step();
            }
            if (isSeen)
                Present();
        }
    }

    void LookWhereItStands()
    {
        if (Now - placeAskedAt < 1)
            return;
        placeAskedAt = Now;
        place?.Look();
    }

    /// <summary>Where the processor draws, or little happens, ticks give the beat.</summary>
    void ChooseBeat()
    {
        isResting = Input.IsMinimised || (GameLoop.IsResting || !Input.IsFocused) && input.SecondsOfRest > RestAfter;
        var wanted = WorldView.HasCard && !isResting;
        if (wanted == followsMonitor)
            return;
        followsMonitor = wanted;
        if (wanted)
            Raylib.SetWindowState(ConfigFlags.VSyncHint);
        else
            Raylib.ClearWindowState(ConfigFlags.VSyncHint);
    }

    /// <summary>Nobody sees a minimised window.</summary>
    bool IsPictureDue(int ticks)
    {
        ticksUnseen += ticks;
        if (isResting && (Input.IsMinimised || ticksUnseen < RestingTicks))
            return false;
        if (isCalm && input.SecondsOfRest > RestAfter && ticksUnseen < CalmTicks)
            return false;
        ticksUnseen = 0;
        return true;
    }

    /// <summary>The ticks that are due before the next picture; none when it lies between two.</summary>
    int WaitForTicks()
    {
        Poll();
        if (followsMonitor)
            return pace.TicksByMonitor(Now);
        PollUntil(pace.NextTick);
        return pace.TicksByClock(Now);
    }

    /// <summary>The driver waits for the monitor. Where it doesn't, what is waited here keeps the game from racing.</summary>
    void Present()
    {
        if (followsMonitor)
        {
            Gl.Flush();
            PollUntil(shownAt + OwnPart * BetweenPictures());
        }
        Raylib.SwapScreenBuffer();
        shownAt = Now;
    }

    /// <summary>In seconds, as the monitor says. The window may have been moved to another one.</summary>
    double BetweenPictures()
    {
        if (Now - monitorAskedAt > 2)
        {
            monitorAskedAt = Now;
            betweenPictures = 1d / Math.Max(Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()), 60);
        }
        return betweenPictures;
    }

    void PollUntil(double time)
    {
        while (Now < time)
        {
            Thread.Sleep(isResting ? RestingSleep : 1);
            Poll();
        }
    }

    /// <summary>Starts a frame. The 3D world draws first, then <see cref="Painter"/> lays the widgets over it.</summary>
    public void BeginFrame()
    {
        Moment.Begin();
        Measure();
        isKept = !WorldView.HasCard && (!WorldView.IsSeen || UiTree.HidesWorld);
        if (isKept && target is null)
            FitKept();
        BindFrame();
        Gl.Disable(Gl.ScissorTest);
        Gl.DepthMask(1);
        if (isKept)
            changed.Begin(View);
        else
        {
            changed.Forget();
            Clear(Gl.ColorBit | Gl.DepthBit);
        }
        Painter.Begin(View, isKept ? changed : null);
    }

    public void EndFrame()
    {
        Painter.End();
        isCalm = isKept && changed.AreFew;
        if (!isKept || target is not null)
            return;
        isKept = false;
        kept!.ShowInWindow();
    }

    /// <summary>Makes the window's picture the target again, after something was drawn into a texture.</summary>
    public void BindFrame()
    {
        if ((target ?? (isKept ? kept : null)) is { } own)
            own.Begin();
        else
            Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(View.Left, View.Bottom, View.Width, View.Height);
    }

    /// <summary>To the colour of the bars.</summary>
    internal static void Clear(uint what)
    {
        Gl.ClearColor(0.04f, 0.13f, 0.20f, 1);
        Gl.Clear(what);
    }

    void FitKept()
    {
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (kept?.Width == width && kept.Height == height)
            return;
        kept?.Free();
        kept = new(width, height, isForWindow: true);
        kept.Begin();
        Clear(Gl.ColorBit | Gl.DepthBit);
        changed.Forget();
    }

    /// <summary>The drawn frame as a PNG, without the bars. To be taken after <see cref="EndFrame"/> and before the next frame.</summary>
    public byte[] TakePicture()
    {
        var pixels = target?.Read() ?? ReadWindow();
        BindFrame();
        using var picture = new SKBitmap(new SKImageInfo(View.Width, View.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var stride = View.Width * 4;
        for (var row = 0; row < View.Height; row++) // the lowest comes first
            Marshal.Copy(pixels, (View.Height - 1 - row) * stride, picture.GetPixels() + row * picture.RowBytes, stride);
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    byte[] ReadWindow()
    {
        var pixels = new byte[View.Width * View.Height * 4];
        BindFrame();
        fixed (void* start = pixels)
            Gl.ReadPixels(View.Left, View.Bottom, View.Width, View.Height, Gl.Rgba, Gl.UnsignedByte, start);
        return pixels;
    }

    /// <summary>The picture in the task bar and the title bar.</summary>
    public static void SetIcon(SpriteArt art)
    {
        if (OperatingSystem.IsMacOS()) // only programs have one there
            return;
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
        Platform.TakePicture = null;
        place?.Keep();
        Painter.Dispose();
        target?.Free();
        kept?.Free();
        Raylib.CloseWindow();
    }

    static RenderTarget MakeTarget(float scale)
    {
        var size = ScreenView.Fit((int)(Width * scale), (int)(Height * scale));
        return new(size.Width, size.Height);
    }

    void Poll()
    {
        Raylib.PollInputEvents();
        input.Collect();
    }

    void Measure() => View = target is null
        ? ScreenView.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight())
        : ScreenView.Fit(target.Width, target.Height);

    static WindowPlace Show()
    {
        Raylib.SetWindowMinSize(Width / 2, Height / 2);
        var place = new WindowPlace();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        WindowPlace.Maximise();
        return place;
    }
}
