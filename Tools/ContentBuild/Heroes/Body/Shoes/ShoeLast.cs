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
            Upper: "16,0 20,13 29,25 38,36 41,47 36,55 22,59 4,59.6 -14,58.6 -26,53.6 -28.6,41 -24,25 -20,12 -17,0",
            Welt: "-31,44 -26,55.6 -13,60.8 4,62.2 23,62 37,57.6 43,47",
            Sole: "43,42! 46,55 41,66.4 24,70 4,70.4 -15,69.6 -29,65.4 -34,53 -30,39!",
            Heeled: "43,42! 45,54 39.6,64.4 23,67.6 4,68 -14,67 -28,62.6 -33,51 -30,39!",
            Shaded: "-60,8! -17,12 -4,26 8,38 24,47 43,42! 90,100! -60,100!",
            Toe: "-40,54! -22,46 4,39 26,39 50,46!",
            Counter: "-60,-14! -14,-14! -12,6 -15,20 -24,31! -60,36!",
            Shin: "4,-64 5,-36 5,-8", Instep: "4,-12 8,9 11,29", Across: new(.96f, -.24f)),
        Between = new(
            Upper: "16,0 21,12 34,25 48,36 55,47 51,56 36,59.6 18,57 -2,51.6 -20,47 -28,39 -25,25 -20,12 -17,0",
            Welt: "-30,41 -20,48.5 -2,53 18,58.4 36,61 51,58 57,47",
            Sole: "56,43! 60,55 55,66 38,71 18,68.6 -2,63.4 -20,58.6 -31,52 -30,36!",
            Heeled: "56,43! 59,54 54,64 38,68.4 19,66 6,61! 3,69! -12,69 -27,63! -31,48 -30,36!",
            Shaded: "-60,8! -17,11 -4,26 11,38 32,47 56,43! 90,100! -60,100!",
            Toe: "8,62! 9,49 22,39 38,36 50,39!",
            Counter: "-60,-14! -14,-14! -11,7 -12,22 -10,40! -60,50!",
            Shin: "5,-64 6,-36 7,-8", Instep: "5,-12 12,9 25,28", Across: new(.93f, -.34f)),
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
    /// <param name="isNew">and so hard that the light on the toes has an edge</param>
    public void Polish(SKCanvas c, Shades leather, bool isNew = false)
    {
        var way = Curve.Points(Instep);
        var toes = way[^1];
        using (var broad = new Ribbon([way[0] + new SKPoint(2, -34), .. way, toes + Across.Times(9) + new SKPoint(0, 6)], t => 7 + 4 * t).Outline)
            c.Soft(broad, leather.Lit(20).Thin(.8f), 5);
        if (isNew) c.Stroke($"{toes.X - 6},{toes.Y + 3} {toes.X + 8},{toes.Y + 7} {toes.X + 19},{toes.Y + 16}", 6.4f, Sky(leather), .45f);
        else c.Spot(toes.X + 3, toes.Y + 5, 14, 7.5f, Sky(leather), .25f);
        var (bend, half) = (Curve.Mix(way[1], toes, .35f), Across.Times(17));
        foreach (var (down, tone) in new[] { (2.4f, leather.Lit(16)), (0, leather.Line.Thin(.65f)) })
            c.Stroke($"{bend.X - half.X},{bend.Y - half.Y + down} {bend.X},{bend.Y + 3 + down} {bend.X + half.X},{bend.Y + half.Y + down}", 2.6f, tone, .5f);
    }
}
