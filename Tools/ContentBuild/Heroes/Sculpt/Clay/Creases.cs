using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A fold in cloth: deepest where a joint pulls at it, and running out to a point.</summary>
/// <param name="From">along a limb, from 0 to 1, and around it</param>
/// <param name="Wide">at its root, as a share of the limb's girth</param>
/// <param name="High">in centimetres; below 0 its shade lies on the other side</param>
readonly record struct Crease(Vector2 From, Vector2 To, float Wide, float High);

/// <summary>How close cloth folds.</summary>
/// <param name="slim">how many times longer than its girth the limb is</param>
sealed class Creases(float slim, params Crease[] folds)
{
    /// <summary>Around: 0 is towards the body, .25 the crook of the elbow.</summary>
    public static readonly Creases Sleeve = new(2.1f,
        new(new(.15f, .98f), new(.36f, .24f), .07f, .8f), new(new(.17f, .9f), new(.34f, .66f), .06f, .6f),
        new(new(.485f, .27f), new(.33f, .02f), .06f, .9f), new(new(.485f, .23f), new(.35f, .5f), .07f, -1),
        new(new(.52f, .27f), new(.68f, .03f), .06f, -.8f), new(new(.52f, .23f), new(.66f, .49f), .07f, .9f));

    /// <summary>Around: 0 is the inner side, .25 the front.</summary>
    public static readonly Creases Trousers = new(1.85f,
        new(new(.1f, .1f), new(.31f, .42f), .07f, 1.4f), new(new(.15f, .03f), new(.42f, .25f), .075f, 1.3f),
        new(new(.49f, .95f), new(.38f, .22f), .07f, -1.3f), new(new(.49f, .58f), new(.4f, .32f), .06f, -1.2f),
        new(new(.525f, .93f), new(.66f, .2f), .07f, 1.3f), new(new(.525f, .58f), new(.7f, .3f), .07f, -1.4f),
        new(new(.93f, .62f), new(.8f, .28f), .07f, -1), new(new(.95f, .92f), new(.84f, .2f), .06f, 1),
        // whoever leaps or kneels shows them from behind and from outside
        new(new(.1f, .62f), new(.33f, .84f), .085f, -1.3f), new(new(.13f, .52f), new(.4f, .66f), .08f, -1.2f),
        new(new(.09f, .98f), new(.3f, .72f), .08f, 1.2f), new(new(.47f, .78f), new(.3f, .93f), .07f, 1.1f));

    /// <summary>Around: 0 is the right, .25 the front. They run from the armpits and from the belt.</summary>
    public static readonly Creases Trunk = new(.8f,
        new(new(.65f, .07f), new(.46f, .2f), .034f, .7f), new(new(.65f, .43f), new(.44f, .3f), .036f, .8f),
        new(new(.32f, .41f), new(.48f, .34f), .03f, .8f), new(new(.32f, .08f), new(.45f, .16f), .03f, .7f));

    /// <summary>How far cloth stands off at a place.</summary>
    public float High(float along, float around)
    {
        var sum = 0f;
        foreach (var fold in folds)
            if (Across(fold, along, around) is { } at)
                sum += MathF.Abs(fold.High) * MathF.Sqrt(at.Left) * (Bump(at.Off, -.55f, .75f) - .7f * Bump(at.Off, .5f, .5f));
        return sum;
    }

    /// <summary>Cloth whose folds are drawn, for light alone hardly shows them.</summary>
    public Func<Vector3, Stuff> Drawn(Func<Vector3, Stuff> look, Func<float, float>? turn = null) => at =>
        At(at.X, turn?.Invoke(at.Y) ?? at.Y) switch { Fold.Valley => look(at).Fold, Fold.Ridge => look(at).Ridge, _ => look(at) };

    enum Fold { None, Ridge, Valley }

    Fold At(float along, float around)
    {
        var at = Fold.None;
        foreach (var fold in folds)
            if (Across(fold, along, around) is { Off: > -.6f and < 1 } place)
            {
                if (place.Off > 0) return Fold.Valley;
                at = Fold.Ridge;
            }
        return at;
    }

    static float Bump(float x, float at, float wide) => MathF.Exp(-(x - at) * (x - at) / (wide * wide));

    /// <summary>How far off a fold's edge a place is, in widths of the fold there, and how much of the fold is left from there on.</summary>
    (float Off, float Left)? Across(Crease fold, float along, float around)
    {
        var (way, at) = (Way(fold.To.X, fold.To.Y), Way(along, around));
        var share = Vector2.Dot(at, way) / way.LengthSquared();
        if (share is <= 0 or >= 1) return null;
        var (length, sag) = (way.Length(), .12f);
        var off = (way.X * at.Y - way.Y * at.X) / length;
        // most places are far from most folds
        if (MathF.Abs(off) > fold.Wide * 3 + sag * length) return null;
        // it sags between its ends
        off -= sag * length * MathF.Sin(share * MathF.PI) * MathF.Sign(fold.High);
        // both ends run out to a point
        var wide = fold.Wide * (1 - share) * 1.25f * Vectors.Step(0, .55f, share);
        return MathF.Abs(off) > wide * 3 ? null : (off * MathF.Sign(fold.High) / wide, (1 - share) * Vectors.Step(0, .4f, share));

        Vector2 Way(float along, float around)
        {
            var turn = around - fold.From.Y;
            return new((along - fold.From.X) * slim, turn - MathF.Round(turn));
        }
    }
}
