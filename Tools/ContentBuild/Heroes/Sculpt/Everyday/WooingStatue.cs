/*
 * Stands the figure with a bouquet held out in one hand and the other fist at its neck. The place
 * of the stalks comes first, from the shoulder; the hand closes round it and the bouquet is built
 * along it, so they stay together. Flower is called for each bloom with a place that already leans
 * outwards.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds out flowers, and scratches his neck because he does not know what to say.</summary>
sealed class WooingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _paper = Stuff.Of("FFF6EE"), _fold = Stuff.Of("E8D4E4"), _ribbon = Stuff.Of("F04A7A", Finish.Leather), _leaf = Stuff.Of("4E9A5A"),
        _heart = Stuff.Of("FFD24A");
    static readonly Stuff[] _petals = [Stuff.Of("F2405E"), Stuff.Of("FF9AB8"), Stuff.Of("FFF4F8")];

    protected override Place Hips { get; } = Place.World.Turned(20, 2, -6);
    protected override Place Chest => Place.World.Turned(-14, 8, 7) with { Origin = Hips.At(0, 30, 3) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var stalks = Place.Along(body.Shoulder(1) + new Vector3(1, -16, 36), new(.06f, .95f, .32f), new(0, -.3f, .95f));
        // 2.4 matches the radius of the paper near the grip; if one changes, the fingers sink in
        // or stand off.
        body.Hold(1, stalks.Origin, stalks.Up, 2.4f, new(1, -1, 0));
        Bouquet(clay, stalks);
        body.Arm(-1, Eyes + new Vector3(-9, -11, -6), new(-.8f, -.1f, .5f), new(.8f, .6f, -.1f), new(-.2f, .2f, -1)).Fist();
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + new Vector3(side * 12, -86, side * -4), new(side * .2f, 0, 1), new(side * .3f, 0, 1));
    }

    /// <summary>In paper; its place is where it is held.</summary>
    static void Bouquet(Sculpture clay, Place at)
    {
        // Nine fold lines and nine waves go round, so each line meets its wave at the same point;
        // change both numbers together. The waves grow with t, from none at 0.
        clay.Tube(mark => mark.Y * 9 % 1 < .12f ? _fold : _paper, at.Front,
            [new(at.At(0, -11, 0), 4), new(at.At(0, -3, 0), 2.3f), new(at.At(0, 3, 0), 2.4f), new(at.At(0, 9, 0), 6), new(at.At(0, 18, 0), 12.4f)],
            (t, turn) => t * .9f * MathF.Sin(turn * MathF.Tau * 9), 0, 40, 72);
        clay.Hoop(_ribbon, at.To(0, 5.4f, 0), 3.6f, .9f);
        clay.Ball(_leaf, at.To(0, 17, 0), 12, 3, 12);
        // The blooms form a dome: the middle one stands at 23, the one at (9, 1) at 23 - 82 * .045
        // = 19.3. They lean away from the middle by .09 of their offset, and all a little to the
        // front.
        foreach (var (i, (x, z)) in new[] { (0f, 0f), (9, 1), (4.6f, 8), (-4.8f, 7.8f), (-9, .4f), (-4.4f, -8), (5, -7.8f) }.Index())
            Flower(clay, Place.Along(at.At(x, 23 - (x * x + z * z) * .045f, z), at.Way(x * .09f, 1, .3f + z * .09f), at.Front), _petals[i % 3]);
    }

    static void Flower(Sculpture clay, Place at, Stuff petal)
    {
        var group = clay.NewGroup();
        // Five turns of 72 degrees close the circle. The turn must come before the step of 3.1, or
        // the petals would lie on one spot.
        for (var i = 0; i < 5; i++) clay.Ball(petal, at.Turned(i * 72).To(0, 0, 3.1f).Turned(0, -20), 2.5f, .8f, 2.8f, group);
        clay.Ball(_heart, at.To(0, .8f, 0), 1.4f, 1, 1.4f);
    }
}
