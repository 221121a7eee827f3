using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waits at a kerb with a hand on the strap of her bag, though nobody comes.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-6, 0, -7);
    protected override Place Chest => Place.World.Turned(2, 4, 6) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-8, 2, -6);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var strap = body.Body.On(.69f, .345f, 4.6f);
        body.Hold(-1, strap, body.Body.On(.74f, .38f, 4.4f) - strap, 1.1f, new(-.7f, -1, .1f));
        body.Arm(1, Hips.At(18, 10, 4), new(1, 0, -.7f), new(-.7f, -.5f, .5f), new(.5f, .2f, .8f)).Relax(26, 4);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 10, -87, 0), new(0, 0, 1), new(side * .2f, 0, 1));
    }
}
