using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bulb that shines although nothing feeds it.</summary>
static class LitBulb
{
    static readonly Stuff _steel = Stuff.Of("C8CCE4", Finish.Metal),
        _window = Stuff.Of("FFFFFF", glow: 1) with { Kind = Glass };
    static readonly Stuff[] _glow = [.. Stuff.Run("FFFBE0", "FFA62E", Finish.Cloth, 40)
        .Select(static (step, i) => step with { Glow = 1 - i * .014f, Kind = Glass })];

    const string Glass = "lit glass";

    /// <summary>Its place is where glass and socket meet.</summary>
    public static void Bulb(this Sculpture clay, Place foot)
    {
        clay.Tube(at => at.X * 7 % 1 < .3f ? _steel.Fold : _steel, foot.Front, [new(foot.At(0, -5.4f, 0), .8f), new(foot.At(0, -4.4f, 0), 2.3f),
            new(foot.At(0, .4f, 0), 2.5f)], null, 0, 40, 32);
        clay.IsLight = true;
        clay.Tube(Shine, foot.Front, [new(foot.At(0, 0, 0), 2.3f), new(foot.At(0, 2.4f, 0), 2.8f), new(foot.At(0, 5.4f, 0), 4.6f), new(foot.At(0, 9, 0), 5.7f),
            new(foot.At(0, 12.4f, 0), 4.9f), new(foot.At(0, 14.4f, 0), 2.5f), new(foot.At(0, 15, 0), .2f)], null, 0, 60, 48);
        clay.IsLight = false;
    }

    /// <summary>It is hottest round its wire, and a window is mirrored in it.</summary>
    static Stuff Shine(Vector3 at)
    {
        if (MathF.Abs(at.Y - .375f) < .03f && at.X is > .5f and < .76f && MathF.Abs(at.X - .64f) > .012f) return _window;
        var far = MathF.Sqrt(MathF.Pow((at.X - .6f) / .42f, 2) + MathF.Pow((at.Y - .25f) / .24f, 2));
        return Stuff.Of(_glow, far / .95f);
    }
}
