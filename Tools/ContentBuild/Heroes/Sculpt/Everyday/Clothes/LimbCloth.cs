using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sleeves and trousers, which stand off the limb and fold where it bends.</summary>
/// <param name="hand">its size, for which a cuff leaves room</param>
sealed class LimbCloth(Sculpture clay, StatueBody body, Physique build, Costume wear, Fabrics fabrics, bool isSeated, float hand)
{
    static float Mirrored(int side, float turn) => side > 0 ? turn : .5f - turn;

    /// <summary>How far down an arm a sleeve reaches; the elbow is at .5.</summary>
    public float Covered => wear.Sleeve.Kind switch { SleeveKind.None => 0, SleeveKind.Short => .32f, SleeveKind.Rolled => .39f, _ => 1.1f };

    /// <summary>An arm within a sleeve is drawn thinner, else it would show in the crook of the elbow.</summary>
    public float Thickness => Covered > .5f ? .74f : .88f;

    /// <summary>Where a sleeve is sewn to what covers the trunk.</summary>
    const float Armhole = .07f;

    /// <param name="fingers">to where they point, if the hand is bent</param>
    /// <param name="back">to where that of the hand looks</param>
    public void Sleeve(int side, Vector3 elbow, Vector3 wrist, Vector3 fingers = default, Vector3? back = null)
    {
        var kind = wear.Sleeve.Kind;
        if (kind == SleeveKind.None) return;
        var (from, upper, fore) = (body.Shoulder(side), elbow - body.Shoulder(side), wrist - elbow);
        var crook = (upper.Unit() * -1 + fore.Unit()).Unit();
        var (a, ease) = (build.Arm, kind == SleeveKind.Wide ? 1.9f : 1.1f);
        Ring Round(Vector3 at, float bare, float more = 0) => new(at, bare * a + ease + more);
        // cloth is pressed flat in the crook, and pointed behind it
        Ring Crook(Vector3 at, float behind) => new(at, 3.3f * a + ease * .8f, 3.5f * a + ease * .3f, behind * a + ease);
        // where an arm comes towards us it begins deep within the shoulder, else its end would stand off the chest like a flap; a raised one would come off
        var reaching = Vectors.Step(.25f, .4f, Vector3.Dot(upper.Unit(), Vector3.UnitZ - body.Chest.Up * .5f));
        Ring[] top = [new(body.Chest.At(side * (build.Shoulder - 9), 10.2f, -1 - 2.2f * reaching), 6.2f, 5.4f, 5.8f),
            Round(from - body.Chest.Up * .8f, 5.8f, -.2f), Round(from + upper * .3f, 5.5f)];
        Ring[] rings = kind switch
        {
            SleeveKind.Short => [.. top, Round(from + upper * .62f, 4.9f, .5f)],
            SleeveKind.Rolled => [.. top, Round(from + upper * .5f, 4.9f), Round(from + upper * .72f, 4.5f, -.4f)],
            _ =>
            [
                .. top, Round(from + upper * .6f, 4.5f), Round(from + upper * .86f, 3.3f),
                Crook(elbow - upper.Unit() * 2, 3.2f), Crook(elbow + (fore.Unit() - upper.Unit()) * .4f, 3.5f + 1.1f * StatueBody.Bent(upper, fore)),
                    Crook(elbow + fore.Unit() * 2.6f, 3),
                Round(elbow + fore * .3f, 3.5f), Round(elbow + fore * .55f, 3, -.2f), Round(elbow + fore * .76f, 2.1f),
                    new(elbow + fore * .86f, 1.6f * hand),
            ],
        };
        // what ends above the elbow has hardly anything to fold
        var (share, slack, high) = kind switch { SleeveKind.Short => (.32f, .02f, .5f), SleeveKind.Rolled => (.38f, .02f, .5f), _ => (.86f, .01f, .5f) };
        var cloth = new SlackCloth(rings, crook, [from, elbow, wrist], slack);
        var bent = StatueBody.Bent(upper, fore);
        var creases = share < .5f ? Creases.ShortSleeve(share)
            : wear.HasCalmSleeves ? Creases.None
            : fabrics.Sleeve.IsWhitish || _ribs > 0 && fabrics.Sleeve.Pale > .65f || wear.Sleeve.Striped
                || wear.Sleeve.Print is not (PrintKind.None or PrintKind.Bands) ? Creases.PaleSleeve(bent)
            : Creases.LooseSleeve(bent, StatueBody.Armpit(body.Chest, from, upper, crook));
        var seen = StatueBody.Seen(rings, crook);
        var isSailor = wear is { Top.Kind: TopKind.Sailor, Jacket: null };
        var isSewn = share > .5f && isSailor && !wear.Sleeve.Striped && wear.Sleeve.Print is PrintKind.None or PrintKind.Bands;
        var folded = creases.Drawn(isSewn ? Sewn : Patterned, (t, turn) => seen(t / share, turn));
        var sleeve = clay.Tube(at => Look(at with { X = at.X * share }), cloth,
            (t, turn) => creases.High(t * share, seen(t, turn)) * high * (1 - Vectors.Step(.95f, .99f, t)) + Corner(t, turn) + Full(t),
            body.Group).Calm(97, 6, 7);
        // round its back it runs out into the blade, which would else end there like a board
        if (!clay.IsBefore && body.Chest.Up.Y > .7f)
            clay.Ball(Patterned(new(.05f, .25f, 9)), body.Chest.To(side * (build.Shoulder - 3), body.Chest.From(from).Y - 3.2f, -5), 7.2f, 6, 5, body.Group);
        // hair hangs over a shoulder even where the hand lies on the face
        if (clay.IsBefore) clay.Forms.Add(sleeve.Behind(at => at.X * share < .4f));
        _cuffs[side] = () => Cuff(side, rings[^1], (rings[^1].At - rings[^2].At).Unit(), fingers, back ?? crook, crook, kind);
        Cuff(side);

        // the bone of a bent elbow pushes through all cloth
        float Corner(float t, float turn) => share < .5f ? 0 : .4f * bent * StatueBody.Bump(t, .545f, .07f) * StatueBody.Bump(turn, .75f, .16f);

        // it is nearly as wide as the band that gathers it, but not as ribbing; what is below 0 stands out
        float Full(float t) => share < .5f || wear.Sleeve.HasRibbedCuff ? 0 : -.9f * hand * Vectors.Step(.82f, 1, t);

        // a sailor's sleeve ends in two stripes
        Stuff Sewn(Vector3 at)
        {
            var plain = Patterned(at);
            return at.X > .2f && ReferenceEquals(plain, fabrics.Sleeve) && cloth.Left(at.X / share) is (> 1.2f and < 2.4f) or (> 3.6f and < 4.8f)
                ? fabrics.SleeveTrim : plain;
        }

        // a fold would be a chip in a stripe, and a stain on a blossom
        Stuff Look(Vector3 at) => IsPrinted(at) || ReferenceEquals(Patterned(at), fabrics.SleeveTrim) ? fabrics.SleeveTrim : folded(at);

        // the armhole would cut them
        bool IsPrinted(Vector3 at) => at.X > .13f && wear.Sleeve.Print is PrintKind.Blossoms or PrintKind.Dots or PrintKind.Sparks
            && ClothPrint.Surrounds(wear.Sleeve.Print, at.Y, cloth.Left(at.X / share), left => Sculpture.Between(rings, cloth.Before(left)).Wide * MathF.Tau);
    }

