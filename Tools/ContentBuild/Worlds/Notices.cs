/*
 * Builds the home screen's banners, the stamps of the phone and the news from their sheets.
 * Compile goes through the three sheets in turn and leaves each row of news to Announce, which
 * adds the announcement, a banner if the row names one, and carousel pages through AddPages if it
 * names a direction. An announcement's id, link and dates are worked out once and handed on, so
 * that its banner and pages agree with it.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What the home screen tells its visitors, and the stamps of the phone.</summary>
static class Notices
{
    // The game passes over as many letters before it reads where a link leads.
    public const string Link = "pelso://";

    /// <summary>
    /// Set 3, number 7 gives 307. Numbers within a set must stay below 100, or they run into the
    /// next set.
    /// </summary>
    public static int StampOf(TextRow row) => row.Int("set") * 100 + row.Int("number");

    public static void Compile(World world)
    {
        // The id is also the sort number, so renumbering a banner moves it.
        foreach (var row in world.Sheets["frontpage"])
            world.Masters.Add(new MHomeMainBanner
            {
                HomeMainBannerId = row.Int("id"), HomeMainBannerFileName = row["picture"], HideConditionType = (int)row.Enum<CHiddenConditionType>("hide"),
                TransitionType = (int)CTransitionType.InAppWithOption, TransitionURL = Link + row["link"], BannerString = row["text"],
                SortNo = row.Int("id"), StartDate = Calendar.Opening, EndDate = Calendar.Never,
            });
        foreach (var row in world.Sheets["signs/stamps"])
            world.Directions.Add(new DTorixPhoneStamp(StampOf(row), $"StampSns_{row.Int("set"):0000}_{row.Int("number"):0000}.png"));
        foreach (var row in world.Sheets["news"]) Announce(world, row);
    }

    static void Announce(World world, TextRow row)
    {
        var (id, (from, until)) = (row.Int("id"), Calendar.Term(row));
        // The sheet leaves out the prefix that the enum's names carry. The match is
        // case-sensitive, and thanks to the prefix a bare number isn't taken for a category
        // either.
        if (!Enum.TryParse<CAnnouncementCategory>($"Announcement{row["category"]}", out var category))
            throw row.Wrong($"'{row["category"]}' is no category of news");
        world.Masters.Add(new MAnnouncement
        {
            AnnouncementId = id, AnnouncementCategory = (int)category, AnnouncementTitle = row["title"],
            IsPinned = row.Flag("pinned") ? 1 : 0, StartDate = from, EndDate = until,
        });
        var link = Link + (row["link"].Length > 0 ? row["link"] : $"Announcement?AnnouncementId={id}");
        if (row["banner"].Length > 0)
            world.Masters.Add(new MAnnouncementBanner
            {
                AnnouncementBannerId = id, AnnouncementBannerFileName = row["banner"], AnnouncementBannerTransitionURL = link,
                HideConditionType = (int)CHiddenConditionType.None, SortNo = id, StartDate = from, EndDate = until,
            });
        // Despite its name the column holds the number of a direction, not a count of pages.
        if (row["pages"].Length > 0) AddPages(world, row, link, from, until);
    }

    /// <summary>News of one page share a carousel; longer ones get one each.</summary>
    static void AddPages(World world, TextRow row, string link, DateTimeOffset from, DateTimeOffset until)
    {
        var (id, direction, words) = (row.Int("id"), row.Int("pages"), row["words"].Split('|'));
        // Each piece between the bars belongs to one page, so the pieces must be as many as the
        // rows of signs/news with this direction.
        if (world.Sheets["signs/news"].Count(page => page.Int("direction") == direction) != words.Length)
            throw row.Wrong($"signs/news.tsv has another number of pages for {direction}");
        foreach (var (i, word) in words.Index())
        {
            // Direction 4 has the pages 41, 42 and so on. The tenth would be 50 and an eleventh
            // 51, which is the first page of direction 5, so ten is the limit.
            var page = direction * 10 + i + 1;
            var text = world.Texts.Add(StringCategory.HelpCarouselDetail, 10_000 + page, word);
            // A single page goes by the announcement's id, while several go by their page numbers
            // and are sorted by their place in the words.
            if (words.Length == 1)
            {
                world.Masters.Add(new MAnnouncementCarousel
                {
                    AnnouncementCarouselId = id, AnnouncementCarouselDirectionId = direction, AnnouncementCarouselTransitionURL = link,
                    SortNo = id, StartDate = from, EndDate = until,
                });
                world.Directions.Add(new DAnnouncementCarousel(id, id, text));
                return;
            }
            world.Masters.Add(new MAnnouncementMultiCarousel
            {
                AnnouncementMultiCarouselId = page, AnnouncementMultiCarouselDirectionId = direction, AnnouncementMultiCarouselTransitionURL = link,
                SortNo = i + 1, StartDate = from, EndDate = until,
            });
            world.Directions.Add(new DAnnouncementMultiCarousel(page, direction, i + 1, text));
        }
    }
}
