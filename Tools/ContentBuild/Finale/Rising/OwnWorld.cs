using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Movies;

namespace Pelso.ContentBuild.Finale;

/// <summary>Where a hero transforms: the scene of the rarest card without anybody in it. It opens, with light from behind, when the hero has come.</summary>
static class OwnWorld
{
    const int Width = 1120, Height = 630;

    /// <summary>Where the picture begins on the card's, which is much taller.</summary>
    const float Top = 150;

    static readonly SKPoint Behind = new(Width / 2f, Height * .45f);

    /// <summary>Dark and out of focus, so that it does not vie with the hero. Nobody sees that it is small.</summary>
    public static byte[] Far(CardLook card) => Photo(.5f, c =>
    {
        var light = Paint(c, card, .5f, 9, .8f);
        Shine(c, light.Key, .62f);
        Lamps(c, light.Key, new(card.Seed));
    });

    /// <summary>Deep in colour towards its edges, with the light behind the head of the hero before it.</summary>
    /// <param name="dim">how dark its edges are</param>
    public static byte[] Open(CardLook card, float dim) => Photo(1.3f, c =>
    {
        Shine(c, Paint(c, card, 1.3f, .7f, dim, .6f).Key, .12f);
        // a dark suit would be lost before the clouds
        if (card.Hero == 9) c.Wash(SKBlendMode.Screen, Behind, 400, Tone.Hex("FFB24A").Fade(.62f), Tone.Hex("F0823C").Fade(.42f), Tone.Hex("C8508C").Fade(0));
    });

    static byte[] Photo(float scale, Action<SKCanvas> paint) => Picture.Photo((int)(Width * scale), (int)(Height * scale), c =>
    {
        c.Scale(scale);
        paint(c);
    });

    static void Storm(SKCanvas c)
    {
        c.Save();
        c.Scale((float)Width / Thunder.Width);
        Thunder.Sky(c);
        c.Restore();
        foreach (var (x, turn, size) in new[] { (1010f, 98f, .58f), (790, 62, .4f), (300, 112, .5f) })
            c.Move(x, -24, () => c.Move(0, -Thunder.High / 2f, () =>
            {
                c.Layer(SKBlendMode.Screen, () =>
                {
                    Thunder.Bolt(c, 4, 14, 1);
                    c.DrawColor(Tone.Hex("FFC83A"), SKBlendMode.SrcIn);
                });
                Thunder.Bolt(c, 1, 0, 1);
            }), size, turn);
    }

    /// <summary>A full stadium would vie with whoever stands before it.</summary>
    static void Haze(SKCanvas c, SKColor air) =>
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, Height * .3f), new SKPoint(0, Height), air.Fade(0), air.Fade(.62f), air.Fade(.8f));

    /// <param name="scale">pixels per unit</param>
    /// <param name="depth">how far it is out of focus</param>
    /// <param name="dim">how dark its edges are</param>
    /// <param name="clear">how much of their own colours things keep in the light</param>
    static GloryLight Paint(SKCanvas c, CardLook card, float scale, float depth, float dim, float clear = .25f)
    {
        var glory = Glory.Of(card, new(CardPainter.Width / 2f, Top + 200));
        if (glory is DreamGlory dream) dream.HasMoon = false;
        var dusk = glory.Light.Dusk;
        using var scene = Picture.Draw((int)(Width * scale), (int)(Height * scale), sheet =>
        {
            sheet.Scale(scale);
            switch (card.Hero)
            {
                // the many gables of her card would run into each other
                case 7: new SunlitWood(Width, Height, new(card.Seed)).Draw(sheet); break;
                // before the white sky of his one would not see lightning
                case 9: Storm(sheet); break;
                default:
                    sheet.Scale((float)Width / CardPainter.Width);
                    sheet.Translate(0, -Top);
                    glory.Behind(sheet);
                    break;
            }
        });
        using var vivid = FilmPrint.Of((1.26f, -.2f, -.06f), (-.1f, 1.2f, -.08f), (-.08f, -.16f, 1.26f));
        using var far = SKImageFilter.CreateBlur(depth, depth, SKShaderTileMode.Clamp);
        using var print = new SKPaint { ColorFilter = vivid, ImageFilter = far };
        c.DrawImage(scene, new SKRect(0, 0, Width, Height), new SKSamplingOptions(SKFilterMode.Linear), print);
        var warm = glory.Light.Key.Mix(Tone.White, clear);
        if (card.Hero == 11) Haze(c, warm.Mix(dusk, .35f));
        c.Wash(SKBlendMode.Multiply, Behind, 700,
            Tone.White, warm.Mix(dusk, .45f * dim), warm.Mix(dusk, dim), dusk.Mix(Tone.Night, dim));
        return glory.Light;
    }

    /// <summary>Light behind whoever comes.</summary>
    static void Shine(SKCanvas c, SKColor light, float strength) =>
        c.Wash(SKBlendMode.Screen, Behind, 420, light.Fade(strength), light.Fade(strength / 3), light.Fade(0));

    /// <summary>So far out of focus that they are discs.</summary>
    static void Lamps(SKCanvas c, SKColor light, Random dice) => c.Layer(SKBlendMode.Screen, () =>
    {
        for (var i = 0; i < 16; i++)
        {
            var (angle, away) = (dice.NextSingle() * MathF.Tau, 250 + 330 * dice.NextSingle());
            using var lamp = Geo.Disc(Behind.X + MathF.Cos(angle) * away * 1.2f, Behind.Y + MathF.Sin(angle) * away * .7f, 9 + 30 * dice.NextSingle());
            c.Fill(lamp, light.Mix(Tone.White, .3f).Fade(.1f + .14f * dice.NextSingle()));
        }
    }, 1.5f);
}
