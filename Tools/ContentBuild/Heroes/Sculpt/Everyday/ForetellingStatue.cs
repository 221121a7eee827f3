/*
 * Seats a figure at the table of TableStatue and puts a printed slip in one hand, while the other
 * is a fist below the face. Sit places the slip from the eyes first, and then the hand from the
 * slip, so the two move together.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits at a stall and holds up the slip that tells what the day will bring.</summary>
sealed class ForetellingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, 8, high: 4)
{
    static readonly Stuff _edge = Stuff.Of("D8C8F0");
    static readonly Stuff[] _print = Inscription.Print(Stuff.Of("FFFCF4", glow: .3f) with { IsPaper = true }, "2A2458");
    static readonly Inscription _fortune = Inscription.Across(8, 30, 4.9f, "お", "日", "柄", "も", "よ", "く");

    protected override Place Chest => View.Turned(-18, 26, 13) with { Origin = Hips.At(0, 29, 6) };
    protected override float Hands => .96f;
    public override float Away => 100;

    /// <summary>Their tips would stick out behind her hand.</summary>
    public override bool Hides(string part) => part.StartsWith("back", StringComparison.Ordinal);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var slip = View.Turned(-14, -16, 6) with { Origin = Eyes + View.Way(16.5f, 2, 26) };
        // Covers gives an amount, not a yes or no, and that amount picks the stuff from _print.
        clay.Plate(at => Stuff.Of(_print, _fortune.Covers(at.X, at.Y)), _edge, slip, [(-5.6f, -18), (5.6f, -18), (5.6f, 17), (-5.6f, 17)], .3f, .1f);
        // In the slip's own measures: 6.5 is just past its edge at 5.6, and -23 is 5 below its
        // foot at -18.
        body.Arm(1, slip.At(6.5f, -23, -3.6f), View.Way(.7f, -1, -.2f), slip.Way(-.3f, 1, .1f), -slip.Front).Carry(1);
        // Holds for whatever is shaped until it is cleared, so it goes round this arm alone.
        clay.IsBefore = true;
        body.Arm(-1, Eyes + View.Way(-9.5f, -19, 10), View.Way(-.6f, -1, .3f), View.Way(.25f, 1, .1f), View.Way(-.7f, 0, .7f)).Fist();
        clay.IsBefore = false;
    }
}
