using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has shown scissors to a smaller one's fist, ruffles the winner's hair, and looks away as if all that were chance.</summary>
sealed class InnocentStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    protected override Place Hips { get; } = Place.World.Turned(-10, 2, 16);
    protected override Place Chest => Place.World.Turned(18, 10, -17) with { Origin = Hips.At(0, 29, 3) };
    public override float Away => 108;

    /// <summary>The one in his hair.</summary>
    public override bool IsHand(Form form) => form.IsBefore && form.Points[0].X < Eyes.X;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(12, -39.5f, 24), new(.68f, -1, -.2f), new(-.08f, 1, .15f), new(.3f, 0, -1)).Peace();
        clay.IsBefore = false;
        var hand = body.Arm(-1, Eyes + new Vector3(-30, -19, 17), new(-.7f, .8f, -.6f), new(.7f, -.8f, .1f), new(-.1f, .4f, 1));
        clay.IsBefore = true;
        body.Cuff(-1);
        hand.Relax(20, 7);
        clay.IsBefore = false;
        body.Stand();
    }
}
