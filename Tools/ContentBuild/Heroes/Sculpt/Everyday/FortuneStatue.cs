/*
 * Seats a figure at a table with a lettered slip in one hand. Sit places the slip from the eyes,
 * the hand that holds it from the slip, and the resting hand from the table, so each hand follows
 * what it touches.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Shows the oracle of the day at her stall, with one arm on its counter.</summary>
sealed class FortuneStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -8)
{
    /// <summary>
    /// Paper and ink share a kind so that no line parts them, as with sand and water in
    /// FleeingStatue.
    /// </summary>
    static readonly Stuff _paper = Stuff.Of("FFFCF6") with { Kind = "slip" }, _ink = Stuff.Of("3A3058") with { Kind = "slip" }, _back = Stuff.Of("D8CCE8");
    static readonly Inscription _oracle = Inscription.Down(4, 21, "お日柄もよく");

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var slip = View.Turned(-8, -8, 6) with { Origin = Eyes + View.Way(27, 1, 16) };
        clay.Plate(at => _oracle.Shows(at.X, at.Y) ? _ink : _paper, _back, slip, [(-3.4f, -12.5f), (3.4f, -12.5f), (3.4f, 12.5f), (-3.4f, 12.5f)], .25f, .1f);
        body.Arm(1, slip.At(5.4f, -17.5f, -2), View.Way(1, -1, .2f), slip.Way(-.5f, 1, 0), -slip.Front).Carry(.4f);
        body.Arm(-1, table.At(-2, 3, 24), View.Way(-1, -.1f, -.1f), View.Way(1, 0, .25f), View.Way(0, 1, .15f)).Relax(10);
    }
}
