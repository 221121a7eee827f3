using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Scratches her cheek and looks away, with the other hand behind her back.</summary>
sealed class InnocentStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-14, 2, 13);
    protected override Place Chest => Place.World.Turned(-4, 6, -12) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var cheek = Eyes + new Vector3(4.2f, -8, 9.5f);
        clay.IsBefore = true;
        body.Arm(1, cheek + new Vector3(4.5f, -15, 3), new(.3f, -1, -.3f), new(-.3f, 1, 0), new(.5f, .1f, .8f)).Point();
        clay.IsBefore = false;
        body.Arm(-1, Hips.Origin + new Vector3(-4, 10, -15), new(-1, -.3f, -.6f), new(1, -.2f, 0), new(0, .1f, -1)).Relax(20, 5);
        body.Stand();
    }
}
