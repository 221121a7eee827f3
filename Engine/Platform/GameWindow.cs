/*
 * Opens an SDL window, paces the frames of the game in it, and turns native events into input. On
 * each round the loop waits for the next frame's time while running work posted to the main
 * thread, then drains the event queue, steps the game with the collected input and draws if the
 * world has changed. Drawing, pointer positions and the text input area share one fit of the
 * logical screen into the window, so that a click lands on what is seen there. The picture surface
 * is built on the window and has to go before it.
 */
using System.Diagnostics;
using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using SDL;
using static SDL.SDL3;

namespace Pelso.Engine.Platform;

public sealed record WindowSettings(string Title, int Width = 1334, int Height = 750)
{
    /// <summary>With straight alpha, blue first.</summary>
    public SKBitmap? Icon { get; init; }
}

/// <summary>The native window and the loop that keeps the game running in it.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    readonly SDL_Window* _window;
    readonly PictureSurface _picture;
    readonly InputReader _input = new();
    readonly Renderer _renderer = new();
    /// <summary>
    /// The World.Version that was drawn last. Setting it to -1 makes the next Draw paint even
    /// though the world has not changed.
    /// </summary>
    long _drawn = -1;
    /// <summary>
    /// Both are set by window events; while hidden, the game goes on stepping but nothing is drawn.
    /// </summary>
    bool _closing, _hidden;

    public GameWindow(WindowSettings settings)
    {
        // The desktop would otherwise file the window under the name of the runtime.
        SDL_SetAppMetadata(settings.Title, (Utf8String)(string?)null, settings.Title.ToLowerInvariant());
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new InvalidOperationException($"no window: {SDL_GetError()}");
        // SDL reads the OpenGL attributes when it creates a window, so this has to come before the
        // creation.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        _window = SDL_CreateWindow(settings.Title, settings.Width, settings.Height, flags);
        // Where no OpenGL window can be had, a second attempt asks for the same window without it;
        // only if that fails too is there an error.
        if (_window == null) _window = SDL_CreateWindow(settings.Title, settings.Width, settings.Height, flags & ~SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (_window == null) throw new InvalidOperationException($"no window: {SDL_GetError()}");
        if (settings.Icon is { } icon) SetIcon(icon);
        _picture = new PictureSurface(_window);
        // The event outlives the window and would keep calling it, so Dispose takes this handler
        // off again.
        TextInput.Changed += FollowTextInput;
    }

    /// <summary>False where windows exist only in memory.</summary>
    public static bool IsOnScreen => SDL_GetCurrentVideoDriver() is not (null or "offscreen" or "dummy");

    internal PictureSurface Picture => _picture;

    /// <summary>After each frame that was drawn, with the time it took.</summary>
    public event Action<TimeSpan>? FrameDrawn;

    /// <summary>
    /// Only sets a flag: a frame under way is finished, and Run ends when it next checks.
    /// </summary>
    public void Close() => _closing = true;

    /// <summary>Once the typefaces have been read: lets OpenGL get ready, beside the frames, for what the game will show.</summary>
    public void Rehearse() => _picture.Rehearse();

    /// <summary>Runs frames until the window closes. Work that comes back to the main thread wakes it between frames.</summary>
    public void Run(FrameLoop loop)
    {
        var watch = Stopwatch.StartNew();
        var last = TimeSpan.Zero;
        while (!_closing)
        {
            // Counted from the start of the previous frame: at a rate of 50 the next is due 20 ms
            // after it, however long its own work took.
            var next = last + TimeSpan.FromSeconds(1.0 / Clock.TargetFrameRate);
            while (watch.Elapsed < next)
            {
                // The wait may end early because work has arrived, so the time left is worked out
                // anew on each turn.
                loop.Context.Wait(next - watch.Elapsed);
                loop.Context.Run();
            }
            var now = watch.Elapsed;
            ReadEvents();
            // A step covers at most a quarter of a second: after a stall of 2 s the game moves on
            // by .25 s, not by a leap of 2 s.
            loop.Step(Math.Min((now - last).TotalSeconds, .25), _input.Take());
            last = now;
            if (!_hidden) Draw();
        }
    }

    /// <summary>Draws the present picture, unless it is on the screen already.</summary>
    public bool Draw()
    {
        if (_drawn == World.Version) return false;
        var start = Stopwatch.GetTimestamp();
        // Noted before drawing, so that a change made during the drawing still differs from it and
        // gets a frame of its own.
        _drawn = World.Version;
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        if (width <= 0 || height <= 0) return false;
        var canvas = _picture.Begin(width, height).Canvas;
        var (scale, corner) = Fit(width, height);
        var used = SKRect.Create(corner.X, corner.Y, Screen.Width * scale, Screen.Height * scale);
        canvas.ResetMatrix();
        canvas.Clear(SKColors.Black);
        // Bars remain where the window's shape differs from the screen's. The clip keeps what
        // reaches past the screen's edge out of them.
        if (used.Left > 0 || used.Top > 0)
        {
            canvas.Save();
            canvas.ClipRect(used);
        }
        _renderer.Draw(canvas, scale, corner, _picture.Context);
        if (used.Left > 0 || used.Top > 0) canvas.Restore();
        _picture.Show();
        FrameDrawn?.Invoke(Stopwatch.GetElapsedTime(start));
        return true;
    }

    /// <summary>The present picture at the size of the logical screen. Nothing that it needed stays behind, as the next one may be long in coming.</summary>
    public SKImage Capture()
    {
        Garbage.Shrink();
        _picture.IsSparing = _renderer.IsSparing = true;
        var size = new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = _picture.Context is { } context ? SKSurface.Create(context, false, size) : SKSurface.Create(size);
        surface.Canvas.Clear(SKColors.Black);
        _renderer.Draw(surface.Canvas, 1, default, _picture.Context);
        _picture.Flush(size.Width * size.Height);
        var image = surface.Snapshot();
        // What lies in memory is handed back itself.
        var taken = image.ToRasterImage(true);
        // ToRasterImage returns the same object if the pixels are in memory already; disposing it
        // then would destroy the result.
        if (taken != image) image.Dispose();
        _picture.IsSparing = _renderer.IsSparing = false;
        _picture.Forget();
        Garbage.GiveBack();
        return taken;
    }

    void SetIcon(SKBitmap icon)
    {
        // The surface only borrows the bitmap's pixels, and SDL copies them for the window, so the
        // surface can be destroyed at once while the bitmap stays with its owner.
        var pixels = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(_window, pixels);
        SDL_DestroySurface(pixels);
    }

    /// <summary>
    /// The largest scale at which the whole screen fits, and the corner that centres it. A screen
    /// of 1000 by 500 in a window of 1200 by 500 gets scale 1 and corner (100, 0).
    /// </summary>
    static (float Scale, Vector2 Corner) Fit(int width, int height)
    {
        var scale = Math.Min((float)width / Screen.Width, (float)height / Screen.Height);
        return (scale, (new Vector2(width, height) - Screen.Size * scale) / 2);
    }

    /// <summary>
    /// Empties the queue before each step, so that the step sees all input that has arrived by
    /// then.
    /// </summary>
    void ReadEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            switch (happened.Type)
            {
                // The window that nobody sees would keep the game running.
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    _closing = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                    _hidden = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                    _hidden = false;
                    _drawn = -1;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    _drawn = -1;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    _input.Focus(true);
                    World.SetFocus(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    _input.Focus(false);
                    World.SetFocus(false);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                    _input.MoveMouse(ToScreen(happened.motion.x, happened.motion.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                    // The pointer is moved first, so that the press counts at the event's own
                    // place and not at that of the last motion.
                    _input.MoveMouse(ToScreen(happened.button.x, happened.button.y));
                    if (ButtonIndex(happened.button.button) is { } button) _input.PressButton(button, happened.button.down);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    _input.Scroll(new(happened.wheel.x, happened.wheel.y));
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN:
                    _input.Press(happened.key.key, happened.key.mod);
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                    _input.Type(happened.text.GetText() ?? "");
                    // Committed text replaces what was being composed, so the composition is
                    // emptied.
                    _input.Compose("");
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                    _input.Compose(happened.edit.GetText() ?? "");
                    break;
            }
        }
    }

    /// <summary>Only while somebody types, as an input method would otherwise swallow keys.</summary>
    void FollowTextInput()
    {
        if (TextInput.Place is not { } place)
        {
            SDL_StopTextInput(_window);
            return;
        }
        int width, height;
        // SDL takes the text area in window coordinates, which differ from pixels on a dense
        // display; hence not the size that Draw uses.
        SDL_GetWindowSize(_window, &width, &height);
        var (scale, corner) = Fit(Math.Max(1, width), Math.Max(1, height));
        // The logical screen counts y upwards and SDL downwards, so the upper edge comes from
        // Max.Y: with height 500, scale 1 and no bars, a field from y 100 to 140 begins at 360.
        var area = new SDL_Rect
        {
            x = (int)(corner.X + place.Min.X * scale), y = (int)(corner.Y + (Screen.Height - place.Max.Y) * scale),
            w = (int)(place.Width * scale), h = (int)(place.Height * scale),
        };
        SDL_SetTextInputArea(_window, &area, 0);
        if (!SDL_TextInputActive(_window)) SDL_StartTextInput(_window);
    }

    /// <summary>
    /// SDL counts left 1, middle 2, right 3; the input wants left 0, right 1, middle 2. Other
    /// buttons give null and are ignored.
    /// </summary>
    static int? ButtonIndex(int button) => button switch { 1 => 0, 3 => 1, 2 => 2, _ => null };

    /// <summary>
    /// Undoes the fit and turns y upwards. Places on the bars come out below zero or beyond the
    /// screen's size. The least size of 1 keeps the scale above zero for the division.
    /// </summary>
    Vector2 ToScreen(float x, float y)
    {
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        var (scale, corner) = Fit(Math.Max(1, width), Math.Max(1, height));
        var place = (new Vector2(x, y) - corner) / scale;
        return new(place.X, Screen.Height - place.Y);
    }

    public void Dispose()
    {
        TextInput.Changed -= FollowTextInput;
        _picture.Dispose();
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
