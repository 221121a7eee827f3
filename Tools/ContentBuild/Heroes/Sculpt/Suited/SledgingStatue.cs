/*
 * Builds a figure lying face down on a pillow from a chain of frames: the course gives the ride,
 * the ride the hips, and the hips, with the ride, the chest. Build adds trunk, pillow, limbs, gown
 * and wool to one Sculpture. Limbs aim at points in the ride's frame, so a change of course
 * carries them along with pillow and trunk. The body hands back elbows, wrists, knees and ankles,
 * on which sleeves, hands and shoes are then set.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu sleeps through the ride: her pillow carries her down the sky towards us, and her heels are in the air.</summary>
sealed class SledgingStatue(Suit suit) : Statue
{
    const float Pillow = 37;

    /// <summary>
    /// Static fields are set in the order they stand, and each of these four reads those above it;
    /// moved up, one would read a default.
    /// </summary>
    static readonly Vector3 _course = new Vector3(-.4f, -.62f, .68f).Unit();

    /// <summary>The middle of the pillow, which runs to the front.</summary>
    static readonly Place _ride = Place.Along(default, Vector3.Cross(_course, Vector3.Cross(new(.12f, 1, 0), _course)), _course);

    static readonly Place _hips = Place.Along(_ride.At(0, 23, -38), _ride.Way(0, .06f, 1), _ride.Way(0, -1, 0));
    /// <summary>
    /// Tilted up from the ride by about 15 degrees (atan .26), and its front by as much, so that
    /// the two stay square.
    /// </summary>
    static readonly Place _chest = Place.Along(_hips.At(0, 27, 0), _ride.Way(0, .26f, 1), _ride.Way(0, -1, .26f));

    public override Vector3 Eyes => _chest.At(0, 25, 1) + new Vector3(0, 8, 8);
    public override float Tall => .9f;
    public override float Away => 110;

    readonly Stuff _ribbon = new(suit.Colour, Finish.Leather), _felt = Stuff.Of("F490C4"), _sole = Stuff.Of("FFE0EE"), _sock = Stuff.Of("FFF4FA"),
        _stripe = Stuff.Of("A884EA");

    public override void Build(Sculpture clay)
    {
        var shirt = new Nightshirt(clay);
        var body = new StatueBody(clay, new(13.4f, 12, 11, 13, .84f, .9f, 1), _hips, _chest);
        body.Trunk(at => at.X > .88f ? Nightshirt.Skin : Nightshirt.Silk(at.X, at.Y, 7, 6));
        clay.As(FigurePart.Weapon, () =>
        {
            shirt.Pillow(Place.Along(_ride.Origin, _ride.Front, _ride.Up), Pillow);
            shirt.Star(Place.Along(_ride.At(0, 15, 21), _ride.Front, _ride.Way(0, 1, .25f)), 10);
        });
        foreach (var side in new[] { -1, 1 })
        {
            var arm = body.Arm(side, _ride.At(side * 23, 18, 15), _ride.Way(side, .5f, -.3f),
                at => at.X > .8f ? Nightshirt.Skin : Nightshirt.Lining);
            new StatueHand(clay, Nightshirt.Skin, Place.Along(arm.Wrist, _ride.Way(side * -.45f, -.2f, 1), _ride.Up), side, 1, body.Group)
                .Pose(9, (14, 16, 12), (18, 20, 14), (18, 22, 14), (22, 24, 16));
            shirt.Sleeve(body.Shoulder(side), arm.Elbow, arm.Wrist);
            Leg(clay, body, shirt, side);
        }
        Gown(clay);
        shirt.Wool(_chest.To(0, 15, 0), 15, 11, 4.6f, 18);
    }

    /// <summary>It blows back over her thighs.</summary>
    void Gown(Sculpture clay)
    {
        Ring[] way = [new(_hips.At(0, 12, 0), 12.4f, 9.6f, 9.6f), new(_hips.At(0, 0, 0), 15, 11, 13), new(_hips.At(0, -16, -3), 19, 11, 15),
            new(_hips.At(0, -34, -6), 24, 12, 18)];
        // Nine pleats grow from nothing at the waist to 1.3 out or in at the hem: 2.6 * (1 - .5)
        // on a ridge, 2.6 * (0 - .5) between. The sine is 0 at both ends of v, so the seam closes.
        clay.As(FigurePart.Loose, () => clay.Sheet(at => at.X > .93f ? Nightshirt.Gold : Nightshirt.Silk(at.X, at.Y, 6, 16), (u, v) =>
            Sculpture.On(Sculpture.Between(way, u), Sculpture.Section(way, u, _hips.Front), 1 - v, 2.6f * u * (MathF.Abs(MathF.Sin(v * MathF.PI * 9)) - .5f)),
            .5f, _ribbon, 44, 120));
    }

    void Leg(Sculpture clay, StatueBody body, Nightshirt shirt, int side)
    {
        // The feet differ in height, 62 and 48, and in depth, -80 and -68, so that the legs don't
        // run parallel.
        var (knee, ankle) = body.Leg(side, _ride.At(side * 16 + 3, side > 0 ? 62 : 48, -74 - side * 6), _ride.Way(side * .3f, -.4f, -1),
            at => at.X * 16 % 1 < .5f ? _stripe : _sock, .3f);
        clay.Shoe(Place.Along(ankle, knee - ankle, _ride.Way(side * .25f, .5f, -1)), _ => _felt, _sole, 1, .95f);
        shirt.Wool(Place.Along(Vector3.Lerp(ankle, knee, .08f), knee - ankle, Vector3.UnitZ), 5, 5, 2.6f, 11);
    }
}
