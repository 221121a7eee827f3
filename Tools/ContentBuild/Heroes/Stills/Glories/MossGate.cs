/*
 * Paints the gate from back to front: first the lit opening with whatever the caller's action
 * paints in it, then the stones of the arch and of the two pillars, and last the ivy over them.
 * Sizes are fractions of the radius, and places on the arch come from On, so the gate scales with
 * its radius. Stones, moss and leaves draw in turn from the one Random handed in. One more or one
 * fewer draw therefore changes what comes after it, and a second Draw with the same Random gives
 * another gate.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An old gate of stone in the wood, grown over with ivy. Behind it the sun lies on a clearing.</summary>
/// <param name="middle">of its arch</param>
/// <param name="foot">how far down its pillars reach</param>
sealed class MossGate(SKPoint middle, float radius, float foot, Random dice)
{
    /// <summary>Those of the arch.</summary>
    const int Stones = 11;

    static readonly SKColor _light = Tone.Hex("FFEBA8"), _stone = Tone.Hex("E4C898"), _dark = Tone.Hex("3A2238"), _moss = Tone.Hex("5AB04A");

    /// <param name="beyond">paints what one sees through it</param>
    public void Draw(SKCanvas c, Action beyond) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        // The opening reaches to .92 of the radius and the stones begin at .9, so it has to come
        // first: the stones then cover its rim.
        Clearing(c, beyond);
        for (var i = 0; i < Stones; i++)
        {
            // Half a circle from left (-.25) over the top (0) to right (.25), in eleven equal
            // parts. Taking .0016 of a turn off both ends leaves a joint of about 1.15 degrees
            // between neighbours.
            var (from, to) = (-.25f + i * .5f / Stones + .0016f, -.25f + (i + 1) * .5f / Stones - .0016f);
            Stone(c, i, On(from, .9f), On(to, .9f), On(to, 1.15f), On((from + to) / 2, 1.165f), On(from, 1.15f));
        }
        // Both pillars start below the arch, with numbers counting on from 11. A stone is begun
        // while y is above the foot, so the last may reach up to .34 of the radius below it.
        foreach (var side in new[] { -1, 1 })
            for (var (y, i) = (middle.Y + 3, Stones); y < foot; i++)
            {
                var high = radius * (.24f + .1f * dice.NextSingle());
                SKPoint At(float aside, float down) => new(middle.X + side * aside * radius, y + down);
                Stone(c, i, At(.9f, 0), At(1.15f, 0), At(1.16f, high / 2), At(1.15f, high), At(.9f, high));
                // At reads y when it is called, so y may move on only after the stone is drawn.
                y += high + 4;
            }
        Ivy(c);
    }, .7f);

    /// <summary>
    /// Turn is a part of the full circle, clockwise from the top: 0 is up, .25 right, -.25 left.
    /// Far is in radii from the middle.
    /// </summary>
    SKPoint On(float turn, float far)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return middle + new SKPoint(sin, -cos).Times(far * radius);
    }

    void Clearing(SKCanvas c, Action beyond)
    {
        using var arch = Geo.Disc(middle.X, middle.Y, radius * .92f);
        using var door = Geo.Round(Geo.Box(middle.X - radius * .92f, middle.Y, radius * 1.84f, foot - middle.Y), 1);
        using var opening = arch.Op(door, SKPathOp.Union);
        c.Fill(opening, On(0, .9f), new SKPoint(middle.X, foot), Tone.Hex("FFF0A0"), Tone.Hex("FFE070").Fade(.95f), Tone.Hex("FFC04A").Fade(.6f),
            Tone.Hex("FF9A3A").Fade(0));
        // the gate is thick, and throws a shade into it
        c.Inside(opening, () =>
        {
            beyond();
            // Moved left and down and clipped to the opening, the line stays broad under the arch
            // and on the right, the side of the sun, and mostly slips out of sight on the left.
            c.Move(-radius * .03f, radius * .03f, () => c.Line(opening, _dark.Fade(.4f), radius * .07f));
        });
    }

    void Stone(SKCanvas c, int number, params SKPoint[] corners)
    {
        using var stone = Geo.Poly(radius * .012f, corners);
        var bounds = stone.Bounds;
        // the sun stands at the upper right
        var sunny = Math.Clamp(.5f + (bounds.MidX - middle.X - (bounds.MidY - middle.Y)) / radius * .36f, 0, 1);
        c.Fill(stone, new SKPoint(bounds.Right, bounds.Top), new SKPoint(bounds.Left, bounds.Bottom), _stone.Mix(_light, .2f + .7f * sunny),
            _stone.Mix(_dark, .3f * (1 - sunny)), _stone.Mix(_dark, .5f));
        c.Stone(stone, Tone.Hex("B89878"), number + 7);
        c.Inside(stone, () =>
        {
            // Moss settles on top: the spots stay within .02 of the radius of the upper bound.
            // That is the bound of the box, so on a slanted stone the clip cuts off those beside
            // it.
            for (var i = 0; i < 6; i++)
                c.Spot(bounds.Left + bounds.Width * dice.NextSingle(), bounds.Top + radius * .02f * dice.NextSingle(), radius * .06f, radius * .03f,
                    _moss.Mix(_light, .4f * sunny).Fade(.8f), .5f);
        });
        c.Line(stone, _dark, radius * .012f);
    }

    /// <summary>It climbs along the gate, and its ends hang into the opening.</summary>
    void Ivy(SKCanvas c)
    {
        // Both strands are walked towards the end that hangs, given as to: the left one up to
        // -.03, the right one down to .17.
        foreach (var (from, to, hang) in new[] { (-.2f, -.03f, .2f), (.09f, .17f, .2f) })
        {
            for (var t = 0f; t < 1; t += .04f)
            {
                Leaf(c, On(from + (to - from) * t, 1.02f + .09f * MathF.Sin(t * 19)), .05f + .035f * dice.NextSingle());
                Leaf(c, On(from + (to - from) * t, 1.08f), .04f + .03f * dice.NextSingle());
            }
            // The leaves shrink towards the tip, from .055 to about .04. A hang beyond .55 would
            // make the size negative.
            for (var t = 0f; t < hang; t += .05f) Leaf(c, On(to, .96f) + new SKPoint(radius * .02f * MathF.Sin(t * 40), radius * t), .055f - .1f * t);
        }
        // This strand grows on the right pillar alone. The step is a part of the radius, so with a
        // radius of 0 the loop would not end.
        for (var y = middle.Y + radius * .9f; y < foot; y += radius * .045f)
            Leaf(c, new(middle.X + radius * (1.02f + .1f * MathF.Sin(y * .03f)), y), .05f + .04f * dice.NextSingle());
    }

    /// <summary>
    /// Drawn in units of its own, from -1 to 1, so a size of .05 at a radius of 200 gives a leaf 20
    /// high. Line widths are in these units too.
    /// </summary>
    void Leaf(SKCanvas c, SKPoint at, float size) => c.Move(at.X, at.Y, () =>
    {
        using var leaf = Curve.Closed($"0,1! -.25,.6 -.9,.5! -.62,.05 -.8,-.5! -.3,-.5 0,-1! .3,-.5 .8,-.5! .62,.05 .9,.5! .25,.6");
        c.Fill(leaf, new SKPoint(.7f, -.8f), new SKPoint(-.6f, .8f), _moss.Mix(_light, .3f + .5f * dice.NextSingle()), _moss, Tone.Hex("14543A"));
        c.Line(leaf, Tone.Hex("0E3A2E"), .1f);
        c.Trace($"0,.9! 0,-.7!", _light.Fade(.7f), .08f);
    }, size * radius, dice.Next(-50, 50));
}
