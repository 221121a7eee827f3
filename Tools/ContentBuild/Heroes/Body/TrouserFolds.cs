namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The shade on trousers, with borders as clear as in hair. It lies on the side away from the light and leaves the knee free. Folds break it where cloth is
/// pulled from the crotch, is slack behind the knee, and rests on the shoe.
/// </summary>
/// <param name="bent">whether the leg carries no weight, so that its knee is bent</param>
sealed class TrouserFolds(Ribbon leg, int side, bool bent)
{
    static readonly string[]
        InnerSide =
        [
            "130,7! 88,8.6! 40,12 8,20 -4,28 6,36 46,43 96,47.5! 130,47.5!",
            "130,50! 98,51! 50,53 -34,57! -2,59.5 8,65 2,73 16,81 36,87 30,94 22,104! 130,104!",
        ],
        OuterSide =
        [
            "130,9! 90,11! 46,17 26,26 32,35 62,42 98,46.5! 130,46.5!",
            "130,50! 98,51! 54,53 -14,57! 20,59.5 30,66 24,73 36,82 48,88 40,95 34,104! 130,104!",
        ],
        Deepest = ["130,18! 88,19! 62,25 60,31 74,38 100,44! 130,44!", "130,54! 90,56! 62,62 58,70 70,78 92,88! 130,88!"],
        Lit = ["-76,15! -54,21 -48,29 -60,38 -76,43! -72,32 -78,22", "-72,59! -52,66 -56,76 -68,85! -72,72"];

    // each begins where it is held; across the leg, 100 is the inner edge here
    static readonly string[]
        Pulled = ["106,7! 50,5.8 -34,2.6! 26,8.2 106,9.6!", "106,11! 74,13.5 30,20.5! 84,18 106,15!"],
        Straight = ["112,53.5! 64,56 6,60.5! 62,60 112,57.5!"],
        Slack = ["108,40.5! 66,39.5 16,35! 62,42.5 108,43!", "112,51! 62,54.5 -20,60.5! 40,59.5 112,56!"],
        // and along the leg from its hem
        Resting = ["-112,-12! -60,-10.5 30,-7! -40,-7.2 -112,-9!", "112,-8! 50,-6 -50,-3.4! 40,-2.6 112,-4!"];

    /// <param name="hem">where on the leg the cloth ends</param>
    /// <param name="rests">whether it lies on the shoe there</param>
    public void Draw(SKCanvas c, Shades tone, float hem = 1, bool rests = true)
    {
        var (dark, planes, inwards) = (tone.Darker(), new LegPlanes(leg), new LegPlanes(leg, -side));
        (LegPlanes Where, string[] Shapes)[] folds = [(inwards, Pulled), (inwards, bent ? Slack : Straight), (new(leg, -side, hem), rests ? Resting : [])];
        planes.Paint(Lit, shape => c.Soft(shape, tone.Light.Thin(.26f), 4));
        c.Layer(SKBlendMode.Multiply, () =>
        {
            planes.Paint(side < 0 ? InnerSide : OuterSide, shape =>
            {
                c.Soft(shape, dark.Thin(.45f), 7);
                c.Fill(shape, dark);
            });
            planes.Paint(Deepest, shape => c.Fill(shape, dark.Times(dark).Mix(dark, .45f)));
            foreach (var (where, shapes) in folds) where.Paint(shapes, shape => c.Fill(shape, dark));
        });
        planes.Bounce(c, tone);
        foreach (var (where, shapes) in folds) where.Crease(c, tone.Line, shapes);
    }
}
