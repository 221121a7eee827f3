using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the arm round the boy one sees the hand that comes round his own, and presses its sleeve in. In pixels of their still.</summary>
static class EmbracingFingers
{
    static readonly SKColor _skin = Tone.Hex("FFD2AE"), _shade = Tone.Hex("E89A80"), _line = Tone.Hex("8C2A2C"), _fold = Tone.Hex("2E8A6C"),
        _edge = Tone.Hex("5A1830");

    /// <summary>Each with its nail and where its knuckle is, from the smallest to the first.</summary>
    static readonly (string Outline, string Nail, float Knuckle)[] _all =
    [
        ("1116,649! 1104,645 1093,647 1084,653 1075,652 1076,643 1087,633 1104,629 1120,633!", "1082,642 1075,647 1076,651 1080,653 1086,647", 1115),
        ("1110,632! 1093,625 1079,626 1068,634 1057,633 1058,622 1073,610 1095,607 1116,614!", "1065,621 1057,627 1058,632 1063,634 1070,628", 1111),
        ("1101,613! 1083,606 1067,606 1055,615 1044,614 1045,603 1061,590 1085,586 1109,595!", "1052,602 1044,608 1045,613 1050,615 1057,608", 1104),
        ("1090,596! 1073,589 1059,590 1049,598 1038,597 1039,586 1053,574 1075,571 1096,578!", "1046,585 1038,591 1039,596 1044,598 1051,591", 1091),
    ];

    public static void Draw(SKCanvas c)
    {
        foreach (var (outline, _, _) in _all)
        {
            using var finger = Curve.Closed(outline);
            c.Layer(SKBlendMode.Multiply, () => c.Move(-3, 5, () => c.Fill(finger, Tone.Hex("6CB09C"))), 2.5f);
        }
        foreach (var fold in new[] { "1034,584 1020,586 1006,596", "1040,612 1026,620 1018,634", "1054,636 1044,646 1040,660", "1074,655 1068,668 1068,680" })
            c.Stroke($"{fold}", 4.4f, _fold, .1f, .05f);
        Sleeve(c);
        using var back = Curve.Closed("1086,574! 1112,556! 1122,570 1129,592 1132,614 1131,634 1126,645 1116,651! 1104,620");
        c.Line(back, _line, 4.2f);
        c.Fill(back, _skin);
        c.Inside(back, () => c.Stroke($"1116,560 1127,584 1132,612 1127,650", 13, _shade, .5f, .3f));
        foreach (var (outline, nail, knuckle) in _all)
            new Fingers(_skin, Tone.Hex("FFEDE2"), _line, 4.2f, knuckle, knuckle - 24).Draw(c, outline, nail, _skin, _shade);
    }

    /// <summary>It lies behind his shoulders, over which one sees the forearm.</summary>
    static void Sleeve(SKCanvas c)
    {
        using var sleeve = Curve.Closed("1021,498! 1044,503 1070,515 1096,537! 1078,566! 1072,556 1061,549 1045,542 1030,534!");
        c.Line(sleeve, _edge, 4.2f);
        c.Fill(sleeve, new SKPoint(1060, 508), new SKPoint(1044, 544), Tone.Hex("FFF4F4"), Tone.Hex("B9A2DC"));
        c.Inside(sleeve, () => c.Trace($"1022,508 1046,514 1068,525 1090,544", Tone.Hex("F08A28"), 3));
        using var cuff = Curve.Closed("1093,533! 1106,541 1117,555! 1090,578! 1084,571 1075,564!");
        c.Line(cuff, _edge, 4.2f);
        c.Fill(cuff, new SKPoint(1108, 542), new SKPoint(1084, 570), Tone.Hex("FFA040"), Tone.Hex("D85A18"));
        c.Inside(cuff, () =>
        {
            foreach (var rib in new[] { "1093,542 1106,553", "1088,549 1101,560", "1083,556 1095,567" }) c.Stroke($"{rib}", 2.6f, Tone.Hex("A83A10"), .8f, .8f);
        });
    }
}
