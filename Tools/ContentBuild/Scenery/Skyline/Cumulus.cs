using System.Numerics;

namespace Pelso.ContentBuild.Scenery.Skyline;

/// <summary>Paints clouds: large heads, from whose upper sides smaller ones bud, all in one light.</summary>
/// <param name="tones">from the shade to the brightest light</param>
/// <param name="lamp">to where it is, y downwards and z towards us</param>
sealed class Cumulus(SKColor[] tones, Vector3 lamp)
{
    const int Shades = 255;
    const float Darkest = -.2f;

    static readonly (float From, float To)[] _borders = [(Darkest, .15f), (.25f, .5f), (.62f, .85f)];

    /// <summary>Units of the picture for each pixel of the cloud.</summary>
    public float Grain { get; init; } = 1;

    /// <summary>What lies before its lower side.</summary>
    public SKColor Haze { get; init; }

    /// <summary>Share of its height in which it ends below; the haze begins there.</summary>
    public float Ends { get; init; } = .28f;

    public void Draw(SKCanvas c, Random r, params (float X, float Y, float Radius)[] heads)
    {
        const float buds = 1.5f;
        var (left, top) = (heads.Min(head => head.X - head.Radius * buds), heads.Min(head => head.Y - head.Radius * buds));
        var (right, foot) = (heads.Max(head => head.X + head.Radius * buds), heads.Max(head => head.Y + head.Radius));
        var clip = c.LocalClipBounds;
        (left, top, right, foot) = (MathF.Max(left, clip.Left), MathF.Max(top, clip.Top), MathF.Min(right, clip.Right), MathF.Min(foot, clip.Bottom));
        if (left >= right || top >= foot) return;
        var heap = new Heap((int)((right - left) / Grain) + 1, (int)((foot - top) / Grain) + 1);
        foreach (var (x, y, radius) in heads) Grow(heap, (x - left) / Grain, (y - top) / Grain, r.NextSingle() * radius / Grain, radius / Grain, r, 2);
        using var cloud = Tinted(heap, (int)(heads.Average(head => head.Radius) * .55f / Grain) + 2);
        c.DrawImage(cloud, SKRect.Create(left, top, heap.Width * Grain, heap.Height * Grain), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    static void Grow(Heap heap, float x, float y, float z, float size, Random r, int further)
    {
        heap.Add(x, y, z, size);
        if (further == 0 || size < 5) return;
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(-MathF.PI * (i + r.NextSingle()) / 7);
            var far = size * (.55f + .4f * r.NextSingle());
            Grow(heap, x + cos * far, y + sin * far * .9f, z + size * .3f * r.NextSingle(), size * (.3f + .2f * r.NextSingle()), r, further - 1);
        }
    }

    /// <param name="broad">how far the light is the same for small heads and large ones</param>
    SKImage Tinted(Heap heap, int broad)
    {
        var info = new SKImageInfo(heap.Width, heap.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var (pixels, toward) = (new byte[info.BytesSize], Vector3.Normalize(lamp));
        var (lit, masses, shades) = (heap.Lit(toward, 2), heap.Lit(toward, broad), Enumerable.Range(0, Shades + 1).Select(Shade).ToArray());
        for (var i = 0; i < lit.Length; i++)
        {
            var (y, x) = Math.DivRem(i, heap.Width);
            if (heap.Cover(x, y) == 0) continue;
            var down = y / (float)heap.Height;
            var light = Math.Clamp((.42f * lit[i] + .62f * masses[i] - Darkest) / (1 - Darkest), 0, 1);
            var color = shades[(int)(light * Shades)].Mix(Haze.WithAlpha(255), Haze.Alpha / 255f * down * down);
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2]) = (color.Red, color.Green, color.Blue);
            pixels[i * 4 + 3] = (byte)(255 * heap.Cover(x, y) * (Ends > 0 ? Step(1, 1 - Ends, down) : 1));
        }
        return SKImage.FromPixelCopy(info, pixels);
    }

    /// <param name="light">of as many as there are shades</param>
    SKColor Shade(int light)
    {
        var color = tones[0];
        foreach (var (tone, (from, to)) in _borders.Index()) color = color.Mix(tones[tone + 1], Step(from, to, Darkest + (1 - Darkest) * light / Shades));
        return color;
    }

    static float Step(float from, float to, float x)
    {
        var t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
