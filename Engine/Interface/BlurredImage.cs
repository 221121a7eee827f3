namespace Pelso.Engine.Interface;

/// <summary>A picture out of focus. It is blurred once, into a small copy, and then costs no more than a sharp one.</summary>
public sealed class BlurredImage : Image
{
    /// <summary>In pixels of the sharp picture.</summary>
    [Field] float _radius = 8;
    Sprite? _sharp, _coming;
    SKImage? _copy;

    /// <summary>What stays nearly sharp would show the pixels of a smaller copy.</summary>
    int Reduction => _radius switch { < 2 => 1, < 5 => 2, _ => 4 };

    public Sprite? Sharp
    {
        get => _sharp;
        set
        {
            _coming = value;
            if (ReferenceEquals(value, _sharp)) return;
            using var picture = value == null ? null : Reduced(value, Drawing.Pixels.Of(value.Texture));
            Put(value, picture == null ? null : Blur(SizeOf(value!), picture));
        }
    }

    /// <summary>The same beside the frames. Until it is done, what was there before stays.</summary>
    public async Task Show(Sprite sharp)
    {
        if (ReferenceEquals(sharp, _sharp) || !Drawing.Pixels.AreUnpackedAhead || !sharp.Texture.IsLazyGenerated)
        {
            Sharp = sharp;
            return;
        }
        _coming = sharp;
        if (await Drawing.Pixels.Unpacked(sharp.Texture) is not { Handle: not 0 } pixels) return;
        // Whoever releases them meanwhile leaves them to this.
        using var picture = Reduced(sharp, pixels);
        var size = SizeOf(sharp);
        var copy = await Work.Run(() => Blur(size, picture));
        if (_coming == sharp && !IsDestroyed) Put(sharp, copy);
        else copy.Dispose();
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

    void Put(Sprite? sharp, SKImage? copy)
    {
        var old = _copy;
        (_sharp, _copy) = (sharp, copy);
        Sprite = copy == null ? null : new(sharp!.Name, copy) { PixelsPerUnit = sharp.PixelsPerUnit / Reduction };
        old?.Dispose();
    }

    SKImageInfo SizeOf(Sprite sharp) => new(Math.Max(1, (int)sharp.Source.Width / Reduction), Math.Max(1, (int)sharp.Source.Height / Reduction));

    SKShader Reduced(Sprite sharp, SKImage pixels)
    {
        var size = SizeOf(sharp);
        return pixels.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(SKFilterMode.Linear),
            SKMatrix.CreateScale(size.Width / sharp.Source.Width, size.Height / sharp.Source.Height)
                .PreConcat(SKMatrix.CreateTranslation(-sharp.Source.Left, -sharp.Source.Top)));
    }

    SKImage Blur(SKImageInfo size, SKShader picture)
    {
        using var surface = SKSurface.Create(size);
        using (var whole = new SKPaint { Shader = picture }) surface.Canvas.DrawPaint(whole);
        using var small = surface.Snapshot();
        // Without the crop the filter knows of no rim to carry on, and the edges grow clear.
        using var filter = SKImageFilter.CreateBlur(_radius / Reduction, _radius / Reduction, SKShaderTileMode.Clamp, null, size.Rect);
        using var paint = new SKPaint { ImageFilter = filter, BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawImage(small, 0, 0, SKSamplingOptions.Default, paint);
        return surface.Snapshot();
    }
}
