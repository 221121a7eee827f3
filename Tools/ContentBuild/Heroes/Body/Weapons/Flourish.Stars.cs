using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The ring through which the fingers go lies over the back of the hand.</summary>
    void ShearsRing(SKCanvas c)
    {
        using var near = Geo.Round(Geo.Box(Weapons.FingerRing + 6, -60, 100, 120), 0);
        c.Inside(near, () => c.Move(Weapons.FingerRing, 0, () => Ring(c, 0, 32, 10)));
    }

    /// <summary>The staff draws a second, thinner moon into the night.</summary>
    void Moonlight(SKCanvas c) => Wake(c, Glowing("4CE0A4", "C4FFE4", "1EA878"), 186, 20,
        (-34, 224, 13), (-58, 150, 10), (-74, 224, 15), (-96, 156, 10), (-112, 206, 9));

    /// <summary>Stars follow the lamp on its way through the dark.</summary>
    void Beacon(SKCanvas c) => Wake(c, Gold, 156, 27, (-34, 200, 17), (-52, 122, 10), (-66, 196, 12), (-84, 124, 14), (-98, 186, 9), (-116, 150, 10));

    /// <summary>A wide arc that ends where the weapon now is.</summary>
    /// <param name="stars">how far each is turned round the hand and away from it, and how large it is</param>
    static void Wake(SKCanvas c, Shades tone, float radius, float half, params (float Turn, float Radius, float Size)[] stars)
    {
        const float from = -8, to = -116;
        Fading(c, Around(0, 0, radius, from), Around(0, 0, radius, to),
            () => Burn(c, tone, half * .74f, Streak(Arc(0, 0, radius, from, to), half * .6f, half, half * .94f, half * .6f, 0)));
        foreach (var (turn, far, size) in stars)
        {
            var at = Around(0, 0, far, turn);
            Sparks(c, tone, (at.X, at.Y, size));
        }
    }

    /// <summary>Fire bursts out round the mouth of the cannon, and rockets that end in stars fly off.</summary>
    public void Salute(SKCanvas c) => c.Move(ShoulderCannon.Muzzle.X, ShoulderCannon.Muzzle.Y, () =>
    {
        (float Turn, float Far)[] flames = [(42, 190), (60, 166), (78, 252), (100, 190), (127, 290), (150, 196), (172, 256), (194, 174), (212, 192)];
        Blaze(c, Gold, [.. flames.Select(static flame =>
        {
            var (from, to) = (Around(0, 0, 60, flame.Turn), Around(0, 0, flame.Far, flame.Turn));
            return (FormattableString.Invariant($"{from.X},{from.Y} {(from.X + to.X) / 2},{(from.Y + to.Y) / 2} {to.X},{to.Y}"), 27f);
        })]);
        var (violet, blue, pink) = (Glowing("A45CF0", "E4B4FF", "7A34D0"), Glowing("2CC8E8", "B4F6FF", "1490C4"), Glowing("F0509C", "FFB4D8", "C42A78"));
        foreach (var (turn, far, bend, tone) in new[] { (62f, 292f, -22f, violet), (92, 326, 16, blue), (154, 316, -18, pink), (190, 300, 20, violet) })
        {
            var (from, middle, head) = (Around(0, 0, 90, turn - bend), Around(0, 0, far * .66f, turn - bend * .7f), Around(0, 0, far, turn));
            Burn(c, tone, 7, Streak([from, middle, head], 2, 6, 11, 12));
            Burn(c, tone, 9, Geo.Star(head.X, head.Y, 40, 5, .5f, 2, turn));
        }
        Sparks(c, Gold, (250, -112, 14), (176, -214, 11), (60, -292, 12), (286, 20, 10));
    });
}
