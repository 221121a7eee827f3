using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on something that is painted behind, with the legs towards us.</summary>
/// <param name="lean">how far the chest leans forward</param>
/// <param name="turn">to which side it looks</param>
abstract class SeatedStatue(HeroLook look, Costume wear, Place view, float lean = 6, float turn = 0) : StoryStatue(look, wear, view)
{
    protected override Place Hips => View.Turned(turn * .4f, lean * .3f);
    protected override Place Chest => View.Turned(turn, lean, turn * -.15f) with { Origin = Hips.At(0, 29, 2 + lean * .2f) };
    protected override bool IsSeated => true;
    public override float Away => 190;

    /// <summary>How far apart the knees are, and how far the feet stand before or behind them.</summary>
    protected virtual Vector2 Knees => new(13, 0);

    protected sealed override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + View.Way(side * (Knees.X + 1), -45, 43 + side * Knees.Y), View.Way(side * .12f, 1, .9f),
                View.Way(side * .25f, -.1f, 1));
        Sit(clay, body);
        body.Lap();
    }

    protected abstract void Sit(Sculpture clay, DressedBody body);
}
