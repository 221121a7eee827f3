using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The staff draws a second, thinner moon into the night, which fades among its stars.</summary>
    void Moonlight(SKCanvas c)
    {
        const float radius = 190, from = -8, to = -172;
        var green = Glowing("4CE0A4", "C4FFE4", "1EA878");
        Fading(c, Spiral(radius, from - 30), Spiral(radius, to), () => Burn(c, green, 22,
            Streak([.. Enumerable.Range(0, 19).Select(static i => Spiral(radius, from + (to - from) * i / 18))], 18, 30, 31, 27, 15, 0)));
        foreach (var (turn, off, size) in new[] { (-30f, 50f, 15f), (-50, -50, 11), (-70, 50, 18), (-92, -48, 12), (-112, 46, 14), (-134, -44, 11),
            (-152, 44, 13) })
        {
            var at = Spiral(radius + off, turn);
            Sparks(c, green, (at.X, at.Y, size));
        }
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
