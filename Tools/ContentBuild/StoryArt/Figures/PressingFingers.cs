using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The outer fingers of the hand on the buttons are as whole as those between them. In pixels of their still.</summary>
static class PressingFingers
{
    static readonly SKColor _skin = Tone.Hex("D18490"), _shade = Tone.Hex("C34B60");

    static readonly Fingers _smallest = new(_skin, Tone.Hex("DC9CA8"), Tone.Hex("1C1034"), 4, new(0, 680), new(0, 692));

    public static void Draw(SKCanvas c)
    {
        _smallest.Draw(c,
            "310,678! 312,689 316,700 321,708 327,711 332,707 331,698 328,689 323,680!", "322,703 327,702 330,706 327,709 323,708", _skin, _shade);
        (_smallest with { Knuckle = new(368, 678), Middle = new(373, 683) }).Draw(c,
            "373,674! 379,680 385,687 387,693 382,697 375,694 369,690 363,684!", "378,688 382,687 385,691 382,694 378,692", _skin, _shade);
        foreach (var nail in new[] { "346,704 350,702 354,705 352,709 348,709", "365,701 369,699 373,702 371,706 367,706" }) c.Fill(nail, Tone.Hex("DC9CA8"));
    }
}
