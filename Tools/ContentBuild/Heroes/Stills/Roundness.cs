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
            half light = dot(here.rgb, half3(.3, .5, .2)) / max(here.a, .01) + .1;
            half usual = dot(mean.rgb, half3(.3, .5, .2)) / max(mean.a, .01) + .1;
            return half4(here.a * smoothstep(.5, .95, light / usual));
        }
        """, out var errors) ?? throw new ContentException(errors);

    static readonly byte[] _full = [.. Enumerable.Repeat((byte)255, 256)];

    /// <summary>How light the relief is where it faces the viewer.</summary>
    const float Flat = 180;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <param name="small">the drawing, as <see cref="GloryLight.Around"/> gives it</param>
    /// <param name="scale">pixels per unit of the figure</param>
    public static void Draw(SKCanvas c, SKImage small, GloryLight light, float scale)
    {
        const int times = GloryLight.Coarse;
        // so far an area curves in from its lines
        var soft = 15 * scale / times;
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
        Tint(SKBlendMode.SoftLight, Ramp);
        // dark cloth shows its form only where it shines
        Tint(SKBlendMode.Screen, Sheen);

        void Tint(SKBlendMode mode, Func<byte, byte, byte[]> ramp)
        {
            using var tone = SKColorFilter.CreateTable(_full, ramp(light.Dusk.Red, light.Key.Red), ramp(light.Dusk.Green, light.Key.Green),
                ramp(light.Dusk.Blue, light.Key.Blue));
            using var toned = new SKPaint { ColorFilter = tone };
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            using var tint = Picture.Draw(small.Width, small.Height, sheet =>
            {
                sheet.DrawImage(relief, 0, 0, SKSamplingOptions.Default, toned);
                sheet.DrawImage(small, 0, 0, SKSamplingOptions.Default, within);
            });
            using var how = new SKPaint { BlendMode = mode };
            c.DrawImage(tint, SKRect.Create(small.Width * times, small.Height * times), Smooth, how);
        }
    }

    /// <summary>From the air's colour over the gray that changes nothing, for what faces the viewer, to the lamp's colour.</summary>
    static byte[] Ramp(byte dusk, byte key)
    {
        const float gray = 128;
        var (low, high) = (gray * .35f + dusk * .3f, gray * .3f + key * .7f);
        return [.. Enumerable.Range(0, 256).Select(i => (byte)(i < Flat ? gray + (low - gray) * MathF.Min(1, (Flat - i) / 80)
            : gray + (high - gray) * (i - Flat) / (255 - Flat)))];
    }

    static byte[] Sheen(byte dusk, byte key) =>
        [.. Enumerable.Range(0, 256).Select(i => (byte)((dusk * .38f + key * .05f) * MathF.Max(0, i - Flat) / (255 - Flat)))];
}
