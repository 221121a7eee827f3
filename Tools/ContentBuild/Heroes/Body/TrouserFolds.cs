namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// How trousers fall. Cloth is pulled from the crotch to the hip of the leg that bears the weight, and from the crotch to the knee of the other one;
/// behind a knee it is slack, and above the shoe it rests on that.
/// </summary>
sealed class TrouserFolds(Frame frame, Ribbon leg, int side)
{
    /// <summary>Its width and height, and three places on the leg: along it, and across from the outer edge at -1 to the inner one at 1.</summary>
    readonly record struct Fall(float Wide, float High, float T0, float U0, float T1, float U1, float T2, float U2);

    static readonly Fall[]
        Weight =
        [
            new(34, 13, .045f, 1.1f, .1f, .4f, .135f, -.8f), new(32, 12, .085f, 1.1f, .16f, .6f, .29f, -.2f),
            new(28, 10, .435f, -1.1f, .465f, -.2f, .455f, .6f), new(32, 13, .525f, 1.1f, .56f, .2f, .62f, -.6f),
            new(28, 10, .585f, 1.1f, .65f, .6f, .78f, .1f),
        ],
        Slack =
        [
            new(34, 13, .045f, 1.1f, .12f, .5f, .3f, .1f), new(34, 13, .09f, 1.1f, .22f, .8f, .44f, .3f),
            new(32, 13, .495f, 1.1f, .535f, .3f, .54f, -.7f), new(34, 13, .54f, 1.1f, .6f, .5f, .7f, -.4f), new(28, 10, .61f, 1.1f, .7f, .7f, .84f, .2f),
        ],
        /// <summary>Along the leg from its hem.</summary>
        Resting =
        [
            new(26, 11, -.165f, -1.1f, -.13f, -.2f, -.138f, .8f), new(26, 12, -.115f, 1.1f, -.085f, .1f, -.095f, -.8f),
            new(22, 10, -.07f, -1.1f, -.045f, -.1f, -.055f, .8f),
        ];

    /// <param name="hem">where on the leg the cloth ends</param>
    /// <param name="rests">whether it lies on the shoe there</param>
    public void Lay(PuppetRelief relief, float hem = 1, bool rests = true)
    {
        foreach (var fall in side == frame.Free ? Slack : Weight)
            if (fall.T2 < hem) Lay(relief, fall, 0);
        if (!rests) return;
        foreach (var fall in Resting) Lay(relief, fall, hem);
    }

    void Lay(PuppetRelief relief, Fall f, float from)
    {
        var size = frame.Build.Leg / 42;
        relief.Fold(At(from + f.T0, f.U0), At(from + f.T1, f.U1), At(from + f.T2, f.U2), f.Wide * size, f.High * size);
    }

    SKPoint At(float t, float u) => leg.Point(t, 0) + (leg.Point(t, side) - leg.Point(t, 0)).Times(u);
}
