/*
 * Poses a sleeping figure together with his pillow and a flat round table. Eyes is taken from
 * Chest, and Chest from Hips; pillow, table and both hands are then placed from Eyes, so they
 * follow when the body is moved. The legs are placed from Hips alone. Pillow and table are built
 * inside one As call, as ground and not as part of the figure.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sleeps beside a lamp that stays on, with a hand on his cat.</summary>
sealed class SleepingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 0, -50);
    static readonly Stuff _linen = Stuff.Of("FFE6C4", glow: .1f), _seam = Stuff.Of("FFFFFF", glow: .3f), _table = Stuff.Of("B4705A", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(24, 0, 8);
    protected override Place Chest => _view.Turned(18, 4, -4) with { Origin = Hips.At(0, 30, 1) };
    public override Vector3 Eyes => Chest.At(0, 34.9f, 9);
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.As(FigurePart.Ground, () =>
        {
            clay.Cushion((_view with { Origin = Eyes + _view.Way(-6, 2, -22) }).Turned(0, 0, 4),
                static mark => mark.Z < 2.4f ? _seam : Pillow.IsFold(mark, new(.5f, .5f)) ? _linen.Fold : _linen, new(48, 34), 14,
                static (x, y) => 8 * StatueBody.Bump(x, 0, .4f) * StatueBody.Bump(y, 0, .5f));
            clay.Ball(_table, Place.World with { Origin = Eyes + new Vector3(41, 35, -8) }, 30, 30, 2);
        });
        // The arm is built before IsBefore is set, and its hand kept, so that just the fingers are
        // posed under the flag.
        var hand = body.Arm(1, Eyes + new Vector3(29.5f, -33, 18), _view.Way(1, -.2f, .4f), new(-1, -.25f, -.1f), new(-.1f, .3f, 1));
        clay.IsBefore = true;
        hand.Relax(14, 5);
        clay.IsBefore = false;
        body.Arm(-1, Eyes + _view.Way(-20, -68, 0), _view.Way(-1, -.3f, 0), _view.Way(.2f, -1, .1f), _view.Way(-.3f, 0, 1)).Relax(16, 5);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.At(side * 9, -86, 0), Hips.Front, Hips.Front);
    }
}
