using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Between hair and fingers one sees the ear for which the plug is meant. In pixels of its still.</summary>
static class EarWithPlug
{
    static readonly SKColor _line = Tone.Hex("8E2C38");

    public static void Draw(SKCanvas c)
    {
        using var ear = Curve.Closed("1086,380! 1088,350 1092,317! 1098,306 1110,301 1122,306 1128,321 1126,342 1121,360 1116,376 1106,384!");
        using var hand = Curve.Closed("1097,359! 1101,350 1110,350 1125,357 1140,372! 1140,420! 1060,420! 1078,392! "
            + "1079,382 1086,376 1096,377 1104,375 1113,376! 1106,367");
        c.Save();
        c.ClipPath(hand, SKClipOperation.Difference, true);
        c.Fill(ear, Tone.Hex("FFC6A0"), Tone.Hex("F8A888"));
        c.Inside(ear, () =>
        {
            c.Stroke($"1101,322 1112,313 1119,323 1116,340 1108,354 1100,374", 11, Tone.Hex("F08C78"), .5f, .3f);
            c.Stroke($"1099,324 1109,312 1119,319 1118,336 1112,350", 2.2f, _line, .4f, .1f);
            c.Stroke($"1092,346 1097,351 1095,360", 2.2f, _line, .4f, .1f);
        });
        // it grows out of the cheek, on whose upper end the hair throws its shade
        using var cheek = Curve.Closed("1088,319! 1100,319! 1104,350 1098,377! 1083,377! 1084,350!");
        c.Fill(cheek, new SKPoint(1086, 0), new SKPoint(1103, 0), Tone.Hex("FCCCA6"), Tone.Hex("FCCCA6").Fade(0));
        c.Trace($"1092,318! 1098,306 1110,301 1122,306 1128,321 1126,342 1121,360 1116,376", _line, 2.6f);
        c.Restore();
    }
}
