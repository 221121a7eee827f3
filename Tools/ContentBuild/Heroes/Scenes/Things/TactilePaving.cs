using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The yellow tiles along a platform, which one feels through one's soles. They run away from us, towards 0.</summary>
static class TactilePaving
{
    const float Left = -.132f, Right = .14f, Near = .0019f, Far = .0095f, Step = .00008f;
    const int Studs = 5;

    static readonly Shades _yellow = Shades.Of(Tone.Hex("FFC83A"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random(7);
        for (var far = Far; far > Near; far -= Studs * Step)
        {
            var (y, next) = (1 / far, 1 / (far - Studs * Step));
            using var tile = Curve.Poly(Left * y, y, Right * y, y, Right * next, next, Left * next, next);
            c.Fill(tile, _yellow.Base.Mix(_yellow.Shade, .1f + .25f * dice.NextSingle()));
            c.Stone(tile, _yellow.Shade, dice.Next(90));
            c.Line(tile, _yellow.Line.Fade(.6f), y * .004f);
            for (var row = .5f; row < Studs; row++)
                for (var column = .5f; column < Studs; column++) Stud(c, 1 / (far - row * Step), column / Studs);
        }
    }

    /// <param name="across">0 at the left edge of its tile, 1 at the right one</param>
    static void Stud(SKCanvas c, float y, float across)
    {
        var (x, wide, high) = (y * (Left + (Right - Left) * across), y * .018f, y * y * Step * .36f);
        c.Fill(Curve.Oval(x + wide * .3f, y + high * .5f, wide, high), _yellow.Line.Fade(.55f));
        c.Fill(Curve.Oval(x, y, wide, high), _yellow.Light, _yellow.Base);
        c.Fill(Curve.Oval(x - wide * .25f, y - high * .3f, wide * .4f, high * .35f), Tone.White.Fade(.8f));
    }
}
