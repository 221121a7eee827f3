using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Jin crouches on a ridge like a cat, and shows his claws.</summary>
/// <param name="leaps">instead he has left the roof, with his legs behind him</param>
sealed class TalonStatue(Suit suit, bool leaps = false) : Statue
{
    const float Ridge = -20;

    static readonly Vector3 _cat = new(17, Ridge, 22);

    readonly Place _hips = Hips(leaps);
    readonly Place _chest = (leaps ? Place.World.Turned(-20, 10, 6) : Place.World.Turned(16, 34, -10)) with { Origin = Hips(leaps).At(1, 28, leaps ? 2 : 5) };

    static Place Hips(bool leaps) => leaps ? Place.World.Turned(-8, -4, -8) : Place.World.Turned(-12, 18, 4);

    public override Vector3 Eyes => _chest.At(0, 26, 1) + new Vector3(-1, 10, 8);
    public override float Away => leaps ? 130 : 95;

    readonly Stuff[] _blade = [.. Stuff.Run("5AB4FF", "FFFFFF", Finish.Crystal, 90).Select(static stuff => stuff with { Glow = .5f })],
        _bolt = Stuff.Run("FF9A2E", "FFF08A", Finish.Crystal);

    readonly Stuff _cloth = Stuff.Of("2C2A56", Finish.Leather), _coat = Stuff.Of("322F66"), _under = new(suit.Panel),
        _blue = new(suit.Colour, Finish.Leather), _plate = new(suit.Colour, Finish.Metal),
        _gold = Stuff.Of("FFC83A", Finish.Metal), _gilt = Stuff.Of("FFC83A", Finish.Leather), _glove = Stuff.Of("6C7CE4", Finish.Leather, .14f),
        _palm = leaps ? Stuff.Of("B4BEFF", glow: .3f) with { IsGlove = true } : Stuff.Of("FFCDB8", Finish.Skin, .16f), _yellow = Stuff.Of("FFD23A"),
        _rib = Stuff.Of("DC8A1E") with { Kind = new Stuff(suit.Panel).Kind }, _lining = Stuff.Of("2E3A9A"),
        _sole = Stuff.Of("1A1838"), _copper = Stuff.Of("F08A4A", Finish.Metal),
        _gap = Stuff.Of("3A1A4A"), _thigh = leaps ? Stuff.Of("4A70EA", glow: .3f) : Stuff.Of("3CA8DC", glow: .16f),
        _arm = Stuff.Of("26244C", Finish.Leather), _streak = Stuff.Of("3E6CF0", Finish.Leather, .2f) with { Kind = Stuff.Of("26244C", Finish.Leather).Kind };

    /// <summary>Of whoever crouches one sees the thighs from below, where no light falls.</summary>
    readonly Stuff _below = Stuff.Of("2E84C0", glow: .1f);

    /// <summary>Before the roofs it has to stand off his boots.</summary>
    readonly Stuff _jacket = leaps ? new(suit.Colour, Finish.Leather) : Stuff.Of("2A2766", Finish.Leather),
        _boot = leaps ? new(suit.Colour, Finish.Leather) : Stuff.Of("1C9CCC", Finish.Leather);

    /// <summary>Boots with dark soles would be lost on a dark roof.</summary>
    readonly Stuff _welt = Stuff.Of("A6B4FF", Finish.Leather, .5f);

    /// <summary>Whoever crouches has his knee beside it.</summary>
    readonly Stuff _dark = Stuff.Of("2C2A56", Finish.Metal);

    /// <summary>Those of the trousers on thighs that one sees from below: two from the groin, and two from the hollow of the knee.</summary>
    static readonly Creases _crouched = new(1.85f, new(new(.06f, .78f), new(.36f, .95f), .1f, 1.3f), new(new(.08f, .97f), new(.44f, 1.05f), .1f, -1.3f),
        new(new(.49f, .72f), new(.24f, .85f), .1f, -1.3f), new(new(.5f, .84f), new(.34f, .94f), .07f, -1));

    /// <summary>Those of a boot where the foot is bent up, from both sides of the ankle.</summary>
    static readonly Creases _ankle = new(1.2f, new(new(1, -.04f), new(.74f, .26f), .05f, 1), new(new(.9f, .54f), new(.7f, .24f), .05f, -1),
        new(new(1.02f, .52f), new(.86f, .2f), .04f, -.8f));

