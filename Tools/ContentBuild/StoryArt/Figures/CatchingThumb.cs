using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The thumb lies before the sheet that is caught, and the fingers behind it. In pixels of its still.</summary>
static class CatchingThumb
{
    public static void Draw(SKCanvas c)
    {
        FormattableString outline = $"649,388! 651,377 647,368 640,362 632,357 626,357 624,361 627,366 634,370 640,374 645,379!";
        using var thumb = Curve.Closed(outline);
        c.Layer(SKBlendMode.Multiply, () => c.Move(-2, 4, () => c.Fill(thumb, Tone.Hex("C8B4E0"))), 2);
        c.Fill(thumb, new SKPoint(628, 358), new SKPoint(648, 386), Tone.Hex("FFE6D8"), Tone.Hex("F6BCAE"));
        c.Trace(outline, Tone.Hex("9A5068"), 1.8f);
        c.Trace($"627,359 631,361 632,365", Tone.Hex("D89098"), 1.2f);
    }
}
