/*
 * Poses the arms of a sleeper: one lies over the chest, placed from Chest, the other beside the
 * head, placed from Eyes.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Sleeps soundly, one arm beside his head.</summary>
sealed class SlumberingStatue(HeroLook look, Costume wear) : LyingStatue(look, wear, -50)
{
    protected override void Lie(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Chest.At(4, -16, 17), View.Way(1, -.4f, 0), View.Way(-1, .1f, .1f), View.Way(.1f, .1f, 1)).Relax(14);
        // Only the arm beside the head is built with this set.
        clay.IsBefore = true;
        body.Arm(-1, Eyes + View.Way(-24, 2, -6), View.Way(-1, -.3f, 0), View.Way(.1f, 1, 0), View.Way(0, -.1f, 1)).Relax(20, 8);
        clay.IsBefore = false;
    }
}
