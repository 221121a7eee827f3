namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The form over which a shoe is made: all kinds have the same foot below their own opening. It is seen from a little above, with the ankle at 0,0.
/// </summary>
/// <param name="Upper">its outline from the right of the ankle round the toes to the left</param>
/// <param name="Sole">how the sole stands out below</param>
/// <param name="Heeled">the same with a heel of its own</param>
/// <param name="Welt">where upper and sole meet</param>
/// <param name="Shaded">the plane that turns away from the light</param>
/// <param name="Toe">the cap over the toes</param>
/// <param name="Instep">the middle line from the ankle to the toes</param>
/// <param name="Across">which way the laces run</param>
sealed record ShoeLast(string Upper, string Sole, string Heeled, string Welt, string Shaded, string Toe, string Instep, SKPoint Across)
{
    public static readonly ShoeLast
        Ahead = new(
            Upper: "18,4 22,20 27,38 27,52 16,61 1,63 -14,60 -23,51 -23,38 -20,20 -17,4",
            Sole: "-22,30! -24,44 -12,57 2,60 18,57 28,44 27,30! 33,46 31,60 18,70 2,72 -15,69 -27,60 -28,46",
            Heeled: "-22,30! -24,44 -12,57 2,60 18,57 28,44 27,30! 32,46 30,58 18,67 2,69 -15,66 -26,58 -27,46",
            Welt: "-24,50 -14,60 2,63 17,60 28,50",
            Shaded: "8,-80! 9,0 15,22 14,44 20,74! 60,74! 60,-80!",
            Toe: "-24,50! -19,38 2,33 22,38 28,50! 17,61 2,64 -14,61",
            Instep: "0,-14 1,10 2,34", Across: new(1, .12f)),
        Aside = new(
            Upper: "19,3 29,16 41,30 50,43 52,55 43,64 28,65 12,58 0,50 -11,46 -20,40 -22,26 -18,6",
            Sole: "-23,25! -19,38 -8,43 3,48 15,56 29,62 43,61 51,46! 58,57 54,69 42,74 26,74 9,66 -3,59 -14,56 -24,51 -28,41",
            Heeled: "-23,25! -19,38 -8,43 3,48 15,56 29,62 43,61 51,46! 57,56 53,67 42,72 27,72 11,64 1,57! -1,55! -4,60! -16,59 -25,53 -28,41",
            Welt: "-23,37 -10,46 2,51 14,59 29,66 43,64 53,51",
            Shaded: "-50,2! -17,13 -6,27 8,38 24,52 40,56 62,50! 80,90! -50,90!",
            Toe: "17,61! 18,49 28,39 44,34! 51,44 53,55 43,65 29,66",
            Instep: "1,-14 10,8 27,36", Across: new(.9f, -.36f));
}
