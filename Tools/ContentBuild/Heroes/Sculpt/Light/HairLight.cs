using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The lamp on a head of hair, in clean shapes: where the skull turns away lies one shade, where it faces the lamp one light. Both end along the locks,
/// as each strand that is painted darker or lighter moves their border.
/// </summary>
/// <param name="middle">of the skull, on the picture</param>
/// <param name="scale">pixels per unit of the head</param>
sealed class HairLight(GloryLight light, HairLook look, SKPoint middle, float scale)
{
    const float Skull = 150;

    static readonly SKRuntimeEffect Effect = SKRuntimeEffect.CreateShader("""
        uniform shader drawing;
        uniform shader around;
        uniform float2 middle;
        uniform float radius;
        uniform float3 lamp;
        uniform float3 bright;
        uniform float3 dusk;
        uniform float3 own;
        uniform float3 natural;
        uniform float3 dyed;
        uniform float3 dyedBright;
        uniform float3 dyedOwn;
        uniform float turn;
        uniform float depth;
        uniform float3 key;
        uniform float hue;
        uniform float silver;

        half4 main(float2 at) {
            half4 here = drawing.eval(at);
            if (here.a <= 0) return here;
            half4 mean = around.eval(at);
            float3 p = here.rgb / here.a;
            float pale = dot(p, float3(.3, .5, .2));
            float usual = dot(float3(mean.rgb), float3(.3, .5, .2)) / max(mean.a, .01);
            float strand = clamp((pale - usual) / (usual + .12), -.6, .6);
            float2 way = (at - middle) / radius;
            float far = length(way);
            float3 faces = far < .96 ? float3(way, sqrt(1 - far * far)) : float3(way / far * .96, .28);
            float lit = dot(faces, lamp) + turn;
            float shade = 1 - smoothstep(-.03, .03, lit + .9 * strand - .1);
            float deep = 1 - smoothstep(-.03, .03, lit + .7 * strand + .34);
            float gleam = smoothstep(-.03, .03, lit + 1.5 * strand - .93);
            float3 other = dyed - natural;
            float dye = clamp(dot(p / (p.r + p.g + p.b + .01) - natural, other) / (dot(other, other) + .0001), 0, 1);
            float3 dim = p * mix(mix(own, dyedOwn, dye), float3(1), .2) * (dusk * .35 + .74);
            p = mix(p, dim, shade * (.45 + .55 * depth));
            p = mix(p, dim * (dusk * .35 + .5), depth * deep);
            gleam *= 1 - .75 * smoothstep(.8, 1, far);
            p = mix(p, mix(p * 1.25, mix(bright, dyedBright, dye), .5), .48 * gleam);
            // what gleams takes the colour of the lamp; silver hair keeps its own but for the border
            float most = max(p.r, max(p.g, p.b));
            float full = (most - min(p.r, min(p.g, p.b))) / max(most, .01);
            float white = (1 - smoothstep(.15, .6, full)) * smoothstep(.45, .8, most);
            p = mix(p, mix(key, float3(1), .4) * most, hue * white * (1 - shade) * smoothstep(-.2, .8, lit)
                * mix(1, smoothstep(.8, 1.05, far), silver));
            return half4(half3(clamp(p, 0, 1) * here.a), here.a);
        }
        """, out var errors) ?? throw new ContentException(errors);

    readonly Shades _tone = Shades.Hair(look.Color), _dyed = Shades.Hair(look.Dye ?? look.Color);

    /// <summary>Fair hair is never dark, from 0 to 1.</summary>
    float Fair => Vectors.Step(.4f, .7f, Vector3.Dot(look.Color.ToVector(), new(.3f, .5f, .2f)));

