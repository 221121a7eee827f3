using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Open, fist, point and peace show the palm; relaxed, flat, grip and hold show the back; a tray is seen from the side,
/// of one in a pocket only the back, and one that carries closes round the hero's own thing.</summary>
enum HandShape { Relaxed, Open, Fist, Point, Peace, Flat, Grip, Hold, Tray, Phone, Pocket, Carry }

/// <summary>Hands in every shape. The wrist is at 0,0, the fingers point down, and the body is on the right.</summary>
/// <param name="pocket">the cloth into which a hand can slip; without one it rests on the hip</param>
/// <param name="cuffed">a sleeve ends at the wrist and throws its shadow on the hand</param>
sealed class Hands(HeroLook look, Shades tone, Shades? pocket, bool cuffed)
{
    /// <summary>How far from the wrist the fingers close round a thing.</summary>
    public const float Grasp = 52;

    const string Palm = "0,-8 -13,-2 -15,10 -24,28 -23,52 -6,57 10,55 23,47 22,24 15,9 13,-2";
    const string Back = "0,-8 -13,-2 -14,11 -20,30 -21,47 -4,55 20,51 21,30 15,11 13,-2";
    const string IndexIn = "-17,56 -17,48 -15,39", MiddleIn = "-5,59 -5,47 -5,33", RingIn = "7,57 6,46 5,33", LittleIn = "18,51 17,44 15,36";
    const float Line = 2.1f;

    public void Draw(SKCanvas c, HandShape shape)
    {
        switch (shape)
        {
            case HandShape.Relaxed:
                Thumb(c, "8,14 20,36 24,60");
                Hand(c, "0,-8 -13,-2 -15,16 -19,42 -12,54 4,55 16,46 17,24 13,8 13,-2", "10,44 14,68 22,84", "2,48 3,74 13,91", "-6,48 -6,73 3,88",
                    "-13,44 -14,64 -8,78");
                break;
            case HandShape.Open:
                Hand(c, Palm, "17,42 27,61 33,79", "8,48 13,75 15,97", "-4,50 -4,78 -5,103", "-16,46 -21,72 -26,94");
                Thumb(c, "-9,15 -29,33 -45,52");
                Crease(c, $"-18,39 -6,29 -2,10");
                Crease(c, $"18,37 6,41 -8,45");
                break;
            case HandShape.Fist:
                Hand(c, Palm);
                Curled(c, LittleIn, RingIn, MiddleIn, IndexIn);
                Thumb(c, "-11,12 -24,30 -17,42 -1,45");
                break;
            case HandShape.Point:
                Hand(c, Palm, "-16,46 -18,74 -18,100");
                Curled(c, LittleIn, RingIn, MiddleIn);
                Thumb(c, "-11,12 -23,29 -17,41 -4,47");
                break;
            case HandShape.Peace:
                Hand(c, Palm, "-4,50 0,78 5,103", "-15,46 -23,73 -30,96");
                Curled(c, LittleIn, RingIn);
                Thumb(c, "-11,12 -19,29 -9,40 6,44");
                break;
            case HandShape.Flat:
                Thumb(c, "8,14 25,33 34,57");
                Hand(c, Back, "-15,42 -22,63 -25,82", "-5,46 -7,75 -4,98", "4,47 4,77 6,103", "14,45 19,72 23,95");
                break;
            case HandShape.Grip:
            case HandShape.Carry:
            case HandShape.Pocket when pocket == null:
                Thumb(c, "9,14 26,32 30,55");
                Hand(c, Back, "-15,42 -18,55 -16,66", "-5,44 -7,58 -5,71", "5,45 5,59 6,73", "15,43 17,57 18,71");
                Crease(c, $"-14,44 0,48 14,46");
                break;
            case HandShape.Tray:
                Hand(c, "0,-8 -13,-2 -16,16 -13,40 -8,54 8,56 16,36 14,12 13,-2", "-5,44 -11,66 -21,82", "0,46 -3,73 -13,93", "8,46 7,74 -2,97");
                Thumb(c, "-4,14 -20,31 -28,54");
                break;
            case HandShape.Pocket:
                Hand(c, "0,-8 -13,-2 -14,11 -20,27! 19,23! 15,11 13,-2");
                Lip(c, pocket!);
                break;
            default:
                if (shape == HandShape.Phone) Phone(c);
                Thumb(c, "9,14 27,27 42,42");
                Hand(c, Back, "-15,42 -21,59 -20,74", "-5,46 -8,69 -4,86", "5,47 5,72 10,89", "15,44 20,67 25,83");
                break;
        }
    }

