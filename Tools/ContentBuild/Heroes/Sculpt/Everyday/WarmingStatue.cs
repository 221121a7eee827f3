namespace Pelso.ContentBuild.Heroes;

/// <summary>Both elbows on the table, both hands round a warm cup.</summary>
sealed class WarmingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -20)
{
    static readonly Stuff _cup = Stuff.Of("4A8AE0", Finish.Leather), _rim = Stuff.Of("DCE8FF", Finish.Leather), _biscuit = Stuff.Of("E8A85A"),
        _cocoa = Stuff.Of("8A4E34", Finish.Leather);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var cup = View.Turned(0, -10) with { Origin = table.At(4, 15, 25) };
        clay.Tube(at => at.X is > .62f and < .72f or > .84f ? _rim : _cup, cup.Front, [new(cup.At(0, -8, 0), 4), new(cup.At(0, -7.4f, 0), 4.8f),
            new(cup.At(0, 0, 0), 5.4f), new(cup.At(0, 9, 0), 5.8f), new(cup.At(0, 9.5f, 0), 5.6f), new(cup.At(0, 8.4f, 0), 5)], null, 0, 50, 48);
        clay.Ball(_cocoa, cup.To(0, 8.3f, 0), 5.1f, .5f, 5.1f);
        clay.Tube(_rim, View.Front, [new(table.At(42, .2f, 34), 9), new(table.At(42, 1.2f, 34), 13), new(table.At(42, 1.9f, 34), 13.4f)], null, 0, 12, 60);
        foreach (var (x, y, z) in new[] { (38f, 3f, 30f), (46, 3, 33), (41, 3, 40), (42, 5.6f, 34) }) clay.Ball(_biscuit, table.To(x, y, z), 4.6f, 1.5f, 4.6f);
        foreach (var side in new[] { -1, 1 })
            body.Hold(side, cup.At(0, side * .8f - 2.4f, 0), cup.Way(side * .05f, 1, 0), 5.5f, View.Way(side * .9f, -.5f, -.3f));
    }
}
