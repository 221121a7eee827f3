namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The shade on trousers: a narrow shadow down the side away from the light, which gives way where the knee comes forward and leaves the edge lighter, and
/// pointed folds that pull from the crotch and from behind the knee. The more a leg is stretched, the longer they are. No two legs have the same.
/// </summary>
sealed class TrouserFolds(Ribbon leg, int side, Stance.Leg stance)
{
    /// <summary>Across the leg the edge at which a fold is held is at 100, and the folds begin beyond it.</summary>
    const float Edge = 112;

    const float Knee = .5f;

    /// <summary>Where boots end that leave no room below the knee for other folds than those of the gathered cloth.</summary>
    const float Calf = .68f;

    /// <summary>Degrees by which a knee may be bent without that showing.</summary>
    const float Straight = 12;

    static readonly SKColor Cool = new(0xE2, 0xEA, 0xFF);

    /// <summary>How far a knee is bent for its folds, from stretched at 0 to closed at 1.</summary>
    readonly float _bent = Math.Clamp((MathF.Abs(stance.Bent) - Straight) / 46, 0, 1);

    /// <summary>By how much of half the leg the shadow is wider: legs that cross would run into one shape.</summary>
    public float Broader { get; init; }

    /// <param name="hem">where on the leg the cloth ends, or rests on the shoe</param>
    /// <param name="rests">whether it lies on a shoe there</param>
    /// <param name="isFlat">without a second, deeper shade</param>
    public void Draw(SKCanvas c, Shades tone, float hem = 1, bool rests = true, bool isFlat = false)
    {
        // the back of the knee is where the shin turns to
        var (dark, inwards, hollow) = (Dark(tone), new LegPlanes(leg, -side), new LegPlanes(leg, stance.Bent > Straight ? side : -side));
        var (end, isTucked) = (new LegPlanes(leg, -side, hem), rests && hem < 1);
        (LegPlanes Where, Fold[] Folds)[] held = [(inwards, [.. Crotch()]), (hollow, [.. Hollow(isTucked && hem < Calf)]),
            (end, rests && !isTucked ? [.. Pile()] : [])];
        var turned = side > 0 && stance.IsFlat ? -1 : 1;
        using var above = Shadow(0, Knee, Thigh(), turned);
        using var below = Shadow(Knee, 1, Shin(), 1);
        using var thighCore = Shadow(0, Knee, Core(Thigh()), turned);
        using var shinCore = Shadow(Knee, 1, Core(Shin()), 1);
        var deep = dark.Times(dark.Mix(SKColors.White, .36f));
        c.Layer(SKBlendMode.Multiply, () =>
        {
            foreach (var shadow in new[] { above, below }) c.Fill(shadow, dark);
            foreach (var (where, folds) in held)
                where.Paint(Shapes(folds), shape => c.Fill(shape, dark));
            if (isTucked) end.Paint([.. Gathers(hem)], shape => c.Fill(shape, dark));
            if (isFlat) return;
            foreach (var core in new[] { thighCore, shinCore }) c.Fill(core, deep);
            foreach (var (where, folds) in held) where.Paint(Shapes(folds.Select(static fold => fold.Core)), shape => c.Fill(shape, deep));
        });
        foreach (var (where, folds) in held) where.Crease(c, tone.Line.Thin(.75f), Shapes(folds));
        var (thigh, shin) = LegPlanes.Lit(leg, side, stance);
        thigh.BounceOnThigh(c, tone);
        shin.BounceOnShin(c, tone);
    }

    /// <summary>What lies between the dark edge and a border.</summary>
    /// <param name="border">places across the leg from there at 1 to the lit edge at -1, evenly down the way</param>
    /// <param name="way">-1 if the dark edge is the left one</param>
    SKPath Shadow(float from, float to, float[] border, int way)
    {
        const float beyond = 1.3f;
        var across = Ribbon.Widths([.. border.Select(place => place - Broader)]);
        return leg.Slice(from, to, _ => -way * beyond, t => -way * across((t - from) / (to - from)));
    }

    /// <summary>On white cloth a shade as deep as on coloured cloth would look like a pattern.</summary>
    static SKColor Dark(Shades tone)
    {
        tone.Base.ToHsl(out _, out _, out var light);
        return tone.Darker().Times(Cool).Mix(SKColors.White, .4f * Math.Clamp((light - 80) / 12, 0, 1));
    }

    /// <summary>The part of a shadow that no light from the side reaches: it lies near the edge, and runs out at both ends.</summary>
    static float[] Core(float[] border) => [.. border.Select((across, i) => across + .2f + .3f * MathF.Pow(MathF.Abs(2f * i / (border.Length - 1) - 1), 3))];

    /// <summary>Widest where the thigh is fullest.</summary>
    float[] Thigh()
    {
        var wide = .14f * _bent + Vary(1, .05f);
        return [1.1f, .94f, .74f - wide, .62f - wide, .62f - wide, .76f - wide * .4f, .94f];
    }

