/*
 * Builds four large garments, each by a public method that can be called without the others and
 * adds its own nodes and parts to the puppet. The usual pattern is a spring node hung on a body
 * joint and a part whose hold passes from that joint to the node, so the cloth is firm at the top
 * and swings below. End, Tail and FallOf paint around a local origin as for the right side, and
 * the caller moves them into place and mirrors them for the left. Sleeves differs: its cloths each
 * follow one node stiffly.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Large cloths that hang and fly, each worn by one hero alone.</summary>
sealed class Drapes(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    /// <summary>A stage star's stole: it runs behind the back, lies over both elbows, and its ends swing outwards.</summary>
    public void Stole()
    {
        var cloth = Shades.Of(Tone.Hex("FFE7B8"));
        foreach (var (side, name) in Frame.Sides)
        {
            var elbow = frame.Elbow(side);
            puppet.Node("stole" + name, "elbow" + name, elbow.X, elbow.Y, new RigSpring(new(elbow.X, elbow.Y + 460), 34, 4, .3f, 0, 2.2f));
            Frame.Plumb(puppet, "stole" + name, side, "Arm");
            // Held by the elbow down to 40 above it and by the swinging node from 70 below. The
            // end on the free side is 100 longer.
            puppet.Part("stole" + name, 81.5f, puppet.Along(p => p.Y, (elbow.Y - 40, "elbow" + name), (elbow.Y + 70, "stole" + name)),
                c => c.Move(elbow.X, elbow.Y, () => End(c, cloth, side == frame.Free ? 430 : 330), mirror: side < 0), 40);
        }
        // Just the right elbow is read; the left end is taken as its mirror image, so the frame
        // has to be symmetrical at rest.
        var (far, low) = (frame.Elbow(1).X, frame.Elbow(1).Y);
        puppet.Part("stoleBack", 7, puppet.Along(p => p.X, (-far, "elbowL"), (-40, "chest"), (40, "chest"), (far, "elbowR")), c =>
        {
            var band = new Ribbon([new(-far, low), new(-far * .6f, low - 34), new(0, low - 52), new(far * .6f, low - 34), new(far, low)],
                Ribbon.Widths(26, 44, 54, 44, 26));
            using var back = band.Outline;
            c.Part(back, cloth.Far, 3, 0);
            // u is the place across the band. The folds draw together at the elbows and spread
            // behind the back: .55 in the middle is .22 at the ends.
            foreach (var u in new[] { -.4f, .1f, .55f })
            {
                using var fold = new Ribbon([band.Point(.02f, u * .4f), band.Point(.5f, u), band.Point(.98f, u * .4f)], _ => 3).Outline;
                c.Shade(fold, cloth);
            }
        }, 30);
    }

    /// <summary>Narrow where it lies over the arm, and wide at the fringe.</summary>
    static void End(SKCanvas c, Shades cloth, float length)
    {
        // length scales the heights but not the x values: 430 puts the last point at y 413, still
        // 160 aside.
        var band = new Ribbon([new(-8, -16), new(26, 40), new(44, length * .3f), new(12, length * .56f), new(46, length * .86f), new(160, length * .96f)],
            Ribbon.Widths(24, 27, 31, 34, 40, 46));
        using var body = band.Outline;
        using var bend = Curve.Closed($"-30,0 -30,-26 -4,-44 24,-34 40,0 34,34 -12,28");
        // Op gives null when the union fails. The fallback is a copy, because body and shape are
        // both disposed here.
        using var shape = body.Op(bend, SKPathOp.Union) ?? new SKPath(body);
        // Nine threads, painted before the cloth so that it covers their roots. They fan out from
        // .92 of the half width to 44 units on either side.
        for (var i = -4; i <= 4; i++)
        {
            var (from, to) = (band.Point(.985f, i * .23f), band.Beside(1, i * 11f) + new SKPoint(13, 24));
            c.Trace($"{from.X},{from.Y} {to.X},{to.Y}", cloth.Line, 7);
            c.Trace($"{from.X},{from.Y} {to.X},{to.Y}", Tone.Hex("E2A83A"), 4);
        }
        c.Throw(shape, 3, 6);
        c.Part(shape, cloth, 3, 0);
        c.Inside(shape, () =>
        {
            using var hem = band.Slice(.86f, .93f, _ => -1, _ => 1);
            c.Fill(hem, Tone.Hex("E2A83A"));
            // The shaded strip widens downwards: its inner edge moves from -.75 at the arm to the
            // middle of the band at the fringe.
            using var away = band.Slice(0, 1, _ => -1.1f, t => -.75f + .75f * t);
            c.Shade(away, cloth);
            // all folds begin where the cloth lies over the arm
            foreach (var (u, to) in new[] { (.1f, .8f), (.62f, .55f) })
            {
                var (a, b, e) = (band.Point(0, u * .5f), band.Point(to * .5f, u), band.Point(to, u * .8f));
                c.Fold(cloth, Cloth.Cotton, 20, $"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}");
            }
            c.Edge(shape, cloth);
        });
    }

    /// <summary>It has slipped off one shoulder, and drags along the floor on the other side.</summary>
    public void Blanket()
    {
        var (cloth, gold) = (Shades.Of(Tone.Hex("FFD488")), Shades.Of(Tone.Hex("FFF3D6")));
        var lining = Shades.Of(Tone.Hex("E2D4FA")).Far;
        var (s, n, low, trunk) = (frame.Shoulder, frame.Neck, frame.Low(900), new Trunk(puppet, frame));
        // The rest point lies 90 to the right, so the cloth trails to the side on which it drags.
        puppet.Node("blanket", "chest", 0, 200, new RigSpring(new(90, low), 50, 8, .6f, .7f, .8f));
        puppet.Part("blanketBack", 5, puppet.Along(p => p.Y, (200, "chest"), (low, "blanket")), c =>
        {
            // Lopsided on purpose of the pose: on the right it runs out to s + 218 near the floor,
            // on the left it stays within about .6 of the shoulder. At depth 5 it lies behind the
            // body.
            using var inside = Curve.Closed($@"0,196 {s * .8f},160 {s + 22},206 {s + 40},330 {s + 74},500 {s + 130},660
                {s + 218},{low - 20}! {s + 120},{low - 4}
                {s + 30},{low - 66} 0,{low - 96} {-s * .6f},{low - 170}! {-s * .5f},600 {-s * .5f},440 {-s * .6f},330! {-s * .4f},262");
            c.Part(inside, lining, 3.6f, 0);
            c.Inside(inside, () =>
            {
                c.Hanging(inside, lining, false, (90, $"{-.4f * s},{low} {-.46f * s},600 {-.5f * s},330"),
                    (90, $"{.4f * s},{low} {.16f * s},600 {-.1f * s},330"), (100, $"{1.4f * s},{low} {.96f * s},600 {.45f * s},330"),
                    (80, $"{2.3f * s},{low} {1.66f * s},600 {.9f * s},330"));
                using var under = Curve.Closed($"{-s - 40},140! {s + 60},140! {s + 50},520! {-s - 40},500!");
                c.Shade(under, lining);
                // the outside is turned up along the edge that flies
                using var turned = new Ribbon([new(s + 16, 196), new(s + 40, 330), new(s + 74, 500), new(s + 130, 660), new(s + 222, low)],
                    Ribbon.Widths(20, 26, 30, 40, 56)).Outline;
                // The strip runs along the outer edge through the same points, such as s + 40, 330
                // and s + 74, 500, and the clip removes what lies outside. Change both together.
                c.Part(turned, cloth, 2.6f, 1);
            });
            c.Line(inside, gold.Base, 3);
        }, 50);
        // The front is held by the trunk and not by the spring, so it stays on the chest while the
        // back swings.
        trunk.Round(puppet.Part("blanketFront", 61, trunk.Hold, c =>
        {
            // Its x values all lie on the right of the neck, since the other shoulder is bare.
            using var panel = Curve.Closed($@"{n + 4},150 {n + 18},136 {s * .78f},150 {s + 10},204 {s + 20},300 {s + 34},430! {s + 6},438 {s * .8f},426
                {s * .56f},440 {n + 6},430! {n + 14},330 {n + 8},240 {n + 16},184");
            c.Throw(panel);
            c.Part(panel, cloth, 3, 0);
            c.Inside(panel, () =>
            {
                c.Turned(cloth, Cloth.Cotton, $"{s * 1.02f},150! {s * .98f},230 {s * 1.06f},340 {s * 1.1f},460! {s + 80},460! {s + 80},150!");
                foreach (var (x, y, width) in new[] { (.62f, 450f, 20f), (.92f, 450, 20) })
                    c.Fold(cloth, Cloth.Cotton, width, $"{s * x},{y} {s * x * .9f},310 {s * (x - .08f)},190");
                // bunched where it lies on the shoulder
                foreach (var (x, y) in new[] { (.42f, 214f), (.66f, 226) }) c.Fold(cloth, Cloth.Cotton, 13, $"{s * x + 20},140 {s * x + 8},168 {s * x},{y}");
                // x is a share of the shoulder and follows the build, while y and the radius are
                // fixed.
                foreach (var (x, y, r) in new[] { (.70f, 186f, 10f), (.58f, 246, 9), (.78f, 330, 11), (.5f, 392, 7), (1.04f, 262, 7) })
                {
                    using var star = Geo.Star(s * x, y, r, 5, .5f);
                    c.Fill(star, gold.Base);
                }
                c.Edge(panel, cloth);
            });
            // Follows the panel's inner edge a few units inside it, and comes after the clipped
            // block so that it covers the edge there.
            using var hem = new Ribbon(Curve.Points($"{n + 18},138 {n + 9},156 {n + 18},188 {n + 11},242 {n + 17},330 {n + 10},430"),
                Ribbon.Widths(2, 6, 6, 6, 6, 6)).Outline;
            c.Part(hem, gold, 2, .4f);
        }, 40), 10);
    }

    /// <summary>Tails of a coat: they swing out to both sides.</summary>
    public void Tails()
    {
        // Without a jacket the tails take the colour of the trousers or skirt.
        var (cloth, lining) = (Shades.Of(wear.Jacket?.Color ?? wear.BottomColor), Shades.Of(look.Accent.Mix(Tone.Night, .18f)));
        foreach (var (side, name) in Frame.Sides)
        {
            var (x, length) = (side * frame.Waist * .74f, side == frame.Free ? 500f : 430);
            puppet.Node("tail" + name, "hips", x, 400, new RigSpring(new(x + side * 90, 400 + length), 30, 5, .7f, .6f, 2.6f));
            // The small step in depth gives the two tails a fixed order where they overlap, the
            // right one on top. Above y 400 they go with the hips alone.
            puppet.Part("tail" + name, 48 + side * .1f, puppet.Along(p => p.Y, (400, "hips"), (560, "tail" + name)),
                c => c.Move(x, 384, () => Tail(c, cloth, lining, length, side < 0), mirror: side < 0), 40);
        }
    }

    /// <summary>It runs out in a point on the right; the lining turns up along the edge that is nearer to the legs.</summary>
    static void Tail(SKCanvas c, Shades cloth, Shades lining, float l, bool mirrored)
    {
        // Only the heights scale with l, so a longer tail is no wider: the tip is at y 470 for 500
        // and at 404 for 430, with x 350 both times.
        using var shape = Curve.Closed($@"-34,0! 34,-4! 104,{l * .15f} 168,{l * .35f} 214,{l * .56f} 262,{l * .75f} 350,{l * .94f}! 246,{l * .93f}
            176,{l * .84f} 128,{l * .68f} 84,{l * .48f} 34,{l * .26f}");
        c.Part(shape, cloth, 3.4f, 0);
        c.Inside(shape, () =>
        {
            c.Hanging(shape, cloth, mirrored, (64, $"270,{l * .94f} 138,{l * .5f} 10,{l * .02f}"), (44, $"330,{l * .92f} 186,{l * .46f} 40,{l * .04f}"));
            c.Edge(shape, cloth);
        });
        // Ends in the same tip as the tail, but passes 10 to 16 beyond its inner edge, and is
        // therefore painted as a piece of its own, outside the clip.
        using var turned = Curve.Closed($@"-14,{l * .06f}! 58,{l * .24f} 112,{l * .44f} 156,{l * .62f} 208,{l * .78f} 350,{l * .94f}! 242,{l * .96f}
            164,{l * .88f} 112,{l * .7f} 72,{l * .5f} 24,{l * .28f}");
        c.Throw(turned);
        c.Part(turned, lining, 2.8f, 0);
        c.Inside(turned, () => c.Hanging(turned, lining, mirrored, (50, $"230,{l * .98f} 100,{l * .6f} 10,{l * .14f}")));
    }

    /// <summary>
    /// Sleeves in which forty cards have room. They fall from the whole forearm: three cloths side by side that hang straight down, however it turns, and
    /// share one outline.
    /// </summary>
    public void Sleeves()
    {
        var (cloth, lining) = (Shades.Of(wear.Top.Color), Shades.Of(look.Accent));
        foreach (var (side, name) in Frame.Sides)
            for (var i = 0; i < 3; i++)
            {
                // Cloth 0 hangs 30 short of the forearm's end, the next ones 42 further towards
                // the elbow each. At 60 wide on top they overlap by 18.
                var (fall, at) = ($"sleeve{i}{name}", Frame.Down(frame.Elbow(side), side, Frame.Forearm - 30 - i * 42));
                puppet.Node(fall, "fore" + name, at.X, at.Y, new RigSpring(new(at.X, at.Y + 250), 44, 6, .3f, 0, 1.4f));
                Frame.Plumb(puppet, fall, side, "Arm", "Fore");
                // Worked out here and not in the painter, which would share the loop's i and see 3
                // if it ran after the loop.
                var atHand = i == 0;
                // The three outlines lie at 79.3, below all three fills at 79.5 to 79.48. The
                // fills cover the lines between neighbours, and what is left is one outline round
                // the whole sleeve.
                Layer("Line", 79.3f, c => c.Rim(Fall(), cloth.Line, 3.2f));
                Layer("", 79.5f - i * .01f, c => FallOf(c, cloth, lining, atHand));

                void Layer(string part, float depth, Action<SKCanvas> paint)
                {
                    var piece = puppet.Part(fall + part, depth, puppet.On(fall), c => c.Move(at.X, at.Y, () => paint(c), mirror: side < 0));
                    piece.In("Place" + name, (float)ArmPlace.Beside);
                    // The copy lies 90.5 higher, for an arm held before the body; the piece itself
                    // is for an arm beside it. The suffixes keep the names of parts apart.
                    puppet.Again(piece, $"{fall}{part}Before", depth + 90.5f).In("Place" + name, (float)ArmPlace.Before);
                }
            }
    }

    /// <summary>
    /// The origin is the point on the forearm; the cloth widens from 30 on either side at the top
    /// to 54 at the hem.
    /// </summary>
    static SKPath Fall() => Curve.Closed("-30,-14 0,-26 30,-14 38,60 46,150 54,232! 0,246 -54,232! -46,150 -38,60");

    /// <param name="atHand">one looks into the sleeve there, and most stars are on it</param>
    static void FallOf(SKCanvas c, Shades cloth, Shades lining, bool atHand)
    {
        using var fall = Fall();
        c.Fill(fall, cloth.Base);
        c.Inside(fall, () =>
        {
            c.Down(fall, 90, 240, cloth.Base, lining.Base.Mix(cloth.Base, .25f));
            c.Fold(cloth, Cloth.Cotton, 26, $"-14,-26 -20,70 -12,200");
            c.Fold(cloth, Cloth.Cotton, 18, $"-42,250 -30,170 -28,90");
            // The strip reaches to x 80, well past the cloth, and the clip trims it to the edge.
            if (atHand) c.Part($"26,-20! 30,60 36,150 40,250! 80,250! 70,-20!", lining.Far, .4f);
            foreach (var (x, y, r) in atHand ? [(-24f, 196f, 11f), (12, 160, 8), (14, 214, 6)] : new[] { (-8f, 204f, 7f) })
            {
                using var star = Geo.Star(x, y, r, 4, .34f);
                c.Fill(star, Tone.Gold);
            }
            // Starts and ends beyond the corners at 54, so that the clip cuts the gold hem flush
            // with the sides.
            c.Stroke($"-60,232 0,244 60,232", 9, Tone.Gold, end: 1);
        });
    }
}
