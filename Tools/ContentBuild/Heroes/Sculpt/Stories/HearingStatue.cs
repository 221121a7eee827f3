/*
 * Seats a hero with both hands brought together before the chest, in its own axes, so they stay
 * joined when it tilts.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits as at a concert, with folded hands.</summary>
sealed class HearingStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 4)
{
    protected override Vector2 Knees => new(9, 3);

    protected override void Sit(Sculpture clay, DressedBody body)
    {
        // The wrists are 13 apart and the hands slant inwards to meet.
        body.Arm(-1, Chest.At(-6, -4, 18), View.Way(-1, -.5f, 0), Chest.Way(.8f, .7f, .1f), Chest.Way(-.4f, 0, .9f)).Relax(10, 2);
        body.Arm(1, Chest.At(7, -3, 19), View.Way(1, -.5f, 0), Chest.Way(-.8f, .7f, .1f), Chest.Way(.4f, 0, .9f)).Relax(14, 2);
    }
}
