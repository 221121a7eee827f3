using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Signs.Logos;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Maps;

/// <summary>
/// The city from above: the tower in the middle, the ring line round it, five districts like the facets of a cut stone.
/// The right of the picture stays open sea, for the words about the chosen district.
/// </summary>
sealed class CityMap(IReadOnlyDictionary<int, Badge> districts)
{
    const float MidX = 520, MidY = 408, Wide = 1.32f, Flat = .74f, Inner = 128, Outer = 322;

    /// <summary>For those that are not chosen: a touch darker, with nearly all of their colour.</summary>
    static readonly SKColorFilter Dim = SKColorFilter.CreateColorMatrix(
        [.86f, .08f, .01f, 0, 0, .02f, .92f, .01f, 0, 0, .02f, .08f, .85f, 0, 0, 0, 0, 0, 1, 0]);

    /// <summary>Districts of the outer ring with the direction in which they lie, in degrees; 0 is right, 90 is down.</summary>
    static readonly (int Id, float Angle)[] Ring = [(6, -90), (5, -18), (2, 198), (4, 54), (3, 126)];

    /// <summary>Where the middle of a district lies on a screen 1334 wide.</summary>
    public static SKPoint Middle(int district)
    {
        if (district == 1) return At(0, 0);
        return At(Ring.First(r => r.Id == district).Angle, (Inner + Outer) / 2 + 14);
    }

    static SKPoint At(float angle, float radius) => P(
        MidX + MathF.Cos(angle * MathF.PI / 180) * radius * Wide, MidY + MathF.Sin(angle * MathF.PI / 180) * radius * Flat);

    /// <param name="chosen">the district in full colour; 0 shows all of them so</param>
    public void Paint(SKCanvas c, int chosen)
    {
        Sea(c);
        using (var shore = Poly(26, [.. Enumerable.Range(0, 10).Select(i => At(i * 36 - 126, Outer * (i % 2 == 0 ? 1.13f : 1.17f)))]))
        {
            c.Move(0, 26, () => c.Fill(shore, Tone.Hex("2E6FD6").Fade(.5f)));
            c.Line(shore, Tone.White.Fade(.55f), 20);
            c.Move(0, 12, () => c.Fill(shore, Tone.Hex("C9A98C")));
            c.Fill(shore, Tone.Hex("FFF0D6"), Tone.Hex("F1D9BE"));
        }
        foreach (var (id, angle) in Ring) District(c, id, Facet(angle), chosen, angle);
        Train(c);
        District(c, 1, [.. Enumerable.Range(0, 5).Select(i => At(i * 72 - 126, Inner * .8f))], chosen, 0);
    }

    static SKPoint[] Facet(float angle) =>
        [At(angle - 34, Inner), At(angle, Inner * .93f), At(angle + 34, Inner), At(angle + 34.5f, Outer), At(angle, Outer * 1.07f), At(angle - 34.5f, Outer)];

    void District(SKCanvas c, int id, SKPoint[] rim, int chosen, float angle)
    {
        var on = chosen == id || chosen == 0;
        using var dim = new SKPaint { ColorFilter = on ? null : Dim };
        if (!on) c.SaveLayer(dim);
        var badge = districts[id];
        var ground = on ? badge.Color.Mix(Tone.White, .42f) : badge.Color.Mix(Tone.Hex("DAD6F4"), .28f);
        c.Move(0, chosen == id ? -10 : 0, () =>
        {
            using var facet = Poly(10, rim);
            if (chosen == id)
            {
                c.Glow(facet.Bounds.MidX, facet.Bounds.MidY, 230, badge.Color.Fade(.5f));
                c.Move(0, 18, () => c.Line(facet, Tone.White, 15));
                c.Line(facet, Tone.White, 15);
            }
            c.Move(0, chosen == id ? 18 : 7, () =>
            {
                c.Line(facet, badge.Deep.Edge(), 4);
                c.Fill(facet, on ? badge.Deep : badge.Deep.Mix(Tone.Hex("9C98C4"), .2f));
            });
            c.Line(facet, badge.Deep.Edge(), 4);
            c.Fill(facet, ground.Light(), ground);
            var town = new Town(c, on ? 0 : .09f, badge.Color);
            if (id == 1) town.Centre(At(0, 0));
            else town.Fill(id, Spots(angle), Middle(id));
        });
        if (!on) c.Restore();
    }

    /// <summary>Places for houses, from back to front.</summary>
    static SKPoint[] Spots(float angle) =>
    [
        .. from row in Enumerable.Range(0, 4)
        from step in Enumerable.Range(0, 3 + row)
        let spot = At(angle + (step - (2 + row) / 2f) * (54f / (2.4f + row)), Inner + 36 + row * 48)
        orderby spot.Y
        select spot,
    ];

    static void Train(SKCanvas c)
    {
        using var ring = Oval(MidX, MidY - 6, Inner * .93f * Wide, Inner * .93f * Flat);
        c.Move(0, 8, () => c.Line(ring, Tone.Dusk.Fade(.28f), 12));
        c.Line(ring, Tone.Dusk, 12);
        c.Line(ring, Tone.White, 7);
        foreach (var angle in new[] { 62f, 78, 94 })
        {
            var p = At(angle, Inner * .93f);
            c.Move(p.X, p.Y - 12, () =>
            {
                using var car = Round(Box(-20, -9, 40, 18), 5);
                c.Line(car, Tone.Dusk, 4);
                c.Fill(car, Tone.White);
                using var stripe = Round(Box(-20, 3, 40, 4), 0);
                c.Fill(stripe, Tone.Pink);
                using var window = Round(Box(-15, -5, 30, 6), 2);
                c.Fill(window, Tone.Blue);
            }, turn: (78 - angle) * .7f);
        }
    }

    static void Sea(SKCanvas c)
    {
        using var all = Round(Box(0, 0, Space.Width, Space.Height), 0);
        c.Fill(all, P(0, 0), P(900, 750), Tone.Hex("7FD6F6"), Tone.Hex("49A9F0"), Tone.Hex("3A6FE0"));
        var dice = new Random(4);
        for (var i = 0; i < 90; i++)
        {
            using var wave = Svg($"M{dice.Next(-20, 1340)} {dice.Next(8, 745)} q8 -7 16 0 t16 0");
            c.Line(wave, Tone.White.Fade(.2f + .3f * (float)dice.NextDouble()), 3);
        }
        c.Dots(all, P(700, 300), P(1500, 900), Tone.White.Fade(.16f), 16);
        foreach (var (x, y, k) in new[] { (140f, 172f, 1f), (905f, 165f, .7f) })
            c.Move(x, y, () =>
            {
                using var wake = Svg("M-20 16 L-110 4 M-20 18 L-110 34");
                c.Line(wake, Tone.White.Fade(.7f), 4);
                using var sail = Svg("M4 -2 L4 -44 L34 -4Z M-2 -2 L-2 -34 L-22 -4Z");
                c.Line(sail, Tone.Dusk, 4);
                c.Fill(sail, Tone.White);
                using var hull = Svg("M-28 4 H38 L26 20 H-18Z");
                c.Line(hull, Tone.Dusk, 4);
                c.Fill(hull, Tone.Pink);
            }, k);
    }
}
