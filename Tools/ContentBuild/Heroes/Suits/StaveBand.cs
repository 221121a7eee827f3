using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Five lines on a ribbon that flies through the air, with the notes of a tune.</summary>
static class StaveBand
{
    static Shades Metal => Shades.Brass;

    /// <param name="turn">of the notes, in degrees</param>
    public static void Draw(SKCanvas c, Ribbon band, Shades tone, SKColor edge, float turn, params (float Along, float Across, float Size)[] notes)
    {
        using var whole = band.Outline;
        c.Rim(whole, tone.Line, 3);
        c.Fill(whole, tone.Base, tone.Base.Mix(tone.Shade, .7f));
        foreach (var side in new[] { -1f, .9f }) c.Fill(band.Slice(0, 1, _ => side, _ => side + .1f), Metal.Base);
        for (var i = -2; i <= 2; i++)
        {
            using var line = band.Slice(0, 1, _ => i * .32f - .03f, _ => i * .32f + .03f);
            c.Fill(line, Tone.White.Fade(.85f));
        }
        Back(c, band, tone);
        foreach (var (along, across, size) in notes) Note(c, band.Point(along, across), size, edge, turn);
    }

    /// <summary>Behind the last note it turns over, and shows its dark back up to the tip.</summary>
    static void Back(SKCanvas c, Ribbon band, Shades tone)
    {
        const float from = .8f, turned = .94f;
        using var back = band.Slice(from, 1, Edge, _ => 1);
        c.Rim(back, tone.Line, 2);
        c.Fill(back, tone.Shade.Mix(tone.Line, .55f));
        using var hem = band.Slice(from, 1, Edge, t => Edge(t) + .14f);
        c.Fill(hem, Metal.Base);

        static float Edge(float t) => 1 - 2 * MathF.Min(1, (t - from) / (turned - from));
    }

    public static void Note(SKCanvas c, SKPoint at, float size, SKColor edge, float turn = 0) =>
        c.Move(at.X, at.Y, () => c.Icon("note", 0, 0, size, Metal.Base, edge, 5), turn: turn);
}
