using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The thumb of the hand with the microphone closes over its handle. In pixels of its still.</summary>
static class HoldingThumb
{
    public static void Draw(SKCanvas c)
    {
        const string outline = "584,468! 583,453 578.5,439 571,431 559,427 549,426 544,430 546,436 554,439 564,443 569,451!";
        using var thumb = Curve.Closed($"{outline} 574,462!");
        // it is no longer folded behind them
        c.Fill("559,449 566,452 577,462 580,469 573,475 566,468", Tone.Hex("FED4A6"));
        c.Trace($"{outline}", Tone.Hex("963838"), 3.6f);
        c.Fill(thumb, Tone.Hex("FFCFA6"));
        c.Inside(thumb, () => c.Stroke($"546,437 562,443 572,460", 6, Tone.Hex("F49A7C"), .4f, .3f));
        c.Fill("546,428 551,427.5 554,430 552,433.5 547,433", Tone.Hex("FFE4D4"));
    }
}
