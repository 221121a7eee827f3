/*
 * Seats a figure with one hand stroking over the lap and the other resting beside it; all targets
 * are taken in _view's frame, so the pose turns as a whole.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on a bench with a cat on the lap, and strokes its back.</summary>
sealed class PettingStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithArms(.84f), wear with { Top = wear.Top with { Print = PrintKind.Bands } })
{
    static readonly Place _view = Place.World.Turned(4, 12);

    protected override Place Hips { get; } = _view.Turned(12, -4, -10);
    protected override Place Chest => _view.Turned(-14, 16, 13) with { Origin = Hips.At(0, 29, 2) };
    protected override bool IsSeated => true;
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 11, -42, 42), _view.Way(side * .1f, 1, .6f), _view.Way(side * .2f, 0, 1));
        body.Lap();
        var hand = body.Arm(1, Eyes + _view.Way(10, -32, 32), _view.Way(1, -.6f, -.3f), _view.Way(-1, -.5f, .3f), _view.Way(.1f, 1, .45f));
        // The arm is already made, so the switch touches only the fingers and the cuff. It is
        // cleared before the second arm.
        clay.IsBefore = true;
        hand.Relax(20, 6);
        body.Cuff(1);
        clay.IsBefore = false;
        body.Arm(-1, Eyes + _view.Way(-16, -46, 23), _view.Way(-.4f, -.6f, -.7f), _view.Way(1, -.1f, .3f), _view.Way(0, .2f, 1)).Relax(16, 4);
    }
}
