/*
 * Paints the things along a street with SkiaSharp, one method for each, in coordinates that have
 * 0,0 as the piece's own origin. A table joins a string key to a drawing method, some of them
 * below and others in classes of their own, so a caller picks a piece by key and passes a canvas
 * and a layer. The layer is asked for the main colour, with a default handed to it. Within a
 * method the order of calls is the order of depth: what is painted later covers what came before.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What stands at the side of the way.</summary>
static class StreetPieces
{
    static readonly Shades Iron = Shades.Of(Tone.Hex("5B5F94"));

    /// <summary>
    /// Filled through the indexer, so a key written twice does not throw; the later entry replaces
    /// the earlier one. Keys are case-sensitive.
    /// </summary>
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["rail"] = Rail, ["kerb"] = Kerb, ["flats"] = BlockOfFlats.Draw, ["home"] = NeighboursWindow.Draw,
        ["canopy"] = OpenUmbrella.Draw, ["vending"] = DrinksMachine.Draw, ["speed"] = Speed, ["lamp"] = Lamp, ["moon"] = Moon, ["halo"] = Halo,
        ["bag"] = SchoolBag.Draw, ["risenMoon"] = RisenMoon.Draw, ["moonGate"] = MoonGate.Draw,
    };

    /// <summary>A railing from edge to edge; its top bar lies on 0.</summary>
    static void Rail(SKCanvas c, SceneLayer layer)
    {
        var tone = Shades.Of(layer.Or(Tone.Hex("6A70A8")));
        // Eleven posts from -480 to 480. They start at 10, and the top bar, painted later and
        // reaching down to 15, hides their upper ends.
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
        // The dark ground goes first: stones are 208 wide but 214 apart, so it shows as joints of
        // 6.
        c.Fill(joints, stone.Far.Shade);
        for (var x = -640; x < 640; x += 214) c.Part($"{x},0! {x + 208},0! {x + 208},64! {x},64!", stone, .8f);
        for (var x = -640; x < 640; x += 214) c.Part($"{x},64! {x + 208},64! {x + 208},420! {x},420!", stone.Far, .2f);
    }

    /// <summary>Lines of a race from right to left.</summary>
    static void Speed(SKCanvas c, SceneLayer layer)
    {
        // Seeded by the layer's height, so the same Y gives the same lines at each run, and
        // another Y gives others.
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
        // Screen only lightens what is below. The light comes before arm and shade, which then
        // cover its upper end.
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
        // The glow must come before the disc, or it would veil the moon's face.
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 300, light.Fade(.7f)));
        FullMoon.Draw(c, light);
    }
}
