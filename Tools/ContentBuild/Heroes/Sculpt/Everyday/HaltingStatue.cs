using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waits for her light on the very edge of the kerb, on one foot, with both arms out for balance.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 8), _way = _view.Turned(38);
    static readonly Stuff _stone = Stuff.Of("D8D6F0", glow: .2f), _side = Stuff.Of("8A86C0", glow: .2f);

    protected override Place Hips { get; } = _view.Turned(38, 2, 16);
    protected override Place Chest => _view.Turned(30, 6, -14) with { Origin = Hips.At(0, 30, 2) };
    protected override float Hands => 1.12f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-18, 27, 30), _view.Way(-.6f, -1, -.2f), _view.Way(-.5f, .85f, .3f), _view.Way(.1f, -.2f, -1)).Wave(12);
        body.Arm(1, body.Shoulder(1) + _view.Way(43, -8, -12), _view.Way(.1f, -1, .2f), _view.Way(.85f, .1f, .2f), _view.Way(-.1f, 1, .3f)).Wave(12);
        var foot = Hips.Origin + _view.Way(-4, -80, -2);
        body.Leg(-1, foot, _way.Way(-.2f, 0, 1), _way.Way(0, -.1f, 1));
        body.Leg(1, Hips.Origin + _way.Way(10, -20, 38), _way.Way(.2f, 1, .8f), _way.Way(.1f, .3f, 1));
        clay.As(FigurePart.Ground, () =>
        {
            var top = _view.Turned(12) with { Origin = foot - _view.Up * 11.4f };
            for (var x = -3; x < 4; x++) clay.Plank(_stone, _side, new(top.At(x * 62, -8, 0), top.Right, -top.Front, top.Up), 30, 14, 8);
        });
    }
}
