using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The staff draws a second moon into the night, of green light, which fades among blossoms and stars.</summary>
    void Moonlight(SKCanvas c)
    {
        const float radius = 190, from = -6, to = -180;
        DrawnLight.Draw(c, new Ribbon([.. Enumerable.Range(0, 19).Select(static i => Spiral(radius, from + (to - from) * i / 18))],
            Ribbon.Widths(0, 30, 36, 33, 21, 0)), Glowing("4CE0A4", "C4FFE4", "1EA878"));
        foreach (var (turn, off, size, spin) in new[] { (-34f, 62f, 1f, 10f), (-84, 66, 1.15f, 70), (-112, -58, .8f, 20), (-136, 62, .8f, 50) })
        {
            var at = Spiral(radius + off, turn);
            c.Move(at.X, at.Y, () => Prints.Blossom(c, Tone.Hex("FF9CC8")), size, spin);
        }
        foreach (var (turn, off, size) in new[] { (-58f, 58f, 15f), (-64, -54, 12), (-110, 54, 13), (-156, 46, 11) })
        {
            var at = Spiral(radius + off, turn);
            Sparks(c, Glowing("4CE0A4", "C4FFE4", "1EA878"), (at.X, at.Y, size));
        }
    }

    /// <summary>The lamp pours out its light, and panes of its coloured glass fly along.</summary>
    void Beacon(SKCanvas c)
    {
        DrawnLight.Draw(c, new Ribbon([.. Enumerable.Range(0, 15).Select(static i => Spiral(150, -4 - 13 * i))], Ribbon.Widths(0, 28, 38, 40, 34, 20, 0)),
            Glowing("FFB21E", "FFE98A", "F07A12"));
        foreach (var (turn, off, size, spin) in new[] { (-30f, 54f, 1f, 12f), (-54, -62, .8f, -30), (-66, 84, .7f, 60), (-96, 78, 1.1f, 34),
            (-122, -76, .7f, 10), (-134, 76, .8f, -20), (-160, 52, .6f, 40) })
        {
            var (at, glass) = (Spiral(156 + off, turn), Tone.Hex(turn < -90 ? "5AA0F4" : "FFB836"));
            c.Move(at.X, at.Y, () => c.Facets([new(0, -24), new(14, 0), new(0, 24), new(-14, 0)], glass, .44f, 2.6f), size, spin);
        }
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
