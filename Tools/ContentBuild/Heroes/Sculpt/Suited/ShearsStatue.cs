using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Shion in deep water, with her shears.</summary>
sealed class ShearsStatue(Suit suit, ShearsPose pose) : Statue
{
    readonly Place _chest = pose.Chest;

    bool Swims => pose == ShearsPose.Swim;

    public override Vector3 Eyes => _chest.At(0, 26.5f, 1) + new Vector3(0, 9.5f, 8);
    public override float Tall => .92f;
    public override float Away => pose.Away;

    const int Folds = 10;

    /// <summary>Half the size of a bow of the shears.</summary>
    const float High = 8.6f, Wide = 6.6f;

    readonly Stuff[] _gown = [.. Stuff.Run("5AA0FF", "E0FBFF", Finish.Cloth, kind: "gown").Select(stuff => stuff with { Glow = .55f })],
        _ice = pose == ShearsPose.Swim
            // before her hair they have to be lighter than that
            ? Stuff.Run("3A7CF0", "F4FEFF", Finish.Crystal, kind: "ice") : Stuff.Run("245EF0", "9CE2FF", Finish.Crystal);

    readonly Stuff _skin = Stuff.Of("FFE6EC", Finish.Skin), _blouse = Stuff.Of("E6EEFF"), _fold = Stuff.Of("A8B8EC"),
        _thread = Stuff.On(Stuff.Of("E6EEFF"), "4A7CEC"), _lace = new(suit.Panel),
        _bodice = Stuff.Of("2F6EE6"), _seam = Stuff.Of("1E48B0"), _hem = Stuff.Of("F4FBFF", Finish.Cloth, .85f), _blue = new(suit.Colour),
        _woven = Stuff.Of("E4FAFF", glow: .7f) with { Kind = "gown" },
        _inside = Stuff.Of("6AA8F8", glow: .6f), _tights = Stuff.Of("D8DCFA"), _gold = Stuff.Of("FFCB52", Finish.Metal),
        _silver = Stuff.Of("E4EAFA", Finish.Metal), _grip = Stuff.Of("2A3476", Finish.Leather), _gem = Stuff.Of("2A78F0", Finish.Crystal),
        _edge = Stuff.Of("E0FAFF", Finish.Crystal, .3f), _deep = Stuff.Of("1E48C0", Finish.Crystal) with { Kind = "ice" },
        _back = Stuff.Of("7C9CF0", Finish.Metal);

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(15, 12.2f, 8.4f, 13.4f, .78f, .86f, 2.2f), pose.Hips, _chest);
        body.Trunk(at =>
        {
            var side = MathF.Abs(at.Y - .25f);
            var top = .6f + .035f * StatueBody.Bump(side, .085f, .05f) - .02f * Vectors.Step(.15f, .3f, side);
            if (at.X > top + .012f) return side is < .1f and > .012f && side % .022f < .0035f && at.X < .82f ? _fold : _blouse;
            if (at.X > top) return _gold;
            if (side < .035f) return _lace;
            return MathF.Abs(side - .115f) < .0035f || side < .04f ? _seam : _bodice;
        }, true);
        clay.Laces(body, _gold, .33f, .58f, .25f);

        if (Swims) Open(clay, body);
        else Raise(clay, body);

        foreach (var side in new[] { -1, 1 })
        {
            var (knee, ankle) = body.Leg(side, side > 0 ? pose.Right : pose.Left, new(.25f, .3f, 1), Ribbons, .4f);
            clay.Shoe(Place.Along(ankle, knee - ankle, new(-.2f, -.9f, .5f)), _ => _blue, _hem, 1.5f, .84f);
        }
        clay.Skirt(body, Gown, .3f, .255f, 1.255f, v => pose.Gown.Long + 8 * MathF.Sin(v * 9), pose.Gown.Flare, pose.Gown.Wind, Folds, .4f, _inside);
        clay.Skirt(body, Flounce, .3f, .755f, 1.755f, v => 20 + 7 * MathF.Abs(MathF.Sin(StatueWear.Folded(v, Folds) * MathF.PI)), pose.Flounce.Flare,
            pose.Flounce.Wind, Folds, 1.1f, _fold);
        clay.Belt(body, Swims ? StatueWear.Trimmed(_blue, _gold, .6f) : _ => _gold, .305f, .045f, .7f);
        clay.Gem(_gem, _gold, body.Spot(.305f, .25f, 1.2f), 2, 2.4f);
        // a ruffle stands round her neck, with a cord along its edge
        clay.Sheet(at => at.X > .8f ? _lace : _blouse, Ruffle, .3f, null, 14, 160);
        clay.Tube(_lace, Vector3.UnitY, [.. Enumerable.Range(0, 161).Select(i => new Ring(Ruffle(1, i / 160f), .62f))], null, 0, 320, 12);

        Vector3 Ruffle(float u, float v)
        {
            // it is lower behind, where one would see into it
            var high = .1f - .06f * Vectors.Step(.22f, .4f, MathF.Abs(v - .5f));
            return body.On(.84f + u * high, v - .25f, .4f + 1.6f * u * u + .7f * u * MathF.Sin(v * MathF.Tau * 13));
        }
    }

    /// <summary>One hand is free, and the other one holds the shears by a bow.</summary>
    void Raise(Sculpture clay, StatueBody body)
    {
        const int free = -1, holds = 1;
        const float held = .95f, thick = 1.9f;
        // ruffle and arm would throw stripes on the sleeve
        clay.IsLight = true;
        var call = body.Arm(free, body.Shoulder(free) + pose.Free, pose.FreeElbow, Arm);
        WideSleeve(clay, body.Shoulder(free), call.Elbow, call.Wrist);
        new StatueHand(clay, _skin, Place.Along(call.Wrist, pose.Hand.Up, pose.Hand.Back), free, .86f, body.Group)
            .Pose(9, (10, 14, 8), (14, 16, 10), (18, 20, 12), (10, 12, 8));
        clay.IsLight = false;

        var (grip, pole) = (body.Shoulder(holds) + pose.Grip, pose.Elbow);
        var hold = Place.Along(grip, pose.Shaft, pose.Flat);
        var elbow = StatueBody.Bend(body.Shoulder(holds), grip, StatueBody.UpperArm, StatueBody.Forearm + 5, pole);
        var hand = StatueHand.Round(grip, hold.Up, thick, elbow, holds, held);
        var raised = body.Arm(holds, hand.Origin, pole, Arm);
        // her hair falls over the sleeve, but not over the shears
        clay.IsBefore = true;
        new StatueHand(clay, _skin, hand, holds, held, body.Group).Grip(grip, hold.Up, thick);
        clay.As(FigurePart.Weapon, () => Shears(clay, hold));
        clay.IsBefore = false;
        WideSleeve(clay, body.Shoulder(holds), raised.Elbow, raised.Wrist);
    }

    /// <summary>She opens them with both hands, and looks out between the blades.</summary>
    void Open(Sculpture clay, StatueBody body)
    {
        const float thick = 1.4f, size = 1;
        var joint = Place.Along(Eyes + new Vector3(2, -29, 24), new(-.1f, 1, .1f), new(0, -.1f, 1));
        clay.IsBefore = true;
        foreach (var side in new[] { -1, 1 })
        {
            clay.IsLight = false;
            var bow = Half(clay, joint.To(0, 0, side * .7f).Turned(0, side < 0 ? 16 : 0, -side * pose.Open), -side);
            clay.IsLight = true;
            var (on, bar, pole) = (bow.At(side * Wide, -1, 0), bow.Up, new Vector3(side * .6f, -.7f, .9f));
            // it turns the closed fingers to us, which go through the bow
            var elbow = StatueBody.Bend(body.Shoulder(side), on, StatueBody.UpperArm, StatueBody.Forearm + 5, pole) - Vector3.UnitZ * 32;
            var hand = StatueHand.Round(on, bar, thick, elbow, side, size);
            var arm = body.Arm(side, hand.Origin, pole, Arm);
            new StatueHand(clay, _skin, hand, side, size, body.Group).Grip(on, bar, thick);
            CloseSleeve(clay, body.Group, body.Shoulder(side), arm.Elbow, arm.Wrist);
        }
        clay.As(FigurePart.Weapon, () => Rivet(clay, joint));
        clay.IsBefore = false;
        clay.IsLight = false;
    }

    /// <summary>A blade with the bow at its other end, which is on the other side.</summary>
    Place Half(Sculpture clay, Place half, int side)
    {
        var bow = half.To(-side * .8f, -26, 0);
        clay.As(FigurePart.Weapon, () =>
        {
            Bow(clay, bow);
            clay.Tube(at => at.X < .24f ? _gold : at.X < .8f ? _grip : _silver, half.Front, [new(bow.At(0, High, 0), 1.3f),
                new(half.At(-side * .3f, -8, 0), 1.5f), new(half.Origin, 1.6f)], null, 0, 40, 24);
            Blade(clay, half, side, 1.04f);
        });
        return bow;
    }

    void Bow(Sculpture clay, Place bow) => clay.Tube(_gold, bow.Front, [.. Enumerable.Range(0, 99).Select(i => MathF.SinCos(i / 96f * MathF.Tau))
        .Select(turn => new Ring(bow.At(turn.Sin * Wide, turn.Cos * High, 0), 1.1f))], null, 0, 98, 16);

    /// <param name="side">to which its back looks</param>
    void Blade(Sculpture clay, Place blade, int side, float length)
    {
        const int along = 20;
        // the back is a long curve, the edge nearly straight
        (float X, float Y)[] cut = [(-2, -3 * length), .. Enumerable.Range(0, along + 1).Select(i => i / (float)along)
            .Select(t => (Back(t), (48 * t - 2) * length)), (-.5f, 30 * length), (-1, 14 * length)];
        clay.Plate(at => Ground(at.X * side, at.Y / length), _edge, blade, side > 0 ? cut : [.. cut.Reverse().Select(p => (-p.X, p.Y))], .8f, 1.1f);
        if (Swims)
            clay.Tube(_back, blade.Front, [.. Enumerable.Range(0, along + 1).Select(i => i / (float)along).Select(t =>
                new Ring(blade.At((Back(t) - .5f) * side, (48 * t - 2) * length, .4f), 1.3f * MathF.Sqrt(1.02f - t)))], null, 0, 90, 20);
    }

    /// <returns>how far it stands off the middle of the blade, by place along it</returns>
    static float Back(float t) => (2.5f + 19 * t) * MathF.Pow(1 - t, .7f);

    Stuff Arm(Vector3 at) => at.X > (Swims ? .84f : .74f) ? _skin : _blouse;

    /// <summary>Crossed over her shins.</summary>
    Stuff Ribbons(Vector3 at) => at.X > .5f && MathF.Abs(MathF.Sin(at.X * 55) - MathF.Cos(at.Y * MathF.Tau) * .8f) < .22f ? _blue : _tights;

    /// <summary>Its hem is foam.</summary>
    Stuff Gown(Vector3 at)
    {
        var up = (1 - at.X) * 92;
        if (up < 4 + MathF.Sin(at.Y * 140) || up is > 6 and < 6.8f || IsWave(at.Y, up)) return _hem;
        return Water(at, .3f);
    }

    Stuff Flounce(Vector3 at) => at.X is > .92f or > .8f and < .84f ? _hem
        : Swims && at.X < .8f && StatueWear.IsWave(new(StatueWear.Pleated(at, Folds).Y * 240, at.X * 26), 4,
            .14f * Vectors.Step(.3f, .8f, at.X)) ? _woven : Water(at);

    /// <summary>It is darker in the depth of each fold, and one side of its ridge is bright.</summary>
    /// <param name="light">how much lighter it is than what lies over it</param>
    Stuff Water(Vector3 at, float light = 0)
    {
        var off = StatueWear.Pleat(at, Folds);
        return Stuff.Of(_gown, .16f + light + at.X * .46f - (MathF.Abs(off) < .03f + .12f * at.X ? .6f : 0) + (off > .3f ? .35f : 0));
    }

    /// <summary>Waves are stitched above the hem, and drops over each of them.</summary>
    static bool IsWave(float turn, float up)
    {
        var (wave, crest) = (turn * 22 % 1, 11 + 2.6f * MathF.Abs(MathF.Sin(turn * 22 * MathF.PI)));
        return MathF.Abs(up - crest) < .45f || MathF.Abs(up - crest - 1.7f) < .22f
            || MathF.Pow((wave - .5f) * 3.4f, 2) + MathF.Pow(up - 19.5f, 2) < .8f;
    }

    /// <summary>Full above the elbow, and wide at its end.</summary>
    void WideSleeve(Sculpture clay, Vector3 shoulder, Vector3 elbow, Vector3 wrist)
    {
        var (upper, fore) = ((elbow - shoulder).Unit(), (wrist - elbow).Unit());
        // gathered where it begins, over the joint, and above the elbow
        clay.Sleeve(Place.Along(shoulder - upper * 3.5f, upper, Vector3.UnitZ), at => StatueWear.Gathered(_blouse, at, 1), 27,
            u => 3.8f + 2.8f * MathF.Sin(MathF.Pow(u, .55f) * MathF.PI), 11, .7f);
        clay.Bangle(_gold, shoulder + upper * 23, upper, 4, .8f);
        clay.Sleeve(Place.Along(elbow + fore * 2, fore, Vector3.UnitZ),
            at => at.X is > .92f or > .84f and < .88f ? _hem : at.X < .05f ? _gold : _blue, 15, u => 4.2f + 5 * u * u, 9, .9f, 3);
        clay.Bangle(_gold, wrist - fore * .5f, fore, 2.6f, .6f);
    }

    /// <summary>A border of waves runs round the end of her sleeve, below a golden braid.</summary>
    Stuff Sewn(Vector3 at) => at.X is > .5f and < .54f ? _gold : at.X > .54f && StatueWear.IsWave(new(at.Y * 57.6f, at.X * 25), 3.6f, .13f) ? _thread : _blouse;

    /// <summary>It goes round the elbow, and ends in a close cuff.</summary>
    void CloseSleeve(Sculpture clay, int group, Vector3 shoulder, Vector3 elbow, Vector3 wrist)
    {
        var (upper, fore) = ((elbow - shoulder).Unit(), (wrist - elbow).Unit());
        clay.Sleeve(Place.Along(shoulder - upper * 3.5f, upper, Vector3.UnitZ), at => StatueWear.Gathered(Sewn, at, 1), 25,
            u => 3.6f + 5.2f * MathF.Sin(MathF.Pow(u, .76f) * MathF.PI), 11, .7f, group: group);
        // a band gathers it above the elbow
        clay.Sleeve(Place.Along(shoulder + upper * 20.4f, upper, Vector3.UnitZ), at => at.X is < .22f or > .78f ? _gold : _blue, 3.4f,
            u => 5.3f - .5f * u, 2, .1f);
        clay.Sleeve(Place.Along(elbow + fore * 11.5f, fore, Vector3.UnitZ), at => at.X > .72f ? _hem : at.X is < .1f or > .62f ? _gold : _blue,
            13, u => 4.4f - 2.1f * u + .3f * Vectors.Step(.75f, 1, u), 8, .1f);
    }

    /// <summary>A blade of ice has a ridge, on one side of which it is as deep as the sea.</summary>
    Stuff Ground(float aside, float up)
    {
        var ridge = 3.6f * (1 - MathF.Pow(MathF.Max(0, up) / 46, 1.6f));
        var gleam = (aside * .7f + up) % 23 is > 12 and < 16 ? .22f : 0;
        if (Swims)
        {
            // ground to a narrow bright edge; its back is thick from a ridge on. Between them it mirrors her hair and the light of the water
            var t = Math.Clamp((up + 2) / 48, 0, 1);
            var across = aside / MathF.Max(.1f, Back(t));
            if (across < .2f) return _ice[^1];
            if (across is < .26f or > .78f) return _deep;
            if (across > .72f) return _ice[^1];
            var mirrored = (up + aside * .9f) % 19;
            return mirrored is > 11 and < 15.5f or > 16.4f and < 17.2f ? Stuff.Of(_ice, .9f) : Stuff.Of(_ice, .3f + .35f * t);
        }
        return Stuff.Of(_ice, aside > ridge ? up / 130 + gleam : .76f + up / 190);
    }

    /// <summary>Nearly closed, with one bow beside the other.</summary>
    void Shears(Sculpture clay, Place hold)
    {
        const float joint = 26;
        foreach (var side in new[] { -1, 1 })
        {
            Bow(clay, hold.To(side * (Wide + .9f), 0, 0));
            clay.Tube(at => at.X is > .2f and < .7f ? _grip : _silver, hold.Front, [new(hold.At(side * 5.6f, High, 0), 1.2f),
                new(hold.At(side * 2.6f, High + 8, 0), 1.3f), new(hold.At(side * .4f, joint, 0), 1.5f)], null, 0, 40, 24);
            Blade(clay, hold.To(0, joint, side * .7f).Turned(0, 0, side * pose.Open), side, 1);
        }
        Rivet(clay, hold.To(0, joint, 0));
    }

    void Rivet(Sculpture clay, Place joint)
    {
        clay.Ball(_gold, joint.To(0, 0, 1.4f), 4, 4, 1.8f);
        clay.Gem(_gem, _gold, joint.To(0, 0, 3), 1.7f, 2);
    }
}
