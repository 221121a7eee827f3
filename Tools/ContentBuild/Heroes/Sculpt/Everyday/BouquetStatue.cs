/*
 * Poses a crouching figure with a bunch of flowers in one hand and the other hand at its knee.
 * Pose sets the grip and the direction of the stems once, for the hand and for Bouquet, which
 * builds the paper, the ribbon and the flowers around that line.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Crouches at a doorstep to leave flowers there, and looks whether anybody has seen it.</summary>
sealed class BouquetStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(18, 20);
    static readonly Stuff _paper = Stuff.Of("FFF0E4"), _inner = Stuff.Of("FFD0D8"), _ribbon = Stuff.Of("E8487A", Finish.Silk), _heart = Stuff.Of("FFD24A"),
        _leaf = Stuff.Of("5AB06A");
    static readonly Stuff[] _petals = [Stuff.Of("F0485A"), Stuff.Of("FFF4F0"), Stuff.Of("FF8AA8")];

    protected override Place Hips { get; } = _view.Turned(-20, 12, 0);
    protected override Place Chest => _view.Turned(-10, 34, 4) with { Origin = Hips.At(0, 28, 9) };
    public override float Away => 122;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var grip = body.Shoulder(1) + new Vector3(7, -32, 38);
        var stem = new Vector3(-.42f, .78f, .42f).Unit();
        body.Hold(1, grip, stem, 1.9f, new(1, -.4f, -.2f));
        Bouquet(clay, Place.Along(grip, stem, new(0, -.3f, 1)));
        // This leg has to come before the arm below, as it returns the knee from which the hand is
        // placed.
        var knee = body.Leg(-1, Hips.Origin + _view.Way(-17, -28, 26), _view.Way(-.5f, 1, .6f), _view.Way(-.4f, 0, 1));
        body.Leg(1, Hips.Origin + _view.Way(15, -32, -26), _view.Way(.4f, -.4f, 1), _view.Way(.2f, -.8f, .6f));
        body.Arm(-1, knee + _view.Way(5, 6, 9), _view.Way(-1, .2f, -.2f), _view.Way(.6f, -.5f, .7f), _view.Way(-.1f, 1, .6f)).Pose(4, (14, 20, 12),
            (16, 22, 12), (20, 24, 14));
    }

    static void Bouquet(Sculpture clay, Place hold)
    {
        clay.Sheet(at => at.X > .95f ? _inner : _paper, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos((v - .25f) * MathF.Tau);
            // Radius of the paper: 1.9 at the stems and 14.4 at the rim, with nine ripples that
            // grow with u.
            var wide = 1.9f + 12.5f * u * u + .7f * u * MathF.Sin(v * MathF.Tau * 9);
            // The rim is slanted: at u 1 it is 21 high in front, where sin is 1, and 31 at the
            // back, so the flowers show.
            return hold.At(cos * wide, -10 + 36 * u + 5 * u * sin * -1, sin * wide);
        }, .3f, _inner, 30, 100);
        // Front and up are swapped to lay the ring around the stems. The paper is about 3.5 wide
        // at this height, so 3.6 just encloses it.
        clay.Hoop(_ribbon, new(hold.At(0, 3, 0), hold.Right, hold.Front, hold.Up), 3.6f, 1);
        for (var i = 0; i < 17; i++)
        {
            // Steps of 2.4 radians, near the golden angle, with a distance that grows by the root
            // of i spread the flowers evenly. The last, i = 16, is 12 from the middle and 4 lower
            // than the first.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 3 * MathF.Sqrt(i);
            var flower = hold.To(cos * far, 29 - far * .34f, sin * far).Turned(0, 54 * sin, 54 * cos);
            // True for 5 and 11: two leaves among fifteen flowers.
            if (i % 6 == 5)
            {
                clay.Leaf(flower, _ => _leaf, 9, 3, 1);
                continue;
            }
            for (var petal = 0; petal < 6; petal++)
            {
                var (s, c) = MathF.SinCos(petal * MathF.Tau / 6);
                clay.Ball(_petals[i % 3], flower.To(s * 2.3f, 0, c * 2.3f), 1.9f, 1, 1.9f);
            }
            clay.Ball(_heart, flower.To(0, .8f, 0), 1.2f, .8f, 1.2f);
        }
    }
}
