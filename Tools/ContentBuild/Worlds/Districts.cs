/*
 * Builds the districts, their places with the gains at each level, and the background pictures of
 * both. Compile adds the places that have an id, then one area for each row of the areas sheet,
 * and lastly hands over to Requests. PlacesOf takes an area's four places from the sheet, and
 * AddPlace derives the gains from the place's own colour and a second one looked up by district.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Where stones are carried: districts, their places, and the slips on their counters.</summary>
static class Districts
{
    // Which feeling a place calls up beside its own, so that every pair of colours has a district that suits it.
    static readonly Dictionary<int, int[]> _second = new()
    {
        [2] = [3, 4, 1, 2], [5] = [3, 4, 1, 2],
        [3] = [2, 1, 4, 3], [6] = [2, 1, 4, 3],
        [4] = [4, 3, 2, 1],
    };

    public static void Compile(World world)
    {
        foreach (var place in world.Sheets["places"].Where(p => p["id"].Length > 0)) AddPlace(world, place);
        foreach (var row in world.Sheets["areas"])
        {
            var id = row.Int("id");
            var places = PlacesOf(world, row);
            // A district may have a single colour; the second is then -1, which Episodes tests for
            // before it uses it.
            var colours = row.Colours("colours", 2, -1);
            var sign = world.Sheets.Find("signs/districts", "id", row["id"], row);
            world.Masters.Add(new MResearchArea
            {
                ResearchAreaId = id,
                NameStringId = world.Texts.Add(StringCategory.ResearchAreaName, id, sign["name"]),
                DetailStringId = world.Texts.Add(StringCategory.ResearchAreaDetail, id, row["text"]),
                ResearchPlaceId1 = places[0],
                ResearchPlaceId2 = places[1],
                ResearchPlaceId3 = places[2],
                ResearchPlaceId4 = places[3],
                Attribute1 = colours[0],
                Attribute2 = colours[1],
                OpenCondition = row.Int("rank"),
            });
            world.Directions.Add(new DResearchAreaBg(id, Picture(200 + id)));
        }
        Requests.Compile(world);
    }

    static int[] PlacesOf(World world, TextRow area)
    {
        // The first district has no places of its own and borrows those of the second.
        var district = Math.Max(area.Int("id"), (int)CResearchArea.Education_Area);
        // Rows without an id are passed over here just as in Compile, so an area never points to a
        // place that was not added.
        var places = world.Sheets["places"].Where(p => p["id"].Length > 0 && p.Int("district") == district)
            .Select(p => p.Int("id")).ToArray();
        // The area row has exactly four fields for places, filled in the order of the sheet.
        return places.Length == 4 ? places : throw area.Wrong($"places.tsv has {places.Length} places in district {district}, not 4");
    }

    static void AddPlace(World world, TextRow place)
    {
        var (id, colour) = (place.Int("id"), place.Colours("colour", 1)[0]);
        world.Masters.Add(new MResearchPlace { ResearchPlaceId = id, StringId = world.Texts.Add(StringCategory.ResearchPlaceName, id, place["name"]),
            Attribute = colour });
        world.Directions.Add(new DResearchPlaceBg(id, Picture(place.Int("picture"))));
        // The table is indexed by colour - 1: in district 3 a place of colour 1 has 2 as its
        // second, and in district 4 it has 4. A district missing from the table stops the build.
        var second = (_second.GetValueOrDefault(place.Int("district")) ?? throw place.Wrong($"runs lead to no district '{place["district"]}'"))[colour - 1];
        for (var lv = 1; lv <= CResearchPlaceLv.MaxLv; lv++)
        {
            // Own colour, second colour, nothing for the rest: level 1 gives 40, 20 and 0 for 20
            // energy, and level 3 gives 50, 24 and 0 for 22 energy.
            int Gain(CAttributeType type) => (int)type == colour ? 35 + 5 * lv : (int)type == second ? 18 + 2 * lv : 0;
            // The level is the last digit of the id, so place 12 at level 3 is 123; this holds
            // while levels stay below 10.
            world.Masters.Add(new MResearchPlaceGrowth
            {
                ResearchPlaceGrowthId = id * 10 + lv, ResearchPlaceId = id, ResearchPlaceLv = lv, EnergyCost = 19 + lv,
                Red = Gain(CAttributeType.Red), Blue = Gain(CAttributeType.Blue), Yellow = Gain(CAttributeType.Yellow), Green = Gain(CAttributeType.Green),
            });
        }
    }

    static string Picture(int number) => Utility.PelsoPathGetter.GetBg02Path($"Bg02_{number:0000}_01_01_01");
}
