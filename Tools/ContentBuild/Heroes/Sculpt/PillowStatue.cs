/*
 * Models a sleeping figure whose arms hold a pillow with a handle. Build sets up the body from the
 * places of hips and chest, then lays the pillow; the arms reach for points measured from it, and
 * hands and sleeves take their places from the joints that the arms return. Gown, feet, wool and
 * gem follow. Patterns are functions from a place on a surface to a material, so they need no
 * pictures.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu has fallen asleep on her cloud, her arms round the hammer that is a pillow.</summary>
sealed class PillowStatue(Suit suit) : Statue
{
    static readonly Place _hips = Place.World.Turned(8, -4, 0);
    /// <summary>
    /// This must stay below _hips: static fields are set in the order they are written, and the
    /// chest takes its origin from there.
    /// </summary>
    static readonly Place _chest = Place.World.Turned(-8, 6, -8) with { Origin = _hips.At(0, 27, 0) };

    /// <summary>
    /// The second offset is added in the world's axes, so it does not turn with the chest.
    /// </summary>
    public override Vector3 Eyes => _chest.At(0, 25, 1) + new Vector3(-2, 9, 8);

    readonly Stuff[] _gown = Stuff.Run("9A78DC", "D8C4FF", Finish.Cloth);

    readonly Stuff _skin = Stuff.Of("FFEBE2", Finish.Skin), _cloth = new(suit.Cloth), _lilac = new(suit.Colour), _cream = new(suit.Panel),
        _wool = Stuff.Of("FFFCFF"), _felt = Stuff.Of("F08CC8"), _star = Stuff.Of("FFC83A", Finish.Leather),
        _gold = Stuff.Of("FFC84A", Finish.Metal), _gem = Stuff.Of("FFC22A", Finish.Crystal), _silver = Stuff.Of("DCD8F4", Finish.Metal),
            _inside = Stuff.Of("6A4CB8");

    /// <summary>A star.</summary>
    static readonly (float, float)[] _cut = [.. Enumerable.Range(0, 10).Select(i =>
        (-MathF.Sin(i * MathF.PI / 5) * (i % 2 == 0 ? 3.4f : 1.7f), MathF.Cos(i * MathF.PI / 5) * (i % 2 == 0 ? 3.4f : 1.7f)))];

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(12.8f, 11, 10.2f, 12.6f, .76f, .9f), _hips, _chest);
        body.Trunk(at => at.X > .86f ? _skin : _cloth);
        // Hammer and both arms are measured from this place, so moving it takes the grip along.
        var pillow = Place.Along(new(-13, 22, 25), new(-.22f, 1, -.08f), new(.25f, 0, 1));
        clay.As(FigurePart.Weapon, () => Hammer(clay, pillow));

        // both arms lie round it
        var over = body.Arm(1, pillow.At(7, -1, 15.5f), new(1, -.6f, .5f), _ => _cloth);
        new StatueHand(clay, _skin, Place.Along(over.Wrist, new(-1, .1f, .12f), new(.1f, .2f, 1)), 1, .86f).Pose(3, (12, 16, 10), (14, 18, 10),
            (16, 20, 12), (20, 24, 14));
        var round = body.Arm(-1, pillow.At(-15, -9, 6), new(-1, -.5f, 0), _ => _cloth);
        new StatueHand(clay, _skin, Place.Along(round.Wrist, new(.5f, -.1f, 1), new(-1, .2f, .5f)), -1, .86f).Pose(3, (20, 26, 14));
        foreach (var arm in new[] { over, round })
            clay.Sleeve(Place.Along(arm.Elbow, arm.Wrist - arm.Elbow, Vector3.UnitZ).To(0, 3, 0), at => at.X > .9f ? _star : _lilac, 21, u => 4.4f
                + 4.6f * u * u, 7, .8f, 2, _inside);

        Gown(clay);
        foreach (var side in new[] { -1, 1 }) Foot(clay, side);
        // The 12 stands twice: as the count and as the divisor that spreads the balls evenly.
        Wool(clay, 12, 4.2f, i => body.On(.8f, i / 12f, 1.6f));
        clay.Gem(_gem, _gold, body.Spot(.7f, .2f, 2.5f), 2.4f, 3);
    }

    /// <summary>Balls of wool that have grown into one another.</summary>
    void Wool(Sculpture clay, int count, float size, Func<int, Vector3> at)
    {
        // One group for them all, as SculptLines inks a slight bend between forms of different
        // groups, but within a group only a sharp crease or a jump in depth.
        var group = clay.NewGroup();
        for (var i = 0; i < count; i++)
        {
            // Sizes sway by up to 16 percent. The first ball has exactly the given size, since the
            // sine of 0 is 0.
            var round = size * (1 + .16f * MathF.Sin(i * 2.3f));
            clay.Ball(_wool, Place.World with { Origin = at(i) }, round, round, round, group);
        }
    }

    /// <summary>It lies over her legs and spreads on the cloud.</summary>
    void Gown(Sculpture clay) => clay.As(FigurePart.Loose, () => clay.Sheet(at =>
    {
        if (at.X > .95f) return _cream;
        if (at.X is > .88f and < .905f) return _star;
        return IsStar(at) ? _star : Stuff.Of(_gown, at.X);
    }, (u, v) =>
    {
        var (sin, cos) = MathF.SinCos(v * MathF.Tau);
        // The hem reaches 55 where sin is 1, but 29 where it is -1. Both branches give 24 at 0, so
        // the outline has no step.
        var reach = 11 + u * (sin > 0 ? 24 + 20 * sin : 24 + 6 * sin);
        // Folds grow with the square of u, from none at the top. 15 and 4 must stay whole numbers,
        // or the cloth would not meet itself where v goes from 1 to 0.
        var wave = (MathF.Abs(MathF.Sin(v * MathF.PI * 15)) - .5f + .3f * MathF.Sin(v * MathF.Tau * 4)) * 7 * u * u;
        // two knees lift it
        var knees = 7 * StatueBody.Bump(MathF.Abs(cos), .3f, .2f) * StatueBody.Bump(u, .55f, .3f) * MathF.Max(0, sin);
        return _hips.At(cos * reach, 9 - 7 * u - 15 * MathF.Pow(u, 3.4f) + knees + wave * .5f, sin * reach + wave);
    }, .5f, _inside, 60, 180));

    /// <summary>Stars are strewn over the cloth.</summary>
    static bool IsStar(Vector3 at)
    {
        const float radius = .24f, inner = .11f, half = MathF.PI / 5;
        // Odd columns are shifted by half a cell. The 18 must stay even, so that shifted and
        // unshifted columns also alternate across the seam.
        var (x, y) = (at.Y * 18 % 1 - .5f, (at.X * 4.2f + (int)(at.Y * 18) % 2 * .5f) % 1 - .5f);
        // The angle is folded into a tenth of a turn, from a tip at 0 to a notch at 36 degrees, so
        // one straight edge serves for all ten.
        var turn = (MathF.Atan2(x, -y) + MathF.Tau) % (2 * half);
        turn = MathF.Min(turn, 2 * half - turn);
        // This is that edge in polar form: it gives .24 at the tip and .11 at the notch.
        return MathF.Sqrt(x * x + y * y) < radius * inner * MathF.Sin(half) / (radius * MathF.Sin(turn) + inner * MathF.Sin(half - turn));
    }

    void Foot(Sculpture clay, int side)
    {
        // The 4 moves both feet the same way, so they stand at 16.5 and -8.5, not mirrored about
        // the middle.
        var ankle = Place.Along(new(side * 12.5f + 4, -12, 54), new(-side * .1f, .1f, -1), new(side * .3f, 1, .12f));
        clay.Tube(at => at.X * 9 % 1 < .5f ? _lilac : _cream, ankle.Front, [new(ankle.At(0, 26, 0), 5), new(ankle.At(0, 10, 0), 4.6f),
            new(ankle.At(0, 0, 0), 3.8f)]);
        clay.Shoe(ankle, _ => _felt, _cream, 1, .95f);
        clay.Plate(_ => _star, _star, Place.Along(ankle.At(0, -9.2f, 9), ankle.Front, -ankle.Up), _cut, .5f, .3f);
        // Nine steps of .7 nearly close the circle of 6.28; count and step belong together.
        Wool(clay, 9, 2.6f, i => ankle.At(4.6f * MathF.Cos(i * .7f), 1.5f, 4.6f * MathF.Sin(i * .7f)));
        Wool(clay, 1, 3.4f, _ => ankle.At(0, -2.5f, 19));
    }

    void Hammer(Sculpture clay, Place hold)
    {
        // soft, and thickest in its middle
        clay.Tube(at => at.X is < .06f or > .94f ? _star : (at.X * 7 + .25f) % 1 < .5f ? _lilac : _cream, hold.Front,
            [new(hold.At(0, -24, 0), 9), new(hold.At(0, -20, 0), 12), new(hold.At(0, 0, 0), 14), new(hold.At(0, 20, 0), 12), new(hold.At(0, 24, 0), 9)],
            (t, turn) => .5f * MathF.Sin(turn * MathF.Tau * 6 + t * 3) * (1 - MathF.Sin(t * MathF.PI)), 0, 110, 72);
        // The handle starts inside the pillow, so no gap shows between them.
        clay.Tube(at => at.X is < .1f or > .9f ? _gold : _silver, hold.Up, [new(hold.At(10, -6, -4), 2), new(hold.At(52, -14, 4), 2)], null, 0, 20, 24);
    }
}
