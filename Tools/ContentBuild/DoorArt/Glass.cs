using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>A splinter of the door's pane, with the colours of the light behind in it and bright cut edges.</summary>
static class Glass
{
    public const int Width = 120, Height = 260;

    public static void Paint(SKCanvas c)
    {
        SKPoint top = new(58, 6), right = new(112, 92), low = new(46, 254), left = new(8, 128), ridge = new(62, 104);
        using var whole = Geo.Poly(0, top, right, low, left);
        c.Fill(whole, new SKPoint(0, 30), new SKPoint(Width, 220), Tone.Hex("FFE48C").Fade(.95f), Tone.Hex("FF8CC0").Fade(.85f), Tone.Hex("8A7CFF").Fade(.8f),
            Tone.Hex("7CF0FF").Fade(.9f));
        using var lit = Geo.Poly(0, top, right, ridge);
        c.Fill(lit, Tone.White.Fade(.85f), Tone.White.Fade(.3f));
        using var dim = Geo.Poly(0, left, ridge, low);
        c.Fill(dim, Tone.Hex("4A2CA8").Fade(.5f), Tone.Hex("4A2CA8").Fade(.1f));
        c.Line(whole, Tone.White, 5);
    }
}
