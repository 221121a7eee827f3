using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Leaps towards us over a barrier, seen from the ground. White sleeves would be lost before a bright place, so the vest has some of its own,
/// and the pouch of a hoodie would be crushed by the knee.
/// </summary>
sealed class LeapingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with
    {
        Jacket = wear.Short().Jacket! with { Kind = JacketKind.Stand, Sleeves = SleeveKind.Long, Details = JacketDetail.Ribbed },
        Top = wear.Top with { Kind = TopKind.Tee },
    })
{
    static readonly Place _view = Place.World.Turned(-8, -12);

    protected override Place Hips { get; } = _view.Turned(-22, 13, 20);
    protected override Place Chest => _view.Turned(22, 24, -24) with { Origin = Hips.At(0, 29, 7) };
    protected override Vector3 Wind => new(-14, 10, -16);
    protected override float Hands => 1.22f;
    public override float Away => 112;
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -100, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-19, 36, 16), _view.Way(-1, -.3f, 0), _view.Way(-.3f, 1, .1f), _view.Way(-.6f, .1f, -.8f)).Fist();
        body.Arm(1, body.Shoulder(1) + _view.Way(20, -10, 16), _view.Way(1, -.6f, -.8f), _view.Way(-.3f, .8f, .8f), _view.Way(.8f, .3f, .3f)).Fist();
        body.Leg(-1, Hips.Origin + _view.Way(-25, -20, 37), _view.Way(-.3f, .7f, .8f), _view.Way(-.35f, -.25f, 1));
        body.Leg(1, Hips.Origin + _view.Way(43, -35, -20), _view.Way(1, .7f, .5f), _view.Way(.6f, -.3f, .7f));
        clay.TiedShirt(body.Body, _view.Way(12, -38, -12));
    }
}
