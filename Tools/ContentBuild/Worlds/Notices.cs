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

    public static int StampOf(TextRow row) => row.Int("set") * 100 + row.Int("number");

    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["frontpage"])
            world.Masters.Add(new MHomeMainBanner
            {
                HomeMainBannerId = row.Int("id"), HomeMainBannerFileName = row["picture"], HideConditionType = (int)row.Enum<CHiddenConditionType>("hide"),
                TransitionType = (int)CTransitionType.InAppWithOption, TransitionURL = Link + row["link"], BannerString = row["text"],
                SortNo = row.Int("id"), StartDate = Calendar.Opening, EndDate = Calendar.Never,
            });
        foreach (var row in world.Sheets["signs/stamps"])
            world.Directions.Add(new DTorixPhoneStamp(StampOf(row), $"StampSns_{row.Int("set"):0000}_{row.Int("number"):0000}.png"));
        foreach (var row in world.Sheets["news"])
        {
            var id = row.Int("id");
            if (!Enum.TryParse<CAnnouncementCategory>($"Announcement{row["category"]}", out var category)) throw row.Wrong($"'{row["category"]}' is no category of news");
            world.Masters.Add(new MAnnouncement
            {
                AnnouncementId = id, AnnouncementCategory = (int)category, AnnouncementTitle = row["title"],
                IsPinned = row.Flag("pinned") ? 1 : 0, StartDate = Calendar.Opening, EndDate = Calendar.Never,
            });
            if (row["pages"].Length == 0) continue;
            var (direction, words) = (row.Int("pages"), row["words"].Split('|'));
            if (world.Sheets["signs/news"].Count(page => page.Int("direction") == direction) != words.Length)
                throw row.Wrong($"signs/news.tsv has another number of pages for {direction}");
            foreach (var (i, text) in words.Index())
            {
                var page = direction * 10 + i + 1;
                world.Masters.Add(new MAnnouncementMultiCarousel
                {
                    AnnouncementMultiCarouselId = page, AnnouncementMultiCarouselDirectionId = direction, SortNo = i + 1, StartDate = Calendar.Opening, EndDate = Calendar.Never,
                });
                world.Directions.Add(new DAnnouncementMultiCarousel(page, direction, i + 1, world.Texts.Add(StringCategory.HelpCarouselDetail, 10_000 + page, text)));
            }
        }
    }
}
