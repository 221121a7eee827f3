using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stands or flies behind the hero: the largest shape of most suits, and never the same twice.</summary>
sealed class SuitBacks(SuitKit kit) : SuitPiece(kit)
{
    float S => Frame.Shoulder;

    public override void Add()
    {
        switch (Suit.Back)
        {
            case SuitBack.Muffler: Muffler(); break;
            case SuitBack.Ripples:
                Mount("ripples", 4, "chest", new(0, 230), new(0, -120), Ripples, .4f);
                Clasp(S * .62f, Frame.Slope(S * .62f), 14);
                break;
            case SuitBack.Panes:
                Panes();
                Clasp(S * .66f, Frame.Slope(S * .66f), 14);
                break;
            case SuitBack.Crescent: Mount("crescent", 3, "chest", new(0, 230), new(0, -200), Crescent, .25f); break;
            case SuitBack.Quiver: Mount("quiver", 5, "chest", new(0, 300), new(-180, -60), Quiver); break;
            case SuitBack.Butterfly: Butterfly(); break;
            case SuitBack.BoatCloak: BoatCloak(); break;
            case SuitBack.Tail: Tail(); break;
            case SuitBack.Bow: Bow(); break;
            case SuitBack.Flag: Flag(); break;
            case SuitBack.Stave:
                Stave();
                Clasp(-Frame.Waist - 4, 392, -8);
                break;
            case SuitBack.Coils: Coils(); break;
            case SuitBack.Cog:
                Mount("cog", 4, "chest", new(90, 170), new(90, -90), Cog, .2f);
                Clasp(S * .62f, Frame.Slope(S * .62f), 14);
                break;
            case SuitBack.Cloak: Cloak(); break;
            case SuitBack.Cloud: Cloud(); break;
        }
    }

    /// <summary>What lies behind the hero is paler than what lies before, and dark where the body keeps the light away.</summary>
    protected override void Paint(SKCanvas c, float depth, Action<SKCanvas> paint)
    {
        if (depth > 10)
        {
            paint(c);
            return;
        }
        var keep = Suit.Back is SuitBack.Ripples or SuitBack.Panes or SuitBack.Stave or SuitBack.Cog ? .78f : .93f;
        var air = Tone.Hex("B4A8D8");
        using var pale = SKColorFilter.CreateColorMatrix(
            [keep, 0, 0, 0, Rest(air.Red), 0, keep, 0, 0, Rest(air.Green), 0, 0, keep, 0, Rest(air.Blue), 0, 0, 0, 1, 0]);
        using var far = new SKPaint { ColorFilter = pale };
        c.SaveLayer(far);
        paint(c);
        c.Layer(SKBlendMode.SrcATop, () => c.Spot(10, 320, S * 1.8f, 340, Tone.Hex("6A5CB0").Fade(.42f), .1f));
        c.Restore();

        float Rest(byte channel) => channel / 255f * (1 - keep);
    }

    /// <summary>Holds what stands behind the hero: it grips the shoulder or the belt from behind.</summary>
    void Clasp(float x, float y, float turn = 0) => Trunk.Round(Puppet.Part("clasp" + (int)x, 57, Trunk.Hold, c => c.Move(x, y, () =>
    {
        using var grip = Curve.Closed($"-15,-20! 0,-25 15,-20! 15,14 8,34 0,42 -8,34 -15,14");
        c.Throw(grip);
        Forge(c, grip);
        using var pane = Curve.Poly(0, -9, 8, 3, 0, 24, -8, 3);
        c.Part(pane, Stone, 1.6f, .4f);
    }, turn: turn), 30), 12);

    /// <summary>A scarf as long as its hero, always in the wind.</summary>
    void Muffler()
    {
        foreach (var (i, line, wide, tip) in new[] { (0, "-20,150 -170,190 -300,110 -440,170 -560,90", 44f, new SKPoint(-560, 90)), (1,
            "-10,166 -130,250 -250,240 -350,320 -450,290", 36f, new SKPoint(-450, 290)) })
        {
            var band = new Ribbon(Curve.Points(line), Ribbon.Widths(18, wide * .8f, wide, wide * .9f, wide));
            Hang("muffler" + i, 5 + i * .1f, "chest", new(-16, 158), tip, c => Sew(c, band.Outline, Colour, Calm, 3.4f, () =>
            {
                c.Fill(band.Slice(0, 1, _ => band.DarkEdge * .1f, t => band.DarkEdge * (.5f + .5f * MathF.Sin(t * 9))), Colour.Shade.Thin(.8f));
                foreach (var t in new[] { .8f, .87f }) c.Fill(band.Slice(t, t + .035f, _ => -1, _ => 1), Panel.Base);
            }), 1.5f);
        }
    }

