using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waits at the edge of an empty street; we look down from a window.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    const float Above = 36, Wide = 1700, Deep = 1490, Far = 1390;

    static readonly Place _view = Place.World.Turned(24, Above);
    static readonly Stuff _street = Stuff.Of("8E8CC8"), _stripe = Stuff.Of("FFF6F0"), _kerb = Stuff.Of("D8CCE8"), _paving = Stuff.Of("C0B0DC");

    protected override Place Hips { get; } = _view.Turned(-8, 0, 6);
    protected override Place Chest => _view.Turned(14, 2, -7) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => _view.Way(-8, 2, -6);
    public override float Away => 120;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var ground = Place.World.Turned(0, Above) with { Origin = Hips.Origin + _view.Way(0, -93, 0) };
        body.Leg(-1, ground.At(-8, 8.4f, 0), _view.Front, _view.Way(-.2f, 0, 1));
        body.Leg(1, ground.At(13, 13, 10), _view.Way(.2f, .2f, 1), _view.Way(.3f, .5f, 1));
        body.Arm(1, body.Chest.At(8, 3, 17), _view.Way(1, -1, .1f), _view.Way(-.8f, .5f, .1f), _view.Way(.1f, .2f, 1)).Relax(40, 4);
        body.Arm(-1, Hips.Origin + _view.Way(-25, -9, 10), _view.Way(-.6f, 0, -1), _view.Way(.1f, -1, .3f), _view.Way(-1, .1f, .3f)).Relax(20, 5);
        clay.As(FigurePart.Ground, () => clay.Sheet(at => Street((at.Y - .5f) * Wide, at.X * Deep - Far),
            (u, v) => ground.At((v - .5f) * Wide, 0, u * Deep - Far), 0, null, 300, 200));
    }

    /// <summary>The street begins beside her, and the crossing leads over it.</summary>
    static Stuff Street(float right, float near)
    {
        const float kerb = 30, slab = 34;
        var (sin, cos) = MathF.SinCos(.42f);
        var (x, z) = (right * cos - near * sin, right * sin + near * cos);
        if (x < kerb) return (x + 3400) % slab < 1.4f || (z + 3400) % slab < 1.4f ? _kerb : _paving;
        if (x < kerb + 12) return _kerb;
        return x > kerb + 26 && z is > -130 and < 130 && (z + 440) % 44 < 22 ? _stripe : _street;
    }
}
