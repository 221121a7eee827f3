/*
 * Paints the sky round a rocket's flight: stars, a ringed planet, two banks of cloud with a town
 * between them, a loop of smoke and the flame at its end. Behind calls its methods from back to
 * front, because each covers what came before, and Before adds a glow and the nearest clouds.
 * Stars, clouds, town and smoke take their rolls from Dice in that order, so a roll more or less
 * in one changes those after it.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It worked! Above the clouds, on a trail of smoke.</summary>
sealed class RocketGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFC070"), Tone.Hex("7AA4F0"), new(.85f, -.5f)) { Depth = .5f, Rim = 1.5f, IsNear = true };
    public override Statue Statue(Suit suit) => new RocketStatue(suit, -1);
    public override Statue OnCard(Suit suit) => new RocketStatue(suit, -1, true);
    public override Statue Blow(Suit suit) => new RocketStatue(suit, 1);
    public override Flurry Flurry => new(new(700, 400), Flurry.Star, ("FFF0A0", "F0883A"), ("FFFFFF", "A88AF0")) { Size = 40 };
    public override int Dust => 8;
    public override float Brush => -48;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0E2A66", "1578A6", "54C4C8", "FFE8A8");
        for (var i = 0; i < 40; i++) c.Spot(Dice.Next(Width), Dice.Next(420), 3, 3, Tone.White.Fade(.8f), .5f);
        for (var i = 0; i < 9; i++) c.Sparkle(Dice.Next(Width), Dice.Next(620), 9 + Dice.Next(13));
        Planet(c);
        // the air rushes past
        foreach (var (x, y, length) in new[] { (-60f, 420f, 300f), (40, 250, 200), (-80, 640, 220), (560, 1010, 300), (690, 900, 330), (-80, 860, 420),
            (-40, 1090, 360), (60, 150, 260), (520, 1190, 420) })
            c.Stroke($"{x},{y} {x + length / 2},{y - length * .22f} {x + length},{y - length * .44f}", 9, Tone.White.Fade(.5f), .5f, 0);
        Clouds(c, 1010, 58, "2A7A9A", "8AD0CC", "FFF4D8");
        Town(c);
        // This bank goes over the town, whose walls end at 1200, and hides their feet.
        Clouds(c, 1240, 92, "2A6A94", "9AD8D4", "FFFAE8");
        Smoke(c);
        // The nozzle lies close to the end of the smoke's loop at 680,700, which the flame then
        // covers, so the two places belong together.
        Fire(c, new(600, 800));
    }

    /// <summary>She is on her way there: it is striped, and wears a ring.</summary>
    static void Planet(SKCanvas c) => c.Move(440, 390, () =>
    {
        const float radius = 262;
        Disc(c, 0, 0, radius, Tone.Hex("FFE08A"), Tone.Hex("F0784A"), .5f);
        using var ball = Geo.Disc(0, 0, radius);
        c.Inside(ball, () =>
        {
            foreach (var (y, wide, tone) in new[] { (-170f, 34f, "FFB05A"), (-70, 20, "FFFBE0"), (20, 52, "FF9A4A"), (130, 26, "FFF0B0"), (200, 44, "E8604A") })
                c.Stroke($"-300,{y} 0,{y + 46} 300,{y}", wide, Tone.Hex(tone).Fade(.6f), .7f, .7f);
        });
        foreach (var (wide, thick, tone) in new[] { (1.62f, 20f, "FFE9B0"), (1.46f, 9, "FFB48A") })
        {
            using var ring = Geo.Oval(0, 0, radius * wide, radius * wide * .2f);
            // its far half runs on behind the ball
            using var far = Curve.Poly(-radius, -radius, radius, -radius, radius, 0, -radius, 0);
            // This is the upper half of the ball. Taking it out of the clip leaves the ring whole
            // in front of the ball and beside it, but broken behind it.
            using var hidden = ball.Op(far, SKPathOp.Intersect);
            c.Save();
            c.ClipPath(hidden, SKClipOperation.Difference, true);
            c.Line(ring, Tone.Hex(tone), thick);
            c.Restore();
        }
    }, turn: -24);

    /// <summary>It shows the loop that she has flown, and is the wider the nearer.</summary>
    void Smoke(SKCanvas c)
    {
        var loop = new Ribbon(Curve.Points("150,230 250,70 430,10 640,30 810,120 910,280 900,430 820,570 680,700"), t => 8 + 62 * t);
        List<(float X, float Y, float Radius)> puffs = [];
        // The step is .8 of a puff's base radius, divided by the length to make it a share of the
        // loop. So the spacing grows with the puffs, from 12 where the base is 15 to about 62
        // where it is 77. It stays above 0, without which the loop would not end.
        for (var t = 0f; t < 1; t += .8f * (15 + 62 * t) / loop.Length)
        {
            var at = loop.Point(t, 1.5f * Dice.NextSingle() - .75f);
            // Squaring the roll makes large puffs rare: a roll of .5 gives .7 + .75 * .25, about
            // .89 of the base, and the range ends below 1.45.
            puffs.Add((at.X, at.Y, (15 + 62 * t) * (.7f + .75f * MathF.Pow(Dice.NextSingle(), 2))));
        }
        foreach (var (x, y, r) in puffs) c.Spot(x, y, r * 1.5f, r * 1.5f, Tone.Hex("FF8A4A").Fade(.2f), .5f);
        Puffs(c, "9A70C0", "FFC8B0", "FFFDF0", [.. puffs]);
    }

    /// <summary>It blows out of the nozzle, up and to the right.</summary>
    static void Fire(SKCanvas c, SKPoint nozzle) => c.Move(nozzle.X, nozzle.Y, () =>
    {
        c.Glow(120, 0, 420, Tone.Hex("FF9A3A").Fade(.8f));
        // One outline at four sizes, the largest first so that the paler ones stay visible;
        // scaling about the nozzle keeps them all rooted there.
        foreach (var (size, color) in new[] { (1f, "FF5A2E"), (.78f, "FFA83A"), (.56f, "FFE45A"), (.34f, "FFFFF0") })
            c.Move(0, 0, () =>
            {
                using var flame = Curve.Closed($@"-50,-54! 70,-96 230,-92 430,-150! 350,-84 470,-62 640,-84! 520,-26 580,6 760,24! 560,44 440,58
                    500,132! 350,90 170,94 70,92 -50,54!");
                c.Fill(flame, Tone.Hex(color));
            }, size);
        c.Layer(SKBlendMode.Screen, () => c.Glow(80, 0, 420, Tone.Hex("FFB84A").Fade(.9f)));
    }, turn: -38);

    /// <summary>A bank of clouds with round heads, each lit from above.</summary>
    void Clouds(SKCanvas c, float y, float size, string dark, string middle, string light)
    {
        (float X, float Y, float Radius)[] heads = [.. Enumerable.Range(0, (int)(1400 / size)).Select(i =>
            (i * size * .8f - 60, y - size * .7f * MathF.Sin(i * 1.7f), size * (.7f + .5f * Dice.NextSingle())))];
        // The heads number 1400 / size and stand .8 of size apart, so a bank is about 1120 wide
        // whatever its size: 58 gives 24 heads, from x = -60 to 1007.
        Puffs(c, dark, middle, light, heads);
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, y), new SKPoint(0, y + size * 2.4f), Tone.Hex(dark).Fade(0), Tone.Hex(dark).Fade(.85f));
    }

    /// <summary>Where she started, far below: towers that stand out of the clouds, and a hole in one roof.</summary>
    void Town(SKCanvas c)
    {
        // The loop's head has no step: the end of the body moves x on by the tower's width and a
        // gap of 8 to 27.
        for (var x = 430f; x < Width;)
        {
            // The cube keeps tall towers rare: a roll of .5 adds 130 * .125, about 16, to a height
            // of 20 to 89.
            var (wide, tall) = (22 + Dice.Next(52), 20 + Dice.Next(70) + 130 * MathF.Pow(Dice.NextSingle(), 3));
            Wall(c, [new(x, 1200), new(x + wide, 1200), new(x, 1120 - tall), new(x + wide, 1120 - tall)], Tone.Hex("1E5A80"), Tone.Hex("3A86A0"),
                2 + wide / 24, 9, Tone.Hex("F0DC98"), 3);
            c.Part($"{x - 5},{1122 - tall}! {x + wide / 2f},{1090 - tall}! {x + wide + 5},{1122 - tall}!", Shades.Of(Tone.Hex("F0785A")), .3f);
            x += wide + 8 + Dice.Next(20);
        }
    }

    public override void Before(SKCanvas c)
    {
        // the fire shines on the arm above it
        c.Layer(SKBlendMode.SoftLight, () => c.Glow(850, 570, 260, Tone.Hex("FFC04A")));
        Near(c, () => Mass(c, $"-60,1400! -60,1330 120,1310 260,1340 460,1300 640,1340 840,1250 1020,1280! 1020,1400!", "C8ECE8", "2A6A94"), 12);
        // shreds of cloud that she has just torn through
        Near(c, () =>
        {
            // The shreds climb .74 of their length, more steeply than the streaks in Behind with
            // their .44.
            foreach (var (x, y, length, wide) in new[] { (-70f, 1010f, 300f, 26f), (-60, 800, 190, 16), (790, 1290, 330, 26), (830, 1090, 220, 16) })
                c.Stroke($"{x},{y} {x + length / 2},{y - length * .36f} {x + length},{y - length * .74f}", wide, Tone.White.Fade(.75f), .3f, 0);
        }, 3);
    }
}
