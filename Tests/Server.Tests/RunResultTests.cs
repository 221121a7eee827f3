/*
 * Checks what finishing a run pays out: the stone and its ranking, stickers, card experience,
 * story paragraphs, the ending's bonus and event rewards. PlayToTheEnd plays a run up to its
 * Result step, the test then arranges the player or moves the clock, and Result collects.
 * Collecting removes the run, so values needed from it or from before the payout are read first.
 */
using Api.App.Classes.Research;

namespace Pelso.Server.Tests;

public sealed class RunResultTests : IDisposable
{
    const long FriendSticker = 1, EventSticker = 2, BossTicket = 12;

    readonly Device _device = new(FirstPlayer.Experienced);

    public void Dispose() => _device.Dispose();

    [Fact]
    public void The_stone_comes_once_and_enters_the_records()
    {
        var run = PlayToTheEnd();
        var (stones, runs) = (_device.Rows<UChaostone>().Count, _device.Rows<UActivityStatus>()[0].ResearchCount);
        // The highest possible score puts this stone first in the ranking, whatever stones the
        // player already has.
        _device.Arrange(static visit => visit.Rows<UResearch>().Single.Score = CResearchScore.ResearchScoreMax);
        var result = Result();
        // The second request comes after a restart, so the refusal must rest on what was stored
        // and not on memory.
        _device.Server.Restart();
        Assert.Equal((480, 2), _device.Refused(ResearchApi.Result));

        _device.StartUp();
        Assert.Equal((stones + 1, runs + 1, 0), (_device.Rows<UChaostone>().Count, result.UActivityStatus![0].ResearchCount, _device.Rows<UResearch>().Count));
        var best = result.UChaostoneRanking!.Single(entry => (entry.CardId, entry.Ranking) == (run.MainCardId, 1));
        Assert.Equal((_device.Now, result.UChaostone![0].ChaoskillList!.Count), (best.InsDate, best.Chaoskill!.Count));
    }

    [Theory]
    [InlineData(false, true, 1)]
    [InlineData(true, false, 2)]
    public void A_lender_thanks_with_stickers_and_is_offered_unless_followed(bool isFollowed, bool isOffered, int stickers)
    {
        // Taken before Result, since the lender is read from the run.
        var lender = PlayToTheEnd().RentalUserId;
        // The cast gives the conditional a delegate type, which two method groups do not supply by
        // themselves.
        _device.Arrange(visit => (isFollowed ? Follows.Add : (Action<Visit, long>)Follows.Remove)(visit, lender));
        var result = Result();
        Assert.Equal((isOffered, stickers), (result.NeedFollowDialog, Count(result.RewardList, CCommonRewardType.Sticker, FriendSticker)));
    }

    [Fact]
    public void Own_cards_learn_up_to_their_limit_and_a_borrowed_one_teaches_the_own_copy_nothing()
    {
        var run = PlayToTheEnd(static request => Deck(request, 1, 9, 56, 68));
        // The fourth support is borrowed. Giving the player an own copy makes it possible to see
        // that this copy gains nothing.
        _device.Arrange(visit => visit.Give(CAllItemGetRouteType.Gasha, Reward.Card(run.Support4CardId)));
        // The new card must be among the device's rows before the snapshot, or the lookup by
        // CardId below would throw.
        _device.StartUp();
        var before = _device.Rows<UCard>().ToDictionary(static card => card.CardId);
        Result();
        var risen = _device.Rows<UCard>().Where(card => card.CardExp != before[card.CardId].CardExp).ToList();
        // The leader, card 1, is missing from the expected list because it gains nothing here. The
        // three own supports gain 1000 each.
        Assert.Equal([(9, 1000), (56, 1000), (68, 1000)], risen.Select(card => (card.CardId, card.CardExp - before[card.CardId].CardExp)));
        Assert.InRange(risen[0].CardLv, 2, 80);
    }

    [Fact]
    public void Only_paragraphs_that_this_run_has_opened_are_sent()
    {
        PlayToTheEnd();
        var opened = _device.Look(static visit =>
        {
            // The player is placed one rank and one point of experience short of the last
            // paragraphs, so the experience from Result is what opens them.
            var last = visit.Masters<MStoryMainParagraph>().MaxBy(static paragraph => paragraph.OpenCondition)!;
            visit.Player.User.UserRank = last.OpenCondition - 1;
            visit.Player.Status.UserExp = visit.Masters<MUserRank>().First(rank => rank.UserRank == last.OpenCondition).UserExp - 1;
            Stories.Main.UnlockReached(visit);
            var ids = visit.Masters<MStoryMainParagraph>().Where(row => row.OpenCondition == last.OpenCondition).Select(static row => row.StoryMainParagraphId)
                .ToList();
            // UnlockReached may have opened paragraphs already, so those of the last rank are
            // taken away again.
            visit.Rows<UStoryMainParagraph>().RemoveForNewTurn(row => ids.Contains(row.StoryMainParagraphId));
            // A row that has changed but was not opened by this run. It must not turn up in the
            // answer.
            visit.Rows<UStoryMainParagraph>().First().IsFavorite = true;
            return ids;
        });
        Assert.Equal(opened, _device.Server.Ask(ResearchApi.Result).UStoryMainParagraph!.Select(static row => row.StoryMainParagraphId));
    }

