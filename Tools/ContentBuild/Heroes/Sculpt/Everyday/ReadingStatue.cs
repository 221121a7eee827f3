namespace Pelso.ContentBuild.Heroes;

/// <summary>Reads a letter once more, between all those that have been answered.</summary>
sealed class ReadingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, 16)
{
    static readonly Stuff _paper = Stuff.Of("FFFBF0"), _ink = Stuff.Of("8A90C8"), _blot = Stuff.Of("C8D0F4"), _edge = Stuff.Of("D8CCC0"),
        _seal = Stuff.Of("E8405A", Finish.Leather);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var letter = View.Turned(-6, 8, 4) with { Origin = table.At(2, 21, 24) };
        // we see its back, through which the writing shines
        clay.Sheet(at => at.Z > 2.4f && at.X * 9 % 1 < .22f && at.Y < .4f + .5f * MathF.Abs(MathF.Sin((int)(at.X * 9) * 2.1f)) ? at.X is > .6f and < .75f
            ? _blot : _ink : _paper, (u, v) => letter.At((.5f - v) * -23, (.5f - u) * 28, 1.6f * MathF.Cos((v - .5f) * 2.6f)), .2f, null, 40, 40);
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, letter.At(side * 15.5f, -12, 1.6f), View.Way(side, -1, 0), letter.Way(side * -.55f, .8f, .25f), letter.Way(side * .5f, .1f, .85f))
                .Pose(4, (34, 34, 16), (40, 38, 18), (48, 44, 20), (56, 50, 24));
        foreach (var (x, z, count) in new[] { (-46f, 34f, 11), (44, 28, 15), (30, 66, 5) })
            for (var i = 0; i < count; i++)
            {
                var place = table.To(x + MathF.Sin(i * 5) * 1.2f, 1.4f + i * 1.7f, z + MathF.Cos(i * 7) * 1.1f).Turned(MathF.Sin(i * 3) * 7 + x * .2f);
                clay.Plate(_ => _paper, _edge, new(place.Origin, place.Right, -place.Front, place.Up), [(-13, -9), (13, -9), (13, 9), (-13, 9)], .8f, .3f);
                if (i == count - 1) clay.Ball(_seal, place.To(0, 1, 0), 2.2f, .6f, 2.2f);
            }
    }
}
