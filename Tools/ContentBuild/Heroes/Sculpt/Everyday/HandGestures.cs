namespace Pelso.ContentBuild.Heroes;

/// <summary>What hands do again and again.</summary>
static class HandGestures
{
    /// <summary>At ease, round whatever lies in it: each finger is bent a little more than the one before.</summary>
    /// <param name="bend">of the forefinger's first joint, in degrees</param>
    public static void Relax(this StatueHand hand, float bend, float spread = 6) =>
        hand.Pose(spread, [.. new[] { 0f, 2, 4, 8 }.Select(more => (bend + more, 1.35f * bend + more, .75f * bend + more / 2))]);

    /// <summary>Fingers lie side by side round something broad.</summary>
    public static void Embrace(this StatueHand hand) => hand.Pose(2, (12, 22, 14), (14, 24, 14), (17, 26, 16), (22, 28, 18));

    /// <summary>With the forefinger alone.</summary>
    /// <param name="bend">of its first joint, in degrees</param>
    public static void Point(this StatueHand hand, float bend = 14) =>
        hand.Pose(6, (bend, 1.3f * bend, .9f * bend), (72, 88, 44), (80, 92, 46), (86, 94, 48));

    /// <summary>With two fingers, spread.</summary>
    public static void Peace(this StatueHand hand) => hand.Pose(13, (4, 6, 4), (4, 6, 4), (80, 104, 60), (86, 106, 62));
}
