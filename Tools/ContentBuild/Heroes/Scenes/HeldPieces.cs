using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Small things that lie in somebody's hands.</summary>
static class HeldPieces
{
    static readonly Shades Silver = Shades.Of(Tone.Silver), Gold = Shades.Of(Tone.Gold), Dark = Shades.Of(Tone.Night);

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["bun"] = Bun, ["sweet"] = Sweet, ["envelope"] = Envelope, ["message"] = Message, ["button"] = Button,
        ["bulb"] = Bulb, ["mug"] = Mug, ["brush"] = Brush, ["blank"] = Blank, ["strap"] = Strap,
        ["coin"] = Coin, ["bowl"] = Bowl,
    };

    /// <summary>Half of a steamed one: the torn side is on the right.</summary>
    static void Bun(SKCanvas c, SceneLayer layer)
    {
        var (dough, meat) = (Shades.Of(Tone.Hex("FFF6E6")), Shades.Of(Tone.Hex("A8603C")));
        c.Part($"18,-66! -10,-64 -50,-44 -74,-8 -74,28 -52,46 0,52 26,48!", dough, 1.5f);
        foreach (var (x, y) in new[] { (-60, 2), (-42, -2), (-22, -4) }) c.Stroke($"8,-60 {x * .5f},{-44 - x * .1f} {x},{y}", 5, dough.Shade, .15f, .1f);
        c.Part($"18,-66! 40,-54 56,-20 58,14 48,42 26,48! 6,44 -4,18 -6,-14 2,-46", Shades.Of(Tone.Hex("FFE9C4")), .3f);
        c.Part($"24,-40 42,-26 46,6 38,30 22,34 10,16 8,-12 14,-32", meat, .7f);
        foreach (var (x, y, size, tint) in new[] { (20f, -22f, 5f, "F0B878"), (34, -8, 6, "E8A468"), (22, 6, 5, "8CB45C"), (32, 18, 5, "F0B878"),
            (18, 20, 4, "8CB45C") })
            c.Spot(x, y, size, size * .8f, Tone.Hex(tint), .8f);
        c.Stroke($"16,-26 13,-10 15,6", 4, Tone.White.Fade(.75f), .4f, .3f);
    }

    /// <summary>In paper that is twisted at both ends.</summary>
    static void Sweet(SKCanvas c, SceneLayer layer)
    {
        var paper = Shades.Of(layer.Or(Tone.Hex("FF5040")));
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"{side * 20},-4! {side * 50},-25! {side * 47},-10! {side * 57},-1! {side * 48},9! {side * 51},23! {side * 20},5!", paper, .6f);
            foreach (var y in new[] { -12, 2, 13 }) c.Stroke($"{side * 24},0 {side * 34},{y * .4f} {side * 46},{y}", 3, paper.Shade, .2f, .6f);
        }
        using var ball = Curve.Oval(0, 0, 28, 23);
        c.Throw(ball, 2, 5);
        c.Part(ball, paper, 2, .8f);
        c.Inside(ball, () => c.Part($"-9,-26! 9,-26! 13,0 9,26! -9,26! -5,0", Shades.Of(Tone.Hex("FFE6B0")), .3f));
        c.Stroke($"-20,-6 -14,-15 -3,-18", 5, Tone.White.Fade(.9f));
    }

    /// <summary>Closed with a heart.</summary>
    static void Envelope(SKCanvas c, SceneLayer layer)
    {
        var (paper, seal) = (Shades.Of(layer.Or(Tone.Paper)), Tone.Hex("F0384E"));
        c.Part($"-84,-54! 84,-54! 84,54! -84,54!", paper, .4f);
        foreach (var side in new[] { -1, 1 }) c.Stroke($"{side * 82},52 {side * 12},4", 3, paper.Shade, .1f, .1f);
        c.Part($"-84,-54! 84,-54! 8,10 0,14 -8,10", Shades.Of(paper.Base.Mix(paper.Shade, .12f)), .6f);
        c.Icon("heart", 0, 10, 38, seal, seal.Edge(), 4);
    }

    /// <summary>On the screen of a phone that is turned to the left.</summary>
    static void Message(SKCanvas c, SceneLayer layer)
    {
        var (shell, love) = (Shades.Of(Tone.Hex("7A5CFF")), Tone.Hex("FF4C8C"));
        c.Part($"-27,-56! -22,-60 24,-70 34,-66! 34,66! 24,70 -22,60 -27,56!", shell, .5f);
        using var screen = Curve.Closed("-22,-53! 21,-62! 21,62! -22,53!");
        c.Fill(screen, Tone.Hex("FFF0FA"), Tone.Hex("FFC4E0"));
        c.Line(screen, Tone.Night, 2.4f);
        c.Move(0, 0, () =>
        {
            c.Scale(.66f, 1);
            c.Icon("heart", 0, -4, 46, love, Tone.White, 4);
        });
    }

    /// <summary>A single one with a raised rim.</summary>
    static void Button(SKCanvas c, SceneLayer layer)
    {
        var shell = Shades.Of(layer.Or(Tone.Green));
        using var rim = Geo.Disc(0, 0, 30);
        using var well = Geo.Disc(0, 1, 20);
        c.Part(rim, shell, 2, .8f);
        c.Fill(well, shell.Shade, shell.Base);
        foreach (var (x, y) in new[] { (-6, -6), (6, -6), (-6, 6), (6, 6) }) c.Spot(x, y, 3.6f, 3.6f, Tone.Night, .9f);
        c.Stroke($"-23,-8 -16,-19 -4,-25", 5, Tone.White.Fade(.9f));
    }

    /// <summary>It shines by itself.</summary>
    static void Bulb(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFD65A"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, -72, 210, light.Fade(.8f)));
        c.Part($"-15,-34! 15,-34! 14,8! -14,8!", Silver, .5f);
        foreach (var y in new[] { -24, -14, -4 }) c.Trace($"-15,{y}! 15,{y + 3}!", Silver.Line, 2.4f);
        using var glass = Curve.Closed("-15,-32! -18,-48 -40,-70 -42,-100 -22,-126 0,-132 22,-126 42,-100 40,-70 18,-48 15,-32!");
        c.Part(glass, Shades.Of(light.Mix(Tone.White, .45f)), 2.2f, 0);
        c.Inside(glass, () => c.Spot(0, -88, 36, 40, Tone.White, .3f));
        c.Trace($"-7,-34! -13,-82! -6,-72! 0,-84! 6,-72! 13,-82! 7,-34!", Tone.Hex("E88A2A"), 3.4f);
        c.Stroke($"-29,-84 -30,-102 -18,-116", 5, Tone.White, .4f, .3f);
    }

    /// <summary>With a saucer below it, it is still full.</summary>
    static void Mug(SKCanvas c, SceneLayer layer)
    {
        var glaze = Shades.Of(layer.Or(Tone.Hex("3A7AC8")));
        if (layer.Has("saucer"))
        {
            using var saucer = Curve.Oval(0, 54, 92, 20);
            c.Throw(saucer, 0, 8);
            c.Part(saucer, Shades.Of(Tone.Paper), 2, .5f);
        }
        c.Cord($"46,-26 84,-30 84,24 44,28", glaze, 15, 10);
        c.Part($"-52,-50! 52,-50! 50,20 40,56! 0,62 -40,56! -50,20", glaze, 1.2f);
        using var rim = Curve.Oval(0, -50, 52, 13);
        using var drink = Curve.Oval(0, -47, 44, 9);
        c.Part(rim, Shades.Of(glaze.Light), 2, 0);
        c.Fill(drink, layer.Has("saucer") ? glaze.Shade : Tone.Hex("6A3A2A"));
        c.Stroke($"-38,-30 -40,0 -32,38", 6, Tone.White.Fade(.55f), .4f, .2f);
    }

    /// <summary>Its tip is at 0,0.</summary>
    static void Brush(SKCanvas c, SceneLayer layer)
    {
        c.Part($"-5,-176! 5,-176! 7,-34! -7,-34!", Shades.Of(layer.Or(Tone.Hex("D8643A"))), .4f);
        c.Part($"-7,-42! 7,-42! 8,-30! -8,-30!", Gold, .3f);
        c.Part($"-8,-31! 8,-31! 9,-18 3,-6 0,2! -4,-7 -9,-18", Dark, .3f);
    }

    /// <summary>A strip of paper for a wish.</summary>
    static void Blank(SKCanvas c, SceneLayer layer)
    {
        using var paper = Curve.Closed("-44,-62! 40,-62! 62,60! -66,60!");
        c.Throw(paper, 3, 5);
        c.Part(paper, Shades.Of(layer.Or(Tone.Paper)), 2, .4f);
        c.Spot(-2, -48, 5, 3, Tone.Dusk, .9f);
    }

    /// <summary>It hangs from the ceiling of a train; the ring is below 0.</summary>
    static void Strap(SKCanvas c, SceneLayer layer)
    {
        c.Part($"-13,-400! 13,-400! 13,-92! -13,-92!", Shades.Of(Tone.Hex("E4DCF8")), .6f);
        using var ring = Geo.Disc(0, -46, 46);
        c.Line(ring, Tone.Hex("6A5A9A"), 17);
        c.Line(ring, Tone.Hex("FFFCFF"), 12.6f);
        c.Part($"-17,-112! 17,-112! 19,-84! -19,-84!", Shades.Of(layer.Or(Tone.Hex("5A6AB8"))), .4f);
    }

    static void Coin(SKCanvas c, SceneLayer layer)
    {
        using var coin = Geo.Disc(0, -20, 26);
        using var inner = Geo.Disc(0, -20, 18);
        c.Part(coin, Gold, 2.2f, .6f);
        c.Line(inner, Gold.Shade, 3);
        c.Text("10", 0, -20, TextStyle.Title.At(20), Gold.Line, Align.Center);
        c.Sparkle(17, -42, 15);
    }

    /// <summary>Miso soup with tofu and leek, seen from above its near rim.</summary>
    static void Bowl(SKCanvas c, SceneLayer layer)
    {
        var lacquer = Shades.Of(layer.Or(Tone.Hex("C8283A")));
        c.Part($"-112,-8! 112,-8! 104,40 66,82 34,94! -34,94! -66,82 -104,40", lacquer, 1.2f);
        c.Stroke($"-96,14 -78,50 -48,72", 9, Tone.White.Fade(.5f), .3f, .2f);
        using var rim = Curve.Oval(0, -8, 113, 42);
        using var soup = Curve.Oval(0, -5, 98, 33);
        c.Part(rim, Shades.Of(Tone.Gold), 2, .4f);
        c.Part(soup, Shades.Of(Tone.Hex("D8843A")), 2, .6f);
        c.Inside(soup, () =>
        {
            c.Spot(-26, 6, 70, 18, Tone.Hex("F0AC5C"), .4f);
            foreach (var (x, y, turn) in new[] { (-50f, -10f, 8f), (-4, 4, -12), (46, -8, 14), (18, -22, -4), (-22, -24, 10) })
                c.Move(x, y, () =>
                {
                    c.Part($"-14,-9! 12,-11! 15,3! -12,6!", Shades.Of(Tone.Hex("FFFBF0")), .2f);
                    c.Part($"-12,6! 15,3! 15,10! -11,13!", Shades.Of(Tone.Hex("E8D4BC")), 0);
                }, turn: turn);
            foreach (var (x, y) in new[] { (-72, 0), (-28, 12), (26, 12), (70, 4), (-4, -16), (62, -18), (-44, -22) })
            {
                using var leek = Curve.Oval(x, y, 8, 5);
                c.Line(leek, Tone.Hex("5AB04A"), 4);
            }
        });
    }
}
