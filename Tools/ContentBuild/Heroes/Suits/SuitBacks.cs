using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stiff and airy things behind the hero, which tremble a little.</summary>
sealed class SuitBacks(SuitKit kit) : BackPiece(kit)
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

    /// <summary>Water that rises from the open hand, runs thin behind the hero, comes round broad in front of her and breaks into spray.</summary>
    void Water()
    {
        Mount("water", 4, "hips", new(0, 480), new(0, -120), c =>
        {
            Stream(c, "150,-232 80,-268 -10,-274 -140,-226 -280,-110 -366,50 -380,210 -330,350", 1, 20, 26, 40, 24, 34, 50, 34, 1);
            Spray(c, (184, -200, 9), (160, -296, 7), (70, -322, 10), (-110, -300, 8), (-420, -30, 11), (-446, 40, 6));
        }, .4f);
        Mount("waterFront", 12, "hips", new(0, 480), new(0, 700), c =>
        {
            // it parts before it breaks
            Stream(c, "-60,560 130,610 320,590 460,520 590,500", 2, 30, 22, 14, 1);
            Stream(c, "60,560 250,520 390,400 440,270 520,180", 2, 34, 26, 12, 1);
            Stream(c, "-384,60 -392,230 -310,420 -130,556 90,566 290,500 420,410 560,360", 1, 40, 58, 48, 72, 44, 22, 1);
            Spray(c, (546, 132, 13), (500, 240, 7), (606, 336, 11), (584, 420, 7), (620, 500, 9), (470, 460, 6), (-180, 610, 10), (60, 670, 8));
        }, .5f);
    }

    void Stream(SKCanvas c, string way, params float[] widths)
    {
        var band = new Ribbon(Curve.Points(way), Ribbon.Widths(widths));
        // so long a band is smooth only if curves run through its edges, which meet in points
        string Edge(float side) => string.Join(' ', Enumerable.Range(0, 33)
            .Select(i => (At: band.Point((side < 0 ? i : 32 - i) / 32f, side), Tip: i is 0 or 32))
            .Select(edge => FormattableString.Invariant($"{edge.At.X},{edge.At.Y}{(edge.Tip ? "!" : "")}")));
        using var water = Curve.Closed($"{Edge(-1)} {Edge(1)}");
        c.Line(water, Glow.Fade(.35f), 14);
        c.Rim(water, Stone.Line, 2);
        c.Fill(water, Tone.White.Mix(Glow, .25f), Tone.White.Mix(Glow, .6f), Tone.White.Mix(Glow, .35f));
        c.Inside(water, () =>
        {
            c.Line(water, Stone.Base.Mix(Tone.HoloCyan, .2f), 15);
            var dark = band.DarkEdge;
            foreach (var (from, to, speed, tone) in new[] { (.4f, .95f, 13f, Stone.Base.Mix(Tone.HoloCyan, .5f).Fade(.6f)),
                (.78f, 1.1f, 8, Stone.Base.Fade(.6f)), (-.5f, -.1f, 19, Tone.White.Fade(.6f)), (-.95f, -.72f, 9, Tone.White.Fade(.9f)) })
            {
                using var current = band.Slice(.03f, .97f, t => dark * (from + .12f * MathF.Sin(t * speed)),
                    t => dark * (to + .16f * MathF.Sin(t * speed + 2)));
                c.Fill(current, tone);
            }
        });
    }

    void Spray(SKCanvas c, params (float X, float Y, float Radius)[] drops)
    {
        foreach (var (x, y, r) in drops)
        {
            using var drop = Geo.Disc(x, y, r);
            Pane(c, drop, Stone.Base, 0);
        }
    }

    /// <summary>Rulers and set squares of glass, fanned out to both sides from a protractor round head and shoulders.</summary>
    void Panes()
    {
        const float high = 40, ring = 262;
        (int, float Turn, float, float)[] fan = [(0, -104, 440, 46), (1, -76, 490, 50), (2, -48, 540, 54), (3, 48, 540, 54),
            (4, 76, 490, 50), (5, 104, 440, 46)];
        Mount("panes", 3.8f, "chest", new(0, 230), new(0, 60), c =>
        {
            SKPoint At(float turn, float radius) => new(MathF.Sin(turn * MathF.PI / 180) * radius, high - MathF.Cos(turn * MathF.PI / 180) * radius);
            using var arc = new Ribbon([.. Enumerable.Range(-20, 41).Select(i => At(i * 9, ring))], _ => 20).Outline;
            c.Rim(arc, Metal.Line, 2.1f);
            Lathe.Fill(c, arc, new(0, high), Metal.Light.Mix(Tone.White, .5f), Metal.Base, Metal.Shade.Mix(Metal.Line, .3f));
            c.Crescent(arc, new(2.4f, 2.2f), Tone.White.Thin(.8f));
            for (var turn = -180; turn < 180; turn += 6)
            {
                var (from, to) = (At(turn, ring + 16), At(turn, ring + (turn % 30 == 0 ? -6 : 4)));
                c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Metal.Line, 3);
            }
            // each pane stands in a clasp
            foreach (var (_, turn, _, wide) in fan)
                c.Move(At(turn, ring).X, At(turn, ring).Y, () =>
                {
                    var half = wide * .5f + 9;
                    Forge(c, $"{-half},-52! {half},-52! {half - 6},-14! 15,24! -15,24! {6 - half},-14!", 2.6f);
                    Stud(c, 0, -22, 9);
                }, turn: turn);
        }, .2f);
        foreach (var (i, turn, length, wide) in fan)
            Mount("pane" + i, 3 + i * .1f, "chest", new(0, 230), new(MathF.Sign(turn) * 300, MathF.Abs(turn) * 3 - 160), c => c.Move(0, high, () =>
            {
                using var pane = turn > 0
                    ? Curve.Poly(-wide * .5f, -ring, wide * .5f, -ring, wide, -length, -wide * .6f, -length + 46)
                    : Curve.Poly(-wide * .5f, -ring, wide * .5f, -ring, wide * .6f, -length + 46, -wide, -length);
                // its side shows below it, however it is turned
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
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
                    for (var y = -ring - 24; y > -length; y -= 14) c.Trace($"{-wide},{y}! {((int)(-y - ring) / 14 % 5 == 0 ? 2 : -wide * .28f)},{y}!",
                        Stone.Line.Fade(.75f), 2.4f);
                });
            }, turn: turn), .5f + i * .1f);
    }

    /// <summary>The moon as a swing: she stands on its lower curve.</summary>
    void Moon()
    {
        Puppet.Node("moon", null, 0, Frame.Sole);
        Puppet.Bend("BodyX", "moon", RigChannel.X, 1);
        Puppet.Part("crescent", 3, Puppet.On("moon"), c => Paint(c, 3, Crescent));
    }

    void Crescent(SKCanvas c) => c.Move(-106, Frame.Sole - 589, () =>
    {
        using var full = Geo.Disc(0, 0, 310);
        using var sky = Geo.Disc(50, -50, 276);
        using var moon = full.Op(sky, SKPathOp.Difference) ?? throw new InvalidOperationException("a new moon");
        c.Rim(moon, Metal.Line, 3);
        c.Down(moon, -310, 310, Tone.White.Mix(Metal.Base, .35f), Metal.Base.Mix(Tone.White, .1f), Metal.Base);
        c.Inside(moon, () =>
        {
            // its lower side turns from the light, in two soft steps
            foreach (var (up, tone) in new[] { (0f, Metal.Base.Mix(Tone.Orange, .3f)), (46, Metal.Shade.Mix(Metal.Base, .35f)) })
            {
                using var lit = Geo.Disc(-34 + up * .3f, -60 + up, 318);
                c.Save();
                c.ClipPath(lit, SKClipOperation.Difference, true);
                c.Fill(moon, tone);
                c.Restore();
            }
            Engrave(c);
            c.Line(moon, Tone.White, 8);
            // as thick as a step is deep: one sees the upper side, on which she stands
            using var step = Geo.Disc(38, -22, 278);
            c.Line(step, Metal.Shade.Mix(Metal.Line, .3f), 5);
            c.Fill(step, new SKPoint(-200, 0), new SKPoint(120, 240), Metal.Shade.Mix(Metal.Base, .3f), Tone.Hex("FFF3B8"));
            c.Inside(step, () =>
            {
                // it falls away from the lamp: from the boot that bears the weight, and from the one on the slope
                foreach (var (x, y, size, turn) in new[] { (70f, 238f, 1f, 0f), (190, 200, .8f, -34) })
                    c.Move(x, y, () =>
                    {
                        using var shadow = Curve.Closed($"-44,2 -38,-9 -12,-10 6,-7 24,-15 62,-18 84,-12 78,-2 40,6 -10,9");
                        c.Fill(shadow, Metal.Shade.Mix(Metal.Line, .3f));
                    }, size, turn);
            });
        });
        foreach (var (x, y, r) in new[] { (316f, -120f, 24f), (296, 56, 15) })
        {
            using var star = Geo.Star(x, y, r, 4, .34f, 1);
            c.Part(star, Metal, 2, .2f);
        }
    }, 1.9f);

    /// <summary>A line that follows its curve, with stars strung on it.</summary>
    void Engrave(SKCanvas c)
    {
        var (groove, shine) = (Metal.Shade.Mix(Metal.Line, .25f), Tone.Hex("FFF8D8"));
        SKPoint At(float turn, float radius) => new(MathF.Sin(turn * MathF.PI / 180) * radius + 14, 14 - MathF.Cos(turn * MathF.PI / 180) * radius);
        foreach (var (shift, tone) in new[] { (2f, shine), (0, groove) })
        {
            using var line = new Ribbon([.. Enumerable.Range(0, 25).Select(i => At(-70 - i * 6.5f, 284) + new SKPoint(shift, shift))],
                Ribbon.Widths(0, 2.4f, 2.4f, 0)).Outline;
            c.Fill(line, tone);
            foreach (var (turn, radius) in new[] { (-92f, 15f), (-112, 22), (-134, 28), (-156, 22), (-206, 13) })
            {
                // the boots' side of the moon is narrow
                var at = At(turn, turn < -180 ? 274 : 284) + new SKPoint(shift, shift);
                using var star = Geo.Star(at.X, at.Y, radius, 4, .36f, 1);
                c.Fill(star, tone);
            }
        }
    }

    /// <summary>Arrows with leaves for feathers.</summary>
    void Quiver(SKCanvas c) => c.Move(-30, 452, () =>
    {
        // one looks into it from above
        using var mouth = Geo.Oval(0, -190, 46, 17);
        c.Rim(mouth, Tone.Hex("4A2A22"), 4);
        c.Fill(mouth, Tone.Hex("3A1E20"));
        foreach (var (x, turn, length) in new[] { (22f, -14f, 330f), (6, -5, 372), (-9, 4, 350), (-24, 13, 316) })
            c.Move(x, 0, () =>
            {
                c.Cord($"0,0! 0,{-length}!", Panel, 9, 5);
                foreach (var s in new[] { -1, 1 })
                    foreach (var y in new[] { 0f, 34 })
                        Sew(c, $"0,{-length + 84 + y}! {s * 27},{-length + 48 + y} {s * 25},{-length + 4 + y}! 0,{-length + 30 + y}!", y == 0 ? Colour :
                            Colour with { Base = Glow.Mix(Colour.Base, .3f) });
            }, turn: turn);
        Sew(c, $"-46,-190! -30,-176 0,-171 30,-176 46,-190! 34,120! 0,134 -34,120!", Shades.Of(Tone.Hex("8A5A3A")), Calm, 5);
    }, turn: -58);

    /// <summary>Amber glass between dark veins; the near pair is a little larger than the far one, and the lower wings are redder.</summary>
    void Butterfly()
    {
        // they show on both sides of a large head
        var (wide, near, far, aside) = Frame.IsSmall ? (1.3f, 22, -12, 16) : (1, 0, -6, 40);
        // the far one is deeper in colour, so that the sword stands out from it
        foreach (var (name, depth, size, turn, left, root, tip) in new[]
        {
            ("wingRight", 2.6f, 1.06f, far, false, "F0821E", "B8440E"), ("wingNear", 3.2f, 1.2f, near, true, "FFCC3C", "FF8A1E"),
        })
            Mount(name, depth, "chest", new(-20, 230), new(left ? -360 : 300, -60), c => c.Move(left ? -aside : aside, 236, () => Wing(c,
                "0,0! 34,-110 130,-236 270,-314 392,-322 456,-268 450,-186 396,-108 290,-50 150,-10", Tone.Hex(root), Tone.Hex(tip)),
                size * wide, turn, left), .7f);
        if (!Frame.IsSmall)
        {
            // in a lunge both stay raised and leave her head free, the far one foreshortened behind the shoulder of the sword's arm
            const float lunge = 34;
            Puppet.Bend("Lean", "wingNear", RigChannel.Angle, (0, 0), (lunge, -8));
            Puppet.Bend("Lean", "wingRight", RigChannel.Angle, (0, 0), (lunge, -34));
            Puppet.Bend("Lean", "wingRight", RigChannel.X, (0, 0), (lunge, 90));
            Puppet.Bend("Lean", "wingRight", RigChannel.ScaleX, (0, 0), (lunge, -.3f));
        }
        foreach (var (name, depth, size, left, root, tip) in new[]
        {
            ("wingLowRight", 2.5f, .84f, false, "E0701E", "A8380E"), ("wingLow", 3, .92f, true, "FF9A3A", "E04A1E"),
        })
            Mount(name, depth, "chest", new(-20, 260), new(left ? -260 : 220, 470), c => c.Move(left ? -16 : 16, 270, () => Wing(c,
                "0,0! 90,-34 206,-16 288,50 298,138 248,208 160,226 84,184 34,96", Tone.Hex(root), Tone.Hex(tip)), size * wide, mirror: left), .7f);
    }

    /// <param name="outline">begins at the root; a vein runs to each of its other points</param>
    void Wing(SKCanvas c, string outline, SKColor root, SKColor tip)
    {
        const float border = 16, ring = .7f;
        using var wing = Curve.Closed(outline);
        var ends = Curve.Points(outline)[1..];
        c.Rim(wing, Panel.Line, 3);
        c.Fill(wing, default, ends[ends.Length / 2], root.Mix(Tone.White, .5f), root, root.Mix(tip, .6f), tip);
        c.Inside(wing, () =>
        {
            foreach (var end in ends) c.Trace($"0,0! {end.X},{end.Y}!", Panel.Base, 5);
            foreach (var (from, to) in ends.Zip(ends.Skip(1)))
            {
                var middle = Curve.Mix(from, to, .5f);
                c.Trace($"{from.X * ring},{from.Y * ring}! {middle.X * .84f},{middle.Y * .84f} {to.X * ring},{to.Y * ring}!", Panel.Base, 6);
                using var pane = Geo.Star(middle.X * .88f, middle.Y * .88f, 17, 4, .66f, 2);
                c.Fill(pane, Glow);
            }
            c.Line(wing, Panel.Base.Mix(Panel.Line, .3f), border * 2);
            foreach (var (from, to) in ends.Skip(1).Zip(ends.Skip(2)))
                foreach (var share in new[] { .2f, .7f })
                {
                    var eye = Curve.Mix(from, to, share).Times(.985f);
                    c.Spot(eye.X, eye.Y, 6, 6, Glow.Mix(Tone.White, .5f), .9f);
                }
        });
    }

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
        foreach (var (tone, wide) in new[] { (deep, 15f), (Stone.Base, 10), (Glow.Mix(Tone.White, .4f), 4) }) c.Line(groove, tone, wide);
        for (var i = 0; i < 12; i++) c.Move(0, 0, () => Stud(c, 0, -open - 34, 8), turn: i * 30 + 15);
    }, turn: 23);

    /// <summary>Soft enough to sleep on, wherever one is: one sinks into it up to the hips.</summary>
    void Cloud()
    {
        if (Frame.IsSmall) return;
        // as far as the gown, round whose hem it stays
        const float hangs = .5f;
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
        c.Rim(cloud, Colour.Base.Mix(Colour.Line, .5f), 2.4f);
        c.Fill(cloud, Tone.White);
        c.Crescent(cloud, new(-14, -34), Colour.Base.Mix(Tone.White, .5f));
        c.Crescent(cloud, new(-5, -11), Colour.Base.Mix(Tone.White, .18f));
    }
}
