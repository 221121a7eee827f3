using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the ball of a joystick one sees the top above the fist that has closed round it. In pixels of its still.</summary>
static class JoystickBall
{
    public static void Draw(SKCanvas c)
    {
        using var above = Curve.Closed("485,520! 556,520! 556,546! 549,549.5! 545,554 540,557.5 531,560 520,561 510,562.5 501,567.5 495,571! 485,575!");
        using var ball = Geo.Disc(522, 565, 27);
        c.Inside(above, () =>
        {
            c.Line(ball, Tone.Hex("1A1460"), 5);
            c.Fill(ball, new SKPoint(512, 540), new SKPoint(537, 575), Tone.Hex("6CB4FF"), Tone.Hex("2048F0"));
            c.Inside(ball, () => c.Fill("512,546! 521,541! 526,544! 517,550!", Tone.White.Fade(.9f)));
        });
        c.Trace($"495,571! 501,567.5 510,562 520,560.5 531,559.5 540,557 545,553.5 549,549!", Tone.Hex("5A2034"), 2.6f);
    }
}
