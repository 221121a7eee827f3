using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lifts one more thing to the shelf of those that do not work yet.</summary>
sealed class ShelvingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{

    protected override Place Hips { get; } = Place.World.Turned(-4, 0, 4);
    protected override Place Chest => Place.World.Turned(8, -4, -6) with { Origin = Hips.At(0, 31.5f, 2) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var socket = Place.World.Turned(0, 6, 14) with { Origin = Eyes + new Vector3(29, 14, 26) };
        body.Hold(1, socket.Origin, socket.Up, 2.4f, new(1, -.7f, 0));
        clay.Bulb(socket.To(0, 3.6f, 0));
        body.Arm(-1, Hips.At(-20, 9, 7), new(-1, .1f, -.3f), new(.8f, -.5f, .3f), new(-.4f, -.2f, 1)).Fist();
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 11, -86, side * 4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }
}
