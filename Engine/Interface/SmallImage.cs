using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>A large picture that is always shown small. Beside the frames it is reduced once, long before it is seen, and then needs little room.</summary>
public sealed class SmallImage : Image
{
    Sprite? _large;
    SKImage? _copy;

    public Sprite? Large
    {
        get => _large;
        set
        {
            if (ReferenceEquals(value, _large)) return;
            _large = Sprite = value;
            if (value != null && Pixels.AreUnpackedAhead) Reduce(value).Forget("reducing a picture");
        }
    }

    protected override bool IsEmpty => true;

    internal override void Await()
    {
        if (_copy != null) SentPictures.Send(_copy).Forget("sending a reduced picture");
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _copy?.Dispose();
    }

    /// <summary>Until it is done, the large picture is there.</summary>
    async Task Reduce(Sprite large)
    {
        var size = new SKImageInfo((int)MathF.Ceiling(Rect.Size.X * Renderer.Density), (int)MathF.Ceiling(Rect.Size.Y * Renderer.Density), Pixels.Order);
        if (await Pixels.Unpacked(large.Texture) is not { Handle: not 0 } pixels) return;
        // Whoever releases them meanwhile leaves them to this.
        using var picture = pixels.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(SKFilterMode.Linear, SKMipmapMode.Linear),
            SKMatrix.CreateScale(size.Width / large.Source.Width, size.Height / large.Source.Height)
                .PreConcat(SKMatrix.CreateTranslation(-large.Source.Left, -large.Source.Top)));
        var copy = await Work.Run(() => Paint(size, picture));
        if (_large != large || IsDestroyed)
        {
            copy.Dispose();
            return;
        }
        _copy?.Dispose();
        _copy = copy;
        Sprite = new(large.Name, copy);
        Pixels.Spare(large.Texture);
    }

    static SKImage Paint(SKImageInfo size, SKShader picture)
    {
        using var surface = SKSurface.Create(size);
        using var paint = new SKPaint { Shader = picture };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
