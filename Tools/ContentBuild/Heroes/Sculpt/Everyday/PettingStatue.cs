using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on a bench with a cat on the lap, strokes it, and holds out a drink to whoever comes at last.</summary>
sealed class PettingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(4, 12);
    static readonly Stuff _red = Stuff.Of("F0384E", Finish.Leather), _white = Stuff.Of("FFF8F4", Finish.Leather), _silver = Stuff.Of("D8DCF0", Finish.Metal);
    static readonly Inscription _tea = Inscription.Across(8, 3, 2.6f, "むぎ茶");

    protected override Place Hips { get; } = _view.Turned(8, -6, -5);
    protected override Place Chest => _view.Turned(-8, 20, 10) with { Origin = Hips.At(0, 29, 4) };
    protected override bool IsSeated => true;
    protected override float Hands => 1.1f;
    public override float Away => 105;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 11, -42, 42), _view.Way(side * .1f, 1, .6f), _view.Way(side * .2f, 0, 1));
        body.Lap();
        clay.IsBefore = true;
        var can = Place.Along(Eyes + new Vector3(13, -21, 38), new(.12f, 1, .22f), Vector3.UnitZ);
        body.Hold(1, can.Origin, can.Up, 3.3f, _view.Way(1, -1, -.2f));
        clay.Tube(Label, can.Front, [new(can.At(0, -4, 0), 2.6f), new(can.At(0, -3, 0), 3.3f), new(can.At(0, 11, 0), 3.3f), new(can.At(0, 12, 0), 2.8f)],
            null, 0, 240, 160);
        clay.Tube(_silver, can.Front, [new(can.At(0, 11.9f, 0), 2.9f), new(can.At(0, 12.5f, 0), 2.7f)], null, 0, 6, 40);
        clay.IsBefore = false;
        var stroking = body.Arm(-1, Eyes + _view.Way(-14, -39, 29), _view.Way(-1, -.6f, -.3f), _view.Way(.9f, -.25f, .35f), _view.Way(0, 1, .5f));
        clay.IsBefore = true;
        stroking.Relax(14, 6);
        body.Cuff(-1);
        clay.IsBefore = false;
    }

    static Stuff Label(Vector3 at)
    {
        var (x, y) = ((.27f - at.Y) * 20.7f, (at.X * 3 - 1) * 14 - 10);
        return MathF.Abs(x) > 4.4f || MathF.Abs(y) > 2.2f ? _red : _tea.Shows(x, y) ? _red : _white;
    }
}
