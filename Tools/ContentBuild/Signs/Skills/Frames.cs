using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Skills;

/// <summary>Tiles and frames of skill icons, 128 x 128. A frame is open in the middle and lies over its icon.</summary>
static class Frames
{
    static readonly SKColor[] Metals = [Tone.Bronze, Tone.Silver, Tone.Gold];

    /// <summary>The ground of a chaos skill: a cut tile that ends inside the frame.</summary>
    public static void Tile(SKCanvas c, SKColor color)
    {
        using var tile = Geo.Cut(Box(9, 9, 110, 110), 22, 8);
        c.Fill(tile, P(20, 0), P(100, 128), color.Light(), color, color.Shade());
        c.Dots(tile, P(50, 30), P(130, 130), Tone.White.Fade(.22f), 8);
    }

    /// <summary>The ground of a part skill.</summary>
    public static void Plate(SKCanvas c, SKColor color)
    {
        using var disc = Disc(64, 64, 54);
        c.Fill(disc, P(20, 0), P(100, 128), color.Light(), color, color.Shade());
        c.Dots(disc, P(50, 30), P(130, 130), Tone.White.Fade(.22f), 8);
    }

    /// <param name="grade">1 plain, 2 bright, 3 a hero's own</param>
    public static void Cut(SKCanvas c, int grade)
    {
        using var outer = Geo.Cut(Box(7, 7, 114, 114), 24, 9);
        Rim(c, outer, grade);
    }

    /// <summary>Round frame with a pip for each grade of strength.</summary>
    public static void Round(SKCanvas c, int grade)
    {
        using var outer = Disc(64, 62, 55);
        Rim(c, outer, grade);
        for (var i = 0; i < grade; i++)
        {
            var x = 64 + (i - (grade - 1) / 2f) * 25;
            c.Facets([P(x, 102), P(x + 11, 113), P(x, 124), P(x - 11, 113)], Metals[grade - 1], .4f, 2, 5);
        }
    }

    static void Rim(SKCanvas c, SKPath outer, int grade)
    {
        var metal = Metals[grade - 1];
        c.Line(outer, metal.Edge(), 13);
        if (grade < 3) c.Line(outer, P(0, 0), P(128, 128), metal.Light(), metal, 7.5f);
        else
        {
            using var run = SKShader.CreateLinearGradient(P(0, 0), P(128, 128), [Tone.Gold, Tone.HoloPink, Tone.HoloCyan, Tone.Gold], SKShaderTileMode.Clamp);
            using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7.5f, Shader = run };
            c.DrawPath(outer, pen);
        }
    }
}
