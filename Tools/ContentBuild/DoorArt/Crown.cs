using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The left end of the crystals that crown what a draw has brought. The light behind them shines through.</summary>
static class Crown
{
    public const int Width = 400, Height = 600;

    /// <summary>From the back to the front: way in degrees from above, length, width and colour.</summary>
    static readonly (float Turn, float Length, float Width, SKColor Colour)[] Crystals = [
        (-20, 330, 70, Tone.HoloPink), (-52, 360, 76, Tone.HoloCyan), (-88, 350, 74, Tone.HoloPink), (-124, 320, 70, Tone.Blue),
        (-36, 290, 64, Tone.Hex("9A6BFF")), (-106, 280, 60, Tone.Hex("9A6BFF")), (-70, 290, 66, Tone.Blue), (-142, 270, 60, Tone.HoloCyan)];

    public static void Paint(SKCanvas c)
    {
        foreach (var (turn, length, width, colour) in Crystals) c.Move(380, 330, () => Crystal(c, Shard(0, 0, width, length), colour), turn: turn);
        c.Sparkle(96, 150, 30);
        c.Sparkle(60, 420, 20);
    }

    static void Crystal(SKCanvas c, SKPoint[] rim, SKColor colour)
    {
        var (foot, tip) = (P(0, 0), rim[2]);
        using var whole = Poly(0, rim);
        using var lit = Poly(0, rim[0], rim[1], tip, foot);
        using var ridge = Poly(0, tip, foot);
        using (var glow = SKImageFilter.CreateBlur(9, 9))
        using (var paint = new SKPaint { ImageFilter = glow })
        {
            c.SaveLayer(paint);
            c.Fill(whole, colour.Mix(Tone.White, .4f).Fade(.5f));
            c.Restore();
        }
        c.Fill(whole, colour.Shade(1.4f).Fade(.86f), colour.Mix(Tone.White, .3f).Fade(.9f));
        c.Fill(lit, Tone.White.Fade(.86f), colour.Mix(Tone.White, .5f).Fade(.8f));
        c.Line(ridge, Tone.White.Fade(.9f), 3);
        c.Line(whole, Tone.White.Fade(.9f), 3);
    }
}
