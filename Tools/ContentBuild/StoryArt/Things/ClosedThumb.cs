using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The thumb closes the hand round the microphone. In pixels of its still.</summary>
static class ClosedThumb
{
    static readonly SKColor _line = Tone.Hex("8A2A30"), _skin = Tone.Hex("FFDAB3"), _shade = Tone.Hex("FFA794");

    public static void Draw(SKCanvas c)
    {
        using var thumb = Curve.Closed("592,470! 586,450 578,436 568,428 555,427 544,431 539,439 543,446 555,449 565,456 573,468!");
        c.Trace($"590,462! 586,450 578,436 568,428 555,427 544,431 539,439 543,446 555,449 565,456 573,468!", _line, 4.4f);
        c.Fill(thumb, _skin);
        c.Inside(thumb, () =>
        {
            c.Stroke($"541,444 555,446 567,453 576,468", 8, _shade, .5f, .4f);
            c.Stroke($"566,431 570,437 568,443", 1.8f, _shade, .4f, .1f);
        });
        using var nail = Curve.Closed("542,435 548,431 554,432 553,438 546,440");
        c.Fill(nail, Tone.Hex("FFEADC"));
        c.Line(nail, _shade, 1.2f);
    }
}
