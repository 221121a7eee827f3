/*
 * Yields one 240 x 240 stamp for each row of the stamps table. The hero column decides the kind:
 * the name of a cat gives a drawn cat, and anything else is read as one of the guests. Both kinds
 * end with Words, so the text lies over the figure.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery.Pieces;
using Pelso.ContentBuild.Signs.Items;
using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Stamps of the phone chat: a face and a word. One of the heroes sends cats without words.</summary>
static class StampMaker
{
    const int Size = 240, Rim = 6;

    /// <summary>
    /// Keys are the enum's names in lower case, and the table has to spell them just so; otherwise
    /// the row is taken for a hero.
    /// </summary>
    static readonly Dictionary<string, Life.Cat> Cats = Enum.GetValues<Life.Cat>().ToDictionary(c => c.ToString().ToLowerInvariant());

    public static IEnumerable<Product> Products(string root, Guests guests)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/stamps.tsv"));
        foreach (var row in table.Rows)
        {
            var (text, color) = (row["text"], row.Color("colour"));
            var path = PelsoPathGetter.GetStampSnsPath(row.Int("set"), row.Int("number"));
            if (Cats.TryGetValue(row["hero"], out var cat))
                yield return Sign.Of(path, Size, Size, row.Whole(table), c =>
                {
                    Cutout.Paint(c, Size, s => s.Move(cat == Life.Cat.Sleeps ? -4 : -5, 34, () => s.Puss(cat, color), cat == Life.Cat.Sleeps ? 2 : 1.75f));
                    Words(c, text, Tone.Pink);
                });
            else
            {
                var hero = guests.ReadOne(row, "hero");
                yield return Sign.Of(path, Size, Size, row.Whole(table) + guests.SourceOf([hero]), c =>
                {
                    using var bust = Picture.Draw(Size, Size, sheet =>
                    {
                        // Leaves a margin of 6 at the top and sides, the room that the white
                        // silhouette needs to grow round the bust. The cut at 200 lies where the
                        // word is centred.
                        sheet.ClipRect(new(Rim, Rim, Size - Rim, 200));
                        guests.Stand(sheet, hero, 120, 118, 98, true);
                    });
                    c.Silhouette(bust, Tone.White, Rim);
                    c.DrawImage(bust, 0, 0, SKSamplingOptions.Default);
                    Words(c, text, color);
                });
            }
        }
    }

    static void Words(SKCanvas c, string text, SKColor color)
    {
        if (text != "") c.Burst(text, 120, 200, new(Weight.Black, 48, 1), color, max: 206);
    }
}
