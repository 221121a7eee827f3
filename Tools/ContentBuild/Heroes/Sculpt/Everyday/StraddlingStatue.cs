using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits astride a chair, arms on its back. The other chair was ours, but a cat sleeps there.</summary>
sealed class StraddlingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(.84f),
        wear with { HasCalmSleeves = true, Jacket = wear.Jacket! with { Kind = JacketKind.Hood, Sleeves = SleeveKind.Long, Color = Tone.Hex("E4505A") } })
{
    const float Back = 50;

    static readonly Place _view = Place.World.Turned(20, 14);

    protected override Place Hips { get; } = _view.Turned(0, 6);
    protected override Place Chest => _view.Turned(4, 26, 3) with { Origin = Hips.At(0, 28, 5) };
    protected override Vector2 Shrug => new(3, 3);
    protected override bool IsSeated => true;
    protected override float Hands => 1.1f;
    public override float Away => 140;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var seat = _view with { Origin = Hips.Origin + _view.Way(0, -11, 4) };
        clay.As(FigurePart.Ground, () => clay.Planks(seat.To(0, -46, 0), 120));
        clay.Chair(seat, Back);
        clay.Chair((_view with { Origin = seat.At(66, 0, 6) }).Turned(150), Back);
        body.Leg(1, Hips.Origin + _view.Way(26, -50, 30), _view.Way(.9f, .5f, .8f), _view.Way(.5f, -.1f, 1));
        // the other one is stretched out
        body.Leg(-1, Hips.Origin + _view.Way(-62, -44, 22), _view.Way(-.4f, 1, .6f), _view.Way(-.8f, .1f, .6f));
        // the arms lie crossed on the back of the chair
        var rest = seat.To(0, Back + 5, 24);
        // on the other chair their shadows would be stains
        clay.IsLight = true;
        body.Arm(1, rest.At(27, 8, 21), _view.Way(-.1f, -1, -.1f), _view.Way(.8f, .6f, .3f), _view.Way(.5f, -.7f, -.5f)).Wave(5);
        body.Arm(-1, rest.At(5, 4, 9.5f), _view.Way(-1, -.3f, .2f), new(.75f, -.55f, .3f), new(.1f, .6f, 1)).Relax(24, 7);
        clay.IsLight = false;
    }
}
