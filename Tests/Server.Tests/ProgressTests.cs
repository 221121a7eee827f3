/*
 * Tests how a player moves forward: tutorial steps, story paragraphs, rank, affinity and stamina.
 * Story tests mostly go through API calls, where (433, 11) answers a paragraph that is not open
 * yet and (400, 2) an id or step that is not accepted. Rank, affinity and stamina are also driven
 * directly through Ranks, Affinity and Stamina, with boundary and huge amounts. State reached in
 * one step of a test is the starting point of the next, so the order of the calls matters.
 */
using Api.App.Classes.DearnessStory;
using Api.App.Classes.EventStory;
using Api.App.Classes.StoryMain;
using Api.App.Classes.StorySelect;
using Api.App.Classes.Tutorial;
using Api.App.Classes.User;
using Pelso.Rules;

namespace Pelso.Server.Tests;

public sealed class ProgressTests : IDisposable
{
    /// <summary>
    /// Needs a won battle as well as the paragraph before it, which is why several tests turn on
    /// it.
    /// </summary>
    const long ThirdParagraph = 8;

    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public void The_first_home_screen_knows_what_the_tutorials_stories_have_paid_once_and_each_counts_as_read()
    {
        var start = _device.Server.Game.World.Start.UStatus![0];
        int Report(int step) => _device.Call(TutorialApi.Main, new() { MainTutorialProgress = step }).UUser![0].MainTutorialProgress;
        // Progress never falls: a repeated 2 stays 2, and a 3 sent after 21 is answered with 21.
        Assert.Equal([2, 2, 21, 21, 22, 31], new[] { 2, 2, 21, 3, 22, 31 }.Select(Report));
        Assert.Equal((400, 2), _device.Refused(TutorialApi.Main, new() { MainTutorialProgress = 32 }));

        // Six stories pay 30 diamonds, 1500 coins and 4 of item 6 each, so 180, 9000 and 24 in
        // all. The repeated and the late step must add nothing.
        Assert.Equal((start.DiamondFree + 6 * 30, start.Coin + 6 * 1500, 6 * 4),
            (_device.Status.DiamondFree, _device.Status.Coin, _device.Rows<UItem>().Single(static item => item.ItemId == 6).Num));

        // The tutorial's answers have no place for stories: the next that has one brings them.
        _device.Call(StoryMainApi.Update, new() { StoryMainParagraphId = ThirdParagraph - 1 });
        Assert.Equal((start.DiamondFree + 6 * 30, start.Coin + 6 * 1500), (_device.Status.DiamondFree, _device.Status.Coin));
        Assert.Equal(ThirdParagraph, _device.Rows<UStoryMainParagraph>().Single(static row => row.ReadState == (int)CReadState.CanRead).StoryMainParagraphId);
    }

    [Fact]
    public void A_guide_that_was_seen_stays_seen()
    {
        _device.Call(TutorialApi.Sub, new() { SubTutorialFlags = 2 });
        // New flags are joined to the old ones: 2 and 8 give 10. Bit 40 is dropped from the
        // answer.
        Assert.Equal(10, _device.Call(TutorialApi.Sub, new() { SubTutorialFlags = 8 | 1L << 40 }).UUser![0].SubTutorialFlags);
    }

    [Fact]
    public void A_paragraph_is_read_after_the_one_before_it_and_its_battle_and_pays_once()
    {
        _device.Call(TutorialApi.Main, new() { MainTutorialProgress = 31 });
        // The next paragraph is refused because the third is still unread, and the third itself is
        // refused until its battle is won.
        Assert.Equal((433, 11), _device.Refused(StoryMainApi.Update, new() { StoryMainParagraphId = ThirdParagraph + 1 }));
        Assert.Equal((400, 2), _device.Refused(StoryMainApi.Update, new() { StoryMainParagraphId = 999 }));
        Assert.Equal((433, 11), _device.Refused(StoryMainApi.Update, new() { StoryMainParagraphId = ThirdParagraph }));
        _device.Arrange(static visit => visit.Rows<UStoryBattle>().Put(new UStoryBattle { StoryBattleId = ThirdParagraph, IsWin = true }));
        int Read(long id) => _device.Call(StoryMainApi.Update, new() { StoryMainParagraphId = id, IsFavorite = true })
            .FirstReadRewardList!.ItemEventInfo!.Count;
        // The second reading of the same paragraph pays nothing; reading it has also opened the
        // one after it.
        Assert.Equal([1, 0, 1], new[] { ThirdParagraph, ThirdParagraph, ThirdParagraph + 1 }.Select(Read));
        Assert.Equal(2, _device.Rows<UStoryMainParagraph>().Count(static row => row.IsFavorite));
    }

