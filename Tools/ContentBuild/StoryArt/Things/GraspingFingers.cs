using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that hold an arm close round it side by side, and end behind it. In pixels of their still.</summary>
static class GraspingFingers
{
    /// <summary>Of her forearm, behind which they end.</summary>
    const string Edge = "951,574 958,588 961,604 958,620 950,634 938,648 926,660";

    static readonly SKColor _line = Tone.Hex("5A1C34"), _palm = Tone.Hex("F8C8A2");

    static readonly Fingers _fingers = new(_palm, Tone.Hex("FFE0D0"), _line, 4.6f, new(900, 0), new(940, 0));

    /// <summary>Each from the knuckle round its tip and back, from the smallest to the first.</summary>
    static readonly (string Outline, string Skin, string Shade)[] _all =
    [
        ("889,636! 918,631 938,637 952,649 952,658 943,660 930,654 912,650 883,655!", "EC9C84", "DC5A58"),
        ("891,620! 923,613 950,617 967,630 968,641 957,642 940,635 918,633 889,641!", "F0AC8C", "E2685E"),
        ("891,606! 923,596 953,597 975,609 978,620 967,622 948,616 925,615 893,626!", "F4BE98", "E88070"),
        ("888,592! 917,579 946,576 968,587 972,597 962,601 944,597 923,598 896,610!", "FACA8C", "F09A74"),
    ];

    public static void Draw(SKCanvas c)
    {
        using var behind = Curve.Closed($"{Edge} 944,700! 1010,700! 1010,574!");
        c.Save();
        c.ClipPath(behind, SKClipOperation.Difference, true);
        Grip(c);
        c.Restore();
        c.Inside(behind, () => c.Layer(SKBlendMode.Multiply, () => c.Trace($"{Edge}", Tone.Hex("E08070"), 16), 3));
        c.Stroke($"{Edge} 916,672", 4, _line, .9f, .05f);
    }

    static void Grip(SKCanvas c)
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
        foreach (var (outline, skin, shade) in _all) _fingers.Draw(c, outline, null, Tone.Hex(skin), Tone.Hex(shade));
        // the first one goes on from the wrist, and the smallest from the thumb
        using var web = Curve.Closed("874,648! 890,642! 900,651! 889,654 879,653");
        c.Fill(web, _palm);
        c.Stroke($"874,649 880,654 890,655 902,652 914,651", 3.2f, _line, .3f, .1f);
        c.Stroke($"888,589 898,585 908,581 918,578", 3, _line, .5f, .3f);
    }
}
