/*
 * Builds a seated figure with crossed legs, an opened clock in the lap, a screwdriver in one hand
 * and loose parts on the floor. The constructor alters the look and the clothes before the base
 * class gets them. Pose works from the hips outwards: legs, floor, clock, then the hands, whose
 * targets are points in the clock's own frame. Clock, Spring and Cog only make shapes, so moving
 * the clock's place takes both hands along.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits cross-legged on the floor of his workshop, has an alarm clock in his lap, and puts the screwdriver to its works.</summary>
sealed class MendingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(.86f).WithShoulders(.87f).WithLegs(1.15f),
        wear with { Top = wear.Top with { Sleeves = SleeveKind.Long }, BottomColor = Tone.Hex("6C8CD8") })
{
    static readonly Place _view = Place.World.Turned(-22, 20);
    static readonly Stuff _brass = Stuff.Of("FFB83A", Finish.Metal), _ink = Stuff.Of("2A3A5A"), _gold = Stuff.Of("FFD24A", Finish.Enamel),
        _copper = Stuff.Of("F0925A", Finish.Enamel),
        _red = Stuff.Of("E2424E", Finish.Enamel), _blue = Stuff.Of("3E8AD0", Finish.Enamel), _steel = Stuff.Of("D8DCF0", Finish.Metal),
        _spring = Stuff.Of("8EA6F0", Finish.Metal);

    protected override Place Hips { get; } = _view.Turned(2, -4);
    protected override Place Chest => _view.Turned(14, 20, -7) with { Origin = Hips.At(0, 29, 3) };
    protected override bool IsSeated => true;
    public override Vector3 Eyes => base.Eyes + new Vector3(0, 2, 0);
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // The factor -4 sends each foot across the middle: side -1 ends at x 4, z 23 and side 1 at
        // x -4, z 37, so one shin passes before the other.
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * -4, -5, 30 + side * 7), _view.Way(side, side < 0 ? .6f : .95f, .25f), _view.Way(side * -.7f, .1f, 1));
        var floor = _view with { Origin = Hips.Origin + _view.Way(0, -12, 0) };
        clay.As(FigurePart.Ground, () => clay.Planks(floor, 50));

        var clock = _view.Turned(6, -8, -6) with { Origin = Hips.Origin + _view.Way(-3, 25, 29) };
        Clock(clock, clay);
        body.Arm(-1, clock.At(-14.9f, 1.8f, -2), _view.Way(-.9f, -.7f, .3f), clock.Way(.35f, .3f, 1), clock.Way(-1, .1f, .4f))
            .Pose(3, (24, 58, 30), (26, 60, 30));
        // The tool is aimed from its tip backwards. The tip stays at 5.6, just before the foremost
        // wheels at 4.8, and the grip lies 19 units back on the line from the outer point, so a
        // new angle does not move the tip.
        var tip = clock.At(4, -2, 5.6f);
        var way = (tip - clock.At(26, 12, 17)).Unit();
        var grip = tip - way * 19;
        clay.Screwdriver(grip, way, _red);
        body.Hold(1, grip, way, 1.5f, _view.Way(.6f, -1, -.2f));

        // The switch holds for whatever is made until it is cleared, so it encloses the spring
        // alone.
        clay.IsLight = true;
        Spring(clay, Eyes + new Vector3(-8, -16.5f, 50), Eyes + new Vector3(-12, 2.5f, 74));
        clay.IsLight = false;

        foreach (var (x, z, turn, stuff) in new[] { (-46f, 38f, .5f, _blue), (44, 56, -.5f, _brass) })
            clay.Screwdriver(floor.At(x, 1.6f, z), _view.Way(1, 0, turn).Unit(), stuff);
        foreach (var (x, z) in new[] { (-34f, 56f), (-28, 61), (24, 64), (33, 70) })
            clay.Tube(_steel, _view.Front, [new(floor.At(x, 0, z), 1.5f), new(floor.At(x, .8f, z), 1.5f), new(floor.At(x, 1, z), .2f)], null, 0, 8, 16);
    }

    /// <summary>It has leapt out of the works, and comes at us.</summary>
    static void Spring(Sculpture clay, Vector3 from, Vector3 to)
    {
        const int turns = 7, fine = 14;
        // Up runs along the spring and UnitZ settles the roll, so At's y below is the distance
        // travelled from the start.
        var way = Place.Along(from, to - from, Vector3.UnitZ);
        // The + 1 adds the closing ring: 7 * 14 steps need 99 rings for t to reach 1.
        clay.Tube(_spring, way.Up, [.. Enumerable.Range(0, turns * fine + 1).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / fine);
            var t = i / (float)(turns * fine);
            // A coil of radius 2.8 climbs about 4.4 units a turn, as the call in Pose spans some
            // 30.9 units in 7 turns. The second sine bows the middle out by 3 and leaves the ends
            // in place.
            return new Ring(way.At(cos * 2.8f, t * Vector3.Distance(from, to), sin * 2.8f + 3 * MathF.Sin(t * MathF.PI)), .5f);
        })], null, 0, turns * 40, 14);
    }

    /// <summary>With two bells, seen from behind and open.</summary>
    static void Clock(Place at, Sculpture clay)
    {
        // The last ring steps back from 4 to 3, which turns the edge inwards and forms a lip round
        // the opening.
        clay.Tube(_brass, at.Up, [new(at.At(0, 0, -5), 8), new(at.At(0, 0, -4.4f), 10.4f), new(at.At(0, 0, 3.4f), 10.4f), new(at.At(0, 0, 4), 9.4f),
            new(at.At(0, 0, 3), 8.6f)], null, 0, 32, 64);
        clay.Plate(_ => _ink, _brass, at.To(0, 0, 3.5f), Cog(8.8f, 40), .2f, .1f, 0, false);
        clay.Hoop(_brass, at.To(0, 0, 4.2f), 9.6f, .9f);
        // Wheels that share a depth may only touch with their teeth. The two at 4.2 stand 8.49
        // apart: less than 4.8 + 4.3, yet more than 4.8 + .8 * 4.3 = 8.24. The other overlapping
        // pairs lie at different depths.
        foreach (var (x, y, z, radius, teeth, metal) in new[] { (-3.2f, 2.6f, 4.2f, 4.8f, 12, _gold), (4.2f, 3.6f, 4.8f, 3.3f, 9, _steel),
            (2.6f, -3.6f, 4.2f, 4.3f, 11, _copper), (-4.4f, -4.4f, 4.8f, 2.8f, 8, _steel) })
        {
            clay.Plate(_ => metal, metal, at.To(x, y, z), Cog(radius, teeth), .5f, .25f, 0, false);
            clay.Ball(_ink, at.To(x, y, z + .6f), radius * .3f, radius * .3f, .3f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(_red, at.To(side * 5.6f, 11, 0).Turned(0, 0, side * 28), 4, 2.8f, 4);
            clay.Tube(_brass, at.Front, [new(at.At(side * 5, -8, 0), 1), new(at.At(side * 7.4f, -13, 0), .9f)], null, 0, 8, 12);
        }
    }

    // Four points make a tooth, two at full radius and two at .8 of it. With 12 teeth that is 48
    // points, 7.5 degrees apart, the first at 3.75.
    static (float, float)[] Cog(float radius, int teeth) => [.. Enumerable.Range(0, teeth * 4).Select(i =>
    {
        var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / (teeth * 4));
        var far = i % 4 < 2 ? radius : radius * .8f;
        return (cos * far, sin * far);
    })];
}
