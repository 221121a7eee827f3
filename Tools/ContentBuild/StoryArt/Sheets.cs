using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.StoryArt;

static class Sheets
{
    /// <summary>Paper, a card or a board as it lies on a picture: cut out with a white edge, and with its shadow.</summary>
    public static void Sheet(this SKCanvas c, SKRect area, float radius, SKColor top, SKColor? bottom = null)
    {
        using var outline = Geo.Round(area, radius);
        c.Shadow(outline, 8, 8);
        c.Line(outline, Tone.White, 12);
        c.Line(outline, Tone.Dusk, 5);
        c.Fill(outline, top, bottom ?? top);
    }
}
