/*
 * Paints a round window in units of its own radius. Draw moves to the middle and scales by radius,
 * so 1 is the edge of the ground and 1.12 that of the stone wall. It lays down glow, wall and
 * ground, then turns each rib into place and has Pane paint the glass over them.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A round window whose panes spread like the ribs of a shell. The sun shines through it into the deep.</summary>
static class ShellWindow
{
    const int Ribs = 18;

    static readonly SKColor _light = Tone.Hex("F0FFE4"), _stone = Tone.Hex("6AC8C0"), _deep = Tone.Hex("0A4A7C"), _lead = Tone.Hex("2A92A8");

    static readonly SKColor[][] _glass = [.. new[] { "FFFFE8 FFF0A0 FFBE4A", "FFFFE8 FFDCA0 FF8E64" }
        .Select(static run => run.Split(' ').Select(Tone.Hex).ToArray())];

    public static void Draw(SKCanvas c, SKPoint at, float radius)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(at.X, at.Y, radius * 1.5f, Tone.Hex("6AF0D0").Fade(.6f)));
        c.Move(at.X, at.Y, () =>
        {
            using (var wall = Geo.Disc(0, 0, 1.12f))
            {
                c.Fill(wall, new SKPoint(.6f, -1), new SKPoint(-.6f, 1), _light, _stone, _stone.Mix(_deep, .6f));
                c.Line(wall, _lead, .01f);
            }
            using (var ground = Geo.Disc(0, 0, 1)) c.Fill(ground, _lead, _deep.Mix(_lead, .5f));
            for (var i = 0; i < Ribs; i++)
                c.Move(0, 0, () =>
                {
                    // With two glasses that take turns, Ribs has to be even, or the last pane and
                    // the first would match.
                    Pane(c, Curve.Closed($"-.012,-.1! .012,-.1! .155,-.8! .12,-.92 0,-.965 -.12,-.92 -.155,-.8!"), _glass[i % 2]);
                    c.Trace($"0,-1.01! 0,-1.11!", _lead.Fade(.7f), .01f);
                }, turn: i * 360f / Ribs);
        }, radius);
    }

    /// <summary>Lead divides each in flutes, and across them in a border.</summary>
    static void Pane(SKCanvas c, SKPath pane, SKColor[] glass)
    {
        // Pane owns the path it is given and disposes of it here, so the caller must hand over a
        // fresh one.
        using (pane)
        {
            // The fill covers the inner half of this line, which leaves a pale rim .017 wide round
            // the glass.
            c.Line(pane, _light, .034f);
            c.Fill(pane, new SKPoint(0, -.45f), new SKPoint(0, -1), glass);
            c.Inside(pane, () =>
            {
                foreach (var aside in new[] { -.08f, 0, .08f }) c.Trace($"0,-.1! {aside},-1!", _lead.Fade(.4f), .005f);
                c.Trace($"-.2,-.7! 0,-.78 .2,-.7!", _lead.Fade(.8f), .007f);
                // the stone throws a shade on it
                c.Move(-.014f, .016f, () => c.Line(pane, _deep.Fade(.3f), .024f));
            });
            c.Line(pane, _lead, .008f);
        }
    }
}