    /// <summary>Hair without a colour of its own, from 0 to 1.</summary>
    float Silver => look.Color.ToVector() is var own && MathF.Max(own.X, MathF.Max(own.Y, own.Z)) is var most
        ? Vectors.Step(.6f, .72f, MathF.Min(own.X, MathF.Min(own.Y, own.Z)) / MathF.Max(most, .01f)) : 0;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <param name="isBehind">it hangs behind the body, and gets less light</param>
    public void Draw(SKCanvas c, SKImage hair, bool isBehind) => GloryLight.Around(c, hair, 0, small =>
    {
        var soft = 16 * scale / GloryLight.Coarse;
        using var blur = SKImageFilter.CreateBlur(soft, soft);
        using var hazy = new SKPaint { ImageFilter = blur };
        using var around = Picture.Draw(small.Width, small.Height, sheet => sheet.DrawImage(small, 0, 0, SKSamplingOptions.Default, hazy));
        using var drawing = hair.ToShader();
        using var mean = around.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth, SKMatrix.CreateScale(GloryLight.Coarse, GloryLight.Coarse));
        var lamp = new Vector3(light.Toward.X, light.Toward.Y, .62f).Unit();
        using var lit = Effect.ToShader(new(Effect)
        {
            ["middle"] = new[] { middle.X, middle.Y }, ["radius"] = Skull * scale, ["lamp"] = Of(lamp), ["turn"] = isBehind ? -.12f : 0,
            ["depth"] = 1 - .75f * Fair, ["dusk"] = Of(light.Dusk.ToVector()), ["key"] = Of(light.Key.ToVector()), ["hue"] = light.Hue, ["silver"] = Silver,
            ["bright"] = Bright(_tone), ["own"] = Own(_tone), ["natural"] = Hue(_tone),
            ["dyedBright"] = Bright(_dyed), ["dyedOwn"] = Own(_dyed), ["dyed"] = Hue(_dyed),
        }, new(Effect) { ["drawing"] = drawing, ["around"] = mean });
        using var paint = new SKPaint { Shader = lit };
        using var locks = Filled(small);
        c.Save();
        c.ClipRegion(locks);
        c.DrawPaint(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            Lighting.Rim(c, hair, light.Toward.Times(-scale), 6, _tone.Light.Mix(light.Key.Mix(Tone.White, .2f), .4f).Fade(.9f), 1.2f, SKBlendMode.SrcOver);
            // none comes between the locks that lie on the face
            c.Wash(SKBlendMode.DstIn, middle, 205 * scale, Tone.White.Fade(0), Tone.White.Fade(0), Tone.White.Fade(0), Tone.White, Tone.White);
            // nor where they fall on the chest
            if (!isBehind) c.Wash(SKBlendMode.DstIn, middle + new SKPoint(0, 90 * scale), middle + new SKPoint(0, 150 * scale), Tone.White, Tone.White.Fade(0));
        });
        c.Restore();
    });

    /// <summary>About where there is anything, as most of the room round a head or a figure is empty.</summary>
    /// <param name="small">the picture's copy</param>
    public static SKRegion Filled(SKImage small)
    {
        const int cell = 8, size = cell * GloryLight.Coarse;
        using var pixels = small.PeekPixels();
        var filled = new List<SKRectI>();
        for (var y = 0; y < small.Height; y += cell)
            for (var x = 0; x < small.Width; x += cell)
                if (Holds(x, y)) filled.Add(SKRectI.Create(x * GloryLight.Coarse, y * GloryLight.Coarse, size, size));
        var region = new SKRegion();
        region.SetRects([.. filled]);
        return region;

        // with the pixels beside it, from which soft edges come
        bool Holds(int x, int y)
        {
            var (left, right) = (Math.Max(0, x - 1), Math.Min(small.Width, x + cell + 1));
            for (var row = Math.Max(0, y - 1); row < Math.Min(small.Height, y + cell + 1); row++)
                if (pixels.GetPixelSpan<uint>(0, row)[left..right].ContainsAnyExcept(0u)) return true;
            return false;
        }
    }

    float[] Bright(Shades tone) => Of(tone.Light.Mix(light.Key, .12f).ToVector());

    static float[] Own(Shades tone) => Of(tone.Shade.ToVector() / (tone.Base.ToVector() + new Vector3(.035f)));

    /// <summary>By which dyed hair is told from the other, however light it is.</summary>
    static float[] Hue(Shades tone) => Of(tone.Base.ToVector() / (Vector3.Dot(tone.Base.ToVector(), Vector3.One) + .01f));

    static float[] Of(Vector3 values) => [values.X, values.Y, values.Z];
}
