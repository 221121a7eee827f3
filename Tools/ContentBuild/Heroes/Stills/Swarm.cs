namespace Pelso.ContentBuild.Heroes;

/// <summary>Small things that fly along one winding way, as large as that is wide.</summary>
/// <param name="Through">the way, from the farthest to the nearest</param>
/// <param name="Widths">half of it from the first point to the last</param>
sealed record Swarm(string Through, float[] Widths, int Count)
{
    /// <summary>How far they turn aside, in degrees; 180 lets them tumble freely.</summary>
    public int Strays { get; init; } = 180;

    /// <summary>Of the way's half width.</summary>
    public float Size { get; init; } = .5f;

    /// <param name="one">paints it with about one unit around its middle, the top ahead; its number tells them apart</param>
    public void Draw(SKCanvas c, int seed, Action<int> one)
    {
        var (dice, wide) = (new Random(seed), Ribbon.Widths(Widths));
        var way = new Ribbon(Curve.Points(Through), wide);
        for (var i = 0; i < Count; i++)
        {
            var t = (i + .7f * dice.NextSingle()) / Count;
            var (at, ahead) = (way.Point(t, dice.NextSingle() * 2 - 1), way.Point(t + .02f, 0) - way.Point(t - .02f, 0));
            var turn = ahead.Turn() + dice.Next(-Strays, Strays + 1);
            var size = wide(t) * Size * (.6f + .8f * dice.NextSingle());
            c.Move(at.X, at.Y, () => one(i), size, turn);
        }
    }
}
