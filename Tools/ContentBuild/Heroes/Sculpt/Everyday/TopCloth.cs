/*
 * Dresses the trunk in its top and adds what that kind of top has at neck or waist. Add leads: it
 * lays the drape with Look as its colouring, then the part for the kind, then tie, bow, belt and
 * bib, and returns the drape. Heights are shares of the trunk; turns are shares of a circle, with
 * .25 at the middle of the front and .75 at the back. Sailor, Tie and Bow measure from the drape,
 * the other neck parts from the body.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What covers the trunk below any jacket, with its collar, tie or bow.</summary>
sealed class TopCloth(Sculpture clay, StatueBody body, Costume wear, Fabrics fabrics)
{
    readonly TopWear _top = wear.Top;

    readonly Drape _cloth = new(body, Hem(wear), wear.Top.Kind switch { TopKind.Turtleneck => .93f, TopKind.Shirt => .87f, _ => .83f }, .8f, IsTucked(wear));

    /// <summary>
    /// Static, as the initializer of _cloth may not call instance methods. The answer sets the hem
    /// as well as the belt in Add, so both change together.
    /// </summary>
    static bool IsTucked(Costume wear) => wear.Skirted || wear.Top.Kind is TopKind.Shirt or TopKind.Wrap || wear.Bottom == BottomKind.Overall;
    static float Hem(Costume wear) => IsTucked(wear) ? .265f : wear.Top.Kind == TopKind.Hoodie ? .13f : .16f;

    /// <returns>what lies on the trunk now</returns>
    public Drape Add()
    {
        _cloth.Add(clay, Look);
        switch (_top.Kind)
        {
            case TopKind.Shirt: Collar(fabrics.Top); break;
            case TopKind.Sailor: Sailor(); break;
            case TopKind.Hoodie: Hood(fabrics.Top); break;
            case TopKind.Wrap: Sash(); break;
            // Rim dips by .03 in front and rises as much at the back: .9 gives .87 and .93. Its
            // first and last points coincide, which closes the ring.
            case TopKind.Turtleneck: Rim(fabrics.Top, .9f, 1.5f); break;
            default: Rim(fabrics.TopTrim, .835f, .8f); break;
        }
        if (_top.Tie is { } tie) Tie(new(tie));
        if (_top.Bow is { } bow) Bow(new(bow));
        // The hem of a tucked top is at .265, so a belt at .262 lies over its edge.
        if (IsTucked(wear) && !wear.Skirted) clay.Belt(body, _ => fabrics.Seam, .262f, .036f, 1.3f);
        if (wear.Bottom == BottomKind.Overall) clay.Bib(body, _cloth, fabrics.Bottom, fabrics.Metal);
        return _cloth;
    }

    Stuff Look(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        switch (_top.Kind)
        {
            case TopKind.Shirt:
                if (side is > .018f and < .022f) return fabrics.TopTrim;
                // Buttons come every 1/14 of the height: at .75 the sum is 11, its remainder 0,
                // and the seam colour lasts up to .76.
                if (side < .006f && (at.X * 14 + .5f) % 1 < .14f) return fabrics.Seam;
                break;
            // The two borders cross at height .56. Below that only the one of the upper side goes
            // on, as the other is covered there.
            case TopKind.Wrap when IsBorder(at, 1) || at.X > .56f && IsBorder(at, -1): return fabrics.TopTrim;
            case TopKind.Hoodie or TopKind.Knit when at.X < .19f: return fabrics.TopTrim;
        }
        return ClothPrint.Shows(_top.Print, (.25f - at.Y) * 82, (at.X - .56f) * 70) ? fabrics.TopTrim : fabrics.Top;
    }

    /// <summary>One side lies over the other, from the neck down to the waist.</summary>
    static bool IsBorder(Vector3 at, int side) => MathF.Abs((.25f - at.Y) * side - (at.X - .56f) * .4f) < .021f;

    /// <summary>A broad sash with a cord.</summary>
    void Sash()
    {
        clay.Belt(body, _ => fabrics.Bottom, .325f, .115f, 2.6f, 0, 2);
        clay.Belt(body, _ => fabrics.TopTrim, .325f, .022f, 3.4f);
        clay.Ball(fabrics.Metal, body.Spot(.325f, .25f, 4.2f), 1.7f, 1.7f, .9f);
    }

    /// <summary>A ring of cloth round the neck.</summary>
    void Rim(Stuff stuff, float t, float thick) => clay.Tube(stuff, body.Chest.Up, [.. Enumerable.Range(0, 25).Select(i =>
        new Ring(body.On(t - .03f * MathF.Sin(i / 24f * MathF.Tau), i / 24f, .8f), thick))], null, 0, 72, 16);

    /// <summary>Turned down, with two points in front.</summary>
    void Collar(Stuff stuff)
    {
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(_ => stuff, (u, v) =>
            {
                // from the middle of the front round to the back, over a band that stands round the neck
                var turn = .25f + side * (.008f + .492f * v);
                // Is 1 at the front and only .03 halfway round, so the points stay narrow. At u =
                // 1 the front edge comes down to .725, the back only to .845.
                var point = MathF.Pow(1 - v, 5);
                var fall = u * (.055f + .075f * point);
                return body.On(.9f - .045f * point - fall, turn + side * .035f * point * u, .9f + 2.6f * Vectors.Step(0, .5f, u) + .6f * point);
            }, .5f, null, 16, 60);
    }

    /// <summary>Broad over the back, and pointed where it meets in front.</summary>
    void Sailor() => clay.Sheet(at => at.Z is > 1.2f and < 2 ? fabrics.Top : fabrics.TopTrim, (u, v) =>
    {
        // With the half turn added below, v = .5 is the middle of the back, and the ends stop .03
        // short of the middle of the front on either side.
        var turn = .25f + .47f * (v * 2 - 1);
        var front = MathF.Abs(v * 2 - 1);
        return _cloth.On(.84f - u * (.2f - .06f * front), turn + .5f, .5f + u * .5f);
    }, .4f, null, 16, 100);

    void Hood(Stuff stuff)
    {
        clay.Sheet(_ => stuff, (u, v) =>
        {
            var turn = .3f + .9f * v;
            // Is 1 behind the neck and 0 at both ends, so the rim stands off by 8.5 at the back
            // and about 3.6 in front.
            var back = MathF.Sin(v * MathF.PI);
            return body.On(.82f + .08f * MathF.Sin(u * 3) - u * .05f * back, turn, 1 + 7.5f * u * (.35f + .65f * back));
        }, .8f, fabrics.Lining, 24, 80);
        foreach (var side in new[] { -1, 1 })
            clay.Tube(fabrics.TopTrim, body.Chest.Front, [.. Enumerable.Range(0, 7).Select(i =>
                new Ring(body.On(.8f - i * .03f, .25f + side * (.045f - .002f * i), 2.4f), .42f))], null, 0, 24, 10);
    }

    void Tie(Stuff stuff)
    {
        // Places down the front from .79 to .38. The sheet picks one by u * 24, so the 25 here and
        // that 24 must change together, or the index leaves the array.
        var way = Enumerable.Range(0, 25).Select(i => _cloth.Spot(.79f - i / 24f * .41f, .25f, .7f)).ToArray();
        clay.Sheet(at => at.X * 9 % 1 < .2f ? stuff.Fold : stuff, (u, v) =>
        {
            // Half the width: it grows to about 3.5 at u = .88, then shrinks to 0 at the end,
            // which makes the point.
            var wide = u < .88f ? 1.5f + 2.3f * u : 3.5f * (1 - u) / .12f;
            return way[(int)(u * 24)].At((v - .5f) * -2 * wide, 0, .4f * MathF.Cos((v - .5f) * 3));
        }, .4f, null, 24, 8);
        clay.Ball(stuff, _cloth.Spot(.795f, .25f, .8f), 2, 2.1f, 1.4f);
    }

    void Bow(Stuff stuff)
    {
        var knot = _cloth.Spot(.75f, .25f, 1.2f);
        foreach (var side in new[] { -1, 1 })
        {
            // Side changes the sign of both directions, so one wing is the other turned half round
            // the knot, not mirrored, and both keep the same face in front.
            clay.Sheet(_ => stuff, (u, v) => knot.At(side * u * 8.5f, (v - .5f) * side * -(2.4f + 5.6f * MathF.Sin(u * 2.1f)), 1.8f * MathF.Sin(u * 3.1f)
                + .7f * MathF.Sin(v * 12)),
                .5f, null, 20, 24);
            clay.Leaf(Place.Along(knot.Origin, knot.Way(side * .35f, -1, .1f), knot.Front), _ => stuff, 11, 2, side * .6f);
        }
        clay.Ball(stuff, knot, 1.7f, 1.9f, 1.5f);
    }
}
