using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Below a bent elbow no flower of the sleeve is seen: half of one would look like a stain there.</summary>
static class DarkFold
{
    public static void Draw(SKCanvas c)
    {
        using var fold = Curve.Closed("1172,552! 1184,563 1200,571 1218,576 1238,576 1250,568 1258,559! " +
            "1259,566 1252,578 1242,586! 1225,588 1192,587! 1182,575");
        c.Fill(fold, Tone.Hex("30238F"));
        c.Stroke($"1164,538 1172,552 1184,563 1200,571 1218,576 1238,576 1250,568 1259,557", 3, Tone.Hex("24102E"), .5f, .2f);
    }
}
