/*
 * Paints a crystal cave from one text row, which supplies two colours, a kind, a remembered object
 * and some words. Paint gives the whole picture; PaintBack and PaintFront give its far and near
 * layers apart, without object or words. Both routes to the background go through Room, which
 * fixes the order of walls, unsaid things, floor, crystals and gems. The fields are set once from
 * the row and then only read, so painting again starts from the same values.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using Pelso.Engine.Assets;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Inside a stone, where battles take place: facets for a sky, and frozen in them what was never said.</summary>
sealed class InnerWorld(TextRow row)
{
    /// <summary>
    /// Keys are the words a row may use under "memory". A new memory needs a drawing method and an
    /// entry here.
    /// </summary>
    static readonly Dictionary<string, Action<Stage>> Memories = new() { ["chair"] = Chair, ["door"] = Door, ["cup"] = Cup, ["seat"] = Seat };

    readonly SKColor _deep = row.Color("deep"), _glow = row.Color("glow");
    readonly Action<Stage> _memory = row.Pick("memory", Memories);
    /// <summary>
    /// Words has four places to put these, so a row may carry at most four; a fifth would index
    /// past the end of that table. Fewer just leave places empty.
    /// </summary>
    readonly string[] _words = row.Words("words");

    /// <summary>
    /// Decides more than the colour: its number turns the wall facets, and its value picks the
    /// pattern on the floor.
    /// </summary>
    public Attr Kind { get; } = row.Attr("colour");

    public void Paint(Stage s)
    {
        s.Lit(() => Room(s, () =>
        {
            // The memories draw themselves in white only; the tint is the one handed to Silhouette
            // here. Their origin is put at (667, 366), below the point of light in Walls, which
            // shares the same x.
            s.Silhouette(Kind.Color().Mix(_glow, .45f), () => s.Move(667, 366, () => _memory(s)));
            Words(s, _glow, _words);
        }));
        PaintFront(s);
    }

    /// <summary>The room alone: the panels of a deck would cut the words in it.</summary>
    public void PaintBack(Stage s) => s.Lit(() => Room(s, static () => { }));

    /// <summary>Two great crystals that stand nearer than the fight.</summary>
    public void PaintFront(Stage s)
    {
        // The feet lie at y 790, lower than the 750 where the floor stripes end. The leans have
        // opposite signs, so the pair mirrors round the middle.
        foreach (var (x, w, h, lean) in new[] { (-20f, 150f, 470f, 40f), (1356f, 160f, 520f, -50f) })
            s.Canvas.Facets(Shard(x, 790, w, h, lean), Kind.Color().Mix(_deep, .45f), .34f, 2);
    }

    void Room(Stage s, Action unsaid)
    {
        Walls(s, Kind, _deep, _glow);
        // Runs after the walls, so that they don't cover it, and before the floor, so that the
        // floor can cover whatever hangs below its edge.
        unsaid();
        Floor(s, Kind, _deep, _glow);
        Growth(s, Kind.Color(), _deep);
        Floating(s, Kind);
    }

    // memories stand on (0, 0), in screen units

    /// <summary>Somebody has jumped up: the chair is about to fall on its back.</summary>
    static void Chair(Stage s) => s.Move(20, -2, () =>
    {
        s.Stroke("M-52 -98 L-60 0 M8 -84 L4 16 M74 -98 L84 -4 M22 -112 L26 -18", Tone.White, 12);
        s.Part(Svg("M-60 -104 L10 -84 L82 -100 L16 -120Z"), Tone.White, 4, 0);
        s.Stroke("M-54 -100 L-62 -208 M8 -86 L4 -196 M-62 -204 L4 -190 M-59 -170 L6 -156 M-57 -138 L7 -124", Tone.White, 13);
    }, turn: -24);

    static void Door(Stage s)
    {
        s.Line(Round(Box(-52, -190, 104, 196), 4), Tone.White, 9);
        // The leaf is 190 high at both edges, but the one at x 22 sits 18 lower than the one at
        // -48, which makes it look swung open. The frame reaches to x 52, so a gap of 30 stays
        // free beside it.
        s.Fill(Poly(0, P(-48, -186), P(22, -168), P(22, 22), P(-48, 4)), Tone.White);
    }

    static void Cup(Stage s)
    {
        s.Fill(Svg("M-46 -170 H46 Q44 -96 10 -84 V-50 H34 V-30 H-34 V-50 H-10 V-84 Q-44 -96 -46 -170Z"), Tone.White);
        s.Stroke("M-46 -158 Q-86 -158 -78 -128 Q-70 -108 -38 -108 M46 -158 Q86 -158 78 -128 Q70 -108 38 -108", Tone.White, 9);
        s.Rect(-60, -28, 120, 30, Tone.White);
    }

    static void Seat(Stage s) => s.Move(0, 0, () =>
    {
        s.Bench(Tone.White);
        s.Move(-30, -48, () => s.Puss(Life.Cat.Back, Tone.White, size: 1.3f));
    }, 1.5f);

    /// <summary>Great facets round one point of light.</summary>
    static void Walls(Stage s, Attr kind, SKColor deep, SKColor glow)
    {
        var color = kind.Color();
        var light = P(667, 250);
        s.Wash(0, 0, Space.Width, Space.Height, deep, color);
        // Turns the ring of facets by 11 degrees per step of the kind's number, so that the kinds
        // don't share one arrangement.
        float first = (int)kind * 11 - 11;
        float[] near = [0, 31, 58, 97, 128, 163, 196, 229, 262, 300, 331];
        // Angles are in degrees, and 57.3 turns them into radians. Widths are stretched by 1.7, so
        // circles become flat ellipses: at a total angle of 0 and r 118 the point lies 200.6 to
        // the right of the light.
        SKPoint On(float angle, float r) => P(light.X + MathF.Cos((angle + first) / 57.3f) * r * 1.7f, light.Y + MathF.Sin((angle + first) / 57.3f) * r);
        for (var i = 0; i < near.Length; i++)
        {
            // The last facet runs back to the first angle, and 360 is added to keep b above a: 331
            // and 360 give a middle of 345.5, where 331 and 0 would give 165.5, on the opposite
            // side.
            float a = near[i], b = near[(i + 1) % near.Length] + (i == near.Length - 1 ? 360 : 0), m = (a + b) / 2;
            // Both run from 0 to 1: left is 1 at m 180, and up is 1 at m 270, since y grows
            // downwards. They ignore the turn in first, so the shading doesn't rotate with the
            // ring.
            float up = -MathF.Sin(m / 57.3f) * .5f + .5f, left = -MathF.Cos(m / 57.3f) * .5f + .5f;
            // Facets to the left get less of the deep colour, and odd ones less than even ones,
            // which keeps neighbours apart. With left 1 the share is about .48 for even and .29
            // for odd; with left 0 it is .82 and .63.
            s.Fill(Poly(0, On(a, 118), On(b, 118), On(b, 900), On(a, 900)), color.Mix(deep, .2f + .62f * (1 - left * .55f - i % 2 * .3f)));
            s.Fill(Poly(0, On(a, 118), On(m, 250), On(b, 118)), color.Mix(glow, .25f + .4f * left));
            s.Fill(Poly(0, On(a, 118), On(m, 250), On(a + 2, 470)), color.Mix(glow, .1f + .3f * up));
            s.Line(Poly(0, On(a, 118), On(a, 900)), glow.Fade(.35f), 2);
        }
        // Uses the same points at radius 118 where the facets begin, so it closes the hole in the
        // ring without a gap.
        var heart = Poly(0, [.. near.Select(a => On(a, 118))]);
        s.Fill(heart, Tone.White.Mix(glow, .3f), glow);
        s.Line(heart, Tone.White.Fade(.9f), 3);
        s.Spot(light, 460, glow.Fade(.55f));
    }

    /// <summary>The words lie in the facets like insects in amber.</summary>
    static void Words(Stage s, SKColor glow, string[] unsaid)
    {
        // Position, size and turn for each word in order: two large ones high in the corners, then
        // two smaller ones nearer the middle.
        var places = new[] { (236f, 128f, 62f, -12f), (1098f, 116f, 58f, 10f), (330f, 268f, 40f, 6f), (1010f, 274f, 40f, -7f) };
        for (var i = 0; i < unsaid.Length; i++)
        {
            var (x, y, size, turn) = places[i];
            // The lambda captures i itself, not its value at this moment, so it has to run before
            // the loop moves on.
            s.Move(x, y, () =>
            {
                var text = "「" + unsaid[i] + "」";
                s.Text(text, 3, 4, size, Tone.Ink.Fade(.25f), 330);
                s.Text(text, 0, 0, size, glow.Mix(Tone.White, .5f).Fade(.5f), 330);
            }, turn: turn);
        }
    }

    /// <summary>Polished floor: calm in the middle, since here the heroes stand.</summary>
    static void Floor(Stage s, Attr kind, SKColor deep, SKColor glow)
    {
        var color = kind.Color();
        float top = Stage.Horizon + 50;
        var ground = Round(Box(0, top, Space.Width, Space.Height - top), 0);
        s.Fill(ground, color.Mix(glow, .35f), deep.Mix(color, .3f));
        s.Inside(ground, () =>
        {
            // Stripes fan out from x 667: they are 130 apart at the far edge and 330 apart at y
            // 750. Stripe 1 runs from 797 to 997. For odd negative i the remainder is -1, so the
            // test against 0 still alternates the colours.
            for (var i = -9; i < 10; i++)
            {
                float a = 667 + i * 130, b = 667 + i * 330;
                s.Fill(Poly(0, P(a, top), P(a + 64, top), P(b + 190, 750), P(b, 750)), (i % 2 == 0 ? Tone.White : deep).Fade(.1f));
            }
            s.Fill(Poly(0, P(560, top), P(774, top), P(900, 750), P(430, 750)), glow.Fade(.28f));
            // Called inside the clip because some patterns leave the floor; the yellow rays start
            // 30 above its edge.
            Pattern(s, kind, top, glow);
        });
        s.Rect(0, top - 2, Space.Width, 4, Tone.White.Fade(.8f));
    }

    /// <summary>What the feeling does to the ground: anger cracks it, sadness makes rings, joy makes rays, loneliness makes empty rooms.</summary>
    static void Pattern(Stage s, Attr kind, float top, SKColor glow)
    {
        var faint = glow.Fade(.34f);
        for (var i = 0; i < 7; i++)
        {
            float x = 90 + i * 190;
            if (kind == Attr.Red)
                s.Stroke(
                    $"M{(x - 667) * .5f + 667} {top} L{(x - 667) * .7f + 690} {top + 60} L{(x - 667) * .86f + 655} {top + 120} "
                        + $"L{(x - 667) * 1.2f + 690} {top + 210} L{(x - 667) * 1.6f + 640} {top + 390}", faint, 3 + i % 3);
            if (kind == Attr.Blue)
                s.Line(Oval(667, top + 110, 90 + i * 130, 16 + i * 30), faint, 2 + i);
            if (kind == Attr.Yellow)
                s.Fill(Poly(0, P(667, top - 30), P(-500 + i * 390, 800), P(-400 + i * 390, 800)), glow.Fade(.26f));
            if (kind == Attr.Green)
                for (var j = 0; j < 4; j++)
                {
                    // Rows lie at 26, 74, 174 and 326 below the edge while u grows from 34 to 118,
                    // which gives depth. Odd rows shift by u * 1.7, half the distance between two
                    // diamonds.
                    float y = top + 26 + j * j * 26 + j * 22, u = 34 + j * 28, at = 667 + (i - 3) * u * 3.4f + j % 2 * u * 1.7f;
                    s.Line(Poly(4, P(at - u, y), P(at, y - u * .28f), P(at + u, y), P(at, y + u * .28f)), faint, 2 + j);
                }
        }
    }

    /// <summary>Crystals close the sides; the middle stays open for the fight. Feet lie below the edge or in a heap of splinters.</summary>
    static void Growth(Stage s, SKColor color, SKColor deep)
    {
        void Group(float x, float y, float size, bool right)
        {
            // Offsets and leans are multiplied by side, so one table serves both edges of the
            // picture. The tallest shard comes third and two short ones follow, which puts them in
            // front of its foot.
            int side = right ? -1 : 1;
            s.Fill(Oval(x, y, size * 1.1f, size * .16f), deep.Fade(.35f));
            foreach (var (dx, w, h, lean) in new[] { (-.5f, .34f, .9f, -.16f), (.5f, .34f, .8f, .2f), (0f, .5f, 1.7f, .06f), (-.26f, .24f, .44f, -.1f),
                (.3f, .24f, .38f, .1f) })
                s.Canvas.Facets(Shard(x + dx * size * side, y, w * size, h * size, lean * size * side), color.Mix(Tone.White, .14f), .34f, 1.4f);
        }
        // The smaller pair stands farther back, at y 398, and is painted before the larger one.
        Group(208, 398, 44, false);
        Group(1122, 398, 48, true);
        Group(92, 432, 84, false);
        Group(1246, 438, 92, true);
    }

    static void Floating(Stage s, Attr kind)
    {
        foreach (var (x, y, r) in new[] { (420f, 96f, 26f), (930f, 70f, 20f), (520f, 190f, 14f), (846f, 196f, 17f), (300f, 206f, 16f), (1040f, 200f, 22f) })
        {
            s.Canvas.Glow(x, y, r * 2.6f, Tone.White.Fade(.35f));
            s.Canvas.Gem(kind, x, y, r, false);
        }
    }
}
