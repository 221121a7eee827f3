using System.Collections.Concurrent;
using static SDL.SDL3;

namespace Pelso.Engine.Platform;

/// <summary>
/// Hands pictures to OpenGL beside the frames, through a context of its own: to fetch the memory of a large texture alone can take
/// longer than a frame lasts.
/// </summary>
sealed unsafe class TextureSender : IDisposable
{
    const uint Texture2D = 0x0DE1, Rgba = 0x1908, Bgra = 0x80E1, Rgba8 = 0x8058, Bytes = 0x1401;

    /// <summary>So little at once that a picture which begins meanwhile does not wait long.</summary>
    const int StripBytes = 1 << 20;

    /// <summary>
    /// For the smaller copies of a picture, OpenGL in software makes a program at the first one, and others where a side is a power of two.
    /// A frame would wait for each.
    /// </summary>
    static readonly SKSizeI[] FirstSizes = [new(16, 16), new(15, 15), new(16, 15), new(15, 16)];

    readonly SecondContext _gl;
    readonly GRContext _context;
    readonly BlockingCollection<Action> _waiting = [];
    readonly ManualResetEventSlim _isBetweenPictures = new(true);
    readonly OpenGLThread _thread;

    /// <param name="gl">shares its textures with the context that draws; it goes with this</param>
    public TextureSender(SecondContext gl, GRContext context)
    {
        _gl = gl;
        _context = context;
        // One thread for all, as OpenGL may leave something in each that has to go before its library does.
        _thread = new("Textures", SendAll);
    }

    /// <param name="canShrink">with smaller copies for a picture that is seen from afar</param>
    /// <returns>the texture's number; 0 if OpenGL refuses</returns>
    public Task<uint> Send(SKPixmap pixels, bool canShrink)
    {
        var sent = new TaskCompletionSource<uint>(TaskCreationOptions.RunContinuationsAsynchronously);
        _waiting.Add(() => sent.SetResult(Make(pixels, canShrink)));
        return Work.Track(sent.Task);
    }

    /// <summary>
    /// Sends nothing more while a picture is drawn: OpenGL keeps the textures of all contexts behind one lock, and the picture would wait there.
    /// </summary>
    public bool IsPaused
    {
        set
        {
            if (value) _isBetweenPictures.Reset();
            else _isBetweenPictures.Set();
        }
    }

    /// <summary>Makes a picture of a texture, which goes with it. On the thread that draws.</summary>
    public SKImage Adopt(uint texture, SKImageInfo info, bool canShrink)
    {
        using var sent = new GRBackendTexture(info.Width, info.Height, canShrink, new GRGlTextureInfo(Texture2D, texture, Rgba8));
        return SKImage.FromAdoptedTexture(_context, sent, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888, info.AlphaType);
    }

    public void Dispose()
    {
        _waiting.CompleteAdding();
        IsPaused = false;
        _thread.Join();
        _waiting.Dispose();
        _isBetweenPictures.Dispose();
        _gl.Dispose();
    }

    void SendAll()
    {
        var isReady = _gl.Take();
        foreach (var size in FirstSizes) MakeFirst(size);
        foreach (var send in _waiting.GetConsumingEnumerable()) send();
        if (isReady) _gl.Leave();
    }

    void MakeFirst(SKSizeI size)
    {
        using var blank = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888));
        using var pixels = blank.PeekPixels();
        Delete(Make(pixels, canShrink: true));
    }

    uint Make(SKPixmap pixels, bool canShrink)
    {
        if (SDL_GL_GetCurrentContext() == null) return 0;
        uint texture;
        ((delegate* unmanaged<int, uint*, void>)SDL_GL_GetProcAddress("glGenTextures"))(1, &texture);
        ((delegate* unmanaged<uint, uint, void>)SDL_GL_GetProcAddress("glBindTexture"))(Texture2D, texture);
        var order = pixels.ColorType == SKColorType.Bgra8888 ? Bgra : Rgba;
        _isBetweenPictures.Wait();
        ((delegate* unmanaged<uint, int, uint, int, int, int, uint, uint, nint, void>)SDL_GL_GetProcAddress("glTexImage2D"))
            (Texture2D, 0, Rgba8, pixels.Width, pixels.Height, 0, order, Bytes, 0);
        var rows = Math.Max(1, StripBytes / pixels.RowBytes);
        for (var top = 0; top < pixels.Height; top += rows)
        {
            _isBetweenPictures.Wait();
            ((delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void>)SDL_GL_GetProcAddress("glTexSubImage2D"))
                (Texture2D, 0, 0, top, pixels.Width, Math.Min(rows, pixels.Height - top), order, Bytes, pixels.GetPixels() + top * pixels.RowBytes);
        }
        _isBetweenPictures.Wait();
        if (canShrink) ((delegate* unmanaged<uint, void>)SDL_GL_GetProcAddress("glGenerateMipmap"))(Texture2D);
        // The other context sees nothing of it before.
        ((delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFinish"))();
        if (((delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetError"))() == 0) return texture;
        // There was no memory for it.
        Delete(texture);
        return 0;
    }

    static void Delete(uint texture)
    {
        if (texture != 0) ((delegate* unmanaged<int, uint*, void>)SDL_GL_GetProcAddress("glDeleteTextures"))(1, &texture);
    }
}
