/*
 * Poses a figure on one leg with both arms spread, and builds the wall under its foot. Arms, legs
 * and wall take their directions from _view, so a turn of it turns the whole scene. The thicker
 * limbs are set on a copy of the look, made by with.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands on a wall by the sea on one leg, and rows with his arms. Thin limbs would be hoses in the air.</summary>
sealed class BalancingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look with { Build = look.Build with { Arm = look.Build.Arm * 1.2f, Leg = look.Build.Leg * 1.2f } }, wear)
{
    static readonly Place _view = Place.World.Turned(-14, 6);
    static readonly Stuff _stone = Stuff.Of("F4D8CC"), _side = Stuff.Of("A888C0"), _joint = Stuff.Of("8A6AA8");

    protected override Place Hips { get; } = _view.Turned(10, 4, -12);
    protected override Place Chest => _view.Turned(4, 8, 14) with { Origin = Hips.At(0, 29, 2) };
    protected override Vector3 Wind => new(-14, 6, 4);
    protected override float Hands => 1.1f;
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-46, 14, 12), _view.Way(-.2f, -1, -.3f), _view.Way(-1, .5f, .1f), _view.Way(.2f, 1, .5f)).Wave(14);
        body.Arm(1, body.Shoulder(1) + _view.Way(44, 22, 8), _view.Way(.2f, -1, -.3f), _view.Way(1, .6f, .1f), _view.Way(-.2f, 1, .5f)).Wave(14);
        // The standing foot is fixed first because the wall is placed from it; the other foot is
        // 37 higher.
        var foot = Hips.Origin + _view.Way(5, -85, 0);
        body.Leg(1, foot, _view.Way(.1f, .1f, 1), _view.Way(.35f, 0, 1));
        body.Leg(-1, Hips.Origin + _view.Way(-52, -48, 16), _view.Way(-.3f, 1, .8f), _view.Way(-.9f, .25f, .5f));
        var top = _view with { Origin = foot + _view.Way(0, -10.5f, 0) };
        clay.As(FigurePart.Ground, () =>
        {
            // The top is 34 deep and ends at 17 in front, where the next sheet starts downwards.
            // Both use the same v, so their joints meet at the edge, one every 500 / 8 = 62.5.
            clay.Sheet(mark => mark.Y * 8 % 1 < .02f ? _joint : _stone, (u, v) => top.At((v - .5f) * 500, 0, u * 34 - 17), 0, null, 8, 200);
            // The second condition draws a level joint, 21 to 23 below the edge.
            clay.Sheet(mark => mark.Y * 8 % 1 < .02f || mark.X is > .16f and < .18f ? _joint : _side, (u, v) => top.At((v - .5f) * 500, -u * 130, 17), 0, null,
                60, 200);
        });
    }
}
