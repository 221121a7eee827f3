using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends over somebody's game with a fist in the air.</summary>
sealed class CheeringOnStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    /// <summary>The fist is on the side that is turned to us.</summary>
    readonly int _fist = view.Front.X > 0 ? -1 : 1;

    protected override Place Hips => View.Turned(0, 10, 4);
    protected override Place Chest => View.Turned(0, 24, -6) with { Origin = Hips.At(0, 29, 5) };
    public override float Away => 190;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Stand();
        body.Arm(_fist, body.Shoulder(_fist) + View.Way(_fist * 17, 38, 8), View.Way(_fist, -1, 0), View.Way(0, 1, .1f), View.Way(_fist * .4f, 0, .8f)).Fist();
        body.Arm(-_fist, body.Shoulder(-_fist) + View.Way(_fist * -14, -32, 30), View.Way(-_fist, 0, 0), View.Way(_fist * .1f, -.4f, .8f), View.Way(0, 1, .3f))
            .Relax(14, 4);
    }
}
