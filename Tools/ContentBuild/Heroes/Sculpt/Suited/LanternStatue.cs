using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Itsuki comes out of the fog with his lantern, and tips his hat to us.</summary>
/// <param name="isOnCard">where his head is tilted as its locks need it</param>
sealed class LanternStatue(Suit suit, bool isOnCard = false) : Statue
{
    static readonly Place _hips = Place.World.Turned(-30, 8, 13);
    static readonly Place _chest = Place.World.Turned(20, 14, -22) with { Origin = _hips.At(-1, 31, 3) };

    public override Vector3 Eyes => _chest.At(0, 26, 1) + new Vector3(0, 9.5f, 8);
    public override float Tall => .94f;
    public override bool Hides(string part) => isOnCard && part is "back0" or "back1" or "back2" or "back3" or "tie";

    readonly Stuff[] _night = Stuff.Run("3048B0", "46B4E0", Finish.Silk, kind: "cloak"), _warm = Stuff.Run("FFC04A", "5A2A5A", Finish.Leather);

    /// <summary>What rises out of the folds of his cloak.</summary>
    readonly Stuff[] _moonlit = [.. Stuff.Run("4A68D8", "5AC4F0", Finish.Silk, kind: "cloak").Select(static stuff => stuff with { Glow = .55f })];

    readonly Stuff[] _ice = [.. Stuff.Run("2E86F0", "FFFFFF", Finish.Crystal).Select(static stuff => stuff with { Glow = .3f })];

    readonly PaintedStuff _pane = new(LeadedPane.Wide, LeadedPane.High, Finish.Crystal, .6f, LeadedPane.Paint, 30),
        _flame = new(LampFlame.Wide, LampFlame.High, Finish.Crystal, 1, LampFlame.Paint, 30);

    const int Folds = 4;

    readonly Stuff _hair = Hair("1E2E9A"), _shade = Hair("141C6A"), _lit = Hair("FFB04A", .5f);

    readonly Stuff _coat = new(suit.Colour.Mix(Tone.Hex("5A8AF0"), .3f), Glow: .2f) { Kind = "coat" }, _valley = Stuff.Of("26387E") with { Kind = "coat" },
        _ridge = Stuff.Of("92A8F0", glow: .3f) with { Kind = "coat" };

    readonly Stuff _silk = Stuff.Of("FFC85A", glow: .3f) with { Kind = "coat" };

    /// <summary>The shirt where the lantern shines on it, and beyond its seam.</summary>
    readonly Stuff _shirt = Stuff.Of("FFEBC0", glow: .12f) with { Kind = "shirt" }, _under = Stuff.Of("FFEBC0", glow: .12f) with { Kind = "under" };
    readonly Stuff _damask = Stuff.On(Stuff.Of("FFEBC0", glow: .12f) with { Kind = "shirt" }, "F6C07A"),
        _damaskUnder = Stuff.On(Stuff.Of("FFEBC0", glow: .12f) with { Kind = "under" }, "F6C07A");

    /// <summary>Trousers, which are light enough to stand out from the shade between both legs.</summary>
    readonly Stuff _leg = isOnCard ? Stuff.Of("C87496", glow: .35f) : new(suit.Cloth.Mix(Tone.Hex("0C0E24"), .45f));

