using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A bare forearm goes over into the hand without a notch.</summary>
static class BareWrists
{
    public static void AtCup(SKCanvas c)
    {
        c.Trace($"510.9,605.4! 511.3,607.4!", Tone.Hex("E8734E"), 2.6f);
        c.Trace($"807.6,584.6! 806.6,588.6!", Tone.Hex("FFD08B"), 2.8f);
    }

    public static void AtCat(SKCanvas c) => c.Trace($"630.8,606.6! 629.4,611.4!", Tone.Hex("F0AC88"), 2.8f);
}
