namespace Pelso.Engine.Interface;

/// <summary>A picture out of focus. It is blurred once, into a small copy, and then costs no more than a sharp one.</summary>
public sealed class BlurredImage : Image
{
    /// <summary>In pixels of the sharp picture.</summary>
    [Field] float _radius = 8;
    Sprite? _sharp;
    SKImage? _copy;

    /// <summary>What stays nearly sharp would show the pixels of a smaller copy.</summary>
    int Reduction => _radius < 5 ? 2 : 4;

    public Sprite? Sharp
    {
        get => _sharp;
        set
        {
            if (ReferenceEquals(value, _sharp)) return;
            var old = _copy;
            (_sharp, _copy) = (value, value == null ? null : Blur(value));
            Sprite = _copy == null ? null : new(value!.Name, _copy) { PixelsPerUnit = value.PixelsPerUnit / Reduction };
            old?.Dispose();
        }
    }

    protected override bool IsEmpty => true;

    /// <summary>What its template names is blurred too.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        if (Sprite is { } named) Sharp = named;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _copy?.Dispose();
    }

    SKImage Blur(Sprite sharp)
    {
        var size = new SKImageInfo(Math.Max(1, (int)sharp.Source.Width / Reduction), Math.Max(1, (int)sharp.Source.Height / Reduction));
        using var surface = SKSurface.Create(size);
        surface.Canvas.DrawImage(Drawing.Pixels.Of(sharp.Texture), sharp.Source, size.Rect, new SKSamplingOptions(SKFilterMode.Linear));
        using var small = surface.Snapshot();
        // Without the crop the filter knows of no rim to carry on, and the edges grow clear.
        using var filter = SKImageFilter.CreateBlur(_radius / Reduction, _radius / Reduction, SKShaderTileMode.Clamp, null, size.Rect);
        using var paint = new SKPaint { ImageFilter = filter, BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawImage(small, 0, 0, SKSamplingOptions.Default, paint);
        return surface.Snapshot();
    }
}
