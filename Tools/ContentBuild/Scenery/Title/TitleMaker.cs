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
        c.Skyline(Air.Dusk, Ledge + 2, 17, 1, 1092, .72f);
        using var below = Round(Box(0, Ledge, Space.Width, Space.Height - Ledge), 0);
        c.Fill(below, Air.Dusk.Mid, Air.Dusk.Near);
    }

    static void Stone(SKCanvas c, Attr colour)
    {
        c.Glow(100, 160, 100, colour.Color().Fade(.5f));
        c.Facets(Shard(100, 256, 80, 196, colour is Attr.Blue ? -16 : 12), colour.Color(), .34f, 1.8f);
    }
}
