/*
 * Builds one picture for each row of signs/help.tsv: the guide at the left, a title, and a row of
 * small pictures with captions, linked by signs. Piece first turns each word of the column
 * 'pieces' into a painter that draws round the origin at a given size. Row then spreads these
 * painters over the sheet that Ground has laid, so a new kind of piece needs a case in Piece or
 * ScreenPart, but no change to the layout.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Signs.Items;
using Pelso.ContentBuild.Signs.Marks;
using Pelso.ContentBuild.Signs.Places;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Pictures of the help pages: what leads to what, in three pieces at the most, shown by the guide.</summary>
static class HelpPictureMaker
{
    const int Width = 800, Height = 400, Guide = 1001;
    const string Joints = ">+=";

    public static IEnumerable<Product> Products(string root, Guests guests, ItemBook items)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/help.tsv"));
        foreach (var row in table.Rows)
        {
            var (pieces, captions) = (row.Words("pieces"), row.Words("captions"));
            // ToArray runs Piece at once, so a word that it refuses throws while the table is read
            // and not when the picture is painted.
            var things = pieces.Where(p => !Joints.Contains(p)).Select(p => Piece(row, p, guests, items)).ToArray();
            // Captions belong to things, not to joints: three words such as a thing, ">" and
            // another thing take two captions.
            if (things.Length != captions.Length) throw row.Wrong($"{things.Length} pieces, but {captions.Length} captions");
            // int.Parse can rely on Piece, which has already refused a hero whose name is no known
            // number. The guide is added because she stands on each picture.
            var heroes = pieces.Where(p => p.StartsWith("hero:", StringComparison.Ordinal)).Select(p => int.Parse(p[5..])).Append(Guide);
            yield return Sign.Full(PelsoPathGetter.GetCarousel01Path($"Carousel01_{row.Int("group"):D4}_{row.Int("page"):D2}"), Width, Height,
                row.Whole(table) + guests.SourceOf(heroes), c =>
            {
                Ground(c);
                guests.Stand(c, Guide, 88, 214, 124, true);
                c.Text(row["title"], 216, 52, TextStyle.Title.At(46), Tone.White, Align.Left, Tone.Dusk, 11, 560);
                Row(c, pieces, things, captions);
            });
        }
    }

    static Action<SKCanvas, float> Piece(TextRow row, string piece, Guests guests, ItemBook items)
    {
        if (ScreenPart(piece.Split(':')) is { } part) return (c, size) => c.Move(0, 0, () => part(c), size / ScreenParts.Width);
        // A word without exactly one colon becomes the kind as a whole. One with more colons that
        // ScreenPart has not taken thus matches no case and ends in the error below, as does a
        // name that fails its guard.
        var (kind, name) = piece.Split(':') is [var k, var n] ? (k, n) : (piece, "");
        switch (kind)
        {
            case "item":
                var thing = items.Find(row, "pieces", name);
                return (c, size) => c.Move(-size / 2, -size / 2, () => Cutout.Paint(c, size, thing));
            case "place" when int.TryParse(name, out var place) && Motifs.All.TryGetValue(place, out var motif):
                return (c, size) => c.Move(-size / 2, -size / 2, () => Cutout.Paint(c, size, motif));
            case "gem" when Enum.TryParse<Attr>(name, true, out var colour):
                return (c, size) => c.Gem(colour, 0, 0, size * .38f);
            case "rank" when MarkMaker.HasRank(name):
                return (c, size) => c.Move(-size * .6f, -size * .45f, () => MarkMaker.Rank(c, name), size / 133);
            case "sign" when Kit.HasSign(name):
                return (c, size) => Disc(c, name, size);
            case "hero" when guests.Knows(name, out var hero):
                return (c, size) =>
                {
                    // Needs the prefix Geo, since this class has a Disc of its own that hides the
                    // imported one.
                    using var window = Geo.Disc(0, 0, size * .46f);
                    c.Line(window, Tone.White, 12);
                    c.Line(window, guests.ColorOf(hero), 6);
                    c.Fill(window, guests.ColorOf(hero).Mix(Tone.White, .6f));
                    c.Inside(window, () => guests.Stand(c, hero, 0, size * .05f, size * .66f, true));
                };
            default: throw row.Wrong($"'{piece}' in column 'pieces' is nothing that can be drawn");
        }
    }

    /// <summary>
    /// Null means that the word is no part of a screen, and Piece goes on with its own kinds. The
    /// count of words must fit too: "button" with only a colour gives null, and Piece then throws.
    /// </summary>
    static Action<SKCanvas>? ScreenPart(string[] words) => words switch
    {
        ["button", var color, var caption] => c => ScreenParts.Button(c, Kit.Color(color), caption),
        ["plate", var color, var label, var number] => c => ScreenParts.Plate(c, Kit.Color(color), label, number),
        ["gauge", var color, var label, var percent] => c => ScreenParts.Gauge(c, Kit.Color(color), label, int.Parse(percent)),
        ["spot", var colour, var name, var chance] => c => ScreenParts.Spot(c, Enum.Parse<Attr>(colour, true), name, chance),
        ["feeling", var colour, var name, var number] => c => ScreenParts.Feeling(c, Enum.Parse<Attr>(colour, true), name, number),
        _ => null,
    };

    static void Disc(SKCanvas c, string sign, float size)
    {
        using var disc = Geo.Disc(0, 0, size * .44f);
        c.Sticker(disc, Tone.Pink, outline: 6);
        c.Icon(sign, 0, 0, size * .5f, Tone.White, Tone.Pink.Edge(), 6);
    }

    static void Ground(SKCanvas c)
    {
        using var all = Round(Box(0, 0, Width, Height), 0);
        c.Fill(all, P(0, 0), P(Width, Height), Tone.Hex("6F9CFF"), Tone.Hex("9C86F4"), Tone.Hex("F09CD0"));
        c.Stripes(all, Tone.White.Fade(.08f), 50, 80);
        c.Dots(all, P(300, 100), P(880, 480), Tone.White.Fade(.22f), 14);
        using var sheet = Cut(Box(208, 92, 572, 284), 26, 10);
        // From the back to the front: shadow, wide white line, narrow dark line, paper. Each
        // covers part of the one before.
        c.Shadow(sheet, 6, 8, .3f);
        c.Line(sheet, Tone.White, 12);
        c.Line(sheet, Tone.Dusk, 4);
        c.Fill(sheet, Tone.Paper, Tone.Mist);
    }

    static void Row(SKCanvas c, string[] pieces, Action<SKCanvas, float>[] things, string[] captions)
    {
        var count = things.Length;
        // Each thing gets an equal share of 560 units from x = 214. Two things have a step of 280
        // and stand at 354 and 634; three have 186.67 and stand at 307.33, 494 and 680.67.
        var step = 560f / count;
        var size = count switch { > 3 => 128f, 3 => 152, _ => 180 };
        var n = 0;
        foreach (var piece in pieces)
        {
            var x = 214 + step * (n + .5f);
            if (Joints.Contains(piece))
            {
                // n is the number of things drawn so far, so this is the border between the last
                // one and the next: 494 after the first of two. A joint leaves n as it is and
                // takes no share of the width.
                var middle = 214 + step * n;
                if (piece == ">") c.Icon("right", middle, 208, count > 2 ? 30 : 38, Tone.Pink, Tone.White, 12);
                else if (piece == "+") c.Icon("plus", middle, 208, count > 2 ? 30 : 38, Tone.Blue, Tone.White, 12);
                else c.Text("＝", middle, 206, TextStyle.Title.At(count > 2 ? 34 : 48) with { Lean = 0 }, Tone.Pink, Align.Center, Tone.White, 9);
                continue;
            }
            c.Move(x, 206, () => things[n](c, size));
            c.Text(captions[n], x, 322, TextStyle.Label.At(28), Tone.Night, Align.Center, max: step - 22);
            // Only after picture and caption, as both are looked up by n.
            n++;
        }
    }
}
