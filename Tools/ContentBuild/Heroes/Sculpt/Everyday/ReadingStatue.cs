namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a letter up to the window, and does not open it yet.</summary>
sealed class ReadingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -20, 8, 8)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF6") with { Kind = "letter" }, _fold = Stuff.Of("C8BCE0") with { Kind = "letter" },
        _seal = Stuff.Of("F0384E", Finish.Leather);

    public override float Away => 150;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        const float half = 11, high = 7.4f;
        var letter = View.Turned(12, -14, -14) with { Origin = Eyes + View.Way(-21, 7, 20) };
        clay.Plate(at => IsSeal(at.X, at.Y) ? _seal : IsFold(at.X / half, at.Y / high) ? _fold : _paper, _fold, letter,
            [(-half, -high), (half, -high), (half, high), (-half, high)], .5f, .2f);
        // only his thumb is before it
        body.Arm(-1, letter.At(3, -high - 6, -2.6f), View.Way(-1, -.8f, .2f), letter.Way(-.1f, 1, 0), -letter.Front).Carry(.8f);
        body.Arm(1, table.At(18, 3.4f, 8), View.Way(1, -.2f, -.1f), View.Way(-1, 0, .3f), View.Way(0, 1, .2f)).Relax(10, 4);
    }

    /// <summary>The border of the flap.</summary>
    static bool IsFold(float x, float y) => MathF.Abs(y - MathF.Abs(x) * 1.1f + .15f) < .05f;

    static bool IsSeal(float x, float y)
    {
        var (across, up) = (x / 2.3f, (y + .9f) / 2.3f);
        return MathF.Pow(across * across + up * up - 1, 3) < across * across * up * up * up;
    }
}
