using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Reaches up to a shelf with a bulb that does not work yet. A thin arm would be a stick up there.</summary>
sealed class ShelvingStatue(HeroLook look, Costume wear) : EverydayStatue(look with { Build = look.Build with { Arm = look.Build.Arm * 1.3f } }, wear)
{
    static readonly Place _view = Place.World.Turned(0, -10);

    protected override Place Hips { get; } = _view.Turned(16, 0, -10);
    protected override Place Chest => _view.Turned(6, -4, 8) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var (cap, up) = (body.Shoulder(1) + new Vector3(23, 36, 26), new Vector3(-.18f, 1, .1f).Unit());
        body.Hold(1, cap, up, 2, new(1, .2f, .1f));
        clay.Bulb(Place.Along(cap + up * 5, up, Vector3.UnitZ));
        body.Arm(-1, Hips.Origin + _view.Way(-21, 12, 3), _view.Way(-1, 0, -.4f), _view.Way(.9f, -.3f, .1f), _view.Way(-.3f, .4f, 1)).Fist();
        body.Stand();
    }
}
