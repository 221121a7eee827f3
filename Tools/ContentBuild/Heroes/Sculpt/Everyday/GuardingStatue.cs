using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits cross-legged on a roof, and hugs a pillow as large as she is.</summary>
sealed class GuardingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(16, 16);
    static readonly Stuff _linen = Stuff.Of("FF9CCB"), _seam = Stuff.Of("FFD66B"), _star = Stuff.Of("FFF3B8"),
        _floor = Stuff.Of("6A68B8"), _gap = Stuff.Of("4A4898");

    protected override Place Hips { get; } = _view.Turned(4, -8);
    protected override Place Chest => _view.Turned(-6, 16, 8) with { Origin = Hips.At(0, 29, 3) };
    protected override bool IsSeated => true;
    public override float Away => 128;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * -4, -5, 30 + side * 7), _view.Way(side, .7f, .2f), _view.Way(side * -.2f, .1f, 1));
        var floor = _view with { Origin = Hips.Origin + _view.Way(0, -12, 0) };
        clay.As(FigurePart.Ground, () => clay.Sheet(at => at.X * 9 % 1 < .04f || at.Y * 13 % 1 < .03f ? _gap : _floor, (u, v) =>
            floor.At((v - .5f) * 420, 0, u * 190 - 50),
            0, null, 120, 200));
        var pillow = _view.Turned(-4, 14, 10) with { Origin = Hips.Origin + _view.Way(1, 29, 25) };
        Pillow(clay, pillow);
        body.Arm(-1, pillow.At(-4, -3, 12.6f), _view.Way(-1, -.6f, .1f), pillow.Way(1, -.1f, .1f), pillow.Way(0, .2f, 1)).Relax(14);
        body.Arm(1, pillow.At(8, 5, 13.6f), _view.Way(1, -.6f, .1f), pillow.Way(-1, .1f, .1f), pillow.Way(0, .2f, 1)).Relax(14);
    }

    /// <summary>With four corners, thick in the middle.</summary>
    static void Pillow(Sculpture clay, Place at)
    {
        foreach (var face in new[] { 1, -1 })
            clay.Sheet(mark => mark.Z < .9f ? _seam : IsStar(mark) ? _star : IsFold(mark) ? _linen.Fold : _linen, (u, v) =>
            {
                var (x, y) = (v * 2 - 1, 1 - u * 2);
                var (wide, high) = (21 * (1 - .07f * (1 - y * y) - .16f * y * y * y * y), 25 * (1 - .06f * (1 - x * x) - .14f * x * x * x * x));
                return at.At(x * wide * face, y * high, face * (13 * MathF.Sqrt((1 - x * x) * (1 - y * y)) - 3.4f * StatueBody.Bump(y, -.22f, .2f)));
            }, 0, null, 50, 50);
    }

    /// <summary>They run from the arms that press it.</summary>
    static bool IsFold(Vector3 mark)
    {
        var (x, y) = (mark.Y - .5f, mark.X - .6f);
        var ray = MathF.Atan2(y, x) * 2.1f + .3f * MathF.Sin(x * 9);
        return MathF.Abs(ray - MathF.Round(ray)) < .1f * (.46f - MathF.Sqrt(x * x + y * y)) / .3f && x * x + y * y > .03f;
    }

    static bool IsStar(Vector3 mark) => ClothPrint.Shows(PrintKind.Star, ((mark.Y * 3 + 9) % 1 - .5f) * 30, ((mark.X * 3 + 9) % 1 - .5f) * 30);
}
