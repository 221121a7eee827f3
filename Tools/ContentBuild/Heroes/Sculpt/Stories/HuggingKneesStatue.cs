/*
 * Poses a hero on the floor with knees drawn up and arms round the shins, and spreads a skirt
 * about the hips if the costume has one.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on the floor with both arms round the shins.</summary>
sealed class HuggingKneesStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    readonly bool _isSkirted = wear.Skirted;
    readonly Stuff _skirt = new(wear.BottomColor), _hem = new(wear.Top.Accent);

    protected override Place Hips => View.Turned(-16, -4);
    protected override Place Chest => View.Turned(-16, 20, 3) with { Origin = Hips.At(0, 27, 5) };
    protected override bool IsSeated => true;
    public override float Away => 170;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -12, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Turned like the hips but without their tilt, so legs, arms and skirt share a level
        // frame.
        var way = View.Turned(-16);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + way.Way(side * 7, -2, 42), way.Way(side * .1f, 1, .2f), way.Way(side * .1f, -.05f, 1));
        // The wrists are 6 and 11 further forward than the ankles, and one is 6 higher, so the
        // forearms lie one above the other.
        body.Arm(-1, Hips.Origin + way.Way(-13, 13, 48), way.Way(-1, .2f, 0), way.Way(1, .1f, .05f), way.Way(0, .2f, 1)).Relax(14, 3);
        body.Arm(1, Hips.Origin + way.Way(15, 19, 53), way.Way(1, .2f, 0), way.Way(-1, -.25f, 0), way.Way(0, .3f, 1)).Relax(16, 5);
        // a skirt lies round about on the floor
        if (_isSkirted) clay.Sheet(at => MathF.Abs(at.Y * 24 % 1 - .5f) < .06f ? _skirt.Fold : at.X > .93f ? _hem : _skirt, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(v * MathF.Tau);
            // The 24 waves grow with u: the inner edge is 13 from the middle all round, the hem
            // between 34 and 38.
            var far = 13 + u * (23 + 2 * MathF.Sin(v * MathF.Tau * 24));
            // The root lets the cloth fall steeply near the body and then flatten: 6 above the
            // hips at u 0, 1.5 below at .25, 9 below at 1, a little over the floor at 12.
            return Hips.Origin + way.Way(cos * far, 6 - 15 * MathF.Sqrt(u) + .8f * MathF.Sin(v * MathF.Tau * 24) * u, sin * far * .9f);
        }, .5f, null, 24, 240);
    }
}
