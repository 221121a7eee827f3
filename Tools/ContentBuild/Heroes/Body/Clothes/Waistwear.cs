using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What goes round the waist over all but a jacket: a champion's belt, and the apron of who serves behind a counter.</summary>
sealed class Waistwear(Puppet puppet, Frame frame, HeroLook look, Costume wear, Trunk trunk)
{
    /// <summary>Its depth: over tops and trousers, and under the hem of a jacket.</summary>
    const float Depth = 46.5f;

    float W => frame.Waist + 5;

    public void Add()
    {
        if (wear.Has(Trim.Champion)) trunk.Round(puppet.Part("champion", Depth, trunk.Hold, Champion, 30), 12);
        if (!wear.Has(Trim.Galley)) return;
        const float top = 404, end = 690;
        puppet.Node("galley", "hips", 0, top, new RigSpring(new(0, end), 60, 8, .6f, .5f, .8f));
        puppet.Part("galley", Depth, puppet.Along(p => p.Y, (top + 30, "hips"), (end, "galley")), c => Galley(c, top, end), 34);
    }

    /// <summary>Gold plates on leather, the largest in the middle.</summary>
    void Champion(SKCanvas c)
    {
        const float low = 436;
        var (leather, hip) = (Shades.Of(look.Accent.Mix(Tone.Night, .3f)), trunk.Width(low, 1) + 3);
        using var waist = Curve.Both($"0,390! {trunk.Width(400, 1) + 3},400! {hip},{low} {trunk.Width(480, 1) + 3},480! 0,490!");
        var strap = new Ribbon(Curve.Points($"{-hip - 30},{low - 24} {-hip - 4},{low - 14} 0,{low + 2} {hip + 4},{low - 14} {hip + 30},{low - 24}"),
            static t => 19 - 5 * MathF.Pow(2 * t - 1, 2));
        using var belt = strap.Outline;
        c.Inside(waist, () =>
        {
            c.Throw(belt);
            c.Part(belt, leather, 2.6f, .5f);
            foreach (var side in new[] { -1, 1 }) Plate(c, side * hip * .72f, low - 5, 16, 21);
        });
        Plate(c, 0, low, 42, 35);
        c.Icon("star", 0, low, 40, look.Accent, Shades.Brass.Line, 3);
    }

    static void Plate(SKCanvas c, float x, float y, float half, float high)
    {
        using var plate = Curve.Closed($@"{x - half},{y - high * .5f}! {x - half * .45f},{y - high * .8f} {x},{y - high}! {x + half * .45f},{y - high * .8f}
            {x + half},{y - high * .5f}! {x + half * .9f},{y + high * .4f} {x},{y + high}! {x - half * .9f},{y + high * .4f}");
        c.Throw(plate, 2, 4);
        c.Rim(plate, Shades.Brass.Line, 2.6f);
        c.Metal(plate, Shades.Brass);
        c.Inside(plate, () => c.Line(plate, Shades.Brass.Light, 4.5f));
    }

    /// <summary>Thick blue cloth with the sign of the house, a red band at its upper edge and a fringe.</summary>
    void Galley(SKCanvas c, float top, float end)
    {
        var (cloth, paper, low) = (Shades.Of(Tone.Hex("33478C")), Tone.Hex("FFF6E6"), W + 14);
        using var apron = Curve.Closed($@"{-W},{top - 10}! 0,{top + 4} {W},{top - 10}! {W + 8},{top + 110} {low},{end - 8}! {low * .5f},{end + 3} 0,{end - 4}
            {-low * .5f},{end + 5} {-low},{end - 8}!");
        for (var i = 0; i < 17; i++)
        {
            var x = -low + 5 + i * (2 * low - 10) / 16;
            c.Stroke($"{x},{end - 14} {x + 1},{end + 8} {x - 1},{end + 26}", 6, Shades.Brass.Base, .3f, .5f);
        }
        c.Part(apron, cloth, 2.6f, 0);
        c.Inside(apron, () =>
        {
            foreach (var (x, bottom, width) in new[] { (-.72f, .9f, 15f), (.62f, 1, 20), (.9f, .8f, 13) })
                c.Fold(cloth, Cloth.Cotton, width, $"{x * W * .8f},{top} {x * W * .94f},{top + 130} {x * low},{top + (end - top) * bottom}");
            c.Stroke($"{-low},{end - 26} {-low * .5f},{end - 14} 0,{end - 22} {low * .5f},{end - 14} {low},{end - 26}", 4, paper, .5f, .9f);
            Anchor(c, paper, (top + end) / 2 + 8);
            c.Edge(apron, cloth);
        });
        using var band = new Ribbon(Curve.Points($"{-W - 4},{top - 10} 0,{top + 5} {W + 4},{top - 10}"), static _ => 9).Outline;
        c.Part(band, Shades.Of(Tone.Hex("D8472E")), 2.4f, .4f);
    }

    static void Anchor(SKCanvas c, SKColor paper, float y)
    {
        using var ring = Geo.Disc(0, y - 62, 11);
        c.Line(ring, paper, 7);
        c.Trace($"0,{y - 50}! 0,{y + 56}!", paper, 11);
        c.Trace($"-28,{y - 30}! 28,{y - 30}!", paper, 10);
        c.Trace($"-50,{y + 10}! -42,{y + 42} 0,{y + 58} 42,{y + 42} 50,{y + 10}!", paper, 11);
        foreach (var side in new[] { -1, 1 })
        {
            using var fluke = Curve.Poly(side * 52, y - 8, side * 66, y + 22, side * 34, y + 20);
            c.Fill(fluke, paper);
        }
    }
}
