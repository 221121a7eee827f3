/*
 * Poses a figure at a table with a sealed airmail letter held to the chest. Sit places the letter
 * from the chest and both hands from the letter, so they move together. The letter is a flat
 * plate, and its picture comes wholly from Look, which asks Seal first, then IsFold, then Border.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Presses a letter to his heart with both hands. Bare forearms would cross before him like sticks.</summary>
sealed class TreasuringStatue(HeroLook look, Costume wear) : TableStatue(look, wear with { Top = wear.Top with { Sleeves = SleeveKind.Long } }, 10, high: 4.2f)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF6") with { Kind = "letter" }, _fold = Stuff.Of("C8BCE0") with { Kind = "letter" },
        _red = Stuff.Of("E8485A") with { Kind = "letter" }, _blue = Stuff.Of("5A88E0") with { Kind = "letter" };
    static readonly Stuff[] _wax = [.. new[] { "D8203E", "9C1030", "FF5A6A", "FFD0D0" }.Select(static colour => Stuff.Of(colour) with { Kind = "wax" })];

    public override float Away => 130;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        const float half = 11, high = 7.4f;
        var letter = body.Chest.To(1, 12, 18.5f).Turned(0, -4, -12);
        clay.Plate(Look, _fold, letter, [(-half, -high), (half, -high), (half, high), (-half, high)], .5f, .2f);
        body.Arm(-1, letter.At(-14.5f, -7.2f, 5), View.Way(-.7f, -1, -.1f), letter.Way(1, .12f, 0), letter.Front).Relax(8, 3);
        body.Arm(1, letter.At(15, -9.2f, 2.8f), View.Way(.7f, -1, -.1f), letter.Way(-1, .02f, 0), letter.Front).Relax(8, 3);

        // The seal's middle is at y = -.9, over the tip of the flap at about -1.1. Seal must come
        // first, as its null lets the paper below show.
        static Stuff Look(Vector3 at) => Seal(at.X, at.Y + .9f)
            ?? (IsFold(at.X / half, at.Y / high) ? _fold : Border(half - MathF.Abs(at.X), high - MathF.Abs(at.Y), at.X - at.Y));
    }

    /// <summary>The border of the flap.</summary>
    static bool IsFold(float x, float y) => MathF.Abs(y - MathF.Abs(x) * 1.1f + .15f) < .05f;

    /// <summary>Striped, as on all letters that fly.</summary>
    static Stuff Border(float fromSide, float fromEdge, float along)
    {
        if (MathF.Min(fromSide, fromEdge) > .75f) return _paper;
        // Adding 60 keeps the remainder positive, as along goes down to -18.4. Stripes are 1.5
        // wide in a cycle of 6: along 0 gives 0, red; 3.75 gives 2.5, blue.
        var stripe = (along + 60) / 1.5f % 4;
        return stripe < 1 ? _red : stripe is > 2 and < 3 ? _blue : _paper;
    }

    /// <summary>Wax that has run out a little under a stamp with a heart.</summary>
    static Stuff? Seal(float x, float y)
    {
        var far = MathF.Sqrt(x * x + y * y);
        // Five whole waves round the circle meet without a step where the angle jumps from pi to
        // -pi.
        var border = 3.1f + .16f * MathF.Sin(MathF.Atan2(y, x) * 5 + 1);
        if (far > border) return null;
        if (far > border - .3f) return _wax[x - y < -1.4f ? 2 : 0];
        if (far is > 2.3f and < 2.5f) return _wax[x - y < 0 ? 1 : 2];
        // The smaller heart is tested first, so the larger one shows only as a dark outline.
        // Shifting the inner test leaves a pale sliver at the upper left.
        return Heart(x / 1.55f, y / 1.55f) ? _wax[Heart(x / 1.55f - .16f, y / 1.55f + .16f) ? 2 : 3] : Heart(x / 1.8f, y / 1.8f) ? _wax[1] : _wax[0];
    }

    static bool Heart(float x, float y) => MathF.Pow(x * x + y * y - 1, 3) < x * x * y * y * y;
}
