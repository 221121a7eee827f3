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
    const int Size = 240;

    /// <summary>Of a picture in which diamonds lie about.</summary>
    const int Wide = 320;

    /// <summary>On which holders stand.</summary>
    const int Floor = 44;

    /// <summary>Diamonds that a holder keeps together.</summary>
    const int Most = 20;

    /// <summary>Where these lie, and how large they are.</summary>
    static readonly (float X, float Y, float Size)[] Spilled =
        [(-57, 37, 9), (59, 36, 9), (-70, 40, 8), (73, 41, 7.5f), (-46, 45, 8.6f), (50, 46, 8), (-61, 48, 7), (64, 48, 9)];

    static readonly SKColor[] _colors = [Tone.HoloCyan.Mix(Tone.Blue, .2f), Tone.HoloCyan.Mix(Tone.White, .3f), Tone.Hex("A6DCFF"), Tone.HoloCyan];

    /// <summary>Holders stand on the floor; diamonds lie in them from <c>Top</c> on, over <c>Half</c> to each side.</summary>
    static readonly Dictionary<string, (Action<Stage> Draw, float Top, float Half)> Holders = new()
    {
        [""] = (_ => { }, 20, 30),
        ["glove"] = (Glove, 6, 20),
        ["hat"] = (Hat, 12, 27),
        ["boot"] = (Boot, -8, 18),
        ["umbrella"] = (Umbrella, 4, 38),
        ["suitcase"] = (Suitcase, 6, 40),
        ["trombone"] = (Trombone, 2, 36),
        ["parcel"] = (Parcel, 2, 32),
        ["pass"] = (Pass, 34, 30),
    };

    public static IEnumerable<Product> Products(string root, ItemBook items)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/products.tsv"));
        foreach (var row in table.Rows)
        {
            var (holder, things, diamonds, size) = (row.Pick("holder", Holders), items.Read(row, "things"), row.Int("diamonds"), row.Float("size"));
            var width = diamonds > Most ? Wide : Size;
            yield return Sign.Of(PelsoPathGetter.GetShopImg01(row.Int("number")), width, Size, row.Whole(table),
                c => c.Move((width - Size) / 2f, 0, () => Cutout.Paint(c, Size, s => s.Move(0, Floor * (1 - size), () =>
                {
                    for (var i = 0; i < things.Length; i++)
                        s.Move(i == 0 ? -19 : 19, -24, () => things[i](s), .52f, i == 0 ? -12 : 12);
                    Heap(s, diamonds, holder.Top, holder.Half);
                    holder.Draw(s);
                    if (width == Wide) Spill(s);
                }, size))));
        }
    }

    static void Spill(Stage s)
    {
        foreach (var (i, (x, y, size)) in Spilled.Index()) Diamond(s, P(x, y), size, _colors[i % _colors.Length]);
        s.Canvas.Sparkle(62, 28, 8);
    }

    static void Diamond(Stage s, SKPoint p, float size, SKColor color) => s.Canvas.Facets(
        [P(p.X - size * .55f, p.Y - size * .8f), P(p.X + size * .55f, p.Y - size * .8f), P(p.X + size, p.Y - size * .2f),
            P(p.X, p.Y + size * .95f), P(p.X - size, p.Y - size * .2f)],
        color, .5f, 1.3f);

    static void Heap(Stage s, int count, float top, float half)
    {
        var dice = new Random(count);
        var size = count < 4 ? 19f : count < 8 ? 12 : count < 20 ? 10 : 8.6f;
        var rows = new List<SKPoint>();
        for (var y = top; rows.Count < count; y -= size * 1.1f)
        {
            var wide = MathF.Max(size * .8f, half - (top - y) * .42f);
            for (var x = -wide; x <= wide && rows.Count < count; x += size * 1.5f) rows.Add(P(x + dice.Next(-2, 3), y + dice.Next(-2, 3)));
        }
        foreach (var p in rows.OrderBy(p => p.Y)) Diamond(s, p, size, _colors[dice.Next(_colors.Length)]);
        s.Canvas.Sparkle(-half * .5f, top - 14, 9);
    }

    static void Glove(Stage s)
    {
        using var palm = Svg("M-30 14 Q-36 44 -10 46 H14 Q34 44 30 14 L22 20 L14 12 L5 20 L-5 12 L-14 20 L-22 12Z");
        s.Part(palm, Tone.Red, 2.4f, .24f);
        using var heart = Svg("M0 41 C-10 34 -9 25 -3 26 Q0 27 0 30 Q0 27 3 26 C9 25 10 34 0 41Z");
        s.Fill(heart, Tone.White);
    }

    static void Hat(Stage s)
    {
        using var crown = Svg("M-28 16 H28 L24 42 Q0 50 -24 42Z");
        s.Part(crown, Tone.Hex("7C6BEA"), 2.4f, .26f);
        s.Rect(-27, 22, 54, 8, Tone.Night);
        using var brim = Svg("M-46 10 Q0 26 46 10 Q42 22 28 22 Q0 28 -28 22 Q-42 22 -46 10Z");
        s.Part(brim, Tone.Hex("9C8EF4"), 2.4f, .2f);
    }

    static void Boot(Stage s)
    {
        using var boot = Svg("M-20 -6 H16 V16 Q40 18 42 36 V46 H-20Z");
        s.Part(boot, Tone.Yellow, 2.6f, .24f);
        s.Panel(-24, -12, 44, 12, Tone.Yellow.Light(), 4, 2.2f, .2f);
        s.Rect(-20, 40, 62, 6, Tone.Orange.Shade());
    }

    static void Umbrella(Stage s)
    {
        using var cloth = Svg("M-48 4 Q-36 12 -24 4 Q-12 12 0 4 Q12 12 24 4 Q36 12 48 4 C42 36 20 46 0 46 C-20 46 -42 36 -48 4Z");
        s.Part(cloth, Tone.Pink, 2.6f, 0);
        s.Inside(cloth, () =>
        {
            using var shade = Svg("M24 4 Q18 34 0 46 H48 V0Z");
            s.Fill(shade, Tone.Pink.Shade(1.2f));
            using var light = Svg("M-24 4 Q-18 34 0 46 Q-4 26 0 4Z");
            s.Fill(light, Tone.Pink.Light());
        });
        s.Stroke("M0 46 V52", Tone.Ink, 5);
    }

    static void Suitcase(Stage s)
    {
        s.Panel(-46, 2, 92, 44, Hue.Oak.Mix(Tone.Orange, .3f), 6, 2.6f, .2f);
        s.Rect(-46, 2, 92, 7, Hue.Brass);
        foreach (var x in new[] { -32f, 20 }) s.Rect(x, 2, 12, 44, Hue.Brass);
        s.Panel(-10, 10, 20, 12, Hue.Brass.Light(), 3, 1.8f, 0);
        s.Move(28, 34, () => s.Panel(-9, -6, 18, 12, Tone.Paper, 2, 1.4f, 0), turn: -12);
    }

    static void Trombone(Stage s)
    {
        using var bell = Svg("M-44 0 Q0 16 44 0 Q20 22 12 46 H-12 Q-20 22 -44 0Z");
        s.Part(bell, Hue.Brass, 2.6f, .3f);
        s.Stroke("M-10 40 H-40 Q-50 40 -50 32 Q-50 24 -42 24", Hue.Brass.Edge(), 8);
        s.Stroke("M-10 40 H-40 Q-50 40 -50 32 Q-50 24 -42 24", Hue.Brass, 4.6f);
        s.Stroke("M-26 10 Q-12 30 -10 42", Tone.White.Fade(.7f), 4);
    }

    static void Parcel(Stage s)
    {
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
        s.Panel(-46, -32, 92, 60, Tone.Blue, 8, 2.6f, .2f);
        using var ring = Oval(-16, -4, 20, 8);
        s.Line(ring, Tone.White, 5);
        s.Canvas.Facets(Shard(-16, 10, 16, 30, 1), Tone.HoloCyan, .34f, 1.4f);
        s.Text("30", 22, -10, 28, Tone.White, 40, Tone.Blue.Edge(), .2f, 1);
        s.Text("日間", 22, 12, 15, Tone.White, 40);
        s.Rect(-46, 20, 92, 8, Tone.Pink);
    }, turn: -6);
}
