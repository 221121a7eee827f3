using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has come off the stage, and rests her cheek on a hand.</summary>
sealed class UnmaskedStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -10)
{
    static readonly Stuff _cloth = Stuff.Of("8A7AE0", Finish.Silk);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        clay.As(FigurePart.Ground, () => Hang(clay));
        body.Arm(-1, table.At(10, 3.4f, 22), View.Way(-1, -.3f, .3f), View.Way(1, 0, .25f), View.Way(0, 1, .2f)).Relax(10);
        clay.Bouquet(Place.Along(table.At(46, 7, 26), View.Way(-.8f, .2f, .5f), View.Way(0, 1, .3f)));
        clay.IsBefore = true;
        body.Arm(1, Eyes + new Vector3(13, -25, 7), View.Way(1, -1, .3f), new(-.25f, 1, -.02f), new(.9f, .2f, .3f)).Relax(22, 4);
        clay.IsBefore = false;
    }

    /// <summary>A cloth before the mirror, fixed at four places.</summary>
    void Hang(Sculpture clay) => clay.Sheet(at => (at.Y * 7 + .3f * at.X) % 1 < .12f ? _cloth.Fold : _cloth, (u, v) =>
    {
        var (sag, fold) = (3 * MathF.Abs(MathF.Sin(v * MathF.PI * 3)) * (1 - u), 2.6f * MathF.Sin((v * 7 + .3f * u) * MathF.Tau));
        return Eyes + new Vector3(v * 73 - 44, 36 - 100 * u - sag, fold - 44);
    }, .4f, null, 30, 160);
}
