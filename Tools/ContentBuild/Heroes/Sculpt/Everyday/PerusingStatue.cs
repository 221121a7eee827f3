/*
 * Seats a figure at a table with a letter in one hand and piles of envelopes around. The hand is
 * pinched first and the letter hung on the point it returns. Fixed seed and draw order make the
 * piles repeat, so a new pile put before others changes those after it.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Reads letters of thanks, of which there are piles.</summary>
sealed class PerusingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, 14)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF4"), _line = Stuff.Of("B8B0D0"), _red = Stuff.Of("E8384A", Finish.Leather);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        body.Arm(-1, table.At(-17, 3, 22), View.Way(-1, -.2f, -.2f), View.Way(.9f, 0, .4f), View.Way(0, 1, .15f)).Relax(8);
        var hand = body.Arm(1, table.At(17, 7, 24), View.Way(1, -.6f, -.1f), View.Way(-.3f, .7f, .6f), View.Way(.7f, -.3f, .5f)).Pinch();
        var letter = Place.Along(hand, new(-.12f, 1, -.35f), new(.1f, .3f, 1));
        // The fingers hold the letter 2 units in from one side and 3 up from the bottom. Six lines
        // fit between the margins.
        clay.Sheet(at => at.X is > .14f and < .8f && at.Y is > .12f and < .88f && at.X * 10 % 1 < .2f ? _line : _paper, (u, v) =>
            letter.At(-19 + v * 21, 15 - u * 18, 1.6f * MathF.Sin(u * 5)), .2f, null, 120, 30);

        var dice = new Random(206);
        foreach (var (x, z, count) in new[] { (-46f, 26f, 13), (-60, 8, 19), (44, 14, 17), (60, 30, 10) })
            for (var i = 0; i < count; i++)
                Envelope(clay, table.To(x + dice.NextSingle() * 2 - 1, .8f + i * 1.25f, z).Turned(dice.Next(-5, 6)), i == count - 1);
        Envelope(clay, table.To(-16, .7f, 30).Turned(-12), true);
    }

    /// <summary>Sealed with a heart.</summary>
    static void Envelope(Sculpture clay, Place at, bool isOnTop)
    {
        var lying = new Place(at.Origin, at.Right, -at.Front, at.Up);
        clay.Plate(_ => _paper, _line, lying, [(-12, -8), (12, -8), (12, 8), (-12, 8)], .5f, .15f);
        if (!isOnTop) return;
        // Two thin lines run from the upper corners to the middle as the flap's edges, and the
        // heart hides where they meet.
        foreach (var side in new[] { -1, 1 })
            clay.Tube(_line, at.Up, [new(lying.At(side * 11.6f, 7.6f, .6f), .16f), new(lying.At(0, -1, .7f), .16f)], null, 0, 12, 8);
        clay.Plate(_ => _red, _red, lying.To(0, -.6f, .6f), Outlines.Heart(2.6f), .4f, .3f, 0, false);
    }
}
