/*
 * Paints the small wares that shop fronts show. Good is the way in: it looks the sign up in
 * BySign, moves the origin to the spot on the floor and runs the painter found there in the colour
 * given. The painters work around x = 0 with negative y upwards, and build a thing from back to
 * front, because later shapes cover earlier ones. Several signs share one painter, and some borrow
 * theirs from LostThings.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Streets;

/// <summary>What a shop has in its window, told by its sign. Every thing stands on (0, 0), about 50 high.</summary>
static class Goods
{
    /// <summary>
    /// Filled when the class is initialised, so the LostThings entries are looked up once, at that
    /// moment. The keys have to match the sign texts character for character.
    /// </summary>
    static readonly Dictionary<string, Action<Stage, SKColor>> BySign = new()
    {
        ["切手"] = Letter, ["郵便"] = Letter, ["宝くじ"] = Letter, ["地図"] = Scroll, ["印章"] = Seal, ["文具"] = Pencils,
        ["時計"] = Clock, ["喫茶"] = Cup, ["定食"] = Bowl, ["麺"] = Bowl, ["たこ焼"] = Bowl, ["パン"] = Bread, ["牛乳"] = Milk, ["飴"] = Jar,
        ["古書"] = Books, ["古本"] = Books, ["花"] = Flowers, ["学生服"] = Coat, ["古着"] = Coat, ["服"] = Dress, ["眼鏡"] = Glasses,
        ["自転車"] = Bicycle, ["塾"] = Lamp, ["電球"] = Bulb, ["占い"] = Ball, ["玩具"] = LostThings.All["bear"], ["中古"] = LostThings.All["telephone"],
        ["写真"] = Frame, ["ラジオ"] = Radio, ["鏡"] = Mirror, ["靴"] = LostThings.All["boot"], ["帽子"] = LostThings.All["hat"],
        ["鞄"] = LostThings.All["suitcase"], ["髪"] = Wig, ["香水"] = Perfume, ["爪"] = Perfume, ["宝石"] = Jewel, ["映画"] = Frame,
    };

    /// <summary>
    /// A sign without an entry gets a Parcel, so a new shop name can be painted before it has a
    /// ware of its own; null is not accepted as a key. Size scales around the foot of the thing,
    /// which therefore stays on the floor.
    /// </summary>
    public static void Good(this Stage s, string sign, float x, float floor, SKColor color, float size = 1) =>
        s.Move(x, floor, () => BySign.GetValueOrDefault(sign, Parcel)(s, color), size);

    static void Part(Stage s, string outline, SKColor color, float shade = .28f)
    {
        using var p = Svg(outline);
        s.Part(p, color, 1.4f, shade);
    }

    static void Parcel(Stage s, SKColor c)
    {
        s.Panel(-17, -30, 34, 30, c, 2);
        s.Rect(-3, -30, 6, 30, Tone.White.Fade(.8f));
    }

    static void Letter(Stage s, SKColor c)
    {
        s.Panel(-22, -32, 44, 32, Tone.Paper, 2, 1.4f, 0);
        s.Stroke("M-20 -30 L0 -14 L20 -30", c, 3);
        s.Rect(10, -12, 8, 9, c);
    }

    static void Scroll(Stage s, SKColor c)
    {
        s.Panel(-20, -42, 40, 42, Tone.Hex("FFF1D0"), 1, 1.4f, .14f);
        s.Stroke("M-14 -12 Q-6 -30 2 -20 T14 -34", c, 3.4f);
        s.Dot(-13, -11, 4, Tone.Red);
        s.Panel(-24, -46, 48, 7, Hue.Wood, 3);
    }

    static void Seal(Stage s, SKColor c)
    {
        Part(s, "M-8 -12 Q-14 -44 0 -44 Q14 -44 8 -12Z", Hue.Oak);
        s.Panel(-14, -13, 28, 13, c, 3);
    }

    static void Pencils(Stage s, SKColor c)
    {
        // Gives a fan: turns of -12, 0 and 12 degrees at x -7, 0 and 7, in colours 0, 1 and 2. The
        // feet sit at y -18, below the pot's rim at -24, so the pot painted next hides them.
        for (var i = -1; i < 2; i++) s.Move(i * 7, -18, () => Part(s, "M-4 0 V-24 L0 -32 L4 -24 V0Z", Hue.Candy[(i + 9) % 8]), turn: i * 12);
        s.Panel(-15, -24, 30, 24, c, 3);
    }

    /// <summary>
    /// Leads to another Clock, not back to this one: the painters here are no extension methods, so
    /// s.Clock cannot mean them. The same holds for s.Cup and s.Bicycle.
    /// </summary>
    static void Clock(Stage s, SKColor c) => s.Clock(0, -24, 20, 10, 8, c);
    static void Cup(Stage s, SKColor c) => s.Cup(c, 2.3f);
    static void Lamp(Stage s, SKColor c)
    {
        s.Stroke("M-10 -3 V-24 L4 -38", Hue.Iron, 4);
        Part(s, "M-4 -46 L18 -38 L20 -24 L-6 -34Z", c);
        s.Panel(-20, -5, 22, 5, Hue.Iron, 2);
    }

    static void Bowl(Stage s, SKColor c)
    {
        Part(s, "M-23 -20 H23 Q20 0 7 0 H-7 Q-20 0 -23 -20Z", c);
        using var soup = Oval(0, -20, 21, 5);
        s.Fill(soup, Tone.Orange);
        s.Steam(0, -26, 22);
    }

    static void Bread(Stage s, SKColor c)
    {
        var crust = Tone.Hex("EBA65C");
        Part(s, "M-24 0 V-16 Q-30 -34 -8 -34 H10 Q30 -34 24 -16 V0Z", crust);
        s.Stroke("M-12 -26 L-6 -14 M2 -27 L8 -15", Tone.Hex("FFE2B0"), 4);
        s.Rect(-24, -3, 48, 3, c);
    }

    static void Milk(Stage s, SKColor c)
    {
        s.Bottle(-20, 0, 46, Tone.Paper);
        s.Bottle(4, 0, 46, c.Mix(Tone.White, .5f));
    }

    static void Jar(Stage s, SKColor c)
    {
        Part(s, "M-17 0 Q-21 0 -21 -6 V-28 Q-21 -34 -14 -34 H14 Q21 -34 21 -28 V-6 Q21 0 17 0Z", Tone.Hex("DDF0FF"), 0);
        // Nine sweets from the bottom up in rows of four, four and one; i = 8 lands at x -13, y
        // -24.
        for (var i = 0; i < 9; i++) s.Dot(-13 + i % 4 * 9, -6 - i / 4 * 9, 5, Hue.Candy[(i * 3 + 1) % 8]);
        s.Panel(-15, -42, 30, 9, c, 3);
    }

    static void Books(Stage s, SKColor c)
    {
        // Each book is 12 high and 4 narrower than the one below, set in by 3 on the left and 1 on
        // the right. Only the middle one wears the shop's colour.
        for (var i = 0; i < 3; i++) s.Panel(-20 + i * 3, -12 - i * 12, 40 - i * 4, 12, i == 1 ? c : Hue.Candy[i * 3], 2);
        s.Move(14, -38, () => s.Panel(-4, -2, 8, 14, Tone.Red, 1, 1, 0));
    }

    static void Flowers(Stage s, SKColor c)
    {
        // The last number picks the petal colour. The two low flowers come last and so stand
        // before the tall ones; the stems begin at y -14, within the pot, whose rim at -22 covers
        // their ends.
        foreach (var (x, y, k) in new[] { (-13f, -42f, 0), (0f, -52f, 1), (13f, -42f, 2), (-6f, -34f, 3), (7f, -33f, 0) })
        {
            s.Stroke($"M0 -14 L{x} {y}", Hue.Leaf, 2.4f);
            s.Dot(x, y, 8.4f, new[] { Tone.Hex("FF8FB0"), Tone.Paper, Tone.Hex("FFC94A"), Tone.Hex("B79CFF") }[k]);
            s.Dot(x, y, 3.2f, Tone.Orange);
        }
        Part(s, "M-13 -22 H13 L9 0 H-9Z", c);
    }

    static void Coat(Stage s, SKColor c)
    {
        s.Stroke("M0 -56 q5 -5 0 -8 M-16 -48 L0 -56 L16 -48", Hue.Brass, 2.6f);
        Part(s, "M-14 -50 H14 L26 -34 L17 -28 L16 0 H-16 L-17 -28 L-26 -34Z", c.Mix(Tone.Dusk, .3f));
        s.Stroke("M0 -48 V-2", Tone.White.Fade(.7f), 2);
        for (var i = 0; i < 3; i++) s.Dot(4, -38 + i * 12, 2, Hue.Brass);
    }

    static void Dress(Stage s, SKColor c)
    {
        s.Panel(-2, -14, 4, 14, Hue.Brass, 1, 1);
        Part(s, "M-9 -62 Q0 -56 9 -62 L11 -54 Q6 -48 7 -42 C15 -32 22 -20 25 -12 Q0 -4 -25 -12 C-22 -20 -15 -32 -7 -42 Q-6 -48 -11 -54Z", c);
        s.Panel(-8, -45, 16, 4, Hue.Brass, 1, 1, 0);
        s.Panel(-12, -3, 24, 3, Hue.Brass, 1, 1, 0);
    }

    static void Glasses(Stage s, SKColor c)
    {
        s.Panel(-24, -12, 48, 12, Hue.Wood, 2);
        foreach (var x in new[] { -12f, 12 })
        {
            using var glass = Disc(x, -26, 9.5f);
            s.Fill(glass, Tone.Hex("DDF4FF"));
            s.Line(glass, c.Shade(), 4);
        }
        s.Stroke("M-3 -27 Q0 -30 3 -27", c.Shade(), 3.4f);
    }

    static void Bicycle(Stage s, SKColor c) => s.Move(0, 0, () => s.Bicycle(c), .62f);

    static void Bulb(Stage s, SKColor c)
    {
        s.Lit(() =>
        {
            s.Dot(0, -32, 24, Tone.Yellow.Fade(.35f));
            Part(s, "M-7 -12 C-8 -20 -17 -22 -17 -34 C-17 -56 17 -56 17 -34 C17 -22 8 -20 7 -12Z", Tone.Hex("FFE88A"));
        });
        s.Panel(-8, -13, 16, 13, c, 2);
    }

    static void Ball(Stage s, SKColor c)
    {
        Part(s, "M-16 0 L-11 -12 H11 L16 0Z", Hue.Brass);
        s.Lit(() =>
        {
            // The ball reaches down to -10, past the stand's top at -12, and so seems to rest in
            // it.
            using var ball = Disc(0, -29, 19);
            s.Part(ball, Tone.Hex("B49CFF"), 1.4f, 0);
            s.Dot(-6, -36, 6, Tone.White.Fade(.8f));
        });
    }

    static void Frame(Stage s, SKColor c)
    {
        s.Panel(-20, -46, 40, 46, Hue.Brass, 2);
        s.Wash(-15, -41, 30, 36, c.Light(), c);
        s.Dot(-4, -28, 6, Tone.White);
        Part(s, "M-12 -6 Q-4 -24 4 -6Z", c.Shade(2), 0);
    }

    static void Radio(Stage s, SKColor c)
    {
        s.Stroke("M14 -34 L22 -56", Hue.Iron, 2.4f);
        s.Panel(-25, -34, 50, 34, c, 5);
        s.Dot(-10, -17, 11, Tone.Night);
        s.Dot(-10, -17, 6, Tone.Lilac);
        s.Rect(7, -27, 13, 6, Tone.Hex("FFF0B0"), 1);
        s.Dot(13, -11, 5, Tone.Paper);
    }

    static void Mirror(Stage s, SKColor c)
    {
        s.Panel(-3, -14, 6, 14, Hue.Brass, 1);
        using var glass = Oval(0, -36, 17, 23);
        // Strokes lie half inside the outline. The fill afterwards covers that half, leaving 2.5
        // of brass and 1.5 of its edge colour outside.
        s.Line(glass, Hue.Brass.Edge(), 8);
        s.Line(glass, Hue.Brass, 5);
        s.Fill(glass, Tone.White, Hue.Sky);
        s.Stroke("M6 -50 L-6 -26", Tone.White, 4);
        s.Panel(-13, -4, 26, 4, c, 2, 1, 0);
    }

    static void Wig(Stage s, SKColor c)
    {
        Part(s, "M-6 0 V-12 H6 V0Z M-13 -24 Q-13 -10 0 -8 Q13 -10 13 -24Z", Tone.Hex("F5E3D4"), 0);
        Part(s, "M-22 -8 Q-26 -52 0 -52 Q26 -52 22 -8 Q14 -8 13 -26 Q0 -24 -6 -34 Q-12 -28 -13 -22 Q-14 -8 -22 -8Z", c);
    }

    static void Perfume(Stage s, SKColor c)
    {
        Part(s, "M-15 0 L-20 -22 L-8 -32 H8 L20 -22 L15 0Z", c.Mix(Tone.White, .35f));
        s.Panel(-6, -42, 12, 11, Hue.Brass, 2);
        s.Dot(0, -46, 6, c);
    }

    static void Jewel(Stage s, SKColor c)
    {
        Part(s, "M-20 0 Q-18 -34 0 -34 Q18 -34 20 0Z", Tone.Dusk);
        s.Stroke("M-13 -24 Q0 -2 13 -24", Hue.Brass, 3);
        // The chain's lowest point is halfway between its ends at -24 and its control point at -2,
        // thus at -13, which is where the gem goes.
        s.Canvas.Gem(Attr.Blue, 0, -12, 8, false);
    }
}
