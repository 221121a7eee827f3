using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Skyline;

static class Clouds
{
    /// <summary>Tall clouds that stand behind the houses.</summary>
    public static void Bank(SKCanvas c, Air air, Random r, float y)
    {
        foreach (var (x, w) in new[] { (50f, 560f), (400f, 300f), (1210f, 600f), (900f, 320f) })
            Puffs(c, x, y + 60, w, w * .62f, air.Cloud.Mix(air.Sky[^2], .28f), air.CloudShade.Mix(air.Sky[^2], .35f), r, 11);
    }

    /// <summary>A few small ones that drift above.</summary>
    public static void Drift(SKCanvas c, Air air, Random r, float ground)
    {
        for (var i = 0; i < 5; i++)
        {
            float x = r.Next(-60, 1340), w = 150 + r.Next(190);
            Puffs(c, x, 60 + i * ground * .1f, w, w * .25f, air.Cloud.Fade(.95f), air.CloudShade, r, 6);
        }
    }

    /// <summary>Joined discs with a flat, slightly slanted foot; the lit part ends above it in a row of discs of its own.</summary>
    static void Puffs(SKCanvas c, float x, float y, float w, float h, SKColor light, SKColor shade, Random r, int count)
    {
        using var whole = new SKPathBuilder();
        using var lit = new SKPathBuilder();
        var centres = new List<SKPoint>();
        var lower = new List<SKPoint>();
        for (var i = 0; i < count; i++)
        {
            float t = i / (count - 1f) * 2 - 1, top = h * (1 - t * t) * (.7f + (float)r.NextDouble() * .3f);
            float size = (h * .2f + w * .055f + (float)r.NextDouble() * w * .05f) * (1 - .35f * t * t), floor = h * .1f + size * .95f;
            var p = P(x + t * w * .42f, y - top);
            centres.Add(p);
            whole.AddCircle(p.X, p.Y, size);
            lit.AddCircle(p.X - size * .1f, p.Y - size * .1f, size);
            lower.Insert(0, P(p.X, Math.Max(p.Y, y - floor)));
            lit.AddCircle(lower[0].X, lower[0].Y, size * .85f);
        }
        // what lies between the discs and the foot, or between both rows of discs, would stay open
        whole.AddPoly([P(centres[0].X, y + h), .. centres, P(centres[^1].X, y + h)], true);
        lit.AddPoly([.. centres, .. lower], true);
        using var puff = whole.Detach();
        using var sunny = lit.Detach();
        using var foot = Poly(0, P(x - w, y - h * 3), P(x + w, y - h * 3), P(x + w, y - w * .02f), P(x - w, y + w * .03f));
        c.Inside(foot, () => c.Inside(puff, () =>
        {
            c.Fill(puff, P(0, y - h), P(0, y), shade, shade.Mix(light, .2f));
            c.Fill(sunny, P(0, y - h), P(0, y), light, light.Mix(shade, .3f));
        }));
    }
}
