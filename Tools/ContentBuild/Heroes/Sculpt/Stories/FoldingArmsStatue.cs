/*
 * Poses a hero who leans forward with crossed arms, placed from the hips so that the chest may
 * lean differently.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on a table with folded arms.</summary>
sealed class FoldingArmsStatue(HeroLook look, Costume wear, Place view) : TabledStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(0, 10);
    protected override Place Chest => View.Turned(0, 30, 5) with { Origin = Hips.At(0, 28, 7) };

    protected override void Rest(DressedBody body)
    {
        // Each wrist passes the middle; the second is 3 higher and 7 further forward, so it lies
        // over this one.
        body.Arm(1, Hips.Origin + View.Way(-14, 20, 37), View.Way(1, -.3f, .2f), View.Way(-1, 0, .25f), View.Way(0, .8f, .5f)).Relax(12, 3);
        body.Arm(-1, Hips.Origin + View.Way(9, 23, 44), View.Way(-1, -.3f, .2f), View.Way(1, 0, .1f), View.Way(0, .9f, .4f)).Relax(12, 3);
    }
}
