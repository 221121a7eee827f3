/*
 * Checks the rules of the home screen that depend on time: the time left of an event, room and
 * greeting, spoken lines, the event banner and the news. Most tests set the date of the last
 * request, which serves the game as its clock, and then build new models to see what these make of
 * it. What was spoken, read or hidden is saved between models, so the order of saving and building
 * matters. Where a day has to pass between two visits, the game's own time is moved instead.
 */
using Pelso.Scene.Home;
using Pelso.Scene.Home.HomeTop;
using static Pelso.Scene.Home.HomeTop.HomeTopDefinitions;

namespace Pelso.Application.Tests.Home;

public sealed class HomeRuleTests
{
    /// <summary>A day on which nobody has a birthday.</summary>
    static void SetHour(string time, int day = 11) => HttpRequestManager.UpdateLastRequestDate(Setup.At(2026, 6, day, hour: 0) + TimeSpan.Parse(time));

    /// <summary>
    /// The largest unit that fits is cut down to a whole number: one day and 23 hours give 1 day,
    /// and 30 seconds give 0 minutes.
    /// </summary>
    [Theory]
    [InlineData("1.23:00:00", "EventTerm_Day", 1)]
    [InlineData("23:59:00", "EventTerm_Hr", 23)]
    [InlineData("00:59:59", "EventTerm_Min", 59)]
    [InlineData("00:00:30", "EventTerm_Min", 0)]
    public void The_time_left_of_an_event_is_never_rounded_up(string left, string key, int number) =>
        Assert.Equal((key, number), EventBannerView.Term(TimeSpan.Parse(left)));

    [Fact]
    public void Room_and_greeting_follow_the_hour_without_a_gap()
    {
        using var game = new PlayedGame(new());
        game.Play(static async _ =>
        {
            var stored = DomainModelManager.GetHomeSettingModel().HomeBgModel;
            // IsChangeBg makes the room follow the hour. Without it, GetBgModel must return the
            // stored room itself at any hour, as the last check in the loop shows.
            var following = new HomeSettingModel(new() { IsChangeBg = true }) { HomeBgModel = stored };
            (string, CBgTimeFrame, SituationType)[] hours =
            [
                ("05:00:59.5", CBgTimeFrame.Night, SituationType.NightVoice), ("05:01:00", CBgTimeFrame.AfterNoon, SituationType.MorningVoice),
                ("11:01:00", CBgTimeFrame.AfterNoon, SituationType.NoonVoice), ("17:00:59.5", CBgTimeFrame.AfterNoon, SituationType.NoonVoice),
                ("17:01:00", CBgTimeFrame.Evening, SituationType.EveningVoice), ("19:01:00", CBgTimeFrame.Night, SituationType.NightVoice),
            ];
            // Each part of the day begins at minute one, so half a second before 05:01:00 still
            // counts as night. The room has no morning of its own and shows AfterNoon from then
            // on.
            foreach (var (time, room, greeting) in hours)
            {
                SetHour(time);
                bool[] windows = [HomeTopModelPriorityVoice.IsMorning, HomeTopModelPriorityVoice.IsNoon, HomeTopModelPriorityVoice.IsEvening,
                    HomeTopModelPriorityVoice.IsNight];
                // Assert.Single fails both on a gap and on an overlap of the four windows. The
                // index of the one that holds is added to MorningVoice, which needs the four
                // situation types to follow each other in the order of the array.
                var due = SituationType.MorningVoice + Assert.Single(windows.Index(), static window => window.Item).Index;
                Assert.Equal((time, room, greeting), (time, HomeTopCommon.GetBgModel(following).BgTimeFrame, due));
                Assert.Same(stored, HomeTopCommon.GetBgModel(new(new()) { HomeBgModel = stored }));
            }
            await Task.CompletedTask;
        });
    }

