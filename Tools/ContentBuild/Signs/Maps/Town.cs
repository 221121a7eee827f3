using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Maps;

/// <summary>Houses and landmarks on the map, each standing on its spot.</summary>
/// <param name="pale">0 in full colour, 1 as pale as mist</param>
sealed class Town(SKCanvas c, float pale, SKColor color)
{
    static readonly SKColor Mist = Tone.Hex("D8D5EE");
    static readonly SKColor[] Roofs = [Tone.Hex("FF8A7A"), Tone.Hex("FFD27A"), Tone.Hex("7FD6C4"), Tone.Hex("A9B8FF"), Tone.Hex("FFB3CF")];

    SKColor Tint(SKColor k) => k.Mix(Mist, pale);

    /// <param name="spots">from back to front; the one in the middle of the district carries its landmark</param>
    public void Fill(int district, IReadOnlyList<SKPoint> spots, SKPoint middle)
    {
        var main = spots.MinBy(p => SKPoint.Distance(p, middle));
        for (var n = 0; n < spots.Count; n++)
        {
            var spot = spots[n];
            if (spot != main && Math.Abs(spot.X - main.X) < 62 && Math.Abs(spot.Y - main.Y) < 34) continue;
            c.Move(spot.X, spot.Y, () =>
            {
                if (spot == main) Landmark(district);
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
        Block(district is 5 or 6 ? 34 : 42, tall, wall, district is 5 or 6 ? wall.Light() : Roofs[(n + district) % 5]);
    }

    /// <summary>House front with its roof seen from above.</summary>
    void Block(float w, float h, SKColor wall, SKColor roof)
    {
        using var shadow = Poly(0, P(-w / 2, 0), P(w / 2, 0), P(w / 2 + 16, -8), P(w / 2 + 10, -16));
        c.Fill(shadow, Tone.Dusk.Fade(.22f));
        var depth = w * .42f;
        using var front = Round(Box(-w / 2, -h, w, h), 2);
        using var top = Poly(1, P(-w / 2, -h), P(w / 2, -h), P(w / 2 - 5, -h - depth), P(-w / 2 + 5, -h - depth));
        c.Line(front, Tint(wall.Edge()), 3);
        c.Line(top, Tint(wall.Edge()), 3);
        c.Fill(front, Tint(wall));
        using var shade = Round(Box(w * .2f, -h, w * .3f, h), 0);
        c.Fill(shade, Tint(wall.Shade()));
        c.Fill(top, Tint(roof));
        for (var y = -h + 6; y < -7; y += 11)
            for (var x = -w / 2 + 6; x < w / 2 - 8; x += 10)
            {
                using var window = Round(Box(x, y, 5.5f, 6), 1);
                c.Fill(window, Tint(Tone.Hex("6FA8F0")));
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