    readonly Stuff _stripe = Stuff.Of("1E2A7C", Finish.Leather) with { Kind = Stuff.Of("1C9CCC", Finish.Leather).Kind };

    /// <summary>Those of a tiger run out in points towards the front.</summary>
    static bool IsStriped(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        return side > .03f && MathF.Abs((at.X * 5 + side * 2) % 1 - .5f) < MathF.Min(.2f, 2.4f * (side - .03f));
    }

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(17.6f, 14.2f, 11, 13.8f, .92f, leaps ? .97f : 1.3f), _hips, _chest);
        body.Trunk(at =>
        {
            var side = MathF.Abs(at.Y - .25f);
            if (at.X < .25f) return leaps ? _thigh : _coat;
            // a zip closes a knitted collar
            if (!leaps && side < .012f && at.X < .8f) return side < .0035f ? _gap : _gold;
            if (at.X > .8f || side < .045f) return side < .004f ? _gold : !leaps && at.Y * (at.X > .8f ? 40 : 64) % 1 < .26f ? _rib : _under;
            return side < .053f || MathF.Abs(side - .16f) < .004f ? _yellow : _cloth;
        });
        var roof = new WetRoof(Ridge);
        Arms(clay, body, roof);
        Legs(clay, body, roof);
        // of whoever crouches one would see only two tips beside his shin
        if (leaps) clay.Skirt(body, StatueWear.Trimmed(_jacket, _gold, .8f), .25f, .5f, 1, v => 34 + 18 * MathF.Abs(v * 3 % 1 * 2 - 1), 12,
            new(-30, 26, -8), 7, 1, _lining);
        clay.Collar(_chest, StatueWear.Trimmed(_jacket, _gold), 10, 1, _lining);
        // in the air his arms are raised, and a guard would stand out below them
        if (leaps) Chain(clay, body);
        else
        {
            clay.Shell(Place.Along(body.Shoulder(-1), _chest.Way(-.8f, .75f, .15f), _chest.Front).To(.6f, -2.4f, 0), StatueWear.Trimmed(_dark, _gold),
                8, 9, 8, 56, 56);
            clay.Belt(body, StatueWear.Trimmed(_blue, _gold, .5f), .27f, .06f, 1.2f);
            clay.Gem(_bolt[16], _gold, body.Spot(.27f, .25f, 1.8f), 2.6f, 2.8f);
        }
        if (!leaps) roof.Press(Place.Along(_cat, Vector3.UnitZ, Vector3.UnitY).To(-3, 1, -.2f), 9, 8);
        clay.AsPride(() => clay.As(FigurePart.Loose, () => Tail(clay)));
        clay.As(FigurePart.Ground, () => roof.Lay(clay));
        // it takes him for one of its own
        clay.As(FigurePart.Guest, () => clay.Sized(1.15f, _cat, () =>
            RidgeCat.Sit(clay, Place.World.Turned(6) with { Origin = _cat })));
    }

    /// <summary>One hand holds the ridge, unless it is left behind, and the other one strikes.</summary>
    void Arms(Sculpture clay, StatueBody body, WetRoof roof)
    {
        Stuff Sleeve(Vector3 at) => at.X is > .4f and < .415f or > .45f and < .465f ? _blue
            : at.X < .74f ? !leaps && IsStriped(at with { X = at.X * 1.6f }) ? _streak : _arm : at.X < .76f || at.X > .97f ? _gold : _glove;
        // before the dark clouds it would be lost
        Stuff Striking(Vector3 at) => at.X < .74f ? _blue : Sleeve(at);

        var down = leaps ? body.Arm(-1, body.Shoulder(-1) + new Vector3(-30, -24, 4), new(-1, .3f, .3f), Sleeve, 1.1f)
            : body.Arm(-1, new(4, Ridge + 7, 9.5f), new(-1, .2f, .3f), Sleeve, 1.1f);
        var fingers = leaps ? down.Wrist - down.Elbow : new(-.17f, -.4f, .87f);
        var spread = new StatueHand(clay, _palm, Place.Along(down.Wrist, fingers, new(-.1f, 1, leaps ? .2f : .6f)), -1, leaps ? 1.3f : 1.4f);
        if (leaps) spread.Pose(7, (26, 34, 22));
        else
        {
            // one of them lies on the border of a tile
            spread.Pose(20, (-18, 52, 18), (-18, 50, 16), (-25, 50, 23), (-18, 52, 18));
            // on a bent wrist it would stand off
            var fore = Place.Along(down.Wrist, down.Wrist - down.Elbow, Vector3.UnitZ);
            clay.Tube(StatueWear.Trimmed(_plate, _gold, 1), fore.Front,
                [new(fore.At(0, -13, 0), 4.7f), new(fore.At(0, -9, 0), 4.2f), new(fore.At(0, -3.3f, 0), 4.1f)]);
        }

        // so near to the lamp it would darken his knee
        clay.IsLight = !leaps;
        var up = body.Arm(1, body.Shoulder(1) + (leaps ? new Vector3(9, 5, 34) : new(12, 10, 33)), leaps ? new(1, -.9f, .1f) : new(1, -.6f, -.1f),
            leaps ? Sleeve : Striking);
        var hand = leaps ? Place.Along(up.Wrist, new(-.01f, .72f, .68f), new(-.3f, -.6f, .7f))
            : Place.Along(up.Wrist, new(-.16f, .95f, .35f), new(-.15f, -.25f, 1));
        new StatueHand(clay, leaps ? _glove : _blue, hand, 1, 1.25f).Fist();
        Cuff(clay, Place.Along(hand.Origin, up.Wrist - up.Elbow, hand.Front));
        if (!leaps) Elbow(clay, body.Shoulder(1), up.Elbow, up.Wrist);
        // his hair blows across them
        clay.IsBefore = !leaps;
        clay.As(FigurePart.Weapon, () => Claws(clay, hand));
        clay.IsBefore = clay.IsLight = false;

        if (!leaps)
            roof.Press(Place.Along(down.Wrist with { Y = Ridge } + fingers * 8, fingers with { Y = 0 }, Vector3.UnitY).To(.5f, 0, -.3f), 7.2f, 9);
    }

    void Legs(Sculpture clay, StatueBody body, WetRoof roof)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var (ankle, pole) = (leaps, side) switch
            {
                (true, > 0) => (new Vector3(22, -54, -44), new Vector3(.4f, .1f, 1)),
                (true, _) => (new(-20, -78, -6), new(-.4f, .3f, 1)),
                (_, > 0) => (new(36, Ridge + 9.3f, 15), new(-.25f, 1, .5f)),
                _ => (new(-26, Ridge + 9.3f, 15.5f), new(-1.5f, .25f, 1.1f)),
            };
            var leg = body.Leg(side, ankle, pole, leaps ? Trousers : _crouched.Drawn(Trousers, turn => side > 0 ? turn : .5f - turn));
            if (leaps) Calf(clay, leg.Knee, leg.Ankle - leg.Knee, (leg.Knee - body.Hips.At(side * 7.2f, -2, 0)).Unit() + pole.Unit() * .2f);
            else Boot(clay, leg.Knee, leg.Ankle, side);
            var (shin, toes) = leaps ? (leg.Knee - leg.Ankle, new Vector3(side * .1f, -1, .5f))
                : (new(side * -.1f, 1, .1f), new(side * .6f, 0, 1));
            clay.Shoe(Place.Along(leg.Ankle, shin, toes), Shoe, leaps ? _sole : _welt, 1);
            if (!leaps) roof.Press(Place.Along(leg.Ankle with { Y = Ridge } + toes * 5, toes, Vector3.UnitY), 7.4f, 14);
            var cap = leg.Knee - (leg.Ankle + body.Hips.Origin) / 2 + Vector3.UnitZ * 16;
            clay.Shell(Place.Along(leg.Knee, cap, leg.Ankle - leg.Knee), StatueWear.Trimmed(_plate, _gold, 1.1f),
                leaps ? 7.2f : 8.3f, leaps ? 7.4f : 8.7f, leaps ? 7.6f : 8.8f, 80, 66);
            if (leaps && side < 0) continue;
            var pad = (side > 0 ? Place.World.Turned(8, -14, 6) : Place.World.Turned(-8, -10, -6)) with { Origin = leg.Knee + new Vector3(0, 0, 8.8f) };
            clay.Plate(_ => _blue, _gold, pad, [(0, -9), (5.4f, -6), (7, 1), (5, 6.6f), (0, 8.4f), (-5, 6.6f), (-7, 1), (-5.4f, -6)], 2.4f, 1.5f, .6f, false);
            Paw(clay, pad.To(0, 0, 3));
        }
    }

    /// <summary>On the roof one sees the strap over its instep.</summary>
    Stuff Shoe(Vector3 at) => at.X > .75f ? _gold : at.X > .68f ? _yellow : leaps || at.X is < .42f or > .59f ? _boot
        : at.X is > .45f and < .56f ? _dark : _gold;

    /// <summary>Round his hips; whoever crouches would have it before his arm.</summary>
    void Chain(Sculpture clay, StatueBody body)
    {
        for (var i = 0; i < 30; i++)
        {
            var link = body.Spot(.26f + .035f * MathF.Cos(i / 30f * MathF.Tau), i / 30f, 1.8f);
            clay.Hoop(_copper, i % 2 == 0 ? link : link.Turned(70), 2, .55f);
        }
    }

    Stuff Trousers(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        if (leaps && at.X > .65f) return at.X < .665f || side is > .16f and < .18f ? _gold : side < .17f ? _plate : _blue;
        if (at.X > .52f) return _boot;
        return MathF.Abs(side - .21f) < .006f * Vectors.Step(.02f, .12f, at.X) ? _yellow : leaps || side < .21f ? _thigh : _below;
    }

    /// <summary>In the air a boot is as close as a stocking, and the calf swells in it. Its stripes run on.</summary>
    /// <param name="thigh">the way along it, and a little to where the knee points</param>
    void Calf(Sculpture clay, Vector3 knee, Vector3 shin, Vector3 thigh) => clay.Tube(at => Trousers(at with { X = .7f }), (thigh - shin.Unit()).Unit(),
        [.. new[] { (.1f, 5.4f), (.25f, 6.2f), (.42f, 5.8f), (.58f, 4.4f), (.74f, 2.6f) }.Select(at => new Ring(knee + shin * at.Item1, at.Item2))],
        null, clay.Body!.Group, 60, 60);

    /// <summary>It is full at the calf, highest outside, and narrow above the ankle.</summary>
    void Boot(Sculpture clay, Vector3 knee, Vector3 ankle, int side)
    {
        var shin = ankle - knee;
        clay.Tube(_ankle.Drawn(at => at.X < .05f || MathF.Abs(at.Y - .25f) < .012f ? _gold : IsStriped(at) ? _stripe : _boot, Turn), Vector3.UnitZ,
            [On(.12f, 6.2f), On(.25f, 6.3f), On(.42f, 6), On(.6f, 4.8f), On(.78f, 3.3f), On(.9f, 3.8f)], (t, turn) =>
            {
                var aside = MathF.Cos(turn * MathF.Tau) * side;
                return 3.6f * StatueBody.Bump(t, .34f, .2f) * StatueBody.Bump(aside, 1, .8f)
                    + 1.5f * StatueBody.Bump(t, .5f, .17f) * StatueBody.Bump(aside, -1, .8f) + .6f * _ankle.High(t, Turn(turn));
            }, 0, 60, 60);

        float Turn(float around) => side > 0 ? around : .5f - around;

        Ring On(float along, float wide) => new(knee + shin * along, wide, wide * 1.05f, wide);
    }

    /// <summary>The print of one.</summary>
    void Paw(Sculpture clay, Place on)
    {
        foreach (var (x, y, size) in new[] { (0f, -1.5f, 2.5f), (-3.9f, 1.7f, 1.3f), (-1.5f, 4, 1.4f), (1.6f, 4, 1.4f), (4, 1.7f, 1.3f) })
            clay.Ball(_gold, on.To(x, y, 0), size, size * .9f, .8f);
    }

    /// <summary>It is worn on the arm, and bends with it. The plate of the claws lies on its upper end.</summary>
    void Cuff(Sculpture clay, Place wrist) => clay.Tube(at => at.Z < 1.2f && (leaps || at.X < .5f) ? _gold : _plate, wrist.Front,
        [new(wrist.At(0, -10, 0), 6), new(wrist.At(0, -7, 0), 5.6f), new(wrist.At(0, -3, 0), 5.2f), new(wrist.At(0, 1, 0), 5.2f, 4.6f, 4.8f)]);

    /// <summary>It is laced into leather, and two plates guard the arm above.</summary>
    void Elbow(Sculpture clay, Vector3 shoulder, Vector3 elbow, Vector3 wrist)
    {
        var (upper, fore) = (elbow - shoulder, wrist - elbow);
        for (var i = 0; i < 2; i++)
        {
            var on = Place.Along(shoulder + upper * (.42f + .2f * i), upper, Vector3.UnitZ);
            clay.Tube(StatueWear.Trimmed(_plate, _gold, 1), on.Front, [new(on.At(0, -3, 0), 6.2f), new(on.At(0, 3, 0), 6.8f)], null, 0, 16, 40);
        }
        // the forearm swells below the elbow
        clay.Tube(at => MathF.Abs(at.X - .45f) < .05f ? _gold : _blue, Vector3.UnitZ, [new(elbow + fore * .04f, 4.4f), new(elbow + fore * .25f, 5.4f),
            new(elbow + fore * .5f, 5.4f), new(elbow + fore * .72f, 4.9f)], null, 0, 40, 48);
        BentSleeve.Lay(clay, shoulder, (elbow, wrist), _ => _blue, .9f, clay.Body!.Group);
    }

    /// <summary>A blade grows from each knuckle.</summary>
    void Claws(Sculpture clay, Place hand)
    {
        clay.Plate(_ => _plate, _gold, hand.To(0, 0, 2.4f).Turned(0, 4),
            [(-3.6f, -3), (3.6f, -3), (6.6f, 5.6f), (3.4f, 7.6f), (0, 6.6f), (-3.4f, 7.6f), (-6.6f, 5.6f)], 1.4f, .8f, .8f, false);
        clay.Gem(_bolt[16], _gold, hand.To(0, .8f, 4.4f), 2.2f, 2.4f);
        for (var i = 0; i < 4; i++)
        {
            var aside = i - 1.5f;
            // the middle one is the longest
            var tip = leaps ? 11.4f - MathF.Abs(aside) * .8f : 13 - 1.5f * MathF.Abs(aside + .4f);
            var knuckle = hand.To(aside * (leaps ? 3.3f : 3.6f), tip, .4f).Turned(0, 0, 16 + aside * (leaps ? 12 : 10));
            // a splint for each finger leaves the glove free between them
            clay.Tube(_plate, hand.Front, [new(hand.At(aside * 2.4f, 5, 2.9f), 1.3f, .9f, .9f),
                new(hand.At(aside * 3.2f, tip - 1, 1.6f), 1.5f, 1, 1)], null, 0, 16, 20);
            // all are bent to the same side, like a cat's
            clay.Blade(_blade, knuckle, (leaps ? 37 : 31) - MathF.Abs(aside) * 3, leaps ? 4.3f : 2.1f, new(leaps ? -18 : -8, -3, 8));
            Socket(knuckle, hand.At(aside * 3.2f, tip - 2, 1.4f));
        }
        // and one from the thumb
        var thumb = hand.To(6.6f, 3.4f, 1).Turned(0, 0, 62);
        clay.Blade(_blade, thumb, leaps ? 18 : 13, leaps ? 3.8f : 2, new(-10, -1, 5));
        Socket(thumb, hand.At(5, 2, .6f));

        // it goes over the end of the finger, and the blade is let into it
        void Socket(Place blade, Vector3 finger) => clay.Tube(at => at.X > .66f ? _gilt : _blue, hand.Front,
            [new(finger, 1.6f), new(blade.At(0, -.4f, 0), 2), new(blade.At(0, 1.6f, 0), 2.2f), new(blade.At(0, 3.6f, 0), 1.8f)], null, 0, 30, 32);
    }

    void Tail(Sculpture clay)
    {
        var root = _hips.At(0, 2, -11);
        // whoever crouches has a leg before its root
        Vector3[] way = leaps ? [root, new(-16, 2, -28), new(-42, 4, -32), new(-54, 20, -30), new(-46, 38, -28), new(-40, 54, -26), new(-46, 70, -24)]
            : [root, new(-20, 0, -28), new(-46, -4, -32), new(-67, 8, -30), new(-60, 32, -28), new(-41, 52, -26), new(-46, 70, -24)];
        clay.Tube(at => at.X * 9.5f % 1 < .36f && at.X > .3f ? _yellow : _cloth, Vector3.UnitZ, [.. way.Select((at, i) => new Ring(at, 5 - .42f * i))],
            null, 0, 140, 28);
        var tip = Place.Along(way[^1], way[^1] - way[^2], new(.2f, 0, 1));
        clay.Plate(at => Stuff.Of(_bolt, (at.Y + 4) / 40), _gold, tip, [(-1.5f, -4), (11, 21), (3.6f, 20), (6, 42), (-8, 14), (.4f, 15.6f)], 1.6f, .8f);
    }
}
