using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// An aisle between the shelves of what was never fetched, inside a stone. At its end stands the great clock, and only it gives light:
/// the enemy is dark before it, and the heroes bright before the dark shelves.
/// </summary>
sealed partial class Arena(Attr attr)
{
    /// <summary>Where the aisle runs to, behind the enemy.</summary>
    const float FarX = 462, FarY = 344;

    /// <summary>Floor, ceiling and walls, as they lie at the nearest depth, 1.</summary>
    const float Floor = 408, Ceiling = -900, Left = -600, Right = 1860, Shelf = 196;

    /// <summary>The depths between which the shelves run: from behind us up to the clock.</summary>
    const float Start = .5f, End = 5.4f;

    const float ClockX = FarX - 6, ClockY = 226, ClockSize = 172;

    static readonly SKColor Night = Tone.Hex("0B0A24"), Blue = Tone.Hex("1B1C58"), Cool = Tone.Hex("7FA8FF");

    /// <summary>Of what lies on the shelves.</summary>
    static readonly SKColor[] Kept = [Tone.Hex("7A4AD0"), Tone.Hex("2E6FD8"), Tone.Hex("C23A78"), Tone.Hex("1F9AA0"), Tone.Hex("D07A3A"), Tone.Hex("3A3A9A")];

    readonly SKColor _colour = attr.Color(), _light = attr.Color().Mix(Tone.White, .62f);
    readonly SKColor _haze = attr switch
    {
        Attr.Red => Tone.Hex("C23A6A"),
        Attr.Blue => Tone.Hex("3A6AE0"),
        Attr.Yellow => Tone.Hex("D2486E"),
        _ => Tone.Hex("1F9C86"),
    };
    readonly Random _dice = new(40 + (int)attr);

    /// <summary>A little out of focus and dark towards its edges, so that the fighters stand out.</summary>
    public void Paint(SKCanvas c)
    {
        c.Layer(SKBlendMode.SrcOver, () => Hall(c), 1.5f);
        c.Wash(SKBlendMode.Multiply, new SKPoint(Space.Width * .46f, Space.Height * .46f), 820, Tone.White, Tone.White, Tone.Hex("A8A4DC"), Tone.Hex("4A4690"));
    }

