using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bulb that shines although nothing feeds it.</summary>
static class LitBulb
{
    static readonly Stuff _glass = Stuff.Of("FFAE2C", Finish.Crystal, .6f), _glow = Stuff.Of("FFE070", Finish.Crystal, 1),
        _core = Stuff.Of("FFFFFF", Finish.Crystal, 1), _wire = Stuff.Of("FF9A2E", Finish.Leather, .9f), _steel = Stuff.Of("C8CCE4", Finish.Metal);

    /// <summary>Its place is where glass and socket meet.</summary>
    public static void Bulb(this Sculpture clay, Place foot)
    {
        clay.Tube(at => at.X * 7 % 1 < .3f ? _steel.Fold : _steel, foot.Front, [new(foot.At(0, -5.4f, 0), .8f), new(foot.At(0, -4.4f, 0), 2.3f),
            new(foot.At(0, .4f, 0), 2.5f)], null, 0, 40, 32);
        clay.IsLight = true;
        clay.Tube(Shine, foot.Front, [new(foot.At(0, 0, 0), 2.3f), new(foot.At(0, 2.4f, 0), 2.8f), new(foot.At(0, 5.4f, 0), 4.6f), new(foot.At(0, 9, 0), 5.7f),
            new(foot.At(0, 12.4f, 0), 4.9f), new(foot.At(0, 14.4f, 0), 2.5f), new(foot.At(0, 15, 0), .2f)], null, 0, 60, 48);
        clay.Tube(_wire, foot.Front, [.. new[] { (-1.2f, 1f), (-2.8f, 9), (-1, 7), (0, 10), (1, 7), (2.8f, 9), (1.2f, 1) }
            .Select(at => new Ring(foot.At(at.Item1, 3 + at.Item2 * .7f, 5.6f), .3f))], null, 0, 60, 12);
        clay.IsLight = false;
    }

    /// <summary>It is hottest in the middle, round its wire.</summary>
    static Stuff Shine(Vector3 at)
    {
        var far = MathF.Sqrt(MathF.Pow((at.X - .52f) / .34f, 2) + MathF.Pow((at.Y - .25f) / .2f, 2));
        return far < .7f ? _core : far < 1 ? _glow : _glass;
    }
}
