/*
 * Seats a hero who steadies a lunch box with one hand and reaches out with the other, which is
 * worked out backwards from the tip of the chopsticks.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Reaches over to somebody else's lunch with a piece of omelette between the chopsticks.</summary>
sealed class GivingBiteStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 8, 24)
{
    protected override void Sit(Sculpture clay, DressedBody body)
    {
        clay.LunchBox(View with { Origin = Hips.Origin + View.Way(-6, 13, 32) }, Stuff.Of("E2323F", Finish.Leather));
        body.Arm(-1, Hips.Origin + View.Way(-29, 6.6f, 31), View.Way(-1, -.2f, 0), View.Way(1, .05f, .1f), -View.Up).Carry(5);
        clay.IsLight = true;
        var tip = Hips.Origin + View.Way(56, 24, 38);
        // The hand is 17 back from the tip and 13 above it; the chopsticks then run from what
        // Pinch returns to that same tip, where the omelette is.
        var held = body.Pinch(1, tip + View.Way(-17, 13, 1), View.Way(.3f, -1, -.1f), View.Way(.8f, -.5f, .3f), View.Way(.35f, .8f, .5f), .2f);
        clay.Chopsticks(held, tip);
        clay.Omelette(View.Turned(20, 0, 8) with { Origin = tip });
        clay.IsLight = false;
    }
}
