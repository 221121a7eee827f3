using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A smith's hammer: forged steel on a handle of ash.</summary>
static class Hammer
{
    static readonly Stuff _wood = Stuff.Of("C87A3E", Finish.Leather), _grain = Stuff.Of("94502E", Finish.Leather) with { Kind = _wood.Kind },
        _iron = Stuff.Of("7C88B8", Finish.Metal), _worn = Stuff.Of("E4ECFF", Finish.Metal), _brass = Stuff.Of("FFC84A", Finish.Metal);

    /// <param name="hold">where a hand closes round it, with its head above and the face of that at the left</param>
    public static void Lay(Sculpture clay, Place hold)
    {
        clay.Tube(at => MathF.Abs(MathF.Sin(at.Y * 19 + MathF.Sin(at.X * 9))) < .16f ? _grain : _wood, hold.Front,
            [new(hold.At(0, -11, 0), 1.7f), new(hold.At(0, -8, 0), 1.9f), new(hold.At(0, 0, 0), 1.5f), new(hold.At(0, 10, 0), 1.4f),
                new(hold.At(0, 18.6f, 0), 1.5f)],
            null, 0, 50, 32);
        clay.Tube(_brass, hold.Front, [new(hold.At(0, 9, 0), 2.1f), new(hold.At(0, 11, 0), 2.1f)], null, 0, 8, 32);
        // square round the eye, round at the face, and narrow at the other end
        clay.Tube(at => at.X is < .08f or > .9f ? _worn : _iron, hold.Front, [On(-9.5f, 1, 3), On(-8, 1.6f, 3), On(-3.6f, 3.4f, 3.4f),
            On(3, 3.6f, 3.6f), On(5, 2.9f, 2.9f), On(6.6f, 4, 4), On(9.4f, 4.1f, 4.1f), On(10.2f, 3.6f, 3.6f)], null, 0, 60, 48);

        Ring On(float aside, float high, float deep) => new(hold.At(aside * -.68f, 14, 0), high * .82f, deep * .82f, deep * .82f, 2.8f);
    }
}
