namespace Pelso.ContentBuild.Heroes;

/// <content>What only a long coat has: tails that the wind lifts, a lining, and a trimmed hem.</content>
sealed partial class JacketParts
{
    public static bool IsLong(Jacket jacket) => jacket.Hem > 560;

    /// <summary>
    /// The outline of a long coat from the shoulder round its hem to the open edge. The wind lifts it on the side of the free leg, and where the body is short
    /// it does not follow the waist.
    /// </summary>
    string Tail(Jacket jacket, float ease, bool lifted, bool pressed)
    {
        var hem = jacket.Hem;
        var (wide, high) = (trunk.Width(470, ease), hem - 470);
        var flank = trunk.Flank(ease, lifted ? 440 : 504, hangs: pressed ? 14 : -9)[..^1];
        // wide enough for the thigh that is raised under it
        return lifted
            ? FormattableString.Invariant($@"{flank} {wide + 20},480 {wide + high * .25f},{470 + high * .17f}
                {wide + high * .42f},{470 + high * .36f} {wide + high * .58f},{hem - high * .3f} {wide + high * .78f},{hem - high * .16f}!
                {wide + high * .58f},{hem - high * .03f} {wide + high * .38f},{hem - high * .02f}
                {wide + high * .2f},{hem + high * .07f} {Front(hem) + high * .22f},{hem + high * .03f}! {Front(470) + high * .12f},{470 + high * .45f}
                {Front(470)},470")
            : FormattableString.Invariant($@"{flank} {wide + high * .1f},{470 + high * .42f} {wide + high * .2f},{470 + high * .74f}
                {wide + high * .38f},{hem - 26}! {wide + high * .24f},{hem + 8} {wide * .94f},{hem - 8}! {wide * .8f},{hem + 16} {wide * .5f},{hem + 2}!
                {wide * .4f},{hem + 20} {Front(470) - high * .06f},{hem + 14}! {Front(470) - 4},{470 + high * .5f} {Front(470)},470");
    }

    /// <summary>A broad band and a narrow one along the hem, which lie in the same folds as the cloth.</summary>
    void Border(SKCanvas c, SKPath shape, Jacket jacket, Shades accent)
    {
        using var within = shape.Moved(0, -15);
        using var above = shape.Moved(0, -22);
        using var cloth = shape.Moved(0, -27);
        using var broad = shape.Op(within, SKPathOp.Difference);
        using var narrow = above.Op(cloth, SKPathOp.Difference);
        using var both = broad.Op(narrow, SKPathOp.Union);
        c.Inside(both, () =>
        {
            c.DrawColor(accent.Base);
            Drape(c, jacket with { Details = jacket.Details & ~JacketDetail.Woollen }, accent);
        });
        c.Line(within, accent.Line.Thin(.7f), 1.8f);
    }

    /// <summary>A line of the accent follows the open edge and the hem.</summary>
    void Piping(SKCanvas c, float hem, int side, SKColor color)
    {
        const float inset = 9;
        var (high, lifted) = (hem - 470, side == frame.Free);
        var (middle, low, end) = lifted
            ? (Front(470) + high * .12f, Front(hem) + high * .22f, hem + high * .03f)
            : (Front(470) - 4, Front(470) - high * .06f, hem + 14);
        c.Stroke($@"{side * (Gap + inset)},300 {side * (Front(368) + inset)},368 {side * (Front(470) + inset)},470
            {side * (middle + inset)},{470 + high * .47f} {side * (low + inset)},{end}", 5, color, .6f, .5f);
    }

    /// <summary>Long folds run from the waist to the hem.</summary>
    void Blown(SKCanvas c, ChestShade shade, Jacket jacket, int side)
    {
        var (hem, lifted, wide) = (jacket.Hem, side == frame.Free, trunk.Width(470, Ease));
        var high = hem - 470;
        foreach (var (from, to, width) in new[] { (.66f, .34f, 30f), (.86f, .62f, 42), (.98f, .06f, 24) })
        {
            var (x, end) = (wide * from, wide * from + (lifted ? high * to : high * to * .25f));
            shade.Fold(c, (width, $"{side * end},{hem + 30} {side * (x + (end - x) * .3f)},{470 + high * .45f} {side * x * .94f},392"));
            if (!jacket.Has(JacketDetail.Woollen)) continue;
            // heavy wool rounds each fold, and takes up most of the light
            var aside = width * (lifted ? 1 : .7f);
            using var lit = new Ribbon(Curve.Points($@"{side * x * .94f - aside * .4f},420
                {side * (x + (end - x) * .3f) - aside},{470 + high * .45f} {side * end - aside * 1.3f},{hem + 20}"), t => width * (.1f + .3f * t)).Outline;
            c.Fill(lit, Shades.Of(jacket.Color).Lit(7).Thin(.7f));
        }
    }

    /// <summary>The inside of the coat behind the legs.</summary>
    void Back(SKCanvas c, Jacket jacket, Shades tone)
    {
        var (hem, wide) = (jacket.Hem, trunk.Width(470, Ease));
        var high = hem - 470;
        var lining = Shades.Of(jacket.Accent);
        var inside = lining with { Base = lining.Shade.Mix(tone.Line, .14f), Shade = lining.Shade.Mix(tone.Line, .42f) };
        // a split back lets one see the legs between its tails, of which the far one hides behind the coat's front
        var (split, far) = jacket.Has(JacketDetail.Split) ? (true, hem - high * .16f) : (false, hem);
        var vent = split
            ? FormattableString.Invariant($"80,{far - 4}! 40,{470 + high * .3f} 0,{470 + high * .14f}! -40,{470 + high * .4f} -78,{hem - 26}!")
            : FormattableString.Invariant($"0,{hem - high * .08f}");
        using var back = Curve.Closed($@"{-wide * .6f},400! {wide * .6f},400! {wide * .76f},440 {wide + high * .06f},{470 + high * .5f}
            {wide + high * .4f},{far - high * .1f}! {wide * .8f},{far - high * .02f} {vent}
            {-wide * (split ? 1.1f : .7f)},{hem - (split ? 26 : 4)}! {-wide * .94f},{470 + high * .4f} {-wide * .76f},440");
        c.Part(back, inside, 2.6f, 0);
        c.Inside(back, () =>
        {
            // the body keeps the light from it, down to where it swings out
            c.Down(back, 430, hem, inside.Shade, inside.Base);
            foreach (var (x, wider) in new[] { (-.34f, 15f), (.3f, 22f) })
            {
                using var fold = new Ribbon([new(x * wide, 410), new(x * wide * 1.4f, hem - high * .45f), new(x * wide * 2.5f, hem + 10)],
                    t => wider * (.2f + t)).Outline;
                c.Shade(fold, inside);
            }
            using var border = back.Moved(0, -9);
            c.ClipPath(border, SKClipOperation.Difference, true);
            c.Fill(back, lining.Base.Mix(lining.Light, .4f));
        });
    }
}
