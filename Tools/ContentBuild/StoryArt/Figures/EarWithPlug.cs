using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Between hair and fingers one sees the ear for which the plug is meant. In pixels of its still.</summary>
static class EarWithPlug
{
    static readonly SKColor _line = Tone.Hex("8E2C38");

    public static void Draw(SKCanvas c)
    {
        using var ear = Curve.Closed("1083,404! 1083,374 1086,354 1089,351! 1092,341! 1098,330 1110,325 1122,330 1128,345 1126,366 "
            + "1121,384 1116,400 1106,408!");
        using var hand = Curve.Closed("1097,359! 1101,350 1110,350 1125,357 1140,372! 1140,420! 1060,420! 1078,392! "
            + "1079,382 1086,376 1096,377 1104,375 1113,376! 1106,367");
        c.Save();
        c.ClipPath(hand, SKClipOperation.Difference, true);
        c.Fill(ear, Tone.Hex("FFC6A0"), Tone.Hex("F8A888"));
        c.Inside(ear, () =>
        {
            c.Stroke($"1101,346 1112,337 1119,347 1116,364 1108,378 1100,398", 11, Tone.Hex("F08C78"), .5f, .3f);
            c.Stroke($"1099,348 1109,336 1119,343 1118,360 1112,374", 2.2f, _line, .4f, .1f);
        });
        // it grows out of the cheek, on whose upper end the hair throws its shade
        using var cheek = Curve.Closed("1083,343! 1087.5,343! 1089,351! 1100,352! 1104,374 1098,401! 1083,401! 1082,374!");
        c.Fill(cheek, new SKPoint(1090, 0), new SKPoint(1103, 0), Tone.Hex("FCCCA6"), Tone.Hex("FCCCA6").Fade(0));
        c.Trace($"1089.4,351! 1092,342 1098,330 1110,325 1122,330 1128,345 1126,366 1121,384 1116,400", _line, 2.6f);
        c.Restore();
    }
}
