/*
 * Draws furniture, machines and small goods as extension methods on Stage. Many stand on (0, 0)
 * with the floor at y = 0 and everything above it negative, so a caller first moves to the place
 * and then draws; others take their own x and y, or x and z on the ground. Within a thing the
 * order of calls decides what covers what, since later parts are painted over earlier ones. What
 * gives light goes through Lit or Shining, apart from the body around it. Crate draws on the
 * stage's shared Dice, Cabinet on a Random of its own.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>Furniture and everyday things. All stand on (0, 0) of the present face and are measured in centimetres.</summary>
static class Things
{
    /// <summary>
    /// Lies flat on the floor at depth z. Without rz it is .6 as deep as wide, so rx = 30 gives 18.
    /// Call it before the thing that casts it, or it darkens its foot.
    /// </summary>
    public static void Shadow(this Stage s, float x, float z, float rx, float rz = 0, float alpha = .28f) =>
        s.Level(x, 0, z, () => s.Fill(Oval(0, 0, rx, rz > 0 ? rz : rx * .6f), Tone.Night.Fade(alpha)));

    /// <summary>
    /// The seat reaches from 4 above h to 6 below, and is drawn last to cover the top of the leg.
    /// </summary>
    public static void Stool(this Stage s, float h, SKColor seat, float w = 36)
    {
        s.Part(Poly(0, P(-3, -h), P(3, -h), P(3, 0), P(-3, 0)), Hue.Steel, 1.3f);
        s.Line(Oval(0, -h * .32f, w * .32f, w * .08f), Hue.Steel, 3);
        s.Panel(-w * .4f, -3, w * .8f, 4, Hue.Steel, 2, 1.2f);
        s.Panel(-w / 2, -h - 4, w, 10, seat, 5, 1.5f);
        s.Fill(Oval(0, -h - 3, w / 2, 5), seat.Light());
    }

    public static void Chair(this Stage s, SKColor color, bool mirror = false) => s.Move(0, 0, () =>
    {
        // The same path twice, broad in the edge colour and then narrower in wood, leaves a rim of
        // 1.25 on each side. Both strings must stay alike.
        s.Stroke("M-18 0 L-14 -44 M18 0 L15 -44 M-20 -44 L-25 -92", Hue.Walnut.Edge(), 7);
        s.Stroke("M-18 0 L-14 -44 M18 0 L15 -44 M-20 -44 L-25 -92", Hue.Walnut, 4.5f);
        s.Panel(-22, -50, 44, 9, color, 4);
        s.Part(Svg("M-30 -94 Q-28 -98 -22 -97 L-14 -60 Q-16 -54 -22 -55Z"), color, 1.4f);
    }, mirror: mirror);

    /// <summary>
    /// Painted from the back: rest, cushion, then the two arms over the ends of both. The arms are
    /// the same path with the sign of x changed, so a change to one belongs in the other.
    /// </summary>
    public static void Armchair(this Stage s, SKColor color, bool mirror = false) => s.Move(0, 0, () =>
    {
        s.Stroke("M-34 0 L-30 -14 M34 0 L30 -14", Hue.Walnut, 6);
        s.Part(Svg("M-36 -60 C-42 -112 34 -116 36 -60 L34 -16 H-34Z"), color, 1.8f, .22f);
        s.Part(Svg("M-26 -50 H26 Q30 -40 26 -34 H-26 Q-30 -42 -26 -50Z"), color.Light(), 1.5f);
        s.Part(Svg("M-46 -58 Q-34 -68 -26 -56 L-25 -12 H-42Z"), color, 1.8f);
        s.Part(Svg("M46 -58 Q34 -68 26 -56 L25 -12 H42Z"), color, 1.8f);
        s.Stroke("M-14 -96 Q-17 -74 -14 -54 M14 -96 Q17 -74 14 -54", color.Shade(1.6f), 1.8f);
    }, mirror: mirror);

    /// <summary>
    /// The middle of the top lies at -h, and that is the height for things that stand on it. The
    /// light oval comes last and covers the upper edge of the rim; at w = 100 it reaches 8.5 above
    /// and below -h.
    /// </summary>
    public static void RoundTable(this Stage s, float w, float h, SKColor top)
    {
        s.Part(Poly(0, P(-4, -h), P(4, -h), P(4, 0), P(-4, 0)), Hue.Walnut, 1.4f);
        s.Part(Oval(0, -2, w * .24f, 5), Hue.Walnut, 1.4f);
        s.Part(Round(Box(-w / 2, -h - 1, w, 8), 4), top.Shade(), 1.5f, 0);
        s.Fill(Oval(0, -h, w / 2, w * .085f), top.Light());
    }

    /// <summary>Bench for two, seen from the front.</summary>
    public static void Bench(this Stage s, SKColor wood, float w = 130)
    {
        foreach (var x in new[] { -w * .42f, w * .42f })
            s.Panel(x - 4, -44, 8, 44, Hue.Iron, 2);
        // Three slats, 10 high with gaps of 3, at -88, -75 and -62. Each has a tenth more white
        // than the one above, and the seat follows at -48 over the tops of the legs.
        for (var i = 0; i < 3; i++)
            s.Panel(-w / 2, -88 + i * 13, w, 10, wood.Mix(Tone.White, .1f * i), 3, 1.4f, .12f);
        s.Panel(-w / 2 - 4, -48, w + 8, 11, wood.Light(), 3, 1.5f, .12f);
    }

    public static void Cup(this Stage s, SKColor color, float size = 1, bool steam = true) => s.Move(0, 0, () =>
    {
        s.Fill(Oval(0, 0, 11, 2.5f), Tone.White);
        // The handle comes before the cup, which then covers its inner half: the ring runs from x
        // = 4 to 12 and the cup's wall stands at 8.
        s.Line(Oval(8, -6, 4, 3.4f), color.Edge(), 3.4f);
        s.Line(Oval(8, -6, 4, 3.4f), color, 1.8f);
        s.Part(Svg("M-8 -12 H8 Q8 -1 3 0 H-3 Q-8 -1 -8 -12Z"), color, 1);
        if (steam)
            s.Steam(0, -14, 22);
    }, size);

    public static void Steam(this Stage s, float x, float y, float h, float alpha = .6f)
    {
        // The t command mirrors the bend of the q before it, which makes each wisp an S. The
        // middle one rises .9 of h and the outer ones .78, so at h = 22 they are 19.8 and 17.2
        // high.
        for (var i = -1; i < 2; i++)
            s.Stroke($"M{x + i * h * .2f} {y} q{-h * .14f} {-h * .25f} 0 {-h * .5f} t0 {-h * (.4f - .12f * Math.Abs(i))}", Tone.White.Fade(alpha), h * .075f);
    }

    /// <summary>
    /// x is the left edge, not the middle, and floor the height it stands on. The body takes .55 of
    /// h, the shoulder .16 and the neck .25, which makes .96; the cap covers the end of the neck
    /// and fills up to h.
    /// </summary>
    public static void Bottle(this Stage s, float x, float floor, float h, SKColor color)
    {
        float w = h * .3f;
        s.Part(Svg(
            $"M{x} {floor} v{-h * .55f} q0 {-h * .1f} {w * .3f} {-h * .16f} v{-h * .25f} h{w * .4f} v{h * .25f} "
                + $"q{w * .3f} {h * .06f} {w * .3f} {h * .16f} v{h * .55f}Z"), color, .9f);
        s.Rect(x, floor - h * .42f, w, h * .2f, Tone.White.Fade(.85f));
        s.Rect(x + w * .26f, floor - h, w * .48f, h * .06f, Tone.Red);
    }

    /// <summary>
    /// Placed like Bottle, by its left edge and the floor under it, so that the two can share a
    /// shelf.
    /// </summary>
    public static void Tin(this Stage s, float x, float floor, float w, float h, SKColor color)
    {
        s.Panel(x, floor - h, w, h, color, w * .1f, 1, .28f);
        s.Rect(x, floor - h, w, h * .1f, Hue.Steel.Light());
        s.Rect(x, floor - h * .1f, w, h * .1f, Hue.Steel);
        s.Dot(x + w * .45f, floor - h * .5f, w * .24f, Tone.White);
        s.Dot(x + w * .45f, floor - h * .5f, w * .13f, color.Shade());
    }

    /// <summary>Lamp on a cord; its light is added by the place with Shine.</summary>
    public static void Pendant(this Stage s, float x, float y, float drop, float r, SKColor color)
    {
        s.Rect(x - 1, y, 2, drop, Tone.Night);
        // The bulb comes before the shade, which hides its upper part. The shade ends .75 radii
        // below the cord and the bulb at 1.08, so a third of a radius looks out.
        s.Lit(() => s.Dot(x, y + drop + r * .72f, r * .36f, Tone.Hex("FFF6CF")));
        s.Part(Svg($"M{x - r * .2f} {y + drop} h{r * .4f} q{r * .7f} {r * .1f} {r * .8f} {r * .75f} h{-r * 2} q{r * .1f} {-r * .65f} {r * .8f} {-r * .75f}Z"),
            color, 1.4f);
    }

    public static void StreetLamp(this Stage s, float h, SKColor color, bool two = false)
    {
        s.Panel(-3, -h, 6, h, color, 2, 1.3f);
        s.Panel(-8, -14, 16, 14, color, 2, 1.3f);
        foreach (var x in two ? new[] { -34f, 34f } : [0f])
        {
            // Only the lamp with two globes needs arms; a single globe sits at x = 0, right on the
            // post.
            if (x != 0)
                s.Stroke($"M0 {-h + 12} Q{x} {-h + 14} {x} {-h - 4}", color, 5);
            // A function for each pass, so that it keeps its own x. The collar below is drawn
            // after the globe and outside of Shining, and covers its lower edge.
            void Globe()
            {
                s.Part(Disc(x, -h - 16, 15), Tone.Hex("FFF3C4"), 1.6f, .2f);
            }
            s.Shining(Globe);
            s.Panel(x - 7, -h - 4, 14, 6, color, 1, 1);
        }
    }

    /// <summary>Clock face; hours and minutes as on the dial.</summary>
    public static void Clock(this Stage s, float x, float y, float r, int hour, int minute, SKColor rim, int marks = 12)
    {
        void Draw()
        {
            // The two rim lines run along the circle itself, half inside and half outside. The
            // face is filled afterwards and covers the inner halves, so the order matters.
            s.Line(Disc(x, y, r), rim.Edge(), r * .26f);
            s.Line(Disc(x, y, r), rim, r * .17f);
            s.Fill(Disc(x, y, r), Tone.Paper);
            s.Fill(Disc(x + r * .03f, y + r * .05f, r * .9f), Tone.Paper.Light());
            for (var i = 0; i < marks; i++)
            {
                // Sine for x and minus cosine for y put mark 0 at the top and let the rest follow
                // clockwise, as y grows downwards. Every third mark is larger, which suits the
                // usual twelve.
                float a = i * MathF.Tau / marks, big = i % 3 == 0 ? .09f : .05f;
                s.Dot(x + MathF.Sin(a) * r * .76f, y - MathF.Cos(a) * r * .76f, r * big, Tone.Dusk);
            }
            // The hour hand moves on with the minutes: 5:42 gives (5 + .7) / 12 = .475 of a turn,
            // nearly straight down. The remainder lets 17 stand for 5.
            Hand(s, x, y, r * .48f, (hour % 12 + minute / 60f) / 12, r * .11f, Tone.Night);
            Hand(s, x, y, r * .7f, minute / 60f, r * .07f, Tone.Night);
            s.Dot(x, y, r * .09f, Tone.Pink);
        }
        s.Shining(Draw);
    }
    /// <summary>
    /// turn is a share of the whole circle from the top, clockwise: 0 points up, .25 to the right.
    /// </summary>
    static void Hand(Stage s, float x, float y, float length, float turn, float width, SKColor color)
    {
        float a = turn * MathF.Tau;
        s.Stroke($"M{x} {y} L{x + MathF.Sin(a) * length} {y - MathF.Cos(a) * length}", color, width);
    }

    /// <summary>Old television; picture draws on a screen of w x h at (0, 0).</summary>
    public static void Television(this Stage s, float x, float y, float w, float h, SKColor body, Action? picture)
    {
        s.Panel(x, y, w, h, body, h * .08f, 1.6f, .18f);
        var glass = Round(Box(x + w * .07f, y + h * .1f, w * .68f, h * .78f), h * .12f);
        s.Line(glass, body.Edge(), 3);
        s.Fill(glass, Tone.Dusk, Tone.Night);
        // The picture is cut to the glass but not moved, so it has to draw in the same coordinates
        // as x and y: for a set of 100 x 80 at (0, 0) the glass runs from 7 to 75 across and from
        // 8 to 70.4 down. Without a picture the screen stays dark.
        if (picture != null)
            s.Lit(() => s.Inside(glass, picture));
        // The reflection comes after the picture, so that it lies on the glass.
        s.Inside(glass, () => s.Fill(Poly(0, P(x + w * .1f, y), P(x + w * .3f, y), P(x + w * .1f, y + h), P(x - w * .1f, y + h)), Tone.White.Fade(.2f)));
        s.Dot(x + w * .87f, y + h * .27f, h * .08f, Tone.Paper);
        s.Dot(x + w * .87f, y + h * .52f, h * .08f, Tone.Paper);
        s.Lit(() => s.Dot(x + w * .87f, y + h * .78f, h * .045f, Tone.Red));
    }

    /// <summary>Game cabinet, 62 wide and 165 high, seen from the front.</summary>
    public static void Cabinet(this Stage s, SKColor color, string title, bool on, int seed)
    {
        s.Part(Svg("M-31 0 V-62 L-36 -74 V-165 H36 V-74 L31 -62 V0Z"), color, 1.8f, .16f);
        s.Fill(Poly(0, P(-31, -34), P(31, -50), P(31, -40), P(-31, -24)), Tone.White.Fade(.5f));
        s.Lit(() =>
        {
            s.Rect(-32, -161, 64, 19, on ? Tone.Yellow : color.Mix(Tone.Night, .3f));
            s.Text(title, 0, -151.5f, 13, on ? Tone.Night : Tone.White, 58);
            s.Wash(-30, -136, 60, 48, on ? Tone.Hex("3B2BA0") : Tone.Night, on ? Tone.Hex("7B3FD0") : Tone.Dusk);
            // Its own Random makes the picture depend on the seed alone and leaves the stage's
            // Dice untouched. Each block takes its column, its row and then its colour from it,
            // lit or not, so a machine shows the same pattern on and off.
            var r = new Random(seed);
            for (var i = 0; i < 13; i++)
                s.Rect(-26 + r.Next(13) * 4, -132 + r.Next(10) * 4, 4, 4, Hue.Any(r).Fade(on ? 1 : .75f));
            s.Rect(-7, -95, 14, 4, Tone.Mint);
        });
        s.Part(Poly(2, P(-37, -84), P(37, -84), P(41, -68), P(-41, -68)), color.Light(), 1.6f, 0);
        s.Rect(-22, -84, 3, 8, Tone.Night);
        s.Dot(-20.5f, -86, 4.5f, Tone.Red);
        for (var i = 0; i < 3; i++)
            s.Fill(Oval(6 + i * 10, -76, 4, 2.6f), Hue.Candy[i + 1]);
        s.Rect(-9, -30, 18, 14, Tone.Night);
    }

    /// <summary>Drinks machine with its front to the viewer; the only light that never goes home.</summary>
    public static void Vending(this Stage s, float x, float z, SKColor color)
    {
        s.Shadow(x + 40, z + 30, 60, 40);
        // The front is drawn in its own coordinates, from (0, 0) at its upper left corner to (80,
        // 178), unlike the things that stand on their zero.
        s.Block(x, 0, z, 80, 178, 66, color, () =>
        {
            s.Lit(() =>
            {
                s.Wash(8, 12, 64, 92, Tone.White, Tone.Hex("D9F4FF"));
                // Four columns and three rows: i = 6 is column 2, row 1. Steps of 5 through 8
                // colours give 3, 0, 5, 2, then 7, 4, 1, 6, so no two neighbours, beside or below
                // each other, share an index.
                for (var i = 0; i < 12; i++)
                    s.Rect(13 + i % 4 * 15, 18 + i / 4 * 29, 9, 19, Hue.Candy[(i * 5 + 3) % 8], 2);
                for (var i = 0; i < 3; i++)
                    s.Rect(12, 40 + i * 29, 56, 3, Tone.Blue.Light());
            });
            s.Rect(12, 116, 30, 9, Tone.Night, 2);
            s.Lit(() => s.Dot(62, 120, 5, Tone.Mint));
            s.Rect(14, 144, 52, 20, Tone.Night, 4);
        });
        s.Shine(x + 40, 110, z, 120, Hue.Cold);
    }

    public static void Bicycle(this Stage s, SKColor color)
    {
        foreach (var x in new[] { -36f, 36f })
        {
            // The radius of 22 and half the line of 4 make 24, the height of the axle, so the tyre
            // just touches the floor.
            s.Line(Disc(x, -24, 22), Tone.Night, 4);
            s.Line(Disc(x, -24, 18), Tone.White.Fade(.55f), 1);
        }
        s.Stroke("M-36 -24 L-12 -58 L26 -58 L0 -24 Z M-12 -58 L0 -24 M36 -24 L24 -70 L34 -74", color.Edge(), 7);
        s.Stroke("M-36 -24 L-12 -58 L26 -58 L0 -24 Z M-12 -58 L0 -24 M36 -24 L24 -70 L34 -74", color, 4);
        s.Panel(-23, -68, 20, 6, Tone.Night, 3, 0);
        s.Panel(26, -68, 26, 18, Hue.Wood, 2, 1.2f);
    }

    /// <summary>Parcel or crate with things looking out of it.</summary>
    public static void Crate(this Stage s, float w, float h, SKColor color, string text = "", bool full = true)
    {
        // Dice is shared by the whole stage. A full crate takes numbers from it, so adding one, or
        // turning full on or off, changes what later pieces draw from it.
        var r = s.Dice;
        if (full)
            for (var i = 0; i < 9; i++)
            {
                // Nine things spread evenly from -.42 to .42 of the width, looking out by .1 to .4
                // of the height. They reach below the rim too and must come before the box, which
                // hides their lower ends.
                float x = -w * .42f + w * .84f * i / 8, up = h * (.1f + .3f * (float)r.NextDouble());
                if (i % 3 == 0)
                    s.Part(Disc(x, -h - up * .4f, w * .08f), Hue.Any(r), 1);
                else
                    s.Panel(x - w * .04f, -h - up, w * .08f, up + h * .2f, Hue.Any(r), 1, 1);
            }
        s.Panel(-w / 2, -h, w, h, color, 2, 1.6f);
        s.Rect(-w / 2, -h * .95f, w, h * .1f, color.Light());
        if (text != "")
        {
            s.Panel(-w * .3f, -h * .68f, w * .6f, h * .4f, Tone.Paper, 1, .8f, 0);
            s.Text(text, 0, -h * .48f, h * .3f, Tone.Red, w * .54f);
        }
    }

    /// <summary>A feeling that someone left here. Every place has exactly one.</summary>
    public static void Unsaid(this Stage s, float x, float z, Attr kind, float size = 34)
    {
        // Canvas works in screen units, so the point is projected and the size scaled by hand for
        // the depth z. Pool takes x, z and the plain size instead.
        var p = s.At(x, 0, z);
        float u = size * Stage.Scale(z);
        s.Pool(x, z, size * 2.4f, kind.Color().Fade(.3f));
        s.Canvas.Glow(p.X, p.Y - u * .4f, u * 1.2f, kind.Color().Fade(.36f));
        // Place across, width, height and lean, all as shares of u. The tallest comes last and
        // stands in front of the two beside it.
        foreach (var (aside, w, h, lean) in new[] { (-.3f, .34f, .66f, -.12f), (.26f, .3f, .5f, .12f), (0, .44f, 1, .04f) })
        {
            s.Canvas.Crystal(p.X + u * aside, p.Y, u * w, u * h, kind.Color(), u * lean);
            // The outline takes the same numbers as the crystal above and has to follow it.
            // Tracing is null in places of Kind.Stone, hence the question mark.
            using var shard = Poly(0, Shard(p.X + u * aside, p.Y, u * w, u * h, u * lean));
            s.Tracing?.Clear(shard);
        }
        // splinters round its foot, where it has broken through the floor
        foreach (var (aside, down, w, h, lean) in new[] { (-.42f, .05f, .2f, .26f, -.1f), (-.1f, .1f, .24f, .2f, -.04f), (.2f, .08f, .2f, .24f, .06f),
            (.44f, .03f, .16f, .2f, .1f) })
            s.Canvas.Crystal(p.X + u * aside, p.Y + u * down, u * w, u * h, kind.Color().Shade(), u * lean);
    }
}
