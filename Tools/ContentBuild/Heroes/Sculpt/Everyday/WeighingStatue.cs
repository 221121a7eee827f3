/*
 * Stands the figure with both palms open, a sweet on one and a battery on the other. Palm sets an
 * arm and returns the place of that hand, from which the thing on it is then placed, so a changed
 * wrist takes its load along. Hips and chest lean opposite ways.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has a sweet on one hand and a battery on the other, and compares them.</summary>
sealed class WeighingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _sweet = Stuff.Of("FF5A4A", Finish.Leather), _paper = Stuff.Of("FFB04A", Finish.Leather), _green = Stuff.Of("2EB87A", Finish.Leather),
        _gold = Stuff.Of("FFC83A", Finish.Metal), _steel = Stuff.Of("C8CCE4", Finish.Metal), _white = Stuff.Of("FFFFFF");

    protected override Place Hips { get; } = Place.World.Turned(-10, 3, 4);
    protected override Place Chest => Place.World.Turned(8, 8, -5) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // This wrist is 6 lower than the other one, so the sweet seems to weigh more. The 9 to the
        // side leads from the wrist in over the hand; the battery has -9 for the same reason.
        Sweet(clay, Palm(body, -1, Eyes + new Vector3(-25, -36, 31)).To(9, 5, 2));
        Battery(clay, Palm(body, 1, Eyes + new Vector3(25, -30, 31)).To(-9, 2, 2));
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 12, -86, side * -4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }

    /// <summary>Open to above, with the fingers towards the other hand.</summary>
    static Place Palm(DressedBody body, int side, Vector3 wrist)
    {
        var palm = Place.World.Turned(0, 20) with { Origin = wrist };
        // The sign of side turns the fingers inwards: side -1 gives +1 along x, side 1 gives -1.
        body.Arm(side, wrist, new(side * .6f, -1, -.1f), palm.Way(-side, .1f, .3f), palm.Way(side * .1f, -1, 0)).Relax(14, 5);
        return palm;
    }

    static void Sweet(Sculpture clay, Place place)
    {
        clay.Ball(_sweet, place, 4.2f, 3.6f, 3.6f);
        // The ends of the paper start at 3.4, inside the sweet's half length of 4.2, so that no
        // gap shows between them.
        foreach (var side in new[] { -1, 1 })
            clay.Plate(_ => _paper, _paper, place, [(side * 3.4f, -.8f), (side * 8.4f, -3.6f), (side * 7.4f, 0), (side * 8.4f, 3.6f), (side * 3.4f, .8f)], .6f, .3f);
    }

    static void Battery(Sculpture clay, Place foot)
    {
        clay.Tube(at => at.X > .66f ? _gold : _green, foot.Front, [new(foot.At(0, 0, 0), 3.1f), new(foot.At(0, 12, 0), 3.1f)], null, 0, 40, 40);
        // Starts 1 below the top of the body at 12, so that they join, and stands out 1.4 above
        // it.
        clay.Tube(_steel, foot.Front, [new(foot.At(0, 11, 0), 1.2f), new(foot.At(0, 13.4f, 0), 1.2f)], null, 0, 12, 24);
        // 3.1 to the front is the radius of the body, which puts the sign on its surface.
        clay.Plate(_ => _white, _white, foot.To(0, 4, 3.1f), [(.8f, 3.4f), (-1.9f, -.5f), (-.2f, -.5f), (-.8f, -3.4f), (1.9f, .5f), (.2f, .5f)], .3f, .1f);
    }
}
