using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Shadows that lie over all that is painted already, most of things outside the picture. The light falls on 0, 0.</summary>
static class LightPieces
{
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["dapple"] = Dapple, ["panes"] = Panes, ["roofs"] = Roofs, ["touch"] = Touch, ["gloom"] = Gloom, ["setts"] = Setts.Draw,
    };

    static readonly SKColor Shade = Tone.Hex("A29CCC");

    /// <summary>Where something lies or stands on what is below it.</summary>
    static void Touch(SKCanvas c, SceneLayer layer) => c.Spot(0, 0, 100, 30, layer.Or(Tone.Hex("6A5AA0")), .3f);

    /// <summary>A crowd and a place that leave the light to whoever comes next.</summary>
    static void Gloom(SKCanvas c, SceneLayer layer) => Shaded(c, layer, 0, () => c.Spot(0, 0, 330, 420, Tone.White.Fade(.7f), .1f));

    /// <summary>Sun through leaves.</summary>
    static void Dapple(SKCanvas c, SceneLayer layer) => Shaded(c, layer, 5, () =>
    {
        var dice = new Random((int)(layer.X + layer.Y));
        c.Spot(0, 0, 120, 150, Tone.White, .8f);
        for (var i = 0; i < 150; i++)
        {
            var (x, y, size) = (dice.Next(-460, 460), dice.Next(-420, 640), 9 + dice.NextSingle() * dice.NextSingle() * 52);
            c.Move(x, y, () => c.Spot(0, 0, size, size * .62f, Tone.White, .84f), 1, -34 + dice.Next(24));
        }
    });

    /// <summary>Sun through a window.</summary>
    static void Panes(SKCanvas c, SceneLayer layer) => Shaded(c, layer, 2.4f, () =>
    {
        foreach (var (x, y) in new[] { (-1, -1), (0, -1), (-1, 0), (0, 0), (-1, 1), (0, 1) })
        {
            using var pane = Curve.Poly(x * 230 + 12, y * 250 + 130, x * 230 + 218, y * 250 + 130, x * 230 + 218, y * 250 + 364, x * 230 + 12, y * 250 + 364);
            using var slanted = pane.Moved(new SKMatrix(1, -.34f, 40, .16f, 1, -150, 0, 0, 1));
            c.Fill(slanted, Tone.White);
        }
    });

    /// <summary>Sun over the roofs on the left of a street. Its far end is at 0, 0; those roofs throw their shadow on the ground.</summary>
    static void Roofs(SKCanvas c, SceneLayer layer) => Shaded(c, layer, 2, () =>
    {
        using var sunny = Curve.Poly(0, 0, -210, -900, 1200, -900, 1200, 1200, 420, 1200, 250, 640, 130, 620, 60, 400, 120, 370, 60, 210, 20, 200, 30, 120);
        c.Fill(sunny, Tone.Hex("FFF2CC"));
    });

    static void Shaded(SKCanvas c, SceneLayer layer, float soft, Action light) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        c.DrawColor(layer.Or(Shade));
        light();
    }, soft);
}