    readonly Stuff _skin = Stuff.Of("FFE2D2", Finish.Skin), _cloth = new(suit.Cloth.Mix(Tone.Hex("0C0E24"), .6f)), _panel = new(suit.Panel),
        _boot = Stuff.Of("6A4234", Finish.Leather), _glove = Stuff.Of("FFF6EA", glow: .25f) with { IsGlove = true }, _belt = Stuff.Of("2A2A5A", Finish.Leather),
        _pale = Stuff.Of("FFFAF0", glow: .7f) with { IsGlove = true },
        _gold = Stuff.Of("FFC84A", Finish.Metal), _brass = Stuff.Of("FFC84A", Finish.Leather), _gem = Stuff.Of("2A6AF0", Finish.Crystal),
        _steel = Stuff.Of("D8DCF6", Finish.Metal),
        _iron = Stuff.Of("4A2A3A", Finish.Metal), _blued = Stuff.Of("6A7AD0", Finish.Metal),
        _flare = Stuff.Of("FFE0A0", Finish.Leather, .6f), _dusk = Stuff.Of("2A2A78", Finish.Leather),
        _ember = Stuff.Of("FFA02E", Finish.Crystal, 1),
        _roof = Stuff.Of("3450B8", Finish.Leather), _lining = Stuff.Of("F0A050", Finish.Silk, .75f);

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(20.8f, 16.8f, isOnCard ? 12 : 10.6f, 13.4f, .94f, .96f) { Elbows = isOnCard ? 1 : 0 }, _hips, _chest);
        var trousers = Creases.Trunk.Drawn(_ => _leg);
        body.Trunk(at => isOnCard && at.X < .24f ? trousers(at) : Trunk(at), true);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
                clay.Ball(_gold, _chest.To(side < 0 ? -4.8f : 3.2f, .8f - i * 6.3f, 11.7f - i * .7f), 1.1f, 1.1f, .8f);
        if (isOnCard) WatchChain.Lay(clay, body, new(.56f, .2f), new(.57f, .335f));
        Arms(clay, body);
        foreach (var side in new[] { -1, 1 }) Leg(clay, body, side);
        clay.Skirt(body, Coat, .28f, .27f, .78f, v => 40 + 40 * MathF.Sqrt(v), 22, new(-44, 20, -14), Folds, .9f, _lining);
        clay.Skirt(body, Coat, .28f, -.24f, .2f, v => 80 - 34 * v * v, 18, new(30, 16, -20), Folds, .9f, _valley);
        clay.Belt(body, StatueWear.Trimmed(_belt, _gold, .4f), .292f, .064f, 1.3f);
        clay.Belt(body, at => at.X > .86f ? _gold : _panel, .865f, .075f, .7f);
        clay.Shell(body.Spot(.29f, .25f, -6).Turned(0, 90), at => at.Z < .8f ? _gold : _brass, 9, 9, 9, 24, 21, .8f);
        clay.As(FigurePart.Loose, () =>
        {
            if (!isOnCard) Cape(clay, _chest.At(28, -6, -34));
            clay.AsPride(() => Cloak(clay));
        });
        // in a film their shadows would fray on his shoulder
        clay.IsLight = !isOnCard;
        clay.Collar(_chest.To(0, 0, 4), at => at.Z < 1 || isOnCard && at.Z is > 2.1f and < 2.6f ? _gold : _coat, 10);
        clay.Gem(_gem, _gold, body.Spot(.74f, .25f, 1.4f), 2.6f, 3.4f);
    }

    Stuff Trunk(Vector3 at)
    {
        var side = MathF.Abs(at.Y - .25f);
        if (at.X > .88f) return _skin;
        if (at.X > .8f) return _panel;
        if (at.X < .24f) return _cloth;
        // the side that we see less of is narrower, too
        var lapel = StatueBody.Lapel(at.X) * (at.Y > .25f ? .9f : .52f);
        if (side >= lapel) return side < lapel + .008f ? _gold : _coat;
        return at.Y > .287f ? IsWoven(at) ? _damaskUnder : _under : IsWoven(at) ? _damask : _shirt;
    }

    Stuff Sleeve(Vector3 at) => at.X < .88f ? _coat : _glove;

    /// <summary>One hand holds the lantern, and the other one tips his hat.</summary>
    void Arms(Sculpture clay, StatueBody body)
    {
        var shaft = new Vector3(.05f, .87f, .44f).Unit();
        var grip = Eyes + new Vector3(26.8f, -25.5f, 18);
        // its shadow would cut his shirt in pieces
        clay.IsLight = true;
        var (held, pole) = isOnCard ? (grip - shaft * 33, new Vector3(.9f, -.4f, -.4f)) : (grip, new(.5f, -1, .2f));
        var holds = body.Hold(1, held, shaft, 1.7f, pole, Sleeve, _glove, isOnCard ? 1.1f : .95f, .92f, isOnCard ? .8f : .4f,
            covered: isOnCard ? .8f : 0);
        if (isOnCard) BentSleeve.Lay(clay, body.Shoulder(1), holds, Sleeve, .92f, body.Group, 1.2f, _pulled);
        Cuff(clay, holds, .8f);
        clay.IsLight = false;
        clay.As(FigurePart.Weapon, () => Lantern(clay, Place.Along(grip, shaft, new(0, -.5f, 1))));

        clay.IsBefore = true;
        var raised = body.Arm(-1, Eyes + new Vector3(-16.5f, -1, 13), new(-.2f, -.75f, .6f),
            _bent.Drawn(at => isOnCard && at.X is > .155f and < .178f ? _gold : Sleeve(at)), .8f, 0);
        var fore = raised.Wrist - raised.Elbow;
        // the wrist leans to the hat, and its cuff with it
        var aside = isOnCard ? new Vector3(1.1f, 0, 0) + fore * .1f : default;
        Cuff(clay, (raised.Elbow + aside, raised.Wrist + aside));
        new StatueHand(clay, _pale, Place.Along(raised.Wrist, new(.6f, .78f, .1f), new(-.4f, .25f, .8f)), -1, 1.05f, body.Group)
            { IsThumbBelow = true, Cuff = isOnCard ? new(Place.Along(raised.Wrist + fore.Unit() * .6f, fore, Vector3.UnitZ), 2.9f, 2.9f) : null }
            .Pose(1.5f, (20, 36, 8), (30, 44, 12), (32, 46, 14), (34, 48, 14));
        if (isOnCard) Locks(clay);
        clay.IsBefore = false;
    }

    void Leg(Sculpture clay, StatueBody body, int side)
    {
        var (knee, ankle) = body.Leg(side, _hips.Origin + (side < 0 ? new Vector3(-18, -86, 8) : new(20, -82, -20)), new(side * .25f, .1f, 1),
            at => at.X > .5f ? _boot : at.X > .48f || MathF.Abs(at.Y - (side > 0 ? .4f : .1f)) < .018f ? _gold : _leg, .5f);
        clay.Shoe(Place.Along(ankle, knee - ankle, new(side * .3f, -.2f, 1)), _ => _boot, _belt);
    }

    static Stuff Hair(string colour, float glow = 0) => Stuff.Of(colour, glow: glow) with { Kind = "hair", IsMatt = true, IsDull = true };

    /// <summary>Hair that ends in points beside his cheek, where the lamp lights its edges.</summary>
    void Locks(Sculpture clay)
    {
        (Vector2 Root, Vector2 Tip, float Wide)[] locks = [(new(12.5f, 8.9f), new(15.4f, -1), 2.7f), (new(11.4f, 8.4f), new(12.6f, -5), 3),
            (new(10.2f, 7.8f), new(9.6f, -3.4f), 2.4f)];
        foreach (var (root, tip, wide) in locks)
            clay.Sheet(at => at.Y > .86f - .16f * at.X ? _lit : at.Y > .42f ? _hair : _shade, (u, v) =>
            {
                var middle = Vector2.Lerp(root, tip, u) + new Vector2(MathF.Sin(u * MathF.PI) * .7f, 0);
                var half = wide * MathF.Pow(1 - u, .8f) + .02f;
                return Eyes + new Vector3(middle.X + (v * 2 - 1) * half, middle.Y + (v * 2 - 1) * half * .42f * (1 - u), 1 - MathF.Abs(v * 2 - 1) * .8f);
            }, 0, null, 36, 12);
    }

    /// <summary>They run from the crook of the arm with the hat, over the side that we see.</summary>
    static readonly Creases _bent = new(2.1f, new(new(.49f, .26f), new(.3f, -.06f), .1f, .9f), new(new(.51f, .26f), new(.68f, -.04f), .1f, -.9f),
        new(new(.49f, .26f), new(.3f, .56f), .1f, -.9f), new(new(.51f, .26f), new(.68f, .54f), .1f, .9f));

    /// <summary>Those of the arm with the lantern: one from its crook, and one where it leaves the shoulder.</summary>
    static readonly Crease[] _pulled = [new(new(.53f, .29f), new(.74f, -.06f), .08f, -.9f), new(new(.12f, -.26f), new(.34f, .06f), .08f, -.9f)];

    void Cuff(Sculpture clay, (Vector3 Elbow, Vector3 Wrist) arm, float wide = 1)
    {
        var fore = arm.Wrist - arm.Elbow;
        if (isOnCard)
            // it is turned back, and stars are sewn on it
            clay.Sleeve(Place.Along(arm.Elbow + fore * .88f, -fore, Vector3.UnitZ), at => at.X is < .08f or > .9f ? _gold
                : StatueWear.IsStar(at.Y * 6, at.X * .9f + 1.05f, .62f) ? _silk : _valley, 9.5f, u => (4.3f + 1.1f * u) * wide, 3, .2f, 0, _belt);
        else clay.Sleeve(Place.Along(arm.Elbow + fore * .62f, fore, Vector3.UnitZ), at => at.X is < .1f or > .84f ? _gold : _coat, 8,
            u => (3.8f + .9f * u) * wide, 3, .3f, 0, _belt);
    }

    /// <summary>One side of each fold looks at the lantern.</summary>
    Stuff Coat(Vector3 at)
    {
        if (at.Z is < .8f or > 1.7f and < 2.2f) return _gold;
        if (isOnCard && StatueWear.IsStar(at.Y * 9, at.X * 6.6f, .62f)) return _silk;
        var off = StatueWear.Pleat(at, Folds);
        return off > -.03f && off < .03f + .26f * at.X ? _coat.Fold : off > .5f - .5f * MathF.Min(at.X, .36f) ? _ridge : _coat;
    }

    static bool IsWoven(Vector3 at) => StatueWear.IsStar(at.Y * 30, at.X * 22, .62f);

    /// <summary>Small diamonds run along above the hem.</summary>
    static bool IsSewn(Vector3 at) => MathF.Abs(at.Y * 28 % 1 - .5f) / .3f + MathF.Abs(at.X - .8f) / .035f < 1;

    /// <summary>A short cape, thrown back from the arm with the hat and lifted by the other one.</summary>
    void Cape(Sculpture clay, Vector3 lifted) => clay.Sheet(at =>
        at.X > .94f || at.X is > .87f and < .9f || at.Z < .8f ? _gold : IsSewn(at) ? _brass : _coat, (u, v) =>
    {
        // it begins beside the collar and goes round the back, to where the arm with the lantern comes out
        var turn = (.96f + v) * MathF.PI;
        var (sin, cos) = MathF.SinCos(turn);
        var (side, lift) = (MathF.Sign(cos), MathF.Pow(MathF.Abs(cos), 1.4f));
        var rest = _chest.At(side * 22, -21, -1);
        var wave = (MathF.Abs(MathF.Sin(v * MathF.PI * 5)) - .5f) * 10 * u;
        var (neck, top) = (_chest.At(cos * 7, 18, sin * 7 - 1), _chest.At(cos * 23, 20, sin * 13 - 1));
        var hem = _chest.At(cos * (30 + wave), -15, sin * (19 + wave) - 1) + (side < 0 ? new Vector3(-6, 2, -8) : lifted - rest) * (.66f * lift);
        return neck * ((1 - u) * (1 - u)) + top * (2 * u * (1 - u)) + hem * (u * u);
    }, .6f, _lining, 32, 140);

    /// <summary>As long as he is, and blue as the hour after sunset.</summary>
    void Cloak(Sculpture clay) => clay.Sheet(at => at.Z is < 1.4f or > 2.6f and < 3.2f ? _gold : Hung(at), (u, v) =>
    {
        // on the side of the lantern it stays behind him
        var turn = .4f - 1.7f * v;
        var wave = Wave(u, v);
        // without the cape its corner would stand out above the shoulder
        return _chest.At(MathF.Sin(turn) * (17 + 40 * u), (isOnCard ? 7 : 14) - 116 * u, -10 - MathF.Cos(turn) * (5 + 16 * u) - wave * 3 * u)
            + new Vector3(-62, 50, -4) * MathF.Pow(u, 1.6f);
    }, .6f, _lining, 60, 120);

    Stuff Hung(Vector3 at) => Stuff.Of(isOnCard && Wave(at.X, at.Y) > .75f - .3f * at.X ? _moonlit : _night, at.X * 1.1f);

    static float Wave(float u, float v) => MathF.Sin(v * 26 + u * 2) + .5f * MathF.Sin(v * 47 + 1);

    /// <summary>Its roof is laid with small rounded sheets of copper.</summary>
    Stuff Slate(Vector3 at)
    {
        var along = at.X * 9;
        var across = (at.Y * 5 + (int)along % 2 * .5f) % 1 - .5f;
        // their ends hang down, and catch the light from below
        var end = .04f + 2.2f * across * across;
        return Stuff.Of(_warm, along % 1 < end ? 1 : along % 1 < end + .24f ? 0 : .3f + .5f * (along % 1));
    }

    /// <summary>It mirrors the flame in one bright band, and the night beside that.</summary>
    Stuff Blued(Vector3 at) => at.Y switch { > .1f and < .15f => _flare, > .15f and < .26f => _dusk, > .38f and < .4f => _flare, _ => _blued };

    void Lantern(Sculpture clay, Place hold)
    {
        // it leans away from us below his fist, and would look thinner there
        var (foot, middle, held) = isOnCard ? (2.5f, 2.05f, 1.85f) : (1.5f, 1.6f, 1.7f);
        clay.Tube(at => at.X is > .62f and < .65f or > .96f or < .03f || MathF.Abs(at.X - .86f) < .014f ? _gold : isOnCard ? Blued(at) : _steel, hold.Front,
            [new(hold.At(0, -125, 0), foot), new(hold.At(0, -40, 0), middle), new(hold.At(0, 0, 0), held), new(hold.At(0, 17, 0), 1.9f)], null, 0, 40, 72);
        clay.IsLight = true;
        const float size = .84f;
        var lamp = hold.To(0, 17, 0) with { Right = hold.Right * size, Up = hold.Up * size, Front = hold.Front * size };
        Ring On(float y, float wide) => new(lamp.At(0, y, 0), wide * size);
        clay.Spike(at => at.Z < .5f ? _gold : _roof, lamp.Front, [On(0, 2.6f), On(2, 5.5f), On(4.5f, 7.6f), On(5.5f, 7.8f)], 6);
        clay.Spike(at => at.X < .1f ? _iron : Slate(at), lamp.Front,
            [On(23.5f, 11.5f), On(26, 8), On(30, 4.4f), On(35, 1.2f), On(38, .2f)], 6);
        foreach (var (y, wide) in new[] { (5.6f, 8f), (23.2f, 10.6f) })
            clay.Spike(_ => _iron, lamp.Front, [On(y - .7f, wide), On(y, wide + .4f), On(y + .7f, wide)], 6);
        // one looks in at the front, and sees the panes behind the stone
        clay.Spike(at => _pane.At((at.Y - .5f) * LeadedPane.Wide, (at.X - .5f) * LeadedPane.High), lamp.Front,
            [On(5.5f, 7), On(12, 8.6f), On(23.5f, 9.6f)], 6);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            clay.Tube(_iron, lamp.Front, [new(lamp.At(cos * 7.4f, 5.5f, sin * 7.4f), .6f), new(lamp.At(cos * 9.2f, 13, sin * 9.2f), .6f),
                new(lamp.At(cos * 10, 23, sin * 10), .6f)], null, 0, 16, 10);
            clay.Tube(_iron, lamp.Front, [new(lamp.At(cos * 11.4f, 23.5f, sin * 11.4f), .7f), new(lamp.At(cos * 8, 26, sin * 8), .6f),
                new(lamp.At(cos * 4.4f, 30, sin * 4.4f), .5f), new(lamp.At(cos * 1.2f, 35, sin * 1.2f), .4f), new(lamp.At(0, 38, 0), .2f)], null, 0, 24, 10);
        }
        if (isOnCard) clay.Plate(at => _flame.At(at.X, at.Y), _ember, lamp.To(0, 14, 8.6f), LampFlame.Rim, .6f, .2f, 0, false);
        else Stone(clay, lamp.To(0, 14.5f, 8.6f));
        clay.IsLight = false;
    }

    /// <summary>Cut from ice that never melts.</summary>
    void Stone(Sculpture clay, Place stone)
    {
        (float X, float Y)[] outline = [(0, -6.2f), (1.9f, -4.2f), (2.8f, -1.6f), (2.8f, 1.6f), (1.9f, 4.2f), (0, 6.2f), (-1.9f, 4.2f), (-2.8f, 1.6f),
            (-2.8f, -1.6f), (-1.9f, -4.2f)];
        clay.Plate(_ => _gold, _gold, stone, [.. outline.Select(static p => (p.X * 1.28f, p.Y * 1.16f))], .7f, .5f, 0, false);
        clay.Jewel(_ice, stone.To(0, 0, .6f), outline, 1.6f);
    }
}
