/*
 * Poses a figure who holds an upright pencil out in one hand and has an open notebook on the other
 * arm. The base class supplies the figure; the overrides give it hips, chest, wind and viewing
 * distance. Pose measures each prop from a shoulder, then sets hand and prop from that one place,
 * so they keep together when the numbers change.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Measures something far off with a pencil at arm's length, and keeps a notebook open.</summary>
sealed class MeasuringStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, -6);
    static readonly Stuff _yellow = Stuff.Of("FFC531", Finish.Leather), _wood = Stuff.Of("FFE0B0"), _lead = Stuff.Of("2A2A4E"), _rubber = Stuff.Of("FF7A8A"),
        _cover = Stuff.Of("2E6AD8", Finish.Leather), _paper = Stuff.Of("FFFCF4"), _ink = Stuff.Of("8A8AC0");

    protected override Place Hips { get; } = _view.Turned(8, 0, 6);
    /// <summary>
    /// Only the origin hangs on Hips. The angles come from _view, so turning the hips shifts the
    /// chest but leaves its tilt alone.
    /// </summary>
    protected override Place Chest => _view.Turned(20, 4, -7) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-30, 14, -6);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var grip = body.Shoulder(1) + new Vector3(17, 6, 32);
        var up = new Vector3(.06f, 1, .04f).Unit();
        body.Hold(1, grip, up, .7f, new(.2f, -1, .2f));
        // The barrel takes 19 of the pencil's 22.5 units, about .84, and there yellow gives way to
        // wood as the taper begins. Its radius of .7 is also what Hold was given.
        clay.Tube(at => at.X < .07f ? _rubber : at.X < .84f ? _yellow : at.X < .95f ? _wood : _lead, Vector3.UnitZ,
            [new(grip - up * 8, .7f), new(grip + up * 11, .7f), new(grip + up * 14.5f, .06f)], null, 0, 60, 12);

        var book = Place.Along(body.Shoulder(-1) + new Vector3(15, -19, 27), new(.3f, .8f, -.5f), new(-.25f, .6f, .8f));
        body.Arm(-1, book.At(-4, -10, -4), new(-.6f, -1, .3f), book.Way(.35f, 1, -.05f), book.Way(-.1f, 0, -1)).Relax(8, 10);
        Notebook(clay, book);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 9, -88, side * -9), _view.Way(.7f, 0, 1), _view.Way(.9f, 0, .6f));
    }

    /// <summary>Open in the middle; one page has been written on.</summary>
    static void Notebook(Sculpture clay, Place place)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var half = place.Turned(side * -14);
            clay.Sheet(_ => _cover, (u, v) => half.At(side * v * 12.5f, (.5f - u) * 19, -.3f), .4f, null, 4, 4);
            // Ink is only on the half with side -1: X * 11 passes 2 to 7 inside the margins, which
            // makes six lines. The bulge is zero at spine and edge, and (1 - v) pushes its crest
            // towards the spine.
            clay.Sheet(at => side < 0 && at.X is > .16f and < .7f && at.Y is > .18f and < .84f && at.X * 11 % 1 < .3f ? _ink : _paper,
                (u, v) => half.At(side * v * 11.8f, (.5f - u) * 18, .4f + 1.2f * MathF.Sin(v * MathF.PI) * (1 - v)), .2f, null, 60, 20);
        }
    }
}
