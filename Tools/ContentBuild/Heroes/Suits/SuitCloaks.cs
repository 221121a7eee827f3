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
            case SuitBack.Flag: Flag(); break;
            case SuitBack.Stave: Stave(); break;
            case SuitBack.Cloak: Cloak(); break;
        }
    }

    /// <summary>A scarf as long as its hero, always in the wind: one wave, which narrows to its end.</summary>
    void Muffler()
    {
        var band = new Ribbon(Curve.Points("-10,150 -120,86 -250,66 -390,110 -500,112 -610,60"), Ribbon.Widths(18, 46, 60, 62, 54, 38, 6));
        Hang("muffler", 5, "chest", new(-16, 158), new(-610, 60), c =>
        {
            using var scarf = band.Outline;
            c.Rim(scarf, Colour.Line, 3);
            c.Fill(scarf, Colour.Base);
            c.Inside(scarf, () =>
            {
                Waves(c, band);
                // its end is of the night from which the sun rises
                foreach (var (from, to, tone) in new[] { (.72f, .93f, Panel.Base), (.745f, .905f, Cloth.Base) })
                    using (var end = band.Slice(from, to, _ => -1, _ => 1)) c.Fill(end, tone);
                if (!Frame.IsSmall)
                    foreach (var (along, across) in new[] { (.2f, .25f), (.38f, -.2f), (.56f, .2f) })
                        using (var sun = Geo.Star(band.Point(along, across).X, band.Point(along, across).Y, 38, 12, .62f))
                            c.Fill(sun, Colour.Base.Mix(Tone.Hex("FFD25A"), .5f));
                Dawn(c, band.Point(.825f, 0));
                // what is printed lies in the same folds
                using var veil = new SKPaint { Color = Tone.White.Fade(.5f) };
                c.SaveLayer(veil);
                Waves(c, band);
                c.Restore();
                Border(c, scarf, Colour, Metal.Base, 4.4f);
            });
        }, 1.5f);
    }

    void Dawn(SKCanvas c, SKPoint at)
    {
        using var sun = Geo.Star(at.X, at.Y, 36, 12, .6f);
        c.Fill(sun, Tone.Hex("FFE06E"));
        using var core = Geo.Disc(at.X, at.Y, 13);
        c.Line(core, Colour.Shade, 4);
        c.Fill(core, Tone.Hex("E8561A"));
    }

    /// <summary>Folds of unlike length run out from the knot; between them the cloth turns once to the light, and then away from it.</summary>
    void Waves(SKCanvas c, Ribbon band)
    {
        var dark = band.DarkEdge;
        Plane(.26f, .62f, -1, -.96f, .42f, Colour.Lit(12));
        Plane(-.3f, .44f, .1f, 1, 0, Colour.Shade);
        Plane(.42f, 1.02f, 1, .96f, -1.05f, Colour.Shade);
        Plane(.08f, .7f, -.5f, .3f, .2f, Colour.Shade);
        Plane(0, .36f, .3f, .8f, .3f, Colour.Shade.Mix(Colour.Line, .4f));

        // from one place across it to another, as wide in its middle as it bulges
        void Plane(float from, float to, float first, float last, float bulge, SKColor tone)
        {
            float Along(float t) => Math.Clamp((t - from) / (to - from), 0, 1);
            float Edge(float t) => first + (last - first) * Along(t);
            var (begins, ends) = (MathF.Max(0, from), MathF.Min(1, to));
            using var plane = band.Slice(begins, ends, t => dark * Edge(t),
                t => dark * (bulge == 0 ? 1 : Edge(t) + bulge * MathF.Sin(MathF.Pow(Along(t), .8f) * MathF.PI)));
            c.Fill(plane, tone);
        }
    }

    /// <summary>A captain's cloak over one shoulder. The sea wind shows its dark lining.</summary>
    void BoatCloak()
    {
        var (low, lining) = (Frame.Low(960), Shades.Of(Cloth.Base.Mix(Tone.Ink, .25f)));
        Hang("boatCloak", 6, "chest", new(-60, 180), new(-S - 60, low), c => new Drapery($"{-S + 10},176 {S * .5f},158", $"{-S - 110},560 {-S * .16f},520",
            $"{-S - 330},{low - 190} {-S - 190},{low - 50} {-S * .9f},{low - 10} {-S * .34f},{low - 110}", 20, 5, 2, 4, 1.6f)
            .Draw(c, lining, Colour.Shade, Lustre.Silk, trim: Metal.Base, border: .018f), .5f);
        Hang("boatCloakOver", 51, "chest", new(-S, 190), new(-S - 200, 860), c => new Drapery($"{-S * .78f},150 {-S * .9f},158 {-S - 12},196",
            $"{-S - 34},470 {-S - 106},496 {-S - 176},470", $"{-S - 150},{low - 170} {-S - 260},{low - 104} {-S - 366},{low - 142}", 20, 5, 2, 3.4f)
            .Draw(c, Colour, lining.Base, Lustre.Velvet, [Colour.Base, Colour.Base, Colour.Base.Mix(Tone.Red, .2f)], Metal.Base, .022f), .6f);
    }

    /// <summary>A cat's tail that ends in lightning.</summary>
    void Tail()
    {
        var tail = new Ribbon(Curve.Points("-10,440 -150,540 -300,500 -380,360 -330,200 -400,60"), Ribbon.Widths(18, 26, 29, 28, 25, 15));
        Hang("catTail", 5, "hips", new(-10, 440), new(-400, 60), c =>
        {
            Sew(c, tail.Outline, Tinted(.3f), null, 0, () =>
            {
                foreach (var t in new[] { .62f, .74f, .86f }) c.Fill(tail.Slice(t, t + .05f, _ => -1, _ => 1), Glow);
            });
            using var bolt = Curve.Poly(-400, 112, -470, -40, -416, -34, -452, -190, -330, -20, -384, -22, -368, 62);
            c.Soft(bolt, Glow.Fade(.6f), 12);
            c.Rim(bolt, Cloth.Line, 3);
            c.Fill(bolt, Tone.White, Glow);
        }, 1);
    }

    /// <summary>As if the hero were a present: it is tied behind the waist, and its loops stand up from there.</summary>
    void Bow()
    {
        const float knot = 384;
        foreach (var (side, name) in Frame.Sides)
        {
            // they fly clear of the legs that dance before them
            Hang("bowEnd" + name, 4, "chest", new(side * 10, knot), new(side * 230, 800), c => c.Move(0, knot, () =>
            {
                using var end = Curve.Closed($@"{side * 4},0! {side * 60},10! {side * 170},156 {side * 300},376! {side * 216},368!
                    {side * 180},436! {side * 80},206");
                Sew(c, end, Colour, Satin, 5, () =>
                {
                    Fold(c, $"{side * 20},10 {side * 120},186 {side * 230},426", Colour, 34);
                    c.Stroke($"{side * 44},26 {side * 148},176 {side * 262},372", 13, Tone.White.Fade(.75f), .6f, .3f);
                });
            }, turn: side > 0 ? -26 : 20), .9f);
            Mount("bow" + name, 4.5f, "chest", new(side * 10, knot), new(side * 330, 240), c => c.Move(0, knot - 12, () => Loop(c, Frame.Waist - 4),
                .96f, side * 10, side < 0), .6f);
        }
    }

    /// <summary>The hem of the bow, which has caught the light.</summary>
    SKColor Satin => Colour.Base.Mix(Tone.White, .42f);

    /// <summary>Gathered behind the waist, from where all its folds spread; over its upper edge one sees the inside.</summary>
    void Loop(SKCanvas c, float root)
    {
        using var inside = Curve.Closed($@"{root},-12! {root + 70},-96 {root + 158},-186 {root + 238},-196 {root + 262},-150
            {root + 190},-96! {root + 80},-40");
        c.Rim(inside, Colour.Line, 3);
        c.Fill(inside, Colour.Shade.Mix(Colour.Line, .5f), Colour.Shade.Mix(Colour.Line, .1f));
        c.Crescent(inside, new(2, 7), Satin);
        using var loop = Curve.Closed($@"{root},-14! {root + 76},-72 {root + 166},-128 {root + 244},-152 {root + 270},-138 {root + 268},-62 {root + 236},8
            {root + 190},36 {root + 90},26 {root},16!");
        Sew(c, loop, Colour, Satin, 5, () =>
        {
            foreach (var (from, bend, to, low) in new[] { (-6f, -70f, -124f, -92f), (-1, -26, -58, -22) })
            {
                using var lit = Curve.Closed($"{root + 34},{from}! {root + 130},{bend} {root + 250},{to}! {root + 256},{low}! {root + 140},{bend * .5f}");
                c.Fill(lit, Colour.Base.Mix(Tone.White, .4f));
            }
            // all folds run to the knot
            foreach (var (x, y, width) in new[] { (210f, -98f, 20f), (226, -12, 24), (150, 20, 18) })
                c.Fill(Ribbon.Stroke($"{root},0 {root + x * .5f},{y * .36f} {root + x},{y}", width, .4f, .04f), Colour.Shade.Mix(Colour.Line, .16f));
            // satin shines on the back of each
            foreach (var (x, y, width) in new[] { (246f, -122f, 11f), (252, -52, 15), (196, 10, 10) })
                c.Fill(Ribbon.Stroke($"{root + x * .3f},{y * .24f} {root + x * .6f},{y * .46f} {root + x * .94f},{y}", width, .5f, .2f), Tone.White.Fade(.82f));
            c.Spot(root, 0, 62, 46, Colour.Line.Fade(.55f), .1f);
        });
    }

    /// <summary>The flag that waves a runner in, or a tablecloth, knotted at the throat: nobody has dared to ask.</summary>
    void Flag()
    {
        var (way, high) = (new Ribbon(Curve.Points("24,186 -100,246 -240,158 -396,250 -600,134"), _ => 0), Ribbon.Widths(8, 30, 84, 118, 132));
        Hang("flag", 5, "chest", new(0, 190), new(-620, 196), c => Sew(c, Piece(0, 1, -1, 1), Panel with { Base = Tone.White }, Colour.Base, 5, () =>
        {
            const int across = 5, along = 11;
            for (var i = 0; i < along; i++)
                for (var k = 0; k < across; k++)
                    if ((i + k) % 2 == 0) c.Fill(Piece(i / (float)along, (i + 1f) / along, -1 + 2f * k / across, -1 + 2f * (k + 1) / across), Cloth.Base);
            // each wave turns one side to the light and one from it
            foreach (var (from, to) in new[] { (.06f, .27f), (.52f, .76f) }) c.Fill(Piece(from, to, -1, 1), Tone.Dusk.Fade(.34f));
            foreach (var (from, to) in new[] { (.34f, .42f), (.84f, .9f) }) c.Fill(Piece(from, to, -1, 1), Tone.White.Fade(.3f));
        }), 1.4f);
        Trunk.Round(Puppet.Part("knot", 56, Trunk.Hold, Knot, 30), 14);

        // a flag waves up and down, and is as high in every wave
        SKPath Piece(float from, float to, float top, float low)
        {
            const int steps = 40;
            SKPoint At(float t, float u) => way.Point(t, 0) + new SKPoint(-.2f, 1).Times(u * high(t));
            var places = Enumerable.Range(0, steps + 1).Select(i => from + (to - from) * i / steps).ToArray();
            using var b = new SKPathBuilder();
            b.AddPoly([.. places.Select(t => At(t, top)), .. places.Reverse().Select(t => At(t, low))], true);
            return b.Detach();
        }
    }

    void Knot(SKCanvas c)
    {
        var (white, n) = (Panel with { Base = Tone.White }, Frame.Neck);
        foreach (var side in new[] { -1, 1 })
        {
            var (end, middle) = (side * S * .8f, side * (n + 22));
            Sew(c, $"{end},{Frame.Slope(end) - 12}! {side * (n + 8)},{Frame.Slope(n) - 8}! {side * 4},196! {side * 6},222! {end},{Frame.Slope(end) + 32}!",
                white, Colour.Base, 5, () =>
                {
                    // the flag's own checks, which run on over the shoulder
                    using var above = Curve.Poly(end, 110, middle, 110, middle, 196, end, 180);
                    using var below = Curve.Poly(0, 200, middle, 196, middle, 260, 0, 260);
                    foreach (var check in new[] { above, below }) c.Fill(check, Cloth.Base);
                });
            Sew(c, $"0,208! {side * 16},204! {side * 34},262! {side * 8},254!", side < 0 ? white : Cloth, Calm, 3);
        }
        Sew(c, $"-13,196! 13,196! 15,220! -15,220!", Cloth, Calm, 2);
    }

    /// <summary>Five lines that rise from the open hand, with the notes of an unfinished tune.</summary>
    void Stave()
    {
        var palm = Frame.Down(Frame.Wrist(-1), -1, Hands.Grasp * Look.Build.Hand);
        Puppet.Node("music", "handL", palm.X, palm.Y);
        Frame.Plumb(Puppet, "music", -1, "Arm", "Fore", "Wrist");
        var band = new Ribbon(Curve.Points("0,0 -80,-36 -170,-140 -160,-300 -170,-460 -280,-570 -410,-540"), Ribbon.Widths(0, 9, 38, 54, 56, 44, 0));
        Hang("stave", 4, "music", palm, palm + new SKPoint(-410, -540), c => c.Move(palm.X, palm.Y, () =>
        {
            Music(c, band, new(-486, -610), (.26f, .2f, 58f), (.39f, -.3f, 70), (.53f, .2f, 70), (.67f, -.2f, 78), (.8f, .1f, 74));
        }), .8f);
        // it goes on behind him, and flies out under the arm that holds the baton
        var round = new Ribbon(Curve.Points("-330,400 -220,440 0,420 180,420 320,410 450,444 580,420 710,330"), Ribbon.Widths(2, 34, 46, 48, 46, 48, 38, 0));
        Hang("staveBehind", 3.9f, "hips", new(0, 420), new(700, 230),
            c => Music(c, round, new(780, 290), (.62f, .1f, 54), (.74f, -.2f, 60), (.86f, .1f, 52)), .5f);
    }

    /// <param name="free">where the last note has left the lines</param>
    void Music(SKCanvas c, Ribbon band, SKPoint free, params (float Along, float Across, float Size)[] notes)
    {
        StaveBand.Draw(c, band, Colour, Cloth.Line, 0, notes);
        StaveBand.Note(c, free, 62, Cloth.Line);
    }

    /// <summary>The night itself, parted by the wind into two points. Its lining is as warm as the lamp.</summary>
    void Cloak()
    {
        Length("cloakRight", 5.9f, S, new Drapery($"{-S * .4f},156 {S - 44},178", $"{-S * .46f},{Frame.Low(640)} {S * .5f},{Frame.Low(600)}",
            $"{-S * .96f},{Frame.Low(900)} {-S * .54f},{Frame.Low(1030)} {S * .12f},{Frame.Low(920)}", Waving(24), 5, 2, 4.6f) { Turned = true });
        Length("cloak", 6, -S, new Drapery($"{-S + 4},168 {S * .1f},150", $"{-S - 116},{Frame.Low(600)} {-S * .34f},{Frame.Low(610)}",
            $"{-S - 340},{Frame.Low(820)} {-S - 230},{Frame.Low(1000)} {-S * .74f},{Frame.Low(880)}", Waving(24), 6, 2, 4) { Turned = true },
            (.2f, .5f, 15f), (.34f, .4f, 9), (.44f, .54f, 11), (.36f, .26f, 7));
    }

    void Length(string name, float depth, float aside, Drapery cloth, params (float Across, float Down, float Size)[] stars)
    {
        var night = Shades.Of(Cloth.Base.Mix(Tone.Ink, .35f));
        SKColor[] dusk = [night.Base, night.Base, night.Base.Mix(Colour.Base, .45f), Colour.Base];
        Hang(name, depth, "chest", new(0, 180), new(aside, Frame.Low(1070)), c => cloth.Draw(c, night, Tone.Hex("F0A83C"), Lustre.Silk, dusk, Metal.Base,
            .014f, () =>
        {
            Panes(c, cloth, 4, 5, .17f);
            foreach (var (across, down, size) in stars)
            {
                using var star = Geo.Star(cloth.At(across, down).X, cloth.At(across, down).Y, size, 4, .34f);
                c.Fill(star, Metal.Light);
            }
        }), .6f);
    }
}
