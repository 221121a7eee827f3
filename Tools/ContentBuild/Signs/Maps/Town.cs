using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Maps;

/// <summary>Houses and landmarks on the map, each standing on its spot.</summary>
/// <param name="pale">0 in full colour, 1 as pale as mist</param>
sealed class Town(SKCanvas c, float pale, SKColor color)
{
    static readonly SKColor Mist = Tone.Hex("D8D5EE");
    static readonly SKColor[] Roofs = [Tone.Hex("FF8A7A"), Tone.Hex("FFD27A"), Tone.Hex("7FD6C4"), Tone.Hex("A9B8FF"), Tone.Hex("FFB3CF")];

    /// <summary>By its landmark one knows a district at a glance.</summary>
    const float Growth = 1.6f;

    SKColor Tint(SKColor k) => k.Mix(Mist, pale);

    /// <param name="spots">from back to front; the one in the middle of the district carries its landmark</param>
    public void Fill(int district, IReadOnlyList<SKPoint> spots, SKPoint middle)
    {
        var main = spots.MinBy(p => SKPoint.Distance(p, middle));
        for (var n = 0; n < spots.Count; n++)
        {
            var spot = spots[n];
            if (spot != main && Math.Abs(spot.X - main.X) < 84 && Math.Abs(spot.Y - main.Y) < 46) continue;
            c.Move(spot.X, spot.Y, () =>
            {
                if (spot == main) c.Move(0, 14, () => Landmark(district), Growth);
                else if ((n * 5 + district) % 7 == 2) Tree();
                else House(district, n);
            });
        }
    }

    void House(int district, int n)
    {
        var tall = district is 5 or 6 ? 44 + n * 13 % 34 : district == 3 ? 16 + n * 7 % 10 : 22 + n * 9 % 20;
        var wall = district switch
        {
            5 => color.Mix(Tone.Hex("BFE6FF"), .5f + n % 3 * .2f),
            6 => Tone.Hex("E4F4F0").Mix(color, n % 3 * .2f),
            3 => Roofs[n % 5].Mix(color, .4f),
            _ => Tone.White.Mix(color, n % 3 * .14f),
        };
        if (district is 5 or 6) Block(32, tall, wall, wall.Light());
        else Cottage(38, tall, wall, Roofs[(n + district) % 5]);
    }

    /// <summary>The sun stands at the upper left: the front is lit, the right side lies in the shade.</summary>
    void Block(float w, float h, SKColor wall, SKColor roof)
    {
        var (depth, rise) = Walls(w, h, wall);
        using var top = Poly(1, P(-w / 2, -h), P(w / 2, -h), P(w / 2 + depth, -h - rise), P(-w / 2 + depth, -h - rise));
        c.Line(top, Tint(wall.Edge()), 3);
        c.Fill(top, Tint(roof.Light()), Tint(roof));
        using var rim = Poly(0, P(-w / 2, -h), P(w / 2, -h), P(w / 2, -h + 3), P(-w / 2, -h + 3));
        c.Fill(rim, Tint(Tone.White.Mix(wall, .3f)));
        Windows(w, h);
    }

    /// <summary>With a roof of tiles, whose ridge runs from left to right.</summary>
    void Cottage(float w, float h, SKColor wall, SKColor roof)
    {
        var (depth, rise) = Walls(w, h, wall);
        var ridge = -h - rise * .5f - w * .34f;
        using var gable = Poly(0, P(w / 2, -h), P(w / 2 + depth, -h - rise), P(w / 2 + depth / 2, ridge));
        c.Line(gable, Tint(wall.Edge()), 3);
        c.Fill(gable, Tint(wall.Shade()));
        using var tiles = Poly(1, P(-w / 2 - 4, -h + 4), P(w / 2 + 3, -h + 4), P(w / 2 + 3 + depth / 2, ridge - 1), P(-w / 2 - 4 + depth / 2, ridge - 1));
        c.Line(tiles, Tint(roof.Edge()), 3.5f);
        c.Fill(tiles, Tint(roof.Light()), Tint(roof));
        c.Inside(tiles, () =>
        {
            for (var y = ridge + 5; y < -h + 2; y += 5.5f)
            {
                using var course = Svg(FormattableString.Invariant($"M{-w} {y} H{w + depth}"));
                c.Line(course, Tint(roof.Shade()).Fade(.55f), 1.6f);
            }
        });
        using var door = Round(Box(w * .12f, -13, 8, 13), 1);
        c.Fill(door, Tint(Tone.Hex("8A5A52")));
        using var window = Round(Box(-w * .34f, -h * .66f, 10, 9), 1);
        c.Line(window, Tint(Tone.White), 2.5f);
        c.Fill(window, Tint(Tone.Hex("6FA8F0")));
    }

    /// <returns>how far the right side goes back, to the right and upwards</returns>
    (float Depth, float Rise) Walls(float w, float h, SKColor wall)
    {
        var (depth, rise) = (w * .4f, w * .26f);
        using var shadow = Poly(2, P(-w / 2 + 4, 2), P(w / 2, 2), P(w / 2 + depth + h * .5f, -rise + h * .04f), P(w / 2 + depth + h * .3f, -rise - 7));
        c.Fill(shadow, Tone.Dusk.Fade(.3f));
        using var front = Poly(0, P(-w / 2, 0), P(w / 2, 0), P(w / 2, -h), P(-w / 2, -h));
        using var side = Poly(0, P(w / 2, 0), P(w / 2 + depth, -rise), P(w / 2 + depth, -h - rise), P(w / 2, -h));
        c.Line(front, Tint(wall.Edge()), 3);
        c.Line(side, Tint(wall.Edge()), 3);
        c.Fill(front, P(0, -h), P(0, 0), Tint(wall.Light()), Tint(wall));
        c.Fill(side, P(0, -h - rise), P(0, 0), Tint(wall.Shade()), Tint(wall.Shade(1.7f)));
        return (depth, rise);
    }

