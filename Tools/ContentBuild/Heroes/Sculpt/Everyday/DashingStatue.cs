using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Flies along in long strides, his head full of something good to eat.</summary>
sealed class DashingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(52, -4);

    protected override Place Hips { get; } = _view.Turned(-10, 16, 4);
    protected override Place Chest => _view.Turned(14, 22, -6) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector3 Wind => new(-20, 8, -6);
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + _view.Way(2, -6, 34), _view.Way(.4f, -1, .1f), _view.Way(-.1f, .9f, .6f), _view.Way(.8f, .1f, .4f)).Fist();
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-14, -20, -28), _view.Way(-.6f, .5f, -1), _view.Way(.1f, -.9f, .5f), _view.Way(-1, .1f, 0)).Fist();
        body.Leg(-1, Hips.Origin + _view.Way(-7, -36, 52), _view.Way(-.1f, 1, .6f), _view.Way(0, .35f, 1));
        body.Leg(1, Hips.Origin + _view.Way(7, -36, -58), _view.Way(.1f, -.8f, .8f), _view.Way(0, -1, -.5f));
    }
}
