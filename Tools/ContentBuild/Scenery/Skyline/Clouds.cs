/*
 * Builds clouds as heaps of round heads and hands each heap to Cumulus, which paints it. Bank sets
 * four at fixed places and Drift scatters five by chance; both go through Heaped. All chance comes
 * from the caller's Random, so the order of the calls decides the picture.
 */
using System.Numerics;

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
        List<(float X, float Y, float Radius)> heads = [];
        // Nine columns run from t = -1 to 1. At the ends top is 0, yet up starts above -size, so
        // each still gets one head.
        for (var i = 0; i < 9; i++)
        {
            var t = i / 4f - 1;
            var top = h * (1 - t * t) * (.55f + r.NextSingle() * .4f);
            var size = (h * .2f + w * .05f + r.NextSingle() * w * .05f) * (1 - .4f * t * t);
            for (var up = top; up > -size; up -= size * 1.1f) heads.Add((foot.X + t * w * .42f, foot.Y - up, size));
        }
        var sun = Vector2.Normalize(new(air.Sun.X - foot.X, air.Sun.Y - foot.Y + h * .5f));
        // From shade to light, one tone more than the three borders over which Cumulus blends
        // them.
        SKColor[] tones = [air.CloudShade.Mix(air.Cloud, .25f), air.CloudShade.Mix(air.Cloud, .6f), air.Cloud, air.Cloud.Mix(air.Glow, .6f)];
        new Cumulus([.. tones.Select(tone => tone.Mix(air.Sky[^2], haze))], new(sun.X * .8f, sun.Y * .8f - .35f, .42f))
        {
            Grain = 1.4f, Haze = air.Sky[^2].Fade(.4f),
        }.Draw(c, r, [.. heads]);
    }
}
