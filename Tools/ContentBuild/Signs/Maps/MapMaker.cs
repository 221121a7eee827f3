/*
 * Lists one full picture of the map for each choice and one button for each district, as lazy
 * products whose painters share a single CityMap.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.Definitions;
using Pelso.Utility;

namespace Pelso.ContentBuild.Signs.Maps;

/// <summary>The map on which a training run's district is chosen, and the district's name for the run's main button.</summary>
static class MapMaker
{
    /// <summary>The map's last picture shows no choice.</summary>
    const int NoChoice = 7;

    public static IEnumerable<Product> Products(string root)
    {
        var districts = Badge.Load(root, "districts.tsv");
        // Each map shows every district, so each depends on the text of all their rows.
        var inputs = string.Concat(districts.Values.Select(d => d.Source));
        var map = new CityMap(districts);
        for (var area = 1; area <= NoChoice; area++)
        {
            // The seventh picture passes 0, which CityMap takes as no choice. Declared inside the
            // loop, the value belongs to one painter.
            var chosen = area == NoChoice ? 0 : area;
            yield return Sign.Full(PelsoPathGetter.GetResearchDeckSelectedArea(area), SceneryMaker.Width, SceneryMaker.Height, inputs, c =>
            {
                // CityMap paints in the units of Space; the scale brings them to the size of the
                // picture.
                c.Scale(SceneryMaker.Width / Space.Width, SceneryMaker.Height / Space.Height);
                map.Paint(c, chosen);
            });
        }
        foreach (var district in districts.Values)
            yield return Sign.Of(PelsoPathGetter.GetAreaResearchBtnPath((CResearchArea)district.Id), 420, 130, district.Source, c =>
            {
                district.Emblem(c, 66, 65, 46);
                c.Text(district.Name, 126, 62, TextStyle.Title.At(74), Tone.White, Align.Left, district.Deep.Edge(), 16, 280);
            });
    }
}