    [Theory]
    [InlineData(990, 10)]
    [InlineData(1200, 0)]
    public void The_ending_adds_to_its_colour_only_what_there_is_room_for(int value, int bonus)
    {
        PlayToTheEnd();
        _device.Arrange(visit =>
        {
            var run = visit.Rows<UResearch>().Single;
            // All four colours get the same value, so it does not matter which one the ending
            // raises: at 990 it adds 10, at 1200 nothing.
            run.Red = run.Blue = run.Yellow = run.Green = value;
        });
        Assert.Equal(bonus, Result().BonusValue);
    }

    [Theory]
    [InlineData(0, 100, 50)]
    [InlineData(3, 150, 75)]
    public void Campaigns_raise_experience_and_affinity(int days, int exp, int affinity)
    {
        // The clock moves before the run starts. Three days on, both gains are half as large
        // again: 100 becomes 150 and 50 becomes 75.
        _device.Now += TimeSpan.FromDays(days);
        PlayToTheEnd(static request => Deck(request, 61, 9, 56, 68));
        var (expBefore, affinityBefore) = (_device.Status.UserExp, Affinity());
        Result();
        Assert.Equal((exp, affinity), (_device.Status.UserExp - expBefore, Affinity() - affinityBefore));

        // Sums over all heroes, so the test need not know which of them gained. It reads the
        // device's rows anew at each call, before and after Result.
        int Affinity() => _device.Rows<UDearnessLvChara>().Sum(static hero => hero.DearnessPt);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(5, false)]
    public void Boxes_become_stickers_and_only_a_running_event_adds_tickets_and_bonuses(int days, bool isRunning)
    {
        PlayToTheEnd(static request => Deck(request, 1, 9, 56, 68));
        _device.Arrange(static visit => visit.Rows<UResearchEventItemBox>().Put(new UResearchEventItemBox { EventId = 1, Num = 3 }));
        // The run is played on the first day and collected on the later one, so the day of
        // collecting decides whether the event counts.
        _device.Now += TimeSpan.FromDays(days);
        var result = Result();
        // Each of the 3 boxes becomes 5 stickers, even when the event is over.
        Assert.Equal(15, Count(result.RewardList, CCommonRewardType.Sticker, EventSticker));
        // While the event runs, the number of tickets equals the rank of the new stone.
        Assert.Equal(isRunning ? result.UChaostone![0].ChaostoneRank : 0, Count(result.RewardList, CCommonRewardType.Item, BossTicket));
        Assert.Equal(isRunning, Count(result.EventSpecialEffectRewardList, CCommonRewardType.Sticker, EventSticker) > 0);
        Assert.Equal(isRunning, result.UEventSpecialEffectChaostone!.Exists(static row => row.EventSpecialEffectCardId == 1001));
    }

    /// <summary>
    /// One reward may be spread over several entries, so their numbers are added. A missing list
    /// throws instead of counting as 0.
    /// </summary>
    static int Count(CommonRewardList? rewards, CCommonRewardType type, long id) =>
        rewards!.ItemEventInfo!.Where(entry => (entry.CommonRewardType, entry.OptionId) == ((int)type, id)).Sum(static entry => entry.Num);

    /// <summary>
    /// Needs four ids. The fourth support stays as Ready chose it, because it is the borrowed card.
    /// </summary>
    static void Deck(StartRequest request, params long[] cards)
    {
        var deck = request.UResearchDeck!;
        (deck.MainCardId, deck.SupportCardId1, deck.SupportCardId2, deck.SupportCardId3) = (cards[0], cards[1], cards[2], cards[3]);
    }

    /// <summary>
    /// The change is applied after Ready has filled the request and before it is sent. The device
    /// starts up again after the play so that its own rows include what the runner did. The
    /// returned row is the runner's last copy and outlives the run on the server.
    /// </summary>
    UResearch PlayToTheEnd(Action<StartRequest>? change = null)
    {
        var runner = new Runner(_device);
        var request = runner.Ready();
        change?.Invoke(request);
        runner.Start(request);
        runner.PlayUntil(CResearchState.Result);
        _device.StartUp();
        return runner.Run;
    }

    ResultResponse Result() => _device.Call(ResearchApi.Result);
}
