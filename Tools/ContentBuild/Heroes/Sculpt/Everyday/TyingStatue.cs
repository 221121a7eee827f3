namespace Pelso.ContentBuild.Heroes;

/// <summary>Has put a foot right before us, and ties its laces.</summary>
sealed class TyingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-16, 14);
    static readonly Stuff _lace = Stuff.Of("FFF8E8");

    protected override Place Hips { get; } = _view.Turned(-4, 20, 2);
    protected override Place Chest => _view.Turned(10, 44, -5) with { Origin = Hips.At(0, 28, 9) };
    public override float Away => 128;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var ankle = Hips.Origin + _view.Way(15, -27, 45);
        body.Leg(1, ankle, _view.Way(.5f, 1, .1f), _view.Way(.12f, 0, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-14, -32, -40), _view.Way(-.2f, -.6f, 1), _view.Way(0, -1, .3f));
        var knot = ankle + _view.Way(1, 4.1f, 9.6f);
        foreach (var side in new[] { -1, 1 })
        {
            body.Arm(side, knot + _view.Way(side * 12, 9, -5), _view.Way(side, .1f, -.2f), _view.Way(side * -.75f, -.6f, .4f), _view.Way(side * .3f, .7f, .6f))
                .Pose(4, (30, 36, 18), (36, 40, 20), (52, 56, 28), (60, 62, 30));
            clay.Tube(_lace, _view.Up, [new(knot, .5f), new(knot + _view.Way(side * 3.4f, 2.6f, 1), .55f), new(knot + _view.Way(side * 6, 1, 1.6f), .55f),
                new(knot + _view.Way(side * 3, -.4f, 1.4f), .5f), new(knot, .5f)], null, 0, 40, 10);
        }
    }
}
