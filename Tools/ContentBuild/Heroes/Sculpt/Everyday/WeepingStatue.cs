/*
 * Seats the figure in a cinema chair with a box of popcorn between its hands. The chest stands on
 * the hips, the box is placed from the chest and the hands from the box, so a change of the hips
 * carries through to all of them. The chair and the feet are placed from the hips too, but along
 * the directions of _view.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits in the cinema with a box of popcorn, and cries already.</summary>
sealed class WeepingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-14, 12);
    static readonly Stuff _red = Stuff.Of("E2323F", Finish.Leather), _white = Stuff.Of("FFF8F0", Finish.Leather), _corn = Stuff.Of("FFF2C8"),
        _butter = Stuff.Of("FFD27A"), _seat = Stuff.Of("7A3AB0"), _back = Stuff.Of("4A2080");

    protected override Place Hips { get; } = _view.Turned(4, -4);
    /// <summary>
    /// Takes only its origin from Hips; its angles start from _view, so turning the hips does not
    /// twist the chest.
    /// </summary>
    protected override Place Chest => _view.Turned(12, 12, 8) with { Origin = Hips.At(0, 29, 3) };
    protected override bool IsSeated => true;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 9, -48, 40), _view.Way(side * .2f, .6f, 1), _view.Way(side * .2f, 0, 1));
        body.Lap();
        clay.As(FigurePart.Ground, () => clay.Tube(at => at.X < .9f ? _seat : _back, _view.Front,
            [.. new[] { (-30f, 32f), (10, 36), (40, 36), (52, 33), (60, 24), (63, 4) }
            .Select(at => new Ring(Hips.Origin + _view.Way(0, at.Item1, -20), at.Item2, 6, 6, 3))], null, 0, 60, 60));
        var box = _view.Turned(10, 8) with { Origin = Chest.At(1, 1, 28) };
        Popcorn(clay, box);
        // The hands are not level: side -1 holds at -9 and side 1 at -13.
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, box.At(side * 15, -11 - side * 2, -3), _view.Way(side, -.7f, -.1f), box.Way(side * -.5f, .25f, .8f), box.Way(side * .8f, .1f, .6f))
                .Relax(20, 5);
    }

    /// <param name="place">the middle of its box</param>
    static void Popcorn(Sculpture clay, Place place)
    {
        // Y times 12 passes through twelve rounds from 0 to 1, the first half of each red. The
        // last ring goes back down inside the rim, which gives the box an edge.
        clay.Tube(at => at.Y * 12 % 1 < .5f ? _red : _white, place.Front, [new(place.At(0, -14, 0), 7.6f, 7.6f, 7.6f, 4),
            new(place.At(0, 10, 0), 10.4f, 10.4f, 10.4f, 4),
            new(place.At(0, 9, 0), 9.6f, 9.6f, 9.6f, 4)], null, 0, 30, 80);
        // A fixed seed, so that the heap does not change from run to run.
        var dice = new Random(9);
        for (var i = 0; i < 46; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root spreads them evenly by area: i = 23 lies at 6.6 of 9.4, with half of the
            // disk inside it. The heap sinks from 13.5 in the middle to about 10.7 at the border,
            // before up to 1 is added by chance.
            var far = 9.4f * MathF.Sqrt(i / 46f);
            var at = place.To(cos * far, 13.5f - far * .3f + dice.NextSingle(), sin * far).Turned(i * 40, i * 25);
            clay.Ball(i % 4 == 0 ? _butter : _corn, at, 2.3f, 1.7f, 2.1f);
        }
    }
}
