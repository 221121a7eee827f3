using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rides on a friend's back: looks over her shoulder, with both arms round her neck and a knee at either side.</summary>
sealed class CarriedStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(4, 10, -30);
    protected override Place Chest => Place.World.Turned(10, 20, -24) with { Origin = Hips.At(0, 28, 5) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(19, -29, 20), new(-.8f, -1, .2f), new(1, .05f, -.1f), new(-.1f, .4f, 1)).Relax(20, 2);
        clay.IsBefore = false;
        // this one comes round from behind
        var hand = body.Arm(1, Eyes + new Vector3(44, -21, 8), new(.3f, .6f, -1), new(.25f, -1, .5f), new(.3f, .4f, 1));
        clay.IsBefore = true;
        hand.Relax(14, 3);
        clay.IsBefore = false;
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Eyes + new Vector3(32 + side * 25, -98, 14), new(side * .9f, 1, 1), new(side * .4f, -.5f, 1));
    }
}
