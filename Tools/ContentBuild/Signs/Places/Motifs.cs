/*
 * Holds one small painter per place, found by the place's id in a table that PlaceSignMaker walks
 * to make the icons. Each painter gets a Stage and draws from back to front, so the order of its
 * calls decides what covers what. Parts often meet at shared coordinates, or hide a joint under
 * the next part, and so have to be moved together. No state is kept between painters.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Scenery.Pieces;
using Pelso.ContentBuild.Scenery.Places;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Places;

/// <summary>What each place of a training run is known by, on a grid from -50 to 50.</summary>
static class Motifs
{
    /// <summary>
    /// A motif gets an icon only through its entry here. Giving an id twice raises no error: the
    /// later entry replaces the earlier.
    /// </summary>
    public static readonly Dictionary<int, Action<Stage>> All = new()
    {
        [5] = Pot, [6] = Books, [7] = Tree, [8] = Washing, [9] = Container, [10] = Anchor, [11] = Ship, [12] = Rod,
        [13] = Cabinet, [14] = CatHole, [15] = Television, [16] = Cat, [17] = Microphone, [18] = Dress, [19] = Signal, [20] = Film,
        [21] = Coffee, [22] = Car, [23] = Bell, [24] = Tower,
    };

    static void Pot(Stage s)
    {
        // Steam and handles come first, so that the pot hides their lower or inner ends.
        s.Steam(-16, -26, 24, 1);
        s.Steam(16, -26, 24, 1);
        using var handles = Svg("M-40 -4 h-8 q-5 7 0 14 h8 M40 -4 h8 q5 7 0 14 h-8");
        // A wide dark stroke under a narrower one on the same path leaves a rim of 2.25 on both
        // sides.
        s.Line(handles, Tone.Red.Edge(), 9);
        s.Line(handles, Tone.Red.Shade(), 4.5f);
        using var pot = Svg("M-40 -14 H40 L36 30 Q34 40 24 40 H-24 Q-34 40 -36 30Z");
        s.Part(pot, Tone.Red, 2.4f, .24f);
        // The lid reaches from -21 to -11 and so covers the pot's upper edge at -14.
        s.Panel(-44, -21, 88, 11, Tone.Hex("FF8A7A"), 5, 2.2f, .2f);
        using var tag = Star(3, 13, 18, 10, .8f, 1);
        s.Part(tag, Tone.Yellow, 2, 0);
        s.Text("98", 3, 13, 18, Tone.Red);
    }

    static void Books(Stage s)
    {
        // Each book is 17 high and stands on the top of the one below: 20, 3, -14.
        s.Panel(-36, 20, 74, 17, Tone.Blue, 3, 2.2f, .2f);
        s.Panel(-30, 3, 64, 17, Tone.Yellow, 3, 2.2f, .2f);
        s.Panel(-38, -14, 70, 17, Tone.Hex("7C6BEA"), 3, 2.2f, .2f);
        // The bands keep 9 from the left edge of their book and 2 from its top and bottom, so they
        // must follow if a book is moved.
        foreach (var (x, y) in new[] { (-27f, 20f), (-21f, 3f), (-29f, -14f) }) s.Rect(x, y + 2, 5, 13, Tone.White.Fade(.85f));
        using var ribbon = Svg("M14 -14 V10 L20 4 L26 10 V-14Z");
        s.Part(ribbon, Tone.Red, 1.8f, 0);
        // The cat lies on the stack, whose top is at -14, and is painted last to cover the ribbon
        // where they meet.
        s.Move(-2, -15, () => s.Puss(Life.Cat.Sleeps, Tone.Hex("9C93DC"), size: 1.35f));
    }

    static void Tree(Stage s)
    {
        s.Move(0, 42, () => s.Tree(92, Tone.Hex("45C28A"), 3));
        s.Move(18, 42, () => s.Bench(Hue.Wood, 56), .62f);
    }

    static void Washing(Stage s)
    {
        // The rope passes y -21 at x -19 and about -22.5 at x 23, which is where the two pieces
        // hang; bend it and their points must change too.
        s.Stroke("M-48 -26 Q0 -14 48 -28", Tone.Dusk, 4);
        s.Washing(0, P(-19, -22), 1.25f, Tone.Hex("FF7D8E"));
        s.Washing(2, P(23, -23), 1.2f, Tone.Hex("5AA2FF"));
    }

    static void Container(Stage s)
    {
        // The lower container takes y 6 to 42, the upper one -32 to 4, set 16 to the right.
        foreach (var (x, y, color) in new[] { (-46f, 6f, Tone.Hex("4FB6C9")), (-30f, -32f, Tone.Hex("FF7F5C")) })
        {
            s.Panel(x, y, 76, 36, color, 2, 2.4f, 0);
            // Eight ribs, 9 apart; the last ends at x + 72, within the width of 76. The warm panel
            // after them covers those behind it.
            for (var i = 0; i < 8; i++) s.Rect(x + 5 + i * 9, y + 4, 4, 28, color.Shade());
            s.Panel(x + 42, y + 9, 24, 17, Hue.Warm, 1, 1.8f, 0);
            s.Rect(x + 40, y + 26, 28, 5, Hue.Leaf, 2);
        }
    }

    static void Anchor(Stage s) => s.Move(0, 44, () => Ikari.Anchor(s, Tone.Hex("3D66D8"), 1), .96f);

    static void Ship(Stage s)
    {
        s.Move(0, 20, () =>
        {
            // Smoke, funnel, house and hull overlap in that order: the funnel's foot at -34 is the
            // top of the house, and the foot of the house at -14 is the deck.
            using var smoke = Disc(18, -64, 8);
            s.Part(smoke, Tone.White, 1.6f, 0);
            using var funnel = Svg("M-8 -52 H12 V-34 H-8Z");
            s.Part(funnel, Tone.Red, 2, .3f);
            using var house = Svg("M-28 -34 H28 V-14 H-28Z");
            s.Part(house, Tone.Paper, 2, .2f);
            for (var i = 0; i < 4; i++) s.Rect(-22 + i * 12, -28, 7, 7, Tone.Blue, 1);
            using var hull = Svg("M-46 -14 H48 L34 16 H-32Z");
            s.Part(hull, Tone.Hex("3D66D8"), 2.4f, .24f);
            s.Rect(-41, -6, 82, 4, Tone.White);
        });
        // Both strokes need the same path, as the wide one forms the rim of the other. The waves
        // run from -46 to 46 and cover the hull's foot, which the move brings to y 36.
        s.Stroke("M-46 40 q8 -8 16 0 t16 0 t16 0 t16 0 t16 0 t12 0", Tone.Blue.Edge(), 10);
        s.Stroke("M-46 40 q8 -8 16 0 t16 0 t16 0 t16 0 t16 0 t12 0", Hue.Sea.Light(), 5.5f);
    }

    static void Rod(Stage s)
    {
        s.Stroke("M-36 42 Q-20 -34 34 -40", Hue.Walnut.Edge(), 9);
        s.Stroke("M-36 42 Q-20 -34 34 -40", Hue.Wood, 5);
        s.Stroke("M34 -40 V6", Tone.Dusk, 2.6f);
        // The floater's top is at y 5, so it hides the end of the line at 6.
        using var floater = Disc(34, 18, 13);
        s.Part(floater, Tone.White, 2.2f, 0);
        // The rectangle is larger than needed and ends at the floater's middle, y 18; the clip
        // turns it into a red upper half.
        s.Inside(floater, () => s.Rect(20, 4, 30, 14, Tone.Red));
        s.Move(-4, 42, () => s.Gull(true, 1.35f));
    }

    static void Cabinet(Stage s) => s.Move(0, 46, () => s.Cabinet(Tone.Hex("FFB83D"), "990", true, 4), .57f);

    static void CatHole(Stage s)
    {
        s.Panel(-44, -42, 88, 84, Tone.Hex("8C9BEA"), 4, 2.4f, 0);
        // Here i is the row and j the brick in it. Odd rows move 12 to the left, so joints do not
        // stand in line: the second brick starts at -10 in row 0 and at -22 in row 1.
        for (var i = 0; i < 4; i++)
            for (var j = 0; j < 3; j++)
                s.Rect(-40 + j * 30 - i % 2 * 12, -38 + i * 20, 26, 16, Tone.Hex("A9B4F4"), 2);
        // One closed outline with two ears at y -38; it is open to the ground, since it ends at 42
        // like the wall.
        using var hole =
            Svg("M-20 42 C-27 22 -18 12 -11 8 C-22 2 -22 -14 -20 -24 L-19 -38 L-8 -29 Q0 -31 8 -29 L19 -38 L20 -24 C22 -14 22 2 11 8 C18 12 27 22 20 42Z");
        s.Part(hole, Tone.Hex("FFF0B4"), 2.4f, 0);
    }

    static void Television(Stage s)
    {
        // The antenna's lowest point, y -26, lies behind the set, whose top is at -28.
        s.Stroke("M-14 -44 L0 -26 L16 -46", Tone.Dusk, 4);
        s.Television(-45, -28, 90, 68, Tone.Hex("E8604F"), () =>
        {
            s.Wash(-45, -28, 90, 68, Tone.Hex("7C3FC8"), Tone.Hex("FFB04C"));
            s.Dot(-8, 16, 18, Tone.Hex("FFF0A8"));
        });
    }

    static void Cat(Stage s)
    {
        // The cushion is two ovals, the smaller and lighter one being its upper side, on which the
        // cat is set last.
        using var cushion = Oval(0, 32, 44, 14);
        s.Part(cushion, Tone.Hex("46C896"), 2.4f, 0);
        using var top = Oval(0, 28, 34, 8);
        s.Fill(top, Tone.Hex("46C896").Light());
        s.Move(-3, 32, () => s.Puss(Life.Cat.Sits, Tone.Hex("FFB56C")), 1.62f);
    }

    /// <summary>Upside down, as everything in that hall.</summary>
    static void Microphone(Stage s) => s.Move(0, 0, () =>
    {
        // Drawn upright, then turned as a whole by 205, which is upside down and 25 further; the
        // head's middle goes from y -22 to about 20.
        using var handle = Svg("M-9 -6 H9 L5 44 H-5Z");
        s.Part(handle, Tone.Dusk, 2.2f, .3f);
        using var head = Disc(0, -22, 20);
        s.Part(head, Tone.Hex("FF6FA8"), 2.4f, .3f);
        s.Stroke("M-18 -28 Q0 -18 18 -28 M-19 -17 Q0 -8 19 -17 M-6 -41 Q-12 -22 -6 -4 M6 -41 Q12 -22 6 -4", Tone.White.Fade(.7f), 2.4f);
        s.Panel(-14, -8, 28, 8, Hue.Brass, 3, 2, 0);
    }, turn: 205);

    static void Dress(Stage s)
    {
        // The pole starts at y 30, behind the hem, so that no gap shows between dress and stand.
        using var stand = Svg("M-3 30 H3 V46 H-3Z M-16 44 H16 V49 H-16Z");
        s.Part(stand, Hue.Brass, 2, 0);
        using var dress =
            Svg("M-14 -44 Q0 -34 14 -44 L17 -34 Q9 -24 10 -15 C20 0 34 20 38 32 Q29 39 20 33 Q10 40 0 34 Q-10 40 -20 33 Q-29 39 -38 32 "
                + "C-34 20 -20 0 -10 -15 Q-9 -24 -17 -34Z");
        s.Part(dress, Tone.Hex("38C8A0"), 2.4f, .3f);
        // The belt lies over the waist, where the outline is narrowest, 10 to either side at y
        // -15.
        s.Panel(-12, -19, 24, 6, Hue.Brass, 2, 1.6f, 0);
    }

    static void Signal(Stage s)
    {
        s.Panel(-4, -20, 8, 68, Hue.Iron, 1, 2, 0);
        // The three boxes turn about a point on the pole and begin 22 from it. There, half a width
        // of 12 takes up some 28.6 degrees, so steps of 58 just keep them from overlapping.
        foreach (var (turn, color) in new[] { (-58f, Tone.Mint), (0f, Tone.Yellow), (58f, Tone.Red) })
            s.Move(0, 22, () =>
            {
                s.Panel(-12, -66, 24, 44, Tone.Night, 7, 2.2f, 0);
                s.Dot(0, -53, 8.4f, color);
                s.Dot(0, -34, 8.4f, Tone.Dusk);
            }, turn: turn);
    }

    static void Film(Stage s)
    {
        using var body = Round(Box(-42, -14, 84, 56), 5);
        s.Part(body, Tone.Dusk, 2.4f, .2f);
        s.Text("まっくら", 0, 16, 19, Tone.White, 70);
        // The arm's origin is the board's upper left corner, so turning it leaves the hinge in
        // place.
        s.Move(-42, -14, () =>
        {
            s.Panel(0, -18, 84, 16, Tone.Paper, 3, 2.4f, 0);
            for (var i = 0; i < 4; i++)
            {
                // Four slanting stripes, 22 apart; the last reaches 83 and stays on the arm, which
                // is 84 wide.
                using var stripe = Poly(0, P(6 + i * 22, -18), P(17 + i * 22, -18), P(11 + i * 22, -2), P(i * 22, -2));
                s.Fill(stripe, Tone.Dusk);
            }
        }, turn: -13);
        // Painted after the arm, to cover its joint with the board.
        s.Panel(-42, -14, 84, 10, Tone.Paper, 2, 2.2f, 0);
    }

    static void Coffee(Stage s)
    {
        // Clock and steam are painted over the cup, so the cup has to come first.
        s.Move(-4, 38, () => s.Cup(Tone.Hex("FFF6E6"), 3.5f, false));
        s.Clock(-6, 16, 15, 4, 55, Tone.Green);
        s.Steam(-6, -8, 34, 1);
    }

    static void Car(Stage s) => s.Move(0, 42, () =>
    {
        // Drawn larger than the grid, 90 to either side, and brought to about 48 by the scale of
        // .53. Line widths shrink as well: 4.6 comes out near 2.4, as in the other motifs.
        var paint = Tone.Hex("3F7BE8");
        // The tyres reach up to -26 and the body down to -16, so the body must follow to cover
        // their tops.
        s.Panel(-84, -26, 30, 26, Tone.Night, 6, 4);
        s.Panel(54, -26, 30, 26, Tone.Night, 6, 4);
        using var cabin = Svg("M-72 -78 L-58 -128 Q-54 -140 -40 -140 H40 Q54 -140 58 -128 L72 -78Z");
        s.Part(cabin, paint, 4.6f, .2f);
        using var glass = Svg("M-58 -80 L-47 -122 Q-45 -128 -38 -128 H38 Q45 -128 47 -122 L58 -80Z");
        s.Fill(glass, Tone.Hex("FFF0B0"), Tone.Hex("FFC873"));
        using var body = Svg("M-90 -62 Q-90 -82 -70 -82 H70 Q90 -82 90 -62 V-24 Q90 -16 82 -16 H-82 Q-90 -16 -90 -24Z");
        s.Part(body, paint, 4.6f, .2f);
        s.Panel(-42, -60, 84, 20, Tone.Night, 6, 0, 0);
        foreach (var x in new[] { -64f, 64 })
        {
            using var lamp = Oval(x, -52, 18, 14);
            s.Part(lamp, Tone.Hex("FFF8D0"), 4, 0);
        }
    }, .53f);

    static void Bell(Stage s)
    {
        using var foot = Oval(0, 32, 42, 10);
        s.Part(foot, Hue.Oak, 2.4f, 0);
        using var dome = Svg("M-36 28 Q-34 -18 0 -18 Q34 -18 36 28 Q0 36 -36 28Z");
        s.Part(dome, Hue.Brass, 2.6f, .26f);
        s.Stroke("M-24 12 Q-20 -6 -6 -9", Tone.White, 6);
        s.Panel(-4, -28, 8, 12, Hue.Brass, 2, 2.2f, 0);
        // The larger, darker dot leaves a rim of 2 round the red button.
        s.Dot(0, -31, 8, Tone.Red.Edge());
        s.Dot(0, -31, 6, Tone.Red);
        s.Stroke("M-32 -30 q-6 -4 -6 -11 M32 -30 q6 -4 6 -11", Tone.Red, 5);
    }

    static void Tower(Stage s)
    {
        s.Panel(-32, -46, 64, 90, Tone.Hex("5B74C4"), 3, 2.6f, .2f);
        for (var i = 0; i < 12; i++)
        {
            // Windows run in rows of three, so number 7 is the middle one of the third row, at x
            // -7, y 2.
            var lit = i == 7;
            s.Rect(-25 + i % 3 * 18, -38 + i / 3 * 20, 13, 14, lit ? Hue.Warm : Tone.Hex("A9C6F4"), 1.5f);
        }
        s.Panel(-8, 32, 16, 12, Hue.Glass, 1, 1.8f, 0);
        s.Move(25, -30, () =>
        {
            using var disc = Disc(0, 0, 19);
            s.Part(disc, Tone.Paper, 2.6f, 0);
            s.Stroke("M0 -10 V0 L7 6", Tone.Orange, 5);
        });
    }
}
