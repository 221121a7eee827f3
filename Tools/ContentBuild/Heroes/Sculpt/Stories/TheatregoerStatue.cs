using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits up in a seat of a theatre, with both hands on its arms.</summary>
sealed class TheatregoerStatue(HeroLook look, Costume wear, Place view) : SeatedStatue(look, wear, view)
{
    protected override Vector2 Knees => new(9, 2);

    protected override void Sit(Sculpture clay, DressedBody body)
    {
        clay.As(FigurePart.Ground, () => clay.TheatreSeat(View with { Origin = Hips.Origin + View.Way(0, -11, 2) }));
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Hips.Origin + View.Way(side * 26.5f, 13.5f, 7), View.Way(side, -.2f, -.6f), View.Way(side * .05f, -.2f, 1), View.Way(0, 1, .2f))
                .Relax(22, 3);
    }
}
