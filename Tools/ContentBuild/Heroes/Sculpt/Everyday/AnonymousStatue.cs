using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Steals up to a door on his toes with flowers, has been seen, and begs us to be quiet. Black legs would be one.</summary>
sealed class AnonymousStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with { BottomColor = Tone.Hex("5A58B0") })
{
    static readonly Place _view = Place.World.Turned(0, 8), _way = _view.Turned(48);

    protected override Place Hips { get; } = _view.Turned(44, 26, -6);
    protected override Place Chest => _view.Turned(24, 32, 10) with { Origin = Hips.At(0, 28, 8) };
    protected override float Hands => 1.12f;
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var stalks = Place.Along(Eyes + new Vector3(24, -35, 20), new(.25f, .72f, .66f), Vector3.UnitZ);
        // the other hand would lie in the shade of the flowers
        clay.IsLight = true;
        clay.Bouquet(stalks);
        body.Hold(1, stalks.Origin, stalks.Up, 2, new(.4f, -1, -.2f));
        clay.IsLight = false;
        clay.IsBefore = true;
        var lips = Eyes + new Vector3(3, -12, 11);
        body.Arm(-1, lips + new Vector3(-5, -17.5f, 2), new(-.35f, -1, .5f), new(.25f, 1, 0), new(-.6f, .1f, .8f)).Point();
        clay.IsBefore = false;
        body.Leg(-1, Hips.Origin + _way.Way(-10, -48, 44), _way.Way(-.4f, 1, .5f), _way.Way(-.1f, -.5f, 1));
        body.Leg(1, Hips.Origin + _way.Way(8, -62, -36), _way.Way(.3f, .2f, 1), _way.Way(.1f, -.8f, 1));
    }
}
