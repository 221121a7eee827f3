using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Touya draws a line towards the viewer with his sword.</summary>
sealed class RulerStatue(Suit suit, RulerPose pose) : Statue
{
    readonly Place _chest = pose.Chest;

    bool Cuts => pose == RulerPose.Cut;

    public override Vector3 Eyes => _chest.At(0, 27, 1) + new Vector3(-1, 8.5f, 8);
    public override float Tall => Cuts ? .88f : .96f;
    public override float Away => 125;

    // what comes at us is paler than what lies behind it
    readonly Stuff[] _glass = pose == RulerPose.Cut
        ? Stuff.Run("6AA2F4", "FFFFFF", Finish.Crystal, kind: "glass") : Stuff.Run("1238D0", "7AD0FF", Finish.Crystal);
    readonly Stuff[] _pane = [.. Stuff.Run("1238D0", "7AD0FF", Finish.Crystal).Select(static stuff => stuff with { Clear = .2f })];

    readonly Stuff _under = new(suit.Panel) { Kind = "under" };
    readonly Stuff _skin = Stuff.Of("FFEBE2", Finish.Skin), _cloth = new(suit.Cloth), _shining = new Stuff(suit.Panel) with { Glow = .85f },
        _sewn = Stuff.On(new(suit.Panel), "7AB4F0"),
        _trousers = new(suit.Cloth.Mix(Tone.Hex("7E9CF4"), .45f), Finish.Cloth, .22f),
        _panel = new(suit.Panel),
        _gold = Stuff.Of("FFC84A", Finish.Metal), _glove = Stuff.Of("EEF2FC", glow: .35f) with { IsGlove = true }, _leather = new(suit.Colour, Finish.Leather),
        _gem = Stuff.Of("2A6AF0", Finish.Crystal), _steel = Stuff.Of("C8ECFF", Finish.Crystal, .3f), _ink = Stuff.Of("16306E"),
        _rail = Stuff.Of("D8E2FF", Finish.Metal), _ridge = Stuff.Of("2450C8", Finish.Crystal) with { Kind = "glass" },
        _hilt = Stuff.Of("5A3224", Finish.Leather), _braid = Stuff.Of("FFC84A", Finish.Leather, .3f), _lining = Stuff.Of("5AA0F0", glow: .25f);

