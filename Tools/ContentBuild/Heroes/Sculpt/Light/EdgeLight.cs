using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The strongest light of a place stands behind the hero, and runs along the outline in strokes of a brush: each begins and ends in a point, and is widest
/// where the outline looks at the lamp.
/// </summary>
/// <param name="scale">pixels per unit of the head</param>
/// <param name="covers">how near, in units of the head, something has to be to keep the light away</param>
/// <param name="isGreat">one even band of light, which lifts the hero off the ground; that of a smaller lamp fades inwards in a few steps</param>
sealed class EdgeLight(GloryLight light, SKPoint face, float scale, float covers, bool isGreat)
{
    const int Coarse = 2;

    /// <summary>In units of the head: the line that stays outside, the widest and the narrowest light, and the shortest stroke.</summary>
    const float Line = 1.5f, Widest = 8, Least = .5f, Shortest = 24;

    /// <summary>How far each step reaches inwards, how much of its own colour the figure keeps there, and how much of the lamp's it takes.</summary>
    static readonly (float Width, float Own, float Lamp)[] _great = [(1, .34f, .88f)], _small = [(1, 1, .2f), (.72f, .4f, .85f)];

    /// <summary>What is pale already, as skin is, turns to the lamp's colour, and never burns to white.</summary>
    static readonly SKRuntimeEffect Lit = SKRuntimeEffect.CreateColorFilter("""
        uniform half own;
        uniform half3 lamp;
        uniform half3 key;

        half4 main(half4 color) {
            half pale = dot(color.rgb, half3(.3, .55, .15));
            half3 tinted = mix(color.rgb, key, .3) * 1.04;
            return half4(clamp(mix(color.rgb * own + lamp, tinted, smoothstep(.35, .65, pale)), 0, 1), 1) * color.a;
        }
        """, out var errors) ?? throw new ContentException(errors);

