namespace Pelso.ContentBuild.Heroes;

/// <summary>Kneels beside us on one knee, ties the laces of the other foot, and looks up.</summary>
sealed class TyingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(44, 4);
    static readonly Stuff _lace = Stuff.Of("FFF8E8");

    protected override Place Hips { get; } = _view.Turned(0, 24, 0);
    protected override Place Chest => _view.Turned(-14, 48, 4) with { Origin = Hips.At(0, 27, 8) };
    public override float Away => 150;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var ankle = Hips.Origin + _view.Way(9, -26, 36);
        body.Leg(1, ankle, _view.Way(.3f, 1, .6f), _view.Way(.1f, 0, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-10, -26, -12), _view.Way(-.2f, -.3f, 1), _view.Way(0, -1, -.2f));
        var knot = ankle + _view.Way(-.5f, 1.2f, 9.4f);
        foreach (var side in new[] { -1, 1 })
        {
            body.Arm(side, knot + _view.Way(side * 11, 10, -4), _view.Way(side, .1f, -.4f), _view.Way(side * -.7f, -.6f, .4f),
                _view.Way(side * .3f, .7f, .6f)).Relax(30, 4);
            clay.Tube(_lace, _view.Up, [new(knot, .5f), new(knot + _view.Way(side * 4.4f, 3.4f, 1), .6f), new(knot + _view.Way(side * 7.4f, 1.6f, 1.8f), .6f),
                new(knot + _view.Way(side * 3.6f, -.4f, 1.8f), .55f), new(knot, .5f)], null, 0, 40, 10);
        }
    }
}
