namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds his oldest letter with both hands; a tear has run into its ink. Bare forearms would cross before him like sticks.</summary>
sealed class TreasuringStatue(HeroLook look, Costume wear) : TableStatue(look, wear with { Top = wear.Top with { Sleeves = SleeveKind.Long } }, 10)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF0", glow: .35f) with { Kind = "letter" }, _ink = Stuff.Of("2E4AB0") with { Kind = "letter" },
        _wet = Stuff.Of("A8CCFF", glow: .3f) with { Kind = "letter" }, _run = Stuff.Of("6A90E0", glow: .2f) with { Kind = "letter" }, _edge = Stuff.Of("D8C8E8");
    static readonly Inscription _thanks = Inscription.Across(22, 15, 6.6f, "ありが", "とう");

    public override float Away => 130;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        const float half = 12, high = 9;
        var letter = body.Chest.To(1, 13, 15).Turned(0, -4, -12);
        clay.Plate(at => IsWet(at.X, at.Y) ? _thanks.Shows(at.X, at.Y) ? _run : _wet : _thanks.Shows(at.X, at.Y) ? _ink : _paper, _edge, letter,
            [(-half, -high), (half, -high), (half, high), (-half, high)], .5f, .2f);
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, letter.At(side * (half + 1), -high - 3, -3), View.Way(side, -1, -.1f), letter.Way(side * -.4f, 1, .12f), -letter.Front).Carry(1.5f);
    }

    /// <summary>A round stain with an uneven border.</summary>
    static bool IsWet(float x, float y)
    {
        (x, y) = (x - 3.6f, y + 3.6f);
        return MathF.Sqrt(x * x + y * y) < 3.9f + .35f * MathF.Sin(MathF.Atan2(y, x) * 5);
    }
}