    readonly Dictionary<int, Action> _cuffs = [];
    readonly Dictionary<int, CuffRim> _rims = [];

    /// <summary>The opening of a long sleeve.</summary>
    public CuffRim? Rim(int side) => _rims.GetValueOrDefault(side);

    readonly Dictionary<int, Vector3> _thighs = [];

    /// <summary>Lays a sleeve's cuff once more, round a hand that is drawn by itself.</summary>
    public void Cuff(int side) => _cuffs[side]();

    readonly int _ribs = wear.Jacket is { Sleeves: not SleeveKind.None } ? 0 : wear.Top.Kind switch { TopKind.Knit => 11, TopKind.Turtleneck => 16, _ => 0 };

    /// <summary>What is printed in rows is left out.</summary>
    public Stuff Patterned(Vector3 at)
    {
        // a stripe runs down from where the arm comes out of the shoulder, round which it would else wind
        if (wear.Sleeve.Striped && at.X > .2f && MathF.Abs(at.Y - .5f) < .05f) return fabrics.SleeveTrim;
        if (at.X < .2f && wear.Sleeve.Yoke != null) return fabrics.YokeAt(at.X / .2f);
        if (at.X < Armhole && wear.Sleeve.Print == PrintKind.None) return fabrics.Shoulder;
        if (wear.Sleeve.Print == PrintKind.Check) return fabrics.SleeveChecks[ClothPrint.Threads(at.Y * 30, at.X * 56)];
        // knitted like the trunk
        if (_ribs > 0 && (at.Y * _ribs + .5f) % 1 < .09f) return fabrics.Sleeve.Fold;
        return wear.Sleeve.Print == PrintKind.Stripes && ClothPrint.Shows(PrintKind.Stripes, at.Y * 30, at.X * 56)
            ? fabrics.SleeveTrim : fabrics.Sleeve;
    }

