using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans over the bar of a crossing that he holds with both hands, ready to race the train.</summary>
sealed class CrossingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    const float Thick = 3.4f;

    static readonly Place _view = Place.World.Turned(6, 12);
    static readonly Stuff _yellow = Stuff.Of("FFC531", Finish.Leather), _black = Stuff.Of("2B2750", Finish.Leather), _lamp = Stuff.Of("FF4A58", glow: .8f);

    protected override Place Hips { get; } = _view.Turned(14, 14, -5);
    protected override Place Chest => _view.Turned(-4, 22, 9) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 116;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bar = _view.Turned(0, 0, -7) with { Origin = Chest.Origin + _view.Way(0, -24, 28) };
        clay.Tube(at => at.X * 16 % 1 < .5f ? _yellow : _black, bar.Up, [new(bar.At(-110, 0, 0), Thick), new(bar.At(110, 0, 0), Thick)],
            null, 0, 260, 32);
        foreach (var x in new[] { -17, 40 }) clay.Ball(_lamp, bar.To(x, -6, 1), 2.6f, 3.2f, 2.6f);
        foreach (var side in new[] { -1, 1 }) body.Hold(side, bar.At(side * 24, 0, 0), bar.Right * -side, Thick, _view.Way(side, .3f, -.3f));
        body.Stand();
    }
}
