using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The last bend before the line, at noon.</summary>
sealed class RaceGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFF2B0"), Tone.Hex("6A88D8"), new(.7f, -.7f));

    public override void Behind(SKCanvas c)
    {
        Sky(c, "1A8AD8", "5AC4F0", "C8F4FF", "FFF8D8");
        Mass(c, $"-40,560! 60,430 180,440 250,350 400,330 480,420 620,410 700,490! 700,600! -40,640!", "FFFFFF", "C8ECFA");
        Mass(c, $"560,600! 640,500 760,520 840,400 1000,380! 1000,640!", "FFFFFF", "BCE6F8");
        var end = new SKPoint(620, 640);
        foreach (var (left, right, color) in new[] { (-1500f, 1900f, "E8703A"), (-1420, -1330, "FFFFFF"), (-560, -500, "FFFFFF"), (300, 350, "FFFFFF"), (1060, 1120, "FFFFFF") })
        {
            using var lane = Geo.Poly(0, end, new(left, 1500), new(right, 1500));
            c.Fill(lane, Tone.Hex(color).Mix(Tone.Hex("FFD0A0"), .3f), Tone.Hex(color));
        }
        for (var i = 0; i < 26; i++)
            c.Move(end.X, end.Y, () =>
            {
                using var streak = Curve.Poly(300 + Dice.Next(260), 0, 1700, -5 - Dice.Next(13), 1700, 5 + Dice.Next(13));
                c.Fill(streak, Tone.White.Fade(.42f));
            }, turn: i * 14 + Dice.Next(9));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        foreach (var (x, y, size, turn) in new[] { (60f, 1280f, 90f, 20f), (900, 1230, 120, 50), (930, 90, 70, 10), (40, 120, 60, 70) })
            c.Move(x, y, () =>
            {
                using var paper = Curve.Poly(-1, -.5f, 1, -.6f, .9f, .5f, -.9f, .6f);
                c.Fill(paper, Tone.Hex(turn > 30 ? "FFC93A" : "2A8AB8"));
            }, size, turn);
    }, 8);
}
