/*
 * Poses a seated figure at a table with a lamp on it. Hips and chest are turned from one shared
 * view, the eyes follow from the chest, and Pose sets the table 19 below the eyes, so a change to
 * the chest moves table, lamp and hands along.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has laid her head on the table, and listens to a bulb that blinks at her.</summary>
sealed class ConversingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-8, 14);
    static readonly Stuff _top = Stuff.Of("8A5AA8"), _edge = Stuff.Of("4A2E78"), _tin = Stuff.Of("3E8AD0", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(0, 26);
    protected override Place Chest => _view.Turned(6, 52, 4) with { Origin = Hips.At(0, 27, 9) };
    protected override bool IsSeated => true;
    public override Vector3 Eyes => Chest.At(0, 25, 2) + new Vector3(0, 8, 9);
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var table = _view with { Origin = Eyes + _view.Way(0, -19, 0) };
        clay.As(FigurePart.Ground, () => clay.Table(table.To(0, 0, -24), _top, _edge, 190, 110));
        // Holds for the lamp and both arms, and is cleared at the end so that nothing later
        // inherits it.
        clay.IsBefore = true;
        clay.Tube(_tin, table.Front, [new(table.At(27, 0, 25), 6), new(table.At(27, 1.6f, 25), 5.6f), new(table.At(27, 2.4f, 25), 3),
            new(table.At(27, 5, 25), 2.9f)],
            null, 0, 20, 40);
        clay.Bulb(table.To(27, 5.6f, 25));
        body.Arm(-1, table.At(6, 3, 20), _view.Way(-1, -.1f, .3f), _view.Way(1, -.05f, .1f), _view.Way(0, 1, .2f)).Relax(10);
        // Shares the bulb's 27 to the side and stops 17 short of it, so the finger points straight
        // at it.
        body.Arm(1, table.At(27, 7, 8), _view.Way(1, -.4f, -.6f), _view.Way(-.1f, .4f, 1), _view.Way(.2f, 1, -.3f)).Point();
        clay.IsBefore = false;
    }
}
