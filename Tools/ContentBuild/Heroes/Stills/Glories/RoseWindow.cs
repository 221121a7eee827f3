using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A round church window: petals of coloured glass in gilded stone, with the sun behind them.</summary>
static class RoseWindow
{
    const int Petals = 12;

    static readonly SKColor _stone = Tone.Hex("FFD27A"), _dark = Tone.Hex("4A1830");

    /// <summary>From its middle outwards.</summary>
    static readonly SKColor[][] _glass = [.. new[] { "FFFFF0 FFE880 FF9A1E", "FFFFF0 FF9A8A E81E58", "FFFFF8 C88AFF 6A2AE8" }
        .Select(static run => run.Split(' ').Select(Tone.Hex).ToArray())];

    public static void Draw(SKCanvas c, SKPoint at, float radius)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(at.X, at.Y, radius * 1.6f, Tone.Hex("FFB050").Fade(.8f)));
        c.Move(at.X, at.Y, () =>
        {
            using (var wall = Geo.Disc(0, 0, 1.1f))
            {
                c.Fill(wall, Tone.Hex("FFE9B0"), Tone.Hex("C87A3A"), Tone.Hex("6A2A34"));
                c.Line(wall, _dark, .02f);
            }
            using (var ground = Geo.Disc(0, 0, 1)) c.Fill(ground, _dark);
            for (var i = 0; i < Petals; i++)
            {
                c.Move(0, 0, () =>
                {
                    Pane(c, Curve.Closed($"0,-.27! .09,-.44 .172,-.64 .13,-.76 0,-.86! -.13,-.76 -.172,-.64 -.09,-.44"), _glass[i % 3]);
                    Pane(c, Curve.Closed($"0,-.42! .05,-.54 .085,-.63 .06,-.7 0,-.76! -.06,-.7 -.085,-.63 -.05,-.54"), _glass[(i + 2) % 3]);
                }, turn: i * 360f / Petals);
                c.Move(0, 0, () => Pane(c, Geo.Disc(0, -.885f, .088f), _glass[(i + 1) % 3]), turn: (i + .5f) * 360f / Petals);
                c.Move(0, 0, () => c.Spot(0, -1.05f, .026f, .026f, Tone.Hex("FFF8D8"), .8f), turn: (i + .5f) * 360f / Petals);
            }
            Pane(c, Geo.Disc(0, 0, .25f), _glass[0]);
            using var star = Geo.Star(0, 0, .21f, 8, .5f);
            c.Fill(star, Tone.White);
        }, radius);
    }

    static void Pane(SKCanvas c, SKPath pane, SKColor[] glass)
    {
        using (pane)
        {
            c.Fill(pane, default, new SKPoint(0, -1), glass);
            c.Line(pane, _dark, .034f);
            c.Line(pane, _stone, .018f);
        }
    }
}
