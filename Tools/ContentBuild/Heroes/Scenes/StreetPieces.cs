using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stands at the side of the way.</summary>
static class StreetPieces
{
    static readonly Shades Iron = Shades.Of(Tone.Hex("5B5F94"));

    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["rail"] = Rail, ["kerb"] = Kerb, ["flats"] = BlockOfFlats.Draw, ["home"] = Home,
        ["canopy"] = OpenUmbrella.Draw, ["vending"] = DrinksMachine.Draw, ["speed"] = Speed, ["lamp"] = Lamp, ["moon"] = Moon, ["halo"] = Halo,
        ["bag"] = SchoolBag.Draw, ["risenMoon"] = RisenMoon.Draw, ["moonGate"] = MoonGate.Draw,
    };

    /// <summary>A railing from edge to edge; its top bar lies on 0.</summary>
    static void Rail(SKCanvas c, SceneLayer layer)
    {
        var tone = Shades.Of(layer.Or(Tone.Hex("6A70A8")));
        for (var x = -480; x <= 480; x += 96)
            c.Part($"{x - 7},10! {x + 7},10! {x + 7},420! {x - 7},420!", tone, .4f);
        c.Part($"-700,170! 700,170! 700,184! -700,184!", tone, .3f);
        c.Part($"-700,-13! 700,-13! 700,15! -700,15!", tone, .5f);
        c.Trace($"-700,-7! 700,-7!", tone.Light, 4);
    }

    static void Kerb(SKCanvas c, SceneLayer layer)
    {
        var stone = Shades.Of(layer.Or(Tone.Hex("C9CCE4")));
        using var joints = Geo.Round(new(-640, 2, 640, 420), 0);
        c.Fill(joints, stone.Far.Shade);
        for (var x = -640; x < 640; x += 214) c.Part($"{x},0! {x + 208},0! {x + 208},64! {x},64!", stone, .8f);
        for (var x = -640; x < 640; x += 214) c.Part($"{x},64! {x + 208},64! {x + 208},420! {x},420!", stone.Far, .2f);
    }

    /// <summary>The one window of a block in which somebody waves.</summary>
    static void Home(SKCanvas c, SceneLayer layer)
    {
        var (warm, shape) = (layer.Or(Tone.Hex("FFD47A")), Tone.Hex("8A3A4A"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 330, warm.Fade(.75f)));
        using var pane = Geo.Round(Geo.Box(-72, -56, 144, 112), 4);
        c.Line(pane, Tone.Hex("5A3A6A"), 12);
        c.Fill(pane, Tone.Hex("FFFBE4"), warm);
        c.Inside(pane, () =>
        {
            c.Fill(Curve.Poly(-72, -56, -44, -56, -58, 56, -72, 56), Tone.Hex("F08A7A"));
            c.Fill(Curve.Poly(72, -56, 50, -56, 62, 56, 72, 56), Tone.Hex("F08A7A"));
            c.Part($"-34,60! -32,34 -14,22 14,22 32,34 34,60!", Shades.Of(shape), 0);
            c.Stroke($"26,40 46,22 40,-10", 11, shape, .5f, .8f);
            // an open hand, and hair in a bun
            foreach (var turn in new[] { -34, -8, 14, 38 }) c.Move(40, -14, () => c.Stroke($"0,4 0,-8 0,-19", 5.4f, shape, .8f, .6f), turn: turn);
            using var hair = Curve.Closed("-20,8 -24,-12 -12,-28 8,-29 22,-14 20,10 12,20 -10,20");
            using var bun = Geo.Disc(-4, -34, 9);
            c.Fill(hair, shape);
            c.Fill(bun, shape);
        });
    }

    /// <summary>Lines of a race from right to left.</summary>
    static void Speed(SKCanvas c, SceneLayer layer)
    {
        var dice = new Random((int)layer.Y);
        for (var i = 0; i < 11; i++)
        {
            var (x, y, far) = (dice.Next(-420, 100), dice.Next(-420, 420), 160 + dice.Next(260));
            c.Stroke($"{x},{y} {x + far / 2},{y} {x + far},{y}", 3 + dice.Next(5), layer.Or(Tone.White).Fade(.4f), .3f, .02f);
        }
    }

    /// <summary>A lamp on a bent arm, with its light below.</summary>
    static void Lamp(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFE2A0"));
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var cone = Curve.Poly(-40, 20, 40, 20, 330, 700, -330, 700);
            c.Fill(cone, light.Fade(.5f), light.Fade(0));
            c.Glow(0, 20, 260, light.Fade(.9f));
        }, 6);
        c.Cord($"0,-30 4,-90 60,-120 190,-124", Iron, 15, 9);
        c.Part($"-22,-34! 22,-34! 66,14! -66,14!", Shades.Of(Tone.Hex("3A3A78")), .8f);
        c.Part($"-40,14 40,14 26,38 -26,38", Shades.Of(Tone.Hex("FFF8DC")), 0);
    }

    /// <summary>A lamp's light on all that is near it.</summary>
    static void Halo(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Gold);
        c.Glow(0, 0, 300, light.Fade(.4f));
        c.Glow(0, 0, 70, light.Mix(Tone.White, .7f).Fade(.6f));
    }

    static void Moon(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFF3C8"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 300, light.Fade(.7f)));
        FullMoon.Draw(c, light);
    }
}
