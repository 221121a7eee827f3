/*
 * Chooses what the hero carries behind her from the suit's back, and paints the glass fan, quiver,
 * cog and cloud; the other parts of the class paint the rest. Add is the way in: it first straps
 * on a cannon if there is one, then runs the one case that fits, and a back without a case adds
 * nothing. Most cases give Mount a name, a depth, a bone and a callback that paints the piece. A
 * greater depth lies nearer to us, which is how the cloud can close round her from both sides.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stiff and airy things behind the hero, which tremble a little.</summary>
sealed partial class SuitBacks(SuitKit kit) : BackPiece(kit)
{
    public override void Add()
    {
        // it bears a part of the cannon's weight
        if (Suit.Weapon == Weapon.Cannon) Strap(1, Panel);
        switch (Suit.Back)
        {
            case SuitBack.Water: Water(); break;
            case SuitBack.Panes:
                Panes();
                break;
            case SuitBack.Crescent:
                Moon();
                break;
            case SuitBack.Quiver:
                Mount("quiver", 5, "chest", new(0, 300), new(-180, -60), Quiver);
                Strap(-1, Shades.Of(Tone.Hex("8A5A3A")));
                break;
            case SuitBack.Butterfly: Butterfly(); break;
            case SuitBack.Cog: Mount("cog", 4, "chest", new(0, 240), new(0, 40), Cog, .2f); break;
            case SuitBack.Cloud: Cloud(); break;
        }
    }

    /// <summary>Rulers and set squares of glass, fanned out to both sides from a protractor round head and shoulders.</summary>
    void Panes()
    {
        // The centre of ring and panes lies at 0,high. Both the ring's painting and the Move of
        // each pane use it, so the feet of the panes stay on the ring.
        const float high = 40, ring = 262;
        (int, float Turn, float, float)[] fan = [(0, -90, 440, 46), (1, -54, 490, 50), (2, -18, 516, 54), (3, 18, 516, 54),
            (4, 54, 490, 50), (5, 90, 440, 46)];
        Mount("panes", 3.8f, "chest", new(0, 230), new(0, 60), c =>
        {
            // Degrees run clockwise from straight up: 0 gives 0,-222 on the ring and 90 gives
            // 262,40.
            SKPoint At(float turn, float radius) => new(MathF.Sin(turn * MathF.PI / 180) * radius, high - MathF.Cos(turn * MathF.PI / 180) * radius);
            using var arc = new Ribbon([.. Enumerable.Range(-20, 41).Select(i => At(i * 9, ring))], _ => 20).Outline;
            c.Rim(arc, Metal.Line, 2.1f);
            Lathe.Fill(c, arc, new(0, high), Metal.Light.Mix(Tone.White, .5f), Metal.Base, Metal.Shade.Mix(Metal.Line, .3f));
            c.Crescent(arc, new(2.4f, 2.2f), Tone.White.Thin(.8f));
            // Stops before 180, which is the same place as -180. Every fifth mark, at a multiple
            // of 30, is 22 long instead of 12.
            for (var turn = -180; turn < 180; turn += 6)
            {
                var (from, to) = (At(turn, ring + 16), At(turn, ring + (turn % 30 == 0 ? -6 : 4)));
                c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Metal.Line, 3);
            }
            // each pane stands in a clasp
            foreach (var (_, turn, _, wide) in fan)
                c.Move(At(turn, ring).X, At(turn, ring).Y, () =>
                {
                    // Reaches 9 beyond the pane's foot on both sides: a pane 46 wide gets a clasp
                    // from -32 to 32.
                    var half = wide * .5f + 9;
                    Forge(c, $"{-half},-52! {half},-52! {half - 6},-14! 15,24! -15,24! {6 - half},-14!", 2.6f);
                    Stud(c, 0, -22, 9);
                }, turn: turn);
        }, .2f);
        // Depths run from 3 to 3.5, so each pane overlaps the one before it, and all stay under
        // the ring at 3.8, whose clasps hide their feet. A ninth pane would reach the ring's own
        // depth.
        foreach (var (i, turn, length, wide) in fan)
            Mount("pane" + i, 3 + i * .1f, "chest", new(0, 230), new(MathF.Sign(turn) * 300, MathF.Abs(turn) * 3 - 160), c => c.Move(0, high, () =>
            {
                // The longer corner points away from the middle, so the left half mirrors the
                // right. At 90 degrees the foot spans -23 to 23, and the top slants from
                // -27.6,-394 to 46,-440.
                using var pane = turn > 0
                    ? Curve.Poly(-wide * .5f, -ring, wide * .5f, -ring, wide, -length, -wide * .6f, -length + 46)
                    : Curve.Poly(-wide * .5f, -ring, wide * .5f, -ring, wide * .6f, -length + 46, -wide, -length);
                // its side shows below it, however it is turned
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                // Turns the shift of 8,9 back by the pane's own angle, since the canvas is already
                // turned. At 90 degrees it becomes 9,-8 here, which is painted as 8,9 again.
                using (var side = pane.Moved(8 * cos + 9 * sin, 9 * cos - 8 * sin))
                {
                    c.Line(side, Stone.Line, 5);
                    c.Fill(side, Stone.Shade.Mix(Stone.Line, .25f));
                }
                Pane(c, pane, Stone.Base.Mix(Colour.Base, .25f).Mix(Tone.Night, .2f), 0);
                c.Line(pane, Stone.Line, 3);
                c.Inside(pane, () => c.Line(pane, Tone.White.Fade(.8f), 11));
                c.Inside(pane, () =>
                {
                    // Marks start beyond the left edge and are clipped to the glass. The first, at
                    // -286, counts as (286 - 262) / 14 = 1 in whole numbers, so the fifth, at
                    // -342, is the first long one.
                    for (var y = -ring - 24; y > -length; y -= 14) c.Trace($"{-wide},{y}! {((int)(-y - ring) / 14 % 5 == 0 ? 2 : -wide * .28f)},{y}!",
                        Stone.Line.Fade(.75f), 2.4f);
                });
            }, turn: turn), .5f + i * .1f);
    }

    /// <summary>Arrows with leaves for feathers.</summary>
    void Quiver(SKCanvas c) => c.Move(-30, 452, () =>
    {
        // one looks into it from above
        using var mouth = Geo.Oval(0, -190, 46, 17);
        c.Rim(mouth, Tone.Hex("4A2A22"), 4);
        c.Fill(mouth, Tone.Hex("3A1E20"));
        // The shortest arrow's lowest feather ends 198 above its foot, about 193 once it is
        // turned, just clear of the mouth at 190. A shorter arrow would dip its feathers into the
        // case.
        foreach (var (x, turn, length) in new[] { (22f, -14f, 330f), (6, -5, 372), (-9, 4, 350), (-24, 13, 316) })
            c.Move(x, 0, () =>
            {
                c.Cord($"0,0! 0,{-length}!", Panel, 9, 5);
                foreach (var s in new[] { -1, 1 })
                    foreach (var y in new[] { 0f, 34 })
                        Sew(c, $"0,{-length + 84 + y}! {s * 27},{-length + 48 + y} {s * 25},{-length + 4 + y}! 0,{-length + 30 + y}!", y == 0 ? Colour :
                            Colour with { Base = Glow.Mix(Colour.Base, .3f) });
            }, turn: turn);
        // Comes last, to cover the shafts below the mouth. Its hide has the same colour as the
        // strap in Add, so change both together.
        Sew(c, $"-46,-190! -30,-176 0,-171 30,-176 46,-190! 34,120! 0,134 -34,120!", Shades.Of(Tone.Hex("8A5A3A")), Calm, 5);
    }, turn: -58);

    /// <summary>Brass with a bevel on both edges, so that it is a wheel and no card.</summary>
    void Cog(SKCanvas c) => c.Move(-14, 104, () =>
    {
        const float open = 326;
        using var wheel = Cogs.Shape(432, 12);
        using var hole = Geo.Disc(0, 0, open);
        using var ring = wheel.Op(hole, SKPathOp.Difference) ?? throw new InvalidOperationException("a cog without a hole");
        var (brass, shine, deep) = (Metal.Base, Tone.Hex("FFF0B8"), Tone.Hex("8E4624"));
        // as thick as a hand, which is seen from above on the left
        using var side = Enumerable.Range(0, 9).Select(i => ring.Moved(i * 2, i * 2.6f)).United();
        // Nine shifted copies of the ring make the side, and the ring painted over them leaves
        // only the edge. The shift ends at 16,20.8 before the wheel is turned; the 38 degrees
        // bring it to about 0,26, so another turn would also move the thickness.
        c.Rim(side, Shades.Of(deep).Line, 2);
        c.Fill(side, new SKPoint(-190, -210), new SKPoint(190, 210), brass.Mix(deep, .55f), deep);
        Lathe.Fill(c, ring, default, shine.Mix(Tone.White, .4f), brass, deep);
        c.Inside(ring, () =>
        {
            // turned on a lathe
            foreach (var (far, tone) in new[] { (54f, deep.Fade(.7f)), (56.5f, shine.Fade(.7f)), (66, deep.Fade(.5f)), (68, shine.Fade(.6f)) })
            {
                using var turned = Geo.Disc(0, 0, open + far);
                c.Line(turned, tone, 2.2f);
            }
        });
        c.Crescent(ring, new(7, 8), shine.Fade(.8f));
        c.Crescent(ring, new(-8, -9), deep.Fade(.5f));
        // the stone's light runs round in a groove
        using var groove = Geo.Disc(0, 0, open + 16);
        // Narrower lines over wider ones leave a dark border. The widest spans 334.5 to 349.5,
        // outside the hole at 326 and inside the studs, whose centres are at 360.
        foreach (var (tone, wide) in new[] { (deep, 15f), (Stone.Base, 10), (Glow.Mix(Tone.White, .4f), 4) }) c.Line(groove, tone, wide);
        for (var i = 0; i < 12; i++) c.Move(0, 0, () => Stud(c, 0, -open - 34, 8), turn: i * 30 + 15);
    }, turn: 38);

    /// <summary>Soft enough to sleep on, wherever one is: one sinks into it up to the hips.</summary>
    void Cloud()
    {
        if (Frame.IsSmall) return;
        // as far as the gown, round whose hem it stays
        const float hangs = .5f;
        // Back and front share bone, points and the last two values, so that they move as one
        // cloud; a change to one belongs in the other too.
        Mount("cloud", 5, "hips", new(0, 398), new(0, 800), c => Billow(c, [(-330, 566, 24), (-278, 548, 42), (-196, 522, 60), (-106, 480, 50),
            (0, 470, 84), (120, 476, 46), (186, 530, 54)]), .5f, hangs);
        Mount("cloudFront", 47, "hips", new(0, 398), new(0, 800), c => Billow(c, [(-232, 592, 38), (230, 516, 34), (226, 562, 36), (186, 570, 50),
            (-158, 590, 58), (132, 574, 58), (-72, 622, 48), (76, 616, 40), (4, 608, 62)]), .5f, hangs);
    }

    /// <summary>Vapour has no line within, only light above and shade below.</summary>
    void Billow(SKCanvas c, (float X, float Y, float Radius)[] tufts)
    {
        using var discs = new SKPathBuilder();
        foreach (var (x, y, radius) in tufts) discs.AddCircle(x, y, radius);
        using var cloud = discs.Detach();
        // The rim also strokes the arcs where tufts overlap, and the fill must follow to cover
        // them, leaving only the outer line.
        c.Rim(cloud, Colour.Base.Mix(Colour.Line, .5f), 2.4f);
        c.Fill(cloud, Tone.White);
        // The wide pale shade goes first, as it would otherwise cover the narrow deeper one.
        c.Crescent(cloud, new(-14, -34), Colour.Base.Mix(Tone.White, .5f));
        c.Crescent(cloud, new(-5, -11), Colour.Base.Mix(Tone.White, .18f));
    }
}
