using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands under one umbrella, and holds out a second one to us.</summary>
sealed class UmbrellaStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(12, 2, -12);
    protected override Place Chest => Place.World.Turned(-12, 8, 10) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // shadows of arms and umbrellas would cut her coat to pieces
        clay.IsLight = true;
        var shaft = new Vector3(-.16f, .9f, -.34f).Unit();
        var grip = Eyes + new Vector3(20, -27, 13);
        body.Hold(1, grip, shaft, 1.3f, new(.7f, -1, -.1f));
        clay.UmbrellaStick(Place.Along(grip, shaft, Vector3.UnitZ), 48);

        var offered = Eyes + new Vector3(-22, -27, 25);
        var up = new Vector3(-.1f, 1, -.12f).Unit();
        // her hair hangs behind it
        clay.IsBefore = true;
        body.Hold(-1, offered, up, 1.3f, new(-.8f, -1, -.1f));
        clay.FurledUmbrella(Place.Along(offered, -up, Vector3.UnitZ));
        (clay.IsBefore, clay.IsLight) = (false, false);
        body.Stand();
    }
}
