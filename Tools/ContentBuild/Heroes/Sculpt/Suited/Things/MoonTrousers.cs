using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// One leg of wide trousers, woven with stars. It lies on the thigh of somebody who sits, goes round the knee, and falls in folds that open towards a
/// border of brocade.
/// </summary>
sealed class MoonTrousers(Vector3 hip, Vector3 knee, Vector3 ankle)
{
    const int Folds = 7;

    /// <summary>Where along it the knee is, and where its border begins.</summary>
    const float Knee = .57f, Border = .78f;

    static readonly Stuff _gilt = Stuff.Of("FFC84A", Finish.Leather);

    /// <summary>The moon does not reach the farther leg.</summary>
    static readonly (Stuff[] Cloth, Stuff Woven, Stuff Border) _near = Brocade("9A5CC0", "F0A8EC", 0), _far = Brocade("7A4AA0", "C078C0", .5f);

    static (Stuff[] Cloth, Stuff Woven, Stuff Border) Brocade(string low, string high, float glow)
    {
        Stuff[] cloth = [.. Stuff.Run(low, high, Finish.Cloth, kind: "wrap").Select(stuff => stuff with { Glow = glow })];
        return (cloth, Stuff.On(cloth[6], "FFC8F0"), Stuff.Of("F0709C", glow: glow));
    }

    /// <summary>To where the knee points.</summary>
    readonly Vector3 _out = ((knee - hip).Unit() + (knee - ankle).Unit()).Unit();

    readonly Ring[] _rings = Rings(hip, knee, ankle);

    /// <summary>So much bent, cloth would run through itself unless its middle went round in a bow.</summary>
    static Ring[] Rings(Vector3 hip, Vector3 knee, Vector3 ankle)
    {
        const float bow = 4.6f;
        var (thigh, shin) = ((knee - hip).Unit(), (ankle - knee).Unit());
        var half = MathF.Acos(Math.Clamp(Vector3.Dot(-thigh, shin), -1, 1)) / 2;
        var (along, off) = (bow / MathF.Tan(half), bow / MathF.Sin(half) - bow);
        var top = knee - (thigh - shin).Unit() * off;
        return
        [
            new(hip - thigh * 8, 9, 8.4f, 11), new(hip, 9, 8, 10), new(Vector3.Lerp(hip, knee - thigh * along, .6f), 8, 7.4f, 8),
            new(knee - thigh * along, 7, 7, 4), new(top, 7, 7.5f, 3), new(knee + shin * along, 7, 7, 3.4f),
            new(Vector3.Lerp(knee + shin * along, ankle, .36f), 9, 8.6f, 7), new(Vector3.Lerp(knee, ankle, .76f), 11.5f, 10, 9),
        ];
    }

    public void Lay(Sculpture clay, bool isNear, Stuff lining) => clay.Sheet(at => Woven(at, isNear ? _near : _far), (u, v) =>
    {
        var fold = 5 * Vectors.Step(Knee - .05f, 1, u) * (MathF.Abs(MathF.Sin(v * MathF.PI * Folds + u)) - .5f);
        // its seam is behind
        var at = Sculpture.On(Sculpture.Between(_rings, u), Sculpture.Section(_rings, u, _out), (1.75f - v) % 1, fold);
        // the seat presses it flat
        return u < .4f ? at with { Y = MathF.Max(at.Y, u * 14 - 9) } : at;
    }, .25f, lining, 120, 120, clay.NewBody()).Calm(121, 6, 4);

    static Stuff Woven(Vector3 at, (Stuff[] Cloth, Stuff Woven, Stuff Border) brocade)
    {
        var pleat = at.Y * Folds + at.X / MathF.PI;
        var off = pleat - MathF.Round(pleat);
        var stuff = at.X is > .96f or > Border - .015f and < Border ? _gilt
            : at.X > Border ? MoonCloth.IsBrocade(at.Y * 14, (at.X - .87f) * 7 + 2.5f) ? _gilt : brocade.Border
            : MoonCloth.IsBrocade(at.Y * 9, at.X * 9 + .4f) ? brocade.Woven : Stuff.Of(brocade.Cloth, 1 - .7f * at.X);
        return at.X > Knee && off > -.03f && off < .5f * (at.X - Knee) ? stuff.Folded(.85f) : stuff;
    }
}