    /// <summary>Ribbing draws it in; else it is a band with a button, or turned up.</summary>
    void Cuff(int side, Ring end, Vector3 arm, Vector3 fingers, Vector3 back, Vector3 crook, SleeveKind kind)
    {
        var isLong = kind is SleeveKind.Long or SleeveKind.Wide;
        var isRibbed = isLong && wear.Sleeve.HasRibbedCuff;
        var (length, off) = isRibbed ? (5, -.35f) : isLong ? (5, .15f) : kind == SleeveKind.Rolled ? (3.6f, .3f) : (1.3f, .5f);
        // it goes half the way with a much bent hand, whose heel would else come through it
        var way = isLong ? (arm + fingers.Unit() * (.8f * Vectors.Step(.28f, .38f, 1 - Vector3.Dot(arm, fingers.Unit())))).Unit() : arm;
        var bent = 5 * (1 - Vector3.Dot(way, arm));
        // and lies round the wrist, which is flatter than it is wide
        var (wide, deep) = isLong ? (3.3f * hand + off + bent, 2.7f * hand + off + bent) : (end.Wide + off, end.Wide + off);
        // a wrapped one is only hemmed
        var isButtoned = isLong && !isRibbed && wear is not { Top.Kind: TopKind.Wrap, Jacket: null or { Sleeves: SleeveKind.None } };
        // its edge would else catch the light in beads
        Stuff Look(Vector3 at) => isLong && at.X > .5f || isRibbed && at.Y * 22 % 1 < .3f ? fabrics.SleeveTrim.Fold
            : !isLong || isRibbed || at.X > .45f ? fabrics.SleeveTrim
            : isButtoned && Stitches.Row(at.Y * 21, (MathF.Abs(at.X - .3f) - .065f) * 20) ? fabrics.SleeveThread : fabrics.Sleeve;
        Ring Round(Vector3 at, float share) => new(at, wide * share, deep * share, deep * share);
        clay.Tube(Look, back, [Round(end.At - arm * .5f, .84f), Round(end.At - arm * .1f, 1),
            Round(end.At + way * (length - 1), isLong ? .97f : 1), Round(end.At + way * length, .9f),
            Round(end.At + way * (length - .8f), .76f), Round(end.At + way * (length - 1), .2f)], null, 0, 48, 48);
        // the wrist fills it
        if (isLong) clay.Ball(fabrics.Skin, Place.Along(end.At + way * (length - 1.4f), way, back), wide * .82f, 1.5f, deep * .82f);
        if (isLong) _rims[side] = new(Place.Along(end.At + way * length, way, back), wide * .8f, deep * .8f);
        if (!isButtoned) return;
        var (cuff, on) = (Place.Along(end.At, way, back), Place.Along(end.At + way * 1.8f, way, -crook));
        var (x, z) = (Vector3.Dot(on.Front, cuff.Right) / wide, Vector3.Dot(on.Front, cuff.Front) / deep);
        clay.Ball(fabrics.Metal, on.To(0, 0, .1f + 1 / MathF.Sqrt(x * x + z * z)), .8f, .8f, .5f);
    }

