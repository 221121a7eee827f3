/*
 * Paints five scenes around a door, each reached by its key in a table and drawn around its own 0.
 * They work from far to near, and light is screened on late because it brightens only what is
 * already painted. The train and the hut on the roof cut their openings out of what they paint, so
 * whatever the canvas already holds stays visible there; the doorway and the house paint what is
 * inside. The train, the doorway and the hut ask the layer for a main colour, while the sliding
 * leaves and the house have fixed ones. The house gets its room and its wood grain from two
 * helpers of its own.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Doors that a story is about, with all that stands around them.</summary>
static class DoorPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["carriage"] = Carriage, ["leaves"] = Leaves, ["doorway"] = Doorway, ["hut"] = Hut, ["house"] = House,
    };

    /// <summary>
    /// Left edges of windows 200 wide, placed evenly about the door: -390 ends at -190, just as far
    /// from 0 as the one that starts at 190. Clip, rubber and reflections all read this list, so a
    /// window moves as a whole; the seams have their own numbers and must be moved by hand.
    /// </summary>
    static readonly int[] _panes = [-660, -390, 190, 460];

    /// <summary>A train from outside, with its door open at 0; the sill is 330 below.</summary>
    static void Carriage(SKCanvas c, SceneLayer layer)
    {
        var paint = layer.Or(Tone.Hex("F2F0FF"));
        using var door = Geo.Round(new(-112, -96, 112, 336), 4);
        // Until the matching Restore, door and window panes are cut out of the clip one after
        // another. The side, the stripes and the frames can then be painted straight across, and
        // what was drawn earlier still shows through the holes.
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
        // The rubber is filled whole, but the clip takes out the glass, which is 9 smaller on each
        // side, so only a band 9 wide is left.
        foreach (var x in _panes)
        {
            using var rubber = Geo.Round(Geo.Box(x, -64, 200, 196), 18);
            c.Line(rubber, Tone.Hex("A8A6D4"), 7);
            c.Fill(rubber, Tone.Hex("3A3666"));
        }
        // These two plates cover the doorway as well; the clip leaves a rim of each, the outer
        // from 136 to 124 and the inner from 124 to 112.
        c.Part($"-136,-118! 136,-118! 136,340! -136,340!", Shades.Of(Tone.Hex("8E8CC0")), .6f);
        c.Part($"-124,-108! 124,-108! 124,336! -124,336!", Shades.Of(Tone.Hex("4E4A88")), .3f);
        c.Part($"-140,336! 140,336! 150,352! -150,352!", Shades.Of(Tone.Hex("FFC531")), .3f);
        // The reflections lie on the glass, which the clip shuts out, so it has to be lifted
        // before they are drawn.
        c.Restore();
        foreach (var x in _panes) Mirrored(c, x);
    }

    /// <summary>
    /// One shape serves both the hole in the side and the reflection in it, so the two keep
    /// fitting. Whoever calls this disposes of the path.
    /// </summary>
    static SKPath Glass(float x) => Geo.Round(Geo.Box(x + 9, -55, 182, 178), 12);

    /// <summary>What the glass mirrors before those who ride in the train.</summary>
    static void Mirrored(SKCanvas c, float x)
    {
        using var glass = Glass(x);
        c.Inside(glass, () =>
        {
            // The streaks start above the pane and end below it, so that the clip cuts them off
            // along its edge.
            c.Fill(Curve.Poly(x + 130, -60, x + 178, -60, x + 70, 130, x + 22, 130), Tone.White.Fade(.3f));
            c.Fill(Curve.Poly(x + 190, -60, x + 200, -60, x + 92, 130, x + 82, 130), Tone.White.Fade(.3f));
            c.Fill(Geo.Round(Geo.Box(x, -60, 200, 16), 0), Tone.Hex("5A4A7A").Fade(.4f));
        });
    }

    /// <summary>Both halves of that door, which are about to meet.</summary>
    static void Leaves(SKCanvas c, SceneLayer layer)
    {
        // The sign mirrors every x: the left leaf runs from -124 to -62 and the right one from 62
        // to 124, which leaves a gap of 124 between them.
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"{side * 124},-100! {side * 62},-100! {side * 62},336! {side * 124},336!", Shades.Of(Tone.Hex("D8DCF4")), .8f);
            c.Part($"{side * 112},-66! {side * 74},-66! {side * 74},150! {side * 112},150!", Shades.Of(Tone.Hex("9CCBF0")), .6f);
            using var glass = Geo.Round(Geo.Box(side * 93 - 19, -66, 38, 216), 0);
            c.Inside(glass, () =>
            {
                // the platform, and its lamps
                c.Fill(glass, Tone.Hex("BFE4FF"), Tone.Hex("F8C4DC"), Tone.Hex("FFDFA8"));
                // Measured from the middle of the glass, left stays smaller than right on both
                // leaves. The streaks therefore rise the same way on each instead of being
                // mirrored, and they overlap the glass by 3.
                var (left, right) = (side * 93 - 22, side * 93 + 22);
                foreach (var (y, high) in new[] { (-30, 34), (22, 12), (96, 22) })
                    c.Fill(Curve.Poly(left, y + 30, right, y, right, y + high, left, y + high + 30), Tone.White.Fade(.6f));
            });
            c.Trace($"{side * 62},-100! {side * 62},336!", Tone.Hex("3A3666"), 7);
        }
    }

    /// <summary>A door at night that has opened: 0 is the middle of its upper edge, the light falls out to us.</summary>
    static void Doorway(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFD88A"));
        using var wall = Geo.Round(new(-700, -130, 700, 700), 0);
        c.Concrete(wall, Tone.Hex("8478C0"), new(-34, -118));
        c.Part($"-136,-16! 136,-16! 136,900! -136,900!", Shades.Of(Tone.Hex("3A3270")), .2f);
        c.Fill(Geo.Round(new(-120, 0, 120, 900), 0), Tone.Hex("FFF4D0"), light);
        // a corridor with its family pictures, and the room from which somebody comes running
        c.Fill(Curve.Poly(-120, 0, -74, 30, -74, 900, -120, 900), Tone.Hex("FFE2A8"), Tone.Hex("F4B878"));
        // Mirrors the wall on the left: both run back from 120 to 74 and drop from 0 to 30, which
        // gives the corridor its depth.
        c.Fill(Curve.Poly(120, 0, 74, 30, 74, 900, 120, 900), Tone.Hex("F8CC90"), Tone.Hex("E8A068"));
        c.Part($"84,78! 112,66! 112,900! 84,900!", Shades.Of(Tone.Hex("C8845A")), .4f);
        foreach (var (x, y, high) in new[] { (-62, 96, 46), (-66, 160, 34) })
        {
            using var frame = Geo.Round(Geo.Box(x, y, 38, high), 2);
            c.Part(frame, Shades.Of(Tone.Hex("C8845A")), 2, .4f);
            c.Fill(Geo.Round(Geo.Box(x + 5, y + 5, 28, high - 10), 1), Tone.Hex("BFE0FA"), Tone.Hex("8AC08A"));
            // Two figures in each picture, measured from the lower edge of the frame, so they
            // stand equally far above it whether the frame is 46 or 34 high.
            foreach (var at in new[] { 13, 25 }) c.Spot(x + at, y + high - 13, 5, 7, Tone.Hex("A85A5A"), .9f);
        }
        c.Part($"-122,236! -70,228! -70,900! -122,900!", Shades.Of(Tone.Hex("B0683E")), .5f);
        c.Part($"-122,232! -66,224! -66,231! -122,240!", Shades.Of(Tone.Hex("D8925A")), 0);
        c.Move(-97, 231, () => Bouquet.Draw(c));
        // The hinge is at -120. The free edge at -250 begins 38 higher, which makes the leaf seem
        // to swing out towards us; the panels below slope the same way.
        using var leaf = Curve.Poly(-120, -2, -250, -40, -250, 900, -120, 900);
        var paint = Shades.Of(Tone.Hex("4A78C0"));
        c.Part(leaf, paint, 2.4f, .8f);
        c.Upright(leaf, paint.Light, 4);
        foreach (var (top, bottom) in new[] { (36, 236), (262, 640) })
        {
            using var panel = Curve.Poly(-226, top, -150, top + 18, -150, bottom + 4, -226, bottom - 6);
            c.Part(panel, paint with { Base = Tone.Hex("4270B4") }, 2.4f, .6f);
            c.Upright(panel, paint.Light, 4);
            // Dark along the left and upper edge, light along the right and lower one: this makes
            // the panel look sunk into the leaf. Swapping them would make it stand out.
            c.Move(2.4f, 2.4f, () => c.Trace($"-226,{bottom - 6}! -226,{top}! -150,{top + 18}!", paint.Line.Fade(.5f), 3));
            c.Trace($"-150,{top + 18}! -150,{bottom + 4}! -226,{bottom - 6}!", paint.Light, 2.4f);
        }
        using var knob = Geo.Disc(-234, 300, 9);
        c.Part(knob, Shades.Brass, 2, .4f);
        c.Part($"172,150! 206,150! 206,212! 172,212!", Shades.Of(Tone.Paper), .4f);
        c.Part($"166,104! 212,104! 212,128! 166,128!", Shades.Of(Tone.Hex("F4ECEA")), .4f);
        c.Text("203", 189, 116, TextStyle.Title.At(17), Tone.Ink, Align.Center);
        c.Part($"174,40! 204,40! 198,64! 180,64!", Shades.Of(Tone.Hex("3A3270")), .4f);
        c.Spot(189, 68, 13, 8, Tone.White, .8f);
        using var button = Geo.Disc(189, 182, 10);
        c.Part(button, Shades.Of(Tone.Gold), 2, .3f);
        // Comes last so that the light falls on wall, leaf and bell alike. The wedge widens from
        // 240 to 860 and reaches further to the right, away from the open leaf.
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var wedge = Curve.Poly(-120, 0, 120, 0, 560, 900, -300, 900);
            c.Fill(wedge, light.Fade(.3f), light.Fade(.12f));
            c.Glow(0, 200, 460, light.Fade(.34f));
            c.Glow(189, 74, 84, light.Fade(.9f));
        }, 5);
    }

    /// <summary>Where dark stairs come out on a roof, with the door wide open: 0 is the middle of the way out.</summary>
    static void Hut(SKCanvas c, SceneLayer layer)
    {
        var (wall, leaf) = (layer.Or(Tone.Hex("4A4088")), Shades.Of(Tone.Hex("3E6AB8")));
        using var whole = Geo.Round(new(-900, -700, 900, 900), 0);
        using var way = Geo.Round(new(-190, -150, 190, 900), 2);
        // Everything but the way out. It is the clip for both the concrete and the later glow, so
        // neither touches what is seen through the opening.
        using var around = whole.Op(way, SKPathOp.Difference);
        c.Inside(around, () => c.Concrete(whole, wall.Mix(Tone.Lilac, .16f), new(216, -138)));
        c.Part($"-204,-164! 204,-164! 204,900! 190,900! 190,-150! -190,-150! -190,900! -204,900!", Shades.Of(Tone.Hex("B8A8DC")), .8f);
        using var door = Curve.Poly(-192, -150, -352, -200, -352, 920, -192, 900);
        c.Part(door, leaf, 2.4f, .8f);
        c.Upright(door, leaf.Light, 4);
        c.Part($"-318,-120! -226,-98! -226,40! -318,36!", leaf with { Base = Tone.Hex("BFE0FA") }, .4f);
        // the day outside shines on what is next to the way out
        c.Inside(around, () => c.Glow(0, 40, 470, Tone.Hex("FFD9B8").Fade(.75f)));
        c.Part($"214,-80! 270,-80! 270,-46! 214,-46!", Shades.Of(Tone.Paper), .4f);
        c.Text("屋上", 242, -63, TextStyle.Title.At(20), Tone.Ink, Align.Center);
    }

    /// <summary>What one sees of a room from the street: its lamp over the table, a shelf, and curtains that are drawn aside.</summary>
    static void Parlour(SKCanvas c)
    {
        var (far, shade) = (Tone.Hex("E8A870"), Shades.Of(Tone.Hex("F08A6A")));
        c.Fill(Geo.Round(new(8, 25, 24, 26.2f), 0), far);
        // The backs stand on the board at 25 and grow upwards, 1.8 wide at steps of 2.2: the
        // second goes from 11.8 to 13.6 and up to 17.6.
        foreach (var (i, high) in new[] { 6f, 7.4f, 5.2f, 6.6f, 4.6f }.Index())
            c.Fill(Geo.Round(new(9.6f + i * 2.2f, 25 - high, 11.4f + i * 2.2f, 25), .3f), (i % 2 == 0 ? Tone.Hex("8AB8C8") : Tone.Hex("F0A090")).Mix(far, .3f));
        c.Trace($"-9,14! -9,21!", far, .7f);
        c.Glow(-9, 25, 15, Tone.White);
        c.Part($"-12,21 -9,20 -6,21! -3,26! -15,26!", shade, .3f);
        // Both curtains are one drawing, mirrored about x 2, the middle of the window that the
        // house clips this room to. They come last, as they hang before shelf and lamp.
        foreach (var side in new[] { -1, 1 })
            c.Move(2, 0, () =>
            {
                using var cloth = Curve.Closed("-27,13! -11,13! -12,24 -17,34 -22,39! -20,48 -19,57! -27,57!");
                c.Part(cloth, Shades.Of(Tone.Hex("FFE0C8")), .8f, .3f);
                c.Inside(cloth, () =>
                {
                    var fold = Tone.Hex("E89A7A").Fade(.7f);
                    // The folds gather towards the tie: 10.5 apart from first to last at the top,
                    // only 2.1 at 39. The next strokes spread again below it.
                    foreach (var x in new[] { -24, -20.5f, -17, -13.5f }) c.Stroke($"{x},13 {x - 1},26 {-23 + (x + 23) * .2f},39", 1.5f, fold, .4f, .2f);
                    foreach (var x in new[] { -25, -22.5f }) c.Stroke($"-23,40 {x},48 {x},57", 1.3f, fold, .5f, .3f);
                });
                c.Stroke($"-27,38 -23.5,40 -20.5,38.4", 2.2f, shade.Base, .7f, .5f);
            }, mirror: side > 0);
    }

    /// <summary>Grain as fine as it is on a house that stands near.</summary>
    static void Planks(SKCanvas c, SKPath board, SKColor dark, int tree)
    {
        const float fine = .26f;
        // The board is enlarged by 1 / .26 and then drawn at a size of .26, so it ends up where it
        // was while its grain shrinks. A board 164 wide gets the grain of one about 631 wide.
        using var near = board.Moved(SKMatrix.CreateScale(1 / fine, 1 / fine));
        c.Move(0, 0, () => c.Wood(near, dark, tree), fine);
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
            // Nineteen boards of 11 from the peak downwards; the last starts at 100 and is cut off
            // by the gable's clip at 102.
            for (var (i, y) = (0, -98); y < 102; (i, y) = (i + 1, y + 11))
            {
                // each board lies over the next one, and has bleached in its own way
                using var board = Geo.Round(new(-114, y, 50, y + 11), 0);
                // The remainder scatters the shares without chance: .30, .46, .62, .38, .54 and
                // then again from the start, so neighbours differ and each run paints the same
                // wall.
                c.Down(board, y, y + 11, wall.Light.Mix(wall.Base, .3f + i * 37 % 5 * .08f), wall.Base);
                Planks(c, board, wall.Line.Mix(wall.Base, .3f), i);
                c.Trace($"-112,{y}! 48,{y}!", wall.Line, 1);
                c.Fill(Geo.Round(new(-112, y + .5f, 48, y + 2.6f), 0), wall.Line.Fade(.6f), wall.Line.Fade(0));
                c.Trace($"-112,{y + 10.2f}! 48,{y + 10.2f}!", Tone.White.Fade(.3f), .5f);
                // Stays between -84 and 25, inside the gable. From one board to the next the joint
                // moves by 61 or back by 49, so joints do not line up: -84, -23, -72, -11.
                var joint = -84 + i * 61 % 110;
                c.Trace($"{joint},{y + .5f}! {joint},{y + 11}!", wall.Line, .7f);
                foreach (var x in new[] { joint - 2.4f, joint + 2.4f }) c.Spot(x, y + 5.5f, .7f, .7f, wall.Line, .8f);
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
        // The lines of the side wall draw together as they run back: -30 arrives at -23.8 and 96
        // at about 84.6.
        for (var y = -30; y < 100; y += 9) c.Trace($"49,{y}! 135,{y * .86f + 2}!", wall.Line.Thin(.3f), 1.1f);
        // the roof runs back from the gable, and its edge is as thick as a board
        c.Part($"-32,-116! 66,-106! 150,-24! 58,-30!", roof, .4f);
        for (var i = 1; i < 11; i++)
        {
            var (left, top, right, back) = (-32 + i * 8.2f, -116 + i * 7.8f, 66 + i * 7.6f, -106 + i * 7.4f);
            c.Trace($"{left},{top}! {right},{back}!", roof.Line.Thin(.5f), 1.2f);
            // Odd rows begin half a step later, so the joints of one row fall between those of the
            // next.
            for (var at = i % 2 * .05f; at < 1; at += .1f)
            {
                var (x, y) = (left + (right - left) * at, top + (back - top) * at);
                // The stroke goes back up the slope by nearly one row, whose step is 8.2 by 7.8,
                // and so almost meets the row above.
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
        // This fills the whole doorway with light, so it must come before the hall that is painted
        // over it.
        Lit(-92, 6, 46, 96);
        // a hall with its lamp
        c.Fill(Curve.Poly(-92, 6, -82, 16, -82, 88, -92, 102), Tone.Hex("FFE8B0"), Tone.Hex("F8C888"));
        c.Fill(Curve.Poly(-46, 6, -56, 16, -56, 88, -46, 102), Tone.Hex("FBDCA0"), Tone.Hex("F0B878"));
        c.Fill(Curve.Poly(-82, 88, -56, 88, -46, 102, -92, 102), Tone.Hex("E8AC74"), Tone.Hex("D8945E"));
        c.Trace($"-69,6! -69,14!", wood.Base, 1);
        c.Fill(Curve.Poly(-73, 18, -65, 18, -67, 13, -71, 13), Tone.Hex("FFB858"));
        c.Glow(-69, 18, 22, Tone.White.Fade(.9f));
        Lit(-24, 14, 52, 42);
        // The clip repeats the four numbers given to Lit just above, and the curtains rely on the
        // middle they yield; change them together.
        using (var pane = Geo.Round(Geo.Box(-24, 14, 52, 42), 1)) c.Inside(pane, () => Parlour(c));
        c.Trace($"2,14! 2,56!", wood.Base, 3.4f);
        c.Trace($"-24,35! 28,35!", wood.Base, 3.4f);
        c.Part($"-30,58! 34,58! 34,66! -30,66!", wood, .4f);
        foreach (var (x, colour) in new[] { (-20, Tone.Pink), (-6, Tone.Yellow), (9, Tone.Pink), (24, Tone.Yellow) })
        {
            c.Stroke($"{x - 6},59 {x},54 {x + 6},59", 3, Tone.Hex("3E9A5A"));
            for (var petal = 0; petal < 5; petal++)
            {
                // Five petals share a full turn, and adding x starts each flower at another angle,
                // so that they do not all look alike.
                var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5 + x);
                c.Spot(x + cos * 2.8f, 51 + sin * 2.4f, 2.6f, 2.4f, colour.Mix(Tone.Dusk, petal * .07f), .8f);
            }
            c.Spot(x, 51, 1.5f, 1.4f, Tone.White, .9f);
        }
        // bushes grow where its walls meet the ground
        c.Spot(14, 106, 150, 13, Tone.Hex("5A4A98").Fade(.8f), .3f, SKBlendMode.Multiply);
        // Later bushes overlap earlier ones. None stands between about -106 and -34, which keeps
        // the door and its step free.
        foreach (var (x, size) in new[] { (-122, .8f), (118, .9f), (92, 1.1f), (64, 1), (-18, .8f), (38, 1.15f), (10, 1) })
            c.Move(x, 106, () => c.Part($"-17,0! -19,-8 -12,-13 -8,-19 1,-18 7,-22 13,-15 19,-10 17,0!", Shades.Of(Tone.Hex("3C7A78")), .8f), size);
        c.Part($"-106,102! -32,102! -24,112! -114,112!", Shades.Of(Tone.Hex("C4B8DC")), .5f);
        c.Layer(SKBlendMode.Screen, () =>
        {
            // The path starts as wide as the door, from -92 to -46, and opens to 630 at the
            // bottom.
            using var path = Curve.Poly(-92, 108, -46, 108, 300, 460, -330, 460);
            c.Fill(path, warm.Fade(.8f), warm.Fade(.1f));
            c.Glow(-68, 60, 130, warm.Fade(.8f));
        }, 3);

        // Paints a wooden frame and covers its inside with light, leaving a rim of 5 at the sides
        // and the top but only 1 below. What is seen inside has to be drawn after this call.
        void Lit(float x, float y, float width, float height)
        {
            using var frame = Geo.Round(Geo.Box(x - 5, y - 5, width + 10, height + 6), 2);
            c.Part(frame, wood, 2, .4f);
            Planks(c, frame, wood.Shade, 17);
            c.Fill(Geo.Round(Geo.Box(x, y, width, height), 1), Tone.White, warm);
        }
    }
}