    [Fact]
    public void An_occasion_is_spoken_of_once_a_day_and_a_birthday_stays_among_the_random_lines()
    {
        using var game = new PlayedGame(new() { Now = Setup.At(2026, 7, 20, hour: 9) });
        game.Play(async _ =>
        {
            var (first, _) = await Visit();
            Assert.Equal([SituationType.BirthdayVoiceNonPlayer, SituationType.LoginVoice, SituationType.MorningVoice], first[..3]);
            // On the same day nothing is left to be spoken first, but the birthday can still come
            // up among the random lines.
            var (second, pool) = await Visit();
            Assert.Empty(second);
            Assert.Contains(SituationType.BirthdayVoiceNonPlayer, pool);
        });
        // Time passes between the visits, so the next one starts on the following day, when login
        // and morning are due again and the birthday is over.
        game.Time.Pass(TimeSpan.FromDays(1));
        game.Play(async _ =>
        {
            var (next, pool) = await Visit();
            Assert.Equal([SituationType.LoginVoice, SituationType.MorningVoice], next[..2]);
            Assert.DoesNotContain(SituationType.BirthdayVoiceNonPlayer, pool);
        });

        static async Task<(List<SituationType> Spoken, List<SituationType> Pool)> Visit()
        {
            var (occasions, voice, spoken) = (new HomeTopModelPriorityVoice(), new HomeTopModelVoice(), new List<SituationType>());
            await occasions.SetPrioritySituationType(default);
            // SetList needs the occasions collected before it. The loop below then empties the
            // queue, as each reading of DHomePeformancePriority hands out the next line until it
            // is null.
            voice.SetList(1, 1, occasions);
            while (voice.DHomePeformancePriority is { } line) spoken.Add((SituationType)line.SituationId);
            // Marks the lines as spoken, which is what leaves the second visit of the day without
            // any.
            spoken.ForEach(occasions.SetPriorityTypeFlag);
            return (spoken, voice.BasicList.ConvertAll(static line => (SituationType)line.SituationId));
        }
    }

    [Fact]
    public void A_hero_speaks_of_the_season_of_the_new_year_and_of_their_own_best_card()
    {
        using var game = new PlayedGame(new());
        game.Play(static async _ =>
        {
            var seasons = new List<string>();
            foreach (var (year, month, day, isRite) in ((int, int, int, bool)[])[(2026, 12, 31, false), (2027, 1, 7, true), (2027, 3, 1, false)])
            {
                var (occasions, voice) = (new HomeTopModelPriorityVoice(), new HomeTopModelVoice());
                await occasions.SetPrioritySituationType(default);
                // Set after the await and right before SetList, so that the lines are chosen for
                // the date of this round.
                HttpRequestManager.UpdateLastRequestDate(Setup.At(year, month, day, hour: 23));
                voice.SetList(1, 1, occasions);
                Assert.Equal(isRite, occasions.PriorityList.Contains(SituationType.RitesVoice));
                Assert.Single(voice.BasicList, static line => line.SituationId == (int)SituationType.CardVoiceSSR);
                seasons.Add(Assert.Single(voice.BasicList, static line => line.SituationId == (int)SituationType.MonthVoice).Voice);
            }
            // The end of December and early January share their seasonal line across the change of
            // year, while March has another.
            Assert.Equal((true, false), (seasons[0] == seasons[1], seasons[1] == seasons[2]));
        });
    }

    [Fact]
    public void The_banner_of_an_unknown_event_stays_hidden()
    {
        using var game = new PlayedGame(new());
        game.Play(static _ =>
        {
            Assert.True(new HomeTopModelBanner().IsShowEventBanner);
            var banners = DomainModelManager.AllHomeEventBannerModelCollection;
            banners.Clear();
            // The end date lies as far off as possible, so the banner cannot be hidden for having
            // expired, just for its unknown event.
            banners.Add(new(new() { TransitionURL = "Scene?Scene=ClassEvent&EventId=987654", EndDate = DateTimeOffset.MaxValue }));
            Assert.False(new HomeTopModelBanner().IsShowEventBanner);
            return Task.CompletedTask;
        });
    }

    [Fact]
    public void News_that_were_seen_come_again_the_next_day_unless_they_were_hidden()
    {
        using var game = new PlayedGame(new());
        game.Play(static _ =>
        {
            SetHour("23:59:00");
            var model = new HomeTopModelAnnoucement();
            var pages = model.GetShowAnnouncementMultiCarouselModels();
            // The first page is hidden, the last is left unread, and the others are marked as
            // read. On the same day just the last page remains.
            model.AddHideMultiCarousel(pages[0]);
            model.SaveHideMultiCarousel();
            model.SaveReadMultiCarousel(except: [pages[^1]]);
            Assert.Equal([pages[^1]], new HomeTopModelAnnoucement().GetShowAnnouncementMultiCarouselModels());
            // One minute later a new day begins: the pages that were read return, and the hidden
            // one stays away. New models are built for each look, so the result comes from what
            // was saved.
            SetHour("00:00:00", day: 12);
            Assert.Equal(pages.Skip(1), new HomeTopModelAnnoucement().GetShowAnnouncementMultiCarouselModels());
            return Task.CompletedTask;
        });
    }
}
