using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Bars the way over the road with a crossing flag, and asks with a finger for one more moment. A slimmer sleeve would not fold beside that hand.
/// </summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithArms(.94f), wear)
{
    const float Wide = 29, High = 17;

    static readonly Stuff _yellow = Stuff.Of("FFD02E", glow: .25f) with { Kind = "flag", IsDull = true },
        _wood = Stuff.Of("FFF6E8", Finish.Leather), _knob = Stuff.Of("E8384A", Finish.Leather);
    static readonly Stuff _hem = Stuff.Of("F8B81E", glow: .25f) with { Kind = "flag", IsDull = true }, _thread = Stuff.Of("FFF8D8") with { Kind = "flag" };
    static readonly Stuff[] _print = Inscription.Print(_yellow, "D8283E");
    static readonly Inscription _stop = Inscription.Across(26, 13, 9.2f, "とまれ");

    protected override Place Hips { get; } = Place.World.Turned(24, -2, -16);
    protected override Place Chest => Place.World.Turned(-20, 12, 14) with { Origin = Hips.At(0, 29, 4) };
    protected override float Hands => 1.1f;
    public override float Away => 106;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var staff = Place.World.Turned(8, -6, -3) with { Origin = Eyes + new Vector3(-19, -27.8f, 28) };
        body.Hold(-1, staff.Origin, staff.Right, 1.2f, new(-.8f, -1, .5f));
        clay.Tube(_wood, staff.Front, [new(staff.At(-7, 0, 0), 1.1f), new(staff.At(36, 0, 0), 1.1f)], null, 0, 40, 20);
        clay.Ball(_knob, staff.To(36, 0, 0), 1.9f, 1.9f, 1.9f);
        clay.Sheet(at => Cloth(at.X * High, at.Y * Wide).Folded(.5f * Fold(at.X, at.Y)), (u, v) =>
            staff.At(6 + v * Wide - u * u * 2, .8f - u * High - u * 1.2f * MathF.Sin(v * 9 + 1), 1.3f - u * 1.4f * Fold(u, v)), .3f, null, 120, 180);
        body.Arm(1, Eyes + new Vector3(21, -22, 20), new(.8f, -1, .1f), new(.1f, 1, .15f), new(.15f, .1f, -1)).Point();
        body.Stand();
    }

    /// <summary>One word, on cloth that is hemmed all round and sewn round the staff.</summary>
    static Stuff Cloth(float down, float along)
    {
        if (_stop.Covers(along - Wide / 2 - .9f * Fold(down / High, along / Wide), High / 2 - down) is > 0 and var ink) return Stuff.Of(_print, ink);
        var border = MathF.Min(High - down, MathF.Min(along, Wide - along));
        if (down < 1.7f) return down > 1.35f && (along + 9) % 1 < .65f ? _thread : _hem;
        return border > 1.2f ? _yellow : border > .9f && (down + along) % 1 < .65f ? _thread : _hem;
    }

    /// <summary>The cloth hangs in folds that open downwards.</summary>
    static float Fold(float down, float along) => (.3f + .7f * down) * Vectors.Step(.1f, 1, MathF.Sin(along * 15 - down * 1.4f + .6f));
}
