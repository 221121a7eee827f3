using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Form of all banners: words on the left on a leaning shade, the picture to the right.</summary>
static class Banner
{
    public const int Width = 640, Height = 200;

    static readonly TextStyle Letters = new(Weight.Black, 96, .5f, .94f);

    public static void Words(SKCanvas c, string lead, string title, SKColor upper, SKColor lower)
    {
        Shade(c, upper);
        Headline.Paint(c, 212, 104, 376, 70, lead, title, lower, .66f);
    }

    /// <summary>A few great words, for a banner that is shown at a third of its size. They keep off the foot, over which home lays a line of its own.</summary>
    public static void Lines(SKCanvas c, string first, string second)
    {
        c.Text(first, 226, 54, Letters.At(84), Tone.White, Align.Center, max: 366);
        c.Text(second, 220, 127, Letters.At(72), Tone.White, Align.Center);
    }

    /// <summary>One great word, for the same use.</summary>
    public static void Line(SKCanvas c, string word) => c.Text(word, 24, Height / 2f, Letters.At(100), Tone.White, max: 372);

    /// <summary>Dark enough for letters that have no rim; it ends at a bright edge, over which hair may fall.</summary>
    public static void Ground(SKCanvas c, SKColor edge)
    {
        using var ground = Poly(0, P(-20, -2), P(452, -2), P(416, Height + 2), P(-20, Height + 2));
        using var line = Poly(0, P(452, -2), P(468, -2), P(432, Height + 2), P(416, Height + 2));
        c.Fill(ground, P(0, 0), P(120, Height), Tone.Dusk, Tone.Night);
        c.Fill(line, edge);
    }

    static void Shade(SKCanvas c, SKColor upper)
    {
        using var shade = Poly(0, P(-20, -2), P(430, -2), P(395, Height + 2), P(-20, Height + 2));
        c.Fill(shade, P(0, 0), P(430, 0), Tone.Night.Fade(.78f), upper.Mix(Tone.Night, .6f).Fade(.55f), Tone.Night.Fade(0));
    }
}
