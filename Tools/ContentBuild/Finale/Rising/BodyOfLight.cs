using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// A hero whose body has become light: white at the heart, and in the hero's own colour where limbs end and cloth folds. The head keeps its colours, and
/// is lit by the body from below.
/// </summary>
/// <param name="figure">of a <see cref="StatueOfLight"/></param>
sealed class BodyOfLight(SculptPainter figure, Suit suit)
{
    readonly SKColor _line = suit.Colour.Mix(Tone.Hex("5A2CA0"), .5f), _shade = suit.Colour.Mix(Tone.White, .3f),
        _pale = suit.Colour.Mix(Tone.White, .78f);

    /// <summary>From the heart outwards.</summary>
    readonly SKColor[] _prism =
        [Tone.White, suit.Colour.Mix(Tone.White, .96f), suit.Colour.Mix(Tone.White, .88f), suit.Colour.Mix(Tone.White, .78f), suit.Colour.Mix(Tone.White, .7f)];

    /// <summary>A body that shines takes neither colour nor shade from the place where it is.</summary>
    public static GloryLight Within(GloryLight light) => light with { Key = Tone.White, Dusk = light.Dusk.Mix(Tone.White, .7f), Depth = 0 };

    /// <param name="before">the same hero in clothes</param>
    /// <param name="face">its middle</param>
    /// <param name="unit">of the head, in pixels</param>
    public SKImage Paint(SKImage before, SKPoint face, float unit)
    {
        using var painted = figure.Paint();
        using var shape = Body();
        using var white = Alone(painted, shape);
        using var body = Graded(white, face + new SKPoint(0, 210 * unit), 520 * unit);
        // between the far cheek and the hair a shining wing would look out
        using var head = Head(painted, shape, body, before, SKRect.Create(face.X + 72 * unit, face.Y, 22 * unit, 66 * unit));
        return Picture.Draw(painted.Width, painted.Height, c =>
        {
            c.Aura(painted, suit.Shine.Mix(Tone.White, .3f), 22);
            c.Aura(painted, Tone.White, 7);
            foreach (var part in new[] { painted, body, head }) c.DrawImage(part, 0, 0, SKSamplingOptions.Default);
            c.Layer(SKBlendMode.Screen, () =>
            {
                c.DrawImage(head, 0, 0, SKSamplingOptions.Default);
                c.Wash(SKBlendMode.SrcIn, face + new SKPoint(0, 130 * unit), 230 * unit, _line.Fade(.8f), _line.Fade(.4f), _line.Fade(.1f), _line.Fade(0));
            });
            // the ends of the hair are light already
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                c.DrawImage(head, 0, 0, SKSamplingOptions.Default);
                c.Wash(SKBlendMode.SrcIn, face + new SKPoint(0, 66 * unit), face + new SKPoint(0, 150 * unit), _pale.Fade(0), Tone.White.Fade(.9f));
            });
        });
    }

    /// <summary>White at the heart, and coloured where the body ends.</summary>
    SKImage Graded(SKImage body, SKPoint heart, float reach)
    {
        const int rim = 9;
        using var smaller = body.Grown(-rim);
        using var soft = SKImageFilter.CreateBlur(rim, rim);
        using var core = new SKPaint { ImageFilter = soft, BlendMode = SKBlendMode.DstOut };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        return Picture.Draw(body.Width, body.Height, c =>
        {
            c.DrawImage(body, 0, 0, SKSamplingOptions.Default);
            c.Layer(SKBlendMode.Multiply, () =>
            {
                c.Wash(SKBlendMode.SrcOver, heart, reach, _prism);
                c.DrawImage(body, 0, 0, SKSamplingOptions.Default, within);
            });
            c.Layer(SKBlendMode.Multiply, () =>
            {
                c.DrawColor(suit.Colour.Mix(Tone.White, .5f));
                c.DrawImage(smaller, 0, 0, SKSamplingOptions.Default, core);
                c.DrawImage(body, 0, 0, SKSamplingOptions.Default, within);
            });
        });
    }

    /// <summary>What keeps its colours.</summary>
    static SKImage Head(SKImage painted, SKImage shape, SKImage body, SKImage before, SKRect gap)
    {
        using var without = new SKPaint { BlendMode = SKBlendMode.DstOut };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        return Picture.Draw(painted.Width, painted.Height, c =>
        {
            c.DrawImage(painted, 0, 0, SKSamplingOptions.Default);
            c.DrawImage(shape, 0, 0, SKSamplingOptions.Default, without);
            c.ClipRect(gap);
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                c.DrawImage(before, 0, 0, SKSamplingOptions.Default);
                c.DrawImage(body, 0, 0, SKSamplingOptions.Default, within);
            });
        });
    }

    /// <summary>What of it is light.</summary>
    public SKImage Alone()
    {
        using var painted = figure.Paint();
        using var shape = Body();
        return Alone(painted, shape);
    }

    SKImage Alone(SKImage painted, SKImage shape)
    {
        using var warm = Warm();
        using var light = new SKPaint { ColorFilter = warm };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        return Picture.Draw(painted.Width, painted.Height, c =>
        {
            c.DrawImage(painted, 0, 0, SKSamplingOptions.Default, light);
            c.DrawImage(shape, 0, 0, SKSamplingOptions.Default, within);
        });
    }

    /// <summary>Where one sees the body, with the lines round it.</summary>
    public SKImage Body()
    {
        using var body = figure.Body();
        return body.Grown(2);
    }

    /// <summary>From how light a place is to its colour.</summary>
    SKColorFilter Warm()
    {
        var colors = Enumerable.Range(0, 256).Select(i => At(i / 255f)).ToList();
        var tint = SKColorFilter.CreateTable(
            Table(static (_, i) => (byte)i), Table(static (at, _) => at.Red), Table(static (at, _) => at.Green), Table(static (at, _) => at.Blue));
        return SKColorFilter.CreateCompose(tint,
            SKColorFilter.CreateColorMatrix([.3f, .55f, .15f, 0, 0, .3f, .55f, .15f, 0, 0, .3f, .55f, .15f, 0, 0, 0, 0, 0, 1, 0]));

        byte[] Table(Func<SKColor, int, byte> channel) => [.. colors.Select(channel)];

        SKColor At(float light) => light switch
        {
            < .5f => _line.Mix(_shade, light / .5f),
            < .87f => _shade.Mix(_pale, (light - .5f) / .37f),
            _ => _pale.Mix(Tone.White, MathF.Min(1, (light - .87f) / .08f)),
        };
    }
}
