/*
 * Yields a picture of diamonds for each row of the products table. A row names a holder, up front
 * things that stand behind it, a count of diamonds and a size. Each holder is a pair of painters
 * with the measures of the heap between them, so the order is things, back of the holder, heap,
 * front of the holder, and last the spilled diamonds of wide pictures. Holders are drawn about the
 * origin of the stage, and their measures in the table must fit the shapes in their painters.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Items;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>What the shop sells: diamonds, in whatever was at hand in an office for lost things.</summary>
static class ProductMaker
{
    /// <summary>
    /// Side of the square in which the scene is laid out, and the height of both kinds of picture.
    /// </summary>
    const int Size = 240;

    /// <summary>Of a picture in which diamonds lie about.</summary>
    const int Wide = 320;

    /// <summary>On which holders stand.</summary>
    const int Floor = 44;

    /// <summary>Diamonds that a holder keeps together.</summary>
    const int Most = 12;

    /// <summary>Where these lie, and how large they are.</summary>
    static readonly (float X, float Y, float Size, float Turn)[] Spilled =
        [(-63, 31, 10.5f, -14), (64, 32, 10.5f, 12), (-51, 40, 12.5f, 9), (52, 40, 12.5f, -10), (-67, 44, 9.5f, 16), (68, 44, 9.5f, -12)];

    /// <summary>
    /// Spill takes these in turn and Heap by dice, so adding or removing one also recolours the
    /// heaps.
    /// </summary>
    static readonly SKColor[] _colors = [Tone.HoloCyan.Mix(Tone.Blue, .2f), Tone.HoloCyan.Mix(Tone.White, .3f), Tone.Hex("A6DCFF"), Tone.HoloCyan];

    /// <summary>Holders stand on the floor; diamonds lie from <c>Top</c> on, over <c>Half</c> to each side, between what is behind and before them.</summary>
    static readonly Dictionary<string, (Action<Stage> Behind, Action<Stage> Draw, float Top, float Half)> Holders = new()
    {
        [""] = (_ => { }, _ => { }, 20, 30),
        ["bag"] = (s => Opening(s, 0, 29, 6, Hue.Cream), Bag, -2, 17),
        ["glove"] = (s => Opening(s, 2, 27, 7, Tone.Red), Glove, 0, 16),
        ["hat"] = (HatBrim, Hat, 2, 24),
        ["boot"] = (s => Opening(s, -12, 21, 6, Tone.Yellow), Boot, -14, 21),
        ["umbrella"] = (UmbrellaInside, Umbrella, 0, 33),
        ["suitcase"] = (Lid, Suitcase, 2, 37),
        ["trombone"] = (s => Opening(s, 0, 44, 8, Hue.Brass), Trombone, 0, 38),
        ["parcel"] = (_ => { }, Parcel, 2, 32),
        ["pass"] = (_ => { }, Pass, 34, 30),
    };

    /// <summary>
    /// Rows are read as the caller enumerates, and the holder's name must be a key of Holders.
    /// </summary>
    public static IEnumerable<Product> Products(string root, ItemBook items)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/products.tsv"));
        foreach (var row in table.Rows)
        {
            var (holder, things, diamonds, size) = (row.Pick("holder", Holders), items.Read(row, "things"), row.Int("diamonds"), row.Float("size"));
            // 12 diamonds still get the square of 240; from 13 on the picture is 320 wide and some
            // lie on the floor.
            var width = diamonds > Most ? Wide : Size;
            // The scene keeps its square of 240, so a wide picture moves it by (320 - 240) / 2 =
            // 40 to the middle. The shift downwards keeps the floor in place at any size: at .5 it
            // is 22, and 22 + 44 * .5 is 44 again.
            yield return Sign.Of(PelsoPathGetter.GetShopImg01(row.Int("number")), width, Size, row.Whole(table),
                c => c.Move((width - Size) / 2f, 0, () => Cutout.Paint(c, Size, s => s.Move(0, Floor * (1 - size), () =>
                {
                    // The first thing leans to the left, and any later one takes the same place on
                    // the right.
                    for (var i = 0; i < things.Length; i++)
                        s.Move(i == 0 ? -19 : 19, -24, () => things[i](s), .52f, i == 0 ? -12 : 12);
                    // The heap must come between these two calls: the back would hide it if
                    // painted later, and the front has to cover its foot.
                    holder.Behind(s);
                    Heap(s, diamonds, holder.Top, holder.Half);
                    holder.Draw(s);
                    if (width == Wide) Spill(s);
                }, size))));
        }
    }

    static void Spill(Stage s)
    {
        // There are more places than colours, so the fifth diamond starts again with the first
        // colour.
        foreach (var (i, (x, y, size, turn)) in Spilled.Index()) Diamond(s, P(x, y), size, _colors[i % _colors.Length], turn);
        s.Canvas.Sparkle(62, 24, 9);
    }

    /// <summary>
    /// Five corners about p, twice size wide, with the flat top .8 of size above p and the tip .95
    /// below it. At size 10 that is 20 wide and 17.5 high.
    /// </summary>
    static void Diamond(Stage s, SKPoint p, float size, SKColor color, float turn) => s.Move(p.X, p.Y, () => s.Canvas.Facets(
        [P(-size * .55f, -size * .8f), P(size * .55f, -size * .8f), P(size, -size * .2f), P(0, size * .95f), P(-size, -size * .2f)],
        color, .5f, 1.5f), turn: turn);

    /// <summary>
    /// Lays rows from the bottom up, each narrower than the one below, until count is reached. A
    /// count of 0 lays nothing and leaves only the sparkle.
    /// </summary>
    static void Heap(Stage s, int count, float top, float half)
    {
        // Seeded with the count, so the same count gives the same heap each time. One more or one
        // fewer throw changes all that follow it.
        var dice = new Random(count);
        var size = count < 4 ? 19f : count < 8 ? 14 : 13;
        var rows = new List<SKPoint>();
        for (var y = top; rows.Count < count; y -= size * .95f)
        {
            // Narrow holders, with a half below 20, lose less width per row, so their heap rises
            // steeper. At 0 the width stops shrinking.
            var wide = MathF.Max(0, half - (top - y) * (half < 20 ? .35f : .6f));
            // At least one fits in a row, so the loop ends however high the heap grows. Five
            // diamonds in the bag have size 14: the widths 17, 12.3 and 7.7 give rows of 2, 2 and
            // 1.
            var many = Math.Min(count - rows.Count, 1 + (int)(wide * 2 / (size * 1.3f)));
            // A single diamond lies near the middle, which also avoids dividing by many - 1 = 0.
            // Several are spread evenly from edge to edge.
            for (var i = 0; i < many; i++) rows.Add(P(many == 1 ? dice.Next(-3, 4) : -wide + wide * 2 * i / (many - 1), y + dice.Next(-2, 3)));
        }
        // Sorted by height, so that lower diamonds are painted later and overlap those behind
        // them.
        foreach (var p in rows.OrderBy(p => p.Y)) Diamond(s, p, size, _colors[dice.Next(_colors.Length)], dice.Next(-14, 15));
        s.Canvas.Sparkle(-half * .5f, top - 16, 10);
    }

    /// <summary>The dark inside of what stands open, with its far rim.</summary>
    static void Opening(Stage s, float y, float wide, float high, SKColor color)
    {
        // The inside is smaller and sits 1 lower, so the rim shows 3 at the far side, 1 at the
        // near side and 4 at the ends.
        using var rim = Oval(0, y, wide, high);
        s.Part(rim, color.Light(), 2.6f, 0);
        using var inside = Oval(0, y + 1, wide - 4, high - 2);
        s.Fill(inside, color.Edge(), color.Shade(2));
    }

    /// <summary>Of paper, cut with the shears of a sweet shop.</summary>
    static void Bag(Stage s)
    {
        // The jagged upper edge covers the near side of the opening, which is painted before it.
        using var paper = Svg("M-30 0 L-22 7 L-15 2 L-7 8 L0 3 L7 8 L15 2 L22 7 L30 0 L33 47 H-33Z");
        s.Part(paper, Hue.Cream, 2.6f, 0);
        s.Inside(paper, () =>
        {
            // Stripes run past the paper at both ends and are cut to its outline by Inside.
            foreach (var x in new[] { -24f, -8, 8, 24 }) s.Rect(x - 4, -4, 8, 54, Tone.Pink.Mix(Tone.White, .35f));
            using var fold = Svg("M22 0 L36 0 V50 H14Z");
            s.Fill(fold, Tone.Ink.Fade(.14f));
        });
        using var seal = Oval(0, 27, 14, 14);
        s.Part(seal, Tone.Pink, 2.2f, 0);
        Diamond(s, P(0, 27), 9, Tone.HoloCyan.Mix(Tone.White, .3f), 0);
    }

    static void Glove(Stage s)
    {
        // Painted before the palm, which covers the root of the thumb.
        using var thumb = Svg("M18 40 L32 12 Q38 3 45 8 Q50 13 46 22 L30 46Z");
        s.Part(thumb, Tone.Red, 2.6f, .3f);
        using var palm = Svg("M-26 8 Q0 20 26 8 L29 28 Q30 47 8 47 H-10 Q-32 47 -30 28Z");
        s.Part(palm, Tone.Red, 2.6f, 0);
        s.Inside(palm, () =>
        {
            s.Stroke("M24 8 Q30 46 -4 50", Tone.Red.Shade(1.6f), 12);
            s.Stroke("M-22 22 Q-25 34 -18 41", Tone.Red.Light(), 4);
        });
        using var heart = Svg("M-1 42 C-13 34 -12 23 -5 24 Q-1 25 -1 29 Q-1 25 3 24 C10 23 11 34 -1 42Z");
        s.Fill(heart, Tone.White);
        // The cuff comes last, to hide the upper edge of the palm and the near side of the
        // opening.
        using var cuff = Svg("M-28 1 Q0 16 28 1 L28 13 Q0 27 -28 13Z");
        s.Part(cuff, Hue.Cream, 2.6f, .2f);
        // Ribs start higher towards the sides, at 8 in the middle and 4.2 at 19, to follow the sag
        // of the cuff.
        foreach (var x in new[] { -19f, -10, 0, 10, 19 }) s.Rect(x - .8f, 8 - MathF.Abs(x) * .2f, 1.6f, 9, Tone.Red.Mix(Hue.Cream, .4f));
    }

    /// <summary>
    /// Far half of the brim. Hat paints the near half with the same ends, 47 to each side at height
    /// 6, so change both together.
    /// </summary>
    static void HatBrim(Stage s) => Opening(s, 6, 47, 11, Tone.Hex("9C8EF4"));

    static void Hat(Stage s)
    {
        using var crown = Svg("M-30 12 Q0 22 30 12 Q25 26 26 43 Q0 52 -26 43 Q-25 26 -30 12Z");
        s.Part(crown, Tone.Hex("7C6BEA"), 2.6f, 0);
        s.Inside(crown, () =>
        {
            s.Stroke("M30 10 Q22 28 24 50", Tone.Hex("7C6BEA").Shade(2), 12);
            s.Stroke("M-32 23 Q0 34 32 23", Tone.Pink, 9);
            s.Stroke("M-19 34 V43", Tone.Hex("7C6BEA").Light(), 4);
        });
        using var brim = Svg("M-47 6 C-44 24 44 24 47 6 C38 15 -38 15 -47 6Z");
        s.Part(brim, Tone.Hex("9C8EF4"), 2.6f, .2f);
    }

    static void Boot(Stage s)
    {
        // The shaft is 21 to each side, like the opening behind it, while only the foot reaches
        // out to the right.
        using var boot = Svg("M-21 -10 Q0 -2 21 -10 L20 14 Q44 16 46 34 V42 H-21Z");
        s.Part(boot, Tone.Yellow, 2.6f, 0);
        s.Inside(boot, () =>
        {
            s.Stroke("M17 -10 V16 Q20 24 48 28", Tone.Yellow.Shade(1.6f), 7);
            s.Stroke("M-13 2 V34", Tone.White.Fade(.8f), 5);
            s.Stroke("M30 24 Q38 26 40 32", Tone.White.Fade(.8f), 4);
        });
        s.Panel(-23, 39, 71, 8, Tone.Orange.Shade(), 3, 2.2f, .2f);
        using var cuff = Svg("M-22 -12 Q0 -2 22 -12 V-3 Q0 7 -22 -3Z");
        s.Part(cuff, Tone.Orange, 2.4f, .2f);
    }

    static void UmbrellaInside(Stage s)
    {
        Opening(s, 3, 48, 10, Tone.Pink);
        // The same path twice: the ink is 4.4 wider than the wood and leaves an outline of 2.2 on
        // each side. Painted here, the handle stands behind the diamonds.
        s.Stroke("M26 4 V-36 Q26 -46 35 -46 Q44 -46 44 -37", Tone.Ink, 9);
        s.Stroke("M26 4 V-36 Q26 -46 35 -46 Q44 -46 44 -37", Hue.Wood, 4.6f);
    }

    static void Umbrella(Stage s)
    {
        // The upper edge starts and ends at 48 to each side, where the opening behind it ends too.
        using var cloth = Svg("M-48 4 Q-38 16 -25 10 Q-13 20 0 12 Q13 20 25 10 Q38 16 48 4 C42 36 20 47 0 47 C-20 47 -42 36 -48 4Z");
        s.Part(cloth, Tone.Pink, 2.6f, 0);
        s.Inside(cloth, () =>
        {
            using var shade = Svg("M25 8 Q20 36 0 47 H50 V0Z");
            s.Fill(shade, Tone.Pink.Shade(1.4f));
            using var light = Svg("M-25 8 Q-20 36 0 47 Q-5 28 0 10Z");
            s.Fill(light, Tone.Pink.Light());
        });
        s.Stroke("M0 46 V53", Tone.Ink, 5);
    }

    static void Lid(Stage s)
    {
        // Reaches down to 8, 2 below the upper edge of the case, so that no gap shows between
        // them.
        s.Panel(-45, -38, 90, 46, Hue.Oak.Mix(Tone.Orange, .3f), 7, 2.6f, 0);
        s.Panel(-39, -32, 78, 40, Tone.Pink.Mix(Tone.Ink, .3f), 4, 1.6f, .3f);
    }

    static void Suitcase(Stage s)
    {
        s.Panel(-48, 6, 96, 41, Hue.Oak.Mix(Tone.Orange, .3f), 6, 2.6f, .2f);
        s.Rect(-46.5f, 7.5f, 93, 4, Hue.Oak.Mix(Tone.Orange, .3f).Light(), 2);
        foreach (var x in new[] { -33f, 21 }) s.Panel(x, 6, 12, 41, Hue.Brass, 1, 1.8f, .24f);
        s.Stroke("M-11 14 Q-11 25 0 25 Q11 25 11 14", Tone.Ink, 8);
        s.Stroke("M-11 14 Q-11 25 0 25 Q11 25 11 14", Hue.Brass.Light(), 4);
        s.Move(1, 36, () => s.Panel(-10, -5, 20, 11, Tone.Paper, 2, 1.4f, 0), turn: -8);
    }

    static void Trombone(Stage s)
    {
        using var bell = Svg("M-44 0 Q0 16 44 0 Q20 22 12 46 H-12 Q-20 22 -44 0Z");
        s.Part(bell, Hue.Brass, 2.6f, .3f);
        // Ink first and brass over it on the same path; both lie over the bell, so the tube seems
        // to join it from the front.
        s.Stroke("M-10 40 H-40 Q-50 40 -50 32 Q-50 24 -42 24", Hue.Brass.Edge(), 8);
        s.Stroke("M-10 40 H-40 Q-50 40 -50 32 Q-50 24 -42 24", Hue.Brass, 4.6f);
        s.Stroke("M-26 10 Q-12 30 -10 42", Tone.White.Fade(.7f), 4);
    }

    static void Parcel(Stage s)
    {
        // The two flaps mirror each other and come before the box, whose upper edge covers where
        // they meet it.
        using var left = Poly(1, P(-40, 4), P(-54, -10), P(-20, -12), P(-2, 4));
        s.Part(left, Hue.Wood.Light(), 2.2f, 0);
        using var right = Poly(1, P(40, 4), P(54, -10), P(20, -12), P(2, 4));
        s.Part(right, Hue.Wood.Light(), 2.2f, 0);
        s.Panel(-40, 4, 80, 42, Hue.Wood, 3, 2.6f, .24f);
        s.Rect(-8, 4, 16, 42, Tone.Pink);
        using var star = Star(0, 25, 13, 5, .5f, 1);
        s.Part(star, Tone.Gold, 2, 0);
    }

    /// <summary>Season ticket of the ring line: a month of diamonds.</summary>
    static void Pass(Stage s) => s.Move(0, -8, () =>
    {
        // With the shift of 8 the card ends at about 20, while its heap starts at 34, so the
        // lowest diamonds peep out beneath it.
        s.Panel(-46, -32, 92, 60, Tone.Blue, 8, 2.6f, .2f);
        using var ring = Oval(-16, -4, 20, 8);
        s.Line(ring, Tone.White, 5);
        s.Canvas.Facets(Shard(-16, 10, 16, 30, 1), Tone.HoloCyan, .34f, 1.4f);
        s.Text("30", 22, -10, 28, Tone.White, 40, Tone.Blue.Edge(), .2f, 1);
        s.Text("日間", 22, 12, 15, Tone.White, 40);
        s.Rect(-46, 20, 92, 8, Tone.Pink);
    }, turn: -6);
}
