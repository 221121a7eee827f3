/*
 * Lights the rim of a finished picture with a shader that needs it in two forms: sharp, to find
 * the edge itself, and as a small blurred haze, whose alpha falls off across the outline and so
 * tells which way it faces. Where that direction agrees with the lamp's, a coloured band with a
 * brighter core is laid just inside the edge; where it is opposed, a thinner band in the air's
 * colour. Alpha is handed on unchanged, so the silhouette stays as it was. The haze also picks the
 * tiles on which the shader runs at all.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The strongest light of a place stands behind the hero: it runs along the whole outline, hair and cloth alike, hard and in its own colour. On the other
/// side the air draws a thin cool one.
/// </summary>
static class Backlight
{
    /// <summary>The edge swells where the outline looks at the lamp. Folds and strands break it, as cloth and hair are never smooth.</summary>
    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateShader("""
        uniform shader figure;
        uniform shader haze;
        uniform float2 toward;
        uniform float wide;
        uniform float line;
        uniform float3 key;
        uniform float3 warm;
        uniform float3 air;

        float pale(float4 color) {
            return dot(color.rgb, float3(.3, .5, .2)) / max(color.a, .01);
        }

        float solid(float2 at) {
            return smoothstep(.3, .7, figure.eval(at).a);
        }

        float edge(float2 at, float2 way, float width) {
            float2 next = at + way * (line + width);
            return solid(at + way * line) * (1 - solid(next)) * solid(at - way * width) * smoothstep(.8, .6, haze.eval(next).a);
        }

        half4 main(float2 at) {
            float4 here = figure.eval(at);
            if (here.a <= 0) return half4(here);
            float near = wide * .8;
            float2 away = float2(haze.eval(at - float2(near, 0)).a - haze.eval(at + float2(near, 0)).a,
                haze.eval(at - float2(0, near)).a - haze.eval(at + float2(0, near)).a);
            float far = length(away);
            if (far < .02) return half4(here);
            float looks = dot(away / far, toward);
            float strand = clamp((pale(here) - pale(haze.eval(at))) * 1.2, -.2, .2);
            float3 p = here.rgb / here.a;
            float3 own = p / max(max(p.r, max(p.g, p.b)), .05);
            // towards what stands close before the lamp it runs out in a point
            float covered = max(haze.eval(at + toward * wide * 1.4).a, max(haze.eval(at + toward * wide * 2.4).a, haze.eval(at + toward * wide * 3.6).a));
            float open = smoothstep(.75, .2, covered);
            float swell = smoothstep(.1, .85, looks) * (1 + strand) * open;
            float lit = edge(at, toward, wide * swell);
            float core = edge(at, toward, wide * .55 * swell);
            float cool = edge(at, -toward, wide * .35 * smoothstep(.35, .9, -looks));
            p = mix(p, air * mix(float3(1), own, .4), .55 * cool);
            p = mix(p, 1 - (1 - p) * (1 - warm * .62), lit);
            p = mix(p, key * mix(float3(1), own, .2), .9 * core);
            return half4(half3(p * here.a), here.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    /// <summary>
    /// The shader reads between pixels, and the coarse haze is stretched to full size without
    /// steps.
    /// </summary>
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <param name="scale">pixels per unit of the head</param>
    public static SKImage On(SKImage figure, GloryLight light, float scale)
    {
        using var small = GloryLight.Small(figure);
        // Five units of the head, counted in the haze's coarse pixels.
        var soft = 5 * scale / GloryLight.Coarse;
        using var blur = SKImageFilter.CreateBlur(soft, soft, SKShaderTileMode.Clamp);
        using var hazy = new SKPaint { ImageFilter = blur };
        using var haze = Picture.Draw(small.Width, small.Height, sheet => sheet.DrawImage(small, 0, 0, SKSamplingOptions.Default, hazy));
        using var sharp = figure.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);
        // The matrix enlarges the haze, so that the shader can read it at the same coordinates as
        // the figure.
        using var around = haze.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth, SKMatrix.CreateScale(GloryLight.Coarse, GloryLight.Coarse));
        // The names must match the shader's uniforms. Widths are in full pixels: at scale 2 the
        // band is 24 wide before strands vary it, and starts 3.2 inside the edge, which leaves the
        // outermost rim unlit. The shader takes the product with toward for a cosine, which holds
        // for a direction of length 1.
        using var lit = Effect.ToShader(new(Effect)
        {
            ["toward"] = new[] { light.Toward.X, light.Toward.Y }, ["wide"] = 12 * scale, ["line"] = 1.6f * scale,
            ["key"] = Of(light.Key.Mix(Tone.White, .3f)), ["warm"] = Of(Full(light.Key)), ["air"] = Of(light.Dusk.Mix(Tone.White, .4f)),
        }, new(Effect) { ["figure"] = sharp, ["haze"] = around });
        // Src replaces what is there. The shader returns the whole figure with its alpha, and
        // blending that over the copy below would thicken half-transparent edges.
        using var paint = new SKPaint { Shader = lit, BlendMode = SKBlendMode.Src };
        return Picture.Draw(figure.Width, figure.Height, c =>
        {
            // Tiles cover only the surroundings of the outline; everywhere else this plain copy is
            // what remains.
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            foreach (var tile in Borders(haze)) c.DrawRect(tile, paint);
        });
    }

    /// <summary>The squares of the whole picture through which an outline runs. Elsewhere nothing has to be worked out.</summary>
    static IEnumerable<SKRect> Borders(SKImage haze)
    {
        // In pixels of the haze. The margin also catches a tile that an outline only passes close
        // by, since light reaches inwards from the edge.
        const int size = 16, around = 4;
        // Held until the enumeration ends, so the haze must live as long as that.
        using var pixels = haze.PeekPixels();
        for (var y = 0; y < haze.Height; y += size)
            for (var x = 0; x < haze.Width; x += size)
                if (IsMixed(SKRectI.Create(x - around, y - around, size + 2 * around, size + 2 * around)))
                    yield return SKRect.Create(x * GloryLight.Coarse, y * GloryLight.Coarse, size * GloryLight.Coarse, size * GloryLight.Coarse);

        bool IsMixed(SKRectI room)
        {
            // Tiles at the border reach outside with their margin: the first one spans -4 to 20
            // and is cut to 0 to 20.
            room.Intersect(SKRectI.Create(haze.Width, haze.Height));
            // Starts the wrong way round, so that the first pixel sets both.
            var (least, most) = (255, 0);
            // The top byte of each pixel is its alpha, and rows are taken to follow each other
            // without padding.
            for (var y = room.Top; y < room.Bottom; y++)
                foreach (var pixel in pixels.GetPixelSpan<uint>().Slice(y * haze.Width + room.Left, room.Width))
                    (least, most) = (Math.Min(least, (int)(pixel >> 24)), Math.Max(most, (int)(pixel >> 24)));
            // A tile that is solid throughout has a least of 255, an empty one a most of 0, and
            // both are skipped. The limits leave some slack for nearly solid and nearly empty
            // ones.
            return least < 250 && most > 5;
        }
    }

    /// <summary>Where light fades it shows its colour.</summary>
    static SKColor Full(SKColor light)
    {
        // Only the hue is kept; saturation and lightness are fixed, so a pale lamp still gives a
        // strong colour.
        light.ToHsl(out var hue, out _, out _);
        return SKColor.FromHsl(hue, 100, 62);
    }

    /// <summary>
    /// Alpha is dropped, as the shader's colours have three components from 0 to 1.
    /// </summary>
    static float[] Of(SKColor color) => [color.Red / 255f, color.Green / 255f, color.Blue / 255f];
}
