using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Larger things, of which one story each tells.</summary>
static class StoryPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["carriage"] = Carriage, ["leaves"] = Leaves, ["openBook"] = OpenBook, ["doorway"] = Doorway, ["screen"] = Screen, ["flying"] = Flying,
        ["hut"] = Hut, ["house"] = House,
    };

    /// <summary>A train that stands, with its door open at 0; the sill is 330 below.</summary>
    static void Carriage(SKCanvas c, SceneLayer layer)
    {
        var body = Shades.Of(layer.Or(Tone.Hex("F2F0FF")));
        c.Part($"-900,-150! 900,-150! 900,360! -900,360!", body, 1);
        c.Fill(Geo.Round(new(-900, 236, 900, 276), 0), Tone.Hex("3E9BE8"));
        c.Fill(Geo.Round(new(-900, 282, 900, 294), 0), Tone.Hex("FFC531"));
        foreach (var x in new[] { -640, -390, 240, 490 })
        {
            c.Part($"{x},-60! {x + 170},-60! {x + 170},130! {x},130!", Shades.Of(Tone.Hex("4E4A88")), .3f);
            c.Fill(Geo.Round(new(x + 10, -50, x + 160, 120), 8), Tone.Hex("FFF6D4"), Tone.Hex("FFD690"));
            foreach (var (at, y) in new[] { (44, 70), (112, 60) })
            {
                c.Inside(Geo.Round(new(x + 10, -50, x + 160, 120), 8), () =>
                {
                    c.Spot(x + at, y - 34, 19, 22, Tone.Hex("6A5A98").Fade(.85f), .85f);
                    c.Spot(x + at, y + 44, 36, 54, Tone.Hex("6A5A98").Fade(.85f), .85f);
                });
            }
        }
        c.Part($"-124,-108! 124,-108! 124,336! -124,336!", Shades.Of(Tone.Hex("4E4A88")), .3f);
        c.Fill(Geo.Round(new(-112, -96, 112, 336), 4), Tone.White, Tone.Hex("FFE0A0"));
        c.Glow(0, 60, 330, Tone.Hex("FFE9B0").Fade(.8f));
        foreach (var x in new[] { -64, 0, 64 })
        {
            c.Trace($"{x},-96! {x},-46!", Tone.Hex("8A80B0"), 4);
            using var ring = Geo.Disc(x, -30, 15);
            c.Line(ring, Tone.Hex("8A80B0"), 6);
        }
        c.Part($"-140,336! 140,336! 150,352! -150,352!", Shades.Of(Tone.Hex("FFC531")), .3f);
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

    /// <summary>Seen over the shoulders of those who read it.</summary>
    static void OpenBook(SKCanvas c, SceneLayer layer)
    {
        c.Spot(0, 40, 230, 40, Tone.Night.Fade(.4f), .4f);
        c.Part($"-212,-46! 0,-20! 212,-46! 232,44! 0,74! -232,44!", Shades.Of(Tone.Hex("3E5AA8")), .6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"0,-26! {side * 60},-58 {side * 140},-62 {side * 200},-48! {side * 218},34! {side * 150},22 {side * 70},28 0,58!",
                Shades.Of(Tone.Hex("FFF8E8")), .9f);
            for (var i = 0; i < 3; i++) c.Stroke($"{side * 40},{-16 + i * 18} {side * 110},{-26 + i * 18} {side * 180},{-20 + i * 18}", 4, Tone.Dusk.Fade(.35f),
                .5f, .8f);
        }
        c.Part($"-150,-34 -120,-46 -84,-38 -80,-6 -112,6 -148,-4", Shades.Of(Tone.Hex("C98A5A")), .5f);
        foreach (var x in new[] { -142, -90 }) c.Spot(x, -42, 10, 9, Tone.Hex("C98A5A"), .8f);
    }

    /// <summary>A door at night that has opened: 0 is the middle of its upper edge, the light falls out to us.</summary>
    static void Doorway(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFD88A"));
        c.Part($"-1200,-400! 1200,-400! 1200,900! -1200,900!", Shades.Of(Tone.Hex("7468B4")), 0);
        for (var y = -120; y < 900; y += 130) c.Trace($"-1200,{y}! 1200,{y}!", Tone.Hex("6258A4"), 5);
        c.Part($"-136,-16! 136,-16! 136,900! -136,900!", Shades.Of(Tone.Hex("3A3270")), .2f);
        c.Fill(Geo.Round(new(-120, 0, 120, 900), 0), Tone.Hex("FFF4D0"), light);
        c.Part($"-96,120! -30,120! -30,240! -96,240!", Shades.Of(Tone.Hex("F0B070")), .5f);
        c.Part($"40,60! 104,60! 104,900! 40,900!", Shades.Of(Tone.Hex("E0A468")), .4f);
        c.Part($"-120,-2! -250,-40! -250,900! -120,900!", Shades.Of(Tone.Hex("4A78C0")), .8f);
        c.Part($"-226,36! -150,54! -150,240! -226,230!", Shades.Of(Tone.Hex("3E64A8")), .4f);
        c.Part($"172,150! 206,150! 206,212! 172,212!", Shades.Of(Tone.Paper), .4f);
        using var button = Geo.Disc(189, 182, 10);
        c.Part(button, Shades.Of(Tone.Gold), 2, .3f);
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var wedge = Curve.Poly(-120, 0, 120, 0, 560, 900, -300, 900);
            c.Fill(wedge, light.Fade(.5f), light.Fade(.2f));
            c.Glow(0, 200, 460, light.Fade(.7f));
        }, 5);
    }

    /// <summary>A game that fills the sight of those who stand before it.</summary>
    static void Screen(SKCanvas c, SceneLayer layer)
    {
        var cabinet = Shades.Of(layer.Or(Tone.Hex("D83A5A")));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 520, Tone.Hex("7AE0FF").Fade(.8f)));
        c.Part($"-330,-300! 330,-300! 330,700! -330,700!", cabinet, 1.6f);
        c.Part($"-300,-280! 300,-280! 300,-196! -300,-196!", Shades.Of(Tone.Hex("FFC531")), .6f);
        c.Text("990000", 0, -238, TextStyle.Title.At(76), Tone.Night, Align.Center);
        using var glass = Geo.Round(new(-278, -176, 278, 236), 22);
        c.Line(glass, Tone.Night, 14);
        c.Fill(glass, Tone.Hex("2A2A90"), Tone.Hex("8A3FD8"));
        c.Inside(glass, () =>
        {
            var dice = new Random(9);
            SKColor[] bright = [Tone.HoloCyan, Tone.Yellow, Tone.Pink, Tone.Mint, Tone.White];
            for (var i = 0; i < 70; i++) c.Fill(Geo.Round(Geo.Box(-270 + dice.Next(34) * 16, -170 + dice.Next(25) * 16, 14, 14), 1),
                bright[dice.Next(5)].Fade(.8f));
            c.Fill(Curve.Poly(0, 150, 40, 206, 0, 190, -40, 206), Tone.White);
            for (var i = 0; i < 5; i++) c.Fill(Geo.Round(Geo.Box(-4, 110 - i * 46, 8, 26), 2), Tone.HoloCyan);
        });
        c.Part($"-350,262! 350,262! 400,350! -400,350!", cabinet with { Base = cabinet.Light }, .4f);
        c.Cord($"-110,318 -120,270", Shades.Of(Tone.Silver), 17, 10);
        using var ball = Geo.Disc(-121, 250, 24);
        c.Part(ball, Shades.Of(Tone.Hex("4A8AF8")), 2.4f, .6f);
        foreach (var (x, tone) in new[] { (60, Tone.Yellow), (130, Tone.Mint), (200, Tone.Pink) })
        {
            using var button = Curve.Oval(x, 306, 25, 14);
            c.Part(button, Shades.Of(tone), 2.2f, .5f);
        }
    }

    /// <summary>White cards that the wind takes over the town.</summary>
    static void Flying(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random(41);
        for (var i = 0; i < 44; i++)
        {
            var (t, far) = (dice.NextSingle(), dice.NextSingle());
            var (x, y) = (-330 + t * 700, 120 - t * 210 - MathF.Sin(t * 5) * 50 + dice.Next(-70, 70));
            // each is seen from another side, and bends in the wind
            var (wide, bend) = (9 + dice.Next(11), dice.Next(-7, 8));
            c.Move(x, y, () =>
            {
                using var sheet = Curve.Closed($"{-wide},-29! {bend},-27 {wide},-30! {wide + bend},0 {wide},29! {bend},32 {-wide},30! {-wide + bend},0");
                c.Line(sheet, Tone.Hex("8A80C0"), 1.6f);
                c.Fill(sheet, new SKPoint(-wide, -20), new SKPoint(wide, 20), Tone.White, Tone.White, Tone.Lilac);
                foreach (var (line, share) in new[] { (-12, .5f), (0, .7f), (8, .4f) })
                    c.Trace($"{-wide * .6f + bend * .6f},{line}! {-wide * .6f + wide * 1.2f * share + bend * .6f},{line}!", Tone.Dusk.Fade(.45f), 2);
            }, .3f + far * .85f, dice.Next(180));
        }
    }

    /// <summary>The inside of a dark staircase, and the bright way out between 0 and 300.</summary>
    static void Hut(SKCanvas c, SceneLayer layer)
    {
        var wall = layer.Or(Tone.Hex("2E2860"));
        using var whole = Geo.Round(new(-900, -700, 900, 900), 0);
        using var way = Geo.Round(new(-190, -250, 190, 900), 4);
        using var around = whole.Op(way, SKPathOp.Difference);
        c.Fill(around, wall.Mix(Tone.Lilac, .12f), wall);
        using var edge = Geo.Round(new(-196, -256, 196, 910), 5);
        c.Line(edge, Tone.Hex("FFF0CC").Fade(.8f), 5);
        c.Part($"-190,-250! -330,-290! -330,900! -190,900!", Shades.Of(Tone.Hex("3E5AA8")), .8f);
        c.Part($"220,-60! 262,-60! 262,60! 220,60!", Shades.Of(Tone.Paper), .4f);
        c.Text("屋", 241, -28, TextStyle.Title.At(32), Tone.Ink, Align.Center);
        c.Text("上", 241, 24, TextStyle.Title.At(32), Tone.Ink, Align.Center);
    }

    /// <summary>At the end of a dark street, with its light on; the way to it begins before us.</summary>
    static void House(SKCanvas c, SceneLayer layer)
    {
        var warm = Tone.Hex("FFD88A");
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 330, warm.Fade(.8f)));
        c.Part($"-112,-30! 112,-30! 112,100! -112,100!", Shades.Of(Tone.Hex("6A5CA8")), 1);
        c.Part($"-140,-26! -70,-110! 70,-110! 140,-26!", Shades.Of(Tone.Hex("3E4A90")), .8f);
        c.Fill(Geo.Round(new(-74, 0, -14, 100), 4), Tone.White, warm);
        c.Fill(Geo.Round(new(26, 0, 82, 44), 3), Tone.White, warm);
        c.Trace($"54,0! 54,44!", Tone.Hex("8A6A48"), 4);
        c.Trace($"26,22! 82,22!", Tone.Hex("8A6A48"), 4);
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var path = Curve.Poly(-74, 100, -14, 100, 330, 460, -330, 460);
            c.Fill(path, warm.Fade(.8f), warm.Fade(.1f));
            c.Glow(-44, 60, 150, warm.Fade(.8f));
        }, 3);
    }
}
