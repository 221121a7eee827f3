using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>A sprite in the world, outside any canvas. Its size is that of its pixels, its place that of its pivot.</summary>
public sealed class SpriteRenderer : WorldDrawn
{
    [Field] Sprite? _sprite;
    [Field] bool _flipX;
    [Field] bool _flipY;

    readonly MeshBuilder _mesh = new();
    readonly MeshPainter _painter = new();
    SKColor _color;
    bool _isStale = true;

    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }
    public bool FlipX { get => _flipX; set => Set(ref _flipX, value); }
    public bool FlipY { get => _flipY; set => Set(ref _flipY, value); }

    protected internal override void Draw(Pen pen)
    {
        if (_sprite is not { } sprite || Color.Alpha == 0) return;
        if (_isStale || _color != Color) Build(sprite);
        if (Material is { } material) Draw(pen, sprite, material);
        else _painter.Draw(pen, _mesh, sprite.Texture);
    }

    void Draw(Pen pen, Sprite sprite, Material material)
    {
        Span<Vertex> quad = stackalloc Vertex[4];
        _mesh.GetQuad(0, quad);
        var (from, to) = (quad[0].Position, quad[2].Position);
        pen.Canvas.Save();
        pen.Canvas.Scale(_flipX ? -1 : 1, _flipY ? -1 : 1);
        if (_flipX) (from.X, to.X) = (-from.X, -to.X);
        if (_flipY) (from.Y, to.Y) = (-from.Y, -to.Y);
        material.Draw(pen, new(from.X, -to.Y, to.X, -from.Y), sprite.Texture, sprite.Source, Color);
        pen.Canvas.Restore();
    }

    protected override void OnDestroyed() => _painter.Dispose();

    void Build(Sprite sprite)
    {
        (_isStale, _color) = (false, Color);
        var unit = 1 / sprite.PixelsPerUnit;
        var padding = sprite.Padding;
        var min = -sprite.Pivot * sprite.Size;
        var max = min + sprite.Size - new System.Numerics.Vector2(padding.Z, padding.W);
        min += new System.Numerics.Vector2(padding.X, padding.Y);
        var uv = sprite.Uv;
        if (_flipX) (min.X, max.X) = (-min.X, -max.X);
        if (_flipY) (min.Y, max.Y) = (-min.Y, -max.Y);
        _mesh.Clear();
        _mesh.AddQuad(min * unit, max * unit, Color, new(uv.X, uv.Y), new(uv.Z, uv.W), new(0, 0, 1, 1));
        _painter.Forget();
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        _isStale = true;
        World.Touch();
    }
}
