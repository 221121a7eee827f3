using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has fallen asleep over the keys of his piano, his face towards us.</summary>
sealed class DozingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-8, 20);
    static readonly Stuff _white = Stuff.Of("FFFBF2", Finish.Leather), _gap = Stuff.Of("B8B0D0"), _black = Stuff.Of("2E2A4E", Finish.Leather),
        _wood = Stuff.Of("6A4AA8", Finish.Leather), _dark = Stuff.Of("46307E", Finish.Leather), _lid = Stuff.Of("8A6AD0", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(74, 14, 0);
    protected override Place Chest => _view.Turned(66, 62, 0) with { Origin = Hips.At(0, 27, 9) };
    public override Vector3 Eyes => Chest.At(0, 27, 0) + new Vector3(8.5f, 1, 9);
    protected override bool IsSeated => true;
    public override float Away => 135;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var keys = _view with { Origin = Eyes + _view.Way(-14, -17, -9) };
        clay.As(FigurePart.Ground, () => Piano(clay, keys));
        body.Arm(-1, keys.At(22, 4, 20), _view.Way(-.4f, .1f, 1), _view.Way(1, 0, -.35f), _view.Way(0, 1, 0)).Pose(5, (12, 18, 10), (14, 20, 10), (16, 22, 12));
        body.Arm(1, keys.At(26, 4, -14), _view.Way(.2f, .1f, -1), _view.Way(.8f, 0, .6f), _view.Way(0, 1, 0)).Pose(5, (12, 18, 10), (14, 20, 10), (16, 22, 12));
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(36, -43, side * -9), _view.Way(1, .6f, 0), _view.Way(1, 0, 0));
    }

    /// <summary>Its place is the middle of the front edge of the keys, which run away from him to the right.</summary>
    static void Piano(Sculpture clay, Place keys)
    {
        const float wide = 4.6f, length = 29;
        for (var i = -26; i < 13; i++)
        {
            var z = i * wide;
            clay.Sheet(at => at.Z < .3f ? _gap : _white, (u, v) => keys.At(u * length, 0, z + v * wide), 0, null, 12, 6);
            if ((i + 70) % 7 is 2 or 6 || i == 12) continue;
            clay.Plate(_ => _black, _black, new(keys.At(length * .68f, -.3f, z + wide), keys.Right, -keys.Front, keys.Up),
                [(-length * .32f, -1.1f), (length * .32f, -1.1f), (length * .32f, 1.1f), (-length * .32f, 1.1f)], 1.8f, .5f, 0, false);
        }
        const float near = 13 * wide, far = 190, top = 34, deep = 42;
        // what is before him, the board behind the keys, the lid, and the side that we see
        clay.Sheet(_ => _dark, (u, v) => keys.At(0, -u * 9, near - far * v), 0, null, 4, 4);
        clay.Sheet(at => at.X is > .08f and < .13f ? _white : _wood, (u, v) => keys.At(length, top * (1 - u), near - far * v), 0, null, 24, 4);
        clay.Sheet(at => at.Z < 2 ? _dark : _lid, (u, v) => keys.At(length - 2 + deep * u, top, near + 2 - far * v), 0, null, 12, 24);
        clay.Sheet(at => at.Z < 1.4f ? _dark : _wood, (u, v) =>
        {
            var x = (length + deep) * v;
            var high = x < length - .5f ? 3 : top;
            return keys.At(x, high - (high + 76) * u, near + .2f);
        }, 0, null, 24, 142);
    }
}
