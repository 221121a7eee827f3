using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A brow that shone dark through a fringe would look like a scar: the hair covers it. In pixels of its still.</summary>
static class CoveringFringe
{
    static readonly SKColor _light = Tone.Hex("C38BD6"), _shade = Tone.Hex("A45CCF"), _line = Tone.Hex("7A3AB2");

    public static void Draw(SKCanvas c)
    {
        c.Fill("886,412! 890,404 896,391! 903,404! 897,409 894,413!", _light);
        c.Fill("896,390! 902,384 907,384! 913.4,389! 913,396 903,404!", _shade);
        c.Fill("904,384! 907,380 918,376! 921,385 923,394! 912,389!", _light);
        c.Fill("917,375! 924.4,375! 924.4,393! 922,392 920,385!", _shade);
        c.Fill("925,375.5! 930,375.5! 930,382! 925.4,382!", Tone.Hex("EB9793"));
        c.Stroke($"894,378 905,385.2 913,389.2 924,394.6", 2.2f, _line, .1f, .1f);
        c.Trace($"924.3,374 924.8,386 924.7,394", _line, 1);
        c.Trace($"884,411.6 890,412.6 896,413.6", _line, 1.1f);
    }
}
