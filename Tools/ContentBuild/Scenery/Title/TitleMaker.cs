using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Skyline;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Title;

/// <summary>The city of the title at dusk, and the stones that float before it, each a picture that can move by itself.</summary>
static class TitleMaker
{
    const string Folder = PelsoPathGetter.UIBasePath + "Scene/Title/Img/";

    /// <summary>Top of the roof from which one looks at the city.</summary>
    const float Ledge = 622;

    public static IEnumerable<Product> Products()
    {
        yield return new(Folder + "TitleCity.png", "", () => Picture.Photo(SceneryMaker.Width, SceneryMaker.Height, City));
        foreach (var colour in Enum.GetValues<Attr>())
            yield return new($"{Folder}TitleStone_{(int)colour:D2}.png", "", () => Picture.Cutout(200, 320, c => Stone(c, colour)));
    }

    static void City(SKCanvas c)
    {
        c.Scale(SceneryMaker.Width / Space.Width, SceneryMaker.Height / Space.Height);
        // A little out of focus, since the heroes stand before it.
        using var far = SKImageFilter.CreateBlur(1.5f, 1.5f);
        using var lens = new SKPaint { ImageFilter = far };
        c.SaveLayer(lens);
        c.Skyline(Air.Dusk, Ledge + 2, 17, 1, 1092, .72f);
        c.Restore();
        Sunlight(c, Air.Dusk.Sun);
        c.Strokes();
        using var below = Round(Box(0, Ledge, Space.Width, Space.Height - Ledge), 0);
        c.Fill(below, Air.Dusk.Mid, Air.Dusk.Near);
    }

    /// <summary>Beams from behind the heroes, and the haze over the roofs.</summary>
    static void Sunlight(SKCanvas c, SKPoint sun)
    {
        using var soft = SKImageFilter.CreateBlur(9, 9);
        using var beams = new SKPaint { ImageFilter = soft, BlendMode = SKBlendMode.Screen };
        c.SaveLayer(beams);
        for (var i = 0; i < 15; i++)
            c.Move(sun.X, sun.Y, () =>
            {
                using var beam = Poly(0, P(120, -8), P(900, i % 3 == 0 ? -74 : -40), P(900, i % 3 == 0 ? 74 : 40), P(120, 8));
                c.Fill(beam, P(120, 0), P(860, 0), Tone.Hex("FFD9A0").Fade(.5f), Tone.Hex("FF9EB0").Fade(0));
            }, turn: 176 + i * 13.4f);
        c.Restore();
        using var haze = Round(Box(0, 380, Space.Width, Ledge - 380), 0);
        c.Fill(haze, Tone.Hex("FFC27E").Fade(0), Tone.Hex("FFC27E").Fade(.5f));
        c.Glow(sun.X, sun.Y, 430, Tone.Hex("FFF0C0").Fade(.6f));
    }

    static void Stone(SKCanvas c, Attr colour)
    {
        c.Glow(100, 160, 100, colour.Color().Fade(.5f));
        c.Facets(Shard(100, 256, 80, 196, colour is Attr.Blue ? -16 : 12), colour.Color(), .34f, 1.8f);
    }
}
