using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm round the boy comes over his shoulder from behind, and its hand lies flat on his sleeve. In pixels of their still.</summary>
static class EmbracingFingers
{
    static readonly SKColor _skin = Tone.Hex("FFD2AE"), _shade = Tone.Hex("F0A488"), _line = Tone.Hex("8C2A2C"),
        _edge = Tone.Hex("5A1830");

    /// <summary>Of each, from the first on, its shaded side, the line between it and the one before, and its nail.</summary>
    static readonly (string Side, string Gap, string Nail)[] _fingers =
    [
        ("1062,618 1057,640 1051,664", "1058,613 1057,618 1056,622", "1049,655 1054,656 1055,661 1051,662"),
        ("1074,624 1068,646 1062,672", "1060,658 1065,640 1070,624", "1061,665 1067,666 1068,671 1063,671"),
        ("1087,624 1082,648 1077,674", "1074,667 1079,646 1083,625", "1077,667 1083,667 1083,672 1079,672"),
        ("1099,622 1096,644 1092,664", "1089,662 1093,644 1095,626", "1092,656 1097,657 1097,661 1093,661"),
    ];

    public static void Draw(SKCanvas c)
    {
        using var sleeve = Curve.Closed("1009,477! 1030,480 1052,494 1072,516 1089,541! 1051,574! 1046,562 1039,550 1028,537! 1027,514 1019,493");
        using var cuff = Curve.Closed("1088,537! 1097,545 1102,556! 1086,574 1064,588! 1055,582 1049,572! 1070,558");
        using var hand = Curve.Closed("1064,584! 1052,593 1043,606 1036,619 1036,629 1043,631 1050,624 1058,613! 1054,628 1049,644 1046,656 1049,664 1056,664 "
            + "1060,657! 1058,665 1061,673 1068,674 1074,666! 1074,672 1081,676 1087,671 1089,661! 1091,665 1098,664 1102,656 1106,640 1109,622 1108,600 "
            + "1104,577 1098,556!");
        c.Layer(SKBlendMode.Multiply, () => c.Move(-5, 7, () =>
        {
            c.Fill(hand, Tone.Hex("6CB09C"));
            c.Fill(sleeve, Tone.Hex("6CB09C"));
        }), 2.5f);
        Hand(c, hand);
        c.Line(sleeve, _edge, 4.2f);
        c.Fill(sleeve, new SKPoint(1066, 500), new SKPoint(1034, 548), Tone.Hex("FFF4F4"), Tone.Hex("B9A2DC"));
        c.Inside(sleeve, () =>
        {
            c.Trace($"1010,489 1032,494 1050,508 1066,528 1078,550", Tone.Hex("F08A28"), 3);
            c.Stroke($"1050,570 1054,552 1048,536", 5, Tone.Hex("9A80C8"), .1f, .1f);
        });
        c.Line(cuff, _edge, 4.2f);
        c.Fill(cuff, new SKPoint(1096, 548), new SKPoint(1058, 580), Tone.Hex("FFA040"), Tone.Hex("D85A18"));
        c.Inside(cuff, () =>
        {
            foreach (var rib in new[] { "1084,547 1092,559", "1075,555 1083,568", "1066,562 1074,575", "1058,568 1065,581" })
                c.Stroke($"{rib}", 2.6f, Tone.Hex("A83A10"), .8f, .8f);
        });
    }

    static void Hand(SKCanvas c, SKPath hand)
    {
        c.Line(hand, _line, 4.2f);
        c.Fill(hand, _skin);
        c.Inside(hand, () =>
        {
            c.Stroke($"1060,590 1082,578 1104,560", 16, _shade);
            foreach (var (side, _, _) in _fingers) c.Stroke($"{side}", 5, _shade, .2f, .9f);
        });
        foreach (var (_, gap, nail) in _fingers)
        {
            c.Stroke($"{gap}", 2.8f, _line, .9f, .1f);
            c.Fill(nail, Tone.Hex("FFE4D4"));
        }
    }
}
