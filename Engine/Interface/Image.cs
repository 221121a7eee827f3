using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

public enum ImageType { Simple, Sliced, Tiled, Filled }

public enum FillMethod { Horizontal, Vertical, Radial90, Radial180, Radial360 }

/// <summary>A sprite in its rectangle; without a sprite, the rectangle in its colour.</summary>
public class Image : MeshGraphic, ILayoutElement
{
    [Field] Sprite? _sprite;
    [Field] ImageType _type;
    [Field] bool _preserveAspect;
    [Field] bool _fillCenter = true;
    [Field] FillMethod _fillMethod = FillMethod.Radial360;
    [Field] float _fillAmount = 1;
    [Field] bool _fillClockwise = true;
    /// <summary>The side or corner where filling begins: left, bottom or lower left is 0; 1 is the side across.</summary>
    [Field] int _fillOrigin;
    /// <summary>How much of the upper left and the lower right corner is cut off a simple picture: cheaper than a mask.</summary>
    [Field] float _cut;

    /// <summary>What rests for less may go with the end of its motion.</summary>
    const int SteadyPictures = 3;

    readonly MeshPainter _painter = new();
    Sprite? _overrideSprite;
    float _scale, _steadyScale;
    int _steadyPictures;

    public Sprite? Sprite { get => _sprite; set => Show(ref _sprite, value); }

    /// <summary>Shown in place of the sprite while there is one.</summary>
    public Sprite? OverrideSprite { get => _overrideSprite; set => Show(ref _overrideSprite, value); }

    public Sprite? ShownSprite => _overrideSprite ?? _sprite;

    internal override SKImage? Picture => ShownSprite?.Texture;

    /// <summary>What fills its rectangle from edge to edge without a change; none if it shows anything else.</summary>
    internal SKImage? WholePicture =>
        ShownSprite is { Surface: null, Texture: var texture } sprite && sprite.Source == texture.Info.Rect && sprite.Padding == default &&
        this is { Type: ImageType.Simple, PreserveAspect: false, Material: null, Color.Alpha: 255, _cut: 0 } ? texture : null;

    public ImageType Type { get => _type; set => Set(ref _type, value); }
    public bool PreserveAspect { get => _preserveAspect; set => Set(ref _preserveAspect, value); }
    public bool FillCenter { get => _fillCenter; set => Set(ref _fillCenter, value); }
    public FillMethod FillMethod { get => _fillMethod; set => Set(ref _fillMethod, value); }
    public float FillAmount { get => _fillAmount; set => Set(ref _fillAmount, Math.Clamp(value, 0, 1)); }
    public bool FillClockwise { get => _fillClockwise; set => Set(ref _fillClockwise, value); }
    public int FillOrigin { get => _fillOrigin; set => Set(ref _fillOrigin, value); }

    /// <summary>Canvas units for a pixel of the sprite.</summary>
    public float InversePixelsPerUnit => (Canvas?.ReferencePixelsPerUnit ?? 100) / (ShownSprite?.PixelsPerUnit ?? 100);

    /// <summary>Nothing to show is drawn as a plain rectangle, unless the image waits for a picture.</summary>
    protected virtual bool IsEmpty => false;

    public virtual int LayoutPriority => 0;
    public virtual float MinSize(int axis) => 0;
    public virtual float FlexibleSize(int axis) => -1;

    public virtual float PreferredSize(int axis)
    {
        if (ShownSprite is not { } sprite) return 0;
        var border = sprite.Border;
        var size = _type is ImageType.Sliced or ImageType.Tiled ? new(border.X + border.Z, border.Y + border.W) : sprite.Size;
        return size[axis] * InversePixelsPerUnit;
    }

    public virtual void SetNativeSize()
    {
        if (ShownSprite is not { } sprite) return;
        Rect.AnchorMax = Rect.AnchorMin;
        Rect.SizeDelta = sprite.Size * InversePixelsPerUnit;
    }

    protected override void PopulateMesh(MeshBuilder mesh)
    {
        if (ShownSprite is { } sprite) ImageMesh.Build(this, sprite, mesh);
        else if (!IsEmpty) mesh.AddQuad(Rect.Area.Min, Rect.Area.Max, Color, Vector2.Zero, Vector2.One, new(0, 0, 1, 1));
    }

    protected override void OnMeshBuilt() => _painter.Forget();

    protected internal override void Draw(Pen pen)
    {
        // Clear pictures are there for pointers.
        if (Color.Alpha == 0) return;
        if (ShownSprite?.Surface is { } surface) Draw(pen, surface);
        else if (Material is { } material && ShownSprite is { } sprite) material.Draw(pen, Rect.Area.Down, sprite.Texture, sprite.Source, Color);
        else _painter.Draw(pen, Mesh, ShownSprite?.Texture, _cut);
    }

    void Draw(Pen pen, Surface surface)
    {
        var area = Rect.Area.Down;
        var isPart = _type == ImageType.Filled && _fillMethod == FillMethod.Horizontal && _fillAmount < 1;
        if (isPart)
        {
            if (_fillAmount <= 0) return;
            // The end of a filling leans like everything else.
            using var part = surface.Part(area, _fillAmount, _fillOrigin == 1);
            pen.Canvas.Save();
            pen.Canvas.ClipPath(part, SKClipOperation.Intersect, true);
        }
        surface.Draw(pen, area, ColorOn(surface), surface.IsSign ? ColorUnder : default, SteadyScale());
        if (isPart) pen.Canvas.Restore();
    }

    SKColor ColorOn(Surface surface) => surface.IsSign && SurfaceUnder?.ShownSprite?.Surface is { } under
        ? OnPaper(under.SignColor(Color), surface.IsOutlinedSign && Rect.Area.Height < SurfaceLayer.SignLine.LeastOutlined)
        : Color;

    internal override void Await()
    {
        if (Color.Alpha > 0 && ShownSprite?.Surface != null) Prepare();
    }

    internal override void Prepare()
    {
        if (ShownSprite?.Surface is not { } surface)
        {
            base.Prepare();
            return;
        }
        // It may come in larger than it stays.
        if (_steadyScale == 0) _steadyScale = Scale;
        surface.Prepare(Rect.Size, ColorOn(surface), surface.IsSign ? ColorUnder : default, _steadyScale);
    }

    float Scale => new Vector2(Transform.WorldMatrix.M11, Transform.WorldMatrix.M12).Length();

    /// <summary>What grows or shrinks is shown as it was painted at rest, since every step would need a new painting.</summary>
    float SteadyScale()
    {
        var scale = Scale;
        _steadyPictures = scale == _scale ? _steadyPictures + 1 : 0;
        if (_steadyScale == 0 || _steadyPictures >= SteadyPictures) _steadyScale = scale;
        _scale = scale;
        // The next pictures show it as fine as it should be, if it rests now.
        if (_steadyScale != scale) World.Touch();
        return _steadyScale;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Appearing.Add(this);
    }

    protected override void OnDestroyed() => _painter.Dispose();

    void Show(ref Sprite? place, Sprite? sprite)
    {
        if (place == sprite) return;
        Set(ref place, sprite);
        Appearing.Add(this);
    }
}
