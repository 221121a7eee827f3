/*
 * Poses a walking figure whose arms swing against its legs. The leading side comes from the Id and
 * the length of the step from the costume, and both are set before any pose is read.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Walks towards us at ease. Every second one begins with the other foot.</summary>
sealed class StrollingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    /// <summary>
    /// An even Id leads with the left foot, -1, and an odd one with the right, 1.
    /// </summary>
    readonly int _fore = look.Id % 2 * 2 - 1;

    /// <summary>A skirt lets nobody take long steps.</summary>
    readonly float _step = wear.Skirted ? .25f : 1;

    protected override Place Hips => View.Turned(_fore * -12, 3, _fore * 5);
    protected override Place Chest => View.Turned(_fore * 10, 6, _fore * -4) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 190;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -97, 0) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(_fore, Hips.Origin + View.Way(_fore * 8, -84, 24 * _step), View.Way(_fore * .15f, 0, 1), View.Way(_fore * .2f, .3f, 1));
        // A full step puts this ankle 30 back and 76 below the hips. A skirt makes that 7.5 back
        // and 83.5 below, so a shorter step also lifts the foot less.
        body.Leg(-_fore, Hips.Origin + View.Way(_fore * -9, -86 + 10 * _step, -30 * _step), View.Way(0, .1f, 1), View.Way(_fore * -.2f, -.6f, 1));
        body.Arm(-_fore, body.Shoulder(-_fore) + View.Way(_fore * -10, -42, 24), View.Way(-_fore, -.2f, -.8f), View.Way(_fore * .2f, -.8f, .6f),
            View.Way(-_fore, 0, .5f))
            .Relax(24, 3);
        body.Arm(_fore, body.Shoulder(_fore) + View.Way(_fore * 13, -48, -16), View.Way(_fore, 0, -1), View.Way(_fore * .1f, -1, -.1f),
            View.Way(_fore, 0, .5f)).Relax(20, 3);
    }
}
