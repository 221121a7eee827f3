using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has torn a steamed bun, and holds out the larger half.</summary>
sealed class SharingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 14);

    protected override Place Hips { get; } = _view.Turned(-12, 2, 5);
    protected override Place Chest => _view.Turned(-20, 10, -6) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // their shadows would cut his shirt to pieces
        clay.IsLight = true;
        Give(1, Eyes + new Vector3(11, -26, 30), 7.8f);
        Give(-1, Eyes + new Vector3(-12.5f, -25, 25), 7.2f);
        clay.IsLight = false;
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + _view.Way(side * 10, -86, 0), _view.Front, _view.Front);

        void Give(int side, Vector3 at, float half)
        {
            var bun = _view.Turned(side * -20, 22, side * -6) with { Origin = at };
            clay.TornBun(bun, half);
            body.Arm(side, bun.At(side * (half * .7f + 3), -half * .6f - 3, -4), new(side, -1, -.3f), bun.Way(-side, .1f, .5f), bun.Way(0, -1, .1f)).Relax(20, 4);
        }
    }
}
