using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The shoulder of a raised arm goes on into it without a notch. In pixels of its still.</summary>
static class LiftedShoulder
{
    public static void Draw(SKCanvas c)
    {
        using var cloth = Curve.Closed("908,464! 936,466 966,464 998,457 1040,450! 1040,454! 1014,462 1000,472 990,483 980,493! 960,485 934,477 908,470!");
        c.Fill(cloth, new SKPoint(908, 0), new SKPoint(1040, 0), Tone.Hex("FAEDF6"), Tone.Hex("F4E4EE"));
        // the flower that the notch had cut
        c.Fill("946,490! 948,478 954,472 960,474 962,478! 967,473 973,475 976,481 977,494! 962,491", Tone.Hex("CF72DC"));
        c.Trace($"906,464! 936,466 966,464 998,457 1042,449.5!", Tone.Hex("5A2870"), 4.4f);
    }
}
