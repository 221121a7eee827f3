/*
 * Paints a hand with its cuff and striped sleeve, from what lies lowest to what lies on top. Draw
 * begins with the shadow and the folds, goes on to the sleeve, the back of the hand and the
 * fingers, and ends with the cuff. The shape of each finger is shared by its shadow and its
 * painting, so both change together when a point is moved.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm round the boy comes over his shoulder from behind, and its hand lies on his upper arm. In pixels of their still.</summary>
static class EmbracingFingers
{
    static readonly SKColor _skin = Tone.Hex("FFD2AE"), _shade = Tone.Hex("F0A488"), _line = Tone.Hex("8C2A2C"), _fold = Tone.Hex("2C8E60"),
        _edge = Tone.Hex("5A1830");

    /// <summary>
    /// Both points have x = 0, so the change from knuckle to finger runs straight down, from y 608
    /// to 632. Back and the skin passed in Draw are the same colour here, so only the outline and
    /// the shade fade in.
    /// </summary>
    static readonly Fingers _fingers = new(_skin, Tone.Hex("FFDDC8"), _line, 4.2f, new(0, 608), new(0, 632));

    /// <summary>Each from the knuckle round its tip and back, with its nail, from the smallest to the thumb.</summary>
    static readonly (string Outline, string Nail)[] _all =
    [
        ("1138,606! 1133,624 1125,643 1117,655 1109,659 1103,654 1104,645 1111,629 1118,610!", "1106,647 1110,646 1114,650 1112,656 1107,656"),
        ("1123,608! 1117,631 1108,654 1100,665 1092,667 1086,661 1088,651 1096,631 1103,608!", "1090,654 1094,653 1098,657 1096,663 1090,663"),
        ("1108,606! 1100,629 1089,651 1081,662 1073,664 1067,658 1070,647 1079,627 1088,604!", "1071,650 1075,649 1079,653 1077,660 1071,660"),
        ("1094,602! 1084,623 1072,643 1064,652 1056,653 1051,646 1055,636 1065,618 1077,598!", "1056,639 1060,639 1063,643 1060,649 1055,649"),
        ("1094,577! 1074,582 1054,592 1043,600 1040,607 1045,613 1054,612 1072,605 1086,604!", "1046,602 1050,601 1052,605 1048,610 1043,608"),
    ];

    public static void Draw(SKCanvas c)
    {
        using var back = Curve.Closed("1089,574! 1085,588 1079,602! 1096,614 1118,618 1130,614! 1138,606! 1139,592 1134,574 1126,562 1116,553!");
        // All shadows are filled with one colour in one layer, so they get no darker where
        // neighbouring fingers overlap. They are the finger shapes themselves, moved 5 to the left
        // and 6 down.
        c.Layer(SKBlendMode.Multiply, () => c.Move(-5, 6, () =>
        {
            foreach (var (outline, _) in _all) c.Fill(outline, Tone.Hex("6CB09C"));
        }), 2.5f);
        foreach (var fold in new[] { "1040,612 1030,620 1024,632", "1052,654 1044,660 1038,662" }) c.Stroke($"{fold}", 5, _fold, .1f, .05f);
        Sleeve(c);
        // The fill comes after the line and covers its inner half. The fingers must follow both,
        // since they hide the line where they grow out of the hand.
        c.Line(back, _line, 4.2f);
        c.Fill(back, _skin);
        foreach (var (outline, nail) in _all) _fingers.Draw(c, outline, nail, _skin, _shade);
        c.Inside(back, () => c.Stroke($"1086,580 1104,576 1120,560", 9, _shade, .6f, .6f));
        // These arcs lie on the roots of the fingers, whose fills would cover them if they were
        // drawn earlier.
        foreach (var knuckle in new[] { "1084,604 1089,601 1094,604", "1097,609 1102,606 1107,609", "1112,611 1117,608 1122,611" })
            c.Stroke($"{knuckle}", 3, _shade, .4f, .1f);
        // The cuff overlaps the end of the sleeve and the upper edge of the hand, so it has to
        // come last to hide both joins.
        Cuff(c);
    }

    static void Sleeve(SKCanvas c)
    {
        using var sleeve = Curve.Closed("1021,498! 1044,503 1070,515 1096,537! 1078,566! 1072,556 1061,549 1045,542 1030,534!");
        c.Line(sleeve, _edge, 4.2f);
        // The gradient runs across the arm and not along it, from the lit upper edge to the lower
        // one, which makes it look round. The cuff does the same.
        c.Fill(sleeve, new SKPoint(1060, 508), new SKPoint(1044, 544), Tone.Hex("FFF4F4"), Tone.Hex("B9A2DC"));
        c.Inside(sleeve, () => c.Trace($"1022,508 1046,514 1068,525 1090,544", Tone.Hex("F08A28"), 3));
    }

    static void Cuff(SKCanvas c)
    {
        using var cuff = Curve.Closed("1093,533! 1108,542 1120,557! 1106,570 1088,579! 1083,571 1075,564!");
        c.Line(cuff, _edge, 4.2f);
        c.Fill(cuff, new SKPoint(1108, 542), new SKPoint(1084, 570), Tone.Hex("FFA040"), Tone.Hex("D85A18"));
        c.Inside(cuff, () =>
        {
            foreach (var rib in new[] { "1093,542 1107,554", "1088,549 1101,561", "1083,556 1094,568" }) c.Stroke($"{rib}", 2.6f, Tone.Hex("A83A10"), .8f, .8f);
        });
    }
}
