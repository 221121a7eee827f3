using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Models each area between two lines of a drawing as if it were thickest in its middle, as a painter's broad brush does.</summary>
static class Roundness
{
    /// <summary>How thick the drawing is at a place: nothing beside it and on its lines, which are far darker than what surrounds them.</summary>
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateShader("""
        uniform shader drawing;
        uniform shader around;

        half4 main(float2 at) {
            half4 here = drawing.eval(at);
            half4 mean = around.eval(at);
            half light = dot(here.rgb, half3(.3, .5, .2)) / max(here.a, .01) + .03;
            half usual = dot(mean.rgb, half3(.3, .5, .2)) / max(mean.a, .01) + .03;
            return half4(here.a * smoothstep(.5, .95, light / usual));
        }
        """, out var errors) ?? throw new ContentException(errors);

    static readonly byte[] _full = [.. Enumerable.Repeat((byte)255, 256)];

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <param name="small">the drawing, so many times smaller</param>
    /// <param name="soft">how far an area curves in from its lines, in pixels of the small drawing</param>
    public static void Draw(SKCanvas c, SKImage small, int times, GloryLight light, float soft)
    {
        using var blur = SKImageFilter.CreateBlur(soft * 1.2f, soft * 1.2f);
        using var hazy = new SKPaint { ImageFilter = blur };
        using var around = Picture.Draw(small.Width, small.Height, sheet => sheet.DrawImage(small, 0, 0, SKSamplingOptions.Default, hazy));
        using var drawing = small.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);
        using var mean = around.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);
        using var thick = Effect.ToShader(new SKRuntimeEffectUniforms(Effect), new(Effect) { ["drawing"] = drawing, ["around"] = mean });
        using var thickness = new SKPaint { Shader = thick };
        using var bevel = SKImageFilter.CreateBlur(soft, soft);
        using var lamp = SKImageFilter.CreateDistantLitDiffuse(new(light.Toward.X, light.Toward.Y, 1), Tone.White, soft * 1.3f, 1, bevel);
        using var lit = new SKPaint { ImageFilter = lamp };
        using var relief = Picture.Draw(small.Width, small.Height, sheet =>
        {
            sheet.SaveLayer(lit);
            sheet.DrawPaint(thickness);
            sheet.Restore();
        });
        c.Layer(SKBlendMode.SoftLight, () =>
        {
            using var tone = SKColorFilter.CreateTable(_full, Ramp(light.Dusk.Red, light.Key.Red), Ramp(light.Dusk.Green, light.Key.Green),
                Ramp(light.Dusk.Blue, light.Key.Blue));
            using var paint = new SKPaint { ColorFilter = tone };
            c.DrawImage(relief, SKRect.Create(small.Width * times, small.Height * times), new SKSamplingOptions(SKCubicResampler.Mitchell), paint);
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            c.DrawImage(small, SKRect.Create(small.Width * times, small.Height * times), Smooth, within);
        });
    }

    /// <summary>From the air's colour over the gray that changes nothing, for what faces the viewer, to the lamp's colour.</summary>
    static byte[] Ramp(byte dusk, byte key)
    {
        const float flat = 180, gray = 128;
        var (low, high) = (gray * .35f + dusk * .3f, gray * .3f + key * .7f);
        return [.. Enumerable.Range(0, 256).Select(i => (byte)(i < flat ? gray + (low - gray) * MathF.Min(1, (flat - i) / 80)
            : gray + (high - gray) * (i - flat) / (255 - flat)))];
    }
}
