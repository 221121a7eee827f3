using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Open, fist, point and peace show the palm; relaxed, flat, grip and hold show the back; a tray is seen from the side, and so is a loose hand,
/// of one in a pocket only the back, and one that carries closes round a thing.</summary>
enum HandShape { Relaxed, Open, Point, Peace, Flat, Grip, Hold, Tray, Loose, Phone, Pocket, Carry, Fist }

/// <summary>Hands in every shape. The wrist is at 0,0, the fingers point down, and the body is on the right.</summary>
/// <param name="pocket">the cloth into which a hand can slip; without one it rests on the hip</param>
/// <param name="cuffed">a sleeve ends at the wrist and throws its shadow on the hand</param>
/// <param name="carrying">the shape that fits what the hero has along; one without a name of its own has the fingers behind that</param>
sealed class Hands(HeroLook look, Shades tone, Shades? pocket, bool cuffed, HandShape carrying = HandShape.Fist)
{
    /// <summary>How far from the wrist the fingers close round a thing.</summary>
    public const float Grasp = 46;

    const string Palm = "0,-8 -13,-2 -14,10 -21,26 -20,47 -6,54 9,52 20,44 20,24 14,9 13,-2";
    const string Back = "0,-8 -13,-2 -13,12 -19,30 -19,44 -8,52 8,51 18,43 18,26 13,11 13,-2";
    const float Outer = 2.4f, Inner = 1.3f;

    /// <summary>Half the width of a finger from its root to its tip; it is thicker at both joints.</summary>
    static readonly float[] _finger = [6.8f, 6.1f, 6.8f, 5.6f, 6.1f, 5.1f, 3.5f];

    /// <summary>Strong arms end in broad fingers.</summary>
    readonly float _broad = Math.Clamp(.72f + look.Build.Arm * .0105f, .9f, 1.14f);

    /// <summary>Whether the fingers lie before what the hand holds.</summary>
    public bool Closes(HandShape shape) => (shape == HandShape.Carry ? carrying : shape) == HandShape.Fist;

    /// <summary>From where down a hand has an outline: on a bare arm that one runs on into it, however the wrist is bent.</summary>
    float Bare => cuffed ? 1 : -4;

    bool Gloved => tone.Base != look.Skin;

    /// <summary>Leather and linen have their own colour in the shade too; white is only a little cooler there.</summary>
    public static Shades Glove(SKColor color)
    {
        color.ToHsl(out var hue, out var full, out var light);
        var shade = light > 88 ? color.Times(Tone.Hex("D3DFF6")) : SKColor.FromHsl(hue, MathF.Min(100, full * 1.06f), light * .72f);
        return Shades.Of(color) with { Shade = shade };
    }

