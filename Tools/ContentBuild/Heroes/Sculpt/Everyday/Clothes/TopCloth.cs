using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What covers the trunk below any jacket, with its collar, tie or bow.</summary>
sealed class TopCloth(Sculpture clay, StatueBody body, Costume wear, Fabrics fabrics)
{
    readonly TopWear _top = wear.Top;

    /// <summary>How far a vest stands off, over which a hood lies.</summary>
    readonly float _vest = wear.Jacket is { Kind: JacketKind.Vest } ? 2 : 0;

    readonly Drape _cloth = new(body, Hem(wear), Neck(wear.Top.Kind), wear.Jacket == null ? .9f : .6f,
        IsTucked(wear) ? DrapeFit.Tucked : IsRibbed(wear) ? DrapeFit.Gathered : DrapeFit.Free)
        {
            IsPlain = wear.Jacket != null, IsWoollen = wear.Top.Kind is TopKind.Knit or TopKind.Turtleneck,
            Neckline = wear.Top.Kind == TopKind.Wrap ? aside => Neckline(wear, aside) : null,
        };

    /// <summary>A shirt hangs over shorts.</summary>
    static bool IsTucked(Costume wear) => wear.Skirted && wear.Top.Kind != TopKind.Hoodie || wear.Top.Kind == TopKind.Shirt && wear.Bottom != BottomKind.Shorts
        || wear.Top.Kind == TopKind.Wrap || wear.Bottom == BottomKind.Overall;
    static bool IsRibbed(Costume wear) => wear.Top.Kind is TopKind.Hoodie or TopKind.Knit or TopKind.Turtleneck;
    static float Hem(Costume wear) => IsTucked(wear) ? .268f : .18f;
    static float Neck(TopKind kind) => kind switch
    {
        TopKind.Turtleneck => .93f, TopKind.Shirt => .87f, TopKind.Wrap => .855f, TopKind.Hoodie => .775f, _ => .83f,
    };

    /// <returns>what lies on the trunk now</returns>
    public Drape Add()
    {
        _cloth.Add(clay, Look);
        if (IsTucked(wear)) Waistband();
        else if (IsRibbed(wear)) _cloth.Hem(clay, at => at.Y * 90 % 1 < .3f ? fabrics.TopTrim.Fold : fabrics.TopTrim, 4.6f);
        else _cloth.Hem(clay, _ => fabrics.TopTrim, 1.2f);
        switch (_top.Kind)
        {
            case TopKind.Shirt: Collar(fabrics.Top); Buttons(); break;
            case TopKind.Sailor: Sailor(); break;
            case TopKind.Hoodie: Hood(fabrics.Top); Pouch(); break;
            case TopKind.Wrap: Crossed(); Sash(); break;
            case TopKind.Knit: Band(); break;
            case TopKind.Turtleneck: Rim(fabrics.Top, .9f, 1.5f); break;
            default: Rim(fabrics.TopTrim, .835f, .8f); break;
        }
        if (_top.Tie is { } tie) Tie(new(tie));
        if (_top.Bow is { } bow) Bow(new(bow));
        if (wear.Bottom == BottomKind.Overall) clay.Bib(body, _cloth, fabrics.Bottom, fabrics.Metal);
        return _cloth;
    }

    /// <summary>Of trousers or of a skirt, over the end of what is tucked into them.</summary>
    void Waistband()
    {
        clay.Belt(body, at => at.X is > .12f and < .88f ? fabrics.Seam : fabrics.Seam.Fold, .285f, .046f, 1.3f);
        // who bends hides the buckle
        if (!wear.Skirted && Vector3.Dot(body.Chest.Up, body.Hips.Up) > .85f) clay.Plate(_ => fabrics.Metal, fabrics.Metal, body.Spot(.285f, .25f, 2.3f),
            [(-2.2f, -1.7f), (2.2f, -1.7f), (2.2f, 1.7f), (-2.2f, 1.7f)], .5f, .4f, 0, false);
    }

    void Buttons()
    {
        if (_top.Tie != null) return;
        // white ones would be lost among white dots
        var button = _top.Print == PrintKind.None ? fabrics.Sole : fabrics.Top.Fold;
        for (var t = .435f; t < .8f; t += .075f) clay.Ball(button, _cloth.Spot(t, .25f, .3f), .9f, .9f, .4f);
    }

