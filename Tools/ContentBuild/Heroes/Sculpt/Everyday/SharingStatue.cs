/*
 * Poses a figure with one piece of torn bun in each hand. Hips is fixed once, and Chest takes its
 * origin from Hips, so the two move together. Pose lets the local Give lay each piece and bring an
 * arm to it, then sets both legs.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has torn a steamed bun, and holds out the larger half.</summary>
sealed class SharingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 14);

    protected override Place Hips { get; } = _view.Turned(8, 2, -4);
    protected override Place Chest => _view.Turned(-6, 12, 5) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // their shadows would cut his shirt to pieces
        clay.IsLight = true;
        Give(1, Eyes + new Vector3(5.5f, -23, 40), 7.4f, -32, .75f);
        Give(-1, Eyes + new Vector3(-13.5f, -20, 21), 6.6f, 58, .4f);
        clay.IsLight = false;
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + _view.Way(side * 10, -86, 0), _view.Front, _view.Front);

        void Give(int side, Vector3 at, float half, float turn, float near)
        {
            clay.TornBun(_view.Turned(turn, 22, side * -6) with { Origin = at }, half);
            // it lies in the palm
            var (low, pole, fingers, back) = side < 0
                ? (3.4f, new Vector3(-.2f, -1, -.3f), _view.Way(.9f, .05f, .5f), new Vector3(-.4f, -.9f, 1))
                : (1.6f, new(1, -.35f, -.2f), _view.Way(-.9f, -.05f, near), _view.Way(.15f, -1, 1.1f));
            // The hand goes below the bun by .54 of its half size plus low: 7.4 * .54 + 1.6 is
            // about 5.6 on side 1, and 6.6 * .54 + 3.4 about 7 on side -1.
            body.Arm(side, at + _view.Way(side * 8.5f, -half * .54f - low, -8 * near), pole, fingers, back).Carry(1.4f, 18);
        }
    }
}
