namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits at a stall and holds up the slip that tells what the day will bring.</summary>
sealed class ForetellingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, 8)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF4", glow: .3f) with { Kind = "slip" }, _ink = Stuff.Of("2A2458") with { Kind = "slip" },
        _edge = Stuff.Of("D8C8F0");
    static readonly Inscription _fortune = Inscription.Across(8, 30, 4.9f, "お", "日", "柄", "も", "よ", "く");

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var slip = View.Turned(-10, -10, 5) with { Origin = Eyes + View.Way(19, -1.5f, 18) };
        clay.Plate(at => _fortune.Shows(at.X, at.Y) ? _ink : _paper, _edge, slip, [(-5.6f, -18), (5.6f, -18), (5.6f, 17), (-5.6f, 17)], .3f, .1f);
        body.Arm(1, slip.At(8.4f, -20.4f, -3), View.Way(.7f, -1, -.2f), slip.Way(-.4f, 1, .12f), -slip.Front).Carry(1.5f);
        body.Arm(-1, table.At(-5, 3.4f, 13), View.Way(-1, -.2f, -.1f), View.Way(1, 0, .2f), View.Way(0, 1, .15f)).Relax(10, 4);
    }
}
