using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a runner wears: printed on strong paper, and held by a pin in each corner.</summary>
static class StartNumber
{
    public const float Wide = 13, High = 9;

    public static void Paint(SKCanvas c)
    {
        c.Scale(.1f);
        using var paper = Geo.Round(Geo.Box(-65, -45, 130, 90), 0);
        c.Fill(paper, Tone.Hex("FFFFFF"));
        using var band = Geo.Round(Geo.Box(-65, -45, 130, 15), 0);
        c.Fill(band, Tone.Hex("2A5AC8"));
        c.Text("11", 0, 8, new TextStyle(Weight.Black, 76, 0, 1), Tone.Hex("1E2458"), Align.Center);
        foreach (var (x, y) in new[] { (-57f, -37f), (57, -37), (-57, 37), (57, 37) }) c.Spot(x, y, 4, 4, Tone.Hex("FFC84A"), .9f);
        c.Line(paper, Tone.Hex("2A2E5A"), 5);
    }
}
