using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Keeps a lit bulb in a bowl of both hands; we look down on it.</summary>
sealed class CradlingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 26);
    static readonly Stuff _glass = Stuff.Of("FFF2B8", Finish.Crystal, .95f), _wire = Stuff.Of("FF9A2E", Finish.Leather, .9f),
        _steel = Stuff.Of("C8CCE4", Finish.Metal);

    protected override Place Hips { get; } = _view.Turned(-10, 4, 4);
    protected override Place Chest => _view.Turned(8, 12, -5) with { Origin = Hips.At(0, 29, 3) };
    public override float Away => 105;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bowl = _view with { Origin = Eyes + _view.Way(1, -36, 20) };
        foreach (var side in new[] { -1, 1 })
        {
            body.Arm(side, bowl.At(side * 7, -5 - side, -9), _view.Way(side, -.9f, -.2f), bowl.Way(side * -.42f, .1f, 1), bowl.Way(side * .5f, -1, .1f))
                .Pose(5, (16, 26, 18), (18, 28, 20), (20, 30, 22), (24, 32, 24));
            body.Leg(side, Hips.Origin + _view.Way(side * 10, -84, 0), _view.Front, _view.Front);
        }
        Bulb(clay, bowl.To(0, 3, 0));
    }

    /// <summary>Its place is where glass and socket meet.</summary>
    static void Bulb(Sculpture clay, Place foot)
    {
        clay.Tube(at => at.X * 7 % 1 < .3f ? _steel.Fold : _steel, foot.Front, [new(foot.At(0, -5.4f, 0), .8f), new(foot.At(0, -4.4f, 0), 2.3f),
            new(foot.At(0, .4f, 0), 2.5f)], null, 0, 40, 32);
        clay.IsLight = true;
        clay.Tube(_glass, foot.Front, [new(foot.At(0, 0, 0), 2.3f), new(foot.At(0, 2.4f, 0), 2.8f), new(foot.At(0, 5.4f, 0), 4.6f), new(foot.At(0, 9, 0), 5.7f),
            new(foot.At(0, 12.4f, 0), 4.9f), new(foot.At(0, 14.4f, 0), 2.5f), new(foot.At(0, 15, 0), .2f)], null, 0, 60, 48);
        clay.Tube(_wire, foot.Front, [.. new[] { (-1.2f, 1f), (-2.8f, 9), (-1, 7), (0, 10), (1, 7), (2.8f, 9), (1.2f, 1) }
            .Select(at => new Ring(foot.At(at.Item1, 3 + at.Item2 * .7f, 5.6f), .3f))], null, 0, 60, 12);
        clay.IsLight = false;
    }
}
