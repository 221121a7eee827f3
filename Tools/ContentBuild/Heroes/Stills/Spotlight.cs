using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Leads the eye to a hero's face, as the last layer of a painting does: the lamp is brightest there, and what is far below the face and behind it
/// sinks into dusk. The weapon stays as it is.
/// </summary>
static class Spotlight
{
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateShader("""
        uniform shader figure;
        uniform shader close;
        uniform float2 face;
        uniform float scale;
        uniform float deep;
        uniform float dim;
        uniform float2 toward;
        uniform float3 key;
        uniform float3 dusk;

        float pale(float3 p) {
            return dot(p, float3(.3, .55, .15));
        }

        // light that leaves lines dark, and white cloth and skin as they are
        float3 lit(float3 p, float3 light) {
            return p + (1 - p) * light * (p + .03) * (1 - .8 * smoothstep(.45, .85, pale(p)));
        }

        float3 full(float3 p, float by) {
            return mix(float3(pale(p)), p, by);
        }

        half4 main(float2 at) {
            half4 color = figure.eval(at);
            if (color.a < .004) return color;
            float3 p = color.rgb / color.a;
            float2 off = (at - face) / scale;
            float sinks = smoothstep(160, 520, off.y) * (1 - .85 * close.eval(at).g);
            float near = 1 - smoothstep(60, 330, length(off));

            p = lit(p, key * .3 * near * clamp(dot(off, toward) / 260 + .5, 0, 1));
            p = full(p, 1 + .12 * near);
            // warm things turn towards red in it, as yellow would look green
            float warm = smoothstep(.04, .2, p.r - p.b);
            float3 sunk = full(p * mix(mix(float3(1), dusk, .55), float3(1.04, .86, mix(.76, 1, smoothstep(.05, .2, p.b - p.g))), warm) * dim, 1.2);
            // and white ones stay white
            p = mix(p, sunk, deep * sinks * (1 - .35 * smoothstep(.45, .75, pale(p))));
            return half4(half3(clamp(p, 0, 1) * color.a), color.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    /// <param name="close">what <see cref="SculptPainter.Close"/> says, so many times smaller than the figure as <see cref="GloryLight.Coarse"/></param>
    /// <param name="scale">pixels per unit of the head</param>
    public static SKImage On(SKImage figure, SKImage close, GloryLight light, SKPoint face, float scale)
    {
        const int times = GloryLight.Coarse;
        using var small = GloryLight.Small(figure);
        using var nearer = Blurred(close, 4 * scale / times);
        using var sharp = figure.ToShader();
        using var before = Enlarged(nearer);
        var (key, dusk) = (light.Key.ToVector(), light.Dusk.ToVector());
        // both in full colour, for a pale light would lie on the figure like fog
        key *= key;
        dusk /= MathF.Max(dusk.X, MathF.Max(dusk.Y, dusk.Z));
        using var shader = Effect.ToShader(new(Effect)
        {
            ["face"] = new[] { face.X, face.Y }, ["scale"] = scale,
            ["deep"] = (.24f + .16f * light.Depth) * (light.IsDeep ? 1.9f : 1), ["dim"] = light.IsDeep ? .62f : .8f,
            ["toward"] = new[] { light.Toward.X, light.Toward.Y }, ["key"] = new[] { key.X, key.Y, key.Z }, ["dusk"] = new[] { dusk.X, dusk.Y, dusk.Z },
        }, new(Effect) { ["figure"] = sharp, ["close"] = before });
        using var paint = new SKPaint { Shader = shader };
        using var filled = HairLight.Filled(small);
        return Picture.Draw(figure.Width, figure.Height, c =>
        {
            c.ClipRegion(filled);
            c.DrawPaint(paint);
        });

        static SKShader Enlarged(SKImage image) =>
            image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new(SKFilterMode.Linear), SKMatrix.CreateScale(times, times));
    }

    /// <summary>What leaves the picture goes on there.</summary>
    static SKImage Blurred(SKImage image, float by)
    {
        using var blur = SKImageFilter.CreateBlur(by, by, SKShaderTileMode.Clamp);
        using var soft = new SKPaint { ImageFilter = blur };
        return Picture.Draw(image.Width, image.Height, c => c.DrawImage(image, 0, 0, SKSamplingOptions.Default, soft));
    }
}
