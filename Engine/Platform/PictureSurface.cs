using System.Diagnostics;
using Pelso.Engine.Drawing;
using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Platform;

/// <summary>
/// What the game is drawn on: OpenGL in a window or off the screen, or plain memory where OpenGL cannot be had.
/// </summary>
sealed unsafe class PictureSurface : IDisposable
{
    const int UnusedAfterMilliseconds = 100, UnusedAfterPictures = 4;
    const int FirstStrokesMilliseconds = 8;
    const int KeptBytesPerPixel = 32, LongestUnused = 2000;
    const long SparingBytes = 12 << 20;

    readonly SDL_Window* _window;
    readonly SDL_GLContextState* _gl;
    readonly GRContext? _context;
    readonly TextureSender? _sender;
    readonly long _usualBytes;
    readonly HashSet<string> _shaders = [];
    SKSurface? _surface;
    (int, int) _size;
    IEnumerator<Action<SKCanvas>>? _firstStrokes, _newStrokes;
    Rehearsal? _rehearsal;
    long _flushed;
    TimeSpan _pace;

    public PictureSurface(SDL_Window* window)
    {
        _window = window;
        _gl = SDL_GL_CreateContext(window);
        if (_gl != null)
        {
            SDL_GL_SetSwapInterval(0);
            _context = CreateContext();
            _usualBytes = _context?.GetResourceCacheLimit() ?? 0;
            _firstStrokes = _context == null ? null : FirstStrokes.All(_context).GetEnumerator();
            if (_context != null) SentPictures.Sender = _sender = SecondContext.Create(window, _gl, true) is { } second ? new(second, _context) : null;
        }
        if (_context == null) Log.Warning($"No OpenGL ({SDL_GetError()}): drawing in memory, which is slower.");
        Garbage.KeepRoomOfFrames();
        Garbage.Collected += DropUnusedTextures;
    }

    public GRContext? Context => _context;

    /// <summary>For the OpenGL that the present thread has.</summary>
    public static GRContext? CreateContext()
    {
        // Skia crashes while it starts if it is given EGL addresses beside those of GLX.
        using var functions = GRGlInterface.Create(static name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        return functions == null ? null : GRContext.CreateGl(functions);
    }

    /// <summary>What lies on the window that OpenGL draws on.</summary>
    public static SKSurface OnWindow(GRContext context, int width, int height)
    {
        using var target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, SKColorType.Rgba8888.ToGlSizedFormat()));
        return SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    /// <summary>For a single picture: textures that it has shown make room for those that it has yet to show.</summary>
    public bool IsSparing { set => _context?.SetResourceCacheLimit(value ? SparingBytes : _usualBytes); }

    /// <summary>Whether OpenGL knows the usual kinds of strokes, and nothing is rehearsed any more.</summary>
    public bool IsWarm => _firstStrokes == null && _newStrokes == null && _rehearsal == null;

    /// <summary>Lets OpenGL get ready beside the frames for what the game will show, now that its typeface is known.</summary>
    public void Rehearse()
    {
        if (_firstStrokes != null && SecondContext.Create(_window, _gl, false, FirstStrokes.Side) is { } second) _rehearsal = new(second);
    }

    public SKSurface Begin(int width, int height)
    {
        _sender?.IsPaused = true;
        if (_surface != null && _size == (width, height)) return _surface;
        _surface?.Dispose();
        _size = (width, height);
        if (_context == null)
        {
            return _surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        }
        return _surface = OnWindow(_context, width, height);
    }

    public void Show()
    {
        if (_context != null)
        {
            Flush(_size.Item1 * _size.Item2);
            SDL_GL_SwapWindow(_window);
            if (_rehearsal is { IsOver: true }) EndRehearsal();
            if (_shaders.Count < Material.Used.Count) _newStrokes ??= NewShaders(_context).GetEnumerator();
            if (_newStrokes != null) Draw(ref _newStrokes);
            else if (_firstStrokes != null && _rehearsal == null) Draw(ref _firstStrokes);
            _sender?.IsPaused = false;
            return;
        }
        var screen = SDL_GetWindowSurface(_window);
        if (screen == null) return;
        using var pixels = _surface!.PeekPixels();
        var source = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_BlitSurface(source, null, screen, null);
        SDL_DestroySurface(source);
        SDL_UpdateWindowSurface(_window);
    }

    /// <summary>Those that a screen has brought, as it opens: in the middle of its film OpenGL would stop for each.</summary>
    IEnumerable<Action<SKCanvas>> NewShaders(GRContext context) =>
        Material.Used.Where(_shaders.Add).ToList().SelectMany(name => FirstStrokes.Of(Material.Create(name)!, context));

    void EndRehearsal()
    {
        _rehearsal?.Dispose();
        _rehearsal = null;
    }

    /// <summary>Some after each picture, where the next one covers them.</summary>
    void Draw(ref IEnumerator<Action<SKCanvas>>? strokes)
    {
        var began = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(began).TotalMilliseconds < FirstStrokesMilliseconds)
        {
            if (!strokes!.MoveNext())
            {
                strokes = null;
                return;
            }
            FirstStrokes.Draw(strokes.Current, _surface!.Canvas);
            _context!.Flush();
        }
    }

    /// <summary>
    /// Ends a picture of so many pixels. A limit on the library's own store would also drop what the next picture needs;
    /// this drops only what has not been shown lately.
    /// </summary>
    public void Flush(long pixels)
    {
        if (_context == null) return;
        (_pace, _flushed) = (Stopwatch.GetElapsedTime(_flushed), Stopwatch.GetTimestamp());
        using (new Effort("sending", "to OpenGL")) _context.Flush();
        _context.GetResourceCacheUsage(out _, out var bytes);
        if (bytes <= pixels * KeptBytesPerPixel) return;
        // What comes back every few seconds, as in a fight, stays if that makes enough room.
        _context.PurgeUnusedResources(LongestUnused);
        _context.GetResourceCacheUsage(out _, out bytes);
        if (bytes > pixels * KeptBytesPerPixel) DropUnusedTextures();
    }

    /// <summary>Lets go of all textures that nobody holds.</summary>
    public void Forget() => _context?.PurgeUnusedResources(0);

    /// <summary>While pictures come slowly, what each of them shows would otherwise be sent anew each time.</summary>
    void DropUnusedTextures() =>
        _context?.PurgeUnusedResources(Math.Max(UnusedAfterMilliseconds, (int)Math.Min(UnusedAfterPictures * _pace.TotalMilliseconds, LongestUnused)));

    public void Dispose()
    {
        Garbage.Collected -= DropUnusedTextures;
        _surface?.Dispose();
        SentPictures.Sender = null;
        _sender?.Dispose();
        EndRehearsal();
        _newStrokes?.Dispose();
        _firstStrokes?.Dispose();
        _context?.Dispose();
        if (_gl != null) SDL_GL_DestroyContext(_gl);
    }
}
