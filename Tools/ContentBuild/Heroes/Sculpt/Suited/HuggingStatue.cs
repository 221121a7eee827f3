/*
 * Models a seated figure who hugs a pillow, with crossed legs and a fringed blanket, by adding
 * tubes, sheets and fitted parts to the Sculpture it is handed. All positions descend from the
 * poses of hips and chest: the eyes follow the chest, the pillow hangs from the eyes, and the arms
 * reach for points on the pillow, while legs and blanket start at the hips. Build therefore places
 * the pillow before the arms. Colours come from functions that are asked for the stuff at each
 * surface coordinate.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu has fallen asleep as she sat, with her arms round a great pillow.</summary>
sealed class HuggingStatue : Statue
{
    static readonly Place _hips = Place.World.Turned(16, -6, -6);
    /// <summary>
    /// Must stay below _hips, as static fields are initialised in the order of the text and this
    /// one reads it.
    /// </summary>
    static readonly Place _chest = Place.World.Turned(-12, 22, -14) with { Origin = _hips.At(0, 28, 5) };

    /// <summary>
    /// Build hangs the pillow from this point, so a change here moves the pillow and both hands
    /// too.
    /// </summary>
    public override Vector3 Eyes => _chest.At(0, 25, 1) + new Vector3(-3, 8, 8);
    public override float Tall => .9f;
    public override float Away => 100;

    const float Wide = 22, High = 20, Thick = 11;

    static readonly Stuff _hose = Stuff.Of("FFF6F4"), _stripe = Stuff.Of("F88ABC"), _felt = Stuff.Of("F0A0D0"), _sole = Stuff.Of("FFF4FF"),
        _cord = Stuff.Of("A87AE8", Finish.Silk), _amber = Stuff.Of("FFB02E", Finish.Crystal, .2f);

    /// <summary>
    /// Their order is the order of the stripes, and index 1 also colours the blanket's edge and
    /// fringe.
    /// </summary>
    static readonly Stuff[] _wool = [.. new[] { "9C94F4", "FFF4E4", "9C94F4", "9C94F4", "FFC86A", "9C94F4", "FFF4E4", "9C94F4" }
        .Select(static colour => Stuff.Of(colour) with { Kind = "wool" })];

    readonly PaintedStuff _quilt = new(2 * Wide + 4, 2 * High + 4, Finish.Cloth, .1f, static c =>
    {
        c.Scale(.084f);
        Patchwork.Draw(c);
    });

    public override void Build(Sculpture clay)
    {
        var shirt = new Nightshirt(clay);
        var body = new StatueBody(clay, new(13.4f, 12, 11, 13, .84f, .9f, 1), _hips, _chest);
        body.Trunk(at => at.X > .88f ? Nightshirt.Skin : Nightshirt.Silk(at.X, at.Y, 7, 6));
        shirt.Wool(_chest.To(0, 15, 0).Turned(0, 12), 15, 11, 4.6f, 18);

        var pillow = Place.World.Turned(8, -26, 10) with { Origin = Eyes + new Vector3(-6, -31, 18) };
        // This stays set for each piece added until it is cleared, so the legs have to come after
        // that.
        clay.IsBefore = true;
        Pillow(clay, pillow);
        // round the edge of the pillow comes only what one sees of it
        Arm(clay, body, shirt, -1, (pillow.At(-25.5f, 0, 3), pillow.At(-8, -6, 13)), pillow.Way(1, -.3f, .1f));
        // This wrist is aimed 12 in front of the pillow's middle plane, one more than its greatest
        // half thickness, so the hand lies on the cloth. The other arm gets its elbow and wrist
        // outright.
        Arm(clay, body, shirt, 1, body.Arm(1, pillow.At(15, -5, Thick + 1), new(1, -.8f, .3f), _ => Nightshirt.Lining), pillow.Way(-1, .1f, .15f));
        clay.IsBefore = false;
        // she sits with crossed legs
        Leg(clay, body, shirt, -1, new(13, -20, 24));
        Leg(clay, body, shirt, 1, new(-14, -18, 31));
        clay.As(FigurePart.Loose, () => Blanket(clay));
    }

    static void Arm(Sculpture clay, StatueBody body, Nightshirt shirt, int side, (Vector3 Elbow, Vector3 Wrist) arm, Vector3 fingers)
    {
        var hand = Place.Along(arm.Wrist, fingers, Vector3.UnitZ);
        new StatueHand(clay, Nightshirt.Skin, hand, side, .95f).Pose(6, (8, 14, 8), (10, 16, 10), (12, 18, 10), (16, 20, 12));
        Sleeve(clay, body.Shoulder(side), arm.Elbow, arm.Wrist);
        shirt.Wool(hand.To(0, -.4f, 0), 4.2f, 3.4f, 2.4f, 11);
    }

    static void Sleeve(Sculpture clay, Vector3 shoulder, Vector3 elbow, Vector3 wrist)
    {
        var (upper, fore) = (elbow - shoulder, wrist - elbow);
        // Points out of the bend: zero for a straight arm, about 2 long at a right angle. It
        // pushes the rings beside the elbow outwards, so that the sleeve keeps its bulk there.
        var outer = (upper.Unit() - fore.Unit()) * 1.4f;
        clay.Tube(at => Nightshirt.Silk(at.X, at.Y, 8, 5), Vector3.UnitZ, [new(shoulder - upper * .1f, 5.4f), new(shoulder + upper * .14f, 7),
            new(shoulder + upper * .55f, 7.2f), new(elbow - upper * .1f + outer, 6.4f), new(elbow + fore * .12f + outer, 6.4f),
            new(elbow + fore * .5f, 6.6f), new(elbow + fore * .84f, 5.6f), new(elbow + fore * .92f, 3.6f)]);
    }

    /// <summary>It is stuffed full, and has a cord along its seam.</summary>
    void Pillow(Sculpture clay, Place at)
    {
        foreach (var side in new[] { 1, -1 })
            clay.Sheet(on => _quilt.At(At(on.X, on.Y) * side), (u, v) =>
            {
                var flat = At(u, v);
                // One in the middle and zero on all four borders, so both halves meet at the seam.
                // Halfway to one side it is still about .91, or 10 of 11. Beyond 0 to 1 the root
                // could get a negative base.
                var high = MathF.Pow((1 - MathF.Pow(MathF.Abs(v * 2 - 1), 2.6f)) * (1 - MathF.Pow(MathF.Abs(u * 2 - 1), 2.6f)), .55f);
                return at.At(flat.X * side, flat.Y, side * Thick * high);
            }, 0, null, 90, 110);
        // Thirty steps to a side. The last point, at 4, wraps to side 0 and closes the cord where
        // it began.
        clay.Tube(_cord, at.Front, [.. Enumerable.Range(0, 121).Select(i => Border(i / 120f * 4)).Select(p => new Ring(at.At(p.X, p.Y, 0), .9f))],
            null, 0, 240, 12);

        static Vector2 Border(float way) => ((int)way % 4, way % 1) switch
        {
            (0, var t) => At(0, t),
            (1, var t) => At(t, 1),
            (2, var t) => At(1, 1 - t),
            (_, var t) => At(1 - t, 0),
        };
    }

    /// <summary>Its corners stand out, and its borders are drawn in between them.</summary>
    static Vector2 At(float down, float across)
    {
        // Corners reach 22 and 20, but the middles of the sides only 19.4 and 17.2.
        var (x, y) = (across * 2 - 1, 1 - down * 2);
        return new(x * Wide * (.88f + .12f * y * y), y * High * (.86f + .14f * x * x));
    }

    /// <summary>Knitted of thick wool, with a fringe. It lies on her knees, and hangs down between them.</summary>
    static void Blanket(Sculpture clay)
    {
        clay.Sheet(Knitted, On, .8f, _wool[1], 90, 160);
        for (var i = 0; i < 42; i++)
        {
            // The knots sit on the hem itself, at u = 1, so the fringe follows any change to On.
            var (knot, sway) = (On(1, (i + .5f) / 42), MathF.Sin(i * 2.3f));
            clay.Tube(_wool[1], Vector3.UnitZ, [new(knot, .5f), new(knot + new Vector3(.6f * sway, -2.5f, .3f), .7f),
                new(knot + new Vector3(sway, -4.6f, 0), .6f), new(knot + new Vector3(sway, -5, 0), .1f)],
                null, 0, 12, 12);
        }

        static Vector3 On(float u, float v)
        {
            var x = 1 - v * 2;
            // her knees bear it, and it sinks in between them
            var (knee, fold) = (StatueBody.Bump(MathF.Abs(x), .72f, .34f), u * MathF.Sin(v * 23 + 2 * u));
            // At the hem, y is -11 where knee is 0 and 3 where it is 1. The fold grows with u, so
            // the upper edge stays smooth.
            return _hips.At(x * (25 + 13 * u), 7 + 7 * knee - (18 - 7 * knee) * u * u, 4 + (24 + 12 * knee) * MathF.Sin(u * 1.7f) + 1.6f * fold);
        }
    }

    /// <summary>Two loops of wool meet below in each stitch.</summary>
    static Stuff Knitted(Vector3 at)
    {
        // The row shifts by up to .4 towards both sides of a loop, which bends each stitch into a
        // V.
        var (row, loop) = (at.X * 26 + .8f * MathF.Abs(at.Y * 44 % 1 - .5f), at.Y * 44 % 1);
        var wool = _wool[(int)row % _wool.Length];
        // The first fifth of a row and a tenth at either side of a loop are dark. Row 9.1 takes
        // colour 1, in its fold.
        return row % 1 < .2f || loop is < .1f or > .9f ? wool.Fold : wool;
    }

    static void Leg(Sculpture clay, StatueBody body, Nightshirt shirt, int side, Vector3 foot)
    {
        // The foot is an offset in world axes, so turning the hips does not swing it round.
        var (knee, ankle) = body.Leg(side, _hips.Origin + foot, new(side, .15f, .5f),
            at => at.X < .34f ? Nightshirt.Silk(at.X, at.Y, 9, 5) : at.X * 17 % 1 < .5f ? _stripe : _hose, .3f);
        var shoe = Place.Along(ankle, new(side * .4f, .7f, -.3f), new(-side, -.1f, .5f));
        clay.Shoe(shoe, _ => _felt, _sole, 1, 1.05f);
        shirt.Wool(Place.Along(Vector3.Lerp(ankle, knee, .1f), knee - ankle, Vector3.UnitZ), 5, 5, 2.6f, 11);
    }
}
