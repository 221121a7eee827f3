using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers round a warm cup, which lie over those of the other hand. In pixels of their still.</summary>
static class WarmingFingers
{
    static readonly SKColor _line = Tone.Hex("7C1A20"), _skin = Tone.Hex("F1AE86"), _shade = Tone.Hex("EA7A69");

    /// <summary>Each from the knuckle round its tip and back, with the shade on its upper side and its nail, from the smallest to the first.</summary>
    static readonly (string Outline, string Shade, float Width, string Nail)[] _all =
    [
        ("1096,678! 1074,679 1056,682 1044,687 1040,694 1043,701 1052,705 1062,703 1076,696 1096,693!", "1096,678 1070,680 1050,685 1040,692", 7,
            "1043,691 1048,689 1052,693 1050,698 1044,698"),
        ("1096,658! 1070,659 1046,662 1031,667 1023,674 1025,683 1035,688 1054,685 1074,679 1096,677.5!", "1096,658 1070,660 1044,664 1024,673", 8,
            "1027,673 1033,671 1037,675 1034,681 1028,681"),
        ("1096,638! 1070,638 1046,641 1028,646 1019,653 1020,662 1030,666 1050,663 1072,659 1096,657.5!", "1096,639 1070,640 1044,644 1020,654", 14,
            "1023,653 1029,650 1034,654 1031,660 1024,660"),
        ("1096,624! 1076,621.5 1060,621 1044,624 1032,629 1027,637 1031,645 1044,646 1064,641 1096,637.5!", "1110,630 1070,630 1040,632 1024,640", 30,
            "1031,635 1037,632 1041,636 1038,641 1032,641"),
    ];

    public static void Draw(SKCanvas c)
    {
        var (knuckle, middle) = (new SKPoint(1096, 0), new SKPoint(1084, 0));
        foreach (var (outline, shade, width, nail) in _all)
        {
            using var finger = Curve.Closed(outline);
            c.Line(finger, new(1091, 0), middle, _line.Fade(0), _line, 4.4f);
            c.Fill(finger, knuckle, middle, _skin.Fade(0), _skin);
            c.Inside(finger, () => c.Trace($"{shade}", _shade, width));
            c.Fill(nail, Tone.Hex("F8C8B0"));
        }
        c.Fill("1052,632 1062,628 1082,627 1094,630 1086,635 1064,637", Tone.Hex("F0B48A"));
    }
}
