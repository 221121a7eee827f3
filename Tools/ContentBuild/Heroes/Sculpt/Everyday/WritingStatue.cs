using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds her brush over a scroll that is still white.</summary>
sealed class WritingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -16)
{
    static readonly Stuff _bamboo = Stuff.Of("C8583A", Finish.Leather), _gold = Stuff.Of("FFC84A", Finish.Leather), _hair = Stuff.Of("2A2440"),
        _paper = Stuff.Of("FFFCF4", glow: .5f) with { Kind = "paper" }, _border = Stuff.Of("F07AA0", glow: .3f) with { Kind = "paper" },
        _line = Stuff.Of("9A84C4") with { Kind = "paper" };

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var tip = table.At(5, 4, 29);
        Scroll(clay, table.To(0, 0, 25).Turned(-7));

        // thumb and forefinger hold it upright
        var shaft = View.Way(.16f, 1, -.1f).Unit();
        shaft = (body.Pinch(1, tip + shaft * 12, View.Way(1, -.5f, -.3f), View.Way(-.75f, -.35f, .45f), View.Way(.45f, .35f, .8f), .6f) - tip).Unit();
        // so thin a shadow would fray on the sleeve
        clay.IsLight = true;
        clay.Tube(at => at.X is < .04f or > .97f ? _gold : _bamboo, View.Front, [new(tip + shaft * 6, .9f), new(tip + shaft * 34, .8f)], null, 0, 40, 16);
        clay.IsLight = false;
        clay.Tube(_hair, View.Front, [new(tip, .05f), new(tip + shaft * 2.4f, .8f), new(tip + shaft * 6, .85f)], null, 0, 16, 16);
        (clay.IsBefore, clay.IsLight) = (true, true);
        body.Arm(-1, Eyes + new Vector3(-9, -21, 11), View.Way(-.7f, -1, .5f), new(.3f, 1, 0), new(-.5f, .1f, .8f)).Fist();
        (clay.IsBefore, clay.IsLight) = (false, false);
    }

    /// <summary>Runs over the whole table, and most of it is still rolled up.</summary>
    static void Scroll(Sculpture clay, Place at)
    {
        const float half = 11, thick = 5.4f, end = 30;
        clay.Sheet(mark => MathF.Abs(mark.X - .5f) is > .43f and < .455f ? _border : _paper,
            (u, v) => at.At(-75 + v * (75 + end), .4f, (u - .5f) * 2 * half), 0, null, 30, 30);
        var roll = at.To(end, thick, 0);
        clay.Tube(_paper, at.Up, [new(roll.At(0, 0, -half), thick), new(roll.At(0, 0, half - 2), thick)], null, 0, 20, 48);
        clay.Plate(mark => (mark.Length() / 1.3f - MathF.Atan2(mark.Y, mark.X) / MathF.Tau + 9) % 1 < .2f ? _line : _paper, _paper, roll.To(0, 0, half - 1),
            [.. Enumerable.Range(0, 40).Select(i => MathF.SinCos(i * MathF.Tau / 40)).Select(at => (at.Cos * thick, at.Sin * thick))], 1, .1f);
    }
}
