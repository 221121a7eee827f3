/*
 * Paints a house front with ten rows of four windows, each with a balcony. Draw lays the wall and
 * its tiles, then moves the origin to each window in turn and calls Window and Balcony there.
 * Window either mirrors the evening or runs one of the room painters, cut to the pane. One Random,
 * seeded from the layer, passes through all of them, so a draw added or taken out anywhere changes
 * what is painted after it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It stands across the way in the evening. Behind each lit window somebody has a room of their own.</summary>
static class BlockOfFlats
{
    /// <summary>
    /// The size of a pane, on which the room painters build. Windows stand 88 apart, which leaves
    /// 26 across and 38 down for wall and balcony.
    /// </summary>
    const float Wide = 62, High = 50;

    static readonly SKColor _shape = Tone.Hex("6A3A58"), _cloth = Tone.Hex("E8705A"), _screen = Tone.Hex("8AD8FF");

    /// <summary>The paint within a window, whose upper left corner is at 0.</summary>
    static readonly Action<SKCanvas, Random>[] _rooms = [Supper, Drawn, Watching, Reading, Drawn];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        // The same X gives the same house again; a layer moved sideways gets other tenants.
        var (wall, dice) = (layer.Or(Tone.Hex("3C3A80")), new Random((int)layer.X + 5));
        using var house = Geo.Round(new(-190, -420, 190, 500), 4);
        c.Line(house, wall.Edge(), 5);
        c.Fill(house, wall.Mix(Tone.Lilac, .2f), wall);
        c.Inside(house, () => Tiles(c, wall, dice));
        c.Fill(Geo.Round(new(-204, -440, 204, -414), 3), wall.Mix(Tone.White, .22f));
        for (var row = 0; row < 10; row++)
            for (var column = 0; column < 4; column++)
            {
                // Two of the ten outcomes leave a window dark, so about eight in ten are lit.
                var isOn = dice.Next(10) > 1;
                // The lambda reads the loop's own row and column and draws from the shared dice,
                // so it relies on Move to run it before the loop goes on.
                c.Move(-166 + column * 88, -384 + row * 88, () =>
                {
                    // Each row starts three places further in the list: the first shows Supper,
                    // Drawn, Watching, Reading, the second Reading, Drawn, Supper, Drawn. So the
                    // same room does not stand right above itself. Drawn is listed twice and comes
                    // up twice as often.
                    Window(c, wall, dice, isOn ? _rooms[(row * 3 + column) % _rooms.Length] : null);
                    Balcony(c, wall, dice, isOn);
                });
            }
    }

    static void Tiles(SKCanvas c, SKColor wall, Random dice)
    {
        for (var y = -420; y < 500; y += 11) c.Trace($"-190,{y}! 190,{y}!", wall.Edge().Fade(.16f), 1.2f);
        for (var i = 0; i < 260; i++)
        {
            // Columns are 18 apart and rows 11, on the same grid as the lines. The last column
            // starts at 188 and would pass the wall's edge at 190; the caller's clip to the house
            // cuts it.
            var (x, y) = (-190 + dice.Next(22) * 18, -420 + dice.Next(84) * 11);
            // Two in three are lighter, the third darker. The same place may be drawn twice, and
            // the thin tones then add up.
            c.Fill(Geo.Round(new(x, y + 1, x + 17, y + 10), 1), (i % 3 > 0 ? Tone.Lilac : Tone.Night).Fade(.1f));
        }
        c.Cord($"-178,-414! -178,500!", Shades.Of(wall.Mix(Tone.White, .12f)), 8, 5);
    }

    /// <summary>
    /// A null room means that nobody has the light on; frame and glow follow from that as well.
    /// </summary>
    static void Window(SKCanvas c, SKColor wall, Random dice, Action<SKCanvas, Random>? room)
    {
        var isOn = room != null;
        using var pane = Geo.Round(new(0, 0, Wide, High), 3);
        // Before frame and pane, so that the glow is seen only on the wall around them.
        if (isOn) c.Glow(Wide / 2, High / 2, 74, Tone.Hex("FFC868").Fade(.4f));
        // A wide dark line under a narrower light one gives the frame its outline. The pane,
        // filled next, covers the inner half of both.
        c.Line(pane, wall.Edge(), 7);
        c.Line(pane, wall.Mix(Tone.White, isOn ? .5f : .24f), 3.4f);
        if (room != null)
        {
            c.Fill(pane, new SKPoint(20, 0), new SKPoint(40, High), Tone.Hex("FFF4C4"), Tone.Hex("FFC868"), Tone.Hex("F0984A"));
            c.Inside(pane, () => room(c, dice));
        }
        else
        {
            // the evening is mirrored in it
            c.Fill(pane, new SKPoint(0, 0), new SKPoint(Wide, High), Tone.Hex("5A5AB0"), Tone.Hex("2A2862"), Tone.Hex("34327A"));
            c.Inside(pane, () => c.Fill(Curve.Poly(4, High, 34, 0, 46, 0, 16, High), Tone.Hex("A8A8F0").Fade(.26f)));
        }
        // The bar comes last, as it stands in front of either a room or a mirrored sky.
        c.Trace($"{Wide / 2},0! {Wide / 2},{High}!", wall.Edge(), 3);
    }

    /// <summary>In front of the window's foot; the light from within lies on it.</summary>
    static void Balcony(SKCanvas c, SKColor wall, Random dice, bool isOn)
    {
        var (iron, warm) = (wall.Edge(), Tone.Hex("FFC070"));
        // 0 gives flowers and 1 gives washing; 2 and 3 have no case, so about half of the
        // balconies stay bare.
        switch (dice.Next(4))
        {
            case 0:
                for (var x = 3; x < 60; x += 9)
                {
                    c.Spot(x, 40, 7, 7, Tone.Hex("3E8A6A"), .7f);
                    // The step of 9 is odd, so x is odd and even by turns and the two colours
                    // alternate.
                    c.Spot(x + 2, 36, 4, 4, Tone.Hex(x % 2 == 0 ? "FF8AA8" : "FFE48A"), .7f);
                }
                c.Fill(Geo.Round(new(-5, 42, 64, 51), 2), Tone.Hex("B8685A"));
                break;
            case 1:
                foreach (var (x, cloth) in new[] { (4f, "F4F0FF"), (24, "8AB8F0"), (42, "FFB8C8") })
                    c.Fill(Curve.Poly(x, 34, x + 15, 34, x + 16, 55, x - 1, 54), Tone.Hex(cloth).Mix(wall, .3f));
                break;
        }
        // The bars follow the flowers and the cloth, which therefore hang behind them.
        for (var x = -6; x <= 68; x += 6) c.Trace($"{x},40! {x},57!", iron.Fade(.85f), 1.7f);
        c.Trace($"-8,39! 70,39!", isOn ? warm : wall.Mix(Tone.White, .3f), 2.6f);
        c.Fill(Geo.Round(new(-10, 56, 72, 65), 1), isOn ? wall.Mix(warm, .5f) : wall.Mix(Tone.White, .2f), wall.Mix(Tone.White, .06f));
        c.Fill(Geo.Round(new(-8, 65, 70, 72), 1), Tone.Night.Fade(.3f), Tone.Night.Fade(0));
    }

    /// <summary>Curtains that the lamp shines through.</summary>
    static void Drawn(SKCanvas c, Random dice)
    {
        var cloth = dice.Next(2) == 0 ? _cloth : Tone.Hex("F0B45A");
        // From 8 to 19 on each side of the middle stay open.
        var gap = 8 + dice.Next(12);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++)
            {
                // Five folds go outwards from the gap. With a gap of 19 the last lies at 74,
                // beyond the pane's 62, so this needs the clip that Window sets.
                var x = Wide / 2 + side * (gap + i * 6);
                c.Fill(Curve.Poly(x - 3, 0, x + 3, 0, x + 3 + side * 2, High, x - 3 + side * 2, High), cloth.Mix(Tone.Hex("FFE8A8"), i % 2 * .3f + .1f));
            }
    }

    /// <summary>Somebody sits under a lamp with a cup.</summary>
    static void Supper(SKCanvas c, Random dice)
    {
        // From 18 to 43. Lamp, guest and cup are all placed from it, and even at 43 the cup ends
        // at 60, within the pane.
        var x = 18 + dice.Next(26);
        c.Trace($"{x + 6},0! {x + 6},8!", _shape, 1.6f);
        c.Fill(Curve.Poly(x + 2, 7, x + 10, 7, x + 16, 15, x - 4, 15), Tone.Hex("D8584A"));
        c.Spot(x + 6, 17, 14, 9, Tone.White, .3f);
        Somebody(c, x - 4, 28);
        // The table top follows the guest and hides the body below 45; the cup comes after it, to
        // stand on top.
        c.Fill(Geo.Round(new(0, 45, Wide, High), 0), Tone.Hex("A8603E"));
        c.Fill(Geo.Round(new(x + 10, 38, x + 17, 45), 1), Tone.White);
    }

    /// <summary>Books up to the ceiling, and a plant.</summary>
    static void Reading(SKCanvas c, Random dice)
    {
        SKColor[] backs = [Tone.Hex("C8485A"), Tone.Hex("4A78C0"), Tone.Hex("F4E0C0"), Tone.Hex("3E9A76")];
        foreach (var y in new[] { 16, 33 })
        {
            // Books are 9 to 12 high, so those on the lower board at 33 reach 21 at most and stay
            // clear of the board above. Each takes two numbers from the dice, height before
            // colour.
            for (var x = 2; x < 30; x += 4) c.Fill(Geo.Round(new(x, y - 9 - dice.Next(4), x + 3.4f, y), 0), backs[dice.Next(4)]);
            c.Trace($"0,{y + 1}! 31,{y + 1}!", Tone.Hex("9A5A3E"), 2);
        }
        foreach (var turn in new[] { -50, -20, 14, 46 }) c.Move(47, 38, () => c.Stroke($"0,0 2,-10 0,-21", 7, Tone.Hex("3E8A5A"), .6f), turn: turn);
        // The pot comes after the leaves, which turn about a point just below its upper edge, and
        // so hides where they meet.
        c.Fill(Curve.Poly(41, 37, 53, 37, 51, High, 43, High), Tone.Hex("D8744A"));
    }

    /// <summary>The room is dark but for a film.</summary>
    static void Watching(SKCanvas c, Random dice)
    {
        // Window has already filled the pane with warm light; this covers all of it.
        c.Fill(Geo.Round(new(0, 0, Wide, High), 0), Tone.Hex("3A4AA0"), Tone.Hex("4A3A90"));
        c.Spot(42, 22, 40, 32, _screen.Fade(.8f), .2f);
        c.Fill(Geo.Round(new(33, 13, 57, 29), 1), Tone.White, _screen);
        Somebody(c, 14 + dice.Next(6), 32);
    }

    static void Somebody(SKCanvas c, float x, float y)
    {
        // The position given is the middle of the head; the body's lies 22 below.
        c.Spot(x, y, 7, 8, _shape, .9f);
        c.Spot(x, y + 22, 13, 17, _shape, .9f);
    }
}
