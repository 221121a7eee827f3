using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds out a steamed bun, and has torn his own.</summary>
sealed class SharingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 14);

    protected override Place Hips { get; } = _view.Turned(-12, 2, 5);
    protected override Place Chest => _view.Turned(-20, 10, -6) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var (yours, mine) = (Eyes + new Vector3(12, -26, 31), Eyes + new Vector3(-15.5f, -25, 22));
        clay.Bun(_view.Turned(-20, 30, -6) with { Origin = yours }, 7.6f);
        clay.TornBun(_view.Turned(32, 12, 6) with { Origin = mine }, 7);
        Carry(1, yours + _view.Way(7.3f, -7.2f, -1));
        Carry(-1, mine + _view.Way(-6.9f, -7.2f, -9));
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + _view.Way(side * 10, -86, 0), _view.Front, _view.Front);

        void Carry(int side, Vector3 wrist) =>
            body.Arm(side, wrist, new(side, -1, -.3f), _view.Way(side * -.85f, .06f, .5f), _view.Way(side * .1f, -1, 0)).Relax(9, 3);
    }
}
