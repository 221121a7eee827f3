using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Skyline;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Title;

/// <summary>The city of the title at dusk, and what floats and stands before it, each a picture that can move by itself.</summary>
static class TitleMaker
{
    const string Folder = PelsoPathGetter.UIBasePath + "Scene/Title/Img/";

    /// <summary>For those who stand against the light and are to be seen before the sky.</summary>
    static readonly SKColorFilter Full = SKColorFilter.CreateColorMatrix(
        [1.49f, -.41f, -.04f, 0, .02f, -.12f, 1.20f, -.04f, 0, 0, -.12f, -.41f, 1.57f, 0, 0, 0, 0, 0, 1, 0]);

    /// <summary>Top of the roof from which one looks at the city.</summary>
    const float Ledge = 622;

    public static IEnumerable<Product> Products()
    {
        yield return new(Folder + "TitleCity.png", "", () => Picture.Photo(SceneryMaker.Width, SceneryMaker.Height, c => Whole(c, City)));
        yield return new(Folder + "TitleHeroes.png", "", () => Picture.Cutout(SceneryMaker.Width, SceneryMaker.Height, c => Whole(c, Roof)));
        foreach (var colour in Enum.GetValues<Attr>())
            yield return new($"{Folder}TitleStone_{(int)colour:D2}.png", "", () => Picture.Cutout(200, 320, c => Stone(c, colour)));
    }

    static void Whole(SKCanvas c, Action<SKCanvas> paint)
    {
        c.Scale(SceneryMaker.Width / Space.Width, SceneryMaker.Height / Space.Height);
        paint(c);
    }

    static void City(SKCanvas c)
    {
        c.Skyline(Air.Dusk, Ledge + 2, 17, 1, 1092, .72f);
        using var below = Round(Box(0, Ledge, Space.Width, Space.Height - Ledge), 0);
        c.Fill(below, Air.Dusk.Mid, Air.Dusk.Near);
    }

    static void Roof(SKCanvas c)
    {
        using var full = new SKPaint { ColorFilter = Full };
        c.SaveLayer(full);
        Onlookers.Paint(c, Ledge + 4);
        c.Restore();
        using var ledge = Round(Box(0, Ledge, Space.Width, Space.Height - Ledge), 0);
        c.Fill(ledge, Tone.Night, Tone.Ink);
        c.Stripes(ledge, Tone.Dusk.Fade(.28f), 60, 90);
        using var rim = Round(Box(0, Ledge - 1, Space.Width, 4), 0);
        c.Fill(rim, Tone.Hex("FFC98C"));
        using var warmth = Round(Box(0, Ledge + 3, Space.Width, 14), 0);
        c.Fill(warmth, Tone.Pink.Fade(.35f), Tone.Pink.Fade(0));
    }

    static void Stone(SKCanvas c, Attr colour)
    {
        c.Glow(100, 160, 100, colour.Color().Fade(.5f));
        c.Facets(Shard(100, 256, 80, 196, colour is Attr.Blue ? -16 : 12), colour.Color(), .34f, 1.8f);
    }
}
