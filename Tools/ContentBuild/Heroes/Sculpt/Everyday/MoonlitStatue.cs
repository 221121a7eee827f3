/*
 * Poses a sleeper who leans over by 50 degrees, with a pillow behind the head and a crescent lamp
 * in both arms. Hips, chest, pillow and lamp all start from _view, so the whole scene tilts as
 * one. The lamp is placed from Eyes, and then both arms from the lamp.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sleeps with a lamp in his arms. Crossed cloth would ruffle where he lies.</summary>
sealed class MoonlitStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with { Top = wear.Top with { Kind = TopKind.Shirt } })
{
    static readonly Place _view = Place.World.Turned(0, 0, -50);
    static readonly Stuff _linen = Stuff.Of("9C94DC"), _seam = Stuff.Of("D8D0FF"), _moon = Stuff.Of("FFE27A", Finish.Crystal, .95f);

    protected override Place Hips { get; } = _view.Turned(10, 0, 10);
    protected override Place Chest => _view.Turned(6, 4, -2) with { Origin = Hips.At(0, 30, 1) };
    // Measured in the chest's frame, so the point follows the body as it leans over.
    public override Vector3 Eyes => Chest.At(0, 37, 9);
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.As(FigurePart.Ground, () => clay.Cushion((_view with { Origin = Eyes + _view.Way(2, 4, -24) }).Turned(0, 0, 4),
            static mark => mark.Z < 1 ? _seam : Pillow.IsFold(mark, new(.5f, .5f)) ? _linen.Fold : _linen, new(52, 36), 14,
            static (x, y) => 7 * StatueBody.Bump(x, 0, .4f) * StatueBody.Bump(y, 0, .5f)));
        clay.IsLight = true;
        clay.IsBefore = true;
        // his chin lies between its horns
        var moon = _view.Turned(-10, 0, 8) with { Origin = Eyes + _view.Way(3, -17, 15) };
        clay.Tube(_moon, moon.Front, [.. Enumerable.Range(0, 25).Select(i =>
        {
            // The arc sweeps 2.2 radians to either side of its lowest point, which leaves the gap
            // at the top. Thickness falls from 6.2 in the middle to about .3 at the horns. Keep
            // 1.55 below half of pi: past it the cosine turns negative, and Pow with 1.1 would
            // give NaN.
            var ((sin, cos), thick) = (MathF.SinCos((i - 12) / 12f * 2.2f), .2f + 6 * MathF.Pow(MathF.Cos((i - 12) / 12f * 1.55f), 1.1f));
            return new Ring(moon.At(sin * 12, cos * -12, 0), thick, thick * .7f, thick * .7f);
        })], null, 0, 90, 40);
        body.Arm(1, moon.At(17, -3, 7), _view.Way(1, -.6f, .1f), moon.Way(-1, -.3f, .1f), moon.Way(0, .2f, 1)).Relax(12, 4);
        body.Arm(-1, moon.At(-13, -20, 6), _view.Way(-1, -.6f, .1f), moon.Way(.75f, 1, .1f), moon.Way(0, .2f, 1)).Relax(14, 4);
        (clay.IsBefore, clay.IsLight) = (false, false);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.At(side * 9, -86, 0), Hips.Front, Hips.Front);
    }
}
