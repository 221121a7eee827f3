using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Pieces of suits, fitted on a body.</summary>
static partial class StatueWear
{
    public static Func<Vector3, Stuff> Trimmed(Stuff stuff, Stuff trim, float wide = .9f) => at => at.Z < wide ? trim : stuff;

    /// <summary>Two wings that stand up from the chest round the neck.</summary>
    /// <param name="sides">-1 or 1 has only that wing</param>
    public static void Collar(this Sculpture clay, Place chest, Func<Vector3, Stuff> look, float high, float wide = 1, Stuff? lining = null, int sides = 0)
    {
        foreach (var side in sides == 0 ? [-1, 1] : new[] { sides })
            clay.Sheet(look, (u, v) =>
            {
                var foot = Curve3(v, new(4.6f, 5, 12.2f), new(8.2f, 11.5f, 9.6f), new(9.4f, 16.6f, 2), new(7, 18.4f, -6.5f), new(1, 18.6f, -9));
                var top = Curve3(v, new(9.6f, 6.5f, 13), new(16.5f * wide, 13 + high * .62f, 11), new(15f * wide, 17 + high, 1),
                    new(9.5f * wide, 18 + high * .8f, -11), new(1, 18 + high * .72f, -13));
                var at = Vector3.Lerp(foot, top, u) + new Vector3(0, 0, -1.2f * MathF.Sin(u * MathF.PI));
                return chest.At(at.X * side, at.Y, at.Z);
            }, .7f, lining, 24, 48);
    }

    static Vector3 Curve3(float t, params Vector3[] points)
    {
        var at = Math.Clamp(t, 0, 1) * (points.Length - 1);
        var i = Math.Min((int)at, points.Length - 2);
        var f = at - i;
        return Vector3.Lerp(points[i], points[i + 1], f * .5f + .5f * f * f * (3 - 2 * f));
    }

    /// <summary>A sailor's collar: broad over the back, and pointed where it meets in front.</summary>
    public static void Sailor(this Sculpture clay, StatueBody body, Stuff stuff, Stuff trim, float deep = .16f) =>
        clay.Sheet(at => at.Z is > 1 and < 1.7f or < .4f ? trim : stuff, (u, v) =>
        {
            var turn = .25f + .47f * (v * 2 - 1);
            var front = MathF.Abs(v * 2 - 1);
            return body.On(.83f - u * (deep - .05f * front), turn + .5f, .6f + u * 1.6f);
        }, .4f, null, 16, 100);

    /// <summary>A plate that lies on something round; its place has the middle of that as origin, and up is where the plate is.</summary>
    /// <param name="across">half of what it covers, in degrees</param>
    /// <param name="isRound">without corners</param>
    public static void Shell(this Sculpture clay, Place place, Func<Vector3, Stuff> look, float wide, float high, float deep, float across = 70,
        float along = 70, float thick = .9f, bool isRound = false) =>
        clay.Sheet(look, (u, v) =>
        {
            var (x, z) = (v * 2 - 1, u * 2 - 1);
            if (isRound) (x, z) = (x * MathF.Sqrt(1 - z * z / 2), z * MathF.Sqrt(1 - x * x / 2));
            (x, z) = (x * across * MathF.PI / 180, z * along * MathF.PI / 180);
            return place.At(MathF.Sin(x) * wide * (.75f + .25f * MathF.Cos(z)), MathF.Cos(x) * MathF.Cos(z) * high, MathF.Sin(z) * deep);
        }, thick, null, 28, 28);

    /// <summary>Cloth or leather round the trunk.</summary>
    /// <param name="t">where its middle is on the trunk; high is a share of that too</param>
    public static void Belt(this Sculpture clay, StatueBody body, Func<Vector3, Stuff> look, float t, float high, float off, float tilt = 0, int folds = 0) =>
        clay.Sheet(look, (u, v) =>
        {
            // its edges lie on the cloth
            var middle = MathF.Max(0, MathF.Sin(u * MathF.PI));
            return body.On(t + (u - .5f) * high + tilt * MathF.Cos(v * MathF.Tau), v - .25f, off * (.3f + .7f * MathF.Sqrt(middle)) + .4f * middle
                + (folds > 0 ? .35f * MathF.Sin(u * folds * MathF.Tau + MathF.Sin(v * 40)) : 0));
        }, .6f, null, 16, 120);

