/*
 * Seats a figure at a table with a sealed letter held up in both hands. The letter is placed from
 * Eyes, and the wrists from the letter. Its face is coloured point by point, by the tests for seal
 * and fold.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds up a letter by its lower corners, and does not open it yet.</summary>
sealed class ReadingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, 10)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF6") with { Kind = "letter" }, _fold = Stuff.Of("C8BCE0") with { Kind = "letter" },
        _seal = Stuff.Of("F0384E", Finish.Leather);

    public override float Away => 150;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        const float half = 11, high = 7.4f;
        var letter = View.Turned(-6, -22, -10) with { Origin = Eyes + View.Way(1, -26.5f, 17) };
        // The seal is asked first, so it covers the point of the fold, which lies 1.1 below the
        // middle.
        clay.Plate(at => IsSeal(at.X, at.Y) ? _seal : IsFold(at.X / half, at.Y / high) ? _fold : _paper, _fold, letter,
            [(-half, -high), (half, -high), (half, high), (-half, high)], .5f, .2f);
        // only his thumbs are before it
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, letter.At(side * (half + 2), -high - 4.5f, -2.6f), View.Way(side, -.7f, 0), letter.Way(side * -.65f, 1, .05f), -letter.Front)
                .Carry(1.6f);
    }

    /// <summary>The border of the flap.</summary>
    static bool IsFold(float x, float y) => MathF.Abs(y - MathF.Abs(x) * 1.1f + .15f) < .05f;

    /// <summary>
    /// A heart curve whose middle is .9 below that of the letter: on the upright axis it reaches
    /// from -3.2 to 1.4.
    /// </summary>
    static bool IsSeal(float x, float y)
    {
        var (across, up) = (x / 2.3f, (y + .9f) / 2.3f);
        return MathF.Pow(across * across + up * up - 1, 3) < across * across * up * up * up;
    }
}
