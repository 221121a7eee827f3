/*
 * Paints two whole skies from back to front: first the gradient, then the clouds as Cumulus heaps.
 * Evening is measured from the sun at 0, 0 and lights its clouds from there, while Noon is
 * measured from the horizon it is given. Both use fixed seeds, so the same call gives the same
 * clouds.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Skies with tall clouds, for scenes that lie in the open.</summary>
static class Skies
{
    /// <summary>The sun goes down at 0, 0, and shines on the clouds from there.</summary>
    public static void Evening(SKCanvas c, SKColor sun)
    {
        c.Fill(Geo.Round(new(-700, -620, 700, 60), 0), new SKPoint(0, -290), default, Tone.Hex("4A4AA8"), Tone.Hex("9A64B4"), Tone.Hex("F08A8A"),
            sun.Mix(Tone.Hex("FFB06A"), .5f));
        c.Glow(0, 0, 420, sun.Fade(.7f));
        // From the side in shade to the side in light; only the brightest takes its colour from
        // the sun.
        SKColor[] tones = [Tone.Hex("7A4E9C"), Tone.Hex("C8709A"), Tone.Hex("FFAE86"), sun.Mix(Tone.White, .4f)];
        Clouds(1, (-84, -12, 15), (-112, -26, 28), (-140, -60, 34), (-112, -84, 22), (-160, -110, 38), (-190, -40, 48), (-240, -90, 56), (-310, -30, 50),
            (-270, -160, 40), (-380, -60, 60));
        Clouds(-1, (130, -20, 26), (180, -40, 40), (240, -70, 54), (210, -120, 36), (300, -110, 60), (270, -170, 44), (370, -60, 70), (350, -200, 60));
        // thin ones high above catch the last light
        foreach (var (x, y, wide) in new[] { (-120f, -250f, 150f), (60, -290, 190), (190, -230, 100), (-40, -200, 90) })
            c.Layer(SKBlendMode.Screen, () => c.Stroke($"{x - wide},{y + 10} {x},{y - 6} {x + wide},{y + 4}", 15, Tone.Hex("FF9A8A").Fade(.5f), .4f, .05f), 3);
        // After all clouds, so that none covers the sun.
        c.Spot(0, -4, 50, 50, sun.Mix(Tone.White, .6f), .94f);

        // The light's direction points at the sun: .75 to the right for the heap on the left, -.75
        // for the one on the right, and slightly down for both. The number of heads is the seed,
        // so adding one also changes the random details of the others.
        void Clouds(int toSun, params (float, float, float)[] heads) =>
            new Cumulus(tones, new(toSun * .75f, .1f, .4f)) { Haze = sun.Fade(.5f) }.Draw(c, new Random(heads.Length), heads);
    }

    /// <param name="horizon">where it ends below</param>
    public static void Noon(SKCanvas c, float horizon)
    {
        // Goes 4 below the horizon, so that no gap shows where the ground begins.
        c.Fill(Geo.Round(new(-400, horizon - 480, 400, horizon + 4), 0), Tone.Hex("1E6CD0"), Tone.Hex("58B4F0"), Tone.Hex("D4F4FF"));
        SKColor[] tones = [Tone.Hex("8ABCE8"), Tone.Hex("C8E4FA"), Tone.Hex("F8FCFF"), Tone.Hex("FFFBE8")];
        // Here the light comes from the upper left, whatever the horizon is.
        new Cumulus(tones, new(-.5f, -.7f, .45f)) { Haze = Tone.Hex("D4F4FF").Fade(.6f) }
            .Draw(c, new Random(3), (-250, horizon - 50, 60), (-180, horizon - 80, 56), (-120, horizon - 50, 44), (-220, horizon - 150, 54),
                (-60, horizon - 24, 30), (-270, horizon - 210, 50), (30, horizon - 30, 30));
    }
}
