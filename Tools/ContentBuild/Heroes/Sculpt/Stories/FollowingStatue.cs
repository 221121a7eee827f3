using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Comes up the stairs, with a hand on something dear in a pocket of the chest. Every second one begins with the other foot.</summary>
sealed class FollowingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    readonly int _fore = look.Id % 2 * 2 - 1;

    protected override Place Hips => View.Turned(_fore * -8, 8, _fore * 4);
    protected override Place Chest => View.Turned(_fore * 6, 10, _fore * -5) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 190;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Leg(_fore, Hips.Origin + View.Way(_fore * 10, -72, 30), View.Way(_fore * .2f, .4f, 1), View.Way(_fore * .2f, 0, 1));
        body.Leg(-_fore, Hips.Origin + View.Way(_fore * -9, -86, -4), View.Way(0, 0, 1), View.Way(_fore * -.2f, 0, 1));
        body.Arm(_fore, Chest.At(_fore * 4, 1, 15), View.Way(_fore, -.6f, .1f), Chest.Way(-_fore, .3f, 0), Chest.Way(0, .1f, 1)).Relax(12, 4);
        body.Arm(-_fore, body.Shoulder(-_fore) + View.Way(_fore * -12, -48, 8), View.Way(-_fore, 0, -1), View.Way(0, -1, .3f), View.Way(-_fore, 0, .4f))
            .Relax(20, 3);
    }
}
