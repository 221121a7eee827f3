/*
 * Seats a hero with one hand raised to point and the other resting low, and sets only knees and
 * arms itself.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits and beats time with a finger, as if there were music.</summary>
sealed class BeatingTimeStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 2)
{
    protected override Vector2 Knees => new(10, -3);

    protected override void Sit(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + View.Way(-15, -9, 26), View.Way(-1, -1, 0), View.Way(-.1f, 1, .1f), View.Way(-.4f, .1f, .9f)).Point();
        // Measured from the hips, not the shoulder, so it stays over the lap when the chest moves.
        body.Arm(1, Hips.Origin + View.Way(11, 12, 33), View.Way(1, .1f, -.3f), View.Way(-.4f, -.2f, .8f), View.Way(0, 1, .3f)).Relax(14, 4);
    }
}
