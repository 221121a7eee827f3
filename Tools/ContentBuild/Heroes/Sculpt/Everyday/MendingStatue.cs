namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds an alarm clock fast on the bench, and puts the screwdriver to its works.</summary>
sealed class MendingStatue(HeroLook look, Costume wear) : TableStatue(look with { Build = look.Build with { Shoulder = look.Build.Shoulder * .87f } }, wear, 10)
{
    static readonly Stuff _brass = Stuff.Of("FFB83A", Finish.Leather), _ink = Stuff.Of("2A3A5A"), _gold = Stuff.Of("FFD24A", Finish.Leather),
        _copper = Stuff.Of("F0925A", Finish.Leather),
        _red = Stuff.Of("E2424E", Finish.Leather), _blue = Stuff.Of("3E8AD0", Finish.Leather), _steel = Stuff.Of("D8DCF0", Finish.Metal);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var clock = table.To(-3, 13, 24).Turned(14, -12);
        Clock(clock, clay);
        body.Arm(-1, clock.At(-13.4f, -4, -8.5f), View.Way(-1, -.5f, -.1f), clock.Way(.08f, .12f, 1), clock.Way(-1, .1f, .1f))
            .Pose(3, (24, 58, 30), (26, 60, 30));

        var tip = clock.At(4, -2, 5.6f);
        var way = (tip - clock.At(28, 9, 17)).Unit();
        var grip = tip - way * 19;
        clay.Screwdriver(grip, way, _red);
        body.Hold(1, grip, way, 1.5f, View.Way(1, -.1f, .1f));

        foreach (var (x, z, turn, stuff) in new[] { (-40f, 38f, .3f, _blue), (22, 44, -.4f, _brass) })
            clay.Screwdriver(table.At(x, 1.6f, z), View.Way(1, 0, turn).Unit(), stuff);
        foreach (var (x, z) in new[] { (-16f, 41f), (-10, 45), (3, 43), (10, 40) })
            clay.Tube(_steel, View.Front, [new(table.At(x, 0, z), 1.5f), new(table.At(x, .8f, z), 1.5f), new(table.At(x, 1, z), .2f)], null, 0, 8, 16);
    }

    /// <summary>With two bells, seen from behind and open.</summary>
    static void Clock(Place at, Sculpture clay)
    {
        clay.Tube(_brass, at.Up, [new(at.At(0, 0, -5), 8), new(at.At(0, 0, -4.4f), 10.4f), new(at.At(0, 0, 3.4f), 10.4f), new(at.At(0, 0, 4), 9.4f),
            new(at.At(0, 0, 3), 8.6f)], null, 0, 32, 64);
        clay.Ball(_ink, at.To(0, 0, 3.4f), 8.9f, 8.9f, .6f);
        foreach (var (x, y, z, radius, teeth, metal) in new[] { (-3.2f, 2.6f, 4.2f, 4.8f, 12, _gold), (4.2f, 3.6f, 4.8f, 3.3f, 9, _steel),
            (2.6f, -3.6f, 4.2f, 4.3f, 11, _copper), (-4.4f, -4.4f, 4.8f, 2.8f, 8, _steel) })
        {
            clay.Plate(_ => metal, metal, at.To(x, y, z), Cog(radius, teeth), .5f, .25f, 0, false);
            clay.Ball(_ink, at.To(x, y, z + .6f), radius * .3f, radius * .3f, .3f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(_red, at.To(side * 5.6f, 11, 0).Turned(0, 0, side * 28), 4, 2.8f, 4);
            clay.Tube(_brass, at.Front, [new(at.At(side * 5, -8, 0), 1), new(at.At(side * 7.4f, -13, 0), .9f)], null, 0, 8, 12);
        }
    }

    static (float, float)[] Cog(float radius, int teeth) => [.. Enumerable.Range(0, teeth * 4).Select(i =>
    {
        var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / (teeth * 4));
        var far = i % 4 < 2 ? radius : radius * .8f;
        return (cos * far, sin * far);
    })];
}
