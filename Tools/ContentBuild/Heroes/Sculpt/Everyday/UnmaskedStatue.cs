using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has come off the stage, and rests her cheek on a hand.</summary>
sealed class UnmaskedStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -10)
{
    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        body.Arm(-1, table.At(1, 3.4f, 23), View.Way(-1, -.8f, -.2f), View.Way(1, 0, .1f), View.Way(0, 1, .2f)).Relax(10);
        clay.Bouquet(Place.Along(table.At(42.5f, 8, 25), View.Way(-.8f, .1f, .55f), View.Way(0, 1, .3f)));
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(12.4f, -23, 7.5f), View.Way(1, -1, .3f), new(-.25f, 1, -.02f), new(.9f, .2f, .3f)).Relax(22, 4);
        clay.IsBefore = false;
    }
}
