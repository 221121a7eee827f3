/*
 * Plays the clips of the small figures and looks at the result, partly in pixels and partly in the
 * places of nodes. The first test draws every clip that is not inverted at four moments and probes
 * the picture at elbows and knees. The others compare the weapon's length between two clips and
 * look through the names of the rig's parts.
 */
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using SkiaSharp;

namespace Pelso.Content.Tests.Heroes;

public sealed class SmallFigureTests
{
    const int Size = 800;

    [Theory]
    [InlineData(2, 9001)]
    [InlineData(1, 1)]
    public void No_elbow_or_knee_tears_in_any_motion(int hero, int costume)
    {
        var rig = SmallRigs.Of(new LookBook(Checkout.Find()), hero, costume);
        // 800 * 0.7 / 7.5 is about 74.7 pixels to a unit. With the origin at pixel (400, 720), a
        // joint at (1, -2) falls on pixel (474, 570).
        var scale = Size * .7f / 7.5f;
        var joints = new[] { "elbowL", "elbowR", "kneeL", "kneeR" }.Select(rig.FindNode).ToList();
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size));
        foreach (var clip in rig.Clips.Where(static clip => !clip.Name.EndsWith(Motions.Inverted, StringComparison.Ordinal)))
            foreach (var share in new[] { .05f, .3f, .55f, .8f })
            {
                using var player = new RigPlayer(rig) { Sways = false, Blinks = false };
                // Seek only sets the time. Advancing by nothing and solving come after it, and
                // only then are the drawing and the joints' places read.
                player.Play(0, clip.Name, false)!.Seek(clip.Length * share);
                player.Advance(0);
                player.Solve(0);
                surface.Canvas.Clear();
                // The surface serves all moments, so the picture is cleared and the shift and
                // scale are undone each time; otherwise they would add up.
                surface.Canvas.Save();
                surface.Canvas.Translate(Size * .5f, Size * .9f);
                surface.Canvas.Scale(scale);
                player.Draw(surface.Canvas);
                surface.Canvas.Restore();
                using var pixels = surface.PeekPixels();
                foreach (var joint in joints)
                {
                    var at = player.Place(joint) * scale;
                    var (x, y) = ((int)(Size * .5f + at.X), (int)(Size * .9f + at.Y));
                    // Walks the 3 by 3 pixels around the joint: i = 5 is one to the right in the
                    // middle row. Nearly full alpha is asked of each, so even a thin gap is found.
                    for (var i = 0; i < 9; i++)
                        Assert.True(pixels.GetPixelColor(x + i % 3 - 1, y + i / 3 - 1).Alpha > 250,
                            $"{rig.Nodes[joint].Name} in {clip.Name} at {share:P0}");
                }
            }
    }

    [Fact]
    public void A_weapon_that_comes_nearer_is_seen_larger()
    {
        var rig = SmallRigs.Of(new LookBook(Checkout.Find()), 2, 9001);
        Assert.InRange(Length("brink") / Length("01_Btlmtn_001_Idol"), 1.2f, 2);

        float Length(string clip)
        {
            using var player = MotionSheet.Play(rig, clip, 1);
            // The distance from grip to tip as solved, so a weapon enlarged by the clip measures
            // longer.
            var way = player.Place(rig.FindNode("tip")) - player.Place(rig.FindNode("weapon"));
            return way.Length();
        }
    }

    [Fact]
    public void Headphones_are_on_the_small_head_and_not_once_more_before_it() =>
        Assert.DoesNotContain(SmallRigs.Of(new LookBook(Checkout.Find()), 12, 1).Parts, static part => part.Name is "headset" or "cupL" or "cupR");
}