    public (Vector3 Knee, Vector3 Ankle) Leg(int side, Vector3 ankle, Vector3 pole)
    {
        var isLong = wear.Bottom is BottomKind.Trousers or BottomKind.Slim or BottomKind.Joggers or BottomKind.Cargo or BottomKind.Overall;
        if (!isLong)
        {
            // below a skirt or shorts a thigh shows only as cloth
            var (sock, hidden) = (Sock(wear.SockTop), isSeated && wear.Skirted ? .5f : wear.Skirted ? .22f : isSeated ? .54f : .39f);
            var bare = body.Leg(side, ankle, pole, at => at.X < hidden ? fabrics.Bottom : at.X > sock && wear.Socks != null ? fabrics.Socks : fabrics.Skin, 0);
            if (!wear.Skirted) Tube(side, bare.Knee, bare.Ankle, isSeated ? .58f : .43f);
            if (sock > .5f && !isSeated) Kneecap(bare.Knee, bare.Ankle, pole);
            if (sock > .7f || wear.Socks == null) Calf(bare.Knee, bare.Ankle, pole);
            if (wear.Socks != null && sock is > .5f and < .9f) Sock(bare.Knee, bare.Ankle, pole, (sock - .5f) * 2);
            return bare;
        }
        var from = body.Hips.At(side * build.Hip * .52f, -2, 0);
        var knee = StatueBody.Bend(from, ankle, StatueBody.Thigh, StatueBody.Shin, pole);
        Tube(side, knee, ankle, 1);
        return (knee, ankle);
    }

    /// <summary>Bare, it is a plate of its own, with a shadow below.</summary>
    void Kneecap(Vector3 knee, Vector3 ankle, Vector3 pole)
    {
        var (l, place) = (build.Leg, Place.Along(knee, knee - ankle, pole));
        clay.Ball(fabrics.Skin, place.To(0, .6f, 3.1f * l), 3.4f * l, 4.2f * l, 2.3f * l, body.Group);
    }

    /// <summary>Bare, it swells behind the upper half of the shin.</summary>
    void Calf(Vector3 knee, Vector3 ankle, Vector3 pole)
    {
        var l = build.Leg;
        clay.Ball(fabrics.Skin, Place.Along(Vector3.Lerp(knee, ankle, .34f), knee - ankle, pole).To(0, 0, -2.4f * l), 5.2f * l, 12 * l, 5.6f * l, body.Group);
    }

    /// <summary>Knitted, with a ribbed border that holds it up.</summary>
    /// <param name="top">how far down the shin it begins</param>
    void Sock(Vector3 knee, Vector3 ankle, Vector3 pole, float top)
    {
        var l = build.Leg;
        Ring On(float t, float wide, float front, float back) => new(Vector3.Lerp(knee, ankle, t), wide * l, front * l, back * l);
        clay.Tube(at => at.X < .13f && at.Y * 40 % 1 < .3f ? fabrics.Socks.Fold : fabrics.Socks, pole, [On(top, 5.4f, 5, 6), On(top + .02f, 6.1f, 5.6f, 6.8f),
            On(top + .12f, 6.1f, 5.4f, 7.1f), On(.55f, 5.2f, 4.5f, 6.4f), On(.74f, 4, 3.8f, 4.5f),
            On(.88f, 3.6f, 3.6f, 3.8f), On(1, 3.7f, 3.7f, 3.9f)], null, 0, 60, 40);
    }

