namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// How trousers fall, in few and small folds. Cloth is pulled from the crotch over the thigh; behind a knee it is slack, and above the shoe it rests on that.
/// </summary>
sealed class TrouserFolds(Frame frame, Ribbon leg, int side)
{
    /// <summary>Its width and height, and three places on the leg: along it, and across from the outer edge at -1 to the inner one at 1.</summary>
    readonly record struct Fall(float Wide, float High, float T0, float U0, float T1, float U1, float T2, float U2);

    static readonly Fall[]
        Weight = [new(28, 5, .515f, 1.1f, .57f, .55f, .7f, .1f)],
        Slack = [new(30, 6, .1f, 1.1f, .17f, .6f, .33f, .1f), new(30, 6, .515f, 1.1f, .56f, .5f, .68f, -.1f)];

    /// <summary>Along the leg from its hem.</summary>
    static readonly Fall Resting = new(22, 5, -.1f, 1.1f, -.065f, .1f, -.075f, -.8f);

    /// <param name="hem">where on the leg the cloth ends</param>
    /// <param name="rests">whether it lies on the shoe there</param>
    public void Lay(PuppetRelief relief, float hem = 1, bool rests = true)
    {
        var half = Legs.Knee(leg);
        foreach (var (t, u, wide, high, rise) in new[] { (.27f, -.25f, 1.5f, 5.2f, .3f), (.485f, -.1f, 1.1f, 1.7f, .34f), (.66f, .2f, 1.2f, 3, .25f) })
            relief.Swell(leg.Point(t, u * side), wide * half, high * half, rise * half);
        foreach (var fall in side == frame.Free ? Slack : Weight)
            if (fall.T2 < hem) Lay(relief, fall, 0);
        if (rests) Lay(relief, Resting, hem);
    }

    void Lay(PuppetRelief relief, Fall f, float from)
    {
        var size = frame.Build.Leg / 42;
        relief.Fold(At(from + f.T0, f.U0), At(from + f.T1, f.U1), At(from + f.T2, f.U2), f.Wide * size, f.High * size);
    }

    SKPoint At(float t, float u) => leg.Point(t, 0) + (leg.Point(t, side) - leg.Point(t, 0)).Times(u);
}
