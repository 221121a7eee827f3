using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has both elbows on a table and both hands round a warm cup.</summary>
sealed class WarmingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-20, 14);
    static readonly Stuff _cup = Stuff.Of("4A8AE0", Finish.Leather), _rim = Stuff.Of("DCE8FF", Finish.Leather), _cocoa = Stuff.Of("8A4E34", Finish.Leather),
        _wood = Stuff.Of("A8643E"), _edge = Stuff.Of("6E3A34");

    protected override Place Hips { get; } = _view.Turned(0, 12, 0);
    protected override Place Chest => _view.Turned(14, 24, 7) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var table = _view with { Origin = body.Chest.At(0, -17, 13) };
        clay.As(FigurePart.Ground, () => clay.Table(table, _wood, _edge, 150, 100));
        var cup = _view.Turned(0, -10) with { Origin = table.At(5, 20, 23) };
        clay.Tube(at => at.X > .93f ? _rim : _cup, cup.Front, [new(cup.At(0, -8, 0), 4), new(cup.At(0, -7.4f, 0), 4.8f), new(cup.At(0, 0, 0), 5.4f),
            new(cup.At(0, 9, 0), 5.8f),
            new(cup.At(0, 9.5f, 0), 5.6f), new(cup.At(0, 8.4f, 0), 5)], null, 0, 50, 48);
        clay.Ball(_cocoa, cup.To(0, 8.3f, 0), 5.1f, .5f, 5.1f);
        foreach (var side in new[] { -1, 1 })
            body.Hold(side, cup.At(0, side * .8f - 2.4f, 0), cup.Way(side * .05f, 1, 0), 5.5f, _view.Way(side, -1, .2f));
    }
}
