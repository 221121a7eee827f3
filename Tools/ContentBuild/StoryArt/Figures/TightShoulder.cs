using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>An arm that points far out draws the jacket tight between collar and shoulder, where the cloth would else dent, and in the armpit.</summary>
static class TightShoulder
{
    public static void Draw(SKCanvas c)
    {
        using var cloth = Curve.Closed("872,453! 892,460 920,464 958,460! 952,470 930,480 910,490! 892,476 876,463!");
        c.Fill(cloth, Tone.Hex("FFFDF8"));
        c.Trace($"878,458 896,464 920,467 954,463", Tone.Hex("FFDCB4"), 2);
        c.Trace($"871,452 892,459 920,463 942,461 960,459", Tone.Hex("74386A"), 2.8f);
        using var armpit = Curve.Closed("916,609! 925,597 935,588 952,590! 966,592! 952,596 938,600 927,608!");
        c.Fill(armpit, Tone.Hex("2A2450"));
    }
}
