using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm round the boy is behind his back, and its hand comes round his upper arm and presses the sleeve in. In pixels of their still.</summary>
static class EmbracingFingers
{
    static readonly SKColor _skin = Tone.Hex("FFD2AE"), _shade = Tone.Hex("F0A488"), _line = Tone.Hex("8C2A2C"), _fold = Tone.Hex("2C8E60");

    static readonly Fingers _fingers = new(_skin, Tone.Hex("FFDDC8"), _line, 4.4f, 1098, 1076);

    /// <summary>Each from the knuckle round its tip and back, with its nail, from the smallest to the thumb.</summary>
    static readonly (string Outline, string Nail)[] _all =
    [
        ("1113,623! 1087,634 1064,648 1060,654 1064,662 1071,661 1095,650 1119,639!", "1066,650 1062,653 1062,657 1065,658 1069,654"),
        ("1108,607! 1074,619 1045,638 1040,644 1045,653 1053,651 1082,635 1114,623!", "1047,639 1043,643 1043,647 1046,648 1050,643"),
        ("1100,588! 1065,598 1033,619 1028,626 1033,635 1042,634 1073,616 1106,606!", "1035,620 1030,625 1031,629 1034,630 1038,625"),
        ("1092,571! 1059,578 1029,597 1024,604 1029,613 1038,612 1065,596 1096,589!", "1031,598 1026,603 1027,607 1030,608 1034,603"),
        ("1105,573! 1072,552 1040,549 1032,551 1031,561 1038,565 1066,570 1093,589!", "1041,551 1035,551 1033,555 1035,557 1040,556"),
    ];

    public static void Draw(SKCanvas c)
    {
        using var back = Curve.Closed("1080,554! 1097,562 1111,580 1122,602 1129,624 1130,638 1121,643! 1100,630 1088,600 1080,574!");
        c.Layer(SKBlendMode.Multiply, () => c.Move(-5, 7, () =>
        {
            foreach (var (outline, _) in _all) c.Fill(outline, Tone.Hex("6CB09C"));
        }), 2.5f);
        foreach (var fold in new[] { "1028,560 1016,562 1006,570", "1024,604 1015,600 1007,590" })
            c.Stroke($"{fold}", 5, _fold, .1f, .05f);
        c.Line(back, _line, 4.4f);
        c.Fill(back, _skin);
        c.Inside(back, () => c.Stroke($"1100,560 1118,590 1130,620 1128,646", 12, _shade, .3f, .6f));
        foreach (var (outline, nail) in _all) _fingers.Draw(c, outline, nail, _skin, _shade);
        foreach (var knuckle in new[] { "1096,582 1102,583 1105,588", "1103,601 1109,603 1112,608", "1108,620 1114,622 1117,627" })
            c.Stroke($"{knuckle}", 3, _shade, .4f, .1f);
    }
}
