using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has come off the stage, and rests her cheek on a hand.</summary>
sealed class UnmaskedStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -10, 13, 34)
{
    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        body.Arm(-1, table.At(-12, 3.4f, 31), View.Way(-1, -.2f, -.2f), View.Way(.3f, -.1f, 1), View.Way(0, 1, .1f)).Relax(14);
        clay.Bouquet(Place.Along(table.At(42.5f, 8, 25), View.Way(-.8f, .1f, .55f), View.Way(0, 1, .3f)));
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(9.5f, -18.6f, 9), View.Way(1, -1, .3f), new(-.05f, 1, -.05f), new(.9f, .1f, .35f)).Fist();
        clay.IsBefore = false;
    }
}
