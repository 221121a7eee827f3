using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Sits on a barrier, seen from the ground, leans back on one hand and has a foot up before us. White sleeves would be lost before a bright place,
/// so the vest has some of its own, and the pouch of a hoodie would be crushed by the knee.
/// </summary>
sealed class LoungingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with
    {
        Jacket = wear.Short().Jacket! with { Kind = JacketKind.Stand, Sleeves = SleeveKind.Long, Details = JacketDetail.Ribbed },
        Top = wear.Top with { Kind = TopKind.Tee },
    })
{
    static readonly Place _view = Place.World.Turned(-8, -12);

    protected override Place Hips { get; } = _view.Turned(-22, 13, 20);
    protected override Place Chest => _view.Turned(26, 12, -20) with { Origin = Hips.At(0, 29, 7) };
    protected override Vector3 Wind => new(-14, 10, -16);
    protected override float Hands => 1.22f;
    public override float Away => 118;
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -100, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-14, 25, 33), _view.Way(-1, -.3f, 0), _view.Way(-.1f, 1, .1f), _view.Way(-1, .1f, -.2f)).Fist();
        body.Arm(1, Hips.Origin + _view.Way(38, 1, -6), _view.Way(1, .2f, -.8f), _view.Way(.8f, -.5f, .6f), _view.Way(.1f, 1, .7f)).Relax(12, 8);
        body.Leg(-1, Hips.Origin + _view.Way(-14, -7, 65), _view.Way(-.9f, .8f, .2f), _view.Way(-.4f, 1, .25f));
        body.Leg(1, Hips.Origin + _view.Way(24, -38.5f, 5), _view.Way(.25f, .5f, .75f), _view.Way(.35f, .15f, 1));
        clay.TiedShirt(body.Body, _view.Way(27, 12, -20));
    }
}
