/*
 * Scatters small pieces over a picture from a seeded dice, so the same arguments give the same
 * picture again. The extension method picks place, size and turn for a piece, and One then draws
 * it about one unit large at the origin, scaled and turned by the canvas. A painter can call it
 * twice, before its subject for the far pieces and after it for the near ones.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.ContentBuild.Heroes.Drift;

namespace Pelso.ContentBuild.Heroes;

enum Drift { Shards, Petals, Stars, Rain, Notes, Leaves, Lights }

/// <summary>What floats through the air of a picture: few large pieces near, many small ones far.</summary>
static class Drifts
{
    public static void Drift(this SKCanvas c, Drift kind, int width, int height, SKColor color, int seed, bool isNear = false)
    {
        var dice = new Random(seed);
        // Rain has its 70 drops near or far; for it, nearness changes only the size.
        var count = kind == Rain ? 70 : isNear ? 9 : 16;
        for (var i = 0; i < count; i++)
        {
            // the middle stays free for the face
            var side = dice.NextSingle() * 2 - 1;
            // Far pieces keep .18 of the width away from the middle, near ones .34, and both may
            // reach .02 past the edge. A near piece with side -.5 lands at .5 - (.34 + .09) = .07,
            // which is 67 of 960 pixels. Rain falls across the whole width.
            var x = width * (.5f
                + (kind == Rain ? side * .5f : MathF.Sign(side) * (isNear ? .34f + .18f * MathF.Abs(side) : .18f + .34f * MathF.Abs(side))));
            var y = height * dice.NextSingle();
            var size = width * (isNear ? .030f + .034f * dice.NextSingle() : .014f + .016f * dice.NextSingle());
            // Thrown even for rain and notes, which lean by a fixed 14 degrees; the order of
            // throws decides where later pieces land.
            var turn = dice.Next(360);
            c.Move(x, y, () => One(c, kind, color, i), size, kind is Rain or Notes ? 14 : turn);
        }
    }

    /// <summary>About one unit in size.</summary>
    static void One(SKCanvas c, Drift kind, SKColor color, int i)
    {
        switch (kind)
        {
            case Shards:
                Fill(Curve.Poly(0, -1, .42f, -.25f, .12f, 1, -.36f, .1f), color.Mix(Tone.White, .25f));
                Fill(Curve.Poly(0, -1, .42f, -.25f, .05f, -.05f), color.Mix(Tone.White, .7f));
                Fill(Curve.Poly(.05f, -.05f, .42f, -.25f, .12f, 1), color.Mix(Tone.Night, .2f));
                break;
            case Petals:
                Fill(Curve.Closed($"0,-1! .55,-.3 .35,.6 0,.9! -.35,.6 -.55,-.3"), Tone.Hex("FFC2DA").Mix(Tone.White, i % 3 * .25f));
                break;
            case Leaves:
                Fill(Curve.Closed($"0,-1! .5,-.2 .3,.6 0,1! -.3,.6 -.5,-.2"), i % 2 == 0 ? Tone.Hex("8FD66A") : Tone.Hex("F5B84A"));
                break;
            case Stars:
                Fill(Geo.Star(0, 0, 1, 4, .16f), Tone.White.Fade(.9f));
                c.Spot(0, 0, 1.1f, 1.1f, Tone.Gold.Fade(.45f), .05f);
                break;
            case Lights:
                c.Spot(0, 0, 1.5f, 1.5f, (i % 3 == 0 ? Tone.White : color.Mix(Tone.White, .35f)).Fade(.5f), .35f);
                break;
            case Rain:
                Fill(Curve.Poly(-.03f, -1.6f, .03f, -1.6f, .05f, 1.6f, -.05f, 1.6f), Tone.White.Fade(.42f));
                break;
            case Notes:
                c.Icon("note", 0, 0, 1.7f, color.Mix(Tone.White, .3f), Tone.White, 9);
                break;
        }

        // Takes over the path and disposes it, so callers can pass one made on the spot.
        void Fill(SKPath path, SKColor fill)
        {
            c.Fill(path, fill);
            path.Dispose();
        }
    }
}
