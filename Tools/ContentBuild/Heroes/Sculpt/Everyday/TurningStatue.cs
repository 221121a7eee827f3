using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Was on the way, and looks back over a shoulder at whoever calls. So near to us a whole sleeve would look blown up.</summary>
sealed class TurningStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(.8f), wear with { Jacket = wear.Jacket! with { Kind = JacketKind.Stand } })
{
    protected override Place Hips { get; } = Place.World.Turned(-50, 2, 12);
    protected override Place Chest => Place.World.Turned(-26, 6, -12) with { Origin = Hips.At(0, 30, 3) };
    protected override Vector2 Shrug => new(0, 4);
    protected override float Hands => .88f;
    public override Vector3 Eyes => base.Eyes + new Vector3(0, 2.4f, 0);
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // its shadow would be stains on her jacket
        clay.IsLight = true;
        body.Arm(1, body.Shoulder(1) + new Vector3(4.7f, 1, 32), new(.5f, -1, .1f), new(.15f, 1, .1f), new(.1f, .1f, -1)).Wave(11);
        clay.IsLight = false;
        body.Arm(-1, Hips.Origin + new Vector3(-18, 24.5f, 17.6f), new(-1, -.2f, -.5f), new(1, -.2f, .15f), new(-.1f, .3f, 1)).Embrace();
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 13, -84, side * 8), new(-1, 0, .2f), new(-1, 0, .2f));
    }
}
