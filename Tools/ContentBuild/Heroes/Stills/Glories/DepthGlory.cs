using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Deep in the water: the evening sun falls from far above, and red fish circle round her.</summary>
sealed class DepthGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B8"), Tone.Hex("6A7CE0"), new(-.5f, -.87f));
    public override Statue Statue(Suit suit) => new ShearsStatue(suit);
    public override Flurry Flurry => new(Face, Flurry.Drop, ("D8F8FF", "4A8AE0")) { Size = 40, Twist = 90 };
    public override int Dust => 12;
    public override float Brush => 88;
    public override float Halo => .2f;
    public override (float X, float Y, float Size)[] Gleams => [(896, 72, 44), (756, 300, 24)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "6AD8E0", "2A9AD0", "1E62B8", "1C3C98", "161E6A");
        c.Glow(230, 500, 560, Tone.Hex("14408E").Fade(.85f));
        c.Glow(230, -80, 900, Tone.Hex("FFE6A0"));
        // the surface, from below
        for (var i = 0; i < 40; i++)
        {
            var (x, y) = (Dice.Next(Width), MathF.Pow(Dice.NextSingle(), 1.8f) * 170);
            c.Stroke($"{x - 90},{y} {x},{y + 14} {x + 90},{y - 4}", 9 - y * .03f, Tone.Hex("FFF6D8").Fade(.8f), .5f, .02f);
        }
        Beams(c, new(180, -260), Tone.Hex("FFE9A8").Fade(.62f), (-14, 8), (3, 5), (-31, 10), (-48, 6), (16, 7));
        Reef(c, $"-40,1400! -40,1080 60,1060 120,1140 200,1170 250,1260 350,1300 400,1400!", "2A4AA8", "12184E");
        Reef(c, $"1000,1400! 1000,1040 930,1080 880,1180 790,1220 740,1310 680,1400!", "2444A0", "12184E");
        foreach (var (x, y, size, turn) in new[] { (140f, 262f, 94f, -56f), (362, 110, 104, -22), (612, 88, 92, 10) })
            Fish(c, x, y, size, turn, "F0382E", "FFC45A");
        Current(c, "1040,840 860,640 520,560 180,640 -60,900", .7f, 44, 40, 34, 46, 70);
    }

    /// <summary>Clear water that flows round her in one band.</summary>
    static void Current(SKCanvas c, string way, float strength, params float[] widths)
    {
        var (band, ends) = (new Ribbon(Curve.Points(way), Ribbon.Widths(widths)), Curve.Points(way));
        using var whole = band.Outline;
        c.Fill(whole, ends[0], ends[^1], Tone.Hex("1A3E9A").Fade(strength * .7f), Tone.Hex("2A7AD8").Fade(strength), Tone.Hex("1A3E9A").Fade(strength * .7f));
        // light runs along it in waves
        foreach (var (across, wide, white, phase) in new[] { (-.9f, .1f, .9f, 0f), (-.36f, .16f, .3f, 1.1f), (.4f, .18f, .2f, 2.3f),
            (.92f, .08f, .8f, 1.7f) })
        {
            float Half(float t) => wide * (.25f + .75f * MathF.Abs(MathF.Sin(t * 7 + phase)));
            using var streak = band.Slice(0, 1, t => across - Half(t), t => across + Half(t));
            c.Fill(streak, Tone.Hex("C8F4FF").Fade(white));
        }
    }

    static void Reef(SKCanvas c, FormattableString outline, string top, string bottom)
    {
        Mass(c, outline, top, bottom);
        using var edge = Curve.Closed(outline);
        c.Crescent(edge, new(7, 12), Tone.Hex("7AB8E8").Fade(.45f));
    }

    /// <summary>A carp from above that bends as it swims to the left, its fins spread like silk.</summary>
    static void Fish(SKCanvas c, float x, float y, float size, float turn, string red, string gold) => c.Move(x, y, () =>
    {
        var body = new Ribbon(Curve.Points("-1,.06 -.5,-.05 0,-.02 .45,.1 .9,.34"), Ribbon.Widths(.03f, .19f, .2f, .12f, .05f));
        var (fin, clear) = (Tone.Hex(gold), Tone.Hex("FFF4DC"));
        foreach (var fan in new FormattableString[] { $".84,.26! 1.2,.1 1.7,.12! 1.5,.3 1.36,.42 1.5,.66 1.56,.96! 1.16,.76 .84,.42!",
            $"-.42,-.18! -.36,-.5 -.02,-.74! .06,-.5 .02,-.3 -.1,-.18!", $"-.42,.12! -.4,.46 -.12,.74! .02,.52 .02,.3 -.1,.16!",
                $".2,-.06! .4,-.22 .62,-.22! .56,-.06 .4,.06!" })
        {
            using var silk = Curve.Closed(fan);
            c.Fill(silk, new SKPoint(-.2f, 0), new SKPoint(1.5f, .6f), fin, clear.Fade(.8f));
            c.Line(silk, Tone.Hex(red).Fade(.5f), .016f);
        }
        using var skin = body.Outline;
        c.Fill(skin, new SKPoint(0, -.24f), new SKPoint(0, .26f), Tone.White, clear, Tone.Hex("F0B0A0"));
        c.Inside(skin, () =>
        {
            foreach (var (at, down, wide, tall) in new[] { (-.78f, 0f, .26f, .2f), (-.1f, -.08f, .24f, .16f), (.5f, .12f, .22f, .18f) })
            {
                using var patch = Curve.Closed($@"{at - wide},{down} {at - wide * .5f},{down - tall} {at + wide * .3f},{down - tall * .7f}
                    {at + wide},{down + .02f} {at + wide * .3f},{down + tall} {at - wide * .6f},{down + tall * .8f}");
                c.Fill(patch, Tone.Hex(red));
            }
            for (var i = 0; i < 15; i++)
            {
                var (at, down) = (-.5f + i / 3 * .24f + i % 2 * .1f, -.14f + i % 3 * .13f + i / 3 * .03f);
                c.Stroke($"{at},{down - .06f} {at + .06f},{down} {at},{down + .06f}", .018f, Tone.Hex("8A1838").Fade(.35f), .5f, .1f);
            }
            // its back is round and wet
            c.Crescent(skin, new(-.02f, -.13f), Tone.Hex("6A2A8A").Fade(.42f));
            c.Stroke($"-.8,-.06 -.4,-.15 .1,-.1 .5,.04", .05f, Tone.White.Fade(.9f), .5f, .1f);
        });
        c.Line(skin, Tone.Hex("8A1838").Fade(.7f), .022f);
        foreach (var (eyeX, eyeY) in new[] { (-.78f, -.07f), (-.76f, .08f) }) c.Spot(eyeX, eyeY, .035f, .035f, Tone.Hex("2A0A28"), .8f);
    }, size, turn);

    public override void Before(SKCanvas c)
    {
        Beams(c, new(180, -260), Tone.Hex("FFE9A8").Fade(.2f), (-27, 7), (-46, 6), (8, 5));
        foreach (var (x, y, r) in new[] { (64f, 960f, 26f), (122, 910, 15), (96, 860, 9), (900, 950, 24), (866, 890, 14), (890, 840, 8) }) Pearl(c, x, y, r);
        Fish(c, 96, 1130, 124, -112, "F0382E", "FFC45A");
        Fish(c, 826, 1130, 136, 140, "F0382E", "FFC45A");
    }

    static void Pearl(SKCanvas c, float x, float y, float radius)
    {
        c.Glow(x, y, radius * 2.4f, Tone.Hex("FFE9D8").Fade(.5f));
        using var pearl = Geo.Disc(x, y, radius);
        c.Fill(pearl, new SKPoint(x - radius * .5f, y - radius), new SKPoint(x + radius * .5f, y + radius), Tone.White, Tone.Hex("FFE4E0"), Tone.Hex("A898E0"));
        c.Spot(x - radius * .34f, y - radius * .4f, radius * .34f, radius * .26f, Tone.White, .5f);
    }
}
