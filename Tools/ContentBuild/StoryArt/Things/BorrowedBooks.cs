/*
 * Paints four books as one tilted pile, whose foot is the 0 that Draw sets. The table of books
 * goes from the lowest to the topmost, and Draw follows that order after a single shadow for the
 * whole pile. Book paints a spine around its own middle, whereas Lid works in the coordinates of
 * the pile and takes the last entry, so the order of the table decides which cover is seen.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What came back late last night, up to the librarian's chin.</summary>
static class BorrowedBooks
{
    /// <summary>
    /// Height of a spine and also the step from book to book, so the pile closes without gaps.
    /// </summary>
    const int High = 42;

    static readonly (string Title, string Cloth, int X, int Wide)[] _books =
    [
        ("星の図鑑", "2E6AA8", 4, 218), ("ねむりの科学", "C8465A", -5, 200), ("港の昔ばなし", "3A8A6C", 7, 212), ("時刻表", "E09A3A", -3, 186),
    ];

    public static void Draw(SKCanvas c) => c.Move(216, 762, () =>
    {
        using var whole = Geo.Round(new(-100, -_books.Length * High, 100, 0), 6);
        c.Throw(whole, -8, 10, Tone.Hex("5A3A6A").Fade(.6f), 7);
        // The lowest book stands on 0 and the fourth on -126, which puts its upper edge at -168,
        // where the shape of the shadow ends too.
        foreach (var (i, (title, cloth, x, wide)) in _books.Index()) c.Move(x, -i * High, () => Book(c, title, Shades.Of(Tone.Hex(cloth)), wide));
        Lid(c);
    }, 1, -3);

    /// <summary>Its spine is towards us, and it lies with its lower edge on 0.</summary>
    static void Book(SKCanvas c, string title, Shades cloth, int wide)
    {
        var half = wide / 2;
        using var spine = Geo.Round(new(-half, -High, half, 0), 7);
        c.Rim(spine, cloth.Line, 3);
        c.Down(spine, -High, 0, cloth.Light, cloth.Base, cloth.Shade);
        c.Inside(spine, () =>
        {
            for (var x = -half; x < half; x += 3) c.Trace($"{x},{-High}! {x},0!", cloth.Line.Fade(.12f), 1);
            foreach (var x in new[] { -half + 16, half - 16 })
            {
                c.Trace($"{x + 4},{-High}! {x + 4},0!", cloth.Line.Fade(.5f), 3);
                c.Trace($"{x},{-High}! {x},0!", Tone.Hex("FFE09A"), 3.4f);
            }
            c.Trace($"{-half},{-High + 5}! {half},{-High + 5}!", Tone.White.Fade(.5f), 3);
            // the one above lies a little over it
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"{-half},{-High}! {half},{-High}!", cloth.Shade, 7), 2);
        });
        c.Text(title, 0, -High / 2f, TextStyle.Title.At(23), Tone.Hex("FFF0C4"), Align.Center);
    }

    /// <summary>Of the topmost one something is seen from above.</summary>
    static void Lid(SKCanvas c)
    {
        var (_, colour, x, wide) = _books[^1];
        // Here x must be added by hand: 186 wide at -3, the near edge runs from -91 to 85, and the
        // far one, 18 higher, from -76 to 70.
        var (cloth, half, top) = (Shades.Of(Tone.Hex(colour)), wide / 2, -_books.Length * High);
        c.Part($"{x - half + 5},{top + 3}! {x - half + 20},{top - 15}! {x + half - 20},{top - 15}! {x + half - 5},{top + 3}!",
            cloth with { Base = cloth.Light }, .3f);
    }
}
