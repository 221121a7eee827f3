using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The thumb of a hand that rings lies beside the finger on the bell. In pixels of its still.</summary>
static class RingingThumb
{
    public static void Draw(SKCanvas c)
    {
        const string outline = "850,506! 834,491 820,478 810,465 804,453 804,445 810,441 817,445 824,455 832,466!";
        using var thumb = Curve.Closed($"{outline} 839,478 846,491!");
        c.Trace($"{outline}", Tone.Hex("C8342C"), 4);
        c.Fill(thumb, Tone.Hex("FEE2A2"));
        c.Inside(thumb, () => c.Stroke($"804,450 812,466 828,483 850,506", 8, Tone.Hex("FEC468"), .4f, .4f));
        c.Fill("805,446 810,443 815,448 815,454 810,455", Tone.Hex("FFF0D2"));
    }
}
