/*
 * Seats a hero with a lunch box, which is placed first because both wrists are taken from it.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds out a lunch box with both hands.</summary>
sealed class GettingBiteStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 8, -20)
{
    protected override void Sit(Sculpture clay, DressedBody body)
    {
        var box = View.Turned(-10) with { Origin = Hips.Origin + View.Way(-12, 17, 34) };
        clay.LunchBox(box, Stuff.Of("3E6AB8", Finish.Leather));
        // The hands' direction across is -side, so they point towards each other.
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, box.At(side * 23, -6.4f, -1), View.Way(side, -.8f, -.1f), box.Way(-side, .05f, .1f), -box.Up).Carry(5);
    }
}