    /// <summary>A cord that crosses itself.</summary>
    /// <param name="turn">where it is around the trunk</param>
    public static void Laces(this Sculpture clay, StatueBody body, Stuff stuff, float from, float to, float turn, int count = 5, float wide = .075f)
    {
        for (var i = 0; i < count; i++)
            foreach (var side in new[] { -1, 1 })
                clay.Tube(stuff, body.Chest.Front, [.. Enumerable.Range(0, 5).Select(k =>
                    new Ring(body.On(from + (i + k / 4f) * (to - from) / count, turn + side * (k / 4f - .5f) * wide, .5f), .36f))], null, 0, 12, 10);
    }

    /// <summary>Cloth that hangs from the trunk, in folds that widen downwards.</summary>
    /// <param name="from">around: 0 right, .25 front, .5 left, .75 back</param>
    /// <param name="hem">its length by place across, from 0 to 1</param>
    /// <param name="rolls">how high its folds rise where it flies out flat, in centimetres</param>
    public static void Skirt(this Sculpture clay, StatueBody body, Func<Vector3, Stuff> look, float t, float from, float to, Func<float, float> hem,
        float flare, Vector3 wind, int folds, float off = 1, Stuff? lining = null, float rolls = 0) =>
        clay.As(FigurePart.Loose, () =>
        {
            var skirt = clay.Sheet(look, (u, v) =>
            {
                var (turn, length) = (from + (to - from) * v, hem(v));
                var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
                // folds are round on the outside and sharp within
                var wave = 1.6f * MathF.Abs(MathF.Sin(Folded(v, folds) * MathF.PI + .5f * u)) - 1;
                // what flies out flat falls from the belt first
                var reach = flare * (rolls > 0 ? MathF.Pow(u, 1.5f) : u) + wave * (.1f + 3.4f * u) * MathF.Min(1, length / 30);
                // it lies on the hips before it falls
                var lies = MathF.Min(length * u, 15);
                return body.On(t - lies * .0111f, turn, off + lies * .16f) + body.Hips.Way(cos * reach, 0, sin * reach) - Vector3.UnitY * (length * u - lies)
                    + wind * (u * u * (1 + .25f * wave)) + Vector3.UnitY * (rolls * u * (wave + 1.3f * MathF.Sin(u * 9 + v * 7)));
            }, .5f, lining, 44, 110);
            // light on each fold of a whole one would break it into patches
            if (to - from > .99f) skirt.Calm(111, 2, 9);
        });

    /// <summary>How many folds of a skirt there are up to a place across it, from 0 to 1: no two are as wide.</summary>
    public static float Folded(float across, int folds) => folds * (across + .03f * MathF.Sin(across * 2 * MathF.Tau + 1));

    /// <summary>How far a place on a skirt is from the depth of the nearest fold, from -.5 to .5.</summary>
    public static float Pleat(Vector3 at, int folds)
    {
        var fold = Folded(at.Y, folds) + .16f * at.X;
        return fold - MathF.Round(fold);
    }

    /// <summary>Waves like scales are woven into cloth: each is two arcs, and hides half of those above it.</summary>
    /// <param name="at">across and down the cloth, in centimetres</param>
    /// <param name="reach">of a wave</param>
    /// <param name="line">how thick its arcs are, beside it</param>
    public static bool IsWave(Vector2 at, float reach, float line)
    {
        for (var row = (int)((at.Y + reach) / (reach / 2)); row * reach / 2 > at.Y - reach; row--)
        {
            var shift = row % 2 * reach;
            var middle = new Vector2(MathF.Round((at.X - shift) / (2 * reach)) * 2 * reach + shift, row * reach / 2);
            if (Vector2.Distance(at, middle) is var far && far < reach) return far / reach % .5f > .5f - line;
        }
        return false;
    }

    /// <summary>Stars with four points are woven into cloth, each row between those of the next.</summary>
    /// <param name="across">in stars, as down is</param>
    /// <param name="size">beside their distance</param>
    public static bool IsStar(float across, float down, float size) =>
        MathF.Sqrt(MathF.Abs(down % 1 - .5f)) + MathF.Sqrt(MathF.Abs((across + (int)down % 2 * .5f) % 1 - .5f)) < size;

    /// <summary>The same of diamonds.</summary>
    public static bool IsDiamond(float across, float down, float size) =>
        MathF.Abs(down % 1 - .5f) + MathF.Abs((across + (int)down % 2 * .5f) % 1 - .5f) < size;

