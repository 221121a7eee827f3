using System.Numerics;

namespace Pelso.Engine.Drawing;

/// <summary>
/// A thing of paper, glass or light that is described, not stored: it is painted once for each size and colour in which it
/// is shown, and is a texture from then on. So nothing slanted is ever stretched.
/// </summary>
/// <param name="own">its colour when it is given none, that is white</param>
public sealed class Surface(string name, SurfaceShape shape, IReadOnlyList<SurfaceLayer> layers, SKColor own)
{
    const float MostPixels = 2048;

    /// <summary>Somewhat more than the screen has. Beams and glows that turn behind it reach far beyond, and are soft enough to be painted coarsely.</summary>
    const float MostUnits = 1400 * 1400;

    /// <summary>What groups leave of its opacity.</summary>
    const float HardlySeen = .25f;

    static readonly SKSamplingOptions Even = new(SKFilterMode.Linear);
    static readonly PaintedTextures<Key> Painted = new();
    static readonly HashSet<Key> Awaited = [];

    readonly float _reach = layers.Select(static layer => layer.Reach).Append(0).Max() + shape.Reach + 1;

    readonly record struct Key(Surface Surface, Vector2 Size, SKColor Color, SKColor Under, float Density);

    public string Name => name;

    /// <summary>Keeps its colour whatever it is given, and gives its own to signs: the form of what cannot be used.</summary>
    public bool IsFixed { get; init; }

    /// <summary>Takes its colour from the surface beneath, if it is given none.</summary>
    public bool IsSign => shape is SurfaceShape.Sign;

    /// <summary>Whether it is a sign with an outline in the colour beneath.</summary>
    public bool IsOutlinedSign => IsSign && layers.Any(static layer => layer is SurfaceLayer.SignLine { Color.IsFixed: false });

    /// <summary>Whether it is nothing but its outline, filled with one colour that nothing shines through.</summary>
    public bool IsPlain { get; } = layers is [SurfaceLayer.Fill { Colors: [var color] }] && color.On(SKColors.White).Alpha == 255;

    public SKPath Outline(SKRect area) => shape.In(area);

    /// <summary>The colour of signs upon it that have none.</summary>
    public SKColor Signs { get; init; } = SKColors.White;

    public SKColor SignColor(SKColor given) => IsFixed || given.WithAlpha(255) == SKColors.White ? Signs.WithAlpha(given.Alpha) : given;

    /// <summary>The same with another colour of its own.</summary>
    public Surface In(string otherName, SKColor otherColor) => new(otherName, shape, layers, otherColor) { IsFixed = IsFixed, Signs = Signs };

    /// <summary>Whether dark letters are easier to read on it than white ones.</summary>
    public bool IsLight(SKColor given) =>
        (layers.OfType<SurfaceLayer.Fill>().FirstOrDefault()?.Colors[0].On(ColorOf(given)) ?? ColorOf(given)).IsLight();

    public SKColor ColorOf(SKColor given) => IsFixed || given.WithAlpha(255) == SKColors.White ? own.WithAlpha(given.Alpha) : given;

    /// <param name="under">the colour of the surface beneath</param>
    /// <param name="scale">how much larger than its measures it is shown</param>
    public void Draw(Pen pen, SKRect area, SKColor color, SKColor under = default, float scale = 1)
    {
        if (area.Width < .5f || area.Height < .5f || color.Alpha == 0) return;
        var density = DensityFor(new(area.Width, area.Height), scale, pen.Density);
        var (key, reach) = KeyFor(new(area.Width, area.Height), ColorOf(color).WithAlpha(255), under.WithAlpha(255), density);
        if (Pixels.AreUnpackedAhead && pen.Alpha < HardlySeen && IsAwaited(key, reach)) return;
        var texture = SentPictures.Of(TextureFor(key, reach));
        pen.Canvas.DrawImage(texture, SKRect.Create(area.Left - reach, area.Top - reach, texture.Width / density, texture.Height / density),
            Even, pen.Fresh(SKColors.White.WithAlpha(color.Alpha)));
    }