    [Fact]
    public void A_rank_opens_the_paragraphs_that_ask_for_it()
    {
        var low = _device.Server.Game.World.Low;
        // The condition is set on the master row itself, so the paragraph now asks for rank 3.
        low.MStoryMainParagraph!.Single(static row => row.StoryMainParagraphId == ThirdParagraph).OpenCondition = 3;
        // With the rows gone, the paragraph can only reappear through the gain in rank.
        _device.Arrange(static visit => visit.Rows<UStoryMainParagraph>().Clear());
        var third = low.MUserRank!.Single(static rank => rank.UserRank == 3).UserExp;
        (int, bool) Gain(int exp) => _device.Look(visit =>
        {
            Ranks.Gain(visit, exp);
            return (visit.Player.User.UserRank, visit.Rows<UStoryMainParagraph>().Has(ThirdParagraph));
        });
        // One point short of the threshold leaves rank 2, and the missing point brings rank 3 with
        // its paragraph. The last gain would overflow a 32-bit sum, yet must end at the top rank.
        Assert.Equal([(2, false), (3, true), (low.MUserRank!.Count, true)], new[] { third - 1, 1, int.MaxValue }.Select(Gain));
    }

    [Fact]
    public void An_events_story_that_comes_early_waits_for_the_one_before_it()
    {
        // The second paragraph is given before the first, to show that the order of arrival does
        // not open it.
        _device.Arrange(static visit =>
            visit.Give(CAllItemGetRouteType.EventPt, new(CCommonRewardType.EventStory, 102, 1), new(CCommonRewardType.EventStory, 101, 1)));
        Assert.Equal((433, 11), _device.Refused(EventStoryApi.Update, new() { EventStoryParagraphId = 102 }));
        _device.Call(EventStoryApi.Update, new() { EventStoryParagraphId = 101 });
        // The first paragraph is now read (2), and that alone has made the second readable (1).
        Assert.Equal([2, 1], _device.Rows<UEventStoryParagraph>().Select(static row => row.ReadState));
    }

    /// <summary>
    /// Character 17 belongs to group 9 and team 3, and the same points count for both, but a team
    /// rises more slowly. 199 and 200 stand on either side of the hero's second level; the largest
    /// int must stop at level 20.
    /// </summary>
    [Theory]
    [InlineData(199, 1, 1)]
    [InlineData(200, 2, 1)]
    [InlineData(1000, 3, 2)]
    [InlineData(int.MaxValue, 20, 20)]
    public void Affinity_goes_to_a_heros_group_and_team(int points, int heroLv, int teamLv) => _device.Arrange(visit =>
    {
        Affinity.Gain(visit, 17, points);
        Assert.Equal((heroLv, teamLv), (visit.Rows<UDearnessLvChara>().Need(9).DearnessLv, visit.Rows<UDearnessLvClass>().Need(3).DearnessLv));
        // Level 1 has no reward row, so each count is one below the level.
        Assert.Equal((heroLv - 1, teamLv - 1), (visit.Rows<UDearnessLvCharaReward>().Count, visit.Rows<UDearnessLvClassReward>().Count));
    });

