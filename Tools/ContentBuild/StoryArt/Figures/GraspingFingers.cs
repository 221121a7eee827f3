using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that hold an arm close round it side by side, and press its sleeve in. In pixels of their still.</summary>
static class GraspingFingers
{
    static readonly SKColor _line = Tone.Hex("5A1C34"), _palm = Tone.Hex("F8C8A2");

    static readonly Fingers _fingers = new(_palm, Tone.Hex("FBD4BE"), _line, 4.6f, 900, 940);

    /// <summary>Each from the knuckle round its tip and back, with its nail, from the smallest to the first.</summary>
    static readonly (string Outline, string Nail, string Skin, string Shade)[] _all =
    [
        ("889,636! 918,631 938,637 952,649 952,658 943,660 930,654 912,650 883,655!", "941,654 946,660 950,659 952,655 946,649", "EC9C84", "DC5A58"),
        ("891,620! 923,613 950,617 967,630 968,641 957,642 940,635 918,633 889,641!", "955,634 961,641 966,641 967,636 963,629", "F0AC8C", "E2685E"),
        ("891,606! 923,596 953,597 975,609 978,620 967,622 948,616 925,615 893,626!", "965,614 972,621 977,619 978,614 970,608", "F4BE98", "E88070"),
        ("888,592! 917,579 946,576 968,587 972,597 962,601 944,597 923,598 896,610!", "958,595 966,599 971,597 970,591 961,588", "FACA8C", "F09A74"),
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
        using var between = Curve.Closed("906,594! 944,594 962,602 966,640 950,660 922,664 904,650!");
        c.Fill(between, Tone.Hex("C8281C"));
        foreach (var fold in new[] { "974,594 988,588 1006,588", "984,618 997,624 1007,636", "973,646 983,659 986,674", "954,666 960,680 960,696" })
            c.Stroke($"{fold}", 6, Tone.Hex("B8201C"), .1f, .05f);
        foreach (var (outline, nail, skin, shade) in _all) _fingers.Draw(c, outline, nail, Tone.Hex(skin), Tone.Hex(shade));
        // the first one goes on from the wrist, and the smallest from the thumb
        using var web = Curve.Closed("874,648! 890,642! 900,651! 889,654 879,653");
        c.Fill(web, _palm);
        c.Stroke($"874,649 880,654 890,655 902,652 914,651", 3.2f, _line, .3f, .1f);
        c.Stroke($"888,589 898,585 908,581 918,578", 3, _line, .5f, .3f);
    }
}