    /// <summary>The pocket of a hoodie, open at both sides.</summary>
    void Pouch()
    {
        // a pulse has colour below it
        var stuff = _top.Print == PrintKind.Pulse ? fabrics.TopTrim : fabrics.Top;
        clay.Sheet(at => at.Z is > .5f and < .85f ? stuff.Fold : stuff, (u, v) =>
            _cloth.On(.4f - .12f * u, .25f + (v - .5f) * (.16f + .1f * Vectors.Step(0, .6f, u)), 1.5f), .6f, null, 24, 40);
    }

    Stuff Look(Vector3 at)
    {
        var (side, x, y) = (MathF.Abs(at.Y - .25f), (.25f - at.Y) * 82, (at.X - .56f) * 70);
        switch (_top.Kind)
        {
            // the placket, and a pocket on the chest of what is plain
            case TopKind.Shirt when side is > .019f and < .0225f: return fabrics.Top.Fold;
            case TopKind.Shirt when wear.Jacket == null && _top.Print == PrintKind.None && x is > 4.4f and < 11.6f && y is > -1.4f and < 6.4f
                && (x is < 4.8f or > 11.2f || y is < -1 or > 6 or > 4.4f and < 4.8f):
                return fabrics.Top.Fold;
            case TopKind.Knit when (at.Y + 1) * 26 % 1 < .07f: return (ClothPrint.Shows(_top.Print, x, y) ? fabrics.TopTrim : fabrics.Top).Fold;
            // knitted in ribs
            case TopKind.Turtleneck when (at.Y + 1) * 44 % 1 < .12f: return fabrics.Top.Fold;
            case TopKind.Shirt when _top.Tie != null && (x + 300) % 2.8f < .3f: return fabrics.Pinstripe;
        }
        if (_top.Print == PrintKind.Check) return fabrics.TopChecks[ClothPrint.Threads(x, y)];
        return ClothPrint.Shows(_top.Print, x, y, _top.Kind == TopKind.Shirt) ? fabrics.TopTrim : fabrics.Top;
    }

    /// <summary>How high the crossed cloth reaches, so far round from the middle of the front; beyond that it runs on under the other side.</summary>
    static float Neckline(Costume wear, float aside)
    {
        var nape = wear.HasHighNape ? .89f : .855f;
        return nape - (nape - .63f) * MathF.Exp(-10 * aside);
    }

    /// <summary>A border runs from the nape down both sides, and the right one lies over the left one.</summary>
    void Crossed()
    {
        foreach (var side in new[] { 1, -1 })
        {
            var (end, off) = side < 0 ? (-.062f, 1.7f) : (.006f, .9f);
            clay.Sheet(mark => mark.Y is > .1f and < .9f ? fabrics.TopTrim : fabrics.TopTrim.Fold, (u, v) =>
            {
                // where a shoulder runs out into the neck it turns slowly, or it would ruffle
                var (at, way, front) = (Border(u).Origin, Vector3.Zero, Vector3.Zero);
                for (var near = -.12f; near < .13f; near += .04f)
                    (way, front) = (way + Border(u + near + .01f).Origin - Border(u + near - .01f).Origin, front + Border(u + near).Front);
                return at + Vector3.Cross(front, way).Unit() * (4.4f * (v - .5f)) + front.Unit() * (.5f * MathF.Sin(v * MathF.PI));
            }, .5f, null, 120, 10);

            Place Border(float u)
            {
                var aside = end + (.5f - end) * u * u;
                return _cloth.Spot(Neckline(wear, aside), .25f + side * aside, off + 1.2f * Vectors.Step(.06f, .18f, aside));
            }
        }
    }

    /// <summary>A broad sash with a cord.</summary>
    void Sash()
    {
        clay.Belt(body, at => at.Z < .6f ? fabrics.Seam.Fold : fabrics.Seam, .33f, .105f, 2.5f);
        clay.Belt(body, _ => fabrics.TopTrim, .33f, .02f, 3.2f);
        clay.Ball(fabrics.Metal, body.Spot(.33f, .25f, 4), 1.7f, 1.7f, .9f);
    }

    /// <summary>A ring of cloth round the neck.</summary>
    void Rim(Stuff stuff, float t, float thick) => clay.Tube(stuff, body.Chest.Up, [.. Enumerable.Range(0, 25).Select(i =>
        new Ring(body.On(t - .03f * MathF.Sin(i / 24f * MathF.Tau), i / 24f, .8f), thick))], null, 0, 72, 16);

    /// <summary>Ribbed, and folded over.</summary>
    void Band() => clay.Tube(at => at.X * 44 % 1 < .26f ? fabrics.TopTrim.Fold : fabrics.TopTrim, body.Chest.Up, [.. Enumerable.Range(0, 25).Select(i =>
        new Ring(body.On(.845f - .035f * MathF.Sin(i / 24f * MathF.Tau), i / 24f, 1), 1.1f, 1.9f, 1.7f, 2.4f))], null, 0, 120, 20);

