/*
 * Seats a figure at a table who holds out a bowl of soup, with a bowl of rice and chopsticks
 * beside it. Bowl makes both vessels, and what is in them is then placed in their own axes. The
 * soup is placed from Eyes and the hands from the soup, but the rice from the table. The costume
 * must have a jacket, as its sleeves are replaced.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds out a steaming bowl to us with both hands.</summary>
sealed class ServingStatue(HeroLook look, Costume wear)
    : TableStatue(look.WithArms(.78f), wear with { Jacket = wear.Jacket! with { Sleeves = SleeveKind.Long } }, 12, 20)
{
    static readonly Stuff _red = Stuff.Of("C8303E", Finish.Leather) with { Kind = "lacquer" },
        _painted = Stuff.Of("FFC84A", Finish.Leather) with { Kind = "lacquer" }, _gold = Stuff.Of("FFC84A", Finish.Leather),
        _soup = Stuff.Of("C88A4E", Finish.Leather) with { Kind = "soup" },
        _miso = Stuff.Of("BC7C44", Finish.Leather) with { Kind = "soup" }, _leek = Stuff.Of("6ABE4A", Finish.Leather),
        _weed = Stuff.Of("2E6A4A", Finish.Leather), _tofu = Stuff.Of("FFF8E8"), _blue = Stuff.Of("4A78D0", Finish.Leather),
        _plum = Stuff.Of("E8384A", Finish.Leather);

    protected override float Hands => .9f;
    public override float Away => 97;
    public override Vector3 Eyes => base.Eyes + Vector3.UnitY * 2;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var bowl = View.Turned(0, -6, -3) with { Origin = Eyes + new Vector3(-2, -28, 25) };
        Bowl(clay, bowl, _red, _soup, 13.4f);
        // miso sinks in clouds
        foreach (var (x, z, size) in new[] { (-3f, 4f, 5.5f), (4, -3, 4.4f), (6, 4, 2.6f) }) clay.Ball(_miso, bowl.To(x, 3.3f, z), size, .2f, size * .7f);
        // The soup bulges to 3.4 in the middle (2.6 + .8), so pieces at 3.3 float half sunk.
        foreach (var (x, z, turn) in new[] { (-5f, 3f, 20f), (-1, 6, -12), (4, 2, 34), (-2, -3, 8) })
            clay.Plank(_tofu, _tofu, bowl.To(x, 3.3f, z).Turned(turn, -90), 1.6f, 1.6f, .9f);
        foreach (var (x, z) in new[] { (1f, -1f), (7, -2), (-8, -2), (2, 8), (-6, 7), (8, 3) })
            clay.Hoop(_leek, new(bowl.At(x, 3.9f, z), bowl.Right, bowl.Front, -bowl.Up), 1.2f, .34f);
        foreach (var (x, z, turn) in new[] { (3f, 5.4f, 30f), (-5, -6, -40) }) clay.Ball(_weed, bowl.To(x, 3.8f, z).Turned(turn), 2.8f, .3f, 1.3f);
        // The three points lead from outside the wall over the rim, which is at height 5, to just
        // inside it.
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, bowl.At(side * 17, -2, 3), View.Way(side, -1, -.2f), bowl.Way(side * -.7f, -.05f, .75f), bowl.Way(side * .75f, -.3f, .65f))
                .Grip(bowl.Origin, bowl.Up, 12.4f, [bowl.At(side * 14.8f, 2.5f, 3), bowl.At(side * 14, 5.2f, 5), bowl.At(side * 11.4f, 5.2f, 6.4f)]);
        var rice = table.To(27.5f, 8, 38);
        foreach (var z in new[] { 40f, 43 })
            clay.Tube(_red, View.Up, [new(table.At(-18, 1, z), .9f), new(table.At(-60, 1, z - 6), .6f)], null, 0, 6, 12);
        Bowl(clay, rice, _blue, _tofu, 12);
        // The heap falls with the square of the distance, from 8.6 in the middle to 2.6 at its
        // edge. The grains are looked up through the same Heap, so they are not drawn out round
        // the middle.
        clay.Sheet(static at => CookedRice.At(Heap(at.X, at.Y).X * .6f, Heap(at.X, at.Y).Y * .6f),
            (u, v) => rice.At(Heap(u, v).X, 2.6f + 6 * (1 - u * u), Heap(u, v).Y), .3f, null, 60, 80);
        clay.Ball(_plum, rice.To(0, 8.8f, 2), 2.4f, 1.8f, 2.4f);
    }

    /// <summary>Where on a heap of rice a place is, seen from above.</summary>
    static Vector2 Heap(float far, float turn) => new Vector2(MathF.Sin(turn * MathF.Tau), MathF.Cos(turn * MathF.Tau)) * (far * 10.6f);

    /// <summary>Painted in gold: rows of waves like scales, each before the next higher one.</summary>
    static bool IsWave(float along, float up)
    {
        const float wide = 4.2f, high = wide / 4;
        // The radius of a circle is two rows, so no row below this one reaches the point. Going
        // upwards, the first circle hit decides, which lets lower waves cover higher ones.
        var first = MathF.Floor(up / high - 2);
        for (var row = first; row < first + 4; row++)
        {
            var right = (along + (row % 2 == 0 ? 0 : wide / 2)) % wide - wide / 2;
            var far = new Vector2(right, up - row * high).Length() / (wide / 2);
            // Three bands are painted in a wave: at along 2.1, up .65, row 0 gives .65 / 2.1 =
            // .31, which is in the innermost.
            if (far < 1) return far is > .9f or (> .58f and < .68f) or (> .26f and < .36f);
        }
        return false;
    }

    /// <summary>Its place is the middle of what is in it.</summary>
    static void Bowl(Sculpture clay, Place place, Stuff outside, Stuff inside, float wide)
    {
        // 84 is twenty waves of 4.2, so the pattern closes where the sheet meets itself. The waves
        // are kept for the red bowl.
        clay.Sheet(at => at.X > .93f || at.X is > .56f and < .6f ? _gold
            : outside == _red && at.X is > .6f and < .93f && IsWave(at.Y * 84, at.X * 19) ? _painted : outside, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos((.25f - v) * MathF.Tau);
            // A power below 1 widens the wall fastest near the foot: for a wide of 13.4 it goes
            // from 5.6 to 13.7.
            var far = wide * (.42f + .6f * MathF.Pow(u, .55f));
            return place.At(cos * far, -8.5f + 13.5f * u, sin * far);
        }, .6f, outside, 40, 80);
        // At this height the wall is at about .96 of wide, so .95 just fits inside.
        clay.Ball(inside, place.To(0, 2.6f, 0), wide * .95f, .8f, wide * .95f);
        clay.Tube(_gold, place.Front, [new(place.At(0, -11, 0), wide * .44f), new(place.At(0, -7.6f, 0), wide * .42f)], null, 0, 6, 40);
    }
}
