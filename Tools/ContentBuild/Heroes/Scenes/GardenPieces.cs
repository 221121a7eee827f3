/*
 * Paints the plants, animals and furniture of garden scenes, each as a method that takes the
 * canvas and its layer and draws round its own 0. The table All ties a name to such a method, some
 * of them in other classes, and is the way in from outside. Within a method the order of calls is
 * the order of depth: what is painted later covers what is there. Scattered details come from
 * seeded Random objects, so a piece looks the same in each run as long as the number and order of
 * rolls stay as they are.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What grows, what lives, and where one sits among it.</summary>
static partial class GardenPieces
{
    /// <summary>
    /// Holds references to methods, so nothing is painted until an entry is called. A private piece
    /// must be listed here to be reached by name. A key that is written twice raises no error: the
    /// later entry replaces the earlier one.
    /// </summary>
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["branch"] = Branch, ["flowers"] = WetGarden.Hydrangeas, ["tags"] = Tags, ["find"] = Find,
        ["bird"] = Bird, ["meadow"] = Meadow, ["daisies"] = Daisies, ["blades"] = Blades, ["bench"] = Bench,
        ["winding"] = Winding, ["nest"] = Nest, ["frog"] = WetGarden.Frog, ["pot"] = Pot, ["reserved"] = Reserved, ["cosmos"] = Cosmos.Draw, ["lawn"] = Lawn,
        ["rainbow"] = Rainbow.Draw, ["wheel"] = FerrisWheel.Draw, ["windmill"] = Windmill.Draw,
        ["fountain"] = Fountain.Draw,
    };

    /// <summary>A bough that hangs into the picture from 0, 0 towards the right and down.</summary>
    static void Branch(SKCanvas c, SceneLayer layer)
    {
        // The seed is the layer's X cut to a whole number, so boughs in different places get
        // different leaves. Two at 12.2 and 12.9 get the same, and so do -40 and 40, since Random
        // takes the absolute value of its seed.
        var (leaf, dice) = (layer.Or(Tone.Hex("4EA860")), new Random((int)layer.X));
        c.Cord($"-40,-30 120,24 300,34 430,86", Shades.Of(Tone.Hex("7A5258")), 13, 8);
        // Each triple is a clump: x, y and size. They follow the course of the cord above and are
        // painted after it, so that the leaves hide most of the wood; a bough of another shape
        // needs other clumps.
        c.Leaves(Leafage.Of([(20, -20, 50), (90, 10, 44), (160, 6, 52), (240, 20, 46), (310, 40, 50), (380, 66, 44), (200, 60, 30), (330, 96, 30)], 13,
            Vector3.Normalize(new(-.45f, -.75f, .5f)), dice), leaf.Mix(Tone.Hex("0E4A50"), .7f), leaf.Mix(Tone.Hex("E8FF9A"), .6f));
    }

    /// <summary>A road that takes its time: it winds through high grass up to the sun, which is at 0.</summary>
    static void Winding(SKCanvas c, SceneLayer layer)
    {
        var (sun, dusk, green, dice) = (Tone.Hex("FFE08A"), Tone.Hex("5A4A8A"), layer.Or(Tone.Hex("8AB04E")), new Random(6));
        Skies.Evening(c, sun);
        // hills and trees far off, half dissolved in the light
        foreach (var (y, high, far) in new[] { (2f, 26f, .75f), (12, 18, .5f) })
        {
            using var hill = Curve.Closed($@"-700,{y + 30}! -700,{y - high} -420,{y - high * .4f} -250,{y - high} -90,{y - high * .2f}
                60,{y - high * .7f} 700,{y}! 700,{y + 30}!");
            // The far row is mixed .75 towards the sun and the nearer one .5, so distance shows as
            // paleness. The nearer row comes second and covers the foot of the first.
            c.Fill(hill, dusk.Mix(sun, far));
        }
        // Three clumps make a crown, and size scales their offsets and radii together. The
        // direction's x turns with the side on which the tree stands: .8 at -370 and -.8 at 70, so
        // both face the sun at 0.
        foreach (var (x, size) in new[] { (-370f, 1f), (-330, .8f), (-215, .55f), (-120, .4f), (70, .5f), (106, .7f) })
            c.Leaves(Leafage.Of([(x, -26 * size, 24 * size), (x - 18 * size, -10 * size, 20 * size), (x + 18 * size, -8 * size, 20 * size)], 2.6f,
                Vector3.Normalize(new(x < 0 ? .8f : -.8f, -.1f, .4f)), dice), dusk.Mix(green, .3f), sun.Mix(green, .4f));
        using var ground = Geo.Round(new(-700, 8, 700, 700), 0);
        // Starts at 8 and is painted after the hills, whose lower edges at 32 and 42 would
        // otherwise show.
        c.Fill(ground, new SKPoint(0, 8), new SKPoint(0, 420), sun.Mix(green, .5f), green, green.Mix(dusk, .5f));
        // The width grows with the square of t: 3 at the sun, 25.5 halfway and 93 at our feet.
        // That makes the road seem to lie flat; the points must therefore run from far to near.
        using (var road = new Ribbon(Curve.Points("-16,9 -60,30 10,62 -150,120 -60,230 -420,420"), t => 3 + 90 * t * t).Outline)
            c.Fill(road, new SKPoint(0, 8), new SKPoint(0, 420), sun.Mix(Tone.White, .4f), Tone.Hex("F0C08A"), Tone.Hex("B8888A"));
        // The same dice has already served the trees, so a tree more or less up there also changes
        // this grass.
        c.Leaves(Leafage.Grass(new(-420, 12, 240, 640), 0, 80, 5200, dice), green.Mix(dusk, .55f), sun.Mix(green, .35f));
    }

    /// <summary>A button like a star that lies before our feet and shines.</summary>
    static void Find(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFD84A"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 150, light.Fade(.3f)));
        using var star = Geo.Star(0, 0, 74, 5, .5f, 8);
        // Tips the star onto the ground: x becomes x - .1y and y becomes .08x + .72y, so its upper
        // point at 0, -74 goes to 7.4, -53.3.
        using var lying = star.Moved(new SKMatrix(1, -.1f, 0, .08f, .72f, 0, 0, 0, 1));
        c.Throw(lying, 0, 10);
        c.Part(lying, Shades.Of(light), 2.6f, 1.2f);
        // its border is raised
        var brass = Shades.Of(light);
        // Scaling works from 0, where the star has its centre, so the border stays balanced all
        // round.
        using var hollow = lying.Moved(SKMatrix.CreateScale(.68f, .68f));
        c.Fill(hollow, brass.Base, brass.Light);
        // Two crescents with opposite offsets, one dark and one light, make the flat inner star
        // look sunk.
        c.Crescent(hollow, new(2.4f, 3), brass.Line.Fade(.55f));
        c.Crescent(hollow, new(-1.6f, -2), Tone.Hex("FFF8D0"));
        // These are places on the star as it lies, for the matrix isn't applied to them. The
        // right-hand holes are 1 lower than the left, in keeping with its slant.
        foreach (var (x, y) in new[] { (-9, -5), (9, -4), (-9, 8), (9, 9) })
        {
            c.Spot(x, y, 5, 4, Tone.Hex("6A2E2A"), .8f);
            c.Stroke($"{x - 4},{y + 3} {x},{y + 4.6f} {x + 4},{y + 3}", 1.6f, Tone.Hex("FFF4C0"), .5f, .3f);
        }
        c.Stroke($"-24,-20 -10,-34 0,-46", 6, Tone.White.Fade(.9f), .4f, .2f);
        foreach (var (x, y, r) in new[] { (-92f, -46f, 26f), (84f, -62f, 34f), (104f, 16f, 18f) }) c.Sparkle(x, y, r);
    }

    /// <summary>Paper strips that hang from threads.</summary>
    static void Tags(SKCanvas c, SceneLayer layer)
    {
        SKColor[] papers = [Tone.Hex("FFB8D0"), Tone.Paper, Tone.Hex("B8E0FF"), Tone.Hex("FFE48A"), Tone.Hex("C8F0C8"), Tone.Paper];
        // The remainders scatter the strips without dice: heights from -20 up to 69 at most,
        // scales from .8 to 1.22, turns from -9 to 7. The lambda reads the loop's one i, so it has
        // to run within Move; run after the loop, it would find 8, past the end of _wishes.
        for (var i = 0; i < 8; i++)
            c.Move(-330 + i * 94, i * 53 % 90 - 20, () =>
            {
                c.Trace($"0,-140! 0,0!", Tone.White.Fade(.8f), 2.4f);
                // Steps of 5 round six papers give 0, 5, 4, 3, 2, 1, 0, 5, so neighbours differ,
                // even though Tone.Paper is in the list twice.
                var paper = Shades.Of(papers[i * 5 % 6]);
                using var strip = Curve.Closed("-23,0! 23,0! 25,50 21,92 26,130! 2,126 -20,132! -25,88 -20,46");
                c.Throw(strip, 5, 7);
                c.Part(strip, paper, 2, .4f);
                c.Stroke($"17,8 19,52 15,92 19,124", 7, paper.Shade.Thin(.5f), .3f, .3f);
                Written(c, _wishes[i]);
                using var hole = Geo.Disc(0, 12, 4);
                c.Fill(hole, Tone.Dusk);
            }, .8f + i * 5 % 8 * .06f, -9 + i * 7 % 19);
    }

    /// <summary>
    /// One for each of the eight strips in Tags. Each has five signs, which is what fits on a
    /// strip.
    /// </summary>
    static readonly string[] _wishes = ["みな元気で", "星が見たい", "また会おう", "晴れてくれ", "よく眠れる", "いつも一緒", "背がのびろ", "歌えますよ"];

    /// <summary>From top to bottom.</summary>
    static void Written(SKCanvas c, string wish)
    {
        // Five signs come at 32 to 108; a sixth at 127 would meet the torn lower edge. The loop
        // goes by char, so a sign made of a surrogate pair would be split in two.
        foreach (var (i, letter) in wish.Index()) c.Text(letter.ToString(), 0, 32 + i * 19, TextStyle.Label.At(19), Tone.Hex("3A3058"), Align.Center);
    }

    /// <summary>A folded card that keeps a seat; it stands on 0.</summary>
    static void Reserved(SKCanvas c, SceneLayer layer)
    {
        var red = Tone.Hex("E8384A");
        // The side that is folded back comes first, and the front then covers its left edge.
        c.Part($"74,-96! 92,-4! 80,0! 66,-92!", Shades.Of(Tone.Hex("C8B8DC")), .8f);
        c.Part($"-70,-96! 72,-96! 82,0! -82,0!", Shades.Of(Tone.Paper), .8f);
        c.Line(Curve.Poly(-61, -86, 63, -86, 70, -10, -70, -10), red, 4);
        c.Text("予約席", 0, -48, TextStyle.Title.At(42), red, Align.Center);
    }

    /// <summary>A small round one that stands on 0 and listens.</summary>
    static void Bird(SKCanvas c, SceneLayer layer)
    {
        var feathers = Shades.Of(layer.Or(Tone.Hex("8AA8E8")));
        // Legs and tail are painted before the body, which covers the ends where they join it.
        foreach (var x in new[] { -9, 11 }) c.Trace($"{x},-14! {x - 2},0! {x + 8},0!", Tone.Hex("E88A3A"), 5);
        c.Part($"-44,-34! -96,-20 -100,-34! -52,-58", feathers.Far, .5f);
        c.Part($"-58,-50 -40,-92 -4,-112 34,-110 54,-80 50,-40 22,-14 -22,-12 -48,-26", feathers, 1.2f);
        c.Spot(26, -42, 24, 26, Tone.Paper.Fade(.95f), .6f);
        c.Part($"-46,-56 -10,-70 10,-52 -14,-30 -40,-32", feathers.Far, .6f);
        c.Part($"50,-86! 76,-76! 50,-68!", Shades.Of(Tone.Hex("FFB03A")), .2f);
        c.Spot(34, -86, 7, 8, Tone.Ink, .85f);
        c.Spot(31, -89, 2.6f, 2.6f, Tone.White, .8f);
    }

    /// <summary>Grass that a head at 0 has pressed outwards all round.</summary>
    static void Nest(SKCanvas c, SceneLayer layer)
    {
        var (green, dice) = (layer.Or(Tone.Hex("6CC46A")), new Random(7));
        for (var i = 0; i < 110; i++)
        {
            // far is a whole number from 180 to 239. It stays positive, as the minus sign in the
            // string below is plain text set before it.
            var (far, bend, wide) = (180 + dice.Next(60), dice.Next(-60, 60), 10 + dice.Next(8));
            var tint = Grass(green, i, dice);
            // 137 and 360 have no common divisor, so the 110 blades point in 110 different
            // directions and spread evenly without a visible row. Each starts 130 from the middle,
            // which leaves room for the head.
            c.Move(0, 0, () => c.Stroke($"0,-130 {bend * .3f},-{65 + far / 2} {bend},-{far}", wide, tint, .25f, .05f), turn: i * 137);
        }
        c.Spot(0, 0, 216, 216, Tone.Hex("0E4A50").Fade(.7f), .78f);
    }

    /// <summary>A plant in a pot that stands on 0.</summary>
    static void Pot(SKCanvas c, SceneLayer layer)
    {
        var (leaf, clay) = (Shades.Of(layer.Or(Tone.Hex("4EAE62"))), Shades.Of(Tone.Hex("D8744A")));
        c.Spot(0, 2, 84, 15, Tone.Night.Fade(.5f), .5f);
        // From the outermost leaf to the innermost, so that the upright ones in the middle lie
        // over the others. They spring from -66, where the pot and its rim later cover their lower
        // ends.
        foreach (var (turn, size) in new[] { (-74, .8f), (70, .86f), (-46, 1.05f), (44, 1), (-18, 1.2f), (16, 1.12f) })
            c.Move(0, -66, () =>
            {
                // Only 44 and 16 divide by 4, so two leaves on the right get the nearer tone and
                // the other four the far one.
                var green = turn % 4 == 0 ? leaf : leaf.Far;
                using var blade = Curve.Closed("0,6! 22,-30 20,-84 0,-128! -20,-84 -22,-30");
                c.Throw(blade, 4, 5);
                c.Part(blade, green, 2.2f, .6f);
                c.Inside(blade, () =>
                {
                    // each half is turned to another side
                    using var half = Curve.Closed("0,8! 0,-130! 40,-130! 40,8!");
                    c.Fill(half, green.Shade.Fade(.6f));
                    for (var y = -14; y > -110; y -= 15)
                    {
                        c.Stroke($"0,{y} -9,{y - 9} -21,{y - 15}", 2, green.Light.Fade(.8f), .2f, .1f);
                        c.Stroke($"0,{y} 9,{y - 9} 21,{y - 15}", 2, green.Line.Fade(.45f), .2f, .1f);
                    }
                    c.Crescent(blade, new(3, 2), green.Light.Mix(Tone.White, .3f));
                });
                c.Stroke($"0,2 1,-60 0,-118", 4, green.Light.Mix(Tone.White, .3f), .3f, .1f);
            }, size, turn);
        using var pot = Curve.Closed("-50,-66! 50,-66! 38,4! -38,4!");
        c.Part(pot, clay, 2.6f, .8f);
        c.Inside(pot, () =>
        {
            // Runs from left to right, from light to dark, and so makes the flat shape round.
            c.Fill(pot, new SKPoint(-46, 0), new SKPoint(46, 0), clay.Light.Fade(.9f), clay.Base.Fade(.2f), clay.Shade, clay.Line.Mix(clay.Shade, .6f));
            // Stone multiplies with what is there, so it follows the colours; the glaze comes
            // after it and stays smooth.
            c.Stone(pot, clay.Shade, 5);
            // glazed in a band, below the shadow of the rim
            c.Trace($"-50,-34! 50,-34!", Tone.Hex("FFF0DC"), 12);
            for (var x = -45; x < 50; x += 15) c.Trace($"{x - 6},-30! {x},-38! {x + 6},-30!", Tone.Hex("3A7AD8"), 2.6f);
            // The blurred shadow lies round -60, the lower edge of the rim, which is painted later
            // and hides its upper half.
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"-50,-60! 50,-60!", Tone.Hex("9A5A88"), 15), 3);
        });
        using var rim = Geo.Round(new(-57, -84, 57, -60), 4);
        c.Part(rim, clay, 2.6f, .5f);
        c.Trace($"-50,-79! 30,-79!", clay.Light.Mix(Tone.White, .4f), 3);
    }

    /// <summary>From edge to edge; the front of its seat is at 0.</summary>
    static void Bench(SKCanvas c, SceneLayer layer)
    {
        var wood = Shades.Of(layer.Or(Tone.Hex("E09A50")));
        foreach (var x in new[] { -236, 236 }) c.Part($"{x - 9},-240! {x + 9},-240! {x + 9},260! {x - 9},260!", Shades.Of(Tone.Hex("4A4A80")), .4f);
        // its back stands in the shade, and the sun lies on the seat
        foreach (var y in new[] { -256, -200, -144 }) Board(y, 42, .4f, wood.Far);
        // Dark ground for the seat: the boards leave gaps of 4 between them, and this shows
        // through.
        c.Fill(Geo.Round(new(-600, -92, 600, 10), 0), wood.Shade.Mix(wood.Line, .5f));
        foreach (var (y, high) in new[] { (-84, 19), (-61, 25), (-32, 33) }) Board(y, high, 0, wood with { Base = wood.Base.Mix(wood.Light, .7f) });
        c.Fill(Geo.Round(new(-600, 3, 600, 30), 0), wood.Shade);

        void Board(float y, float high, float depth, Shades tone)
        {
            using var board = Geo.Round(new(-600, y, 600, y + high), 5);
            // Each board has its own seed from its height, so -84 gives 84. Changing one board
            // leaves the grain of the others alone.
            var dice = new Random((int)-y);
            c.Part(board, tone, 2.4f, depth);
            c.Inside(board, () =>
            {
                for (var i = 0; i < 9; i++)
                {
                    var at = y + high * (i + .5f) / 9;
                    // Rolls anew at each call, so the seven points of a line waver separately, by
                    // up to 7 hundredths of the board's height: about 2.9 on a board of 42, where
                    // lines are 4.7 apart.
                    float Off() => at + (dice.NextSingle() * 2 - 1) * high * .07f;
                    c.Stroke($"-600,{Off()} -380,{Off()} -190,{Off()} 0,{Off()} 190,{Off()} 380,{Off()} 600,{Off()}", 1.2f + 1.6f * dice.NextSingle(),
                        tone.Shade.Mix(tone.Line, .25f).Thin(.5f));
                }
                // where a twig grew out of the trunk, its rings run round it
                for (var x = -640 + dice.Next(420); x < 600; x += 260 + dice.Next(420))
                    foreach (var (wide, ink) in new[] { (34f, .3f), (24, .45f), (14, .65f), (6, .95f) })
                    {
                        // The height follows the board: the widest ring, 34, is 13 high on a board
                        // of 42 and 5.9 on one of 19, so knots look flatter on the foreshortened
                        // seat.
                        using var ring = Curve.Oval(x, y + high * .5f, wide, wide * high / 110);
                        c.Line(ring, tone.Line.Fade(ink * .5f), 1.6f);
                    }
                c.Trace($"-600,{y + 3}! 600,{y + 3}!", tone.Light, 3.4f);
                c.Trace($"-600,{y + high - 2}! 600,{y + high - 2}!", tone.Line.Fade(.4f), 4);
            });
            // Screws sit at the same x as the two posts; if those move, these must too.
            foreach (var x in new[] { -236, 236 })
            {
                c.Spot(x + 1, y + high * .5f + 2, 6, 5, wood.Line, .5f);
                c.Spot(x, y + high * .5f, 4.4f, 3.6f, Tone.Silver, .8f);
                c.Spot(x - 1, y + high * .5f - 1, 1.6f, 1.4f, Tone.White, .6f);
            }
        }
    }
}