    /// <summary>The edge under which a hand disappears, and how the cloth below gives way to it.</summary>
    static void Lip(SKCanvas c, Shades cloth)
    {
        using var bag = Curve.Closed($"-23,28! 0,26 24,19! 26,42 21,62 4,73 -14,68 -24,48");
        c.Line(bag, cloth.Line.Thin(.8f), 3);
        c.Fill(bag, cloth.Base);
        c.Crescent(bag, new(-6, -6), cloth.Shade);
        c.Inside(bag, () => c.Stroke($"-30,38 0,36 30,29", 10, cloth.Shade.Mix(cloth.Line, .25f), .5f, .8f));
        using var lip = Ribbon.Stroke($"-25,30 0,27 26,20", 7.5f, .5f, .9f);
        c.Part(lip, cloth, 1.9f, 0);
    }

    /// <summary>Fingers grow out of the palm: one line runs round all, and each has its own only where it is free.</summary>
    void Hand(SKCanvas c, string outline, params string[] fingers)
    {
        using var palm = Curve.Closed(outline);
        c.Below(1, () => c.Line(palm, tone.Line, Line * 2));
        c.Fill(palm, tone.Base);
        c.Below(4, () => c.Crescent(palm, new(-7, 1), tone.Shade.Thin(.75f)));
        if (cuffed)
        {
            using var shadow = Curve.Closed($"-30,-12! 30,-12! 30,9! 0,15 -30,6!");
            c.Inside(palm, () => c.Fill(shadow, tone.Shade.Mix(tone.Line, .16f)));
        }
        foreach (var finger in fingers) Finger(c, finger, Ribbon.Widths(6.6f, 6, 4.7f), .17f);
    }

    void Thumb(SKCanvas c, string line) => Finger(c, line, Ribbon.Widths(9.5f, 8.2f, 6.6f, 5.4f), .36f);

    void Curled(SKCanvas c, params string[] fingers)
    {
        foreach (var finger in fingers)
        {
            var knuckle = Curve.Points(finger)[0];
            using var round = Geo.Disc(knuckle.X, knuckle.Y, 6.2f);
            c.Line(round, tone.Line, Line * 1.7f);
            Finger(c, finger, Ribbon.Widths(6.2f, 6, 5.2f), 0);
            c.Fill(round, tone.Base);
        }
    }

    /// <param name="free">from where on it has an outline, 0 to 1</param>
    void Finger(SKCanvas c, string line, Func<float, float> width, float free)
    {
        var finger = new Ribbon(Curve.Points(line), width);
        using var tip = Geo.Disc(finger.End.X, finger.End.Y, width(1));
        using var lined = finger.Slice(free, 1, _ => -1, _ => 1);
        using var whole = finger.Slice(MathF.Max(0, free - .14f), 1, _ => -1, _ => 1);
        using var shade = finger.Slice(free, 1, _ => -1, t => -1 + .7f * MathF.Sin((t - free) / (1 - free) * 2.6f));
        c.Line(lined, tone.Line, Line * 1.7f);
        c.Line(tip, tone.Line, Line * 1.7f);
        c.Fill(tip, tone.Base);
        c.Fill(whole, tone.Base);
        c.Fill(shade, tone.Shade.Thin(.7f));
    }

    void Crease(SKCanvas c, FormattableString line) => c.Stroke(line, 2, tone.Line.Thin(.4f));

    void Phone(SKCanvas c) => c.Move(22, 84, () =>
    {
        using var phone = Geo.Round(Geo.Box(-29, -54, 58, 112), 9);
        c.Part(phone, Shades.Of(look.Accent), 2.2f, .6f);
        using var lens = Geo.Round(Geo.Box(-22, 31, 20, 20), 5);
        c.Part(lens, Shades.Of(Tone.Night), 1.2f, 0);
        c.Spot(-12, 41, 5, 5, Tone.HoloCyan, .7f);
        c.Move(6, 16, () => Emblems.Draw(c, look.Team, Tone.White), .22f, 180);
    }, turn: -40);
}
