/*
 * Builds a figure that climbs towards the viewer, and the stairwell around it. Pose lays out the
 * stairs from the hips, sets the feet at two heights, and puts the lantern and its hand at one
 * shared point.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Comes up a staircase with a lantern held high.</summary>
sealed class LeadingUpStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    /// <summary>
    /// _tile has to come first: static fields are set in the order they are written, and _joint and
    /// _band read its Kind.
    /// </summary>
    static readonly Stuff _tile = Stuff.Of("8A80C8"), _joint = Stuff.Of("6A60AC") with { Kind = _tile.Kind },
        _band = Stuff.Of("F0B04A") with { Kind = _tile.Kind },
        _rail = Stuff.Of("D8D4F4", Finish.Metal), _above = Stuff.Of("7A70C0"),
        _tube = Stuff.Of("FFF6DC", glow: 1);

    protected override Place Hips => View.Turned(-8, 6, 6);
    protected override Place Chest => View.Turned(-18, 8, -8) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 150;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.As(FigurePart.Ground, () => Stairwell(clay, View with { Origin = Hips.Origin + View.Way(-60, -98, 22) }));
        // This foot is 18 higher and 36 further to the front than the other.
        body.Leg(1, Hips.Origin + View.Way(11, -68, 32), View.Way(.3f, .6f, 1), View.Way(.2f, 0, 1));
        body.Leg(-1, Hips.Origin + View.Way(-9, -86, -4), View.Way(-.1f, 0, 1), View.Way(-.2f, 0, 1));
        var grip = body.Shoulder(1) + View.Way(28, 18, 26);
        // The light covers the lantern and the hand that holds it, and goes off before the free
        // arm is made.
        clay.IsLight = true;
        clay.HandLantern(View with { Origin = grip });
        body.Hold(1, grip, View.Way(-1, 0, .3f), 1, View.Way(.8f, -1, 0));
        clay.IsLight = false;
        body.Arm(-1, body.Shoulder(-1) + View.Way(-24, -34, -6), View.Way(-1, 0, .2f), View.Way(-.7f, -.6f, -.1f), View.Way(-.3f, .5f, .8f)).Relax(10, 8);
    }

    /// <summary>With tiles on its walls, and rails to hold on to.</summary>
    static void Stairwell(Sculpture clay, Place edge)
    {
        const float half = 170, high = 250, far = -420, slope = 13 / 36f;
        clay.Stairs(edge);
        foreach (var side in new[] { -1, 1 })
        {
            // Joints are tested first, so they cut through the band too. Each of the nine courses
            // adds half a tile: course 3 is shifted by 1.5, which shows as .5. One wall runs v
            // backwards, since mirroring it alone would turn its surface round.
            clay.Sheet(at => at.X * 9 % 1 < .05f || (at.Y * 16 + MathF.Floor(at.X * 9) * .5f) % 1 < .04f ? _joint : at.X * 9 is > 3 and < 4 ? _band : _tile,
                (u, v) => Along(side * half, side < 0 ? v : 1 - v, u * high), 0, null, 60, 90);
            clay.Tube(_rail, edge.Up, [new(Along(side * (half - 9), 0, 84), 2.4f), new(Along(side * (half - 9), 1, 84), 2.4f)], null, 0, 60, 20);
        }
        foreach (var back in new[] { .3f, .55f, .78f })
            clay.Tube(_tube, edge.Up, [new(Along(-70, back, high - 8), 4), new(Along(70, back, high - 8), 4)], null, 0, 12, 16);
        clay.Sheet(_ => _above, (u, v) => Along((v - .5f) * 2 * half, 1 - u, high), 0, null, 20, 10);

        // Depth goes from 80 at back 0 to -420 at back 1, and height follows it: at .3 the depth
        // is -70, so the point sinks by about 25.
        Vector3 Along(float x, float back, float up) => edge.At(x, up + (far * back + 80 * (1 - back)) * slope, far * back + 80 * (1 - back));
    }
}
