/*
 * Lists the pictures for attributes, ranks, cards, screens and buttons, with one iterator for each
 * group, which Sprites runs to the end and joins in one list. Nothing is painted then: a sprite
 * carries a closure that paints once its Paint is called, after the loops have ended, so it has to
 * capture locals of its own round. Helpers such as Gem, Fit and Box paint at fixed coordinates,
 * which suit just the picture size given where they are used.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.ContentBuild.Signs.Marks;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Atlases;

/// <summary>Signs of attributes, grades, rarities and the like.</summary>
static class Marks
{
    /// <summary>
    /// The index is the number of the Attr, with 0 for no feeling, so the order has to stay that of
    /// the enum: 1 is Red, 2 is Blue. It also goes into the names of the pictures.
    /// </summary>
    static readonly (string Name, SKColor Color)[] Feelings =
        [("", Tone.Gray), ("情熱", Tone.Red), ("冷静", Tone.Blue), ("元気", Tone.Yellow), ("やさしさ", Tone.Green)];

    static readonly string[] Grades =
        ["F", "FPlus", "E", "EPlus", "D", "DPlus", "C", "CPlus", "B", "BPlus", "A", "APlus", "S", "SPlus", "SS", "SSPlus"];

    /// <summary>
    /// The list is complete when this returns, so teams.tsv is read during the call and not at the
    /// first painting.
    /// </summary>
    public static IEnumerable<AtlasSprite> Sprites(string root) =>
        [.. Attributes(), .. Letters(), .. Cards(root), .. Screens(), .. Signs()];

    static IEnumerable<AtlasSprite> Attributes()
    {
        for (var i = 0; i < Feelings.Length; i++)
        {
            // Copies for the closures: they would all share the loop's i, which is 5 by the time
            // they paint.
            var (attribute, feeling) = (i, Feelings[i]);
            yield return new($"CommonUI_Emo_{i:D2}", 72, 72, c => Gem(c, attribute));
            // The same gem under other names; Like points to the one above, so it is painted once
            // for all of them.
            foreach (var name in (string[])[$"Card_Emo_{i:D2}", $"StorySelect_Icon_Emo{i:D2}", $"Adv_Icon_Ep_{i:D2}", $"Adv_Icon_EpTitle_{i:D2}"])
                yield return new(name, 72, 72, c => Gem(c, attribute), Like: $"CommonUI_Emo_{i:D2}");
            yield return new($"Chaostone_Triangle0{i}", 64, 64, c => Triangle(c, feeling.Color));
            // No feeling has neither a research type nor a name to write, so number 0 ends here.
            if (i == 0) continue;
            yield return new($"Research_Type_{(Attr)i}", 72, 72, c => Gem(c, attribute), Like: $"CommonUI_Emo_{i:D2}");
            yield return new($"CommonUI_EmoName_{i:D2}", 150, 52,
                c => c.Text(feeling.Name, 75, 26, TextStyle.Heading.At(32), Tone.White, Align.Center, feeling.Color.Edge(), 8, 130));
        }
    }

    static void Gem(SKCanvas c, int attribute)
    {
        // Cuts has no entry for 0, so the gray stone brings its own rim. Its line of 2.5 equals
        // that of a gem with radius 25, and its white rim of 8 comes close to the gem's 8.5, so
        // they look alike in a row.
        if (attribute > 0) c.Gem((Attr)attribute, 36, 36, 25);
        else c.Facets([P(36, 12), P(58, 36), P(36, 60), P(14, 36)], Tone.Gray, .46f, 2.5f, 8);
    }

    /// <summary>Behind the rank of a stone that has grown beyond the usual.</summary>
    static void Triangle(SKCanvas c, SKColor color)
    {
        using var p = Poly(3, P(32, 7), P(58, 55), P(6, 55));
        // Half of this line lies outside the triangle and stays as a white rim 4 wide; the fill
        // covers the inner half, and the dark edge goes on last.
        c.Line(p, Tone.White, 8);
        c.Fill(p, color.Light(), color);
        c.Line(p, color.Edge(), 2.5f);
    }

    static IEnumerable<AtlasSprite> Letters()
    {
        for (var i = 0; i < Grades.Length; i++)
        {
            // Taken out of the array here, as the closures run when i is already past its end.
            // Numbers in the names start at 1: F is 01 and SSPlus is 16.
            var grade = Grades[i];
            yield return new($"CommonUI_ParamaterRank_{i + 1:D2}", 96, 72, c => c.Move(0, 0, () => MarkMaker.Rank(c, grade), .6f));
            yield return new($"IconChaostoneRank_{i + 1:D2}", 96, 72, c => c.Move(0, 0, () => MarkMaker.Rank(c, grade), .6f),
                Like: $"CommonUI_ParamaterRank_{i + 1:D2}");
        }
        // How well a deck works together, from the best on.
        foreach (var (fit, i) in new[] { ("◎", 1), ("○", 2), ("△", 3), ("×", 4) })
            yield return new($"ResearchDeck_Synchro{i:D2}", 72, 72, c => Fit(c, i));
        foreach (var (name, text) in new[] { ("Early", "前半"), ("Late", "後半") })
            yield return new($"Research_UpZone_Partcle_Letter{name}", 200, 100, c => c.Burst(text, 100, 48, TextStyle.Title.At(64), Tone.Yellow));
        for (var place = 1; place <= 3; place++)
        {
            // Text and colour are settled now, so the closure doesn't touch place, which goes on
            // changing. The last arm serves third place.
            var (text, color) = ($"{place}位", place switch { 1 => Tone.Yellow, 2 => Tone.Silver, _ => Tone.Bronze });
            yield return new($"CommonDialog_Best3_{place:D3}", 120, 80, c => c.Burst(text, 60, 38, TextStyle.Title.At(46), color));
        }
    }

    static void Fit(SKCanvas c, int grade)
    {
        var color = grade switch { 1 => Tone.Pink, 2 => Tone.Orange, 3 => Tone.Mint, _ => Tone.Red };
        // The best two grades share the circle; the dot at the end of the method tells them apart.
        using var shape = grade switch
        {
            1 or 2 => Disc(36, 36, 21),
            3 => Poly(2, P(36, 15), P(59, 54), P(13, 54)),
            _ => Svg("M20 20L52 52M52 20L20 52"),
        };
        // Strokes from wide to narrow, each leaving a border of the one before: 2 of the edge
        // colour and 3.5 of white on either side of the coloured 8. Nothing is filled, so the
        // inside of ring and triangle stays clear, and the open lines of the cross work too.
        foreach (var (tone, width) in new[] { (color.Edge(), 19f), (Tone.White, 15f), (color, 8f) }) c.Line(shape, tone, width);
        if (grade != 1) return;
        using var heart = Disc(36, 36, 6);
        c.Fill(heart, color);
    }

    static IEnumerable<AtlasSprite> Cards(string root)
    {
        foreach (var (name, upper, lower, i) in new[] { ("R", Tone.Bronze.Mix(Tone.White, .48f), Tone.Bronze, 1),
            ("SR", Tone.White, Tone.HoloCyan, 2), ("SSR", Tone.Gold, Tone.HoloPink, 3) })
            yield return new($"Card_Rarity{i:D2}", 112, 64,
                c => c.Text(name, 56, 31, new(Weight.Black, 48, 1, .86f), upper, Align.Center, Tone.Ink, 16, lower: lower));
        yield return new("Card_Training01", 48, 48, c => c.Icon("star", 24, 24, 34, Tone.Gray, Tone.Ink));
        yield return new("Card_Training02", 48, 48, c => c.Icon("star", 24, 24, 34, Tone.Yellow, Tone.Orange.Edge()));
        // The team's source goes along as Inputs, since the medal depends on data and not on the
        // painters alone.
        foreach (var team in Badge.Load(root, "teams.tsv").Values)
            yield return new($"Card_ClassLogo_{team.Id:D2}", 80, 80, c => team.Medal(c, 40, 40, 32), team.Source);
    }

    static IEnumerable<AtlasSprite> Screens()
    {
        foreach (var (text, color, i) in new[] { ("おすすめ", Tone.Blue, 1), ("もうすぐ", Tone.Orange, 2) })
            yield return new($"Exchange_Ribbon{i:D2}", 150, 48, c => Ribbon(c, text, color));
        foreach (var (text, color, i) in new[] { ("やさしい", Tone.Green, 1), ("ふつう", Tone.Blue, 2), ("むずかしい", Tone.Orange, 3), ("とても難しい", Tone.Red, 4) })
            yield return new($"ResearchRequest_Difficulty{i:D2}", 150, 48, c => Ribbon(c, text, color));
        foreach (var (color, i) in new[] { (Tone.Mint, 0), (Tone.Gold, 1) })
            yield return new($"Research_ItemBox0{i}", 144, 144, c => Box(c, color));
    }

    static void Ribbon(SKCanvas c, string text, SKColor color)
    {
        // Geo has to be named here, because the Box method of this class hides the imported one.
        // The piece leaves 5 on all sides for its rim.
        using var p = Slant(Geo.Box(5, 5, 140, 38), 6);
        c.Sticker(p, color, raised: false, dots: false, outline: 2);
        // The last number is the greatest width: longer words are narrowed to 112 to stay on the
        // ribbon.
        c.Text(text, 75, 24, TextStyle.Label.At(23), Tone.White, Align.Center, color.Edge(), 5, 112);
    }

    /// <summary>A parcel with a ribbon, seen a little from above.</summary>
    static void Box(SKCanvas c, SKColor color)
    {
        using var body = Poly(6, P(22, 56), P(122, 56), P(114, 126), P(30, 126));
        using var lid = Poly(6, P(14, 36), P(130, 36), P(128, 62), P(16, 62));
        using var bow = Svg("M72 36C44 40 34 12 50 10C64 8 70 26 72 36C74 26 80 8 94 10C110 12 100 40 72 36Z");
        // All white lines come first, then all edges, then the fills. Done part by part, the rim
        // of the lid would cut across the finished body; this way the three share one rim, 5 of
        // white beyond 3 of edge.
        foreach (var part in new[] { body, lid, bow }) c.Line(part, Tone.White, 16);
        foreach (var part in new[] { body, lid, bow }) c.Line(part, color.Edge(), 6);
        c.Fill(body, color, color.Shade());
        c.Fill(lid, color.Light(), color);
        // Reaches from the top of the lid at 36 to the foot of the body at 126, so it has to
        // follow both fills; the bow then covers its upper end.
        using var band = Geo.Round(Geo.Box(62, 36, 20, 90), 0);
        c.Fill(band, Tone.Pink.Light(), Tone.Pink);
        c.Fill(bow, Tone.Pink.Light(), Tone.Pink);
    }

    /// <summary>White ones take the colour of their image.</summary>
    static IEnumerable<AtlasSprite> Signs()
    {
        // Only names that start with "Home" get a dark edge; the others are painted without one,
        // as the null at the end says.
        foreach (var (name, sign, color) in new[]
        {
            ("CommonUI_Arrow01", "down", Tone.White), ("CommonUI_Arrow02", "up", Tone.White),
            ("Home_Icon_Rp", "bolt", Tone.Mint), ("Home_Icon_Bp", "blade", Tone.Orange),
            ("Research_Type_Varo", "smile", Tone.Orange), ("Research_Type_Varo_Bruise", "smile", Tone.Gray),
            ("Adv_Btn_Auto_0", "play", Tone.Lilac), ("Adv_Btn_Auto_1", "play", Tone.White),
            ("Adv_Btn_Skip_0", "fast", Tone.Lilac), ("Adv_Btn_Skip_1", "fast", Tone.White),
            ("Adv_StoryLog_Btn02", "voice", Tone.Dusk), ("Adv_StoryLog_Btn03", "voice", Tone.Pink),
        })
            yield return new(name, 60, 60, c => c.Icon(sign, 30, 30, 46, color, name.StartsWith("Home") ? Tone.Ink : null));
    }
}