    /// <param name="shape">what of the figure has an outline</param>
    /// <param name="cover">what else keeps light away from it</param>
    public SKImage On(SKImage figure, SKImage shape, SKImage? cover = null)
    {
        var field = Solid(shape, out var wide);
        List<Stroke> strokes = [];
        var covered = cover == null ? field : [.. field.Zip(Solid(cover, out _), MathF.Max)];
        foreach (var outline in Contour.Loops(field, wide)) Add(strokes, outline, at => Holds(covered, wide, at));
        using var drawn = figure.ToShader();
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f * scale);
        using var glow = new SKPaint { IsAntialias = true, Color = light.Key.Fade(.3f), MaskFilter = soft, BlendMode = SKBlendMode.SrcATop };
        return Picture.Draw(figure.Width, figure.Height, c =>
        {
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
            foreach (var (width, own, lamp) in isGreat ? _great : _small)
            {
                using var path = Path(strokes, width);
                if (isGreat) c.DrawPath(path, glow);
                using var lift = isGreat ? Lift(light.Key.Mix(Tone.White, .12f).ToVector() * lamp, own) : Softly(own, lamp);
                using var lit = new SKPaint { IsAntialias = true, Shader = drawn, ColorFilter = lift, BlendMode = SKBlendMode.SrcATop };
                c.DrawPath(path, lit);
            }
        });
    }

    sealed record Stroke(SKPoint[] Outside, SKPoint[] Inwards);

    static SKPath Path(List<Stroke> strokes, float width)
    {
        using var path = new SKPathBuilder();
        foreach (var (outside, inwards) in strokes)
            path.AddPoly([.. outside, .. outside.Zip(inwards, (at, way) => at + way.Times(width)).Reverse()], true);
        return path.Detach();
    }

    static SKColorFilter Lift(Vector3 by, float own) =>
        SKColorFilter.CreateColorMatrix([own, 0, 0, 0, by.X, 0, own, 0, 0, by.Y, 0, 0, own, 0, by.Z, 0, 0, 0, 1, 0]);

    SKColorFilter Softly(float own, float lamp)
    {
        var (key, by) = (light.Key.ToVector(), light.Key.Mix(Tone.White, .12f).ToVector() * lamp);
        return Lit.ToColorFilter(new(Lit) { ["own"] = own, ["lamp"] = new[] { by.X, by.Y, by.Z }, ["key"] = new[] { key.X, key.Y, key.Z } });
    }

    static float[] Solid(SKImage shape, out int wide)
    {
        using var small = Picture.Draw(shape.Width / Coarse, shape.Height / Coarse,
            c => c.DrawImage(shape, SKRect.Create(shape.Width / Coarse, shape.Height / Coarse), new SKSamplingOptions(SKFilterMode.Linear)));
        using var pixels = small.PeekPixels();
        var field = new float[small.Width * small.Height];
        var span = pixels.GetPixelSpan<uint>();
        wide = small.Width;
        // what leaves the picture ends at its border, so that each outline is closed
        for (var y = 1; y < small.Height - 1; y++)
            for (var x = 1; x < wide - 1; x++) field[y * wide + x] = (span[y * wide + x] >> 24) / 255f;
        return field;
    }

    /// <summary>Beyond the picture the figure goes on.</summary>
    static bool Holds(float[] field, int wide, SKPoint at)
    {
        var (x, y) = ((int)(at.X / Coarse), (int)(at.Y / Coarse));
        return x < 1 || y < 1 || x >= wide - 1 || y >= field.Length / wide - 1 || field[y * wide + x] > .5f;
    }

    void Add(List<Stroke> strokes, List<SKPoint> outline, Func<SKPoint, bool> holds)
    {
        var count = outline.Count;
        if (count * Coarse < Shortest * scale) return;
        var points = Smooth([.. outline.Select(at => (at + new SKPoint(.5f, .5f)).Times(Coarse))], 1);
        // to the outside, on the whole rather than at each tooth
        var ways = Smooth([.. points.Select((_, i) => Outward(points, i))], Math.Max(1, (int)(2.5f * scale / Coarse)));
        var widths = Smooth([.. points.Select((at, i) => new SKPoint(Width(at, ways[i].Unit(), holds) * Swell(i), 0))], Math.Max(1, (int)(5 * scale / Coarse)));
        var start = Array.FindIndex(widths, width => width.X < Least * scale);
        if (start < 0) return;
        for (int from = start, to; from < start + count; from = to)
        {
            for (to = from + 1; to < start + count && widths[to % count].X >= Least * scale;) to++;
            if ((to - from) * Coarse >= Shortest * scale) strokes.Add(Between(from, to));
        }

        // where one thing lies before another the outline has a notch, and no light comes there; a bulge catches most of it
        float Swell(int i) => (1 - Vectors.Step(.25f, .6f, Turn(i, 5))) * (.6f + .75f * Vectors.Step(.08f, .7f, -Turn(i, 16)));

        // how much the outline turns inwards round there
        float Turn(int i, float far)
        {
            var reach = Math.Max(1, (int)(far * scale / Coarse)) % count;
            var (a, b) = (ways[(i + count - reach) % count].Unit(), ways[(i + reach) % count].Unit());
            return a.Y * b.X - a.X * b.Y;
        }

        Stroke Between(int from, int to)
        {
            var taper = MathF.Min((to - from) * .5f, 60 * scale / Coarse);
            // a short one as wide as others would be a patch
            var most = (to - from) * Coarse * (isGreat ? 1 : .07f);
            var (outside, inwards) = (new SKPoint[to - from], new SKPoint[to - from]);
            for (var i = from; i < to; i++)
            {
                var (at, inward) = (points[i % count], ways[i % count].Unit().Times(-1));
                var width = MathF.Min(most, widths[i % count].X) * MathF.Sin(MathF.PI / 2 * MathF.Min(1, MathF.Min(i - from, to - 1 - i) / taper));
                (outside[i - from], inwards[i - from]) = (at + inward.Times(Line * scale), inward.Times(width));
            }
            return new(outside, inwards);
        }
    }

    static SKPoint Outward(SKPoint[] points, int i)
    {
        var way = points[(i + 1) % points.Length] - points[(i + points.Length - 1) % points.Length];
        return new SKPoint(way.Y, -way.X).Unit();
    }

    /// <param name="way">to where the outline looks</param>
    float Width(SKPoint at, SKPoint way, Func<SKPoint, bool> holds)
    {
        var looks = Vectors.Step(.1f, 1, way.X * light.Toward.X + way.Y * light.Toward.Y);
        var far = SKPoint.Distance(at, face) / scale;
        // the further from the face, the thinner
        var width = Widest * light.Rim * looks * (1 - .7f * Vectors.Step(150, 800, far));
        if (light.IsNear) width *= Vectors.Step(-60, 60, (at.X - face.X) * MathF.Sign(light.Toward.X) / scale);
        if (width < Least) return 0;
        // a strand or a finger would be all light
        width = MathF.Min(width, .32f * Free(at - way.Times(2 * scale), way.Times(-1), 30, inside => !holds(inside)));
        // it runs out towards whatever covers it
        return scale * width * Vectors.Step(6, covers, Free(at + way.Times(3 * scale), light.Toward, covers, holds));
    }

    /// <summary>How far one comes, in units of the head.</summary>
    float Free(SKPoint from, SKPoint way, float most, Func<SKPoint, bool> ends)
    {
        const float step = 2;
        for (var far = 0f; far < most; far += step)
            if (ends(from + way.Times(far * scale))) return far;
        return most;
    }

    /// <summary>Each becomes the middle of its neighbours, twice.</summary>
    static SKPoint[] Smooth(SKPoint[] values, int reach)
    {
        for (var pass = 0; pass < 2; pass++)
        {
            var (old, count) = (values, values.Length);
            var sum = default(SKPoint);
            for (var i = -reach; i <= reach; i++) sum += old[(i % count + count) % count];
            values = new SKPoint[count];
            for (var i = 0; i < count; i++)
            {
                values[i] = sum.Times(1f / (2 * reach + 1));
                sum += old[(i + reach + 1) % count] - old[((i - reach) % count + count) % count];
            }
        }
        return values;
    }
}
