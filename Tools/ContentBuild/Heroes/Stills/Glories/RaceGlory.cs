using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The last bend before the line, at noon.</summary>
sealed class RaceGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2B0"), Tone.Hex("6A88D8"), new(.7f, -.7f)) { Depth = .7f };
    public override Statue Statue(Suit suit) => new TridentStatue(suit);
    public override int Dust => 0;
    public override float Brush => 3;

    static readonly string[] _crowd = ["FFD45A", "F0785A", "8AE0E8", "FFFFFF", "B88AE0"];
    public override (float X, float Y, float Size)[] Gleams => [(862, 130, 46), (700, 380, 22)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1478D0", "4AB8F0", "B8F0FF", "FFF8D8");
        Puffs(c, "7AC8F0", "CDEEFF", "FFFFFF", (60, 470, 90), (170, 410, 110), (310, 430, 90), (420, 490, 60), (860, 380, 100), (960, 330, 120),
            (760, 440, 66));
        // the stands are full
        Mass(c, $"-40,720! -40,520! 1000,560! 1000,720!", "3A6AB8", "24488A");
        for (var i = 0; i < 420; i++)
        {
            var x = Dice.Next(Width);
            c.Spot(x, 540 + x * .036f + Dice.Next(96), 9, 9, Tone.Hex(_crowd[i % _crowd.Length]), .8f);
        }
        // pennants over them, and the lawn before them
        for (var i = 0; i < 19; i++)
        {
            var (x, y) = (i * 54 - 20, 520 + i * 2);
            c.Part($"{x},{y}! {x + 40},{y + 1}! {x + 20},{y + 46}!", Shades.Of(Tone.Hex(_crowd[i % _crowd.Length])));
        }
        Mass(c, $"-40,1400! -40,690! 1000,712! 1000,1400!", "C8EC9A", "4AA85A");
        var end = new SKPoint(620, 706);
        foreach (var (left, right, color) in new[] { (-1700f, 2100f, "5AB86A"), (-1420, 1800, "FFFFFF"), (-1380, 1760, "E8683A"), (-560, -500, "FFFFFF"),
            (300, 350, "FFFFFF"),
            (1060, 1120, "FFFFFF") })
        {
            using var lane = Geo.Poly(0, end, new(left, 1500), new(right, 1500));
            c.Fill(lane, end, new SKPoint(480, 1400), Tone.Hex(color).Mix(Tone.Hex("FFE0B8"), .45f), Tone.Hex(color));
        }
        // he leaves the others in the dust
        Puffs(c, "C8502A", "F8B080", "FFF0D8", (20, 960, 70), (110, 1030, 90), (-20, 1100, 110), (250, 1110, 84), (150, 1200, 120), (390, 1210, 76),
            (300, 1310, 120), (40, 1330, 140),
            (510, 1320, 84));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            for (var i = 0; i < 30; i++)
                c.Move(end.X, end.Y, () =>
                {
                    using var streak = Curve.Poly(330 + Dice.Next(300), 0, 1700, -5 - Dice.Next(15), 1700, 5 + Dice.Next(15));
                    c.Fill(streak, Tone.White.Fade(.5f));
                }, turn: i * 12 + Dice.Next(9));
        }, 1.5f);
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        foreach (var (x, y, size, turn) in new[] { (60f, 1280f, 90f, 20f), (930, 1330, 90, 50), (950, 640, 60, 10), (40, 120, 60, 70) })
            c.Move(x, y, () =>
            {
                using var paper = Curve.Poly(-1, -.5f, 1, -.6f, .9f, .5f, -.9f, .6f);
                c.Fill(paper, Tone.Hex(turn > 30 ? "FFC93A" : "2A8AB8"));
            }, size, turn);
    }, 8);
}
