using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bows a little towards us, and holds out a hand.</summary>
sealed class InvitingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-18, 4);

    protected override Place Hips { get; } = _view.Turned(-8, 6, 10);
    protected override Place Chest => _view.Turned(6, 12, -10) with { Origin = Hips.At(0, 30, 3) };
    protected override float Hands => 1.1f;
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // the shadow of this arm would cut her jacket to pieces
        clay.IsLight = true;
        body.Arm(1, Eyes + new Vector3(31, -34, 28), new(1, -.8f, 0), new(.62f, .1f, .8f), new(.1f, -1, .2f)).Relax(9, 8);
        clay.IsLight = false;
        body.Arm(-1, Hips.Origin + new Vector3(-21, 13, 10), new(-1, 0, -.4f), new(1, -.3f, .25f), new(-.2f, .5f, 1)).Fist();
        body.Stand();
    }
}