    /// <summary>A wide sleeve, or a part of one.</summary>
    /// <param name="arm">runs upwards along the arm</param>
    /// <param name="wide">how far it stands off the middle of the arm, from 0 to 1 along it</param>
    /// <param name="deep">of its folds</param>
    /// <param name="group">that of an arm which grows out of it</param>
    public static void Sleeve(this Sculpture clay, Place arm, Func<Vector3, Stuff> look, float length, Func<float, float> wide, int folds, float deep,
        float sag = 0, Stuff? lining = null, int group = 0) => clay.Sheet(look, (u, v) =>
        {
            // its seam is behind
            var (sin, cos) = MathF.SinCos((.75f - v) * MathF.Tau);
            var reach = wide(u) + deep * (.3f + .7f * u) * (MathF.Abs(MathF.Sin(v * MathF.PI * folds + .6f * u)) - .5f
                + .25f * MathF.Sin(v * MathF.Tau * folds * 1.5f + 2));
            return arm.At(cos * reach, length * u, sin * reach) - Vector3.UnitY * (sag * MathF.Sin(u * MathF.PI / 2));
        }, .4f, lining, 40, 110, group).Calm(111, 3, 9);

    /// <summary>Cloth that is drawn together at both ends of a puffed sleeve: folds run from there to a point.</summary>
    /// <param name="end">where its border begins, from 0 to 1 along it</param>
    public static Stuff Gathered(Stuff stuff, Vector3 at, float end, int folds = 9)
    {
        var fold = at.Y * folds;
        var far = MathF.Min(at.X, end - at.X) / ((int)fold % 2 == 0 ? .42f : .28f);
        return MathF.Abs(fold % 1 - .5f) < .13f * (1 - far) ? stuff.Fold : stuff;
    }

    /// <summary>The same of cloth with a pattern, part of which each fold hides.</summary>
    public static Stuff Gathered(Func<Vector3, Stuff> woven, Vector3 at, float end, int folds = 9)
    {
        var fold = at.Y * folds;
        var off = fold % 1 - .5f;
        var deep = MathF.Max(0, 1 - MathF.Min(at.X, end - at.X) / ((int)fold % 2 == 0 ? .42f : .28f));
        return Gathered(woven(at with { Y = at.Y + Hidden(off, deep) / folds }), at, end, folds);
    }

    /// <summary>The same place on the cloth of a skirt, part of whose pattern each fold hides.</summary>
    public static Vector3 Pleated(Vector3 at, int folds) => at with { Y = at.Y + Hidden(Pleat(at, folds), at.X) / folds };

    /// <param name="off">how far from the depth of a fold, which are 1 from each other</param>
    static float Hidden(float off, float deep) => .34f * deep * MathF.Sign(off) * MathF.Exp(-6 * MathF.Abs(off));

