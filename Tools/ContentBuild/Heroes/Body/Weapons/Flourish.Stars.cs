using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The staff draws a second moon into the night.</summary>
    void Moonlight(SKCanvas c) => Wake(c, Glowing("4CE0A4", "C4FFE4", "1EA878"), 190, 30,
        (-30, 50, 15), (-50, -50, 11), (-70, 50, 18), (-92, -48, 12), (-112, 46, 14), (-134, -44, 11), (-152, 44, 13));

    /// <summary>Where the shears have cut the air, water runs out of it.</summary>
    void Cut(SKCanvas c) => Wake(c, Air, 236, 26, (-26, 50, 11), (-44, -46, 9), (-58, 46, 14), (-80, -44, 10), (-100, 48, 12), (-130, -40, 9));

    /// <summary>Stars follow the lamp on its way through the dark.</summary>
    void Beacon(SKCanvas c) => Wake(c, Gold, 156, 29, (-34, 46, 17), (-52, -40, 10), (-68, 46, 13), (-86, -42, 14), (-104, 46, 15), (-124, -40, 11),
        (-142, 44, 13), (-160, -34, 9));

    /// <summary>The ruler measures the air: an arc of light with the marks of a protractor ends at its tip.</summary>
    void Measuring(SKCanvas c)
    {
        const float from = 4, to = 112, radius = 318;
        Fading(c, Around(0, 0, radius, from + 20), Around(0, 0, radius, to), () =>
        {
            Burn(c, Air, 15, Streak(Arc(0, 0, radius, from, to), 13, 24, 25, 19, 0));
            Burn(c, Air, 4, Streak(Arc(0, 0, radius - 92, from + 12, to - 14), 0, 5, 6, 5, 0));
            for (var turn = from + 10; turn < to - 12; turn += 6)
            {
                var isLong = (int)(turn - from - 10) % 30 == 0;
                using var mark = Streak([Around(0, 0, radius - 34, turn), Around(0, 0, radius - (isLong ? 78 : 54), turn)], isLong ? 4 : 2.6f, 2);
                c.Soft(mark, Air.Light, 4);
                c.Fill(mark, Air.Base);
            }
        });
        Sparks(c, Air, (128, 332, 14), (250, 262, 11), (344, 120, 15), (330, -20, 10));
    }

    /// <summary>A wide arc that ends where the weapon now is, and comes closer to the hand on its way there.</summary>
    /// <param name="stars">how far each is turned round the hand, how far it lies outside the arc, and how large it is</param>
    static void Wake(SKCanvas c, Shades tone, float radius, float half, params (float Turn, float Off, float Size)[] stars)
    {
        const float from = -8, to = -172;
        Fading(c, Spiral(radius, from - 30), Spiral(radius, to),
            () => Burn(c, tone, half * .74f, Streak([.. Enumerable.Range(0, 19).Select(i => Spiral(radius, from + (to - from) * i / 18))],
                half * .6f, half, half * 1.04f, half * .9f, half * .5f, 0)));
        foreach (var (turn, off, size) in stars)
        {
            var at = Spiral(radius + off, turn);
            Sparks(c, tone, (at.X, at.Y, size));
        }
    }

    static SKPoint Spiral(float radius, float turn) => Around(0, 0, radius * (1 + .45f * MathF.Abs(turn) / 180), turn);

    /// <summary>Fire bursts out of the mouth of the cannon, and rockets that end in stars fly off.</summary>
    public void Salute(SKCanvas c) => c.Move(ShoulderCannon.Muzzle.X, ShoulderCannon.Muzzle.Y, () =>
    {
        (float Turn, float Far)[] flames = [(20, 112), (48, 176), (68, 160), (84, 246), (104, 196), (124, 292), (146, 200), (168, 250), (190, 166),
            (214, 170), (250, 92), (310, 84)];
        c.Spot(0, 0, 210, 210, Gold.Light.Fade(.7f), .2f);
        Blaze(c, Gold, [.. flames.Select(static flame =>
        {
            var (from, to) = (Around(0, 0, 6, flame.Turn), Around(0, 0, flame.Far, flame.Turn));
            return (FormattableString.Invariant($"{from.X},{from.Y} {(from.X + to.X) / 2},{(from.Y + to.Y) / 2} {to.X},{to.Y}"), 30f);
        })]);
        c.Spot(0, 0, 62, 62, Tone.White, .5f);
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
