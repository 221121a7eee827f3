using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the arm round the boy one sees the fingers that come round his own from behind, and press its sleeve in. In pixels of their still.</summary>
static class EmbracingFingers
{
    static readonly SKColor _skin = Tone.Hex("FFD2AE"), _shade = Tone.Hex("EBA088"), _line = Tone.Hex("8C2A2C"), _fold = Tone.Hex("2E8A6C");

    /// <summary>Each with its nail and where it comes round the edge, from the smallest to the first.</summary>
    static readonly (string Outline, string Nail, float Edge)[] _all =
    [
        ("1121,642 1109,641 1093,644 1081,650 1077,656 1081,660 1095,657 1112,654 1123,652 1125,647", "1083,650 1079,653 1078,656 1080,658 1084,655", 1124),
        ("1116,626 1102,625 1081,628 1066,634 1061,642 1066,647 1084,643 1105,640 1118,638 1121,632", "1069,635 1063,638 1062,642 1065,644 1070,640", 1121),
        ("1109,609 1094,608 1073,611 1057,618 1052,626 1057,631 1076,627 1098,624 1111,621 1114,615", "1060,618 1054,622 1053,626 1056,628 1061,624", 1114),
        ("1101,593 1089,592 1072,595 1060,601 1056,608 1060,613 1075,610 1092,607 1103,605 1105,599", "1062,601 1058,604 1057,608 1060,610 1063,607", 1104),
    ];

    public static void Draw(SKCanvas c)
    {
        foreach (var (outline, _, _) in _all)
        {
            using var finger = Curve.Closed(outline);
            c.Layer(SKBlendMode.Multiply, () => c.Move(-3, 5, () => c.Fill(finger, Tone.Hex("6CB09C"))), 2.5f);
        }
        foreach (var fold in new[] { "1052,604 1038,600 1024,602", "1050,626 1038,630 1028,638" })
            c.Stroke($"{fold}", 4.4f, _fold, .1f, .05f);
        foreach (var (outline, nail, edge) in _all)
        {
            using var finger = Curve.Closed(outline);
            c.Line(finger, _line, 4.2f);
            new Fingers(_shade, Tone.Hex("FFDCCB"), _line, 4.2f, new(edge, 0), new(edge - 26, 0)).Draw(c, outline, nail, _skin, _shade);
        }
    }
}
