using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that hold an arm spread on it, and press its sleeve in. In pixels of their still.</summary>
static class GraspingFingers
{
    static readonly SKColor _line = Tone.Hex("5A1C34"), _nail = Tone.Hex("FFE0D0"), _palm = Tone.Hex("F8C8A2");

    /// <summary>Each from the knuckle round its tip and back, with its nail, from the smallest to the first.</summary>
    static readonly (string Outline, string Nail, string Skin, string Shade)[] _all =
    [
        ("898,643! 916,639 932,641 945,647 952,655 949,662 941,663 930,658 916,656 900,657!", "941,650! 949,654 949,660 942,659", "EC9C84", "DC5A58"),
        ("896,626! 920,621 942,624 957,631 965,640 962,647 954,648 940,642 920,640 898,642!", "953,634! 962,640 961,645 953,643", "F0AC8C", "E2685E"),
        ("895,608! 922,603 946,605 962,612 970,621 967,628 959,629 944,624 920,622 897,625!", "958,615! 967,621 966,626 958,624", "F4BE98", "E88070"),
        ("890,596! 908,591 928,587 948,587 962,593 968,601 965,608 957,609 942,605 918,604 896,608!", "956,595! 965,601 963,606 956,605", "FACA8C", "F09A74"),
    ];

    public static void Draw(SKCanvas c)
    {
        using var sleeve = Curve.Closed("905,560! 940,562! 950,574 961,588 970,604 973,622 968,646 957,676! 906,676!");
        c.Inside(sleeve, () => c.Layer(SKBlendMode.Multiply, () =>
        {
            foreach (var finger in _all)
            {
                using var shape = Curve.Closed(finger.Outline);
                c.Move(2, 6, () => c.Line(shape, Tone.Hex("B04040"), 7));
            }
        }, 2.5f));
        foreach (var (outline, nail, skin, shade) in _all)
        {
            using var finger = Curve.Closed(outline);
            using var tip = Curve.Closed(nail);
            var (palm, knuckle, middle) = (new SKPoint(900, 0), new SKPoint(916, 0), new SKPoint(940, 0));
            c.Line(finger, palm, knuckle, _line.Fade(0), _line, 4.6f);
            c.Fill(finger, palm, middle, _palm, Tone.Hex(skin));
            using var below = finger.Op(finger.Moved(-1, -5), SKPathOp.Difference);
            c.Inside(finger, () => c.Fill(below, palm, middle, Tone.Hex(shade).Fade(0), Tone.Hex(shade)));
            c.Fill(tip, _nail);
        }
    }
}
