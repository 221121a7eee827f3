using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waits before a barrier, and runs on the spot meanwhile. In the red light dark legs would be one.</summary>
sealed class WaitingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with { BottomColor = Tone.Hex("6E86D8") })
{
    static readonly Place _view = Place.World.Turned(0, 7);
    static readonly Stuff _yellow = Stuff.Of("FFC02A", Finish.Leather), _black = Stuff.Of("2E2A58", Finish.Leather),
        _lamp = Stuff.Of("F0283A", Finish.Leather, .4f);

    protected override Place Hips { get; } = _view.Turned(50, 10, -8);
    protected override Place Chest => _view.Turned(28, 24, 12) with { Origin = Hips.At(0, 29, 5) };
    protected override float Hands => 1.15f;
    public override float Away => 110;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bar = _view with { Origin = Hips.Origin + _view.Way(0, 2, -44) };
        clay.As(FigurePart.Ground, () =>
        {
            clay.Tube(at => (at.X * 17 + at.Y * .5f) % 1 < .5f ? _yellow : _black, _view.Front, [new(bar.At(-150, 0, 0), 3.4f), new(bar.At(150, 0, 0), 3.4f)],
                null, 0, 300, 40);
            foreach (var x in new[] { -78, 84 })
            {
                clay.Tube(_black, _view.Front, [new(bar.At(x, 3, 0), 2.4f), new(bar.At(x, 6, 0), 2.4f)], null, 0, 6, 20);
                clay.Ball(_lamp, bar.To(x, 9, 0), 4.4f, 4.8f, 4.4f);
            }
        });
        var way = _view.Turned(58);
        // like a runner's: bent at right angles, the fist before him at the height of his chin
        body.Arm(1, body.Shoulder(1) + way.Way(6, 4, 33), way.Way(.3f, -1, 0), way.Way(-.1f, 1, .2f), way.Way(1, .1f, .3f)).Fist();
        body.Arm(-1, body.Shoulder(-1) + way.Way(-9, -22, -14), way.Way(-.6f, .3f, -1), way.Way(.1f, -.7f, 1), way.Way(-1, .2f, 0)).Fist();
        body.Leg(-1, Hips.Origin + way.Way(-12, -14, 40), way.Way(-.2f, 1, .5f), way.Way(-.1f, -.15f, 1));
        body.Leg(1, Hips.Origin + way.Way(6, -78, -28), way.Way(.1f, .2f, 1), way.Way(.1f, -.7f, 1));
    }
}
