using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cannot stand still: runs on the spot with high knees.</summary>
sealed class JoggingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(34, 0);

    protected override Place Hips { get; } = _view.Turned(-16, 2, 8);
    protected override Place Chest => _view.Turned(18, 10, -8) with { Origin = Hips.At(0, 29, 4) };
    protected override Vector3 Wind => new(-8, 10, -4);
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + _view.Way(4, -4, 34), _view.Way(.4f, -1, 0), _view.Way(.1f, 1, .4f), _view.Way(1, 0, .2f)).Fist();
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-16, -32, -2), _view.Way(-.7f, .3f, -1), _view.Way(.1f, -.4f, 1), _view.Way(-1, .2f, 0)).Fist();
        body.Leg(-1, Hips.Origin + _view.Way(6, -32, 24), _view.Way(.6f, 1, .8f), _view.Way(.3f, -.4f, 1));
        body.Leg(1, Hips.Origin + _view.Way(12, -84, -8), _view.Way(.2f, 0, 1), _view.Way(.2f, -.7f, .8f));
    }
}
