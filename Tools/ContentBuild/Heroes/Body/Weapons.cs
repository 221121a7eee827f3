/*
 * Paints one hero's weapon around a grip at 0,0. Draw lays a faint glow, then picks a case by
 * suit.Weapon and builds the piece from shared parts: Rod and Grip for what the hand holds, Glass
 * and Crystal for the stone, Plate for trimmed covers, Emblem for the team's sign. Later shapes
 * cover earlier ones, so the calls within a case run from back to front. The string and arrow of a
 * bow are left to String, since they depend on how far the hand has drawn. The palettes are set at
 * construction and only read afterwards.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What each hero fights with: a thing of daily life, half turned to crystal. The grip is at 0,0, the tip points down.</summary>
sealed class Weapons(HeroLook look, Suit suit, SKColor metal)
{
    readonly Shades _stone = Shades.Of(suit.Stone.Color()), _colour = Shades.Of(suit.Colour), _metal = Shades.Of(metal), _dark = Shades.Of(Tone.Dusk),
        _pale = Shades.Of(Tone.Paper);

    /// <summary>Whether it goes over the hand instead of into it.</summary>
    public bool IsWorn => suit.Weapon is Weapon.Gauntlet or Weapon.Claw or Weapon.Cannon;

    /// <summary>The string of a bow and the arrow on it, as far as the other hand has drawn them.</summary>
    public void String(SKCanvas c, float nock)
    {
        // The ends have to meet the tips of the bow's arc in Draw, which lie at 178,-98 on either
        // side. Only the middle moves: a nock of 96 leaves the cord level, and more bends it away
        // from the arrow's tip.
        using var cord = Curve.Open($"-176,-96! 27,{-nock}! 176,-96!");
        c.Line(cord, _stone.Line, 7);
        c.Line(cord, suit.Glow.Mix(Tone.White, .5f), 4);
        // it lies on the hand, clear of the arm behind it
        c.Move(27, 0, () => Crystal(c, 7, 9, 150, 0, -nock));
    }

    /// <summary>The part that glows, and how far.</summary>
    (float Y, float Radius) Heart => suit.Weapon switch
    {
        Weapon.Blade => (150, 130),
        Weapon.Gauntlet => (90, 130),
        Weapon.Fork or Weapon.Ruler => (140, 110),
        Weapon.Crescent or Weapon.Spear => (180, 110),
        Weapon.Bow => (90, 120),
        Weapon.Pin => (-58, 90),
        Weapon.Claw => (110, 120),
        Weapon.Wand => (124, 110),
        Weapon.Baton => (168, 70),
        Weapon.Cannon => (180, 110),
        Weapon.Wrench => (160, 110),
        _ => (0, 0),
    };

    /// <summary>
    /// A Weapon without a case here is drawn as the bolster, and one without an entry in Heart gets
    /// no glow, so a new one needs both.
    /// </summary>
    public void Draw(SKCanvas c)
    {
        // Anchor, fan, lantern and bolster get radius 0 from Heart and skip the glow. For the rest
        // it spreads to .7 of the radius, 91 for the blade's 130, and is painted first so that the
        // weapon lies over it.
        var (at, radius) = Heart;
        if (radius > 0) c.Spot(0, at, radius * .7f, radius * .7f, suit.Glow.Mix(_stone.Base, .2f).Fade(.14f), .02f);
        switch (suit.Weapon)
        {
            case Weapon.Blade:
                Grip(c, 44);
                using (var rose = Geo.Star(0, 34, 62, 8, .5f, 2))
                    c.Part(rose, _metal, 2.4f, .6f);
                foreach (var side in new[] { -1, 1 })
                {
                    // the needle of a compass: one half points home
                    using var half = Curve.Poly(0, 20, side * 31, 84, 0, 276);
                    Edge(c, half);
                    // The left half is light and the right one dark, so a ridge seems to run down
                    // the middle. The bevels reverse this, shadow on the light half and white on
                    // the dark one, and so stand out as planes of their own.
                    c.Fill(half, side < 0 ? [Tone.White, suit.Glow] : [_stone.Base, _colour.Base]);
                    using var bevel = Curve.Poly(side * 31, 84, 0, 276, side * 17, 92);
                    c.Fill(bevel, side < 0 ? _stone.Shade.Thin(.35f) : Tone.White.Fade(.45f));
                }
                // Two lines of 13 and 8.5 on one circle leave a dark rim of 2.25 on either side of
                // the metal. The ring's inner edge is 26.5 from the centre, which leaves room for
                // the emblem of 19.
                using (var ring = Geo.Disc(0, 34, 33))
                {
                    c.Line(ring, _metal.Line, 13);
                    c.Line(ring, _metal.Base, 8.5f);
                }
                Emblem(c, 34, 19);
                break;
            case Weapon.Gauntlet:
                // The crystals start at y 16 and go first, so that the finger plates hide their
                // roots. The two long ones come after the outer pair and lie over it.
                foreach (var (turn, length) in new[] { (-26, 96), (26, 96), (-9, 136), (9, 124) }) Crystal(c, 7, 14, length, turn);
                for (var x = -32; x < 32; x += 16)
                {
                    c.Part($"{x},2! {x + 16},2! {x + 15},27! {x + 8},37! {x + 1},27!", _dark, .4f);
                    c.Part($"{x + 2.5f},10! {x + 13.5f},10! {x + 12},21! {x + 8},26! {x + 4},21!", _metal, .3f);
                }
                Plate(c, $"-19,-54! 0,-62! 19,-54! 34,-16 36,8! 0,20! -36,8! -34,-16");
                c.Facets([new(0, -42), new(15, -18), new(0, 6), new(-15, -18)], _stone.Light, .4f, 1.6f);
                break;
            case Weapon.Fork:
                Rod(c, -120, 66, 6);
                // Both prongs begin at 0,62, and the last width of 0 lets them run out in a point.
                // The emblem covers the place where they part from the rod. Widths gets one number
                // for each point of the curve.
                foreach (var side in new[] { -1, 1 })
                    Glass(c, new Ribbon(Curve.Points($"0,62 {side * 22},72 {side * 29},110 {side * 27},186 {side * 24},226"), Ribbon.Widths(7, 8, 9, 11, 0))
                        .Outline);
                Emblem(c, 66, 17);
                break;
            case Weapon.Ruler:
                Grip(c, 30);
                Glass(c, Curve.Closed($"-15,18! 15,18! 15,226! 0,246! -15,226!"));
                // Nineteen ticks, 10 apart from y 32 to 212, start at the right edge. The first
                // and each fifth after it are 15 long and reach the middle; the others are 8.
                for (var i = 0; i < 19; i++)
                {
                    using var tick = Curve.Poly(15, 32 + i * 10, 15 - (i % 5 == 0 ? 15 : 8), 32 + i * 10, 15 - (i % 5 == 0 ? 15 : 8), 34.4f + i * 10, 15,
                        34.4f + i * 10);
                    c.Fill(tick, _stone.Line);
                }
                c.Part($"-26,8! 26,8! 22,20! -22,20!", _metal);
                break;
            case Weapon.Crescent:
                Rod(c, -130, 120, 6);
                Glass(c, Curve.Closed($"-26,246! -62,204 -52,140 0,116 52,134 70,176! 36,156 -8,162 -32,198"));
                c.Facets([new(16, 226), new(29, 200), new(16, 176), new(3, 200)], _metal.Base, .4f, 1.5f);
                Emblem(c, 122, 15);
                break;
            case Weapon.Bow:
                using (var arc = new Ribbon(Curve.Points("-178,-98 -126,-22 -66,20 0,32 66,20 126,-22 178,-98"),
                    Ribbon.Widths(4, 10, 13, 15, 13, 10, 4)).Outline)
                    c.Trimmed(arc, _colour, _metal.Base, 5);
                // The shape is given for the right limb only and mirrored for the left. The turn
                // changes sign with the side, so that both lean alike.
                foreach (var side in new[] { -1, 1 })
                    c.Move(side * 100, -2, () => c.Part($"0,6! 20,18 16,58! -12,34", _colour with { Base = _colour.Base.Mix(suit.Glow, .4f) }),
                        turn: -24 * side, mirror: side < 0);
                Emblem(c, 30, 19);
                break;
            case Weapon.Pin:
                Rod(c, -30, 40, 6);
                Crystal(c, 8, 11, 250);
                using (var bead = Geo.Disc(0, -50, 25))
                {
                    c.Rim(bead, _colour.Line, 2.4f);
                    c.Fill(bead, suit.Glow, _colour.Base, _colour.Shade);
                }
                c.Spot(-8, -59, 8, 5, Tone.White, .6f);
                foreach (var side in new[] { -1, 1 })
                    Glass(c, Curve.Closed($@"{side * 6},40! {side * 30},14 {side * 62},16 {side * 58},44 {side * 36},58! {side * 44},78 {side * 20},84
                        {side * 4},60!"));
                // It comes last because it binds the wings: their roots lie within 6 of the
                // middle, between 40 and 60, and this covers 30 to 74.
                c.Part($"-9,30! 9,30! 7,74! -7,74!", _metal);
                break;
            case Weapon.Anchor:
                Rod(c, -70, 246, 11);
                Glass(c, new Ribbon(Curve.Points($"-136,140 -102,226 0,268 102,226 136,140"), Ribbon.Widths(7, 22, 30, 22, 7)).Outline);
                foreach (var side in new[] { -1, 1 }) Glass(c, Curve.Closed($"{side * 170},150! {side * 134},92! {side * 96},158!"));
                Emblem(c, 256, 30);
                c.Part($"-62,-50! 62,-50! 66,-40! 62,-28! -62,-28! -66,-40!", _metal);
                using (var ring = Geo.Disc(0, -92, 22))
                {
                    c.Line(ring, _metal.Line, 15);
                    c.Line(ring, _metal.Base, 9.5f);
                }
                break;
            case Weapon.Claw:
                // i * i is 1 for both outer claws and 0 for the middle one, so their tips end at
                // 168 and the middle one at 182.
                for (var i = -1; i <= 1; i++)
                    Glass(c, Curve.Closed($"{i * 15 - 7},18! {i * 15 + 7},18! {i * 42 + 9},94 {i * 72 - 4},{182 - 14 * i * i}! {i * 38 - 8},92"));
                Plate(c, $"-20,-48! 20,-48! 32,-6 32,22! 0,38! -32,22! -32,-6");
                Emblem(c, -2, 15);
                break;
            case Weapon.Wand:
                Rod(c, -30, 120, 6);
                for (var i = 1; i <= 3; i++)
                    Glass(c, new Ribbon(Curve.Points($"{-18 * i},{150 + i * 8} 0,{156 + i * 16} {18 * i},{150 + i * 8}"), Ribbon.Widths(1, 4.5f, 1)).Outline);
                Glass(c, Geo.Svg("M0 84C-40 114-46 138-34 150-20 162-4 154 0 140 4 154 20 162 34 150 46 138 40 114 0 84z"));
                Emblem(c, 88, 11);
                break;
            case Weapon.Spear:
                Rod(c, -140, 120, 6);
                foreach (var x in new[] { -24f, 0, 24 })
                    Glass(c, Curve.Closed($"{x * .7f - 6},118! {x * .7f + 6},118! {x + 8},176 {x},{(x == 0 ? 236 : 210)}! {x - 8},176"));
                c.Part($"-26,104! 26,104! 22,126! -22,126!", _metal);
                break;
            case Weapon.Baton:
                Crystal(c, 6, 7, 178);
                using (var cork = Curve.Closed($"0,-34 12,-18 9,14 0,20 -9,14 -12,-18"))
                    c.Part(cork, _colour, 2.2f, .6f);
                c.Move(30, 140, () => c.Icon("note", 0, 0, 40, suit.Glow, _stone.Line, 6), turn: 180);
                break;
            case Weapon.Fan:
                // Seven leaves, 17 apart from -51 to 51, turn about the grip. Move has to run the
                // lambda at once: a for loop has a single i for all its rounds, and a lambda kept
                // for later would find 4 in it.
                for (var i = -3; i <= 3; i++)
                    c.Move(0, 0, () =>
                    {
                        using var leaf = Curve.Closed($"-3,8! 3,8! 21,140! 0,152 -21,140!");
                        c.Part(leaf, i % 2 == 0 ? _colour : _pale, 2, .5f);
                        c.Facets([new(0, 92), new(7, 108), new(0, 122), new(-7, 108)], _stone.Base, .4f, 1);
                        using var gold = Curve.Closed($"-20,130! 20,130! 21,140! 0,152 -21,140!");
                        c.Fill(gold, _metal.Base);
                    }, turn: i * 17);
                using (var pivot = Geo.Disc(0, 4, 9))
                    c.Part(pivot, _metal, 2, .3f);
                break;
            case Weapon.Cannon:
                Plate(c, $"-26,-52! 26,-52! 40,0 40,70! 30,118! -30,118! -40,70! -40,0");
                c.Part($"-32,108! 0,112 32,108! 44,144! 0,152 -44,144!", _metal, .9f);
                // The crystal begins at 146, inside the muzzle, and ends at 206: length is the y
                // of the tip, not a distance from the start.
                Crystal(c, 24, 22, 206, 0, 146);
                foreach (var y in new[] { 66, 84 }) c.Stroke($"-30,{y} 0,{y + 5} 30,{y}", 7, suit.Glow, end: .7f);
                foreach (var side in new[] { -1, 1 }) Glass(c, Curve.Closed($"{side * 38},-2! {side * 66},-34! {side * 60},34! {side * 38},60!"));
                Emblem(c, 18, 24);
                break;
            case Weapon.Wrench:
                Rod(c, -70, 120, 11);
                Glass(c, Curve.Closed($"-20,104! -46,134 -46,178 -24,206! -16,206! -16,160! 0,148! 16,160! 16,206! 24,206! 46,178 46,134 20,104!"));
                Emblem(c, 128, 12);
                break;
            case Weapon.Lantern:
                Rod(c, -150, 90, 6);
                // This spot gives the lantern the glow it doesn't get from Heart. The flame goes
                // over the pane, and the two plates come last to cover the pane's upper and lower
                // edges.
                c.Spot(0, 146, 96, 96, Tone.Gold.Fade(.6f));
                c.Facets([new(-24, 98), new(24, 98), new(38, 150), new(28, 190), new(-28, 190), new(-38, 150)], Tone.Gold, .6f, 2);
                Crystal(c, 8, 13, 176, 0, 108);
                Plate(c, $"-16,82! 16,82! 32,104! -32,104!");
                Plate(c, $"-40,184! 40,184! 14,206 0,230! -14,206");
                break;
            default:
                Rod(c, -96, 110, 8);
                Pillow(c);
                break;
        }
    }

    /// <summary>A bolster as thick as a barrel, with a star on the end that strikes.</summary>
    void Pillow(SKCanvas c)
    {
        using var bolster = Curve.Closed($"-104,78 0,68 96,80 112,96 118,148 112,202 96,218 0,228 -104,218 -122,148");
        c.Part(bolster, _colour, 2.6f, 1.6f);
        c.Inside(bolster, () =>
        {
            foreach (var x in new[] { -62, -6, 50 })
            {
                // The edges bulge by 8 at y 148, so the flat stripe seems to run round the barrel.
                // It overshoots the bolster above and below, and Inside trims it.
                using var stripe = Curve.Closed($"{x},60! {x + 26},60! {x + 34},148 {x + 26},236! {x},236! {x + 8},148");
                c.Fill(stripe, _pale.Base);
            }
            c.Shade(bolster.Moved(10, 74), _colour);
            c.Spot(-30, 100, 90, 15, Tone.White.Fade(.6f));
        });
        using var end = Curve.Oval(-100, 148, 30, 70);
        c.Trimmed(end, _pale, _metal.Base, 7);
        using var star = Geo.Star(-100, 148, 30, 5, .52f, 4);
        c.Part(star, _stone, 2.4f, .8f);
    }

    void Grip(SKCanvas c, float length)
    {
        c.Part($"-6,{-length}! 6,{-length}! 6,12! -6,12!", _dark);
        c.Part($"-34,10! 0,4! 34,10! 26,24! -26,24!", _metal);
    }

    /// <summary>
    /// from and to are y values, half is half the thickness. The wrapping and the lower ring stay
    /// at the hand whatever the rod's length, so to has to lie beyond 36.
    /// </summary>
    void Rod(SKCanvas c, float from, float to, float half)
    {
        using (var rod = Curve.Poly(-half, from, half, from, half, to, -half, to))
        {
            c.Rim(rod, _dark.Line, 2.2f);
            c.Fill(rod, new SKPoint(-half, 0), new SKPoint(half, 0), _pale.Shade, Tone.White, _pale.Base, _pale.Shade, _pale.Shade.Mix(_dark.Base, .5f));
        }
        // The wrapping starts at -30, or at the rod's own top if that is lower down, so it doesn't
        // jut out above a short rod.
        c.Part($"{-half - 1},{MathF.Max(from, -30)}! {half + 1},{MathF.Max(from, -30)}! {half + 1},30! {-half - 1},30!", _dark, .35f);
        foreach (var y in new[] { from, 32 }) c.Part($"{-half - 3},{y - 4}! {half + 3},{y - 4}! {half + 3},{y + 4}! {-half - 3},{y + 4}!", _metal, .2f);
    }

    /// <summary>The line round a piece of the stone, and the light that sets it off from a suit of the same colour.</summary>
    void Edge(SKCanvas c, SKPath shape)
    {
        // The two pale lines overlap, so the halo is denser within 3.5 of the edge and ends at
        // 5.5. The shape has to be filled after this call, which hides the inner half of the
        // lines.
        foreach (var width in new[] { 7, 11 }) c.Line(shape, suit.Glow.Mix(Tone.White, .5f).Fade(.3f), width);
        c.Rim(shape, _stone.Line, 2.2f);
    }

    void Plate(SKCanvas c, FormattableString outline)
    {
        using var plate = Curve.Closed(outline);
        c.Trimmed(plate, _colour, _metal.Base, 7);
    }

    /// <summary>A piece of the stone, of any shape: it grows white towards the tip, and light runs along its edge.</summary>
    void Glass(SKCanvas c, SKPath shape)
    {
        // Glass takes over the path and disposes of it at the end, so a caller hands in a fresh
        // one and must not use it again.
        var box = shape.Bounds;
        Edge(c, shape);
        c.Fill(shape, new SKPoint(box.Left, box.Top), new SKPoint(box.Right, box.Bottom), _stone.Base.Mix(_stone.Light, .35f), _stone.Base, _stone.Light);
        c.Crescent(shape, new(-8, -5), _stone.Base.Fade(.6f));
        c.Inside(shape, () =>
        {
            c.Stripes(shape, Tone.White.Fade(.3f), box.Width * .1f + 3, box.Width * .4f + 9);
            c.Line(shape, Tone.White.Fade(.8f), 3.4f);
        });
        shape.Dispose();
    }

    void Emblem(SKCanvas c, float y, float radius)
    {
        using var disc = Geo.Disc(0, y, radius);
        c.Part(disc, _metal, 2.1f, .4f);
        // The sign is scaled by radius / 66 to fit its disc: a radius of 33 would draw it at half
        // size.
        c.Move(0, y, () => Emblems.Draw(c, look.Team, Tone.Night), radius / 66);
    }

    /// <summary>
    /// The right shoulder sits at .62 of the way to the tip and the left at .52, so the crystal
    /// looks grown, not turned. With from 16 and length 96 they lie at y 65.6 and 57.6. The turn is
    /// about 0,0, so a turned crystal still points away from the grip.
    /// </summary>
    void Crystal(SKCanvas c, float half, float shoulder, float length, float turn = 0, float from = 16) => c.Move(0, 0, () =>
    {
        using var shape = Curve.Poly(-half * .8f, from, half * .8f, from, shoulder, from + (length - from) * .62f, 0, length, -shoulder * .9f,
            from + (length - from) * .52f);
        Edge(c, shape);
        c.Fill(shape, _stone.Light, suit.Glow.Mix(Tone.White, .5f), Tone.White);
        using var shade = Curve.Poly(half * .1f, from, half * .8f, from, shoulder, from + (length - from) * .62f, 0, length, shoulder * .12f,
            from + (length - from) * .5f);
        c.Fill(shade, _stone.Base.Thin(.7f));
        using var glint = Curve.Poly(-half * .5f, from + 8, -half * .1f, from + 8, -shoulder * .1f, from + (length - from) * .5f, -shoulder * .6f,
            from + (length - from) * .5f);
        c.Fill(glint, Tone.White.Fade(.6f));
    }, turn: turn);
}