    void Hall(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 0), new SKPoint(0, FarY), Night, Blue.Mix(_haze, .25f));
        c.Wash(SKBlendMode.SrcOver, new SKPoint(ClockX, ClockY), 500, _light, _haze.Mix(_colour, .4f), _haze.Fade(.5f), Blue.Fade(0));
        Beams(c);
        Clock(c);
        Ground(c);
        Wall(c, Left);
        Wall(c, Right);
        Cracks(c);
        foreach (var (x, y, width) in new[] { (760f, 560f, 190f), (905, 500, 170), (1010, 566, 190), (1120, 500, 170) })
            c.Spot(x, y, width, width * .24f, Cool.Mix(Tone.White, .3f).Fade(.5f), .15f);
        c.Spot(FarX, 560, 300, 56, _light.Fade(.3f), .1f);
        // Everything far from the clock sinks into the night.
        c.Wash(SKBlendMode.Multiply, new SKPoint(FarX + 60, 320), 900, Tone.White, Tone.White, Tone.Hex("9A9CE8"), Tone.Hex("5458A8"));
        c.Wash(SKBlendMode.Screen, new SKPoint(ClockX, ClockY), 460, _colour.Fade(.38f), _colour.Fade(.1f), _colour.Fade(0));
        Dust(c);
    }

    static SKPoint At(float x, float y, float depth) => new(FarX + x / depth, FarY + y / depth);

    static SKPath Quad(SKPoint a, SKPoint b, SKPoint d, SKPoint e) => Curve.Poly(a.X, a.Y, b.X, b.Y, d.X, d.Y, e.X, e.Y);

    /// <summary>A piece of a wall, between two heights and two depths.</summary>
    static SKPath Upright(float x, float low, float high, float from, float to) => Quad(At(x, low, from), At(x, low, to), At(x, high, to), At(x, high, from));

    /// <summary>The depth at which a row of the floor's slabs begins.</summary>
    static float Row(int number) => MathF.Pow(1.23f, number) * .94f;

    void Beams(SKCanvas c)
    {
        for (var i = 0; i < 22; i++) Ray(c, i * 360 / 22f + _dice.Next(9), 2.5f + _dice.NextSingle() * 5, 900, 620, _light.Fade(.34f), _light.Fade(0));
    }

    /// <summary>Where the light falls between the shelves one sees the air.</summary>
    void Dust(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        foreach (var (turn, width, length) in new[] { (8f, 5f, 980f), (21, 3.4f, 900), (37, 6, 760), (58, 4, 620), (118, 5, 600), (146, 6, 640),
            (166, 4, 560) })
            Ray(c, turn, width, length, length, _light.Fade(.26f), _colour.Fade(.13f), _colour.Fade(0));
    }, 9);

    /// <summary>A wedge of light from the clock.</summary>
    /// <param name="width">half of it, in degrees</param>
    /// <param name="reach">where the last colour begins</param>
    static void Ray(SKCanvas c, float turn, float width, float length, float reach, params SKColor[] colours)
    {
        var (a, b) = ((turn - width) * MathF.PI / 180, (turn + width) * MathF.PI / 180);
        using var ray = Curve.Poly(ClockX, ClockY, ClockX + MathF.Cos(a) * length, ClockY + MathF.Sin(a) * length,
            ClockX + MathF.Cos(b) * length, ClockY + MathF.Sin(b) * length);
        using var shader = SKShader.CreateRadialGradient(new(ClockX, ClockY), reach, colours, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        c.DrawPath(ray, paint);
    }

    /// <summary>It stands at the minute in which something should have been said.</summary>
    void Clock(SKCanvas c)
    {
        c.Spot(ClockX, ClockY, ClockSize * 1.7f, ClockSize * 1.7f, _light.Fade(.85f), .45f);
        using var face = Curve.Oval(ClockX, ClockY, ClockSize, ClockSize);
        using var inner = Curve.Oval(ClockX, ClockY, ClockSize * .84f, ClockSize * .84f);
        c.Fill(face, Tone.White, _light, _colour.Mix(Tone.White, .25f));
        c.Line(face, _haze.Mix(Night, .45f), 11);
        c.Line(face, Tone.White.Fade(.9f), 3);
        c.Line(inner, _haze.Fade(.5f), 3);
        for (var i = 0; i < 60; i++)
            c.Move(ClockX, ClockY, () =>
            {
                using var tick = i % 5 == 0 ? Curve.Poly(-5, -ClockSize * .82f, 5, -ClockSize * .82f, 3, -ClockSize * .64f, -3, -ClockSize * .64f)
                    : Curve.Poly(-1.4f, -ClockSize * .81f, 1.4f, -ClockSize * .81f, 1, -ClockSize * .75f, -1, -ClockSize * .75f);
                c.Fill(tick, _haze.Mix(Night, .4f));
            }, turn: i * 6);
        foreach (var (turn, length, width) in new[] { (-38f, .46f, 9f), (54, .7f, 6) })
            c.Move(ClockX, ClockY, () =>
            {
                using var hand = Curve.Poly(-width, 20, 0, -ClockSize * length, width, 20);
                c.Fill(hand, Night.Mix(_haze, .25f));
            }, turn: turn);
        foreach (var crack in new[] { "0,0 30,-44 22,-70 66,-112 78,-168", "22,-70 -18,-98 -10,-140", "0,0 -52,28 -70,22 -118,64 -150,62", "-70,22 -88,-14" })
            c.Move(ClockX, ClockY, () =>
            {
                using var line = new Ribbon(Curve.Points(crack), static t => 3.4f * (1 - t) + .7f).Outline;
                c.Fill(line, Night.Fade(.75f));
            });
    }

    void Mirror(SKCanvas c, int i)
    {
        using var mirror = Curve.Poly(FarX - 50 - i * 11, FarY, FarX + 50 + i * 11, FarY, FarX + 90 + i * 56, Space.Height, FarX - 90 - i * 56, Space.Height);
        c.Fill(mirror, _light.Fade(.17f), _colour.Fade(.12f), _colour.Fade(.05f));
    }

    void Ground(SKCanvas c)
    {
        using var floor = Curve.Poly(0, FarY, Space.Width, FarY, Space.Width, Space.Height, 0, Space.Height);
        c.Fill(floor, _haze.Mix(Blue, .35f), Blue.Mix(_haze, .16f), Night.Mix(Blue, .45f), Night);
        c.Inside(floor, () =>
        {
            // Polished slabs, of which every other one takes more light.
            for (var row = 0; row < 12; row++)
                for (var i = -14; i < 16; i++)
                {
                    if ((row + i) % 2 != 0) continue;
                    var (near, far) = (Row(row), Row(row + 1));
                    using var slab = Quad(At(i * 260, Floor, near), At((i + 1) * 190, Floor, near), At((i + 1) * 190, Floor, far), At(i * 260, Floor, far));
                    c.Fill(slab, _light.Fade(.1f), Cool.Fade(.06f));
                }
            // The clock in the polish.
            c.Layer(SKBlendMode.Screen, () =>
            {
                for (var i = 0; i < 7; i++) Mirror(c, i);
            }, 16);
            for (var i = 0; i < 15; i++)
            {
                var y = FarY + 12 + i * i * 1.5f;
                var width = 40 + i * 9 + _dice.Next(60);
                c.Stroke($"{FarX - width + _dice.Next(40)},{y} {FarX},{y + 1.5f} {FarX + width - _dice.Next(40)},{y}", 2.4f + i * .16f,
                    _light.Fade(.5f - i * .012f));
            }
            var line = Cool.Mix(_light, .4f);
            for (var i = -14; i < 16; i++)
            {
                using var seam = Quad(At(i * 260 - 2.2f, Floor, .9f), At(i * 260 + 2.2f, Floor, .9f), At(i * 260 + 2.2f, Floor, 9),
                    At(i * 260 - 2.2f, Floor, 9));
                c.Fill(seam, line.Fade(.42f), line.Fade(.16f));
            }
            for (var row = 0; row < 12; row++)
            {
                var y = At(0, Floor, Row(row)).Y;
                using var seam = Curve.Poly(0, y, Space.Width, y, Space.Width, y + 2.6f - row * .15f, 0, y + 2.6f - row * .15f);
                c.Fill(seam, line.Fade(.2f));
            }
        });
    }

    /// <summary>A rack that runs to the clock, full of what lies there by the shelf.</summary>
    void Wall(SKCanvas c, float x)
    {
        var side = MathF.Sign(x);
        using (var back = Upright(x, Floor, Ceiling, Start, End))
            c.Fill(back, At(x, 0, End), At(x, 0, Nearest(x)), _haze.Mix(Blue, .45f), Blue.Mix(Night, .5f), Night);
        for (var level = 0; level < 7; level++)
        {
            var floor = Floor - 30 - level * Shelf;
            for (var depth = 5.1f; depth > .72f;)
            {
                var length = (.07f + _dice.NextSingle() * .1f) * depth;
                if (_dice.NextSingle() < .86f) Thing(c, x, floor, depth, depth - length, side);
                depth -= length * 1.16f;
            }
            Board(c, x, floor, 15);
        }
        foreach (var depth in new[] { 5.2f, 3.9f, 3, 2.34f, 1.85f, 1.47f, 1.17f, .93f })
        {
            using var post = Upright(x, Floor, Ceiling, depth, depth * .978f);
            c.Fill(post, Shade(depth / Nearest(x), .42f));
            using var edge = Upright(x, Floor, Ceiling, depth, depth * .994f);
            c.Fill(edge, Rim(depth / Nearest(x)));
        }
    }

    /// <summary>Where a wall leaves the picture: there it is night.</summary>
    static float Nearest(float x) => MathF.Max(1, MathF.Abs(x) / 880);

    void Board(SKCanvas c, float x, float y, float height)
    {
        using var board = Upright(x, y, y + height, Start, End);
        c.Fill(board, At(x, y, End), At(x, y, Nearest(x)), _haze.Mix(Blue, .1f), Blue.Mix(Cool, .16f), Blue.Mix(Night, .3f));
        using var edge = Upright(x, y, y + 3, Start, End);
        c.Fill(edge, At(x, y, End), At(x, y, Nearest(x)), _light, Cool.Fade(.3f), Cool.Fade(.06f));
    }

    /// <summary>The further away, the more the light of the clock lies over it.</summary>
    SKColor Shade(float depth, float own) => Night.Mix(Blue, own).Mix(_haze, Math.Clamp((depth - 1.2f) / 4.6f, 0, .8f));

    SKColor Rim(float depth) => _light.Mix(Cool, depth < 1.6f ? .5f : .1f).Fade(Math.Clamp(.1f + (depth - 1) * .2f, .1f, .9f));

    /// <summary>The floor has given way under the enemy.</summary>
    void Cracks(SKCanvas c)
    {
        const float x = FarX - 8, y = 556;
        for (var i = 0; i < 15; i++)
        {
            var (turn, length) = (i * MathF.Tau / 15 + _dice.NextSingle() * .3f, 130 + _dice.Next(250));
            var from = new SKPoint(x, y);
            for (var step = 1; step <= 6; step++)
            {
                var (way, off) = (length * step / 6f, (_dice.NextSingle() - .5f) * 62);
                var to = new SKPoint(x + MathF.Cos(turn) * way - MathF.Sin(turn) * off, y + (MathF.Sin(turn) * way + MathF.Cos(turn) * off) * .28f);
                c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", _colour.Fade(.5f), 11 - step * 1.5f);
                c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", _light, 4.4f - step * .6f);
                from = to;
            }
        }
    }

    /// <summary>The ends of the nearest shelves frame the fight, dark and out of focus, with what leans there.</summary>
    public void PaintNear(SKCanvas c) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        foreach (var (x, side) in new[] { (0f, 1), (Space.Width, -1) })
            c.Move(x, 0, () =>
            {
                using var post = Curve.Poly(-40, -40, 44, -40, 58, 800, -40, 800);
                c.Fill(post, Night.Mix(_haze, .2f), Night);
                c.Trace($"44,-40! 58,800!", _light.Fade(.7f), 5);
                foreach (var y in new[] { 190f, 520 })
                {
                    using var board = Curve.Poly(-40, y, 96, y + 10, 96, y + 30, -40, y + 34);
                    c.Fill(board, Night.Mix(_haze, .28f), Night);
                    c.Trace($"-40,{y}! 96,{y + 10}!", _light.Fade(.65f), 4);
                }
                using var shard = Geo.Poly(0, Geo.Shard(96, 760, 76, 190, 20));
                c.Fill(shard, Night.Mix(_haze, .3f), Night);
                c.Crescent(shard, new(-5, 2), _light.Fade(.8f));
                c.Spot(70, 500, 60, 56, _colour.Fade(.5f), .1f);
                c.Crystal(70, 522, 24, 52, _colour);
            }, mirror: side < 0);
    }, 2.6f);
}
