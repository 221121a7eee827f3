/*
 * Poses a figure lying over by 56 degrees, with a phone held up in one hand and the other on the
 * chest. The body is widened before the base class receives it. Pose places the phone from Eyes,
 * then the holding hand from the phone.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies in bed and cannot believe what her phone says.</summary>
sealed class NotifiedStatue(HeroLook look, Costume wear) : EverydayStatue(
    look with { Build = look.Build with { Shoulder = look.Build.Shoulder * 1.1f, Waist = look.Build.Waist * 1.3f, Hip = look.Build.Hip * 1.1f } }, wear)
{
    static readonly Place _view = Place.World.Turned(0, 0, -56);

    static readonly Inscription _again = Inscription.Across(10.6f, 5, 3.4f, "来たよ");

    protected override Place Hips { get; } = _view.Turned(8, 0, 15);
    protected override Place Chest => _view.Turned(-4, 4, -8) with { Origin = Hips.At(0, 30, 1) };
    public override Vector3 Eyes => Chest.At(0, 36, 9);
    public override float Away => 118;
    public override float Tall => base.Tall * 1.14f;

    // The names must match exactly; each part named here is reported as hidden, and the rest are
    // not.
    public override bool Hides(string part) => part is "back7" or "back8" or "back11" or "back12";

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var phone = (_view with { Origin = Eyes + _view.Way(18, -7, 32) }).Turned(-28, 8, -12);
        clay.Phone(phone, _again);
        body.Arm(1, phone.At(-5, -14.5f, -1.6f), _view.Way(1, -.6f, -.2f), phone.Way(.62f, .8f, 0), -phone.Front).Carry(1.6f);
        body.Arm(-1, Chest.At(-8, 7, 14.5f), _view.Way(-.5f, -1, .1f), _view.Way(1, .75f, .05f), _view.Way(-.1f, .2f, 1)).Relax(12, 8);
        // Taken in the hips' frame, so the legs stay in line with the tilted body.
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.At(side * 9, -86, 0), Hips.Front, Hips.Front);
    }
}