    [Fact]
    public void A_level_brings_its_story_and_voices_and_its_reward_is_paid_once()
    {
        var story = _device.Server.Game.World.Low.MDearnessStory!.First(static row => row.CharaGroupId == 1).DearnessStoryId;
        var (voices, diamonds) = (_device.Rows<UVoice>().Count, _device.Status.DiamondFree);
        // The story is refused before the affinity is gained and accepted at the end, so the level
        // is what opens it.
        Assert.Equal((433, 11), _device.Refused(DearnessStoryApi.Update, new() { DearnessStoryId = story }));
        _device.Arrange(static visit => Affinity.Gain(visit, 1, 2000));
        // Level 2 is named twice in one claim but pays only once, 30 diamonds.
        var paid = _device.Look(static visit => Affinity.ClaimOfHero(visit, 1, [2, 2])).ItemEventInfo!.Where(static reward => reward.CommonRewardType == 1)
            .Sum(static reward => reward.Num);
        // One bad level fails the claim: level 2 is already taken and level 6 not yet reached.
        Assert.All(new long[] { 2, 6 }, level => Assert.Throws<Refusal>(() => _device.Look(visit => Affinity.ClaimOfHero(visit, 1, [3, level]))));
        // The gain and the claims above bypassed the API, so a call is made before the device's
        // rows are compared.
        _device.Call(UserApi.Comment, new());
        Assert.Equal((30, diamonds + 30), (paid, _device.Status.DiamondFree));
        Assert.True(_device.Rows<UVoice>().Count > voices);
        Assert.Single(_device.Call(DearnessStoryApi.Update, new() { DearnessStoryId = story }).FirstReadRewardList!.ItemEventInfo!);
    }

    [Fact]
    public void A_mark_opens_no_episode()
    {
        var id = _device.Server.Game.World.Low.MCharaEp![0].CharaEpId;
        var marks = new ChangeRequest
        {
            StoryMainParagraphList = [new() { StoryMainParagraphId = 1, IsFavorite = true }], CharaEpList = [new() { CharaEpId = id, IsBookmark = true }],
            DearnessStoryList = [], ClassStoryList = [], EventStoryParagraphList = [], ResearchEpList = [], SupportEpList = [], ResearchAreaEpList = [],
        };
        // The mark on the story would be valid, but the episode is not owned, and that refuses the
        // request as a whole.
        Assert.Equal((400, 2), _device.Refused(StorySelectApi.Change, marks));
        _device.Arrange(visit => visit.Rows<UCharaEp>().Put(new UCharaEp { CharaEpId = id }));
        var changed = _device.Call(StorySelectApi.Change, marks);
        // Marking the paragraph leaves it at read state 1, so a mark does not count as reading.
        Assert.True(changed.UCharaEp!.Single().IsBookmark && changed.UStoryMainParagraph!.Single() is { IsFavorite: true, ReadState: 1 });
    }

    [Fact]
    public void Stamina_above_the_maximum_goes_first_and_the_rest_grows_back()
    {
        // A recovery date in the past means that RP is full.
        var (now, status) = (_device.Now, new UStatus { RPRecoveryDate = _device.Now.AddDays(-1), BP = 2 });
        Stamina.AddRP(status, 10, now);
        Assert.True(Stamina.TrySpendRP(status, 30, now));
        // From 100 plus 10 over the maximum, spending 30 takes the 10 first and then 20, leaving
        // 80. One point returns after five minutes and none after four.
        Assert.Equal((0, 80, 80, 81), (status.RPOverPt, Stamina.RP(status, now), Stamina.RP(status, now.AddMinutes(4)), Stamina.RP(status, now.AddMinutes(5))));
        // Zero, negative amounts and anything above the 80 left are refused, and nothing is taken,
        // as the 85 below confirms.
        Assert.All(new long[] { 0, -1, 81, int.MaxValue }, count => Assert.False(Stamina.TrySpendRP(status, count, now)));
        Stamina.AddRP(status, 5, now);
        Assert.Equal(85, Stamina.RP(status, now));
        // The sum is held at 200 and must not wrap around.
        Stamina.AddRP(status, int.MaxValue, now);
        Assert.Equal(200, Stamina.RP(status, now));

        Stamina.AddBP(status, 3);
        // Two BP plus three fill up to 3, and the remaining 2 are kept as surplus.
        Assert.Equal((3, 2), (status.BP, status.BPOverPt));
        // The tuple is evaluated from left to right: 6 exceeds the 5 available and fails, then 3
        // takes the surplus of 2 and one ordinary point, leaving 2 and 0.
        Assert.Equal((false, true, 2, 0), (Stamina.TrySpendBP(status, 6), Stamina.TrySpendBP(status, 3), status.BP, status.BPOverPt));
    }
}
