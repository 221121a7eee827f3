using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has a slip before her that is still white, and her brush on her lip.</summary>
sealed class WritingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -16)
{
    static readonly Stuff _bamboo = Stuff.Of("C8583A", Finish.Leather), _gold = Stuff.Of("FFC84A", Finish.Leather), _hair = Stuff.Of("2A2440"),
        _paper = Stuff.Of("FFFCF4", glow: .5f) with { Kind = "paper" }, _border = Stuff.Of("F07AA0", glow: .3f) with { Kind = "paper" },
        _pink = Stuff.Of("FFC0D4"), _blue = Stuff.Of("BCE0FF"), _stone = Stuff.Of("6A66A4", Finish.Leather),
        _ink = Stuff.Of("1E1A34", Finish.Crystal);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        Slip(clay, table.To(2, 0, 21).Turned(6), (x, z) => MathF.Max(MathF.Abs(x) + 5, MathF.Abs(z)) is > 13 and < 13.7f ? _border : _paper, 10, 15);
        Slip(clay, table.To(-50, 0, 36).Turned(30), (_, _) => _pink, 6, 17);
        Slip(clay, table.To(52, 0, 44).Turned(-24), (_, _) => _blue, 6, 17);
        clay.Plank(_stone, _stone, new(table.At(36, 1.4f, 20), table.Right, -table.Front, table.Up), 7, 10, 1.6f);
        clay.Ball(_ink, table.To(36, 3, 22), 5, .4f, 6.5f);

        body.Arm(1, table.At(23, 3.4f, 17), View.Way(1, -.2f, -.1f), View.Way(-1, 0, .3f), View.Way(0, 1, .15f)).Relax(10, 4);
        (clay.IsBefore, clay.IsLight) = (true, true);
        body.Arm(-1, Eyes + new Vector3(-9, -21, 11), View.Way(-.7f, -1, .5f), new(.3f, 1, 0), new(-.5f, .1f, .8f)).Fist();
        var brush = Place.World.Turned(0, 0, 12) with { Origin = Eyes + new Vector3(-1.5f, -10.8f, 10) };
        clay.Tube(at => at.X is < .04f or > .97f ? _gold : _bamboo, brush.Front, [new(brush.At(-6, 0, 0), .65f), new(brush.At(11, 0, 0), .6f)], null, 0, 40, 16);
        clay.Tube(_hair, brush.Front, [new(brush.At(-11, 0, 0), .05f), new(brush.At(-9, 0, 0), .7f), new(brush.At(-6, 0, 0), .75f)], null, 0, 16, 16);
        (clay.IsBefore, clay.IsLight) = (false, false);
    }

    static void Slip(Sculpture clay, Place at, Func<float, float, Stuff> look, float half, float high) =>
        clay.Sheet(mark => look((mark.Y - .5f) * 2 * half, (mark.X - .5f) * 2 * high),
            (u, v) => at.At((v - .5f) * 2 * half, .3f, (u - .5f) * 2 * high), 0, null, 6, 6);
}
