using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The sun above the quay would make a hand paler than the face it belongs to. In pixels of its still.</summary>
static class FeedingHand
{
    public static void Draw(SKCanvas c)
    {
        using var hand = Curve.Closed("622,497! 642,473 667,452 687,447 703,448 718,457 726,472 722,478! 743,457 753,454 754,467 748,478! 763,482 747,497 "
            + "737,505! 747,510 737,523 700,538 677,543 635,544!");
        c.Layer(SKBlendMode.Multiply, () => c.Fill(hand, new SKPoint(0, 450), new SKPoint(0, 545), Tone.Hex("FFEAD4"), Tone.Hex("FFD2B4")), 1);
    }
}
