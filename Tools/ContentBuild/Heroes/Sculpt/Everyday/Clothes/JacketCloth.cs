using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A jacket or coat that is worn open.</summary>
sealed class JacketCloth(Sculpture clay, StatueBody body, Costume wear, Jacket jacket, Fabrics fabrics, Vector3 wind)
{
    const float Gap = .085f;

    bool IsRibbed => jacket.Kind == JacketKind.Rib || jacket.Has(JacketDetail.Ribbed);

    /// <returns>what lies on the trunk now</returns>
    public Drape Add()
    {
        // over a skirt it ends where that begins to spread
        var isLong = jacket.Hem > 600;
        var hem = wear.Skirted && !isLong || jacket.Hem < 360 ? .3f : jacket.Hem < 430 ? .25f : .2f;
        var neck = jacket.Kind == JacketKind.Vest ? .785f : .835f;
        var cloth = new Drape(body, hem, neck, wear.Skirted ? 2.9f : 2.4f, IsRibbed ? DrapeFit.Gathered : DrapeFit.Free)
        {
            Gap = Gap, Tails = isLong ? ((jacket.Hem - 420) / 6.8f, wear.Skirted ? 19 : 9, wind) : default,
        };
        cloth.Add(clay, Look, fabrics.Lining);
        if (IsRibbed) cloth.Hem(clay, at => at.Y * 90 % 1 < .3f ? fabrics.JacketTrim.Fold : fabrics.JacketTrim, 4.6f);
        else cloth.Hem(clay, _ => fabrics.JacketEdge, jacket.Kind == JacketKind.Shawl ? 3 : 1.1f);
        if (jacket.Has(JacketDetail.Keys)) cloth.Front(clay, at => Key(at.X, at.Y), 4, 0, 0);
        else cloth.Front(clay, _ => jacket.Kind == JacketKind.Shawl ? fabrics.JacketTrim : fabrics.JacketEdge, jacket.Kind == JacketKind.Shawl ? 4 : 1.1f,
            IsRibbed ? 1 : 0, jacket.Kind == JacketKind.Stand ? 4 : 0);
        if (jacket.Kind == JacketKind.Rib) Band();
        else if (jacket.Kind == JacketKind.Lapel) Lapels(cloth);
        else if (jacket.Kind == JacketKind.Stand) Collar(cloth, .7f, .07f);
        else if (jacket.Kind != JacketKind.Vest) Shawl();
        if (jacket.Has(JacketDetail.Pockets)) Pockets(cloth, hem);
        return cloth;
    }

    Stuff Look(Vector3 at)
    {
        if (at.X > .62f && jacket.Yoke != null) return fabrics.Yoke;
        // seams run down from the arms, and stitches along all borders
        return MathF.Abs(MathF.Abs(at.Y - .25f) - .19f) < .0035f && at.X < .62f ? fabrics.Jacket.Fold
            : Stitches.Row(at.X * 62 + at.Y * 82, at.Z - 2.3f) ? fabrics.JacketThread : OnChest((.25f - at.Y) * 82 - 13, (at.X - .6f) * 62);
    }

    /// <summary>What is turned down has a border, and stitches along that.</summary>
    /// <param name="down">how long and how wide it is, in centimetres</param>
    Stuff Bordered(Vector3 at, float down, float across) => at.Z < .5f ? fabrics.JacketEdge
        : Stitches.Row(at.X * down + at.Y * across, at.Z - 1.35f) ? fabrics.JacketThread : fabrics.Jacket;

    /// <summary>A pocket with a pointed flap.</summary>
    Stuff OnChest(float x, float y)
    {
        var aside = MathF.Abs(x);
        if (aside > 3.6f || y is > 3.4f or < -5 || jacket.Cloth == Cloth.Knit) return fabrics.Jacket;
        var flap = y - .9f + (3.6f - aside) * .35f;
        return aside > 3.4f || y is > 3.2f or < -4.8f || MathF.Abs(flap) < .12f ? fabrics.Jacket.Crease
            : Stitches.Row(x, flap - .7f) || Stitches.Row(y, aside - 2.8f) ? fabrics.JacketThread : fabrics.Jacket;
    }

