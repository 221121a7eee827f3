using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Looks out from behind the curtain, with a hand on its border.</summary>
sealed class PeepingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _satin = Stuff.Of("D8203E", Finish.Silk), _gold = Stuff.Of("FFC83A", Finish.Silk);

    protected override Place Hips { get; } = Place.World.Turned(-16, 0, -6);
    protected override Place Chest => Place.World.Turned(-20, 8, -10) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var grip = Eyes + new Vector3(-10, -25, 15);
        clay.IsBefore = true;
        clay.Sheet(mark => mark.Y > .965f ? _gold : (mark.Y * 8 + .1f) % 1 < .12f ? _satin.Fold : _satin, (u, v) =>
        {
            // the hand has drawn it together
            var y = 90 - 200 * u;
            var near = MathF.Exp(-MathF.Pow((y + 25) / 34, 2));
            var aside = (1 - v) * 84;
            return new Vector3(grip.X - aside * (1 - .34f * near) + 4 * (1 - near), Eyes.Y + y,
                grip.Z - 1 + (4.4f - 1.6f * near) * MathF.Sin(v * 8 * MathF.Tau) * (1 - v * v * v * v));
        }, .5f, null, 60, 220);
        body.Arm(1, grip + new Vector3(12, -12, 3), new(1, -1, -.2f), new(-1, .16f, .1f), new(0, .25f, 1)).Relax(12, 7);
        clay.IsBefore = false;
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-6, -50, -6), -Vector3.UnitZ, -Vector3.UnitY, -Vector3.UnitX).Relax(20, 5);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 10, -86, 0), Vector3.UnitZ, new(side * .3f, 0, 1));
    }
}
