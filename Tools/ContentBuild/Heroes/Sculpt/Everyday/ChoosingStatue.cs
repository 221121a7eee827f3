/*
 * Poses a stooping figure whose hands are both placed from its shoulders, one pointing and one
 * open, and lays three coins over the open palm.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends down before a machine with its change in one hand, and has a finger on its button.</summary>
sealed class ChoosingStatue(HeroLook look, Costume wear) : EverydayStatue(look with { Build = look.Build with { Arm = look.Build.Arm * .88f } }, wear)
{
    static readonly Stuff _gold = Stuff.Of("FFE27A", Finish.Leather), _rim = Stuff.Of("E8982A", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(26, 10, -13);
    protected override Place Chest => Place.World.Turned(34, 22, 15) with { Origin = Hips.At(2, 29, 7) };
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(1, body.Shoulder(1) + new Vector3(29.5f, -2.5f, 14), new(.3f, -1, .1f), new(1, .5f, -.1f), new(-.3f, 1, .5f)).Point();
        // One frame for the hand and the coins: both are measured from it, so moving or turning it
        // keeps them together.
        var palm = Place.World.Turned(0, 24) with { Origin = body.Shoulder(-1) + new Vector3(20, -28, 17) };
        body.Arm(-1, palm.Origin, new(-.6f, -1, -.1f), palm.Way(1, .1f, .3f), palm.Way(-.1f, -1, 0)).Carry(2, 20);
        foreach (var (x, z, lean) in new[] { (6.2f, -1.6f, 2), (10, .6f, -4), (5.8f, 2.6f, 8) })
        {
            var coin = palm.To(x, 4.5f, z).Turned(0, lean);
            clay.Ball(_rim, coin, 2.9f, .7f, 2.9f);
            // Smaller than the rim and .35 higher, so that the rim shows as a ring around it.
            clay.Ball(_gold, coin.To(0, .35f, 0), 2.1f, .5f, 2.1f);
        }
        body.Stand();
    }
}