    /// <summary>Rings that a drop leaves on still water, open on one side.</summary>
    void Ripples(SKCanvas c) => c.Move(70, 60, () =>
    {
        c.Move(0, 0, () => Forge(c, $"-12,0! 12,0! 7,-314! -7,-314!"), turn: 104);
        foreach (var (r, width, from, sweep) in new[] { (300f, 17f, -78f, 190f), (236, 11, -60, 150), (184, 7, -40, 110) })
        {
            using var b = new SKPathBuilder();
            b.AddArc(new(-r, -r, r, r), from, sweep);
            using var arc = b.Detach();
            c.Line(arc, Stone.Line, width + 5);
            c.Line(arc, new SKPoint(0, -r), new SKPoint(0, r), Tone.White, Stone.Base, width);
            var (sin, cos) = MathF.SinCos((from + sweep) * MathF.PI / 180);
            using var drop = Geo.Disc(cos * r, sin * r, width * 1.25f);
            Pane(c, drop, Stone.Base, 0);
        }
    });

    /// <summary>Rulers and set squares of glass, fanned out behind one shoulder.</summary>
    void Panes()
    {
        foreach (var (i, turn, length, wide) in new[] { (0, 18f, 400f, 40f), (1, 44, 440, 46), (2, 72, 390, 42), (3, 101, 300, 36) })
            Mount("pane" + i, 3 + i * .1f, "chest", new(50, 230), new(300, -60 + i * 90), c => c.Move(54, 236, () =>
            {
                Forge(c, $"-9,10! 9,10! 12,-150! -12,-150!");
                using var pane = i % 2 == 0
                    ? Curve.Poly(-wide * .5f, -110, wide * .5f, -110, wide, -length, -wide * .6f, -length + 46)
                    : Curve.Poly(-wide * .3f, -110, wide * .4f, -110, wide * 1.5f, -length + 30, -wide * .5f, -length);
                Pane(c, pane, Stone.Base.Mix(Colour.Base, .5f));
                c.Inside(pane, () =>
                {
                    for (var y = -120f; y > -length; y -= 14) c.Trace($"{-wide},{y}! {(((int)-y - 120) / 14 % 5 == 0 ? 2 : -wide * .28f)},{y}!",
                        Stone.Line.Fade(.75f), 2.4f);
                });
            }, turn: turn), .5f + i * .1f);
    }

