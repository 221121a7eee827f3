/*
 * Base for figures in bed. Pose is sealed and keeps the order: pillow, then whatever the derived
 * class builds in Lie, then both legs. Hips come from View, the chest from the hips and the eyes
 * from the chest, so roll turns body and pillow together.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies in bed on a pillow, seen from above.</summary>
/// <param name="roll">of the bed on the picture, in degrees</param>
/// <param name="linen">of the pillow</param>
abstract class BedStatue(HeroLook look, Costume wear, float roll, string linen) : EverydayStatue(look, wear)
{
    readonly Stuff _linen = Stuff.Of(linen, glow: .2f), _seam = Stuff.Of("FFFFFF", glow: .3f);

    protected Place View { get; } = Place.World.Turned(0, 0, roll);

    protected override Place Hips => View.Turned(14, 0, 8);
    protected override Place Chest => View.Turned(-8, 4, -4) with { Origin = Hips.At(0, 30, 1) };
    public override Vector3 Eyes => Chest.At(0, 34.9f, 9);
    public override float Away => 118;

    protected sealed override void Pose(Sculpture clay, DressedBody body)
    {
        // The pillow is centred on the eyes and 24 behind them, so it follows the head if the
        // chest is moved.
        clay.As(FigurePart.Ground, () => clay.Cushion((View with { Origin = Eyes + View.Way(2, 2, -24) }).Turned(0, 0, 4),
            mark => mark.Z < 1.2f ? _seam : Pillow.IsFold(mark, new(.5f, .5f)) ? _linen.Fold : _linen, new(44, 31), 14,
            static (x, y) => 7 * StatueBody.Bump(x, 0, .4f) * StatueBody.Bump(y, 0, .5f)));
        Lie(clay, body);
        // Legs are set here for every derived class; Lie needn't do it.
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.At(side * 9, -86, 0), Hips.Front, Hips.Front);
    }

    protected abstract void Lie(Sculpture clay, DressedBody body);
}
