/*
 * Poses a striding figure with one hand grasping before him, the other waving, and a cape that
 * blows to one side. Pose sets the arms and legs and then hangs the cape on the finished chest.
 * Cape shapes the sheet and Lining colours it; both use Fold, so the drawn creases stay on the
 * modelled waves.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Strides towards us ahead of others, holds a lantern out before him, and beckons them on with the other hand.</summary>
sealed class LeadingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 17);
    static readonly Stuff _cape = Stuff.Of("4A2C9C"), _lining = Stuff.Of("8A4CD8"), _gold = Stuff.Of("FFC93C", Finish.Metal);

    protected override Place Hips { get; } = _view.Turned(22, 12, -12);
    protected override Place Chest => _view.Turned(-26, 26, 12) with { Origin = Hips.At(0, 29, 7) };
    protected override Vector3 Wind => new(-18, 8, -16);
    protected override float Hands => 1.25f;
    public override float Away => 92;
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -60, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Grasp(1, body.Shoulder(1) + _view.Way(18, 5, 46), _view.Way(-1, .1f, .1f), .9f, _view.Way(1, -1, 0));
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-46, -4, -12), _view.Way(-.2f, -1, -.4f), _view.Way(-.6f, .8f, 0), _view.Way(0, .3f, -1)).Wave(8);
        body.Leg(1, Hips.Origin + _view.Way(4, -38, 48), _view.Way(.2f, .3f, 1), _view.Way(.25f, .2f, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-12, -70, -42), _view.Way(-.2f, 0, 1), _view.Way(-.3f, -.8f, 1));
        Cape(clay, body.Chest);
    }

    /// <summary>It hangs from both shoulders, and swings out behind him.</summary>
    static void Cape(Sculpture clay, Place chest) => clay.As(FigurePart.Loose, () => clay.Sheet(Lining, (u, v) =>
    {
        // Across runs from 1 to -1 over the width and is 0 in the middle.
        var (across, wave) = (1 - v * 2, MathF.Sin(Fold(v) * MathF.Tau));
        // At u = 0 the second part vanishes, so the upper edge is fixed to the chest, from the
        // middle at (0, 15, -8) to the ends at (±17, 12, -3). Further down the offsets follow
        // _view, and the squares of u carry the hem sideways and back.
        return chest.At(across * 17, 15 - 3 * across * across, -8 + 5 * across * across)
            + _view.Way(across * 26 * u - 44 * u * u, -92 * u + 26 * u * u * v, -18 * u - 12 * u * u + 5 * wave * u);
    }, .5f, _cape, 60, 140));

    static Stuff Lining(Vector3 at)
    {
        if (at.X is > .9f and < .955f) return _gold;
        // A fraction of .75 is where the sine in Cape is -1, the part of a wave that lies furthest
        // back, so the crease is drawn there. It widens with X: .05 to either side halfway down,
        // and nothing at the top.
        var fold = Fold(at.Y) - MathF.Floor(Fold(at.Y));
        return MathF.Abs(fold - .75f) < .1f * at.X ? _lining.Fold : _lining;
    }

    /// <summary>No two of them are equally wide.</summary>
    static float Fold(float across) => across * 4.5f + .25f * MathF.Sin(across * 11);
}
