/*
 * Paints words and a burst of points as pictures, each listed in Pictures with its size and the
 * action that fills it. Rank, Letter and the entry for "Win" turn text into an outline and hand it
 * to Cast, which alone knows how metal looks; Burst paints the star by itself. Places are fixed
 * numbers that suit the listed sizes, so a new size needs new places too.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Movies;

/// <summary>Ranks and other words of cast metal.</summary>
static class CastWords
{
    /// <summary>
    /// Colours from the top of the letters to their bottom, parted by single spaces. The fourth is
    /// the darkest and a pale one follows at once: that jump is the mirrored horizon, and the other
    /// metals keep it at the same place.
    /// </summary>
    const string Gold = "FFFBE0 FFE27A FFC02E D9781A FFE9A0 FFD04A";

    /// <summary>
    /// The single letters are painted in the same coordinates as the whole rank but 1.5 times as
    /// large, so their 1140 by 540 is 760 by 360 times 1.5.
    /// </summary>
    public static readonly (string Name, int Width, int Height, Action<SKCanvas> Paint)[] Pictures =
    [
        ("RankSsr", 760, 360, static c => Rank(c, "SSR", "8A3A10", Gold)),
        ("Win", 1080, 360, static c =>
        {
            using var letters = Lettering.Outline("WIN!", 540, 180, new(Weight.Black, 300, 1), Align.Center);
            Cast(c, letters, "8A3A10", Gold);
        }),
        ("WinBurst", 1100, 720, Burst),
        .. Enumerable.Range(0, 3).Select(i => ($"RankSsr{i + 1}", 1140, 540, (Action<SKCanvas>)(c => c.Move(0, 0, () => Letter(c, i), 1.5f)))),
        ("RankSr", 760, 360, static c => Rank(c, "SR", "3E4A7A", "FFFFFF DCE6F8 A9B8D8 7484B0 EEF4FF BFCCE6")),
        ("RankR", 760, 360, static c => Rank(c, "R", "6A3018", "FFF0DC F0BC90 D48E58 9A5630 FFD8B4 D69A6C")),
    ];

    /// <summary>A rank as a piece of cast metal: light from above on its edges, and the horizon mirrored in it.</summary>
    static void Rank(SKCanvas c, string rank, string dark, string metal)
    {
        using var letters = Lettering.Outline(rank, 380, 180, new(Weight.Black, 300, Space.Slant), Align.Center);
        Cast(c, letters, dark, metal);
    }

    /// <summary>One letter of the highest rank, at its place in the word.</summary>
    static void Letter(SKCanvas c, int number)
    {
        var style = new TextStyle(Weight.Black, 300, Space.Slant);
        using var word = Lettering.Outline("SSR", 380, 180, style, Align.Center);
        using var before = Lettering.Outline("SSR"[..(number + 1)], 0, 180, style, Align.Left);
        using var letter = Lettering.Outline("SSR"[number..(number + 1)], 0, 180, style, Align.Left);
        // A letter outlined alone starts at 0, so it is moved until its right edge lies where the
        // word has it. The word up to and including this letter gives that edge with all spacing:
        // for number 1 it is the right edge of "SS", counted from the left edge of "SSR".
        letter.Transform(SKMatrix.CreateTranslation(word.Bounds.Left - before.Bounds.Left + before.Bounds.Right - letter.Bounds.Right, 0));
        Cast(c, letter, "8A3A10", Gold);
    }

    /// <summary>Joy that bursts out from behind a word: long and short points in turn, hot in the middle.</summary>
    static void Burst(SKCanvas c)
    {
        const int points = 19;
        var dice = new Random(3);
        using var star = Geo.Poly(3, [.. Enumerable.Range(0, points * 2).Select(i =>
        {
            // A corner strays by less than a third of a step, so the corners stay in order and the
            // outline does not cross itself.
            var (sin, cos) = MathF.SinCos((i + .3f * dice.NextSingle()) * MathF.PI / points);
            var away = i % 2 == 0 ? .8f + .2f * dice.NextSingle() : .6f;
            // At most 530 and 340 from the middle, which leaves 20 free on each side for the lines
            // round the star.
            return new SKPoint(550 + 530 * away * cos, 360 + 340 * away * sin);
        })]);
        c.Line(star, Tone.Ink.Mix(Tone.Hex("5A1E8A"), .5f), 26);
        c.Line(star, Tone.White, 14);
        c.Fill(star, Tone.Hex("FF5C6E"), Tone.Hex("C2206E"));
        c.Inside(star, () =>
        {
            c.Glow(550, 360, 420, Tone.Hex("FFB03C"));
            c.Dots(star, new(550, 330), new(550, 760), Tone.White.Fade(.3f), 22);
        });
    }

    static void Cast(SKCanvas c, SKPath letters, string dark, string metal)
    {
        var (top, bottom) = (new SKPoint(0, letters.Bounds.Top), new SKPoint(0, letters.Bounds.Bottom));
        // The widest line comes first, as each later one covers its middle. Outside the letters 9
        // of ink, 8 of white and 6 of the dark colour stay visible; the fill then hides the inner
        // halves.
        c.Line(letters, Tone.Ink.Mix(Tone.Hex("5A1E8A"), .5f), 46);
        c.Line(letters, Tone.White, 28);
        c.Line(letters, Tone.Hex(dark), 12);
        c.Fill(letters, top, bottom, [.. metal.Split(' ').Select(Tone.Hex)]);
        c.Inside(letters, () =>
        {
            // Moved down, the outline shows as light under upper edges; moved up, the next one
            // darkens the lower edges.
            c.Move(0, 7, () => c.Line(letters, Tone.White.Fade(.95f), 7));
            c.Move(0, -7, () => c.Line(letters, Tone.Hex(dark).Fade(.7f), 6));
            c.Line(letters, Tone.Hex(dark), 3);
        });
    }
}
