using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans out to the left from behind a wall, with a hand on its edge.</summary>
sealed class PeekingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(6, 6, -14);
    protected override Place Chest => View.Turned(-8, 14, -16) with { Origin = Hips.At(0, 29, 3) };
    public override float Away => 160;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(19, -19, 12), View.Way(-.4f, -1, -.1f), new(.8f, .5f, .3f), new(-.2f, .3f, 1))
            .Pose(4, (14, 34, 26), (16, 36, 28), (18, 38, 28), (22, 40, 30));
        clay.IsBefore = false;
        body.Stand();
    }
}