    void Crescent(SKCanvas c) => c.Move(10, 60, () =>
    {
        c.Spot(0, 0, 380, 380, Tone.Gold.Fade(.28f), .5f);
        using var moon = Curve.Closed($@"150,-262! 40,-316 -120,-300 -262,-180 -310,0 -262,180 -120,296 40,312 160,254! 40,250 -90,190 -164,80 -170,-50
            -110,-170 20,-240");
        Sew(c, moon, Metal, Tone.White, 4, () =>
        {
            c.Down(moon, -310, 310, Tone.White.Mix(Metal.Base, .35f), Metal.Base, Colour.Base);
            foreach (var (x, y, r) in new[] { (-236f, -60f, 22f), (-206, 70, 15), (-150, 190, 24), (-170, -190, 13), (-30, 272, 14) }) c.Spot(x, y, r, r,
                Metal.Shade.Thin(.55f), .8f);
        });
        foreach (var (x, y, r) in new[] { (190f, -200f, 26f), (238, -120, 15), (222, 190, 18) })
        {
            using var star = Geo.Star(x, y, r, 4, .34f, 1);
            c.Part(star, Metal, 2, .2f);
        }
    }, turn: 14);

    /// <summary>Arrows with leaves for feathers.</summary>
    void Quiver(SKCanvas c) => c.Move(-20, 330, () =>
    {
        foreach (var (x, turn, length) in new[] { (-26f, -13f, 420f), (-8, -4, 470), (10, 5, 440), (28, 14, 400) })
            c.Move(x, 0, () =>
            {
                c.Cord($"0,0! 0,{-length}!", Panel, 9, 5);
                foreach (var s in new[] { -1, 1 })
                    foreach (var y in new[] { 0f, 34 })
                        Sew(c, $"0,{-length + 84 + y}! {s * 27},{-length + 48 + y} {s * 25},{-length + 4 + y}! 0,{-length + 30 + y}!", y == 0 ? Colour :
                            Colour with { Base = Glow.Mix(Colour.Base, .3f) });
            }, turn: turn);
        Sew(c, $"-44,-190! 44,-190! 34,120! 0,134 -34,120!", Shades.Of(Tone.Hex("8A5A3A")), Calm, 5);
    }, turn: -36);

    /// <summary>Stained glass; the left pair is larger, as if it had opened first.</summary>
    void Butterfly()
    {
        foreach (var (side, name) in Frame.Sides)
        {
            var size = side < 0 ? 1.12f : .8f;
            Mount("wingLow" + name, 3, "chest", new(side * 20, 260), new(side * 260, 470), c => c.Move(side * 16, 270, () => Glass(c,
                [$"0,0! 130,10 236,80 256,190 190,262 120,232 60,130", $"40,34! 140,60 190,120 180,190! 110,150 70,100"], 196, 196), size, mirror: side < 0),
                    .7f);
            Mount("wingHigh" + name, 3.2f, "chest", new(side * 20, 230), new(side * 360, -60), c => c.Move(side * 16, 236, () => Glass(c,
                [$"0,0! 70,-150 210,-290 350,-310 404,-230 374,-90 250,16 100,34", $"54,-40! 130,-170 240,-250! 230,-150 160,-60",
                    $"262,-244! 340,-262 360,-200! 300,-140 250,-160",
                    $"170,-36! 250,-130 344,-120! 280,-30 200,0"], 338, -262), size, mirror: side < 0), .7f);
        }

        void Glass(SKCanvas c, FormattableString[] shapes, float x, float y)
        {
            using var wing = Curve.Closed(shapes[0]);
            c.Rim(wing, Panel.Line, 3);
            c.Fill(wing, Panel.Base, Panel.Base.Mix(Colour.Base, .3f));
            foreach (var (i, cell) in shapes.Skip(1).Index())
            {
                using var pane = Curve.Closed(cell);
                Leaded(c, pane, i % 2 == 0 ? Colour.Base : i == 1 ? Look.Accent : Tone.Yellow);
            }
            c.Inside(wing, () => c.Line(wing, Metal.Base, 8));
            foreach (var r in new[] { 17, 9 }) c.Spot(x, y, r, r, r == 17 ? Glow : Look.Accent, .85f);
        }
    }

    static void Leaded(SKCanvas c, SKPath pane, SKColor tint)
    {
        c.Fill(pane, new SKPoint(pane.Bounds.Right, pane.Bounds.Top), new SKPoint(pane.Bounds.Left, pane.Bounds.Bottom), tint, tint.Mix(Tone.Yellow, .5f),
            tint.Mix(Tone.White, .7f));
        c.Stripes(pane, Tone.White.Fade(.24f), 10, 44);
        c.Crescent(pane, new(4, 4), Tone.White.Fade(.55f));
    }

    /// <summary>A coat hung over one shoulder, its sleeve empty, and a rope over the other.</summary>
    void BoatCloak()
    {
        Hang("boatCloak", 6, "chest", new(-60, 180), new(-110, 930), c =>
        {
            SKPoint left = new(-S - 196, 880), right = new(S * .5f, 900);
            Drape(c, wave => $@"{S * .5f},152! {-S * .5f},144 {-S - 30},172 {-S - 92},300 {-S - 150},580 {left.X},{left.Y}!
                {Hem(left, right, 5, 15 * wave)} {right.X},{right.Y}! {S * .62f},500", Colour, Calm, 6, _ =>
            {
                using var lining = Curve.Closed($"{S},150! {-S + 24},180! {-S - 12},400 {-S - 40},960! {S},960!");
                c.Fill(lining, Cloth.Base, Cloth.Shade);
                foreach (var (x, from, to, width) in new[] { (-1.4f, 170f, 950f, 50f), (-1.95f, 170, 760, 30), (-1.75f, 500, 950, 34), (-.5f, 240, 950, 50),
                    (.1f, 240, 950, 44) })
                    Fold(c, $"{x * S * .6f},{from} {x * S * .86f},{(from + to) / 2} {x * S * 1.04f},{to}", x < -1 ? Colour : Cloth, width);
            });
        }, .5f);
        Hang("empty", 51, "chest", new(-S - 4, 190), new(-S - 90, 590), c =>
        {
            var x = S + 14;
            using var sleeve = Curve.Closed($@"{-x + 44},158! {-x - 6},164 {-x - 44},230 {-x - 84},400 {-x - 100},590! {-x - 26},604! {-x - 6},420
                {-x + 22},260");
            Sew(c, sleeve, Colour, null, 0, () =>
            {
                Fold(c, $"{-x - 10},200 {-x - 40},400 {-x - 70},600", Colour, 26);
                foreach (var y in new[] { 506f, 540 }) c.Trace($"{-x - 110},{y} {-x},{y + 14}", Metal.Base, 9);
            });
        }, .6f);
        Trunk.Round(Puppet.Part("rope", 57, Trunk.Hold, c =>
        {
            var rope = new Ribbon(Curve.Points($"{S * .62f},{Frame.Slope(S * .62f) - 8} {S * .36f},250 {-Frame.Waist * .5f},350 {-Frame.Waist - 12},408"),
                _ => 12);
            var hemp = Shades.Of(Tone.Hex("E8C890"));
            using var whole = rope.Outline;
            c.Throw(whole);
            c.Part(whole, hemp, 2.3f, .6f);
            for (var t = .02f; t < .97f; t += .052f)
            {
                var (a, b) = (rope.Point(t, -1), rope.Point(t + .05f, 1));
                c.Trace($"{a.X},{a.Y}! {b.X},{b.Y}!", hemp.Line.Thin(.7f), 2.6f);
            }
        }, 30), 14);
    }

    /// <summary>A cat's tail that ends in lightning.</summary>
    void Tail()
    {
        var tail = new Ribbon(Curve.Points("20,440 190,560 330,470 330,300 400,190"), Ribbon.Widths(16, 22, 24, 22, 15));
        Hang("catTail", 5, "hips", new(20, 440), new(400, 190), c =>
        {
            using var bolt = Curve.Poly(372, 214, 350, 96, 398, 112, 372, -40, 486, 106, 434, 98, 462, 190);
            c.Line(bolt, Glow.Fade(.4f), 18);
            c.Rim(bolt, Cloth.Line, 3);
            c.Fill(bolt, Tone.White, Glow);
            Sew(c, tail.Outline, Tinted(.3f), null, 0, () =>
            {
                foreach (var t in new[] { .62f, .74f, .86f }) c.Fill(tail.Slice(t, t + .05f, _ => -1, _ => 1), Glow);
            });
        }, 1);
    }

    /// <summary>As if the hero were a present.</summary>
    void Bow()
    {
        foreach (var (side, name) in Frame.Sides)
        {
            Hang("bowEnd" + name, 4, "chest", new(side * 10, 350), new(side * 250, 800), c =>
            {
                using var end = Curve.Closed($@"{side * 4},340! {side * 60},350! {side * 190},540 {side * 310},770! {side * 226},762! {side * 190},830!
                    {side * 90},600");
                Sew(c, end, Colour, Calm, 5, () => Fold(c, $"{side * 20},350 {side * 130},560 {side * 240},820", Colour, 34));
            }, .9f);
            Mount("bow" + name, 4.5f, "chest", new(side * 10, 340), new(side * 330, 250), c =>
            {
                var (far, high) = side < 0 ? (372f, 118f) : (330f, 170f);
                using var loop = Curve.Closed($@"0,340! {side * 130},{high + 50} {side * far * .8f},{high} {side * far},{high + 80} {side * far * .96f},400
                    {side * far * .72f},452 {side * 140},404");
                Sew(c, loop, Colour, Calm, 6, () =>
                {
                    c.Dots(loop, new(side * 100, 300), new(side * far, 440), Tone.White.Fade(.35f), 17);
                    foreach (var (x, y) in new[] { (.74f, high + 60), (.8f, 300), (.7f, 400) }) Fold(c,
                        $"{side * far * x},{y} {side * far * .45f},{(y + 340) / 2} {side * 10},342", Colour, 30);
                });
            }, .6f);
        }
    }

    /// <summary>The flag that waves a runner in, or a tablecloth: nobody has dared to ask.</summary>
    void Flag()
    {
        var cloth = new Ribbon(Curve.Points("44,200 150,232 260,196 380,232 520,180"), Ribbon.Widths(60, 90, 100, 104, 112));
        Mount("flagPole", 5.2f, "chest", new(20, 420), new(60, 60), c =>
        {
            Forge(c, $"10,440! 26,440! 66,84! 52,84!");
            Stud(c, 59, 74, 15);
            foreach (var y in new[] { 136f, 262 }) Stud(c, 63 - (y - 84) * .11f, y, 9);
        });
        Hang("flag", 5, "chest", new(52, 190), new(520, 190), c => Sew(c, cloth.Outline, Panel with { Base = Tone.White }, Colour.Base, 5, () =>
        {
            const int across = 5, along = 11;
            for (var i = 0; i < along; i++)
                for (var k = 0; k < across; k++)
                    if ((i + k) % 2 == 0)
                        c.Fill(cloth.Slice(i / (float)along, (i + 1f) / along, _ => -1 + 2f * k / across, _ => -1 + 2f * (k + 1) / across), Panel.Base);
            foreach (var t in new[] { .2f, .52f, .84f }) c.Fill(cloth.Slice(t - .07f, t + .05f, _ => -1, _ => 1), Tone.Dusk.Fade(.22f));
        }), 1.4f);
    }

    /// <summary>Five lines that wind about the hero, with the notes of an unfinished tune.</summary>
    void Stave()
    {
        var band = new Ribbon(Curve.Points("-60,470 -250,430 -330,250 -230,90 -260,-90 -410,-190"), Ribbon.Widths(24, 50, 58, 50, 56, 62));
        Hang("stave", 4, "chest", new(-40, 420), new(-410, -190), c =>
        {
            c.Line(band.Outline, Tone.Hex("7CFFDA").Fade(.3f), 26);
            Pane(c, band.Outline, Tone.Hex("6FEBC8"));
            for (var i = -2; i <= 2; i++)
            {
                using var line = band.Slice(0, 1, _ => i * .36f - .035f, _ => i * .36f + .035f);
                c.Fill(line, Cloth.Line.Mix(Colour.Line, .5f));
            }
            foreach (var (t, u, size) in new[] { (.28f, .2f, 66f), (.44f, -.3f, 76), (.62f, .2f, 70), (.78f, -.2f, 80), (.93f, .1f, 84) })
            {
                var at = band.Point(t, u);
                c.Icon("note", at.X, at.Y, size, t > .8f ? Metal.Base : Shades.Of(Look.Accent).Base, Cloth.Line, 5);
            }
        }, .8f);
    }

    /// <summary>Two coils on a pack; the spark leaps from the short to the tall one.</summary>
    void Coils()
    {
        foreach (var (i, x, top, size) in new[] { (0, -190f, -110f, 1.15f), (1, 178f, 40f, .85f) })
            Mount("coil" + i, 4, "chest", new(x * .4f, 300), new(x, top), c =>
            {
                Forge(c, $"{x * .1f},330! {x * .1f},296! {x * .8f},206! {x},206!");
                Sew(c, $"{x * .1f},196! {x * 1.2f},196! {x * 1.2f},226! {x * .1f},226!", Shades.Of(Tone.Dusk), Calm, 3);
                foreach (var at in new[] { .55f, .8f, 1.08f }) Stud(c, x * at, 211, 5);
                Sew(c, $"{x - 44 * size},200! {x + 44 * size},200! {x + 30 * size},{top + 40}! {x - 30 * size},{top + 40}!", Shades.Of(Tone.Dusk));
                for (var y = 190f; y > top + 40; y -= 21)
                    c.Part($"{x - 50 * size},{y}! {x + 50 * size},{y - 4}! {x + 50 * size},{y - 15}! {x - 50 * size},{y - 11}!", Metal, .35f);
                c.Spot(x, top, 110 * size, 110 * size, Glow.Fade(.55f));
                using var ball = Geo.Disc(x, top, 47 * size);
                c.Rim(ball, Stone.Line, 2.6f);
                c.Fill(ball, Tone.White, Glow, Stone.Base, Colour.Base);
                c.Spot(x - 16 * size, top - 18 * size, 13, 10, Tone.White, .7f);
                var toward = -MathF.Sign(x);
                using var spark = Curve.Poly(x + toward * 44, top - 30, x + toward * 82, top - 72, x + toward * 78, top - 44, x + toward * 126, top - 70,
                    x + toward * 74, top - 18, x + toward * 78, top - 40);
                c.Rim(spark, Colour.Line, 2);
                c.Fill(spark, Tone.White, Glow);
            }, .7f);
    }

    /// <summary>Brass with a bevel on both edges, so that it is a wheel and no card.</summary>
    void Cog(SKCanvas c) => c.Move(120, 130, () => Cogs.Draw(c, 270, 12, wheel =>
    {
        using var hole = Geo.Disc(0, 0, 150);
        using var ring = wheel.Op(hole, SKPathOp.Difference) ?? throw new InvalidOperationException("a cog without a hole");
        var (brass, shine, deep) = (Tone.Hex("DBA24A"), Tone.Hex("FFE9B0"), Tone.Hex("7A4A34"));
        c.Rim(ring, Shades.Of(deep).Line, 2);
        c.Fill(ring, new SKPoint(-190, -210), new SKPoint(190, 210), shine.Mix(brass, .4f), brass, brass.Mix(deep, .55f));
        c.Crescent(ring, new(7, 8), shine.Fade(.8f));
        c.Crescent(ring, new(-8, -9), deep.Fade(.5f));
        foreach (var (radius, width) in new[] { (206f, 9f), (164, 6) })
        {
            using var groove = Geo.Disc(0, 0, radius);
            using var lip = Geo.Disc(2.5f, 3, radius);
            c.Line(lip, shine.Fade(.7f), width);
            c.Line(groove, deep.Fade(.65f), width * .7f);
        }
        for (var i = 0; i < 12; i++) c.Move(0, 0, () => Stud(c, 0, -186, 8), turn: i * 30 + 15);
    }, () =>
    {
        for (var i = 0; i < 3; i++)
            c.Move(0, 0, () => Sew(c, $"-13,-30! 13,-30! 20,-158! -20,-158!", Colour, Calm, 3), turn: i * 120 + 30);
    }), turn: 8);

    /// <summary>Down to the ankles, with lamps along its hem.</summary>
    void Cloak()
    {
        var end = Frame.Low(1060);
        Hang("cloak", 6, "chest", new(0, 180), new(0, end), c =>
        {
            SKPoint right = new(S + 92, end - 60), left = new(-S - 210, end - 30);
            Drape(c, wave => $@"0,140! {S * .6f},146 {S + 20},190 {S + 50},400 {S + 76},700 {right.X},{right.Y}!
                {Hem(right, left, 7, 17 * wave)} {left.X},{left.Y}! {-S - 130},700 {-S - 70},400 {-S - 22},190 {-S * .6f},146",
                Cloth, Metal.Base, 5, cloak =>
            {
                c.Down(cloak, 150, end, Cloth.Base, Cloth.Base, Colour.Base, Colour.Base.Mix(Glow, .3f));
                foreach (var (x, from, to, width) in new[] { (-2.3f, 170f, 1f, 54f), (-1.6f, 420, 1, 36), (-1.1f, 170, .8f, 40), (.5f, 170, 1, 44),
                    (1.2f, 300, 1, 50) })
                    Fold(c, $"{x * S * .5f},{from} {x * S * .74f},{(from + end * to) / 2} {x * S * (.6f + .4f * to)},{end * to + 12}",
                        Cloth with { Shade = Cloth.Shade.Fade(.4f), Line = Cloth.Line.Fade(.6f) }, width);
                foreach (var (x, y, r) in new[] { (-230f, 900f, 15f), (-180, 800, 9), (-270, 1000, 11), (150, 960, 13), (-160, 1010, 9), (140, 830, 8),
                    (-140, 640, 7) })
                {
                    using var star = Geo.Star(x, Frame.Low(y), r, 4, .34f);
                    c.Fill(star, Metal.Light);
                }
            });
        }, .6f);
    }

    /// <summary>Soft enough to sleep on, wherever one is.</summary>
    void Cloud() => Mount("cloud", 5, "hips", new(0, 420), new(0, 700), c =>
    {
        Fluff(c, [(-300, 470, 62), (-216, 410, 84), (-110, 380, 96), (20, 392, 100), (140, 384, 88), (236, 430, 74), (306, 486, 50), (-240, 510, 66),
            (-110, 530, 80), (40, 540, 84), (180, 520, 72)]);
        foreach (var (x, y) in new[] { (-210f, 610f), (-60, 660), (110, 640), (240, 600) })
        {
            c.Trace($"{x},540! {x},{y}!", Metal.Base, 3);
            using var star = Geo.Star(x, y + 12, 20, 5, .5f, 3);
            c.Part(star, Metal, 2, .4f);
        }
    }, .5f);
}
