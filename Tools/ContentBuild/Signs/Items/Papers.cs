/*
 * Paints paper goods on a grid from about -50 to 50, in the signature of stage and colour that
 * Shapes.All stores. The kinds of ticket share one private painter and differ in their text, in
 * the holo effect or in what is added on top. Pictures are layered from back to front, and knots,
 * seals and rosettes are placed late because they cover the ends of the pieces beneath them.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>Tags, tickets, letters: what this town hall runs on.</summary>
static class Papers
{
    /// <summary>Luggage tag with a star; its metal tells what it breaks the limit of.</summary>
    public static void Tag(Stage s, SKColor color) => s.Move(0, 2, () =>
    {
        // The string starts at y -34, below the tag's upper edge at -44. Since the tag is painted
        // after it, the string seems to come from behind.
        s.Stroke("M0 -34 C-8 -52 -28 -50 -30 -38", Tone.Red.Edge(), 8);
        s.Stroke("M0 -34 C-8 -52 -28 -50 -30 -38", Tone.Red, 4.2f);
        using var tag = Poly(4, P(-14, -44), P(14, -44), P(29, -25), P(29, 44), P(-29, 44), P(-29, -25));
        s.Part(tag, color, 2.4f, 0);
        s.Inside(tag, () =>
        {
            // The band is 20 wide and slants 28 to the left on its way down; it overshoots the tag
            // above and below and is trimmed by Inside.
            using var flash = Poly(0, P(-6, -46), P(14, -46), P(-14, 46), P(-34, 46));
            s.Fill(flash, Tone.White.Fade(.5f));
            using var shade = Poly(0, P(20, -46), P(40, -46), P(40, 46), P(2, 46));
            s.Fill(shade, color.Shade(1.3f).Fade(.7f));
        });
        using var hole = Disc(0, -30, 6.5f);
        s.Line(hole, color.Edge(), 6);
        s.Fill(hole, Tone.White);
        using var star = Star(0, 11, 22, 5, .5f, 1.5f);
        s.Part(star, Tone.White, 2.4f, 0);
    }, turn: 14);

    public static void Bookmark(Stage s, SKColor color)
    {
        s.Move(0, 0, () =>
        {
            using var mark = Poly(2, P(-20, -42), P(20, -42), P(20, 44), P(0, 30), P(-20, 44));
            s.Part(mark, color, 2.4f, .3f);
            s.Rect(-13, -34, 3, 66, Hue.Brass);
            s.Rect(10, -34, 3, 58, Hue.Brass);
            using var face = Disc(0, -10, 12);
            s.Part(face, Tone.Paper, 1.8f, 0);
            s.Stroke("M0 -17 V-10 L5 -6", Tone.Night, 3.4f);
            s.Stroke("M0 -42 C4 -54 18 -50 22 -44 M0 -42 C0 -52 10 -56 16 -54", Tone.Pink, 3.4f);
        }, 1.1f, 12);
    }

    /// <summary>An envelope that rings: whoever gets it has to come.</summary>
    public static void Summons(Stage s, SKColor color)
    {
        s.Move(0, 4, () =>
        {
            s.Panel(-43, -28, 86, 60, Tone.Paper, 4, 2.4f, 0);
            using var lower = Svg("M-43 32 L-8 2 H8 L43 32Z");
            s.Fill(lower, Tone.Mist);
            s.Stroke("M-42 30 L-8 2 M42 30 L8 2", Tone.Lilac, 2.4f);
            // The flap comes after the lower folds, and its tip at y 12 disappears under the seal,
            // which covers -12 to 20.
            using var flap = Poly(5, P(-43, -28), P(43, -28), P(0, 12));
            s.Part(flap, Tone.White, 2.2f, 0);
            using var seal = Disc(0, 4, 16);
            s.Part(seal, color, 2.2f, .3f);
            s.Move(0, 4, () => s.Stroke("M-6 -5 Q-6 5 5 6 M-7 -5 l3 -1 M5 7 l2 -3", Tone.White, 4.6f));
        }, turn: -6);
        // The ringing marks are drawn outside the Move above, so they neither shift nor turn with
        // the envelope.
        s.Stroke("M-40 -34 q-5 -7 0 -14 M40 -38 q6 -6 2 -13 M-28 -40 q-2 -5 0 -9 M29 -43 q3 -4 1 -8", color, 4);
    }

    /// <summary>Several things in one parcel.</summary>
    public static void Parcel(Stage s, SKColor color)
    {
        // The lid widens to 42 on either side at y -12, exactly the width and top of the box, so
        // the two have to change together.
        using var top = Poly(2, P(-30, -30), P(30, -30), P(42, -12), P(-42, -12));
        s.Part(top, color.Light(), 2.4f, 0);
        s.Panel(-42, -12, 84, 52, color, 3, 2.4f, .24f);
        s.Rect(-8, -30, 16, 18, Tone.Pink.Light());
        s.Rect(-9, -12, 18, 52, Tone.Pink);
        using var left = Svg("M0 -28 C-12 -52 -38 -50 -32 -36 C-28 -28 -12 -26 0 -28Z");
        s.Part(left, Tone.Pink, 2.2f, 0);
        using var right = Svg("M0 -28 C12 -52 38 -50 32 -36 C28 -28 12 -26 0 -28Z");
        s.Part(right, Tone.Pink, 2.2f, .3f);
        // Both loops of the bow meet at (0, -28); the knot lies over that point from y -34 to -23
        // and has to come last of the three.
        s.Panel(-8, -34, 16, 11, Tone.Pink.Light(), 4, 2, 0);
        s.Panel(15, 6, 22, 16, Tone.Paper, 2, 1.4f, 0);
        s.Rect(19, 12, 14, 3, Tone.Lilac);
    }

    /// <summary>
    /// These wrappers have the two arguments that the delegates in Shapes.All take; text and holo
    /// could not be passed through those.
    /// </summary>
    public static void Ticket(Stage s, SKColor color) => Ticket(s, color, "1");
    public static void TenTicket(Stage s, SKColor color) => Ticket(s, color, "10");
    public static void SrTicket(Stage s, SKColor color) => Ticket(s, color, "SR");
    public static void SsrTicket(Stage s, SKColor color) => Ticket(s, color, "SSR", holo: true);

    /// <summary>The same with a diamond on it: it was paid for.</summary>
    public static void PaidTicket(Stage s, SKColor color)
    {
        Ticket(s, color, "1");
        // Drawn after Ticket has returned, so the diamond stands upright although the ticket is
        // turned by -14.
        s.Canvas.Diamond(29, 24, 17);
    }

    static void Ticket(Stage s, SKColor color, string text, bool holo = false) => s.Move(0, 0, () =>
    {
        // The two arcs of radius 10 bite inward at the middle of the short sides, to x 36 and -36.
        using var paper = Svg("M-46 -28 H46 V-10 A10 10 0 0 0 46 10 V28 H-46 V10 A10 10 0 0 0 -46 -10Z");
        s.Part(paper, color, 2.4f, 0);
        s.Inside(paper, () =>
        {
            if (holo) s.Canvas.Holo(paper);
            using var shade = Poly(0, P(-46, 18), P(46, 2), P(46, 30), P(-46, 30));
            // On a holo ticket the shade is kept at .35 instead of .9, as it lies over the effect
            // and would otherwise hide it.
            s.Fill(shade, color.Shade(1.4f).Fade(holo ? .35f : .9f));
            s.Canvas.Stripes(paper, Tone.White.Fade(.16f), 7, 11);
            // Six dashes, from y -24 to 21 in steps of 9, part the stub with the star from the
            // text.
            for (var y = -24; y < 28; y += 9) s.Rect(-24, y, 3, 5, Tone.White, 1);
        });
        using var star = Star(-35, 0, 8, 5, .5f);
        s.Fill(star, Tone.White);
        // Three letters such as SSR get size 31; one or two get 40.
        s.Text(text, 12, 0, text.Length > 2 ? 31 : 40, Tone.White, 60, color.Edge(), .24f, 1);
    }, turn: -14);

    public static void Honor(Stage s, SKColor color)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // For side 1 the band runs from x 4 out to 26 and back to -10; side -1 mirrors it. The
            // two cross at the middle, where the rosette covers their upper ends.
            using var band = Svg($"M{side * 4} 8 L{side * 26} 46 L{side * 13} 43 L{side * 6} 52 L{-side * 10} 14Z");
            s.Part(band, side < 0 ? Tone.Pink : Tone.Pink.Shade(), 2.2f, 0);
        }
        using var rosette = Star(0, -8, 38, 12, .84f, 3);
        s.Part(rosette, color, 2.4f, .2f);
        using var face = Disc(0, -8, 25);
        s.Part(face, Tone.Paper, 2, 0);
        s.Text("号", 0, -9, 32, color.Mix(Tone.Orange, .6f).Shade(1.6f));
    }
}
