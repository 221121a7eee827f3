/*
 * Paints what can be heard or read again: speech balloons, a record and open books. Voice and
 * Message put their own marks on a shared Balloon, while Story builds a painter for a given sign,
 * so that one book serves several kinds of story.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>What one can hear and read again: voices, music, stories, messages.</summary>
static class Memories
{
    public static void Voice(Stage s, SKColor color)
    {
        Balloon(s, color);
        // Bars are centred on y -7, the middle of the balloon's body: the tallest, 44, runs from
        // -29 to 15. The radius of 3.6 is half the width and rounds the ends.
        foreach (var (x, h) in new[] { (-24f, 14f), (-12f, 30f), (0f, 44f), (12f, 24f), (24f, 12f) })
            s.Rect(x - 3.6f, -7 - h / 2, 7.2f, h, Tone.White, 3.6f);
    }

    public static void Message(Stage s, SKColor color)
    {
        Balloon(s, color);
        foreach (var x in new[] { -20f, 0, 20 }) s.Dot(x, -7, 7, Tone.White);
    }

    /// <summary>
    /// The body spans y -38 to 24 and the tail hangs to 44. The callers' marks rely on its middle
    /// at -7.
    /// </summary>
    static void Balloon(Stage s, SKColor color)
    {
        using var balloon = Svg("M-28 -38 H28 Q42 -38 42 -24 V10 Q42 24 28 24 H2 L-18 44 V24 H-28 Q-42 24 -42 10 V-24 Q-42 -38 -28 -38Z");
        s.Part(balloon, color, 2.6f, .2f);
    }

    public static void Music(Stage s, SKColor color)
    {
        using var record = Disc(4, 0, 38);
        s.Part(record, Tone.Night, 2.2f, 0);
        foreach (var r in new[] { 31f, 25 })
        {
            using var groove = Disc(4, 0, r);
            s.Line(groove, Tone.Dusk, 2);
        }
        using var label = Disc(4, 0, 15);
        s.Fill(label, color.Light(), color);
        s.Dot(4, 0, 3.4f, Tone.White);
        s.Move(-22, 12, () =>
        {
            const string note = "M-2 22 V-24 L26 -31 V14";
            // The dark strokes of stem and heads must all precede the white ones; otherwise the
            // edge of a head would cut across the white stem.
            s.Stroke(note, color.Edge(), 14);
            using var left = Oval(-9, 23, 11, 9);
            using var right = Oval(19, 15, 11, 9);
            s.Line(left, color.Edge(), 7);
            s.Line(right, color.Edge(), 7);
            s.Stroke(note, Tone.White, 7);
            s.Fill(left, Tone.White);
            s.Fill(right, Tone.White);
        }, .86f);
    }

    public static Action<Stage, SKColor> Story(string sign) => (s, color) =>
    {
        s.Move(0, 2, () =>
        {
            using var cover = Svg("M-46 -30 Q-22 -40 0 -28 Q22 -40 46 -30 V36 Q22 28 0 38 Q-22 28 -46 36Z");
            s.Part(cover, color, 2.6f, 0);
            using var left = Svg("M-40 -28 Q-20 -35 -2 -25 V31 Q-20 23 -40 29Z");
            s.Fill(left, Tone.Paper);
            using var right = Svg("M40 -28 Q20 -35 2 -25 V31 Q20 23 40 29Z");
            s.Fill(right, Tone.Mist);
            s.Stroke("M-33 -16 Q-20 -20 -9 -15 M-33 -4 Q-20 -8 -9 -3 M-33 8 Q-20 4 -9 9 M9 -15 Q20 -20 33 -16 M9 -3 Q20 -8 33 -4", Tone.Lilac, 3.4f);
        });
        // The same icon goes down twice: the wide white line of 15 stays visible as a band round
        // the narrower one of 5 and lifts the sign off the pages.
        s.Canvas.Icon(sign, 21, 21, 42, color.Mix(Tone.White, .1f), Tone.White, 15);
        s.Canvas.Icon(sign, 21, 21, 42, color, color.Edge(), 5);
    };
}
