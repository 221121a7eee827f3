using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Between hair and fingers one sees the ear for which the plug is meant. In pixels of its still.</summary>
static class EarWithPlug
{
    static readonly SKColor _line = Tone.Hex("8E2C38");

    public static void Draw(SKCanvas c)
    {
        using var ear = Curve.Closed("1084,350! 1089,343 1096,342 1101,348! 1098,355 1100,364! 1110,375! 1100,375 1092,378 1084,377!");
        c.Fill(ear, Tone.Hex("FFC6A0"));
        c.Inside(ear, () =>
        {
            c.Stroke($"1088,356 1092,351 1095,357 1095,367 1090,373", 4, Tone.Hex("F08C78"), .4f, .3f);
            c.Trace($"1088,355 1092,350 1096,356", _line, 1.6f);
        });
        c.Trace($"1086,349! 1090,343 1096,342 1101,348!", _line, 2.4f);
    }
}
