using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the ball of a joystick one sees the top above the fist that has closed round it. In pixels of its still.</summary>
static class JoystickBall
{
    public static void Draw(SKCanvas c)
    {
        using var above = Curve.Closed("485,520! 556,520! 556,546! 547,551 540,555 523,556.5 509,556.5 500,559 485,566!");
        using var ball = Geo.Disc(524, 559, 21);
        c.Inside(above, () =>
        {
            c.Line(ball, Tone.Hex("1A1460"), 5);
            c.Fill(ball, new SKPoint(512, 540), new SKPoint(537, 575), Tone.Hex("6CB4FF"), Tone.Hex("2048F0"));
            c.Inside(ball, () => c.Fill("512,546! 521,541! 526,544! 517,550!", Tone.White.Fade(.9f)));
        });
    }
}
