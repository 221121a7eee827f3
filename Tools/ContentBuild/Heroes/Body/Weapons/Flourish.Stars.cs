using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The staff draws a strip of the night sky after itself, which crumbles to moon dust.</summary>
    void Moonlight(SKCanvas c)
    {
        var night = Shades.Of(Tone.Hex("2FA98A")) with { Light = Tone.Hex("A8FFDC"), Shade = Tone.Hex("3A4AA8"), Line = Tone.Hex("1E2A6A") };
        var band = Swing(190, 33);
        LightBand.Draw(c, band, night, () =>
        {
            for (var i = 0; i < 15; i++)
            {
                var at = band.Point(.1f + i * .055f, (i * .618f % 1 - .5f) * 1.1f);
                using var star = Geo.Star(at.X, at.Y, i % 3 == 0 ? 10 : 5.5f, 4, .34f);
                c.Fill(star, i % 3 == 0 ? Tone.Hex("FFF2A0") : Tone.White);
            }
        });
        var crumbs = new[] { (-150f, 34f, 6f), (-160, -20, 7), (-168, 26, 5), (-174, -8, 6), (-180, 18, 4), (-186, 2, 4), (-120, 46, 5) };
        LightBand.Crumble(c, night, [.. crumbs.Select(static dust =>
        {
            var at = Spiral(190 + dust.Item2, dust.Item1);
            return (at.X, at.Y, dust.Item3);
        })]);
    }

    /// <summary>Where the shears have cut the air, water runs out of it.</summary>
    void Cut(SKCanvas c) => BreakingWave.Curl(c, Swing(236, 34));

    static Ribbon Swing(float radius, float half)
    {
        const float from = -8, to = -172;
        return new([.. Enumerable.Range(0, 19).Select(i => Spiral(radius, from + (to - from) * i / 18))],
            Ribbon.Widths(half * .1f, half * .8f, half * 1.04f, half * .9f, half * .5f, 0));
    }

    /// <summary>The lamp pours out its light, and stars follow it through the dark.</summary>
    void Beacon(SKCanvas c)
    {
        Blaze(c, Gold, [.. Licking([.. Enumerable.Range(0, 10).Select(static i => Spiral(156, -8 - 18 * i))], 28, .08f, .3f, .52f)]);
        foreach (var (turn, off, size) in new[] { (-34f, 46f, 17f), (-52, -40, 10), (-68, 46, 13), (-86, -42, 14), (-104, 46, 15), (-124, -40, 11),
            (-142, 44, 13), (-160, -34, 9) })
        {
            var at = Spiral(156 + off, turn);
            Sparks(c, Gold, (at.X, at.Y, size));
        }
    }

    /// <summary>The ruler measures the air: it leaves a curved one of glass behind it, which ends at its tip.</summary>
    void Measuring(SKCanvas c)
    {
        const float from = 4, to = 112, radius = 300;
        var band = new Ribbon(Arc(0, 0, radius, from, to), Ribbon.Widths(10, 34, 38, 28, 0));
        LightBand.Draw(c, band, Solid("6CC8F8", "E8FCFF", "3A8CE0", "1A3E8C"), () =>
        {
            for (var mark = 0; mark < 22; mark++)
            {
                var along = .06f + mark * .037f;
                using var line = Streak([band.Point(along, 1), band.Point(along, mark % 5 == 0 ? -.35f : .3f)], mark % 5 == 0 ? 3.2f : 2.2f, 2);
                c.Fill(line, Tone.Hex("1A3E8C"));
            }
        });
        Sparks(c, Air, (128, 342, 14), (250, 272, 11), (354, 120, 15), (340, -20, 10));
    }

    static SKPoint Spiral(float radius, float turn) => Around(0, 0, radius * (1 + .45f * MathF.Abs(turn) / 180), turn);

    /// <summary>Fire bursts out of the mouth of the cannon, and rockets that end in stars fly off.</summary>
    public void Salute(SKCanvas c) => c.Move(ShoulderCannon.Muzzle.X, ShoulderCannon.Muzzle.Y, () =>
    {
        (float Turn, float Far)[] flames = [(38, 120), (52, 176), (70, 160), (84, 246), (104, 196), (124, 292), (146, 200), (168, 240), (186, 150)];
        // it shines forwards, and leaves the brass its colour
        c.Spot(130, -52, 150, 150, Gold.Light.Fade(.7f), .2f);
        Blaze(c, Gold, [.. flames.Select(static flame =>
        {
            var (from, to) = (Around(0, 0, 6, flame.Turn), Around(0, 0, flame.Far, flame.Turn));
            return (FormattableString.Invariant($"{from.X},{from.Y} {(from.X + to.X) / 2},{(from.Y + to.Y) / 2} {to.X},{to.Y}"), 30f);
        })]);
        c.Spot(22, -9, 52, 52, Tone.White, .5f);
        var (violet, blue, pink) = (Glowing("A45CF0", "E4B4FF", "7A34D0"), Glowing("2CC8E8", "B4F6FF", "1490C4"), Glowing("F0509C", "FFB4D8", "C42A78"));
        foreach (var (turn, far, bend, tone) in new[] { (62f, 292f, -22f, violet), (92, 326, 16, blue), (154, 316, -18, pink), (190, 300, 20, violet) })
        {
            var (from, middle, head) = (Around(0, 0, 40, turn - bend), Around(0, 0, far * .66f, turn - bend * .7f), Around(0, 0, far, turn));
            Burn(c, tone, 7, Streak([from, middle, head], 2, 6, 11, 12));
            Burn(c, tone, 9, Geo.Star(head.X, head.Y, 40, 5, .5f, 2, turn));
        }
        Sparks(c, Gold, (250, -112, 14), (176, -214, 11), (60, -292, 12), (286, 20, 10));
    });
}
