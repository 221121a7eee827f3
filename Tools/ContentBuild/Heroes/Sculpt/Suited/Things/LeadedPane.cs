using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A pane of Itsuki's lantern, in centimetres from its middle: pieces of coloured glass in lead, with the flame behind them.</summary>
static class LeadedPane
{
    public const float Wide = 10, High = 18;

    public static void Paint(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 1), 11, Tone.Hex("FFD45A"), Tone.Hex("FFB83A"), Tone.Hex("F0902A"), Tone.Hex("D8661E"));
        // above and below it is as red as embers
        Piece(c, $"-6,-10! 6,-10! 6,-3.4! 3.4,-5.6 0,-6.4 -3.4,-5.6 -6,-3.4!", "FF7A1E", "C8281E");
        Piece(c, $"-6,-3.4! -3.4,-5.6 0,-6.4! -1.6,-3.6 -3.6,-1 -6,.6!", "FFD84A", "F0901E");
        Piece(c, $"6,-3.4! 3.4,-5.6 0,-6.4! 1.6,-3.6 3.6,-1 6,.6!", "FFD84A", "F0901E");
        Piece(c, $"-6,10! 6,10! 6,5.4! 3,7 0,5.8 -3,7 -6,5.4!", "F0501E", "A81E2E");
        Piece(c, $"-6,5.4! -3,7 0,5.8! -2,4 -4,3.4 -6,3.6!", "FFC02E", "E0701E");
        Piece(c, $"6,5.4! 3,7 0,5.8! 2,4 4,3.4 6,3.6!", "FFC02E", "E0701E");
        foreach (var (x, y, size) in new[] { (-2.7f, -7.6f, .9f), (2.9f, -7.2f, .7f) })
        {
            using var star = Geo.Star(x, y, size, 4, .4f);
            c.Fill(star, Tone.Hex("FFF8C8"));
        }
        // the glass is not quite even
        foreach (var (x, wide) in new[] { (-3.4f, .5f), (-2.5f, .18f), (3.1f, .3f) }) c.Trace($"{x - 1},4! {x + 1},-4!", Tone.White.Fade(.6f), wide);
    }

    static void Piece(SKCanvas c, FormattableString outline, string light, string dark)
    {
        using var piece = Curve.Closed(outline);
        c.Fill(piece, default, new SKPoint(0, piece.Bounds.MidY * 1.5f), Tone.Hex(light), Tone.Hex(dark));
        c.Line(piece, Tone.Hex("1A0410"), .5f);
    }
}
