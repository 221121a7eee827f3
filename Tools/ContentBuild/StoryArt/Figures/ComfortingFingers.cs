/*
 * Paints four fingers and a strip of the hand's back over a finished still, at fixed places, so
 * another still or size needs new coordinates. Draw works from below upwards: shadows on the hand
 * beneath, the strip, the fingers, then the loose lines.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A hand that comforts lies round the other one, and its fingers bend over it. In pixels of its still.</summary>
static class ComfortingFingers
{
    static readonly SKColor _palm = Tone.Hex("EFA091"), _line = Tone.Hex("8A1820");

    static readonly Fingers _fingers = new(_palm, Tone.Hex("FFC8BC"), _line, 4.4f, new(872, 0), new(905, 0));

    /// <summary>Each with its nail, from the smallest to the first.</summary>
    static readonly (string Outline, string Nail, string Skin, string Shade)[] _all =
    [
        ("872,608! 897,607 920,614 935,627 936,636 927,637 914,628 895,623 872,624!", "925,632 931,637 935,635 936,631 929,626", "EC9C8E", "D8646C"),
        ("872,616! 905,617 934,627 951,644 951,654 941,654 926,641 903,633 872,634!", "940,648 946,654 950,653 951,648 945,643", "EFA292", "DC6C6C"),
        ("872,626! 908,628 937,641 953,660 953,670 943,670 927,655 904,646 870,644!", "942,664 947,670 952,669 953,665 947,659", "F2A897", "E07A74"),
        ("869,636! 901,641 926,655 941,674 940,685 929,684 916,669 895,659 867,656!", "929,677 934,684 939,684 940,679 934,672", "F4AE9C", "E4807A"),
    ];

    public static void Draw(SKCanvas c)
    {
        using var hand = Curve.Closed("905,634! 930,625 960,640 985,660 985,690 940,698! 912,692!");
        // All shadows come before any finger, so none darkens a neighbour, and they share one
        // layer, to darken the hand once where they overlap.
        c.Inside(hand, () => c.Layer(SKBlendMode.Multiply, () =>
        {
            foreach (var (outline, _, _, _) in _all)
            {
                using var finger = Curve.Closed(outline);
                c.Move(4, 6, () => c.Fill(finger, Tone.Hex("D88078")));
            }
        }, 2.5f));
        // Ends at x 872, about where the fingers begin, and goes first so that their ends lie over
        // it.
        using var back = Curve.Closed("840,640! 872,638! 872,654! 852,654 844,651");
        c.Fill(back, _palm);
        foreach (var (outline, nail, skin, shade) in _all) _fingers.Draw(c, outline, nail, Tone.Hex(skin), Tone.Hex(shade));
        c.Stroke($"846,655 860,654.5 876,656 892,659", 4, _line, .4f, .3f);
        c.Stroke($"864,607 874,609 886,607 898,607", 3.6f, _line, .4f, .3f);
    }
}
