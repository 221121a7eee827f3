using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Engine.Interface;

/// <summary>A whole texture, or the part of it that a rectangle names; also what a camera draws.</summary>
public class RawImage : MeshGraphic
{
    /// <summary>Of 255.</summary>
    const int HardlySeen = 64;

    [Field] SKImage? _texture;
    /// <summary>Left, bottom, width and height as fractions of the texture.</summary>
    [Field] Vector4 _uvRect = new(0, 0, 1, 1);

    readonly MeshPainter _painter = new();
    RenderTexture? _renderTexture;
    Material? _light;
    CloseUp? _closeUp;

    public SKImage? Texture { get => _texture; set => Set(ref _texture, value); }

    /// <summary>Shown in place of the texture while there is one.</summary>
    public RenderTexture? RenderTexture { get => _renderTexture; set => Set(ref _renderTexture, value); }

    /// <summary>Changes what a camera draws here before <see cref="Drawn.Material"/> sees it.</summary>
    public Material? Light
    {
        get => _light;
        set
        {
            if (_light == value) return;
            _light = value;
            World.Touch();
        }
    }

    /// <summary>So far around its rectangle one still sees what a camera draws here.</summary>
    public float Reach { get; set; }

    public virtual void SetNativeSize()
    {
        if (_renderTexture == null && _texture == null) return;
        Rect.AnchorMax = Rect.AnchorMin;
        Rect.SizeDelta = _renderTexture != null ? new(_renderTexture.Width, _renderTexture.Height) : new(_texture!.Width, _texture.Height);
    }

    protected override void PopulateMesh(MeshBuilder mesh) => mesh.AddQuad(Rect.Area.Min, Rect.Area.Max, Color,
        new(_uvRect.X, _uvRect.Y), new(_uvRect.X + _uvRect.Z, _uvRect.Y + _uvRect.W), new(0, 0, 1, 1));

    protected override void OnMeshBuilt() => _painter.Forget();

    protected internal override void Draw(Pen pen)
    {
        var camera = _renderTexture?.Camera;
        if (camera is { IsActive: false } || IsAwaited(pen)) return;
        if (camera != null && IsPlain(pen))
        {
            DrawThrough(pen, camera);
            return;
        }
        if (camera != null && (_light != null || Material == null && IsWhole))
        {
            _renderTexture!.Dispose();
            (_closeUp ??= new()).Draw(pen, camera, ViewHere(pen, camera), Seen, _light, Material, Color);
            return;
        }
        if (_renderTexture != null)
        {
            var world = Transform.WorldMatrix;
            var pixels = Rect.Size.X * new Vector2(world.M11, world.M12).Length() * pen.Density;
            _renderTexture.ShowAt(pixels / MathF.Max(1, _renderTexture.Width * MathF.Abs(_uvRect.Z)));
            if (camera != null) pen.Renderer.Inner.Film(camera, _renderTexture);
        }
        // A camera has not drawn its first picture yet.
        if (_renderTexture is { Image: null }) return;
        var texture = _renderTexture?.Image ?? _texture;
        if (Material is { } material && texture != null)
        {
            var part = SKRect.Create(_uvRect.X * texture.Width, (1 - _uvRect.Y - _uvRect.W) * texture.Height, _uvRect.Z * texture.Width,
                _uvRect.W * texture.Height);
            material.Draw(pen, Rect.Area.Down, texture, part, Color);
        }
        else _painter.Draw(pen, Mesh, texture);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _closeUp?.Dispose();
        _closeUp = null;
    }

    protected override void OnDestroyed() => _painter.Dispose();

    /// <summary>While a figure begins to fade in nobody misses it, and its picture is unpacked beside the frames.</summary>
    bool IsAwaited(Pen pen)
    {
        if (pen.Fade(Color).Alpha > HardlySeen || PackedFigure is not { } atlas) return false;
        Pixels.Prepare(atlas);
        World.Touch();
        return true;
    }

    internal override void Await()
    {
        if (PackedFigure is { } atlas) Pixels.Prepare(atlas);
    }

    /// <summary>The picture of a figure that has not been seen yet, unless it is unpacked.</summary>
    SKImage? PackedFigure => Pixels.AreUnpackedAhead && _renderTexture?.Subject is Figure { Player.WasDrawn: false, Rig.Atlas: { } atlas } &&
        Pixels.IsPacked(atlas) ? atlas : null;

    bool IsPlain(Pen pen) =>
        Material == null && _light == null && pen.Fade(Color) == SKColors.White && pen.Blend == SKBlendMode.SrcOver && IsWhole;

    /// <summary>A material measures by the rectangle itself.</summary>
    SKRect Seen => Material == null ? SKRect.Inflate(Rect.Area.Down, Reach, Reach) : Rect.Area.Down;

    bool IsWhole => _uvRect == new Vector4(0, 0, 1, 1) && Mesh.QuadCount == 1;

    void DrawThrough(Pen pen, Camera camera)
    {
        _renderTexture!.Dispose();
        _closeUp?.Dispose();
        pen.Canvas.Save();
        pen.Canvas.ClipRect(Seen);
        pen.Renderer.Inner.DrawCanvases(camera, pen.Canvas, ViewHere(pen, camera));
        pen.Canvas.Restore();
    }

    /// <summary>From the camera's world to the pixels where this picture is.</summary>
    Matrix3x2 ViewHere(Pen pen, Camera camera)
    {
        var (texture, place, m) = (_renderTexture!, Rect.Area.Down, pen.Canvas.TotalMatrix);
        return camera.View * Matrix3x2.CreateScale(place.Width / texture.Width, place.Height / texture.Height) *
            Matrix3x2.CreateTranslation(place.Left, place.Top) * new Matrix3x2(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX, m.TransY);
    }
}
