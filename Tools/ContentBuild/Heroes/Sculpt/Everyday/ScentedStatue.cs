/*
 * Poses a figure leaping along _way, which is _view turned by 50, with both arms trailing. Body
 * and limbs go by _way, but the ground keeps to _view.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Runs after his nose, with his arms behind him.</summary>
sealed class ScentedStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 8), _way = _view.Turned(50);

    protected override Place Hips { get; } = _way.Turned(-8, 30, 2);
    protected override Place Chest => _way.Turned(-16, 48, -4) with { Origin = Hips.At(0, 29, 4) };
    protected override float Hands => 1.12f;
    public override float Away => 118;
    /// <summary>
    /// The ground is 96 below the hips while the ankles are only 40 and 58 below, so both feet are
    /// in the air.
    /// </summary>
    public override Place? StandsOn => _view with { Origin = Hips.Origin + _view.Way(0, -96, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _way.Way(-20, 4, -42), _way.Way(-.6f, -1, 0), _way.Way(-.3f, .5f, -1), _way.Way(.2f, 1, .4f)).Wave(12);
        body.Arm(1, body.Shoulder(1) + _way.Way(22, -8, -40), _way.Way(.6f, -1, 0), _way.Way(.3f, .3f, -1), _way.Way(.2f, 1, .4f)).Wave(12);
        body.Leg(1, Hips.Origin + _way.Way(8, -40, 56), _way.Way(.1f, 1, .6f), _way.Way(.1f, .5f, 1));
        body.Leg(-1, Hips.Origin + _way.Way(-8, -58, -58), _way.Way(-.1f, .2f, 1), _way.Way(0, -.9f, .6f));
    }
}
