/*
 * Builds a man who holds a great wrench over his shoulder, in one pose for the card and another
 * for elsewhere. Build makes the body from the places of hips and chest, then lays clothes, arms,
 * bird and wheel on it, asking the body for spots on its surface. Small methods such as Trunk,
 * Sleeve and Guard choose the stuff for a point of a form: X and Y say where it is on the form,
 * and a small Z is its border. Arms finds one grip and one shaft, which both hands and the wrench
 * share.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Roku has wound up with the great wrench.</summary>
/// <param name="isOnCard">there both elbows stand out from his body, and the far arm is out of the shade</param>
sealed class WrenchStatue(Suit suit, bool isOnCard = false) : Statue
{
    static readonly Place _hips = Place.World.Turned(-28, 9, 11);
    /// <summary>
    /// Static fields are set in the order of the text, so this must stay below _hips, from which it
    /// takes its origin. The first turns, -28 and 26, wind the trunk by 54 between hips and chest.
    /// </summary>
    static readonly Place _chest = Place.World.Turned(26, 8, -13) with { Origin = _hips.At(0, 31, 3) };

    public override Vector3 Eyes => _chest.At(0, 27, 1) + new Vector3(-1, 10, 8);
    public override float Tall => .92f;
    public override float Away => 125;
    public override SKColor Contact => Tone.Hex("083A5A");

    /// <summary>His tail would look out between the jaws.</summary>
    public override bool Hides(string part) => isOnCard && (part == "tie" || part.StartsWith("back", StringComparison.Ordinal));

    /// <summary>
    /// Wrench reads this paint at the flat position of a point within the jaws, not at its u and v.
    /// </summary>
    readonly PaintedStuff _bronze = new(CastJaws.Size, CastJaws.Size, Finish.Cloth, .1f, CastJaws.Paint, 24);

    readonly Stuff[] _jade = Stuff.Run("0C6A50", "6CE2A6", Finish.Leather), _plumes = Stuff.Run("C8702A", "FFE890", Finish.Leather);

    readonly Stuff _scarf = Stuff.Of("E8452E", glow: .1f), _stripe = Stuff.On(Stuff.Of("FFF4D8"), "E8A860");

    /// <summary>
    /// The suit colours three of these: _under, _apron and _vest. Arm finds _cuff by reference, so
    /// a copy of it with equal values would not do.
    /// </summary>
    readonly Stuff _skin = Stuff.Of("EDB48E", Finish.Skin), _sleeve = Stuff.Of("FFF4D8"), _trousers = Stuff.Of("345484"),
        _under = new(suit.Panel), _apron = new(suit.Colour), _vest = new(suit.Boots, Finish.Leather), _seam = Stuff.Of("1E5E6A"),
        _gold = Stuff.Of("FFC850", Finish.Metal), _glove = Stuff.Of("FFC24A", Finish.Leather, .2f), _cuff = Stuff.Of("2F6E72", Finish.Leather),
        _far = Stuff.Of("3E9090", Finish.Leather, .4f),
        _steel = Stuff.Of("C8CCE8", Finish.Metal) with { Kind = "steel" },
        _mirrored = Stuff.Of("4A4890", Finish.Leather) with { Kind = "steel" }, _mark = Stuff.Of("FFD070"), _brass = Stuff.Of("E8A24E", Finish.Metal),
        _gem = Stuff.Of("2AE08A", Finish.Crystal), _belt = Stuff.Of("3A2A44", Finish.Leather) with { Kind = "belt" },
        _wrap = Stuff.Of("6A4A5E", Finish.Leather) with { Kind = "belt" }, _gilt = Stuff.Of("E8B050", Finish.Leather),
        _glint = Stuff.Of("FFFFFF", Finish.Leather, .8f) with { Kind = "steel" };

    public override void Build(Sculpture clay)
    {
        // The body comes first, since everything worn asks it for a Spot or hangs from a limb that
        // it returns.
        var body = new StatueBody(clay, new(18.8f, 14.8f, 10, 13.4f, .96f, .96f), _hips, _chest);
        body.Trunk(Trunk, true);
        for (var i = 0; i < 3; i++) clay.Ball(_gold, body.Spot(.46f - i * .055f, .25f, .3f), .9f, .9f, .6f);
        Arms(clay, body);
        foreach (var side in new[] { -1, 1 })
        {
            // Down the leg come trousers as far as .58, a gold ring to .6, and the boot's top from
            // there on.
            var leg = body.Leg(side, _hips.Origin + (side < 0 ? new Vector3(-17, -62, 30) : new(36, -76, -24)), new(side * .4f, .1f, 1),
                at => at.X > .6f ? _cuff : at.X > .58f ? _gold : _trousers, .8f);
            clay.Shoe(Place.Along(leg.Ankle, Vector3.UnitY, new(side * .5f, 0, 1)), _ => _cuff, _belt);
        }
        // straps hold the wheel on his back
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(StatueWear.Trimmed(_belt, _gold, .4f), (u, v) => body.On(.34f + u * .44f, .25f + side * (.07f + .03f * u) + (v - .5f) * .035f,
                1.9f), .5f, null, 40, 6);
        // It sits on the middle of one strap: at .56 along the trunk that strap has u = .5, and
        // .25 + .07 + .03 * .5 = .335 around.
        if (isOnCard) Buckle(clay, body.Spot(.56f, .335f, 2.4f).Turned(0, 0, 6), 2.8f, 2.4f);
        clay.Skirt(body, Apron, .285f, .07f, .43f, _ => 40, 6, new(24, 10, 10), 4, 1.8f, _seam);
        clay.Belt(body, StatueWear.Trimmed(_belt, _gold, .4f), .29f, .05f, .9f);
        clay.Gem(_gem, _gold, body.Spot(.29f, .25f, 2.4f), 2.6f, 3.4f);
        if (isOnCard) Neckerchief(clay, body);
        else clay.Belt(body, StatueWear.Trimmed(_cuff, _gold, .5f), .855f, .065f, .8f);
        // The bird is placed from the eyes and not from the chest, so a change of Eyes moves it
        // too.
        clay.As(FigurePart.Guest, () => ClockworkBird(clay, Place.World.Turned(52, 0, -8) with { Origin = Eyes + new Vector3(-4, 27, -2) }));
        if (!isOnCard) clay.AsPride(() => clay.As(FigurePart.Loose, () => Cog(clay, _chest.To(-13, -8, -24).Turned(14, 0, 6))));
    }

    Stuff Trunk(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        // The neckline is a V that opens above .5: at .7 it is .064 wide to each side of the
        // front, with gold from there to .074.
        var open = MathF.Max(0, at.X - .5f) * .32f;
        // Skin must be asked for first, as the next test is true for those points as well.
        if (at.X > .87f) return _skin;
        if (at.X > .74f || side < open) return _under;
        if (at.X < .25f) return _trousers;
        return side < open + .01f ? _gold : MathF.Abs(side - .13f) < .003f ? _belt : _vest;
    }

    /// <summary>
    /// From shoulder to hand. The glove is tested before the gold, which is thereby left with a
    /// ring from .91 to .93.
    /// </summary>
    Stuff Sleeve(Vector3 at) => at.X < .3f ? _sleeve : at.X > .93f ? _glove : at.X > .91f ? _gold : _cuff;

    /// <summary>Rolled round his neck, and knotted in front.</summary>
    void Neckerchief(Sculpture clay, StatueBody body)
    {
        clay.Belt(body, at => MathF.Abs(at.X - .5f - .3f * MathF.Sin(at.Y * 30)) < .05f ? _scarf.Crease : IsDotted(at.Y * 24, at.X * 3) ? _mark : _scarf,
            .835f, .1f, 2.6f, .012f, 2);
        var knot = body.Spot(.78f, .25f, 3.4f);
        foreach (var side in new[] { -1, 1 })
        {
            // Turned by 150 to either side, each end points down and 30 away from the straight
            // way.
            var end = knot.Turned(0, 0, side * 150);
            clay.Sheet(at => at.Z < .7f || IsDotted(at.Y * 4, at.X * 5) ? _mark : at.X < .5f && MathF.Abs(at.Y - .5f) < .1f - .2f * at.X ? _scarf.Fold : _scarf,
                (u, v) => end.At((v * 2 - 1) * (1.4f + 3.4f * u), (13 - 5 * MathF.Abs(v * 2 - 1)) * u, 1.8f * MathF.Sin(u * MathF.PI)), .3f, null, 32, 24);
        }
        // The ball covers the place where both ends begin.
        clay.Ball(_scarf, knot, 2.8f, 2.4f, 2);

        // One dot of radius .2 lies in each square, and odd rows are moved by half a square: 1
        // across is the middle of a dot at 1.5 down, but lies between two at .5 down.
        static bool IsDotted(float across, float down) =>
            new Vector2((across + (int)down % 2 * .5f) % 1 - .5f, down % 1 - .5f).Length() < .2f;
    }

    /// <summary>Both hands hold the wrench that lies on his shoulder.</summary>
    void Arms(Sculpture clay, StatueBody body)
    {
        var shaft = new Vector3(isOnCard ? .28f : .23f, .86f, .42f).Unit();
        // This is where the hand of side 1 holds. The other hand is 22 further down the shaft, as
        // -11 - 11 = -22, and the wrench has its origin here, so all three move together.
        var grip = body.Shoulder(1) + (isOnCard ? new Vector3(-7.8f, -10, 41) : new(-5.7f, -11, 41));
        foreach (var side in new[] { 1, -1 }) Arm(clay, body, side, grip + shaft * (side * 11 - 11), shaft);
        // leather guards the shoulder on which he carries it
        var joint = Place.Along(body.Shoulder(-1), _chest.Way(isOnCard ? -.45f : -.75f, .85f, .2f), _chest.Front).To(isOnCard ? 1.5f : 0, 0, 0);
        // Two plates overlap: the one with i = 1 lies 2.6 aside and 3.4 lower than the other.
        for (var i = 1; i >= 0; i--)
            clay.Shell(joint.To(-i * 2.6f, -i * 3.4f, 0), Embossed, 10, 10.4f, 10, 58, 58);
        clay.As(FigurePart.Weapon, () => Wrench(clay, Place.Along(grip, shaft, new(-.35f, -.1f, 1))));
    }

    void Arm(Sculpture clay, StatueBody body, int side, Vector3 grip, Vector3 shaft)
    {
        // The pole says to which side the elbow bends. On the card it points less downwards and
        // more to the front, which brings the elbows out from the body.
        var pole = (side > 0, isOnCard) switch
        {
            (true, true) => new Vector3(1, -.6f, .6f),
            (true, _) => new(1, -.9f, 0),
            (_, true) => new(-.8f, -.7f, .2f),
            _ => new(-.5f, -1, -.4f),
        };
        var isLit = isOnCard && side > 0;
        var (size, thick) = isOnCard ? (1.08f, .98f) : (1.14f, 1.1f);
        var arm = body.Hold(side, grip, shaft, 2, pole, at => Lit(Sleeve(at)), _glove, size, thick, .3f,
            covered: side > 0 ? .26f : 0, shown: 50);
        var (upper, fore) = (arm.Elbow - body.Shoulder(side), arm.Wrist - arm.Elbow);
        if (isOnCard)
        {
            // This points out of the bend: with the upper arm straight down and the forearm
            // straight ahead it is down and back. It needs a bent arm, as in a straight one both
            // units cancel out.
            var corner = upper.Unit() - fore.Unit();
            if (isLit)
                clay.Shell(Place.Along(arm.Elbow + new Vector3(-3, .4f, 2), new(.5f, -.25f, 1), upper - fore), at => Lit(Embossed(at)),
                    5.2f, 5.6f, 5.4f, 80, 74);
            else clay.Shell(Place.Along(arm.Elbow - corner * 2.5f, corner, upper + fore), StatueWear.Trimmed(_cuff, _gold, .8f), 4.6f, 6.2f, 5, 64, 64);
        }
        // the other one begins under the leather
        var above = side > 0 ? 4.6f : 0;
        // Start and length grow by the same 4.6, so the lower hem stays 15 below the shoulder on
        // both arms. Halfway down the radius is 7.6, and it narrows to 6 at the hem.
        clay.Sleeve(Place.Along(body.Shoulder(side) - upper.Unit() * above, upper, Vector3.UnitZ),
            at => StatueWear.Gathered(on => isOnCard && on.Y * 22 % 1 < .16f ? _stripe : _sleeve, at, .9f, 7), 15 + above,
            u => 7.2f + MathF.Sin(u * MathF.PI) - 1.2f * u - 2.4f * Vectors.Step(.12f, 0, u), 5, .3f);
        clay.Sleeve(Place.Along(body.Shoulder(side) + upper * .48f, upper, Vector3.UnitZ), StatueWear.Trimmed(_cuff, _gold, .5f), 3.2f, _ => 7.5f, 5, .1f);
        // The guard begins at .38 of the forearm and narrows towards the wrist, from 5 to 2.7 on
        // the lit arm and from 5.5 to 3 otherwise.
        clay.Sleeve(Place.Along(arm.Elbow + fore * .38f, fore, Vector3.UnitZ), at => Lit(Guard(at)), 15,
            u => (isLit ? 5 : 5.5f) - (isLit ? 2.3f : 2.5f) * Vectors.Step(0, .9f, u), 2, .1f, 0, _belt);
        if (isOnCard)
        {
            // The guard is 15 long, and 5.4 of that is .36, where Guard draws the strap that this
            // buckle closes.
            var round = Place.Along(arm.Elbow + fore * .38f + fore.Unit() * 5.4f, fore, new(0, .3f, 1));
            Buckle(clay, round.To(0, 0, 4.9f), 2.3f, 2.1f);
        }

        // Swaps the cuff's leather for a brighter one on the lit arm, and hands on all else. It
        // compares references, so the methods that it wraps have to return _cuff itself.
        Stuff Lit(Stuff stuff) => isLit && ReferenceEquals(stuff, _cuff) ? _far : stuff;
    }

    /// <summary>It sits on his hat, and is wound up with a key.</summary>
    void ClockworkBird(Sculpture clay, Place at)
    {
        // This is a state of the clay and not of the bird; it has to be put back at the end, or
        // the wheel that Build makes next would get it too.
        clay.IsBefore = true;
        new PerchedBird(clay, _gold, mark => PerchedBird.Feather(_jade, mark, 5, 14), _brass)
            { Breast = mark => PerchedBird.Feather(_plumes, mark, 9, 18) }.Sit(at);
        clay.Tube(_steel, at.Up, [new(at.At(0, 8, -2), .6f), new(at.At(0, 11, -6), .6f)], null, 0, 12, 12);
        foreach (var side in new[] { -1, 1 }) clay.Hoop(_steel, Place.Along(at.At(side * 1.8f, 12, -7.4f), at.Up, at.Front), 1.7f, .6f);
        clay.IsBefore = false;
    }

    /// <summary>The wheel of his workshop is pressed into the leather, and a seam runs along its border.</summary>
    Stuff Embossed(Vector3 at)
    {
        if (at.Z < .8f) return _gold;
        if (at.Z is > 1.7f and < 2.1f) return (at.X + at.Y) * 24 % 1 < .6f ? _mark : _cuff;
        var (x, y) = (at.Y - .5f, at.X - .5f);
        // Distance and angle from the middle of the plate. The sine is positive in eight sectors,
        // where the wheel reaches to 4.4, and between these teeth it ends at 3.5; within 1.7 is
        // its hole.
        var (far, turn) = (MathF.Sqrt(x * x + y * y) * 18, MathF.Atan2(y, x));
        return far > 1.7f && far < (MathF.Sin(turn * 8) > 0 ? 4.4f : 3.5f) ? _gilt : _cuff;
    }

    /// <summary>That of a strap, whose pin lies across it.</summary>
    void Buckle(Sculpture clay, Place at, float wide, float high)
    {
        (float X, float Y)[] frame = [(-1, -.7f), (-.7f, -1), (.7f, -1), (1, -.7f), (1, .7f), (.7f, 1), (-.7f, 1), (-1, .7f)];
        clay.Plate(_ => _gold, _gold, at, [.. frame.Select(p => (p.X * wide, p.Y * high))], .7f, .4f, 0, false);
        // The leather is smaller than the frame and lies .5 before it, so that gold is left all
        // round; the pin lies further out still, at 1.1.
        clay.Plate(_ => _belt, _belt, at.To(0, 0, .5f), [.. frame.Select(p => (p.X * wide * .6f, p.Y * high * .56f))], .4f, .1f, 0, false);
        clay.Tube(_gold, at.Front, [new(at.At(-wide * .8f, 0, 1.1f), .35f), new(at.At(wide * .9f, 0, 1.1f), .35f)], null, 0, 8, 10);
    }

    /// <summary>A strap holds it on the forearm, and it is sewn along its borders.</summary>
    Stuff Guard(Vector3 at)
    {
        var off = MathF.Abs(at.X - .36f);
        // The seam comes before the strap, so its stitches run on across it.
        if (isOnCard && at.Z is > 1.5f and < 1.9f) return at.Y * 40 % 1 < .6f ? _mark : _cuff;
        // Gold is tested before the belt: the strap is leather up to .06 from its middle, and gold
        // from there to .08.
        return at.Z < .8f || off is > .06f and < .08f ? _gold : off < .07f ? _belt : _cuff;
    }

    /// <summary>There is a pocket on it.</summary>
    Stuff Apron(Vector3 at)
    {
        if (at.Z < .8f) return _gold;
        var (x, y) = (at.Y - .34f, at.X - .54f);
        // the mark of his workshop is a small wheel
        var (far, turn) = (MathF.Sqrt(x * x + y * y) * 46, MathF.Atan2(y, x));
        // Wheel and pocket share one middle, so the wheel must be tested first to lie on top of
        // the pocket.
        if (far > 2.4f && far < (MathF.Sin(turn * 8) > 0 ? 5.6f : 4.6f)) return _mark;
        var isPocket = MathF.Abs(x) < .17f && MathF.Abs(y) < .2f;
        // The hem at the pocket's top is .03 wide, from -.2 to -.17; the sides and the bottom have
        // a seam of .015.
        if (isPocket && (y < -.17f || MathF.Abs(x) > .155f || y > .185f)) return _seam;
        // The folds widen on the way down, from .02 at the waist to .12 at the hem.
        return MathF.Abs(StatueWear.Pleat(at, 4)) < .02f + .1f * at.X ? _apron.Fold : _apron;
    }

    void Wrench(Sculpture clay, Place hold)
    {
        clay.Tube(Shaft, hold.Front,
            [new(hold.At(0, -35, 0), 2.2f, 2.2f, 2.2f, 1.8f), new(hold.At(0, 0, 0), 2, 2, 2, 1.8f),
            new(hold.At(0, 22, 0), 2.2f, 2.2f, 2.2f, 1.8f), new(hold.At(0, 35, 0), 2.8f, 2.4f, 2.4f, 1.8f)], null, 0, 60, 32);
        foreach (var (at, wide) in new[] { (-36f, 3.2f), (18, 3), (32.4f, 4.8f) })
            clay.Tube(at => MathF.Abs(at.X - .5f) is > .2f and < .27f ? _belt : _gold, hold.Front,
                [new(hold.At(0, at, 0), wide * .94f), new(hold.At(0, at + .4f, 0), wide), new(hold.At(0, at + 1.8f, 0), wide),
                    new(hold.At(0, at + 3.2f, 0), wide), new(hold.At(0, at + 3.6f, 0), wide * .94f)], null, 0, 24, 32);
        // The jaws are round with a radius of 18, so their lowest point is at 53 - 18 = 35, just
        // where the shaft ends. They are also sized about that point, which keeps them joined to
        // it on the card.
        var head = hold.To(0, 53, 0);
        // both borders of the jaws are ground
        static Vector2 On(float u, float v)
        {
            // One jaw serves for both: v = .5 is the bottom of the gap, and v = 0 and 1 are the
            // two ends. The sign mirrors X, and is 0 only in the middle, where X is 0 anyway.
            var at = Jaw(MathF.Abs(v * 2 - 1), u);
            return at with { X = at.X * MathF.Sign(.5f - v) };
        }
        // beside his face they are smaller
        clay.Sized(isOnCard ? .77f : 1, hold.At(0, 35, 0), () => clay.Sheet(at => at.Z < 1.3f ? _gold : _bronze.At(On(at.X, at.Y)), (u, v) =>
        {
            var at = On(u, v);
            // The metal swells from 1.5 at its borders to 3.7 midway between them, but the
            // swelling fades out towards the ends of the jaws.
            return head.At(at.X, at.Y, 1.5f + 2.2f * MathF.Sin(u * MathF.PI) * Vectors.Step(0, .12f, MathF.Min(v, 1 - v)));
        }, 5, null, 24, 240));
        clay.Gem(_brass, _gold, hold.To(0, 39.6f, 4.4f), 3, 3.4f);
    }

    /// <summary>Its grip is wound with leather, and polished steel mirrors the lamp beside the dark of the hall.</summary>
    Stuff Shaft(Vector3 at)
    {
        // The leather goes round in rings, since only the way along the shaft counts here; the
        // groove takes .22 of each turn.
        if (at.X is > .05f and < .48f) return at.X * 70 % 1 < .22f ? _wrap : _belt;
        return at.Y is > .3f and < .37f or > .12f and < .135f ? _glint : at.Y is > .2f and < .3f ? _mirrored : _steel;
    }

    /// <summary>Round without, and within as straight as the nut that it grips.</summary>
    /// <param name="along">from the bottom of the gap to the end of a jaw</param>
    static Vector2 Jaw(float along, float across)
    {
        const float gap = 6.4f, corner = .25f;
        var (sin, cos) = MathF.SinCos(MathF.PI - 2.25f * along);
        // The first quarter is the floor of the gap, which rises from (0, -5) to (6.4, -1.5); the
        // rest is a straight wall up to 15.5. Both formulas must give the same point at the
        // corner, or the jaw would tear there.
        var inner = along < corner ? new Vector2(gap * along / corner, -5 + 3.5f * along / corner)
            : new(gap, -1.5f + 17 * (along - corner) / (1 - corner));
        // At 0 across lies the gap, at 1 the round outside.
        return Vector2.Lerp(inner, new Vector2(sin, cos) * 18, across);
    }

    void Cog(Sculpture clay, Place hub)
    {
        const int teeth = 12;
        clay.Sheet(at => at.Z < 1 ? _gold : at.X is > .45f and < .55f ? _belt : _brass, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            return hub.At(sin * (24 + u * 11), cos * (24 + u * 11), 0);
        }, 4, null, 16, 120);
        // A tooth each 30 degrees. They begin at 32, within the rim that ends at 35, so no gap
        // shows at their roots.
        for (var i = 0; i < teeth; i++)
            clay.Plate(_ => _brass, _gold, hub.Turned(0, 0, i * 360f / teeth).To(0, 0, -2), [(-5, 32), (5, 32), (3.6f, 39), (-3.6f, 39)], 2.2f, .8f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 6f * MathF.Tau);
            // The spokes end at 25, just inside the rim, which begins at 24.
            clay.Tube(_brass, hub.Front, [new(hub.At(0, 0, -3), 2.6f), new(hub.At(sin * 12, cos * 12, -3), 2), new(hub.At(sin * 25, cos * 25, -3), 2.2f)],
                null, 0, 24, 20);
        }
    }
}
