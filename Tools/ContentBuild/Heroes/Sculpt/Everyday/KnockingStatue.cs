/*
 * Poses a figure with one fist raised and a pocket watch hanging from the other hand. The costume
 * must have a jacket, since the constructor copies it with another kind. Pose places the watch
 * before the chest first and then brings the fingers to its ring, so moving the watch moves the
 * hand too.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Knocks at a door, with his watch hanging from the other hand. So near to us a whole sleeve would look blown up, and lapels would be torn where he bends.
/// </summary>
sealed class KnockingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(.9f), wear with { Jacket = wear.Jacket! with { Kind = JacketKind.Stand } })
{
    static readonly Stuff _gold = Stuff.Of("FFC23A", Finish.Enamel), _face = Stuff.Of("FFFCF2", glow: .5f), _ink = Stuff.Of("2A2458", Finish.Leather),
        _red = Stuff.Of("E8384A", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(26, 4, -16);
    protected override Place Chest => Place.World.Turned(34, 12, 17) with { Origin = Hips.At(0, 29, 4) };
    protected override float Hands => 1.14f;
    public override float Away => 100;

    /// <summary>He ducks his head.</summary>
    public override Vector3 Eyes => base.Eyes - Vector3.UnitY * 3;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(21, 12, 24), new(-.15f, -1, .45f), new(.5f, .85f, .1f), new(-.4f, .1f, -1)).Fist();
        var watch = Place.World.Turned(10, -10, -10) with { Origin = body.Chest.At(-5, 1, 28) };
        Watch(clay, watch);
        // The ring has its centre at 10.6 and a radius of 2.3, so 12.6 is at its top, where the
        // fingers take it.
        body.Pinch(-1, watch.At(0, 12.6f, .6f), new(-1, -1, 1), new(.5f, -.7f, .2f), new(-.8f, .1f, .5f));
        body.Stand();
    }

    static void Watch(Sculpture clay, Place at)
    {
        clay.Ball(_gold, at.To(0, 7.9f, 0), 1.2f, 1.1f, 1);
        clay.Hoop(_gold, at.To(0, 10.6f, 0), 2.3f, .5f);
        clay.Ball(_gold, at, 7.4f, 7.4f, 1.6f);
        clay.Ball(_face, at.To(0, 0, 1), 6.1f, 6.1f, .9f);
        for (var hour = 0; hour < 12; hour++)
        {
            // Turning comes first and the step of 4.9 outwards second, which sets the marks in a
            // circle; hour 3 is turned by 90 degrees. Every third mark is wider.
            var mark = at.To(0, 0, 1.7f).Turned(0, 0, hour * 30);
            clay.Ball(_ink, mark.To(0, 4.9f, 0), hour % 3 == 0 ? .5f : .3f, .6f, .2f);
        }
        // Each entry holds a turn in degrees, a length and a material. The hands lie at 2.1, in
        // front of the face, which reaches 1.9, and start at -.6 so that they extend past the
        // middle.
        foreach (var (turn, length, stuff) in new[] { (269f, 3f, _ink), (-1, 4.2f, _ink), (312, 4.6f, _red) })
        {
            var hand = at.To(0, 0, 2.1f).Turned(0, 0, turn);
            clay.Tube(stuff, at.Front, [new(hand.At(0, -.6f, 0), .34f), new(hand.At(0, length, 0), .24f)], null, 0, 6, 8);
        }
    }
}