    /// <summary>Paints it beside the frames, as the screen will soon show it.</summary>
    /// <param name="scale">as in <see cref="Draw"/></param>
    internal void Prepare(Vector2 size, SKColor color, SKColor under, float scale)
    {
        var (key, reach) = KeyFor(size, ColorOf(color).WithAlpha(255), under.WithAlpha(255), DensityFor(size, scale, Renderer.Density));
        if (!Pixels.AreUnpackedAhead) return;
        if (Painted.Find(key) is { } texture) SentPictures.Send(texture).Forget(name);
        else PaintAhead(key, reach);
    }

    /// <summary>The outline of a share of its width, which ends in the lean of the house.</summary>
    public SKPath Part(SKRect area, float share, bool fromRight)
    {
        var lean = area.Height * Space.Slant;
        var end = area.Left + lean + (area.Width - lean) * (fromRight ? 1 - share : share);
        var far = fromRight ? area.Right + _reach : area.Left - _reach;
        return Geo.Poly(0, new(far, area.Top - _reach), new(end + _reach * Space.Slant, area.Top - _reach),
            new(end - lean - _reach * Space.Slant, area.Bottom + _reach), new(far, area.Bottom + _reach));
    }

    /// <summary>Paints it now, at any size.</summary>
    public void Paint(SKCanvas canvas, SKRect area, SKColor main, SKColor under = default)
    {
        using var outline = shape.In(area);
        foreach (var layer in layers)
            if (layer.IsOn(main)) layer.Paint(canvas, outline, area, main, under);
    }

    /// <returns>the picture, and how far it goes beyond the size on each side, in units</returns>
    internal (SKImage Texture, float Reach) TextureFor(Vector2 size, SKColor main, SKColor under, float density)
    {
        var (key, reach) = KeyFor(size, main, under, density);
        return (TextureFor(key, reach), reach);
    }

    /// <summary>A little growth is motion; only what stays large is painted finer, as far as that can be seen.</summary>
    static float DensityFor(Vector2 size, float scale, float density)
    {
        density *= MathF.Min(1, MathF.Sqrt(MostUnits / (MathF.Round(size.X) * MathF.Round(size.Y))));
        var finest = MathF.Max(1, MostPixels / (MathF.Max(size.X, size.Y) * density));
        return density * (scale < 1.25f ? 1 : MathF.Min(MathF.Ceiling(scale * 2) / 2, finest));
    }

    (Key, float Reach) KeyFor(Vector2 size, SKColor main, SKColor under, float density)
    {
        // A quarter of a unit is not seen, but would make a new picture with every step of a changing size.
        size = new(MathF.Round(size.X * 4) / 4, MathF.Round(size.Y * 4) / 4);
        return (new(this, size, main, under, density), MathF.Ceiling(_reach * density) / density);
    }

    SKImage TextureFor(Key key, float reach) => Painted.Find(key) ?? Painted.Add(key, Paint(key, reach), key.Density);

    /// <summary>While something begins to fade in nobody misses it, and it is painted beside the frames.</summary>
    bool IsAwaited(Key key, float reach)
    {
        if (Painted.Find(key) != null) return false;
        PaintAhead(key, reach);
        World.Touch();
        return true;
    }

    void PaintAhead(Key key, float reach)
    {
        if (Awaited.Add(key)) PaintBeside(key, reach).Forget(name);
    }

    async Task PaintBeside(Key key, float reach)
    {
        try { await SentPictures.Send(Painted.Add(key, await Work.Run(() => Paint(key, reach)), key.Density, true)); }
        finally { Awaited.Remove(key); }
    }

    SKImage Paint(Key key, float reach)
    {
        var (size, density) = (key.Size, key.Density);
        using var effort = new Effort("painting", $"{name} {size.X:0}x{size.Y:0}");
        var info = new SKImageInfo((int)MathF.Ceiling((size.X + 2 * reach) * density), (int)MathF.Ceiling((size.Y + 2 * reach) * density),
            SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        return BandPainter.Paint(info, canvas =>
        {
            canvas.Scale(density);
            canvas.Translate(reach, reach);
            Paint(canvas, SKRect.Create(size.X, size.Y), key.Color, key.Under);
        });
    }
}
