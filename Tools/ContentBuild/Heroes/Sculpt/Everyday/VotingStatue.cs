using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Squats among cats with one of them in his arm, and raises a hand because he is for fish.</summary>
sealed class VotingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look with { Build = look.Build with { Arm = look.Build.Arm * 1.15f } }, wear.Short())
{
    static readonly Place _view = Place.World.Turned(0, 14);

    protected override Place Hips { get; } = _view.Turned(8, 4, 4);
    protected override Place Chest => _view.Turned(-8, 20, -9) with { Origin = Hips.At(0, 29, 5) };
    protected override bool IsSeated => true;
    protected override float Hands => 1.1f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 17, -22, 20), _view.Way(side * .7f, .7f, 1), _view.Way(side * .4f, 0, 1));
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-10, 27, 20), _view.Way(-1, -.8f, 0), _view.Way(-.05f, 1, .1f), _view.Way(.2f, .1f, -1)).Relax(5, 4);
        var holding = body.Arm(1, Eyes + _view.Way(4, -36, 32), _view.Way(1, -.5f, 0), _view.Way(-1, .05f, .2f), _view.Way(0, .2f, 1));
        clay.IsBefore = true;
        holding.Relax(14, 5);
        body.Cuff(1);
        clay.IsBefore = false;
    }
}
