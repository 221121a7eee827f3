/*
 * Poses a figure with one hand at an ear and the other holding up a loose plug, with a cable
 * between them. Pose treats the forms that are already there, then adds the hands, the plug and
 * the cable as marked forms, and lastly the legs unmarked.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Presses headphones to an ear, and shows us their plug, which is in nothing.</summary>
sealed class ListeningStatue(HeroLook look, Costume wear) : EverydayStatue(look.WithArms(.82f), wear)
{
    static readonly Stuff _cable = Stuff.Of("FFFCFF", Finish.Leather), _grip = Stuff.Of("1FA89A", Finish.Leather), _ring = Stuff.Of("2E2A58", Finish.Leather),
        _gold = Stuff.Of("FFC83A", Finish.Enamel, .2f);

    protected override Place Hips { get; } = Place.World.Turned(-10, 6, -18);
    protected override Place Chest => Place.World.Turned(18, 14, 14) with { Origin = Hips.At(0, 30, 1) };
    protected override float Hands => .88f;
    public override float Away => 106;

    /// <summary>Their tips would stick out behind her hand.</summary>
    public override bool Hides(string part) => part is "lock4" or "lock8";

    /// <summary>
    /// The first step copies the forms present at the start, so it must stay ahead of the arms, or
    /// they would be copied too. The copies are collected in full before being added, so the list
    /// does not change while it is read.
    /// </summary>
    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // the tip of a long lock would stick out below her hand
        clay.Forms.AddRange([.. clay.Forms.Select(form => form.Before(at => at.Y < Eyes.Y - 36))]);
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(19, -12, 5), new(.22f, -1.4f, .9f), new(-.28f, 1, 0), new(.5f, .1f, .85f)).Relax(12, 1);
        // Hand, grip and tip follow this place, but the cable is written in offsets from Eyes. The
        // grip ends near (-7.3, -25.9, 39.3) from there and the cable starts at (-7.1, -26.4,
        // 39.2), so if the plug moves, the first points must be moved as well.
        var plug = Place.Along(Eyes + new Vector3(-8.5f, -22, 41), new(-.3f, 1, .45f), Vector3.UnitZ);
        body.Hold(-1, plug.Origin, plug.Up, 1.4f, new(-1, -.5f, -.7f), 14);
        clay.Tube(_grip, plug.Front, [new(plug.At(0, -4.4f, 0), .8f), new(plug.At(0, -3.4f, 0), 1.4f), new(plug.At(0, 4.6f, 0), 1.6f),
            new(plug.At(0, 5.4f, 0), 1.2f)], null, 0, 30, 32);
        clay.Tube(at => at.X is > .42f and < .48f or > .62f and < .68f ? _ring : _gold, plug.Front, [new(plug.At(0, 5.4f, 0), .9f),
            new(plug.At(0, 10, 0), .9f), new(plug.At(0, 10.4f, 0), .6f), new(plug.At(0, 11.4f, 0), 1), new(plug.At(0, 12.8f, 0), .2f)], null, 0, 60, 28);
        // it hangs in a bow, as light cables do
        clay.Tube(_cable, plug.Front, [.. new Vector3[] { new(-7.1f, -26.4f, 39.2f), new(-5.4f, -30, 37), new(-1, -32.5f, 33), new(4.5f, -32, 27),
            new(8.4f, -29, 22), new(10, -25.5f, 18), new(11.6f, -20, 13), new(14, -16, 10), new(13.5f, -11, 7) }.Select(at => new Ring(Eyes + at, .75f))],
            null, 0, 120, 14);
        clay.IsBefore = false;
        body.Stand();
    }
}
