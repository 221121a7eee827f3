using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has drawn up her legs on a bench, and hears nothing: the plug of the headphones swings in the air.</summary>
sealed class LoungingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-4, 14);
    static readonly Stuff _cord = Stuff.Of("FFFFFF", Finish.Leather), _plug = Stuff.Of("FFC84A", Finish.Metal), _green = Stuff.Of("1FB58F", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(-62, -8);
    protected override Place Chest => _view.Turned(-50, 14, -4) with { Origin = Hips.At(0, 29, 2) };
    protected override bool IsSeated => true;
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var seat = _view with { Origin = Hips.Origin + _view.Way(-12, -11, 16) };
        var knee = Vector3.Zero;
        foreach (var side in new[] { 1, -1 })
            knee = body.Leg(side, Hips.Origin + _view.Way(-46 + side * 4, -2, 10 + side * 7), _view.Way(-.2f, 1, .1f), _view.Way(-1, -.1f, .25f));
        body.Lap();
        clay.As(FigurePart.Ground, () => clay.Bench(seat, 120));

        // one hand lies on the headphones, the other one on a knee
        clay.IsBefore = true;
        var ear = Eyes + new Vector3(13.5f, -4, 1);
        body.Arm(1, ear + new Vector3(5, -13, 3), _view.Way(.1f, -1, .9f), new(-.1f, 1, -.05f), new(.7f, 0, .7f)).Relax(22, 7);
        clay.IsBefore = false;
        body.Arm(-1, knee + _view.Way(6, 9, 3), _view.Way(.2f, -.6f, 1), _view.Way(-1, -.25f, .1f), _view.Way(-.2f, 1, .3f)).Relax(24, 5);

        var end = seat.At(40, 2.4f, 0);
        clay.Tube(_cord, Vector3.UnitZ, [new(ear + new Vector3(0, -10, 2), .5f), new(seat.At(24, 12, 4), .5f), new(seat.At(16, 1, 0), .5f),
            new(seat.At(22, 1, -2), .5f), new(seat.At(34, 1, -6), .5f), new(end, .5f)], null, 0, 90, 10);
        var way = seat.Way(.2f, 0, 1).Unit();
        clay.Tube(_green, Vector3.UnitY, [new(end, .8f), new(end + way, 2.2f), new(end + way * 10, 2.3f), new(end + way * 10.6f, 1.4f)], null, 0, 20, 24);
        clay.Tube(_plug, Vector3.UnitY, [new(end + way * 10.2f, 1.3f), new(end + way * 17, 1.3f), new(end + way * 17.6f, .9f), new(end + way * 18.4f, 1.3f),
            new(end + way * 20.5f, .2f)], null, 0, 30, 20);
    }
}
