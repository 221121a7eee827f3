/*
 * Poses the arms of a lying figure: one reaches out to point, the other rests over the chest, both
 * turned with View.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies in the grass, and counts the birds that fly over.</summary>
sealed class SkywardStatue(HeroLook look, Costume wear) : LyingStatue(look, wear, -30)
{
    protected override void Lie(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        body.Arm(1, body.Shoulder(1) + View.Way(10, 16, 42), View.Way(1, -.6f, 0), View.Way(.05f, .9f, .5f), View.Way(-.1f, -.4f, 1)).Point();
        // Reset here, so that the second arm is built without it.
        clay.IsBefore = false;
        body.Arm(-1, body.Chest.At(-2, -4, 16), View.Way(-1, -.3f, .1f), View.Way(1, .35f, 0), View.Way(-.1f, .1f, 1)).Relax(10);
    }
}