    /// <summary>He turns to his sword, and both armpits and the belt pull at his coat. Its buttons hold the cloth between them flat.</summary>
    static readonly Creases _drawnUp = new(.8f, new(new(.66f, .4f), new(.44f, .33f), .03f, .9f), new(new(.6f, .08f), new(.5f, .2f), .035f, -.9f),
        new(new(.31f, .3f), new(.46f, .28f), .02f, .9f), new(new(.31f, .17f), new(.46f, .2f), .025f, .9f));

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(18.8f, 15, Cuts ? 12 : 10.8f, 12.6f, Cuts ? 1.06f : .94f, 1, Neck: 1.1f), pose.Hips, _chest);
        body.Trunk(_drawnUp.Drawn(Trunk), true);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                clay.Ball(_gold, _chest.To(side * 4.6f, 3 - i * 6.5f, 11.7f - i * .7f), 1, 1, .7f);
        Adjust(clay, body);
        Draw(clay, body);
        if (pose != RulerPose.Strike) Wing(clay);
        foreach (var side in new[] { -1, 1 }) Leg(clay, body, side);
        clay.Collar(_chest, StatueWear.Trimmed(_leather, _gold), 10);
        clay.Gem(_gem, _gold, body.Spot(.63f, .25f, .6f), 2.3f, 3.2f);
        clay.Belt(body, StatueWear.Trimmed(_panel, _gold, .4f), .865f, .07f, .7f);
        // over a raised arm they would hang in the air
        var joint = Place.Along(body.Shoulder(1), _chest.Way(.8f, .75f, .15f), _chest.Front);
        for (var i = 2; i >= 0; i--)
            clay.Shell(joint.To(1 + i * 2.3f, -2.4f - i * 2.6f, 0), StatueWear.Trimmed(_leather, _gold), 9.4f, 10, 9.4f - i * .3f, 56, 56);
        if (Cuts) Cords(clay, body);
        clay.Skirt(body, at => Tail(at, 60, 84, _shining, 3), .26f, -.3f, .15f, v => 84, 20, new(34, 24, -26), 3, .8f, _lining);
        clay.Skirt(body, at => Tail(at, 60, 84, _panel, 5), .26f, .42f, .8f, v => 84, 22, new(-50, 38, -2), 5, .8f, _lining);
        clay.Skirt(body, at => Tail(at, 16, 14, _panel, 2), .27f, .1f, .245f, v => 17 - 6 * v, 5, new(2, 1, 5), 2, 1.6f, _lining);
        clay.Skirt(body, at => Tail(at, 16, 14, _panel, 2), .27f, .255f, .4f, v => 11 + 6 * v, 5, new(-2, 1, 5), 2, 1.6f, _lining);
        clay.Belt(body, at => at.X is > .2f and < .8f && at.Y * 60 % 1 < .14f ? _ink : _gold, .275f, .05f, .9f);
    }

    /// <summary>Two of gold hang from his shoulder to the buttons, one lower than the other.</summary>
    void Cords(Sculpture clay, StatueBody body)
    {
        foreach (var (ends, sags) in new[] { (.545f, .05f), (.46f, .09f) })
            clay.Tube(_braid, body.Chest.Front, [.. Enumerable.Range(0, 17).Select(i => i / 16f)
                .Select(t => new Ring(body.On(.72f + (ends - .72f) * t - sags * MathF.Sin(t * MathF.PI), .03f + .165f * t, 1.6f), .62f))], null, 0, 60, 16);
    }

    Stuff Trunk(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        if (at.X > .88f) return _skin;
        if (at.X > .8f) return _panel;
        if (at.X < .24f) return _cloth;
        return side < StatueBody.Lapel(at.X) ? at.Y > .287f ? _under : _panel : side < StatueBody.Lapel(at.X) + .008f ? _gold : _cloth;
    }

    /// <summary>A stripe like those of his trousers runs down to the cuff.</summary>
    Stuff Sleeve(Vector3 at)
    {
        if (at.X > .78f) return at.X < .8f ? _gold : _leather;
        var off = MathF.Abs(MathF.IEEERemainder(at.Y, .5f));
        return !Cuts || off > .052f ? _cloth : off > .036f ? _gold : _leather;
    }

    /// <summary>Two fingers set his glasses right.</summary>
    void Adjust(Sculpture clay, StatueBody body)
    {
        clay.IsBefore = true;
        var temple = Eyes + new Vector3(-9.2f, -3.4f, 5) * (.96f / Tall);
        var way = new Vector3(.5f, 1, .05f).Unit();
        var raised = body.Arm(-1, temple - way * 19, Cuts ? new(-.3f, -1, .45f) : new(-1, -.7f, .1f), Sleeve);
        new StatueHand(clay, _glove, Place.Along(raised.Wrist, way, new(-.3f, -.2f, 1)), -1, 1.12f)
            .Pose(0, (10, 12, 8), (14, 18, 10), (62, 80, 40), (70, 84, 40));
        Cuff(clay, raised);
        clay.IsBefore = false;
    }

    /// <summary>The other hand has drawn the sword.</summary>
    void Draw(Sculpture clay, StatueBody body)
    {
        var (shaft, grip, pole, size) = (pose.Blade.Unit(), body.Shoulder(1) + pose.Grip, pose.Elbow, Cuts ? 1.24f : 1.08f);
        var elbow = StatueBody.Bend(body.Shoulder(1), grip, StatueBody.UpperArm, StatueBody.Forearm + 5, pole) - Vector3.UnitZ * (Cuts ? 120 : 75);
        var hand = StatueHand.Round(grip, shaft, 1.6f, elbow, 1, size);
        Cuff(clay, body.Arm(1, hand.Origin, pole, Sleeve));
        // before us the thumb lies along the hilt, and points at the guard
        var near = (Vector3.UnitZ - shaft * shaft.Z).Unit();
        new StatueHand(clay, _glove, hand, 1, size).Grip(grip, shaft, 1.6f,
            Cuts ? [grip + shaft * 6 + near * 2 + Vector3.UnitY * 2.6f, grip + shaft * 9 + near * 2.6f + Vector3.UnitY * 1.6f,
                grip + shaft * 12 + near * 2.4f] : null);
        clay.As(FigurePart.Weapon, () => Sword(clay, Place.Along(grip + shaft * pose.Hilt, shaft, new(-.32f, .66f, .66f))));
    }

    /// <summary>Further ones stand behind his shoulder like a wing.</summary>
    void Wing(Sculpture clay)
    {
        var wing = Place.World.Turned(-30, 14, -10) with { Origin = _chest.Origin };
        for (var i = 0; i < 4; i++)
            clay.AsPride(() =>
            {
                var (place, half) = (wing.To(Cuts ? 11.5f : 7.5f, Cuts ? -1 : 2, -22 - i * 2).Turned(0, 0, 12 + i * 20), 6.5f - i * .5f);
                Ruler(clay, _pane, place, half, 13, 67 - i * (Cuts ? 8.5f : 7));
                if (Cuts) Hinge(clay, place.To(0, 13, 0), half);
            });
    }

    void Leg(Sculpture clay, StatueBody body, int side)
    {
        var (knee, ankle) = body.Leg(side, side > 0 ? new(40, -66, 4) : Cuts ? new(-52, -74, -4) : new(-30, -74, -36),
            new(side * .5f, .2f, 1),
            at => at.X > .54f ? MathF.Abs(at.Y - .25f) is < .008f or > .1f and < .115f ? _gold : _leather : at.X > .52f ? _gold
                : MathF.Abs(at.Y - (side < 0 ? .42f : .08f)) is var off && off < .03f ? _leather : off < .042f ? _gold : _trousers, 1.4f);
        clay.Shoe(Place.Along(ankle, knee - ankle, new(side * .3f, -.3f, 1)), _ => _leather, _ink);
    }

    /// <summary>Its folds open towards the hem.</summary>
    Stuff Tail(Vector3 at, float wide, float high, Stuff cloth, int folds)
    {
        var woven = Rosettes(StatueWear.Pleated(at, folds), wide, high, cloth);
        return at.Z > .8f && StatueWear.Pleat(at, folds) is > -.02f and var off && off < .26f * at.X - .03f ? woven.Folded(.8f) : woven;
    }

    /// <summary>The tails of his coat are sewn over with what a pair of compasses draws first: circles through each other's middles.</summary>
    Stuff Rosettes(Vector3 at, float wide, float high, Stuff cloth)
    {
        const float radius = 4.6f, row = radius * .866f;
        if (at.Z < .8f) return _gold;
        var (x, y) = (at.Y * wide, at.X * high);
        for (var i = (int)MathF.Floor(y / row) - 1; i < y / row + 2; i++)
        {
            var (down, shift) = (y - i * row, i % 2 * radius / 2);
            var reach = radius * radius - down * down;
            if (reach < 0) continue;
            // the circle's two sides on this level, of which one lies in each radius
            foreach (var side in new[] { -1, 1 })
                if (MathF.Abs(MathF.IEEERemainder(x - shift - side * MathF.Sqrt(reach), radius)) * MathF.Sqrt(reach) / radius < .13f)
                    return _sewn;
        }
        return cloth;
    }

    /// <summary>Gloves begin within it.</summary>
    void Cuff(Sculpture clay, (Vector3 Elbow, Vector3 Wrist) arm)
    {
        var fore = arm.Wrist - arm.Elbow;
        clay.Sleeve(Place.Along(arm.Elbow + fore * .84f, fore, Vector3.UnitZ), StatueWear.Trimmed(_leather, _gold, .5f), 4.6f, u => 3 + .7f * u, 3, .1f);
    }

    void Sword(Sculpture clay, Place grip)
    {
        // before us one has to see that hilt and blade are one line
        var (end, thick) = Cuts ? (17.5f, 2.1f) : (13.5f, 1.7f);
        clay.Tube(_hilt, grip.Front, [new(grip.At(0, 1.5f - end, 0), thick), new(grip.At(0, 0, 0), thick - .1f), new(grip.At(0, 9, 0), thick)],
            (t, _) => .15f * MathF.Sin(t * 80), 0, 60, 24);
        clay.Ball(_gold, grip.To(0, -end, 0), 2.6f, 2.2f, 2.6f);
        if (Cuts) Guard(clay, grip.To(0, 10, 0));
        else
        {
            clay.Plate(_ => _gold, _gold, grip.To(0, 10, 0), [(-11, 2.6f), (-9, -1.4f), (0, -2.4f), (9, -1.4f), (11, 2.6f), (5, 2), (-5, 2)], 1.7f, .8f);
            clay.Gem(_gem, _gold, grip.To(0, 10, 1.9f), 1.6f, 1.8f);
        }
        Ruler(clay, _glass, grip, Cuts ? 5.8f : 7.2f, Cuts ? 10 : 12, Cuts ? 68 : 71, Cuts ? 1.8f : 2.2f, Cuts);
        // its lower side is as thick as a rail
        if (Cuts) clay.Tube(_rail, grip.Front, [new(grip.At(-6, 10, -.4f), 1.2f), new(grip.At(-6, 30, -.4f), 1.15f), new(grip.At(-6, 48, -.4f), 1),
            new(grip.At(-5.9f, 65, -.2f), .6f), new(grip.At(-4.7f, 67.9f, 0), .1f)], null, 0, 90, 24);
    }

    /// <summary>A straight bar, round so that it shines along its whole length, with a knob at either end.</summary>
    void Guard(Sculpture clay, Place middle)
    {
        clay.Tube(_gold, middle.Up, [new(middle.At(-10, 0, 0), 2.7f), new(middle.At(0, 0, 0), 3.1f), new(middle.At(10, 0, 0), 2.7f)], null, 0, 60, 24);
        foreach (var side in new[] { -1, 1 }) clay.Ball(_gold, middle.To(side * 10.4f, 0, 0), 2.2f, 3.3f, 3.3f);
        // the blade is let into it
        clay.Tube(at => at.X > .8f ? _rail : _braid, middle.Front, [new(middle.At(-.4f, 0, 0), 7.2f, 2.5f, 2.5f, 6),
            new(middle.At(-.4f, 3, 0), 7.2f, 2.5f, 2.5f, 6), new(middle.At(-.4f, 4.8f, 0), 7.2f, 2.5f, 2.5f, 6)], null, 0, 24, 72);
        clay.Gem(_gem, _gold, Place.Along(middle.At(0, .9f, 2.9f), middle.Up - middle.Front * .4f, middle.Front + middle.Up * .4f), 2.2f, 2.2f);
    }

    /// <summary>Brass clasps the foot of a pane and is riveted to it; it turns round a pin, like that of a folding rule.</summary>
    void Hinge(Sculpture clay, Place foot, float half)
    {
        clay.Plate(_ => _gold, _gold, foot, [(-half - .5f, 5.4f), (-half - .5f, -.5f), (-half * .45f, -5.5f), (half * .45f, -5.5f), (half + .5f, -.5f),
            (half + .5f, 5.4f), (0, 3.2f)], 1.6f, .8f);
        foreach (var side in new[] { -1, 1 }) clay.Ball(_rail, foot.To(side * half * .68f, 2.2f, 2), .8f, .8f, .6f);
        clay.Ball(_rail, foot.To(0, -1.6f, 1.8f), 2.4f, 2.4f, 1.2f);
        clay.Ball(_ink, foot.To(0, -1.6f, 3), .9f, .9f, .5f);
    }

    /// <summary>A pane of glass with marks along one side, of which every fifth is longer.</summary>
    void Ruler(Sculpture clay, Stuff[] glass, Place place, float half, float from, float to, float thick = 1, bool isSlanted = false) => clay.Plate(at =>
    {
        const float step = 2.2f;
        var (x, y) = (at.X + half, at.Y - from);
        var mark = (int)MathF.Round(y / step);
        var length = half * (mark % 10 == 0 ? .84f : mark % 5 == 0 ? .63f : .42f);
        if (mark > 0 && x < length && MathF.Abs(y - mark * step) < .22f) return _ink;
        if (IsEngraved(x / half - 1.24f, y / half - 2.3f)) return glass[^1];
        // the upper one is ground
        if (isSlanted && x > half * 1.58f) return x < half * 1.64f ? _ridge : glass[^1];
        var isGleam = (x * .8f + y) % 30 is > 9 and < 15 or > 17 and < 18.5f;
        // the pale one mirrors the window, and is plain beside that
        var (deep, bright) = isSlanted ? (8, 15) : (18, 6);
        return glass[(int)Math.Clamp(y / (to - from) * deep + (isGleam ? bright : 0), 0, 23)];
    }, _steel, place, [(-half, from), (half, from), .. isSlanted ? new[] { (half, to - 22), (-half * .8f, to), (-half, to - 3) }
        : [(half, to - 11), (-half * .2f, to), (-half, to - 8)]], thick, 1.1f);

    /// <summary>A compass rose, from which a line runs to the tip; in halves of the ruler's breadth.</summary>
    static bool IsEngraved(float aside, float up)
    {
        var (far, turn) = (MathF.Sqrt(aside * aside + up * up), MathF.Atan2(up, aside) / MathF.Tau * 16);
        return MathF.Abs(far - .56f) < .035f || far is > .4f and < .56f && MathF.Abs(turn - MathF.Round(turn)) < .1f
            || MathF.Sqrt(MathF.Abs(aside)) + MathF.Sqrt(MathF.Abs(up)) < .6f || MathF.Abs(aside) < .025f && up > .56f;
    }
}