    /// <summary>Those of a piano, which runs round the neck and down both borders.</summary>
    Stuff Key(float along, float across)
    {
        const int keys = 21;
        var border = MathF.Round(along * keys);
        var off = MathF.Abs(along * keys - border);
        return across > .4f && off < .3f && (int)border % 7 is not (0 or 3) ? fabrics.Ebony : off < .05f ? fabrics.Ivory.Fold : fabrics.Ivory;
    }

    /// <summary>Each with a flap.</summary>
    void Pockets(Drape cloth, float hem)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // seen from the side it would be a scribble along the border
            if (cloth.Spot(hem + .09f, .25f + side * (Gap + .11f)).Front.Z < .62f) continue;
            clay.Sheet(at => at.Z is > .5f and < .8f ? fabrics.Jacket.Fold : fabrics.Jacket, (u, v) =>
            {
                var (turn, off) = (.25f + side * (Gap + .035f + .075f * (side > 0 ? v : 1 - v)), .3f + .1f * u);
                return cloth.Tails.Length > 0 ? cloth.Below(6 + 3 * u - .7f * v, turn, off) : cloth.On(hem + .115f - .05f * u + .012f * v, turn, off);
            }, .3f, null, 8, 16);
        }
    }

    /// <summary>Ribbed, and stands round the neck from one border of the front to the other.</summary>
    void Band()
    {
        clay.Tube(Rib, Vector3.UnitY, [.. Enumerable.Range(0, 25).Select(i =>
        {
            var (turn, front) = (.25f + Gap * .9f + (1 - 1.8f * Gap) * i / 24f, MathF.Pow(MathF.Abs(i / 12f - 1), 4));
            return new Ring(body.On(.865f - .035f * front, turn, 2.9f), 1.1f, 2.3f, 2.3f, 2.6f);
        })], null, 0, 120, 28);

        Stuff Rib(Vector3 at) => (at.X * 44 + .1f) % 1 < .3f ? fabrics.JacketTrim.Fold : fabrics.JacketTrim;
    }

    /// <summary>They lie flat on the chest below a notch, and the collar runs on from there round the neck.</summary>
    void Lapels(Drape cloth)
    {
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(at => Bordered(at, 20, 6), (u, v) =>
            {
                var across = side > 0 ? v : 1 - v;
                return cloth.On(.78f - .29f * u + .05f * across * (1 - u), .25f + side * (Gap - .006f + .095f * across * (1 - u)), .9f + .4f * across);
            }, .5f, fabrics.Lining, 40, 16);
        Collar(cloth, 1.2f, .05f);
    }

    /// <summary>It is turned down, and lies straight over the hollow between neck and shoulder, out of which the jacket would show.</summary>
    /// <param name="apart">its ends, as a share of the gap</param>
    /// <param name="point">how much further down they reach than the rest</param>
    void Collar(Drape cloth, float apart, float point) =>
        clay.Sheet(at => Bordered(at, 5, 50), (u, v) =>
        {
            var turn = .25f + Gap * apart + (1 - 2 * apart * Gap) * v;
            var front = MathF.Pow(MathF.Abs(v * 2 - 1), 5);
            var edge = cloth.On(.815f - point * front, turn, 1.8f);
            var away = (edge - cloth.On(.815f - point * front, turn)).Unit() + body.Chest.Up;
            return Vector3.Lerp(body.On(.875f - .03f * front, turn, 2.2f), edge, u) + away * (.7f * MathF.Sin(u * MathF.PI));
        }, .6f, fabrics.Lining, 20, 90);

    /// <summary>Or a hood that lies on the back.</summary>
    void Shawl()
    {
        var (stuff, high, wide) = jacket.Kind == JacketKind.Hood ? (fabrics.Jacket, .13f, 7f) : (fabrics.JacketTrim, .1f, 3.2f);
        clay.Sheet(jacket.Has(JacketDetail.Keys) ? at => Key(at.Y, at.X) : StatueWear.Trimmed(stuff, fabrics.JacketEdge, .5f), (u, v) =>
        {
            var turn = .25f + Gap * 1.3f + (1 - 2.6f * Gap) * v;
            var front = MathF.Pow(MathF.Abs(v * 2 - 1), 4);
            return body.On(.87f - u * high * (.45f + .9f * front) - .04f * front, turn, 2.2f + wide * u * (1 - .3f * front) + .9f * front);
        }, .6f, fabrics.Lining, 20, 90);
    }
}
