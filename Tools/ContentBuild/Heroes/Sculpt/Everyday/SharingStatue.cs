using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds out the larger half of a bun, and keeps the smaller one.</summary>
sealed class SharingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 14);

    protected override Place Hips { get; } = _view.Turned(-12, 2, 5);
    protected override Place Chest => _view.Turned(-20, 10, -6) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        Give(1, Eyes + new Vector3(12, -26, 34), 9.8f, -56);
        Give(-1, Eyes + new Vector3(-15.5f, -25, 22), 7.4f, 54);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + _view.Way(side * 10, -86, 0), _view.Front, _view.Front);

        void Give(int side, Vector3 at, float half, float yaw)
        {
            var bun = _view.Turned(yaw, 4, side * -6) with { Origin = at };
            clay.Bun(bun, half);
            body.Arm(side, at + _view.Way(side * (half * .95f + 2), -half * .5f, -3.6f), new(side, -.5f, -.2f), _view.Way(side * -.15f, .05f, 1),
                _view.Way(side, -.5f, .1f)).Pose(4, (30, 36, 20), (32, 38, 22), (34, 40, 22), (38, 42, 24));
        }
    }
}
