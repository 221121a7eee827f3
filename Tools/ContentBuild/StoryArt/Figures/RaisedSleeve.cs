using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm that waves throws its shade on the coat, which is of the same cloth. In pixels of its still.</summary>
static class RaisedSleeve
{
    public static void Draw(SKCanvas c)
    {
        using var shade = Curve.Closed("327,500! 335,473! 340,461 349,451 357,439! 370,434! 361,455 354,472! 363,484! 354,497! "
            + "348,530 339,572 327,603 314,625 304,632! 299,621! 310,600 318,575 325,530");
        c.Fill(shade, Tone.Hex("452F80"));
        using var sleeve = Curve.Closed("288,487! 306,496 327,500! 325,530 318,575 310,600 299,621 277,652! 277,510!");
        c.Layer(SKBlendMode.Screen, () => c.Fill(sleeve, new SKPoint(277, 560), new SKPoint(324, 570), Tone.Hex("0C0818"), Tone.Hex("4A3C70")));
        c.Trace($"327,500! 325,530 318,575 310,600 299,621!", Tone.Hex("241848"), 2.8f);
        // the other elbow is round in its cloth
        const string outline = "677.4,640! 678.2,649 676.4,658 671.4,665 664,667.6 653,665 644.4,660.6!";
        using var elbow = Curve.Closed($"{outline} 654,663.6 663,665! 668,658 673,651 676,643!");
        c.Fill(elbow, Tone.Hex("463A8C"));
        c.Trace($"{outline}", Tone.Hex("2A1C48"), 1.7f);
        // the hand with the microphone would shade only the end of the stripe on his lapel
        c.Fill("519.6,512.6! 524.6,515.8! 514.8,532! 510,528.6!", Tone.Hex("DAECD4"));
    }
}
