using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bars the way over the road with a crossing flag, and asks with a finger for one more moment.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _yellow = Stuff.Of("FFD02E", glow: .25f) with { Kind = "flag", IsDull = true }, _ink = Stuff.Of("D8283E") with { Kind = "flag" },
        _wood = Stuff.Of("FFF6E8", Finish.Leather), _knob = Stuff.Of("E8384A", Finish.Leather);
    static readonly Inscription _stop = Inscription.Across(26, 13, 9.2f, "とまれ");

    protected override Place Hips { get; } = Place.World.Turned(24, -2, -10);
    protected override Place Chest => Place.World.Turned(10, 4, 6) with { Origin = Hips.At(0, 30, 1) };
    protected override float Hands => 1.1f;
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var staff = Place.World.Turned(6, -4, 5) with { Origin = Eyes + new Vector3(-21, -24, 25) };
        body.Hold(-1, staff.Origin, staff.Right, 1.2f, new(-1, -1, 0));
        clay.Tube(_wood, staff.Front, [new(staff.At(-7, 0, 0), 1.1f), new(staff.At(37, 0, 0), 1.1f)], null, 0, 40, 20);
        clay.Ball(_knob, staff.To(37, 0, 0), 1.9f, 1.9f, 1.9f);
        const float wide = 29, high = 17;
        clay.Sheet(at => _stop.Shows((at.Y - .5f) * wide, (.5f - at.X) * high) ? _ink : _yellow.Folded(Fold(at.X, at.Y)), (u, v) =>
            staff.At(6 + v * wide - u * u * 2, .8f - u * high - u * 1.2f * MathF.Sin(v * 9 + 1), 1.3f - u * 3 * Fold(u, v)), .3f, null, 120, 180);
        body.Arm(1, Eyes + new Vector3(19, -20, 12), new(.8f, -1, .1f), new(.1f, 1, .05f), new(.3f, .1f, -1)).Point();
        body.Stand();
    }

    /// <summary>The cloth hangs in folds that open downwards.</summary>
    static float Fold(float down, float along) => down * Vectors.Step(.35f, 1, MathF.Sin(along * 15 - down * 1.4f + .6f));
}
