using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that hold an arm close round it side by side, and press its sleeve in. In pixels of their still.</summary>
static class GraspingFingers
{
    static readonly SKColor _line = Tone.Hex("5A1C34"), _palm = Tone.Hex("F8C8A2");

    static readonly Fingers _fingers = new(_palm, Tone.Hex("FBD4BE"), _line, 4.6f, new(900, 0), new(940, 0));

    /// <summary>Each from the knuckle round its tip and back, with its nail, from the smallest to the first.</summary>
    static readonly (string Outline, string Nail, string Skin, string Shade)[] _all =
    [
        ("889,636! 914,631 931,637 942,649 942,658 935,660 924,654 909,650 883,655!", "933,654 937,660 941,659 942,655 937,649", "EC9C84", "DC5A58"),
        ("891,620! 918,613 941,617 955,630 956,641 947,642 932,635 914,633 889,641!", "945,634 950,641 954,641 955,636 952,629", "F0AC8C", "E2685E"),
        ("891,606! 918,596 943,597 962,609 964,620 955,622 939,616 920,615 893,626!", "953,614 959,621 963,619 964,614 958,608", "F4BE98", "E88070"),
        ("888,592! 913,579 937,576 956,587 959,597 951,601 936,597 918,598 895,610!", "947,595 954,599 958,597 958,591 950,588", "FACA8C", "F09A74"),
    ];

    public static void Draw(SKCanvas c)
    {
        using var sleeve = Curve.Closed("905,560! 940,562! 950,574 961,588 970,604 973,622 980,660 960,706! 912,706!");
        c.Inside(sleeve, () => c.Layer(SKBlendMode.Multiply, () =>
        {
            foreach (var finger in _all)
            {
                using var shape = Curve.Closed(finger.Outline);
                c.Move(2, 6, () => c.Line(shape, Tone.Hex("B04040"), 7));
            }
        }, 2.5f));
        using var between = Curve.Closed("906,594! 934,594 946,602 950,640 938,658 920,664 904,650!");
        c.Fill(between, Tone.Hex("C8281C"));
        foreach (var (outline, nail, skin, shade) in _all) _fingers.Draw(c, outline, nail, Tone.Hex(skin), Tone.Hex(shade));
        // the first one goes on from the wrist, and the smallest from the thumb
        using var web = Curve.Closed("874,648! 890,642! 900,651! 889,654 879,653");
        c.Fill(web, _palm);
        c.Stroke($"874,649 880,654 890,655 902,652 914,651", 3.2f, _line, .3f, .1f);
        c.Stroke($"888,589 898,585 908,581 918,578", 3, _line, .5f, .3f);
    }
}
