/*
 * Makes the pictures of things that matter in a story, in two kinds. Alone cuts a thing out on its
 * own canvas; Close sets it before a blurred, darkened view of a place. Both move the origin to
 * the middle of the canvas first, so each paint method draws round (0, 0) and can serve either
 * kind, as Stone and Book do. The methods keep no state, and the order of strokes within each
 * decides what covers what.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using static Pelso.ContentBuild.StoryArt.KnownNumbers;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Things that a story holds up to the reader: alone, or close up in their place.</summary>
static class Belongings
{
    /// <summary>
    /// Side of the square pictures. Half of it, 220, just holds the stone's glow of 218.
    /// </summary>
    const int Side = 440;

    /// <summary>
    /// Alone and Close write to different folders, so a name such as StoneBlue may appear once in
    /// each. The places are looked up while the list is built, the painting waits.
    /// </summary>
    public static IEnumerable<Product> Products(Atlas places) =>
    [
        Alone("Form", 640, 470, Form),
        Alone("Ticket", Side, 260, Ticket),
        Alone("StoneBlue", Side, Side, c => Stone(c, Attr.Blue.Color())),
        Alone("StoneGreen", Side, Side, c => Stone(c, Attr.Green.Color())),
        Alone("StoneClear", Side, Side, c => Stone(c, Tone.Mist)),
        Alone("Book", Side, Side, Book),
        Alone("StoneRed", Side, Side, c => Stone(c, Attr.Red.Color())),
        Pebble("Pebble", Attr.Yellow),
        Alone("Handset", 300, 420, Handset),
        Alone("Ranking", 640, 400, Ranking),
        Alone("Plate", Side, 260, HarbourThings.Plate),
        Alone("Slice", Side, 260, HarbourThings.PlateWithSlice),
        Alone("Eggs", Side, 360, HarbourThings.Eggs),
        Alone("Lunches", Side, Side, HarbourThings.Lunches),
        Alone("Container", Side, Side, HarbourThings.Container),
        Alone("Award", 660, 460, OfficeThings.Award),
        Alone("Telephone", Side, 360, OfficeThings.Telephone),
        Alone("Ringer", Side, 400, OfficeThings.Ringer),
        Alone("Challenge", 300, Side, OfficeThings.Challenge),
        Alone("Shoe", 320, 240, OfficeThings.Shoe),
        Alone("Ledger", 660, Side, OfficeThings.Ledger),
        Alone("OldPhone", 300, Side, OfficeThings.OldPhone),
        Pebble("PebbleGreen", Attr.Green),
        Pebble("PebbleRed", Attr.Red),
        Alone("WhitePhone", 300, 420, TowerThings.WhitePhone),
        Alone("BlankCard", 260, 380, c => TowerThings.Card(c, "")),
        Alone("HelloCard", 260, 380, c => TowerThings.Card(c, "もしもし")),
        Close("StoneBlue", places.Picture(Platform), c => Stone(c, Attr.Blue.Color())),
        Close("StoneGreen", places.Picture(Library), c => Stone(c, Attr.Green.Color())),
        Close("StoneClear", places.Picture(Library), c => Stone(c, Tone.Mist)),
        Close("Book", places.Picture(Library), Book),
        Close("StonesRed", places.Picture(Diner), c => Stones(c, Attr.Red)),
        Close("StonesYellow", places.Picture(Arcade), c => Stones(c, Attr.Yellow)),
        Close("Nothing", places.Picture(Counter), Nothing),
        Close("Crystal", places.Picture(Tower), TowerThings.Crystal),
        Close("Egg", places.Picture(Wharf), HarbourThings.HeldEgg),
        Close("Statement", places.Picture(Counter), OfficeThings.Statement),
    ];

    static Product Alone(string name, int width, int height, Action<SKCanvas> paint) =>
        new($"{StoryArtMaker.Folder}Obj/{name}.png", "", () => Picture.Cutout(width, height, c => c.Move(width / 2f, height / 2f, () => paint(c))));

    /// <summary>
    /// At .36 the stone's glow of 218 shrinks to about 78, which still fits the 80 from the middle
    /// to the edge.
    /// </summary>
    static Product Pebble(string name, Attr colour) => Alone(name, 160, 160, c => c.Move(0, 0, () => Stone(c, colour.Color()), .36f));

    /// <summary>
    /// The place's source goes into the inputs, because the background is painted from it.
    /// </summary>
    static Product Close(string name, Place place, Action<SKCanvas> paint) =>
        new($"{StoryArtMaker.Folder}CutIn/{name}.png", place.Source, () => Picture.Photo(Side, Side, c =>
    {
        // Paints the place at an eighth of its size on 55 x 55 pixels. The shift of -56, -38 picks
        // the square that begins at 448, 304 in the place and is 440 wide. Stretching it back to
        // full size with a smooth filter is what blurs it.
        using var far = Picture.Draw(Side / 8, Side / 8, small => small.Move(-56, -38, () => place.Paint(small, Hour.Day), .125f));
        c.DrawImage(far, SKRect.Create(Side, Side), new SKSamplingOptions(SKCubicResampler.Mitchell));
        // Dims the background before the thing is painted, so that the thing stands out.
        c.DrawColor(Tone.Dusk.Fade(.45f), SKBlendMode.SrcOver);
        c.Move(Side / 2f, Side / 2f, () => paint(c), .95f);
    }));

    /// <summary>
    /// Corners of the stone, clockwise round (0, 0). Stone scales them towards that point, so they
    /// must go on surrounding it.
    /// </summary>
    static readonly SKPoint[] _rim = [new(-18, -138), new(82, -104), new(132, -6), new(96, 104), new(-6, 136), new(-112, 88), new(-128, -44)];

    public static void Stone(SKCanvas c, SKColor colour)
    {
        c.Glow(0, 0, 218, colour.Light().Fade(.9f));
        c.Facets(_rim, colour, .5f, 4, 10);
        // The remainder joins the last corner to the first, so seven corners give seven sides.
        for (var i = 0; i < _rim.Length; i++)
        {
            // each side of the table has a facet that rises to the rim, and one that sinks to the stone's tip
            var (from, to) = (_rim[i], _rim[(i + 1) % _rim.Length]);
            // Left and right are halfway to the rim and form the edge of the table. The sum of
            // both corners points from the middle out through the side, and is twice as long as
            // the way to its centre.
            var (left, right, outwards) = (Inwards(from), Inwards(to), from + to);
            // How far the side faces a light from the upper left, from -1 to 1. The side from
            // (-128, -44) to (-18, -138) has the sum (-146, -182) and a length of about 233, which
            // gives almost 1.
            var lit = (-outwards.X * .6f - outwards.Y * .8f) / outwards.Length;
            // .485 of the sum is .97 of the way to the side's centre, so the facet ends just
            // inside the rim.
            using var crown = Geo.Poly(0, left, new(outwards.X * .485f, outwards.Y * .485f), right);
            using var depth = Geo.Poly(0, left, right, new(8, 10));
            // A crown facing the light gets white, up to .55 strong; one turned away gets shade,
            // up to .6.
            c.Fill(crown, lit > 0 ? Tone.White.Fade(.2f + lit * .35f) : colour.Shade(2.6f).Fade(.2f - lit * .4f));
            // The other way round from the crown: below a lit crown the depth is dark, below a
            // shaded one it's light, as in a clear stone that lets light through to the far side.
            c.Fill(depth, lit > 0 ? colour.Shade(2.4f).Fade(.15f + lit * .5f) : Tone.White.Fade(.1f - lit * .55f));
        }
        c.Sparkle(-74, -84, 40);
        c.Sparkle(108, 70, 22);

        static SKPoint Inwards(SKPoint rim) => new(rim.X * .5f, rim.Y * .5f);
    }

    /// <summary>Two that are alike.</summary>
    static void Stones(SKCanvas c, Attr colour)
    {
        // Both stones are smaller and lean opposite ways, so that the same shape doesn't look
        // copied.
        c.Move(-92, -34, () => Stone(c, colour.Color()), .62f, -8);
        c.Move(96, 44, () => Stone(c, colour.Color()), .62f, 8);
    }

    /// <summary>The last field of the form, filled in.</summary>
    static void Nothing(SKCanvas c) => c.Move(0, 0, () =>
    {
        c.Sheet(new(-196, -110, 196, 110), 6, Tone.White);
        c.Text("最後に言いたかったこと", -176, -76, TextStyle.Label.At(24), Tone.Pink.Shade());
        c.Text("なし", 0, 24, TextStyle.Title.At(96), Tone.Blue.Shade(2), Align.Center);
    }, turn: -3);

    /// <summary>A phone that answers by itself.</summary>
    static void Handset(SKCanvas c)
    {
        using var body = Geo.Round(new(-104, -190, 104, 190), 30);
        using var screen = Geo.Round(new(-88, -164, 88, 164), 14);
        using var bubble = Geo.Round(new(-76, -34, 76, 34), 20);
        // White, ink and fill lie over each other with less width each time. What stays is an ink
        // edge of 3.5 and a white rim of 3.5 outside it.
        c.Line(body, Tone.White, 14);
        c.Line(body, Tone.Ink, 7);
        c.Fill(body, Tone.Lilac, Tone.Dusk);
        c.Fill(screen, Tone.Dusk, Tone.Ink);
        c.Fill(bubble, Tone.Mist);
        c.Text("だいじょうぶです", 0, 0, TextStyle.Label.At(17), Tone.Ink, Align.Center);
    }

    /// <summary>The best five on an old machine.</summary>
    static void Ranking(SKCanvas c)
    {
        using var frame = Geo.Round(new(-290, -180, 290, 180), 26);
        using var screen = Geo.Round(new(-262, -152, 262, 152), 14);
        c.Line(frame, Tone.White, 14);
        c.Line(frame, Tone.Ink, 7);
        c.Fill(frame, Tone.Red, Tone.Red.Shade(2));
        c.Fill(screen, Tone.Ink, Tone.Night);
        // The place in the list is the rank; nothing sorts the scores, so they must be written
        // from the highest down.
        foreach (var (i, (name, score)) in new[] { ("KEN", 990_000), ("MAM", 912_340), ("EDA", 884_100), ("KEN", 871_520), ("KEN", 866_030) }.Index())
        {
            // Five rows 53 apart run from -106 to 106, which puts the third at the middle of the
            // screen.
            var (y, colour) = (-106 + i * 53, i == 0 ? Tone.Yellow : Tone.HoloCyan.Fade(.75f));
            c.Text($"{i + 1}", -226, y, TextStyle.Title.At(i == 0 ? 44 : 32), colour);
            c.Text(name, -150, y, TextStyle.Title.At(i == 0 ? 44 : 32), colour);
            c.Text($"{score}", 236, y, TextStyle.Title.At(i == 0 ? 44 : 32), colour, Align.Right);
        }
    }

    static void Form(SKCanvas c) => c.Move(0, -4, () =>
    {
        c.Sheet(new(-280, -200, 280, 200), 6, Tone.Paper);
        c.Text("落としもの届", -248, -160, TextStyle.Button.At(34), Tone.Ink);
        c.Text("第十七号様式", 248, -156, TextStyle.Note, Tone.Gray, Align.Right);
        foreach (var (i, (field, strokes)) in new[] { ("氏名", 4), ("住所", 8), ("落とした場所", 5), ("およその時刻", 3) }.Index())
        {
            // Rows start at -104, -58, -12 and 34. The last rule, at 56, stays clear of the blank
            // field that begins at 74.
            var y = -104 + i * 46;
            using var rule = Geo.Svg($"M-248 {y + 22} H248");
            c.Line(rule, Tone.Lilac, 2);
            c.Text(field, -244, y, TextStyle.Label, Tone.Dusk);
            // Scribbles that look like handwriting. Each stroke is relative to the end of the one
            // before and comes back to the same height, so the line stays level; for n = 0 it
            // moves 6 + 22 = 28 to the right. Starting n at the row's index makes the rows differ.
            using var writing = Geo.Svg($"M-80 {y + 6}" + string.Concat(Enumerable.Range(i, strokes).Select(n =>
                $" c14 -{18 + n * 7 % 13} -6 -22 6 -4 s14 12 {22 + n * 5 % 9} 4")));
            c.Line(writing, Tone.Blue.Shade(2), 2.6f);
        }
        // This field stays empty here; Nothing shows it filled in, under the same heading.
        using var blank = Geo.Round(new(-248, 74, 248, 176), 6);
        c.Fill(blank, Tone.White);
        c.Line(blank, Tone.Pink, 4);
        c.Text("最後に言いたかったこと", -234, 98, TextStyle.Label.At(22), Tone.Pink.Shade());
    }, turn: -2.5f);

    static void Ticket(SKCanvas c) => c.Move(0, -4, () =>
    {
        c.Sheet(new(-180, -84, 180, 84), 6, Tone.Yellow.Mix(Tone.Paper, .7f));
        using var band = Geo.Round(new(-178, -82, 178, -36), 4);
        c.Fill(band, Tone.Green.Shade());
        c.Text("栞町循環バス 回数券", 0, -59, TextStyle.Label.At(24), Tone.White, Align.Center);
        c.Text("1区間", 54, 24, TextStyle.Title.At(54), Tone.Ink, Align.Center);
        using var stamp = Geo.Disc(-104, 24, 42);
        c.Line(stamp, Tone.Red, 5);
        c.Text("小", -104, 24, TextStyle.Button.At(52), Tone.Red, Align.Center);
    }, turn: 7);

    static void Book(SKCanvas c) => c.Move(0, 10, () =>
    {
        var fur = Tone.Bronze;
        c.Sheet(new(-128, -146, 146, 168), 6, Tone.Paper);
        // Painted between the pages and the cover, so that the cover hides its lower part and it
        // sticks out like a bookmark.
        c.Gem(Attr.Green, 84, -166, 44);
        c.Sheet(new(-140, -156, 134, 158), 6, Tone.Dusk.Mix(Tone.Blue, .4f));
        // The remainders scatter the flakes within the cover, x from -108 to 127 and y from -70 to
        // 119; the second lands at -11, -9. The bear comes later and covers those behind it.
        for (var i = 0; i < 22; i++) Blob(i * 97 % 236 - 108, i * 61 % 190 - 70, 3.5f, Tone.White.Fade(.7f));
        // The ears come before the head, which hides their lower parts; muzzle and nose follow on
        // top.
        Blob(-46, -22, 26, fur);
        Blob(62, -22, 26, fur);
        Blob(8, 44, 78, fur);
        Blob(8, 70, 32, fur.Light());
        Blob(8, 58, 10, fur.Edge());
        using var asleep = Geo.Svg("M-42 28 q14 12 28 0 M30 28 q14 12 28 0 M-2 82 q10 8 20 0");
        c.Line(asleep, fur.Edge(), 4);
        // The snow is painted over the bear, so that it seems to sit in it.
        using var snow = Geo.Svg("M-138 156 V124 Q-60 96 0 118 T132 110 V156Z");
        c.Fill(snow, Tone.White, Tone.Mist);
        c.Text("くまのへんじ", 6, -108, TextStyle.Button.At(36), Tone.White, Align.Center);
        for (var i = 0; i < 3; i++)
        {
            // The strips begin 8 to the left of the cover's edge at -140, so they seem to be
            // folded round the spine.
            using var tape = Geo.Round(Geo.Box(-148, -128 + i * 98, 40, 50), 2);
            c.Fill(tape, Tone.Gold.Light().Fade(.8f));
        }

        void Blob(float x, float y, float radius, SKColor colour)
        {
            using var disc = Geo.Disc(x, y, radius);
            c.Fill(disc, colour);
        }
    }, turn: -6);
}
