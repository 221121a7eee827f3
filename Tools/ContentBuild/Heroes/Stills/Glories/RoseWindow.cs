using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A round church window: petals of coloured glass in deep gilded stone, with the sun behind them.</summary>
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
            using (var ground = Geo.Disc(0, 0, 1)) c.Fill(ground, Tone.Hex("8A4438"), Tone.Hex("5A2034"), Tone.Hex("3A1028"));
            for (var i = 0; i < Petals; i++)
            {
                var turn = i * 360f / Petals;
                c.Move(0, 0, () => Petal(c, i, turn), turn: turn);
                c.Move(0, 0, () => Pane(c, Geo.Disc(0, -.885f, .088f), _glass[(i + 1) % 3], turn + 180f / Petals), turn: turn + 180f / Petals);
                c.Move(0, 0, () => c.Spot(0, -1.05f, .026f, .026f, Tone.Hex("FFF8D8"), .8f), turn: turn + 180f / Petals);
            }
            Pane(c, Geo.Disc(0, 0, .25f), _glass[0], 0);
            using var star = Geo.Star(0, 0, .21f, 8, .5f);
            c.Fill(star, Tone.White);
        }, radius);
    }

    /// <summary>Lead divides it into a heart and a border of small pieces, none as bright as the next.</summary>
    static void Petal(SKCanvas c, int number, float turn) =>
        Pane(c, Curve.Closed($"0,-.27! .09,-.44 .172,-.64 .13,-.76 0,-.86! -.13,-.76 -.172,-.64 -.09,-.44"), _glass[number % 3], turn, () =>
        {
            for (var i = 0; i < 6; i++)
            {
                using var piece = Geo.Poly(0, new(0, -.6f), At(i), At(i + 1));
                c.Fill(piece, (i % 2 == 0 ? Tone.White : _dark).Fade(i % 2 == 0 ? .26f : .2f));
                c.Trace($"0,-.6! {At(i).X},{At(i).Y}!", _dark.Fade(.8f), .011f);
            }
            using var heart = Curve.Closed($"0,-.42! .05,-.54 .085,-.63 .06,-.7 0,-.76! -.06,-.7 -.085,-.63 -.05,-.54");
            c.Fill(heart, new SKPoint(0, -.42f), new SKPoint(0, -.8f), _glass[(number + 2) % 3]);
            c.Line(heart, _dark, .013f);
        });

    static SKPoint At(int corner)
    {
        var (sin, cos) = MathF.SinCos(corner * MathF.Tau / 6);
        return new(sin * .3f, -.6f - cos * .4f);
    }

    /// <summary>The stone round it is thick: its upper side throws a shade on the glass, and its lower one lies in the light.</summary>
    /// <param name="turn">how far it has been turned, in degrees</param>
    static void Pane(SKCanvas c, SKPath pane, SKColor[] glass, float turn, Action? leads = null)
    {
        const float deep = .022f;
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        using (pane)
        {
            c.Line(pane, _dark, .06f);
            c.Line(pane, _stone, .045f);
            c.Fill(pane, default, new SKPoint(0, -1), glass);
            c.Inside(pane, () =>
            {
                leads?.Invoke();
                c.Move(-sin * deep, -cos * deep, () => c.Line(pane, _dark.Fade(.75f), .05f));
            });
            c.Line(pane, _dark, .012f);
        }
    }
}
