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
    /// <summary>Each fold is one flat shape that runs out to a point, with a narrow light beside it: on a limb more would look like stains.</summary>
    bool IsCrisp { get; init; }

    /// <summary>
    /// Those of a sleeve, as one sees them: they fan out from the crook of the elbow over the side that is turned to us.
    /// Around: 0 is the middle of that side, .25 the border with the crook, -.25 that with the elbow.
    /// </summary>
    /// <param name="bend">of the elbow: 0 is straight, 1 a right angle</param>
    /// <param name="armpit">1 on the side of the crook, -1 on that of the elbow</param>
    public static Creases CloseSleeve(float bend, int armpit) => new(2.1f,
        new(new(.455f, .27f), new(.27f, -.1f), .13f, .6f + .4f * bend), new(new(.485f, .28f), new(.425f, -.17f), .12f, .5f + .5f * bend),
        new(new(.525f, .28f), new(.585f, -.14f), .12f, -.5f - .5f * bend), new(new(.55f, .27f), new(.74f, -.06f), .12f, -.6f - .4f * bend),
        // and where the arm leaves the trunk cloth is pulled aslant
        new(new(.14f, .25f * armpit), new(.34f, -.12f * armpit), .1f, .7f * armpit));

    /// <summary>
    /// Those of a loose one: they run further, and the cloth hangs from the elbow. When that is much bent the inner one ends before its corner,
    /// which it would else cut off.
    /// </summary>
    public static Creases LooseSleeve(float bend, int armpit) => new(2.1f,
        new(new(.4f, .27f), new(.17f, -.1f), .11f, .6f + .5f * bend), new(new(.44f, .28f), new(.33f, -.12f + .1f * bend), .09f, .5f + .5f * bend),
        new(new(.55f, .27f), new(.8f, -.08f), .12f, -.6f - .5f * bend),
        new(new(.1f, .3f * armpit), new(.23f, .03f * armpit), .07f, -.6f * armpit),
        // its length rests on the cuff
        new(new(.86f, -.2f), new(.74f, .02f), .07f, .7f), new(new(.86f, .22f), new(.77f, .04f), .06f, -.7f),
        new(new(.86f, .03f), new(.8f, -.08f), .05f, .6f)) { IsCrisp = true };

    /// <summary>Those of a pale or a patterned sleeve, on which a long one would look like a cut: they stay within the elbow.</summary>
    public static Creases PaleSleeve(float bend) => new(2.1f,
        new(new(.46f, .28f), new(.34f, .05f), .08f, .5f + .4f * bend), new(new(.49f, .28f), new(.44f, .02f), .07f, .4f + .5f * bend),
        new(new(.53f, .28f), new(.63f, .04f), .08f, -.5f - .4f * bend)) { IsCrisp = true };

    /// <summary>Smooth cloth.</summary>
    public static readonly Creases None = new(2.1f);

    /// <summary>What ends above the elbow is only gathered a little by its cuff.</summary>
    /// <param name="end">how far down the arm that is</param>
    public static Creases ShortSleeve(float end) => new(2.1f,
        new(new(end + .01f, .27f), new(end - .11f, .06f), .07f, .5f), new(new(end + .01f, -.2f), new(end - .08f, -.06f), .06f, .5f));

    /// <summary>They run out from the crook of a bent arm to both its sides.</summary>
    public static readonly Creases LongGlove = new(2.1f, new(new(.5f, .3f), new(.58f, .62f), .05f, .8f), new(new(.49f, .3f), new(.43f, .6f), .05f, -.8f),
        new(new(.5f, .2f), new(.58f, -.12f), .05f, -.8f), new(new(.49f, .2f), new(.43f, -.1f), .05f, .8f));

    /// <summary>Those of trousers: two from the groin, and three from the hollow of the knee. Around: 0 is the inner side, .25 the front.</summary>
    /// <param name="hip">how far it is bent: 0 is straight, 1 a right angle;  knee: the same</param>
    public static Creases CloseTrousers(float hip, float knee) => new(1.85f,
        new(new(.1f, .02f), new(.37f, .36f), .12f, .9f + .7f * hip), new(new(.12f, .58f), new(.3f, .34f), .09f, -.7f - .6f * hip),
        new(new(.47f, -.02f), new(.26f, .27f), .09f, -.8f - .7f * knee),
        new(new(.48f, .6f), new(.34f, .38f), .08f, 1.2f * knee), new(new(.53f, .84f), new(.69f, 1.14f), .08f, 1.1f * knee),
        // and two clasp its cap
        new(new(.56f, .05f), new(.53f, .28f), .05f, -.9f * knee), new(new(.45f, .47f), new(.465f, .24f), .05f, -.8f * knee));

    /// <summary>Those of loose ones, which hang from a bent knee in longer folds.</summary>
    public static Creases LooseTrousers(float hip, float knee) => new(1.85f,
        new(new(.1f, .02f), new(.38f, .38f), .12f, .9f * hip + .8f * Vectors.Step(.45f, .9f, MathF.Max(hip, knee))),
        new(new(.12f, .58f), new(.32f, .32f), .09f, -.7f * hip - .7f * Vectors.Step(.45f, .9f, MathF.Max(hip, knee))),
        new(new(.47f, -.02f), new(.22f, .27f), .12f, -.6f - .9f * knee), new(new(.48f, .6f), new(.3f, .34f), .1f, .5f + .7f * knee),
        new(new(.53f, .84f), new(.78f, 1.2f), .1f, 1.1f * knee), new(new(.54f, .66f), new(.8f, .32f), .09f, -1.1f * knee),
        new(new(.5f, .4f), new(.66f, .16f), .07f, .9f * knee),
        // they clasp the cap from both sides
        new(new(.56f, .06f), new(.53f, .27f), .05f, -1.4f * knee), new(new(.45f, .46f), new(.47f, .24f), .05f, -1.3f * knee),
        // where a straight leg pulls at nothing cloth sinks in on the knee, and on the shoe
        new(new(.55f, .64f), new(.51f, .34f), .06f, 1.2f * (1 - knee)), new(new(.5f, -.1f), new(.56f, .16f), .06f, 1.1f * (1 - knee)),
        new(new(.93f, .62f), new(.88f, .3f), .06f, 1.2f), new(new(.89f, -.08f), new(.94f, .2f), .05f, 1.1f));

    /// <summary>One from the groin, and a soft one from the outer side of the hip, around as those of trousers.</summary>
    public static readonly Creases Shorts = new(1.85f, new(new(.07f, .02f), new(.2f, .3f), .09f, .8f),
        new(new(.06f, .56f), new(.3f, .36f), .09f, -.3f));

    /// <summary>Around: 0 is the right, .25 the front. They run from the armpits, and from both hips to the crotch.</summary>
    public static readonly Creases Trunk = new(.8f,
        new(new(.65f, .07f), new(.5f, .16f), .034f, .7f), new(new(.65f, .43f), new(.44f, .3f), .036f, .8f),
        new(new(.2f, .04f), new(.06f, .2f), .03f, -.7f), new(new(.2f, .46f), new(.06f, .3f), .03f, .7f),
        // and a belt gathers cloth above itself
        new(new(.31f, .05f), new(.47f, .17f), .045f, .8f), new(new(.31f, .45f), new(.45f, .34f), .045f, -.8f),
        new(new(.32f, .13f), new(.41f, .19f), .03f, .6f), new(new(.32f, .38f), new(.42f, .3f), .03f, -.6f));

    /// <summary>Those of a close suit whose wearer has turned the chest away from the hips, around as those of a trunk.</summary>
    public static readonly Creases Twisted = new(.8f, new(new(.29f, .02f), new(.52f, .17f), .05f, .9f), new(new(.29f, .11f), new(.41f, .19f), .035f, .7f),
        new(new(.64f, .43f), new(.44f, .31f), .04f, .8f));

    /// <summary>How far cloth stands off at a place.</summary>
    public float High(float along, float around)
    {
        var sum = 0f;
        foreach (var fold in folds)
            if (Across(fold, along, around) is { } at)
                sum += MathF.Abs(fold.High) * at.Left * Profile(at.Off);
        return sum;
    }

    /// <summary>A fold lies over the depth beside it: it rises steeply there, and runs out on its other side.</summary>
    static float Profile(float off) => off > 0 ? -.5f * MathF.Exp(-off * 1.6f) : -off * 1.5f * MathF.Exp(1 + off * 1.5f) - .5f * MathF.Exp(off * 5);

    /// <summary>Cloth in whose folds a pointed shade lies, with a line along its edge, and light on the ridge beside it.</summary>
    public Func<Vector3, Stuff> Drawn(Func<Vector3, Stuff> look, Func<float, float>? turn = null) =>
        Drawn(look, (_, around) => turn?.Invoke(around) ?? around);

    /// <param name="turn">where a place along and around is for the folds</param>
    public Func<Vector3, Stuff> Drawn(Func<Vector3, Stuff> look, Func<float, float, float> turn) => at =>
    {
        var around = turn(at.X, at.Y);
        var (depth, isEdge) = Deep(at.X, around);
        var stuff = Run(look, at, around);
        return isEdge ? stuff.Crease : depth > 0 ? stuff.Folded(depth) : IsRidge(at.X, around) ? stuff.Ridge : stuff;
    };

    /// <summary>What is woven into cloth runs into a fold, and goes on in another place beside it. Borders and seams are too stiff for that.</summary>
    Stuff Run(Func<Vector3, Stuff> look, Vector3 at, float around)
    {
        var (stuff, hidden) = (look(at), Vector2.Zero);
        foreach (var fold in folds)
            if (MathF.Abs(fold.High) > .3f && Across(fold, at.X, around) is { } place)
                hidden += Aside(fold) * (fold.Wide * place.Left * (place.Off > -.05f ? MathF.Exp(-.7f * place.Off) : -MathF.Exp(1.4f * place.Off)));
        if (hidden == Vector2.Zero) return stuff;
        var woven = look(at with { X = at.X + hidden.X / slim, Y = at.Y + hidden.Y });
        return woven.Kind == stuff.Kind ? woven : stuff;
    }

    /// <summary>Off the edge of a fold, towards its shade.</summary>
    Vector2 Aside(Crease fold)
    {
        var way = new Vector2((fold.To.X - fold.From.X) * slim, fold.To.Y - fold.From.Y);
        return new Vector2(-way.Y, way.X) * (MathF.Sign(fold.High) / way.Length());
    }

    bool IsRidge(float along, float around)
    {
        var wide = IsCrisp ? .35f : .9f;
        foreach (var fold in folds)
            if (MathF.Abs(fold.High) > .3f && Across(fold, along, around) is { Off: <= -.05f, Left: > .16f } at && -at.Off < wide * at.Left) return true;
        return false;
    }

    /// <summary>How deep a place lies in a fold, from 0 to 1, and whether it is at the fold's edge.</summary>
    (float Depth, bool IsEdge) Deep(float along, float around)
    {
        const float drawn = 1.4f;
        var (depth, isEdge) = (0f, false);
        foreach (var fold in folds)
        {
            if (MathF.Abs(fold.High) <= .3f || Across(fold, along, around) is not { Off: > -.05f, Left: > .08f } at) continue;
            // one side of it is crisp, and it ends softly
            var share = at.Off / (drawn * at.Left);
            if (share >= 1) continue;
            depth = MathF.Max(depth, (1 - Vectors.Step(IsCrisp ? .8f : .5f, 1, share)) * Vectors.Step(.08f, .4f, at.Left));
            isEdge |= IsCrisp ? share < .12f * Vectors.Step(.1f, .5f, at.Left) : share < .12f && at.Left > .3f;
        }
        return (depth, isEdge);
    }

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
        var wide = fold.Wide * (.6f + .4f * MathF.Sin(share * MathF.PI));
        return MathF.Abs(off) > wide * 3 ? null : (off * MathF.Sign(fold.High) / wide, Vectors.Step(0, .2f, share) * MathF.Pow(1 - share, .8f));

        Vector2 Way(float along, float around)
        {
            var turn = around - fold.From.Y;
            return new((along - fold.From.X) * slim, turn - MathF.Round(turn));
        }
    }
}
