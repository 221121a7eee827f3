/*
 * Draws the end of a sleeve and its cuff with coordinates fixed around the wrist. The cloth goes
 * down first, then shade and folds held inside its shape, then two open lines along its edges, and
 * the cuff last, because it must cover the sleeve's lower end.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It comes from behind somebody's neck and over the shoulder. The wrist is at 0, and the hand hangs down from there.</summary>
static class EmbracingSleeve
{
    static readonly SKColor _line = Tone.Hex("6A3C5C");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var (cloth, cuff) = (Tone.Hex("F4ECF8"), Shades.Of(Tone.Hex("FFC42E")));
        using var sleeve = Curve.Closed("-58,-82! -46,-76! -27,-66! 2,-60 23,-45 32,-22! 0,-16 -26,4! -45,2 -52,-16 -65,-31 -92,-44! -77,-64!");
        c.Fill(sleeve, cloth);
        c.Inside(sleeve, () =>
        {
            // the head leaves it little light
            c.Fill(Curve.Closed("-102,-100! -42,-86! 10,-56! -5,-46! -19,-42! -25,-10! -102,-30!"), Tone.Hex("BCA8DC"));
            c.Fill(Curve.Closed("36,-20! 27,-38 15,-52! 19,-36 16,-18!"), Tone.Hex("D6C8EC"));
            c.Stroke($"22,-24 12,-33 -6,-37", 3, _line.Fade(.6f), .2f, .1f);
            c.Stroke($"-24,-22 -16,-32 -12,-46", 2.6f, _line.Fade(.6f), .2f, .1f);
        });
        // These points repeat part of the sleeve's own curve, so a change there has to be made
        // here too. The end at the upper left gets no line.
        c.Trace($"-27,-66! 2,-60 23,-45 32,-22!", _line, 2.6f);
        c.Trace($"-89,-43! -65,-32 -52,-17 -45,2 -28,5!", Tone.Hex("2A3448"), 2.8f);
        using var band = Curve.Closed("-33,-20! 0,-15 33,-24! 35,-12 32,3! 2,10 -25,7! -30,-6");
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"-22,12 2,16 29,9", 11, Tone.Hex("E8A098"), .5f, .5f), 1.6f);
        c.Part(band, cuff, 1.8f, .4f);
        c.Inside(band, () =>
        {
            // The ribs draw together downwards, from 24 to 21.6 for the last one, and run past the
            // band's lower edge, where Inside cuts them.
            foreach (var x in new[] { -20, -9, 2, 13, 24 }) c.Trace($"{x},-24 {x + 1},-6 {x * .9f},14", cuff.Line.Fade(.55f), 2);
        });
    }
}
