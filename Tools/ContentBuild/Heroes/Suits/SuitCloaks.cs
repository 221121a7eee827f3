using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cloth that flies behind the hero, and what else waves there.</summary>
sealed class SuitCloaks(SuitKit kit) : BackPiece(kit)
{
    public override void Add()
    {
        switch (Suit.Back)
        {
            case SuitBack.Muffler: Muffler(); break;
            case SuitBack.BoatCloak: BoatCloak(); break;
            case SuitBack.Tail: Tail(); break;
            case SuitBack.Bow: Bow(); break;
            case SuitBack.Flag:
                Flag();
                Strap(1, true, Shades.Of(Tone.Night.Mix(Colour.Base, .2f)));
                break;
            case SuitBack.Stave:
                Stave();
                Clasp(-Frame.Waist - 4, 392, -8);
                break;
            case SuitBack.Cloak: Cloak(); break;
        }
    }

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
                        c.Fill(cloth.Slice(i / (float)along, (i + 1f) / along, _ => -1 + 2f * k / across, _ => -1 + 2f * (k + 1) / across), Cloth.Base);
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
}
