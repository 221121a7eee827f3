namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// How trousers fall. Cloth is pulled from the hip of the leg that bears the weight, and from the crotch to the knee of the other one, behind which it is
/// slack; below it rests on the shoe. Denim breaks hard, jersey gives way, wool hangs heavy.
/// </summary>
/// <param name="free">without weight, and so bent</param>
sealed class TrouserFolds(Ribbon leg, int side, bool free, float strength, Shades cloth)
{
    /// <summary>Each as its width and three places on the leg: along it, and across from the outer edge at -1 to the inner one at 1.</summary>
    static readonly float[][]
        Weight = [[26, .07f, -1, .15f, -.35f, .27f, .1f], [22, .5f, 1, .56f, .45f, .66f, 0]],
        Slack = [[26, .09f, 1, .18f, .5f, .3f, 0], [26, .51f, 1, .56f, .4f, .66f, -.1f]],
        Soft = [[30, .08f, -1, .2f, -.3f, .42f, .2f], [24, .5f, 1, .56f, .4f, .66f, -.1f], [20, .62f, -.9f, .74f, -.3f, .9f, .3f]],
        Heavy = [[26, .05f, -1, .16f, -.35f, .4f, .2f], [30, .5f, 1, .64f, .5f, .97f, .25f], [22, 1, -.5f, .84f, -.42f, .64f, -.62f]],
        Pressed = [[17, .06f, -.9f, .13f, -.1f, .2f, .75f], [20, .49f, 1, .53f, .4f, .6f, 0]];

    public void Draw(SKCanvas c, BottomKind cut)
    {
        if (free && cut != BottomKind.Wide) Knee(c);
        Kneecap(c);
        foreach (var fold in cut switch
        {
            BottomKind.Wide => Heavy,
            BottomKind.Joggers => Soft,
            BottomKind.Trousers => free ? [.. Pressed, Slack[0]] : Pressed,
            _ => free ? Slack : Weight,
        })
            Fold(c, fold, cut is BottomKind.Slim or BottomKind.Overall or BottomKind.Cargo);
        if (cut == BottomKind.Trousers) Pleat(c);
    }

    /// <summary>A knee that comes forward stretches the cloth, which shines there.</summary>
    void Knee(SKCanvas c)
    {
        using var light = leg.Slice(.17f, .5f, t => Across(-.62f + .2f * Hump(t)), t => Across(-.62f + 1.02f * Hump(t)));
        c.Fill(light, cloth.Light.Thin(.34f));

        static float Hump(float t) => MathF.Sin(Math.Clamp((t - .17f) / .33f, 0, 1) * MathF.PI);
    }

    /// <summary>It stands out under the cloth, which sags below it.</summary>
    void Kneecap(SKCanvas c)
    {
        var (cap, half) = (leg.Point(.492f, Across(-.12f)), Legs.Knee(leg));
        c.Spot(cap.X, cap.Y, half * .6f, half * .75f, cloth.Light.Thin(.42f), .3f);
        var (a, b, e) = (At(.513f, -.8f), At(.534f, -.2f), At(.518f, .45f));
        c.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}", 8 * strength, cloth.Shade, .1f, .1f);
    }

    /// <summary>A pressed line runs down the middle and parts light from dark.</summary>
    void Pleat(SKCanvas c)
    {
        using var line = leg.Slice(.12f, .84f, _ => Across(.02f), _ => Across(-.05f));
        c.Fill(line, cloth.Line.Thin(.5f));
        using var edge = leg.Slice(.12f, .84f, _ => Across(-.05f), _ => Across(-.11f));
        c.Fill(edge, cloth.Light.Thin(.6f));
    }

    void Fold(SKCanvas c, float[] fold, bool hard)
    {
        var (a, b, e) = (At(fold[1], fold[2]), At(fold[3], fold[4]), At(fold[5], fold[6]));
        // a fold that does not come from an edge begins as fine as it ends
        var width = fold[0] * strength;
        var atEdge = MathF.Abs(fold[2]) > .94f || fold[1] == 1;
        using var shape = new Ribbon([a, b, e], Ribbon.Widths(atEdge ? width * .5f : 0, width * .42f, width * .2f, 0)).Outline;
        c.Shade(shape, cloth);
        if (hard) c.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}", 2, cloth.Line.Thin(.5f), .15f, .02f);
    }

    SKPoint At(float t, float u) => leg.Point(t, Across(u));
    float Across(float u) => u * side;
}
