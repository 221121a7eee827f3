using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has taken a box from the shelf, and what is in it does not work yet either: it leaps out.</summary>
sealed class ShelvingStatue(HeroLook look, Costume wear) : EverydayStatue(look with { Build = look.Build with { Arm = look.Build.Arm * 1.18f } }, wear)
{
    static readonly Place _view = Place.World.Turned(0, 4);

    static readonly Stuff _board = Stuff.Of("E0A868") with { Kind = "box" }, _edge = Stuff.Of("B87A4A"), _tape = Stuff.Of("F4DCA8") with { Kind = "box" },
        _paper = Stuff.Of("FFFCF4", glow: .3f) with { Kind = "label" }, _ink = Stuff.Of("2A2458") with { Kind = "label" };
    static readonly Stuff _steel = Stuff.Of("C8D0F0", Finish.Metal), _glove = Stuff.Of("F03A48", Finish.Leather, .2f),
        _cuff = Stuff.Of("FFF6EA", Finish.Leather);
    static readonly Inscription _notYet = Inscription.Across(11, 5, 4.6f, "まだ");

    protected override Place Hips { get; } = _view.Turned(8, -4, 8);
    protected override Place Chest => _view.Turned(14, -10, -14) with { Origin = Hips.At(0, 30, -1) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsLight = true;
        var box = _view.Turned(-10, 24, -8) with { Origin = Hips.Origin + _view.Way(-6, 32, 29) };
        Box(clay, box);
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, box.At(side * 14.5f, -9.2f, 2 + side), _view.Way(side, -.3f, -.4f), box.Way(-side, .04f, .3f), box.Way(side * .1f, -1, .1f))
                .Carry(3, 8);
        clay.IsBefore = true;
        Spring(clay, box.At(0, 5, 0), Eyes + new Vector3(20, 2, 34));
        clay.IsBefore = false;
        clay.IsLight = false;
        body.Stand();
    }

    static void Box(Sculpture clay, Place box)
    {
        const float half = 10.5f, high = 6.5f, deep = 6;
        clay.Plate(Side, _edge, box.To(0, 0, deep), [(-half, -high), (half, -high), (half, high), (-half, high)], .4f, .3f);
        foreach (var side in new[] { -1, 1 })
        {
            clay.Plate(_ => _board, _edge, box.To(side * half, 0, 0).Turned(90), [(-deep, -high), (deep, -high), (deep, high), (-deep, high)], .4f, .3f);
            // its lid has burst open to both sides
            clay.Plate(_ => _board, _edge, box.To(side * (half + 4.4f), high + 2, 0).Turned(0, 0, side * 64).Turned(90),
                [(-deep, -5), (deep, -5), (deep, 5), (-deep, 5)], .3f, .2f);
        }
        clay.Plate(_ => _board.Fold, _edge, box.To(0, 0, -deep), [(-half, -high), (half, -high), (half, high), (-half, high)], .4f, .3f);
    }

    /// <summary>Grows wider towards the glove at its end.</summary>
    static void Spring(Sculpture clay, Vector3 from, Vector3 to)
    {
        var way = Place.Along(from, to - from, Vector3.UnitZ);
        var length = Vector3.Distance(from, to);
        const int turns = 9, fine = 14;
        clay.Tube(_steel, way.Up, [.. Enumerable.Range(0, turns * fine + 1).Select(i =>
        {
            var ((sin, cos), t) = (MathF.SinCos(i * MathF.Tau / fine), i / (float)(turns * fine));
            var bow = 5 * MathF.Sin(t * MathF.PI);
            return new Ring(way.At(cos * (2.6f + t) + bow, t * length, sin * (2.6f + t)), .55f);
        })], null, 0, turns * fine * 3, 12);
        var fist = way.To(0, length + 7, 0);
        clay.Tube(_cuff, way.Front, [new(fist.At(0, -8, 0), 3.6f), new(fist.At(0, -7, 0), 4.6f), new(fist.At(0, -3.6f, 0), 4.6f)], null, 0, 20, 40);
        var group = clay.NewGroup();
        clay.Ball(_glove, fist.To(0, 2, 0), 7.4f, 7.6f, 6.6f, group);
        clay.Ball(_glove, fist.To(-5.6f, .6f, 4.2f).Turned(0, 0, 24), 3, 5, 3);
    }

    static Stuff Side(Vector3 at) => MathF.Abs(at.X) < 6.8f && MathF.Abs(at.Y) < 3.6f ? _notYet.Shows(at.X / 1.2f, at.Y / 1.2f) ? _ink : _paper
        : MathF.Abs(at.X) < 1.6f ? _tape : _board;
}
