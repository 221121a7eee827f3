using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What hands hold or reach for, where no pose has it in hand; 0 is where they touch it.</summary>
static class HeldPieces
{
    static readonly Shades Silver = Shades.Of(Tone.Silver), Gold = Shades.Of(Tone.Gold), Dark = Shades.Of(Tone.Night);

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["battery"] = Battery, ["plug"] = Plug, ["bun"] = Bun, ["strap"] = Strap, ["bulb"] = Bulb, ["coin"] = Coin,
        ["brush"] = Brush, ["blank"] = Blank, ["mic"] = Mic, ["mug"] = Mug,
        ["candy"] = static (c, layer) => new Prop(PropKind.Candy, layer.Colour).Draw(c),
    };

    static void Battery(SKCanvas c, SceneLayer layer)
    {
        c.Part($"-6,-72! 6,-72! 6,-60! -6,-60!", Silver, .3f);
        using var cell = Geo.Round(new(-17, -64, 17, 12), 5);
        c.Part(cell, Dark, 2.2f, .5f);
        c.Inside(cell, () =>
        {
            c.Fill(Geo.Round(new(-17, -64, 17, -36), 0), Gold.Light, Gold.Base);
            c.Trace($"-11,-60! -11,10!", Tone.White.Fade(.5f), 4);
        });
        c.Trace($"0,-56! 0,-44!", Tone.Night, 3.4f);
        c.Trace($"-6,-50! 6,-50!", Tone.Night, 3.4f);
    }

    /// <summary>The end of a cord that hangs down from 0 and is plugged in nowhere.</summary>
    static void Plug(SKCanvas c, SceneLayer layer)
    {
        c.Cord($"0,0 10,60 -4,130 8,200 2,236", Shades.Of(layer.Or(Tone.Paper)), 8, 5);
        c.Move(2, 236, () =>
        {
            c.Part($"-3.4,34! 3.4,34! 3.4,58! 0,64! -3.4,58!", Gold, .3f);
            c.Trace($"-3.4,46! 3.4,46!", Tone.Night, 2.4f);
            c.Part($"-8,-4! 8,-4! 9,26! 5,35! -5,35! -9,26!", Shades.Of(layer.Or(Tone.Paper)), .5f);
        }, 1.2f, 5);
    }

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

    /// <summary>A ring to hold on to in a train, whose lower arc is at 0.</summary>
    static void Strap(SKCanvas c, SceneLayer layer)
    {
        c.Part($"-13,-400! 13,-400! 13,-92! -13,-92!", Shades.Of(Tone.Hex("E4DCF8")), .6f);
        using var ring = Geo.Disc(0, -46, 46);
        c.Line(ring, Tone.Hex("6A5A9A"), 17);
        c.Line(ring, Tone.Hex("FFFCFF"), 12.6f);
        c.Part($"-17,-112! 17,-112! 19,-84! -19,-84!", Shades.Of(layer.Or(Tone.Hex("5A6AB8"))), .4f);
    }

    /// <summary>One that shines, by its cap.</summary>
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

    /// <summary>Held up to the light by its lower edge.</summary>
    static void Coin(SKCanvas c, SceneLayer layer)
    {
        using var coin = Geo.Disc(0, -20, 26);
        using var inner = Geo.Disc(0, -20, 18);
        c.Part(coin, Gold, 2.2f, .6f);
        c.Line(inner, Gold.Shade, 3);
        c.Text("10", 0, -20, TextStyle.Title.At(20), Gold.Line, Align.Center);
        c.Sparkle(17, -42, 15);
    }

    /// <summary>Its tip writes on 0.</summary>
    static void Brush(SKCanvas c, SceneLayer layer)
    {
        c.Part($"-5,-176! 5,-176! 7,-34! -7,-34!", Shades.Of(layer.Or(Tone.Hex("D8643A"))), .4f);
        c.Part($"-7,-42! 7,-42! 8,-30! -8,-30!", Gold, .3f);
        c.Part($"-8,-31! 8,-31! 9,-18 3,-6 0,2! -4,-7 -9,-18", Dark, .3f);
    }

    /// <summary>A hot drink; 0 is its middle. The one that is empty stands on a saucer.</summary>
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

    /// <summary>A strip of paper on a table, on which nothing is written yet.</summary>
    static void Blank(SKCanvas c, SceneLayer layer)
    {
        using var paper = Curve.Closed("-44,-62! 40,-62! 62,60! -66,60!");
        c.Throw(paper, 3, 5);
        c.Part(paper, Shades.Of(layer.Or(Tone.Paper)), 2, .4f);
        c.Spot(-2, -48, 5, 3, Tone.Dusk, .9f);
    }

    /// <summary>On a stand, at which somebody speaks to many; its foot is at 0.</summary>
    static void Mic(SKCanvas c, SceneLayer layer)
    {
        using var foot = Curve.Oval(0, 0, 66, 18);
        c.Throw(foot, 0, 8);
        c.Part(foot, Dark, 2, .6f);
        c.Part($"-6,-110! 6,-110! 6,-2! -6,-2!", Silver, .4f);
        c.Cord($"-52,-196 -54,-120 0,-104 54,-120 52,-196", Silver, 9, 6);
        using var body = Geo.Round(new(-38, -288, 38, -128), 36);
        c.Part(body, Dark, 2.4f, 1);
        c.Inside(body, () =>
        {
            c.Fill(Geo.Round(new(-38, -288, 38, -206), 0), Tone.Hex("9A94C8"), Tone.Hex("5A5490"));
            for (var i = -9; i < 10; i++)
            {
                c.Trace($"{i * 10 - 40},-290! {i * 10 + 40},-206!", Tone.Night.Fade(.55f), 2);
                c.Trace($"{i * 10 + 40},-290! {i * 10 - 40},-206!", Tone.Night.Fade(.55f), 2);
            }
            c.Fill(Geo.Round(new(-38, -208, 38, -196), 0), layer.Or(Tone.Pink));
            c.Stroke($"-24,-270 -28,-210 -24,-150", 6, Tone.White.Fade(.4f), .4f, .2f);
        });
        // it is not on
        c.Spot(0, -160, 6, 6, Tone.Hex("6A5A80"), .9f);
    }
}
