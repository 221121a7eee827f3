using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has a small light in both hands, and shows it to us.</summary>
sealed class CradlingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _glass = new(Tone.Hex("FFC038"), Finish.Crystal, .75f), _thread = new(Tone.Hex("FFFFF4"), Finish.Crystal, 1),
        _brass = Stuff.Of("D8A24A", Finish.Metal);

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
        clay.Tube(at => at.X * 9 % 1 < .3f ? _brass.Fold : _brass, bulb.Front, [new(bulb.At(0, -7, 0), 1.4f), new(bulb.At(0, -5.6f, 0), 2.5f), new(bulb.At(0,
            -1, 0), 2.7f)], null, 0, 40, 32);
        clay.Tube(at => at.X is > .36f and < .56f && MathF.Abs((at.Y + .02f) % .5f - .25f) < .05f + .05f * MathF.Sin(at.X * 90) ? _thread : _glass, bulb.Front,
            [new(bulb.At(0, -1, 0), 2.6f), new(bulb.At(0, 2, 0), 3.4f), new(bulb.At(0, 6, 0), 6), new(bulb.At(0, 10, 0), 6.6f), new(bulb.At(0, 14, 0), 4.6f),
                new(bulb.At(0, 16, 0), .3f)], null, 0, 70, 60);
        clay.IsLight = false;
    }
}
