namespace Pelso.ContentBuild.Heroes;

/// <summary>Presses a letter to his heart with both hands. Bare forearms would cross before him like sticks.</summary>
sealed class TreasuringStatue(HeroLook look, Costume wear) : TableStatue(look, wear with { Top = wear.Top with { Sleeves = SleeveKind.Long } }, 10)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF6") with { Kind = "letter" }, _fold = Stuff.Of("C8BCE0") with { Kind = "letter" },
        _seal = Stuff.Of("F0384E", Finish.Leather);

    public override float Away => 130;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        const float half = 11, high = 7.4f;
        var letter = body.Chest.To(1, 13, 14).Turned(0, -4, -12);
        clay.Plate(at => IsSeal(at.X, at.Y) ? _seal : IsFold(at.X / half, at.Y / high) ? _fold : _paper, _fold, letter,
            [(-half, -high), (half, -high), (half, high), (-half, high)], .5f, .2f);
        body.Arm(-1, letter.At(-9, -11, 5), View.Way(-.7f, -1, -.1f), letter.Way(1, .45f, 0), letter.Front).Relax(8, 3);
        body.Arm(1, letter.At(9, -11.5f, 2.6f), View.Way(.7f, -1, -.1f), letter.Way(-1, .35f, 0), letter.Front).Relax(8, 3);
    }

    /// <summary>The border of the flap.</summary>
    static bool IsFold(float x, float y) => MathF.Abs(y - MathF.Abs(x) * 1.1f + .15f) < .05f;

    static bool IsSeal(float x, float y)
    {
        var (across, up) = (x / 2.3f, (y + .9f) / 2.3f);
        return MathF.Pow(across * across + up * up - 1, 3) < across * across * up * up * up;
    }
}
