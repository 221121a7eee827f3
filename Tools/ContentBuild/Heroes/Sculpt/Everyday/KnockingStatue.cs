using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Is about to knock at a door, and waits for the second that his watch has to show first.</summary>
sealed class KnockingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _gold = Stuff.Of("F2B23A", Finish.Metal), _dial = Stuff.Of("FFFCF0", glow: .6f), _ink = Stuff.Of("2A2458"),
        _red = Stuff.Of("F0384E", glow: .5f);

    protected override Place Hips { get; } = Place.World.Turned(30, 4, -4);
    protected override Place Chest => Place.World.Turned(24, 6, 6) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(19, 7, 25), new(.1f, -1, .1f), new(.55f, 1, .1f), new(-.6f, .25f, .8f)).Fist();
        var held = body.Pinch(-1, body.Chest.At(-5, 13, 18), new(-1, -.9f, .2f), new(.8f, .7f, .3f), new(-.4f, .3f, 1), .5f);
        var watch = Place.World.Turned(8, -8, 5) with { Origin = held + new Vector3(1.6f, -15, 4) };
        Watch(clay, watch);
        clay.Tube(_gold, Vector3.UnitZ, [new(held + new Vector3(0, 1, 1), .4f), new(watch.At(0, 8.6f, 0), .4f)], null, 0, 20, 10);
        body.Stand();
    }

    static void Watch(Sculpture clay, Place at)
    {
        const float wide = 6.4f;
        clay.Ball(_gold, at, wide, wide, 1.3f);
        clay.Ball(_dial, at.To(0, 0, .6f), wide * .84f, wide * .84f, 1);
        clay.Ball(_gold, at.To(0, wide + .9f, 0), 1, 1.1f, 1);
        clay.Hoop(_gold, at.To(0, wide + 2.2f, 0), 1.3f, .35f);
        for (var hour = 0; hour < 12; hour++) clay.Ball(_ink, On(hour / 12f, .7f), hour % 3 == 0 ? .5f : .3f, hour % 3 == 0 ? .5f : .3f, .2f);
        Hand(_ink, 0, .58f, .36f);
        Hand(_ink, 5 / 12f, .4f, .42f);
        Hand(_red, 52 / 60f, .66f, .22f);

        Place On(float round, float far)
        {
            var (sin, cos) = MathF.SinCos(round * MathF.Tau);
            return at.To(sin * far * wide, cos * far * wide, 1.6f);
        }

        void Hand(Stuff stuff, float round, float far, float thick) =>
            clay.Tube(stuff, at.Front, [new(On(round, 0).Origin, thick), new(On(round, far).Origin, thick)], null, 0, 6, 10);
    }
}
