using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The head of Roku's wrench, in centimetres from its middle: green bronze, hammered and worn, with the wheels of the clock let into it.</summary>
static class CastJaws
{
    public const float Size = 40;

    static readonly SKColor _dark = Tone.Hex("06342E");

    public static void Paint(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(-18, -14), new SKPoint(16, 18), Tone.Hex("8CF0B8"), Tone.Hex("3CC890"), Tone.Hex("1E9A78"), Tone.Hex("0E6A5E"),
            Tone.Hex("0A4A50"));
        var dice = new Random(15);
        for (var row = 0; row < 26; row++)
            for (var column = 0; column < 24; column++)
                Dent(c, new(-20 + column * 1.7f + row % 2 * .85f + .4f * dice.NextSingle(), -20 + row * 1.55f + .4f * dice.NextSingle()),
                    .8f + .15f * dice.NextSingle());
        // a wide gleam slants over both jaws
        foreach (var (x, wide) in new[] { (-5f, 5f), (-.4f, 1f), (17, 3) })
            c.Layer(SKBlendMode.SoftLight, () => c.Trace($"{x - 16},20! {x + 12},-20!", Tone.White, wide), .1f);
        // a groove runs along the outer border
        using (var groove = Geo.Disc(0, 0, 16.2f))
        {
            c.Move(.16f, .2f, () => c.Line(groove, Tone.Hex("B8FFD8").Fade(.8f), .3f));
            c.Line(groove, _dark, .34f);
        }
        // each wheel drives the next one
        foreach (var paint in new Action<SKCanvas, float, int>[] { Lip, Pocket, Wheel })
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 4; i++)
                {
                    var (radius, teeth) = i % 2 == 0 ? (3.2f, 12) : (2.3f, 9);
                    var turn = side * (37 + i * 23.8f);
                    // all of them are in the same light
                    c.Move(0, 0, () => c.Move(0, 12.5f, () => paint(c, radius, teeth), turn: -turn), turn: turn);
                }
        // where hands and nuts have rubbed it, it is bright
        for (var i = 0; i < 46; i++)
        {
            var (x, y, length) = (36 * dice.NextSingle() - 18, 36 * dice.NextSingle() - 18, .8f + 2.4f * dice.NextSingle());
            c.Stroke($"{x},{y} {x + length / 2},{y - length * .3f} {x + length},{y - length * .5f}", .16f, Tone.Hex("E8FFE0").Fade(.8f), .5f, 0);
        }
    }

    /// <summary>What a hammer has left: a hollow that is dark towards the lamp, and bright on its other side.</summary>
    static void Dent(SKCanvas c, SKPoint at, float size)
    {
        using var hollow = Geo.Disc(at.X, at.Y, size);
        c.Fill(hollow, at - new SKPoint(size, size), at + new SKPoint(size, size), _dark.Fade(.5f), _dark.Fade(.06f), Tone.Hex("C8FFDC").Fade(.5f));
    }

    /// <summary>The far border of a pocket looks at the lamp.</summary>
    static void Lip(SKCanvas c, float radius, int teeth)
    {
        using var lip = Geo.Disc(.22f, .3f, radius + .62f);
        c.Fill(lip, new SKPoint(0, 0), new SKPoint(radius * .7f, radius * .8f), Tone.Hex("0E5A4C"), Tone.Hex("7AE0B4"));
    }

    /// <summary>It is milled into the bronze.</summary>
    static void Pocket(SKCanvas c, float radius, int teeth)
    {
        using var pocket = Geo.Disc(0, 0, radius + .55f);
        c.Fill(pocket, new SKPoint(-radius, -radius), new SKPoint(radius, radius), Tone.Hex("021A1A"), Tone.Hex("064038"), Tone.Hex("1A8068"));
    }

    /// <summary>Of brass.</summary>
    static void Wheel(SKCanvas c, float radius, int teeth)
    {
        using var wheel = Cogs.Shape(radius, teeth);
        // it stands off the ground of its pocket, and throws its shadow there
        c.Throw(wheel, .35f, .45f, Tone.Hex("041E20"), .15f);
        c.Fill(wheel, new SKPoint(-radius, -radius), new SKPoint(radius, radius), Tone.Hex("FFF4B0"), Tone.Hex("FFC84A"), Tone.Hex("C87A1E"));
        using var ring = Geo.Disc(0, 0, radius * .6f);
        c.Line(ring, Tone.Hex("8A4A1A"), .2f);
        for (var i = 0; i < 5; i++)
            c.Move(0, 0, () =>
            {
                using var window = Curve.Closed($"-.1,-.24! -.24,-.5 .24,-.5 .1,-.24!");
                c.Fill(window, _dark);
            }, radius, i * 72);
        c.Spot(0, 0, radius * .16f, radius * .16f, Tone.Hex("FFFBE0"), .8f);
    }
}
