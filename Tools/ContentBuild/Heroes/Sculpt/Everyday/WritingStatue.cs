/*
 * Seats the figure at a table, bent over a slip of paper with a brush in its hand. Everything on
 * the table is placed from table, and the brush from its tip, which hovers over the slip. Slip
 * lays the three papers and asks a function for the stuff at each point, which is how border and
 * paw are drawn without shapes of their own.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds her brush over a slip that is still white, but for the paw of a cat.</summary>
sealed class WritingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -16)
{
    static readonly Stuff _bamboo = Stuff.Of("C8583A", Finish.Leather), _gold = Stuff.Of("FFC84A", Finish.Leather), _hair = Stuff.Of("2A2440"),
        _paper = Stuff.Of("FFFCF4", glow: .5f) with { Kind = "paper" }, _border = Stuff.Of("F07AA0", glow: .3f) with { Kind = "paper" },
        _pink = Stuff.Of("FFC0D4"), _blue = Stuff.Of("BCE0FF"), _stone = Stuff.Of("6A66A4", Finish.Leather),
        _ink = Stuff.Of("1E1A34", Finish.Crystal);

    protected override Place Chest => View.Turned(-2, 28, 12) with { Origin = Hips.At(0, 29, 6) };
    protected override float Hands => 1.1f;
    public override float Away => 96;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var tip = table.At(5, 4, 29);
        // The 5 is the difference of the half sizes 15 and 10, so the border keeps 1.3 from the
        // edge all round: it ends at 8.7 across and 13.7 along. The paw has its middle at (-4, 1).
        Slip(clay, table.To(4, 0, 27).Turned(6), (x, z) => MathF.Max(MathF.Abs(x) + 5, MathF.Abs(z)) is > 13 and < 13.7f ? _border
            : IsTrodden(x + 4, z - 1) ? _hair : _paper, 10, 15);
        Slip(clay, table.To(-50, 0, 36).Turned(30), (_, _) => _pink, 6, 17);
        Slip(clay, table.To(52, 0, 44).Turned(-24), (_, _) => _blue, 6, 17);
        clay.Plank(_stone, _stone, new(table.At(36, 1.4f, 20), table.Right, -table.Front, table.Up), 7, 10, 1.6f);
        clay.Ball(_ink, table.To(36, 3, 22), 5, .4f, 6.5f);

        // thumb and forefinger hold it upright
        var shaft = View.Way(.16f, 1, -.1f).Unit();
        // shadows would be stains on the slip, and fray on the sleeve
        clay.IsLight = true;
        // The first direction is only a wish. The shaft is then aimed from the tip through the
        // point that Pinch returns, so it passes through that point while the tip stays where it
        // was.
        shaft = (body.Pinch(1, tip + shaft * 13, View.Way(1, -.5f, -.3f), View.Way(-.5f, -.7f, .2f), View.Way(.8f, .1f, .5f)) - tip).Unit();
        clay.Tube(at => at.X is < .04f or > .97f ? _gold : _bamboo, View.Front, [new(tip + shaft * 6, .9f), new(tip + shaft * 27, .8f)], null, 0, 40, 16);
        clay.IsLight = false;
        // Ends at 6, where the shaft begins, and is nearly as thick there, .85 to .9, so that no
        // step shows.
        clay.Tube(_hair, View.Front, [new(tip, .05f), new(tip + shaft * 2.4f, .8f), new(tip + shaft * 6, .85f)], null, 0, 16, 16);
        (clay.IsBefore, clay.IsLight) = (true, true);
        body.Arm(-1, Eyes + new Vector3(-9, -21, 11), View.Way(-.7f, -1, .5f), new(.25f, 1, .1f), new(-.7f, 0, .7f)).Fist();
        (clay.IsBefore, clay.IsLight) = (false, false);
    }

    /// <summary>
    /// One oval for the pad, about 1.8 by 1.5 to each side, and four toes with a radius of about
    /// .74.
    /// </summary>
    static bool IsTrodden(float x, float z) => x * x / 3.2f + z * z / 2.2f < 1
        || new[] { (-2.3f, -1.2f), (-.9f, -2.6f), (.9f, -2.6f), (2.3f, -1.2f) }.Any(toe => MathF.Pow(x - toe.Item1, 2) + MathF.Pow(z - toe.Item2, 2) < .55f);

    /// <summary>
    /// Both functions turn 0 to 1 into -half to half and -high to high in the same way, so look
    /// gets the very point that is laid there: .5 is the middle, 1 the edge. Change them only
    /// together, or the drawing slides off the paper.
    /// </summary>
    static void Slip(Sculpture clay, Place at, Func<float, float, Stuff> look, float half, float high) =>
        clay.Sheet(mark => look((mark.Y - .5f) * 2 * half, (mark.X - .5f) * 2 * high),
            (u, v) => at.At((v - .5f) * 2 * half, .3f, (u - .5f) * 2 * high), 0, null, 6, 6);
}
