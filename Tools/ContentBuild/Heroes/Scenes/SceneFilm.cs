using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a camera adds to a scene: rays in the air, depth and colour.</summary>
static class SceneFilm
{
    public static SKColorFilter Vivid(float strength) => FilmPrint.Of((1.15f, -.11f, -.04f), (-.06f, 1.09f, -.04f), (-.05f, -.11f, 1.14f), strength);

    /// <summary>What the film adds: depth in the shadows, light that spills over, and the lamp's haze in the air.</summary>
    public static void Print(SKCanvas c, SKImage scene, SceneView view, SceneLight light)
    {
        using var vivid = Vivid(view.IsRich ? 1.8f : 1);
        using var print = new SKPaint { ColorFilter = vivid };
        c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, print);
        var lit = Curve.Mix(view.Face, light.Lamp, .3f);
        c.Wash(SKBlendMode.Multiply, lit, 1180, Tone.White, Tone.White, light.Dusk.Mix(Tone.White, 1 - light.Depth * .55f),
            light.Dusk.Mix(Tone.White, 1 - light.Depth));
        c.Wash(SKBlendMode.Screen, light.Lamp, 820 * light.Strength, light.Key.Fade(.07f * MathF.Min(1, light.Strength)), light.Key.Fade(.02f * light.Strength),
            light.Key.Fade(0));
        // each picture leans towards a colour of its own
        c.Wash(SKBlendMode.SoftLight, default, new SKPoint(view.Size.Width, view.Size.Height), view.Colour.Fade(.16f), view.Colour.Fade(.04f),
            view.Colour.Mix(Tone.Ink, .3f).Fade(.26f));
        c.Bloom(scene, view.IsRich ? .08f : .05f);
    }

    /// <summary>Dust and rays that the lamp shows in the air.</summary>
    /// <param name="isSeen">whether something shines where the lamp is</param>
    public static void Shafts(SKCanvas c, SceneView view, SceneLight light, bool isSeen) => c.Layer(SKBlendMode.Screen, () =>
    {
        // by day the air is light already
        var dusty = .25f + light.Depth;
        c.Wash(SKBlendMode.SrcOver, Curve.Mix(view.Face, light.Lamp, .25f), 800, light.Key.Fade(.34f * dusty), light.Key.Fade(.2f * dusty), light.Key.Fade(0));
        if (light.Strength < .7f || light.IsSoft) return;
        var dice = new Random(view.Seed);
        var way = new SKPoint(view.Size.Width * .5f, view.Size.Height * .72f) - light.Lamp;
        var turn = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
        var from = light.Lamp;
        if (!isSeen && !light.IsNear)
            while (SKRect.Create(view.Size).Contains(from)) from -= way.Unit().Times(40);
        var far = 1300 + SKPoint.Distance(from, light.Lamp);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            for (var i = 0; i < 7; i++)
                c.Move(from.X, from.Y, () =>
                {
                    var (wide, strong) = (30 + dice.Next(120), .24f + .34f * dice.NextSingle());
                    using var ray = Curve.Poly(-14, 0, 14, 0, wide, far, -wide, far);
                    c.Fill(ray, light.Key.Fade(strong * dusty * light.Strength), light.Key.Fade(0));
                }, turn: turn - 42 + i * 13 + dice.Next(9));
        }, 9);
        for (var i = 0; i < 46; i++)
        {
            var (near, size) = (dice.NextSingle(), 2 + 13 * MathF.Pow(dice.NextSingle(), 4));
            var at = light.Lamp + way.Times(.1f + 1.3f * near) + new SKPoint(dice.Next(-480, 480), dice.Next(-380, 380));
            c.Glow(at.X, at.Y, size * 3.4f, light.Key.Fade(.5f));
            c.Spot(at.X, at.Y, size, size, light.Key.Mix(Tone.White, .6f).Fade(.85f), .55f);
        }
    }, 1.5f);
}
