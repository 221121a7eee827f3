/*
 * Poses a figure leaning an arm on a vending machine, with a wrench in the other hand. Pose places
 * the machine from the eyes, then one hand from the machine, and the wrench from the grip of the
 * other hand. Machine builds walls, cans and buttons, and Front paints the flat front, where X
 * runs from top to bottom and Y across, both from 0 to 1.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands beside a machine with a wrench, and first of all listens to it.</summary>
sealed class VendingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(14, 6);
    static readonly Stuff _red = Stuff.Of("E8404A", Finish.Leather), _white = Stuff.Of("FFF8F0", Finish.Leather), _dark = Stuff.Of("4A2A4A", Finish.Leather),
        _glass = Stuff.Of("D8F4FF", Finish.Leather, .45f), _steel = Stuff.Of("D8DEF2", Finish.Metal);
    static readonly Stuff[] _cans = [.. new[] { "3E8AE0", "FFC23A", "3FBF8A", "F0709A", "8A6AE0", "FF8A3A" }.Select(colour =>
        Stuff.Of(colour, Finish.Leather, .15f))];

    protected override Place Hips { get; } = _view.Turned(20, 8, 2);
    protected override Place Chest => _view.Turned(12, 14, 12) with { Origin = Hips.At(0, 29, 4) };
    public override float Away => 140;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var machine = _view.Turned(-42) with { Origin = Eyes + _view.Way(64, -30, -8) };
        clay.As(FigurePart.Ground, () => Machine(clay, machine));
        // Given in the machine's own directions, so the hand stays on it however the machine is
        // turned.
        body.Arm(1, machine.At(-25, 6, 8), _view.Way(.6f, -1, .3f), machine.Way(.25f, 1, 0), machine.Way(0, 0, 1)).Pose(9, (2, 5, 3), (2, 5, 3), (3, 6, 4),
            (4, 8, 5));
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 13, -86, side * -8), _view.Way(side * .2f, 0, 1), _view.Way(side * .3f, 0, 1));
        var grip = body.Shoulder(-1) + _view.Way(0, -14, 22);
        var shaft = _view.Way(-.25f, .9f, -.3f).Unit();
        body.Hold(-1, grip, shaft, 1.5f, _view.Way(-1, -.8f, 0));
        Wrench(clay, Place.Along(grip, shaft, _view.Way(.3f, 0, 1)));
    }

    /// <summary>Its place is the middle of its front.</summary>
    static void Machine(Sculpture clay, Place front)
    {
        clay.Sheet(Front, (u, v) => front.At((v - .5f) * 72, 74 - u * 150, 0), 0, null, 60, 60);
        // Only the front and the side at -36 are built. Turned far the other way, the machine
        // would show an open side.
        clay.Sheet(at => at.Z < 3 ? _white : _red, (u, v) => front.At(-36, 74 - u * 150, -50 + v * 50), 0, null, 20, 20);
        for (var shelf = 0; shelf < 3; shelf++)
            for (var can = 0; can < 5; can++)
            {
                var at = front.To(-24 + can * 12, 40 - shelf * 24, 1);
                // A shift of 4 among 6 colours gives each row another start, 0, 4 and 2, so no can
                // stands above one of its own colour.
                var stuff = _cans[(can + shelf * 4) % _cans.Length];
                clay.Tube(mark => mark.X is < .08f or > .92f ? _steel : mark.X is > .4f and < .6f ? _white : stuff, at.Front,
                    [new(at.At(0, -7, 0), 3.2f), new(at.At(0, -6, 0), 3.9f), new(at.At(0, 5, 0), 3.9f), new(at.At(0, 6.4f, 0), 3.1f)], null, 0, 24, 24);
                clay.Ball(can == 2 && shelf == 1 ? _red : _white, at.To(0, -10.4f, 0), 1.5f, .9f, 1);
            }
    }

    static Stuff Front(Vector3 at)
    {
        if (at.X < .1f) return at.X is > .03f and < .075f && at.Y is > .1f and < .9f ? _white : _red;
        // The window goes from 53 down to about -26 and 31 to either side, which holds all three
        // shelves of cans. A change of the shelves in Machine needs a look here too.
        if (at.X is > .14f and < .67f && at.Y is > .07f and < .93f) return at.X is < .15f or > .66f || at.Y is < .08f or > .92f ? _dark : _glass;
        return at.X is > .78f and < .9f && at.Y is > .16f and < .7f ? _dark : at.X is > .72f and < .75f && at.Y is > .74f and < .86f ? _steel : _red;
    }

    /// <summary>
    /// Handle and head share the grip's place: the handle ends at 20 and the head begins at 19, so
    /// they join. The two inner points at height 2 cut the gap between the jaws.
    /// </summary>
    static void Wrench(Sculpture clay, Place hold)
    {
        clay.Tube(_steel, hold.Front, [new(hold.At(0, -9, 0), 1.2f), new(hold.At(0, 8, 0), 1.5f), new(hold.At(0, 20, 0), 1.3f)], null, 0, 24, 20);
        clay.Plate(_ => _steel, _steel, hold.To(0, 24, 0), [(-2, -5), (2, -5), (5.6f, 0), (5, 6), (2.2f, 7.4f), (2, 2), (-2, 2), (-2.2f, 7.4f), (-5, 6),
            (-5.6f, 0)], 1, .5f);
    }
}
