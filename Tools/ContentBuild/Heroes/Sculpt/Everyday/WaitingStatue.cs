using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands at a kerb with a rolled map on her shoulder, and waits for the light.</summary>
sealed class WaitingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-20, -12);
    static readonly Stuff _paper = Stuff.Of("FFF0D0"), _back = Stuff.Of("E0C48A"), _line = Stuff.Of("5AB08A"), _band = Stuff.Of("FF9A3C", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(-8, -2, 12);
    protected override Place Chest => _view.Turned(14, -2, -10) with { Origin = Hips.At(-1, 30, 0) };
    protected override Vector3 Wind => new(-8, 3, -4);
    public override float Away => 135;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var grip = body.Shoulder(1) + new Vector3(8, -12, 20);
        var way = new Vector3(-.05f, .66f, -.75f).Unit();
        body.Hold(1, grip, way, 2.8f, new(1, -.9f, -.1f));
        var roll = Place.Along(grip, way, new(1, .3f, .5f));
        clay.Tube(at => at.X is > .28f and < .33f or > .7f and < .75f ? _band : at.X is < .01f or > .985f ? _back
            : MathF.Abs(MathF.Sin(at.X * 21 + at.Y * 9)) < .07f ? _line : _paper, roll.Front, [new(roll.At(0, -16, 0), 3.1f), new(roll.At(0, 0, 0), 3.1f),
            new(roll.At(0, 62, 0), 3.3f)], null, 0, 120, 60);
        body.Arm(-1, Hips.At(-21, 11, 4), new(-1, .1f, -.5f), _view.Way(.7f, -.7f, .5f), _view.Way(-.6f, -.2f, .8f)).Pose(4, (16, 22, 10), (18, 24, 12),
            (20, 26, 12), (24, 28, 14));
        body.Leg(1, Hips.Origin + _view.Way(6, -88, -2), _view.Way(0, 0, 1), _view.Way(.2f, 0, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-20, -84, 12), _view.Way(-.3f, .1f, 1), _view.Way(-.5f, .1f, 1));
    }
}
