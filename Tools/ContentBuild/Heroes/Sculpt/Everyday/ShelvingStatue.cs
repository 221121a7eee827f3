using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Carries a robot that does not work yet to its shelf. Bare arms would be sticks there, and white sleeves tubes.</summary>
sealed class ShelvingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(1.18f), wear with { Jacket = wear.Jacket! with { Sleeves = SleeveKind.Long, Color = Tone.Hex("8E7CE4") } })
{
    static readonly Place _view = Place.World.Turned(0, 8);

    static readonly Stuff _board = Stuff.Of("E0A868") with { Kind = "box" }, _edge = Stuff.Of("B87A4A"), _tape = Stuff.Of("F4DCA8") with { Kind = "box" },
        _inside = Stuff.Of("7A4438"), _cord = Stuff.Of("3A3060", Finish.Leather),
        _paper = Stuff.Of("FFFCF4", glow: .3f) with { Kind = "label" }, _ink = Stuff.Of("2A2458") with { Kind = "label" };
    static readonly Inscription _notYet = Inscription.Across(11, 5, 4.6f, "まだ");

    protected override Place Hips { get; } = _view.Turned(16, 0, -8);
    protected override Place Chest => _view.Turned(8, 4, 7) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var socket = Eyes + new Vector3(30, 20, 8);
        clay.Bulb(Place.Along(socket, -Vector3.UnitY, Vector3.UnitZ));
        clay.Tube(_cord, Vector3.UnitZ, [new(socket + new Vector3(0, 5, 0), .7f), new(socket + new Vector3(1, 60, 0), .7f)], null, 0, 20, 16);
        var box = _view.Turned(10, 12, 5) with { Origin = Chest.Origin + _view.Way(3, -7, 23) };
        clay.IsBefore = true;
        clay.Sized(.8f, box.Origin, () => clay.Robot(box.To(0, -5, 0).Turned(0, 0, -9)));
        clay.Plate(Side, _edge, box, [(-12, -8.5f), (12, -8.5f), (12, 6.5f), (-12, 6.5f)], 6.5f, .3f);
        clay.Plank(_inside, _inside, new(box.At(0, 6.4f, 0), box.Right, -box.Front, box.Up), 11, 5.5f, .2f);
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, box.At(side * 14, -3.5f, -6), _view.Way(side, -.8f, -.1f), box.Way(side * -.08f, .1f, 1), box.Way(side, -.1f, .1f))
                .Pose(3, (24, 58, 30), (26, 60, 30));
        clay.IsBefore = false;
        body.Stand();
    }

    static Stuff Side(Vector3 at) => MathF.Abs(at.X) < 5.7f && MathF.Abs(at.Y) < 3 ? _notYet.Shows(at.X, at.Y) ? _ink : _paper
        : MathF.Abs(at.X) < 1.6f ? _tape : _board;
}
