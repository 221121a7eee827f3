using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stands at the side of the way.</summary>
static class StreetPieces
{
    static readonly Shades Iron = Shades.Of(Tone.Hex("5B5F94")), Steel = Shades.Of(Tone.Hex("9AA8D0")), Dark = Shades.Of(Tone.Night);

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["rail"] = Rail, ["barrier"] = Barrier, ["signal"] = Signal, ["train"] = Train, ["wires"] = Wires, ["kerb"] = Kerb, ["flats"] = Flats,
        ["walkLight"] = WalkLight, ["paving"] = Paving, ["wave"] = Wave, ["umbrella"] = Umbrella, ["vending"] = Vending, ["crate"] = Crate, ["speed"] = Speed, ["lamp"] = Lamp,
        ["moon"] = Moon, ["cabin"] = Cabin, ["carWindow"] = CarWindow,
    };

    /// <summary>A railing from edge to edge; its top bar lies on 0.</summary>
    static void Rail(SKCanvas c, SceneLayer layer)
    {
        var tone = Shades.Of(layer.Or(Tone.Hex("6A70A8")));
        for (var x = -480; x <= 480; x += 96)
            c.Part($"{x - 7},10! {x + 7},10! {x + 7},420! {x - 7},420!", tone, .4f);
        c.Part($"-700,170! 700,170! 700,184! -700,184!", tone, .3f);
        c.Part($"-700,-13! 700,-13! 700,15! -700,15!", tone, .5f);
        c.Trace($"-700,-7! 700,-7!", tone.Light, 4);
    }

    /// <summary>The bar of a crossing, from its pivot to the right.</summary>
    static void Barrier(SKCanvas c, SceneLayer layer)
    {
        using var bar = Curve.Closed("-90,-20! 900,-12! 900,12! -90,20!");
        c.Throw(bar, 0, 10);
        c.Part(bar, Shades.Of(Tone.Hex("FFC531")), 2.4f, .8f);
        c.Inside(bar, () =>
        {
            for (var x = -80; x < 900; x += 120) c.Fill(Curve.Poly(x, -30, x + 60, -30, x + 40, 30, x - 20, 30), Tone.Hex("2B2750"));
            c.Trace($"-90,-12! 900,-7!", Tone.White.Fade(.5f), 4);
        });
        for (var x = 130; x < 900; x += 240)
        {
            c.Spot(x, 26, 60, 60, Tone.Hex("FF3A48").Fade(.5f), .1f);
            c.Part($"{x - 11},10! {x + 11},10! {x + 8},34 {x - 8},34", Shades.Of(Tone.Hex("FF4A58")), .3f);
        }
    }

    /// <summary>The post with both lamps of a crossing, one of them lit. 0 is between them.</summary>
    static void Signal(SKCanvas c, SceneLayer layer)
    {
        c.Part($"-12,-230! 12,-230! 12,900! -12,900!", Shades.Of(Tone.Hex("3A3666")), .5f);
        foreach (var turn in new[] { -38, 38 })
            c.Move(0, -170, () =>
            {
                using var board = Curve.Closed("-120,-17! 120,-17! 120,17! -120,17!");
                c.Part(board, Shades.Of(Tone.Hex("FFC531")), 2.2f, .5f);
                c.Inside(board, () =>
                {
                    for (var x = -110; x < 120; x += 56) c.Fill(Curve.Poly(x, -20, x + 26, -20, x + 26, 20, x, 20), Tone.Night);
                });
            }, turn: turn);
        c.Part($"-100,-10! 100,-10! 100,10! -100,10!", Dark, .3f);
        foreach (var (x, isLit) in new[] { (-74f, true), (74f, false) })
        {
            using var hood = Geo.Disc(x, 0, 50);
            c.Part(hood, Dark, 2.4f, .4f);
            using var lamp = Geo.Disc(x, 0, 34);
            c.Part(lamp, Shades.Of(isLit ? Tone.Hex("FF3A48") : Tone.Hex("7A2444")), 2, .5f);
            if (!isLit) continue;
            c.Spot(x, 0, 150, 150, Tone.Hex("FF3A48").Fade(.75f), .12f);
            c.Spot(x - 6, -8, 22, 20, Tone.White, .4f);
        }
    }

    /// <summary>It rushes by, so that its windows run together. 0 is the middle of their row.</summary>
    static void Train(SKCanvas c, SceneLayer layer)
    {
        var body = layer.Or(Tone.Hex("F2F0FF"));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Fill(Geo.Round(new(-900, -190, 900, 260), 0), body, body.Mix(Tone.Dusk, .35f));
            c.Fill(Geo.Round(new(-900, 120, 900, 168), 0), Tone.Hex("3E9BE8"));
            c.Fill(Geo.Round(new(-900, 172, 900, 186), 0), Tone.Hex("FFC531"));
            for (var x = -860; x < 900; x += 190)
            {
                c.Fill(Geo.Round(new(x, -110, x + 150, 66), 14), Tone.Hex("5A5690"));
                c.Fill(Geo.Round(new(x + 8, -102, x + 142, 58), 10), Tone.Hex("FFF3C8"), Tone.Hex("FFD890"));
                c.Fill(Curve.Oval(x + 50, 40, 26, 44), Tone.Hex("7A6AA8"));
                c.Fill(Curve.Oval(x + 50, -16, 17, 20), Tone.Hex("7A6AA8"));
            }
        });
        for (var i = 0; i < 26; i++)
        {
            var y = -170 + i * 17;
            c.Stroke($"{-800 + i * 97 % 700},{y} {-200 + i * 61 % 400},{y} {400 + i * 41 % 300},{y}", 5 + i % 4 * 3, Tone.White.Fade(.34f), .5f);
        }
    }

    /// <summary>Wires across the sky with birds for notes.</summary>
    static void Wires(SKCanvas c, SceneLayer layer)
    {
        for (var i = 0; i < 5; i++) c.Trace($"-620,{i * 42 - 20} 0,{i * 42 + 26} 620,{i * 42 - 34}", Tone.Hex("3A3468"), 3.4f);
        foreach (var (x, line) in new[] { (-330, 3), (-200, 1), (-76, 2), (70, 0), (190, 1), (330, 2) })
            c.Move(x, line * 42 + 22 - x * x * .00012f, () =>
            {
                c.Part($"-30,-6! -14,-34 6,-44 24,-34 36,-30! 26,-20 20,-4 0,2 -16,0 -42,14! ", Dark, .6f);
                c.Spot(14, -32, 3, 3, Tone.White, .8f);
                c.Trace($"0,0! 0,8!", Tone.Night, 3);
            }, .9f);
    }

    static void Kerb(SKCanvas c, SceneLayer layer)
    {
        var stone = Shades.Of(layer.Or(Tone.Hex("C9CCE4")));
        for (var x = -640; x < 640; x += 214) c.Part($"{x},0! {x + 208},0! {x + 208},64! {x},64!", stone, .8f);
        for (var x = -640; x < 640; x += 214) c.Part($"{x},64! {x + 208},64! {x + 208},420! {x},420!", stone.Far, .2f);
    }

    /// <summary>A block of flats across the way in the evening: many have their light on, and one has not.</summary>
    static void Flats(SKCanvas c, SceneLayer layer)
    {
        var (wall, dice) = (layer.Or(Tone.Hex("3C3A80")), new Random((int)layer.X + 5));
        using var house = Geo.Round(new(-190, -420, 190, 500), 4);
        c.Line(house, wall.Edge(), 5);
        c.Fill(house, wall.Mix(Tone.Lilac, .2f), wall);
        c.Fill(Geo.Round(new(-204, -440, 204, -414), 3), wall.Mix(Tone.White, .22f));
        for (var row = 0; row < 10; row++)
            for (var column = 0; column < 4; column++)
            {
                var (x, y) = (-166 + column * 88, -384 + row * 88);
                var isOn = dice.Next(10) > 3;
                using var pane = Geo.Round(Geo.Box(x, y, 62, 50), 3);
                var warm = dice.Next(4) == 0 ? Tone.Hex("FFE9C0") : Tone.Hex("FFC868");
                if (isOn) c.Glow(x + 31, y + 25, 78, warm.Fade(.4f));
                c.Line(pane, wall.Edge(), 5);
                c.Fill(pane, isOn ? warm.Mix(Tone.White, .35f) : Tone.Hex("2A2862"), isOn ? warm : Tone.Hex("38367A"));
                if (isOn)
                    c.Inside(pane, () =>
                    {
                        // curtains, a plant, somebody at home
                        if (dice.Next(2) == 0) c.Fill(Curve.Poly(x, y, x + 18, y, x + 10, y + 50, x, y + 50), Tone.Hex("E8786A").Fade(.7f));
                        if (dice.Next(3) == 0)
                        {
                            c.Spot(x + 38, y + 22, 8, 9, Tone.Hex("7A4A5A"), .9f);
                            c.Spot(x + 38, y + 48, 15, 19, Tone.Hex("7A4A5A"), .9f);
                        }
                    });
                c.Trace($"{x + 31},{y}! {x + 31},{y + 50}!", wall.Edge(), 3);
                c.Fill(Geo.Round(Geo.Box(x - 8, y + 56, 78, 9), 1), wall.Mix(Tone.White, .16f));
            }
    }

    /// <summary>A light for people on foot: the green man blinks.</summary>
    static void WalkLight(SKCanvas c, SceneLayer layer)
    {
        c.Part($"-14,60! 14,60! 14,1200! -14,1200!", Steel, .5f);
        c.Part($"-66,-140! 66,-140! 70,90! -70,90!", Dark, .6f);
        foreach (var (y, color, isOn) in new[] { (-78f, Tone.Hex("6A2A48"), false), (26f, Tone.Hex("3AF0B0"), true) })
        {
            c.Fill(Geo.Round(new(-50, y - 46, 50, y + 46), 8), Tone.Hex("201C44"));
            if (isOn) c.Spot(0, y, 170, 150, color.Fade(.5f), .1f);
            using var head = Geo.Disc(0, y - 28, 10);
            using var man = Geo.Svg($@"M-11 {y - 15} H11 L22 {y + 10} L14 {y + 12} L6 {y - 2} L12 {y + 38} H4 L0 {y + 14} L-8 {y + 38} H-16 L-8 {y - 2} L-16
                {y + 12} L-23 {y + 8}Z");
            c.Fill(head, color);
            c.Fill(man, color);
        }
        c.Part($"-80,-150! 80,-150! 84,-134! -84,-134!", Iron, .3f);
    }

    /// <summary>The ground, seen from the height of a grown-up's eyes: it falls away below, with somebody's shadow on it.</summary>
    static void Paving(SKCanvas c, SceneLayer layer)
    {
        c.Concat(new SKMatrix(1, 0, 0, 0, 1, 0, 0, .00155f, 1));
        var stone = layer.Or(Tone.Hex("A9AEDC"));
        c.Fill(Geo.Round(new(-1600, -900, 1600, 3400), 0), stone.Mix(Tone.Dusk, .3f));
        for (var row = -4; row <= 15; row++)
            for (var column = -6; column <= 6; column++)
            {
                var (x, y) = (column * 180 + (row & 1) * 90, row * 150 - 60);
                var tint = stone.Mix(Math.Abs(row * 7 + column * 3) % 5 < 2 ? Tone.Hex("F0E4EC") : Tone.Hex("8E8CCC"),
                    .14f + Math.Abs(row * 5 + column * 3) % 4 * .05f);
                using var slab = Geo.Round(new(x - 86, y - 71, x + 86, y + 71), 9);
                c.Fill(slab, tint.Mix(Tone.White, .1f), tint);
            }
        c.Layer(SKBlendMode.Multiply, () => c.Fill(Curve.Closed("-60,420 -30,380 60,380 100,430 420,1000 560,1300 500,1420 330,1360 200,1080"),
            Tone.Hex("7A74C0").Fade(.75f)), 6);
        var dice = new Random(5);
        for (var i = 0; i < 16; i++)
            c.Move(dice.Next(-420, 420), dice.Next(-100, 1300), () => c.Part($"0,-30! 17,-8 10,18 0,30! -10,18 -17,-8",
                Shades.Of(i % 2 == 0 ? Tone.Hex("F5B84A") : Tone.Hex("E8786A")), .5f),
                1, dice.Next(360));
    }

    /// <summary>A wave that breaks at the quay: its crest stands over 0 and falls apart in foam and drops.</summary>
    static void Wave(SKCanvas c, SceneLayer layer)
    {
        var (sea, deep, dice) = (layer.Or(Tone.Hex("3CB4EC")), Tone.Hex("1E5AB4"), new Random(4));
        using var water = Curve.Closed("-640,150! -440,110 -270,30 -130,-90 0,-170 120,-190 200,-150 220,-90 170,-60 190,10 300,70 460,70 640,110! "
            + "640,700! -640,700!");
        c.Fill(water, new SKPoint(0, -200), new SKPoint(0, 420), Tone.Hex("C8F4FF"), sea, deep);
        c.Inside(water, () =>
        {
            // light stands in the thin upper part, and runs down in streaks
            for (var i = 0; i < 26; i++)
            {
                var (x, y) = (-420 + i * 32, -120 + MathF.Abs(i - 15) * 16);
                c.Stroke($"{x + 60},{y} {x + 10},{y + 90} {x - 50},{y + 200 + dice.Next(90)}", 6 + dice.Next(16), (i % 3 == 0 ? deep : Tone.White).Fade(.2f),
                    .3f, .02f);
            }
            for (var i = 0; i < 9; i++)
                c.Stroke($"{-620 + i * 40},{190 + i * 46} {-200 + i * 30},{150 + i * 46} {200},{196 + i * 44} 640,{170 + i * 46}", 5 + i % 3 * 5,
                    Tone.White.Fade(.5f), .5f);
        });
        // foam in three depths, which hides every edge
        foreach (var (tint, size, spread) in new[] { (Tone.Hex("9AD0F0"), 1.2f, 16f), (Tone.Hex("DCF4FF"), 1f, 12), (SKColors.White, .74f, 8) })
            for (var i = 0; i < 90; i++)
            {
                var t = i / 90f;
                var at = Crest(t);
                var r = (11 + dice.Next(22)) * size * (.5f + MathF.Sin(t * MathF.PI) * .8f);
                c.Spot(at.X + dice.Next(-20, 20), at.Y + dice.Next(-20, 20) + spread, r, r * .9f, tint, .82f);
            }
        for (var i = 0; i < 130; i++)
        {
            var at = Crest(.25f + dice.NextSingle() * .65f);
            var (x, y, r) = (at.X + dice.Next(-90, 130), at.Y - MathF.Pow(dice.NextSingle(), 1.6f) * 250, 2 + dice.Next(i % 7 == 0 ? 11 : 6));
            c.Spot(x, y, r, r * 1.25f, Tone.White.Fade(.92f), .7f);
        }

        static SKPoint Crest(float t)
        {
            SKPoint[] line = [new(-460, 116), new(-270, 30), new(-130, -90), new(0, -170), new(120, -190), new(204, -150), new(222, -90), new(180, -50)];
            var f = t * (line.Length - 1);
            var i = Math.Min((int)f, line.Length - 2);
            return Curve.Mix(line[i], line[i + 1], f - i);
        }
    }

    /// <summary>A closed one, hung up by its crook at 0, 0.</summary>
    static void Umbrella(SKCanvas c, SceneLayer layer)
    {
        var cloth = Shades.Of(layer.Or(Tone.Red));
        c.Cord($"-34,8 -30,-24 0,-30 6,0 6,110", Shades.Of(Tone.Hex("9A6238")), 17, 11);
        c.Part($"-16,86! 28,86! 34,150 16,380! 6,420! -2,380! -24,150", cloth, 1.1f);
        foreach (var x in new[] { -6, 14 }) c.Stroke($"{x},92 {x * 1.3f},200 6,400", 3, cloth.Line.Thin(.6f), .4f);
        c.Part($"-24,176! 34,170! 33,188! -23,194!", cloth.Far, .2f);
    }

    /// <summary>A drinks machine with its lit front; 0 is the middle of its upper edge.</summary>
    static void Vending(SKCanvas c, SceneLayer layer)
    {
        var body = Shades.Of(layer.Or(Tone.Hex("E8485A")));
        c.Part($"-230,0! 230,0! 230,1000! -230,1000!", body, 1.5f);
        c.Fill(Geo.Round(new(-200, 36, 200, 420), 12), Tone.White, Tone.Hex("D4F2FF"));
        c.Glow(0, 230, 340, Tone.White.Fade(.5f));
        SKColor[] tins = [Tone.Red, Tone.Blue, Tone.Yellow, Tone.Mint, Tone.Orange, Tone.Pink];
        for (var i = 0; i < 15; i++)
        {
            var (x, y) = (-158 + i % 5 * 79, 120 + i / 5 * 116);
            c.Part($"{x - 20},{y - 62}! {x + 20},{y - 62}! {x + 20},{y}! {x - 20},{y}!", Shades.Of(tins[(i * 5 + 2) % 6]), .7f);
            c.Fill(Geo.Round(new(x - 20, y - 42, x + 20, y - 24), 0), Tone.White.Fade(.85f));
            c.Fill(Geo.Round(new(x - 22, y + 8, x + 22, y + 18), 4), i % 4 == 1 ? Tone.Red : Tone.Hex("4AA8F0"));
        }
        c.Part($"110,450! 200,450! 200,560! 110,560!", Steel, .4f);
        c.Fill(Geo.Round(new(150, 466, 158, 500), 2), Tone.Night);
        c.Spot(130, 486, 10, 10, Tone.Mint, .6f);
        c.Part($"-190,600! 60,600! 60,690! -190,690!", Dark, .8f);
    }

    static void Crate(SKCanvas c, SceneLayer layer)
    {
        var wood = Shades.Of(layer.Or(Tone.Hex("D0925E")));
        c.Part($"-330,-16! 330,-16! 350,40! -350,40!", wood with { Base = wood.Light }, .3f);
        c.Part($"-350,40! 350,40! 346,460! -346,460!", wood, 1);
        for (var y = 130; y < 460; y += 96) c.Trace($"-348,{y}! 348,{y}!", wood.Line, 5);
        foreach (var x in new[] { -300, 300 }) c.Part($"{x - 26},40! {x + 26},40! {x + 26},460! {x - 26},460!", wood.Far, .4f);
    }

    /// <summary>Lines of a race from right to left.</summary>
    static void Speed(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random((int)layer.Y);
        for (var i = 0; i < 26; i++)
        {
            var (x, y, far) = (dice.Next(-420, 100), dice.Next(-420, 420), 160 + dice.Next(260));
            c.Stroke($"{x},{y} {x + far / 2},{y} {x + far},{y}", 4 + dice.Next(9), layer.Or(Tone.White).Fade(.55f), .3f, .02f);
        }
    }

    /// <summary>A lamp on a bent arm, with its light below.</summary>
    static void Lamp(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFE2A0"));
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var cone = Curve.Poly(-40, 20, 40, 20, 330, 700, -330, 700);
            c.Fill(cone, light.Fade(.5f), light.Fade(0));
            c.Glow(0, 20, 260, light.Fade(.9f));
        }, 6);
        c.Cord($"0,-30 4,-90 60,-120 190,-124", Iron, 15, 9);
        c.Part($"-22,-34! 22,-34! 66,14! -66,14!", Shades.Of(Tone.Hex("3A3A78")), .8f);
        c.Part($"-40,14 40,14 26,38 -26,38", Shades.Of(Tone.Hex("FFF8DC")), 0);
    }

    static void Moon(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFF3C8"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 300, light.Fade(.7f)));
        using var disc = Geo.Disc(0, 0, 92);
        c.Fill(disc, Tone.White, light);
        c.Inside(disc, () =>
        {
            foreach (var (x, y, r) in new[] { (-34f, -22f, 20f), (26, 30, 26), (30, -40, 12), (-24, 44, 12) }) c.Spot(x, y, r, r, Tone.Hex("E8D0A0").Fade(.6f),
                .8f);
        });
    }

    /// <summary>The far wall of a train, with straps before dark windows.</summary>
    static void Cabin(SKCanvas c, SceneLayer layer)
    {
        c.Fill(Geo.Round(new(-600, -700, 600, 700), 0), Tone.Hex("FFF0C8"), Tone.Hex("F0C49A"));
        foreach (var x in new[] { -330, 20 })
        {
            c.Part($"{x},-250! {x + 310},-250! {x + 310},110! {x},110!", Shades.Of(Tone.Hex("C8C4E8")), 0);
            c.Fill(Geo.Round(new(x + 12, -238, x + 298, 98), 10), Tone.Hex("1E2460"), Tone.Hex("4A4AA0"));
            for (var i = 0; i < 9; i++) c.Spot(x + 40 + i * 28, 20 + i * 47 % 60, 12, 12, Tone.Hex("FFD880").Fade(.8f), .5f);
        }
        c.Trace($"-600,-330! 600,-330!", Tone.Hex("B8B0D8"), 14);
        for (var x = -350; x < 400; x += 116)
        {
            c.Trace($"{x},-330! {x},-236!", Tone.Hex("F8F4FF"), 9);
            using var ring = Geo.Disc(x, -206, 28);
            c.Line(ring, Tone.Hex("F8F4FF"), 10);
        }
        c.Part($"-600,230! 600,230! 600,700! -600,700!", Shades.Of(Tone.Hex("3E8A86")), 0);
    }

    /// <summary>The side of a train towards us; who sits behind its window is seen between -210 and 210.</summary>
    static void CarWindow(SKCanvas c, SceneLayer layer)
    {
        var body = Shades.Of(layer.Or(Tone.Hex("DCDCF6")));
        using var side = Geo.Round(new(-900, -900, 900, 900), 0);
        using var glass = Geo.Round(new(-210, -270, 210, 230), 34);
        using var seal = Geo.Round(new(-226, -286, 226, 246), 46);
        using var wall = side.Op(seal, SKPathOp.Difference);
        using var rubber = seal.Op(glass, SKPathOp.Difference);
        c.Inside(glass, () =>
        {
            c.Fill(Curve.Poly(-210, 40, 60, -270, 150, -270, -210, 150), Tone.White.Fade(.2f));
            c.Fill(Curve.Poly(-110, 230, 210, -130, 210, -96, -70, 230), Tone.White.Fade(.16f));
        });
        c.Fill(wall, body.Light, body.Base.Mix(Tone.Dusk, .2f));
        c.Inside(wall, () =>
        {
            c.Fill(Geo.Round(new(-900, 290, 900, 352), 0), Tone.Hex("2E8AE0"));
            c.Fill(Geo.Round(new(-900, 360, 900, 376), 0), Tone.Hex("FFC531"));
            foreach (var x in new[] { -262, 262 }) c.Trace($"{x},-900! {x},900!", body.Shade, 3);
        });
        c.Fill(rubber, Tone.Hex("3A3870"));
        c.Line(glass, Tone.Hex("8A88C0"), 2);
    }
}
