/*
 * Paints the whole map, in the units of Space, from back to front: sea, island, the rear
 * districts, the middle with its tower, then the front districts. Positions on land come from At,
 * which turns an angle and a radius into a point on a flattened circle; Place builds on it to give
 * a district coordinates of its own, in which Town sets its buildings. The dictionary must hold
 * the ids 1 to 6: 1 is the middle, the others stand in Ring.
 */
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
    /// <summary>
    /// Flat is 1.32 * .56 = .739, so a circle on the ground appears as an oval: Outer reaches 425
    /// to the side but 238 up or down.
    /// </summary>
    const float MidX = 520, MidY = 408, Wide = 1.32f, Flat = Wide * Relief.Tilt, Inner = 128, Outer = 322;

    /// <summary>For those that are not chosen: a little cooler, as if a cloud hung over them.</summary>
    static readonly SKColorFilter Dim = SKColorFilter.CreateColorMatrix(
        [.9f, .04f, 0, 0, -.02f, .02f, .92f, .02f, 0, -.01f, .02f, .04f, .92f, 0, .04f, 0, 0, 0, 1, 0]);

    /// <summary>For the chosen one: the sun stands over it.</summary>
    static readonly SKColorFilter Vivid = SKColorFilter.CreateColorMatrix(
        [1.3f, -.2f, -.04f, 0, 0, -.06f, 1.16f, -.04f, 0, 0, -.06f, -.2f, 1.32f, 0, 0, 0, 0, 0, 1, 0]);

    /// <summary>Districts of the outer ring, from back to front, with the direction in which they lie, in degrees; 0 is right, 90 is down.</summary>
    static readonly (int Id, float Angle)[] Ring = [(6, -90), (5, -18), (2, 198), (4, 54), (3, 126)];

    static SKPoint At(float angle, float radius) => P(
        MidX + MathF.Cos(angle * MathF.PI / 180) * radius * Wide, MidY + MathF.Sin(angle * MathF.PI / 180) * radius * Flat);

    /// <param name="chosen">the district in full colour; 0 shows all of them so</param>
    public void Paint(SKCanvas c, int chosen)
    {
        // With 0 the districts keep their plain colours and none is lifted. With 1 no entry of
        // Ring matches, so the five are dimmed round the middle, which is vivid in any case.
        Sea(c);
        Island(c);
        foreach (var (id, angle) in Ring)
        {
            // The middle has to come after 6, 5 and 2, which lie behind it, and before 4 and 3 in
            // front. It hangs on the first front district, so a new order in Ring needs a new id
            // here.
            if (id == 4) Middle(c);
            District(c, id, angle, chosen == 0 || chosen == id, chosen == id);
        }
    }

    static void Island(SKCanvas c)
    {
        // Ten corners, 36 degrees apart. The odd ones, at 1.17, lie in the directions of the
        // districts (-90, -18, 54, 126, 198), the even ones at the seams between them.
        using var shore = Poly(26, [.. Enumerable.Range(0, 10).Select(i => At(i * 36 - 126, Outer * (i % 2 == 0 ? 1.13f : 1.17f)))]);
        foreach (var (width, blur, color) in new[] { (150f, 34f, Tone.Hex("6FF0E4").Fade(.75f)), (46, 9, Tone.Hex("D8FFF4").Fade(.8f)) })
        {
            using var soft = SKImageFilter.CreateBlur(blur, blur);
            using var water = new SKPaint { ImageFilter = soft };
            // The blur works on the layer as a whole, when Restore puts it on the canvas.
            c.SaveLayer(water);
            c.Line(shore, color, width);
            c.Restore();
        }
        c.Line(shore, Tone.White.Fade(.9f), 9);
        // The same shape, 13 lower and painted first, shows below the land as its steep edge.
        c.Move(0, 13, () => c.Fill(shore, Tone.Hex("B98A6E"), Tone.Hex("9A6E66")));
        c.Fill(shore, Tone.Hex("FFF3D4"), Tone.Hex("F6D9AE"));
    }

    /// <summary>A place in a district: from -1 to 1 along the ring line, from 0 to 1 away from it.</summary>
    static SKPoint Place(float angle, float aside, float away)
    {
        // Blends from the district's middle line to its border 34 degrees aside; as a district has
        // 72 degrees, 8 stay free between neighbours. At aside 0 the border has no weight.
        // Place(-90, .5f, 0) lies halfway between near (520, 316) and x (618, 326), at (569, 321).
        var (near, far) = (At(angle, Inner * .97f), At(angle, Outer * 1.07f));
        var side = angle + Math.Sign(aside) * 34;
        var (x, y) = (At(side, Inner * 1.04f), At(side, Outer));
        SKPoint Between(SKPoint a, SKPoint b, float t) => P(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);
        return Between(Between(near, x, Math.Abs(aside)), Between(far, y, Math.Abs(aside)), away);
    }

    void District(SKCanvas c, int id, float angle, bool isVivid, bool isChosen = false)
    {
        var badge = districts[id];
        // Without a filter the layer is laid down unchanged. The filters are static and shared, so
        // they must not be disposed along with this paint.
        using var light = new SKPaint { ColorFilter = isChosen ? Vivid : isVivid ? null : Dim };
        // The corners go once round the edge: along the inner side, then back along the outer one.
        // Another order would make the outline cross itself.
        using var ground = Poly(10, Place(angle, -1, 0), Place(angle, 0, 0), Place(angle, 1, 0), Place(angle, 1, 1), Place(angle, 0, 1), Place(angle, -1, 1));
        // Ground and town go into one layer, so the filter colours the finished district at once.
        c.SaveLayer(light);
        // A chosen district rises by 14, but its side grows from 8 to 22: -14 + 22 = 8, so its
        // foot stays where it was.
        c.Move(0, isChosen ? -14 : 0, () =>
        {
            if (isChosen)
            {
                using var soft = SKImageFilter.CreateBlur(16, 16);
                using var shine = new SKPaint { ImageFilter = soft };
                c.SaveLayer(shine);
                c.Move(0, 8, () => c.Line(ground, Tone.Hex("FFE98A"), 64));
                c.Restore();
                c.Move(0, 22, () => c.Line(ground, Tone.White, 17));
                c.Line(ground, Tone.White, 17);
            }
            c.Move(0, isChosen ? 22 : 8, () => c.Fill(ground, badge.Deep, badge.Deep.Mix(Tone.Dusk, .4f)));
            c.Fill(ground, Tone.Hex("FFF8EE").Mix(badge.Color, .12f), Tone.Hex("F4E9E6").Mix(badge.Color, .2f));
            new Town(c, id, badge.Color, (aside, away) => Place(angle, aside, away)).Paint();
        });
        c.Restore();
    }

    /// <summary>The tower is what one knows the city by, whatever is chosen.</summary>
    void Middle(SKCanvas c)
    {
        using var light = new SKPaint { ColorFilter = Vivid };
        c.SaveLayer(light);
        using var park = Oval(MidX, MidY, Inner * .93f * Wide, Inner * .93f * Flat);
        c.Fill(park, Tone.Hex("A6E3A0"), Tone.Hex("6CC98C"));
        Train(c);
        using var square = Poly(10, [.. Enumerable.Range(0, 5).Select(i => At(i * 72 - 126, Inner * .8f))]);
        c.Move(0, 8, () => c.Fill(square, districts[1].Deep));
        c.Fill(square, Tone.Hex("FFF0D8"), Tone.Hex("F0C8A0"));
        var relief = new Relief(c);
        // Trees stand 24 degrees apart, every third one further in. The number also goes to Trees,
        // where odd ones get a smaller group.
        for (var n = 0; n < 15; n++)
        {
            var spot = At(n * 24 - 176, Inner * (n % 3 == 0 ? .62f : .8f));
            c.Move(spot.X, spot.Y, () => relief.Trees(n, Tone.Hex("3FB577")));
        }
        // The shadow lies to the right, as the sun of Relief stands at the left.
        using var shade = Oval(MidX + 30, MidY + 46, 96, 26);
        c.Fill(shade, Tone.Hex("5A3A6A").Fade(.4f));
        c.Glow(MidX, MidY - 122, 120, Tone.HoloCyan.Fade(.9f));
        c.Move(MidX, MidY + 42, () => new Landmarks(c, relief).Tower(districts[1].Color));
        c.Restore();
    }

    static void Train(SKCanvas c)
    {
        // The track floats 6 above the edge of the park; its shadow falls 8 below it.
        using var ring = Oval(MidX, MidY - 6, Inner * .93f * Wide, Inner * .93f * Flat);
        c.Move(0, 8, () => c.Line(ring, Tone.Dusk.Fade(.28f), 12));
        c.Line(ring, Tone.Dusk, 12);
        c.Line(ring, Tone.White, 7);
        foreach (var angle in new[] { 62f, 78, 94 })
        {
            var p = At(angle, Inner * .93f);
            // The cars ride 12 above the ground, 6 above the track. The middle one, at 78 degrees,
            // stays level; the others turn by 16 * .7 = 11.2, one to either side.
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
        c.Fill(all, P(100, 0), P(900, 750), Tone.Hex("5CC8F5"), Tone.Hex("2F8FEA"), Tone.Hex("2A55CC"));
        c.Glow(60, 40, 620, Tone.Hex("C8F6FF").Fade(.55f));
        // The fixed seed puts the waves in the same places on every run. Each wave draws four
        // numbers in this order, so one more call in the loop would move those that follow.
        var dice = new Random(4);
        for (var i = 0; i < 110; i++)
        {
            var (x, y, w) = (dice.Next(-20, 1340), dice.Next(8, 745), 8 + dice.Next(22));
            using var wave = Oval(x, y, w, 1.6f);
            c.Fill(wave, Tone.White.Fade(.12f + .3f * (float)dice.NextDouble()));
        }
        // The last number is the boat's scale: the second is the same boat at .7 of the size.
        foreach (var (x, y, k) in new[] { (140f, 172f, 1f), (905f, 165f, .7f) })
            c.Move(x, y, () =>
            {
                using var wake = Svg("M-24 12 Q-80 6 -130 -4 Q-84 16 -130 34 Q-70 26 -18 20Z");
                c.Fill(wake, P(-20, 0), P(-130, 0), Tone.White.Fade(.8f), Tone.White.Fade(0));
                using var sail = Svg("M4 -2 L4 -46 Q28 -30 34 -4Z M-2 -2 L-2 -36 Q-18 -22 -22 -4Z");
                c.Line(sail, Tone.Dusk, 3);
                c.Fill(sail, P(-22, 0), P(34, 0), Tone.White, Tone.Hex("D4DCFF"));
                using var hull = Svg("M-28 4 H38 L26 20 H-18Z");
                c.Line(hull, Tone.Dusk, 3);
                c.Fill(hull, Tone.Pink.Light(), Tone.Pink.Shade());
            }, k);
    }
}
