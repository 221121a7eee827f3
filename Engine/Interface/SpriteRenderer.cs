/*
 * Draws a sprite from a mesh that is kept between frames and built anew only when a property set
 * here or the colour has changed. Setters go through Set, which marks the mesh stale; the next
 * Draw builds it and picks one of three ways to paint. Simple sprites have their flip in the mesh,
 * while sliced and tiled ones, and those with a material, are mirrored by the canvas.
 */
using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

public enum SpriteDrawMode { Simple, Sliced, Tiled }

public enum SpriteTileMode { Continuous, Adaptive }

/// <summary>A sprite in the world, outside any canvas. Its size is that of its pixels, its place that of its pivot.</summary>
public sealed class SpriteRenderer : WorldDrawn
{
    [Field] Sprite? _sprite;
    [Field] bool _flipX;
    [Field] bool _flipY;
    [Field] SpriteDrawMode _drawMode;
    [Field] SpriteTileMode _tileMode;
    [Field] Vector2 _size = Vector2.One;
    [Field] float _adaptiveModeThreshold = .5f;

    /// <summary>From where to where a simple one is drawn, as shares of its breadth: what is clear beside that would cost as much as a picture.</summary>
    [Field] Vector2 _part = Vector2.UnitY;

    readonly MeshBuilder _mesh = new();
    readonly MeshPainter _painter = new();
    SKColor _color;
    bool _isStale = true;

    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }
    public bool FlipX { get => _flipX; set => Set(ref _flipX, value); }
    public bool FlipY { get => _flipY; set => Set(ref _flipY, value); }
    public SpriteDrawMode DrawMode { get => _drawMode; set => Set(ref _drawMode, value); }
    public SpriteTileMode TileMode { get => _tileMode; set => Set(ref _tileMode, value); }
    public float AdaptiveModeThreshold { get => _adaptiveModeThreshold; set => Set(ref _adaptiveModeThreshold, value); }

    /// <summary>What a sliced or tiled sprite covers.</summary>
    public Vector2 Size { get => _size; set => Set(ref _size, value); }

    protected internal override void Draw(Pen pen)
    {
        if (_sprite is not { } sprite || Color.Alpha == 0) return;
        // The colour is part of the mesh but is not set through Set, so it is compared here.
        if (_isStale || _color != Color) Build(sprite);
        if (_drawMode != SpriteDrawMode.Simple) DrawFramed(pen, sprite);
        else if (Material is { } material) Draw(pen, sprite, material);
        else _painter.Draw(pen, _mesh, sprite.Texture);
    }

    void DrawFramed(Pen pen, Sprite sprite)
    {
        pen.Canvas.Save();
        pen.Canvas.Scale(_flipX ? -1 : 1, _flipY ? -1 : 1);
        _painter.Draw(pen, _mesh, sprite.Texture);
        pen.Canvas.Restore();
    }

    void Draw(Pen pen, Sprite sprite, Material material)
    {
        Span<Vertex> quad = stackalloc Vertex[4];
        _mesh.GetQuad(0, quad);
        var (from, to) = (quad[0].Position, quad[2].Position);
        pen.Canvas.Save();
        pen.Canvas.Scale(_flipX ? -1 : 1, _flipY ? -1 : 1);
        // The simple mesh is already flipped, so this undoes it before the canvas mirrors: a
        // sprite from -1 to 3 is stored as 1 to -3 and becomes -1 to 3 again. That keeps the
        // rectangle's left below its right.
        if (_flipX) (from.X, to.X) = (-from.X, -to.X);
        if (_flipY) (from.Y, to.Y) = (-from.Y, -to.Y);
        material.Draw(pen, new(from.X, -to.Y, to.X, -from.Y), sprite.Texture, sprite.Source, Color);
        pen.Canvas.Restore();
    }

    protected override void OnDestroyed() => _painter.Dispose();

    void Build(Sprite sprite)
    {
        (_isStale, _color) = (false, Color);
        _mesh.Clear();
        _painter.Forget();
        var unit = 1 / sprite.PixelsPerUnit;
        var stretch = _tileMode == SpriteTileMode.Adaptive ? _adaptiveModeThreshold : (float?)null;
        // The pivot lies at the origin, which is why mirroring the canvas flips about it.
        var frame = new ImageMesh.Frame(new(-sprite.Pivot * _size, _size), unit, Color, Stretch: stretch);
        if (_drawMode == SpriteDrawMode.Sliced) ImageMesh.Slice(frame, sprite, _mesh);
        else if (_drawMode == SpriteDrawMode.Tiled) ImageMesh.Tile(frame, sprite, _mesh);
        else BuildSimple(sprite, unit);
    }

    void BuildSimple(Sprite sprite, float unit)
    {
        var padding = sprite.Padding;
        // The pivot counts on the whole picture, but only what was not cut off is drawn: 100 wide
        // with a middle pivot and padding of 10 left and 20 right, it runs from -40 to 30.
        var min = -sprite.Pivot * sprite.Size;
        var max = min + sprite.Size - new Vector2(padding.Z, padding.W);
        min += new Vector2(padding.X, padding.Y);
        // Positions and texture coordinates are narrowed by the same shares, so the picture is
        // cropped and not squeezed.
        var uv = sprite.Uv;
        (min.X, max.X, uv.X, uv.Z) = (float.Lerp(min.X, max.X, _part.X), float.Lerp(min.X, max.X, _part.Y),
            float.Lerp(uv.X, uv.Z, _part.X), float.Lerp(uv.X, uv.Z, _part.Y));
        if (_flipX) (min.X, max.X) = (-min.X, -max.X);
        if (_flipY) (min.Y, max.Y) = (-min.Y, -max.Y);
        _mesh.AddQuad(min * unit, max * unit, Color, new(uv.X, uv.Y), new(uv.Z, uv.W), new(0, 0, 1, 1));
    }

    void Set<T>(ref T field, T value)
    {
        // Sprite is a record, so another one with equal values counts as no change and the old one
        // stays.
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        _isStale = true;
        World.Touch();
    }
}
