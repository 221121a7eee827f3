using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Assets;
using Pelso.Utility;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>Logo, banner and background of every gacha.</summary>
static class GachaMaker
{
    public static IEnumerable<Product> Products(string root)
    {
        var table = TextTable.Load(Path.Combine(root, "World/signs/gachas.tsv"));
        foreach (var row in table.Rows)
        {
            var (number, source) = (row.Int("number"), row.Whole(table));
            var (lead, title, upper, lower, sky) = (row["lead"], row["title"], row.Color("upper"), row.Color("lower"), row.Pick("sky", Skies.All));
            yield return Sign.Of(PelsoPathGetter.GetLogoGashaPath(number), 720, 220, source, c => Headline.Paint(c, 360, 112, 700, 92, lead, title, upper, lower));
            yield return Sign.Full(PelsoPathGetter.GetBanner01Path($"Banner01_0006_{number:D4}"), Banner.Width, Banner.Height, source, c =>
            {
                c.Save();
                c.Translate(-2, -70);
                c.Scale(.57f);
                sky(c, upper, lower);
                c.Restore();
                Banner.Words(c, lead, title, upper, lower);
            });
            yield return Sign.Full(PelsoPathGetter.GetGashaBgPath(2, number), SceneryMaker.Width, SceneryMaker.Height, source, c =>
            {
                c.Scale(SceneryMaker.Width / Space.Width, SceneryMaker.Height / Space.Height);
                sky(c, upper, lower);
            });
        }
    }
}
