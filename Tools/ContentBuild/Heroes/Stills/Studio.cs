using Pelso.Engine.Rigs;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has every costume painted once in full sharpness, and lets heroes pose in it.</summary>
sealed class Studio(LookBook book, Scenery.Atlas places)
{
    /// <summary>Pixels per unit; the largest pictures show about as many.</summary>
    public const float Density = 1.6f;

    readonly Kept<(int Hero, int Costume), Rig> _rigs = new(10, who => Figure.Of(book, who.Hero, who.Costume, Density));

    public LookBook Book => book;
    public Place Place(int picture) => places.Picture(picture);

    /// <summary>A figure in a pose, standing still. The caller releases it.</summary>
    public RigPlayer Pose(int hero, int costume, string pose, string face)
    {
        var player = new RigPlayer(_rigs.Get((hero, costume)));
        foreach (var (name, value) in book.Pose(pose).Values.Concat(book.Face(face).Values))
            if (player.Rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        player.Sways = false;
        player.Solve(0);
        return player;
    }
}
