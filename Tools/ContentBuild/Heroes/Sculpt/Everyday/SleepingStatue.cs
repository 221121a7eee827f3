using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sleeps with a cat on his chest.</summary>
sealed class SleepingStatue(HeroLook look, Costume wear) : BedStatue(look, wear, -50, "FFF0D8")
{
    protected override void Lie(Sculpture clay, DressedBody body)
    {
        var cat = Place.World.Turned(0, 26, -10) with { Origin = Eyes + View.Way(-6, -37, 13) };
        new SleepingCat(clay, Tone.Hex("F0B078")).Lie(cat);
        body.Arm(1, cat.At(19, 12, 4), View.Way(1, -.6f, -.2f), cat.Way(-1, .1f, .25f), cat.Way(.1f, 1, .4f)).Relax(14, 5);
        body.Arm(-1, cat.At(-20, -1, 2), View.Way(-.2f, -1, -.1f), cat.Way(1, -.3f, .4f), cat.Way(-.3f, -.3f, 1)).Relax(14, 5);
    }
}
