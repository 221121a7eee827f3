using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has both hands on the barrier of a crossing, and would rather run.</summary>
sealed class ImpatientStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _yellow = Stuff.Of("FFC531", Finish.Leather), _night = Stuff.Of("2B2750", Finish.Leather),
        _lamp = Stuff.Of("FF4A58", Finish.Crystal, .8f);

    protected override Place Hips { get; } = Place.World.Turned(14, -4, -4);
    protected override Place Chest => Place.World.Turned(22, 16, 5) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        const float radius = 2.7f;
        var bar = Place.Along(Chest.At(0, -21, 25), new(1, .14f, -.1f), Vector3.UnitZ);
        foreach (var side in new[] { -1, 1 })
        {
            body.Hold(side, bar.At(0, side * 21, 0), bar.Up * -side, radius, new(side, -.1f, -.5f));
            body.Leg(side, Hips.Origin + new Vector3(side * 11, -86, side * 4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
        }
        clay.Tube(at => (at.X * 17 + .1f * MathF.Sin(at.Y * MathF.Tau)) % 1 < .5f ? _yellow : _night, bar.Front,
            [new(bar.At(0, -120, 0), radius), new(bar.At(0, 120, 0), radius)], null, 0, 240, 24);
        clay.Ball(_lamp, bar.To(3.4f, 2, 1), 2.6f, 2.6f, 2.6f);
    }
}
