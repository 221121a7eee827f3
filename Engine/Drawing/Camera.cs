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

    bool _hasPostEffects;

    public uint Layers { get => _layers; set => _layers = value; }
    public int Order { get => _order; set => _order = value; }
    public float HalfHeight { get => _halfHeight; set => _halfHeight = value; }

    /// <summary>What the picture is wiped with before this camera draws; none keeps what is there.</summary>
    public SKColor? ClearColor { get; set; }

    public RenderTexture? Target { get; set; }

    /// <summary>What cameras with post effects let run over the pictures beneath.</summary>
    public static ICameraPass? Pass { get; set; }

    /// <summary>Whether effects change what lies under this camera's pictures.</summary>
    public bool HasPostEffects
    {
        get => _hasPostEffects;
        set
        {
            _hasPostEffects = value;
            World.Touch();
        }
    }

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
