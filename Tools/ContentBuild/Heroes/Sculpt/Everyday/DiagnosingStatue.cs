/*
 * Poses a standing figure that holds the disc of a stethoscope in one hand and points up with the
 * other. Pinch comes first, because it returns where finger and thumb meet as far as the arm
 * reaches, and both the disc and the end of the hose are put there. The two ear tubes run to one
 * joint on the chest, from which the hose goes on.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Listens to what goes on in a machine that thinks about its change, and asks us to wait. His sleeves are down: a bare elbow has a corner.</summary>
sealed class DiagnosingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(.84f),
        wear with { Extra = Extra.None, Jacket = null, Top = wear.Top with { Sleeves = SleeveKind.Long, Color = Tone.Hex("F2B450") } })
{
    static readonly Stuff _hose = Stuff.Of("E8385A", Finish.Leather, .2f), _steel = Stuff.Of("E4E8F8", Finish.Metal);

    protected override Place Hips { get; } = Place.World.Turned(-18, 2, 4);
    protected override Place Chest => Place.World.Turned(-8, 10, -16) with { Origin = Hips.At(0, 29, 4) };
    public override Vector3 Eyes => base.Eyes + new Vector3(-1, 2, 0);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // Stays set for the instrument and both arms until it is put back below. Trunk and clothes
        // were made before Pose began, and the legs follow after.
        clay.IsLight = true;
        var disc = body.Pinch(-1, body.Shoulder(-1) + new Vector3(-28.5f, -9, 18), new(-.35f, -1, .1f), new(-.8f, .4f, .2f), new(.2f, .8f, .6f), .2f);
        clay.Ball(_steel, Place.World with { Origin = disc + new Vector3(-.8f, -.2f, -1.6f) }, 4.4f, 4.4f, 1.4f);
        var joint = Chest.At(-1, 6, 14);
        foreach (var (side, ear) in new[] { (-1, new Vector3(-12.5f, -8, -1)), (1, new(13, -1.5f, -2)) })
        {
            // one of them comes out from under his hair
            clay.IsBefore = side > 0;
            clay.Ball(_hose, Place.World with { Origin = Eyes + ear }, 1.3f, 1.3f, 1.3f);
            clay.Tube(_steel, Vector3.UnitZ, [new(Eyes + ear, .7f), new(Eyes + ear + new Vector3(side * .4f, -6, 4), .7f), new(Chest.At(side * 6, 13, 13), .7f),
                new(joint, .7f)], null, 0, 40, 16);
        }
        // The last turn of the loop was side 1 and left this true, which the hose must not
        // inherit.
        clay.IsBefore = false;
        // It sinks to 13 beneath the disc before it rises to the fingers, so it still hangs in a
        // bow when the hand moves.
        clay.Tube(_hose, Vector3.UnitZ, [new(joint, .9f), new(joint + new Vector3(-1, -7, 1), .9f), new(joint + new Vector3(-12, -15, 5), .9f),
            new(disc + new Vector3(9, -13, 5), .9f), new(disc, .9f)], null, 0, 80, 16);
        clay.IsBefore = true;
        body.Arm(1, body.Shoulder(1) + new Vector3(-7, -4, 40), new(.4f, -1, -.1f), new(-.1f, 1, .2f), new(.3f, .1f, -1)).Point();
        clay.IsBefore = false;
        clay.IsLight = false;
        body.Stand();
    }
}
