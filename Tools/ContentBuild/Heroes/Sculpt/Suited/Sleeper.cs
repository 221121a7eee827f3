using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu asleep on her bolster, which has grown as large as her dream; she holds it with arms and legs.</summary>
sealed class Sleeper : Statue
{
    /// <summary>Of the bolster.</summary>
    const float Round = 19;

    /// <summary>She lies on it, and faces it.</summary>
    static readonly Place _hips = Place.Along(default, new(-.62f, .78f, 0), new(-.78f, -.62f, .1f));
    static readonly Place _chest = Place.Along(_hips.At(0, 27, 0), new(-.72f, .7f, .05f), new(-.7f, -.72f, .16f));

    public override Vector3 Eyes => _chest.At(4, 24, 0) + new Vector3(-9, -1, 9);
    public override float Tall => .9f;
    public override float Away => 150;

    static readonly Stuff _violet = Stuff.Of("9A74E4"), _white = Stuff.Of("FFF8FF"), _trousers = Stuff.Of("A88AF0"),
        _cream = Stuff.Of("FFF0CC", glow: .6f), _band = Stuff.Of("FFC8D8"), _felt = Stuff.Of("F0A0D0"),
        _hose = Stuff.Of("F6F0FF") with { Kind = "hose" }, _ring = Stuff.Of("B08CF0") with { Kind = "hose" };

    public override void Build(Sculpture clay)
    {
        var shirt = new Nightshirt(clay);
        var body = new StatueBody(clay, new(13.4f, 12, 11, 13, .84f, .9f, 1), _hips, _chest);
        body.Trunk(at => at.X > .88f ? Nightshirt.Skin : _trousers);
        var bolster = Place.Along(_hips.At(0, 14, Round + 9), _hips.Up + new Vector3(0, 0, .34f), Vector3.UnitZ);
        clay.As(FigurePart.Weapon, () => Bolster(clay, shirt, bolster));

        var near = body.Arm(1, bolster.At(1, 31, Round + 3), new(.2f, -1, .5f), _ => Nightshirt.Lining);
        var hand = Place.Along(near.Wrist + (near.Wrist - near.Elbow) * .1f, bolster.Way(-.8f, .7f, -.2f), new(-.2f, 0, 1));
        new StatueHand(clay, Nightshirt.Skin, hand, 1, .95f).Pose(6, (10, 14, 10));
        shirt.Sleeve(body.Shoulder(1), near.Elbow, near.Wrist);
        Leg(clay, body, shirt, 1, bolster.At(-5, -38, Round + 4));
        Leg(clay, body, shirt, -1, bolster.At(-8, -50, -Round - 2));
        shirt.Wool(_hips.To(0, 5, 0), 14, 11.5f, 3.4f, 20);
        shirt.Wool(_chest.To(0, 15, 0).Turned(0, 12), 15, 11, 4.6f, 18);
    }

    static void Leg(Sculpture clay, StatueBody body, Nightshirt shirt, int side, Vector3 foot)
    {
        var (knee, ankle) = body.Leg(side, foot, _hips.Way(side * .9f, .12f, 1),
            at => at.X < .53f ? _trousers : at.X < .56f ? _white : at.X * 22 % 1 < .5f ? _hose : _ring, .5f);
        var shoe = Place.Along(ankle, knee - ankle, _hips.Front);
        clay.Shoe(shoe, _ => _felt, _white, 1, .95f);
        shirt.Wool(Place.Along(Vector3.Lerp(ankle, knee, .08f), knee - ankle, Vector3.UnitZ), 5, 5, 2.6f, 11);
    }

    static void Bolster(Sculpture clay, Nightshirt shirt, Place middle)
    {
        const float half = 62;
        clay.Tube(Cover, middle.Front,
            [.. Enumerable.Range(0, 41).Select(i => i / 20f - 1).Select(along => new Ring(middle.At(0, along * half, 0),
                .1f + Round * (1.1f - .2f * StatueBody.Bump(along, .3f, .14f) - .14f * StatueBody.Bump(along, -.16f, .14f))
                    * MathF.Pow(1 - MathF.Pow(MathF.Abs(along), 7), .4f)))], null, 0, 200, 90);
        foreach (var turn in new[] { 90f, -90 }) shirt.Star(middle.Turned(0, turn).To(0, 0, half), 11);
    }

    /// <summary>It is gathered at both ends, and where she presses it.</summary>
    static Stuff Cover(Vector3 at)
    {
        var end = MathF.Min(at.X, 1 - at.X);
        if (end < .1f) return end < .08f ? _band : Nightshirt.Gold;
        if (end < .15f) return _violet;
        var fold = at.Y * 15;
        return MathF.Abs(fold % 1 - .5f) < .16f * (1 - (end - .15f) / ((int)fold % 2 == 0 ? .13f : .07f)) ? _cream.Fold : _cream;
    }
}
