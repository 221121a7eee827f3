namespace Pelso.ContentBuild.Heroes;

/// <summary>Presses his oldest letter to his heart with both hands; tears have run into its ink. Bare forearms would cross before him like sticks.</summary>
sealed class TreasuringStatue(HeroLook look, Costume wear) : TableStatue(look, wear with { Top = wear.Top with { Sleeves = SleeveKind.Long } }, 10)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF6", glow: .25f) with { Kind = "letter" }, _edge = Stuff.Of("C8BCE0"),
        _ink = Stuff.Of("3A50B8") with { Kind = "letter" }, _run = Stuff.Of("7C9CF0", glow: .25f) with { Kind = "letter" },
        _wet = Stuff.Of("B4D0FF", glow: .25f) with { Kind = "letter" };
    static readonly Inscription _thanks = Inscription.Across(20, 6, 4.1f, "ありがとう");

    public override float Away => 130;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        const float half = 11.6f, high = 8.4f;
        var letter = body.Chest.To(1, 13, 14).Turned(0, -4, -12);
        clay.Plate(at => Look(at.X, at.Y - 3.6f), _edge, letter,
            [(-half, -high), (half, -high), (half, high), (-half, high)], .5f, .2f);
        body.Arm(-1, letter.At(-9, -11, 5), View.Way(-.7f, -1, -.1f), letter.Way(1, .45f, 0), letter.Front).Relax(8, 3);
        body.Arm(1, letter.At(9, -11.5f, 2.6f), View.Way(.7f, -1, -.1f), letter.Way(-1, .35f, 0), letter.Front).Relax(8, 3);
    }

    /// <summary>Round the drops the letters are pale.</summary>
    static Stuff Look(float x, float y)
    {
        var isWet = IsDrop(x + 3, y + .5f, 3.2f) || IsDrop(x - 6.2f, y - .9f, 2);
        return _thanks.Shows(x, y) ? isWet ? _run : _ink : isWet ? _wet : _paper;
    }

    static bool IsDrop(float x, float y, float wide) => MathF.Sqrt(x * x + y * y) < wide * (1 + .09f * MathF.Sin(MathF.Atan2(y, x) * 5));
}
