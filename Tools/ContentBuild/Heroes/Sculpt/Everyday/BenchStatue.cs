using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits at the left end of a bench with a cat on her lap, and has put down a second drink for whoever may come.</summary>
sealed class BenchStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-20, 12);

    static readonly Stuff _red = Stuff.Of("F0484E", Finish.Leather), _band = Stuff.Of("FFF8E8", Finish.Leather), _tin = Stuff.Of("D4DCF0", Finish.Metal);

    protected override Place Hips { get; } = _view.Turned(8, -4, 3);
    protected override Place Chest => _view.Turned(22, 14, 12) with { Origin = Hips.At(1, 29, 3) };
    protected override bool IsSeated => true;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var seat = _view with { Origin = Hips.At(0, -10, 12) };
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, seat.At(side * 5 - (side < 0 ? 2 : 0), -38, 24 - side * 4), _view.Way(side * .12f, .5f, 1), _view.Way(side * .2f, -.15f, 1));
        body.Lap();
        var cat = _view with { Origin = Hips.Origin + _view.Way(3, 9.5f, 22) };
        clay.Cat(cat.Turned(-14), Tone.Hex("4A4488"));
        body.Arm(1, cat.At(15, 15, -4), _view.Way(1, -.8f, -.4f), cat.Way(-1, -.1f, .35f), cat.Way(-.1f, 1, .2f)).Relax(14);
        body.Arm(-1, cat.At(-17, 9, 3), _view.Way(-1, -.5f, -.1f), cat.Way(1, -.1f, .35f), cat.Way(-.2f, 1, .4f)).Relax(16);
        foreach (var x in new[] { 36, 58 }) Can(clay, seat.To(x, 0, -14));
        clay.As(FigurePart.Ground, () => clay.Bench(seat.To(24, 0, 1), 62));
    }

    static void Can(Sculpture clay, Place at) => clay.Tube(mark => mark.X is < .06f or > .94f ? _tin : mark.X is > .4f and < .62f ? _band : _red, at.Front,
        [new(at.At(0, 0, 0), 2.9f), new(at.At(0, .8f, 0), 3.4f), new(at.At(0, 11.4f, 0), 3.4f), new(at.At(0, 12.4f, 0), 2.8f)], null, 0, 50, 40);
}
