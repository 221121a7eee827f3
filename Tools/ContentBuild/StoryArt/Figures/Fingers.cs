using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that lie on something, each with its own bend. They grow out of the back of their hand without a line.</summary>
/// <param name="Back">the colour of the hand's back</param>
/// <param name="Knuckle">where that begins to give way to the finger's own</param>
/// <param name="Middle">from where on a finger has all of its own</param>
sealed record Fingers(SKColor Back, SKColor Nail, SKColor Line, float Width, SKPoint Knuckle, SKPoint Middle)
{
    /// <param name="outline">from the knuckle round its tip and back</param>
    public void Draw(SKCanvas c, string outline, string nail, SKColor skin, SKColor shade)
    {
        using var finger = Curve.Closed(outline);
        using var tip = Curve.Closed(nail);
        c.Line(finger, Knuckle, Curve.Mix(Knuckle, Middle, .4f), Line.Fade(0), Line, Width);
        c.Fill(finger, Knuckle, Middle, Back, skin);
        using var below = finger.Op(finger.Moved(-1, -5), SKPathOp.Difference);
        c.Inside(finger, () => c.Fill(below, Knuckle, Middle, shade.Fade(0), shade));
        c.Fill(tip, Nail);
    }
}
