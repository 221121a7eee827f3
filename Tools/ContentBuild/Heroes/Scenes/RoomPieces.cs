/*
 * Paints the furnishings of rooms, such as shelves, bedding and lamps, and lists them by key with
 * larger pieces that have classes of their own. A caller looks up a painter and gives it the
 * canvas and the layer, whose colour and words choose between variants. The painters here work
 * around 0,0 and from back to front, often clipping folds or prints to an outline drawn before.
 * Blanket calls Hem and Pillow calls Hugged inside such a clip, and neither helper is meant to
 * stand without it. Nothing is kept between calls.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What rooms have: doors, shelves and seats.</summary>
static class RoomPieces
{
    /// <summary>
    /// Every entry must fit this one signature. QuiltedCover and Curtain exist for that reason:
    /// they turn a layer into the arguments that Quilt and VelvetCurtain ask for. A key written
    /// twice would silently keep its later painter.
    /// </summary>
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["beam"] = Beam, ["seats"] = VelvetSeats.Draw, ["door"] = FrontDoor.Draw, ["noren"] = ShopCurtain.Draw, ["eaves"] = TinEaves.Draw,
        ["quilt"] = QuiltedCover, ["curtain"] = Curtain, ["shelf"] = Shelf, ["pillow"] = Pillow, ["dent"] = Dent, ["sheet"] = Sheet,
        ["blanket"] = Blanket, ["ring"] = RingLight, ["books"] = Bookshelf.Draw, ["ajar"] = DoorAjar.Draw, ["roundWindow"] = RoundWindow.Draw,
        ["moonWindow"] = MoonWindow.Draw, ["bulbRing"] = BulbRing.Draw, ["toolWall"] = ToolWall.Draw, ["cafeWindow"] = CafeWindow.Draw,
        ["projector"] = ProjectorWindow.Draw, ["shipsWheel"] = ShipsWheel.Draw, ["stageStar"] = StageStar.Draw,
        ["buttonJar"] = ButtonJar.Draw, ["mirrorGate"] = MirrorGate.Draw, ["onAir"] = OnAirLamp.Draw, ["tinRobot"] = TinRobot.Draw,
        ["plush"] = PlushRabbit.Draw,
    };

    /// <summary>A shaft of light from 0, 0 downwards.</summary>
    static void Beam(SKCanvas c, SceneLayer layer) => c.Layer(SKBlendMode.Screen, () =>
    {
        // The shaft widens from 60 at its top to 520 at 900, and fades to a clear version of the
        // same colour, so its hue does not shift on the way down.
        using var shaft = Curve.Poly(-30, 0, 30, 0, 260, 900, -260, 900);
        c.Fill(shaft, layer.Or(Tone.Hex("FFE6B0")).Fade(.55f), layer.Or(Tone.Hex("FFE6B0")).Fade(0));
    }, 8);

    /// <summary>Boards full of jars and small machines, each with a label.</summary>
    static void Shelf(SKCanvas c, SceneLayer layer)
    {
        // With a fixed seed the shelf looks the same in every build. Each object draws its tone,
        // its height and its kind, in that order, and a further draw in between would change all
        // objects after it.
        var (wood, dice) = (Shades.Of(Tone.Hex("B9785A")), new Random(7));
        SKColor[] colours = [Tone.Hex("5AD0C8"), Tone.Hex("FF9AC8"), Tone.Hex("FFD65A"), Tone.Hex("8A9CF8"), Tone.Hex("FF8A5A"), Tone.Hex("9AE08A")];
        using var back = Geo.Round(new(-520, -900, 520, 900), 0);
        c.Fill(back, Tone.Hex("8A5A72"), Tone.Hex("6A4470"));
        c.Wood(back, Tone.Hex("B89AB0"), 3);
        for (var row = -4; row < 5; row++)
        {
            // The top of this row's board, on which its objects stand. The board above ends at y -
            // 154, which is the room they have.
            var y = row * 176;
            // the board above keeps the light off the back
            c.Fill(Geo.Round(new(-560, y - 154, 560, y - 84), 0), Tone.Hex("2E1E4A").Fade(.75f), Tone.Hex("2E1E4A").Fade(0));
            for (var i = -4; i <= 4; i++)
            {
                // Objects are 70 to 125 tall. With the tallest, the red lamp of a machine reaches
                // 125 + 20 + 9 = 154, just up to the board above. Odd rows are shifted by 30, to
                // the left for negative rows and to the right for positive ones, as % keeps the
                // sign.
                var (x, tone, tall) = (i * 112 + row % 2 * 30, Shades.Of(colours[dice.Next(6)]), 70 + dice.Next(56));
                c.Layer(SKBlendMode.Multiply, () => c.Spot(x - 16, y - tall * .4f, 46, tall * .62f, Tone.Hex("5A3A78"), .5f), 4);
                switch (dice.Next(4))
                {
                    case 0:
                        c.Part($"{x - 34},{y - tall + 12}! {x + 34},{y - tall + 12}! {x + 36},{y}! {x - 36},{y}!", Shades.Of(Tone.Hex("CDEBFA")), .9f);
                        c.Fill(Geo.Round(new(x - 30, y - tall * .6f, x + 30, y - 4), 4), tone.Base.Fade(.85f));
                        c.Part($"{x - 37},{y - tall}! {x + 37},{y - tall}! {x + 37},{y - tall + 16}! {x - 37},{y - tall + 16}!", Shades.Of(Tone.Silver), .3f);
                        break;
                    case 1:
                        c.Part($"{x - 38},{y - tall * .7f}! {x + 38},{y - tall * .7f}! {x + 38},{y}! {x - 38},{y}!", tone, 1);
                        c.Trace($"{x},{y - tall * .7f} {x + 14},{y - tall - 8} {x + 30},{y - tall - 20}", tone.Line, 4);
                        c.Spot(x + 30, y - tall - 20, 9, 9, Tone.Red, .8f);
                        foreach (var eye in new[] { -14, 14 }) c.Spot(x + eye, y - tall * .42f, 8, 8, Tone.Night, .8f);
                        break;
                    case 2:
                        // The ball ignores the height that was drawn. Its lowest point is at y -
                        // 4, inside the stand that is painted over it next.
                        using (var ball = Geo.Disc(x, y - 44, 40)) c.Part(ball, tone, 2.2f, .9f);
                        c.Part($"{x - 20},{y - 12}! {x + 20},{y - 12}! {x + 26},{y}! {x - 26},{y}!", Shades.Of(Tone.Silver), .3f);
                        break;
                    default:
                        c.Part($"{x - 40},{y - tall}! {x + 30},{y - tall}! {x + 34},{y}! {x - 40},{y}!", Shades.Of(Tone.Hex("D8A878")), .9f);
                        c.Trace($"{x - 38},{y - tall * .5f}! {x + 32},{y - tall * .5f}!", Tone.Hex("F4E0B8"), 9);
                        break;
                }
                // The label goes on after the object, at one height for every kind, and all labels
                // show the layer's first word.
                c.Part($"{x - 27},{y - 34}! {x + 27},{y - 34}! {x + 27},{y - 8}! {x - 27},{y - 8}!", Shades.Of(Tone.Paper), 0);
                c.Text(layer.Word(0), x, y - 21, TextStyle.Label.At(22), Tone.Dusk, Align.Center);
            }
            // The board follows the objects of its row, so that it covers their feet.
            using var board = Geo.Round(new(-560, y, 560, y + 22), 2);
            c.Part(board, wood, 2.2f, .3f);
            c.Wood(board, wood.Shade, row + 6);
            c.Trace($"-560,{y + 2}! 560,{y + 2}!", wood.Light, 3);
        }
    }

    /// <summary>A bed from above, in long soft folds.</summary>
    static void Sheet(SKCanvas c, SceneLayer layer)
    {
        var linen = Shades.Of(layer.Or(Tone.Hex("C9C4F0")));
        c.Fill(Geo.Round(new(-900, -900, 900, 900), 0), linen.Light.Mix(linen.Base, .6f), linen.Base.Mix(linen.Shade, .5f));
        // The print is laid before the folds, which then shade it along with the linen.
        Prints.AllOver(c, PrintKind.Check, linen.Light.Mix(linen.Base, .3f));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            for (var i = -5; i <= 5; i++)
            {
                // The remainder gives each fold a bend of its own without dice: 37 for the first,
                // 74 for the second, 31 for the third. Negative folds get the same bends with the
                // sign turned, so the two sides mirror each other.
                var (x, bend) = (i * 96, i * 37 % 80);
                c.Stroke($"{x},-700 {x + bend},-260 {x - bend},180 {x + 60},700", 44, linen.Shade.Thin(.7f), .5f, .1f);
                // A narrow light fold follows each dark one, 30 to its right and with the same
                // bends, and so reads as its raised side.
                c.Stroke($"{x + 30},-700 {x + bend + 30},-260 {x - bend + 30},180 {x + 90},700", 16, linen.Light.Thin(.7f), .5f, .1f);
            }
        }, 2);
    }

    static void QuiltedCover(SKCanvas c, SceneLayer layer) => Quilt.Draw(c, layer.Or(Tone.Hex("8C9CF0")));

    /// <summary>Drawn up to 0, and down over the whole picture.</summary>
    static void Blanket(SKCanvas c, SceneLayer layer)
    {
        var wool = Shades.Of(layer.Or(Tone.Hex("6A7CD8")));
        using var shape = Curve.Closed("-520,40! -300,-10 -130,24 10,-16 150,22 320,-8 520,36! 560,1100! -560,1100!");
        // The shadow is thrown upwards, onto what lies above the edge, and comes first so that the
        // wool covers the rest of it.
        c.Layer(SKBlendMode.SrcOver, () => c.Throw(shape, 0, -7), 9);
        c.Part(shape, wool, 2.6f, 1.4f);
        c.Inside(shape, () =>
        {
            Prints.AllOver(c, layer.Has("blossoms") ? PrintKind.Blossoms : PrintKind.Check, wool.Light);
            // it is full of down, and sinks between its long folds
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                for (var i = -4; i <= 4; i++)
                {
                    // The bend runs from -13 to 61. Further down, i * 14 and i * 30 are added as
                    // well, so the folds spread out from the middle towards the foot of the bed.
                    var (x, bend) = (i * 112, 24 + i * 37 % 40);
                    c.Stroke($"{x},40 {x + bend},190 {x + i * 14},400 {x + bend + i * 30},700", 46, wool.Shade.Thin(.85f), .2f, .3f);
                    // Moves the light fold 42 to the right of the dark one, which has already been
                    // painted with the old value.
                    x += 42;
                    c.Stroke($"{x},50 {x + bend},190 {x + i * 14},390 {x + bend + i * 30},700", 22, wool.Light.Mix(Tone.White, .4f).Thin(.7f), .2f, .3f);
                }
            }, 7);
        });
        // The hem comes after the folds, which would otherwise run across it. The clip cuts off
        // what rises above the blanket.
        c.Inside(shape, () => Hem(c, wool));
    }

    /// <summary>The sheet is turned down over it, with two seams.</summary>
    static void Hem(SKCanvas c, Shades wool)
    {
        // The same wave as the top of the blanket, 12 lower at every point. Whoever changes one
        // has to change the other, or the hem leaves the edge.
        using var edge = Curve.Open($"-520,52! -300,2 -130,36 10,-4 150,34 320,4 520,48!");
        c.Layer(SKBlendMode.Multiply, () => c.Move(0, 13, () => c.Line(edge, wool.Line.Fade(.6f), 46)), 7);
        // The dark line is 46 wide and the white one over it 42, which leaves a border of 2 on
        // each side.
        c.Line(edge, wool.Line, 46);
        c.Line(edge, Tone.Hex("FFF6F2"), 42);
        c.Layer(SKBlendMode.Multiply, () => c.Move(0, 19, () => c.Line(edge, Tone.Hex("C4B0E4"), 10)), 4);
        // Both seams lie below the middle of the hem, within the 21 that its white reaches down.
        foreach (var y in new[] { 6, 12 }) c.Move(0, y, () => c.Line(edge, wool.Base, 2.6f));
    }

    /// <summary>The lamp of those who speak into a camera: a tube behind milky glass, in a dark housing.</summary>
    static void RingLight(SKCanvas c, SceneLayer layer)
    {
        var tone = layer.Or(Tone.Hex("FF9AE0"));
        // One circle is stroked again and again, each time narrower, so that every layer leaves a
        // rim of the one before. The strokes have to go from wide to narrow. The middle stays open
        // and shows what was painted earlier.
        using var tube = Geo.Disc(0, 0, 186);
        c.Layer(SKBlendMode.Screen, () => c.Line(tube, tone.Fade(.6f), 80), 24);
        c.Line(tube, Tone.Hex("2E2060"), 56);
        c.Line(tube, new SKPoint(-190, -190), new SKPoint(190, 190), Tone.Hex("B49AF0"), Tone.Hex("5A3C9A"), 49);
        c.Line(tube, Tone.Hex("3A2470"), 41);
        c.Layer(SKBlendMode.SrcOver, () => c.Line(tube, tone.Mix(Tone.White, .3f), 35), 2);
        c.Line(tube, Tone.White, 22);
        // one sees the single lamps through the glass
        for (var i = 0; i < 60; i++)
        {
            // Sixty lamps, 6 degrees apart, on the middle line of the tube, which puts them about
            // 19.5 from each other.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 30);
            c.Spot(cos * 186, sin * 186, 5, 5, Tone.Hex("FFE0A8"), .3f);
        }
    }

    static void Pillow(SKCanvas c, SceneLayer layer)
    {
        var linen = Shades.Of(layer.Or(Tone.Hex("FFF4F8")));
        var hollow = linen.Base.Mix(Tone.Hex("9C8CE0"), .36f);
        // The points go down the right side only, from the middle of the top to the middle of the
        // bottom.
        using var shape = Curve.Both($"0,-230 150,-232 256,-226 296,-192 304,-96 306,0 304,96 296,192 256,226 150,232 0,230");
        c.Throw(shape, -14, 20, Tone.Hex("6A60B0"), 20);
        c.Fill(shape, linen.Base);
        c.Inside(shape, () => c.Layer(SKBlendMode.SrcOver, () =>
        {
            // it is full in the middle, and falls off towards its seams
            c.Spot(30, -40, 320, 250, Tone.White, .3f);
            // Half of this line falls outside the clip, so the seam is shaded 22 inwards.
            c.Line(shape, hollow, 44);
            foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                c.Stroke($"{x * 278},{y * 206} {x * 236},{y * 172} {x * 170},{y * 150}", 26, hollow, .2f, .02f);
        }, 4));
        c.Inside(shape, () =>
        {
            for (var i = 0; i < 35; i++)
            {
                // Seven columns and five rows, with every second star 50 lower. Star 8 stands at
                // -192,-100 and star 9 at -96,-50. As seven is odd, the lowered columns change
                // from row to row.
                using var star = Geo.Star(i % 7 * 96 - 288, i / 7 * 100 - 200 + i % 2 * 50, 19, 5, .5f, 3, i * 21);
                c.Fill(star, Tone.Hex("6A8CF0").Fade(.8f));
            }
        });
        // The arms press on the printed linen, so this follows the stars, but the cord is still to
        // come and stays unshaded.
        if (layer.Has("hugged")) c.Inside(shape, () => Hugged(c, hollow));
        // a cord is sewn round the edge
        c.Line(shape, linen.Line, 13);
        // Narrower by 4 than the line below it, so a dark border of 2 is left on either side of
        // the cord.
        c.Line(shape, Tone.Hex("6A8CF0"), 9);
        c.Move(-1.6f, -1.6f, () => c.Line(shape, Tone.White.Fade(.7f), 2.4f));
    }

    /// <summary>Two arms sink into it, and draw the linen towards them.</summary>
    static void Hugged(SKCanvas c, SKColor hollow)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Spot(-30, 50, 250, 130, hollow.Fade(.9f), .5f), 8);
        // The array has to name its type: with a plain new[] the texts would become strings, and
        // the strokes are passed on as FormattableString. The creases fan out from the middle,
        // each first as a broad soft shadow and then as a thin dark line.
        foreach (var crease in new FormattableString[]
        {
            $"-110,0 -176,-60 -244,-84", $"-80,-20 -122,-116 -176,-176", $"-30,-30 -20,-124 -44,-190", $"30,-20 74,-108 80,-178",
            $"84,0 164,-76 232,-96", $"120,40 204,8 266,22",
        })
        {
            c.Layer(SKBlendMode.Multiply, () => c.Stroke(crease, 56, hollow, .2f, 0), 4);
            c.Stroke(crease, 9, hollow.Shade().Fade(.7f), .3f, 0);
        }
    }

    /// <summary>Where a head has sunk into its pillow.</summary>
    static void Dent(SKCanvas c, SceneLayer layer)
    {
        var shade = layer.Or(Tone.Hex("8A80C0"));
        // Multiply only darkens what is already there, so the pillow has to be painted before the
        // dent.
        c.Layer(SKBlendMode.Multiply, () => c.Spot(0, 10, 210, 170, shade.Fade(.8f), .5f), 7);
    }

    /// <summary>Its golden border hangs at 0, and a hand has drawn it together below the middle; "starry": with stars along it.</summary>
    static void Curtain(SKCanvas c, SceneLayer layer) => VelvetCurtain.Draw(c, layer.Or(Tone.Hex("E02A4A")), layer.Has("starry"));
}
