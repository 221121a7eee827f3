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
            Upper: "16,0 21,12 31,24 42,34 50,45 51,56 40,61 26,57 11,50 -8,46 -24,41 -26,27 -21,12 -17,0",
            Welt: "-26,39 -9,46 11,51 27,57 41,62 53,53",
            Sole: "52,48! 60,59 58,72 46,78 30,76 13,69 -8,63 -27,59 -32,48 -26,34!",
            Heeled: "52,48! 58,59 56,69 45,76 29,73 15,65 4,57! 0,56! -1,66! -24,64 -32,49 -26,34!",
            Shaded: "-60,6! -17,10 -4,26 12,39 30,48 52,49! 90,100! -60,100!",
            Toe: "28,59! 29,46 36,36 44,33!",
            Counter: "-60,-14! -13,-14! -9,8 -8,24 4,50! -60,60!",
            Shin: "5,-64 6,-36 7,-8", Instep: "5,-12 13,10 29,29", Across: new(.9f, -.36f)),
        Aside = new(
            Upper: "16,0 24,12 38,23 54,32 66,43 68,54 52,58 32,54 12,48 -8,44 -25,39 -27,26 -21,12 -17,0",
            Welt: "-28,37 -9,44 12,49 33,55 53,59 70,51",
            Sole: "69,46! 78,57 76,69 60,76 37,73 14,66 -8,60 -28,57 -34,46 -28,33!",
            Heeled: "69,46! 76,57 74,67 59,73 36,70 17,62 5,55! 1,54! 0,64! -25,62 -34,47 -28,33!",
            Shaded: "-60,6! -17,10 -4,26 14,38 40,46 70,47! 90,100! -60,100!",
            Toe: "34,56! 36,44 46,34 57,32!",
            Counter: "-60,-14! -13,-14! -9,8 -8,24 4,48! -60,60!",
            Shin: "6,-64 7,-36 9,-8", Instep: "7,-12 17,10 39,28", Across: new(.88f, -.42f));
}
