using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The thumb lies over the first finger, and closes the hand round the microphone. In pixels of its still.</summary>
static class ClosedThumb
{
    static readonly SKColor _line = Tone.Hex("8A2A30"), _skin = Tone.Hex("FFDAB3"), _shade = Tone.Hex("FFA794");

    public static void Draw(SKCanvas c)
    {
        // seen from behind, its tip would stand off on the other side
        using var lamp = Curve.Closed("564,422! 558,446! 572,462! 592,470! 598,464! 591,444 582,430 572,420!");
        c.Fill(lamp, Tone.Hex("FCEACE"));
        c.Trace($"566,416! 563,428 559,444!", Tone.Hex("1C1848"), 2.4f);
        // where it begins, the lamp behind would colour the wrist
        using var wrist = Curve.Closed("572,462! 588,458! 596,473 605,485 614,494! 604,497 592,499! 576,486");
        c.Fill(wrist, _skin);
        c.Trace($"588,458! 596,473 605,485 614,494!", _line, 2.6f);
        const string outline = "594,472! 586,457 574,447 560,441 545,437 531,437 522,442 521,450 527,456 541,457 554,461 564,469 571,480!";
        using var thumb = Curve.Closed(outline);
        c.Trace($"{outline}", _line, 4.4f);
        c.Fill(thumb, _skin);
        c.Inside(thumb, () =>
        {
            c.Stroke($"523,454 541,456 556,461 570,476", 7, _shade, .5f, .4f);
            c.Stroke($"551,439 555,445 553,451", 1.8f, _shade, .4f, .1f);
        });
        using var nail = Curve.Closed("525,444 531,440 538,441 537,447 529,449");
        c.Fill(nail, Tone.Hex("FFEADC"));
        c.Line(nail, _shade, 1.2f);
    }
}
