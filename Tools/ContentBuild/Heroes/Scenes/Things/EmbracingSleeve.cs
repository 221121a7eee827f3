using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It comes from behind somebody's neck and over the shoulder. The wrist is at 0, and the hand hangs down from there.</summary>
static class EmbracingSleeve
{
    static readonly SKColor _line = Tone.Hex("6A3C5C");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var (cloth, cuff) = (Tone.Hex("F4ECF8"), Shades.Of(Tone.Hex("FFC42E")));
        using var sleeve = Curve.Closed("-46,-93! -33,-86! -15,-76! 8,-64 24,-46 32,-22! 0,-16 -32,-18! -38,-27 -52,-42 -79,-54! -64,-74!");
        c.Fill(sleeve, cloth);
        c.Inside(sleeve, () =>
        {
            // the head leaves it little light
            c.Fill(Curve.Closed("-90,-110! -30,-96! 16,-62! 1,-50! -13,-46! -19,-10! -90,-40!"), Tone.Hex("BCA8DC"));
            c.Fill(Curve.Closed("36,-20! 27,-38 15,-52! 19,-36 16,-18!"), Tone.Hex("D6C8EC"));
            c.Stroke($"22,-24 12,-33 -6,-37", 3, _line.Fade(.6f), .2f, .1f);
            c.Stroke($"-24,-22 -16,-32 -12,-46", 2.6f, _line.Fade(.6f), .2f, .1f);
        });
        c.Trace($"-15,-76! 8,-64 24,-46 32,-22!", _line, 2.6f);
        c.Trace($"-76,-53! -52,-43 -39,-28 -31,-14!", Tone.Hex("2A3448"), 2.8f);
        using var band = Curve.Closed("-33,-20! 0,-15 33,-24! 35,-12 32,3! 2,10 -25,7! -30,-6");
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"-22,12 2,16 29,9", 11, Tone.Hex("E8A098"), .5f, .5f), 1.6f);
        c.Part(band, cuff, 1.8f, .4f);
        c.Inside(band, () =>
        {
            foreach (var x in new[] { -20, -9, 2, 13, 24 }) c.Trace($"{x},-24 {x + 1},-6 {x * .9f},14", cuff.Line.Fade(.55f), 2);
        });
    }
}
