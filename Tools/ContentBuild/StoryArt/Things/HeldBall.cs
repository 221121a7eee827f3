using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the ball of a joystick one sees the top above the fist that has closed round it. In pixels of its still.</summary>
static class HeldBall
{
    public static void Draw(SKCanvas c)
    {
        using var above = Curve.Closed("480,520! 543,520! 543,546! 536,548 528,554 518,556 505,555.5 497,555 480,560!");
        using var ball = Geo.Disc(517, 559, 21);
        c.Inside(above, () =>
        {
            c.Line(ball, Tone.Hex("1A1460"), 5);
            c.Fill(ball, new SKPoint(505, 540), new SKPoint(530, 575), Tone.Hex("6CB4FF"), Tone.Hex("2048F0"));
            c.Inside(ball, () => c.Fill(Curve.Closed("505,546! 514,541! 519,544! 510,550!"), Tone.White.Fade(.9f)));
        });
    }
}
