namespace Pelso.ContentBuild.Heroes;

/// <summary>Reaches over to somebody else's lunch with a piece of omelette between the chopsticks.</summary>
sealed class GivingBiteStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view, 8, 24)
{
    protected override void Sit(Sculpture clay, DressedBody body)
    {
        clay.LunchBox(View with { Origin = Hips.Origin + View.Way(-6, 13, 32) }, Stuff.Of("E2323F", Finish.Leather));
        body.Arm(-1, Hips.Origin + View.Way(-22, 12, 32), View.Way(-1, -.2f, 0), View.Way(.8f, -.1f, .5f), View.Way(-.4f, -.8f, .3f)).Carry(4, 10);
        clay.IsLight = true;
        var tip = Hips.Origin + View.Way(56, 24, 38);
        var held = body.Pinch(1, tip + View.Way(-17, 13, 1), View.Way(.3f, -1, -.1f), View.Way(.8f, -.2f, .5f), View.Way(-.2f, .9f, .5f), .25f);
        clay.Chopsticks(held, tip);
        clay.Omelette(View.Turned(20, 0, 8) with { Origin = tip });
        clay.IsLight = false;
    }
}
