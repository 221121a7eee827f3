using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm that waves throws its shade on the coat, which is of the same cloth. In pixels of its still.</summary>
static class RaisedSleeve
{
    public static void Draw(SKCanvas c)
    {
        using var shade = Curve.Closed("299,500! 307,473! 312,461 321,451 329,439! 342,434! 333,455 326,472! 335,484! 326,497! "
            + "320,530 311,572 299,603 286,625 276,632! 271,621! 282,600 290,575 297,530");
        c.Fill(shade, Tone.Hex("452F80"));
        using var sleeve = Curve.Closed("260,487! 278,496 299,500! 297,530 290,575 282,600 271,621 249,652! 249,510!");
        c.Layer(SKBlendMode.Screen, () => c.Fill(sleeve, new SKPoint(249, 560), new SKPoint(296, 570), Tone.Hex("0C0818"), Tone.Hex("4A3C70")));
        c.Trace($"299,500! 297,530 290,575 282,600 271,621!", Tone.Hex("241848"), 2.8f);
    }
}
