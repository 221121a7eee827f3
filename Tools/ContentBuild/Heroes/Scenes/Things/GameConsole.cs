/*
 * Paints an arcade control panel for two, from below upwards: the cabinet's two faces, the neon
 * fields, a glow and stripes, then four buttons and a stick for each player. Draw places the
 * parts, and Field, Button and Stick draw around the x or the origin they are given, so one
 * drawing serves both players. The controls must come last, or the fields would cover them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What two play a game with, seen from its screen: 0 is the middle of their edge, and each has the stick at the left hand.</summary>
static class GameConsole
{
    static readonly Shades _steel = Shades.Of(Tone.Silver);

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var cabinet = Shades.Of(layer.Or(Tone.Hex("D83A5A")));
        // Both faces share the edge at y 150, 470 to either side, so it has to be moved in both.
        c.Part($"-420,0! 420,0! 470,150! -470,150!", cabinet, .2f);
        c.Part($"-470,150! 470,150! 470,300! -470,300!", cabinet, .6f);
        c.Trace($"-420,2! 420,2!", Tone.White.Fade(.7f), 4);
        // These x values belong with those of the players below: the stick at -92 and its buttons
        // down to -260 fit the field from -318 to -22, and those of 237 the one from 12 to 308.
        foreach (var (x, neon) in new[] { (-170, Tone.HoloCyan), (160, Tone.Pink) }) Field(c, x, neon);
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 190, 300, Tone.HoloCyan.Fade(.5f)));
        foreach (var (at, to, tone) in new[] { (-392, -436, Tone.Yellow), (-376, -418, Tone.White), (392, 436, Tone.Yellow), (376, 418, Tone.White) })
            c.Trace($"{at},3! {to},149!", tone, 7);
        // the stick in somebody's fist stands out above it
        foreach (var (x, top) in new[] { (-92, 12), (237, 40) })
            c.Move(x, 0, () =>
            {
                // All four lie left of the stick, which is the right hand of a player who faces
                // the viewer.
                foreach (var (at, y, tone) in new[] { (-86, 52, Tone.Yellow), (-146, 42, Tone.Mint), (-104, 100, Tone.Pink), (-168, 90, Tone.HoloCyan) })
                    c.Move(at, y, () => Button(c, tone));
                Stick(c, top);
            });
    }

    /// <summary>A plate of lacquered metal with neon round it. Many hands have worn it.</summary>
    static void Field(SKCanvas c, float x, SKColor neon)
    {
        using var field = Geo.Round(new(x - 148, 14, x + 148, 200), 26);
        c.Fill(field, Tone.Hex("34248A"), Tone.Hex("1E1658"));
        c.Inside(field, () =>
        {
            c.Layer(SKBlendMode.Screen, () =>
            {
                // The bands slip 90 to the left on their way down. The first ends between x - 160
                // and x - 114, and Inside cuts what lies past the field's edge at x - 148.
                foreach (var (from, wide) in new[] { (-70, 46), (-8, 12), (70, 22) })
                    c.Fill(Curve.Poly(x + from, 14, x + from + wide, 14, x + from + wide - 90, 200, x + from - 90, 200), neon.Fade(.24f), neon.Fade(.04f));
            }, 1);
            // The field's x is the seed, so the two get scratches of their own. Random takes a
            // negative seed by its absolute value: fields at -160 and 160 would be scratched
            // alike.
            var dice = new Random((int)x);
            for (var i = 0; i < 44; i++)
            {
                var (left, y, length) = (x + dice.Next(-140, 120), 24 + dice.Next(110), 6 + dice.Next(22));
                c.Trace($"{left},{y}! {left + length},{y + dice.Next(-7, 8)}!", Tone.White.Fade(.08f + dice.NextSingle() * .16f), .9f);
            }
        });
        // Neon is three lines on one path, from broad and faint to a thin white core, and this
        // order keeps the core on top.
        c.Layer(SKBlendMode.Screen, () => c.Line(field, neon.Fade(.8f), 12), 5);
        c.Line(field, neon, 5);
        c.Line(field, Tone.White.Fade(.9f), 1.6f);
        foreach (var side in new[] { -1, 1 }) c.Move(x + side * 128, 34, () => Screw(c));
    }

    static void Screw(SKCanvas c)
    {
        using var head = Curve.Oval(0, 0, 6, 4.4f);
        c.Part(head, _steel, 1.6f, .6f);
        c.Trace($"-3.4,1.4! 3.4,-1.4!", _steel.Line, 1.4f);
    }

    /// <summary>Of clear plastic in a ring, with a lamp below.</summary>
    static void Button(SKCanvas c, SKColor tone)
    {
        var plastic = Shades.Of(tone);
        // Shadow and lamplight fall on the field first; ring, well, side and cap then stack over
        // them.
        c.Spot(0, 8, 34, 19, Tone.Night.Fade(.7f), .6f);
        c.Layer(SKBlendMode.Screen, () => c.Spot(0, 4, 46, 28, tone.Fade(.5f), .2f));
        using var ring = Curve.Oval(0, 3, 28, 17.6f);
        using var well = Curve.Oval(0, 2, 23.6f, 14.2f);
        // Its upper corners at 21 match the cap's half width, so the cap closes it without a step;
        // resize them together.
        using var side = Curve.Closed("-21,-1! 21,-1! 21,4 12,13 0,15 -12,13 -21,4");
        using var cap = Curve.Oval(0, -2, 21, 12.4f);
        // The with expression makes a copy, so the cap below still finds the unchanged Base.
        c.Part(ring, plastic with { Base = plastic.Shade }, 2.2f, .7f);
        c.Fill(well, Tone.Night);
        c.Fill(side, plastic.Shade, plastic.Line);
        c.Line(cap, plastic.Line, 1.6f);
        c.Fill(cap, plastic.Base, plastic.Base.Mix(Tone.White, .3f));
        c.Inside(cap, () =>
        {
            c.Spot(2, 5, 15, 7, tone.Mix(Tone.White, .72f), .2f);
            // the tubes on the ceiling
            c.Fill("-15,-6! 1,-11! 7,-8! -10,-2!", Tone.White.Fade(.9f));
            c.Fill("-7,-1! 10,-7! 12,-5.6! -4,.6!", Tone.White.Fade(.5f));
        });
        c.Stroke($"-26,8 -14,17.4 0,19 14,17.4 26,8", 2, plastic.Light.Fade(.9f), .5f, .2f);
    }

    /// <param name="top">where its ball is</param>
    static void Stick(SKCanvas c, float top)
    {
        var ball = Shades.Of(Tone.Hex("3A7CF4"));
        using var plate = Curve.Oval(0, 96, 27, 12);
        using var boot = Curve.Closed("-14,96! -8,84 8,84 14,96! 8,101 -8,101");
        c.Spot(0, 98, 38, 17, Tone.Night.Fade(.7f), .5f);
        c.Part(plate, _steel, 2, .6f);
        c.Part(boot, Shades.Of(Tone.Hex("3A3460")), 1.8f, .8f);
        // The rod ends 12 below the ball's middle, within its radius of 20, so the ball drawn
        // later hides the end. A top of 12 gives a rod of 66, a top of 40 one of 38.
        c.Cord($"0,90 0,{top + 12}", _steel, 15, 9);
        c.Trace($"-2.4,88! -2.4,{top + 14}!", Tone.White, 2.2f);
        c.Trace($"2.6,88! 2.6,{top + 14}!", _steel.Line.Fade(.5f), 2);
        using var round = Geo.Disc(0, top, 20);
        c.Part(round, ball, 2.4f, .8f);
        c.Inside(round, () =>
        {
            // This gleam reaches down to top + 23, past the ball's edge at top + 20, and Inside
            // trims it.
            c.Spot(2, top + 15, 16, 8, Tone.Pink.Fade(.8f), .1f);
            c.Spot(0, top + 2, 13, 10, ball.Base.Mix(Tone.HoloCyan, .4f), .1f);
            c.Fill($"-13,{top - 5}! -7,{top - 14}! 4,{top - 16}! -1,{top - 7}!", Tone.White.Fade(.95f));
            c.Fill($"2,{top - 8}! 7,{top - 15}! 11,{top - 13}! 7,{top - 6}!", Tone.White.Fade(.5f));
        });
    }
}
