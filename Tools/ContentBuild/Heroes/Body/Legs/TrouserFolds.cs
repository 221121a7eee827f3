namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The shade on trousers, with borders as clear as in hair, and the folds of one stance: long pulls from the hip to the knee on a leg that is stretched,
/// short ones that fan out behind a knee that is bent, and cloth that is piled up on the shoe. No two legs have the same.
/// </summary>
sealed class TrouserFolds(Ribbon leg, int side, Stance.Leg stance)
{
    /// <summary>Across the leg the edge at which a fold is held is at 100, and the folds begin beyond it.</summary>
    const float Edge = 108;

    /// <summary>How far a knee is bent for its folds, from stretched at 0 to closed at 1.</summary>
    readonly float _bent = Math.Clamp((MathF.Abs(stance.Bent) - 12) / 46, 0, 1);

    /// <param name="hem">where on the leg the cloth ends, or rests on the shoe</param>
    /// <param name="rests">whether it lies on a shoe there</param>
    public void Draw(SKCanvas c, Shades tone, float hem = 1, bool rests = true)
    {
        // the back of the knee is where the shin turns to
        var (dark, inwards, hollow) = (tone.Darker(), new LegPlanes(leg, -side), new LegPlanes(leg, stance.Bent > 0 ? side : -side));
        var (thigh, shin) = LegPlanes.Lit(leg, side, stance);
        (LegPlanes Where, string[] Shapes)[] folds = [(inwards, [.. Hip()]), (inwards, [.. Pulls()]), (hollow, [.. Hollow()]),
            (new(leg, -side, hem), rests ? [.. Pile()] : [])];
        thigh.Paint([Lit(16, 40)], Gleam);
        shin.Paint([Lit(60, 84)], Gleam);
        c.Layer(SKBlendMode.Multiply, () =>
        {
            thigh.Paint([Thigh(1)], Shade);
            shin.Paint([Shin(1)], Shade);
            thigh.Paint([Thigh(.4f)], Deepen);
            shin.Paint([Shin(.4f)], Deepen);
            foreach (var (where, shapes) in folds) where.Paint(shapes, shape => c.Fill(shape, dark));
        });
        thigh.BounceOnThigh(c, tone);
        shin.BounceOnShin(c, tone);
        foreach (var (where, shapes) in folds) where.Crease(c, tone.Line, shapes);

        void Gleam(SKPath shape) => c.Soft(shape, tone.Light.Thin(.26f), 4);
        void Deepen(SKPath shape) => c.Fill(shape, dark.Times(dark).Mix(dark, .45f));
        void Shade(SKPath shape)
        {
            c.Soft(shape, dark.Thin(.45f), 7);
            c.Fill(shape, dark);
        }
    }

    /// <summary>The side of the thigh away from the light: a narrow strip on a leg that is stretched.</summary>
    /// <param name="deep">how much of it</param>
    string Thigh(float deep)
    {
        var wide = deep * (58 + 34 * _bent + Vary(1, 12) - (side > 0 ? 14 : 0));
        var most = 23 + Vary(2, 5);
        return Invariant($@"130,{8 + Vary(3, 2)}! {98 - wide * .3f},{11 + Vary(3, 2)} {100 - wide * .82f},{most - 6} {100 - wide},{most + 3}
            {100 - wide * .74f},{most + 12} {100 - wide * .3f},{43 + Vary(4, 2)} 98,47! 130,47!");
    }

    string Shin(float deep)
    {
        var wide = deep * (62 + 20 * _bent + Vary(5, 14) - (side > 0 ? 12 : 0));
        return Invariant($@"130,50! {98 - wide * .2f},{52 + Vary(6, 1)} {100 - wide * .9f},{60 + Vary(6, 3)} {100 - wide},{68 + Vary(7, 4)}
            {100 - wide * .66f},{80 + Vary(7, 4)} {100 - wide * .5f},{90 + Vary(8, 3)} {100 - wide * .7f},104! 130,104!");
    }

    string Lit(float from, float to)
    {
        var (top, middle) = (from + Vary(from, 2), (from + to) / 2 + Vary(to, 3));
        return Invariant($"-76,{top}! -54,{top + 5} -50,{middle} -62,{to - 4} -76,{to}! -72,{middle + 3} -78,{middle - 5}");
    }

    /// <summary>A thigh that is raised pushes the cloth together where it leaves the body.</summary>
    IEnumerable<string> Hip()
    {
        var raised = Math.Clamp(MathF.Abs(stance.Raised) / 60, 0, 1);
        yield return Fold(6.4f + Vary(9, .5f), 52 + 46 * raised + Vary(9, 16), 2.6f - 2 * raised, 1.5f + .7f * raised);
        if (raised > .3f) yield return Fold(10.4f + Vary(10, 1), 70 + 40 * raised + Vary(10, 14), 4 + 4 * (1 - raised), 1.5f);
    }

    /// <summary>From the crotch down and across the thigh. They hold to the leg, the longer the more it is stretched.</summary>
    IEnumerable<string> Pulls()
    {
        var stretched = 1 - _bent;
        yield return Fold(13 + Vary(11, 1.5f), 84 + 44 * stretched + Vary(11, 18), 9 + 17 * stretched + Vary(12, 3), 1.7f);
        if (stretched < .35f) yield break;
        yield return Fold(20 + Vary(13, 2), 60 + 30 * stretched + Vary(13, 14), 16 + Vary(14, 4), 1.5f);
        yield return Fold(54 + Vary(15, 1.5f), 96 + Vary(15, 24), 15 + Vary(16, 5), 1.7f);
    }

    /// <summary>Short folds fan out from behind the knee, up into the thigh and down into the shin.</summary>
    IEnumerable<string> Hollow()
    {
        const float knee = 49.5f;
        if (_bent < .12f) yield break;
        foreach (var (begins, ends, reach) in new[] { (-3.6f, -13f, 74f), (-1.2f, -4.6f, 112), (1.4f, 4.4f, 96), (3.8f, 15f, 78) })
            yield return Fold(knee + begins, reach * (.6f + .4f * _bent) + Vary(ends, 16), (ends - begins) * (.7f + .3f * _bent) + Vary(reach, 1.5f), 1.3f + .8f * _bent);
    }

    /// <summary>What is too long lies on the shoe, in folds from either side.</summary>
    IEnumerable<string> Pile()
    {
        yield return Fold(-3.6f, 128 + Vary(17, 26), 1.2f + Vary(17, .5f), 1.5f);
        yield return Fold(-7 + Vary(18, .6f), -(120 + Vary(18, 26)), 1.8f, 1.6f);
        yield return Fold(-10.6f + Vary(19, 1), 92 + Vary(19, 26), -1.6f, 1.3f);
    }

    /// <summary>It is held at one edge of the leg, bends, and runs out in a point.</summary>
    /// <param name="reach">across the leg; below 0 from its other edge</param>
    /// <param name="fall">how much further down the leg it ends</param>
    static string Fold(float from, float reach, float fall, float wide)
    {
        var (held, bend, tip) = (reach < 0 ? -Edge : Edge, (reach < 0 ? -Edge : Edge) - reach * .52f, (reach < 0 ? -Edge : Edge) - reach);
        return Invariant($@"{held},{from - wide}! {bend},{from + fall * .38f - wide * .55f} {tip},{from + fall}!
            {bend},{from + fall * .46f + wide * .45f} {held},{from + wide}!");
    }

    /// <summary>A number of this leg's own, as its stance is.</summary>
    float Vary(float what, float most) => most * MathF.Sin(stance.Raised * .61f + stance.Bent * .37f + what * 2.39f + side);

    static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
