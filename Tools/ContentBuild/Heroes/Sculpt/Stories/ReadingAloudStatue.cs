using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends over a book on a table, one hand at each of its edges.</summary>
sealed class ReadingAloudStatue(HeroLook look, Costume wear, Place view) : TabledStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(0, 10);
    protected override Place Chest => View.Turned(0, 22, -3) with { Origin = Hips.At(0, 29, 5) };

    protected override void Rest(DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Hips.Origin + View.Way(side * 21, 19, 40), View.Way(side, .1f, -.3f), View.Way(side * -.55f, -.1f, .8f), View.Way(0, 1, .15f))
                .Relax(6, 5);
    }
}
