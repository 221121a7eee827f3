namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits at a stall, holds up the slip that tells what the day will bring, and feels with the other hand that it rains.</summary>
sealed class ForetellingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, 8)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF4", glow: .3f) with { Kind = "slip" }, _ink = Stuff.Of("2A2458") with { Kind = "slip" },
        _edge = Stuff.Of("D8C8F0");
    static readonly Inscription _fortune = Inscription.Across(6, 22, 3.6f, "お", "日", "柄", "も", "よ", "く");

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var slip = View.Turned(-10, -10, 5) with { Origin = Eyes + View.Way(20.7f, -4, 15) };
        clay.Plate(at => _fortune.Shows(at.X, at.Y) ? _ink : _paper, _edge, slip, [(-4.2f, -16), (4.2f, -16), (4.2f, 13), (-4.2f, 13)], .3f, .1f);
        body.Arm(1, slip.At(7, -18.4f, -3), View.Way(.7f, -1, -.2f), slip.Way(-.4f, 1, .12f), -slip.Front).Carry(1.5f);
        body.Arm(-1, Eyes + View.Way(-12.5f, -24, 31), View.Way(-.8f, -1, -.2f), View.Way(-.7f, .2f, .55f), View.Way(-.2f, -1, -.3f)).Relax(9, 8);
    }
}
