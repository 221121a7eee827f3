/*
 * Models a figure on a ship's deck with one hand on an anchor and the other raised to the head.
 * Build hangs trunk, limbs and clothing on a StatueBody made from two fixed frames, hips and
 * chest, so a change to either carries through the pose. Cloak, Deck and Anchor add their shapes
 * inside clay.As, which names the part they belong to. The clay also holds switches, IsBefore and
 * IsLight, that are set around a few calls and cleared again, so the place of a call between them
 * matters.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Gou swings his anchor on deck, a hand at his cap.</summary>
/// <param name="isRaised">its crown is high beside his head</param>
sealed class AnchorStatue(Suit suit, bool isRaised = false) : Statue
{
    static readonly Place _hips = Place.World.Turned(-10, 0, 8);
    /// <summary>
    /// It takes its origin from 31 up the hips' own axis, so it must stay below _hips: static
    /// fields are set in the order they are written.
    /// </summary>
    static readonly Place _chest = Place.World.Turned(-18, -4, -7) with { Origin = _hips.At(0, 31, 0) };

    /// <summary>
    /// The saluting arm aims from this point too, so moving the eyes moves that hand.
    /// </summary>
    public override Vector3 Eyes => _chest.At(0, 27, 1) + new Vector3(0, 9.5f, 8);

    const float Floor = -88;

    readonly Stuff _under = new(suit.Panel) { Kind = "under" };
    readonly Stuff _skin = Stuff.Of("C58A66", Finish.Skin), _cloth = new(suit.Cloth), _panel = new(suit.Panel), _colour = new(suit.Colour),
        _plate = new(suit.Colour, Finish.Leather), _gold = Stuff.Of("FFC23A", Finish.Metal), _glove = Stuff.Of("F2EEEA"),
        _gem = Stuff.Of("F0386A", Finish.Crystal), _iron = Stuff.Of("F0384A", Finish.Metal), _fluke = Stuff.Of("E8304A"),
        _wood = Stuff.Of("C08A5A"), _seam = Stuff.Of("6A3A3A"), _lining = Stuff.Of("E0602E");

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(23.5f, 19, 14.6f, 15.6f, 1.3f, 1.14f), _hips, _chest);
        body.Trunk(at =>
        {
            var side = MathF.Abs(at.Y - .25f);
            if (at.X < .24f) return _cloth;
            if (at.X > .88f) return _skin;
            // X climbs the trunk and Y runs around it, with the front at .25. Within the lapel's
            // width, or anywhere above .8, the panel shows, or _under where Y passes .287; the
            // next .008 is gold piping, and the rest is cloth.
            return at.X > .8f || side < StatueBody.Lapel(at.X) ? at.Y > .287f ? _under : _panel : side < StatueBody.Lapel(at.X) + .008f ? _gold : _cloth;
        });
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                clay.Ball(_gold, _chest.To(side * 5, 5 - i * 7f, 12.2f - i * .6f), 1.2f, 1.2f, .8f);
        Stuff Sleeve(Vector3 at) => at.X < .76f ? _cloth : at.X < .785f ? _gold : _plate;

        var shaft = (isRaised ? new Vector3(-.68f, -.9f, .14f) : new(.1f, 1, -.25f)).Unit();
        // The shaft points from crown to ring, so it is turned downwards when the anchor is
        // raised. Flipping it back keeps the hand's up direction upwards in both poses.
        var up = isRaised ? -shaft : shaft;
        var grip = body.Shoulder(1) + new Vector3(5, -16, 25);
        var pole = new Vector3(1, -.8f, .1f);
        // The order is grip, elbow, hand, arm: the hand needs the elbow to find its direction, and
        // the arm needs the hand's origin to end at. Both use the same pole, so that they bend
        // alike.
        var elbow = StatueBody.Bend(body.Shoulder(1), grip, StatueBody.UpperArm, StatueBody.Forearm + 5, pole);
        var hand = StatueHand.Round(grip, up, 2.6f, elbow, 1, 1.2f);
        body.Arm(1, hand.Origin, pole, Sleeve);
        // Grip, up, thickness and scale must match those given to Round above, or hand and wrist
        // part.
        new StatueHand(clay, _glove, hand, 1, 1.2f).Grip(grip, up, 2.6f);
        // The crown lies 47 from the grip along a shaft 51 long, so the hand holds it 4 short of
        // its end.
        clay.As(FigurePart.Weapon, () => Anchor(clay, Place.Along(grip - shaft * 47, shaft, new(.15f, 0, 1))));

        clay.IsBefore = true;
        var salute = body.Arm(-1, Eyes + new Vector3(-22, 1, 2), new(-.6f, -.7f, .5f), Sleeve);
        new StatueHand(clay, _glove, Place.Along(salute.Wrist, new(.75f, .65f, .1f), new(-.3f, .35f, .9f)), -1, 1.15f).Pose(0, (4, 6, 5));
        clay.IsBefore = false;

        // The stripe's .37 and .13 lie equally far from the front at .25, which puts it on the
        // outer side of either leg.
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, _hips.At(side * 27, Floor + 6, side * 10), new(side * .3f, 0, 1),
                at => at.X > .66f ? _plate : at.X > .645f ? _gold : MathF.Abs(at.Y - (side > 0 ? .37f : .13f)) < .035f ? _colour : _cloth);
        foreach (var side in new[] { -1, 1 })
        {
            // the plate of the raised arm lies flatter
            var joint = Place.Along(body.Shoulder(side) + _chest.Up * (side < 0 ? 1.5f : -.5f), _chest.Way(side * (side < 0 ? .2f : .55f), .9f, .1f),
                _chest.Front);
            clay.Shell(joint, StatueWear.Trimmed(_plate, _gold, 1.3f), 12.5f, 11, 11.5f, 58, 62);
            // fringes hang from its front and its outer side
            for (var i = -15; i <= (side > 0 ? 7 : -9); i++)
            {
                // From -7 upwards the fringes run along the outer side, with x fixed and z
                // falling. Below -7 they turn the corner and cross the front, with x going from
                // .81 at -8 to -.59 at -15. The saluting side stops at -9 and so has the front
                // ones alone.
                var (x, z) = i < -7 ? (1.01f + (i + 7) * .2f, 1.08f) : (1.01f, i * -.145f);
                // The radii 12.5, 11 and 11.5 repeat those of the shell above; change them
                // together, or the fringes leave its surface.
                var root = joint.At(side * MathF.Sin(x) * 12.5f * (.75f + .25f * MathF.Cos(z)), MathF.Cos(x) * MathF.Cos(z) * 11, MathF.Sin(z) * 11.5f);
                var down = (joint.Way(side * .3f, -1, .2f) - Vector3.UnitY).Unit();
                clay.Tube(_gold, _chest.Front, [new(root, .8f), new(root + down * 6, .95f), new(root + down * 7, .2f)], null, 0, 8, 10);
            }
        }
        clay.Belt(body, StatueWear.Trimmed(_panel, _gold, .5f), .865f, .075f, .8f);
        clay.Belt(body, StatueWear.Trimmed(_colour, _gold, .5f), .285f, .11f, 1, 0, 3);
        // It shares .285 with the belt before it, and has to move along with that.
        clay.Gem(_gem, _gold, body.Spot(.285f, .25f, 1.6f), 2.6f, 3.4f);
        clay.Skirt(body, StatueWear.Trimmed(_colour, _gold, .7f), .25f, .34f, .45f, v => 34 + 8 * v, 5, new(-9, 3, 4), 2, 1.6f);
        clay.As(FigurePart.Loose, () => Cloak(clay));
        clay.As(FigurePart.Ground, () => Deck(clay));
    }

    /// <summary>It hangs from both shoulders and blows aside.</summary>
    void Cloak(Sculpture clay) =>
        clay.Sheet(StatueWear.Trimmed(_colour, _gold, 1), (u, v) =>
        {
            var turn = (v - .5f) * 2.6f;
            var wave = MathF.Sin(v * 30) + .5f * MathF.Sin(v * 53 + 1);
            // The waves grow with u and the drift with its square, so the upper edge stays at the
            // shoulders. Halfway down a quarter of the drift applies, -14 to the side; at the hem
            // it is the full -56.
            return _chest.At(MathF.Sin(turn) * (18 + 22 * u), 15 - 100 * u, -9 - MathF.Cos(turn) * (5 + 14 * u) - wave * 2.6f * u) + new Vector3(-56, 24, -6)
                * u * u;
        }, .6f, _lining, 48, 110);

    /// <summary>Planks run towards the viewer, up to a rail.</summary>
    void Deck(Sculpture clay)
    {
        foreach (var (y, thick) in new[] { (70f, 3.4f), (38, 1.6f) })
            clay.Tube(y > 50 ? _wood : _gold, Vector3.UnitZ, [new(new(-160, Floor + y, -58), thick), new(new(0, Floor + y, -58), thick),
                new(new(160, Floor + y, -58), thick)], null, 0, 8, 16);
        // Eleven posts, each thickening to 2.8 at 38, where the lower rail crosses.
        for (var x = -150; x <= 150; x += 30)
            clay.Tube(_panel, Vector3.UnitZ, [new(new(x, Floor, -58), 2.6f), new(new(x, Floor + 20, -58), 1.6f), new(new(x, Floor + 38, -58), 2.8f),
                new(new(x, Floor + 70, -58), 1.8f)], null, 0, 24, 16);
        // This makes 26 planks, each nearly 14 wide. As && binds before ||, the cross joints, nine
        // to the length, fall on even planks alone.
        clay.Sheet(at => (at.Y * 26) % 1 < .045f || at.X * 9 % 1 < .006f && (int)(at.Y * 26) % 2 == 0 ? _seam : _wood,
            (u, v) => new((v - .5f) * 360, Floor, -110 + u * 230), 0, null, 40, 40);
    }

    /// <summary>Its crown is the origin, and its ring is above.</summary>
    void Anchor(Sculpture clay, Place foot)
    {
        const float high = 51, reach = 25;
        clay.Tube(_iron, foot.Front, [new(foot.At(0, 0, 0), 7, 7, 7, 1.7f), new(foot.At(0, 12, 0), 5, 5, 5, 1.7f),
            new(foot.At(0, 27, 0), 4, 4, 4, 1.7f), new(foot.At(0, high, 0), 3.2f, 3.2f, 3.2f, 1.7f)], null, 0, 40, 32);
        // its shadow on the trousers would be a riddle
        clay.IsLight = true;
        // With a radius of 6 and its centre 6 above the shaft, the ring just meets the shaft's
        // end.
        clay.Ring(_gold, foot.To(0, high + 6, 0), 6, 1.8f);
        clay.IsLight = false;
        clay.Tube(_iron, foot.Front, [.. Enumerable.Range(0, 17).Select(i =>
        {
            // The arms are an arc of radius reach that passes through the crown at turn 0. They
            // thin from 7.6 there to about 4 at the tips, near 23.7 and 17.1.
            var turn = (i / 16f * 2 - 1) * 1.25f;
            var thick = 1.8f + 5.8f * MathF.Cos(turn * .95f);
            return new Ring(foot.At(MathF.Sin(turn) * reach, reach - MathF.Cos(turn) * reach, 0), thick * .8f, thick, thick, 1.5f);
        })], null, 0, 80, 32);
        // The flukes sit at 23.75 and 17.5, close to those tips; these shares of reach do not
        // follow the arc's 1.25 by themselves.
        foreach (var side in new[] { -1, 1 })
            clay.Plate(_ => _fluke, _iron, Place.Along(foot.At(side * reach * .95f, reach * .7f, 0), foot.Way(side * .35f, 1, 0), foot.Front),
                [(-10, -6), (0, -2), (10, -6), (0, 18)], 3, 3);
    }
}