    static float Sock(float top) => top < 840 ? .1f + (top - 600) / 600 : .5f + (top - 840) / 560;

    /// <param name="share">how far down the leg it reaches</param>
    void Tube(int side, Vector3 knee, Vector3 ankle, float share)
    {
        var from = body.Hips.At(side * build.Hip * .52f, -2, 0);
        var (thigh, shin, l) = (knee - from, ankle - knee, build.Leg);
        var ease = wear.Bottom switch { BottomKind.Slim => .5f, BottomKind.Cargo or BottomKind.Shorts => 1.9f, _ => 1.2f };
        var isGathered = wear.Bottom is BottomKind.Joggers or BottomKind.Slim;
        Ring On(Vector3 at, float wide, float front, float back, float more = 1) =>
            new(at, wide * l + ease * more, front * l + ease * more, back * l + ease * more);
        // cloth is taut over the cap of a bent knee, which has a corner
        var bent = StatueBody.Bent(thigh, shin);
        Ring[] rings =
        [
            new(from - thigh.Unit() * 3, build.Hip * .5f, 8.6f * l, 9.6f * l), On(from + thigh * .12f, 8.9f, 9.4f, 9.8f, .4f),
                On(from + thigh * .4f, 8.2f, 9, 8),
            On(from + thigh * .72f, 6.7f, 7.1f - .5f * bent, 6.4f), On(knee - thigh * .09f, 5.6f, 6 - .3f * bent, 5.4f),
                On(knee, 5.4f, 6.3f + 1.9f * bent, 5), On(knee + shin * .09f, 5.2f, 5.7f - .4f * bent, 5.3f), On(knee + shin * .22f, 5.7f, 5.2f, 6.6f),
            On(knee + shin * .45f, 5.3f, 4.9f, 6.1f), On(knee + shin * .78f, 4.6f, 4.4f, 5.2f), On(knee + shin * .96f, 4.3f, 4.4f, 4.8f),
        ];
        if (isGathered) rings[^1] = On(knee + shin * .95f, 3.3f, 3.3f, 3.5f, .4f);
        // below the belt the seat joins both legs
        if (share < 1 && side > 0) clay.Ball(fabrics.Bottom, body.Hips.To(0, -4, 0), build.Hip * .92f, 8, 9.5f, body.Group);
        // shorts begin low and outside, else a raised thigh would bulge over the belt
        if (share < 1)
            rings =
            [
                new(from - thigh.Unit() * 3 + body.Hips.Way(side * 3, -1, 0), build.Hip * .34f, 5 * l, 7 * l),
                On(from + thigh * .2f + body.Hips.Way(side, 0, 0), 7.6f, 7.2f, 8.8f, .4f), On(from + thigh * .45f, 8, 8.2f, 8),
                On(from + thigh * .8f, 6.7f, 6.8f, 6.6f, .9f),
            ];
        // and of a crossed leg one sees little but the knee
        if (share is > .5f and < 1) rings = [.. rings, On(knee, 6.4f, 8, 6), On(knee + shin * .16f, 6.6f, 6.6f, 7.2f)];
        var front = (thigh.Unit() - shin.Unit() + Vector3.UnitZ * .05f).Unit();
        var cloth = new SlackCloth(rings, front, [from, knee, ankle], .03f);
        var (kneeLeft, seen) = (cloth.Left(.5f), StatueBody.Seen(rings, front));

        // a seam runs down the side that one sees, and another one round the hem
        Stuff Plain(Vector3 at)
        {
            if (at.X > .97f * share && isGathered || !isGathered && share < 1 && at.X / share is > .955f and < .965f) return fabrics.Seam;
            if (!isGathered && share == 1 && at.X > .94f) return Stitches.Row(at.Y * 30, (at.X - .955f) * 89) ? fabrics.BottomThread : fabrics.TurnUp;
            var around = Mirrored(side, at.Y) * 42;
            var off = share < 1 ? 16 - around : 42 * seen(at.X, at.Y) + 4;
            if (MathF.Abs(off) > 2 && wear.Extra != Extra.Apron) return fabrics.Bottom;
            var left = cloth.Left(at.X / share);
            // shorts are too short for a row of stitches
            return share < 1 ? Stitches.Seam(fabrics.Bottom, fabrics.Bottom, left, off)
                : Patch(left - kneeLeft, around - 11.5f) ?? Stitches.Seam(fabrics.Bottom, fabrics.BottomThread, left, off);
        }

        // who works on the knees has to mend one
        Stuff? Patch(float x, float y)
        {
            if (wear.Extra != Extra.Apron || side < 0) return null;
            var far = MathF.Sqrt(MathF.Sqrt(x * x * x * x + y * y * y * y)) - 4.4f;
            return far > 0 ? null : Stitches.Row(MathF.Abs(x) > MathF.Abs(y) ? y : x, far + .8f) ? fabrics.BottomThread : fabrics.TurnUp;
        }
        var creases = share < 1 ? Creases.Shorts
            : Creases.LooseTrousers(StatueBody.Bent(-body.Hips.Up, thigh), StatueBody.Bent(thigh, shin));
        var look = creases.Drawn(Plain, turn => Mirrored(side, turn));
        // the cloth of shorts is too short to pull at a hip
        var high = share < 1 ? .2f : .45f;
        var leg = clay.Tube(at => look(at with { X = at.X * share }), cloth, (t, turn) => high * creases.High(t * share, Mirrored(side, turn)), body.Group);
        // soft cloth is round over the cap of a crossed leg's knee
        if (isGathered && isSeated && bent > .5f)
            clay.Ball(fabrics.Bottom, Place.Along(knee, thigh.Unit() + shin.Unit(), front).To(0, 1.6f * l, -2.6f * l), 7 * l, 7.4f * l, 7.4f * l, body.Group);
        if (share < .5f)
        {
            Ring Turned(float t, float wide) => On(from + thigh * t, wide, wide + .1f, wide - .1f);
            clay.Tube(at => at.X is > .34f and < .46f ? fabrics.TopTrim : fabrics.TurnUp, thigh.Unit() - shin.Unit() + Vector3.UnitZ * .05f,
                [Turned(.69f, 6.6f), Turned(.7f, 7.7f), Turned(.83f, 7.3f), Turned(.835f, 6.7f), Turned(.8f, 5.6f)], null, 0, 50, 60);
        }
        var straight = Vectors.Step(.5f, .85f, -Vector3.Dot(thigh.Unit(), body.Hips.Up));
        leg.Round(body.Hips, build.Hip, high => straight * Vectors.Step(-26, -8, high));
        // cloth spans the hollow between two straight legs that are side by side
        _thighs[side] = thigh.Unit();
        if (share == 1 && side > 0 && straight == 1 && Vector3.Dot(_thighs[side], _thighs.GetValueOrDefault(-side, thigh.Unit())) > .9f)
            clay.Tube(fabrics.Bottom, body.Hips.Front, [new(body.Hips.At(0, -20, 0), 1, 3, 1), new(body.Hips.At(0, -12, 0), 3, 6.4f, 3),
                new(body.Hips.At(0, -5, 0), 5, 8.8f, 5), new(body.Hips.At(0, 1, 0), 6, 8.8f, 5)], null, body.Group, 24, 32)
                .Round(body.Hips, build.Hip, static _ => 1);
    }
}
