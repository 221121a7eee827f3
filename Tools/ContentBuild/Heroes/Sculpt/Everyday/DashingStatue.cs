using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs across before the light changes.</summary>
sealed class DashingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _way = Place.World.Turned(40, 0, 4);

    protected override Place Hips { get; } = _way.Turned(-12, 10);
    protected override Place Chest => _way.Turned(-6, 16, -2) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector3 Wind => new(-16, 8, -8);
    public override float Away => 130;
    public override Place? StandsOn => Place.World with { Origin = Hips.Origin + new Vector3(0, -88, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + _way.Way(6, -8, 33), _way.Way(.6f, -1, -.3f), _way.Way(-.1f, .9f, .5f), _way.Way(.9f, .1f, .2f)).Fist();
        body.Arm(-1, body.Shoulder(-1) + _way.Way(-12, -27, -8), _way.Way(-.7f, .2f, -1), _way.Way(-.1f, -.4f, 1), _way.Way(-1, .1f, 0)).Fist();
        body.Leg(-1, Hips.Origin + _way.Way(-8, -56, 36), _way.Way(-.1f, .4f, 1), _way.Way(0, .25f, 1));
        body.Leg(1, Hips.Origin + _way.Way(10, -50, -54), _way.Way(.2f, -.6f, 1), _way.Way(.1f, -1, .1f));
    }
}
