/*
 * Paints a city skyline onto a canvas in the colours of an Air, which holds one time of day.
 * Skyline is the way in for the whole view: it lays sky, sun, clouds and three rows of towers over
 * each other, with a landmark, a train and veils of haze between them, so the order of its calls
 * decides what hides what. Row places towers side by side, and Tower adds windows, stones and
 * signs according to its level of detail. One seeded Random passes through all of them, so the
 * same arguments give the same city.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Colours of one time of day. Things far away take the colour of the low sky.</summary>
record Air(SKColor[] Sky, SKColor Cloud, SKColor CloudShade, SKColor Far, SKColor Mid, SKColor Near, SKColor Window, float LitShare,
    SKPoint Sun, SKColor Glow, float Disc = 0)
{
    /// <summary>
    /// Sky runs from the top of the screen down to the ground line. Its last two colours are also
    /// read on their own, to tint far things and haze, so a sky needs at least two. Where Disc
    /// stays 0, the sun is only a glow.
    /// </summary>
    public static readonly Air Day = new([Tone.Hex("2F8DF5"), Tone.Hex("6FC1FF"), Tone.Hex("C9EEFF"), Tone.Hex("FFF7E6")],
        Tone.White, Tone.Hex("BFDDFB"),
        Tone.Hex("A9D6F7"), Tone.Hex("86B2EE"), Tone.Hex("6C83DC"), Tone.Hex("F2FBFF"), .5f, P(760, 40), Tone.Hex("FFFBE2"));
    public static readonly Air Dusk = new([Tone.Hex("211B57"), Tone.Hex("5B3A9E"), Tone.Hex("C9559F"), Tone.Hex("FF8A80"),
        Tone.Hex("FFD08A")], Tone.Hex("FF9FB4"), Tone.Hex("A85BB0"),
        Tone.Hex("C4609B"), Tone.Hex("6D4597"), Tone.Hex("2A2460"), Tone.Hex("FFDB8C"), .42f, P(667, 470), Tone.Hex("FF9E7E"), 176);
    public static readonly Air Night = new([Tone.Hex("141138"), Tone.Hex("2F2C78"), Tone.Hex("6350B8"), Tone.Hex("C07BD0")],
        Tone.Hex("5F58B8"), Tone.Hex("443E96"),
        Tone.Hex("5D50AE"), Tone.Hex("3D3684"), Tone.Hex("231E52"), Tone.Hex("FFE59A"), .38f, P(1010, 170), Tone.Hex("A99CFF"));
    public static readonly Air Dawn = new([Tone.Hex("3B3A9E"), Tone.Hex("8C78E0"), Tone.Hex("FFB9CF"), Tone.Hex("FFF0C4")],
        Tone.Hex("FFE6EC"), Tone.Hex("C9A0E0"),
        Tone.Hex("C7A9E6"), Tone.Hex("8E7FD2"), Tone.Hex("4C4498"), Tone.Hex("FFF1C4"), .2f, P(667, 400), Tone.Hex("FFE9BE"), 110);
    public static readonly Air Evening = new([Tone.Hex("4E6FDB"), Tone.Hex("A58CE6"), Tone.Hex("FFB6B6"), Tone.Hex("FFE2AE")],
        Tone.Hex("FFF0E2"), Tone.Hex("EFA9BC"),
        Tone.Hex("E3A5C6"), Tone.Hex("A17FC6"), Tone.Hex("5E4FA2"), Tone.Hex("FFF1C4"), .45f, P(667, 400), Tone.Hex("FFE9BE"), 120);
}

/// <summary>The city, painted in layers from far to near: sky, cloud bank, three rows of towers, train line.</summary>
static class City
{
    static readonly SKRect Screen = Box(0, 0, Space.Width, Space.Height);

    /// <summary>
    /// The towers stand on the line y = ground; tall scales their heights and the distances of
    /// haze, train and landmark above it. landmark is an x, and valley goes from 0, no effect, to
    /// 1, where towers in the middle lose all their height.
    /// </summary>
    public static void Skyline(this SKCanvas c, Air l, float ground, int seed = 5, float tall = 1, float landmark = 905,
        float valley = 0)
    {
        // Every draw moves the sequence on, so one draw more or less, even deep in Tower, changes
        // everything painted after it.
        var r = new Random(seed);
        using var all = Round(Screen, 0);
        c.Fill(all, P(0, 0), P(0, ground), l.Sky);
        c.Glow(l.Sun.X, l.Sun.Y, 520, l.Glow.Fade(.7f));
        c.Glow(l.Sun.X, l.Sun.Y, 170, Tone.White.Fade(.55f));
        if (l.Disc > 0)
            Sun(c, l);
        Bank(c, l, r, ground - 150 * tall);
        for (var i = 0; i < 5; i++)
            Cloud(c, r.Next(-60, 1340), 60 + i * ground * .1f, 150 + r.Next(190), l.Cloud.Fade(.95f), l.CloudShade, r);
        Row(c, l, r, ground, l.Far.Mix(l.Sky[^2], .4f), 30, 70, 120 * tall, 330 * tall, 0, valley);
        Landmark(c, l, landmark, ground - 262 * tall, 112);
        // Haze comes after a row and before the next, so it veils the feet of what stands behind
        // and leaves nearer towers clear. The second veil is lower, and the nearest row gets none.
        Haze(c, l, ground, 190 * tall);
        Row(c, l, r, ground, l.Far.Mix(l.Mid, .45f), 44, 86, 90 * tall, 235 * tall, 1, valley);
        Train(c, l, ground - 92 * tall);
        Haze(c, l, ground, 110 * tall);
        Row(c, l, r, ground, l.Mid, 74, 130, 40 * tall, 185 * tall, 2, valley);
        c.Dots(all, P(0, ground * .55f), P(-300, -260), Tone.White.Fade(.14f), 15);
    }

    static void Haze(SKCanvas c, Air l, float ground, float h) => c.Fill(Round(Box(0, ground - h, Space.Width, h + 4), 0),
        l.Sky[^1].Fade(0), l.Sky[^1].Fade(.55f));

    /// <summary>Low sun as a great disc that dissolves downwards in slanted bars.</summary>
    static void Sun(SKCanvas c, Air l)
    {
        using var disc = Disc(l.Sun.X, l.Sun.Y, l.Disc);
        c.Glow(l.Sun.X, l.Sun.Y, l.Disc * 1.7f, Tone.Hex("FFE0A0").Fade(.8f));
        c.Fill(disc, Tone.Hex("FFF6CE"), Tone.Hex("FFD488"), l.Sky[^2].Mix(Tone.Hex("FFB27A"), .5f));
    }

    /// <summary>Tall clouds that stand behind the skyline.</summary>
    static void Bank(SKCanvas c, Air l, Random r, float y)
    {
        // Pairs of middle and width. Mixing in the sky's second lowest colour makes these clouds
        // look farther off than the loose ones.
        foreach (var (x, w) in new[] { (50f, 560f), (400f, 300f), (1210f, 600f), (900f, 320f) })
            Puffs(c, x, y + 60, w, w * .62f, l.Cloud.Mix(l.Sky[^2], .28f), l.CloudShade.Mix(l.Sky[^2], .35f), r, 11);
    }

    public static void Cloud(SKCanvas c, float x, float y, float w, SKColor light, SKColor shade, Random r) => Puffs(c, x, y, w,
        w * .25f, light, shade, r, 6);

    /// <summary>Joined discs with a flat, slightly slanted foot; the lit part ends above it in a row of discs of its own.</summary>
    static void Puffs(SKCanvas c, float x, float y, float w, float h, SKColor light, SKColor shade, Random r, int n)
    {
        using var whole = new SKPathBuilder();
        using var lit = new SKPathBuilder();
        var centres = new List<SKPoint>();
        var lower = new List<SKPoint>();
        for (var i = 0; i < n; i++)
        {
            // t runs from -1 at the left end to 1 at the right, so n must be at least 2. The
            // factor 1 - t * t makes a dome: with n = 6 the second disc has t = -.6 and rises to
            // between .45 and .64 of h, while the end discs stay at y.
            float t = i / (n - 1f) * 2 - 1, top = h * (1 - t * t) * (.7f + (float)r.NextDouble() * .3f);
            float size = (h * .2f + w * .055f + (float)r.NextDouble() * w * .05f) * (1 - .35f * t * t), floor = h * .1f + size * .95f;
            var p = P(x + t * w * .42f, y - top);
            centres.Add(p);
            whole.AddCircle(p.X, p.Y, size);
            lit.AddCircle(p.X - size * .1f, p.Y - size * .1f, size);
            // Inserted at the front, so these points run from right to left and close a loop with
            // the centres below. The lit discs end a little above the foot: with h = 50 and size =
            // 30 the point lies 33.5 above y, its disc reaches 25.5 down, and 8 remain in shade.
            // Max keeps the point from rising above its own centre.
            lower.Insert(0, P(p.X, Math.Max(p.Y, y - floor)));
            lit.AddCircle(lower[0].X, lower[0].Y, size * .85f);
        }
        whole.AddPoly([P(centres[0].X, y + h), .. centres, P(centres[^1].X, y + h)], true);      // fills what lies below the discs
        lit.AddPoly([.. centres, .. lower], true);
        using var puff = whole.Detach();
        using var sunny = lit.Detach();
        // The lower edge cuts the discs off along a slant: for w = 200 it lies 6 below y on the
        // left and 4 above it on the right.
        using var foot = Poly(0, P(x - w, y - h * 3), P(x + w, y - h * 3), P(x + w, y - w * .02f), P(x - w, y + w * .03f));
        // The lit shape is shifted to the upper left, so it must be held inside the puff; what it
        // leaves free at the lower right shows the shade.
        c.Inside(foot, () => c.Inside(puff, () =>
        {
            c.Fill(puff, P(0, y - h), P(0, y), shade, shade.Mix(light, .2f));
            c.Fill(sunny, P(0, y - h), P(0, y), light, light.Mix(shade, .3f));
        }));
    }

    /// <summary>A surreal landmark: a great chaostone held in a ring over a tower.</summary>
    static void Landmark(SKCanvas c, Air l, float x, float y, float r)
    {
        var tone = l.Far.Mix(l.Mid, .4f);
        using var mast = Poly(3, P(x - 9, y), P(x + 9, y), P(x + 30, y + 460), P(x - 30, y + 460));
        using var half = Poly(0, P(x + 2, y), P(x + 9, y), P(x + 30, y + 460), P(x + 6, y + 460));
        c.Fill(mast, tone, l.Sky[^1]);
        c.Fill(half, l.Mid.Fade(.5f), l.Sky[^1].Fade(0));
        c.Glow(x, y - 64, 170, l.Glow.Fade(.7f));
        using var ring = Oval(x, y - 46, r, r * .24f);
        using var back = Round(Box(x - r * 2, y - 46 - r, r * 4, r), 0);
        using var front = Round(Box(x - r * 2, y - 46, r * 4, r), 0);
        // The far half of the ring goes before the stone and the near half after it, so that the
        // ring seems to pass round it.
        c.Inside(back, () =>
        {
            c.Line(ring, tone.Mix(Tone.White, .2f), 11);
        });
        c.Facets(Shard(x, y - 6, 50, 124, 5), Tone.HoloCyan.Mix(Tone.White, .25f), .34f, .8f);
        c.Inside(front, () =>
        {
            c.Line(ring, tone.Mix(l.Mid, .3f), 13);
            c.Save();
            c.Translate(0, -3);
            c.Line(ring, tone.Mix(Tone.White, .65f), 5);
            c.Restore();
        });
    }

    /// <summary>Elevated line with a train, in one soft curve across the city.</summary>
    static void Train(SKCanvas c, Air l, float y)
    {
        var rail = l.Mid.Mix(Tone.White, .35f);
        // The pillar tops follow the rail's curve: the middle ones start near y - 4, the first at
        // y + 41, where the curve runs at y + 42. They are drawn first, so the rail covers their
        // ends.
        for (var i = 0; i < 12; i++)
            c.Fill(Round(Box(20 + i * 120, y - 4 + MathF.Pow(i - 5.5f, 2) * 1.5f, 9, 260), 0), rail, l.Mid);
        string curve = $"M-20 {y + 48} Q667 {y - 52} 1354 {y + 48}";
        c.Line(Svg(curve), l.Mid.Mix(l.Near, .3f), 12);
        c.Save();
        c.Translate(0, -3);
        c.Line(Svg(curve), rail.Mix(Tone.White, .4f), 6);
        c.Restore();
        for (var i = 0; i < 4; i++)
        {
            float x = 486 + i * 74;
            c.Save();
            // Each car is lowered and tilted by the distance of its middle from the crest at 667.
            // The first has its middle at 521, so it sinks by 1.9 and turns by -1.2 degrees,
            // climbing towards the crest.
            c.Translate(x, y - 20 + MathF.Pow((x + 35 - 667) / 115, 2) * 1.2f);
            c.RotateDegrees((x + 35 - 667) * .0085f);
            using var car = Round(Box(0, 0, 70, 24), 6);
            c.Fill(car, Tone.White.Mix(l.Glow, .3f), Tone.Lilac.Mix(l.Mid, .2f));
            c.Fill(Round(Box(6, 5, 58, 9), 3), l.Near.Mix(Tone.Blue, .3f));
            c.Fill(Round(Box(0, 17, 70, 3), 0), Tone.Pink);
            c.Restore();
        }
    }

    /// <summary>
    /// Fills the width of the screen with towers from left to right. detail is 0 for plain walls, 1
    /// for small windows, and 2 for larger ones with signs, stones on roofs and gaps between
    /// houses. The upper bounds of the widths are exclusive.
    /// </summary>
    static void Row(SKCanvas c, Air l, Random r, float ground, SKColor tone, int minW, int maxW, float minH, float maxH, int detail,
        float valley)
    {
        for (float x = -30; x < Space.Width + 20;)
        {
            // Squaring t makes low towers common and high ones rare: t = .5 gives only a quarter
            // of the way from minH to maxH.
            float w = r.Next(minW, maxW), t = (float)r.NextDouble(), h = minH + t * t * (maxH - minH);
            // The full share of valley is taken within 82.5 of the middle; it fades to nothing at
            // 412.5.
            h *= 1 - valley * Math.Clamp(1.25f - Math.Abs(x + w / 2 - 667) / 330, 0, 1);      // the skyline opens in the middle
            Tower(c, l, r, x, ground - h, w, h + 10, tone.Mix(r.Next(2) == 0 ? Tone.White : l.Near, (float)r.NextDouble() * .13f),
                detail);
            // A negative step lets far towers overlap slightly. minW must stay above 3, or x might
            // not advance.
            x += w + (detail == 2 ? r.Next(2, 40) : r.Next(-3, 12));
        }
    }

    /// <summary>
    /// Mast, roof box and stones are painted before the body, which then hides their feet. Whatever
    /// lies on the wall is held inside the body's outline, so windows and shade may run past its
    /// edges.
    /// </summary>
    public static void Tower(SKCanvas c, Air l, Random r, float x, float y, float w, float h, SKColor tone, int detail)
    {
        var foot = tone.Mix(l.Sky[^1], .35f);
        // Two roofs in five lose one upper corner, by .2 to .45 of the width. Windows and sign
        // start below the cut.
        float cut = r.Next(5) < 2 ? w * (.2f + .25f * (float)r.NextDouble()) : 0;        // some roofs are cut like a crystal
        bool left = r.Next(2) == 0;
        using var body = Poly(2, P(x, y + (left ? cut : 0)), P(x + w, y + (left ? 0 : cut)), P(x + w, y + h), P(x, y + h));
        if (r.Next(3) == 0)
            c.Line(Svg($"M{x + w * .5f} {y + 20} V{y - 18 - r.Next(26)}"), tone, 2.5f);
        if (cut == 0 && r.Next(3) == 0)
        {
            using var box = Round(Box(x + w * .2f, y - 12, w * .4f, 16), 2);
            c.Fill(box, tone.Mix(l.Near, .12f));
        }
        if (detail == 2 && r.Next(3) == 0)
            Growth(c, r, x + w * .45f, y + cut * .5f + 16);
        c.Fill(body, tone, foot);
        c.Inside(body, () =>
        {
            if (detail > 0)
                Windows(c, l, r, x, y + cut, w, h, tone, detail);
            c.Fill(Round(Box(x + w * .72f, y - 4, w, h + 8), 0), l.Near.Fade(.26f), l.Near.Fade(.05f));
            c.Fill(Round(Box(x, y - 4, 3, h), 0), Tone.White.Fade(.3f), Tone.White.Fade(0));
        });
        // Painted last and outside the outline, since the board sticks out 7 beyond the right
        // wall. It ends 88 below the cut, hence the least height.
        if (detail == 2 && r.Next(3) == 0 && h > 110)
            Sign(c, r, x + w - 10, y + cut + 22);
    }

    /// <summary>Chaostones that grow out of a roof; the house is painted over their feet.</summary>
    static void Growth(SKCanvas c, Random r, float x, float y)
    {
        // Picks one of the Attr values 1 to 4; 0 is never drawn.
        var color = ((Attr)(1 + r.Next(4))).Color();
        c.Glow(x, y - 34, 60, color.Fade(.4f));
        c.Facets(Shard(x - 16, y, 18, 44, -9), color, .34f, .8f);
        c.Facets(Shard(x + 17, y, 16, 38, 9), color, .34f, .8f);
        c.Facets(Shard(x, y, 26, 66 + r.Next(18), 2), color, .34f, .8f);
    }

    /// <summary>
    /// One of four patterns per house: 0 is a single band for each floor, 1 has tall panes, 2 low
    /// ones, and 3 upright strips. The strips use no further random numbers.
    /// </summary>
    static void Windows(SKCanvas c, Air l, Random r, float x, float y, float w, float h, SKColor tone, int detail)
    {
        float pitch = detail == 2 ? 17 : 12;
        // For w = 100 at detail 2 this gives 5 columns with a step of 17.6, and panes about 12
        // wide. Narrow towers still get two columns.
        int cols = Math.Max(2, (int)(w / pitch)), kind = r.Next(4);
        float step = (w - 12) / cols;
        if (kind == 3)
        {
            for (float bx = x + 10; bx < x + w - 6; bx += pitch)
                c.Fill(Round(Box(bx, y + 14, pitch * .5f, h), 2), l.Window.Fade(.3f), l.Window.Fade(.05f));
            return;
        }
        for (float wy = y + 12; wy < y + h; wy += pitch)
            for (var i = 0; i < (kind == 0 ? 1 : cols); i++)
            {
                // One number decides both whether a pane is lit and how brightly: at night, with a
                // share of .38, lit panes range from .5 to .88. A share above .5 would take the
                // opacity past 1.
                float t = (float)r.NextDouble();
                bool lit = t < l.LitShare;
                using var pane = Round(Box(x + 7 + i * step, wy, kind == 0 ? w - 16 : step - pitch * .32f,
                    pitch * (kind == 1 ? .62f : .42f)), 1);
                c.Fill(pane, lit ? l.Window.Fade(.5f + t) : l.Near.Fade(.22f));
            }
    }

    static void Sign(SKCanvas c, Random r, float x, float y)
    {
        var color = ((Attr)(1 + r.Next(4))).Color();
        using var board = Round(Box(x, y, 17, 66), 3);
        c.Glow(x + 8, y + 33, 46, color.Fade(.45f));
        c.Fill(board, color.Mix(Tone.White, .2f), color);
        // Four squares in place of letters, 14 apart; the last ends at 57 of the board's 66.
        for (var i = 0; i < 4; i++)
            c.Fill(Round(Box(x + 4.5f, y + 7 + i * 14, 8, 8), 1), Tone.White.Fade(.92f));
    }
}
