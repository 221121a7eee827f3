/*
 * Draws the buildings by which districts are told apart, round (0, 0) with the ground at y = 0 and
 * heights as negative y. Paint picks one by district id; Tower is called on its own for the middle
 * of the city. Solid bodies come from Relief, while clocks, beams, glass and rings are drawn flat
 * on top. Both must work on the same canvas, because the parts are placed by moving it and Relief
 * has to move along.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Maps;

/// <summary>By its landmark one knows a district at a glance.</summary>
sealed class Landmarks(SKCanvas c, Relief relief)
{
    /// <summary>
    /// In radians, about -24 degrees. Blocks turned so show their front and their left side, which
    /// Relief lights at about .19 and .98; one shared turn keeps the buildings in line.
    /// </summary>
    const float Turn = -.42f;

    static readonly SKColor Plaster = Tone.Hex("FFF6E6"), Gold = Tone.Hex("F5BE4E");

    public void Paint(int district, SKColor color)
    {
        switch (district)
        {
            case 2: School(color); break;
            case 3: Crane(color); break;
            case 4: Bulb(color); break;
            case 5: Mirror(color); break;
            // District 6 comes here, and so does an id without a case of its own.
            default: Office(color); break;
        }
    }

    void School(SKColor color)
    {
        relief.Block(88, 34, 26, Turn, Plaster, color, 9);
        // No pitch, so this wall has no windows and leaves room for the clock.
        relief.Block(30, 30, 56, Turn, Plaster, color);
        // The roof starts at 56, the height of the block below, and is 6 wider, so it juts out by
        // 3 on each side.
        relief.Spire(36, Turn, 56, 26, color.Mix(Tone.Dusk, .15f));
        Clock(-5, -40, 9);
    }

    void Office(SKColor color)
    {
        relief.Block(78, 36, 34, Turn, Tone.Hex("DDF3EA"), color, 8);
        relief.Block(38, 34, 88, Turn, Tone.Hex("F1FBF6"), color, 8);
        // Last, because it lies over the windows of the high block.
        Clock(-6, -72, 13);
    }

    /// <summary>On four legs over the containers that it loads.</summary>
    void Crane(SKColor color)
    {
        var steel = color.Mix(Tone.Red, .5f);
        // The containers are painted before the beams, so that the crane stands over them.
        foreach (var (x, y, k) in new[] { (-34f, -2f, "4DB6E8"), (30, 2, "FFC65C"), (4, 8, "5FCB9B") })
            c.Move(x, y, () => relief.Block(28, 13, 13, Turn, Tone.Hex(k), Tone.Hex(k)));
        Beam(steel, 7, -6, -8, -2, -84);
        Beam(steel, 7, 26, -10, 12, -84);
        Beam(steel, 5, -6, -38, 22, -44);
        Beam(steel, 9, -52, -72, 58, -98);
        // The rope starts on the boom: at x = -44 that is at -72 - 8 * 26 / 110 = -73.9. The load
        // is painted after it and covers its lower end.
        Beam(Tone.Dusk, 2, -44, -74, -44, -40);
        c.Move(-44, -24, () => relief.Block(22, 11, 12, Turn, Tone.Hex("FF8F6B"), Tone.Hex("FF8F6B")));
        c.Move(10, -84, () => relief.Block(20, 16, 14, Turn, Plaster, steel));
    }

    void Beam(SKColor color, float width, float x, float y, float toX, float toY)
    {
        // Invariant formatting keeps the decimal point; a decimal comma would split one number
        // into two in the path.
        using var beam = Svg(FormattableString.Invariant($"M{x} {y} L{toX} {toY}"));
        c.Line(beam, color.Edge(), width + 3);
        c.Line(beam, color, width);
        // The bright streak moves .28 of the width towards the upper left and is .15 to each side,
        // so it ends at .43, inside the beam's half of .5.
        c.Move(-width * .2f, -width * .2f, () => c.Line(beam, color.Light(), width * .3f));
    }

    void Bulb(SKColor color)
    {
        relief.Block(58, 44, 12, Turn, color.Mix(Tone.White, .4f), Plaster);
        c.Glow(0, -66, 84, Tone.Hex("FFE27A").Fade(.85f));
        using var glass = Svg("M-12 -28 C-13 -46 -33 -50 -33 -74 C-33 -110 33 -110 33 -74 C33 -50 13 -46 12 -28Z");
        c.Line(glass, color.Edge(), 4);
        c.Fill(glass, P(-26, -100), P(26, -34), Tone.Hex("FFFDF0"), Tone.Hex("FFE98C"), Tone.Hex("FFB53C"));
        using var shine = Svg("M-22 -80 C-22 -92 -14 -98 -6 -98 C-14 -92 -18 -86 -17 -72Z");
        c.Fill(shine, Tone.White.Fade(.95f));
        using var wire = Svg("M-6 -30 L-9 -62 L-3 -54 L2 -62 L8 -54 L11 -63 L6 -30");
        c.Line(wire, Tone.Hex("E0762A"), 2.6f);
        // The cap goes on last: it hides the ends of the wire and the open neck of the glass.
        using var cap = Svg("M-13 -30 H13 V-16 Q0 -9 -13 -16Z");
        c.Line(cap, Tone.Dusk, 3.5f);
        c.Fill(cap, P(-13, 0), P(13, 0), Tone.Hex("E9EDFA"), Tone.Hex("9AA6D4"), Tone.Hex("6C74B4"));
    }

    void Mirror(SKColor color)
    {
        relief.Block(62, 36, 14, Turn, color.Mix(Tone.White, .3f), Plaster);
        using var frame = Oval(0, -62, 33, 46);
        c.Line(frame, Gold.Edge(), 13);
        // Leaves 2 of the dark line outside; the glass then covers the inner half of the gold, of
        // which 4.5 remains.
        c.Line(frame, P(-33, -108), P(33, -16), Tone.Hex("FFF1B8"), Tone.Hex("D98B2E"), 9);
        c.Fill(frame, P(-26, -104), P(26, -20), Tone.Hex("F4FCFF"), Tone.Hex("8FD8FF"), Tone.Hex("5C8CF0"));
        // The streaks run past the oval at both ends, so they are clipped to it.
        c.Inside(frame, () =>
        {
            using var gleam = Poly(0, P(-10, -112), P(8, -112), P(-18, -12), P(-36, -12));
            using var second = Poly(0, P(16, -112), P(22, -112), P(-4, -12), P(-10, -12));
            c.Fill(gleam, Tone.White.Fade(.6f));
            c.Fill(second, Tone.White.Fade(.6f));
        });
    }

    /// <summary>The clock tower in the middle of the city, with the great stone in its ring.</summary>
    public void Tower(SKColor color)
    {
        // The three blocks all stand on the ground, not on one another. Each is slimmer and higher
        // than the one before and is painted over it, so it seems to rise out of its roof.
        relief.Block(112, 70, 14, Turn, Plaster, color.Light());
        relief.Block(70, 46, 30, Turn, Plaster, color, 9);
        relief.Block(30, 30, 78, Turn, Tone.Hex("FFE9C4"), color);
        Clock(-5, -62, 11);
        c.Glow(0, -112, 90, Tone.HoloCyan.Fade(.75f));
        using var ring = Oval(0, -104, 44, 11);
        // The boxes cut the ring at its middle, y = -104: the back half is painted before the
        // stone and the front half after it, so the ring goes round the stone.
        using var back = Round(Box(-60, -124, 120, 20), 0);
        using var front = Round(Box(-60, -104, 120, 20), 0);
        c.Inside(back, () => c.Line(ring, Tone.Hex("8E86E0"), 5));
        c.Facets(Shard(0, -86, 30, 60, 3), Tone.HoloCyan.Mix(Tone.Blue, .15f), .34f, 1.6f);
        c.Inside(front, () =>
        {
            c.Line(ring, Tone.Dusk, 8);
            c.Line(ring, Tone.Hex("E6E1FF"), 5);
        });
    }

    void Clock(float x, float y, float r)
    {
        using var face = Disc(x, y, r);
        // Sizes follow the radius: for r = 10 the line is 4.2 wide and shows 2.1 outside the face,
        // and the long hand is 6 long.
        c.Line(face, Tone.Dusk, r * .42f);
        c.Fill(face, Tone.White, Tone.Hex("E4E8FF"));
        using var hands = Svg(FormattableString.Invariant($"M{x} {y - r * .6f} V{y} L{x + r * .4f} {y + r * .3f}"));
        c.Line(hands, Tone.Pink, r * .2f);
    }
}
