using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has fallen asleep over the lid of a piano, on his folded arms.</summary>
sealed class DozingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(10, 16);
    static readonly Stuff _black = Stuff.Of("2E2C5A", Finish.Leather), _side = Stuff.Of("1C1A3E", Finish.Leather), _red = Stuff.Of("C8303E"),
        _white = Stuff.Of("FFFCF6", Finish.Leather), _gap = Stuff.Of("B8B4D8");

    protected override Place Hips { get; } = _view.Turned(0, 24);
    protected override Place Chest => _view.Turned(-8, 44, -46) with { Origin = Hips.At(-8, 25, 10) };
    protected override bool IsSeated => true;
    public override Vector3 Eyes => Chest.At(0, 26, 4) + new Vector3(-4, 1, 9);
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var lid = _view with { Origin = Eyes + _view.Way(0, -20, -22) };
        body.Arm(1, lid.At(-6, 3.5f, 34), _view.Way(1, -.1f, .6f), _view.Way(-1, -.1f, .1f), _view.Way(-.1f, 1, .1f)).Relax(12);
        body.Arm(-1, lid.At(-24, 2, 40), _view.Way(-1, .3f, -.2f), _view.Way(.1f, -.9f, .5f), _view.Way(0, .5f, 1)).Relax(30, 3);
        clay.As(FigurePart.Ground, () => Piano(clay, lid));
    }

    /// <param name="lid">the middle of its far edge</param>
    static void Piano(Sculpture clay, Place lid)
    {
        clay.Plank(_black, _side, new(lid.At(0, -2, 18), lid.Right, -lid.Front, lid.Up), 130, 24, 2);
        clay.Plank(_side, _side, lid.To(0, -18, 40), 130, 15, 1);
        clay.Plank(_red, _red, lid.To(0, -32, 42), 130, 1, 1);
        clay.Sheet(at => at.Y * 60 % 1 < .05f ? _gap : _white, (u, v) => lid.At((v - .5f) * 252, -34, 42 + u * 17), 0, null, 6, 4);
        for (var i = 0; i < 60; i++)
            if (i % 7 is not (2 or 6))
                clay.Plank(_side, _side, new(lid.At((i + 1) * 4.2f - 126, -32.6f, 47), lid.Right, -lid.Front, lid.Up), 1.2f, 5.5f, 1.4f);
    }
}
