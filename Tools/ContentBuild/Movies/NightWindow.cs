/*
 * Paints a moonlit arched window and the light it throws on the floor. Paint builds it from back
 * to front: the stone, the sky laid over it so that only a frame remains, the bars, the ledge, and
 * at last the patches of light. The constants are shared by all steps, so moving an edge moves the
 * arch, the bars' ends and the light with it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Movies;

/// <summary>A high window in the wall behind whoever has lost, and the moonlight that falls through its panes onto the floor before it.</summary>
static class NightWindow
{
    public const int Width = 900, Height = 900;

    const float Left = 300, Right = 840, Top = 30, Sill = 560, Stone = 30, Floor = 640, End = 880;

    static readonly SKColor _night = Tone.Hex("2C3AB4"), _dusk = Tone.Hex("A878F0"), _moon = Tone.Hex("FFE68A"), _stone = Tone.Hex("7C82CE"),
        _lead = Tone.Hex("3A3478"), _light = Tone.Hex("A8C4FF");

    public static void Paint(SKCanvas c)
    {
        using var wall = Opening(Stone);
        using var sky = Opening(0);
        c.Shadow(wall, 8, 14);
        c.Part(wall, Shades.Of(_stone), 3, 1.4f);
        foreach (var side in new[] { Left - Stone, Right })
            foreach (var joint in new[] { 370, 470 }) Bar(c, side, joint, Stone, 4, _lead.Fade(.6f));
        c.Fill(sky, _night, _dusk);
        // The clip lets stars, clouds and bars run past the arch and still end at its edge.
        c.Inside(sky, () =>
        {
            Sky(c);
            foreach (var (x, y, wide, high) in new[] { (474f, 0f, 14f, Sill), (652, 0, 14, Sill), (Left, 330, Right - Left, 14) })
            {
                Bar(c, x, y, wide, high, _lead);
                // The lighter bar starts at the same corner but is 10 smaller each way, at least
                // 4. Of a bar 14 wide, 10 stay dark on the right.
                Bar(c, x, y, MathF.Max(4, wide - 10), MathF.Max(4, high - 10), _stone);
            }
        });
        c.Line(sky, _lead, 6);
        using var ledge = Geo.Round(Geo.Box(Left - 52, Sill - 4, Right - Left + 104, 34), 6);
        c.Shadow(ledge, 8, 10);
        c.Part(ledge, Shades.Of(_stone.Mix(Tone.White, .16f)), 3, 1.4f);
        Fall(c);
    }

    static SKPath Opening(float wider)
    {
        // With 0 the arch spans 300 to 840 with its crown at 60; with 30 it spans 270 to 870 with
        // its crown at 30. Both end at the sill, so the frame has no lower side, and the ledge
        // covers that edge.
        var (left, top, right, round) = (Left - wider, Top + Stone - wider, Right + wider, (Right - Left) / 2 + wider);
        return Geo.Svg($"M{left} {Sill} V{top + round * .8f} A{round} {round * .8f} 0 0 1 {right} {top + round * .8f} V{Sill} Z");
    }

    static void Sky(SKCanvas c)
    {
        // A fixed seed gives the same stars in each build. One more draw from the dice would shift
        // all that follow.
        var dice = new Random(5);
        for (var i = 0; i < 46; i++)
        {
            using var star = Geo.Disc(dice.Next((int)Left, (int)Right), dice.Next(70, 460), 1.6f + 2.8f * dice.NextSingle());
            c.Fill(star, Tone.White.Fade(.9f));
        }
        c.Glow(710, 220, 230, _light.Fade(.5f));
        c.Move(710, 220, () => FullMoon.Draw(c, _moon), 1.16f);
        foreach (var (x, y, wide) in new[] { (340, 540, 150), (500, 580, 140), (660, 556, 130), (810, 530, 140) })
        {
            using var cloud = Curve.Oval(x, y, wide, wide * .44f);
            c.Fill(cloud, Tone.Hex("FFD8F0"), _dusk);
        }
    }

    static void Bar(SKCanvas c, float x, float y, float wide, float high, SKColor colour)
    {
        using var bar = Geo.Round(Geo.Box(x, y, wide, high), 2);
        c.Fill(bar, colour);
    }

    /// <summary>Each pane throws its own light, which spreads towards the viewer.</summary>
    static void Fall(SKCanvas c)
    {
        foreach (var (from, to) in new[] { (0f, .31f), (.35f, .56f), (.6f, 1f) })
            foreach (var (near, far) in new[] { (0f, .42f), (.5f, 1f) })
            {
                // Three columns by two rows make six patches. Light fades away from the wall: the
                // first row goes from .5 to about .28, the second from .375 to .12.
                using var pane = Geo.Poly(0, At(from, near), At(to, near), At(to, far), At(from, far));
                c.Fill(pane, _light.Fade(.5f * (1 - .5f * near)), _light.Fade(.4f * (1 - .7f * far)));
            }
    }

    /// <summary>
    /// Across and down run from 0 to 1. The near edge spans 300 to 840 at y 640, the far one 10 to
    /// 760 at y 880, so the middle lands at 477.5, 760.
    /// </summary>
    static SKPoint At(float across, float down) =>
        new(float.Lerp(float.Lerp(Left, Right, across), float.Lerp(10, 760, across), down), float.Lerp(Floor, End, down));
}