    public void Draw(SKCanvas c, HandShape shape)
    {
        switch (shape == HandShape.Carry ? carrying : shape)
        {
            case HandShape.Relaxed:
                Thumb(c, "8,9 20,22 26,38 22,55");
                Hand(c, Back, "-13,37 -19,50 -25,60 -33,67", "-6,45 -9,61 -15,75 -24,84", "3,48 5,67 2,83 -6,96", "12,43 18,61 20,78 16,94");
                break;
            case HandShape.Open:
                Hand(c, Palm, "15,40 23,54 30,66 35,78", "8,48 13,67 15,83 12,98", "-3,50 -3,71 -2,89 -5,105", "-13,46 -20,64 -25,80 -24,95");
                Thumb(c, "-3,9 -17,23 -30,36 -40,51", over: true);
                Crease(c, $"-16,38 -5,30 -1,13");
                Crease(c, $"17,36 6,41 -8,43");
                break;
            case HandShape.Carry:
                Hand(c, Palm, "12,42 16,57 17,70 14,82", "6,48 8,66 8,81 5,93", "-3,50 -3,68 -4,83 -6,95", "-12,46 -14,61 -14,74 -13,85");
                break;
            case HandShape.Fist:
                Hand(c, Palm);
                break;
            case HandShape.Point:
                Hand(c, Palm, "-14,44 -16,64 -16,82 -14,99");
                Bent(c, _bent[1..]);
                Thumb(c, "-6,6 -17,18 -19,33 -9,42 6,41", over: true);
                break;
            case HandShape.Peace:
                Hand(c, Palm, "-3,48 0,68 3,86 7,102", "-13,44 -20,62 -26,79 -31,94");
                Bent(c, _bent[2..]);
                Thumb(c, "-6,6 -14,18 -13,33 -1,42 12,41", over: true);
                break;
            case HandShape.Flat:
                Thumb(c, "9,11 23,22 33,34 37,49");
                Hand(c, Back, "-14,39 -22,53 -26,65 -26,77", "-6,46 -10,66 -11,82 -10,95", "3,48 4,69 5,87 7,101", "12,44 18,62 22,77 25,90");
                break;
            case HandShape.Grip:
            case HandShape.Pocket when pocket == null:
                Hand(c, Back, "-13,37 -18,49 -22,59 -29,67", "-6,45 -9,60 -13,72 -20,82", "3,47 2,64 -1,78 -8,90", "12,43 13,60 12,75 6,88");
                break;
            case HandShape.Tray:
                Hand(c, "0,-8 -13,-2 -14,14 -13,36 -9,50 7,52 15,36 14,12 13,-2", "8,42 9,62 4,79 -5,92", "1,46 1,66 -4,83 -13,96",
                    "-5,43 -8,61 -15,76 -24,87");
                Thumb(c, "0,8 -12,23 -22,38 -27,54", over: true);
                break;
            case HandShape.Loose:
                Hand(c, "0,-8 -13,-2 -15,14 -14,36 -9,50 7,52 14,36 14,12 13,-2", "4,45 13,58 20,69 21,81", "3,47 10,64 15,78 13,90",
                    "0,48 5,67 8,84 4,99", "-5,44 -5,63 -5,80 -11,95");
                Thumb(c, "0,8 9,22 13,38 9,54", over: true);
                break;
            case HandShape.Pocket:
                Hand(c, "0,-8 -13,-2 -14,11 -20,27! 19,23! 15,11 13,-2");
                Lip(c, pocket!);
                break;
            default:
                if (shape == HandShape.Phone) Phone(c);
                Thumb(c, "9,11 25,21 37,31 44,43");
                Hand(c, Back, "-14,39 -24,49 -28,60 -23,71", "-6,46 -13,62 -15,74 -9,87", "3,48 2,66 3,79 10,92", "12,44 17,60 21,71 29,82");
                break;
        }
    }

    /// <summary>The thumb of a hand that holds something: it lies on the near side of that.</summary>
    public void Clasp(SKCanvas c) => Thumb(c, "-2,8 -15,24 -18,42 -12,57", over: true);

    /// <summary>The edge under which a hand disappears, and how the cloth below gives way to it.</summary>
    static void Lip(SKCanvas c, Shades cloth)
    {
        using var bag = Curve.Closed($"-25,28! 0,26 26,19! 27,44 20,66 2,76 -17,70 -26,48");
        c.Inside(bag, () =>
        {
            c.Stroke($"-30,38 0,36 30,29", 8, cloth.Shade.Mix(cloth.Line, .25f), .5f, .8f);
            c.Stroke($"-20,66 4,74 24,56", 7, cloth.Shade, .5f);
        });
        using var lip = Ribbon.Stroke($"-25,30 0,27 26,20", 7.5f, .5f, .9f);
        c.Part(lip, cloth, 1.9f, 0);
    }

    /// <summary>Fingers grow out of the palm: a strong line runs round all of them, and a thin one between each two.</summary>
    void Hand(SKCanvas c, string outline, params string[] fingers)
    {
        using var palm = Curve.Closed(outline);
        var digits = Array.ConvertAll(fingers, line => new Digit(line, _broad, .17f, _finger));
        c.Below(Bare, () => c.Line(palm, tone.Line, Outer * 2));
        foreach (var digit in digits) digit.Line(c, tone.Line, Outer * 2, 0);
        c.Fill(palm, tone.Base);
        c.Below(4, () => c.Crescent(palm, new(-6, 0), tone.Shade.Thin(.75f)));
        if (Gloved) Seams(c, palm, outline == Back);
        if (cuffed) c.Inside(palm, () => Cuff(c));
        foreach (var digit in digits)
        {
            digit.Draw(c, tone, Inner);
            if (outline == Back && !Gloved) digit.Nail(c, tone);
            if (outline == Palm) digit.Joints(c, tone);
        }
        // no speck of a line remains where two fingers begin
        using var roots = Curve.Oval(0, 42, 12, 5);
        if (digits.Length > 1) c.Fill(roots, tone.Base);
    }

