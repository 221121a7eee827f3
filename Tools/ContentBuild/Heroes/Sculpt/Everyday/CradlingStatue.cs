using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Keeps a lit bulb in a bowl of both hands; we look down on it.</summary>
sealed class CradlingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 26);

    protected override Place Hips { get; } = _view.Turned(-14, 4, 10);
    protected override Place Chest => _view.Turned(8, 12, -5) with { Origin = Hips.At(0, 29, 3) };
    public override Vector3 Eyes => base.Eyes + new Vector3(0, 2.6f, -1);
    public override float Away => 105;
    public override float Tall => base.Tall * 1.13f;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bowl = _view with { Origin = Eyes + _view.Way(2.4f, -27, 24) };
        foreach (var side in new[] { -1, 1 })
        {
            // the fingers of one hand lie in those of the other
            body.Arm(side, bowl.At(side * 12 - 1, -4.6f - .9f * side, -2 + 1.4f * side), _view.Way(side, -.9f, -.2f), bowl.Way(side * -1, -.12f, .3f),
                bowl.Way(side * .25f, -.8f, .6f)).Pose(2, (24, 28, 18), (26, 30, 18), (28, 32, 20), (32, 34, 22));
            body.Leg(side, Hips.Origin + _view.Way(side * 10, -84, 0), _view.Front, _view.Front);
        }
        clay.Bulb(bowl.To(0, .4f, -3));
    }
}
