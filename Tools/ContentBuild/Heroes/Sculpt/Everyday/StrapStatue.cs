/*
 * Poses a standing passenger with one hand in a hanging ring and a lidded cup in the other. Each
 * hand has an anchor placed from Eyes, grip or cup, and what it holds is built from the same
 * anchor. Moving an anchor so takes hand and thing along.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Rides standing, with four fingers in the ring of a strap, and has hot coffee.</summary>
sealed class StrapStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithArms(.84f), wear)
{
    static readonly Stuff _ring = Stuff.Of("FFFCFF", Finish.Leather), _strap = Stuff.Of("F0E8FF"), _paper = Stuff.Of("FFFCF4", Finish.Leather),
        _sleeve = Stuff.Of("C8884E"), _lid = Stuff.Of("3E9A6A", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(-4, 0, 14);
    protected override Place Chest => Place.World.Turned(16, 6, -14) with { Origin = Hips.At(0, 29, 1) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var up = new Vector3(.26f, 1, 0).Unit();
        var grip = Eyes + new Vector3(23, 14, 18);
        body.Hold(1, grip, new(-1, .1f, -.1f), 1.3f, new(1, -.9f, .5f), -12);
        // The ring has radius 8 and its middle is 8 above the grip, so its lower edge runs through
        // the fist. The strap begins at 15.5, within the thickness of the upper edge at 16.
        clay.Hoop(_ring, Place.Along(grip + up * 8, up, Vector3.UnitZ), 8, 1.3f);
        clay.Tube(_strap, Vector3.UnitZ, [new(grip + up * 15.5f, 1.8f, .6f, .6f), new(grip + up * 80, 1.8f, .6f, .6f)], null, 0, 20, 16);
        var cup = Place.World.Turned(0, 12, -5) with { Origin = Eyes + new Vector3(-1.6f, -26, 36) };
        // the shadow of her hand would be a stain on the cup
        clay.IsLight = true;
        // The cup's radius is about 3.7 where it is held, on its way from 3.3 to 4.5, so 3.9
        // closes the hand just outside it.
        body.Hold(-1, cup.At(0, -2.5f, 0), cup.Up, 3.9f, new(-.6f, -1, -.3f), 30);
        clay.IsLight = false;
        clay.Tube(at => at.X is > .22f and < .6f ? _sleeve : _paper, cup.Front, [new(cup.At(0, -8, 0), 3.3f), new(cup.At(0, 9, 0), 4.5f)], null, 0, 40, 40);
        // The lid starts at 8.6, below the cup's rim at 9, and is wider, so it closes over it.
        clay.Tube(_lid, cup.Front, [new(cup.At(0, 8.6f, 0), 4.9f), new(cup.At(0, 10, 0), 4.9f), new(cup.At(0, 10.4f, 0), 4.2f), new(cup.At(0, 11.6f, 0), 4)],
            null, 0, 16, 40);
        body.Stand();
    }
}