    /// <summary>In bands; behind a few there is light.</summary>
    void Windows(float w, float h)
    {
        var n = (int)(w + h);
        for (var y = -h + 8; y < -8; y += 10)
            for (var x = -w / 2 + 5; x < w / 2 - 7; x += 8.5f, n = n * 7 % 31 + 1)
            {
                using var window = Round(Box(x, y, 6, 6), 1);
                c.Fill(window, Tint(Tone.Hex(n % 5 == 0 ? "FFE9A0" : n % 3 == 0 ? "A9D4FF" : "5C8EE0")));
            }
    }

    void Tree()
    {
        using var trunk = Round(Box(-3, -14, 6, 14), 1);
        c.Fill(trunk, Tint(Tone.Hex("B9785A")));
        using var crown = Disc(0, -25, 17);
        c.Line(crown, Tint(Tone.Green.Edge()), 3);
        c.Fill(crown, Tint(Tone.Hex("4CC98A")));
        using var light = Disc(-4, -30, 8);
        c.Fill(light, Tint(Tone.Hex("9BE8A8")));
    }

    void Landmark(int district)
    {
        switch (district)
        {
            case 2:
                Block(76, 34, Tone.Hex("FFF0D8"), Tone.Blue);
                c.Move(0, -34, () => Block(26, 26, Tone.Hex("FFF0D8"), Tone.Blue));
                Face(0, -46, 9);
                break;
            case 3:
                Part("M-30 0 L-16 -92 H-8 L6 0 H-4 L-12 -52 L-20 0Z", Tone.Red);
                Part("M-42 -82 L52 -112 L54 -104 L-38 -70Z", Tone.Red);
                Part("M40 -104 V-66 H48 V-106Z M32 -66 H56 V-50 H32Z", Tone.Yellow);
                break;
            case 4:
                Block(52, 18, Tone.Hex("9C86E8"), Tone.Hex("C9BCFF"));
                c.Glow(0, -68, 66, Tone.Yellow.Fade(.6f * (1 - pale)));
                Part("M-13 -24 C-14 -44 -36 -50 -36 -76 C-36 -116 36 -116 36 -76 C36 -50 14 -44 13 -24Z", Tone.Hex("FFE27A"));
                Part("M-13 -24 H13 V-14 H-13Z", Tone.Hex("9AA8D0"));
                break;
            case 5:
                Block(56, 22, Tone.Hex("F6B4D4"), Tone.White);
                using (var glass = Oval(0, -66, 30, 38))
                {
                    c.Line(glass, Tint(Tone.Hex("F5BE4E").Edge()), 13);
                    c.Line(glass, Tint(Tone.Hex("F5BE4E")), 9);
                    c.Fill(glass, Tint(Tone.White), Tint(Tone.Hex("8FD0FF")));
                }
                break;
            default:
                Block(58, 88, Tone.Hex("7FC8B0"), Tone.Hex("DDF4EC"));
                Face(0, -66, 17);
                break;
        }
    }

    /// <summary>Clock tower with the great stone in its ring.</summary>
    public void Centre(SKPoint middle) => c.Move(middle.X, middle.Y + 34, () =>
    {
        c.Glow(0, -150, 120, Tone.HoloCyan.Fade(.7f * (1 - pale)));
        Block(150, 34, Tone.Hex("F4EEFF"), Tone.Hex("6F84E8"));
        c.Move(0, -6, () => Block(46, 92, Tone.Hex("FFFFFF"), Tone.Hex("6F84E8")));
        Face(0, -80, 16);
        using var ring = Oval(0, -134, 56, 13);
        using var back = Round(Box(-80, -160, 160, 26), 0);
        using var front = Round(Box(-80, -134, 160, 30), 0);
        c.Inside(back, () => c.Line(ring, Tint(Tone.Hex("8E86E0")), 7));
        c.Facets(Shard(0, -112, 36, 74, 3), Tint(Tone.HoloCyan.Mix(Tone.Blue, .15f)), .34f, 1.8f);
        c.Inside(front, () =>
        {
            c.Line(ring, Tint(Tone.Dusk), 10);
            c.Line(ring, Tint(Tone.Hex("D8D2FF")), 6);
        });
    });

    void Face(float x, float y, float r)
    {
        using var face = Disc(x, y, r);
        c.Line(face, Tint(Tone.Dusk), r * .5f);
        c.Fill(face, Tint(Tone.White));
        using var hands = Svg($"M{x} {y - r * .6f} V{y} L{x + r * .4f} {y + r * .3f}");
        c.Line(hands, Tint(Tone.Pink), r * .2f);
    }

    void Part(string outline, SKColor k)
    {
        using var p = Svg(outline);
        c.Line(p, Tint(k.Edge()), 4);
        c.Fill(p, Tint(k));
    }
}
