/*
 * Draws the still track first, then side, windows and wheels into a layer that is blurred as it is
 * restored, and last sharp streaks over it all. What is to seem to move therefore belongs between
 * SaveLayer and Restore. Within the layer, windows cover the side, and passengers get a number
 * from their window's place, which picks coat, hair and height. The dice have fixed seeds, so a
 * change in the order of throws changes all that follow.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It rushes by close before us, full of people on their way home. 0 is the middle of its windows.</summary>
static class RushingTrain
{
    const int Pitch = 250;

    static readonly Shades _rubber = Shades.Of(Tone.Hex("3A3666"));
    static readonly SKColor _lamp = Tone.Hex("FFF3C8"), _steel = Tone.Hex("D8D8F0"), _rust = Tone.Hex("8A5A6A");
    static readonly SKColor[] _coats = [Tone.Hex("5A6AB0"), Tone.Hex("A85A78"), Tone.Hex("4A8A90"), Tone.Hex("C08A5A"), Tone.Hex("6A5A98")];
    static readonly SKColor[] _hair = [Tone.Hex("4A3058"), Tone.Hex("7A4A4A"), Tone.Hex("3A3A70"), Tone.Hex("9A6A50")];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        Track(c);
        // It is 3.2 across against .3 up and down, so upright edges smear and level ones stay
        // crisp.
        using var rush = SKImageFilter.CreateBlur(3.2f, .3f);
        using var running = new SKPaint { ImageFilter = rush };
        c.SaveLayer(running);
        Side(c);
        // Runs from -690 to 810, and leaves 54 of wall between windows that are 196 wide.
        for (var x = -3 * Pitch + 60; x < 900; x += Pitch) Window(c, x);
        Bogies(c);
        c.Restore();
        var dice = new Random(2);
        for (var i = 0; i < 18; i++)
        {
            var (x, y, far) = (dice.Next(-500, 400), dice.Next(-180, 240), 160 + dice.Next(260));
            c.Stroke($"{x},{y} {x + far / 2},{y} {x + far},{y}", 2 + dice.Next(4), Tone.White.Fade(.4f), .3f, .02f);
        }
    }

    static void Side(SKCanvas c)
    {
        using var side = Geo.Round(new(-900, -210, 900, 236), 0);
        c.Down(side, -210, 236, _steel.Mix(Tone.Dusk, .2f), Tone.White, _steel, _steel.Mix(Tone.White, .5f), _steel.Mix(Tone.Dusk, .35f));
        // pressed into long ribs, which mirror the sky and the ground by turns
        for (var y = 84; y < 232; y += 10)
        {
            c.Trace($"-900,{y}! 900,{y}!", Tone.White.Fade(.8f), 2.6f);
            c.Trace($"-900,{y + 4}! 900,{y + 4}!", Tone.Hex("8A88C0").Fade(.7f), 2.6f);
        }
        c.Fill(Geo.Round(new(-900, 104, 900, 146), 0), Tone.Hex("5AB4F4"), Tone.Hex("2A7CD0"));
        c.Fill(Geo.Round(new(-900, 150, 900, 162), 0), Tone.Hex("FFC531"));
        c.Fill(Geo.Round(new(-900, -210, 900, -176), 0), Tone.Hex("8A88BC"), Tone.Hex("B8B6DC"));
    }

    static void Window(SKCanvas c, float x)
    {
        using var seal = Geo.Round(Geo.Box(x, -130, 196, 196), 20);
        using var glass = Geo.Round(Geo.Box(x + 9, -121, 178, 178), 13);
        c.Part(seal, _rubber, 2, .3f);
        c.Fill(glass, _lamp, Tone.Hex("FFDC9A"), Tone.Hex("E8A878"));
        c.Inside(glass, () =>
        {
            c.Fill(Geo.Round(Geo.Box(x, -112, 200, 12), 0), Tone.White);
            c.Trace($"{x},-84! {x + 200},-84!", Tone.Hex("B89AA8"), 4);
            // Adding 1000 keeps the number from falling below 0, which would break the lookups in
            // Passenger. The window at -190 gives 810 / 250 = 3, times 3 = 9, so its people are 9,
            // 10 and 11, and the next window goes on with 12.
            for (var i = 0; i < 3; i++) Passenger(c, x + 36 + i * 58, i + (int)(x + 1000) / Pitch * 3);
            c.Fill(Curve.Poly(x + 120, -130, x + 168, -130, x + 60, 70, x + 12, 70), Tone.White.Fade(.28f));
        });
    }

    /// <summary>Holds on to a strap, and looks out on the other side.</summary>
    static void Passenger(SKCanvas c, float x, int who)
    {
        // Five coats against four colours of hair bring the same pair back only after 20 people.
        // The height moves between -8 and 7: number 9 gives 63 % 16 - 8 = 7.
        var (coat, hair, y) = (Shades.Of(_coats[who % 5]), Shades.Of(_hair[who % 4]), who * 7 % 16 - 8f);
        c.Trace($"{x + 22},-84! {x + 22},-50!", Tone.Hex("F8F4FF"), 3);
        using var ring = Geo.Disc(x + 22, -43, 8);
        c.Line(ring, Tone.Hex("F8F4FF"), 3.6f);
        c.Part($"{x - 30},80! {x - 28},{y + 34} {x - 12},{y + 20} {x + 12},{y + 20} {x + 28},{y + 34} {x + 30},80!", coat, .6f);
        // Even numbers reach up to the ring; the arm comes after it, so that the hand closes over
        // it.
        if (who % 2 == 0) c.Stroke($"{x + 22},{y + 36} {x + 30},{y} {x + 22},-40", 11, coat.Base, .3f, .7f);
        c.Part($"{x - 7},{y + 24}! {x - 6},{y + 8}! {x + 6},{y + 8}! {x + 7},{y + 24}!", Shades.Skin(Tone.Hex("F4C4A8")), .2f);
        // Covers the top of the neck and leaves no face, as one sees them from behind.
        c.Part($"{x - 17},{y + 6} {x - 20},{y - 14} {x - 10},{y - 29} {x + 10},{y - 29} {x + 20},{y - 14} {x + 17},{y + 6} {x},{y + 14}", hair, .5f);
        c.Stroke($"{x - 12},{y - 16} {x - 2},{y - 22} {x + 10},{y - 18}", 4, hair.Light, .5f, .2f);
    }

    static void Bogies(SKCanvas c)
    {
        c.Fill(Geo.Round(new(-900, 236, 900, 262), 0), Tone.Hex("4A4478"), Tone.Hex("2E2858"));
        // With a radius of 42 round 294 they come down to 336, just over the rail's top at 334, so
        // wheels and rail must be moved together.
        foreach (var x in new[] { -330, -170, 250, 410 })
        {
            using var wheel = Geo.Disc(x, 294, 42);
            c.Part(wheel, Shades.Of(Tone.Hex("6A6898")), 2.4f, .6f);
            using var tyre = Geo.Disc(x, 294, 33);
            c.Line(tyre, Tone.Hex("C8C8F0"), 3);
            c.Spot(x, 294, 12, 12, Tone.Hex("3A3464"), .7f);
        }
        // Their middles lie halfway between two wheels, -250 between -330 and -170, and they are
        // painted later to cover part of them.
        foreach (var x in new[] { -250, 330 }) c.Part($"{x - 110},270! {x + 110},270! {x + 84},300! {x - 84},300!", Shades.Of(Tone.Hex("4E4A80")), .5f);
        c.Part($"-90,262! 150,262! 150,314! -90,314!", Shades.Of(Tone.Hex("5A568C")), .5f);
    }

    /// <summary>A rail that wheels have polished, on sleepers in broken stone.</summary>
    static void Track(SKCanvas c)
    {
        var dice = new Random(5);
        c.Fill(Geo.Round(new(-900, 236, 900, 900), 0), Tone.Hex("3E3260"), Tone.Hex("6A5684"));
        for (var i = 0; i < 5200; i++)
        {
            // Depth comes from i: stones go from 310 down to 570 and grow by up to 3.6, so that
            // nearer ones are painted later and lie over those behind.
            var (x, y, size) = (dice.Next(-420, 520), 310 + i * .05f, 3 + dice.Next(4) + i * .0007f);
            var stone = Tone.Hex("8E7CA6").Mix(i % 3 == 0 ? Tone.Hex("D0ACB4") : Tone.Hex("5E4C80"), dice.NextSingle());
            c.Move(x, y, () =>
            {
                using var pebble = Curve.Poly(-1, .2f, -.5f, -.6f, .3f, -.7f, 1, -.1f, .6f, .6f, -.4f, .7f);
                c.Fill(pebble, stone.Mix(Tone.White, .14f), stone.Mix(Tone.Night, .5f));
            }, size, dice.Next(-30, 30));
        }
        c.Fill(Geo.Round(new(-900, 334, 900, 341), 0), Tone.White, Tone.Hex("C8C4EC"));
        c.Fill(Geo.Round(new(-900, 341, 900, 362), 0), _rust, Tone.Hex("4A3058"));
    }
}
