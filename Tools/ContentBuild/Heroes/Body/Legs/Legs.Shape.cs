namespace Pelso.ContentBuild.Heroes;

sealed partial class Legs
{
    /// <summary>Half the width of a leg at the knee.</summary>
    public static float Knee(Ribbon leg) => SKPoint.Distance(leg.Point(.5f, -1), leg.Point(.5f, 1)) / 2;

    /// <summary>How full calves are beside those of heroes in their suits.</summary>
    public float Calves { get; init; } = 1;

    /// <summary>Skin, or cloth that follows it.</summary>
    public Ribbon Close(int side, float ease = 0) => Limb(side, ease, 0, 48, 40, 26, 32 * Calves, 26.5f * Calves, 15.5f, 13);

    public Ribbon Loose(int side, float ease) => Limb(side, ease, 0, 43, 38, 33, 31, 30, 27, 25);

    /// <summary>Three outlines, slim, straight and wide, and how they end.</summary>
    /// <param name="tucked">into boots, over which the cloth bulges</param>
    public Ribbon Cut(int side, BottomKind cut, bool tucked = false) => cut switch
    {
        _ when tucked => Limb(side, 2, 1.6f, 56, 51, 43, 42, 38, 22, 16),
        BottomKind.Slim => Limb(side, 1, 1.4f, 54, 45, 34, 36, 33, 22, 17),
        BottomKind.Cargo => Limb(side, 2, 2.4f, 57, 51, 41, 44, 42, 36, 33),
        BottomKind.Joggers => Limb(side, 2, 2.2f, 57, 51, 41, 42.5f, 37, 28.5f, 20),
        BottomKind.Overall => Limb(side, 2, 2, 53, 46, 38, 39.5f, 36, 31.5f, 32.5f),
        _ => Limb(side, 2, 1.2f, 54, 46, 37, 38, 35.5f, 32, 32),
    };

    /// <summary>How far cloth that is too long for the leg stands out where it breaks over the shoe, and to which side.</summary>
    public static (float Out, int Side) Break(float t)
    {
        const float from = .8334f, fold = .0556f;
        var at = (t - from) / fold;
        return at <= 0 ? (0, 1) : (MathF.Abs(MathF.Sin(at * MathF.PI)) * (1 + .3f * at), (int)at % 2 == 0 ? 1 : -1);
    }

    /// <summary>How far cloth stands out on the outside, where the kneecap holds it, and on the inside, where it bags behind the knee.</summary>
    static (float Outer, float Inner) Slack(float t)
    {
        return (2.4f * Bag(.4f, .486f, .55f) + 1.2f * Bag(.62f, .76f, .8f), 2.8f * Bag(.505f, .545f, .66f));

        float Bag(float from, float most, float to) =>
            MathF.Sin(Math.Clamp(t < most ? (t - from) / (most - from) : (to - t) / (to - most), 0, 1) * MathF.PI / 2);
    }

    /// <param name="below">half widths from the upper thigh down, for a leg of the middle size</param>
    Ribbon Limb(int side, float ease, float breaks, params float[] below)
    {
        const int places = 36;
        const float thigh = .14f, knee = .5f;
        var (half, build) = (frame.Hip * .5f, frame.Build);
        // on a short leg the same swing would look like lumps
        var swing = MathF.Min(1, build.Height * build.Height);
        var full = below[0] * build.Leg / 42;
        // the thigh is as thick as it will be where it leaves the hip
        var width = Ribbon.Widths([half, MathF.Max(half + 1, half * .35f + full * .65f), full, .. below[1..].Select(w => w * build.Leg / 42)]);
        var plain = new Ribbon(frame.Leg(side), _ => 1);
        var through = Enumerable.Range(0, places + 1).Select(i => (float)i / places)
            .Select(t => plain.Point(t, 0) + new SKPoint((Break(t).Out * Break(t).Side + side * (Slack(t).Outer - Slack(t).Inner) / 2) * breaks
                + side * Bow(t), 0)).ToArray();
        return new(through, t => (Edge(t, 1) + Edge(t, -1)) / 2 + (Break(t).Out + (Slack(t).Outer + Slack(t).Inner) / 2) * breaks);

        // straight against curve: the thigh swings on the outside, and the calf on the inside
        float Bow(float t)
        {
            if (t < thigh) return 0;
            var (from, to, outwards) = t < knee ? (thigh, knee, .8f) : (knee, 1, -.55f);
            return outwards * (Width(t) - Width(from) - (Width(to) - Width(from)) * (t - from) / (to - from)) + (Edge(t, 1) - Edge(t, -1)) / 2;
        }

        // muscles swell higher on the outside than on the inside
        float Edge(float t, int outside)
        {
            const float higher = .035f;
            if (t < thigh) return Width(t);
            var (from, to) = t < knee ? (thigh, knee) : (knee, 1);
            return Width(t + outside * higher * MathF.Sin((t - from) / (to - from) * MathF.PI));
        }

        float Width(float t)
        {
            var straight = Full(thigh) + (Full(1) - Full(thigh)) * (t - thigh) / (1 - thigh);
            return t < thigh ? Full(t) : straight + (Full(t) - straight) * swing;
        }

        float Full(float t) => width(t) * (1 + (build.Thigh - 1) * Swell(t, .27f, .2f) + (build.Calf - 1) * Swell(t, .64f, .14f)) + ease * MathF.Min(1, t * 4);
    }

    static float Swell(float t, float middle, float reach)
    {
        var away = (t - middle) / reach;
        return MathF.Exp(-away * away);
    }
}
