using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Below a bent elbow no flower of the sleeve is seen: half of one would look like a stain there.</summary>
static class DarkFold
{
    public static void Draw(SKCanvas c)
    {
        using var fold = Curve.Closed("1235,534! 1252,538 1265,538 1277,536 1287,531 1293,523 1297,514! " +
            "1301,516! 1300,527 1294,538 1285,546 1276,549 1256,551 1238,553!");
        c.Fill(fold, Tone.Hex("30238F"));
        c.Stroke($"1226,529 1240,536 1264,539 1280,535 1291,526 1299,510", 3, Tone.Hex("24102E"), .5f, .2f);
    }
}