    /// <summary>Turned down, with two points in front, which lie straight over the hollow of the throat.</summary>
    void Collar(Stuff stuff)
    {
        const float leaf = .15f;
        foreach (var side in new[] { -1, 1 })
        {
            var (tip, end) = (_cloth.On(.72f, .25f + side * .045f, 1.3f), Round(1, leaf));
            clay.Sheet(_ => stuff, (u, v) =>
            {
                var point = MathF.Max(0, 1 - v / leaf);
                var flat = Vector3.Lerp(Round(0, v), Vector3.Lerp(end, tip, point), u) + body.Chest.Front * (.6f * MathF.Sin(u * MathF.PI));
                return Vector3.Lerp(Round(u, v), flat, Vectors.Step(0, .3f, point));
            }, .2f, null, 16, 60);

            // from the middle of the front to the back
            Vector3 Round(float u, float v) => body.On(.9f - .045f * u, .25f + side * (.008f + .492f * v), .8f + 1.4f * Vectors.Step(0, .5f, u));
        }
    }

    /// <summary>Broad over the back, and pointed where it meets in front.</summary>
    void Sailor() => clay.Sheet(at => at.Z is > 1.2f and < 2 ? fabrics.Top : fabrics.TopTrim, (u, v) =>
    {
        var turn = .25f + .497f * (v * 2 - 1);
        var front = MathF.Abs(v * 2 - 1);
        return _cloth.On(.85f - .17f * MathF.Pow(front, 4) - u * (.2f - .1f * front), turn + .5f, .7f + u * .5f);
    }, .4f, null, 16, 100);

    void Hood(Stuff stuff)
    {
        clay.Sheet(at => at.X < .3f ? fabrics.TopTrim : stuff, (u, v) =>
        {
            // open at the throat, it rolls over round the neck and lies on the shoulders, thicker towards the back
            var (back, roll) = ((1 - MathF.Cos(v * MathF.Tau)) / 2, MathF.Sin(u * MathF.PI));
            return body.On(.79f + .08f * MathF.Sqrt(back) - (.1f + .01f * back) * u + .02f * roll, .25f + v,
                1.2f + (.6f + _vest) * u + (2.8f + 2 * back) * roll);
        }, .3f, null, 48, 80);
        foreach (var side in new[] { -1, 1 })
            clay.Tube(fabrics.TopTrim, body.Chest.Front, [.. Enumerable.Range(0, 7).Select(i =>
                new Ring(body.On(.725f - i * .023f, .25f + side * (.045f - .002f * i), 2.6f), .42f))], null, 0, 24, 10);
    }

    void Tie(Stuff stuff)
    {
        var way = Enumerable.Range(0, 25).Select(i => _cloth.Spot(.79f - i / 24f * .385f, .25f, .7f)).ToArray();
        clay.Sheet(at => at.X * 9 % 1 < .2f ? stuff.Fold : stuff, (u, v) =>
        {
            var wide = u < .88f ? 1.5f + 2.3f * u : 3.5f * (1 - u) / .12f;
            return way[(int)(u * 24)].At((v - .5f) * -2 * wide, 0, .4f * MathF.Cos((v - .5f) * 3));
        }, .4f, null, 24, 8);
        clay.Ball(stuff, _cloth.Spot(.795f, .25f, .8f), 2, 2.1f, 1.4f);
    }

    void Bow(Stuff stuff)
    {
        // over the points of a collar
        var knot = _cloth.Spot(.75f, .25f, _top.Kind == TopKind.Shirt ? 2.8f : 1.2f);
        foreach (var side in new[] { -1, 1 })
        {
            // each loop is gathered at the knot, and round at its end
            clay.Sheet(at => MathF.Abs(at.Y - .5f) < .08f * (.7f - at.X) ? stuff.Fold : stuff, (u, v) => knot.At(
                side * 8 * (u - .12f * MathF.Pow(2 * v - 1, 2) * u),
                (v - .5f) * side * -(2.4f + 5.8f * MathF.Sin(u * 2.5f)), 1.8f * MathF.Sin(u * 3.1f) + .7f * MathF.Sin(v * 12)), .5f, null, 20, 24);
            clay.Leaf(Place.Along(knot.Origin, knot.Way(side * .35f, -1, .1f), knot.Front), _ => stuff, 11, 2, side * .6f);
        }
        clay.Ball(stuff, knot, 1.7f, 1.9f, 1.5f);
    }
}
