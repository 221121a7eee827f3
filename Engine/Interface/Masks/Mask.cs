using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

/// <summary>
/// Shows its children, and lets pointers reach them, only inside its rectangle, or inside the shape of the picture
/// on the same object. Cutting to a rectangle costs nothing, to a shape or with soft edges a layer.
/// </summary>
public class Mask : Component, IDrawScope, IRaycastFilter
{
    /// <summary>Whether children are cut to the shape of the picture.</summary>
    [Field] bool _shaped;
    /// <summary>Whether the picture itself is seen too.</summary>
    [Field] bool _showGraphic = true;
    /// <summary>Left, bottom, right, top: how far children may still be seen outside, as rims and shadows should be.</summary>
    [Field] Vector4 _margin;
    /// <summary>How much of the upper left and the lower right corner is cut off, which needs no layer either.</summary>
    [Field] float _cut;
    /// <summary>Across and down: over what distance children fade towards the edges.</summary>
    [Field] Vector2 _softness;

    Graphic? _graphic;
    (SKRect Area, SKPath? Path) _outline;

    public bool IsShaped { get => _shaped; set => _shaped = value; }

    public Vector2 Softness
    {
        get => _softness;
        set
        {
            _softness = value;
            World.Touch();
        }
    }

    bool IDrawScope.IncludesOwnObject => false;

    bool IsLayered => _shaped && _graphic != null && Plain == null || _softness != Vector2.Zero;

    /// <summary>A surface of one full colour cuts by its outline, which needs no layer either.</summary>
    Surface? Plain =>
        _shaped && _graphic is Image { ShownSprite.Surface: { IsPlain: true } surface, Type: ImageType.Simple, Color.Alpha: 255 } ? surface : null;

    SKRect Seen
    {
        get
        {
            var area = Rect.Area.Down;
            return new(area.Left - _margin.X, area.Top - _margin.W, area.Right + _margin.Z, area.Bottom + _margin.Y);
        }
    }

    public bool LetsThrough(Vector2 world) => Rect.Contains(world);

    void IDrawScope.Begin(Pen pen)
    {
        var (area, seen) = (Rect.Area.Down, Seen);
        pen.Canvas.Save();
        if (Plain is { } plain)
        {
            using var outline = plain.Outline(area);
            pen.Canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        }
        else if (_cut > 0) pen.Canvas.ClipPath(Outline(seen), SKClipOperation.Intersect, true);
        else pen.Canvas.ClipRect(seen, SKClipOperation.Intersect, true);
        if (IsLayered) pen.Canvas.SaveLayer(_shaped ? area : seen, null);
    }

    void IDrawScope.End(Pen pen)
    {
        if (_softness.X > 0) Soften(pen, new(Seen.Left, 0), new(Seen.Right, 0), _softness.X);
        if (_softness.Y > 0) Soften(pen, new(0, Seen.Top), new(0, Seen.Bottom), _softness.Y);
        if (_shaped && _graphic != null && Plain == null) KeepShape(pen, _graphic);
        if (IsLayered) pen.Canvas.Restore();
        pen.Canvas.Restore();
    }

    protected override void OnEnabled() => Refresh();

    protected override void OnDisabled()
    {
        if (_graphic != null) _graphic.IsCulled = false;
    }

    protected override void OnDestroyed() => _outline.Path?.Dispose();

    /// <summary>A plain picture cuts in one stroke. All else needs a second layer, whose memory alone can take longer than a frame lasts.</summary>
    void KeepShape(Pen pen, Graphic shape)
    {
        using var keep = new SKPaint { BlendMode = SKBlendMode.DstIn };
        if (_margin == default && shape is Image { WholePicture: { } picture })
        {
            var place = Rect.Area.Down;
            var fit = SKMatrix.CreateScaleTranslation(place.Width / picture.Width, place.Height / picture.Height, place.Left, place.Top);
            using var shader = SentPictures.Of(picture).ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(SKFilterMode.Linear), fit);
            keep.Shader = shader;
            pen.Canvas.DrawPaint(keep);
            return;
        }
        var alpha = pen.Alpha;
        pen.Alpha = 1;
        pen.Canvas.SaveLayer(Rect.Area.Down, keep);
        shape.Draw(pen);
        pen.Canvas.Restore();
        pen.Alpha = alpha;
    }

    static void Soften(Pen pen, SKPoint from, SKPoint to, float softness)
    {
        var share = MathF.Min(softness / SKPoint.Distance(from, to), .5f);
        SKColor[] colors = [SKColors.Empty, SKColors.Black, SKColors.Black, SKColors.Empty];
        using var fade = SKShader.CreateLinearGradient(from, to, colors, [0, share, 1 - share, 1], SKShaderTileMode.Clamp);
        using var keep = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        pen.Canvas.DrawPaint(keep);
    }

    SKPath Outline(SKRect area)
    {
        if (_outline.Path is { } known && _outline.Area == area) return known;
        _outline.Path?.Dispose();
        _outline = (area, Geo.Poly(0, new(area.Left + _cut, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom - _cut),
            new(area.Right - _cut, area.Bottom), new(area.Left, area.Bottom), new(area.Left, area.Top + _cut)));
        return _outline.Path;
    }

    void Refresh()
    {
        _graphic ??= GetComponent<Graphic>();
        if (_graphic != null) _graphic.IsCulled = !_showGraphic;
        World.Touch();
    }
}
