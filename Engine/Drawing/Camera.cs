using System.Numerics;

namespace Pelso.Engine.Drawing;

/// <summary>Films the layers of its mask, onto the screen or into a texture. Every camera looks straight on.</summary>
public sealed class Camera : Component
{
    internal static readonly List<Camera> All = [];

    /// <summary>One bit a layer.</summary>
    [Field] uint _layers = uint.MaxValue;
    /// <summary>Lower ones are drawn first.</summary>
    [Field] int _order;
    [Field] float _halfHeight = 375;

    public uint Layers { get => _layers; set => _layers = value; }
    public int Order { get => _order; set => _order = value; }
    public float HalfHeight { get => _halfHeight; set => _halfHeight = value; }

    /// <summary>What the picture is wiped with before this camera draws; none keeps what is there.</summary>
    public SKColor? ClearColor { get; set; }

    public RenderTexture? Target { get; set; }

    /// <summary>Whether story effects change what lies under this camera's pictures.</summary>
    public bool HasPostEffects { get; set; }

    Vector2 Pixels => Target == null ? Screen.Size : new(Target.Width, Target.Height);

    /// <summary>From the world to pixels of the logical screen, y down.</summary>
    public Matrix3x2 View
    {
        get
        {
            var pixels = Pixels;
            var scale = pixels.Y / (2 * _halfHeight);
            var place = Transform.Position;
            return Matrix3x2.CreateTranslation(-place.X, -place.Y) * Matrix3x2.CreateScale(scale, -scale) *
                Matrix3x2.CreateTranslation(pixels / 2);
        }
    }

    /// <param name="screen">pixels from the lower left corner</param>
    public Vector2 ScreenToWorld(Vector2 screen)
    {
        Matrix3x2.Invert(View, out var back);
        return Vector2.Transform(new(screen.X, Pixels.Y - screen.Y), back);
    }

    public Vector2 WorldToScreen(Vector2 world)
    {
        var point = Vector2.Transform(world, View);
        return new(point.X, Pixels.Y - point.Y);
    }

    public bool Shows(int layer) => (_layers & (1u << layer)) != 0;

    protected override void OnEnabled() => All.Add(this);
    protected override void OnDisabled() => All.Remove(this);
}

/// <summary>A picture that a camera draws anew. Its size is logical; the physical one follows what is shown.</summary>
public sealed class RenderTexture(int width, int height) : IDisposable
{
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Pixels per logical pixel.</summary>
    public float Density { get; set; } = 1;

    public SKImage? Image { get; private set; }
    SKSurface? _surface;

    internal SKCanvas Begin(GRRecordingContext? context)
    {
        var size = new SKImageInfo((int)(Width * Density), (int)(Height * Density), SKColorType.Rgba8888, SKAlphaType.Premul);
        _surface ??= context == null ? SKSurface.Create(size) : SKSurface.Create(context, true, size);
        return _surface.Canvas;
    }

    internal void End()
    {
        Image?.Dispose();
        Image = _surface!.Snapshot();
    }

    public void Dispose()
    {
        Image?.Dispose();
        _surface?.Dispose();
        Image = null;
        _surface = null;
    }
}
