/*
 * Poses a figure in mid-hop with one arm flung out and a phone held at the chest. The phone is
 * placed first, because the wrist of the hand on it is measured from the phone and not from the
 * shoulder.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has just hung something on a line, hops for joy, and presses her phone to the heart.</summary>
sealed class RejoicingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 22);
    static readonly Stuff _cover = Stuff.Of("36C8F0", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(-24, -4, -10);
    protected override Place Chest => _view.Turned(14, 2, 14) with { Origin = Hips.At(0, 30, 2) };
    protected override Vector3 Wind => new(7, 3, 2);
    protected override float Hands => 1.08f;
    public override float Away => 104;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // The half turn puts its front towards the chest.
        var phone = body.Chest.To(-1, 3, 15.5f).Turned(180, 0, 12);
        clay.Phone(phone, null, _cover);
        body.Arm(1, phone.Origin + _view.Way(11, -5, 4), _view.Way(1, -1, -.1f), _view.Way(-1, .4f, .1f), _view.Way(0, .1f, 1)).Embrace();
        body.Arm(-1, body.Shoulder(-1) + _view.Way(-40, 21, 14), _view.Way(-.6f, -1, 0), _view.Way(-.7f, .8f, .2f), _view.Way(.2f, .3f, 1)).Relax(12, 8);
        // Both ankles are behind the hips, at 72 and 48 below them, so neither foot stands under
        // her.
        body.Leg(-1, Hips.Origin + _view.Way(-7, -72, -34), _view.Way(-.2f, 0, 1), _view.Way(-.2f, -1, .1f));
        body.Leg(1, Hips.Origin + _view.Way(27, -48, -36), _view.Way(.2f, -.4f, 1), _view.Way(.5f, -.6f, -.5f));
    }
}
