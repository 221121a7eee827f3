using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>An arm that points far out draws the jacket tight between collar and shoulder, where the cloth would else dent, and in the armpit.</summary>
static class TightShoulder
{
    public static void Draw(SKCanvas c)
    {
        using var cloth = Curve.Closed("902,453! 922,460 950,464 988,460! 982,470 960,480 940,490! 922,476 906,463!");
        c.Fill(cloth, Tone.Hex("FFFDF8"));
        c.Trace($"908,458 926,464 950,467 984,463", Tone.Hex("FFDCB4"), 2);
        c.Trace($"901,452 922,459 950,463 972,461 990,459", Tone.Hex("74386A"), 2.8f);
        using var armpit = Curve.Closed("946,609! 955,597 965,588 982,590! 996,592! 982,596 968,600 957,608!");
        c.Fill(armpit, Tone.Hex("2A2450"));
    }
}
