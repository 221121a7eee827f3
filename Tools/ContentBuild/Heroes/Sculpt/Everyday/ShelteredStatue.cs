using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has laid an open umbrella over a shoulder, and holds out a hand for the drops that fall from it.</summary>
sealed class ShelteredStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-30, 2, 12);
    protected override Place Chest => Place.World.Turned(-24, 8, -13) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 104;

    /// <summary>It would curl up between her hand and the drop.</summary>
    public override bool Hides(string part) => part is "lock8";

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // shadows of arms and umbrella would cut her shirt to pieces
        clay.IsLight = true;
        var shaft = new Vector3(.07f, .8f, -.6f).Unit();
        var grip = body.Shoulder(1) + new Vector3(2, -9, 19);
        // her hair hangs behind both hands
        clay.IsBefore = true;
        body.Hold(1, grip, shaft, 1.3f, new(.4f, -1, -.3f));
        clay.UmbrellaStick(Place.Along(grip, shaft, Vector3.UnitZ), 72);
        var hand = body.Arm(-1, body.Shoulder(-1) + new Vector3(-3, -2, 38), new(-.8f, -1, .1f), new(-.85f, .3f, .42f), new(-.2f, -.85f, -.45f));
        hand.Pose(2, (8, 12, 8), (8, 12, 8), (10, 14, 8), (12, 16, 10));
        body.Cuff(-1);
        (clay.IsBefore, clay.IsLight) = (false, false);
        body.Stand();
    }
}
