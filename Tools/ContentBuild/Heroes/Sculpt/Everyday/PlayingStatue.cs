/*
 * Poses a figure who leans hard over an upright stick held in one fist, with the other hand near
 * it and one leg thrown wide.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Throws all his weight on the stick of a game that he must not lose, with one foot far out.</summary>
sealed class PlayingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 13);

    protected override Place Hips { get; } = _view.Turned(26, 18, 26);
    protected override Place Chest => _view.Turned(-8, 32, 16) with { Origin = Hips.At(0, 28, 9) };
    protected override Vector3 Wind => new(-16, 8, -14);
    protected override float Hands => 1.02f;
    public override float Away => 90;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Grasp(1, Eyes + new Vector3(16, -43.6f, 28), Vector3.UnitY, 2.4f, new(1, -.2f, -.2f));
        body.Reach(-1, Eyes + new Vector3(-.4f, -39, 24), new(-1, .1f, -.2f), new(.5f, -.6f, .7f), new(-.1f, 1, .5f),
            static hand => hand.Relax(16, 7));
        // This foot lies about 91 units from the hips and the other about 77, so this leg is
        // stretched much further.
        body.Leg(-1, Hips.Origin + _view.Way(-56, -72, 2), _view.Way(-.4f, .4f, 1), _view.Way(-.7f, -.1f, 1));
        body.Leg(1, Hips.Origin + _view.Way(10, -76, 10), _view.Way(.3f, 0, 1), _view.Way(.2f, 0, 1));
    }
}
