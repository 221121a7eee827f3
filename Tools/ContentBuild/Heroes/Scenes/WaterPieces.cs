using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The sea with its sky.</summary>
static class WaterPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["crab"] = Crab, ["wave"] = Wave, ["sea"] = Sea, ["yacht"] = Yacht, ["boat"] = SailingBoat.Draw, ["sun"] = SettingSun.Draw, ["shells"] = Seashells.Draw,
    };

    static readonly SKColor _deep = Tone.Hex("1A4A9A"), _pale = Tone.Hex("BCF0FF");

    /// <summary>Water up to the horizon, which lies on 0, with the sun going down in it.</summary>
    static void Sea(SKCanvas c, SceneLayer layer)
    {
        var sun = layer.Or(Tone.Hex("FFE08A"));
        Skies.Evening(c, sun);
        c.Fill(Geo.Round(new(-700, 0, 700, 560), 0), sun.Mix(Tone.Hex("F08A6A"), .5f), Tone.Hex("8A4A92"), Tone.Hex("3A3F98"));
        Ripples(c, 900, 9, 1.3f, Tone.Hex("5A3A90").Fade(.5f), _ => 460);
        Ripples(c, 420, 5, 1, Tone.Hex("FFB08A").Fade(.6f), _ => 460);
        // the sun's way to us grows wider and breaks up
        Ripples(c, 260, 3, 1.2f, sun.Mix(Tone.White, .4f).Fade(.9f), near => 26 + 90 * near);
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 6, 170, sun.Fade(.5f)));
    }

    /// <summary>It sails home before the sun, and its keel lies on 0.</summary>
    static void Yacht(SKCanvas c, SceneLayer layer)
    {
        var (dark, sail) = (Tone.Hex("5A2E6E"), layer.Or(Tone.Hex("E0607A")));
        for (var i = 0; i < 7; i++) c.Stroke($"{-26 + i * 3},{5 + i * 5} {i % 2 * 6},{5 + i * 5} {30 - i * 3},{5 + i * 5}", 3.4f, dark.Fade(.6f), .5f, .1f);
        c.Fill(Curve.Closed("3,-92! 14,-62 32,-34 38,-14! 4,-12!"), new SKPoint(0, -50), new SKPoint(38, -30), sail, Tone.Hex("FFB48A"));
        c.Fill(Curve.Closed("-2,-80! -14,-46 -34,-14! -2,-12!"), new SKPoint(-34, 0), new SKPoint(0, 0), Tone.Hex("9A4488"), sail);
        c.Trace($"0,-98! 0,-8!", dark, 2.6f);
        c.Fill("-42,-9! 46,-9! 36,3 -30,3", dark);
        c.Trace($"-40,-9! 44,-9!", Tone.Hex("FFD08A"), 2);
    }

    /// <summary>Flat waves between the horizon and us.</summary>
    /// <param name="aside">how far from the middle they lie, by their nearness</param>
    public static void Ripples(SKCanvas c, int count, int seed, float size, SKColor color, Func<float, float> aside)
    {
        var dice = new Random(seed);
        using var waves = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var near = MathF.Pow(i / (float)count, 1.6f);
            var (x, y) = ((dice.NextSingle() * 2 - 1) * aside(near), 2 + near * 430);
            var (half, high) = ((5 + near * 44) * size * (.4f + dice.NextSingle()), (.5f + near * 5) * size);
            waves.MoveTo(x - half, y);
            waves.QuadTo(x - half * .2f, y - high * 1.6f, x + half, y);
            waves.QuadTo(x + half * .1f, y + high, x - half, y);
            waves.Close();
        }
        using var path = waves.Detach();
        c.Fill(path, color);
    }

    /// <summary>A breaker under a summer sky that rears up on the right and curls over to the left, in the middle of a card.</summary>
    static void Wave(SKCanvas c, SceneLayer layer)
    {
        var sea = layer.Or(Tone.Hex("2088D8"));
        Skies.Noon(c, 30);
        c.Fill(Geo.Round(new(-400, 30, 400, 400), 0), Tone.Hex("8ADCF0"), Tone.Hex("2A9AD8"), sea);
        c.Move(-120, 32, () =>
        {
            Ripples(c, 300, 3, 1.1f, _deep.Fade(.3f), _ => 300);
            Ripples(c, 160, 6, 1, Tone.White.Fade(.6f), _ => 300);
        });
        using var water = Curve.Closed("""
            -60,330! -20,270 40,140 90,-10 96,-130 40,-206 -40,-216 -96,-176! -84,-250 -10,-310 90,-322 190,-290 290,-240! 290,420! -60,420!
            """);
        using var hollow = Curve.Closed("-96,-180 -40,-220 50,-220 110,-130 100,0 20,130 -120,250 -80,60");
        // one looks through the thin water of the curl
        c.Fill(hollow, new SKPoint(-90, 0), new SKPoint(100, 0), _pale.Fade(0), _pale.Fade(.35f), Tone.Hex("3AB8E0").Fade(.9f));
        c.Fill(water, new SKPoint(60, -320), new SKPoint(60, 330), Tone.Hex("5CD8E8"), sea, _deep);
        c.Inside(water, () =>
        {
            Drawn(c);
            Shine(c);
        });
        Foam(c, sea);
        Spray(c, sea);
    }

    /// <summary>The water is drawn up from the foot and over into the curl, in strands that never cross.</summary>
    static void Drawn(SKCanvas c)
    {
        var dice = new Random(4);
        for (var i = 0; i < 46; i++)
        {
            var (x, y) = (i * 5.6f, i * 2.8f);
            var tint = (i % 4) switch { 0 => _pale, 1 => Tone.Hex("4AC4E8"), 2 => _deep, _ => Tone.Hex("2A7AC8") };
            c.Stroke($@"{x * 1.5f - 190},{y + 350} {x + 40},{y + 190} {x + 118},{y - 20} {x + 108},{-140 - i * 1.2f} {x * .7f + 40},{-226 - i * 1.9f}
                {x * .3f - 60},{-214 - i * 1.9f}", 2 + dice.Next(7), tint.Fade(.18f + .24f * dice.NextSingle()), .2f + .6f * dice.NextSingle(), .05f);
        }
        // its hollow side lies in the shade, and light comes through where it is thinnest
        c.Layer(SKBlendMode.Multiply, () => c.Stroke($"-150,330 0,160 84,0 98,-130 40,-206 -60,-210", 84, Tone.Hex("7AA4DC"), .5f, .1f), 5);
        c.Layer(SKBlendMode.Screen, () => c.Stroke($"250,60 236,-120 170,-236 60,-286", 60, Tone.Hex("5AD0D8").Fade(.6f), .05f, .05f), 8);
    }

    /// <summary>The sun shines through where the wall is thin.</summary>
    static void Shine(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        c.Spot(178, -96, 96, 190, Tone.Hex("4AE8C8").Fade(.8f), .1f);
        c.Spot(190, -150, 46, 90, Tone.Hex("D8FFD0").Fade(.7f), .1f);
    }, 6);

    /// <summary>White water boils at its foot, and throws up drops and mist.</summary>
    static void Spray(SKCanvas c, SKColor sea)
    {
        var dice = new Random(21);
        c.Layer(SKBlendMode.Screen, () =>
        {
            foreach (var (x, y, r) in new[] { (-110f, -150f, 56f), (-50, -120, 46), (110, 170, 80), (220, 130, 90) })
                c.Spot(x, y, r * 1.3f, r, Tone.Hex("D0F4FF").Fade(.7f), .05f);
        }, 5);
        for (var i = 0; i < 90; i++)
        {
            var (across, high) = (dice.NextSingle(), dice.NextSingle());
            var r = 1.2f + 5.4f * (1 - high) * dice.NextSingle();
            c.Spot(290 - 240 * across, 160 + 60 * across - 190 * high * high, r, r * 1.3f, Tone.White, .85f);
        }
        List<(float, float, float)> heads = [];
        for (var i = 0; i < 102; i++)
        {
            var (along, low) = (i / 3, i % 3 * 34);
            heads.Add((310 - along * 8.4f, 150 + along * 3 + low + 24 * MathF.Sin(along * .9f) - 20 * dice.NextSingle(), 14 + 17 * dice.NextSingle()));
        }
        White(c, sea, dice, heads);
    }

    static void White(SKCanvas c, SKColor sea, Random dice, List<(float, float, float)> heads) =>
        new Cumulus([sea.Mix(_pale, .45f), Tone.Hex("A8DCF8"), Tone.Hex("E8F8FF"), Tone.White], new(-.45f, -.7f, .5f)) { Grain = .6f, Ends = 0 }
            .Draw(c, dice, [.. heads]);

    /// <summary>It breaks from the lip, hangs down in drops, and flies ahead as spray.</summary>
    static void Foam(SKCanvas c, SKColor sea)
    {
        var (dice, lip) = (new Random(7), new Ribbon(Curve.Points("-112,-150 -100,-206 -56,-262 10,-300 90,-318 170,-302 300,-240"), _ => 1));
        List<(float, float, float)> heads = [];
        for (var t = 0f; t <= 1; t += .022f)
        {
            var at = lip.Point(t, 0);
            heads.Add((at.X + dice.Next(-8, 9), at.Y + dice.Next(-8, 9), 13 + 12 * dice.NextSingle()));
            // claws of it reach down from its lower side, and let go of drops
            var (deep, white) = (24 + 30 * dice.NextSingle(), Tone.White.Mix(_pale, .3f * dice.NextSingle()));
            c.Stroke($"{at.X + 14},{at.Y} {at.X + 9},{at.Y + deep * .5f} {at.X - 3},{at.Y + deep * .9f} {at.X - 15},{at.Y + deep}", 15, white, .3f, .3f);
            c.Spot(at.X - 16, at.Y + deep + 1, 4, 4, white, .9f);
            c.Spot(at.X - 25, at.Y + deep + 7, 2.4f, 2.6f, Tone.White, .9f);
        }
        White(c, sea, dice, heads);
        for (var i = 0; i < 90; i++)
        {
            var (far, r) = (dice.NextSingle(), .8f + dice.NextSingle() * dice.NextSingle() * 6);
            var at = lip.Point(dice.NextSingle() * .7f, 0) + new SKPoint(-20 - 110 * far, -30 + 190 * far * dice.NextSingle());
            c.Spot(at.X, at.Y, r, r * 1.15f, Tone.White.Fade(.95f), .8f);
        }
    }

    /// <summary>It stands on 0, 0, some 110 high, and has both claws in the air in fright.</summary>
    static void Crab(SKCanvas c, SceneLayer layer)
    {
        var (shell, ink) = (Shades.Of(layer.Or(Tone.Hex("FF5A3C"))), Tone.Hex("3A1A3A"));
        c.Spot(0, 4, 74, 12, Tone.Night.Fade(.5f), .5f);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var (far, low) in new[] { (76, -14), (70, 2), (54, 10) })
                c.Stroke($"{side * 34},-24 {side * (far - 12)},{low - 24} {side * far},{low}", 9, shell.Shade, .3f, .1f);
            c.Stroke($"{side * 38},-36 {side * 66},-44 {side * 64},-72", 13, shell.Base, .4f, .4f);
            c.Part($"{side * 56},-66 {side * 42},-86 {side * 48},-112! {side * 62},-94! {side * 78},-116! {side * 90},-90 {side * 76},-66", shell, .6f);
            c.Stroke($"{side * 15},-52 {side * 16},-66 {side * 17},-76", 6, shell.Shade, .5f, .5f);
        }
        using var back = Curve.Closed("0,-62 36,-56 54,-36 42,-10 0,-2 -42,-10 -54,-36 -36,-56");
        c.Part(back, shell, 2.4f, 1.1f);
        foreach (var side in new[] { -1, 1 })
        {
            using var eye = Curve.Oval(side * 17, -80, 13, 14);
            c.Fill(eye, Tone.White);
            c.Line(eye, ink, 2.4f);
            c.Spot(side * 17 + 3, -81, 5, 5.5f, ink, .9f);
        }
        using var mouth = Curve.Closed("-15,-34 0,-38 15,-34 10,-16 0,-12 -10,-16");
        c.Fill(mouth, ink);
    }
}
