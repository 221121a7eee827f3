using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Skirts, and shorts and wide trousers that are as large as one.</summary>
sealed class SuitSkirts(SuitKit kit) : SuitPiece(kit)
{
    float W => Frame.Waist;
    float H => Frame.Hip;

    public override void Add()
    {
        switch (Suit.Below)
        {
            case SuitBelow.Flames: Flames(); break;
            case SuitBelow.Gown: Gown(); break;
            case SuitBelow.Hakama: Hakama(); break;
            case SuitBelow.Leaves: Leaves(); break;
            case SuitBelow.Bloomers: Bloomers(); break;
            case SuitBelow.Tutu: Tutu(); break;
            case SuitBelow.Curtain: Curtain(); break;
            case SuitBelow.Baggy: Seat(Colour); break;
        }
    }

    /// <summary>Padded shorts, and tongues of flame on one hip.</summary>
    void Flames()
    {
        Shorts(Colour, 600);
        foreach (var (i, x, end, wide) in new[] { (0, -H - 86f, 800f, 60f), (1, -H - 40, 880, 58), (2, -H * .45f, 760, 50), (3, 4, 640, 36) })
            Hang("flame" + i, 46 + i * .2f, "hips", new(x * .5f, 400), new(x, end), c =>
            {
                var foot = x * .42f;
                using var tongue = Curve.Closed($@"{foot - 30},392! {foot + 32},396! {x + wide * .9f},{end - 170} {x + wide * .2f},{end - 80} {x},{end}!
                    {x - wide * .6f},{end - 120} {x - wide * .35f},{end - 230}");
                Sew(c, tongue, Colour, Calm, 3.6f, () => c.Down(tongue, 420, end, Colour.Base, Colour.Base, Tone.Orange, Tone.Yellow));
            });
        Hang("flameR", 45.9f, "hips", new(H * .6f, 400), new(H + 30, 560), c => Sew(c, $@"{W - 14},392! {W + 10},390! {H + 26},450 {H + 36},570!
            {H - 14},500", Colour, Calm, 3.6f));
    }

    /// <summary>A fold of a skirt from the waist, or from further down, to the hem.</summary>
    /// <param name="to">where it has run out, 1 at the hem</param>
    void Fall(SKCanvas c, float x, float from, float end, float wide, Shades tone, float width, float to = 1)
    {
        SKPoint At(float t) => new(x * (W + (wide - W) * MathF.Pow(t, .8f)), 404 + (end + 20 - 404) * t);
        var (a, b, d) = (At(from), At((to + from) / 2), At(to));
        Fold(c, $"{a.X},{a.Y} {b.X},{b.Y} {d.X},{d.Y}", tone, width);
    }

    void Shorts(Shades tone, float end)
    {
        var legs = new Legs(Puppet, Frame);
        foreach (var (side, name) in Frame.Sides)
            Puppet.Part("shorts" + name, 45 - side * .2f, legs.Thigh(name), c =>
            {
                var leg = legs.Loose(side, 8);
                var to = (end - 478) / (Frame.Ankle - 478);
                Legs.Cloth(c, leg, side, tone, 0, to);
                using var hem = Cuff(leg, to - .016f, 9);
                Sew(c, hem, tone == Colour ? Panel : tone);
            }, 40);
        Seat(tone);
    }

    /// <summary>Joins both legs of shorts to the waist.</summary>
    void Seat(Shades tone) => Puppet.Part("seat", 45.4f, Puppet.On("hips"), c =>
    {
        using var seat = Curve.Both($"0,396 {W + 6},390! {H + 8},470 {H + 6},502! {H * .4f},512 8,{Frame.Crotch + 12} 0,{Frame.Crotch + 12}");
        c.Fill(seat, tone.Base.Mix(tone.Light, .2f), tone.Base);
        c.Inside(seat, () =>
        {
            Fold(c, $"{W * .9f},398 {H * .7f},450 {H * .3f},510", tone, 15);
            Fold(c, $"{-W * .8f},398 {-H * .8f},450 {-H * .55f},512", tone, 15);
        });
        c.Trace($"0,410 2,470 0,{Frame.Crotch + 8}", tone.Line.Thin(.7f), 2.6f);
        foreach (var side in new[] { -1, 1 }) c.Trace($"{side * (W + 6)},392 {side * (H + 7)},466 {side * (H + 9)},508", tone.Line, 3);
    });

    /// <summary>Water that falls to the feet in three layers.</summary>
    void Gown()
    {
        Fins();
        var hem = Frame.Low(1040);
        foreach (var (i, end, wide, tone) in new[] { (0, hem, H + 104, Colour), (1, Frame.Low(860), H + 74, Colour with { Base = Colour.Base.Mix(Tone.White,
            .42f) }), (2, Frame.Low(690), H + 44, Shades.Of(Tone.White.Mix(Colour.Base, .1f))) })
            Hang("gown" + i, 46 + i * .1f, "hips", new(0, 400), new(0, end), c =>
            {
                var dip = i == 1 ? 40 : -40;
                using var skirt = Curve.Closed($@"{-W - 6},392! {W + 6},392! {H + 10},470 {wide * .86f},{end - 150} {wide},{end - 40 - dip}!
                    {wide * .6f},{end} {wide * .2f},{end - 12}! {-wide * .2f},{end + 16} {-wide * .62f},{end + 4}! {-wide * .85f},{end + 20}
                    {-wide},{end - 40 + dip}! {-wide * .86f},{end - 150} {-H - 10},470");
                Sew(c, skirt, tone, i == 2 ? Glow.Mix(Colour.Base, .35f) : Glow, 4, () =>
                {
                    c.Down(skirt, 400, end + 20, tone.Base.Mix(Tone.White, .35f), tone.Base, tone.Base.Mix(Panel.Base, i == 0 ? .35f : .05f));
                    var shift = i * .13f - .1f;
                    foreach (var (x, from, to, wider) in new[] { (-.84f, .3f, 1f, 1.3f), (-.62f, 0, .8f, .5f), (-.3f, .5f, 1, 1.6f), (.02f, 0, .86f, .6f),
                        (.2f, .4f, 1, 1.1f), (.56f, 0, 1, 1.7f), (.8f, .35f, .9f, .5f) })
                        Fall(c, x + shift * (1 - MathF.Abs(x)), MathF.Max(from, i == 2 ? 0 : .62f - i * .1f + from * .2f), end, wide, tone, 28 * wider, to);
                });
            }, .7f);
    }

    /// <summary>Fins on both hips, and a shell where each begins.</summary>
    void Fins()
    {
        foreach (var (side, name) in Frame.Sides)
            Hang("fin" + name, 46.5f + side * .01f, "hips", new(side * W * .8f, 404), new(side * (H + 116), 640), c =>
            {
                SKPoint root = new(side * (W * .7f), 404);
                SKPoint[] tips = [new(side * (H + 104), 440), new(side * (H + 138), 530), new(side * (H + 120), 624), new(side * (H + 66), 700)];
                SKPoint Dip(int i) => Curve.Mix(Curve.Mix(tips[i], tips[i + 1], .5f), root, .2f);
                using var fin = Curve.Closed($@"{root.X - side * 12},{root.Y - 8}! {side * (H + 30)},{412} {tips[0].X},{tips[0].Y}! {Dip(0).X},{Dip(0).Y}
                    {tips[1].X},{tips[1].Y}! {Dip(1).X},{Dip(1).Y} {tips[2].X},{tips[2].Y}! {Dip(2).X},{Dip(2).Y} {tips[3].X},{tips[3].Y}!
                    {side * (H + 6)},560 {root.X - side * 6},{root.Y + 24}!");
                Sew(c, fin, Colour, Glow, 3, () =>
                {
                    c.Fill(fin, root, tips[2], Colour.Base, Colour.Base.Mix(Glow, .5f), Glow.Mix(Tone.White, .3f));
                    foreach (var tip in tips)
                    {
                        var middle = Curve.Mix(root, tip, .5f) - new SKPoint(0, 12);
                        c.Stroke($"{root.X},{root.Y} {middle.X},{middle.Y} {tip.X},{tip.Y}", 7, Colour.Shade, .3f);
                    }
                });
                c.Move(root.X, root.Y, () => Shell(c, 26), turn: -side * 50);
            }, .5f);
    }

    void Shell(SKCanvas c, float size)
    {
        using var shell = Curve.Closed($@"{-size * .24f},{-size * .5f}! {size * .24f},{-size * .5f}! {size},{size * .2f} {size * .6f},{size * .72f}!
            {size * .3f},{size} 0,{size * .84f}! {-size * .3f},{size} {-size * .6f},{size * .72f}! {-size},{size * .2f}");
        c.Part(shell, Shades.Of(Tone.Hex("FFF2E4")), 2.2f, .5f);
        foreach (var x in new[] { -.6f, -.22f, .22f, .6f }) c.Trace($"{x * size * .2f},{-size * .4f} {x * size},{size * .7f}", Tone.Hex("E8A8B8"), 2.4f);
    }

    /// <summary>Wide pleated trousers that look like a skirt.</summary>
    void Hakama()
    {
        var end = Frame.Low(985);
        Hang("hakama", 46, "hips", new(0, 406), new(0, end), c =>
        {
            var wide = H + 98;
            using var shape = Curve.Closed($@"{-W - 8},400! {W + 8},400! {H + 16},490 {H + 44},{end - 250} {wide},{end - 22}!
                {wide * .5f},{end + 14} 14,{end + 10}! 0,{end - 60}! -14,{end + 10}!
                {-wide * .5f},{end + 14} {-wide},{end - 22}! {-H - 44},{end - 250} {-H - 16},490");
            Sew(c, shape, Cloth, Calm, 4, () =>
            {
                c.Down(shape, 400, end, Cloth.Base, Cloth.Base.Mix(Colour.Base, .35f), Colour.Base, Colour.Base.Mix(Tone.Pink, .3f));
                foreach (var (x, from) in new[] { (-.86f, 0f), (-.6f, .2f), (-.34f, 0), (.34f, 0), (.6f, .2f), (.86f, 0) })
                {
                    Fall(c, x, from, end, wide, Cloth, 24);
                    c.Trace($"{x * W + 5},410 {x * H * 1.15f + 8},600 {x * wide + 15},{end + 10}", Colour.Base.Mix(Tone.White, .25f).Fade(.5f), 2.6f);
                }
                c.Trace($"0,430! 0,{end}!", Cloth.Line, 4);
                foreach (var (x, y, r) in new[] { (-.7f, 860f, 10f), (-.45f, 930, 7), (.52f, 900, 11), (.8f, 840, 6), (.3f, 800, 6), (-.84f, 780, 6) })
                {
                    using var star = Geo.Star(x * wide, Frame.Low(y), r, 4, .34f);
                    c.Fill(star, Metal.Light);
                }
            });
        }, .5f);
    }

    /// <summary>Four long leaves, one of them down to the calf.</summary>
    void Leaves()
    {
        foreach (var (i, x, end, wide) in new[] { (0, H + 60f, 640f, 40f), (1, -H - 74, 860, 52), (2, H * .5f, 590, 38), (3, -H * .62f, 690, 46) })
            Hang("leaf" + i, 46 + i * .1f, "hips", new(x * .55f, 400), new(x, end), c =>
            {
                var root = x * .5f;
                using var leaf = Curve.Closed($@"{root - 12},386! {root + 12},386! {(root + x) / 2 + wide},{(400 + end) / 2 - 10} {x},{end}!
                    {(root + x) / 2 - wide},{(400 + end) / 2 + 20}");
                Sew(c, leaf, i % 2 == 0 ? Colour : Colour with { Base = Colour.Base.Mix(Glow, .28f) }, Calm, 3, () =>
                {
                    c.Trace($"{root},390 {(root + x) / 2},{(400 + end) / 2} {x},{end}", Glow, 4);
                    for (var t = .22f; t < .85f; t += .15f)
                        foreach (var s in new[] { -1, 1 })
                        {
                            var (mx, my) = (root + (x - root) * t, 390 + (end - 390) * t);
                            c.Stroke($"{mx},{my} {mx + s * 16},{my + 12} {mx + s * 34},{my + 36}", 3.4f, Colour.Line.Thin(.6f), .1f);
                        }
                });
            }, .6f);
    }

    /// <summary>A round bell of panels that ends above the knees.</summary>
    void Bloomers()
    {
        Hang("bell", 46, "hips", new(0, 398), new(0, 640), c =>
        {
            var wide = H + 54;
            for (var i = -4; i <= 4; i++)
            {
                var (x, y) = (i * wide * .235f, 618 - i * i * 2.4f);
                Sew(c, $"{x - 24},{y - 30}! {x + 24},{y - 30}! {x + 21},{y + 14} {x},{y + 27} {x - 21},{y + 14}", Panel, Calm, 2);
            }
            foreach (var i in new[] { -3, 3, -2, 2, -1, 1, 0 })
            {
                var (x, half) = (i * wide * .28f, wide * .2f);
                using var panel = Curve.Closed($@"{i * W * .3f - W * .18f},392! {i * W * .3f + W * .18f},392! {x + half * 1.05f},500
                    {x + half},{604 - MathF.Abs(i) * 9}! {x},{622 - MathF.Abs(i) * 10} {x - half},{604 - MathF.Abs(i) * 9}! {x - half * 1.05f},500");
                Sew(c, panel, i % 2 == 0 ? Colour : Tinted(.3f), Calm, 2.4f);
                if (i % 2 == 0) Stud(c, x, 578 - MathF.Abs(i) * 8, 8);
            }
        }, .4f);
    }

    /// <summary>Three layers of frills.</summary>
    void Tutu()
    {
        foreach (var (i, end, wide, tone) in new[] { (0, 610f, H + 84, Colour), (1, 560, H + 66, Shades.Of(Tone.Hex("FFF4FA"))), (2, 506, H + 40, Colour) })
            Hang("frill" + i, 46 + i * .1f, "hips", new(0, 398), new(0, end), c =>
            {
                const int waves = 7;
                var edge = string.Join(' ', Enumerable.Range(0, waves * 2 + 1).Select(k =>
                {
                    var x = wide * (1 - k / (float)waves);
                    var y = end - 34 * MathF.Pow(MathF.Abs(x / wide), 2.4f) + (k % 2 == 0 ? -12 : 10);
                    return FormattableString.Invariant($"{x},{y}{(k % 2 == 0 ? "!" : "")}");
                }));
                using var frill = Curve.Closed(FormattableString.Invariant($@"{-W - 4},392! {W + 4},392! {wide * .8f},{end - 90}
                    ") + edge + FormattableString.Invariant($" {-wide * .8f},{end - 90}"));
                Sew(c, frill, tone, i == 1 ? Colour.Base : Glow, 3.4f, () =>
                {
                    for (var k = -3; k <= 3; k++) Fold(c, $"{k * W * .3f},398 {k * wide * .24f},{end - 50} {k * wide * .286f},{end + 8}", tone, 15);
                });
            }, .35f);
    }

    /// <summary>A stage curtain drawn to one side, over shorts.</summary>
    void Curtain()
    {
        Shorts(Cloth, 590);
        foreach (var (side, name, end, wide, inner) in new[] { (1, "R", 700f, H + 70, 34f), (-1, "L", Frame.Low(1090), H + 142, -10) })
            Hang("curtain" + name, 46 + side * -.2f, "hips", new(side * W * .5f, 396), new(side * wide * .8f, end), c =>
            {
                var mid = (396 + end) / 2;
                SKPoint outer = new(side * wide, end), corner = new(side * wide * .46f, end);
                FormattableString Edge(float wave) => $"{outer.X},{outer.Y}! {Hem(outer, corner, 3, 11 * wave)} {corner.X},{corner.Y}!";
                Drape(c, wave => $@"{side * inner},392! {side * (W + 8)},388! {side * (H + 30)},480 {side * wide * .76f},{mid + 20}
                    {side * wide * .84f},{end - 90} {Edge(wave)}
                    {side * (H * .62f)},{mid} {side * (inner + 40)},500", Colour, null, 0, _ =>
                {
                    foreach (var (from, to, till, width) in new[] { (.3f, .24f, .62f, 20f), (.42f, .5f, 1.05f, 34), (.6f, .62f, .8f, 18),
                        (.74f, .82f, 1.05f, 40), (.94f, .98f, .7f, 20) })
                        Fold(c, $@"{side * (inner + (W - inner) * from)},392 {side * (H * (.5f + to * .62f))},{396 + (end - 396) * till * .5f}
                            {side * (H * .5f + (wide * (.46f + to * .54f) - H * .5f) * till)},{396 + (end - 396) * till + 10}", Colour, width);
                });
                using var hem = Curve.Open(Edge(1));
                c.Line(hem, Metal.Line, 15);
                c.Line(hem, Metal.Base, 10);
            }, .6f);
    }
}
