/*
 * Poses a figure on a ladder, lifting a box with one hand and holding on with the other. The box
 * is placed from the raised hand, the ladder from the hips. The holding hand and one foot then
 * take their places from the ladder, while the other leg is placed from the hips, out to the side
 * and back.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands on a ladder and stretches up to the highest board.</summary>
sealed class StretchingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(26, -20);
    static readonly Stuff _wood = Stuff.Of("E0A060"), _box = Stuff.Of("F0C88A"), _tape = Stuff.Of("FFF4DC"), _ink = Stuff.Of("6A4A5A");

    protected override Place Hips { get; } = _view.Turned(14, -4, 10);
    protected override Place Chest => _view.Turned(-6, -6, -12) with { Origin = Hips.At(0, 30, 0) };
    protected override Vector3 Wind => new(-8, 3, -4);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var top = body.Shoulder(1) + new Vector3(19, 45, 14);
        body.Arm(1, top, new(1, -.2f, -.3f), new(-.1f, .75f, .35f), new(.3f, -.7f, .5f)).Pose(10, (10, 14, 8), (10, 14, 8), (12, 16, 10), (14, 18, 12));
        Box(clay, _view.Turned(-30, -10, 6) with { Origin = top + new Vector3(-2, 18, 5) });

        var ladder = _view.Turned(-8) with { Origin = Hips.Origin + _view.Way(-35, 4, 8) };
        body.Hold(-1, ladder.At(13, 22, 0), ladder.Up, 1.8f, new(-1, -.5f, -.2f));
        foreach (var side in new[] { -1, 1 })
            clay.Tube(_wood, ladder.Front, [new(ladder.At(side * 13, 36, -1), 1.8f), new(ladder.At(side * 14, -40, 3), 1.9f),
                new(ladder.At(side * 17, -150, 9), 2)], null, 0, 20, 16);
        // Six rungs, from 24 down to -101 in steps of 25. The fifth lies at -76, and the foot on
        // the ladder is set at -69, just above it, so change the two together.
        for (var i = 0; i < 6; i++)
            clay.Tube(_wood, ladder.Front, [new(ladder.At(-14, 24 - i * 25, .4f + i), 1.5f), new(ladder.At(14, 24 - i * 25, .4f + i), 1.5f)], null, 0, 6, 14);
        body.Leg(-1, ladder.At(9, -69, 2), _view.Way(-.3f, .4f, 1), _view.Way(-.1f, 0, 1));
        body.Leg(1, Hips.Origin + _view.Way(24, -78, -22), _view.Way(.4f, 0, 1), _view.Way(.6f, -.8f, .4f));
    }

    static void Box(Sculpture clay, Place place)
    {
        // Each pair turns the same square to another side of the cube. The squares stand 9 from
        // the middle, half their width of 18, so their edges meet.
        foreach (var (yaw, pitch) in new[] { (0f, 0f), (90, 0), (-90, 0), (180, 0), (0, 90), (0, -90) })
        {
            var face = place.Turned(yaw, pitch);
            // Just the face that isn't turned carries the label, with four lines of ink between .3
            // and .7 of X. The other faces show a strip of tape along the middle.
            clay.Sheet(at => yaw == 0 && pitch == 0 && MathF.Abs(at.X - .5f) < .2f && MathF.Abs(at.Y - .5f) < .3f ? at.X * 11 % 1 < .3f
                && MathF.Abs(at.Y - .5f) < .22f ? _ink : _tape : MathF.Abs(at.Y - .5f) < .07f ? _tape : _box, (u, v) =>
                face.At((v - .5f) * 18, (.5f - u) * 18, 9), 0, null, 24, 24);
        }
    }
}
