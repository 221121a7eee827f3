/*
 * Poses a seated figure at a table with a phone, a microphone and its unplugged cable. The places
 * form a chain: Hips is fixed once, Chest starts from it, and Top starts from Chest, so a change
 * to the hips also moves the table and what lies on it. Pose builds the table first, then both
 * arms, then the things on the tabletop. The raised hand is placed from Eyes instead and does not
 * follow the table.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans over her table to the microphone, and asks for one more minute of silence. Below the jacket black would look like a hole.</summary>
sealed class HushStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with { BottomColor = Tone.Hex("6A5CD0") })
{
    static readonly Place _view = Place.World.Turned(0, 16);
    static readonly Stuff _top = Stuff.Of("E89A8C", Finish.Wood), _side = Stuff.Of("A868A8"), _dark = Stuff.Of("3A3468", Finish.Leather),
        _net = Stuff.Of("8A84C8", Finish.Metal), _silver = Stuff.Of("E4E2F6", Finish.Metal),
        _cable = Stuff.Of("FFF4FA", Finish.Leather, .2f), _gold = Stuff.Of("FFC23A", Finish.Leather, .3f),
        _light = new(Tone.Hex("FF5C93"), Finish.Crystal, .8f);

    static readonly Inscription _soon = Inscription.Across(11.4f, 5, 3, "あと1分");

    protected override Place Hips { get; } = _view.Turned(10, 18, 4);
    protected override Place Chest => _view.Turned(-12, 30, -10) with { Origin = Hips.At(0, 28, 6) };
    protected override bool IsSeated => true;
    public override Vector3 Eyes => base.Eyes + Vector3.UnitY * 1.6f;
    public override float Away => 112;
    public override Place? Table => Top;

    // Takes its directions from _view and its origin from the chest, so the tabletop moves with
    // her but does not tilt as she leans.
    Place Top => _view with { Origin = Chest.At(0, -2, 12) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var table = Top;
        clay.As(FigurePart.Ground, () => clay.Table(table.To(0, 0, 3), _top, _side, 130, 120));
        // Forms added while this is set are marked, so it has to be cleared again before the
        // resting arm and the microphone are built.
        clay.IsBefore = true;
        var lips = Eyes + new Vector3(1.8f, -9, 11);
        body.Arm(1, lips + new Vector3(6, -16.4f, 4), _view.Way(.6f, -1, .3f), new(-.3f, 1, 0), new(.9f, .1f, .4f)).Point(4);
        clay.IsBefore = false;
        body.Arm(-1, table.At(-14.5f, 3.2f, 19.5f), _view.Way(-1, -.2f, -.3f), _view.Way(.9f, 0, .5f), _view.Way(0, 1, .2f)).Relax(8);
        var foot = table.To(-32.5f, 0, 16);
        Microphone(clay, foot);
        // With -Front as its up and Up as its front, the plug lies flat on the table; the last
        // turn then spins it by 66 degrees on the surface. The phone is laid down the same way.
        Plug(clay, foot, new Place(table.At(-20, 2, 33), _view.Right, -_view.Front, _view.Up).Turned(0, 0, 66));
        clay.Phone(new Place(table.At(7, .4f, 32), _view.Right, -_view.Front, _view.Up).Turned(0, 0, 242), _soon);
    }

    /// <summary>That of the microphone is in nothing yet.</summary>
    static void Plug(Sculpture clay, Place foot, Place plug)
    {
        // The first two points belong to the foot and the last two to the plug, so the cable still
        // joins both if either is moved. It starts 7 from the middle of a foot almost 8 wide
        // there, and ends at -4 inside a plug that begins at -6, which hides both ends.
        clay.Tube(_cable, plug.Front, [new(foot.At(0, 1, 7), .8f), new(foot.At(-3, .8f, 15), .8f), new(plug.At(-4, -13, -1), .8f), new(plug.At(0, -4, 0), .8f)],
            null, 0, 60, 16);
        clay.Tube(_cable, plug.Front, [new(plug.At(0, -6, 0), 1.2f), new(plug.At(0, -3, 0), 3, 1.8f, 1.8f), new(plug.At(0, 3.2f, 0), 3.8f, 2, 2),
            new(plug.At(0, 3.8f, 0), 3.2f, 1.6f, 1.6f)], null, 0, 30, 32);
        foreach (var side in new[] { -1, 1 }) clay.Plank(_gold, _gold, plug.To(side * 1.8f, 6.8f, 0), .7f, 3.4f, .9f);
    }

    static void Microphone(Sculpture clay, Place foot)
    {
        clay.Tube(_dark, foot.Front, [new(foot.At(0, .3f, 0), 8), new(foot.At(0, 1.8f, 0), 7.6f), new(foot.At(0, 2.4f, 0), 2)], null, 0, 16, 48);
        clay.Tube(_silver, foot.Front, [new(foot.At(0, 2, 0), 1), new(foot.At(0, 16, 0), 1)], null, 0, 12, 16);
        // The pole ends at 16 and the tilted head begins near 14, so they overlap without a gap.
        var head = foot.To(0, 25, 0).Turned(24, -10);
        // X runs along the head: dark up to .4, a lit ring up to .46, then a grid. At X .51 and Y
        // .02 the remainders are .4 and .48, both above .3, which gives net; at X .5 the first is
        // 0, which gives a dark line.
        clay.Tube(at => at.X < .4f ? _dark : at.X < .46f ? _light : at.X * 40 % 1 < .3f || at.Y * 24 % 1 < .3f ? _dark : _net, head.Front,
            [new(head.At(0, -11, 0), 3.4f), new(head.At(0, -10, 0), 4.6f), new(head.At(0, 0, 0), 5.2f), new(head.At(0, 8, 0), 5.2f),
            new(head.At(0, 11.5f, 0), 3.6f), new(head.At(0, 12.6f, 0), .6f)], null, 0, 80, 64);
    }
}