    /// <summary>Below the knee, which throws its own shadow as soon as it is bent.</summary>
    float[] Shin()
    {
        var wide = .16f * _bent + Vary(2, .05f);
        return [.94f - wide * .6f, .74f - wide * 1.4f, .5f - wide, .5f - wide, .6f - wide * .6f, .7f, .66f];
    }

    /// <summary>The body's weight pulls from the crotch across the thigh. One that is raised pushes the cloth together there instead.</summary>
    IEnumerable<Fold> Crotch()
    {
        var raised = Math.Clamp(MathF.Abs(stance.Raised) / 60, 0, 1);
        yield return new(8 + Vary(9, 1) + 3 * raised, (side > 0 ? 128 : 96 + 30 * raised) + Vary(12, 14), 30 - 3 * raised, 2.6f - 1.3f * raised);
        yield return new(22 + Vary(11, 1.4f) + 2 * raised, 70 + Vary(14, 10), 17 - raised, 2.2f - 1.1f * raised);
        // and its hip bends the cloth into a long fold above
        if (raised > .5f) yield return new(2, 136 + Vary(24, 14), 17, 2.4f * raised);
    }

    /// <summary>From behind the knee three folds run down round the calf and, if it is bent, one up into the thigh. None crosses the kneecap.</summary>
    /// <param name="isShort">a boot leaves no room for those on the calf</param>
    IEnumerable<Fold> Hollow(bool isShort)
    {
        const float knee = 50;
        yield return new(knee - 2.2f, 84 + 22 * _bent + Vary(17, 10), -10 - 2 * _bent - Vary(18, 2), 1.3f + 1.6f * _bent);
        if (isShort) yield break;
        yield return new(knee + 1.8f, 146 + Vary(15, 14), 13 - 3 * _bent + Vary(16, 1), 2.2f + .9f * _bent);
        yield return new(knee + 8.5f, 84 + Vary(22, 12), 9 + Vary(23, 1), 1.5f + .5f * _bent);
        // it hangs from the kneecap
        yield return new(knee + 5.4f, -70 - Vary(19, 12), 4.4f, 1.3f);
    }

    /// <summary>What is too long lies on the shoe.</summary>
    IEnumerable<Fold> Pile()
    {
        yield return new(-3.2f, 158 + Vary(17, 14), 1.2f, 2.2f);
        yield return new(-7.4f, -104 - Vary(20, 14), 2.6f, 1.6f);
        yield return new(-11.6f, 78 + Vary(21, 12), 3, 1.4f);
    }

    /// <summary>Cloth that is tucked into a boot is gathered there, and its folds rise from the boot's edge, but not over a bent knee.</summary>
    IEnumerable<string> Gathers(float hem)
    {
        const float highest = 19, kneecap = .505f;
        var room = 1 - _bent * Math.Clamp(1 - (hem - kneecap) * 100 / highest, 0, 1);
        foreach (var (at, high, lean) in new[] { (-52f, 11f, -14f), (-8, 19, 10), (46, 13, 20) })
        {
            var (tip, top) = (at + lean + Vary(at, 8), -room * (high + Vary(at + 1, 1.6f)));
            yield return Invariant($"{at - 13},2! {at + lean * .3f - 8},{top * .5f} {tip},{top}! {at + lean * .5f + 7},{top * .45f} {at + 15},2!");
        }
    }

    static string[] Shapes(IEnumerable<Fold> folds) => [.. folds.Select(static fold => fold.Shape)];

    /// <summary>It is held at one edge of the leg, bends, and runs out in a point.</summary>
    /// <param name="Reach">across the leg; below 0 from its other edge</param>
    /// <param name="Down">how much further down the leg it ends</param>
    readonly record struct Fold(float From, float Reach, float Down, float Wide)
    {
        /// <summary>It is deepest where it is held.</summary>
        public Fold Core => new(From + Wide * .2f, Reach * .56f, Down * .5f, Wide * .6f);

        public string Shape
        {
            get
            {
                var held = Reach < 0 ? -Edge : Edge;
                return Invariant($@"{held},{From - Wide}! {held - Reach * .44f},{From + Down * .22f - Wide * .5f}
                    {held - Reach * .82f},{From + Down * .6f - Wide * .1f} {held - Reach},{From + Down}! {held - Reach * .72f},{From + Down * .64f + Wide * .3f}
                    {held - Reach * .34f},{From + Down * .32f + Wide * .7f} {held},{From + Wide}!");
            }
        }
    }

    /// <summary>A number of this leg's own, as its stance is.</summary>
    float Vary(float what, float most) => most * MathF.Sin(stance.Raised * .61f + stance.Bent * .37f + what * 2.39f + side);

    static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
