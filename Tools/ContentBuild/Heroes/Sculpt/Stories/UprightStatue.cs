/*
 * Stands a figure upright with a briefcase held in front. Case, lock, handle and both hands are
 * all placed from one grip point, so moving that point moves everything together.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands as straight as a post, with a briefcase in both hands.</summary>
sealed class UprightStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    static readonly Stuff _leather = Stuff.Of("8A4A3A", Finish.Leather), _edge = Stuff.Of("5A2E34", Finish.Leather), _lock = Stuff.Of("FFC02A", Finish.Metal);

    protected override Place Hips => View;
    protected override Place Chest => View with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 180;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var grip = Hips.Origin + View.Way(0, -9, 20);
        clay.Plank(_leather, _edge, View with { Origin = grip + View.Way(0, -15, 0) }, 20, 12, 4);
        // It sits 4.4 to the front, just beyond the case's 4, or it would sink into the leather.
        clay.Plank(_lock, _lock, View with { Origin = grip + View.Way(0, -8, 4.4f) }, 2.4f, 1.8f, .6f);
        clay.Tube(_edge, View.Front, [new(grip + View.Way(-9, -4, 0), 1.2f), new(grip + View.Way(-7, 0, 0), 1.2f), new(grip + View.Way(7, 0, 0), 1.2f),
            new(grip + View.Way(9, -4, 0), 1.2f)], null, 0, 30, 16);
        // The hands are 4 to each side, on the level part of the handle between -7 and 7, and 1.2
        // repeats its radius.
        foreach (var side in new[] { -1, 1 }) body.Hold(side, grip + View.Way(side * 4, 0, 0), View.Right * -side, 1.2f, View.Way(side, 0, -.6f));
        body.Stand();
    }
}
