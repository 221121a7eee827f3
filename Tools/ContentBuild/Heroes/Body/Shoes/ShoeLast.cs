namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The form over which a shoe is made: all kinds have the same foot below their own opening. It is seen from a little above, with the ankle at 0,0.
/// </summary>
/// <param name="Upper">its outline from the right of the ankle round the toes to the left</param>
/// <param name="Welt">where upper and sole meet, from the heel or the left</param>
/// <param name="Sole">how the sole stands out below the welt, from the right to the left</param>
/// <param name="Heeled">the same with a heel of its own</param>
/// <param name="Shaded">the plane that turns away from the light</param>
/// <param name="Toe">the line behind the toes, from which a cap reaches down to the welt</param>
/// <param name="Counter">what holds the heel, as far as it is seen</param>
/// <param name="Shin">the middle line of a shaft, down to the ankle</param>
/// <param name="Instep">the same from the ankle to the toes</param>
/// <param name="Across">which way the laces run</param>
sealed record ShoeLast(string Upper, string Welt, string Sole, string Heeled, string Shaded, string Toe, string Counter, string Shin, string Instep,
    SKPoint Across)
{
    /// <summary>Where the laces are tied.</summary>
    public SKPoint Throat => Curve.Points(Instep)[0];

    public static readonly ShoeLast
        Ahead = new(
            Upper: "16,0 19,12 26,25 33,39 36,53 30,63 14,66 -4,62 -18,54 -25,43 -24,28 -20,12 -17,0",
            Welt: "-27,44 -18,57 -4,65 14,69 31,66 38,53",
            Sole: "38,48! 42,60 38,74 17,79 -5,78 -24,73 -31,58 -26,40!",
            Heeled: "38,48! 41,59 37,72 17,76 -5,75 -23,70 -30,56 -26,40!",
            Shaded: "-60,8! -17,12 -4,28 8,44 22,54 38,48! 90,100! -60,100!",
            Toe: "-40,60! -19,50 3,44 22,43 46,50!",
            Counter: "-60,-14! -14,-14! -12,6 -15,22 -23,34! -60,40!",
            Shin: "4,-64 5,-36 5,-8", Instep: "4,-12 8,10 11,34", Across: new(.96f, -.24f)),
        Aside = new(
            Upper: "16,0 24,12 38,23 54,32 66,43 68,54 52,58 32,54 12,48 -8,44 -25,39 -27,26 -21,12 -17,0",
            Welt: "-28,37 -9,44 12,49 33,55 53,59 70,51",
            Sole: "69,46! 73,55 69,66 53,71 33,67 12,61 -9,55 -27,51 -30,43 -28,33!",
            Heeled: "69,46! 72,55 68,63 52,67 32,63 14,56 4,51! 2,62! -14,60 -27,56! -29,44 -28,33!",
            Shaded: "-60,6! -17,10 -4,26 14,38 40,46 70,47! 90,100! -60,100!",
            Toe: "34,56! 36,44 46,34 57,32!",
            Counter: "-60,-14! -13,-14! -9,8 -8,24 4,48! -60,60!",
            Shin: "6,-64 7,-36 9,-8", Instep: "7,-12 17,10 39,28", Across: new(.88f, -.42f));

    /// <summary>How bright leather mirrors the sky.</summary>
    public static SKColor Sky(Shades leather) => leather.Light.Mix(SKColors.White, .55f).Thin(.9f);

    /// <summary>One soft light runs down the instep and gathers on the toes; the leather breaks where they bend.</summary>
    public void Polish(SKCanvas c, Shades leather)
    {
        var way = Curve.Points(Instep);
        var toes = way[^1];
        using (var broad = new Ribbon([way[0] + new SKPoint(2, -34), .. way, toes + Across.Times(9) + new SKPoint(0, 6)], t => 7 + 4 * t).Outline)
            c.Soft(broad, leather.Lit(20).Thin(.8f), 5);
        c.Spot(toes.X + 3, toes.Y + 5, 14, 7.5f, Sky(leather), .25f);
        var (bend, half) = (Curve.Mix(way[1], toes, .35f), Across.Times(17));
        foreach (var (down, tone) in new[] { (2.4f, leather.Lit(16)), (0, leather.Line.Thin(.65f)) })
            c.Stroke($"{bend.X - half.X},{bend.Y - half.Y + down} {bend.X},{bend.Y + 3 + down} {bend.X + half.X},{bend.Y + half.Y + down}", 2.6f, tone, .5f);
    }
}
