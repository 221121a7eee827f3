/*
 * Fills the masters with what a player can put on display: honors, backgrounds and music. Compile
 * reads one sheet after another, storing names and details in world.Texts and keeping the returned
 * keys in the rows. An honor that is about a hero or a team also goes through AddFilter, which
 * looks its subject up in the masters, so heroes and teams have to be added earlier.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What a player can show: posts, rooms and music.</summary>
static class Home
{
    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["honors"])
        {
            var (id, category) = (row.Int("id"), row.Enum<CHonorCategory>("category"));
            world.Masters.Add(new MHonor
            {
                HonorId = id,
                HonorCategory = (int)category,
                NameStringId = world.Texts.Add(StringCategory.HonorName, id, row["name"]),
                DetailStringId = world.Texts.Add(StringCategory.HonorDetail, id, row["text"]),
                HonorImgVariationId = id,
                SortNo = id,
                StartDate = Calendar.Opening,
                EndDate = Calendar.Never,
                IsDelivery = true,
            });
            // An empty cell means the honor belongs to nobody in particular, and it gets no filter
            // row.
            if (row["about"].Length > 0) AddFilter(world, row, id);
        }
        foreach (var row in world.Sheets["backgrounds"])
            foreach (var hour in Enum.GetValues<CBgTimeFrame>())
            {
                // One row of the sheet becomes a background for each time frame, with the hour as
                // the last digit of the id. Row 12 with picture 7 and hour 2 gives BgId 122 and
                // the picture part 0007_01_01_02. BgGroupId stays 7 for all hours and so holds
                // them together.
                var (id, kind, picture) = (row.Int("id") * 10 + (int)hour, row.Enum<CBgCategory>("kind"), $"{row.Int("picture"):0000}_01_01_{(int)hour:00}");
                world.Masters.Add(new MBg
                {
                    BgId = id, NameStringId = world.Texts.Add(StringCategory.BGName, id, row["name"]), BgGroupId = row.Int("picture"),
                    BgCategory = (int)kind, BgFileName = $"{kind}_{picture}", BgThumbnailFileName = $"Bg02_{picture}_Thumbnail",
                    TimeFrameId = (int)hour, SortNo = id,
                });
            }
        foreach (var row in world.Sheets["music"])
            world.Masters.Add(new MBGM
            {
                BGMId = row.Int("id"),
                NameStringId = world.Texts.Add(StringCategory.BGMName, row.Int("id"), row["name"]),
                DetailStringId = world.Texts.Add(StringCategory.BGMDetail, row.Int("id"), row["text"]),
                BGMFileName = row["cue"],
                SortNo = row.Int("id"),
            });
    }

    static void AddFilter(World world, TextRow row, int honor)
    {
        // Exactly two words are accepted, a kind and a whole number, as in "hero 3". A wrong kind,
        // a missing number or a third word falls through to the error.
        var (category, option) = row.Words("about") switch
        {
            ["hero", var word] when int.TryParse(word, out var hero) => (CHonorFilterCategory.Chara, world.Known<MChara>(hero, row)),
            ["team", var word] when int.TryParse(word, out var team) => (CHonorFilterCategory.Class, world.Known<MClass>(team, row)),
            _ => throw row.Wrong($"'{row["about"]}' is neither a hero nor a team"),
        };
        // The filter takes over the number of its honor, which allows one filter for each honor.
        world.Masters.Add(new MHonorFilter { HonorFilterId = honor, HonorFilterCategory = (int)category, HonorFilterOptionId = option, HonorId = honor });
    }
}
