using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies on the back; we look down from above.</summary>
/// <param name="turn">how far the body is turned on the picture, as the head in cards.tsv</param>
abstract class LyingStatue(HeroLook look, Costume wear, float turn) : EverydayStatue(look, wear)
{
    /// <summary>Up runs to the head, and the front looks at us.</summary>
    protected Place View { get; } = Place.World.Turned(0, 0, turn);

    protected override Place Hips => View.Turned(8, 0, -5);
    protected override Place Chest => View.Turned(-6, 0, 5) with { Origin = Hips.At(0, 30, 0) };
    public override Vector3 Eyes => Chest.At(0, 26.5f, 1) + View.Way(0, 8.4f, 8);
    public override float Away => 125;

    protected sealed override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + View.Way(side * 10, -86, 0), View.Front, View.Way(side * .3f, -.6f, 1));
        Lie(clay, body);
    }

    protected abstract void Lie(Sculpture clay, DressedBody body);
}
