using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that hold an arm spread on it, and press its sleeve in. In pixels of their still.</summary>
static class GraspingFingers
{
    static readonly SKColor _line = Tone.Hex("5A1C34"), _palm = Tone.Hex("F8C8A2");

    static readonly Fingers _fingers = new(_palm, Tone.Hex("FFE0D0"), _line, 4.6f, new(900, 0), new(940, 0));

    /// <summary>Each from the knuckle round its tip and back, with its nail, from the smallest to the first.</summary>
    static readonly (string Outline, string Nail, string Skin, string Shade)[] _all =
    [
        ("889,640! 908,648 927,659 937,672 936,681 927,680 917,671 902,662 883,656!", "926,675 931,681 935,680 937,676 931,670", "EC9C84", "DC5A58"),
        ("891,623! 920,627 945,639 959,656 958,666 947,666 935,653 916,645 889,641!", "946,659 952,666 957,666 958,661 952,654", "F0AC8C", "E2685E"),
        ("891,606! 926,602 957,608 975,624 976,635 965,636 949,624 926,620 893,626!", "963,629 970,636 975,634 976,629 968,623", "F4BE98", "E88070"),
        ("888,592! 917,579 946,576 968,587 972,597 962,601 944,594 923,597 896,610!", "958,595 966,599 971,597 970,591 961,588", "FACA8C", "F09A74"),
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
        foreach (var fold in new[] { "974,594 988,588 1006,588", "983,632 996,638 1006,650", "964,668 972,682 974,698", "940,682 942,696 938,710" })
            c.Stroke($"{fold}", 6, Tone.Hex("B8201C"), .1f, .05f);
        foreach (var (outline, nail, skin, shade) in _all) _fingers.Draw(c, outline, nail, Tone.Hex(skin), Tone.Hex(shade));
        // the first one goes on from the wrist, and the smallest from the thumb
        using var web = Curve.Closed("874,648! 890,648! 898,658! 886,657 879,654");
        c.Fill(web, _palm);
        c.Stroke($"874,649 880,655 890,658 902,660 914,665", 3.2f, _line, .3f, .1f);
        c.Stroke($"888,589 898,585 908,581 918,578", 3, _line, .5f, .3f);
    }
}
