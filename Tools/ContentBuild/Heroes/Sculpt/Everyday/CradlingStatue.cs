using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has a small light in both hands, and shows it to us.</summary>
sealed class CradlingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff[] _glass = [.. Stuff.Run("FFA828", "FFFBE0", Finish.Crystal).Select(static stuff => stuff with { Glow = .85f })];
    static readonly Stuff _brass = Stuff.Of("D8A24A", Finish.Metal);

    protected override Place Hips { get; } = Place.World.Turned(10, 8, 3);
    protected override Place Chest => Place.World.Turned(-6, 24, -5) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bulb = Place.World.Turned(0, 14, -8) with { Origin = Eyes + new Vector3(1, -38, 34) };
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, bulb.At(side * 9.5f, -8, -6), new(side, -1, -.1f), bulb.Way(side * -.45f, .34f, .75f), bulb.Way(side * .55f, -1, .1f))
                .Pose(5, (16, 22, 14), (18, 24, 14), (20, 26, 16), (24, 30, 18));
        clay.IsLight = true;
        clay.Tube(at => at.X * 9 % 1 < .3f ? _brass.Fold : _brass, bulb.Front, [new(bulb.At(0, -7, 0), 1.4f), new(bulb.At(0, -5.6f, 0), 2.5f),
            new(bulb.At(0, -1, 0), 2.7f)], null, 0, 40, 32);
        clay.Tube(at => Stuff.Of(_glass, 1 - MathF.Sqrt(MathF.Pow((at.Y - .25f) * 4.4f, 2) + MathF.Pow((at.X - .55f) * 2.1f, 2))), bulb.Front,
            [new(bulb.At(0, -1, 0), 2.6f), new(bulb.At(0, 2, 0), 3.4f), new(bulb.At(0, 6, 0), 6), new(bulb.At(0, 10, 0), 6.6f), new(bulb.At(0, 14, 0), 4.6f),
            new(bulb.At(0, 16, 0), .3f)], null, 0, 70, 60);
        clay.IsLight = false;
    }
}