    /// <summary>One of a bow, full and round; it runs upwards from the knot.</summary>
    public static void Loop(this Sculpture clay, Place knot, Stuff stuff, Stuff trim, Stuff inside, float size = 1) =>
        clay.Sheet(at => at.Z < .6f ? trim : at.X < .62f && MathF.Abs(at.Y - .5f) < .2f * (1 - at.X / .62f) ? inside : stuff, (u, v) =>
        {
            var wide = u < .6f ? 1.2f + 4.4f * Vectors.Step(0, .6f, u) : 5.6f * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((u - .6f) / .4f, 2)));
            return knot.At((v * 2 - 1) * wide * size, 12.5f * u * size, (1 + 3 * MathF.Sin(u * MathF.PI) * MathF.Cos((v - .5f) * MathF.PI)) * size);
        }, .3f, inside, 32, 32);

    /// <summary>Where a glove begins, at the wrist.</summary>
    public static void Frill(this Sculpture clay, (Vector3 Elbow, Vector3 Wrist) arm, Stuff stuff, Stuff trim, float wide, float deep = .15f)
    {
        var way = (arm.Wrist - arm.Elbow).Unit();
        clay.Sleeve(Place.Along(arm.Wrist - way * 2.3f, way, Vector3.UnitZ), at => at.X < .2f ? trim : stuff, 3.6f, u => wide + .9f * u, 7, deep);
    }

    /// <summary>Lace that falls from the wrist towards the elbow, with a line of colour above its border.</summary>
    /// <param name="wide">half of it at the border</param>
    /// <param name="from">where on the lower arm it begins; 1 is the wrist</param>
    public static void Lace(this Sculpture clay, (Vector3 Elbow, Vector3 Wrist) arm, Stuff lace, Stuff line, Stuff border, float wide, float from = .84f)
    {
        const float wrist = 3.5f;
        var fore = arm.Wrist - arm.Elbow;
        clay.Sleeve(Place.Along(arm.Elbow + fore * from, -fore, Vector3.UnitZ), at => at.X > .86f ? border : at.X is > .7f and < .76f ? line
            : Gathered(lace, at, 1), 8, u => wrist + (wide - wrist) * MathF.Sin(u * 1.9f), 8, 1.1f, 0, lace);
    }

    /// <summary>The sleeve puffs out of the lace and closes round the arm, or the lace would stand off it.</summary>
    public static void Undersleeve(this Sculpture clay, (Vector3 Elbow, Vector3 Wrist) arm, Stuff stuff)
    {
        var fore = arm.Wrist - arm.Elbow;
        clay.Sleeve(Place.Along(arm.Elbow + fore * .84f - fore.Unit() * 5, -fore, Vector3.UnitZ), at => Gathered(stuff, at, 1), 7.5f,
            u => 5.4f - 2 * u * u, 8, .4f);
    }

    /// <summary>A ring round a limb.</summary>
    /// <param name="way">along the limb</param>
    public static void Bangle(this Sculpture clay, Stuff stuff, Vector3 at, Vector3 way, float radius, float thick) =>
        clay.Hoop(stuff, Place.Along(at, Vector3.Cross(way, Vector3.UnitZ), way), radius, thick);

    /// <summary>Links of iron, each across the one before it.</summary>
    /// <param name="look">of a place along and round a link; the number of the link is added to the first</param>
    public static void Chain(this Sculpture clay, Func<Vector3, Stuff> look, params Vector3[] through)
    {
        const float link = 6.2f;
        var number = 0;
        Ring[] way = [.. through.Select(static at => new Ring(at, 1))];
        var (last, isAcross) = (through[0], false);
        for (var t = 0f; t < 1; t += .002f)
        {
            var at = Sculpture.Between(way, t).At;
            if (Vector3.Distance(at, last) < link) continue;
            isAcross = !isAcross;
            var place = Place.Along((at + last) / 2, at - last, isAcross ? Vector3.UnitZ : Vector3.UnitX);
            last = at;
            var before = ++number;
            // its ends run into each other
            clay.Tube(mark => look(mark with { X = mark.X + before }), place.Front, [.. Enumerable.Range(0, 15).Select(i => MathF.SinCos(i / 12f * MathF.Tau))
                .Select((turn, i) => new Ring(place.At(turn.Sin * 2.6f, turn.Cos * 4.6f, 0), i is 0 or 14 ? .6f : 1))], null, 0, 32, 12);
        }
    }

    /// <summary>A long strip of cloth in the wind, such as a scarf's end.</summary>
    /// <param name="way">its middle, with half its width</param>
    /// <param name="across">to one of its borders, by place along it</param>
    public static void Band(this Sculpture clay, Func<Vector3, Stuff> look, Ring[] way, Func<float, Vector3> across, int folds = 3, Stuff? lining = null) =>
        clay.As(FigurePart.Loose, () => clay.Sheet(look, (u, v) =>
        {
            var place = Sculpture.Section(way, u, across(u));
            var ring = Sculpture.Between(way, u);
            var (side, fold) = (v * 2 - 1, MathF.Sin(v * folds * MathF.Tau + u * 5) * .12f);
            return place.At(fold * ring.Wide, 0, side * ring.Wide * (1 - .06f * MathF.Cos(v * folds * 2 * MathF.Tau)));
        }, .7f, lining, 60, 40));

    /// <summary>A flame, a leaf or a feather: pointed and bent, with a ridge along its middle.</summary>
    public static void Leaf(this Sculpture clay, Place root, Func<Vector3, Stuff> look, float length, float wide, float bend)
    {
        foreach (var half in new[] { -1, 1 })
            clay.Sheet(look, (u, v) =>
            {
                var reach = wide * MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(.12f + u * .88f, .62f))) + .02f;
                return root.At(v * half * reach + bend * u * u, u * length, .3f * wide * (1 - v) * (1 - u) + bend * .3f * u * u);
            }, 0, null, 28, 6);
    }
}
