using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A crane folded from a sheet of drafting paper, that flies to the upper right. It is about two hundred units wide.</summary>
static class PaperCrane
{
    static readonly SKColor _line = Tone.Hex("3A3A8A"), _print = Tone.Hex("8AB4F0");

    public static void Draw(SKCanvas c)
    {
        // from the rear wing to the near one
        Fold(c, "C8D4FA", "8A9AE0", -6, 4, 44, -96, 34, 10);
        Fold(c, "B4C0F0", "7A86D4", -10, 14, -104, 36, -24, 30);
        Fold(c, "F4F8FF", "C0CCF6", 18, 12, 74, -52, 34, 26);
        Fold(c, "DCE4FC", "A8B4EC", 74, -52, 102, -40, 68, -34);
        Fold(c, "E8EEFF", "9CA8E6", -24, 8, 36, 8, 22, 34, -8, 40);
        Fold(c, "FFFFFF", "C4D0FA", -26, 10, -62, -92, 26, 14, 2, 26);
        c.Trace($"-62,-92! 2,26!", _line.Fade(.5f), 2);
        // the lines of the sheet are still on it
        foreach (var t in new[] { .3f, .5f, .7f })
            c.Trace($"{-26 - 36 * t},{10 - 102 * t}! {26 - 88 * t},{14 - 106 * t}!", _print, 2.4f);
    }

    static void Fold(SKCanvas c, string light, string dark, params float[] corners)
    {
        using var fold = Curve.Poly(corners);
        c.Fill(fold, new SKPoint(0, -90), new SKPoint(0, 40), Tone.Hex(light), Tone.Hex(dark));
        c.Line(fold, _line, 2.6f);
    }
}
