/*
 * Draws dark strokes between fingers and paler ones at their knuckles, for hands in two stills.
 * The public methods only supply colours and points, and the private Draw paints them. The points
 * are absolute pixels, so they fit only the hand they were set for.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that lie on something part only at their knuckles. In pixels of their stills.</summary>
static class LongFingers
{
    public static void OnOwnTelephone(SKCanvas c) => Draw(c, Tone.Hex("703040"), Tone.Hex("F0A090"),
        ["895,569 911,576 922,581 933,587", "888,591 903,598 915,603 926,609", "890,614 903,619 913,623 922,627"],
        ["932,571 938,573 942,578", "929,593 935,595 938,600", "924,613 930,615 933,620"]);

    public static void OnPillow(SKCanvas c) => Draw(c, Tone.Hex("6E2838"), Tone.Hex("F0A890"),
        ["960,616 977,620 988,623 998,627", "955,628 972,632 984,635 994,639", "962,642.5 975,644 985,646 993,649"],
        ["1000,611 1006,613 1009,618", "998,626 1004,628 1007,633", "995,640 1001,642 1003,646"]);

    static void Draw(SKCanvas c, SKColor line, SKColor shade, string[] gaps, string[] knuckles)
    {
        // The two lists are walked separately, so their lengths need not match, and an empty one
        // draws nothing.
        foreach (var gap in gaps) c.Stroke($"{gap}", 3, line, .3f, .05f);
        foreach (var knuckle in knuckles) c.Stroke($"{knuckle}", 3, shade, .5f, .1f);
    }
}