    /// <summary>The hem of a glove, and the three darts on its back.</summary>
    void Seams(SKCanvas c, SKPath palm, bool isBack)
    {
        c.Inside(palm, () => c.Trace($"-24,7 0,12 24,7", tone.Line.Thin(.55f), 2));
        if (!isBack) return;
        foreach (var x in new[] { -9, 1, 11 }) c.Stroke($"{x * .6f},16 {x * .9f},28 {x * 1.1f},40", 2.6f, tone.Line.Thin(.6f), .6f);
    }

    /// <summary>The shadow of the sleeve; it runs out softly, for the root of a hand that is near stands free of it.</summary>
    void Cuff(SKCanvas c)
    {
        using var shadow = Curve.Closed($"-30,-12! 30,-12! 30,12! 0,17 -30,9!");
        c.Fill(shadow, new SKPoint(0, -4), new SKPoint(0, 14), tone.Shade.Fade(.8f), tone.Shade.Fade(0));
    }

    /// <param name="over">it lies before the palm and grows out of it; otherwise the hand will cover its root</param>
    void Thumb(SKCanvas c, string line, bool over = false)
    {
        var digit = new Digit(line, _broad, over ? .3f : 0, 8, 8, 6.8f, 4.2f);
        digit.Line(c, tone.Line, Outer * (over ? 1.6f : 2));
        digit.Draw(c, tone, Inner);
        if (over) digit.Ball(c, tone.Line, Outer);
    }

    /// <summary>The fingers of a fist, with the thumb across them. What the hand holds lies between them and the palm.</summary>
    public void Close(SKCanvas c)
    {
        Bent(c, _bent);
        Thumb(c, "-6,6 -18,17 -21,31 -12,40 4,38", over: true);
    }

    /// <summary>The same fist from behind: all of it lies before the thing.</summary>
    public void CloseAway(SKCanvas c)
    {
        Thumb(c, "8,9 20,20 25,33 19,46");
        Hand(c, Back);
        Bent(c, _away);
    }

    /// <summary>Where each finger turns back to the palm, and where its tip lies then; from the first to the little one.</summary>
    static readonly (float Knuckle, float Low, float Tip, float High, float Half)[] _bent =
        [(-17.5f, 64, -14, 26, 6.6f), (-5.5f, 68, -3.5f, 25, 6.8f), (7, 66, 6.5f, 27, 6.4f), (18, 60, 15, 30, 5.6f)];

    /// <summary>The same from behind, and from the little finger to the first: what one sees then ends at the knuckles on the back.</summary>
    static readonly (float Knuckle, float Low, float Tip, float High, float Half)[] _away =
        [(-16, 58, -15, 36, 5.6f), (-5, 65, -5, 35, 6.4f), (6.5f, 67, 5.5f, 35, 6.8f), (17, 62, 15, 36, 6.4f)];

    void Bent(SKCanvas c, (float Knuckle, float Low, float Tip, float High, float Half)[] bent)
    {
        var fingers = Array.ConvertAll(bent, finger => Curve.Closed(Outline(finger)));
        foreach (var finger in fingers) c.Line(finger, tone.Line, Outer * 2);
        foreach (var (i, finger) in fingers.Index())
        {
            var (knuckle, low, tip, high, half) = bent[i];
            c.Line(finger, tone.Line, Inner * 2);
            c.Fill(finger, tone.Base);
            c.Inside(finger, () =>
            {
                c.Crescent(finger, new(-4.5f, -1), tone.Shade.Thin(.75f));
                c.Spot(knuckle - 1, low - 9, half * .8f, 6, tone.Light.Thin(.8f), .2f);
                var joint = Curve.Mix(new(tip, high), new(knuckle, low), .42f);
                c.Stroke($"{joint.X - half},{joint.Y - 1} {joint.X},{joint.Y + 2} {joint.X + half},{joint.Y - 1}", 2, tone.Line.Thin(.6f), .5f);
            });
            finger.Dispose();
        }

        static FormattableString Outline((float Knuckle, float Low, float Tip, float High, float Half) f) =>
            $@"{f.Knuckle - f.Half},{f.Low - 8} {f.Knuckle},{f.Low} {f.Knuckle + f.Half},{f.Low - 8} {f.Tip + f.Half},{f.High + 6} {f.Tip},{f.High}
                {f.Tip - f.Half},{f.High + 6}";
    }

    void Crease(SKCanvas c, FormattableString line) => c.Stroke(line, 2, tone.Line.Thin(.35f));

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
