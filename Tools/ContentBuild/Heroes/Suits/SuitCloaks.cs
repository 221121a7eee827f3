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

    /// <summary>A scarf as long as its hero, always in the wind.</summary>
    void Muffler()
    {
        foreach (var (i, line, wide, tip) in new[] { (0, "-20,150 -150,192 -262,106 -372,166 -462,70", 44f, new SKPoint(-462, 70)), (1,
            "-10,166 -120,250 -226,240 -312,318 -396,284", 36f, new SKPoint(-396, 284)) })
        {
            var band = new Ribbon(Curve.Points(line), Ribbon.Widths(18, wide * .8f, wide, wide * .9f, wide));
            Hang("muffler" + i, 5 + i * .1f, "chest", new(-16, 158), tip, c => Sew(c, band.Outline, Colour, Calm, 3.4f, () =>
            {
                c.Fill(band.Slice(0, 1, _ => band.DarkEdge * .1f, t => band.DarkEdge * (.5f + .5f * MathF.Sin(t * 9))), Colour.Shade.Thin(.8f));
                foreach (var t in new[] { .8f, .87f }) c.Fill(band.Slice(t, t + .035f, _ => -1, _ => 1), Panel.Base);
            }), 1.5f);
        }
    }

    /// <summary>A captain's cloak over one shoulder. The sea wind shows its dark lining, and turns the outer edge over.</summary>
    void BoatCloak()
    {
        var (low, lining) = (Frame.Low(960), Shades.Of(Cloth.Base.Mix(Tone.Ink, .25f)));
        Hang("boatCloak", 6, "chest", new(-60, 180), new(-S - 60, low), c => new Drapery($"{-S + 10},176 {S * .5f},158", $"{-S - 110},560 {-S * .16f},520",
            $"{-S - 330},{low - 190} {-S - 190},{low - 50} {-S * .9f},{low - 10} {-S * .34f},{low - 110}", 20, 5, 2, 4, 1.6f)
            .Draw(c, lining, Colour.Shade, Lustre.Silk, trim: Metal.Base, border: .018f), .5f);
        Hang("boatCloakOver", 51, "chest", new(-S, 190), new(-S - 200, 860), c => new Drapery($"{-S * .42f},146 {-S * .8f},150 {-S - 12},196",
            $"{-S - 34},470 {-S - 106},496 {-S - 176},470", $"{-S - 150},{low - 170} {-S - 260},{low - 104} {-S - 366},{low - 142}", 20, 5, 2, 3.4f)
            { Turned = true }
            .Draw(c, Colour, lining.Base, Lustre.Wool, [Colour.Base, Colour.Base, Colour.Base.Mix(Tone.Red, .2f)], Metal.Base, .022f), .6f);
    }

    /// <summary>A cat's tail that ends in lightning.</summary>
    void Tail()
    {
        var tail = new Ribbon(Curve.Points("-10,440 -150,540 -300,500 -380,360 -330,200 -400,60"), Ribbon.Widths(18, 26, 29, 28, 25, 15));
        Hang("catTail", 5, "hips", new(-10, 440), new(-400, 60), c =>
        {
            using var bolt = Curve.Poly(-388, 96, -470, -40, -416, -34, -452, -190, -330, -20, -384, -22, -352, 80);
            c.Line(bolt, Glow.Fade(.4f), 18);
            c.Rim(bolt, Cloth.Line, 3);
            c.Fill(bolt, Tone.White, Glow);
            Sew(c, tail.Outline, Tinted(.3f), null, 0, () =>
            {
                foreach (var t in new[] { .62f, .74f, .86f }) c.Fill(tail.Slice(t, t + .05f, _ => -1, _ => 1), Glow);
            });
        }, 1);
    }

    /// <summary>As if the hero were a present: it is tied behind the waist, below the arms, and its knot is wider than that.</summary>
    void Bow()
    {
        const float knot = 372;
        var silk = Panel with { Base = Panel.Base.Mix(Cloth.Base, .6f), Shade = Panel.Base };
        foreach (var (side, name) in Frame.Sides)
        {
            Hang("bowEnd" + name, 4, "chest", new(side * 10, knot), new(side * 230, 800), c =>
            {
                using var end = Curve.Closed($@"{side * 4},{knot}! {side * 60},{knot + 10}! {side * 170},540 {side * 300},760! {side * 216},752!
                    {side * 180},820! {side * 80},590");
                Sew(c, end, silk, Colour.Base, 5, () => Fold(c, $"{side * 20},{knot + 10} {side * 120},570 {side * 230},810", silk, 34), Silk);
            }, .9f);
            Mount("bow" + name, 4.5f, "chest", new(side * 10, knot), new(side * 330, 300), c =>
            {
                float root = Frame.Waist + 30, far = Frame.Waist + 256, high = knot - 142, low = knot + 62;
                var middle = (high + low) / 2;
                using var loop = Curve.Closed($@"0,{knot - 20}! {side * root},{knot - 22} {side * (root + 70)},{knot - 92} {side * (far - 50)},{high}
                    {side * far},{high + 34} {side * (far + 6)},{middle} {side * (far - 26)},{low - 4} {side * (root + 84)},{low - 10} {side * root},{knot + 18}
                    0,{knot + 20}!");
                Sew(c, loop, silk, Colour.Base, 7, () =>
                {
                    // gathered by the knot, from which all folds spread
                    foreach (var (share, reach, width) in new[] { (.1f, .8f, 20f), (.34f, .66f, 26f), (.6f, .74f, 24f), (.9f, .78f, 20f) })
                    {
                        var end = new SKPoint(side * far * reach, high + (low - high) * share);
                        c.Stroke($"{side * root},{knot + (share - .5f) * 30} {(side * root + end.X) / 2},{(knot + end.Y) / 2 + (share - .5f) * 20} {end.X},{end.Y}",
                            width, silk.Shade.Thin(.8f), .34f, .04f);
                    }
                    c.Spot(side * root, knot, 60, 60, silk.Line.Fade(.45f));
                }, Silk);
                // one looks into its far end
                using var inside = Curve.Closed($@"{side * (far - 46)},{high + 16} {side * (far - 14)},{high + 46} {side * (far - 10)},{middle}
                    {side * (far - 36)},{low - 18} {side * (far - 62)},{middle + 16} {side * (far - 70)},{middle - 34}");
                c.Rim(inside, silk.Line, 2);
                c.Fill(inside, silk.Shade.Mix(silk.Line, .15f), silk.Shade.Mix(silk.Line, .6f));
            }, .6f);
        }
        Mount("bowKnot", 4.8f, "chest", new(0, knot), new(0, knot + 60), c =>
        {
            var wide = Frame.Waist + 46;
            Sew(c, $"{-wide},{knot - 26} 0,{knot - 40} {wide},{knot - 26} {wide + 6},{knot} {wide},{knot + 28} 0,{knot + 40} {-wide},{knot + 28} {-wide - 6},{knot}",
                Colour, Calm, 4, stuff: Silk);
        }, .3f);
    }

    /// <summary>The flag that waves a runner in, or a tablecloth, knotted at the throat: nobody has dared to ask.</summary>
    void Flag()
    {
        var cloth = new Ribbon(Curve.Points("24,186 -100,244 -240,152 -396,262 -600,140"), Ribbon.Widths(12, 50, 88, 104, 116));
        Hang("flag", 5, "chest", new(0, 190), new(-620, 196), c => Sew(c, cloth.Outline, Panel with { Base = Tone.White }, Colour.Base, 5, () =>
        {
            const int across = 5, along = 11;
            for (var i = 0; i < along; i++)
                for (var k = 0; k < across; k++)
                    if ((i + k) % 2 == 0)
                        c.Fill(cloth.Slice(i / (float)along, (i + 1f) / along, _ => -1 + 2f * k / across, _ => -1 + 2f * (k + 1) / across), Cloth.Base);
            foreach (var t in new[] { .3f, .78f }) c.Fill(cloth.Slice(t - .1f, t + .09f, _ => -1, _ => 1), Tone.Dusk.Fade(.4f));
        }), 1.4f);
        Trunk.Round(Puppet.Part("knot", 56, Trunk.Hold, Knot, 30), 14);
    }

    void Knot(SKCanvas c)
    {
        var (white, n) = (Panel with { Base = Tone.White }, Frame.Neck);
        foreach (var side in new[] { -1, 1 })
        {
            Sew(c, $"{side * (n + 34)},{Frame.Slope(n + 34) - 8}! {side * (n + 8)},{Frame.Slope(n) - 4}! {side * 4},196! {side * 6},222!", white, Calm, 3);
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
        var band = new Ribbon(Curve.Points("0,0 -80,-36 -170,-140 -160,-300 -170,-460 -310,-560"), Ribbon.Widths(3, 26, 46, 52, 50, 60));
        Hang("stave", 4, "music", palm, palm + new SKPoint(-310, -560), c => c.Move(palm.X, palm.Y, () =>
        {
            c.Line(band.Outline, Tone.Hex("7CFFDA").Fade(.3f), 26);
            Pane(c, band.Outline, Tone.Hex("6FEBC8"));
            for (var i = -2; i <= 2; i++)
            {
                using var line = band.Slice(0, 1, _ => i * .36f - .035f, _ => i * .36f + .035f);
                c.Fill(line, Colour.Line);
            }
            foreach (var (t, u, size) in new[] { (.3f, .2f, 58f), (.46f, -.3f, 70), (.62f, .2f, 68), (.78f, -.2f, 78), (.93f, .1f, 84) })
            {
                var at = band.Point(t, u);
                c.Icon("note", at.X, at.Y, size, Metal.Base, Cloth.Line, 5);
            }
        }), .8f);
    }

    /// <summary>The night itself, blown aside by the wind. Its lining is as warm as the lamp.</summary>
    void Cloak()
    {
        var (low, night) = (Frame.Low(1070), Shades.Of(Cloth.Base.Mix(Tone.Ink, .35f)));
        Hang("cloak", 6, "chest", new(0, 180), new(-S, low), c =>
        {
            var cloak = new Drapery($"{-S + 4},168 0,150 {S - 10},168", $"{-S - 110},620 0,640 {S + 16},600",
                $"{-S - 300},{low - 190} {-S - 120},{low - 40} {-S * .1f},{low + 10} {S + 20},{low - 70}", 22, 6, 2, 4.6f, 1.6f, 3) { Turned = true };
            SKColor[] dusk = [night.Base, night.Base, Colour.Base, Colour.Base.Mix(Tone.HoloCyan, .4f)];
            cloak.Draw(c, night, Tone.Hex("E09A3C"), Lustre.Silk, dusk, Metal.Base, .014f, () =>
            {
                foreach (var (across, down, size) in new[] { (.12f, .9f, 15f), (.2f, .74f, 9), (.36f, .93f, 11), (.3f, .6f, 7), (.9f, .9f, 12) })
                {
                    using var star = Geo.Star(cloak.At(across, down).X, cloak.At(across, down).Y, size, 4, .34f);
                    c.Fill(star, Metal.Light);
                }
            });
        }, .6f);
    }
}
