/*
 * Builds two kinds of help from their sheets: picture pages, which go to world.Directions, and a
 * tree of chapters, sections and questions, which goes to world.Questions. The wording of both is
 * stored in world.Texts, and the entries hold the keys it returns.
 */
using Pelso.Definitions;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What the game explains about itself: pages that open with a screen, and answers to look up.</summary>
static class Help
{
    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["help"])
        {
            var (group, page) = (row.Int("group"), row.Int("page"));
            // The group's own entry comes from its page 1, so a group without that page gets
            // contents but no group.
            if (page == 1) world.Directions.Add(new DHelpCarouselGroup(group, group));
            var id = group * 100 + page;
            world.Directions.Add(new DHelpCarouselContent(id, group, page, $"Carousel01_{group:0000}_{page:00}",
                world.Texts.Add(StringCategory.HelpCarouselDetail, id, row["text"])));
        }

        // One counter numbers sections and questions across all chapters, so no number comes
        // twice. A first section with two questions takes 1, then 2 and 3, and the next section
        // takes 4. The answer reuses its question's number, so the question's title must be added
        // before it.
        var number = 0;
        foreach (var chapter in world.Sheets["questions"].GroupBy(row => row.Enum<HelpMajorType>("chapter")))
            world.Questions.HelpMajorDatas.Add(new()
            {
                MajorType = chapter.Key,
                MajorTitlekey = Texts.Pack(StringCategory.HelpPrimaryType, (int)chapter.Key),
                MediumDatas = [.. chapter.GroupBy(row => row["section"]).Select(section => new HelpMediumData
                {
                    MediumTitleKey = world.Texts.Add(StringCategory.HelpSecondaryType, ++number, section.Key),
                    MinorDatas = [.. section.Select(row => new HelpMinorData
                    {
                        MinorTitleKey = world.Texts.Add(StringCategory.HelpTertiaryType, ++number, row["question"]),
                        MinorTextKey = world.Texts.Add(StringCategory.HelpText, number, row["answer"]),
                    })],
                })],
            });
    }
}
