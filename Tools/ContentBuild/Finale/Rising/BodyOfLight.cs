using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// A hero whose body has become light: white where it is smooth, and in the hero's own colour where cloth folds. The head is no part of it.
/// </summary>
/// <param name="figure">of a <see cref="StatueOfLight"/></param>
sealed class BodyOfLight(SculptPainter figure, Suit suit)
{
    readonly SKColor _line = suit.Colour.Mix(Tone.Hex("5A2CA0"), .5f), _shade = suit.Colour.Mix(Tone.White, .3f),
        _pale = suit.Colour.Mix(Tone.White, .78f);

    /// <summary>A body that shines takes neither colour nor shade from the place where it is.</summary>
    public static GloryLight Within(GloryLight light) => light with { Key = Tone.White, Dusk = light.Dusk.Mix(Tone.White, .7f), Depth = 0 };

    /// <summary>What of it is light.</summary>
    public SKImage Alone()
    {
        using var painted = figure.Paint();
        using var shape = Body();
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
    SKImage Body()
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
