using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Form of all banners: words on the left on a leaning shade, the picture to the right.</summary>
static class Banner
{
    public const int Width = 640, Height = 200;

    public static void Words(SKCanvas c, string lead, string title, SKColor upper, SKColor lower)
    {
        Shade(c, upper);
        Headline.Paint(c, 212, 104, 376, 70, lead, title, lower, .66f);
    }

    /// <summary>A few great words, for a banner that is shown at a third of its size.</summary>
    public static void Lines(SKCanvas c, string first, string second, SKColor upper, SKColor lower)
    {
        Shade(c, upper);
        var light = lower.Mix(Tone.White, .65f);
        Headline.Paint(c, 250, 62, 470, 98, "", first, light);
        Headline.Paint(c, 250, 148, 470, 78, "", second, light);
    }

    static void Shade(SKCanvas c, SKColor upper)
    {
        using var shade = Poly(0, P(-20, -2), P(430, -2), P(395, Height + 2), P(-20, Height + 2));
        c.Fill(shade, P(0, 0), P(430, 0), Tone.Night.Fade(.78f), upper.Mix(Tone.Night, .6f).Fade(.55f), Tone.Night.Fade(0));
    }
}
