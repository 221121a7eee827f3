using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Larger things, of which one story each tells.</summary>
static class StoryPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["carriage"] = Carriage, ["leaves"] = Leaves, ["openBook"] = OpenBook, ["turnedPage"] = TurnedPage, ["doorway"] = Doorway, ["console"] = Console,
        ["flying"] = Flying, ["hut"] = Hut, ["house"] = House, ["quay"] = Quay, ["armband"] = Armband, ["earphone"] = Earphone,
        ["report"] = Report, ["letGo"] = LetGo,
    };

    static readonly int[] _panes = [-660, -390, 190, 460];

    /// <summary>A train from outside, with its door open at 0; the sill is 330 below.</summary>
    static void Carriage(SKCanvas c, SceneLayer layer)
    {
        var paint = layer.Or(Tone.Hex("F2F0FF"));
        using var door = Geo.Round(new(-112, -96, 112, 336), 4);
        c.Save();
        c.ClipPath(door, SKClipOperation.Difference, true);
        foreach (var x in _panes)
        {
            using var glass = Glass(x);
            c.ClipPath(glass, SKClipOperation.Difference, true);
        }
        using (var side = Geo.Round(new(-900, -150, 900, 360), 0))
            c.Down(side, -150, 360, paint.Mix(Tone.Dusk, .3f), paint, Tone.White, paint, paint.Mix(Tone.Dusk, .24f));
        c.Fill(Geo.Round(new(-900, -150, 900, -124), 0), Tone.Hex("6A66A4"), Tone.Hex("A8A6D4"));
        foreach (var (y, height, colour) in new[] { (236, 40, Tone.Hex("3E9BE8")), (282, 12, Tone.Hex("FFC531")) })
            c.Fill(Geo.Round(Geo.Box(-900, y, 1800, height), 0), colour.Light(), colour.Shade());
        // the sky of the platform, mirrored by the metal
        foreach (var (x, wide) in new[] { (-560, 60), (-470, 20), (340, 24), (400, 70), (-220, 26) })
            c.Fill(Curve.Poly(x, -122, x + wide, -122, x + wide - 120, 360, x - 120, 360), Tone.White.Fade(.34f));
        foreach (var x in new[] { -690, -420, -160, 160, 430, 700 })
        {
            c.Trace($"{x},-124! {x},360!", Tone.Hex("8682B8"), 2.6f);
            c.Trace($"{x + 3},-124! {x + 3},360!", Tone.White, 2);
        }
        foreach (var x in _panes)
        {
            using var rubber = Geo.Round(Geo.Box(x, -64, 200, 196), 18);
            c.Line(rubber, Tone.Hex("A8A6D4"), 7);
            c.Fill(rubber, Tone.Hex("3A3666"));
        }
        c.Part($"-136,-118! 136,-118! 136,340! -136,340!", Shades.Of(Tone.Hex("8E8CC0")), .6f);
        c.Part($"-124,-108! 124,-108! 124,336! -124,336!", Shades.Of(Tone.Hex("4E4A88")), .3f);
        c.Part($"-140,336! 140,336! 150,352! -150,352!", Shades.Of(Tone.Hex("FFC531")), .3f);
        c.Restore();
        foreach (var x in _panes) Mirrored(c, x);
    }

    static SKPath Glass(float x) => Geo.Round(Geo.Box(x + 9, -55, 182, 178), 12);

    /// <summary>What the glass mirrors before those who ride in the train.</summary>
    static void Mirrored(SKCanvas c, float x)
    {
        using var glass = Glass(x);
        c.Inside(glass, () =>
        {
            c.Fill(Curve.Poly(x + 130, -60, x + 178, -60, x + 70, 130, x + 22, 130), Tone.White.Fade(.3f));
            c.Fill(Curve.Poly(x + 190, -60, x + 200, -60, x + 92, 130, x + 82, 130), Tone.White.Fade(.3f));
            c.Fill(Geo.Round(Geo.Box(x, -60, 200, 16), 0), Tone.Hex("5A4A7A").Fade(.4f));
        });
    }

    /// <summary>Both halves of that door, which are about to meet.</summary>
    static void Leaves(SKCanvas c, SceneLayer layer)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"{side * 124},-100! {side * 62},-100! {side * 62},336! {side * 124},336!", Shades.Of(Tone.Hex("D8DCF4")), .8f);
            c.Part($"{side * 112},-66! {side * 74},-66! {side * 74},150! {side * 112},150!", Shades.Of(Tone.Hex("9CCBF0")), .6f);
            c.Trace($"{side * 62},-100! {side * 62},336!", Tone.Hex("3A3666"), 7);
        }
    }

    /// <summary>Its readers sit across from us.</summary>
    static void OpenBook(SKCanvas c, SceneLayer layer)
    {
        c.Spot(0, 40, 230, 40, Tone.Night.Fade(.4f), .4f);
        c.Part($"-212,-46! 0,-20! 212,-46! 232,44! 0,74! -232,44!", Shades.Of(Tone.Hex("3E5AA8")), .6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"0,-26! {side * 60},-58 {side * 140},-62 {side * 200},-48! {side * 218},34! {side * 150},22 {side * 70},28 0,58!",
                Shades.Of(Tone.Hex("FFF8E8")), .9f);
        }
        for (var i = 0; i < 3; i++) c.Stroke($"-180,{-20 + i * 18} -110,{-26 + i * 18} -40,{-16 + i * 18}", 4, Tone.Dusk.Fade(.35f), .5f, .8f);
        // another page is on its way over this one
        c.Layer(SKBlendMode.Multiply, () => c.Fill(Curve.Closed("0,-20! -60,-46 -130,-50! -140,14! -60,24 0,56!"), Tone.Hex("D8B8D0")), 9);
        Bear(c);
    }

    /// <summary>The one that the book is about, printed in few colours: it sleeps in the snow.</summary>
    static void Bear(SKCanvas c)
    {
        using var page = Curve.Closed("22,-30! 70,-48 140,-52 190,-42! 203,20! 148,12 76,17 18,40!");
        var (night, snow, fur, dark) = (Tone.Hex("6FA8DC"), Tone.Hex("EEF4FF"), Tone.Hex("C07A4A"), Tone.Hex("6A3E3A"));
        c.Fill(page, night, Tone.Hex("A8D4F0"));
        c.Inside(page, () => c.Move(112, -6, () =>
        {
            c.Skew(.14f, 0);
            c.Spot(62, -34, 9, 7, Tone.Hex("FFE9A0"), .95f);
            foreach (var (x, y, high) in new[] { (-78f, 6f, 42f), (-54f, 2f, 30f), (80f, 6f, 34f) })
                c.Fill(Curve.Poly(x, y - high, x + high * .36f, y, x - high * .36f, y), Tone.Hex("3E8A7A"));
            c.Fill(Curve.Closed("-130,8 -60,-4 0,2 70,-4 130,6 130,70! -130,70!"), snow);
            c.Fill(Curve.Closed("-34,22! -30,-6 -4,-22 28,-20 52,-2 54,22!"), fur);
            c.Fill(Curve.Oval(-30, 8, 23, 17), fur);
            foreach (var x in new[] { -45, -18 }) c.Fill(Geo.Disc(x, -6, 6.5f), fur);
            c.Fill(Curve.Oval(-33, 14, 10, 7), Tone.Hex("F4D0A4"));
            c.Fill(Curve.Oval(-34, 11, 3.6f, 2.6f), dark);
            foreach (var x in new[] { -43, -22 }) c.Stroke($"{x - 4},5 {x},8 {x + 4},5", 2, dark, .7f, .7f);
            c.Fill(Curve.Closed("-70,24 -30,20 20,23 70,19 70,40! -70,40!"), snow);
        }));
    }

    /// <summary>The last page but one of that book, on its way over: a lamp behind it shines through the paper. Fingers hold it at -106,-140.</summary>
    static void TurnedPage(SKCanvas c, SceneLayer layer)
    {
        using var page = Curve.Closed("0,58! -4,0 -26,-52 -64,-88 -110,-106! -98,-170! -56,-154 -22,-122 -3,-74 0,-22!");
        c.Part(page, Shades.Of(Tone.Hex("FFF4D4")), 2.4f, .2f);
        c.Inside(page, () =>
        {
            c.Wash(SKBlendMode.SrcOver, new SKPoint(-104, -150), new SKPoint(6, 10), Tone.Hex("FFFBEA"), Tone.Hex("FFE9A8"), Tone.Hex("F4B878"));
            c.Fill(Curve.Closed("-2,23! -5,-11 -25,-62 -63,-98 -99,-113! -92,-157! -57,-144 -23,-111 -4,-63 -2,-31!"), Tone.Hex("7AA8E8").Fade(.8f),
                Tone.Hex("A8C4F0").Fade(.8f));
            c.Spot(-62, -124, 10, 10, Tone.Hex("FFF3B0"), .95f);
        });
    }

    /// <summary>A door at night that has opened: 0 is the middle of its upper edge, the light falls out to us.</summary>
    static void Doorway(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFD88A"));
        c.Part($"-1200,-400! 1200,-400! 1200,900! -1200,900!", Shades.Of(Tone.Hex("7468B4")), 0);
        for (var y = -120; y < 900; y += 130) c.Trace($"-1200,{y}! 1200,{y}!", Tone.Hex("6258A4"), 5);
        c.Part($"-136,-16! 136,-16! 136,900! -136,900!", Shades.Of(Tone.Hex("3A3270")), .2f);
        c.Fill(Geo.Round(new(-120, 0, 120, 900), 0), Tone.Hex("FFF4D0"), light);
        // a corridor with its family pictures, and the room from which somebody comes running
        c.Fill(Curve.Poly(-120, 0, -74, 30, -74, 900, -120, 900), Tone.Hex("FFE2A8"), Tone.Hex("F4B878"));
        c.Fill(Curve.Poly(120, 0, 74, 30, 74, 900, 120, 900), Tone.Hex("F8CC90"), Tone.Hex("E8A068"));
        c.Part($"84,78! 112,66! 112,900! 84,900!", Shades.Of(Tone.Hex("C8845A")), .4f);
        foreach (var (x, y, high) in new[] { (-62, 96, 46), (-66, 160, 34) })
        {
            using var frame = Geo.Round(Geo.Box(x, y, 38, high), 2);
            c.Part(frame, Shades.Of(Tone.Hex("C8845A")), 2, .4f);
            c.Fill(Geo.Round(Geo.Box(x + 5, y + 5, 28, high - 10), 1), Tone.Hex("BFE0FA"), Tone.Hex("8AC08A"));
            foreach (var at in new[] { 13, 25 }) c.Spot(x + at, y + high - 13, 5, 7, Tone.Hex("A85A5A"), .9f);
        }
        c.Part($"-120,-2! -250,-40! -250,900! -120,900!", Shades.Of(Tone.Hex("4A78C0")), .8f);
        c.Part($"-226,36! -150,54! -150,240! -226,230!", Shades.Of(Tone.Hex("3E64A8")), .4f);
        using var knob = Geo.Disc(-234, 300, 9);
        c.Part(knob, Shades.Brass, 2, .4f);
        c.Part($"172,150! 206,150! 206,212! 172,212!", Shades.Of(Tone.Paper), .4f);
        c.Part($"166,104! 212,104! 212,128! 166,128!", Shades.Of(Tone.Hex("F4ECEA")), .4f);
        c.Text("203", 189, 116, TextStyle.Title.At(17), Tone.Ink, Align.Center);
        c.Part($"174,40! 204,40! 198,64! 180,64!", Shades.Of(Tone.Hex("3A3270")), .4f);
        c.Spot(189, 68, 13, 8, Tone.White, .8f);
        using var button = Geo.Disc(189, 182, 10);
        c.Part(button, Shades.Of(Tone.Gold), 2, .3f);
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var wedge = Curve.Poly(-120, 0, 120, 0, 560, 900, -300, 900);
            c.Fill(wedge, light.Fade(.5f), light.Fade(.2f));
            c.Glow(0, 200, 460, light.Fade(.7f));
            c.Glow(189, 74, 84, light.Fade(.9f));
        }, 5);
    }

    /// <summary>What two play a game with, seen from its screen: 0 is the middle of their edge, and each has the stick at the left hand.</summary>
    static void Console(SKCanvas c, SceneLayer layer)
    {
        var cabinet = Shades.Of(layer.Or(Tone.Hex("D83A5A")));
        c.Part($"-420,0! 420,0! 470,150! -470,150!", cabinet, .2f);
        c.Part($"-470,150! 470,150! 470,300! -470,300!", cabinet, .6f);
        c.Trace($"-420,2! 420,2!", Tone.White.Fade(.7f), 4);
        foreach (var (x, neon) in new[] { (-170, Tone.HoloCyan), (160, Tone.Pink) })
        {
            using var field = Geo.Round(new(x - 148, 14, x + 148, 200), 26);
            c.Fill(field, Tone.Hex("2C1E78"), Tone.Hex("1C1450"));
            c.Line(field, neon, 5);
            c.Line(field, Tone.White.Fade(.8f), 1.6f);
        }
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 190, 300, Tone.HoloCyan.Fade(.5f)));
        foreach (var (at, to, tone) in new[] { (-392, -436, Tone.Yellow), (-376, -418, Tone.White), (392, 436, Tone.Yellow), (376, 418, Tone.White) })
            c.Trace($"{at},3! {to},149!", tone, 7);
        foreach (var x in new[] { -92, 237 })
            c.Move(x, 0, () =>
            {
                foreach (var (at, y, tone) in new[] { (-86, 52, Tone.Yellow), (-146, 42, Tone.Mint), (-104, 100, Tone.Pink), (-168, 90, Tone.HoloCyan) })
                {
                    using var button = Curve.Oval(at, y, 24, 15);
                    c.Spot(at, y + 8, 29, 16, Tone.Night.Fade(.5f), .6f);
                    c.Part(button, Shades.Of(tone), 2.2f, .5f);
                }
                c.Spot(0, 96, 34, 13, Tone.Night.Fade(.6f), .5f);
                c.Cord($"0,94 0,52", Shades.Of(Tone.Silver), 15, 9);
                using var ball = Geo.Disc(0, 40, 20);
                c.Part(ball, Shades.Of(Tone.Hex("4A8AF8")), 2.4f, .6f);
            });
    }

    /// <summary>White cards that the wind takes over the town.</summary>
    static void Flying(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random(41);
        for (var i = 0; i < 20; i++)
        {
            var (t, far) = (dice.NextSingle(), dice.NextSingle());
            var (x, y) = (-330 + t * 700, 120 - t * 210 - MathF.Sin(t * 5) * 50 + dice.Next(-70, 70));
            // each is seen from another side, and bends in the wind
            var (wide, bend) = (9 + dice.Next(11), dice.Next(-7, 8));
            c.Move(x, y, () => Card(c, wide, bend), .3f + far * .85f, dice.Next(180));
        }
    }

    static void Card(SKCanvas c, float wide, float bend)
    {
        using var sheet = Curve.Closed($"{-wide},-29! {bend},-27 {wide},-30! {wide + bend},0 {wide},29! {bend},32 {-wide},30! {-wide + bend},0");
        c.Line(sheet, Tone.Hex("8A80C0"), 1.6f);
        c.Fill(sheet, new SKPoint(-wide, -20), new SKPoint(wide, 20), Tone.White, Tone.White, Tone.Lilac);
        foreach (var (line, share) in new[] { (-12, .5f), (0, .7f), (8, .4f) })
            c.Trace($"{-wide * .6f + bend * .6f},{line}! {-wide * .6f + wide * 1.2f * share + bend * .6f},{line}!", Tone.Dusk.Fade(.45f), 2);
    }

    /// <summary>The same cards as they leave an open hand at 0, the last of them nearest to us.</summary>
    static void LetGo(SKCanvas c, SceneLayer layer)
    {
        foreach (var (x, y, size, turn) in new[]
            { (53, -190, .4f, 62), (5, -182, .46f, -38), (32, -150, .54f, 20), (-12, -136, .62f, 74), (18, -102, .72f, -24),
              (-26, -80, .84f, 34), (4, -38, .94f, -14) })
            c.Move(x, y, () => Card(c, 17, 6), size, turn);
    }

    /// <summary>Where dark stairs come out on a roof, with the door wide open: 0 is the middle of the way out.</summary>
    static void Hut(SKCanvas c, SceneLayer layer)
    {
        var (wall, leaf) = (layer.Or(Tone.Hex("4A4088")), Shades.Of(Tone.Hex("3E6AB8")));
        using var whole = Geo.Round(new(-900, -700, 900, 900), 0);
        using var way = Geo.Round(new(-190, -150, 190, 900), 2);
        using var around = whole.Op(way, SKPathOp.Difference);
        c.Fill(around, wall.Mix(Tone.Lilac, .12f), wall);
        for (var y = -130; y < 300; y += 62) c.Trace($"200,{y}! 900,{y}!", Tone.Night.Fade(.3f), 2.4f);
        c.Part($"-204,-164! 204,-164! 204,900! 190,900! 190,-150! -190,-150! -190,900! -204,900!", Shades.Of(Tone.Hex("B8A8DC")), .8f);
        c.Part($"-192,-150! -352,-200! -352,920! -192,900!", leaf, .8f);
        c.Part($"-318,-120! -226,-98! -226,40! -318,36!", leaf with { Base = Tone.Hex("BFE0FA") }, .4f);
        // the day outside shines on what is next to the way out
        c.Inside(around, () => c.Glow(0, 40, 470, Tone.Hex("FFD9B8").Fade(.75f)));
        c.Part($"214,-80! 270,-80! 270,-46! 214,-46!", Shades.Of(Tone.Paper), .4f);
        c.Text("屋上", 242, -63, TextStyle.Title.At(20), Tone.Ink, Align.Center);
    }

    /// <summary>At the end of a dark street, with its light on; the way to it begins before us.</summary>
    static void House(SKCanvas c, SceneLayer layer)
    {
        var (warm, wall, roof, wood) = (Tone.Hex("FFD88A"), Shades.Of(Tone.Hex("4A4390")), Shades.Of(Tone.Hex("262E66")), Shades.Of(Tone.Hex("A0645A")));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 330, warm.Fade(.8f)));
        c.Part($"76,-96! 98,-98! 98,-50! 76,-50!", wood, .5f);
        c.Part($"48,-36! 136,-28! 136,88! 48,102!", wall with { Base = wall.Shade }, .2f);
        c.Part($"-112,-36! -32,-100! 48,-36! 48,102! -112,102!", wall, .3f);
        using var gable = Curve.Poly(-112, -36, -32, -100, 48, -36, 48, 102, -112, 102);
        c.Inside(gable, () =>
        {
            var dice = new Random(29);
            for (var y = -94; y < 102; y += 9)
            {
                for (var x = -112 - dice.Next(30); x < 48; x += 34 + dice.Next(16))
                {
                    c.Fill(Geo.Round(Geo.Box(x, y, 30, 9), 0), (dice.Next(2) > 0 ? wall.Light : wall.Shade).Fade(.12f + dice.NextSingle() * .2f));
                    c.Trace($"{x},{y}! {x},{y + 9}!", wall.Line.Fade(.3f), .8f);
                }
                c.Trace($"-112,{y}! 48,{y}!", wall.Line.Fade(.4f), 1.1f);
                c.Trace($"-112,{y + 1}! 48,{y + 1}!", Tone.White.Fade(.14f), .8f);
            }
            // under the eaves it is darkest
            c.Stroke($"-120,-22! -32,-92! 56,-22!", 15, Tone.Night.Fade(.5f), 1, 1);
            using var attic = Geo.Disc(-32, -56, 11);
            c.Line(attic, wood.Line, 5);
            c.Line(attic, wood.Base, 3.2f);
            c.Fill(attic, Tone.Hex("FFF0C0"), warm);
            c.Trace($"-43,-56! -21,-56!", wood.Base, 1.6f);
            c.Trace($"-32,-67! -32,-45!", wood.Base, 1.6f);
        });
        for (var y = -30; y < 100; y += 9) c.Trace($"49,{y}! 135,{y * .86f + 2}!", wall.Line.Thin(.3f), 1.1f);
        // the roof runs back from the gable, and its edge is as thick as a board
        c.Part($"-32,-116! 66,-106! 150,-24! 58,-30!", roof, .4f);
        for (var i = 1; i < 11; i++)
        {
            var (left, top, right, back) = (-32 + i * 8.2f, -116 + i * 7.8f, 66 + i * 7.6f, -106 + i * 7.4f);
            c.Trace($"{left},{top}! {right},{back}!", roof.Line.Thin(.5f), 1.2f);
            for (var at = i % 2 * .05f; at < 1; at += .1f)
            {
                var (x, y) = (left + (right - left) * at, top + (back - top) * at);
                c.Trace($"{x},{y}! {x - 8},{y - 7.6f}!", roof.Line.Thin(.4f), .9f);
            }
        }
        c.Part($"-32,-116! 60,-30! 50,-22! -32,-98! -114,-22! -124,-30!", roof with { Base = roof.Light }, .5f);
        // what shines out of door and window lies on the boards around them
        c.Inside(gable, () => c.Layer(SKBlendMode.Screen, () =>
        {
            c.Glow(-69, 60, 96, warm.Fade(.6f));
            c.Glow(2, 40, 74, warm.Fade(.5f));
            c.Glow(-32, -56, 30, warm.Fade(.5f));
        }));
        Lit(-92, 6, 46, 96);
        // a hall with its lamp
        c.Fill(Curve.Poly(-92, 6, -82, 16, -82, 88, -92, 102), Tone.Hex("FFE8B0"), Tone.Hex("F8C888"));
        c.Fill(Curve.Poly(-46, 6, -56, 16, -56, 88, -46, 102), Tone.Hex("FBDCA0"), Tone.Hex("F0B878"));
        c.Fill(Curve.Poly(-82, 88, -56, 88, -46, 102, -92, 102), Tone.Hex("E8AC74"), Tone.Hex("D8945E"));
        c.Trace($"-69,6! -69,14!", wood.Base, 1);
        c.Fill(Curve.Poly(-73, 18, -65, 18, -67, 13, -71, 13), Tone.Hex("FFB858"));
        c.Glow(-69, 18, 22, Tone.White.Fade(.9f));
        Lit(-24, 14, 52, 42);
        c.Trace($"2,14! 2,56!", wood.Base, 3.4f);
        c.Trace($"-24,35! 28,35!", wood.Base, 3.4f);
        c.Part($"-30,58! 34,58! 34,66! -30,66!", wood, .4f);
        foreach (var (x, colour) in new[] { (-20, Tone.Pink), (-6, Tone.Yellow), (9, Tone.Pink), (24, Tone.Yellow) })
        {
            c.Stroke($"{x - 6},59 {x},54 {x + 6},59", 3, Tone.Hex("3E9A5A"));
            for (var petal = 0; petal < 5; petal++)
            {
                var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5 + x);
                c.Spot(x + cos * 2.8f, 51 + sin * 2.4f, 2.6f, 2.4f, colour.Mix(Tone.Dusk, petal * .07f), .8f);
            }
            c.Spot(x, 51, 1.5f, 1.4f, Tone.White, .9f);
        }
        // bushes grow where its walls meet the ground
        c.Layer(SKBlendMode.Multiply, () => c.Spot(14, 106, 150, 13, Tone.Hex("5A4A98").Fade(.8f), .3f));
        foreach (var (x, size) in new[] { (-122, .8f), (118, .9f), (92, 1.1f), (64, 1), (-18, .8f), (38, 1.15f), (10, 1) })
            c.Move(x, 106, () => c.Part($"-17,0! -19,-8 -12,-13 -8,-19 1,-18 7,-22 13,-15 19,-10 17,0!", Shades.Of(Tone.Hex("3C7A78")), .8f), size);
        c.Part($"-106,102! -32,102! -24,112! -114,112!", Shades.Of(Tone.Hex("C4B8DC")), .5f);
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var path = Curve.Poly(-92, 108, -46, 108, 300, 460, -330, 460);
            c.Fill(path, warm.Fade(.8f), warm.Fade(.1f));
            c.Glow(-68, 60, 130, warm.Fade(.8f));
        }, 3);

        void Lit(float x, float y, float width, float height)
        {
            using var frame = Geo.Round(Geo.Box(x - 5, y - 5, width + 10, height + 6), 2);
            c.Part(frame, wood, 2, .4f);
            c.Fill(Geo.Round(Geo.Box(x, y, width, height), 1), Tone.White, warm);
        }
    }

    /// <summary>Just taken out of an ear: 0 is between the fingers, and its cord hangs down to a pocket.</summary>
    static void Earphone(SKCanvas c, SceneLayer layer)
    {
        c.Cord($"0,0 3,40 -6,110 -2,176 -8,262", Shades.Of(Tone.Paper), 6.4f, 3.6f);
        c.Part($"-5,-2! 5,-2! 4,22! -4,22!", Shades.Of(Tone.White), .4f);
        using var bud = Curve.Oval(-4, -6, 11, 9);
        c.Part(bud, Shades.Of(Tone.White), 2, .7f);
    }

    /// <summary>One page about a stone, on a table before us. It asks to whom the stone belongs, and nobody has written that down yet.</summary>
    static void Report(SKCanvas c, SceneLayer layer)
    {
        c.Scale(1, .66f);
        c.Skew(-.2f, 0);
        using var page = Geo.Round(new(-176, -62, 176, 62), 3);
        using var field = Geo.Round(new(-42, -26, 156, 40), 3);
        c.Spot(8, 12, 196, 70, Tone.Night.Fade(.45f), .7f);
        c.Line(page, Tone.Ink, 4);
        c.Fill(page, Tone.White, Tone.Paper);
        c.Text("持ち主", -104, 8, TextStyle.Title.At(38), Tone.Ink, Align.Center);
        c.Fill(field, Tone.White);
        c.Line(field, Tone.Red, 5);
        c.Cord($"176,-20 236,56", Shades.Of(Tone.Gold), 15, 10);
        c.Part($"236,50! 246,58! 248,74! 232,64!", Shades.Of(Tone.Hex("F4D8B0")), .3f);
    }

    /// <summary>Whoever wears it is on duty. It lies around an upper arm, whose middle is 0.</summary>
    static void Armband(SKCanvas c, SceneLayer layer)
    {
        var cloth = Shades.Of(layer.Or(Tone.Red));
        using var band = Curve.Closed("-44,-27! -26,-17 0,-13 26,-17 44,-27! 46,0 43,25! 26,35 0,39 -26,35 -43,25! -46,0");
        c.Layer(SKBlendMode.SrcOver, () => c.Stroke($"-42,30 -24,42 0,46 24,42 42,30", 9, Tone.Night.Fade(.4f), .6f, .6f), 3);
        c.Part(band, cloth, 2.6f, .3f);
        c.Inside(band, () =>
        {
            foreach (var y in new[] { -8, 33 }) c.Trace($"-46,{y - 13} -26,{y - 3} 0,{y + 1} 26,{y - 3} 46,{y - 13}", Tone.White.Fade(.9f), 2.6f);
            c.Text("当番", 2, 17, TextStyle.Title.At(24), Tone.White, Align.Center);
            // it goes round the arm
            c.Wash(SKBlendMode.SrcOver, new SKPoint(-46, 0), new SKPoint(46, 0), cloth.Line.Fade(.55f), cloth.Line.Fade(.1f), cloth.Line.Fade(0),
                cloth.Line.Fade(0), cloth.Line.Fade(.2f), cloth.Line.Fade(.7f));
        });
    }

    /// <summary>A sea wall on which one can sit: 0 is the middle of its top's far edge.</summary>
    static void Quay(SKCanvas c, SceneLayer layer)
    {
        const int deep = 66;
        var stone = layer.Or(Tone.Hex("CFC8E2"));
        using var top = Curve.Poly(-700, 0, 700, 0, 700, deep, -700, deep);
        using var front = Curve.Poly(-700, deep, 700, deep, 700, 400, -700, 400);
        c.Fill(top, Tone.Hex("F4ECEA"), Tone.Hex("FFFBF0"));
        c.Down(front, deep, 150, stone, stone.Mix(Tone.Dusk, .34f));
        var dice = new Random(17);
        for (var i = 0; i < 420; i++)
        {
            var (x, y, size) = (dice.Next(-460, 460), dice.Next(2, 150), .6f + dice.NextSingle() * 1.2f);
            c.Spot(x, y, size * 1.6f, size, (dice.Next(3) > 0 ? Tone.Dusk : Tone.White).Fade(y < deep ? .12f : .24f), .7f);
        }
        foreach (var x in new[] { -330, -110, 110, 330 })
        {
            c.Trace($"{x * .92f},1! {x},{deep}! {x},400!", Tone.Dusk.Fade(.55f), 2.6f);
            c.Trace($"{x + 3},{deep + 2}! {x + 3},400!", Tone.White.Fade(.5f), 1.8f);
            // rain has run down here for years
            c.Stroke($"{x - 26},{deep + 4} {x - 24},{deep + 24} {x - 27},130", 10, Tone.Dusk.Fade(.16f), .2f, .1f);
            c.Stroke($"{x + 60},{deep + 4} {x + 62},{deep + 12} {x + 60},100", 7, Tone.Dusk.Fade(.14f), .2f, .1f);
        }
        c.Trace($"-700,{deep}! 700,{deep}!", Tone.White, 3.4f);
        c.Trace($"-700,{deep + 4}! 700,{deep + 4}!", Tone.Dusk.Fade(.3f), 3);
    }
}
