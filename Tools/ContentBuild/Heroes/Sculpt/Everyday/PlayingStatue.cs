using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Throws all his weight on the stick of a game that he must not lose, with one foot far out.</summary>
sealed class PlayingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(26, 18, 26);
    protected override Place Chest => Place.World.Turned(-8, 32, 16) with { Origin = Hips.At(0, 28, 9) };
    protected override Vector3 Wind => new(-16, 8, -14);
    protected override float Hands => 1.02f;
    public override float Away => 110;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Hold(1, Eyes + new Vector3(13, -55, 29), Vector3.UnitY, 2.4f, new(1, -.2f, -.2f));
        body.Arm(-1, Eyes + new Vector3(-4, -49, 28), new(-1, .1f, -.2f), new(.5f, -.6f, .7f), new(-.1f, 1, .5f)).Relax(16, 7);
        clay.IsBefore = false;
        body.Leg(-1, Hips.Origin + new Vector3(-46, -62, -6), new(-.4f, .4f, 1), new(-.7f, -.1f, 1));
        body.Leg(1, Hips.Origin + new Vector3(10, -76, 10), new(.3f, 0, 1), new(.2f, 0, 1));
    }
}
