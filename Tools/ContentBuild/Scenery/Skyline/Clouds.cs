using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Scenery.Skyline;

static class Clouds
{
    /// <summary>Tall clouds that stand behind the houses.</summary>
    public static void Bank(SKCanvas c, Air air, Random r, float y)
    {
        foreach (var (x, w) in new[] { (50f, 560f), (400f, 300f), (1210f, 600f), (900f, 320f) })
            Heaped(c, air, new(x, y + 60), w, w * .62f, .3f, r);
    }

    /// <summary>A few small ones that drift above.</summary>
    public static void Drift(SKCanvas c, Air air, Random r, float ground)
    {
        for (var i = 0; i < 5; i++)
        {
            float x = r.Next(-60, 1340), w = 150 + r.Next(190);
            Heaped(c, air, new(x, 60 + i * ground * .1f), w, w * .25f, .05f, r);
        }
    }

    /// <param name="foot">its middle</param>
    /// <param name="haze">how much of the sky lies before it</param>
    static void Heaped(SKCanvas c, Air air, SKPoint foot, float w, float h, float haze, Random r)
    {
        var rim = (int)(w * .12f);
        var heap = new Heap((int)w + 2 * rim, (int)(h * 1.25f) + rim);
        var floor = heap.Height - rim * .5f;
        for (var i = 0; i < 9; i++)
        {
            var t = i / 4f - 1;
            var top = h * (1 - t * t) * (.55f + r.NextSingle() * .4f);
            var size = (h * .2f + w * .05f + r.NextSingle() * w * .05f) * (1 - .4f * t * t);
            for (var up = top; up > -size; up -= size * 1.1f) Grow(heap, heap.Width / 2f + t * w * .42f, floor - up, r.NextSingle() * size, size, r, 2);
        }
        var way = Vector2.Normalize(new Vector2(air.Sun.X - foot.X, air.Sun.Y - foot.Y + h * .5f) + new Vector2(.01f));
        var lit = heap.Lit(Vector3.Normalize(new(way.X * .8f, way.Y * .8f - .35f, .42f)), 2);
        using var cloud = Picture(heap, i => Tint(air, lit[i], i / heap.Width / (float)heap.Height, haze), floor);
        c.DrawImage(cloud, foot.X - heap.Width / 2f, foot.Y - floor, new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    /// <summary>Smaller balls bud from the upper side of a large one.</summary>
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

    static SKColor Tint(Air air, float lit, float down, float haze)
    {
        var body = air.CloudShade.Mix(air.Cloud, .25f + .35f * Step(-.2f, .15f, lit));
        return body.Mix(air.Cloud, Step(.25f, .5f, lit) * .8f).Mix(air.Glow, Step(.62f, .85f, lit) * .6f).Mix(air.Sky[^2], haze + .4f * down * down);
    }

    static float Step(float from, float to, float x)
    {
        var t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>It has no border below, where the haze begins.</summary>
    static SKImage Picture(Heap heap, Func<int, SKColor> tint, float floor)
    {
        var info = new SKImageInfo(heap.Width, heap.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var pixels = new byte[info.BytesSize];
        for (var i = 0; i < pixels.Length / 4; i++)
        {
            var (y, x) = Math.DivRem(i, heap.Width);
            var color = tint(i);
            (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2]) = (color.Red, color.Green, color.Blue);
            pixels[i * 4 + 3] = (byte)(255 * heap.Cover(x, y) * Step(floor, floor * .72f, y));
        }
        return SKImage.FromPixelCopy(info, pixels);
    }
}
