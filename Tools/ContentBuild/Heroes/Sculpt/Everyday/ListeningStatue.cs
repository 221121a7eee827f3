using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Presses headphones to both ears.</summary>
sealed class ListeningStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(16, 6, -16);
    protected override Place Chest => Place.World.Turned(-16, 12, 10) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        foreach (var side in new[] { -1, 1 })
        {
            // the shadow of the arm beside the lamp would lie on the chest as a stripe
            clay.IsLight = side < 0;
            body.Arm(side, Eyes + new Vector3(side * 20, -12, 2), new(side < 0 ? -1.1f : .45f, -1, .9f), new(side * -.28f, 1, 0), new(side * .5f, .1f, .85f))
                .Relax(12, 1);
        }
        (clay.IsBefore, clay.IsLight) = (false, false);
        body.Stand();
    }
}
